/**
 * Tunes as text. A bar is what stands between two strokes, and its signs share its time evenly: a note ("c5"), notes
 * together ("c4+e4"), "-" to hold the last note, "." to be silent. Drums go by their names.
 */
import { type Instrument, key, type Note, play } from './instruments'
import { mix, mixLoop, type Placed, room, type Sound, throughLoop } from './synth'

export interface Part {
  instrument: Instrument
  notes: string
  gain: number
}

export interface Tune {
  /** Seconds from bar to bar. */
  bar: number
  parts: Part[]
  /** How much of the room is heard. */
  room?: number
}

export interface Written extends Note {
  start: number
  /** Its place in a chord, from the lowest. */
  place: number
}

export const bars = (text: string): string[] =>
  text
    .split('|')
    .map(bar => bar.trim())
    .filter(Boolean)

export function read(text: string, bar: number): Written[] {
  const notes: Written[] = []
  let held: Written[] = []
  bars(text).forEach((signs, index) => {
    const all = signs.split(/\s+/)
    const step = bar / all.length
    all.forEach((sign, i) => {
      if (sign === '-') for (const note of held) note.seconds += step
      else {
        held =
          sign === '.'
            ? []
            : sign.split('+').map((name, place) => ({ name, place, start: index * bar + i * step, seconds: step }))
        notes.push(...held)
      }
    })
  })
  return notes
}

/** Seconds from string to string when a chord is struck. */
const STRUM: Partial<Record<Instrument, number>> = { guitar: 0.014 }

function perform({ parts, bar }: Tune): Placed[] {
  return parts.flatMap(({ instrument, notes, gain }) => {
    const placed = read(notes, bar)
    const id = ({ name, seconds }: Note) => `${name} ${seconds.toFixed(3)}`
    const distinct = [...new Map(placed.map(note => [id(note), note])).values()]
    const sounds = play(instrument, distinct)
    const recorded = new Map(distinct.map((note, i) => [id(note), sounds[i]!]))
    return placed.map(note => {
      const onBeat = Math.abs(((note.start / bar) * 2) % 1) < 0.01
      return [
        note.start + note.place * (STRUM[instrument] ?? 0),
        recorded.get(id(note))!,
        gain * (onBeat ? 1 : 0.82),
      ] as Placed
    })
  })
}

/** Plays a tune as a loop: it is exactly its bars long, and its last notes ring on over the first. */
export function playLoop(tune: Tune): Sound {
  const length = Math.max(...tune.parts.map(part => bars(part.notes).length)) * tune.bar
  return throughLoop(mixLoop(length, ...perform(tune)), sound => room(sound, tune.room ?? 0.25, 0.7))
}

/** Plays a tune once, to the end of its ringing. */
export const playOnce = (tune: Tune): Sound => room(mix(...perform(tune)), tune.room ?? 0.25, 0.7)

/** The notes of chords, from the root. */
const CHORDS: Record<string, string[]> = {
  C: ['c', 'e', 'g'],
  Dm: ['d', 'f', 'a'],
  Em: ['e', 'g', 'b'],
  F: ['f', 'a', 'c'],
  G: ['g', 'b', 'd'],
  Am: ['a', 'c', 'e'],
}

/**
 * Writes an accompaniment: one chord a bar, or two with a plus between them, and a pattern for each bar, where 1, 2
 * and 3 are the notes of the chord and x is all of them. Its notes are the first ones from `lowest` upwards.
 */
export function accompany(chords: string, pattern: string, lowest: string): string {
  const order = 'cdefgab'
  const from = Number(lowest[1]) * 7 + order.indexOf(lowest[0]!)
  const near = (letter: string) => {
    const octave = Number(lowest[1])
    return `${letter}${octave * 7 + order.indexOf(letter) >= from ? octave : octave + 1}`
  }
  return bars(chords.trim().replace(/\s+/g, '|'))
    .map(bar => {
      const both = bar.split('+')
      const signs = pattern.split(/\s+/)
      return signs
        .map((sign, i) => {
          const chord = CHORDS[both[Math.floor((i * both.length) / signs.length)]!]!.map(near)
          if (sign === 'x') return chord.sort((a, b) => key(a) - key(b)).join('+')
          return chord[Number(sign) - 1] ?? sign
        })
        .join(' ')
    })
    .join(' | ')
}

/** The same notes an octave lower. */
export const lower = (notes: string): string => notes.replace(/\d/g, octave => `${Number(octave) - 1}`)

/** The same bars again and again. */
export const repeat = (text: string, times: number): string => Array(times).fill(text).join(' | ')
