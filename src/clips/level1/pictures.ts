/** Clips of the dressing room that show one picture. */
import { picture } from '../../library/form'

export const bodyBabydresspart1Doctorcopy3 = picture('_29', -58.5, -44.6, { scale: [0.752, 0.769] })
export const dhld_1 = picture('_48', -352.3, -38.6)
export const Symbol60 = picture('Bitmap32', -53.9, -108.4, 0.484)
export const Symbol61 = picture('Bitmap34', -63.8, -128.5, { scale: [0.336, 0.338] })
export const Symbol84 = picture('Bitmap35', -65.9, -132.5, { scale: [0.499, 0.501] })
export const Symbol84copy = picture('Bitmap35', -65.9, -131.7, 0.499)
export const Symbol85 = picture('Bitmap36', 0, -1.1, { scale: [0.511, 0.513] })
