/**
 * Tunes as text. A bar is what stands between two strokes, and its signs share its time evenly: a note ("c5"), notes
 * together ("c4+e4"), "-" to hold the last note, "." to be silent. Drums go by their names.
 */
import { type Fingering, hands, VELOCITY } from './hands'
import { type Instrument, type Note, play } from './instruments'
import { loudest } from './loudness'
import { mix, mixLoop, type Placed, RATE, room, type Sound, samples, shape, throughLoop } from './synth'

export interface Part {
  instrument: Instrument
  notes: string
  gain: number
}

export interface Tune extends Fingering {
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

/** Brings notes that were struck alike nearer to each other: on a small speaker some bars ring out, others are lost. */
function even(sounds: Sound[], notes: Note[]): Sound[] {
  const levels = sounds.map((sound, i) => {
    const struck = 40 * Math.log10(notes[i]!.velocity! / VELOCITY)
    return loudest(sound.subarray(0, samples(0.5)), RATE, 0.2) - struck
  })
  const middle = levels.reduce((sum, level) => sum + level, 0) / levels.length
  return sounds.map((sound, i) => shape(sound, 10 ** ((0.7 * (middle - levels[i]!)) / 20)))
}

function perform(tune: Tune): Placed[] {
  return tune.parts.flatMap(({ instrument, notes, gain }, part) => {
    const placed = hands(read(notes, tune.bar), tune, part)
    const id = ({ name, seconds, velocity }: Note) => `${name} ${seconds.toFixed(2)} ${velocity}`
    const distinct = [...new Map(placed.map(note => [id(note), note])).values()]
    const played = play(instrument, distinct)
    const sounds = instrument === 'drums' ? played : even(played, distinct)
    const recorded = new Map(distinct.map((note, i) => [id(note), sounds[i]!]))
    return placed.map(
      note => [note.start + note.place * (STRUM[instrument] ?? 0), recorded.get(id(note))!, gain] as Placed,
    )
  })
}

/** Plays a tune as a loop: it is exactly its bars long, and its last notes ring on over the first. */
export function playLoop(tune: Tune): Sound {
  const length = Math.max(...tune.parts.map(part => bars(part.notes).length)) * tune.bar
  return throughLoop(mixLoop(length, ...perform(tune)), sound => room(sound, tune.room ?? 0.25, 0.7))
}

/** Plays a tune once, to the end of its ringing. */
export const playOnce = (tune: Tune): Sound => room(mix(...perform(tune)), tune.room ?? 0.25, 0.7)
