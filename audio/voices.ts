/** Everybody who speaks, and how each line is spoken. */
import { sounds } from './sounds'
import { type Manner, type Speaker, say } from './speech'
import {
  carry,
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

/** A small girl: high and warm, and slow enough for toddlers. */
const pimsy: Speaker = { pitch: 325, melody: 1.4, throat: 1.2, pace: 0.82, breath: 0.5 }

/** A friendly grown-up. */
const dozezi: Speaker = { pitch: 205, melody: 1.3, throat: 1.02, pace: 0.92, breath: 0.35 }

const parrot: Speaker = { pitch: 430, melody: 1.6, throat: 1.5, pace: 0.9, breath: 0.6, croak: [0.75, 62] }

const toy: Speaker = { pitch: 560, melody: 1.2, throat: 1.62, pace: 0.75, breath: 0.3 }

/** A question rises at its end, a cheer has its height early, a sorry word sinks. */
const asks: Manner = { tune: line([0.65, 0], [1, 5]) }
const cheers: Manner = { tune: line([0, 0], [0.35, 4], [1, -1]) }
const sorry: Manner = { tune: line([0, 1], [1, -4]), pace: 0.7 }

/** How lines are spoken that are not simply said, and what is spelled otherwise than it sounds. */
const manners: Record<string, Manner & { spoken?: string }> = {
  awesomeSound: cheers,
  superbSound: cheers,
  youCanDoItSound: cheers,
  comeonSound: cheers,
  byeSound: { tune: line([0, 1], [0.4, 4], [1, 0]), pace: 0.6 },
  oopsSound: { tune: line([0, 2], [0.5, 3], [1, -3]) },
  wrongSound: sorry,
  noSound: { tune: line([0, 2], [1, -3]) },
  choosePetSound: asks,
  whatHappendSound: asks,
  hiKatySound: { ...cheers, spoken: 'Hi, Katie!' },
  cavitySound: { spoken: "My Katie's teeth hurt!" },
}

const lines = Object.fromEntries(
  sounds.flatMap(({ id, speaker, words, longest }) => {
    if (!words || !speaker) return []
    const { spoken = words, ...manner } = manners[id] ?? {}
    return [[id, () => soft(sayWithin(longest!, spoken, speaker === 'pimsy' ? pimsy : dozezi, manner))]]
  }),
)

/** Says a line at its speaker's pace, or as much faster as its time demands. */
function sayWithin(longest: number, text: string, speaker: Speaker, manner: Manner = {}): Sound {
  let pace = manner.pace ?? speaker.pace
  for (;;) {
    const sound = say(text, speaker, { ...manner, pace })
    const excess = sound.length / RATE / (longest - 0.05)
    if (excess <= 1) return sound
    pace *= Math.max(1.02, excess)
  }
}

/** Close by and friendly: no sharp hissing, and a little of the room. */
const soft = (voice: Sound): Sound => room(filter(voice, 'lowpass', 8500), 0.06, 0.2)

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
      return [start, full(say(syllable, speaker, { ...manner, pitch })), gain]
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
  const manner = { pace: 1.3, melody: 0.5, breath: 0.6, tune: line([0, 2], [1, -2]) }
  const beats = Array.from({ length: count }, (_, i): [number, number, number] => {
    return [i * beat, 5 - (6 * i) / count + next(), 1 - (0.4 * i) / count]
  })
  return syllables(syllable, pimsy, manner, ...beats)
}

/** A sniff, and three small sobs that sink. */
const sob = (semitones: number, seed: number): Sound => {
  const manner = { pace: 1.05, breath: 0.75, tune: line([0, 2], [1, -3]) }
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
  watchSound: () => soft(murmur('[hh m m m]', 0.5, line([0, -1], [0.35, -2], [1, 7]))),
  tenseSound: () =>
    soft(
      mix(
        [0, murmur('[m m m]', 0.45, line([0, 1], [0.4, 3], [1, -2]))],
        [1, murmur('[m m ah m]', 0.5, line([0, 0], [0.3, 4], [1, -2])), 0.9],
        [2.1, murmur('[m m m]', 0.45, line([0, 2], [0.4, 4], [1, -3])), 0.8],
      ),
    ),
  sobbingSound: () => soft(mix([0, sob(4, 1)], [1.2, sob(3, 2), 0.9], [2.5, sob(1.5, 3), 0.75])),
  crySound: () =>
    soft(
      mix(
        [0, murmur('[w aa aa]', 0.5, line([0, 2], [0.3, 6], [1, 0]))],
        [0.9, murmur('[w aa aa]', 0.55, line([0, 1], [0.3, 4], [1, -2])), 0.8],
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
  surpriseSound: () => soft(murmur('[uw uw uw]', 0.55, line([0, -3], [0.4, 6], [1, 1]))),
  shockSound: () =>
    soft(
      mix(
        [0, breath(0.3, 900, 2200, 5), 0.25],
        [0.34, full(say('Oh no!', pimsy, { pace: 0.65, tune: line([0, 4], [0.5, 2], [1, -3]) }))],
      ),
    ),
  ashOKSound: () => smallSpeaker(lines.ashOKSound!(), 400, 3200),
  charlieNoSound: () =>
    mix(
      [0, syllables('[r ao k]', parrot, { pace: 1.3 }, [0, 5]), 0.7],
      [0.3, full(sayWithin(0.85, 'No, no!', parrot, { tune: line([0, 3], [1, -4]) }))],
    ),
  charlieSobbingSound: () => {
    const manner: Manner = { pace: 1.1, croak: [0.5, 30], tune: line([0, 2], [1, -4]) }
    return syllables('[r aa]', parrot, manner, [0, 4], [0.26, 3, 0.8], [0.7, 2, 0.9], [0.96, 0.5, 0.7])
  },
  charlieScreamSound: () =>
    say('Ouch!', parrot, { pitch: 540, pace: 0.8, croak: [0.4, 62], tune: line([0, 4], [1, -6]) }),
  toyLoveSound: () => mix([0, squeak()], [0.18, full(smallSpeaker(sayWithin(1.45, 'I love you!', toy), 500, 5500))]),
}

export const voices: Record<string, () => Sound> = { ...lines, ...ownSounds }
