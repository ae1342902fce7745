/** The doctor with Bruno. Where she touches him, her pose shows him and his chair, too. */
import type { Action, Figure, From, Kind } from '../../library/form'
import { vary } from '../../library/figures'
import { doctor } from '../doctor/figure'
import { bubble, speech } from '../doctor/speech'
import { MIRRORED } from './figure'
import { armsBefore, before } from '../doctor/outfits'
import { pose, reachingOver } from '../doctor/pose'
import { chairInPose } from '../blocks/room'
import { endless, finish, silence, sound } from '../actions'

/** He sits on his chair, in front of her. */
const sitting = <const K extends Kind>(dog: K) => ({
  bruno: [dog, 7.4, 101.6, MIRRORED],
  floorShadow: ['sh', 21.8, 157.3, MIRRORED],
  ...chairInPose,
}) as const
const eyesDown = { eyes: { what: 'Eyefrontblinkdown' } } as const

// ------------------------------------------------------------ what she says

const [line, x, y, look, grows] = bubble(117, 21, 10, 109, [130.1, -36.5], [296.6, -13.7])
export const bodyBabynorDocdial1thermometer = speech(117, { line: [line, x, y, { ...look, ...MIRRORED }, grows] },
  { 15: sound('messyBrunoSound'), 116: finish('timeToStart') })

// Her hand beside him, and on him.
const besideHim = { elbow: [82, 62], wrist: [104, 82], hand: 0 } as const
const onHisHead = { elbow: [76, 52], wrist: [34, 44], hand: 60 } as const
const atHisNeck = { elbow: [74, 58], wrist: [38, 66], hand: 60 } as const

const STROKES = [10, 21, 32, 43, 54, 65, 76, 88, 99]
const bark = sound('barkSound')
/** She strokes him, and speaks when he has barked. */
export const bodyBabyDoctor_dog_pamperdialog = reachingOver(pose(110, {
  line: bubble(110, 25, 10, 99, [70, -115.2], [92.8, -115.2]),
  ...sitting('dogbarkcopy3'),
  ...vary<Figure>(armsBefore(doctor), {
    ...eyesDown,
    rightHand: { frame: { 0: 0, 8: 8, 102: 0 } },
    mouth: { what: { 0: 'Babymouth01_1', 10: 'Babymouth01lipsyn_1', 109: 'Babymouth01_1' }, frame: { 0: 1, 10: 0, 18: '0+', 99: 0, 109: 1 } },
  }),
}, {
  head: { ...Object.fromEntries(STROKES.map((frame, i) => [frame, { turn: i % 2 ? -2 : 4 }])), 109: { turn: 0 } },
  right: { 5: besideHim, ...Object.fromEntries(STROKES.map((frame, i) => [frame, i % 2 ? atHisNeck : onHisHead])), 104: besideHim, 109: { upper: 0, lower: 0, hand: 0 } },
}, { 0: bark, 10: sound('dontWorrySound'), 19: bark, 109: finish('barkDiagDone') }), 5, 104, 'rightHand', 'rightForearm')

// ------------------------------------------------------------ what she gives him

/** She bends over him, reaches over the chair, and he snaps what is in her hand. */
const gives = <const K extends Kind>(frames: number, dog: K, held: number, actions: From<Action>) => reachingOver(pose(frames, {
  ...sitting(dog),
  ...vary<Figure>(armsBefore(doctor), { ...eyesDown, leftHand: { frame: { 0: held, 26: 0 } } }),
}, {
  head: { 8: { turn: 6 }, 17: { turn: -11.9 }, 25: { turn: -7.2 }, 33: { turn: -11.9 }, 41: { turn: 0 } },
  left: {
    9: { elbow: [-82, 62], wrist: [-104, 82] }, 18: { upper: 0, wrist: [-70, 112] }, 26: { wrist: [-52, 108] },
    33: { elbow: [-82, 62], wrist: [-104, 82] }, 41: { upper: 0, lower: 0 },
  },
}, actions), 9, 33, 'leftHand', 'leftForearm')

export const bodyBabyDoctorANI_eat_dogcopy = gives(100, 'dognormal_Sausage', 22, { 26: endless('eatSound', 'eatSND'), 99: [silence('eatSND'), finish('foodDone')] })
export const bodyBabyDoctor_dog_bonetoycopy = gives(43, 'dognormal_bone', 23, { 42: finish('boneTaken') })

/** She strokes him. */
export const bodyBabyDoctor_dog_pamper = pose(25, before<Figure>({
  ...sitting('dognormalpampercopy'),
  ...vary<Figure>(armsBefore(doctor), { ...eyesDown, rightHand: { frame: 8 } }),
}, 'rightHand', 'rightForearm'), {
  head: { 12: { turn: 6 }, 24: { turn: 0 } },
  right: { 0: onHisHead, 12: atHisNeck, 24: onHisHead },
})
