import type { Tune } from '../music'

export const jingles: Record<string, Tune> = {
  /** A short fanfare. */
  levelupSound: {
    bar: 1.6,
    parts: [
      { instrument: 'trumpet', gain: 0.5, notes: 'g4 g4 g4 c5 - - e5 - | g5 - - - . . . .' },
      { instrument: 'horn', gain: 0.5, notes: 'e4 e4 e4 g4 - - c5 - | e5+c5+g4 - - - . . . .' },
      { instrument: 'musicBox', gain: 0.4, notes: '. . . . . . . . | g5 c6 e6 g6 c7 . . .' },
      { instrument: 'drums', gain: 0.3, notes: 'snare snare snare kick . . kick . | kick . . . . . . .' },
    ],
  },

  /** A short success jingle. */
  activityCompletedSound: {
    bar: 0.8,
    parts: [
      { instrument: 'marimba', gain: 0.8, notes: 'c5 e5 g5 c6 . g5 c6 .' },
      { instrument: 'musicBox', gain: 0.4, notes: 'c5 e5 g5 c6 . g5 c6 .' },
      { instrument: 'pizzicato', gain: 0.5, notes: 'c4 . . . . g3 c4 .' },
    ],
  },

  /** A bright chime. */
  rightSound: { bar: 0.4, parts: [{ instrument: 'musicBox', gain: 1, notes: 'g5 c6 e6 .' }] },
}
