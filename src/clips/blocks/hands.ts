/** The hands that wait beside the scenes: the player's own, in place of the pointer, and one that shows where to tap. */
import { clip, jumps, type Pair } from '../../library/form'
import { rest } from '../actions'

export const pointerHand = (x: number, y: number) =>
  ['handcursorcopy', x, y, { scale: 0.725, rotation: 14.8, reg: [0.2, 0.1] }] as const

const ASIDE = [904.2, 290.9] as const
/** Where the hand that shows the way waits. In the clinic it is in front of all that the player carries. */
export const aside = <const K extends string>(hand: K) => [hand, ...ASIDE] as const
/** From frame 2 on it taps at one place on the stage after the other. */
export const hintHand = (...places: readonly Pair[]) =>
  clip(2 + places.length, {
    hand1: ['handCursor11_1', 2.7, 0.3, { scale: 0.861, skew: [-160.3, 19.7] },
      jumps(Object.fromEntries(places.map(([x, y], i) => [i + 2, { x: x - ASIDE[0], y: y - ASIDE[1] }]))),
    ],
  }, { 0: rest, 1: rest })

/** The hands in the close-ups of most visits. */
export const visitHands = {
  tapHandg1: ['mc_handcursorfdsfsfdf', -358.9, 222.7, { scale: 0.624, skew: [16.3, -163.7] }],
  tapHandg2: ['mc_handcursorfdsfsfdf', -321.5, 126.3, { scale: 0.9, rotation: -50.5 }],
  tapHandg3: ['mc_handcursorfdsfsfdf', -205.2, 198.5, { scale: 0.624, rotation: -40.8 }],
  tapHand3: ['mc_handcursorfdsfsfdf', -303.6, 229.3, { scale: 0.624, rotation: -73.5 }],
  hand1: ['Symbol51st2copy', -151.6, 374.3],
  hand2: ['Symbol51st2copy2', -157.6, 268.3],
} as const
