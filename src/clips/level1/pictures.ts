/**
 * The clips of the dressing room whose only child is one picture, one a line: the picture, where its upper left corner stands,
 * how it is drawn. Where a picture's size changes, its line here changes with it.
 */
import { clip, picture } from '../../library/form'

export const bodyBabydresspart1Doctorcopy3 = picture('_29', -58.5, -44.6, { scale: [0.752, 0.769] })
export const dhld_1 = picture('_48', -352.3, -38.6)
export const eyedropshspe01_1 = picture('_14', -16.5, -9.7, 0.451)
export const lipsfdhdf_1 = picture('_27', -30, -18, 0.6)
export const Symbol106_1 = picture('_41', -0.4, -1.7, 0.447)
export const Symbol35copy = picture('_00011', -8.6, -2.8, { scale: [0.115, 0.109], skew: [2, 1.5] })
export const Symbol3copy = picture('_00010', -10, -9.4, { scale: [0.225, 0.201] })
export const textbox_1 = picture('_43', -169, -87.7, 0.837)
export const Symbol1_1 = picture('_39', -14.5, -5.4, 0.298)
export const Symbol60 = picture('Bitmap32', -53.9, -108.4, 0.484)
export const Symbol61 = picture('Bitmap34', -63.8, -128.5, { scale: [0.336, 0.338] })
export const Symbol84 = picture('Bitmap35', -65.9, -132.5, { scale: [0.499, 0.501] })
export const Symbol84copy = picture('Bitmap35', -65.9, -131.7, 0.499)
export const Symbol85 = picture('Bitmap36', 0, -1.1, { scale: [0.511, 0.513] })
export const Babyface1 = clip(8, { picture: ['_1', -135.9, -106.1] })
export const Babyface1copy3 = clip(8, { picture: ['_1', -136.7, -106.5] })
