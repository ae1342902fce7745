/** What every screen and scene carries at its corners: the links and the family's logo; and the places kept for stores. */
import type { Figure } from '../../library/form'

export const linkBar = {
  BtnYouTube: ['Symbol9copy3', 114.6, 35],
  BtnFacebook: ['Symbol30copy3', 38.8, 35],
  moreBtn: ['moreGamescopy2', 48.8, 433.8, { scale: [0.741, 0.733] }],
  fullScreenBtn: ['Symbol19copy3', 190.3, 35],
  BtnKWG: ['Symbol1copy2', 650.1, 35.1, { scale: 0.9, reg: [0.1, 0.1], button: true }],
} as const satisfies Figure

/** Empty until the game is sold there. */
export const stores = {
  BtnYouTube_1: ['Symbol29copy', 357.9, 37.2, { button: true }],
  BtnApple: ['Symbol25_dup1', 298.1, 37.2, { button: true }],
  BtnAmazon: ['Symbol23_dup1', 238.3, 37.2, { button: true }],
  BtnAndroid: ['Symbol12_dup1', 177.6, 37.2, { button: true }],
} as const satisfies Figure
