/** Doctor and owner in the dog's visit. */
import { sway } from '../../library/figures'
import { MIRRORED } from '../figures/dog'
import { carrying, comesIn, goesOut, headSway } from '../figures/owner'
import { tells } from '../figures/owner-speech'
import { doctorIn, floorShadow, ownerIn } from '../figures/visit'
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

const basket = { pet: ['Mc_AshlyPetwithbasketcopy4', -7.6, 8.4] } as const
export const Dozezinormal1Basketbunnycopy7 = sway(25, { ...carrying(basket), shadow: ['_44', -36.2, 111.2, { scale: [0.39, 0.361] }] }, headSway)
export { Dozezinormal1Basketbunnycopy7 as Dozezinormal1Basketbunnycopy6 }
/** Going home: she turns round, but the basket doesn't. */
export const Dozezinormal1Basketbunnyflipcopy3 = sway(25, {
  ...carrying({ pet: ['Mc_AshlyPetwithbasketcopy2', -7.7, 8.4, MIRRORED] }),
  shadow: ['_44', -36.4, 110.7, { scale: [0.387, 0.367] }],
}, headSway)

export const Mc_Ashlycomedoorcopy5 = comesIn('Dozezinormal1Basketbunnycopy6', 300.8, 'ashCame')
export const Mc_Ashlygodoorpetcopy2 = goesOut('Dozezinormal1Basketbunnyflipcopy3', 271, 'ashPetGone')

export const Dozezinormal1Basketdialog2 = tells(85, 10, [[-72.9, -113.8], [-159.8, -123.8]], basket, { shadow: ['_44', -35.9, 110.5, { scale: [0.386, 0.362] }] },
  { 11: sound('brunoStuckSound'), 84: finish('ashDiagDone') })
