/** Machines, furniture and whatever else moves by itself. */
import {
  filter,
  full,
  line,
  mix,
  mixLoop,
  noise,
  noiseLoop,
  type Partial,
  type Placed,
  random,
  room,
  type Sound,
  shape,
  strike,
  tone,
  warm,
} from '../synth'
import { pop, whoosh } from './signs'
import { bubble } from './water'

const several = (count: number, part: (index: number) => Placed): Placed[] =>
  Array.from({ length: count }, (_, i) => part(i))

/** Something hard is struck: its partials tell whether it is of glass, metal or wood. */
const knock = (pitch: number, material: Partial[], fall: number): Sound =>
  shape(tone(fall, pitch, ...material), strike(0.001, fall))

const partials = (...all: Partial[]) => all
const GLASS = partials([1, 1], [2.3, 0.5, 0.15], [4.1, 0.25, 0.08])
const METAL = partials([1, 1], [1.47, 0.7], [2.09, 0.6], [2.56, 0.4, 0.06])
const WOOD = partials([1, 1], [1.6, 0.5, 0.06], [2.7, 0.35, 0.04])

/** Something soft and heavy lands. */
const thud = (pitch: number, length: number): Sound => {
  const body = tone(length, line([0, pitch * 1.8], [length * 0.3, pitch]), [1, 1], [2, 0.6], [3, 0.3])
  const touch = filter(noise(0.05, pitch), 'lowpass', 900)
  return mix([0, shape(body, strike(0.003, length))], [0, shape(touch, strike(0.002, 0.05)), 0.8])
}

/** A motor that hums below a stream of air. */
const blower = (hum: number, air: number, loudness: number, seed: number): Sound => {
  const stream = noiseLoop(
    2,
    seed,
    s => filter(s, 'bandpass', air, 0.45),
    s => filter(s, 'lowpass', air * 3),
  )
  return mixLoop(2, [0, full(stream)], [0, tone(2, hum, [1, 1], [2, 0.7], [3, 0.3], [6, 0.15]), loudness])
}

/** A spring: its pitch wobbles while it dies away. */
const boing = (from: number, to: number, length: number): Sound => {
  const path = line([0, from], [length, to])
  const wobble = (t: number) => path(t) * (1 + 0.12 * Math.sin(2 * Math.PI * 17 * t))
  const spring = tone(length, wobble, [1, 1], [2, 0.5, length], [3, 0.35, length * 0.7], [4, 0.15, length * 0.5])
  return shape(spring, strike(0.008, length * 1.5))
}

/** The blades slide along each other and meet. */
const snip = (seed: number): Sound =>
  mix(
    [0, whoosh(0.14, 3000, 4500, 5200, seed, 1.5), 0.5],
    [0.13, knock(2700, METAL, 0.12), 0.25],
    [0.13, shape(filter(noise(0.04, seed + 50), 'bandpass', 3500), strike(0.001, 0.04)), 0.8],
  )

/** A cheeky little germ flies by: it buzzes up to its height and down again. */
const buzz = (pitch: number, length: number, wobble: number): Sound => {
  const path = (t: number) =>
    pitch * (1 + 0.5 * Math.sin((Math.PI * t) / length)) * (1 + 0.06 * Math.sin(2 * Math.PI * wobble * t))
  const rasp = tone(length, path, ...Array.from({ length: 12 }, (_, i): Partial => [i + 1, (i + 1) ** -0.6]))
  return shape(filter(rasp, 'bandpass', 1500, 0.8), t => Math.sin((Math.PI * t) / length) ** 1.5)
}

export const things: Record<string, () => Sound> = {
  waterMachineSound: () => blower(210, 1500, 0.12, 1),
  dryerSound: () => blower(130, 1000, 0.2, 2),
  shakeSound: () => {
    const next = random(3)
    const bead = () => knock(900 + 500 * next(), WOOD, 0.06)
    return mixLoop(0.6, ...several(12, i => [i * 0.05 + 0.01 * next(), bead(), i % 2 ? 0.5 : 1]))
  },
  scissorSound: () => mixLoop(4 * 0.58, ...several(4, i => [i * 0.58, snip(i + 4)])),
  fireSound: () => {
    const next = random(5)
    const fat = noiseLoop(
      4,
      6,
      s => filter(s, 'highpass', 2500),
      s => filter(s, 'lowpass', 8000),
    )
    const sizzle = shape(fat, t => 0.7 + 0.2 * Math.sin(Math.PI * t) + 0.1 * Math.sin(3.5 * Math.PI * t))
    const crackle = (seed: number) =>
      shape(filter(noise(0.025, seed), 'bandpass', 900 + 2500 * next(), 1.5), strike(0.0007, 0.02))
    return mixLoop(4, [0, sizzle, 0.1], ...several(90, i => [4 * next(), crackle(100 + i), 0.3 + 1.2 * next() ** 3]))
  },
  cageSound: () => {
    const hinge = tone(0.25, line([0, 900], [0.12, 1250], [0.25, 1050]), [1, 1], [2, 0.6], [3, 0.3])
    return mix(
      [0, knock(1500, METAL, 0.09), 0.8],
      [0.09, shape(hinge, line([0, 0], [0.06, 0.5], [0.25, 0])), 0.6],
      [0.34, knock(1100, METAL, 0.12)],
    )
  },
  flySound: () => {
    const flap = (seed: number) =>
      mix([0, whoosh(0.2, 350, 900, 400, seed, 0.7)], [0.17, whoosh(0.15, 500, 700, 500, seed + 10, 0.7), 0.35])
    return mixLoop(4 * 0.37, ...several(4, i => [i * 0.37, flap(i + 10)]))
  },
  catJumpSound: () => mix([0, boing(330, 700, 0.42)], [0.42, thud(180, 0.1), 0.3]),
  dogJumpSound: () => mix([0, whoosh(0.4, 300, 900, 400, 12), 0.5], [0.42, thud(105, 0.3)], [0.5, thud(120, 0.2), 0.4]),
  fallSound: () => {
    const whistle = shape(tone(0.25, line([0, 1300], [0.25, 480])), line([0, 0], [0.02, 0.35], [0.22, 0.4], [0.25, 0]))
    return mix([0, whistle], [0.25, thud(120, 0.25)], [0.3, boing(240, 180, 0.25), 0.3])
  },
  windowSound: () =>
    mix([0, whoosh(0.28, 400, 800, 600, 13), 0.6], [0, knock(700, WOOD, 0.07), 0.4], [0.28, knock(320, WOOD, 0.16)]),
  curtainSound: () => {
    const next = random(14)
    const rings = several(9, i => [0.04 * i + 0.015 * next(), knock(2300 + 700 * next(), WOOD, 0.03), 0.2])
    return mix([0, whoosh(0.47, 1500, 3200, 2000, 15, 0.6)], ...rings)
  },
  trollySound: () => {
    const next = random(16)
    const wheels = several(10, i => [i * 0.05, knock(420 + 200 * next(), WOOD, 0.06), 0.5])
    const bottles = several(3, i => [0.04 + 0.15 * i, knock(2100 + 500 * next(), GLASS, 0.3), 0.35])
    return room(mix(...wheels, ...bottles), 0.1, 0.1)
  },
  germsAttackSound: () => {
    const next = random(17)
    const germ = () => buzz(150 + 170 * next(), 0.3 + 0.4 * next(), 9 + 9 * next())
    return mixLoop(3.7, ...several(18, i => [(3.7 * (i + 0.6 * next())) / 18, germ(), 0.4 + 0.6 * next()]))
  },
  germsKillSound: () => {
    const squish = filter(noise(0.14, 18), 'bandpass', line([0, 2500], [0.14, 700]), 1.2)
    const sigh = tone(0.3, line([0, 1100], [0.3, 380]), [1, 1], [2, 0.3])
    return mix(
      [0, pop(600, 0.1)],
      [0, full(warm(shape(squish, strike(0.002, 0.13)), 2)), 0.6],
      [0.06, shape(sigh, strike(0.01, 0.35)), 0.35],
    )
  },
  removeSound: () => bubble(420, 0.2),
}
