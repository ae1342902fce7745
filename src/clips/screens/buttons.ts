/** The buttons of the menus and of the level-up card. A press reports the button, never its picture. */
import { still, type Look, type PictureName } from '../../library/form'
import { rest, whole } from '../actions'

const button = (face: PictureName, x: number, y: number, look: number | Look) => still({ face: [face, x, y, look] }, whole)

/** Play */
export const Symbol88 = still({ face: ['zxcsfsr', -100.8, -82.5, 0.665] }, rest)
/** Settings, and what folds out of it: credits, how to play, sound */
export const Symbol96 = button('Bitmap8ss', -49.1, -40.7, { scale: [0.398, 0.4] })
export const Symbol97 = button('Bitmap8cc', -49.1, -40.7, { scale: [0.386, 0.387] })
export const Symbol98 = button('Bitmap8dd', -49.1, -40.7, 0.4)
export const Symbol99 = still({ s1: ['Symbol100', 0.1, 0.1], s2: ['Symbol101', 0.1, 0.1] }, whole)
/** Home, replay, next */
export const Symbol102 = button('casdced', -53.3, -43.9, 0.369)
export const Symbol103 = button('csr', -55.1, -45.9, 0.381)
export const Symbol104 = button('caa', -52.1, -42.8, 0.357)
/** Start */
export const Symbol57copy = button('Bitmap8ccv', -49.9, -41.5, 0.467)
/** Back, from how to play and from the credits */
export const Symbol57copy2 = button('cvsdrr1', -37, -30.6, 0.28)
export const Symbol57copy3 = button('Bitmap8xxcxc', -50.3, -41.8, { scale: [0.466, 0.467] })
/** Play again */
export const Symbol57copy4 = button('zcvdf', -56, -37.7, 0.345)
