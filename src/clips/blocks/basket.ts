/** The basket in which pets come: its front hides their feet. */
import { sway } from '../../library/figures'
import type { Child, Figure, Kind } from '../../library/form'
import { carrying, headSway } from '../owner/figure'

const front = ['toplicopy2', 0.8, 22.8] as const
const back = ['toplicopy', 0.8, 22.8] as const
export const inBasket = <const F extends Figure>(pet: F) => ({ front, ...pet, back }) as const

/** On the table. */
export const basketShadow = ['_44', -35.9, 14.4, { scale: [0.436, 0.491], on: '0-2' }] as const

/** Dozezi holds a basket. Going home she is mirrored, but the basket isn't. */
const holding = <const K extends Kind>(basket: K, x: number, skew: 0 | 180, shadow: Child) =>
  sway(25, { ...carrying({ pet: [basket, x, 8.4, { skew: [0, skew] }] }), shadow }, headSway)
export const withBasket = <const K extends Kind>(basket: K) => holding(basket, -7.6, 0, ['_44', -36.2, 111.2, { scale: [0.39, 0.361] }])
export const homeWithBasket = <const K extends Kind>(basket: K) => holding(basket, -7.7, 180, ['_44', -36.4, 110.7, { scale: [0.387, 0.367] }])
