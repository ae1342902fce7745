/** The burst of stars over a tool that has just been found. */
import { clip, fill, hold, still, type Keys } from '../../library/form'
import { alike } from '../../library/figures'
import { encode } from '../../library/paths'
import { rest, stop } from '../actions'

export const staranimation = clip(13, {
  ...alike({ on: '3-11', frame: '0+', loop: false }, {
    late1: ['star3', -9, 4.1, { scale: 0.439, rotation: 177.2 }],
    late2: ['star3', -6.3, 4.8, { scale: 0.545, rotation: 83.2 }],
    late3: ['star1', -5.8, 0.8, { scale: 0.439, skew: [94, -86] }],
    late4: ['star1', -10.6, 1.1, { scale: 0.545, skew: [0, 180] }],
  }),
  ...alike({ on: '1-11', frame: '0+', loop: false }, {
    early1: ['star5', -7.6, 0.2, { scale: 0.341, rotation: -55.5 }],
    early2: ['star4', -9.1, 3.3, { scale: 0.341, skew: [-55.5, 124.5] }],
    early3: ['star5', -5.6, 2.5, { scale: 0.341, rotation: 27.7 }],
    early4: ['star4', -8.8, 1.4, { scale: 0.341, skew: [27.7, -152.3] }],
    early5: ['star5', -6, -0.6, { scale: 0.545, skew: [83.2, -96.8] }],
    early6: ['star4', -6.3, 4.8, { scale: 0.545, rotation: 83.2 }],
    early7: ['star5', -10.6, 1.1, { scale: 0.545, skew: [0, 180] }],
    early8: ['star4', -5.3, 1.9, 0.545],
  }),
  light: ['dsdbb26', -5.1, 1.7, { on: '0-10' }, { 4: { scale: 1.85 }, 10: { scale: 3.54, alpha: 0 } }],
}, { 0: rest, 12: stop })

/** A star leaves the middle in an arc, turns once, and glides away. */
const flight = (frames: number, x: number, y: number, keys: Keys) => clip(frames, { star: ['star2', x, y, 1, { 1: hold, ...keys }] })
export const star5 = flight(30, -2, 0.9, {
  18: { path: [-2, 0.9, 181, -107, 163, -68.2], rotation: -360 },
  29: { path: [163, -68.2, 150, -40, 190, -36, 240, -31, 264, -109], rotation: -720, alpha: 0 },
})
export const star4 = flight(30, -0.7, -0.6, {
  18: { path: [-0.7, -0.6, 163, 132, 198.3, 13.2], rotation: 360 },
  29: { path: [198.3, 13.2, 210, -26, 228, -58, 246, -90, 259, -109], rotation: 720, alpha: 0 },
})
export const star3 = flight(22, -1.3, -0.8, {
  13: { path: [-1.3, -0.8, 57, -61, 97.5, -26.6], rotation: 360 },
  21: { path: [97.5, -26.6, 140, 10, 32.3, -111.2], rotation: 720, alpha: 0 },
})
export const star1 = flight(22, -2, 0.9, {
  13: { path: [-2, 0.9, 68, -65, 116.6, -92.2], rotation: 360 },
  21: { path: [116.6, -92.2, 170, -122, 125.6, 46.4], alpha: 0 },
})

/** Five points around the middle. */
const points = (radius: number): string => encode([...Array(10).keys()].map(i => {
  const angle = i * Math.PI / 5, reach = i % 2 ? radius * 0.52 : radius
  return [reach * Math.sin(angle), 1.2 - reach * Math.cos(angle)] as const
}))
export const star2 = still({ star: [fill('#FFFFFF', points(10))], rim: [fill('#B4C2D0', points(13))] })
