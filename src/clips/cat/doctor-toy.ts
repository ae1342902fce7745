/** The doctor dangles the toy rat, and Caty leaps for it until she has it. */
import { clip, hold, home, type Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { game } from '../../game'
import { sitting, standingCat, standingJoints } from './figure'
import { doctor } from '../doctor/figure'
import { posed } from '../blocks/joints'
import { armsBefore } from '../doctor/outfits'
import { pose, reachingOver } from '../doctor/pose'
import { chairInPose } from '../blocks/room'
import { finish, playFrom, sound } from '../actions'

const far = { scale: 0.975, filter: ['tint', 0.94] } as const
const hunter = vary<Figure>(standingCat, {
  mouth: 'catlip', eyes: 'C_cateyeangry', head: 'catface',
  nearHindLeg: { what: 'C_catbackleg', scale: 1 }, nearLeg: { what: 'C_catlegstand', scale: 1 }, body: 'C_catbodystand',
  farHindLeg: { what: 'C_catbackleg', ...far }, farLeg: { what: 'C_catlegstand', ...far },
  tail: { what: 'cattealstancopy', frame: { 0: 0, 9: 1, 21: 0, 35: 1, 48: 0 } },
})

const crouching = { feet: { scale: [1.03, 0.9] }, tail: { turn: 10 } } as const
const reaching = (up: number) => ({
  feet: { turn: 22, x: -14, y: -up }, head: { turn: -14, x: -4, y: -4 }, tail: { turn: 10 },
  nearLeg: { turn: 74, x: -30, y: -2 }, farLeg: { turn: 92, x: -26, y: -8 }, nearHindLeg: { turn: -40, x: 5, y: 6 }, farHindLeg: { turn: -28, x: 6, y: 7 },
}) as const
const falling = (up: number) => ({
  feet: { turn: -4, y: -up }, head: { turn: -4 }, tail: { turn: -12 },
  nearLeg: { turn: 34, x: -6 }, farLeg: { turn: 44, x: -4 }, nearHindLeg: { turn: -24 }, farHindLeg: { turn: -14 },
}) as const
const landing = { feet: { scale: [1.03, 0.91] }, tail: { turn: -6 } } as const

const sits = sitting(-70, -15)
/** A low leap, and a higher one in which she catches the rat. */
export const standjumpmachinecopy2 = clip(55, {
  toy: ['rat', -87, -89, { scale: 1, rotation: -30, on: '39-' }, { 39: {}, 44: { x: -86, y: -30, rotation: 30 }, 48: { x: -74, y: 52, rotation: 70 }, 51: { x: -70, y: 62, rotation: 85.6 } }],
  ...posed(hunter, standingJoints, {
    0: sits, 4: sits, 7: crouching, 11: reaching(46), 14: reaching(72), 18: falling(44), 21: landing, 25: sits,
    26: sits, 30: crouching, 35: reaching(60), 39: reaching(99.5), 44: falling(50), 48: landing, 53: sits,
  }),
  floorShadow: ['shadowcat', 10, 74, { scale: [0.9, 0.6] }, {
    4: {}, 13: { scale: [0.68, 0.45], alpha: 0.352 }, 25: home, 30: {}, 39: { scale: [0.68, 0.45], alpha: 0.352 }, 53: home,
  }],
})

/** Rat and string hang from her hand and swing about it. They come up from behind the chair, and stay so high between two leaps that it doesn't hide them again. */
const swing = { 4: hold, 8: { rotation: 16 }, 13: { rotation: -14 }, 19: { rotation: 12 }, 25: home, 31: { rotation: 16 }, 38: { rotation: -30 } } as const
export const bodyBabyDoctor_bandaid_cat = reachingOver(pose(54, {
  caty: ['standjumpmachinecopy2', 52.1, 101.3, { scale: 1.048, frame: '0+' }],
  ...chairInPose,
  leftHeldRat: ['rat', -57, 126, { scale: 1.05, reg: [0, -68], on: '0-38' }, swing],
  leftHeldCord: ['gfge', -57, 126, { frame: 1, reg: [-19, -70], on: '0-38' }, swing],
  ...vary<Figure>(armsBefore(doctor), {
    eyes: 'Eyefrontblinkdown', leftHand: { frame: 24 },
    leftForearm: { frame: { 0: 1, 11: 8, 23: 1, 36: 8, 53: 1 } },
    mouth: { frame: { 0: 1, 13: 7, 25: 1, 38: 7 } },
  }),
}, {
  head: { 4: {}, 8: { turn: 4 }, 13: { turn: 12.2 }, 25: { turn: 0 }, 31: { turn: 4 }, 38: { turn: 12.2 }, 53: { turn: 0 } },
  left: {
    0: { wrist: [-90, 14] }, 5: { wrist: [-84, 36] }, 13: { elbow: [-76, 4], wrist: [-70, -44] }, 20: { upper: 0, wrist: [-84, 36] }, 25: { wrist: [-90, 14] },
    31: { elbow: [-56, 77], wrist: [-80, 56] }, 38: { elbow: [-80, 0], wrist: [-76, -50] }, 43: { elbow: [-84, 14], wrist: [-100, -30] }, 53: { upper: 0, lower: 0, hand: 0 },
  },
}, {
  5: sound('catJumpSound'),
  25(one) {
    if (++game.cnt1 < 3) return playFrom(0)(one)
    game.cnt1 = 0
  },
  31: sound('catJumpSound'),
  53: finish('playAnimDone'),
}), 2, 48, 'leftHeldRat', 'leftHeldCord', 'leftHand', 'leftForearm')
