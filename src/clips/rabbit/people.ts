/** Doctor and owner in the rabbit's visit, and the basket in which the rabbit comes. */
import { clip, type Kind, type Pair } from '../../library/form'
import { sway } from '../../library/figures'
import { states } from '../../library/sheets'
import { carrying, comesIn, goesOut, headSway } from '../figures/owner'
import { doctorIn, floorShadow, ownerIn } from '../figures/visit'
import { stop } from '../actions'

export const Mc_Babystp3Doctoractivity_rabbit = doctorIn({
  clap: 'bodyBabyclapingDoctor',
  bunnyEatAnim: 'bodyBabynormalDoctorANIb',
  torchAnim: 'bodyBabynormalDoctor_torch',
  bunnyTAnim: 'bodyBabyDoctor_ball_toy',
  bunnyPamperAnim: 'bodyBabynormalDoctor_pamper',
  bunnyHiAnim: 'bodyBabyDoctor_hifi',
  bunnyDiag: 'bodyBabynorDoctordialearpro',
  musicDiag: 'bodyBabynorDoctordialdnlistnmusiccopy',
  shockAnim: 'bodyBabyclapingDoctorshocked',
  whatDiag: 'bodyBabynorDoctordialbunny',
}, floorShadow)

export const Mc_Dozezi1_bunny = ownerIn({
  comeAnim: 'Mc_Ashlycomedoorcopy2',
  goPetAnim: 'Mc_Ashlygodoorpet',
  normalPet: 'Dozezinormal1Basketbunnycopy2',
})

/** She holds the basket. When she leaves, she is mirrored, but the basket isn't. */
const withBasket = (x: number, skew: Pair, shadow: readonly [x: number, y: number, scale: Pair]) => sway(25, {
  ...carrying({ pet: ['Mc_AshlyPetwithbasketcopy', x, 8.4, { skew }] }),
  shadow: ['_44', shadow[0], shadow[1], { scale: shadow[2] }],
}, headSway)
export const Dozezinormal1Basketbunnycopy2 = withBasket(-7.6, [0, 0], [-36.2, 111.2, [0.39, 0.361]])
export { Dozezinormal1Basketbunnycopy2 as Dozezinormal1Basketbunnycopy }
export const Dozezinormal1Basketbunnyflipcopy = withBasket(-7.7, [0, 180], [-36.4, 110.7, [0.387, 0.367]])
export const Mc_Ashlycomedoorcopy2 = comesIn('Dozezinormal1Basketbunnycopy', 300.8, 'ashCame')
export const Mc_Ashlygodoorpet = goesOut('Dozezinormal1Basketbunnyflipcopy', 271, 'ashPetGone')

// ------------------------------------------------------------ the basket: its front, who sits in it, its back

const basket = <const K extends Kind>(bunny: K) => ({
  front: ['toplicopy2', 0.8, 22.8],
  bunny: [bunny, -0.5, -4.8, 0.45],
  back: ['toplicopy', 0.8, 22.8],
}) as const
const carried = basket('Mc_rabbit_normalcopyzgh')
export const Mc_AshlyPetwithbasketcopy = clip(2, carried, { 0: stop, 1: stop }, { bunny: 1 })
export const Mc_AshlyPetwithbasketcopy6 = clip(1, carried, { 0: stop }, { bunny: 0 })

const { front, bunny, back } = basket('Mc_Rabbit1')
export const Mc_Petwithbasketintablecopy = states(4, {
  1: ['bunny', { front, bunny, back }],
  2: ['pet', { front, back }],
  3: ['blank'],
}, { behind: { floorShadow: ['_44', -35.9, 14.4, { scale: [0.436, 0.491], on: '0-2' }] } })
