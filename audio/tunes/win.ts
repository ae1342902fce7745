import { accompany, lower, repeat } from '../chords'
import type { Tune } from '../music'

const melody = `
  g5 g5 a5 g5 c6 - g5 - | e5 f5 e5 c5 g5 - - . | f5 f5 g5 f5 a5 - f5 - | d5 e5 f5 e5 d5 - - . |
  g5 g5 a5 g5 c6 - g5 - | e5 f5 e5 c5 g5 - - . | a5 c6 a5 f5 g5 - b5 - | c6 - g5 - c6 - . .  |
  g5 a5 g5 b5 c6 - e6 - | c6 b5 a5 g5 e5 - - . | f5 g5 a5 f5 c6 - a5 - | g5 a5 b5 a5 g5 - - . |
  g5 a5 g5 b5 c6 - e6 - | c6 b5 a5 g5 e5 - - . | a5 c6 a5 f5 g5 - b5 - | c6 - g5 - c6 - . .  |
  a5 - - e5 a5 - c6 -   | c6 b5 a5 b5 e5 - - . | f5 - - c5 f5 - a5 -   | g5 f5 e5 f5 g5 - - . |
  a5 - c6 - a5 - f5 -   | g5 - c6 - g5 - e5 -  | f5 e5 d5 e5 f5 - a5 - | g5 - g5 g5 g5 a5 b5 -`
const chords = 'C C F G C C F+G C  C C F G C C F+G C  Am Am F C F C Dm G'

/** The festive dance. Half a bar is one turn of the skipping rope. */
export const win: Tune = {
  bar: 2 * 0.875,
  parts: [
    { instrument: 'xylophone', gain: 0.95, notes: melody },
    { instrument: 'clarinet', gain: 0.26, notes: lower(melody) },
    { instrument: 'accordion', gain: 0.24, notes: accompany(chords, '. x . x', 'g4') },
    { instrument: 'bass', gain: 0.5, notes: accompany(chords, '1 . 3 .', 'a2') },
    { instrument: 'drums', gain: 0.65, notes: repeat('kick . kick .', 24) },
    {
      instrument: 'drums',
      gain: 0.5,
      notes: repeat('. clap . clap | . clap . clap | . clap . clap | . clap clap clap', 6),
    },
    { instrument: 'drums', gain: 0.2, notes: repeat('tambourine tambourine tambourine tambourine', 24) },
  ],
}
