/** Bruno is washed: puffs of foam grow on his fur, dirt runs out of them, and when they have slid off he shines. */
import { clip, fill, hold, still, type Figure } from '../../library/form'
import { encode, oval, ovals } from '../../library/paths'
import { stop } from '../../library/sheets'

const puffs = [
  [22, -62], [2, -57], [42, -57], [-14, -42], [58, -36], [-16, -18], [-30, 4], [-41, 20], [-33, 38], [-12, 24],
  [4, 16], [24, 26], [12, 42], [-47, -10], [-8, 46], [28, 46],
] as const
const shines = [[14, -44], [-28, 16], [24, 34], [-52, -30]] as const

/** He shines when it is played from frame 1. */
export const dogfoam = clip(25, {
  ...Object.fromEntries(shines.map(([x, y], i) => [`shine${i}`, ['starglow', x, y, { scale: 0, on: '1-24' }, {
    [1 + 3 * i]: hold, [7 + 3 * i]: { scale: 0.9, rotation: 60 }, [14 + 3 * i]: { scale: 0, rotation: 130 },
  }]])) as Figure,
  ...Object.fromEntries(puffs.map(([x, y], i) => [`puff${i}`, ['dogpuff', x, y, { scale: 0.9 + i % 3 / 8, skew: [0, 180 * (i % 2)] }]])) as Figure,
}, { 0: stop })

/** Not there yet; then growing; and, when it is played on, sliding down. */
export const dogpuff = clip(31, {
  foam: ['dogsuds', 0, 0, { scale: 0.2, on: '1-29' }, { 1: hold, 4: { scale: 1.2 }, 6: { scale: 1 }, 8: hold, 29: { y: 44, scale: [0.7, 1.1], alpha: 0, ease: -0.7 } }],
  dirt: ['dogdirt', -3, 4, { on: '3-6' }],
  moreDirt: ['dogdirt', 4, 6, { on: '7-29' }],
}, { 0: stop, 6: stop, 30: stop })

const cloud = ovals([0, 0, 15, 13], [-7.5, 2.5, 11, 10], [7.5, 2, 12, 10.5], [-3.5, -4.5, 10, 9], [4.5, -4, 9, 8])
export const dogsuds = still({
  gloss: [fill('#FFFFFF', ovals([-4, -5, 3.4, 2.4], [4.5, -4.5, 2.6, 2], [-8.5, 1, 2.6, 2]))],
  bubble: [{ path: oval(4.4, 4.4), stroke: '#8CCBEE', width: 0.7 }, 7, 3.5],
  otherBubble: [{ path: oval(3.2, 3.2), stroke: '#8CCBEE', width: 0.6 }, -3, 3],
  foam: [fill({ linear: [0, -9, 0, 8], stops: { 0: '#FFFFFF', 0.55: '#F4FBFF', 1: '#C4E5F7' } }, cloud)],
  edge: [fill('rgba(78,150,196,0.35)', cloud), 0, 1.2],
})

/** A muddy drop runs down. */
const drop = encode([[0, -4.5], [2.6, -0.5, 2.4, 1.6], [2, 3.8, 0, 3.8], [-2, 3.8, -2.4, 1.6], [-2.6, -0.5, 0, -4.5]])
export const dogdirt = clip(22, {
  drop: [fill('#A98155', drop), 0, 0, { scale: 0.4 }, { 4: { scale: 1.1, y: 3 }, 18: { y: 30 }, 21: { y: 36, alpha: 0 } }],
  trail: [fill('rgba(169,129,85,0.4)', encode([[-1.1, 0], [1.1, 0], [0.6, 10], [-0.6, 10]])), 0, 2, { scale: [1, 0] }, { 4: hold, 16: { scaleY: 2.4 }, 21: { alpha: 0 } }],
}, { 21: stop })
