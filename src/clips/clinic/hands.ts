/** The hands that show where to tap. Presses go through all of them. */
import { clip, fill, hold, home, jumps, still, type From, type Key } from '../../library/form'
import { words } from '../../library/lettering'
import { encode, oval, ovals } from '../../library/paths'
import { playFrom, stop, untouched } from '../actions'

// ------------------------------------------------------------ one hand, and the places that it points at

const turned = (x: number, y: number, turn: number): Key => ({ x, y, skew: [turn, turn] })
const flipped = (x: number, y: number, turn: number): Key => ({ x, y, skew: [turn, turn + 180] })

const phone = turned(-829.6, -60.5, -164.9)
/** In his close-up: beside his breast, not on his face. */
const parrot = flipped(-520.8, -20, -122.1)
/** By frame; the rules know which frame means what. */
const places = {
  2: phone,
  3: flipped(-406.4, -14, 153.2), // the owner, who holds out her pet
  4: flipped(-218.1, 54.5, -140.1), // the table
  5: turned(-496.9, -37.1, 150.8), // the rabbit's ear, beside all eyes
  6: flipped(-562.8, -2.1, -150.8),
  7: turned(-439.2, -101.2, -160.7),
  8: turned(-219, -48.4, -162.7),
  9: turned(-688.2, 26.3, -161),
  10: turned(-268.1, -97, 168.1),
  11: flipped(-759, 71.1, -117.9),
  12: turned(-771.3, 132.2, 139.7),
  13: flipped(-346.1, 41.1, -134.6),
  14: flipped(-815.1, -10.1, -149.7), // the carrots
  15: flipped(-511.7, -15.5, -140.3), // the sink
  16: turned(-351.2, -91.3, 136.1), // the tap
  17: flipped(-831.7, 43.8, -138.1),
  18: flipped(-862.7, 42.6, -138.1),
  20: parrot, // for a band-aid
  21: flipped(-219.9, 55.5, -150.8), // the table, for the pet
  22: flipped(-268.4, 80.4, 159.7), // the basket on the table
  23: flipped(-219.9, 55.5, -150.8),
  24: turned(-272.3, -69.3, -165.4), // the owner
  25: turned(-494.9, 49.5, 158.8), // the chair
  26: flipped(-812.3, -158.7, -140.6), // the jar
  27: flipped(-848.3, -53.7, -140.6), // the sausage
  28: flipped(-515.8, -21.1, -140.6), // the grill
  29: flipped(-219.3, -48.7, -140.6), // the tongs
  30: turned(-483.6, 41.6, 140.6), // the pet on the chair, at its back
  31: flipped(-269.2, 80.3, 159.7), // the knob of the cage door
  32: turned(-447.2, 17.3, -159.7), // the parrot on the doctor's hand, at his back
  33: turned(-507.5, 46.8, 142.8), // the chair, for the parrot
  34: parrot, // for an injection
  35: turned(-505, 70.4, -164.9), // the parrot on the chair
  36: flipped(-282.6, 14.4, 164.9), // the cage on the table
}

const asleep = { scale: 0.542, skew: [64.9, -115.1], on: '0-1' } as const
/** It taps by itself wherever it is sent to. On the first two frames it waits outside the stage. */
const pointing = (frames: number, places: From<Key>) => clip(frames, {
  hand1: ['handCursor11_1', 0, 0, { scale: 0.861, on: '2-' }, jumps(places)],
  finger: ['mc_finger', 20.8, 0.8, { ...asleep, reg: [18.9, 10.5] }],
  hand: ['mc_hand_1', 9.1, 0.2, { ...asleep, reg: [19.9, -4.4] }],
}, { 0: [stop, untouched], 1: [stop, untouched] })
export const hand_step3 = pointing(37, places)
export const hand_step3ONLY = pointing(3, { 2: phone })

// ------------------------------------------------------------ the hand that taps where it is put

export const mc_handcursorfdsfsfdf = clip(31, {
  hand: ['mc_handgdfgdfg', 43.3, 39.6, { reg: [20.1, -4.8], on: '0-29' }, { 1: hold, 7: { x: 43.4, rotation: -4.5 }, 13: home }],
  finger: ['mc_fingerfdfdfd', 33, 20.4, { reg: [18.8, 10], on: '0-29' }, { 1: hold, 7: { x: 30.8, y: 20.8, rotation: -20.2 }, 13: home }],
  ringB: ['mc_wave_2_handcursorsfgfg', -2.9, 15.9, { scale: 0.512, on: '9-15' }, { 9: hold, 16: { scale: 0.92, alpha: 0 } }],
  ringA: ['mc_wave_handcursorsfggr', -2.9, 15.9, { scale: 0.8, on: '7-29' }, { 7: hold, 14: { scale: 1.44, alpha: 0 } }],
}, { 0: [stop, untouched], 29: playFrom(1), 30: stop }, { blank: 30 })
export const mc_wave_handcursorsfggr = clip(1, { ring: [{ path: ovals([0, 0, 20, 20]), stroke: '#FFFFFF', width: 2.5 }] })
export const mc_wave_2_handcursorsfgfg = still({ disc: [fill('#FFFFFF', oval(22.5, 22.5))] })

// ------------------------------------------------------------ two hands that stay outside the stage

const FINGER = encode([[-26, -4], [-26, -9, -20, -9], [4, -9], [4, 2], [-20, 2], [-26, 2, -26, -4]])
export const handCUrsorGrjdf = clip(1, {
  finger: [fill('#FFCFA6', FINGER)],
  palm: [fill('#F7B98C', ovals([10, 3, 26, 24]))],
  cuff: [fill('#E23D73', ovals([23, 4, 10, 22]))],
})
export const handCursor11 = clip(40, { hand: ['handCUrsorGrjdf', 0, 0.7, 1, { 9: { x: 15 }, 19: home, 29: { x: 12, y: 0.3 }, 39: home }] })
const sliding = (frames: number) => clip(frames, {
  letters: [words('hand1', 24), 0, 0, { on: 0 }],
  hand: ['handCursor11', 0, 0, { scale: 0.861, on: '1-' }, jumps(Object.fromEntries([...Array(frames).keys()].slice(1).map(i => [i, { x: 6 * i, rotation: 14 * i }])))],
}, { 0: [stop, untouched] })
export const Symbol51st2copy = sliding(26)
export const Symbol51st2copy2 = sliding(3)
