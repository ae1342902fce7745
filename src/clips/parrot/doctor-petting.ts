/** The doctor with Charlie on his chair: she feeds and strokes him. Her pose shows him and the chair, too. */
import type { Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { doctor } from '../doctor/figure'
import { armsBefore, before } from '../doctor/outfits'
import { onChair } from './figure'
import { pose, reachingOver } from '../doctor/pose'
import { after, endless, finish, silence } from '../actions'

/** She bends down and holds a chilli to his beak; he snaps it, and chews. */
export const bodyBabyDoctorANI_parrot = reachingOver(pose(69, {
  ...onChair('parrotnormalstetchilli'),
  ...vary<Figure>(armsBefore(doctor), {
    eyes: { what: { 0: 'Eyefrontblink', 10: 'Eyefrontblinkdown', 43: 'Eyefrontblink' } },
    mouth: { frame: { 0: 1, 34: 7 } },
    rightHand: { frame: { 0: 14, 26: 0 } },
  }),
  rightHeld: ['cookiescopy', 50, 138, { frame: 2, scale: [0.5, 0.72], rotation: -90, on: '0-19' }],
}, {
  head: { 10: { turn: 6 }, 19: { turn: -11.9, y: 3 }, 25: {}, 34: { turn: 0, y: 0 } },
  right: { 0: { wrist: [58, 104], hand: 60 }, 10: { wrist: [72, 104], hand: 84 }, 19: { wrist: [51, 106], hand: 96 }, 25: {}, 34: { lower: 0, hand: 0 } },
}, { 25: endless('eatSound', 'eatSND'), 68: [silence('eatSND'), finish('eatAnimDone')] }), 3, 31, 'rightHand', 'rightHeld', 'rightForearm')

/** She strokes his back, three times. */
const strokes = { elbow: [-84, 64], wrist: [-60, 96], hand: -50 } as const
export const bodyBabyDoctor_parrotpampercopy = pose(25, before<Figure>({
  ...onChair('parrot_normal'),
  ...vary<Figure>(armsBefore(doctor), { eyes: { what: 'Eyefrontblinkdown', frame: { 0: '0+', 12: '7+' } }, leftHand: { frame: 8 } }),
}, 'leftHand', 'leftForearm'), {
  head: { 12: { turn: 6 }, 24: { turn: 0 } },
  left: { 0: strokes, 12: { ...strokes, wrist: [-70, 110], hand: -40 }, 24: strokes },
  right: { 12: { upper: -4, lower: -8, hand: -14.6 }, 24: { upper: 0, lower: 0, hand: 0 } },
}, { 24: after(3, 'cnt1', finish('charliePamperDone')) })
