/** The hand that taps where the player may go on. */
import { clip, hold, home } from '../../library/form'
import { untouched } from '../actions'

/** It is large, for small children on small screens, and grows away from the place that it taps, where the rings are. */
const SIZE = 1.5, RINGS = [38.1, -7.6] as const
const away = (x: number, y: number) => [RINGS[0] + SIZE * (x - RINGS[0]), RINGS[1] + SIZE * (y - RINGS[1])] as const
const bent = { x: away(20.9, 0)[0], y: away(0, 5.4)[1] }

export const handCursor11_1 = clip(20, {
  hand: ['mc_hand_1', ...away(7, 2.7), { scale: SIZE * 0.63, rotation: 134.7, reg: [20.1, -4.5] }, {
    1: hold,
    7: { rotation: 130.2, reg: [20, -4.5] },
    13: home,
  }],
  finger: ['mc_finger', ...away(20, 6.4), { scale: SIZE * 0.63, rotation: 134.7, reg: [18.9, 10.6] }, {
    1: hold,
    7: { ...bent, rotation: 114.5, reg: [18.9, 10.5] },
    13: home,
  }],
  smallRing: ['mc_wave_2_handcursor', 38, -7.6, { scale: SIZE * 0.323, rotation: 134.7, reg: [-0.1, 1.4], on: '9-15' }, {
    9: hold,
    16: { y: -7.7, scale: SIZE * 0.58, reg: [-0.1, 0.8], alpha: 0 },
  }],
  goneRing: ['mc_wave_handcursor', 38, -7.7, { scale: SIZE * 0.581, rotation: 134.7, reg: [-0.1, 0.8], alpha: 0, on: '16-' }],
  largeRing: ['mc_wave_handcursor', 38.1, -7.6, { scale: SIZE * 0.504, rotation: 134.7, reg: [-0.1, 0.9], on: '7-' }, {
    7: hold,
    14: { scale: SIZE * 0.91, reg: [-0.1, 0.5], alpha: 0 },
  }],
}, { 0: untouched })
