/** Whoever leaps, lands; and whoever falls. */
import { burst, line, mix, overtones, ring, shape, tone } from '../synth'
import { whoosh } from './signs'

/** Something soft and heavy lands. Its overtones are for the small speakers of phones. */
const thud = (pitch: number, length: number) => {
  const body = ring(length, line([0, pitch * 1.8], [length * 0.3, pitch]), ...overtones(0.7, 1, 0.8, 0.6, 0, 0.3))
  return mix([0, body], [0, burst(0.05, 700, pitch), 0.8])
}

/** A spring: its pitch wobbles while it dies away. */
const boing = (from: number, to: number, length: number) => {
  const path = line([0, from], [length, to])
  const wobble = (t: number) => path(t) * (1 + 0.12 * Math.sin(2 * Math.PI * 17 * t))
  return ring(length, wobble, [1, 1], [2, 0.9, length * 2], [3, 0.6, length], [4, 0.3, length])
}

export const leaps = {
  catJumpSound: () => mix([0, boing(330, 700, 0.42)], [0.42, thud(180, 0.1), 0.3]),
  /** Four paws on the floor. */
  dogJumpSound: () =>
    mix([0, whoosh(0.16, 300, 900, 500, 12), 0.5], [0.1, thud(105, 0.3)], [0.18, thud(120, 0.2), 0.4]),
  /** Up and down again on the spot. */
  jumpSound: () =>
    mix([0, boing(240, 520, 0.4), 0.6], [0.04, whoosh(0.4, 300, 900, 400, 13), 0.4], [0.48, thud(115, 0.25)]),
  fallSound: () => {
    const whistle = shape(tone(0.25, line([0, 1300], [0.25, 480])), line([0, 0], [0.02, 0.35], [0.22, 0.4], [0.25, 0]))
    return mix([0, whistle], [0.25, thud(120, 0.25)], [0.3, boing(240, 180, 0.25), 0.3])
  },
}
