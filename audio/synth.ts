/** The workbench of all recipes: sounds are arrays of samples that small functions make, shape and mix. */

export const RATE = 44100

/** One channel of samples, about -1 to 1. */
export type Sound = Float32Array<ArrayBuffer>

/** A value that may change over time: a constant, or a function of the seconds since the sound began. */
type Curve = number | ((seconds: number) => number)

const at = (curve: Curve, seconds: number) => (typeof curve === 'number' ? curve : curve(seconds))

export const samples = (seconds: number) => Math.round(seconds * RATE)

export const silence = (seconds: number): Sound => new Float32Array(samples(seconds))

export function make(seconds: number, sample: (seconds: number, index: number) => number): Sound {
  return silence(seconds).map((_, i) => sample(i / RATE, i))
}

/** The same row of numbers from 0 to 1 for the same seed, so that every sound comes out the same again. */
export function random(seed: number): () => number {
  let state = seed * 0x9e3779b9
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let t = Math.imul(state ^ (state >>> 15), 1 | state)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
}

export function noise(seconds: number, seed: number): Sound {
  const next = random(seed)
  return make(seconds, () => next() * 2 - 1)
}

type Point = [seconds: number, value: number]

/** A way from point to point, level before the first and after the last; `ease` shapes each stretch from 0 to 1. */
const way =
  (ease: (share: number) => number) =>
  (...points: Point[]) =>
  (seconds: number): number => {
    const next = points.findIndex(([t]) => t > seconds)
    if (next === 0) return points[0]![1]
    if (next < 0) return points.at(-1)![1]
    const [[t0, v0], [t1, v1]] = [points[next - 1]!, points[next]!]
    return v0 + (v1 - v0) * ease((seconds - t0) / (t1 - t0))
  }

/** A straight line through points of [seconds, value]. */
export const line = way(share => share)

/** The same with soft bends, as voices move. */
export const curve = way(share => 0.5 - 0.5 * Math.cos(Math.PI * share))

/** Rises in `attack` seconds, then dies away: `fall` seconds for each 60 dB. */
export const strike =
  (attack: number, fall: number) =>
  (seconds: number): number =>
    Math.min(1, seconds / attack) * 10 ** ((-3 * Math.max(0, seconds - attack)) / fall)

/** A partial of a tone: how many times its pitch, how loud, and in how many seconds it dies away by 60 dB. */
export type Partial = readonly [ratio: number, gain: number, fall?: number]

/** The partials of a voice, a string or a pipe, from the lowest on. */
export const overtones = (...gains: number[]) => gains.map((gain, i): Partial => [i + 1, gain])

/** A tone whose pitch may glide; a sine unless it is given partials. */
export function tone(seconds: number, pitch: Curve, ...partials: Partial[]): Sound {
  const all: Partial[] = partials.length ? partials : [[1, 1]]
  let turns = 0
  return make(seconds, t => {
    const now = at(pitch, t)
    turns += now / RATE
    let sum = 0
    for (const [ratio, gain, fall] of all) {
      if (ratio * now > RATE / 2.2) continue
      sum += gain * (fall ? 10 ** ((-3 * t) / fall) : 1) * Math.sin(2 * Math.PI * ratio * turns)
    }
    return sum
  })
}

export function shape(sound: Sound, gain: Curve): Sound {
  return sound.map((s, i) => s * at(gain, i / RATE))
}

/** A tone that is struck and rings for so long. */
export const ring = (seconds: number, pitch: Curve, ...partials: Partial[]): Sound =>
  shape(tone(seconds, pitch, ...partials), strike(0.003, seconds * 1.2))

type FilterKind = 'lowpass' | 'highpass' | 'bandpass'

/** A second-order filter; its frequency may move. The band-pass keeps its peak at 1, whatever its sharpness. */
export function filter(sound: Sound, kind: FilterKind, frequency: Curve, sharpness = Math.SQRT1_2): Sound {
  let [x1, x2, y1, y2] = [0, 0, 0, 0]
  let [b0, b1, b2, a1, a2] = [0, 0, 0, 0, 0]
  const tune = (f: number) => {
    const w = (2 * Math.PI * Math.min(f, RATE * 0.45)) / RATE
    const alpha = Math.sin(w) / (2 * sharpness)
    const cos = Math.cos(w)
    const a0 = 1 + alpha
    if (kind === 'bandpass') [b0, b1, b2] = [alpha / a0, 0, -alpha / a0]
    else {
      const side = kind === 'lowpass' ? (1 - cos) / 2 : (1 + cos) / 2
      b0 = b2 = side / a0
      b1 = (kind === 'lowpass' ? 2 * side : -2 * side) / a0
    }
    a1 = (-2 * cos) / a0
    a2 = (1 - alpha) / a0
  }
  return sound.map((x, i) => {
    if (i === 0 || (typeof frequency === 'function' && i % 16 === 0)) tune(at(frequency, i / RATE))
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2
    ;[x2, x1, y2, y1] = [x1, x, y1, y]
    return y
  })
}

/** A little noise around a pitch, which bursts and dies away. */
export const burst = (seconds: number, pitch: Curve, seed: number, sharpness?: number, attack = 0.001): Sound =>
  shape(filter(noise(seconds, seed), 'bandpass', pitch, sharpness), strike(attack, seconds))

/** Where a sound stands in a mixture, in seconds, and how loud it is there. */
export type Placed = [seconds: number, sound: Sound, gain?: number]

export const several = (count: number, part: (index: number) => Placed): Placed[] =>
  Array.from({ length: count }, (_, i) => part(i))

/** Puts sounds together, each from its own second on. */
export function mix(...parts: Placed[]): Sound {
  const out = new Float32Array(Math.max(...parts.map(([start, sound]) => samples(start) + sound.length)))
  for (const [start, sound, gain = 1] of parts) {
    const from = samples(start)
    for (let i = 0; i < sound.length; i++) out[from + i]! += gain * sound[i]!
  }
  return out
}

/** Like `mix`, for a loop: whatever rings beyond the end goes on at the start. */
export function mixLoop(length: number, ...parts: Placed[]): Sound {
  const out = silence(length)
  for (const [start, sound, gain = 1] of parts) {
    const from = samples(start) + out.length
    for (let i = 0; i < sound.length; i++) out[(from + i) % out.length]! += gain * sound[i]!
  }
  return out
}

/** Sends a loop through a filter or an echo as if it had always been running, so that its ends still meet. */
export function throughLoop(loop: Sound, effect: (sound: Sound) => Sound): Sound {
  const twice = new Float32Array(loop.length * 2)
  twice.set(loop)
  twice.set(loop, loop.length)
  return effect(twice).slice(loop.length, loop.length * 2)
}

/** Noise for loops: it has no seam, since its filters run around. */
export const noiseLoop = (
  seconds: number,
  seed: number,
  ...filters: [kind: FilterKind, frequency: number, sharpness?: number][]
): Sound => filters.reduce((sound, how) => throughLoop(sound, twice => filter(twice, ...how)), noise(seconds, seed))

/** A small friendly room around a sound. */
export function room(sound: Sound, wet: number, tail = 0.5): Sound {
  const out = new Float32Array(sound.length + samples(tail))
  out.set(sound)
  const sum = new Float32Array(out.length)
  for (const delay of [1116, 1277, 1422, 1617]) {
    const feedback = 10 ** ((-3 * delay) / RATE / tail)
    const line = new Float32Array(delay)
    let dull = 0
    for (let i = 0; i < out.length; i++) {
      const echo = line[i % delay]!
      dull += 0.6 * (echo - dull)
      line[i % delay] = out[i]! + dull * feedback
      sum[i]! += echo / 4
    }
  }
  let wash: Sound = sum
  for (const delay of [225, 556]) {
    const line = new Float32Array(delay)
    wash = wash.map((x, i) => {
      const stored = line[i % delay]!
      line[i % delay] = x + stored * 0.5
      return stored - x * 0.5
    })
  }
  return out.map((s, i) => s + wet * wash[i]!)
}

/** Rounds off loud peaks softly; more drive means rounder and rougher. */
export const warm = (sound: Sound, drive: number): Sound => sound.map(s => Math.tanh(s * drive) / Math.tanh(drive))

export const peak = (sound: Sound): number => sound.reduce((top, s) => Math.max(top, Math.abs(s)), 0)

/** The sound with its highest peak at 1, so that sounds can be mixed by plain proportions. */
export const full = (sound: Sound): Sound => shape(sound, 1 / (peak(sound) || 1))
