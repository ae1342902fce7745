/** The doctor's forearms and hands: sheets that a pose holds on the gesture that it needs. */
import { clip, hold, home, type Mask } from '../../library/form'
import { box } from '../../library/paths'
import { sheet } from '../../library/sheets'

/** Forearms: hanging down, held out. */
const forearms = {
  1: { sleeve: ['_31', -12.9, -28.6, { scale: [0.554, 0.553] }], arm: ['_7', -12.8, -27.2, { scale: [0.671, 0.677] }] },
  8: { sleeve: ['_31', 10.5, -31, { scale: [0.57, 0.55], skew: [-8.6, 171] }], arm: ['_35', -12.8, -28, 0.551] },
} as const
export const hand1_1 = sheet(9, forearms)
export const hand1 = sheet(9, {
  ...forearms,
  4: { // on the way down
    sleeve: ['_31', -11.6, -30.6, { scale: [0.55, 0.553], rotation: 11.2 }],
    arm: ['_35', 10.2, -27.5, { scale: 0.551, skew: [1.2, -178.8] }],
  },
})

/** Only the end of the torch shows; its light reaches further. */
const torchEnd: Mask = { 0: null, 19: [box(34.7, 37.5), -11.75, 22.65], 20: [box(57.3, 68.9), -23.05, 38.35] }
const torch = (frame: 1 | 2) => ['torch', -0.8, 7.8, { frame, scale: 0.499, skew: [-52.6, 127.3], mask: torchEnd }] as const

/** Hands of Level 1: resting, wagging a finger, showing, delighted. The wrist is at (6.3, -14.2). */
const hands = {
  0: ['_33', -12.4, -15.7, 0.444],
  11: ['_78', -4.9, -20.2, 0.454],
  12: ['_36', -16.6, -9.3, 0.444],
  13: ['_34', -14.9, -18.1, 0.442],
} as const
export const c_fingercopy = sheet(39, hands)
export const c_fingercopy_1 = sheet(39, {
  ...hands,
  1: ['_76', -19.2, -18.1, 0.44],
  8: ['_79', -11.6, -21.7, 0.452],
  10: ['_77', -17.2, -23, 0.446],
  14: ['_142', -9.4, -21.4, 0.568],
  19: torch(1),
  20: torch(2),
  21: {
    hand: ['_150', -11.3, -17.1, 0.492],
    milk1: ['Mc_milkbottlecopy', -13, -19, { skew: [-47.8, 132.2] }],
  },
  22: {
    hand: ['_150', -10.8, -15.8, 0.464],
    sausage: ['grilledsausage', -6.3, 1.8, { scale: 0.18, rotation: -127.3 }],
  },
  23: { hand: ['_150', -11.5, -16.7, 0.481], bone: ['_189', -33.6, -30.2, 0.765] },
  24: ['_168', -14.5, -16.6, 0.438],
  25: ['_76', -17.3, -18.6, { scale: [0.379, 0.423], skew: [-11.9, -3.9] }],
  26: ['_107', -2.5, -29.8, 0.445],
  28: ['_36', 17.9, -18.6, { scale: [0.514, 0.512], skew: [13.8, -165.7] }],
  29: ['_80', -18.9, -20.6, 0.449],
  30: {
    hand: ['_168', 12.2, -16.2, { scale: 0.438, skew: [0, 180] }],
    phone: ['Mc_Cordlessphonecopy', 11.3, -11.1, { rotation: -144.7 }],
  },
  32: {
    fingers: ['_388', -12, -16, 0.443],
    handle: ['_387', -8.2, 42.8, { scale: [0.571, 0.582], skew: [-162.9, -166.2] }],
    hand: ['_150', -11, -16, 0.466],
  },
  33: ['_33', -12.4, -15.7, 0.444], // on their way down her hands do not vanish
  35: ['_216', -6.6, -15.9, 0.294],
  37: ['nhjui', -10.6, -22.4, 0.232],
  38: ['_76', 20.9, 12.3, { scale: [0.458, 0.429], skew: [69.8, -109.7] }],
})

/** The hand on her folded arms, whose finger taps while she waits. */
export const Symbol107 = clip(14, {
  hand: ['_38', -5.8, -0.4, 0.45],
  finger: ['Symbol1', 22, 5.1, 1, { 3: { rotation: 19.7, x: 21.7, y: 8.2 }, 7: hold, 13: home }],
})
export { Symbol107 as Symbol107_1 }
