/** Pimsy between two garments: she stands and waits, and she says no to a garment whose turn has not come. */
import type { Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { armsBefore, handsBefore, wearing, type Outfit, type Sleeves } from '../doctor/outfits'
import { pose } from '../doctor/pose'
import { goOn, sound, stop } from '../actions'

/** Her head turns a little and comes back. */
const idle = (outfit: Outfit, turn: number, middle = 12) => pose(25, handsBefore(wearing(outfit)), {
  head: { [middle]: { turn }, 24: { turn: 0 } },
  left: { [middle]: { upper: 0.1, hand: 0.1 }, 24: { upper: 0, hand: 0 } },
  right: { [middle]: { upper: 0.1 }, 24: { upper: 0 } },
})
export const bodyBabynormalstp1 = idle('dress', 1.2)
export const bodyBabynormal_shirtstp1 = idle('shirt', 0.4)
export const bodyBabynormal_dress_skirt = idle('skirt', 0.9, 11)
export const bodyBabynor_shirtskirtstp1 = idle('shirtAndSkirt', 0.7, 11)
export const bodyBabynor_shirtskirtstp1D = idle('coat', 0.7, 11)
/** The doctor is ready; so she stands in Level 2, too. */
export const bodyBabywatchtenseDoctorcopy = pose(25, wearing('gloves'), {
  head: { 12: { turn: 0.4 }, 24: { turn: 0 } },
})

// ------------------------------------------------------------ no!

const raised = { upper: 13, lower: 165, hand: 190 }
const wagged = { lower: 148, hand: 152, ease: 1 }

/** A finger comes up beside her cheek and wags, her head shakes. */
const refusal = (outfit: Outfit, label: string, sleeves?: Sleeves, more: Figure = {}) => pose(30, {
  ...vary<Figure>(armsBefore(wearing(outfit, sleeves)), {
    eyes: { frame: { 0: '0+', 6: '8+', 12: 0 }, loop: false },
    mouth: { frame: { 0: 1, 6: 15, 24: 1 } },
    head: { frame: { 0: 0, 6: 6 } },
    leftHand: { frame: { 0: 0, 7: outfit === 'gloves' ? 11 : 29, 26: 0 } },
  }),
  ...more,
}, {
  head: { 6: { turn: 9, y: 2, ease: -1 }, 12: { turn: -1.3, y: 0, ease: 1 }, 18: { turn: 2.9 }, 24: { turn: -1.3 }, 29: { turn: 0 } },
  left: { 1: {}, 6: { upper: 12, lower: 100, hand: 100, ease: -1 }, 12: { ...raised, ease: 1 }, 17: wagged, 22: { ...raised, ease: 1 }, 29: { upper: 0, lower: 0, hand: 0 } },
  right: { 1: {}, 6: { upper: -2, lower: -8, hand: -8 }, 12: { upper: 0, lower: 0, hand: 0 } },
  body: { 6: { tall: 0.98 }, 12: { tall: 1.02 }, 22: {}, 29: { tall: 1 } },
}, { 3: sound('noSound'), 29: [stop, goOn(label)] })

export const bodyBabynowthnorshirt = refusal('shirt', 'normal1')
export const bodyBabynowithskirt = refusal('otherSkirt', 'normal2')
export const bodyBabynocopy5 = refusal('shirtAndSkirt', 'normal3')
export const bodyBabynocopy6 = refusal('gloves', 'normal4', 'coatOfDoctor', { torso: ['c_body'] })

/** In her own dress she wags it only once. */
export const bodyBabynormaldressno = pose(26, vary<Figure>(armsBefore(wearing('dress')), {
  eyes: { frame: { 0: '0+', 6: '8+', 11: 0 }, loop: false },
  mouth: { frame: { 0: 1, 6: 15, 21: 1 } },
  head: { frame: { 0: 0, 6: 6, 25: 0 } },
  leftHand: { frame: { 0: 0, 7: 29, 22: 0 } },
}), {
  head: { 6: { turn: 9, y: 2, ease: -1 }, 11: { turn: -1.3, y: 0, ease: 1 }, 16: { turn: 2.9 }, 21: { turn: -1.3 }, 25: { turn: 0 } },
  left: {
    1: {}, 6: { upper: 12, lower: 100, hand: 100, ease: -1 }, 11: { ...raised, ease: 1 }, 15: wagged, 18: { ...raised, ease: 1 },
    25: { upper: 0, lower: 0, hand: 0 },
  },
  right: { 1: {}, 6: { upper: -2, lower: -8, hand: -8 }, 21: {}, 25: { upper: 0, lower: 0, hand: 0 } },
  body: { 6: { tall: 0.98 }, 9: { tall: 1.01 }, 25: { tall: 1 } },
}, { 3: sound('noSound'), 25: [stop, goOn('normal')] })
