/** Bruno leaps for joy, and after his bone, which he throws up and catches. */
import { called, vary } from '../../library/figures'
import { clip, hold, home, type Action, type Figure, type Frame, type From } from '../../library/form'
import { dog, joints, treated } from './figure'
import { posed } from '../blocks/joints'
import { finish, sound } from '../actions'

const crouches = { feet: { scale: [1.03, 0.9] }, head: { turn: 14 } } as const
/** In the air, his legs stretched out. */
const aloft = (height: number, turn: number, ears: number, head = -turn / 2) => ({
  feet: { turn, x: 6, y: -height }, head: { turn: head }, nearEar: { turn: ears }, farEar: { turn: -ears }, tail: { turn: -14 },
  leg: { turn: -42 }, farLeg: { turn: -52 }, hindLeg: { turn: 34 }, farHindLeg: { turn: 40 },
})

interface Leap {
  readonly rising: object
  readonly top: object
  readonly mouth: From<Frame>
  /** How much of his shadow is left while he is in the air. */
  readonly shadow: number
}
const leap = (figure: Figure, names: { readonly [part: string]: string }, { rising, top, mouth, shadow }: Leap, actions: From<Action>, more: Figure = {}) => clip(21, {
  ...more,
  ...called(posed<Figure, typeof joints>(vary(figure, { mouth: { frame: mouth } }), joints, { 4: crouches, 8: rising, 12: top, 16: crouches, 20: home }), names) as Figure,
  shadow: ['sh', -14.3, 55.7, 1, { 6: { scale: 0.64, alpha: shadow }, 14: { alpha: 0.23 }, 20: home }],
}, actions)

const forJoy: Leap = { rising: aloft(48, -14, -8), top: aloft(78, -8, 26), mouth: { 0: 1, 4: 0, 20: 1 }, shadow: 0.121 }
const joy = { 4: sound('jumpSound'), 20: finish('spongeDone1') }
export const Mc_Brunojumpcopy2 = leap(treated('dogheadcopy3', 'dogbodycopy2'), { head: 'face' }, forJoy, joy)
export const Mc_Brunojump = leap(vary(dog, { tail: { frame: 3 } }), { head: 'face' }, forJoy, joy)

const forTheBone: Leap = { rising: aloft(48, -14, -8, -10), top: aloft(78, -20, 26, -8), mouth: { 0: 10, 8: 0, 20: 10 }, shadow: 0.23 }
const caught = { 5: sound('jumpSound'), 20: finish('boneJumpDone') }
/** It turns over in the air. */
const flying: Figure = {
  bone: ['dogmouthbone', 42, -44, { rotation: 7.8, on: '8-19' }, { 8: hold, 13: { y: -154, rotation: -77.7, ease: 1 }, 19: { x: 40, y: 14, rotation: -173, ease: -1 } }],
}
export const Brunopalyjumpcopy = leap(treated('dogheadcopy2', 'dogbodycopy'), { head: 'face2', body: 'body2' }, forTheBone, caught, flying)
export const Brunopalyjump = leap(treated('dogheadcopy3', 'dogbodycopy2'), { head: 'face' }, forTheBone, caught, flying)
