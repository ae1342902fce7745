/**
 * Loudness as people hear it from a telephone, in LUFS (ITU-R BS.1770-4): its speaker plays next to nothing below
 * 450 Hz. What is left is weighted like the ear and measured in blocks.
 */
const SPEAKER = 450

/** The loudness of a whole sound: of blocks of 0.4 s that overlap by three quarters, the quiet ones not counted. */
export function loudness(sound: ArrayLike<number>, rate: number): number {
  const blocks = energies(sound, rate, 0.4).filter(block => lufs(block) > -70)
  const gate = lufs(mean(blocks)) - 10
  return lufs(mean(blocks.filter(block => lufs(block) > gate)))
}

/** The loudness of a sound's loudest stretch, which may be as short as a click. */
export const loudest = (sound: ArrayLike<number>, rate: number, seconds: number): number =>
  lufs(Math.max(...energies(sound, rate, seconds)))

function energies(sound: ArrayLike<number>, rate: number, seconds: number): number[] {
  const sums = new Float64Array(sound.length + 1)
  const heard = highpass(highpass(highShelf(sound, rate), rate, 38.13547087602444, 0.5003270373238773), rate, SPEAKER)
  for (let i = 0; i < heard.length; i++) sums[i + 1] = sums[i]! + heard[i]! ** 2

  const size = Math.round(seconds * rate)
  const blocks = [sums[Math.min(size, sound.length)]! / size]
  for (let end = size; end <= sound.length; end += Math.round(size / 4))
    blocks.push((sums[end]! - sums[end - size]!) / size)
  return blocks
}

const lufs = (energy: number) => -0.691 + 10 * Math.log10(energy)
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/** The head's effect: high tones sound 4 dB louder. */
function highShelf(sound: ArrayLike<number>, rate: number): Float64Array {
  const k = Math.tan((Math.PI * 1681.974450955533) / rate)
  const q = 0.7071752369554196
  const high = 10 ** (3.999843853973347 / 20)
  const band = high ** 0.4996667741545416
  const a0 = 1 + k / q + k * k
  return biquad(
    sound,
    [(high + (band * k) / q + k * k) / a0, (2 * (k * k - high)) / a0, (high - (band * k) / q + k * k) / a0],
    [(2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0],
  )
}

function highpass(sound: ArrayLike<number>, rate: number, frequency: number, q = Math.SQRT1_2): Float64Array {
  const k = Math.tan((Math.PI * frequency) / rate)
  const a0 = 1 + k / q + k * k
  return biquad(sound, [1 / a0, -2 / a0, 1 / a0], [(2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0])
}

type Three = [number, number, number]

function biquad(sound: ArrayLike<number>, [b0, b1, b2]: Three, [a1, a2]: [number, number]): Float64Array {
  const out = new Float64Array(sound.length)
  let [x1, x2, y1, y2] = [0, 0, 0, 0]
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i]!
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2
    ;[x2, x1, y2, y1] = [x1, x, y1, y]
    out[i] = y
  }
  return out
}
