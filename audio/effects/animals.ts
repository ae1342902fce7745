/** The patients: a cat, a dog and a parrot. */
import { play } from '../instruments'
import { read } from '../music'
import { type Speaker, say } from '../speech'
import { carry, curve, filter, full, line, mix, mixLoop, noise, type Placed, shape, tone } from '../synth'
import { syllables } from '../voices'
import { hertz, whoosh } from './signs'
import { bubble } from './water'

const cat: Speaker = { pitch: 560, melody: 0, throat: 1.35, pace: 0.6, breath: 0.35 }

/** Whistling through the beak: a pure tone with a little air. */
const whistle = (length: number, pitch: (seconds: number) => number, seed: number) => {
  const edge = Math.min(0.03, length / 3)
  const level = line([0, 0], [edge, 1], [length - edge, 0.85], [length, 0])
  const air = filter(noise(length, seed), 'bandpass', pitch, 12)
  return mix([0, shape(tone(length, pitch, [1, 1], [2, 0.06]), level)], [0, shape(air, level), 0.25])
}

const song = `
  g5 - e5 g5 c6 - a5 -  | g5 e5 g5 - e5 - . . | a5 - f5 a5 d6 - b5 -  | c6 b5 a5 b5 c6 - . .`

export const animals = {
  catMeowSound: () => {
    const meow = say('[m iy aw]', cat, { pace: 0.42, tune: curve([0, -4], [0.4, 4], [0.6, 3], [1, -7]) })
    return carry(filter(meow, 'lowpass', 8000), curve([0, 0.15], [0.15, 0.35], [0.45, 1], [0.8, 0.7], [1.2, 0]))
  },
  catAngrySound: () => {
    const growl = say('[r ao ao r]', cat, {
      pitch: 230,
      pace: 0.5,
      croak: [0.7, 38],
      tune: curve([0, -2], [0.5, 3], [1, -2]),
    })
    return mix([0, full(growl)], [0.75, whoosh(0.45, 2600, 3600, 3000, 1), 0.3])
  },
  catLaughSound: () => {
    const chuckle = (count: number, start: number, top: number) =>
      Array.from({ length: count }, (_, i): [number, number, number] => [start + i * 0.19, top - 0.9 * i, 1 - 0.06 * i])
    const manner = { pace: 1.3, tune: curve([0, 2], [1, -3]) }
    return mix(
      [0, full(say('[m iy]', cat, { pace: 1, tune: curve([0, -2], [1, 3]) })), 0.8],
      [0.25, syllables('[hh ae]', cat, manner, ...chuckle(6, 0, 4), ...chuckle(7, 1.45, 5))],
    )
  },
  lickSound: () => {
    const lick = (seed: number) =>
      mix([0, whoosh(0.2, 900, 1900, 1300, seed, 1.2), 0.7], [0.15, bubble(1100, 0.06), 0.3])
    return mix([0, lick(2)], [0.45, lick(3)])
  },
  barkSound: () => play('dog', read('c4', 0.3))[0]!,
  charlieSong: () => {
    const notes = read(song, 2).map(({ name, start, seconds }, i): Placed => {
      const pitch = hertz(name) * 2
      const glide = line([0, 0.88], [0.05, 1])
      const trill = (t: number) => pitch * glide(t) * (1 + 0.012 * Math.sin(2 * Math.PI * 6 * t) * Math.min(1, t * 4))
      return [start, whistle(seconds * 0.92, trill, i + 1)]
    })
    return mixLoop(8, ...notes)
  },
  charliePositiveSound: () => {
    const [tweet, higher] = play('bird', read('g3 c5', 1))
    const [chirps] = play('finch', read('g4', 0.6))
    return mix([0, tweet!], [0.5, chirps!, 0.8], [1.05, higher!], [1.4, chirps!, 0.6])
  },
}
