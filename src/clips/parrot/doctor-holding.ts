/** The doctor with Charlie on her arm, where he stays from pose to pose. He gets his chilli there, and is stroked. */
import { by, home, type Figure, type From, type Pair } from '../../library/form'
import { vary } from '../../library/figures'
import type { Arm } from '../doctor/arm'
import { doctor } from '../doctor/figure'
import { bubble } from '../doctor/speech'
import { onArm } from './figure'
import { pose, type Motion } from '../doctor/pose'
import { after, endless, finish, goOn, silence, sound, stop } from '../actions'

const { rightHand, rightForearm, leftHand, leftForearm, ...rest } = vary<Figure>(doctor, { rightHand: { frame: 37 } })
const carrying = { rightHand: rightHand!, rightForearm: rightForearm!, ...rest }
const free = { leftHand: leftHand!, leftForearm: leftForearm! }

/** He stands on her wrist. Her arm rises and sinks a little, and he with it. */
const bob = (rows: From<number>): Pick<Motion, 'right'> => ({
  right: Object.fromEntries(Object.entries(rows).map(([frame, up]) => [frame, { elbow: [76, 64 - up] as Pair, wrist: [57, 104 - up] as Pair, hand: 66 }])),
})
const bobs = (rows: From<number>) => Object.fromEntries(Object.entries(rows).map(([frame, up]) => [frame, up ? by({ y: -up }) : home]))

const calm = { 0: 0, 12: 2, 24: 0 }
export const bodyBaby_parrot_normal = pose(25, {
  parrot: [...onArm('parrot_normal'), bobs(calm)],
  ...free, ...carrying,
}, { ...bob(calm), head: { 12: { turn: 2.2, y: -1 }, 24: { turn: 0, y: 0 } }, body: { 12: { tall: 1.005 }, 24: { tall: 1 } } })

const quick = { 0: 0, 5: 1.8, 10: 0 }
export const bodyBaby_parrot_laugh = pose(11, {
  parrot: [...onArm('parrot_normal'), bobs(quick)],
  ...free, ...vary<Figure>(carrying, { mouth: { frame: 7, scale: 0.95 } }),
}, { ...bob(quick), head: { 5: { turn: 1.9, y: -3.5 }, 10: { turn: 0, y: 0 } } })

// ------------------------------------------------------------ her other hand is busy with him

/** Her hand lies on his breast. */
const strokes = { elbow: [-62, 74], wrist: [14, 84], hand: -78 } as const
const stroking = vary<Figure>(free, { leftHand: { frame: 8 } })
const upwards = { ...strokes, wrist: [27, 73], hand: -90 } as const

/** She strokes him three times, and feels that he is wet. */
export const bodyBaby_parrot_norpamper = pose(25, {
  ...stroking,
  parrot: [...onArm('parrot_normal'), bobs(calm)],
  ...vary<Figure>(carrying, { eyes: 'Eyefrontblinkdown' }),
}, { ...bob(calm), head: { 0: { turn: -2.5, x: -4 }, 12: { turn: 2.2, x: 4 }, 24: { turn: -2.5, x: -4 } }, left: { 0: strokes, 12: upwards, 24: strokes } }, { 24: after(3, 'loopCntH', stop, goOn('wetDiag')) })

/** "You're all wet!" She rocks him, and strokes him on. */
const rocking = <T>(one: T, other: NoInfer<T>) => ({ 0: one, 12: other, 24: one, 36: other, 48: one, 63: other, 75: one })
export const bodyBaby_parrot_norpamperdialog = pose(76, {
  line: bubble(76, 40, 7, 68),
  ...vary<Figure>(stroking, { leftHand: { frame: { 0: 8, 72: 0 } } }),
  parrot: [...onArm('parrot_normal'), bobs(rocking(0, 2))],
  ...vary<Figure>(carrying, {
    eyes: 'Eyefrontblinkdown',
    mouth: { frame: { 0: 1, 8: 5, 12: 1, 15: 7, 19: 3, 24: 1, 32: 5, 36: 1, 39: 7, 43: 3, 48: 1, 54: 3, 59: 5, 63: 1, 66: 7, 70: 1 } },
  }),
}, {
  ...bob(rocking(0, 2)), head: rocking({ turn: -2.5, x: -4.5 }, { turn: 2.2, x: 4.5 }), left: { ...rocking<Arm>(strokes, upwards), 75: { upper: 0, lower: 0, hand: 0 } },
}, { 6: sound('wetSound'), 75: finish('pimsyCharlieRubDone') })

/** Her hand as when she showed him the chilli, and at his beak. */
const holds = { wrist: [-24, 92], hand: -100 } as const
const gives = { wrist: [-3, 107], hand: -128 } as const
/** He gets the chilli for which he has come. */
export const bodyBaby_parrot_eatchilli = pose(35, {
  ...vary<Figure>({ leftHand: free.leftHand }, { leftHand: { frame: { 0: 14, 16: 0, 29: 8 } } }),
  leftHeld: ['cookiescopy', -50, 140, { frame: 2, scale: [0.5, 0.72], rotation: -90, on: '0-9' }],
  leftForearm: free.leftForearm,
  parrot: [...onArm('parrot_eatingchilli'), bobs({ 0: 0, 10: 1.2, 20: 0 })],
  ...vary<Figure>(carrying, { eyes: 'Eyefrontblinkdown' }),
}, {
  ...bob({ 0: 0, 10: 1.2, 20: 0 }),
  head: { 10: { turn: -3.2 }, 20: { turn: 0 } },
  left: { 0: holds, 9: gives, 11: {}, 20: { lower: 0, hand: 0 }, 25: {}, 34: strokes },
}, { 13: endless('eatSound', 'eatSND'), 34: [stop, silence('eatSND'), goOn('ruCharlieAnim')] })
