/** Doctor and owner in the cat's visit. */
import { still } from '../../library/form'
import { sway } from '../../library/figures'
import { carrying, comesIn, goesOut, headSway } from '../owner/figure'
import { tells } from '../owner/speech'
import { doctorIn, ownerIn } from '../blocks/visit'
import { finish, sound } from '../actions'

export const Mc_Babystp3Doctoractivitycaty = doctorIn({
  lookNSayNo: 'bodyBabyno_turn',
  clap: 'bodyBabyclapingDoctor',
  byeAnim: 'bodyBabybyeDoctor',
  catyT1Anim: 'bodyBabyDoctor_bandaid_cat',
  catyPamerAnim: 'bodyBabyDoctor_pamper',
  hiCatAnim: 'bodyBabynorDoctordiahikaty',
  milkAnim: 'bodyBabyDoctor_milk_katy',
})

export const Mc_Dozezi1step_caty = ownerIn({
  comeAnim: 'Mc_Ashlycomedoorcopy4',
  goPetAnim: 'Mc_Ashlygodoorpetcopy',
  normalPet: 'Dozezinormal1Basketbunnycopy5',
  catCavityDiag: 'Dozezinormal1Basketdialogcopy',
})

// ------------------------------------------------------------ Dozezi with Caty's basket

const basket = { pet: ['Mc_AshlyPetwithbasketcopy3', -7.6, 8.4] } as const
export const Dozezinormal1Basketbunnycopy5 = sway(25, carrying(basket), headSway)
export { Dozezinormal1Basketbunnycopy5 as Dozezinormal1Basketbunnycopy4 }
/** Going home, with Caty's toy in the basket. */
export const Dozezinormal1Basketbunnyflipcopy2 = sway(25, carrying({ basket: ['Mc_AshlyPetwithbasketcopy3', -7.6, 8.4, { frame: 2, skew: [0, 180] }] }), headSway)

export const Mc_Ashlycomedoorcopy4 = comesIn('Dozezinormal1Basketbunnycopy4', 300.8, 'ashCame')
export const Mc_Ashlygodoorpetcopy = goesOut('Dozezinormal1Basketbunnyflipcopy2', 271, 'ashPetGone')

export const Dozezinormal1Basketdialogcopy = tells(70, 9, [[-74.9, -101.8], [-151.8, -111.8]], basket, { shadow: ['shadoqw1', 0.2, 124.5] },
  { 10: sound('cavitySound'), 69: finish('ashDiagDone') })
export const shadoqw1 = still({ shadow: ['_44', -36.4, -13.3, { scale: [0.386, 0.353] }] })
