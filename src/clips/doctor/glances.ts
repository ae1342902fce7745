/** Where the doctor looks, how she feels, and her tears. */
import { clip, home, type Pair } from '../../library/form'
import { sheet } from '../../library/sheets'
import { eyes, tenseOpening, worried } from './eyes'

const AHEAD = [[21.6, 9], [-28.1, 9]] as const satisfies readonly Pair[]

export const Eyefrontblink = eyes(40, ...AHEAD)
export const Eyefrontblinklookelf = eyes(40, [21.8, 14.4], [-28.2, 14.5])
export const Eyefrontblinkdown = eyes(40, [22.6, 12.9], [-26.7, 13.1])
export const EyefrontblinkLeftcopy2 = eyes(40, [25, 9], [-23.9, 9])
export const EyefrontblinkLEF = eyes(40, [28, 5.8], [-21, 5.6])
export const Eyefrontblinksidedown = eyes(40, [26, 9.5], [-23.2, 9.6])

export const Babyst4happy = eyes(73, ...AHEAD, {
  glances: {
    16: [19.8, -29.1], 19: [17.4, -31.5], 29: [19.4, -29.5], 32: [21, -27.9],
    42: [22.8, -26.1], 46: [24.8, -24.1], 57: [23, -25.9], 60: [21.4, -27.5],
  },
})
export const Babyst4tense_1 = eyes(73, ...AHEAD, {
  brows: worried,
  mask: tenseOpening,
  glances: {
    16: [19.7, -29.1], 19: [18.5, -31.7], 29: [19.7, -29.6], 32: [21, -28.2],
    42: [22.2, -26.3], 46: [25, -25.1], 57: [23, -25.4], 60: [20.9, -27.5],
  },
})
export const Babycrysobing_1 = eyes(25, ...AHEAD, {
  brows: worried,
  tears: {
    leftTear: ['teardrop', -27.2, 20.5, 0.57],
    rightTear: ['teardrop', 21.1, 20.4, { scale: 0.57, skew: [0, 180] }],
  },
})

export const teardrop = clip(13, {
  tear: ['eyedropshspe01', 0.1, 0.7, 1, { 6: { scaleY: 0.69, y: -0.5 }, 12: home }],
})

/** Squeezed shut: she has done something silly. */
export const Eyefrontblinkoops = sheet(40, {
  7: {
    rightBrow: ['Symbol35_1', 22.8, -20.2, { skew: [0, 180] }],
    leftBrow: ['Symbol35_1', -29.1, -20.2],
    rightEye: ['Symbol5', 23.7, 3.9, { skew: [0, 180] }],
    leftEye: ['Symbol5', -30.3, 4.5],
  },
})

/** Level 1 has them under names of its own. */
export {
  Eyefrontblink as Eyefrontblink_1, Eyefrontblinklookelf as Eyefrontblinklookelf_1, Eyefrontblinkdown as Eyefrontblinkdown_1,
  Babyst4tense_1 as Babyst4tense, Babycrysobing_1 as Babycrysobing, teardrop as teardrop_1,
}
