/**
 * Speech. Festival turns words into sounds of speech, the HTS engine gives their spectra and their melody, and the
 * voice itself is made here from the two. So every speaker can have a throat, a pitch and a manner of his own.
 */
import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { RATE, random, type Sound } from './synth'

const MODEL = '/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice'
const MODEL_RATE = 32000
const FRAME = 0.005
const COEFFICIENTS = 45
const WARP = 0.45

export interface Speaker {
  /** Mean pitch in Hz. */
  pitch: number
  /** How lively the melody of speech is; 1 is the model's own. */
  melody: number
  /** How much smaller than a grown woman's throat: 1.2 raises all formants by 20 %. */
  throat: number
  /** Speed of speech; 1 is the model's own. */
  pace: number
  /** How much breath is in the voice, 0 to 1. */
  breath: number
  /** A growl or croak: how strongly and how often in a second the voice shivers. */
  croak?: [depth: number, frequency: number]
}

/** The manner of one line. */
export interface Manner extends Partial<Speaker> {
  /** Semitones to add in the course of the line, which goes from 0 to 1. */
  tune?: (share: number) => number
}

interface Tracks {
  spectra: Float32Array
  /** Pitch as a natural logarithm, far below zero where there is no voice. */
  pitches: Float32Array
  /** First and last frame of what is spoken, without the silence around it. */
  from: number
  to: number
}

/** Says a text. A word in brackets is spelled in sounds of speech: "[hh iy] [hh iy]" is "hee hee". */
export function say(text: string, speaker: Speaker, manner: Manner = {}): Sound {
  const how = { ...speaker, ...manner }
  return voice(analyse(text, how.pace), how)
}

function analyse(text: string, pace: number): Tracks {
  const folder = mkdtempSync(join(tmpdir(), 'speech-'))
  const file = (name: string) => join(folder, name)
  const floats = (name: string) => new Float32Array(new Uint8Array(readFileSync(file(name))).buffer)
  try {
    const spelled: string[] = []
    const words = text.replace(/\[(.*?)\]/g, (_, phones: string) => {
      const word = `spelled${String.fromCharCode(97 + spelled.length)}`
      spelled.push(`(lex.add.entry '("${word}" nn (((${phones}) 1))))`)
      return word
    })
    const script = `
      (voice_cmu_us_slt_arctic_hts)
      ${spelled.join('\n')}
      (set! utt (utt.synth (Utterance Text "${words}")))
      (set! out (fopen "${file('labels')}" "w"))
      (mapcar (lambda (label) (format out "%s\\n" label)) (hts_dump_feats_string_list utt hts_feats_list))
      (fclose out)`
    writeFileSync(file('say.scm'), script)
    execFileSync('festival', ['-b', file('say.scm')])
    const output = ['-om', file('spectra'), '-of', file('pitches'), '-od', file('times')]
    execFileSync('hts_engine', ['-m', MODEL, '-r', `${pace}`, ...output, file('labels')])

    const spoken = readFileSync(file('times'), 'utf8')
      .split('\n')
      .filter(row => row && !/-(pau|h#)\+/.test(row))
      .map(row => row.split(' ').map(Number) as [start: number, end: number])
    const frame = (time: number) => Math.round(time / 1e7 / FRAME)
    return {
      spectra: floats('spectra'),
      pitches: floats('pitches'),
      from: Math.max(0, frame(spoken[0]![0]) - 2),
      to: frame(spoken.at(-1)![1]) + 10,
    }
  } finally {
    rmSync(folder, { recursive: true })
  }
}

const SIZE = 2048
const HOP = Math.round(FRAME * RATE)

/**
 * Gives voice to the tracks: for each turn of the vocal cords one pulse, coloured by the mouth as it stands then, and
 * beneath it the rush of breath, which grows with the frequency.
 */
function voice({ spectra, pitches, from, to }: Tracks, how: Speaker & Manner): Sound {
  const next = random(7)
  const length = Math.round((to - from) * FRAME * RATE)
  const out = new Float32Array(length + SIZE)
  const mouth = new Mouth(spectra, how.throat)
  const breathAt = Float32Array.from({ length: SIZE / 2 + 1 }, (_, bin) => {
    const kilohertz = (bin * RATE) / SIZE / 1000 / how.throat
    return Math.min(1, how.breath * (0.1 + 0.9 / (1 + Math.exp(-(kilohertz - 4.5) * 1.1))))
  })

  const voiced = (frame: number) => pitches[Math.min(pitches.length - 1, Math.round(frame))]! > 0
  const sounding = pitches.slice(from, to).filter(p => p > 0)
  const mean = sounding.reduce((sum, p) => sum + p, 0) / sounding.length
  const tune = how.tune ?? (() => 0)
  const pitchAt = (frame: number) => {
    const semitones = (12 / Math.LN2) * (pitches[Math.round(frame)]! - mean) * how.melody
    return how.pitch * 2 ** ((semitones + tune((frame - from) / (to - from))) / 12)
  }

  const add = (at: number, re: Float64Array, im: Float64Array) => {
    transform(re, im, true)
    for (let i = 0; i < SIZE && at + i < out.length; i++) out[at + i]! += re[i]!
  }

  for (let time = 0; time < length; ) {
    const frame = from + time / RATE / FRAME
    if (!voiced(frame)) {
      time += HOP / 4
      continue
    }
    const pitch = pitchAt(frame) * (1 + 0.006 * (next() - 0.5))
    const [depth, frequency] = how.croak ?? [0, 0]
    const croak = 1 - depth * (0.5 + 0.5 * Math.sin((2 * Math.PI * frequency * time) / RATE))
    const loud = Math.sqrt(RATE / pitch) * (1 + 0.05 * (next() - 0.5)) * croak
    const start = Math.floor(time)
    const [re, im] = mouth.colour(frame, (bin, colour) => {
      const turn = (-2 * Math.PI * bin * (time - start)) / SIZE
      const gain = loud * Math.sqrt(1 - breathAt[bin]! ** 2) * colour
      return [gain * Math.cos(turn), gain * Math.sin(turn)]
    })
    add(start, re, im)
    time += RATE / pitch
  }

  for (let time = -HOP; time < length; time += HOP) {
    const frame = Math.max(from, from + time / RATE / FRAME + 1)
    const rushRe = new Float64Array(SIZE)
    const rushIm = new Float64Array(SIZE)
    for (let i = 0; i < 2 * HOP; i++) {
      rushRe[i] = (next() + next() + next() - 1.5) * 2 * Math.sin((Math.PI * (i + 0.5)) / 2 / HOP) ** 2
    }
    transform(rushRe, rushIm, false)
    const share = voiced(frame) ? breathAt : undefined
    const clear = share ? 1 : clearer(spectra[Math.round(frame) * COEFFICIENTS] ?? 0)
    const [re, im] = mouth.colour(frame, (bin, colour) => {
      const gain = colour * (share ? share[bin]! : clear)
      return [gain * rushRe[bin]!, gain * rushIm[bin]!]
    })
    if (time >= 0) add(time, re, im)
  }

  const fade = Math.round(0.03 * RATE)
  return out.slice(0, length).map((s, i) => s * Math.min(1, (length - i) / fade))
}

/** The model mumbles its weak consonants, such as p and f. They are raised towards the loudness of an s. */
function clearer(loudness: number): number {
  const isSpoken = Math.min(1, Math.max(0, (loudness - 2.6) / 1.2))
  return Math.exp(0.5 * isSpoken * Math.max(0, 5.5 - loudness))
}

/** The spectra of the mouth, seen through a throat of another size. */
class Mouth {
  private readonly cos = new Float32Array((SIZE / 2 + 1) * COEFFICIENTS)
  private readonly sin = new Float32Array((SIZE / 2 + 1) * COEFFICIENTS)
  private readonly top: number

  constructor(
    private readonly spectra: Float32Array,
    throat: number,
  ) {
    this.top = Math.min(SIZE / 2, Math.floor((MODEL_RATE / 2) * throat * (SIZE / RATE)))
    for (let bin = 0; bin <= this.top; bin++) {
      const w = (2 * Math.PI * bin * RATE) / SIZE / throat / MODEL_RATE
      const warped = w + 2 * Math.atan((WARP * Math.sin(w)) / (1 - WARP * Math.cos(w)))
      for (let m = 0; m < COEFFICIENTS; m++) {
        this.cos[bin * COEFFICIENTS + m] = Math.cos(m * warped)
        this.sin[bin * COEFFICIENTS + m] = Math.sin(m * warped)
      }
    }
  }

  /** The spectrum that comes out of the mouth when `source` goes in. */
  colour(frame: number, source: (bin: number, colour: number) => [re: number, im: number]) {
    const re = new Float64Array(SIZE)
    const im = new Float64Array(SIZE)
    const last = this.spectra.length / COEFFICIENTS - 1
    const below = Math.min(last, Math.floor(frame))
    const above = Math.min(last, below + 1)
    const share = Math.min(1, frame - below)
    const shape = Float64Array.from({ length: COEFFICIENTS }, (_, m) => {
      const value = this.spectra[below * COEFFICIENTS + m]!
      return value + share * (this.spectra[above * COEFFICIENTS + m]! - value)
    })
    for (let bin = 1; bin <= this.top; bin++) {
      let log = 0
      let phase = 0
      for (let m = 0; m < COEFFICIENTS; m++) {
        log += shape[m]! * this.cos[bin * COEFFICIENTS + m]!
        phase -= shape[m]! * this.sin[bin * COEFFICIENTS + m]!
      }
      const [a, b] = source(bin, Math.exp(log) / 32768)
      const [c, s] = [Math.cos(phase), Math.sin(phase)]
      re[bin] = a * c - b * s
      im[bin] = a * s + b * c
      if (bin < SIZE / 2) {
        re[SIZE - bin] = re[bin]!
        im[SIZE - bin] = -im[bin]!
      }
    }
    return [re, im] as const
  }
}

/** The fast Fourier transform, in place. */
function transform(re: Float64Array, im: Float64Array, inverse: boolean) {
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
