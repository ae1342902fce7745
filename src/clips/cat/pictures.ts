/** Clips of the cat's visit that show one picture. */
import { clip, picture } from '../../library/form'

export const C_catbackleg = picture('_182', -24.3, -29.4, 0.6)
export const C_catbodystand = picture('_178', -38.7, -22.5, 0.6)
export const C_catlegstand = picture('_181', -22.2, -26.1, 0.6)
export const C_gfge = clip(3, { picture: ['_183', -15, -17.5, { scale: 0.25, on: 0 }] })
export const catfacecopy = picture('_220', -54.7, -49.3, 0.667)
export const cghhg = picture('_280', -24, -24, 0.762)
export const Chco = picture('_272', -10.3, -18.2, 0.38)
export const ear1 = picture('_221', -23, -24.5, 0.667)
export const gffgfgfg = picture('Bitmap10', -20, -20, 0.4)
export const Mc_ballcopy = picture('_241', -15, -14.2, 0.5)
export const Mc_Catymouthgaggle = picture('_275', -154.5, -63.8, 0.6)
export const Mc_Cavitytool = picture('_365_', -20.4, -87, { scale: [1.2, 1] })
export const MC_ChocoRtool = picture('Bitmap23', -22.4, -88, { scale: [1.15, 0.9] })
export const MC_ChocoRtoolcopy = picture('_368_', -12, -14.1, 0.663)
export const Pinkbubble = picture('_261', -12, -12, 0.4)
export const S_catbackleg = picture('_182', -12, -14, 0.3)
export const S_catlegstand = picture('_181', -11.2, -13.5, 0.301)
export const S_catlip = clip(9, { picture: ['_177', -8.1, -8, { scale: 0.306, on: 0 }] })
export const shadowcat = picture('_44', -54.3, -23.1, 0.6)
export const shodow = picture('Bitmap7', -75, -17.5, 0.6)
export const SOFTBRUSHbluecopy2 = picture('Bitmap24', -109, -27.5, 1.1)
export const star_3 = picture('_263', -10, -10, 0.25)
export const Symbol10 = picture('Bitmap6', 0, 0)
export const Symbol83 = picture('Bitmap8dds', -65.7, -59.7, 0.5)
export const Waterdropsink1 = picture('_276', -50, -100)
export const WATERJET = picture('Bitmap22', -25.5, -107.5, { scale: [1.5, 1.15] })
export {
  Chco as Chcocopy, Chco as Chcocopy2, Chco as Chcocopy3, Chco as Chcocopy4,
  C_catbodystand as S_catbodystand, Symbol10 as Symbol12,
}
