/**
 * The clips of the menus and cards whose only child is one picture, one a line: the picture, where its upper left corner stands,
 * how it is drawn. Where a picture's size changes, its line here changes with it.
 */
import { clip, picture } from '../../library/form'

export const alpha_patch = picture('alpha', -8, -4.8, 1.02)
export const c_fingercopy2bsdvbsvd = picture('_387', -8.2, 42.8, { scale: [0.571, 0.582], skew: [-162.9, -166.2] })
export const levalin_2 = picture('_386_', -278, -205.4, 0.905)
export const mc_wave_2_handcursor = picture('_0129', -10.9, -11, 0.5)
export const mc_wave_handcursor = picture('_0130', -11.2, -11.4, 0.5)
export const Symbol100 = picture('Bitmap8dsdsd', -49.2, -40.8, { scale: [0.387, 0.385] })
export const Symbol101 = picture('Bitmap9ssa', -49.2, -40.8, { scale: [0.386, 0.385] })
export const Ashlydress1 = picture('_197', -36.3, -63.9, 0.5)
export const c_body_1 = picture('_4', -38.3, -41.5, 0.833)
export const Dogear = picture('_156', -49.6, -69.9)
export const dogleg1 = picture('_161', -13.6, -28.8, 0.2667)
export const dogleg2 = picture('_161', -13.6, -28.8, 0.2667)
export const dogleg3 = picture('_163', -11.5, -10.4, 0.2667)
export const dogleg4 = picture('_162', -17.7, -18.5, 0.2667)
export const mc_finger = picture('_0128', -18.6, -17.2, 0.5)
export const mc_hand_1 = picture('_0127', -27.9, -24.7, 0.5)
export const Mc_Rabbit_ear = picture('_101', -4, -75, 0.6)
export const sh = picture('_44', -43.7, -14.4, { scale: [0.498, 0.317], skew: [6, 3.3] })
export const shadow000 = picture('_44', -70.9, -15.9, { scale: [0.775, 0.419] })
export const shdw = picture('_44', -31.8, -9.6, { scale: [0.351, 0.249] })
export const MC_FullScreen1 = picture('FullScreen1', -31, -30.5, 0.5)
export const MC_FullScreen2 = picture('FullScreen2', -31.5, -30.2, 0.5)
export const starring_1 = picture('Bitmap2copy', -49, -49)
export const Symbol19copy4 = picture('MC_Lock', -14, -17.2, 0.5)
export const Mc_Rabbit_face = picture('_100', -70, -70, 0.6)
export const Mc_Rabbit_teal = picture('_106', -16, -16, 0.6)
export const Mc_Rabbit_back_legcopy2 = clip(4, { picture: ['_245', -29.6, -30.5, { scale: 0.682, on: 0 }] })
export const Mc_Rabbit_body = clip(3, { picture: ['_103', -65.2, -42.8, { scale: 0.669, on: 0 }] })
