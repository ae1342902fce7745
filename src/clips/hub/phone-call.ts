/** The telephone call: Dozezi with her phone, the bubble in which she is seen, and the doctor who listens and answers. */
import { clip, type Figure, hold, home, type Mask, still } from '../../library/form'
import { sway, vary } from '../../library/figures'
import { words } from '../../library/lettering'
import { encode } from '../../library/paths'
import { doctor } from '../doctor/figure'
import { armsBefore } from '../doctor/outfits'
import { headSway, owner } from '../owner/figure'
import { pose } from '../doctor/pose'
import { budding } from '../blocks/speech'
import { finish, sound } from '../actions'

export const Ashlyleg1 = still({
  leg: ['_206', -0.6, -28.3, { scale: [0.543, 0.554], skew: [-1.5, -1.5] }],
  otherLeg: ['_206', -29.5, -33.9, 0.56],
})

const { eyes, lips, face, leftHand, leftForearm, leftArm, backHair, shadow } = owner
export const Dozezinormal1phone = sway(25, {
  rightHand: ['jhandcopy1', 52, -46, { frame: 7, rotation: 100, reg: [4, -9.3] }],
  rightForearm: ['Ashlyhand1', 54, 4, { frame: 1, scale: [1, 1.2], rotation: 186, reg: [-1.2, -14.7] }],
  rightArm: ['Ashlyarm1', 29.4, -6.4, { rotation: -55.4, reg: [0, -0.4] }],
  eyes,
  lips: [...lips.slice(0, 3), { frame: { 0: 0, 3: 8, 6: 16, 9: 0 }, rotation: -1.3, on: '0-11 24' }] as unknown as typeof lips,
  backLips: ['Marlolips1', -4.8, -43.8, { frame: { 0: 0, 18: 1 }, rotation: -1.3, on: '12-23' }],
  face, leftHand, leftForearm, leftArm,
  dress: ['Ashlydress1', 2.8, 20.2],
  legs: ['Ashlyleg1', 0, 102],
  backHair, shadow,
}, headSway)

// ------------------------------------------------------------ her bubble

/** A rectangle with round corners. */
const rounded = (width: number, height: number, round: number): string => {
  const [x, y] = [width / 2, height / 2], [innerX, innerY] = [x - round, y - round]
  return encode([[-innerX, -y], [innerX, -y], [x, -y, x, -innerY], [x, innerY], [x, y, innerX, y], [-innerX, y], [-x, y, -x, innerY], [-x, -innerY], [-x, -y, -innerX, -y]])
}
const window: Mask = { 0: [rounded(236, 266, 62), 11.5, 33.3] }
export const cdfr = clip(25, {
  reply: [words('OK!', 46), 14, -76, { on: '1-21', mask: window }],
  caller: ['Dozezinormal1phone', 8.6, 157, { frame: '0+', loop: false, scale: 1.323, on: '0-21', mask: window }],
  bubble: ['vbcvdfgfdg', 13.9, 36.6, { scale: 0.875, on: '0-21' }],
})

// ------------------------------------------------------------ the doctor

const atEar = { elbow: [90, 40], wrist: [78, -20] } as const
export const bodyBabynorDoctortalkcordless = pose(143, {
  call: ['cdfr', 253.3, -416.8, { frame: { 0: 0, 111: '0+', 133: 1 }, scale: 0.9, alpha: 0 }, {
    1: hold, 5: { y: -42.4, alpha: 1 }, 8: { y: -71.2 }, 133: hold, 136: { y: -42.4 }, 141: { y: -416.8, alpha: 0 },
  }],
  line: ['texbpimsycopy2', -286.7, -13.5, { frame: 20, ...budding, on: '7-111' }, {
    7: hold, 12: { scale: 0.6, alpha: 1 }, 103: hold, 111: home,
  }],
  ...vary<Figure>(armsBefore(doctor), {
    mouth: { what: { 0: 'Babymouth01_1', 8: 'Babymouth01lipsyn_1', 111: 'Babymouth01_1' }, frame: { 0: 1, 8: '0+', 111: 1 } },
    rightHand: { frame: 30 },
  }),
}, {
  head: { 8: { turn: 3 }, 103: {}, 111: { turn: 0 } },
  right: { 7: { ...atEar, hand: -151.6, ease: 1 }, 12: { hand: -147.4 }, 103: {}, 111: { hand: -151.6 }, 133: {}, 142: { upper: 0, lower: 0, hand: 60 } },
}, { 1: sound('popAppearSound'), 14: sound('oneByOneSound'), 119: sound('ashOKSound'), 142: finish('phoneDone') })
