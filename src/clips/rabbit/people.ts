/** Doctor and owner in the rabbit's visit, and the basket in which the rabbit comes. */
import { clip, type Kind } from '../../library/form'
import { states } from '../../library/sheets'
import { basketShadow, homeWithBasket, inBasket, withBasket } from '../blocks/basket'
import { comesIn, goesOut } from '../owner/figure'
import { doctorIn, floorShadow, ownerIn } from '../blocks/visit'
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

export const Dozezinormal1Basketbunnycopy2 = withBasket('Mc_AshlyPetwithbasketcopy')
export { Dozezinormal1Basketbunnycopy2 as Dozezinormal1Basketbunnycopy }
export const Dozezinormal1Basketbunnyflipcopy = homeWithBasket('Mc_AshlyPetwithbasketcopy')
export const Mc_Ashlycomedoorcopy2 = comesIn('Dozezinormal1Basketbunnycopy', 300.8, 'ashCame')
export const Mc_Ashlygodoorpet = goesOut('Dozezinormal1Basketbunnyflipcopy', 271, 'ashPetGone')

// ------------------------------------------------------------ the basket

const basketOf = <const K extends Kind>(bunny: K) => inBasket({ bunny: [bunny, -0.5, -4.8, 0.45] })
const carried = basketOf('Mc_rabbit_normalcopyzgh')
export const Mc_AshlyPetwithbasketcopy = clip(2, carried, { 0: stop, 1: stop }, { bunny: 1 })
export const Mc_AshlyPetwithbasketcopy6 = clip(1, carried, { 0: stop }, { bunny: 0 })

export const Mc_Petwithbasketintablecopy = states(4, {
  1: ['bunny', basketOf('Mc_Rabbit1')],
  2: ['pet', inBasket({})],
  3: ['blank'],
}, { behind: { floorShadow: basketShadow } })
