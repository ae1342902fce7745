/**
 * The clips of the parrot's visit whose only child is one picture, one a line: the picture, where its upper left corner stands,
 * how it is drawn. Where a picture's size changes, its line here changes with it.
 */
import { picture } from '../../library/form'

export const bird_legdryer = picture('_125', -9.8, -13.8, 0.4)
export const Cherrysinmouth = picture('_133', -15.8, -21.2, { scale: [0.551, 0.559] })
export const col = picture('_230', -51.2, -9.7, 0.585)
export const crods = picture('_233', -74.8, -105, { scale: [0.589, 0.585] })
export const cswing = picture('_234', -21.5, -58.2, { scale: [0.5865, 0.492] })
export const Wingsofparrot_fly = picture('_134', -16, -96, 0.5)
export const Tween36 = picture('_44', -47.4, -8.5, { scale: [0.521, 0.226] })
