import { accompany, repeat } from '../chords'
import { playLoop, type Tune } from '../music'
import { filter, full, type Sound, throughLoop, warm } from '../synth'

/** A disco beat, to nod to twice a bar. */
const disco: Tune = {
  bar: 2 * 0.875,
  room: 0.1,
  parts: [
    { instrument: 'drums', gain: 0.9, notes: repeat('kick snare kick snare', 4) },
    { instrument: 'drums', gain: 0.35, notes: repeat('hat hat hat hat hat hat hat hat', 4) },
    { instrument: 'synthBass', gain: 0.5, notes: accompany('Am F C G', '1 1 . 1 3 . 1 .', 'c3') },
    {
      instrument: 'synth',
      gain: 0.22,
      notes: 'a5 . e5 a5 . c6 . a5 | c6 . a5 f5 . a5 . . | g5 . e5 g5 . c6 . g5 | b5 . g5 d5 . g5 b5 .',
    },
  ],
}

/** What leaks of it from the rabbit's headphones. */
export const headphones = (): Sound =>
  throughLoop(playLoop(disco), sound => {
    const thin = filter(filter(sound, 'highpass', 700), 'highpass', 700)
    return warm(full(filter(thin, 'lowpass', 5500)), 1.5)
  })
