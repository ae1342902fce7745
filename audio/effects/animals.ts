/** The patients, as far as they have no voice: a cat's tongue, a dog, and a parrot who whistles. */
import { play } from '../instruments'
import { read } from '../music'
import { filter, line, mix, mixLoop, noise, type Placed, shape, tone } from '../synth'
import { hertz, whoosh } from './signs'
import { bubble } from './water'

/** Whistling through the beak: a pure tone with a little air. */
const whistle = (length: number, pitch: (seconds: number) => number, seed: number) => {
  const edge = Math.min(0.03, length / 3)
  const level = line([0, 0], [edge, 1], [length - edge, 0.85], [length, 0])
  const air = filter(noise(length, seed), 'bandpass', pitch, 12)
  return mix([0, shape(tone(length, pitch, [1, 1], [2, 0.06]), level)], [0, shape(air, level), 0.25])
}

/** He opens his beak three times in each phrase. */
const PHRASE = 2.375
const song = `
  e5 g5 . . c6 - . . . a5 g5 . | f5 a5 . . d6 - . . . b5 g5 . | g5 b5 . . c6 - . . . g5 c6 .`

export const animals = {
  lickSound: () => {
    const lick = (seed: number) =>
      mix([0, whoosh(0.2, 900, 1900, 1300, seed, 1.2), 0.7], [0.15, bubble(1100, 0.06), 0.3])
    return mix([0, lick(2)], [0.45, lick(3)])
  },
  barkSound: () => play('dog', read('c4', 0.3))[0]!,
  charlieSong: () => {
    const notes = read(song, PHRASE).map(({ name, start, seconds }, i): Placed => {
      const pitch = hertz(name) * 2
      const glide = line([0, 0.88], [0.05, 1])
      const trill = (t: number) => pitch * glide(t) * (1 + 0.012 * Math.sin(2 * Math.PI * 6 * t) * Math.min(1, t * 4))
      return [start, whistle(seconds * 0.92, trill, i + 1)]
    })
    return mixLoop(3 * PHRASE, ...notes)
  },
  charliePositiveSound: () => {
    const [tweet, higher] = play('bird', read('g3 c5', 1))
    const [chirps] = play('finch', read('g4', 0.6))
    return mix([0, tweet!], [0.5, chirps!, 0.8], [1.05, higher!], [1.4, chirps!, 0.6])
  },
}
