/**
 * Speech. Festival turns words into sounds of speech, the HTS engine gives their lengths and their spectra, and the
 * voice itself is made here from the two. So every speaker can have a throat, a pitch and a manner of his own.
 */
import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { COEFFICIENTS, Mouth, SIZE, transform } from './mouth'
import { curve, RATE, random, type Sound } from './synth'

const MODEL = '/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice'
const FRAME = 0.005

export interface Speaker {
  /** Mean pitch in Hz. */
  pitch: number
  /** How lively the melody of speech is; 1 is a happy child's, 0 is level. */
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
  /** The words that matter, where it is not the last one of each phrase. */
  stress?: string
  /** A question rises at its end. */
  asks?: boolean
  /** The seconds in which it must be said, if need be in haste. */
  within?: number
  /** Semitones to add in the course of the line, which goes from 0 to 1. */
  tune?: (share: number) => number
}

/** A sound of speech, from one frame to another. */
interface Phone {
  name: string
  word: string
  /** The vowel that bears the stress of a word with a meaning of its own. */
  accented: boolean
  from: number
  to: number
}

interface Tracks {
  spectra: Float32Array
  /** Whether the vocal cords sound. */
  voiced: boolean[]
  /** What is spoken, without the silence around it. */
  phones: Phone[]
}

/** Says a text. A word in brackets is spelled in sounds of speech: "[hh iy] [hh iy]" is "hee hee". */
export const say = (text: string, speaker: Speaker, manner: Manner = {}): Sound =>
  voice(analyse(text), { ...speaker, ...manner })

function analyse(text: string): Tracks {
  const folder = mkdtempSync(join(tmpdir(), 'speech-'))
  const file = (name: string) => join(folder, name)
  const floats = (name: string) => new Float32Array(new Uint8Array(readFileSync(file(name))).buffer)
  const rows = (name: string) =>
    readFileSync(file(name), 'utf8')
      .trim()
      .split('\n')
      .map(row => row.split(' '))
  try {
    const spelled: string[] = []
    const words = text.replace(/\[(.*?)\]/g, (_, phones: string) => {
      const word = `spelled${String.fromCharCode(97 + spelled.length)}`
      spelled.push(`(lex.add.entry '("${word}" nn (((${phones}) 1))))`)
      return word
    })
    const script = `
      (voice_cmu_us_slt_arctic_hts)
      (set! phrase_cart_tree simple_phrase_cart_tree)
      (Parameter.set 'Phrase_Method 'cart_tree)
      ${spelled.join('\n')}
      (set! utt (utt.synth (Utterance Text "${words}")))
      (set! out (fopen "${file('labels')}" "w"))
      (mapcar (lambda (label) (format out "%s\n" label)) (hts_dump_feats_string_list utt hts_feats_list))
      (fclose out)
      (set! out (fopen "${file('phones')}" "w"))
      (define (feature phone name) (item.feat phone (string-append "R:SylStructure.parent." name)))
      (mapcar
        (lambda (phone)
          (format out "%s %s %s %s\n" (item.name phone) (feature phone "stress") (feature phone "parent.pos")
            (feature phone "parent.name")))
        (utt.relation.items utt 'Segment))
      (fclose out)`
    writeFileSync(file('say.scm'), script)
    execFileSync('festival', ['-b', file('say.scm')])
    const output = ['-om', file('spectra'), '-of', file('pitches'), '-od', file('times')]
    execFileSync('hts_engine', ['-m', MODEL, ...output, file('labels')])

    const times = rows('times')
    const phones = rows('phones').map(([name, stress, kind, word], i): Phone => {
      const [from, to] = times[i]!.slice(0, 2).map(time => Math.round(Number(time) / 1e7 / FRAME))
      const accented = VOWEL.test(name!) && stress === '1' && MEANINGFUL.test(kind!)
      return { name: name!, word: word!.toLowerCase(), accented, from: from!, to: to! }
    })
    // The model gives a pitch where there is voice. Here and there it flickers.
    const pitches = [...floats('pitches')]
    const voiced = pitches.map((_, i) => {
      const near = pitches.slice(Math.max(0, i - 4), i + 5)
      return near.filter(pitch => pitch > 0).length > near.length / 2
    })
    return { spectra: floats('spectra'), voiced, phones: phones.slice(1, -1) }
  } finally {
    rmSync(folder, { recursive: true })
  }
}

const VOWEL = /^[aeiou]/

/** Verbs, nouns and the like, as Festival calls them. */
const MEANINGFUL = /^(vb|nn|jj|rb|uh|cd|w)/

interface Phrase {
  from: number
  to: number
  accents: Phone[]
  /** The vowel that matters most. */
  main?: Phone
}

/** What stands between two pauses is a phrase. */
function phrasing(phones: Phone[], { stress }: Manner): Phrase[] {
  const phrases: Phone[][] = [[]]
  for (const phone of phones) {
    if (phone.name === 'pau') phrases.push([])
    else phrases.at(-1)!.push(phone)
  }
  return phrases.map(phrase => {
    const chosen = phrase.filter(({ name, word }) => VOWEL.test(name) && stress?.split(' ').includes(word))
    const accents = phrase.filter(phone => phone.accented || phone === chosen[0])
    const word = accents.at(-1)?.word
    const main = stress ? chosen[0] : accents.find(phone => phone.word === word)
    return { from: phrase[0]!.from, to: phrase.at(-1)!.to, accents, main }
  })
}

/**
 * The melody of a line in semitones, by frame: it rises to what has a meaning, most to what matters most, and then
 * comes to its end.
 */
function melody(phrases: Phrase[], asks = false): (frame: number) => number {
  const points = phrases.flatMap(({ from, to, accents, main }, index) => {
    const isLast = index === phrases.length - 1
    const points: [frame: number, semitones: number][] = [[from, index ? -1 : 0]]
    for (const vowel of accents) {
      const top = vowel.from + 0.6 * (vowel.to - vowel.from)
      const sunk = (2 * (vowel.from - from)) / (to - from)
      if (vowel === main && isLast && asks) {
        points.push([vowel.from, -3])
        break
      }
      if (vowel.from - points.at(-1)![0] > 14) points.push([vowel.from - 7, -0.5 - sunk])
      if (vowel === main) points.push([top, 6.5], [Math.min(to - 3, top + 30), -2.5])
      else points.push([top, main && vowel.from < main.from ? 3.5 - sunk : 0.5])
    }
    const end = isLast ? (asks ? 8 : -5) : main ? -1 : 1.5
    return [...points, [to, end] as [number, number]]
  })
  return curve(...points)
}

/** How long each frame lasts, beside the model's own time: what matters takes longer, and so does a hard beginning. */
function stretch(frame: number, phones: Phone[], phrases: Phrase[]): number {
  const phone = phones.find(({ to }) => to > frame)
  if (phone?.name === 'pau') return 0.6
  if (phone && phrases.some(({ main }) => main === phone)) return 1.3
  return phone === phones[0] && /^(p|t|k|ch|f|th|s|sh)$/.test(phone!.name) ? 1.3 : 1
}

const HOP = Math.round(FRAME * RATE)

/**
 * Gives voice to the tracks: for each turn of the vocal cords one pulse, coloured by the mouth as it stands then, and
 * beneath it the rush of breath, which grows with the frequency.
 */
function voice({ spectra, voiced, phones }: Tracks, how: Speaker & Manner): Sound {
  const next = random(7)
  const phrases = phrasing(phones, how)
  const mouth = new Mouth(spectra, voiced, how.throat)

  // Which frame stands at each hop of the sound.
  const [first, last] = [phones[0]!.from - 2, Math.min(voiced.length - 1, phones.at(-1)!.to + 10)]
  const hops = (pace: number) => {
    const frames: number[] = []
    for (let frame = first; frame < last; frame += pace / stretch(frame, phones, phrases)) frames.push(frame)
    return frames
  }
  let frames = hops(how.pace)
  const haste = (frames.length * FRAME) / (how.within ?? Number.POSITIVE_INFINITY)
  if (haste > 1) frames = hops(how.pace * haste * 1.01)
  const frameAt = (time: number) => {
    const hop = Math.min(frames.length - 1, Math.max(0, time / HOP))
    const before = frames[Math.floor(hop)]!
    return before + (hop % 1) * ((frames[Math.floor(hop) + 1] ?? before) - before)
  }
  const isVoiced = (frame: number) => voiced[Math.round(frame)]!

  const length = frames.length * HOP
  const out = new Float32Array(length + SIZE)
  const add = (at: number, re: Float64Array, im: Float64Array) => {
    transform(re, im, true)
    for (let i = 0; i < SIZE && at + i < out.length; i++) out[at + i]! += re[i]!
  }
  const breathAt = Float32Array.from({ length: SIZE / 2 + 1 }, (_, bin) => {
    const kilohertz = (bin * RATE) / SIZE / 1000 / how.throat
    return Math.min(1, how.breath * (0.1 + 0.9 / (1 + Math.exp(-(kilohertz - 4.5) * 1.1))))
  })

  const line = melody(phrases, how.asks)
  const pitchAt = (time: number) => {
    const semitones = how.melody * line(frameAt(time)) + (how.tune?.(time / length) ?? 0)
    const wave = (frequency: number) => 0.1 * Math.sin((2 * Math.PI * frequency * time) / RATE)
    return how.pitch * 2 ** ((semitones + wave(4.7) + wave(7.1) + 0.1 * (next() - 0.5)) / 12)
  }
  for (let time = 0; time < length; ) {
    const frame = frameAt(time)
    if (!isVoiced(frame)) {
      time += HOP / 4
      continue
    }
    const pitch = pitchAt(time)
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

  for (let time = 0; time < length; time += HOP) {
    const frame = frameAt(time + HOP)
    const rushRe = new Float64Array(SIZE)
    const rushIm = new Float64Array(SIZE)
    for (let i = 0; i < 2 * HOP; i++) {
      rushRe[i] = (next() + next() + next() - 1.5) * 2 * Math.sin((Math.PI * (i + 0.5)) / 2 / HOP) ** 2
    }
    transform(rushRe, rushIm, false)
    const share = isVoiced(frame) ? breathAt : undefined
    const clear = share ? 1 : clearer(spectra[Math.round(frame) * COEFFICIENTS]!)
    const [re, im] = mouth.colour(frame, (bin, colour) => {
      const gain = colour * (share ? share[bin]! : clear)
      return [gain * rushRe[bin]!, gain * rushIm[bin]!]
    })
    add(time, re, im)
  }

  const fade = Math.round(0.03 * RATE)
  return out.slice(0, length).map((s, i) => s * Math.min(1, (length - i) / fade))
}

/** The model mumbles its weak consonants, such as p and f. They are raised towards the loudness of an s. */
function clearer(loudness: number): number {
  const isSpoken = Math.min(1, Math.max(0, (loudness - 2.6) / 1.2))
  return Math.exp(0.4 * isSpoken * Math.max(0, 6.7 - loudness))
}
