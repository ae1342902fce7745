/** Clips that show one picture: parts of Dozezi. */
import { picture } from '../../library/form'

export const Ashlyarm1 = picture('_198', -15.3, -19.2, 0.443)
export const Ashlybackhair1 = picture('_196', -52.2, -58.4, 0.665)
export const Ashlydress1 = picture('_197', -36.3, -63.9, 0.5)
export const Ashlyface1 = picture('_195', -46.5, -73.2, 0.676)
export const Symbol41 = picture('_207', -14.7, -8.7, { scale: [0.297, 0.303] })
export const Symbol42 = picture('_208', -14.7, -7.7, 0.297)
export const Symbol43 = picture('_210', -6, -5.5, 0.3)
export const Symbol44 = picture('_212', -7.7, -3.5, { scale: [0.307, 0.352] })
export const Symbol45 = picture('_209', -14.3, -7.9, 0.292)
export const Symbol87 = picture('Bitmap1copy2', -26.3, -71.6, 0.28)
