/** Hands, hearts and mouths. */
import { type Speaker, say } from '../speech'
import {
  carry,
  filter,
  full,
  line,
  mix,
  mixLoop,
  noise,
  type Placed,
  random,
  room,
  type Sound,
  shape,
  strike,
  tone,
  warm,
} from '../synth'
import { pop, whoosh } from './signs'
import { bubble, bubbles } from './water'

/** Two hands meet: a few tiny bursts, since the fingers do not meet at once. Small hands sound higher. */
const clap = (pitch: number, seed: number): Sound => {
  const burst = (length: number, finger: number) =>
    shape(filter(noise(length, seed * 10 + finger), 'bandpass', pitch, 1.1), strike(0.001, length))
  return mix([0, burst(0.02, 1), 0.6], [0.008, burst(0.03, 2), 0.8], [0.017, burst(0.13, 3)])
}

/** A bite: the crumbs break one after the other. */
const munch = (seed: number): Sound => {
  const next = random(seed)
  const crumbs = Array.from({ length: 26 }, (_, i): Placed => {
    const crumb = filter(noise(0.02, seed * 100 + i), 'bandpass', 900 + 1800 * next(), 1.5)
    return [0.16 * next() ** 1.5, shape(crumb, strike(0.001, 0.02)), 0.3 + 0.7 * next()]
  })
  return full(mix(...crumbs, [0, shape(tone(0.1, 210, [1, 1], [2, 0.5]), strike(0.01, 0.12)), 0.35]))
}

/** One of the two beats of a heart, muffled, but with overtones that the speaker of a phone can play. */
const thump = (pitch: number): Sound => {
  const skin = tone(0.22, line([0, pitch * 1.4], [0.09, pitch]), [1, 0.6], [2, 1], [3, 1], [4, 0.7])
  return filter(warm(shape(skin, strike(0.012, 0.24)), 1.5), 'lowpass', 900)
}

/** Something soft that rubs once over something else. */
const rub = (length: number, pitch: number, seed: number): Sound =>
  shape(whoosh(length, pitch * 0.8, pitch, pitch * 0.8, seed, 0.7), t => 0.75 + 0.25 * Math.sin(2 * Math.PI * 90 * t))

export const bodies: Record<string, () => Sound> = {
  clapSound: () =>
    room(mix(...[0, 0.27, 0.55, 0.81, 1.08].map((at, i): Placed => [at, clap(1900 + 90 * i, i + 1)])), 0.15, 0.2),
  hifiSound: () => room(mix([0, clap(1300, 7)], [0.01, shape(tone(0.1, 240), strike(0.002, 0.1)), 0.3]), 0.25, 0.25),
  chutkiSound: () => {
    const slide = shape(filter(noise(0.012, 8), 'bandpass', 900, 2), strike(0.001, 0.015))
    const snap = shape(filter(noise(0.05, 9), 'bandpass', 2100, 3), strike(0.001, 0.05))
    return room(mix([0, slide, 0.5], [0.022, snap, 2]), 0.15, 0.15)
  },
  heartbeatSound: () => mix([0, thump(95)], [0.26, thump(120), 0.75], [0.8, thump(95)], [1.06, thump(120), 0.75]),
  kissSound: () => {
    const lips = filter(noise(0.13, 3), 'bandpass', line([0, 1100], [0.13, 2900]), 9)
    const mwah = say('[m w aa]', { pitch: 360, melody: 0, throat: 1.2, pace: 1.1, breath: 0.8 })
    return mix([0, full(shape(lips, line([0, 0], [0.13, 1]))), 0.5], [0.13, pop(1500, 0.06)], [0.17, full(mwah), 0.4])
  },
  eatSound: () => mixLoop(1.8, ...[0, 0.45, 0.9, 1.35].map((at, i): Placed => [at, munch(i + 1), i === 3 ? 0.75 : 1])),
  syrupDrinkSound: () => {
    const swallow = tone(0.14, line([0, 420], [0.06, 190], [0.14, 230]), [1, 1], [2, 0.3])
    return mix([0, shape(swallow, strike(0.01, 0.2))], [0.12, bubble(330, 0.22)], [0.2, bubble(520, 0.12), 0.4])
  },
  gargleSound: () => {
    const throat: Speaker = { pitch: 330, melody: 0, throat: 1.3, pace: 0.42, breath: 0.5, croak: [0.95, 17] }
    const voice = say('[aa aa aa aa]', throat, { tune: line([0, 0], [0.5, 4], [1, -1]) })
    const swell = line([0, 0], [0.1, 1], [1.7, 1], [2, 0])
    return mix([0, full(carry(voice, swell)), 0.7], ...bubbles(70, 1.8, 350, 1100, 0.5, 4))
  },
  wipeSound: () => rub(0.18, 1700, 5),
  brushSound: () => rub(0.17, 3600, 6),
}
