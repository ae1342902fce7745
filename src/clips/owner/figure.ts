/** Dozezi, the pets' owner, as her figures put her together, from front to back. Right and left are the viewer's. */
import type { Report } from '../../game'
import { clip, jumps, type Figure, type Kind, type Mask, type Pair } from '../../library/form'
import { vary, type Row } from '../../library/figures'
import { encode, ovals } from '../../library/paths'
import { finish, sound } from '../actions'

export const owner = {
  eyes: ['Marloeye1', -3.2, -75.4, { rotation: -1.5 }],
  lips: ['Marlolipsing1', -4.8, -43.8, { frame: 0, rotation: -1.3 }],
  rightHand: ['jhandcopy1', 41.1, 41.7, { frame: 0, scale: [0.882, 1.019], skew: [10.5, 9.8], reg: [4, -9.3] }],
  rightForearm: ['Ashlyhand1', 35.7, 23.7],
  rightArm: ['Ashlyarm1', 29.4, -6.4, { reg: [0, -0.4] }],
  face: ['Ashlyface1', 1.1, -77.2],
  leftHand: ['jhandcopy1', -42.7, 41.7, { frame: 0, scale: [0.882, 1.019], skew: [-10.5, 170.2], reg: [4, -9.3] }],
  leftForearm: ['Ashlyhand1', -37.2, 23.7, { skew: [0, 180] }],
  body: ['Symbol87', -5.3, 128, { scale: 1.257, reg: [-3.9, 65] }],
  leftArm: ['Ashlyarm1', -31, -6.4, { skew: [0, 180], reg: [0, -0.4] }],
  backLips: ['Marlolips1', -4.8, -43.8, { frame: 1, rotation: -1.3 }],
  backHair: ['Ashlybackhair1', -0.7, -74.8],
  shadow: ['_44', -36.2, 111.2, { scale: [0.386, 0.353] }],
} as const

const { eyes, lips, rightHand, rightForearm, ...behind } = vary(owner, {
  rightHand: { x: 14.4, y: 36.1, skew: [66, 66] },
  rightForearm: { x: 34.5, y: 9, frame: 0, rotation: 48, reg: [-1.2, -14.7] },
  leftHand: { x: -50, y: 39, frame: 4, skew: [-30, 150] },
  leftForearm: { x: -36, y: 9, skew: [8, 188], reg: [-1.2, -14.7] },
})
/** She carries something: one hand lies before it, the other one holds it from behind. */
export const carrying = <const F extends Figure>(load: F) => ({ eyes, lips, rightHand, rightForearm, ...load, ...behind })

/** By how much the head leaves its place when it sways. */
export const headSway: Row<typeof owner> = {
  eyes: { x: 2.7, rotation: 3.5 },
  lips: { x: 0.7, y: -0.4, rotation: 5.4 },
  face: { x: 2.7, y: 0.2, rotation: 3.5 },
  backLips: { x: 0.7, y: -0.1, rotation: 3.4 },
  backHair: { x: 2.6, y: 0.2, rotation: 3.5 },
}

const OPEN = ovals([-16.7, 0, 19.8, 12.6], [16.4, 0, 20.5, 12.6])
const HALF = ovals([-16.7, 0, 19.8, 8.9], [16.4, 0, 20.5, 8.9])
const opening: Mask = { 0: [OPEN, -0.4, 5.1], 4: [HALF, -0.4, 7.1], 8: null, 11: [OPEN, -0.4, 5.1] }

/** Eyes that blink on frames 4 to 10 of their time; the pupils tell where they look. */
export const ownerEyes = (right: Pair, left: Pair) => clip(45, {
  rightBrow: ['Symbol44', 16.6, -9.8, { scale: [1.003, 1], skew: [1.2, -174.7], reg: [-0.1, -0.1] }, jumps({ 4: { y: -9.1 }, 8: { y: -8.7 }, 11: { y: -9.8 } })],
  leftBrow: ['Symbol44', -17.6, -10.1, 1, jumps({ 4: { y: -9.4 }, 8: { y: -9 }, 11: { y: -10.1 } })],
  rightPupil: ['Symbol43', ...right, { on: '0-7 11-', mask: opening }],
  leftPupil: ['Symbol43', ...left, { on: '0-7 11-', mask: opening }],
  rightOpen: ['Symbol41', 20.8, 3.3, { skew: [2.4, -177.6], on: '0-3 11-' }],
  leftOpen: ['Symbol41', -21.5, 3, { on: '0-3 11-' }],
  rightHalf: ['Symbol42', 20.6, 4, { skew: [2, -178], on: '4-7' }],
  leftHalf: ['Symbol42', -21.5, 3.8, { on: '4-7' }],
  rightShut: ['Symbol45', 20.2, 4.3, { skew: [0, 180], on: '8-10' }],
  leftShut: ['Symbol45', -21.2, 4.5, { on: '8-10' }],
  rightLid: ['_211', 28.6, -10.8, { scale: 0.293, skew: [0, 180] }],
  leftLid: ['_211', -30.1, -11.2, 0.293],
})

/** Nobody sees her beyond the edge of the doorway. */
const doorway: Mask = { 0: [encode([[-126.3, 173.6], [-170.3, -170.7], [170.4, -174.3], [140.6, 174.4]]), 56, -21.2] }

/** A figure of hers walks in through the door, from so far to the right. */
export const comesIn = <const K extends Kind>(figure: K, from: number, report: Report) => clip(15, {
  ash1: [figure, from, -10.2, { scale: 0.857, mask: doorway }, { 14: { x: 0.8, y: 5.8, scale: 1 } }],
}, { 1: sound('disappearSound'), 14: finish(report) })

/** A figure of hers turns round and walks out. */
export const goesOut = <const K extends Kind>(figure: K, to: number, report: Report) => clip(15, {
  ash1: [figure, 0.8, 5.8, { skew: [0, 180], mask: doorway }, { 14: { x: to, y: -10.2, scale: 0.86 } }],
}, { 1: sound('disappearSound'), 14: finish(report) })
