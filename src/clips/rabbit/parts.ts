/** The parts of which Bunny the rabbit is put together: mouths, paws and legs that show one of several drawings, and the eyes. */
import { clip, jumps, type From, type Pair } from '../../library/form'
import { ovals } from '../../library/paths'
import { sheet } from '../../library/sheets'

/** Resting, chewing, biting, and smiling contentedly. */
export const Mc_Rabbit_lip = sheet(9, {
  0: ['_102', -16.4, -12.9, 0.294],
  1: ['_147', -16.7, -13.4, 0.451],
  2: ['_146', -17.2, -14.2, 0.445],
  4: ['_190', -13.5, -12.3, 0.303],
})
/** The paw at rest and stretched forward. */
export const Mc_Rabbit_frontleg = sheet(4, { 0: ['_104', -19.2, -18.7, 0.452], 1: ['_173', -32.1, -5.1, 0.445] })
/** The hind leg folded and stretched. */
export const Mc_Rabbit_back_legcopy = sheet(4, { 0: ['_105', -29.6, -30, 0.678], 3: ['_245', -29.6, -30.5, 0.682] })
export const Mc_Rabbit_back_leg = sheet(6, { 0: ['_105', -29.2, -28.8, 0.668], 2: ['_245', -29.6, -29.8, 0.672] })

/** On its hind legs the rabbit has parts of its own. */
export const R_Mc_Rabbit_lip = sheet(9, { 2: ['_146', -17.4, -14.3, 0.451] })
export const R_Mc_Rabbit_frontleg = sheet(4, { 1: ['_173', -33.8, -5.6, 0.455], 2: ['_175', -35.8, -7.1, 0.453] })
export const R_Mc_Rabbit_bodycopy2 = sheet(3, { 1: ['_171', -53.8, -36.1, 0.669] })
export const R_Mc_Rabbit_back_leg = sheet(6, { 1: ['_174', -25, -36.7, 0.67] })

// ------------------------------------------------------------ eyes

/** Between the lids, one opening over each white. */
const opening = { 0: [ovals([18.1, -0.6, 28.2, 32.4], [-19.3, -0.8, 25.4, 29.2]), -0.3, 6.7] } as const
const open = { on: '0-3 7-' } as const
const sinks = (x: number, y: number, byX: number) => jumps({ 4: { x: x + byX, y: y + 0.9 }, 7: { x, y } })

/** Eyes with their right and their left pupil in these places; they shut on frames 4 to 6. */
const eyes = (right: Pair, left: Pair, glances: From<Pair> = {}) => {
  const looks = (side: 0 | 1) => jumps(Object.fromEntries(Object.entries(glances).map(([frame, xs]) => [frame, { x: xs[side] }])))
  return clip(40, {
    rightPupil: ['Symbol199', ...right, { ...open, mask: opening }, looks(0)],
    leftPupil: ['Symbol199', ...left, { ...open, scale: 0.882, reg: [-0.1, 0.1], mask: opening }, looks(1)],
    rightEye: ['Symbol198', 19.4, 5.3, open],
    leftEye: ['Symbol198', -21.1, 5.2, { ...open, scale: 0.9, skew: [0, 180] }],
    rightBrow: ['Symbol196', 14.3, -15.1, 1, sinks(14.3, -15.1, -0.2)],
    leftBrow: ['Symbol196', -17.7, -13, { scale: [0.866, 1], skew: [0, 180], reg: [-0.1, 0] }, sinks(-17.7, -13, -0.1)],
    rightShut: ['Symbol197', 19.4, 5.8, { on: '4-6' }],
    leftShut: ['Symbol197', -21.3, 4.9, { scale: 0.98, skew: [0, 180], reg: [0.2, 0.1], on: '4-6' }],
  })
}

export const Mc_Rabbit_eyes = eyes([20.4, 5.5], [-16, 5.1])
/** Looking up to the doctor. */
export const Mc_Rabbit_eyeslookpimsy = eyes([16.9, 2], [-18.9, 2.4])
/** Looking to the left: before the leap, and standing. */
export const Mc_Rabbit_eyeslooking = eyes([20.4, 5.5], [-16, 5.1], { 7: [15.2, -21.5], 35: [19.8, -16.6], 39: [20.4, -16] })
export const R_Mc_Rabbit_eyesside = eyes([13.9, 3.6], [-21.8, 3.1])
