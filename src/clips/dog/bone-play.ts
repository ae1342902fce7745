/** Bruno plays with his bone: he lets it fall, gnaws at it, and bounces about with it until somebody stops him. */
import { called, vary } from '../../library/figures'
import { clip, fill, type Figure } from '../../library/form'
import { oval } from '../../library/paths'
import { game } from '../../game'
import { joints, treated } from './figure'
import { posed } from '../blocks/joints'
import { playFrom } from '../actions'

const crouched = { feet: { scale: [1.03, 0.96] }, tail: { turn: 6.7 } } as const
/** Over the bone, his nose so deep. */
const gnaws = (turn: number, sway = 0) => ({ ...crouched, head: { turn, x: turn / 4, y: turn / 3 }, tail: { turn: 6.7 + sway } }) as const
const springs = { head: { turn: -6, x: 11, y: -4 }, nearEar: { turn: 16 }, farEar: { turn: -8 }, body: { turn: 2, scale: [1.05, 1.05] }, tail: { turn: -32 } } as const

const plays = (wearing: Figure, names: { readonly [part: string]: string }) => {
  const { body, farHindLeg, farLeg, farEar, tail, ...front } = posed<Figure, typeof joints>(vary(wearing, { mouth: { frame: { 0: 10, 9: 7, 11: 6, 50: 10 } } }), joints, {
    9: gnaws(10), 19: gnaws(26.7, 8), 25: gnaws(32, -8), 31: gnaws(26.7, 8), 37: gnaws(10, -8), 50: gnaws(26.7, 8), 60: gnaws(10), 69: {},
    70: {}, 80: gnaws(10), 90: springs, 99: {},
  })
  return clip(100, called({
    ...front,
    bone: ['_189', 3.8, 66.5, { scale: [0.571, 0.549], skew: [-71.5, -71.7], on: '9-49' }],
    boneShadow: [fill('rgba(0,0,0,0.2)', oval(44, 9)), 30.4, 57.1, { on: '9-49' }],
    body, farHindLeg, farLeg, farEar, tail,
  } as Figure, names) as Figure, { 50: () => game.brunoPlays(), 99: playFrom(69) }, { fr_cnt: 69 })
}
export const dog_bonecopy = plays(treated('dogheadcopy5', 'dogbodycopy4'), { head: 'face3', body: 'body3' })
export const dog_bone = plays(treated('dogheadcopy3', 'dogbodycopy2'), { head: 'face' })
