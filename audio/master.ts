/** Before a sound is packed, it is cut to length and brought to the loudness of its kind. */
import { loudest, loudness } from './loudness'
import type { Kind, SoundEntry } from './sounds'
import { filter, peak, RATE, type Sound, samples, shape, throughLoop } from './synth'

/** In LUFS. The music of the levels plays at half its volume, so that every word stands clearly above it. */
const LOUDNESS: Record<Kind, number> = {
  voice: -17,
  music: -21,
  background: -27.5,
  effect: -18,
  beneath: -24,
  noise: -24,
}

/** These are as loud as their loudest tenth of a second. */
const SHORT: readonly Kind[] = ['effect', 'beneath']

/** How far a sound is from the loudness of its kind. */
export const offLevel = (sound: ArrayLike<number>, rate: number, kind: Kind): number =>
  (SHORT.includes(kind) ? loudest(sound, rate, 0.1) : loudness(sound, rate)) - LOUDNESS[kind]

/** No peak is higher, so that packing cannot clip it. */
const CEILING = 0.8

export function master(sound: Sound, { kind, loop, recorded, longest }: SoundEntry): Sound {
  const treat = (effect: (sound: Sound) => Sound) => (s: Sound) => (loop ? throughLoop(s, effect) : effect(s))
  const clean = treat(s => filter(s, 'highpass', kind === 'voice' ? 250 : 45))(sound)
  const cut = loop || recorded ? clean : trim(clean, longest)
  let out = cut
  let gain = 1
  for (let round = 0; round < 12; round++) {
    gain *= 10 ** (-offLevel(out, RATE, kind) / 20)
    out = treat(limit)(shape(cut, gain))
  }
  return out
}

/** Takes away the silence before and after a sound. What rings longer than it may fades out in time. */
function trim(sound: Sound, longest = Number.POSITIVE_INFINITY): Sound {
  const top = peak(sound)
  const audible = (part: Sound, share: number) => part.findIndex(s => Math.abs(s) > share * top)
  const start = Math.max(0, audible(sound, 0.005) - samples(0.002))
  const ring = sound.length - audible(sound.slice().reverse(), 0.004) + samples(0.02)
  const latest = start + samples(longest - 0.01)
  const end = Math.min(sound.length, ring, latest)
  const length = end - start
  const fade = samples(end === latest ? 0.15 : 0.02)
  return sound.slice(start, end).map((s, i) => s * Math.min(1, i / 60, (length - i) / fade))
}

/** Holds down what would rise above the ceiling, gently before and after. */
function limit(sound: Sound): Sound {
  const reach = samples(0.004)
  const held = new Float32Array(sound.length).fill(1)
  sound.forEach((s, i) => {
    const gain = CEILING / Math.abs(s)
    if (gain >= 1) return
    for (let j = Math.max(0, i - reach); j <= i + reach && j < held.length; j++) held[j] = Math.min(held[j]!, gain)
  })
  const sums = new Float64Array(sound.length + 1)
  held.forEach((gain, i) => {
    sums[i + 1] = sums[i]! + gain
  })
  return sound.map((s, i) => {
    const [from, to] = [Math.max(0, i - reach), Math.min(sound.length, i + reach + 1)]
    return (s * (sums[to]! - sums[from]!)) / (to - from)
  })
}
