/** Packs samples as mp3. */
import { execFileSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'
import type { SoundEntry } from './sounds'
import { RATE, type Sound } from './synth'

/** How finely a sound is packed: the rate of its samples, and how many kilobits a second takes. */
function fineness({ kind, loop = 0 }: SoundEntry): { rate: number; kilobits: string[] } {
  // Short loops come to their seam so often that they are packed finer: what packing changes must not tick there.
  if (loop > 0 && loop < 5) return { rate: RATE, kilobits: ['-b', '112'] }
  // Most of what the game loads are its long tunes. Small speakers play them as well at half the rate, and what
  // sounds softly behind the play can do with less.
  if (loop > 30) return { rate: RATE / 2, kilobits: ['--abr', kind === 'background' ? '32' : '40'] }
  // With fewer, the first frame has no room to tell how long the sound is.
  return { rate: RATE, kilobits: ['-b', '56'] }
}

/** What a loop is given before and after it, of its own samples, so that the packing knows no seam either. */
const LEAD = 2304
const TRAIL = 1152

export function pack(sound: Sound, entry: SoundEntry, path: string) {
  const whole = entry.loop ? around(sound) : sound
  const pcm = Int16Array.from(whole, s => Math.round(s * 32767))
  const input = ['-r', '-s', `${RATE / 1000}`, '--bitwidth', '16', '--signed', '--little-endian', '-m', 'm', '-']
  const { rate, kilobits } = fineness(entry)
  // LAME turns everything down by about 5 %, which is taken back here.
  const quality = ['--quiet', '--noreplaygain', '--scale', '1.05', '-q', '0', '--resample', `${rate / 1000}`]
  execFileSync('lame', [...quality, ...kilobits, ...input, path], { input: new Uint8Array(pcm.buffer), stdio: 'pipe' })
  if (entry.loop) hideEnds(path, rate / RATE)
}

function around(loop: Sound): Sound {
  return new Float32Array(loop.length + LEAD + TRAIL).map(
    (_, i) => loop[(i - LEAD + loop.length * Math.ceil(LEAD / loop.length)) % loop.length]!,
  )
}

/**
 * The first frame of an mp3 file tells the player how many samples to leave out at the start and at the end, in 12
 * bits each. Here it learns to leave out the lead and the trail too, of which packing has kept a `part`.
 */
function hideEnds(path: string, part: number) {
  const file = readFileSync(path)
  const lame = file.indexOf('LAME', 0, 'latin1')
  if (lame < 0) throw new Error('the packed file does not tell its length')
  const field = lame + 21
  const both = file.readUIntBE(field, 3)
  const start = (both >> 12) + LEAD * part
  const end = (both & 0xfff) + TRAIL * part
  if (start > 0xfff || end > 0xfff) throw new Error('the lead is too long')
  file.writeUIntBE(start * 0x1000 + end, field, 3)
  file.writeUInt16BE(checksum(file.subarray(0, lame + 34)), lame + 34)
  writeFileSync(path, file)
}

/** CRC-16, which closes the first frame. */
function checksum(bytes: Uint8Array): number {
  let crc = 0
  for (const byte of bytes) {
    crc ^= byte
    for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >> 1) ^ 0xa001 : crc >> 1
  }
  return crc
}
