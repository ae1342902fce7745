/** The torch that lies in the room. */
import { clip, fill, unseen } from '../../library/form'
import { box, oval } from '../../library/paths'
import { rest } from '../actions'

export const Symbol30 = clip(2, {
  torch: ['dfgvfhfjm', -0.9, -0.8, { scale: 1.719, rotation: 6.8, on: 1 }],
  shadow: [fill('rgba(0,0,0,0.2)', oval(104, 16)), 0, 16, { on: 1 }],
}, { 0: rest })

/** A second one hops into place, outside the stage. */
export const torchanistep3 = clip(46, {
  area: [unseen(box(110, 60), 0.004)],
  torch: ['torch1', 0, -2.9, { alpha: 0 }, {
    5: { alpha: 1, scale: [1.11, 0.8], y: 7.6 },
    9: { scale: [0.89, 1.23], y: -34.5 },
    12: { scale: [1.03, 0.89], y: 3.1 },
    16: { scale: 1, y: -2.9 },
  }],
}, { 0: rest })
