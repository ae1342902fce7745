/** Clips of several places that show one picture. */
import { picture } from '../../library/form'

export const dfdfd = picture('_120', -55, 10.1, { scale: 0.655, rotation: -28 })
export const eyedropshspe01 = picture('_14', -16.5, -9.7, 0.451)
export const fdffgf = picture('_55', -32.2, -69.9, { scale: [0.729, 0.721], skew: [40.3, 31.8] })
export const gklghh = picture('_64', -6.5, -4.4, 0.13)
export const handcursorcopy = picture('Bitmap6_hand', -8.3, -8.1, 0.214)
export const Mc_Cordlessphonecopy = picture('_194', -12.7, -39.8, 0.661)
export const Mc_Emptylargebowl1bkgh = picture('_98', -120.1, -67.4, { scale: [0.838, 0.826] })
export const Mc_EmptyLargebowl1frgfh = picture('_97', -120.2, -61.7, 0.834)
export const mc_finger = picture('_0128', -18.6, -17.2, 0.5)
export const MC_FullScreen1 = picture('FullScreen1', -31, -30.5, 0.5)
export const MC_FullScreen2 = picture('FullScreen2', -31.5, -30.2, 0.5)
export const mc_hairdryer = picture('_99', -43.1, -42.8, 0.666)
export const mc_hand_1 = picture('_0127', -27.9, -24.7, 0.5)
export const Mc_milkbottlecopy = picture('_222', -17.5, -56, 0.607)
export const Mc_Sponge = picture('_96', -65.6, -38.5, 0.828)
export const mc_wave_2_handcursor = picture('_0129', -10.9, -11, 0.5)
export const mc_wave_handcursor = picture('_0130', -11.2, -11.4, 0.5)
export const sausagecopy = picture('_151', -151.7, -54.8, 1.631)
export const Symbol106 = picture('_41', -0.4, -1.7, 0.447)
export const Symbol3 = picture('_00010', -10, -9.4, { scale: [0.225, 0.201] })
export const syrupcap = picture('_86', 0.1, -0.6, 0.833)
export const syruppink = picture('_87', 0.8, -1.5, 1.537)
export const textbox = picture('_43', -169, -87.7, 0.837)
export const textbox1 = picture('_236', -162.1, -83.6)
export const Tween2 = picture('_44', -21.3, -6.8, { scale: [0.236, 0.178] })

/** Level 1 has them under names of its own. */
export { eyedropshspe01 as eyedropshspe01_1, Symbol3 as Symbol3copy, textbox as textbox_1, Symbol106 as Symbol106_1 }
