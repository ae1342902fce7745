/** The clinic: what stands in all five of its scenes, each from front to back, and the areas that take touches there. */
import type { Pair } from '../../library/form'
import { pointerHand } from './hands'

export const pointer = { bigHand: pointerHand(1010.9, 39.1) } as const

/** The doctor's wish, in front of everything that is drawn. */
export const bubble = { bubbleH: ['hintlaylaL4', 429.4, 230.6, { skew: [0, 180], reg: [-3.7, 2.8] }] } as const

export const table = { table: ['Mc_TableAnimation', 346.5, 455.6] } as const
export const chair = { chair: ['Mc_Petchair1copy2', 480.1, 430.4, 0.999] } as const
/** The doctor's poses that show her patient, too, show him on the same chair. */
export const chairInPose = { chair: ['Mc_Petchair1', 151.5, 214.5, { frame: 14, scale: 1.2 }] } as const
/** On the floor, behind the doctor: where her pose shows the chair, it must not fall on it. */
export const chairShadow = ['Bitmap33', 236.7, 343.3] as const

export const room = {
  trolly: ['trolley', 549.3, 201.6, { scale: [0.899, 1] }],
  curtain: ['Curtain_green', 414.8, 123.1, { scale: [0.81, 0.902], skew: [-0.4, -5.2] }],
  dustbin: ['dusbin', 448.3, 225.5, 0.902],
  saline: ['glucosebottle_shake', 165.8, 154.4, { scale: 1.049, rotation: -4 }],
  phone: ['Mc_Cordlessphone1', 33.6, 218.2, { scale: 0.8, rotation: -2 }],
  window: ['window', 75.4, 93.4, { scale: [0.719, 0.8] }],
  trolleyShadow: ['Bitmap31_1', 474.2, 233.7],
  wall: ['_340_', 0, 0],
} as const

/** Icons of food and toy; the third one is never offered. */
export const icons = {
  optMc3: ['bigiconcopy', 371.8, 426.4, { scale: 0.995, on: 0 }],
  optMc2: ['bigiconcopy2', 553, 426.4, { scale: 0.995, on: 0 }],
  optMc1: ['bigicon', 186.5, 426.4, { scale: 0.995, on: 0 }],
} as const

/** A rectangle that takes touches, stretched from 107 by 91 units. */
export const area = (x: number, y: number, scale: Pair, rotation = 0, reg: Pair = [0, 0]) =>
  ['hitaplace', x, y, { scale, rotation, reg }] as const
/** The places that every visit has: the pet in the owner's hands, the basket's place on the table, the patient's chair. */
export const places = {
  hitChair: area(357.1, 323.2, [1.589, 2.101]),
  hitTable: area(706.3, 361.8, [1.947, 1.729]),
  hitPet: area(558.6, 247, [0.974, 1.116]),
} as const

/** One visit uses each of these, and others have it, too: Caty's perch, her milk, the drops on Charlie. */
export const strayPlaces = {
  hitCat: area(224.9, 141.1, [1.169, 1.339]),
  hitMilk: area(605.2, 463.8, [0.844, 1.422]),
  hitDrops: area(421.7, 263.3, [2.064, 2.14]),
} as const

/** On the board of band-aids: four colours across, three patterns down. */
const design = (x: number, y: number) => area(x, y, [0.95, 0.979])
const BLUE = 251.7, GREEN = 357.9, PINK = 462.9, PURPLE = 566.7, ROWS = [162.5, 256.2, 348.7] as const
export const designs = {
  blue1Hit: design(BLUE, ROWS[0]), blue2Hit: design(BLUE, ROWS[1]), blue3Hit: design(BLUE, ROWS[2]),
  green1Hit: design(GREEN, ROWS[0]), green2Hit: design(GREEN, ROWS[1]), green3Hit: design(GREEN, ROWS[2]),
  pink1Hit: design(PINK, ROWS[0]), pink2Hit: design(PINK, ROWS[1]), pink3Hit: design(PINK, ROWS[2]),
  purple1Hit: design(PURPLE, ROWS[0]), purple2Hit: design(PURPLE, ROWS[1]), purple3Hit: design(PURPLE, ROWS[2]),
} as const

/** Behind a close-up the doctor and the empty basket stand still. */
export const stillDoctor = ['Mc_Babystp3zoom', 356, 297.9, { scale: 0.833, reg: [0, 0.1], on: '1-' }] as const
export const stillBasket = {
  basketFront: ['toplicopy2', 715.8, 381.2, { scale: 1.259, on: '1-' }],
  basketBack: ['toplicopy', 715.8, 381.2, { scale: 1.259, on: '1-' }],
  basketShadow: ['_44', 669.6, 370.7, { scale: [0.549, 0.618], on: '1-' }],
} as const
