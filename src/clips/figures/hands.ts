/** The hands that wait beside the scenes: the player's own, in place of the pointer, and one that shows where to tap. */
import { clip, jumps, type Pair } from '../../library/form'
import { rest } from '../../library/sheets'

export const pointerHand = (x: number, y: number) =>
  ['handcursorcopy', x, y, { scale: 0.725, rotation: 14.8, reg: [0.2, 0.1] }] as const

const ASIDE = [904.2, 290.9] as const
export const aside = <const K extends string>(hand: K) => [hand, ...ASIDE] as const
/** From frame 2 on it taps at one place on the stage after the other. */
export const hintHand = (...places: readonly Pair[]) =>
  clip(2 + places.length, {
    hand1: ['handCursor11_1', 2.7, 0.3, { scale: 0.861, skew: [-160.3, 19.7] },
      jumps(Object.fromEntries(places.map(([x, y], i) => [i + 2, { x: x - ASIDE[0], y: y - ASIDE[1] }]))),
    ],
  }, { 0: rest, 1: rest })
