/**
 * The clips of the doctor's work on Charlie whose only child is one picture, one a line: the picture, where its upper left corner stands,
 * how it is drawn. Where a picture's size changes, its line here changes with it.
 */
import { picture } from '../../library/form'

export const Arrow = picture('Bitmap18', -13, -23, 0.6)
export const dfdfdcopy2xcvfg = picture('vsgr', -55, -39.1, 0.554)
export const fdfddff = picture('_348_', -19.2, -11, 0.556)
export const fdffgfcopy = picture('xcvxcbgh', -75.6, -14.5, 0.282)
export const HGJHG = picture('_346_', -5.5, -60.1, { scale: [0.55, 0.556] })
export const M4 = picture('_141', -10.2, -3, { scale: [0.556, 0.58] })
export const mc_hand = picture('_300', -28.5, -24.9, { scale: [0.554, 0.553] })
export const Spoonanimation = picture('_88', -21.3, -6.6, 0.275)
export const Symbol113 = picture('_143', -55.6, -22.4, { scale: [0.555, 0.558] })
export const hghghg = picture('_109', -13.6, -10.6, { scale: [0.56, 0.551] })
export const Symbol9 = picture('_111', -23, 0)
export const Tween4 = picture('_44', -18.1, -5.8, { scale: [0.2, 0.151] })
export const Tween5 = picture('_44', -18.1, -5.8, { scale: [0.2, 0.151] })
