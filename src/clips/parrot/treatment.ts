/** Charlie on the chair while the doctor treats him: with the thermometer in his beak, licking syrup from the spoon, and fed with a chilli. */
import { type Frame, type From, type Look, clip, home } from '../../library/form'
import { vary } from '../../library/figures'
import { posed } from '../blocks/joints'
import { asHeIs, joints, parrot } from './figure'

type Poses = Parameters<typeof posed<typeof parrot, typeof joints>>[2]

/** His eyes are open, and blink in step with him. */
const treated = (frames: number, beak: From<number>, eyes: From<Frame>, poses: Poses) => {
  const blinking: Look = { frame: eyes, loop: false }
  return clip(frames, posed(vary(parrot, { beak: { frame: beak }, nearEye: blinking, farEye: blinking }), joints, poses), { 0: asHeIs })
}

/** He leans forward, opens his beak, has the thermometer in it, waits, and gives it back. */
export const parrotnormalstetth = treated(79, { 0: 4, 18: 6, 19: 9, 66: 6, 78: 4 }, { 0: 0, 9: '0+', 60: '4+', 66: 0 }, {
  9: { body: { turn: -3 }, head: { turn: -8 }, tail: { turn: -4 } },
  18: { body: { turn: -1 }, head: { turn: -2 } },
  19: { body: { turn: -1 }, head: { turn: -2 } },
  24: { body: { turn: -4 }, head: { turn: -9 }, tail: { turn: -5 } },
  30: {}, 60: {},
  66: { feet: { scale: [1.02, 0.95] }, head: { y: 2 } },
  73: { feet: { scale: [0.99, 1.02] } },
  78: home,
})

/** He bends to the spoon, drinks, and straightens up. */
const drinks = { body: { turn: -2 }, head: { turn: -4 } } as const
export const parrotnormalstetsyrup = treated(52, { 0: 4, 19: 6, 42: 4 }, { 0: 0, 10: '0+', 42: '0+', 51: 0 }, {
  10: { body: { turn: -6 }, head: { turn: -8 }, tail: { turn: -5 } },
  19: drinks, 42: drinks, 51: home,
})

/** He nods, reaches up for the chilli, gulps it down, and chews. */
const gulps = { feet: { scale: [1.01, 0.97] }, tail: { turn: 9 } } as const
export const parrotnormalstetchilli = treated(68,
  { 0: 4, 13: 7, 20: 4, 26: 7, 32: 4, 38: 0, 42: 4, 46: 0, 50: 4, 55: 0, 59: 4, 63: 0, 67: 4 },
  { 0: 0, 9: '0+', 20: '2+', 26: 0 },
  { 9: { head: { turn: -12 } }, 18: { head: { turn: 8, y: -2 } }, 20: { head: { turn: 6 } }, 26: gulps, 32: {}, 38: home })
