/** Bunny from front to back, facing left: sitting, leaping, and standing on the hind legs; and where the rabbit turns. */
import type { Kind, Look } from '../../library/form'
import { vary } from '../../library/figures'
import type { Joints } from '../blocks/joints'
import { chairInPose } from '../blocks/room'

export const rabbit = {
  nearHindLeg: ['Mc_Rabbit_back_legcopy', 38.1, 59, { frame: 0 }],
  nearPaw: ['Mc_Rabbit_frontleg', -9.1, 77.6, { frame: 0, rotation: 4 }],
  nearEar: ['Mc_Rabbit_ear', -12.9, -31.6, { scale: 1.02, rotation: 0.1 }],
  mouth: ['Mc_Rabbit_lip', -39.6, 14.2, { frame: 0 }],
  eyes: ['Mc_Rabbit_eyes', -33.5, -18.3],
  head: ['Mc_Rabbit_face', -27.1, -8.5, { frame: 0 }],
  farEar: ['Mc_Rabbit_ear', -43.3, -31.8, { scale: 0.931, skew: [11.1, -168.9] }],
  body: ['Mc_Rabbit_body', 9.1, 43.4, { frame: 0 }],
  farHindLeg: ['Mc_Rabbit_back_leg', 8.1, 53, { frame: 0 }],
  tail: ['Mc_Rabbit_teal', 72.6, 20.4],
  farPaw: ['Mc_Rabbit_frontleg', -39.6, 72.3, { frame: 0, rotation: 13.8 }],
} as const

export const earsBack = vary(rabbit, { nearEar: { x: -12.7, y: -31.8, rotation: -33.5 }, farEar: { skew: [0.6, -179.4] } })
export const floorShadow = ['shadow000', 14.1, 76.6, { scale: [1.088, 1.214], rotation: -4, reg: [0.1, 0.2] }] as const

export const leapingRabbit = {
  nearHindLeg: [{ 0: 'Mc_Rabbit_back_legcopy', 9: 'Mc_Rabbit_back_legcopy2', 13: 'Mc_Rabbit_back_legcopy' }, 38.1, 59, { frame: 0 }],
  nearPaw: ['Mc_Rabbit_frontleg', -9.1, 77.6, { frame: { 0: 0, 9: 1, 16: 0 }, rotation: 4 }],
  nearArm: ['Mc_rabbit_arm', 4.8, 80.5, { rotation: 86, on: '9-15' }],
  nearEar: rabbit.nearEar,
  mouth: ['Mc_Rabbit_lip', -39.8, 14.4, { frame: { 0: 1, 5: 2, 27: 1 } }],
  eyes: [{ 0: 'Mc_Rabbit_eyeslooking', 5: 'Mc_Rabbit_eyes', 27: 'Mc_Rabbit_eyeslooking' }, -33.7, -18.2, { frame: { 0: '0+', 5: 'plays', 27: '0+' } }],
  head: ['Mc_Rabbit_facecopy', -27.3, -8.2, { frame: 0 }],
  farEar: rabbit.farEar,
  body: ['Mc_Rabbit_bodycopy', 9.1, 43.4, { frame: 0 }],
  farPaw: ['Mc_Rabbit_frontleg', -39.6, 72.3, { frame: { 0: 0, 9: 1, 16: 0 }, rotation: 13.8 }],
  farArm: ['Mc_rabbit_arm', -28.4, 75.6, { rotation: 95, on: '0-15 22-' }],
  tail: rabbit.tail,
  farHindLeg: ['Mc_Rabbit_back_leg', 8, 55, { frame: { 0: 0, 9: 2, 13: 0 }, scale: [1, 0.898], skew: [4.2, 3.3] }],
} as const

export const joints = {
  nearEar: [[-12.9, -31.6], 'nearEar'],
  farEar: [[-43.3, -31.8], 'farEar'],
  head: [[-10, 35], 'nearEar', 'mouth', 'eyes', 'head', 'farEar'],
  body: [[9, 43], 'body'],
  tail: [[62, 26], 'tail'],
  nearPaw: [[-9, 60], 'nearPaw', 'nearArm'],
  farPaw: [[-39, 55], 'farPaw', 'farArm'],
  nearHindLeg: [[38, 50], 'nearHindLeg'],
  farHindLeg: [[8, 46], 'farHindLeg'],
  feet: [[9, 85]],
} as const satisfies Joints

export const standingRabbit = {
  nearLeg: ['R_Mc_Rabbit_back_leg', 25.9, 73.4, { frame: 1, scale: [1.025, 0.945], skew: [-12.2, -3.8] }],
  nearPaw: ['R_Mc_Rabbit_frontleg', 19, 20.9, { frame: 2, scale: [1.092, 1], rotation: -25.5 }],
  nearArm: ['R_Mc_rabbit_arm', 20.7, 13.4, { scale: [1, 0.992], skew: [15.9, 14.1] }],
  mouth: ['R_Mc_Rabbit_lip', -12.2, -24.7, { frame: 2, rotation: 4.7 }],
  eyes: ['R_Mc_Rabbit_eyesside', -3.5, -56.4, { rotation: 4.7 }],
  head: ['R_Mc_Rabbit_facecopy', 2, -46.2, { frame: 0, rotation: 4.7 }],
  farPaw: ['R_Mc_Rabbit_frontleg', -24, 16.1, { frame: { 0: 1, 11: 2, 20: 1 }, rotation: 14.2 }],
  farEar: ['R_Mc_Rabbit_ear', -12.2, -70.8, { scale: 0.931, skew: [15.8, -164.2] }],
  nearEar: ['R_Mc_Rabbit_ear', 18.5, -68.3, { scale: 1.02, rotation: 4.7 }],
  body: ['R_Mc_Rabbit_bodycopy2', 11.6, 43.9, { frame: 1, rotation: 83.2 }],
  farLeg: ['R_Mc_Rabbit_back_leg', -20.8, 69.3, { frame: 1, scale: [1.041, 0.864], skew: [-7.1, -1.8] }],
  tail: ['R_Mc_Rabbit_teal', 47.5, 50.8, { rotation: 7.2 }],
  farArm: ['R_Mc_rabbit_arm', -17.2, 10.7, { scale: [1, 0.944], skew: [50.1, 48.3], reg: [-0.1, 0.1] }],
} as const

export const standingJoints = {
  nearEar: [[18.5, -68.3], 'nearEar'],
  farEar: [[-12.2, -70.8], 'farEar'],
  head: [[5, 0], 'nearEar', 'mouth', 'eyes', 'head', 'farEar'],
  tail: [[40, 52], 'tail'],
  nearArm: [[20, 14], 'nearPaw', 'nearArm'],
  farPaw: [[-24, 16], 'farPaw'],
  farArm: [[-17, 10], 'farPaw', 'farArm'],
  nearLeg: [[24, 60], 'nearLeg'],
  farLeg: [[-18, 58], 'farLeg'],
  feet: [[5, 95]],
} as const satisfies Joints

/** Sitting on the chair in the doctor's poses, in step with her. */
export const withRabbit = <const K extends Kind>(sitting: K, look: Look = { frame: '0+', loop: false }) =>
  ({ rabbit: [sitting, 11.3, 92.9, { scale: 0.882, ...look }], ...chairInPose }) as const
