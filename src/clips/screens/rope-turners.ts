/** Who turns the skipping rope: Pimsy on the left, Dozezi on the right. */
import { sheet } from '../../library/sheets'
import { sway } from '../../library/figures'
import { doctor } from '../doctor/figure'
import { headSway, owner, ownerEyes } from '../owner/figure'

export const bodyBabynormalDoctorskiping = sway(23, {
  leftHand: doctor.leftHand,
  ropeHand: ['c_fingercopy_1', 83.4, 108.8, { frame: 32, rotation: -106.9, reg: [6.3, -14.2] }],
  leftForearm: doctor.leftForearm,
  rightForearm: ['hand1', 54.3, 75.9, { frame: 8, scale: [1, 0.903], skew: [-40.7, 139.3], reg: [-0.1, -26.6] }],
  eyes: ['EyefrontblinkLeftcopy', 4.3, -56.9, 1.387],
  mouth: ['Babymouth01_1', -1.9, -4.3, { frame: 7, scale: 0.966 }],
  head: doctor.head,
  dress: ['bodyBabydresspart1Doctor', -0.1, 64.4, 0.99],
  body: ['c_body_1', -4.1, 41.4, { scale: [1.172, 1.051] }],
  rightArm: ['Babyhand01copy_1', 35.7, 35.5, { scale: [0.998, 0.997], skew: [-17.1, -13.9], reg: [-8, -25.9] }],
  leftArm: doctor.leftArm,
  legs: ['Mc_KWleg1', 0, 182],
}, {
  leftHand: { y: -0.7 },
  ropeHand: { x: 9.6, y: -4.6, rotation: -9.7 },
  leftForearm: { y: -1 },
  rightForearm: { x: 2.2, y: -2.2, scaleY: 0.097, rotation: -8 },
  eyes: { x: 3.9, y: 0.4, rotation: 2.7 },
  mouth: { x: 1.4, rotation: 2.7 },
  head: { x: 5.1, y: 0.2, rotation: 2.7 },
  dress: { y: -0.5 },
  body: { y: -0.3, scaleX: 0.008, scaleY: 0.009 },
  rightArm: { x: 0.1, y: 0.6, skew: [-4.5, -4.4], reg: [0.1, 0] },
  leftArm: { y: -0.5 },
})

const { eyes, lips, rightHand, rightForearm, rightArm, face, leftArm, backLips, backHair } = owner
export const Dozezinormal1skiping = sway(23, {
  eyes: ['Marloeyeside1', eyes[1], eyes[2], eyes[3]],
  lips: ['Marlolipsing1', lips[1], lips[2], { ...lips[3], frame: 8 }],
  rightHand, rightForearm, rightArm, face,
  ropeHand: ['jhandghhusi', -42.6, 41.7, { frame: 0, scale: [0.882, 1.019], skew: [51.2, -128], reg: [4, -9.2] }],
  leftForearm: ['Ashlyhand1', -37.9, 23.6, { skew: [2, 182] }],
  dress: ['Ashlydress1', 2.8, 20.2],
  leftArm, backLips, backHair,
  legs: ['Ashlyleg1', -4, 97.6, { reg: [0, -1.1] }],
  shadow: ['shadoqw1', 0.2, 124.5],
}, {
  ...headSway,
  ropeHand: { x: -4.3, y: -6.8, skew: [6.5, 6.4] },
  leftForearm: { x: -2.3, y: -1.4, scaleY: -0.11, rotation: 8.5 },
})

/** Her hand, closed round the handle. */
export const jhandghhusi = sheet(8, {
  0: {
    fingers: ['Bitmap42', -8.3, -7.1, 0.25],
    handle: ['c_fingercopy2bsdvbsvd', -7, -20.6, { scale: [0.865, 0.874], skew: [-56, -52.7], reg: [6.3, -14.3] }],
    palm: ['Bitmap43', -8.6, -11.6, 0.25],
  },
})
/** She watches the pets. */
export const Marloeyeside1 = ownerEyes([13.2, 6.1], [-21.6, 6.4])
