/** What Charlie's treatment needs, outside the close-up: a tray of chillies, and the tools that hop onto the table. */
import { clip, fill, hold, still, unseen, type Keys } from '../../library/form'
import { encode, oval } from '../../library/paths'
import { hidden, hop, hopShadow, spring } from '../blocks/hops'
import { finish, rest, stop } from '../actions'

// ------------------------------------------------------------ chillies

/** The tray comes up from below the stage. */
export const Symbol24 = clip(10, { tray: ['hgvjhj', 0, 0.1, 1, { 9: { x: 2, y: -207.9 } }] }, { 0: rest, 9: [rest, finish('chilliTrayCame')] })
export const hgvjhj = clip(2, {
  chilli: ['_217', -29.9, -31.3, 0.44],
  other: ['_217', 42.5, -9, { scale: 0.44, skew: [0, 180], on: 0 }],
  plate: ['_246', -58.8, -22.3, { scale: [0.66, 0.685] }],
  shadow: ['_44', -58.7, -15.6, 0.645],
}, { 0: rest })

// ------------------------------------------------------------ thermometer and stethoscope: they hop up, wait to be taken, and leave their place empty

/** A press anywhere on it counts, also between its parts. */
const along = (...corners: readonly (readonly [x: number, y: number])[]) => unseen(encode(corners))

export const thermometeranistep3 = clip(23, {
  area: [along([-63.3, 5.5], [36.7, -51.5], [61.6, -8], [-38.4, 49]), 0, 0, { on: 21 }],
  thermometer: ['dfdfd', -0.8, 19.5, { ...hidden(0.735), on: '0-21' }, hop],
  shadow: ['dfdfdcopy2xcvfg', 0.8, 20.6, { ...hidden(0.735), on: '0-21' }, hopShadow(0.148, 0.398)],
}, { 0: rest, 21: rest, 22: rest }, { end: 21 })

const leap: Keys = {
  4: { scale: [0.92, 0.93], y: 2.7, alpha: 1 },
  8: { scale: [1.1, 1.1], y: -6.3 },
  11: { scale: [1, 0.9], y: 3.6 },
  14: { scale: 1, x: 0.3, y: 0 },
}
export const Stetscopeanistep3 = clip(22, {
  area: [along([-78.8, -40.6], [88.1, -40.6], [88.1, 41.5], [-78.8, 41.5]), 0, 0, { on: 20 }],
  stethoscope: ['fdfdfkuku', 0.2, 20, { ...hidden(0.774), reg: [1.5, 0.6], on: '0-20' }, leap],
  shadow: ['fdfdfkuku', 2.2, 21, { ...hidden(0.774), reg: [1.5, 0.6], filter: ['tint', 0], on: '0-20' }, {
    4: { scale: [0.92, 0.9], x: 2.8, y: 4.7, alpha: 0.398 },
    8: { scale: 1, y: 1.3, alpha: 0.148 },
    11: { scale: [1, 0.9], alpha: 0.398 },
    14: { scale: 1 },
  }],
}, { 0: rest, 20: rest, 21: rest }, { end: 20 })

/** A band-aid hops up, too, outside the stage. */
export const bandaidanistep3 = clip(20, {
  bandaid: ['bandaid_1'],
  other: ['bandaid_1', -0.2, 11.1, hidden(0.64), hop],
  shadow: ['bandaid_1', 1.2, 12.2, { ...hidden(0.64), filter: ['tint', 0] }, hopShadow()],
}, { 0: stop }, { end: 19 })

// ------------------------------------------------------------ syrup

const bottle = { scale: 0.32, reg: [55.6, 143.8] } as const
const cap = { scale: 0.32, reg: [40.1, 34.4] } as const
const mouth = [fill('#A92A5E', oval(13.5, 4.4)), 0, -42.4] as const
const shadow = { scale: [0.2, 0.178] } as const

/** Closed, its cap beside it, in the doctor's hands, and closed again without its spoon. */
export const Syrupanistep3 = clip(23, {
  closed: ['gfgf', -3.9, 19.6, { ...hidden(0.735), on: '0-19' }, spring],
  openMouth: [...mouth, { on: 20 }],
  capOn: ['syrupcap', -0.8, -37.2, { ...cap, on: 22 }],
  bottle: ['syruppink', -0.7, 1, { ...bottle, on: '20 22' }],
  cap: ['syrupcap', -31.8, 42.8, { ...cap, on: '20-21' }],
  spoon: ['_88', -68.9, 12, { scale: 0.449, on: 20 }],
  spoonShadow: ['Tween2', -37, 29.8, { scale: 0.836, on: '4-20' }, { 4: hold, 8: { x: -32.1, scale: 0.56 }, 11: { x: -37.1, scale: 0.65 }, 14: { x: -32.9, y: 28.1, scale: 0.654 } }],
  capShadow: ['Tween2', -31.8, 52, { scale: 0.7, on: '20-21' }],
  hopShadow: [{ 0: 'Tween2', 4: 'Tween4', 8: 'Tween5' }, 0.6, 41.8, { alpha: 0, on: '0-13' }, { 4: { alpha: 1, scale: 1.19 }, 8: { scale: 0.86, alpha: 0.3 }, 11: { scale: 1.14, alpha: 1 }, 14: { scale: 1 } }],
  bottleShadow: ['_44', -17.5, 34.9, { ...shadow, on: '14-20 22' }],
}, { 0: rest, 19: stop }, { end: 19 })

// ------------------------------------------------------------ in the player's hand

export const Mc_CharlieSweaterpantdrag = clip(1, { sweater: ['scf', -43.2, -38.2, 0.478] }, {}, { sweater: 0 })
export const fdfdfkukucopyP = still({ stethoscope: ['xczvsfg', -85.2, -36.9, 0.49] })
export const dfdfdcopyP = still({ thermometer: ['cghjj', 0.2, 0.2] })
export const cghjj = still({ thermometer: ['Mc_thermometer', 0.3, -0.5, { scale: 0.9, skew: [-31.7, 148.3] }] })
export const Symbol8copyP = still({
  openMouth: [mouth[0], 12.8, -45.9],
  bottle: ['syruppink', 12.1, -1.5, bottle],
  spoon: ['_88', -57.1, 11, 0.444],
})
