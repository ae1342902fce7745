/** Clips that show one picture: parts of the doctor. */
import { clip, picture } from '../../library/form'

export const B_leg1copy = clip(3, { picture: ['_10', -29.5, -26.6, { scale: 0.667, on: 0 }] })
export const B_leg2copy = clip(2, { picture: ['_11', -19.5, -30.9, { scale: 0.68, on: 0 }] })
export const B_leg3 = clip(8, { picture: ['_12', -5.8, -7.5, 0.52] })
export const Babyface1_1 = clip(8, { picture: ['_1', -135.9, -106.1] })
export const Babyface1copy3_1 = clip(8, { picture: ['_1', -136.7, -106.5] })
export const lipsfdhdf = picture('_27', -30, -18, 0.6)
export const Mc_Baloon11 = picture('_75', -83, -49.6, 0.9)
export const Symbol1 = picture('_39', -14.5, -5.4, 0.298)
export const Symbol33copy = picture('_0007', -21.1, -22.4, { scale: [0.282, 0.267] })
export const Symbol34copy = picture('_008', -21.2, -22.4, { scale: [0.283, 0.268] })
export const Symbol35_1 = picture('_00011', -8.6, -2.8, { scale: [0.115, 0.109], skew: [2, 1.5] })
export const Symbol49 = picture('_0009', -20.9, -22.3, { scale: [0.279, 0.265] })
export const Symbol5 = picture('_362', -23.7, -13.3, { scale: [0.282, 0.267] })

/** Level 1 has them under names of its own. */
export {
  Symbol35_1 as Symbol35copy, lipsfdhdf as lipsfdhdf_1, Symbol1 as Symbol1_1, Babyface1_1 as Babyface1,
  Babyface1copy3_1 as Babyface1copy3,
}
