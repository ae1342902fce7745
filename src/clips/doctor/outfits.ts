/** Pimsy in each of her outfits: the doctor's figure with other clothes on, from front to back. */
import type { Child, Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { doctor } from './figure'

/** The pictures of her bodies differ in size; these placements make them the same. */
const bodies = {
  dress: { what: 'Symbol60', scale: 1.205, reg: [-1.4, 100.1] },
  shirt: { what: 'Symbol61', scale: [1.022, 1.018], reg: [-1.9, 118.2] },
  skirt: { what: 'Symbol84', scale: [0.988, 0.986], reg: [-1.8, 122.3] },
  otherSkirt: { what: 'Symbol84copy', scale: [0.988, 0.99], reg: [-1.8, 122.1] },
  shirtAndSkirt: { what: 'Symbol85', scale: [1.015, 1.014], reg: [62.4, 246.5] },
  coat: {},
} as const

/** The right and the left upper arm in their sleeves; two sheets have both the everyday sleeve and that of the shirt. */
const sleeves = {
  dress: [{ what: 'Babyhand01copy5', frame: 0 }, { what: 'babyhand02copy5', frame: 0 }],
  shirtOfBoth: [{ what: 'Babyhand01copy5', frame: 1 }, { what: 'babyhand02copy5', frame: 1 }],
  shirt: [{ what: 'Babyhand01copy6' }, { what: 'babyhand02copy8' }],
  coat: [{ what: 'Babyhand01copy' }, { what: 'babyhand02copy' }],
  coatOfDoctor: [{ what: 'Babyhand01doc', frame: 0 }, { what: 'babyhand02doc', frame: 0 }],
} as const

/** The body, the sleeves, the forearms and the hands. */
const outfits = {
  dress: ['dress', 'dress', 'hand11', 'c_finger'],
  shirt: ['shirt', 'shirt', 'hand11', 'c_finger'],
  skirt: ['skirt', 'dress', 'hand11', 'c_finger'],
  otherSkirt: ['otherSkirt', 'dress', 'hand11', 'c_finger'], // the same skirt, in a clip of its own
  shirtAndSkirt: ['shirtAndSkirt', 'shirt', 'hand11', 'c_finger'],
  coat: ['coat', 'coat', 'hand1_1', 'c_finger'],
  gloves: ['coat', 'coat', 'hand1_1', 'c_fingercopy'],
} as const
export type Outfit = keyof typeof outfits
export type Sleeves = keyof typeof sleeves

type Part = keyof typeof doctor
export type Dressed = { readonly [name in Part]: Child }

export function wearing(outfit: Outfit, sleeve: Sleeves = outfits[outfit][1]): Dressed {
  const [body, , forearm, hand] = outfits[outfit], [rightArm, leftArm] = sleeves[sleeve]
  return vary<Figure>(doctor, {
    eyes: 'Eyefrontblink_1', mouth: 'Babymouth01', head: 'Babyface1copy3',
    rightHand: hand, leftHand: hand, rightForearm: forearm, leftForearm: forearm,
    body: bodies[body], rightArm, leftArm,
  }) as Dressed
}

/** The same figure with these parts in front, in this order. */
export const before = <F extends Figure>(figure: F, ...names: readonly (keyof F & string)[]): F =>
  ({ ...Object.fromEntries(names.map(name => [name, figure[name]])), ...figure })
export const handsBefore = <F extends Dressed>(figure: F): F => before(figure, 'leftHand', 'rightHand', 'leftForearm', 'rightForearm')
export const armsBefore = <F extends Dressed>(figure: F): F => before(figure, 'leftHand', 'leftForearm', 'rightHand', 'rightForearm')
