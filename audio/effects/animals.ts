/** The patients: a cat, a dog and a parrot. */
import { read } from '../music'
import { type Speaker, say } from '../speech'
import { carry, filter, full, line, mix, mixLoop, noise, type Placed, type Sound, shape, strike, tone } from '../synth'
import { syllables } from '../voices'
import { hertz, whoosh } from './signs'
import { bubble } from './water'

const cat: Speaker = { pitch: 560, melody: 0, throat: 1.35, pace: 0.6, breath: 0.35 }
const dog: Speaker = { pitch: 330, melody: 0, throat: 0.95, pace: 1.1, breath: 0.6, croak: [0.5, 75] }

/** Whistling through the beak: a pure tone with a little air. */
const whistle = (length: number, pitch: (seconds: number) => number, seed: number): Sound => {
  const edge = Math.min(0.03, length / 3)
  const level = line([0, 0], [edge, 1], [length - edge, 0.85], [length, 0])
  const air = filter(noise(length, seed), 'bandpass', pitch, 12)
  return mix([0, shape(tone(length, pitch, [1, 1], [2, 0.06]), level)], [0, shape(air, level), 0.25])
}

/** From one pitch over another to a third. */
const chirp = (length: number, from: number, over: number, to: number): Sound =>
  whistle(length, line([0, from], [length * 0.5, over], [length, to]), over)

const song = `
  g5 - e5 g5 c6 - a5 -  | g5 e5 g5 - e5 - . . | a5 - f5 a5 d6 - b5 -  | c6 b5 a5 b5 c6 - . .`

export const animals: Record<string, () => Sound> = {
  catMeowSound: () => {
    const meow = say('[m iy aw]', cat, { pace: 0.42, tune: line([0, -3], [0.35, 3], [0.6, 2], [1, -6]) })
    return carry(filter(meow, 'lowpass', 8000), line([0, 0.1], [0.15, 0.35], [0.4, 1], [0.8, 0.7], [1.2, 0]))
  },
  catAngrySound: () => {
    const growl = say('[r ao ao r]', cat, {
      pitch: 230,
      pace: 0.5,
      croak: [0.7, 38],
      tune: line([0, -2], [0.5, 3], [1, -2]),
    })
    return mix([0, full(growl)], [0.75, whoosh(0.45, 2600, 3600, 3000, 1), 0.3])
  },
  catLaughSound: () => {
    const chuckle = (count: number, start: number, top: number) =>
      Array.from({ length: count }, (_, i): [number, number, number] => [start + i * 0.19, top - 0.9 * i, 1 - 0.06 * i])
    const manner = { pace: 1.3, tune: line([0, 2], [1, -3]) }
    return mix(
      [0, full(say('[m iy]', cat, { pace: 1, tune: line([0, -2], [1, 3]) })), 0.8],
      [0.25, syllables('[hh ae]', cat, manner, ...chuckle(6, 0, 4), ...chuckle(7, 1.45, 5))],
    )
  },
  lickSound: () => {
    const lick = (seed: number) =>
      mix([0, whoosh(0.2, 900, 1900, 1300, seed, 1.2), 0.7], [0.15, bubble(1100, 0.06), 0.3])
    return mix([0, lick(2)], [0.45, lick(3)])
  },
  barkSound: () => {
    const arf = say('[aa r f]', dog, { tune: line([0, -3], [0.35, 6], [1, -8]) })
    return shape(carry(arf, strike(0.015, 0.6)), line([0.15, 1], [0.28, 0]))
  },
  charlieSong: () => {
    const notes = read(song, 2).map(({ name, start, seconds }, i): Placed => {
      const pitch = hertz(name) * 2
      const glide = line([0, 0.88], [0.05, 1])
      const trill = (t: number) => pitch * glide(t) * (1 + 0.012 * Math.sin(2 * Math.PI * 6 * t) * Math.min(1, t * 4))
      return [start, whistle(seconds * 0.92, trill, i + 1)]
    })
    return mixLoop(8, ...notes)
  },
  charliePositiveSound: () =>
    mix(
      [0, chirp(0.12, 1500, 2300, 2000)],
      [0.17, chirp(0.12, 1700, 2600, 2200)],
      [0.36, chirp(0.3, 1600, 2900, 1800)],
      [0.78, chirp(0.1, 1900, 2500, 2300)],
      [0.92, chirp(0.1, 1900, 2550, 2300)],
      [1.06, chirp(0.1, 2000, 2700, 2400)],
      [1.25, chirp(0.45, 1700, 3000, 2100)],
    ),
}
