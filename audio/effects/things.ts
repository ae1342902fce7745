/** Machines, furniture and whatever else moves by itself. */
import {
  burst,
  filter,
  full,
  line,
  mix,
  mixLoop,
  noiseLoop,
  overtones,
  random,
  ring,
  several,
  shape,
  tone,
} from '../synth'
import { pop, whoosh } from './signs'
import { bubble } from './water'

/** Something hard is struck: its partials tell whether it is of glass, metal or wood. */
const glass = (pitch: number, fall: number) => ring(fall, pitch, [1, 1], [2.3, 0.5, 0.15], [4.1, 0.25, 0.08])
/**
 * None of these multiples is whole, so the partials clash and the ear hears a clang rather than a
 * sung note.
 */
const metal = (pitch: number, fall: number) => ring(fall, pitch, [1, 1], [1.47, 0.7], [2.09, 0.6], [2.56, 0.4, 0.06])
const wood = (pitch: number, fall: number) => ring(fall, pitch, [1, 1], [1.6, 0.5, 0.06], [2.7, 0.35, 0.04])

/** A motor that hums below a stream of air. */
const blower = (hum: number, air: number, loudness: number, seed: number) => {
  const stream = noiseLoop(2, seed, ['bandpass', air, 0.45], ['lowpass', air * 3])
  // Two seconds must hold whole turns of the hum, so that its wave ends where it began: 210 Hz
  // makes 420 turns, 130 Hz makes 260.
  return mixLoop(2, [0, full(stream)], [0, tone(2, hum, [1, 1], [2, 0.7], [3, 0.3], [6, 0.15]), loudness])
}

/** The blades slide along each other and meet. */
const snip = (seed: number) =>
  mix(
    [0, whoosh(0.14, 3000, 4500, 5200, seed, 1.5), 0.5],
    [0.13, metal(2700, 0.12), 0.25],
    [0.13, burst(0.04, 3500, seed + 50), 0.8],
  )

/** A cheeky little germ flies by: it buzzes up to its height and down again. */
const buzz = (pitch: number, length: number, wobble: number) => {
  // From 200 Hz it climbs to 300 Hz halfway and comes back, while the wobble adds or takes up to 6
  // percent.
  const path = (t: number) =>
    pitch * (1 + 0.5 * Math.sin((Math.PI * t) / length)) * (1 + 0.06 * Math.sin(2 * Math.PI * wobble * t))
  const rasp = tone(length, path, ...overtones(...Array.from({ length: 12 }, (_, i) => (i + 1) ** -0.6)))
  // The power works only while `t` stays within `length`: beyond it the sine turns negative, and a
  // broken power of that is NaN.
  return shape(filter(rasp, 'bandpass', 1500, 0.8), t => Math.sin((Math.PI * t) / length) ** 1.5)
}

export const things = {
  waterMachineSound: () => blower(210, 1500, 0.12, 1),
  dryerSound: () => blower(130, 1000, 0.2, 2),
  shakeSound: () => {
    // Times and pitches are drawn in turn from one generator, so an added or moved draw changes
    // the beads after it.
    const next = random(3)
    const bead = () => wood(900 + 500 * next(), 0.06)
    // The beads fall to one side and to the other while it swings once.
    const side = (start: number, loud: number) =>
      several(6, i => [start + i * 0.014 + 0.006 * next(), bead(), loud * 0.6 ** i])
    // The second side starts at half the loop. The last bead of a side is over about 0.14 s after
    // its start, before the other side begins at 0.167 s.
    return mixLoop(1 / 3, ...side(0, 1), ...side(1 / 6, 0.8))
  },
  scissorSound: () => mixLoop(4 * 0.58, ...several(4, i => [i * 0.58, snip(i + 4)])),
  fireSound: () => {
    const next = random(5)
    const fat = noiseLoop(4, 6, ['highpass', 2500], ['lowpass', 8000])
    // In 4 s the two waves make 2 and 7 whole turns, so the loudness, between 0.4 and 1, meets
    // itself where the loop closes.
    const sizzle = shape(fat, t => 0.7 + 0.2 * Math.sin(Math.PI * t) + 0.1 * Math.sin(3.5 * Math.PI * t))
    const crackle = (seed: number) => burst(0.02, 900 + 2500 * next(), seed, 1.5)
    // The cube keeps most crackles quiet and lets a few leap out: a draw of 0.5 gives 0.45, a draw
    // near 1 almost 1.5.
    return mixLoop(4, [0, sizzle, 0.1], ...several(90, i => [4 * next(), crackle(100 + i), 0.3 + 1.2 * next() ** 3]))
  },
  cageSound: () => {
    const latch = (pitch: number, seed: number) =>
      mix([0, metal(pitch, 0.12), 0.5], [0, full(burst(0.05, pitch * 1.6, seed, 0.8))])
    const hinge = tone(0.25, line([0, 900], [0.12, 1250], [0.25, 1050]), [1, 1], [2, 0.6], [3, 0.3])
    // The hinge starts at 0.09 s and lasts 0.25 s, so it falls silent just as the second, lower
    // latch strikes at 0.34 s.
    return mix(
      [0, latch(2600, 18), 0.7],
      [0.09, shape(hinge, line([0, 0], [0.06, 0.5], [0.25, 0])), 0.35],
      [0.34, latch(1900, 19)],
    )
  },
  flySound: () => {
    const flap = (seed: number) =>
      mix([0, whoosh(0.2, 350, 900, 400, seed, 0.7)], [0.17, whoosh(0.15, 500, 700, 500, seed + 10, 0.7), 0.35])
    return mixLoop(4 * 0.37, ...several(4, i => [i * 0.37, flap(i + 10)]))
  },
  windowSound: () => mix([0, whoosh(0.28, 400, 800, 600, 13), 0.6], [0, wood(700, 0.07), 0.4], [0.28, wood(320, 0.16)]),
  curtainSound: () => {
    const next = random(14)
    // The jitter is smaller than the step of 0.04 s, so the rings keep their order along the rail.
    const rings = several(9, i => [0.04 * i + 0.015 * next(), wood(2300 + 700 * next(), 0.03), 0.2])
    return mix([0, whoosh(0.47, 1500, 3200, 2000, 15, 0.6)], ...rings)
  },
  trollySound: () => {
    const next = random(16)
    const wheels = several(10, i => [i * 0.05, wood(420 + 200 * next(), 0.06), 0.5])
    const bottles = several(3, i => [0.04 + 0.15 * i, glass(2100 + 500 * next(), 0.3), 0.35])
    return mix(...wheels, ...bottles)
  },
  germsAttackSound: () => {
    const next = random(17)
    const germ = () => buzz(150 + 170 * next(), 0.3 + 0.4 * next(), 9 + 9 * next())
    // Each germ starts in the first 60 percent of its own slot of about 0.21 s. That spreads them
    // evenly without a beat, and as each lasts at least 0.3 s, they overlap.
    return mixLoop(3.7, ...several(18, i => [(3.7 * (i + 0.6 * next())) / 18, germ(), 0.4 + 0.6 * next()]))
  },
  germsKillSound: () => {
    const squish = burst(0.14, line([0, 2500], [0.14, 700]), 18, 1.2)
    const sigh = ring(0.3, line([0, 1100], [0.3, 380]), [1, 1], [2, 0.3])
    return mix([0, pop(560, 0.1)], [0, full(squish), 0.6], [0.06, sigh, 0.35])
  },
  removeSound: () => mix([0, bubble(760, 0.16)], [0.05, bubble(1150, 0.1), 0.5]),
}
