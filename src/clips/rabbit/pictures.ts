/** Clips that show one picture: parts of Bunny, and what his visit has. */
import { clip, picture } from '../../library/form'

export const bghnkjk = picture('_294', 0, -80, 0.5)
export const bnkcbcffhnjkgcopy = picture('_154', -9.6, -4.7, 0.291)
export const cfggmnvjghjimuy = picture('_297', -119.2, -114.6, 1.531)
export const cfvbcvbcvbvc = picture('_290', -33.1, -13.4, 0.664)
export const dfgvfhfjmcopyp = picture('_166', -48, -10.5)
export const fuiytnuy = picture('_292', -11.5, -43.7, 0.436)
export const fuiytnuy_1 = picture('_292', -11.9, -45, 0.449)
export const hjnbhbhbhjbhb = picture('_289', -28.5, -31.3, 0.564)
export const Mc_AirremovemachineA = picture('_377_', -29, -69.8, 0.85)
export const Mc_cotton_budscopyP = picture('_369_', -30, -23)
export const mc_haircutscisor_part1 = picture('_295', -124, -66)
export const mc_haircutscisorpart2 = picture('_296', -124, -66)
export const Mc_rabbit_arm = picture('_172', -13.5, -11, 0.45)
export const Mc_Rabbit_back_legcopy2 = clip(4, { picture: ['_245', -29.6, -30.5, { scale: 0.682, on: 0 }] })
export const Mc_Rabbit_body = clip(3, { picture: ['_103', -65.2, -42.8, { scale: 0.669, on: 0 }] })
export const Mc_Rabbit_ear = picture('_101', -4, -75, 0.6)
export const Mc_Rabbit_face = picture('_100', -70, -70, 0.6)
export const Mc_Rabbit_teal = picture('_106', -16, -16, 0.6)
export const R_shadow000 = picture('_44', -54.3, -23.1, 0.6)
export const shadow000 = picture('_44', -70.9, -15.9, { scale: [0.775, 0.419] })
export const Symbol196 = picture('_314', -8, -11, 0.3)
export const Symbol197 = picture('_315', -18.5, -21, 0.42)
export const Symbol198 = picture('_313', -18.5, -21, 0.42)
export const Symbol199 = picture('_312', -15, -17, 0.3)
export const Symbol51 = picture('_351_', -16.3, -36, 0.616)
export const torch1copy4 = picture('_369_', -37.3, -42.7, { scale: [0.399, 0.409], skew: [34.5, 39.3] })
export const torch_back = picture('_165', -6, -30.2, { scale: 0.5, rotation: 43 })
export {
  Mc_rabbit_arm as R_Mc_rabbit_arm, Mc_Rabbit_body as Mc_Rabbit_bodycopy, Mc_Rabbit_face as Mc_Rabbit_facecopy,
  Mc_Rabbit_face as R_Mc_Rabbit_facecopy, Mc_Rabbit_ear as R_Mc_Rabbit_ear, Mc_Rabbit_teal as R_Mc_Rabbit_teal,
}
