/** What Pimsy's poses in Level 1 are put together from, where the doctor's own parts don't do: bare hands and arms, other sleeves, a nose. */
import { clip, still, type Child, type PictureName } from '../../library/form'
import { ovals } from '../../library/paths'
import { sheet } from '../../library/sheets'
import { rest, stop } from '../actions'

// ------------------------------------------------------------ upper arms, the sleeve over the bare arm

type Arm = { readonly sleeve: Child, readonly arm: Child }
const rightArm = (sleeve: PictureName, width: number, height: number): Arm => ({
  sleeve: [sleeve, 14, -30.2, { scale: [width, height], skew: [1.3, 180] }],
  arm: ['_6', 13.1, -29.6, { scale: [0.659, 0.717], skew: [1.9, 180] }],
})
const leftArm = (sleeve: PictureName, width: number, height: number): Arm => ({
  sleeve: [sleeve, -14.6, -22.7, { scale: [width, height] }],
  arm: ['_6', -12.6, -23.5, 0.667],
})
const rightShirtArm = rightArm('_21', 0.531, 0.532)
const leftShirtArm = leftArm('_21', 0.544, 0.518)

export const Babyhand01copy5 = sheet(2, { 0: rightArm('_5', 0.503, 0.541), 1: rightShirtArm }, { 0: rest })
export const babyhand02copy5 = sheet(3, {
  0: leftArm('_5', 0.515, 0.527),
  1: { ...leftShirtArm, arm: ['_6', 0.4, 4.2, { scale: 0.667, skew: [24, -156], reg: [19.5, 41.5] }] },
}, { 0: stop })
export const Babyhand01copy6 = still(rightShirtArm)
export const babyhand02copy8 = still(leftShirtArm)

// ------------------------------------------------------------ bare forearms and hands

export const hand11 = sheet(8, {
  1: ['_7', -12.8, -27.2, { scale: [0.671, 0.677] }],
  7: ['_7', 12.6, -27.2, { scale: [0.671, 0.677], skew: [0, 180] }],
})

export const c_finger = sheet(31, {
  0: ['_8', -12.4, -15.7, 0.444],
  1: ['_24', -19.2, -18.1, 0.44],
  5: ['_23', 17.9, -18.6, { scale: [0.514, 0.512], skew: [13.8, -165.7] }],
  7: ['_37', -11, -16, 0.466],
  8: ['_25', -11.6, -21.7, 0.452],
  20: ['_17', -0.8, -16.4, 0.444],
  28: ['_26', -2.5, -29.8, 0.445],
  29: ['_15', -4.9, -20.2, 0.454],
})

// ------------------------------------------------------------ and the rest

/** The coat's other front panel, as she pulls the coat on. */
export const bodyBabydresspart1Doctorcopy = still({
  pin: ['Bitmap38', 39.5, -19.8, 0.66],
  front: ['_29', 54.8, -45.4, { scale: [0.752, 0.776], skew: [-1.3, 180] }],
})

export const nose01 = clip(1, {
  light: [{ path: ovals([-1.6, -1.4, 6, 3]), fill: { radial: [-1.6, -1.4, 3], stops: { 0: 'rgba(255,255,255,0.7)', 1: 'rgba(255,255,255,0)' } } }],
  nose: [{ path: ovals([0, 0, 15.6, 9.1]), fill: { radial: [0, 0, 7.8], stops: { 0: 'rgba(233,150,112,0.7)', 1: 'rgba(233,150,112,0)' } } }],
})

/** Nothing. */
export const c_body = clip(0, {})
