/** Hands, hearts and mouths. */
import { burst, filter, full, line, mix, mixLoop, overtones, random, ring, room, several, shape } from '../synth'
import { take } from '../takes'
import { pop, whoosh } from './signs'
import { bubble, bubbles } from './water'

/** Two hands meet: a few tiny bursts, since the fingers do not meet at once. Small hands sound higher. */
const clap = (pitch: number, seed: number) => {
  const fingers = (length: number, finger: number) => burst(length, pitch, seed * 10 + finger, 1.1)
  return mix([0, fingers(0.02, 1), 0.6], [0.008, fingers(0.03, 2), 0.8], [0.017, fingers(0.13, 3)])
}

/** A bite: the crumbs break one after the other. */
const munch = (seed: number) => {
  const next = random(seed)
  const crumbs = several(26, i => {
    const crumb = burst(0.02, 900 + 1800 * next(), seed * 100 + i, 1.5)
    return [0.16 * next() ** 1.5, crumb, 0.3 + 0.7 * next()]
  })
  return full(mix(...crumbs, [0, ring(0.1, 210, [1, 1], [2, 0.5]), 0.35]))
}

/** One of the two beats of a heart: a soft knock, whose overtones let the speaker of a phone play it too. */
const thump = (pitch: number) => {
  const skin = ring(0.16, line([0, pitch * 1.5], [0.06, pitch]), ...overtones(0.4, 0.8, 1, 1.1, 1.1, 1, 0.7))
  return filter(skin, 'lowpass', line([0, 1400], [0.12, 250]))
}

/** Something soft that rubs once over something else. */
const rub = (length: number, pitch: number, seed: number) =>
  shape(whoosh(length, pitch * 0.8, pitch, pitch * 0.8, seed, 0.7), t => 0.75 + 0.25 * Math.sin(2 * Math.PI * 90 * t))

export const bodies = {
  clapSound: () => room(mix(...several(5, i => [0.27 * i, clap(1900 + 90 * i, i + 1)])), 0.15, 0.2),
  hifiSound: () => room(mix([0, clap(1300, 7)], [0.01, ring(0.1, 240, [1, 1], [2, 0.8]), 0.3]), 0.25, 0.25),
  chutkiSound: () => room(mix([0, burst(0.012, 900, 8, 2), 0.5], [0.022, burst(0.05, 2100, 9, 3), 2]), 0.15, 0.15),
  heartbeatSound: () => mix([0, thump(110)], [0.26, thump(138), 0.75], [0.8, thump(110)], [1.06, thump(138), 0.75]),
  kissSound: () => {
    const lips = burst(0.13, line([0, 1100], [0.13, 2900]), 3, 9, 0.13)
    return mix([0, full(lips), 0.5], [0.13, pop(1300, 0.06)])
  },
  eatSound: () => mixLoop(1.8, ...several(4, i => [0.45 * i, munch(i + 1), i === 3 ? 0.75 : 1])),
  syrupDrinkSound: () => {
    const swallow = ring(0.14, line([0, 460], [0.06, 230], [0.14, 290]), [1, 0.7], [2, 1], [3, 0.7], [4, 0.4])
    return mix([0, swallow], [0.12, bubble(480, 0.2)], [0.2, bubble(700, 0.12), 0.5])
  },
  gargleSound: () => mix([0, take('gargleSound'), 0.7], ...bubbles(70, 1.9, 350, 1100, 0.5, 4)),
  wipeSound: () => rub(0.18, 1700, 5),
  brushSound: () => rub(0.17, 3600, 6),
}
