/** Charlie standing and flying, from front to back, facing left, and where he turns; most places show him mirrored. And the front of his cage. */
import { game } from '../../game'
import { shrunk, vary } from '../../library/figures'
import type { Clip, Kind } from '../../library/form'
import type { Joints } from '../blocks/joints'
import { chairInPose } from '../blocks/room'

const wing = { reg: [-21.1, -16.6] } as const, leg = { reg: [1.7, -9.3] } as const, foot = { reg: [6, -6.9] } as const

export const parrot = {
  beak: ['birdmouth', -39.5, -41.3, { frame: 0 }],
  nearEye: ['birdeye', -24, -56],
  leg: ['bird_leg', -6, 13, leg],
  mcP: ['bird_wing', -19.4, -28.5, wing],
  farEye: ['birdeyeleft', -57.5, -54, { scale: [0.62, 0.94], skew: [0, 180] }],
  face: ['birdface', -37.2, -57.7],
  tummy: ['birdbody', -19.3, -12.8],
  tail: ['birdtail', 2.3, 3.8, { reg: [-22.2, -35.5] }],
  farWing: ['bird_wing', -49, -25.5, { frame: 0, ...wing }],
  foot: ['bird_feet', -6, 34, foot],
  farLeg: ['bird_leg', -27.4, 9.4, { scale: [0.9, 0.95], ...leg }],
  farFoot: ['bird_feet', -27.4, 29.3, { scale: [0.9, 0.95], ...foot }],
} as const

/** Flying, he has a picture for each wing. */
const { mcP, farWing, ...trunk } = parrot
export const flyingParrot = {
  nearWing: ['Wingsofparrot_fly', -8, -18, { scale: 0.85 }],
  ...trunk,
  otherWing: ['Wingsofparrot_fly', -40, -24, { scale: [0.7, 0.78], skew: [0, 180] }],
} as const

export const joints = {
  beak: [[-39.5, -41.3], 'beak', 'farEye'],
  nearEye: [[-24, -56], 'nearEye'],
  head: [[-28, -32], 'beak', 'nearEye', 'farEye', 'face'],
  wing: [[-19.4, -28.5], 'mcP'],
  farWing: [[-49, -25.5], 'farWing'],
  nearWing: [[-8, -18], 'nearWing'],
  otherWing: [[-40, -24], 'otherWing'],
  tail: [[2.3, 3.8], 'tail'],
  leg: [[-6, 13], 'leg', 'foot'],
  farLeg: [[-27, 9], 'farLeg', 'farFoot'],
  body: [[-16, 20], 'beak', 'nearEye', 'farEye', 'face', 'mcP', 'farWing', 'tummy', 'tail'],
  feet: [[-16, 38]],
} as const satisfies Joints

/** He gets wet and dry while he is out of sight, so his poses look when they begin. His band-aid is on every drawing of him. */
export const asHeIs = (pose: Clip): void => {
  for (const name of ['mcP', 'tummy']) pose.part(name)?.stopAt(game.charlieStatus)
}

/** Flat under his feet. */
export const itsShadow = { itsShadow: ['Tween36', -17, 40, { scale: [0.542, 1.066] }] } as const

// ------------------------------------------------------------ in the doctor's poses

/** On the chair, where the scene has both. */
export const onChair = <const K extends Kind>(pose: K) => ({
  charlie: [pose, -35.4, 129.6, { scale: 0.913, skew: [0, 180], reg: [-0.1, -0.1] }],
  hisShadow: ['Tween36', -20, 165.5, 1.009],
  ...chairInPose,
}) as const
/** On her arm, beside her mouth and her chin. */
export const onArm = <const K extends Kind>(pose: K) => [pose, 82, 76, { scale: 0.88 }] as const

// ------------------------------------------------------------ in his cage

/** What is before him. */
export const cageFront = {
  door: ['cgate', -13.2, 40.3, { scale: [0.475, 0.413], reg: [-3.5, 46.4] }],
  rim: ['col', -0.9, 42, 0.475],
  bars: ['_231', -35.9, -49.2, 0.332],
} as const
export const openCageFront = vary(cageFront, { door: { frame: 1 } })

/** Where the cage has his flight out of it, and where that flight has the cage's front. */
export const flightInCage = [4, 28.9, 0.274] as const
const [x, y, size] = flightInCage
export const cageFrontInFlight = shrunk(openCageFront, -x / size, -y / size, 1 / size)
