/**
 * The clips of the tool quiz whose only child is one picture, one a line: the picture, where its upper left corner stands,
 * how it is drawn. Where a picture's size changes, its line here changes with it.
 */
import { clip, picture } from '../../library/form'

export const bandaid_1_1 = picture('Bitmap28', -24.2, -23.4)
export const Box_sted_1 = picture('_83', -292.9, -53.9, 0.839)
export const dfdfdcopy = picture('Bitmap27', -46.9, -27.1)
export const dsdbb26 = picture('_90', -22.3, -22.5, 0.618)
export const fdfdfkukudd1_1 = picture('Bitmap30', -54.2, -8)
export const lipsfdhdf = picture('_27', -30, -18, 0.6)
export const notepad1 = picture('_91', -93.3, -135.8)
export const shadow = picture('_44', -41.8, -10.8, { scale: [0.461, 0.285] })
export const Symbol106 = picture('_41', -0.4, -1.7, 0.447)
export const Symbol55 = picture('_44', -17.9, -7.6, 0.198)
export const Symbol1 = picture('_39', -14.5, -5.4, 0.298)
export const Symbol5 = picture('_362', -23.7, -13.3, { scale: [0.282, 0.267] })
export const Babyface1_1 = clip(8, { picture: ['_1', -135.9, -106.1] })
