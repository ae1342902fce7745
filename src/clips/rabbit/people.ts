/** Doctor and owner in the rabbit's visit. */
import { doctorIn, floorShadow, ownerIn } from '../figures/visit'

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
