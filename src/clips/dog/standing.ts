/** Bruno standing: at each stage of his treatment, in baskets, and happy under the sponge. */
import { called, vary } from '../../library/figures'
import { clip, home, still, type Kind } from '../../library/form'
import { dog, joints, treated } from './figure'
import { posed } from '../blocks/joints'

/** He nods. */
const nod = { 7: { head: { turn: 5 }, body: { scale: [1, 0.99] }, tail: { turn: -2 } }, 14: home } as const

export const dognormal = clip(15, posed(dog, joints, nod))
export const dognormalcopy7hjhj = still(called(dog, { head: 'face' }))
/** Without vermin, without dust, with cleaned wounds. */
const stage = (head: number, body: number, tail?: 3) =>
  clip(15, posed(vary(dog, { head: { frame: head }, body: { frame: body }, ...tail && { tail: { frame: tail } } }), joints, nod))
export const dognormalcopy = stage(2, 1)
export const dognormalcopy6 = stage(3, 3, 3)
export const dognormalcopy4 = stage(7, 6, 3)

// ------------------------------------------------------------ with band-aids

/** He feels better, and wags his tail. */
const better = (nods: number) => {
  const away = { head: { turn: nods / 2 }, tail: { turn: 13 } }
  return { 3: away, 7: { head: { turn: nods }, body: { scale: [1, 0.99] }, tail: { turn: -9 } }, 11: away, 14: home } as const
}
const wearing = <const H extends Kind, const B extends Kind>(head: H, body: B, nods: number) =>
  clip(15, called(posed(treated(head, body), joints, better(nods)), { head: 'face' }))
export const dognormalcopy11 = wearing('dogheadcopy4', 'dogbodycopy3', 1.3)
export const dognormalcopy9 = wearing('dogheadcopy3', 'dogbodycopy2', 1.3)
export const dognormalcopy10 = wearing('dogheadcopy3', 'dogbodycopy2', 5)
export { dognormalcopy10 as dognormalcopy2 }
export const dognormalcopy3 = clip(15, called(posed(treated('dogheadcopy6', 'dogbodycopy5'), joints, better(1.3)), { head: 'face4', body: 'body4' }))
export const dognormalbasketdrag = still(called(treated('dogheadcopy3', 'dogbodycopy2'), { head: 'face' }))

// ------------------------------------------------------------ enjoying himself

/** Below the sponge he shuts his eyes, laughs, and wags his tail. */
const wags = (turn: number) => ({ head: { turn, y: 1 }, body: { scale: [1.01, 0.99] }, tail: { turn: 3 * turn } }) as const
export const dogwashed = clip(16, posed(vary(dog, { head: { frame: 3 }, body: { frame: 3 }, tail: { frame: 3 }, eyes: { frame: 5 }, mouth: { frame: 6 } }), joints, {
  4: wags(5), 8: { tail: { turn: -12 } }, 12: wags(-5), 15: home,
}))

/** While he thinks of his ball, and while he is petted. */
const { tail, ...others } = vary(dog, { head: { frame: 4 }, body: { frame: 3 }, tail: { frame: 2 }, mouth: { frame: 6 } })
const { farHindLeg, farLeg, farEar, ...front } = others
export const dognormal1thinkballcopy = clip(13, posed({ ...front, tail, farHindLeg, farLeg, farEar }, joints, {
  6: { head: { turn: -1.7 }, body: { scale: [1, 0.99] }, tail: { y: 0.6 } }, 12: home,
}))
export const dognormalpampercopy = clip(25, posed(vary(dog, { head: 'dogheadcopy', body: { frame: 3 }, tail: { frame: 2 }, mouth: { frame: { 0: 1, 24: 0 } } }), joints, {
  12: nod[7], 24: home,
}))
