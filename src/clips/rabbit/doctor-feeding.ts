/** The rabbit gets his carrot from the doctor's hand. */
import type { Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { sheet } from '../../library/sheets'
import { doctor } from '../doctor/figure'
import { armsBefore } from '../doctor/outfits'
import { pose, reachingOver } from '../doctor/pose'
import { withRabbit } from './figure'
import { endless, finish, silence } from '../actions'

/** She holds the carrot to his mouth. He bites twice, and takes the rest. */
const carrot = [-41, 163] as const, lying = { scale: 0.58, rotation: 72 } as const
const bites = (x: number) => ({ wrist: [x, 108.9] }) as const
export const bodyBabynormalDoctorANIb = reachingOver(pose(100, {
  ...withRabbit('Mc_rabbit_stetbiscuit'),
  ...vary<Figure>(armsBefore(doctor), {
    leftHand: { frame: { 0: 14, 81: 0 } },
    mouth: { frame: { 0: 1, 93: 7 } },
    eyes: { what: { 0: 'Eyefrontblink', 16: 'Eyefrontblinkdown' }, frame: { 0: '0+', 16: '7+', 24: 0, 93: '0+' }, loop: false },
  }),
  leftHeld: ['carrotadsdf', ...carrot, { frame: { 0: 0, 24: 1, 52: 2 }, on: '7-80', ...lying }],
  leftHeldFirst: ['cookiescopy', ...carrot, { frame: 0, on: '0-6', ...lying }],
}, {
  body: { 7: { x: -51 }, 87: {}, 93: { x: 0 } },
  head: { 7: {}, 16: { turn: 6 }, 24: { turn: -11.9 }, 81: {}, 87: { turn: -15.1 }, 93: { turn: 0 } },
  left: {
    7: { wrist: [-146, 98], hand: -70 }, 16: { wrist: [-146, 94] }, 24: bites(-100), 31: bites(-106), 47: {}, 52: bites(-91.5), 53: {}, 58: bites(-100.1), 74: {}, 80: bites(-86),
    81: bites(-100), 87: { wrist: [-118, 92.8] }, 93: { lower: 0, hand: 0 },
  },
}, {
  26: endless('eatSound', 'eatSND'),
  99: [silence('eatSND'), finish('foodDone')],
}), 7, 87, 'leftHand', 'leftHeld', 'leftForearm')

export const carrotadsdf = sheet(3, { 0: ['_145', -103.2, -19.8, 0.749], 1: ['_148', -104.1, -20, 0.772], 2: ['_149', -103.9, -19.9, 0.834] })
