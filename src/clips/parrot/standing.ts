/** Charlie standing: calm, in his sweater, tense, sobbing, looking up to the doctor, wet, and under the dryer. */
import { clip, home, still } from '../../library/form'
import { called, shrunk, vary } from '../../library/figures'
import { posed } from '../blocks/joints'
import { asHeIs, itsShadow, joints, parrot } from './figure'

const breath = { body: { scale: [0.98, 1.025] }, head: { turn: 6 }, wing: { turn: -6 }, tail: { turn: -6 } } as const
const breathes = { 9: breath, 19: home } as const
const idle = posed(parrot, joints, breathes)

export const parrot_normal = clip(20, idle, { 0: asHeIs })
/** In the cage that the owner carries, and that the player does. */
export const parrot_normalcopy3rfgfrfgf = clip(20, { ...idle, ...itsShadow }, { 0: asHeIs })
export const parrot_normalcopy3 = still({ ...parrot, ...itsShadow }, asHeIs)

/** Still, a little smaller: in the doctor's thoughts and on the icons. */
const small = still(shrunk(vary(parrot, { nearEye: { frame: 0 }, farEye: { frame: 0 } }), 0, 0, 0.882), asHeIs)
export { small as parrot }

const dressed = vary(parrot, { tummy: { frame: 3 }, leg: { frame: 1 }, farLeg: { frame: 1 } })
export const parrot_normalcopy2 = clip(20, posed(dressed, joints, breathes))
export const parrot_normalcopy4 = still(dressed)

// ------------------------------------------------------------ afraid, and hurt

export const parrot_tence = clip(9, posed(vary(parrot, { beak: { frame: 8 }, nearEye: 'birdeyetence', farEye: 'birdeyelefttence' }), joints, {
  4: { body: { scale: [1.01, 1.02] }, head: { turn: -2.5 }, wing: { scale: [1, 1.04] } },
  8: home,
}))

const sobbing = vary(parrot, { beak: { frame: 8 }, nearEye: 'birdeyesobbing', farEye: 'birdeyeleftsobbing' })
const sobs = { body: { turn: 1.5, scale: [1, 0.985] }, head: { turn: 5, x: 2 }, wing: { turn: 4 }, tail: { turn: 3 } } as const
export const parrot_sobbing = clip(20, posed(sobbing, joints, { 9: sobs, 19: home }))
export const parrot_sobbingl_cut = clip(25, posed(sobbing, joints, { 12: sobs, 24: home }))

// ------------------------------------------------------------ looking up to the doctor

const up = (turn = 20, x = 1, y = 0) => ({ head: { turn, x, y } }) as const
const lookingUp = vary(parrot, { nearEye: 'birdeyecopy', farEye: 'birdeyeleftcopy' })
const calmly = { 0: up(), 10: { ...up(20, 1, -2), body: { scale: [0.99, 1.015] }, wing: { turn: -2 } }, 20: up() } as const

export const parrot_pimsycopy = clip(21, posed(lookingUp, joints, calmly), { 0: asHeIs })
export { parrot_pimsycopy as parrot_pimsy }
export const parrot_pimsylooktense = clip(21, posed(
  vary(parrot, { beak: { frame: 8 }, nearEye: 'birdeyetencelookpimsy', farEye: 'birdeyetencelookpimsy1' }), joints, calmly,
), { 0: asHeIs })
/** He nods: yes, please. */
export const parrot_normal1_cut = clip(9, posed(lookingUp, joints, { 0: up(), 4: { ...up(7, -3, -2), body: breath.body }, 8: up() }), { 0: asHeIs })
export { parrot_normal1_cut as parrot_normal1 }

// ------------------------------------------------------------ wet, and dry again

/** The napkin wipes the drops off wing and body. The other wing is behind him, and has none. */
export const parrot_normalcopy = clip(20, called(
  posed(vary(parrot, { mcP: 'bird_wingcopy', tummy: 'birdbodycopy' }), joints, breathes), { mcP: 'wing', tummy: 'body' },
))
/** The dryer ruffles one part of him after the other. */
export const parrot_normaldryer = clip(21, called(posed(
  vary(parrot, { mcP: 'bird_wingdryer', tummy: 'birdbodydryer', face: 'birdfacedryer', tail: 'birdtaildryer', leg: 'bird_legdryer', farLeg: 'bird_legdryer' }),
  joints, { 10: breath, 20: home },
), { mcP: 'wing', face: 'head' }))

/** In the player's hand, still wet: one picture, his eyes and his beak on it. */
export const parrot_normalcdragobject = still({
  beak: parrot.beak, nearEye: parrot.nearEye, farEye: parrot.farEye,
  wingDrops: ['Waterdropbird', 5.7, -16.9, 1.15],
  bodyDrops: ['Waterdropbird', -29.3, -5.8, 1.15],
  figure: ['cbh', -68.5, -100.5, 0.4226],
})
