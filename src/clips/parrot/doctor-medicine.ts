/** The doctor pours syrup onto a spoon, and gives it to Charlie. */
import { clip, fill, type Figure, hold } from '../../library/form'
import { vary } from '../../library/figures'
import { encode, oval } from '../../library/paths'
import { doctor } from '../doctor/figure'
import { armsBefore, before } from '../doctor/outfits'
import { onChair } from './figure'
import { pose, reachingOver } from '../doctor/pose'
import { finish, sound } from '../actions'

// ------------------------------------------------------------ bottle and spoon

/** It is tipped, and gone once the spoon is full. */
export const syrup11 = clip(43, {
  syrup: ['M4', 0, -24, { scale: 0.42, on: '0-29' }, { 6: { rotation: -35.3 }, 8: { rotation: -41.6 }, 12: { rotation: -57.4, scale: [0.42, 0.3] } }],
  mouth: [fill('#A92A5E', oval(7.7, 2.5)), 0, -24.6, { on: '0-29' }],
  bottle: ['syruppink', 0, 0, { scale: 0.183, reg: [55.6, 143.8], on: '0-29' }],
})

const spoon = { spoon: ['Spoonanimation', 95.7, -96.3, { scale: [6.835, 6.811] }] } as const
export const SDS = clip(26, {
  syrup: ['Symbol113', 6, -86, { scale: 0.337, on: '1-' }, { 1: hold, 23: { x: 17.3, y: -98.7, scale: 1, ease: 0.5 } }],
  ...spoon,
})
export const SDScopy = clip(26, {
  syrup: ['Symbol113', 8.3, -105.9, { scale: [0.908, 1.458], skew: [2, 0], on: '0-24' }, { 19: { scale: [0.68, 0.85], skew: [0, 0] }, 24: { scale: [0.62, 0.69], alpha: 0.078 } }],
  ...spoon,
})

/** She holds the spoon by its handle. */
const handle = [55, 128, { scale: 0.27, rotation: -90, reg: [190, -104] }] as const

// ------------------------------------------------------------ she fills the spoon beside the chair

const drop = fill('#F0568F', encode([[-1.6, 0], [1.6, 0], [1.1, 15], [-1.1, 15]]))
const AWAY = -128
const upright = { wrist: [-196, 82], hand: -90 } as const, pours = { wrist: [-178, 40], hand: 18 } as const
const waits = { wrist: [-70, 106], hand: 90 } as const
export const bodyBabynormalDoctorcopy4 = pose(38, before<Figure>({
  trickle: [drop, -137, 76, { scale: [1, 1.5], on: '15-22' }, { 15: hold, 22: { scaleY: 1 } }],
  ...vary<Figure>(armsBefore(doctor), {
    eyes: { what: { 0: 'Eyefrontblinkdown', 30: 'Eyefrontblink' }, frame: { 0: '0+', 7: '0+', 15: 0, 22: '0+', 30: 'plays' } },
    mouth: { frame: { 0: 1, 15: 7 } },
    leftHand: { frame: { 0: 14, 30: 0 } },
    rightHand: { frame: 14 },
  }),
  leftHeld: ['syrup11', -51, 137, { scale: 1.75, rotation: 90, frame: '0+', loop: false }],
  rightHeld: ['SDS', handle[0], handle[1], { ...handle[2], frame: { 0: 0, 15: '0+', 22: 25 } }],
  floorShadow: ['shdw', 0.9, 235.9, { scale: [2.032, 2.973] }, { 7: { x: 0.9 + AWAY }, 30: {}, 37: { x: 0.9 } }],
}, 'leftHand', 'leftHeld', 'leftForearm', 'trickle', 'rightHand', 'rightHeld', 'rightForearm'), {
  body: { 7: { x: AWAY }, 30: {}, 37: { x: 0 } },
  head: { 7: {}, 15: { turn: -7 }, 22: { turn: -10 }, 30: { turn: 0 } },
  left: { 0: { wrist: [-58, 112], hand: -90 }, 7: upright, 15: pours, 22: {}, 30: upright, 37: { lower: 0, hand: 0 } },
  right: { 0: { wrist: [58, 106], hand: 90 }, 7: waits, 30: {}, 37: { wrist: [84, 112], hand: 80 } },
}, { 16: sound('syrupDropSound'), 37: finish('spoonFilled') })

// ------------------------------------------------------------ and gives it to him

const atBeak = { wrist: [72, 104], hand: 90 } as const, rests = { wrist: [84, 112], hand: 80 } as const
export const bodyBabyDoctorsyrupANI_parrot = reachingOver(pose(62, {
  ...onChair('parrotnormalstetsyrup'),
  ...vary<Figure>(armsBefore(doctor), {
    eyes: { what: { 0: 'Eyefrontblink', 9: 'Eyefrontblinkdown', 51: 'Eyefrontblink' }, frame: { 0: '0+', 9: '6+', 51: '0+' }, loop: false },
    mouth: { frame: { 0: 1, 51: 7 } },
    rightHand: { frame: 14 },
  }),
  rightHeld: [{ 0: 'SDS', 19: 'SDScopy', 51: 'SDS' }, handle[0], handle[1], { ...handle[2], frame: { 0: 25, 19: '0+', 42: '21+', 51: 0 }, loop: false }],
}, {
  head: { 10: { turn: 0 }, 42: { turn: -15, y: 3 }, 51: { turn: 0, y: 0 } },
  right: { 0: rests, 10: { wrist: [86, 104], hand: 90 }, 19: atBeak, 42: {}, 52: { wrist: [100, 92], hand: 80 }, 61: { upper: 0, lower: 0, hand: 0 } },
}, { 35: sound('syrupDrinkSound'), 61: finish('syrupDone') }), 0, 52, 'rightHand', 'rightHeld', 'rightForearm')
