/** Clips of the menus and cards that show one picture. */
import { picture } from '../../library/form'

export const alpha_patch = picture('alpha', -8, -4.8, 1.02)
export const c_body_1 = picture('_4', -38.3, -41.5, 0.833)
export const c_fingercopy2bsdvbsvd = picture('_387', -8.2, 42.8, { scale: [0.571, 0.582], skew: [-162.9, -166.2] })
export const levalin_2 = picture('_386_', -278, -205.4, 0.905)
export const starring_1 = picture('Bitmap2copy', -49, -49)
export const Symbol100 = picture('Bitmap8dsdsd', -49.2, -40.8, { scale: [0.387, 0.385] })
export const Symbol101 = picture('Bitmap9ssa', -49.2, -40.8, { scale: [0.386, 0.385] })
export const Symbol19copy4 = picture('MC_Lock', -14, -17.2, 0.5)
