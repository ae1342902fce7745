/** Real instruments, and a few animals, played note by note by FluidSynth from the sounds of FluidR3. */
import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { full, RATE, type Sound, samples } from './synth'

const SOUNDS = ['/usr/share/sounds/sf2/FluidR3_GM.sf2', '/usr/share/sounds/sf2/FluidR3_GS.sf2']

/** The numbers of the instruments in General MIDI; drums are keys of the drum kit instead. */
const PROGRAMS = {
  celesta: 8,
  musicBox: 10,
  vibraphone: 11,
  marimba: 12,
  xylophone: 13,
  accordion: 21,
  guitar: 24,
  bass: 32,
  pizzicato: 45,
  trumpet: 56,
  horn: 60,
  bassoon: 70,
  clarinet: 71,
  flute: 73,
  ocarina: 79,
  synth: 80,
  synthBass: 38,
  bird: 123,
  /** These stand in further banks, of 128 each. */
  dog: 128 + 123,
  finch: 3 * 128 + 123,
}

const DRUMS = {
  kick: 36,
  snare: 38,
  clap: 39,
  hat: 42,
  tambourine: 54,
  cabasa: 69,
  maracas: 70,
  block: 76,
  lowBlock: 77,
}

export type Instrument = keyof typeof PROGRAMS | 'drums'

export interface Note {
  /** "c5" is the C above middle C; a drum goes by its name. */
  name: string
  seconds: number
  /** How hard it is struck, up to 127. */
  velocity?: number
}

/** The key number of a note's name: "c4" is 60. */
export function key(name: string): number {
  const [, letter, sharp, octave] = /^([a-g])(#|b)?(\d)$/.exec(name) ?? []
  if (!letter) throw new Error(`no such note: ${name}`)
  const step = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 }[letter]!
  return 12 * (Number(octave) + 1) + step + (sharp === '#' ? 1 : sharp === 'b' ? -1 : 0)
}

/** How long a note may ring after it is let go. */
const RING = 2.5

/** Plays each note by itself, dry. The loudest note of them all peaks at 1. */
export function play(instrument: Instrument, notes: Note[]): Sound[] {
  const folder = mkdtempSync(join(tmpdir(), 'notes-'))
  const [score, recording] = [join(folder, 'notes.mid'), join(folder, 'notes.raw')]
  try {
    const channel = instrument === 'drums' ? 9 : 0
    const events: number[] =
      instrument === 'drums' ? [] : [0, 0xb0, 0, PROGRAMS[instrument] >> 7, 0, 0xc0, PROGRAMS[instrument] & 127]
    const starts: number[] = []
    let clock = 0
    let wait = 0
    for (const { name, seconds, velocity = 90 } of notes) {
      const pitch = instrument === 'drums' ? DRUMS[name as keyof typeof DRUMS] : key(name)
      if (!pitch) throw new Error(`no such drum: ${name}`)
      const hold = Math.round(seconds * 1000)
      starts.push(clock)
      events.push(...ticks(wait), 0x90 + channel, pitch, velocity, ...ticks(hold), 0x80 + channel, pitch, 0)
      wait = RING * 1000
      clock += hold + wait
    }
    writeFileSync(score, midi([...events, ...ticks(wait), 0xff, 0x2f, 0]))
    const output = ['-T', 'raw', '-O', 'float', '-r', `${RATE}`, '-F', recording]
    execFileSync('fluidsynth', ['-q', '-n', '-i', '-R', '0', '-C', '0', '-g', '0.5', ...output, ...SOUNDS, score])
    const stereo = new Float32Array(new Uint8Array(readFileSync(recording)).buffer)
    const mono = full(new Float32Array(stereo.length / 2).map((_, i) => stereo[2 * i]! + stereo[2 * i + 1]!))
    return notes.map(({ seconds }, i) => {
      const from = samples(starts[i]! / 1000)
      const end = samples(seconds + RING - 0.1)
      return mono.slice(from, from + end).map((s, n) => s * Math.min(1, (end - n) / 4000))
    })
  } finally {
    rmSync(folder, { recursive: true })
  }
}

/** A time in thousandths of a second, in the packed form of MIDI files. */
function ticks(time: number): number[] {
  const bytes = [time & 0x7f]
  for (let rest = time >> 7; rest > 0; rest >>= 7) bytes.unshift((rest & 0x7f) | 0x80)
  return bytes
}

/** A MIDI file of one track whose ticks are thousandths of a second. */
function midi(track: number[]): Uint8Array {
  const word = (n: number) => [n >>> 24, (n >>> 16) & 255, (n >>> 8) & 255, n & 255]
  const text = (s: string) => [...s].map(c => c.charCodeAt(0))
  const tempo = [0, 0xff, 0x51, 3, 0x07, 0xa1, 0x20]
  const body = [...tempo, ...track]
  return Uint8Array.from([
    ...text('MThd'),
    ...word(6),
    0,
    0,
    0,
    1,
    0x01,
    0xf4,
    ...text('MTrk'),
    ...word(body.length),
    ...body,
  ])
}
