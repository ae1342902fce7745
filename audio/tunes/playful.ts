import { accompany, repeat, verses } from '../chords'
import type { Tune } from '../music'

const theme = `
  g5 . e5 . c5 d5 e5 . | a5 . a5 . e5 . . .  | f5 . f5 . a5 g5 f5 .  | d5 . d5 . g5 . . . |
  g5 . e5 . c5 d5 e5 . | a5 . a5 . c6 . . .  | a5 . f5 . g5 f5 e5 d5 | c5 . e5 . c5 . . .`
const hopping = `
  a5 . a5 . c6 a5 . .  | g5 . g5 . e5 . . .  | a5 . a5 . c6 a5 . .   | b5 . a5 . g5 . . . |
  a5 . a5 . c6 a5 . .  | g5 . g5 . e5 . . .  | f5 . f5 . a5 f5 . .   | e5 . g#5 . b5 . . .`
/** The theme in minor. At last it only dares one step at a time, and hears each answered. */
const onTiptoe = `
  e4 . c4 . a3 b3 c4 . | f4 . f4 . d4 . . .  | c4 . c4 . e4 d4 c4 .  | b3 . b3 . e4 . . . |
  e4 . c4 . a3 b3 c4 . | d4 . . . f4 . . .   | e4 . . . g#4 . . .    | a4 . e4 . d4 . . .`
const answers = '. . a4 . . . d5 . | . . b4 . . . e5 .'
const inTheSun = `
  e5 - - - g5 - - -    | g#5 - - - e5 - . .  | a5 - - - c6 - - -     | bb5 - - - g5 - . . |
  a5 - - - f5 - a5 -   | f5 - - - d5 - . .   | e5 - g5 - f5 - d5 -   | c5 - - - - - . .`
/** Its last bar climbs to where the first begins. */
const themeAgain = `
  g5 g5 e5 . c5 d5 e5 . | a5 a5 a5 . e5 . . . | f5 f5 f5 . a5 g5 f5 . | d5 d5 d5 . g5 . . . |
  g5 g5 e5 . c5 d5 e5 . | a5 a5 a5 . c6 . . . | a5 g5 f5 . g5 . d5 .  | c5 . c5 . d5 e5 f5 .`

const chords = [
  'C Am F G C Am Dm+G C',
  'F C F G F C Dm E7',
  'Am Dm Am E7 Am Dm E7 Am+G',
  'C E7 Am C7 F Dm C+G C',
  'C Am F G C Am F+G C+G',
]
const all = chords.join(' ')
const rest = repeat('.', 8)

/** The light, playful tune of the first two levels: it hops, goes on tiptoe, sits down in the sun and comes home. */
export const playful: Tune = {
  bar: 2.3,
  sway: 0.04,
  parts: [
    { instrument: 'marimba', gain: 0.6, notes: verses(theme, hopping, repeat('.', 5), answers, '.', rest, themeAgain) },
    { instrument: 'bassoon', gain: 0.72, notes: verses(rest, rest, onTiptoe, rest, rest) },
    { instrument: 'ocarina', gain: 0.3, notes: verses(rest, rest, rest, inTheSun, rest) },
    { instrument: 'pizzicato', gain: 0.42, notes: accompany(all, '1 . . 3 1 . 3 .', 'c3') },
    {
      instrument: 'guitar',
      gain: 0.3,
      notes: verses(
        accompany(`${chords[0]} ${chords[1]}`, '. . x . . . x .', 'e4'),
        rest,
        accompany(chords[3]!, '1 2 3 2 1 2 3 2', 'c4'),
        accompany(chords[4]!, '. . x . . . x .', 'e4'),
      ),
    },
    {
      instrument: 'celesta',
      gain: 0.18,
      notes: verses(
        rest,
        'f6 - c6 - | e6 - c6 - | f6 - c6 - | d6 - g6 - | f6 - c6 - | e6 - c6 - | f6 - d6 - | e6 - . .',
        rest,
        rest,
        '. . . g6 | . . . e6 | . . . c6 | . . . d6 | . . . g6 | . . . e6 | . . . . | c6 . . .',
      ),
    },
    {
      instrument: 'drums',
      gain: 0.22,
      notes: verses(
        repeat('. . maracas . . . maracas maracas', 16),
        rest,
        rest,
        repeat('. . maracas . . . maracas maracas', 8),
      ),
    },
    {
      instrument: 'drums',
      gain: 0.35,
      notes: verses(
        repeat('. . block . . . . . | . . block . . block . .', 12),
        rest,
        repeat('. . block . . . . .', 8),
      ),
    },
  ],
}
