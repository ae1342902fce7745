/** Charlie bends down, takes what he likes, and straightens up to eat it. */
import { clip, hold, type Figure, type Frame, type From } from '../../library/form'
import { vary } from '../../library/figures'
import { posed } from '../blocks/joints'
import { asHeIs, joints, parrot } from './figure'

const eating = (beak: From<Frame>) => vary(parrot, { beak: { frame: beak }, nearEye: 'birdeyecopy', farEye: 'birdeyeleftcopy' })
/** Down to the doctor's hand. */
const down = { body: { turn: -20 }, head: { turn: -14, x: -4, y: 6 }, wing: { turn: 10 }, tail: { turn: -8 } } as const
const nods = (turn: number) => ({ head: { turn } }) as const

/** On the doctor's arm he takes the chilli out of her other hand. */
export const parrot_eatingchilli = clip(37, {
  chilli: ['cookiescopy', -82, 14, { frame: 2, scale: [0.5, 0.72], rotation: 141.9, on: '10-21' }, {
    10: hold, 13: { x: -70, y: -21, rotation: 154.9 }, 17: { x: -71, y: -27, rotation: 162 }, 21: { x: -70, y: -21, rotation: 154.9 },
  }],
  bitten: ['_218', -61, -49.2, { scale: 0.548, on: '22-26' }],
  nearlyEaten: ['_219', -51.5, -45.5, { scale: 0.469, on: '27-30' }],
  ...posed(eating({ 0: 0, 17: 4, 21: 0, 24: 2, 28: 0, 32: 2 }), joints, { 7: down, 10: down, 13: {}, 17: nods(6.7), 21: {} }),
} as Figure, { 0: asHeIs })

export const parrot_eating = clip(15, {
  cherries: ['Cherrysinmouth', -67.6, 3.8, { scale: [0.31, 0.3], skew: [0, 180], on: '6-10' }, { 6: hold, 10: { x: -40.7, y: -38.5 } }],
  ...posed(eating({ 0: 0, 11: 4, 14: 0 }), joints, { 4: down, 6: down, 8: {}, 11: nods(5), 14: {} }),
} as Figure, { 0: asHeIs })
