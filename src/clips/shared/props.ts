/** Things that the tool quiz and the clinic share: the doctor's tools, food and toys in her hand, the table, the vermin on the dog. */
import { clip, fill, home, picture, still } from '../../library/form'
import { box, oval } from '../../library/paths'
import { sheet } from '../../library/sheets'
import { rest, stop, untouched } from '../actions'

/** Lying on the table, off, and on. */
export const torch = clip(3, {
  beam: ['Bitmap5', 40.3, -15.1, { on: 2 }],
  lamp: ['Bitmap1sds', -39, -10, 0.5],
  shadow: ['Bitmap4', -36.3, -4.2, { on: 0 }],
  speck: [fill('rgba(0,0,0,0.1)', oval(2, 2)), 0, 0, { on: 0 }],
})

export const torch1 = still({ torch: ['torch', -4.8, -1.9, { frame: 0, rotation: 6.8 }] })
export const bandaid_1 = still({ bandaid: ['bandaid_red1', 1.4, -3.6, { frame: 1, scale: 0.204, skew: [-120.5, 59.5] }] })

export const fdfdfkuku = still({
  area: [fill('rgba(0,0,0,0)', box(154, 66)), 3.5, -2],
  stethoscope: ['_84', -83.3, -36.7, { scale: [0.667, 0.674] }],
})

export const gfgfcopyxcv = still({
  cap: ['syrupcap', -0.1, -36.6, { scale: 0.32, reg: [40.1, 34.4] }],
  bottle: ['syruppink', 0, 1.6, { scale: 0.32, reg: [55.6, 143.8] }],
  spoon: ['_88', -68, 12.8, 0.44], // far enough out for its handle to be seen
})
export { gfgfcopyxcv as gfgf }

/** The tweezers: empty, with a spider, with a nit between their arms. */
export const mc_tweezers = clip(3, {
  hinge: ['_62', 61.3, -4.8, 0.369],
  frontArm: ['_61', -22.1, -6.9, { scale: [0.661, 0.65] }],
  spider1: ['Germsghghg', -16.3, 9.7, { scale: 1.44, rotation: 3.9, on: 1 }],
  nill2: ['Mc_kata', -18.1, 7.8, { scale: 1.2, rotation: 160.2, on: 2 }],
  backArm: ['_63', -21.6, -4.6, 0.66],
}, { 0: rest })

/** Spiders and nits are large enough for small eyes. */
const LARGE = 1.45
export const Germsghghg = clip(15, {
  spider: ['gklghh', 0, 0, LARGE, {
    5: { rotation: 3, x: 0.2, y: -0.3 },
    9: { rotation: -3.5, x: -0.2, y: -0.4 },
    14: home,
  }],
})
export const Mc_kata = picture('_65', -5.2 * LARGE, -3.6 * LARGE, 0.198 * LARGE)

/** Food in the doctor's hand: a carrot, a chilli. */
export const cookiescopy = sheet(5, {
  0: ['_145', -103.2, -19.8, 0.749],
  2: ['_217', -89.5, -22.7, 0.695],
})
/** The string of a toy that she dangles. */
export const gfge = sheet(3, { 1: ['_170', -22.4, -70.1, 0.292] })

export const Mc_TableAnimation = picture('_85', -346.8, -262.5, { scale: [1, 0.934] })
export const rightobjectq = still({ tick: ['_81', -22.5, -26.7, 0.568] }, [stop, untouched])
