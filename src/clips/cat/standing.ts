/** Caty on four legs: waiting, breathing, and hopping on the spot. */
import { clip, hold, home, type Key } from '../../library/form'
import { vary } from '../../library/figures'
import { leap, sitting, standingCat, standingJoints } from './figure'
import { posed } from '../blocks/joints'

const shadow = ['shadowcat', 10, 74, { scale: [1.1, 0.7] }] as const

export const S_catynormal = clip(21, {
  ...posed(standingCat, standingJoints, { 10: { head: { turn: 3 }, tail: { turn: 4 } }, 20: home }),
  floorShadow: shadow,
})
export const S_catybreathing = clip(25, {
  ...posed(standingCat, standingJoints, { 12: { head: { turn: -2.4, scale: [1.01, 1.01] }, tail: { turn: 3.5, scale: [1.01, 1.01] } }, 24: home }),
  floorShadow: shadow,
})

const hopping = vary(standingCat, { tail: { frame: { 0: 0, 9: 1, 17: 0 } } })
const labels = { jump1: 17, b1: 18 } as const

const hop = (from: ReturnType<typeof sitting> | typeof home) => clip(21, {
  ...posed(hopping, standingJoints, { 0: from, ...leap, 17: { feet: { scale: [1.02, 0.9] }, tail: { turn: -8 } }, 20: home }),
  floorShadow: [...shadow, { 4: hold, 8: { scale: [0.8, 0.5], alpha: 0.12 }, 14: hold, 15: { alpha: 0 }, 17: { scale: [1, 0.64], alpha: 0.5 }, 20: home }],
}, {}, labels)
export const S_catyjumpstill = hop(home)
/** She gets up first. */
export const catyOutOfBasket = hop(sitting(-31, -2))

/** She lands a little further to the left, and deeper. */
const landed = { feet: { x: -6, y: 3, scale: [1.02, 0.94] }, nearLeg: { scale: [1, 1.14] }, farLeg: { scale: [1, 1.14] }, nearHindLeg: { y: 13 }, tail: { turn: 32, y: 6 } } as const
const back: Key = { scale: [1.2, 0.6], alpha: 1 }
export const S_catyjumpstillbandaid = clip(21, {
  ...posed(hopping, standingJoints, { ...leap, 17: { ...landed, feet: { x: -6, y: 3, scale: [1.03, 0.88] } }, 19: landed }),
  floorShadow: ['shadowcat', 10, 74, { scale: [1.1, 0.7], on: '0-5 17-' }, { 4: hold, 5: { scaleX: 0.66, alpha: 0.5 }, 17: hold, 19: back }],
}, {}, labels)
