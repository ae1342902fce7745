import { accompany, repeat, verses } from '../chords'
import type { Tune } from '../music'

const theme = `
  e5 - - g5 - - e5 -  | f5 - - a5 - - . .   | g5 - - e5 - - c5 -  | d5 - - - - - . . |
  a5 - - g5 - - e5 -  | f5 - - a5 - - f5 -  | e5 - - g5 d5 - - -  | c5 - - - - - . .`
const answer = `
  a5 - - a5 - - c6 -  | g5 - - - e5 - . .   | f5 - - f5 - - a5 -  | g5 - - - d5 - . . |
  a5 - - a5 - - c6 -  | g5 - - - e5 - . .   | f5 - - d5 g5 - f5 - | e5 - - - - - . .`
const evening = `
  e5 - - - a5 - - -   | g5 - - - e5 - . .   | f5 - - - a5 - g5 -  | e5 - - - - - . . |
  d5 - - - f5 - - -   | e5 - - - c5 - . .   | b4 - - d5 - - b4 -  | c5 - - - bb4 - . .`
const lullaby = `
  c5 - f5 - a5 - - -  | bb5 - - - f5 - . .  | a5 - g5 - f5 - - -  | g5 - - - - - . . |
  f5 - - e5 d5 - - -  | d5 - - f5 g5 - . .  | c5 - d5 - e5 - g5 - | f5 - - - g5 - . .`
const drops = `
  . . e5 g5 c6 - . .  | . . . . . . . .     | . . d5 f5 a5 - . .  | . . . . . . . . |
  . . e5 g5 c6 - . .  | . . c5 e5 a5 - . .  | f5 - a5 - g5 - d5 - | e5 - - - - - . .`
/** Its last bar leads back to the first. */
const themeAgain = `
  e5 - - g5 a5 - g5 - | f5 - - a5 c6 - a5 - | g5 - - e5 g5 - c5 - | d5 - - - g5 - . . |
  a5 - - g5 - - e5 -  | f5 - - a5 - - f5 -  | e5 - - g5 d5 - - -  | c5 - - - - - d5 -`

const home = 'C F C G Am F C+G C'
const chords = [
  home,
  'F C Dm G F C Dm+G C',
  'Am Em F C Dm Am E7 Am+C7',
  'F Bb F C7 Dm Gm C7 F+G',
  'C Am Dm G C Am F+G C',
  home,
]
const rest = repeat('.', 8)

/** The calm, friendly tune of the clinic: an evening, a lullaby and some drops of rain lie between its verses. */
export const calm: Tune = {
  bar: 2.8,
  sway: 0.06,
  room: 0.4,
  parts: [
    { instrument: 'vibraphone', gain: 0.75, notes: verses(theme, answer, rest, rest, rest, themeAgain) },
    { instrument: 'flute', gain: 0.27, notes: verses(rest, rest, evening, rest, rest, rest) },
    { instrument: 'ocarina', gain: 0.27, notes: verses(rest, rest, rest, lullaby, rest, rest) },
    { instrument: 'musicBox', gain: 0.62, notes: verses(rest, rest, rest, rest, drops, rest) },
    {
      instrument: 'guitar',
      gain: 0.42,
      notes: verses(
        accompany(`${chords[0]} ${chords[1]}`, '1 3 2 3 1 3 2 3', 'c4'),
        accompany(chords[2]!, 'x - - - 3 - 2 -', 'c4'),
        accompany(chords[3]!, '1 - x - 1 - x -', 'c4'),
        accompany(chords[4]!, '1 2 3 2 1 2 3 2', 'c4'),
        accompany(chords[5]!, '1 3 2 3 1 3 2 3', 'c4'),
      ),
    },
    { instrument: 'bass', gain: 0.4, notes: accompany(chords.join(' '), '1 - - . 1 - . .', 'e2') },
    {
      instrument: 'drums',
      gain: 0.12,
      notes: verses(repeat('. . cabasa . . . cabasa .', 16), rest, rest, rest, repeat('. . cabasa . . . cabasa .', 8)),
    },
  ],
}
