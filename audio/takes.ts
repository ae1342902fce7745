/** The recordings of everything that anybody says, laughs, sobs or meows. */
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { type SoundId, sounds } from './sounds'
import { filter, full, type Sound, warm } from './synth'

const fileOf = (id: SoundId) => new URL(`voices/takes/${id}.flac`, import.meta.url)

export function take(id: SoundId): Sound {
  const raw = ['--decode', '--stdout', '--silent', '--force-raw-format', '--endian=little', '--sign=signed']
  const bytes = execFileSync('flac', [...raw, fileOf(id).pathname], { maxBuffer: 2 ** 24 })
  return Float32Array.from({ length: bytes.length / 2 }, (_, i) => bytes.readInt16LE(2 * i) / 32768)
}

/** Small and thin, as from a telephone. */
const telephone = (sound: Sound) =>
  warm(full(filter(filter(filter(sound, 'highpass', 400), 'highpass', 400), 'lowpass', 3200)), 1.6)

export const takes: Record<string, () => Sound> = {
  ...Object.fromEntries(sounds.filter(({ id }) => existsSync(fileOf(id))).map(({ id }) => [id, () => take(id)])),
  ashOKSound: () => telephone(take('ashOKSound')),
  // A hum lies nearly all below what a telephone plays: there only its overtones are heard.
  tenseSound: () => filter(take('tenseSound'), 'highpass', 650),
}
