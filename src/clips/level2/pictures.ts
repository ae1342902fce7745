/** Clips of the tool quiz that show one picture. */
import { picture } from '../../library/form'

export const bandaid_1_1 = picture('Bitmap28', -24.2, -23.4)
export const Box_sted_1 = picture('_83', -292.9, -53.9, 0.839)
export const dfdfdcopy = picture('Bitmap27', -46.9, -27.1)
export const dsdbb26 = picture('_90', -22.3, -22.5, 0.618)
export const fdfdfkukudd1_1 = picture('Bitmap30', -54.2, -8)
export const notepad1 = picture('_91', -93.3, -135.8)
export const shadow = picture('_44', -41.8, -10.8, { scale: [0.461, 0.285] })
export const Symbol55 = picture('_44', -17.9, -7.6, 0.198)
