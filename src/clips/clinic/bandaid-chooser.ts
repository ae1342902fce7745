/** The board from which the player picks a band-aid: four colours across, three patterns down. */
import { clip, hold, still, unseen, type PictureName } from '../../library/form'
import { encode } from '../../library/paths'
import { finish, rest, whole } from '../actions'

const DIAMOND = encode([[-61.4, -0.8], [-6.8, -59.5], [61.9, 4.5], [7.3, 63.2]])
const swatch = (bandaid: PictureName) => still({
  area: [unseen(DIAMOND)],
  bandaid: [bandaid, 34, -13, { scale: 0.465, rotation: 90 }],
}, whole)
export const Mc_bandage = swatch('A20001')
export const Mc_bandage1 = swatch('A20002')
export const Mc_bandage2 = swatch('A20003')
export const Mc_bandage3 = swatch('A20004')
export const Mc_bandagecopy = swatch('A20005')
export const Mc_bandage1copy = swatch('A20006')
export const Mc_bandage2copy = swatch('A20007')
export const Mc_bandage3copy = swatch('A20008')
export const Mc_bandagecopy2 = swatch('A20009')
export const Mc_bandage1copy2 = swatch('A20010')
export const Mc_bandage2copy2 = swatch('A20011')
export const Mc_bandage3copy2 = swatch('A20012')

const turned = { rotation: -43 } as const
const BLUE = -155.6, GREEN = -51.6, PINK = 52.4, PURPLE = 156.4
export const Mc_ObjectVerpopup = still({
  blue1: ['Mc_bandage', BLUE, -92.5, turned],
  green1: ['Mc_bandage1', GREEN, -92.5, turned],
  pink1: ['Mc_bandage2', PINK, -92.5, turned],
  purple1: ['Mc_bandage3', PURPLE, -92.5, turned],
  blue2: ['Mc_bandagecopy', BLUE, -0.5, turned],
  green2: ['Mc_bandage1copy', GREEN, -0.5, turned],
  pink2: ['Mc_bandage2copy', PINK, -0.5, turned],
  purple2: ['Mc_bandage3copy', PURPLE, -0.5, turned],
  blue3: ['Mc_bandagecopy2', BLUE, 91.9, turned],
  green3: ['Mc_bandage1copy2', GREEN, 91.9, turned],
  pink3: ['Mc_bandage2copy2', PINK, 91.9, turned],
  purple3: ['Mc_bandage3copy2', PURPLE, 91.9, turned],
  board: ['_349_', -288.6, -215.4],
})

/** The board pops up, waits while the player chooses, and goes when it is played on. */
export const Mc_Objectverappearpopup = clip(23, {
  mc: ['Mc_ObjectVerpopup', -2, -2, { scale: 0.2, alpha: 0 }, {
    6: { y: 0, scale: 1.06, alpha: 1 }, 10: { y: -1, scale: 1 }, 12: hold,
    16: { y: 0, scale: 1.06 }, 22: { y: -2, scale: 0.2, alpha: 0 },
  }],
  blackpatch: ['blackpatch', 9.3, -6.5, { scale: 1.05, alpha: 0, on: '1-21' }, {
    1: hold, 6: { x: 12.3, y: -4.7, alpha: 0.801 }, 15: hold,
    16: { x: 10.7, y: -6.5, way: 'jump' }, 21: { x: 9.1, alpha: 0 },
  }],
}, { 0: rest, 10: rest, 22: finish('popGone') }, { end: 10 })
