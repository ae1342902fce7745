/** The doctor from the neck down: coat, dress, arms and legs. Mirrored parts serve both sides. Level 1 knows some of them by names of its own. */
import { clip, still } from '../../library/form'
import { stop } from '../actions'

/** The whole body in its coat. */
export const Symbol86 = still({
  detail: ['Bitmap38', 35.3, -83.4],
  body: ['Bitmap37', -66.9, -134.6, { scale: [0.611, 0.613] }],
})

/** The same clothes without the legs. */
export const bodyBabydresspart1Doctor = still({
  rightFront: ['_29', 54.8, -45.4, { scale: [0.752, 0.776], skew: [-1.3, 180] }],
  leftFront: ['_29', -58.5, -44.6, { scale: [0.752, 0.769] }],
  skirt: ['_28', -55, 39.3, { scale: [0.858, 0.837] }],
  shirt: ['_20', -51, -50.3, 0.825],
})

// ------------------------------------------------------------ upper arms, in the sleeve on frame 0

export const babyhand02doc_1 = clip(2, {
  sleeve: ['_30', -14.8, -22.6, { scale: 0.7, on: 0 }],
  arm: ['_6', -12.6, -23.4, 0.665],
}, { 0: stop })
export const Babyhand01doc_1 = clip(2, {
  sleeve: ['_30', 15.1, -27.6, { scale: 0.7, skew: [3.7, -176.3], on: 0 }],
  arm: ['_6', 13.1, -29.4, { scale: [0.676, 0.712], skew: [1.2, 180] }],
}, { 0: stop })
export const babyhand02copy_1 = still({
  sleeve: ['_30', -14.6, -22.7, 0.703],
  arm: ['_6', -12.6, -23.5, 0.667],
})
export const Babyhand01copy_1 = still({
  sleeve: ['_30', 14, -30.2, { scale: [0.687, 0.722], skew: [1.3, 180] }],
  arm: ['_6', 13.1, -29.6, { scale: [0.659, 0.717], skew: [1.9, 180] }],
})
export {
  babyhand02doc_1 as babyhand02doc, Babyhand01doc_1 as Babyhand01doc,
  babyhand02copy_1 as babyhand02copy, Babyhand01copy_1 as Babyhand01copy,
}

// ------------------------------------------------------------ folded arms

export const KWarm1copy_1 = still({
  sleeve: ['_30', 14, -29.7, { scale: [0.7, 0.72], skew: [1.3, 180] }],
  arm: ['_40', 13.1, -29.6, { scale: [0.436, 0.541], skew: [1.9, 180] }],
})
export const KWhand1copy2_1 = still({
  sleeve: ['_31', -12.9, -28.3, { scale: [0.554, 0.553] }],
  arm: ['_7', -12.8, -27.2, { scale: [0.671, 0.677] }],
})
export { KWarm1copy_1 as KWarm1copy, KWhand1copy2_1 as KWhand1copy2 }

// ------------------------------------------------------------ legs

export const legfull01 = still({
  lower: ['B_leg2copy', -10.7, -4.6, { frame: 0, scale: [1.053, 1.055], skew: [-8.7, -10.2], reg: [-9.4, -28.4] }],
  upper: ['B_leg1copy', 9.9, -60.4, { frame: 0, scale: [1.165, 1.14], skew: [-36.5, -42.4], reg: [23.3, -22.6] }],
})
export const Mc_KWleg1 = still({
  rightFoot: ['B_leg3', 42.2, 29.4, { frame: 0, scale: 1.255, skew: [-22, 158] }],
  rightLeg: ['legfull01', 28.4, -15.3, { scale: [1, 1.001], skew: [-2.4, 180] }],
  leftFoot: ['B_leg3', -42.1, 29.4, { frame: 0, scale: 1.255, rotation: 22 }],
  leftLeg: ['legfull01', -28, -15.3, { scale: [1, 1.001], skew: [2.8, 0] }],
})
