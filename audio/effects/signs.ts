/** The small signs of the game itself: clicks, pops, puffs and sparkles. They are tuned to its music. */
import { key } from '../instruments'
import {
  burst,
  filter,
  full,
  line,
  mix,
  noise,
  overtones,
  type Placed,
  ring,
  room,
  shape,
  strike,
  tone,
} from '../synth'

export const hertz = (note: string) => 440 * 2 ** ((key(note) - 69) / 12)

/** A cork, a bubble, a lid: a short tone that leaps up to its pitch, and is loudest there. */
export const pop = (pitch: number, length: number) =>
  shape(tone(length, line([0, pitch * 0.5], [0.02, pitch])), strike(0.008, length * 1.2))

/** Air on its way from one pitch over another to a third. */
export const whoosh = (length: number, from: number, over: number, to: number, seed: number, sharpness = 0.9) => {
  const path = line([0, from], [length * 0.45, over], [length, to])
  const air = filter(filter(noise(length, seed), 'bandpass', path, sharpness), 'lowpass', 7000)
  return full(shape(air, t => Math.sin(Math.PI * (t / length) ** 0.7) ** 2))
}

const bell = (note: string, fall: number) => ring(fall, hertz(note), [1, 1], [2.76, 0.25, 0.25], [5.4, 0.08, 0.1])

/** Little bells, one after the other. */
const bells = (notes: string, step: number, fall: number) =>
  room(mix(...notes.split(' ').map((note, i): Placed => [i * step, bell(note, fall), 0.5 + 0.05 * i])), 0.15, 0.2)

export const signs = {
  clickSound: () => mix([0, ring(0.08, line([0, 1100], [0.03, 800]))], [0, burst(0.02, 2500, 1), 0.4]),
  dropSound: () =>
    mix([0, ring(0.25, line([0, 420], [0.08, 230]), [1, 0.7], [2, 1], [3, 0.6])], [0, burst(0.06, 900, 2), 0.5]),
  popAppearSound: () => mix([0, pop(hertz('g5'), 0.18)], [0.1, pop(hertz('c6'), 0.24), 0.8]),
  iconsAppearSound: () =>
    mix(...['c5', 'e5', 'g5', 'c6', 'e6'].map((note, i): Placed => [i * 0.12, pop(hertz(note), 0.18)])),
  smokeSound: () => {
    const air = filter(noise(0.45, 3), 'lowpass', line([0, 3500], [0.4, 400]))
    return mix([0, full(shape(air, strike(0.02, 0.5)))], [0, ring(0.15, line([0, 240], [0.1, 130])), 0.5])
  },
  swishSound: () => whoosh(0.4, 700, 3200, 1200, 4),
  disappearSound: () => whoosh(0.48, 1600, 900, 300, 5),
  appearSparkleSound: () => bells('c6 e6 g6 a6 c7 e7 g7', 0.06, 0.35),
  sparkleSound: () => bells('g6 c7 e7 c7', 0.09, 0.45),
  wrongSound1: () => {
    const buzz = tone(0.37, line([0, 208], [0.37, 175]), ...overtones(0.5, 0.9, 1, 0.8, 0.5, 0.3, 0.2, 0.1))
    return shape(buzz, line([0, 0], [0.03, 1], [0.25, 0.8], [0.37, 0]))
  },
  tempSound: () => {
    const rise = tone(0.9, line([0, hertz('c5')], [0.9, hertz('c6')]), [1, 1], [2, 0.15])
    const beep = tone(0.3, hertz('g6'), [1, 1], [2, 0.1])
    return mix(
      [0, shape(rise, line([0, 0], [0.05, 0.5], [0.85, 0.7], [0.9, 0]))],
      [0.92, shape(beep, line([0, 0], [0.01, 0.6], [0.22, 0.5], [0.3, 0]))],
    )
  },
}
