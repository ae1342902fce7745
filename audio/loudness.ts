/**
 * Loudness as people hear it, in LUFS (ITU-R BS.1770-4): the signal is weighted like the ear, measured in blocks of
 * 0.4 s that overlap by three quarters, and quiet blocks do not count.
 */
export function loudness(sound: ArrayLike<number>, rate: number): number {
  const energy = new Float64Array(sound.length + 1)
  const weighted = highpass(highShelf(sound, rate), rate)
  for (let i = 0; i < weighted.length; i++) energy[i + 1] = energy[i]! + weighted[i]! ** 2

  const size = Math.min(Math.round(0.4 * rate), sound.length)
  const blocks: number[] = []
  for (let start = 0; start + size <= sound.length; start += Math.round(0.1 * rate)) {
    blocks.push((energy[start + size]! - energy[start]!) / size)
  }
  const audible = blocks.filter(block => lufs(block) > -70)
  const gate = lufs(mean(audible)) - 10
  return lufs(mean(audible.filter(block => lufs(block) > gate)))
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

/** Very low tones are hardly heard. */
function highpass(sound: ArrayLike<number>, rate: number): Float64Array {
  const k = Math.tan((Math.PI * 38.13547087602444) / rate)
  const q = 0.5003270373238773
  const a0 = 1 + k / q + k * k
  return biquad(sound, [1, -2, 1], [(2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0])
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
