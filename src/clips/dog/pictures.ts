/** Clips that show one picture: parts of Bruno, and what his visit has. */
import { picture } from '../../library/form'

export const cghghh = picture('_380_', -56.9, -54.3, 0.998)
export const Dogear = picture('_156', -49.6, -69.9)
export const dogleg1 = picture('_161', -13.6, -28.8, 0.2667)
export const dogleg3 = picture('_163', -11.5, -10.4, 0.2667)
export const dogleg4 = picture('_162', -17.7, -18.5, 0.2667)
export const dogmouthbone = picture('_189', -30.9, -4.6, { scale: 0.57, rotation: -34 })
export const Mc_Anticepticbottlewithcotton = picture('Bitmap25', -42.8, -53.1, 0.5)
export const Mc_CottonballforP = picture('_370_', -21.1, -16.8, 0.567)
export const Mc_GrillmachineSS = picture('_352_', -175.7, -106.3, 0.9615)
export const Mc_Tong1 = picture('_354_', -73.2, -12.9, 0.825)
export const Mc_Tong2 = picture('_353_', -60.7, -14.6, 0.561)
export const SpongeP = picture('_164', 31.8, -28.7, { scale: 0.8, skew: [0, 180] })
export const sxtydghh = picture('_379_', -56.9, -46.9)
export const Symbol123copy2 = picture('Bitmap2waax', -19.4, -18.1, 0.335)
export const Symbol124copy = picture('Bitmap2dsds', -19.2, -15.4, 0.317)
export const Symbol125copy2 = picture('Bitmap2aad', -9.4, -8.5, { scale: [0.342, 0.335] })
export const Symbol28 = picture('_154', -9.6, -4.9, 0.294)
export const Symbol38 = picture('_157_', -8, -10.5, 0.25)
export const Symbol39 = picture('_153_', -9.3, -2.9, 0.363)
export const Symbol46 = picture('_215', -8.9, -5.5, 0.268)
export const Symbol48 = picture('_247', -9, -4.5, 0.25)
export const Symbol8 = picture('Bitmap26', -23.5, -46)
export {
  Symbol123copy2 as Symbol123copy, Symbol123copy2 as Symbol123, Symbol124copy as Symbol124, Symbol125copy2 as Symbol125copy,
  Symbol125copy2 as Symbol125, dogleg1 as dogleg2,
}
