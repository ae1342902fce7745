/** The mouth that gives a voice its vowels and consonants: its spectra, as the speech model tells them frame by frame. */
import { RATE } from './synth'

const MODEL_RATE = 32000
const WARP = 0.45

/** How many numbers the model gives for each frame; the first is its loudness. */
export const COEFFICIENTS = 45

/** How many samples one turn of the vocal cords may ring in the mouth. */
export const SIZE = 2048

/** How far above the model's own formants stand out. */
const CRISP = 1.2

/**
 * Up to here, in Hz, the model hums too loudly: a little all the time, and much where a voice sets in or ends, for fewer
 * frames than any vowel takes.
 */
const HUM = 420
const HUM_FRAMES = 13

/** The spectra of the mouth, seen through a throat of another size. */
export class Mouth {
  /** For each frame, the logarithm of the loudness and the phase at each frequency. */
  private readonly loudness: Float32Array[]
  private readonly phases: Float32Array[]

  constructor(spectra: Float32Array, voiced: boolean[], throat: number) {
    const reader = (hertz: number) => {
      const w = (2 * Math.PI * hertz) / MODEL_RATE
      const warped = w + 2 * Math.atan((WARP * Math.sin(w)) / (1 - WARP * Math.cos(w)))
      const waves = Float32Array.from({ length: COEFFICIENTS }, (_, m) => (m > 1 ? CRISP : 1) * Math.cos(m * warped))
      return (frame: number) => {
        let sum = 0
        for (let m = 0; m < COEFFICIENTS; m++) sum += spectra[frame * COEFFICIENTS + m]! * waves[m]!
        return sum
      }
    }
    const readHum = reader(200)
    const hum = voiced.map((_, frame) => readHum(frame))
    const lowest = hum.map((_, i) => Math.min(...hum.slice(i, i + HUM_FRAMES)))
    const steady = hum.map((_, i) => Math.max(...lowest.slice(Math.max(0, i - HUM_FRAMES + 1), i + 1)))

    const hertz = Array.from({ length: SIZE / 2 + 1 }, (_, bin) => (bin * RATE) / SIZE / throat)
    const readers = hertz.filter(f => f < MODEL_RATE / 2).map(reader)
    this.loudness = voiced.map((isVoiced, frame) => {
      const most = steady[frame]! - (isVoiced ? 0 : 2)
      return Float32Array.from(hertz, (f, bin) => {
        const loud = readers[bin]?.(frame) ?? -12
        return f < HUM ? Math.min(loud, most) - 0.5 : loud
      })
    })
    this.phases = this.loudness.map(phasesOf)
  }

  /** The spectrum that comes out of the mouth when `source` goes in. */
  colour(frame: number, source: (bin: number, colour: number) => [re: number, im: number]) {
    const re = new Float64Array(SIZE)
    const im = new Float64Array(SIZE)
    const [before, after] = [Math.floor(frame), Math.min(this.loudness.length - 1, Math.floor(frame) + 1)]
    const between = (rows: Float32Array[], bin: number) =>
      rows[before]![bin]! + (frame - before) * (rows[after]![bin]! - rows[before]![bin]!)
    for (let bin = 1; bin < SIZE / 2; bin++) {
      const [a, b] = source(bin, Math.exp(between(this.loudness, bin)) / 32768)
      const phase = between(this.phases, bin)
      const [c, s] = [Math.cos(phase), Math.sin(phase)]
      re[bin] = re[SIZE - bin] = a * c - b * s
      im[bin] = a * s + b * c
      im[SIZE - bin] = -im[bin]!
    }
    return [re, im] as const
  }
}

/** The phases with which a spectrum sounds at once, as it does in a mouth, rather than before and after. */
function phasesOf(loudness: Float32Array): Float32Array {
  const re = Float64Array.from({ length: SIZE }, (_, i) => loudness[Math.min(i, SIZE - i)]!)
  const im = new Float64Array(SIZE)
  transform(re, im, true)
  for (let i = 1; i < SIZE / 2; i++) re[i]! *= 2
  re.fill(0, SIZE / 2 + 1)
  im.fill(0)
  transform(re, im, false)
  return Float32Array.from(im.subarray(0, SIZE / 2 + 1))
}

/** The fast Fourier transform, in place. */
export function transform(re: Float64Array, im: Float64Array, inverse: boolean) {
  const n = re.length
  for (let i = 1, j = 0; i < n; i++) {
    let bit = n >> 1
    for (; j & bit; bit >>= 1) j ^= bit
    j ^= bit
    if (i < j) {
      ;[re[i], re[j]] = [re[j]!, re[i]!]
      ;[im[i], im[j]] = [im[j]!, im[i]!]
    }
  }
  for (let size = 2; size <= n; size *= 2) {
    const angle = ((inverse ? 2 : -2) * Math.PI) / size
    for (let k = 0; k < size / 2; k++) {
      const c = Math.cos(angle * k)
      const s = Math.sin(angle * k)
      for (let i = k; i < n; i += size) {
        const j = i + size / 2
        const r = re[j]! * c - im[j]! * s
        const q = re[j]! * s + im[j]! * c
        re[j] = re[i]! - r
        im[j] = im[i]! - q
        re[i]! += r
        im[i]! += q
      }
    }
  }
  if (inverse) for (let i = 0; i < n; i++) re[i]! /= n
}
