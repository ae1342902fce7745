/** What has happened to each patient: small scenes in a round window. */
import { vary } from '../../library/figures'
import { clip, fill, home, type Mask } from '../../library/form'
import { encode, oval, ovals } from '../../library/paths'
import { cat, joints as catJoints } from '../cat/figure'
import { posed } from '../blocks/joints'
import { joints as rabbitJoints, rabbit } from '../rabbit/figure'
import { sound, stop } from '../actions'

export const Mc_Petpopup = clip(4, {
  rim: ['cghj', 0, 0, { on: '2-3' }],
  rain: ['rainin', -7.9, -22, { scale: [1.082, 1.061], alpha: 0.449, on: 2 }],
  mc1: ['fjfjfdfnndg', 18.5, -12.6, { scale: 1.35, on: 0 }],
  mc2: ['xcdnty', 0.6, -4, { scale: 1.4, on: 1 }],
  mc3: ['vgjhkj', -14.5, 4.7, { reg: [0.3, 0], on: 2 }],
  mc4: ['xghfvdfft', 6.9, -2.9, { on: 3 }],
  rimBehind: ['cghj'],
  glow: ['_281', -251.8, -252.6, { scale: [1.55, 1.671] }],
}, { 0: stop }, { caty: 0, bunny: 1, charlie: 2, bruno: 3 })

// ------------------------------------------------------------ Caty and her dish full of ice cream

const { mouth, eyes, head, nearHindLeg, ...trunk } = vary(cat, { mouth: { what: 'lipcopy', frame: '0+', loop: false }, eyes: 'cateyedowncopy' })
const leaning = { ...catJoints, body: [[10, 90], 'body'] } as const
const bends = { turn: -10.5, x: -24, y: 17 } as const
const deep = { body: { turn: -9.7 }, nearLeg: { turn: -11, x: -9, y: 2, scale: [1, 0.83] }, tail: { turn: -15.4 } } as const
export const fjfjfdfnndg = clip(28, posed({
  mouth, eyes, head, sweets: ['_304', -134.9, 16.3, 0.5], nearHindLeg, ...trunk,
}, leaning, {
  7: { head: { turn: -10.5, x: -6, y: 10 }, body: { turn: -4 }, nearLeg: { x: -4, scale: [1, 0.9] }, tail: { turn: 4.3 } },
  14: { ...deep, head: bends },
  19: { ...deep, head: { ...bends, turn: -2.3 } },
  27: home,
}), { 1: sound('lickSound', 'lickSND') }, { end: 27 })

// ------------------------------------------------------------ Bunny and the loud music

const nodding = { ...rabbitJoints, head: [...rabbitJoints.head, 'headphones', 'headphonesBehind'] } as const
const nods = (turn: number, tail: number) => ({ head: { turn, x: turn / 4, y: -turn / 4 }, body: { turn: turn / 6 }, tail: { turn: tail }, nearPaw: { scale: [1, 1 - turn / 90] as const }, farPaw: { scale: [1, 1 - turn / 90] as const } })
const { nearHindLeg: hind, nearPaw: paw, mouth: lip, eyes: look, head: face, ...others } = vary(rabbit, { mouth: { frame: 2 } })
const quaver = ovals([-3, 9, 10, 8]) + encode([[0, -12], [2.5, -12], [2.5, 9], [0, 9]], [[2.5, -12], [4, -8, 9, -5], [10, -1, 7, 4], [8, -3, 2.5, -5]])
/** The notes dance to it. */
const small = (x: number, y: number, colour: string) =>
  [fill(colour, quaver), x, y, 1.3, { 5: { y: y - 9, rotation: 18 }, 10: home, 15: { y: y - 9, rotation: -18 }, 20: home }] as const
const note = (x: number, y: number, rotation: number) =>
  ['Mc_music', x, y, { scale: [0.23, 0.23], rotation }, { 10: { y: y - 6, scale: [0.29, 0.29], rotation: -rotation }, 20: home }] as const
export const xcdnty = clip(21, {
  ...posed({
    headphones: ['gkhblg', -27.1, -8.5], nearHindLeg: hind, nearPaw: paw, mouth: lip, eyes: look, head: face,
    headphonesBehind: ['fthktk', -27.1, -8.5], ...others,
  }, nodding, { 5: nods(-4.7, 3.9), 10: nods(-11.9, 0), 15: nods(-4.7, 3.9), 20: home }),
  note1: note(-128, -70, -14), note2: note(110, -70, 14), note3: note(-140, 30, 10), note4: note(132, 10, -10), note5: note(60, -125, 6),
  small1: small(-104, -106, '#FF7FA8'), small2: small(142, -34, '#FFC53D'), small3: small(-146, -18, '#FFC53D'), small4: small(96, -112, '#FF7FA8'),
}, {}, { end: 20 })

// ------------------------------------------------------------ Charlie in the rain

const window: Mask = { 0: [oval(370, 370), 13.3, -5.4] }
const drop = (x: number, y: number) => ['WaterDownst3', x, y, { frame: '2+', rotation: 2.9, mask: window }] as const
export const vgjhkj = clip(1, {
  drop1: drop(-0.7, -4.4),
  drop2: drop(32.6, -20.9),
  drop3: drop(17, -52.2),
  parrot: ['parrot_normal', -2.3, -0.8, { scale: 1.2, skew: [0, 180], mask: window }],
  garden: ['_312_', -208.2, -255.2, { scale: 0.7353, mask: window }],
}, {}, { end: 0 })
export const WaterDownst3 = clip(25, { drop: [fill('rgba(92,178,240,0.75)', encode([[0, -9], [7, 1, 5, 5], [0, 10, -5, 5], [-7, 1, 0, -9]])), 0, 0, { on: 2 }] })
export const rainin = clip(4, {
  rain: ['_314_', -157.5, -155.2, { scale: 0.965 }, { 2: { x: -169.4, y: -139.9, scale: 0.92, way: 'jump' } }],
})
