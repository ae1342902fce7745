/** Writes accompaniments. */
import { key } from './instruments'
import { bars } from './music'

/** The notes of chords, from the root. */
const CHORDS: Record<string, string[]> = {
  C: ['c', 'e', 'g'],
  C7: ['c', 'e', 'g', 'bb'],
  Dm: ['d', 'f', 'a'],
  Em: ['e', 'g', 'b'],
  E7: ['e', 'g#', 'b', 'd'],
  F: ['f', 'a', 'c'],
  G: ['g', 'b', 'd'],
  Gm: ['g', 'bb', 'd'],
  Am: ['a', 'c', 'e'],
  Bb: ['bb', 'd', 'f'],
}

/**
 * One chord a bar, or two with a plus between them, and a pattern for each bar, where 1, 2 and 3 are the notes of the
 * chord and x is all of them. Its notes are the first ones from `lowest` upwards.
 */
export function accompany(chords: string, pattern: string, lowest: string): string {
  const order = 'cdefgab'
  const octave = Number(lowest[1])
  const near = (note: string) => `${note}${order.indexOf(note[0]!) >= order.indexOf(lowest[0]!) ? octave : octave + 1}`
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

export const verses = (...parts: string[]): string => parts.join(' | ')
