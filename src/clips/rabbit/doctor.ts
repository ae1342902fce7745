/** The doctor with the rabbit. Where she touches him, her pose shows him and his chair, too. */
import { scene } from '../../game'
import { fill, hold, home, type Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { oval } from '../../library/paths'
import { sheet } from '../../library/sheets'
import { eyes, tenseOpening, worried } from '../doctor/eyes'
import { doctor } from '../doctor/figure'
import { bubble, speech } from '../doctor/speech'
import { armsBefore } from '../doctor/outfits'
import { pose, reachingOver } from '../doctor/pose'
import { withRabbit } from './figure'
import { chairInPose } from '../blocks/room'
import { after, finish, goOn, sound, stop } from '../actions'

const eyesDown = { eyes: { what: 'Eyefrontblinkdown' } } as const

/** He hops, and his paw meets her hand in the air. */
export const bodyBabyDoctor_hifi = reachingOver(pose(29, {
  rabbit: ['R_Mc_rabbitstnd_hifi', 33.4, 79.6, { scale: 0.882, frame: '0+', loop: false }],
  ...chairInPose,
  ...vary<Figure>(armsBefore(doctor), { ...eyesDown, leftHand: { frame: { 0: 0, 4: 12, 22: 0 } }, mouth: { frame: { 0: 1, 5: 3, 10: 8, 16: 7, 25: 1 } } }),
}, {
  body: { 9: { x: -45 }, 17: {}, 26: { x: 0 } },
  head: { 7: { turn: 4 }, 11: { turn: -6, y: 2 }, 16: {}, 25: { turn: 0, y: 0 } },
  left: { 7: { upper: 10, lower: 130, hand: 190 }, 11: { wrist: [-54, 34], hand: 195 }, 15: { wrist: [-58, 34] }, 25: { upper: 0, lower: 0, hand: 0 } },
}, { 10: sound('hifiSound'), 28: finish('hifiDone') }), 4, 24, 'leftHand', 'leftForearm')

// ------------------------------------------------------------ what she says

const [line, x, y, look, grows] = bubble(65, 39, 10, 57)
export const bodyBabynorDoctordialbunny = speech(65, { line: [line, x, y, { ...look, on: '3-' }, { 3: hold, ...grows }] },
  { 16: sound('whatHappendSound'), 64: finish('whatdiagDone') }, { eyes: 'Eyefrontblinkdown', arm: 'right' })
export const bodyBabynorDoctordialearpro = speech(75, { line: bubble(75, 23, 10, 67) },
  { 15: sound('infectionSound'), 74: finish('bunnyDiagDone') }, { gaze: 'Eyefrontblinkdown' })
export const bodyBabynorDoctordialdnlistnmusiccopy = speech(126, { line: bubble(126, 24, 10, 118, [89.6, -43.4], [112.4, -43.4]) },
  { 15: sound('musicDontSound'), 125: finish('musicDiagDone') }, { gaze: 'Eyefrontblinkdown' })

// ------------------------------------------------------------ the torch, and what she sees in its light

const reaches = { wrist: [90, 22], hand: 160 } as const
export const bodyBabynormalDoctor_torch = reachingOver(pose(76, {
  ...withRabbit('Mc_rabbit_stetsyrup'),
  rightHeld: ['torch_on', 50, 130, { frame: 2, rotation: 47 }, { 9: { rotation: -48 }, 65: hold, 74: home }],
  ...vary<Figure>(armsBefore(doctor), {
    eyes: { what: { 0: 'Eyefrontblink', 9: 'Eyefrontblinkdown', 74: 'Eyefrontblink' }, frame: { 0: '0+', 9: '7+', 18: 0, 65: '0+' } },
    mouth: { frame: { 0: 3, 9: 1, 74: 0 } }, // shut, or she would seem to bite the ear before it
    rightHand: { frame: 14 },
  }),
}, {
  head: { 9: { turn: 4 }, 18: { turn: 11.2 }, 30: {}, 41: { turn: 14.5 }, 55: {}, 65: { turn: 4 }, 74: { turn: 0 } },
  right: { 9: { wrist: [88, 70], hand: 120 }, 18: reaches, 30: {}, 41: { wrist: [65, 26] }, 55: {}, 65: { wrist: [88, 70], hand: 120 }, 74: { lower: 0, hand: 0 } },
}, { 75: finish('bunnyEarSeen') }), 9, 64, 'rightHand', 'rightHeld', 'rightForearm')

/** She raises both hands, twice; then she says what it is. */
export const bodyBabyclapingDoctorshocked = pose(23, vary<Figure>(armsBefore(doctor), {
  eyes: { what: 'Babyst4tensecopy' }, mouth: { frame: 8 }, leftHand: { frame: { 0: 0, 3: 1, 20: 0 } }, rightHand: { frame: { 0: 0, 3: 38, 20: 0 } },
}), {
  head: { 11: { turn: 1.7, y: -2 }, 22: { turn: 0, y: 0 } },
  left: { 5: { wrist: [-62, 34], hand: 165, ease: 1 }, 11: { y: -2 }, 16: { y: 0 }, 22: { lower: 0, hand: 0 } },
  right: { 5: { wrist: [60, 34], hand: -160, ease: 1 }, 11: { y: -2 }, 16: { y: 0 }, 22: { lower: 0, hand: 0 } },
}, { 22: after(2, 'loopCntH', stop, () => scene<'Level3Bunny'>().bunny.stopAt('lookPimsy'), goOn('bunnyDiag')) })

/** The ball flies up on its cord, and he hops for it, three times. */
const swing = { 6: { rotation: 25 }, 13: { rotation: -118 }, 19: { rotation: 35 }, 26: { rotation: -45 }, 33: home } as const
const held = [-55, 128] as const
export const bodyBabyDoctor_ball_toy = reachingOver(pose(34, {
  rabbit: ['R_Mc_rabbitstnd_hifi', 33.4, 79.6, { scale: 0.882, frame: '0+' }, { 7: { x: 57.1 }, 20: hold, 27: home }],
  ...chairInPose,
  leftHeldBall: ['Mc_balltoy', ...held, { scale: 1.6, rotation: -20, reg: [0, -40] }, swing],
  leftHeldCord: ['gfge', ...held, { frame: 1, rotation: -20, reg: [-18.8, -70] }, swing],
  ...vary<Figure>(armsBefore(doctor), { ...eyesDown, leftHand: { frame: 24 } }),
}, {
  head: { 6: { turn: 3 }, 13: { turn: -4 }, 19: {}, 33: { turn: 0 } },
  left: { 6: { wrist: [-104, 68], hand: 20 }, 13: { upper: -8, wrist: [-62, 22] }, 19: { upper: 0, wrist: [-98, 44] }, 27: { wrist: [-100, 60] }, 33: { lower: 0, hand: 0 } },
}, {
  11: sound('catJumpSound'),
  33: after(3, 'cnt1', finish('playAnimDone')),
}), 3, 30, 'leftHand', 'leftForearm', 'leftHeldBall', 'leftHeldCord')

/** She strokes his head as long as he likes it. Each time her hand comes up behind him, and goes back there. */
const above = { elbow: [-84, 36], wrist: [-48, 22], hand: -85 } as const
const strokes = { elbow: [-88, 48], wrist: [-52, 50], hand: -75 } as const
export const bodyBabynormalDoctor_pamper = reachingOver(pose(25, {
  ...withRabbit('Mc_rabbit_pamper', {}),
  ...vary<Figure>(armsBefore(doctor), { ...eyesDown, leftHand: { frame: { 0: 0, 3: 8, 17: 0 } } }),
}, {
  head: { 10: { turn: -6 }, 19: { turn: 0 } },
  left: { 3: above, 5: strokes, 10: { ...strokes, elbow: [-72, 46], wrist: [-30, 44] }, 14: strokes, 16: above, 19: { upper: 0, lower: 0, hand: 0 } },
}), 4, 15, 'leftHand', 'leftForearm')

/** The torch alone, with its beam, and lit as it is seen from behind. */
export const torch_on = sheet(3, {
  0: ['torch', 0, 0, { frame: 1 }],
  1: ['torch', 0, 0, { frame: 2 }],
  2: { back: ['torch_back'], glow: ['Bitmap3', 18.8, 15.2, 0.571], dot: [fill('#E23D3D', oval(3, 3)), -13, -12] },
})

export const Babyst4tensecopy = eyes(35, [21.6, 12.2], [-28.1, 12.2], { brows: worried, mask: tenseOpening })
