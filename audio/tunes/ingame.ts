import { accompany, repeat, type Tune } from '../music'

const playfulChords = `
  C Am F G  C Am Dm+G C
  F C F G   F C Dm G
  C Am F G  C Am F+G C+G`

/** The light, playful tune of the first two levels. Its last bar climbs to where the first begins. */
export const playful: Tune = {
  bar: 2.3,
  parts: [
    {
      instrument: 'marimba',
      gain: 0.7,
      notes: `
        g5 . e5 . c5 d5 e5 . | a5 . e5 . e5 . . .  | f5 . a5 . a5 g5 f5 .  | d5 . g5 . d5 . . .  |
        g5 . e5 . c5 d5 e5 . | a5 . e5 . c6 . . .  | f5 . d5 . g5 f5 e5 d5 | c5 . e5 . c5 . . .  |
        a5 . a5 . c6 a5 . .  | g5 . g5 . e5 . . .  | a5 . a5 . c6 a5 . .   | b5 . a5 . g5 . . .  |
        a5 . a5 . c6 a5 . .  | g5 . g5 . e5 . . .  | f5 . f5 . a5 f5 . .   | g5 . a5 . b5 . . .  |
        g5 e5 g5 . c5 d5 e5 . | a5 e5 a5 . e5 . . . | f5 a5 f5 . a5 g5 f5 . | d5 g5 d5 . b4 . . . |
        g5 e5 g5 . c5 d5 e5 . | a5 e5 a5 . c6 . . . | f5 . a5 . g5 . d5 .   | c5 . c5 . d5 e5 f5 .`,
    },
    { instrument: 'pizzicato', gain: 0.42, notes: accompany(playfulChords, '1 . . 3 1 . 3 .', 'c3') },
    { instrument: 'guitar', gain: 0.32, notes: accompany(playfulChords, '. . x . . . x .', 'e4') },
    {
      instrument: 'glockenspiel',
      gain: 0.3,
      notes: `
        ${repeat('.', 8)} | f6 - c6 - | e6 - c6 - | f6 - c6 - | d6 - g6 - | f6 - c6 - | e6 - c6 - | f6 - d6 - | g6 - d6 - |
        . . . g6 | . . . e6 | . . . c6 | . . . d6 | . . . g6 | . . . e6 | . . . . | c6 . . .`,
    },
    { instrument: 'drums', gain: 0.4, notes: repeat('maracas . maracas maracas maracas . maracas maracas', 24) },
    { instrument: 'drums', gain: 0.45, notes: repeat('. . block . . . . . | . . block . . block . .', 12) },
  ],
}

const calmChords = `
  C F C G   Am F C+G C
  F C Dm G  F C Dm+G C
  C F C G   Am F C+G C`

/** The calm, friendly tune of the clinic. The flute sings its last verse along. */
export const calm: Tune = {
  bar: 2.8,
  room: 0.4,
  parts: [
    {
      instrument: 'vibraphone',
      gain: 0.85,
      notes: `
        e5 - - g5 - - e5 -  | f5 - - a5 - - . .  | g5 - - e5 - - c5 -  | d5 - - - - - . . |
        a5 - - g5 - - e5 -  | f5 - - a5 - - f5 - | e5 - - g5 d5 - - -  | c5 - - - - - . . |
        a5 - - a5 - - c6 -  | g5 - - - e5 - . .  | f5 - - f5 - - a5 -  | g5 - - - d5 - . . |
        a5 - - a5 - - c6 -  | g5 - - - e5 - . .  | f5 - - d5 g5 - f5 - | e5 - - - - - . . |
        e5 - - g5 a5 - e5 - | f5 - - a5 c6 - a5 - | g5 - - e5 g5 - c5 - | d5 - - - g5 - . . |
        a5 - - g5 - - e5 -  | f5 - - a5 - - f5 - | e5 - - g5 d5 - - -  | c5 - - - - - d5 -`,
    },
    { instrument: 'guitar', gain: 0.42, notes: accompany(calmChords, '1 3 2 3 1 3 2 3', 'c4') },
    { instrument: 'bass', gain: 0.4, notes: accompany(calmChords, '1 - - . 1 - . .', 'e2') },
    {
      instrument: 'flute',
      gain: 0.16,
      notes: `
        ${repeat('.', 8)} | c5 - | c5 - | d5 - | d5 - | c5 - | c5 - | d5 b4 | c5 - . . |
        e5 - - g5 - - e5 -  | f5 - - a5 - - . .  | g5 - - e5 - - c5 -  | d5 - - - - - . . |
        a5 - - g5 - - e5 -  | f5 - - a5 - - f5 - | e5 - - g5 d5 - - -  | c5 - - - - - . .`,
    },
    { instrument: 'drums', gain: 0.2, notes: repeat('. . cabasa . . . cabasa .', 24) },
  ],
}

/** One bar of the same family, for the tunes that no screen plays. */
export const oneBar = (notes: string): Tune => ({ bar: 1, parts: [{ instrument: 'marimba', gain: 1, notes }] })
