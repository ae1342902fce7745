/** Doctor and owner in the dog's visit. */
import { homeWithBasket, withBasket } from '../blocks/basket'
import { comesIn, goesOut } from '../owner/figure'
import { tells } from '../owner/speech'
import { doctorIn, floorShadow, ownerIn } from '../blocks/visit'
import { finish, sound } from '../actions'

export const Mc_Babystp3Doctoractivitybruno = doctorIn({
  lookDown1: 'bodyBabynormalDoctorcopy11',
  clap: 'bodyBabyclapingDoctor',
  brunoEatAnim: { innerPimsy55: 'bodyBabyDoctorANI_eat_dogcopy' },
  brunoTAnim: { innerPimsy66: 'bodyBabyDoctor_dog_bonetoycopy' },
  brunoPamperAnim: 'bodyBabyDoctor_dog_pamper',
  treatmentDiag: 'bodyBabynorDocdial1thermometer',
  barkDiag: 'bodyBabyDoctor_dog_pamperdialog',
}, floorShadow)

export const Mc_Dozezi1bruno = ownerIn({
  comeAnim: 'Mc_Ashlycomedoorcopy5',
  goPetAnim: 'Mc_Ashlygodoorpetcopy2',
  normalPet: 'Dozezinormal1Basketbunnycopy7',
  brunoFallDiag: 'Dozezinormal1Basketdialog2',
}, 12, ['normal', 'comeAnim', 'comeAnim2', 'goAnim', 'goPetAnim', 'normalPet', 'brunoFallDiag', 'blank'])

// ------------------------------------------------------------ Dozezi with Bruno's basket

export const Dozezinormal1Basketbunnycopy7 = withBasket('Mc_AshlyPetwithbasketcopy4')
export { Dozezinormal1Basketbunnycopy7 as Dozezinormal1Basketbunnycopy6 }
export const Dozezinormal1Basketbunnyflipcopy3 = homeWithBasket('Mc_AshlyPetwithbasketcopy2')

export const Mc_Ashlycomedoorcopy5 = comesIn('Dozezinormal1Basketbunnycopy6', 300.8, 'ashCame')
export const Mc_Ashlygodoorpetcopy2 = goesOut('Dozezinormal1Basketbunnyflipcopy3', 271, 'ashPetGone')

export const Dozezinormal1Basketdialog2 = tells(85, 10, [[-72.9, -113.8], [-159.8, -123.8]], { pet: ['Mc_AshlyPetwithbasketcopy4', -7.6, 8.4] }, { shadow: ['_44', -35.9, 110.5, { scale: [0.386, 0.362] }] },
  { 11: sound('brunoStuckSound'), 84: finish('ashDiagDone') })
