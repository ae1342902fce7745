/** Things that hop up from nowhere and come to rest on a table. */
import type { Keys } from '../../library/form'

export const hidden = (scale: number) => ({ scale, alpha: 0 })

/** A hop, and the shadow that stays on the table meanwhile. */
export const hop: Keys = {
  4: { x: -2, y: -1, scale: [0.74, 1], skew: [10.4, 0], alpha: 1 },
  8: { x: -1.1, y: -13.3, scale: 1.1, skew: [0, 0] },
  11: { x: -0.9, y: -0.7, scale: 0.87 },
  15: { x: -1.1, y: -0.8, scale: 1 },
}
export const hopShadow = (high = 1, landing = 1): Keys => ({
  4: { x: -0.5, y: 1, scale: [0.7, 1], skew: [12.7, 0], alpha: 1 },
  8: { x: 1.1, y: 0.9, scale: 1, skew: [0, 0], alpha: high },
  11: { x: 0.9, y: 0.8, scale: 0.87, alpha: landing },
  15: { x: 1.1, y: 0.9, scale: 1, alpha: 1 },
})
/** A thing that stands upright is squashed before it jumps, and when it lands. */
export const spring: Keys = {
  4: { scale: [1.17, 0.77], x: -0.7, y: 10.5, alpha: 1 },
  8: { scale: [1, 1.08], y: -14.1 },
  10: { scale: [1.06, 0.99], y: -3.3 },
  11: { scale: [1.09, 0.94], y: 2.2 },
  14: { scale: 1, y: -0.6 },
}
