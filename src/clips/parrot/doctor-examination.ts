/** The doctor listens to Charlie's heart, and takes his temperature. */
import { clip, fill, type Figure, type Mask } from '../../library/form'
import { vary } from '../../library/figures'
import { encode } from '../../library/paths'
import { doctor } from '../doctor/figure'
import { armsBefore } from '../doctor/outfits'
import { onChair } from './figure'
import { pose, reachingOver } from '../doctor/pose'
import { finish, silence, sound } from '../actions'

// ------------------------------------------------------------ the stethoscope

/** It hangs from her ears. */
export const Babyface1copy = clip(8, { worn: ['_108', -82.5, 51.6, 0.773], face: ['_1', -135.2, -107.2] })

const one = { wrist: [36, 130], hand: 80 } as const, other = { wrist: [30, 121], hand: 84 } as const
const heartbeat = sound('heartbeatSound', 'heartbeatSND')
export const bodyBabystetscopeani3 = reachingOver(pose(95, {
  ...onChair('parrot_normal'),
  tube: ['Symbol9', 1, 46, { rotation: -37, scale: [0.9, 0.82] }, { 18: { x: -1, y: 52, scaleY: 0.8 }, 38: {}, 56: { x: 0, y: 49, rotation: -33, scaleY: 0.72 }, 70: { x: -4, y: 52 }, 85: {}, 94: { x: 1, y: 46, rotation: -37, scaleY: 0.82 } }],
  ...vary<Figure>(armsBefore(doctor), {
    eyes: {
      what: { 0: 'Eyefrontblinkdown', 18: 'Eyefrontblinkthink', 47: 'Eyefrontblinkdown', 64: 'Eyefrontblinkthink', 94: 'Eyefrontblinkdown' },
      frame: { 0: 0, 9: '0+', 18: '7+', 38: '0+', 47: '7+', 56: '0+', 64: 0, 85: '0+', 94: 0 },
    },
    head: 'Babyface1copy',
    rightHand: { frame: 14 },
  }),
  rightHeld: ['hghghg', 47, 150, 1.25],
}, {
  head: { 18: { turn: 7, y: 6 }, 38: {}, 56: { turn: 4, y: 3 }, 70: { turn: 13, y: 6 }, 85: {}, 94: { turn: 0, y: 0 } },
  right: { 0: { wrist: [62, 116], hand: 50 }, 18: one, 38: {}, 56: other, 85: {}, 94: { wrist: [62, 116], hand: 50 } },
}, { 17: heartbeat, 59: [silence('heartbeatSND'), heartbeat], 94: finish('stethoDone') }), 2, 94, 'rightHand', 'rightHeld', 'rightForearm')

// ------------------------------------------------------------ the thermometer

/** She puts it into his beak, waits while the reading rises, and takes it back. */
const atBeak = { wrist: [56, 129.5], hand: 122 } as const, near = { wrist: [74, 126], hand: 108 } as const, rests = { wrist: [66, 118], hand: 80 } as const
export const bodyBabyDoctorthermometer_parrot = reachingOver(pose(90, {
  reading: ['fdfgg', -209, -30.6, { scale: 0.198, alpha: 0, frame: { 0: 0, 19: '0+', 66: 46 }, loop: false, on: '10-74' }, {
    10: {}, 15: { scale: [1.32, 1.09], alpha: 1 }, 19: { scale: 1 }, 66: {}, 70: { scale: [1.32, 1.09] }, 74: { scale: 0.2, alpha: 0 },
  }],
  ...vary(onChair('parrotnormalstetth'), { charlie: { frame: '0+', loop: false } }),
  ...vary<Figure>(armsBefore(doctor), {
    eyes: { what: { 0: 'Eyefrontblink', 9: 'Eyefrontblinkdown', 75: 'Eyefrontblink' }, frame: { 0: '0+', 9: '6+', 27: '0+', 75: '0+' }, loop: false },
    mouth: { frame: { 0: 1, 75: 7 } },
    rightHand: { frame: { 0: 14, 20: 0, 65: 14 } },
  }),
  rightHeld: ['dfdfd', 55.3, 150.4, { scale: 0.45, rotation: -62, on: '0-18 66-' }],
}, {
  head: { 10: { turn: 0 }, 19: { turn: -12, y: 3 }, 27: { turn: -4 }, 59: {}, 66: { turn: -12 }, 75: { turn: 0, y: 0 } },
  right: { 0: rests, 9: near, 18: atBeak, 19: {}, 26: { wrist: [78, 122], hand: 50 }, 58: {}, 66: { wrist: [52, 133], hand: 122 }, 74: near, 81: { wrist: [94, 92], hand: 80 }, 89: { upper: 0, lower: 0, hand: 0 } },
}, { 29: sound('tempSound'), 89: finish('thermoDone') }), 2, 81, 'rightHand', 'rightHeld', 'rightForearm')

/** How high the column stands, by frame: it rises, sinks back a little, and rests. */
const heights = [[0, 0], [6, 32], [18, 81.2], [32, 101.4], [41, 94.6], [46, 94.6]] as const
const height = (frame: number): number => {
  const next = Math.max(1, heights.findIndex(([at]) => at >= frame))
  const [from, low] = heights[next - 1]!, [to, high] = heights[next]!
  return low + (high - low) * (frame - from) / (to - from)
}
const shows: Mask = Object.fromEntries(Array.from({ length: 47 }, (_, frame) => {
  const top = 81.6 - height(frame)
  return [frame, [encode([[-20, top], [20, top], [20, 90], [-20, 90]]), 0, 0] as const]
}))
export const fdfgg = clip(47, {
  scale: ['Bitmap2', -2.4, -50.5],
  column: [fill('#E8344A', encode([[-5, -66], [3.5, -66], [3.5, 81.6], [-5, 81.6]])), 0, 0, { mask: shows }],
  thermometer: ['_144', -19.8, -85.3, 0.842],
})
