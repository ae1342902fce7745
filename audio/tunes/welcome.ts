import { accompany, lower, repeat } from '../chords'
import type { Tune } from '../music'

const verse = `
  g5 - e5 - g5 g5 e5 - | c5 d5 e5 f5 g5 - - .  | a5 - f5 - a5 a5 f5 -   | d5 e5 f5 e5 d5 - - . |
  g5 - e5 - g5 g5 e5 - | c6 b5 a5 g5 a5 - - .  | f5 - a5 - g5 - d5 -    | c5 - e5 - c5 - . .`
const bridge = `
  a5 a5 . a5 c6 - a5 - | g5 g5 . g5 e5 - - .   | f5 f5 . f5 d5 - f5 -   | e5 d5 e5 f5 g5 - - . |
  a5 a5 . a5 c6 - a5 - | g5 - e5 - c6 - - .    | d5 e5 f5 g5 a5 - f5 -  | g5 - a5 - b5 - . .`
/** The verse again, merrier, with a run that leads back to its first note. */
const lastVerse = `
  g5 a5 g5 e5 g5 g5 e5 - | c5 d5 e5 f5 g5 - c6 . | a5 c6 a5 f5 a5 a5 f5 - | d5 e5 f5 e5 d5 - g5 . |
  g5 a5 g5 e5 g5 g5 e5 - | c6 b5 a5 g5 a5 - e5 . | f5 - a5 - g5 - d5 -    | c5 - c5 - d5 e5 f5 -`
/** The verse once more beneath it, with an end that waits for the first note. */
const below = verse.replace(/c5 - \. \.$/, 'd5 - . .')
const chords = 'C C F G C Am F+G C  F C Dm C F C Dm G  C C F G C Am F+G C+G'
const rest = repeat('.', 8)

/** The cheerful title tune. */
export const welcome: Tune = {
  bar: 2,
  sway: 0.03,
  parts: [
    { instrument: 'musicBox', gain: 0.6, notes: `${verse} | ${rest} | ${lastVerse}` },
    { instrument: 'marimba', gain: 0.5, notes: lower(`${verse} | ${bridge} | ${lastVerse}`) },
    { instrument: 'ocarina', gain: 0.3, notes: `${rest} | ${bridge} | ${below}` },
    { instrument: 'guitar', gain: 0.3, notes: accompany(chords, '. . x . . x x .', 'g4') },
    { instrument: 'pizzicato', gain: 0.45, notes: accompany(chords, '1 . 3 .', 'c3') },
    { instrument: 'drums', gain: 0.3, notes: repeat('cabasa cabasa cabasa cabasa cabasa cabasa cabasa cabasa', 24) },
    { instrument: 'drums', gain: 0.6, notes: repeat('kick . block . | kick . block lowBlock', 12) },
  ],
}
