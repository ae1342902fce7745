/** Bruno is washed: puffs of foam grow on his fur, dirt runs out of them, and when they have slid off he shines. */
import { clip, fill, hold, still, type Figure } from '../../library/form'
import { encode, ovals } from '../../library/paths'
import { stop } from '../actions'

const puffs = [
  [22, -62], [2, -57], [42, -57], [-14, -42], [58, -36], [-16, -18], [-30, 4], [-41, 20], [-33, 38], [-12, 24],
  [4, 16], [24, 26], [12, 42], [-47, -10], [-8, 46], [28, 46],
] as const
const shines = [[14, -44], [-28, 16], [24, 34], [-52, -30]] as const

/** Played from frame 1 on, he shines as soon as the foam has slid off. */
export const dogfoam = clip(41, {
  ...Object.fromEntries(shines.map(([x, y], i) => [`shine${i}`, ['starglow', x, y, { scale: 0, on: '17-40' }, {
    [17 + 3 * i]: hold, [23 + 3 * i]: { scale: 0.9, rotation: 60 }, [30 + 3 * i]: { scale: 0, rotation: 130 },
  }]])) as Figure,
  ...Object.fromEntries(puffs.map(([x, y], i) => [`puff${i}`, ['dogpuff', x, y, { scale: 0.9 + i % 3 / 8, skew: [0, 180 * (i % 2)] }]])) as Figure,
}, { 0: stop })

/** Not there yet; then growing; and, when it is played on, sliding down. */
export const dogpuff = clip(31, {
  foam: ['dogsuds', 0, 0, { scale: 0.2, on: '1-29' }, { 1: hold, 4: { scale: 1.2 }, 6: { scale: 1 }, 8: hold, 26: { y: 34, scale: [0.5, 0.75], ease: -0.7 }, 29: { y: 44, scale: 0 } }],
  dirt: ['dogdirt', -3, 4, { on: '3-6' }],
  moreDirt: ['dogdirt', 4, 6, { on: '7-29' }],
}, { 0: stop, 6: stop, 30: stop })

/** Bubbles, large and small; each has a shade below and a light above. */
const bubbles = [[0, 0, 15], [-8, 2, 11], [8, 2, 12], [-4, -5, 10], [5, -5, 9], [-2, 6, 8], [12, -2, 6], [-13, -1, 6]] as const
export const dogsuds = still({
  gloss: [fill('#FFFFFF', ovals(...bubbles.map(([x, y, size]) => [x - size / 5, y - size / 4, size / 3, size / 4] as const)))],
  rims: [{ path: ovals(...bubbles.map(([x, y, size]) => [x, y, size - 1.4, size - 1.4] as const)), stroke: 'rgba(150,205,236,0.55)', width: 0.6 }],
  foam: [fill({ linear: [0, -9, 0, 10], stops: { 0: '#FFFFFF', 0.5: '#F6FCFF', 1: '#D3ECFA' } }, ovals(...bubbles.map(([x, y, size]) => [x, y, size, size] as const)))],
})

/** A muddy drop runs down. */
const drop = encode([[0, -4.5], [2.6, -0.5, 2.4, 1.6], [2, 3.8, 0, 3.8], [-2, 3.8, -2.4, 1.6], [-2.6, -0.5, 0, -4.5]])
export const dogdirt = clip(22, {
  drop: [fill('#A98155', drop), 0, 0, { scale: 0.4 }, { 4: { scale: 1.1, y: 3 }, 18: { y: 30 }, 21: { y: 36, alpha: 0 } }],
  trail: [fill('rgba(169,129,85,0.4)', encode([[-1.1, 0], [1.1, 0], [0.6, 10], [-0.6, 10]])), 0, 2, { scale: [1, 0] }, { 4: hold, 16: { scaleY: 2.4 }, 21: { alpha: 0 } }],
}, { 21: stop })
