/** Doctor and owner in the parrot's visit. */
import { sway, vary } from '../../library/figures'
import { carrying, comesIn, goesOut, headSway } from '../owner/figure'
import { doctorIn, ownerIn } from '../blocks/visit'

export const Mc_Babystp3DoctoractivityCharlie = doctorIn({
  lookDown1: 'bodyBabynormalDoctorcopy11',
  stethoAnim: 'bodyBabystetscopeani3',
  fillAnim: 'bodyBabynormalDoctorcopy4',
  syrupAnim: { inPimsy333: 'bodyBabyDoctorsyrupANI_parrot' },
  thermoAnim: 'bodyBabyDoctorthermometer_parrot',
  parrotEatAnim: { inPimsy222: 'bodyBabyDoctorANI_parrot' },
  charlieTAnim: 'bodyBaby_toy_parrot_talking',
  parrotTalk: 'bodyBaby_toy_parrot_talkingloveu',
  showHand: 'bodyBaby_atparrot',
  normalParrot: 'bodyBaby_parrot_normal',
  laughParrot: 'bodyBaby_parrot_laugh',
  charliePamperAnim: { innerPimsy111: 'bodyBabyDoctor_parrotpampercopy' },
  feverDiag: 'bodyBabynorDocdial1thermometercopy',
  showChilleAnim: { inPimsy11: 'bodyBabyDoctorshowchilli' },
  lookCharlie: { inPimsy: 'bodyBabyDoctorshowchillicopy' },
  comeCharlieDiag: 'bodyBabynorDoctordialcomecharliecopy',
  thinkAnim: 'bodyBabynorDoctorthink',
  thinkAnim1: 'bodyBabynorDoctorthinkcopy',
  chutkiAnim: 'bodyBabynorDoctorchutaki',
  charlieEatAnim: 'bodyBaby_parrot_eatchilli',
  ruCharlieAnim: 'bodyBaby_parrot_norpamper',
  checkDiag: 'bodyBabynorDoctordialletschecku',
  notWorryDiag: 'bodyBabynorDoctordialigiveinjection',
  wearDiag: 'bodyBabynorDoctordialwearsweat',
  wetDiag: 'bodyBaby_parrot_norpamperdialog',
})

export const Mc_Dozezi1Charlie = ownerIn({
  comeAnim1: 'Mc_Ashlycomedoorwthcauge',
  goPetAnim1: 'Mc_Ashlygodoorpetcage',
  normalPet1: 'Dozezinormal1cauge',
})

// ------------------------------------------------------------ Dozezi with Charlie's cage

const withCage = carrying({ cage: ['Birdincage', -7.2, 5.4] })
export const Dozezinormal1cauge = sway(25, vary(withCage, { shadow: { x: -37, y: 111.6, scale: [0.397, 0.344] } }), headSway)
/** Going home: she turns round, but the cage doesn't. */
const { shadow, ...turned } = vary(withCage, { cage: { skew: [0, 180] } })
export const Dozezinormal1caugeflip = sway(25, turned, headSway)

export const Mc_Ashlycomedoorwthcauge = comesIn('Dozezinormal1cauge', 265.8, 'ashCame')
export const Mc_Ashlygodoorpetcage = goesOut('Dozezinormal1caugeflip', 275.8, 'ashPetGone')
