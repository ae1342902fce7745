/** Water is many bubbles: each sings a short, rising tone, and the smaller it is, the higher. */
import { burst, filter, full, line, mix, mixLoop, noise, noiseLoop, random, ring, several, shape } from '../synth'
import { whoosh } from './signs'

/**
 * Without a given length, a higher bubble is also a shorter one: 600 Hz lasts 0.1 s, 3000 Hz only
 * 0.02 s.
 */
export const bubble = (pitch: number, length = 60 / pitch) => ring(length, line([0, pitch], [length, pitch * 1.5]))

/** Bubbles at random within a time and between two pitches; the lower ones are louder. */
export function bubbles(count: number, time: number, low: number, high: number, gain: number, seed: number) {
  const next = random(seed)
  return several(count, () => {
    // The draw is even in octaves, not in Hz: between 500 and 2000 Hz, a draw of 0.5 gives 1000
    // Hz.
    const pitch = low * (high / low) ** next()
    // A bubble two octaves above `low` is half as loud as one at `low`. `time` limits only the
    // starts, so a late bubble rings on past it.
    return [next() * time, bubble(pitch), gain * (0.3 + 0.7 * next()) * Math.sqrt(low / pitch)]
  })
}

const spatter = (length: number, from: number, to: number, seed: number) =>
  full(burst(length, line([0, from], [length, to]), seed, 0.6, 0.015))

export const water = {
  rainSound: () => {
    const veil = noiseLoop(4, 1, ['highpass', 900], ['lowpass', 5000])
    const drops = bubbles(500, 4, 1500, 5000, 0.3, 2)
    const bigDrops = bubbles(40, 4, 500, 1200, 0.35, 3)
    // The veil, both kinds of drops and the loop share the same 4 s; a change to one length has to
    // be made in all of them.
    return mixLoop(4, [0, veil, 0.13], ...drops, ...bigDrops)
  },
  tapSound: () => {
    const stream = noiseLoop(3, 4, ['bandpass', 1600, 0.5], ['lowpass', 6000])
    return mixLoop(3, [0, stream, 0.3], ...bubbles(420, 3, 450, 2600, 0.5, 5))
  },
  dipSound: () => mix([0, spatter(0.25, 1500, 500, 6), 0.5], ...bubbles(26, 0.75, 350, 1400, 0.8, 7)),
  spraySound: () => {
    const mist = filter(filter(noise(0.36, 8), 'highpass', 1500), 'lowpass', 6000)
    return shape(mist, line([0, 0], [0.04, 1], [0.2, 0.8], [0.36, 0]))
  },
  splashSound: () => mix([0, spatter(0.4, 2800, 900, 9), 0.6], ...bubbles(30, 0.42, 500, 2200, 0.6, 10)),
  syrupDropSound: () => mix(...several(5, i => [0.08 * i, bubble(560 + 70 * i, 0.12), 1 - i * 0.1])),
  milkSound: () => {
    const next = random(11)
    const lap = (seed: number) =>
      mix(
        [0, whoosh(0.09, 900, 1600, 1100, seed), 0.25],
        [0.06, bubble(650 + 250 * next(), 0.09), 0.8],
        [0.09, bubble(1000 + 400 * next(), 0.06), 0.4],
      )
    // A lap takes 0.15 s and the next comes at least 0.265 s after it began, so there is a short
    // rest between them.
    return mix(...several(15, i => [i * 0.285 + 0.02 * next(), lap(20 + i)]))
  },
}
