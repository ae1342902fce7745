/** Before a sound is packed, it is cut to length and brought to the common loudness. */
import { loudness } from './loudness'
import type { Kind, SoundEntry } from './sounds'
import { filter, peak, RATE, type Sound, samples, shape, throughLoop } from './synth'

/** In LUFS. */
export const LOUDNESS: Record<Kind, number> = { voice: -16, music: -17, effect: -20 }

/** What is shorter than this many seconds has no loudness to speak of, and goes by its highest peak. */
export const SHORT = 0.4
export const SHORT_PEAK = 0.5

/** No peak is higher, so that packing cannot clip it. */
const CEILING = 0.8

export function master(sound: Sound, { kind, loop, longest }: SoundEntry): Sound {
  const treat = (effect: (sound: Sound) => Sound) => (s: Sound) => (loop ? throughLoop(s, effect) : effect(s))
  const clean = treat(s => filter(s, 'highpass', 45))(sound)
  const cut = loop ? clean : trim(clean, kind === 'effect' ? longest : undefined)
  if (!loop && cut.length < samples(SHORT)) return shape(cut, SHORT_PEAK / peak(cut))
  let out = cut
  let gain = 1
  for (let round = 0; round < 12; round++) {
    gain *= 10 ** ((LOUDNESS[kind] - loudness(out, RATE)) / 20)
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
