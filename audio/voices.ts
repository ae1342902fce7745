/** Everybody who speaks, and how each line is spoken. */
import { sounds } from './sounds'
import { type Manner, type Speaker, say } from './speech'
import {
  carry,
  curve,
  filter,
  full,
  line,
  mix,
  mixLoop,
  noise,
  type Placed,
  RATE,
  random,
  room,
  type Sound,
  shape,
  strike,
  warm,
} from './synth'

/** A small girl: high, warm and lively, and slow enough for toddlers. */
const pimsy: Speaker = { pitch: 300, melody: 0.9, throat: 1.2, pace: 0.82, breath: 0.45 }

/** A friendly grown-up. */
const dozezi: Speaker = { pitch: 215, melody: 0.8, throat: 1.02, pace: 0.92, breath: 0.35 }

const parrot: Speaker = { pitch: 430, melody: 1, throat: 1.5, pace: 0.9, breath: 0.6, croak: [0.75, 62] }

const toy: Speaker = { pitch: 560, melody: 0.8, throat: 1.62, pace: 0.75, breath: 0.3 }

/** The names of the tools are there to be learnt. */
const teaches: Manner = { pace: 0.78 }

/** How lines are spoken that are not simply said, and what is spelled otherwise than it sounds. */
const manners: Record<string, Manner & { spoken?: string }> = {
  oopsSound: { pace: 0.7 },
  focusSound: teaches,
  TorchSound: teaches,
  ThermoSound: teaches,
  InjectSound: teaches,
  BandaidSound: { ...teaches, stress: 'band' },
  StethoSound: teaches,
  SyrupSound: teaches,
  TweezerSound: teaches,
  voSelectToolSound: { ...teaches, stress: 'pick' },
  voPickSound: { stress: 'doctor' },
  youCanDoItSound: { stress: 'can' },
  /** Sorry rather than cross. */
  wrongSound: { pace: 0.7, melody: 0.6, tune: curve([0, 1], [1, -2]) },
  letsGiveSound: { stress: 'check' },
  choosePetSound: { asks: true },
  whatHappendSound: { asks: true },
  infectionSound: { stress: 'ear' },
  musicDontSound: { stress: 'loud ears' },
  brunoStuckSound: { stress: 'stuck' },
  dontWorrySound: { stress: 'worry better' },
  messyBrunoSound: { stress: 'messy clean' },
  letMeCheckSound: { stress: 'check still' },
  dontWorryCharlieSound: { stress: 'worry pinch' },
  iLoveYouSound: { stress: 'love' },
  hiKatySound: { spoken: 'Hi Katie!', stress: 'hi' },
  cavitySound: { spoken: "My Katie's teeth hurt!", stress: 'teeth' },
  byeSound: { pace: 0.6 },
}

const speakers = { pimsy, dozezi }

const lines = Object.fromEntries(
  sounds.flatMap(({ id, speaker, words, longest }) => {
    if (!words || !speaker) return []
    const { spoken = words, ...manner } = manners[id] ?? {}
    return [[id, () => soft(say(spoken, speakers[speaker], { within: longest! - 0.08, ...manner }))]]
  }),
)

/** Close by and friendly: no sharp hissing, and a little of the room. */
const soft = (voice: Sound): Sound => room(filter(voice, 'lowpass', 9500), 0.07, 0.12)

/** A syllable again and again, as in laughing and sobbing: each at its second, some semitones higher or lower. */
export function syllables(
  syllable: string,
  speaker: Speaker,
  manner: Manner,
  ...beats: [seconds: number, semitones: number, gain?: number][]
): Sound {
  return mix(
    ...beats.map(([start, semitones, gain = 1]): Placed => {
      const pitch = speaker.pitch * 2 ** (semitones / 12)
      return [start, full(say(syllable, speaker, { melody: 0, ...manner, pitch })), gain]
    }),
  )
}

/** A quick breath through the nose or the mouth. */
function breath(seconds: number, from: number, to: number, seed: number): Sound {
  const air = filter(noise(seconds, seed), 'bandpass', line([0, from], [seconds, to]), 1.2)
  return full(shape(air, line([0, 0], [seconds * 0.7, 1], [seconds, 0])))
}

const giggle = (syllable: string, count: number, beat: number, seed: number): Sound => {
  const next = random(seed)
  const manner = { pace: 1.3, breath: 0.6, tune: curve([0, 2], [1, -2]) }
  const beats = Array.from({ length: count }, (_, i): [number, number, number] => {
    return [i * beat, 5 - (6 * i) / count + next(), 1 - (0.4 * i) / count]
  })
  return syllables(syllable, pimsy, manner, ...beats)
}

/** A sniff, and three small sobs that sink. */
const sob = (semitones: number, seed: number): Sound => {
  const manner = { pace: 1.05, breath: 0.75, tune: curve([0, 2], [1, -3]) }
  const beats: [number, number, number][] = [
    [0.2, semitones, 1],
    [0.43, semitones - 1, 0.8],
    [0.67, semitones - 2.5, 0.6],
  ]
  return mix([0, breath(0.16, 1500, 2600, seed), 0.12], [0, syllables('[hh ah]', pimsy, manner, ...beats)])
}

/** A sound made with one long breath, whose loudness swells and dies away. */
const murmur = (phones: string, pace: number, tune: (share: number) => number): Sound => {
  const voice = say(phones, pimsy, { pace, melody: 0, breath: 0.55, tune })
  const length = voice.length / RATE
  return full(carry(voice, line([0, 0], [length * 0.3, 1], [length * 0.7, 0.8], [length, 0])))
}

/** Small and thin, as from a telephone or a toy. */
const smallSpeaker = (sound: Sound, from: number, to: number) =>
  warm(full(filter(filter(filter(sound, 'highpass', from), 'highpass', from), 'lowpass', to)), 1.6)

/** The air that a squeezed toy lets out. */
const squeak = (): Sound =>
  shape(filter(noise(0.15, 9), 'bandpass', line([0, 1800], [0.15, 2800]), 12), strike(0.02, 0.3))

const ownSounds: Record<string, () => Sound> = {
  watchSound: () => soft(murmur('[hh ah m m]', 0.55, curve([0, 0], [0.4, -2], [1, 8]))),
  tenseSound: () =>
    soft(
      mix(
        [0, murmur('[m m ah]', 0.45, curve([0, 1], [0.4, 3], [1, -2]))],
        [1, murmur('[m ah m ah]', 0.5, curve([0, 0], [0.3, 4], [1, -2])), 0.9],
        [2.1, murmur('[m m ah]', 0.45, curve([0, 2], [0.4, 4], [1, -3])), 0.8],
      ),
    ),
  sobbingSound: () => soft(mix([0, sob(4, 1)], [1.2, sob(3, 2), 0.9], [2.5, sob(1.5, 3), 0.75])),
  crySound: () =>
    soft(
      mix(
        [0, murmur('[w aa aa]', 0.53, curve([0, 2], [0.3, 6], [1, 0]))],
        [0.9, murmur('[w aa aa]', 0.55, curve([0, 1], [0.3, 4], [1, -2])), 0.8],
      ),
    ),
  laughSound: () =>
    mixLoop(
      3.3,
      [-0.04, giggle('[hh aa]', 7, 0.21, 1)],
      [1.55, breath(0.16, 1200, 2200, 4), 0.08],
      [1.75, giggle('[hh iy]', 6, 0.21, 2), 0.9],
      [3.08, breath(0.16, 1400, 2400, 6), 0.08],
    ),
  talkSound: () => soft(say('[b aa] [b uw] [d aa]', pimsy, { pace: 0.95 })),
  pimsyCunningSound: () => soft(giggle('[hh iy]', 3, 0.26, 3)),
  surpriseSound: () => soft(murmur('[uw uw uw]', 0.55, curve([0, -3], [0.4, 6], [1, 1]))),
  shockSound: () =>
    soft(
      mix(
        [0, breath(0.3, 900, 2200, 5), 0.25],
        [0.34, full(say('Oh no!', pimsy, { pace: 0.65, tune: curve([0, 3], [1, -1]) }))],
      ),
    ),
  ashOKSound: () => smallSpeaker(lines.ashOKSound!(), 400, 3200),
  charlieNoSound: () =>
    mix(
      [0, syllables('[r ao k]', parrot, { pace: 1.3 }, [0, 5]), 0.7],
      [0.3, full(say('No, no!', parrot, { within: 0.8 }))],
    ),
  charlieSobbingSound: () => {
    const manner: Manner = { pace: 1.1, croak: [0.5, 30], tune: curve([0, 2], [1, -4]) }
    return syllables('[r aa]', parrot, manner, [0, 4], [0.26, 3, 0.8], [0.7, 2, 0.9], [0.96, 0.5, 0.7])
  },
  charlieScreamSound: () =>
    say('Ouch!', parrot, { pitch: 540, melody: 0, pace: 0.8, croak: [0.4, 62], tune: curve([0, 4], [1, -6]) }),
  toyLoveSound: () =>
    mix([0, squeak()], [0.18, full(smallSpeaker(say('I love you!', toy, { within: 1.4, stress: 'love' }), 500, 5500))]),
}

export const voices: Record<string, () => Sound> = { ...lines, ...ownSounds }
