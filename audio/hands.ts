/** What players do to written notes: a phrase swells and sinks, the beat is felt, and between phrases they breathe. */
import { key } from './instruments'
import type { Written } from './music'
import { curve, line, random } from './synth'

export interface Fingering {
  /** Seconds from bar to bar. */
  bar: number
  /** By how many seconds the end of a phrase comes late. Who dances wants 0. */
  sway?: number
}

/** In decibels, along a phrase and along a bar of eight steps. */
const SWELL = curve([0, -1], [0.6, 1.5], [1, -3])
const BEAT = [1.5, -2, -0.5, -2, 0.5, -2, -0.5, -1.5]
/** How far a phrase is behind its clock, as a share of `sway`: it takes its time in the end, and is soon back. */
const LATE = line([0, 0.6], [0.08, 0], [0.75, 0], [1, 1])

/** How many bars are sung in one breath, and the seconds that it takes. */
const PHRASE = 4
const BREATH = 0.15
/** How hard a note is struck that nothing marks out. */
export const VELOCITY = 84

export function hands(notes: Written[], { bar, sway = 0 }: Fingering, seed: number): Written[] {
  const next = random(seed + 1)
  const pitches = notes.map(({ name }) => (/\d$/.test(name) ? key(name) : 0))
  const middle = pitches.reduce((sum, pitch) => sum + pitch, 0) / pitches.length
  return notes.map((note, i) => {
    const share = (note.start / bar / PHRASE + 1e-6) % 1
    const step = BEAT[Math.round((note.start / bar) * 8) % 8]!
    const loud = SWELL(share) + step + (pitches[i]! - middle) / 12 + 1.5 * (next() - 0.5)
    const left = (1 - share) * PHRASE * bar
    const late = sway * LATE(share) + 0.008 * (next() - 0.5)
    return {
      ...note,
      // A synthesizer's decibels go by the square of the velocity; steps of 4 are as fine as anybody hears.
      velocity: Math.max(30, Math.min(120, 4 * Math.round((VELOCITY * 10 ** (loud / 40)) / 4))),
      start: Math.max(0, note.start + late),
      seconds: Math.max(Math.min(note.seconds, 0.1), Math.min(note.seconds, left - BREATH)),
    }
  })
}
