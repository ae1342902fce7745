/** What stands in the clinic's room. Window, curtain, drip and trolley answer a press at any time. */
import { clip, home, still, unseen } from '../../library/form'
import { vary } from '../../library/figures'
import { box } from '../../library/paths'
import { sheet } from '../../library/sheets'
import { rest, sound } from '../actions'

/** A press beside a thin thing counts, too. */
const area = (width: number, height: number) => unseen(box(width, height))

/** Drawn in the stage's units, which the scenes squeeze. */
const pane = { scale: [0.695, 0.625] } as const
export const window = clip(2, {
  sill: ['cdasfsdf', -97.9, 3.3, pane],
  panes: [{ 0: 'sggt', 1: 'xsd' }, -93.7, -101.8, pane],
  view: ['vcsxv', -82.6, -91.8, pane],
}, { 0: rest }, { close: 0, open: 1 })

export const Curtain_green = clip(14, {
  cloth: ['green1', -0.8, -174.9, { scale: [1, 1.023], skew: [3.1, 0], reg: [-0.8, -174.9] }, { 6: { scale: 1, skew: [1.6, 0] }, 13: home }],
}, { 0: rest, 2: sound('curtainSound') })

export const glucosebottle_shake = clip(20, {
  area: [area(63, 256), 10.7, 10],
  bottle: ['glucosebottle', 24.8, -111.9, { reg: [8.2, -76] }, { 4: { rotation: -12.2 }, 9: home, 14: { rotation: 9.2 }, 19: home }],
  stand: ['xcrrt', -40, -130, 0.411],
}, { 0: rest, 1: sound('shakeSound') })

/** It squashes down on its wheels, twice. */
export const trolley = clip(20, {
  trolley: ['trolley1', 0, 0, 1, { 4: { y: 5.3, scaleY: 0.92 }, 9: home, 14: { y: 5.9, scaleY: 0.91 }, 19: home }],
}, { 0: rest, 5: sound('trollySound') })

const small = { scale: 0.329 } as const
export const trolley1 = still({
  bottle1: ['Blueinsulinuse', -56, -50, small],
  bottle1_1: ['Blueinsulinuse', -43, -52, small],
  bottle1_2: ['Blueinsulinuse', -30, -50, small],
  bottle1_3: ['Blueinsulinuse', -4, -44, { ...small, rotation: -90 }],
  bottle1_4: ['Blueinsulinuse', 34, -52, small],
  bottle1_5: ['Blueinsulinuse', 47, -50, small],
  bottle1_6: ['Blueinsulinuse', -48, 21, 0.509],
  soap: ['Symbol35', -16, 32],
  syrup: ['syrup_01', 20, -56, { frame: 0, scale: 0.094 }],
  trolley: ['_339_', -80, -66, 0.666],
})
export const Blueinsulinuse = still({
  bottle: ['_337_', -18.4, -36.7, 0.918],
  shadow: ['_44', -23, 28, { scale: [0.25, 0.2] }],
})
export const syrup_01 = sheet(3, { 0: {
  cap: ['Symbol110', 0, -119, { reg: [40.1, 34.4] }],
  bottle: ['Symbol112', 0, 0, { reg: [55.6, 143.8] }],
  shadow: ['_44', -90, 110],
} })

/** With the handset, and without. */
export const Mc_Cordlessphone1 = clip(2, {
  area: [area(145, 146)],
  front: ['_325_', -32, 7, 0.5],
  handset: ['Mc_Cordlessphone', -1.3, -6.1, { rotation: -5.9, on: 0 }],
  back: ['_326_', -26, -7, 0.5],
  mat: ['Bitmap17', -42, 26, 0.5],
}, { 0: rest })

const bin = {
  lid: ['_331_', -30, -24, 0.5],
  bin: ['_330_', -27, -6, 0.5],
  shadow: ['_44', -31, 32, { scale: [0.343, 0.2] }],
} as const
/** Its lid on it, or lying at its foot. */
export const dusbin = sheet(2, { 0: bin, 1: {
  ...vary(bin, { lid: { x: -4, y: 20 } }),
  lidShadow: ['_44', -8, 32, { scale: [0.343, 0.18] }],
} }, { 0: rest })

/** The patients' chair: standing there, and coming up from below. */
export const Mc_Petchair1copy2 = still({ seat: ['Mc_Petchair', -118.7, -1.1] })
export const Mc_Petchair1 = clip(15, { seat: ['Mc_Petchair', -118.7, 208.9, 1, { 10: { y: -21.1 }, 14: { y: -1.1 } }] })
