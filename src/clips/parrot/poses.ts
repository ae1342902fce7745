/** Charlie standing, wet, under the dryer, in his sweater, sobbing, refusing, singing and flying. */
import { vary } from '../../library/figures'
import { clip, home, still } from '../../library/form'
import { posed } from '../figures/joints'
import { flyingParrot, joints, parrot } from '../figures/parrot'

const breath = { body: { scale: [0.98, 1.025] }, head: { turn: 2 }, wing: { turn: -3 }, tail: { turn: -3 } } as const
export const parrot_normal = clip(20, posed(parrot, joints, { 9: breath, 19: home }))
export const parrot_normalcopy = clip(20, posed(vary(parrot, { mcP: 'bird_wingcopy', tummy: 'birdbodycopy' }), joints, { 9: breath, 19: home }))
export const parrot_normalcopy2 = clip(20, posed(vary(parrot, { tummy: { frame: 3 }, leg: { frame: 1 }, farLeg: { frame: 1 } }), joints, { 9: breath, 19: home }))
export const parrot_normaldryer = clip(21, posed(vary(parrot, { mcP: 'bird_wingdryer', tummy: 'birdbodydryer', face: 'birdfacedryer', tail: 'birdtaildryer' }), joints, { 10: breath, 20: home }))

export const parrot_sobbing = clip(20, posed(vary(parrot, { beak: { frame: 8 }, nearEye: 'birdeyesobbing', farEye: 'birdeyeleftsobbing' }), joints, {
  9: { body: { scale: [1, 0.98] }, head: { turn: 6, x: 2 }, wing: { turn: 4 } },
  19: home,
}))

/** He looks up to Pimsy. */
const up = (rise: number) => ({ head: { turn: 14, x: 1, y: -rise } })
export const parrot_pimsycopy = clip(21, posed(vary(parrot, { nearEye: 'birdeyecopy', farEye: 'birdeyeleftcopy' }), joints, { 0: up(0), 10: up(2), 20: up(0) }))

/** In the player's hand: one picture, and his eyes on it. */
export const parrot_normalcdragobject = still({ nearEye: parrot.nearEye, farEye: parrot.farEye, figure: ['cbh', -68.5, -100.5, 0.4226] })

/** He shakes his head, his eyes shut. */
export const parrot_nornoA = clip(15, posed(vary(parrot, { nearEye: { frame: 6 }, farEye: { frame: 6 } }), joints, {
  7: { body: { turn: 1.5 }, head: { turn: 3, x: 3 }, beak: { x: 10 }, nearEye: { x: 5 }, wing: { turn: 6 }, tail: { turn: 3 } },
  14: home,
}))

const back = { body: { turn: 4 }, head: { turn: 16, x: 2 }, wing: { turn: -16 }, farWing: { turn: 14 } } as const
const forth = { body: { turn: -5 }, head: { turn: -4, x: -3 }, wing: { turn: -8 }, tail: { turn: -4 } } as const
const singing = vary(parrot, { beak: { frame: { 0: 0, 1: 1, 2: 2, 3: 3, 4: 4, 6: 3, 8: 0, 19: 3, 23: 6, 27: 0, 32: 2, 36: 0, 42: 5, 45: 3, 49: 0 } } })
export const parrot_singing = clip(57, posed(singing, joints, { 5: breath, 10: home, 15: back, 27: back, 38: forth, 49: forth, 56: home }))

/** His wings beat, his legs trail behind. */
const beat = (turn: number, lift: number) => ({
  nearWing: { turn }, otherWing: { turn: -0.8 * turn }, head: { turn: lift / 2 }, tail: { turn: -8 - lift }, leg: { turn: -48 }, farLeg: { turn: -40 }, feet: { turn: 4, x: -3, y: lift },
})
export const birdtopimshoulder = clip(9, posed(vary(flyingParrot, { beak: { frame: 6 }, nearEye: 'birdeyecopy2', farEye: 'birdeyeleftcopy2' }), joints, { 0: beat(6, 5), 4: beat(72, -5), 8: beat(6, 5) }))
