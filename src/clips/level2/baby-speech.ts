/** What the doctor says in the quiz: her wish, the name of each tool that was found, and her praise; and she calls on players who wait. */
import { game, type HandleName } from '../../game'
import { playSound, type PlayedId } from '../../game-sounds'
import { hold, home, type Action, type Figure, type From } from '../../library/form'
import { vary } from '../../library/figures'
import { doctor, otherSleeves } from '../doctor/figure'
import { bubble, speech } from '../doctor/speech'
import { waiting } from '../doctor/feelings'
import { before } from '../doctor/outfits'
import { pose } from '../doctor/pose'
import { budding } from '../blocks/speech'
import { finish, sound } from '../actions'

export const bodyBabynormalDoctordialogcopy = speech(110, {}, { 15: sound('voPickSound'), 109: finish('startTalkDone') })

export const bodyBabynorDoctordianicejob = speech(58, {
  txtMc: ['texbpimsycopy3', -51.8, -146.9, { scale: 0.108, reg: [-57.9, 37.5], alpha: 0 }, {
    6: { x: -85.7, y: -98.1, scale: 0.49, alpha: 1 },
    50: hold,
    57: { x: -51.8, y: -146.9, scale: 0.11, alpha: 0 },
  }],
}, { 17: () => playSound(`${game.helpStr}Sound` as PlayedId), 57: finish('pimsyGoAhead') })

const above = [-57.6, -156.8] as const
export const bodyBabydial_selectToolsDoctor = speech(69, { line: bubble(69, 16, 10, 61, above, above) }, { 15: sound('youDidSound'), 68: finish('diagDone') })

// ------------------------------------------------------------ arms wide open

/** She lifts both hands and lets them sink, over a line that pops up above her. */
function calling([line, x, y]: readonly [line: number, x: number, y: number], mouth: From<number>, actions: From<Action>) {
  const arm = (side: 1 | -1) => {
    const low = { elbow: [-57 * side, 69], wrist: [-100.5 * side, 85], hand: 130 * side } as const
    return { 5: low, 12: { wrist: [-83.5 * side, 55.5], hand: 160 * side }, 19: { wrist: [-97 * side, 83], hand: 130 * side }, 36: {}, 44: { upper: 0, lower: 0, hand: 0 } } as const
  }
  const shown = { frame: { 0: 0, 3: 12, 41: 0 } }
  return pose(45, {
    line: ['texbpimsycopy2', x, y, { frame: line, ...budding, on: '5-' }, { 5: hold, 10: { scale: 0.6, alpha: 1 }, 39: hold, 44: home }],
    ...vary<Figure>(before(doctor, 'leftHand', 'rightHand', 'rightForearm', 'eyes', 'mouth', 'head', 'body'), {
      ...otherSleeves, mouth: { frame: mouth }, leftHand: shown, rightHand: shown,
    }),
  }, {
    head: { 12: { turn: -7.5 }, 19: { turn: -4 }, 36: {}, 44: { turn: 0 } },
    left: arm(1), right: arm(-1),
    body: { 12: { tall: 1.03 }, 19: { tall: 1 } },
  }, actions)
}
const prompt = (line: Parameters<typeof calling>[0], from: number, id: PlayedId, handle: HandleName) =>
  calling(line, { 0: 1, 12: 15, 19: 8, 24: 1, 29: 8, 36: 1 }, { [from]: sound(id, handle), 44: finish('expressDone') })
export const bodyBabywrongcopy4 = prompt([32, -50.8, -158.4], 8, 'youCanDoItSound', 'youCanDoItSND')
export const bodyBabywrongcopy3 = prompt([31, -49.8, -160.4], 14, 'voSelectToolSound', 'voSelectToolSND')
export const bodyBabywrongcopy2 = prompt([30, -54.4, -155], 16, 'comeonSound', 'comeonSND')
export const bodyBabywrong = calling([29, -52.1, -158.8], { 0: 1, 12: 15, 19: 8, 29: 3, 44: 1 }, { 15: sound('wrongSound'), 44: finish('pimsyGoAhead1') })

// ------------------------------------------------------------ arms folded

/** She waits; the hand whose finger taps lies on the other arm, for all to see. */
export const bodyBabywaitDoctor = waiting({
  rightHand: ['Symbol106', -1.3, 66.9, { rotation: 11, reg: [29, 9] }],
  leftHand: ['Symbol107', 8.2, 80.7, { rotation: -6, reg: [-2, 11] }],
  rightForearm: ['KWhand1copy2_1', 50, 82.2, { scale: [1, 1.36], skew: [101, -79], reg: [-0.1, -26.7] }],
  leftForearm: ['KWhand1copy2_1', -48.9, 79.3, { scale: [1, 1.32], rotation: -89.2, reg: [-0.1, -26.7] }],
  rightArm: ['KWarm1copy_1', 37.9, 35.3, { reg: [-7.9, -25.9] }],
  leftArm: ['KWarm1copy_1', -41.1, 36.1, { skew: [0, 180], reg: [-7.9, -25.9] }],
}, doctor, { 12: { turn: 2.7 }, 24: { turn: 0 } })
