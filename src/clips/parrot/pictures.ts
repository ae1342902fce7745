/** Clips of the parrot's visit that show one picture. */
import { picture } from '../../library/form'

export const Arrow = picture('Bitmap18', -13, -23, 0.6)
export const bird_legdryer = picture('_125', -9.8, -13.8, 0.4)
export const Cherrysinmouth = picture('_133', -15.8, -21.2, { scale: [0.551, 0.559] })
export const col = picture('_230', -51.2, -9.7, 0.585)
export const crods = picture('_233', -74.8, -105, { scale: [0.589, 0.585] })
export const cswing = picture('_234', -21.5, -58.2, { scale: [0.5865, 0.492] })
export const dfdfdcopy2xcvfg = picture('vsgr', -55, -39.1, 0.554)
export const fdfddff = picture('_348_', -19.2, -11, 0.556)
export const fdffgfcopy = picture('xcvxcbgh', -75.6, -14.5, 0.282)
export const hghghg = picture('_109', -13.6, -10.6, { scale: [0.56, 0.551] })
export const HGJHG = picture('_346_', -5.5, -60.1, { scale: [0.55, 0.556] })
export const M4 = picture('_141', -10.2, -3, { scale: [0.556, 0.58] })
export const mc_hand = picture('_300', -28.5, -24.9, { scale: [0.554, 0.553] })
export const Spoonanimation = picture('_88', -21.3, -6.6, 0.275)
export const Symbol113 = picture('_143', -55.6, -22.4, { scale: [0.555, 0.558] })
export const Symbol9 = picture('_111', -23, 0)
export const Tween36 = picture('_44', -47.4, -8.5, { scale: [0.521, 0.226] })
export const Tween4 = picture('_44', -18.1, -5.8, { scale: [0.2, 0.151] })
export const Wingsofparrot_fly = picture('_134', -16, -96, 0.5)
export { Tween4 as Tween5 }
