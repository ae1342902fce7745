/** Pimsy becomes a doctor: she pulls her coat on; in the end she looks at herself, finds it awesome and laughs. */
import { hold, home, still, type Figure } from '../../library/form'
import { moved, vary } from '../../library/figures'
import { words } from '../../library/lettering'
import { cheering, laughing, waiting } from '../doctor/feelings'
import { handsBefore, wearing } from '../doctor/outfits'
import { pose } from '../doctor/pose'
import { finish, goOn, silence, sound, stop } from '../actions'

/** Over shirt and skirt lie the two fronts of the coat, which she pulls close and strokes smooth. */
export const bodyBabynorDoctorwearapproncoat = (() => {
  const { body, rightArm, leftArm, ...front } = handsBefore(wearing('shirtAndSkirt', 'coat'))
  const pulling = { frame: { 0: 0, 5: 7, 31: 0 } }, sleeve = 'hand1_1'
  const arm = (side: 1 | -1) => ({
    7: { lower: -48 * side, hand: -70 * side }, 13: {}, 20: { upper: 3 * side }, 29: {}, 35: { upper: 0, lower: 0, hand: 0 },
  })
  const coat = moved({
    leftFront: ['bodyBabydresspart1Doctorcopy3', -62.9, 19.7, { scale: [1.477, 1.105], reg: [-58.5, -44.6] }],
    rightFront: ['bodyBabydresspart1Doctorcopy', 61.8, 19.7, { scale: [1.477, 1.105], reg: [58, -45.4] }],
  }, {
    7: { leftFront: { scaleY: 1.061, y: 22 }, rightFront: { scaleY: 1.061, y: 22 } },
    13: { leftFront: { scaleY: 1.105, y: 18 }, rightFront: { scaleY: 1.105, y: 18 } },
    20: { leftFront: { scaleX: 1.86, y: 16 }, rightFront: { scaleX: 1.8, y: 16 } },
    29: { leftFront: hold, rightFront: hold },
    35: home,
  })
  return pose(36, {
    ...vary<Figure>(front, {
      eyes: { what: { 0: 'Eyefrontblink_1', 7: 'Eyefrontblinkdown_1', 35: 'Eyefrontblink_1' }, frame: { 0: '2+', 7: 2, 29: '2+', 35: 2 }, loop: false },
      mouth: { frame: { 0: 1, 13: 7, 35: 1 } },
      leftHand: pulling, rightHand: pulling, leftForearm: sleeve, rightForearm: sleeve,
    }),
    ...coat, body, rightArm, leftArm,
  }, {
    head: { 7: { turn: 4.7, y: 3 }, 13: { turn: -4.2, y: -2 }, 20: { turn: 4.5 }, 29: {}, 35: { turn: 0, y: 0 } },
    left: arm(1), right: arm(-1),
    body: { 7: { tall: 0.99 }, 13: { tall: 1 } },
  }, {
    12: sound('pimsyCunningSound', 'pimsyCunningSND'),
    35: [stop, silence('pimsyCunningSND'), goOn('coatDiag')],
  })
})()

export const bodyBabyDoctorlookSelf = (() => {
  const showing = { frame: { 0: 0, 12: 12, 31: 0 } }, forearm = { frame: { 0: 1, 12: 8, 31: 1 } }
  const arm = (side: 1 | -1) => ({
    7: {}, 14: { upper: 10 * side, lower: 36 * side, hand: 80 * side }, 27: {}, 34: { upper: 0, lower: 0, hand: 0 },
  })
  return pose(35, vary<Figure>(handsBefore(wearing('gloves', 'coatOfDoctor')), {
    eyes: { what: { 0: 'Eyefrontblink_1', 14: 'Eyefrontblinklookelf_1', 34: 'Eyefrontblink_1' }, frame: { 0: 'plays', 14: 6, 34: 'plays' } },
    mouth: { frame: { 0: 1, 14: 7, 34: 1 } },
    leftHand: showing, rightHand: showing, leftForearm: forearm, rightForearm: forearm,
  }), {
    head: { 7: { y: -3 }, 14: { turn: -5.2, y: 6 }, 27: {}, 34: { turn: 0, y: 0 } },
    left: arm(1), right: arm(-1),
    body: { 7: { tall: 1.012 }, 14: { tall: 0.99 }, 27: {}, 34: { tall: 1 } },
  }, { 4: sound('surpriseSound'), 34: [stop, goOn('wow')] })
})()

export const bodyBabywow = cheering(43, 7, vary(wearing('gloves', 'coatOfDoctor'), {
  head: 'Babyface1', mouth: { frame: { 0: 7, 11: 15, 14: 8, 18: 7, 24: 3, 28: 1, 31: 7 } },
}), {
  word: ['Awesome', 14.2, -16.6, { scale: 0.254, skew: [-26, 154], alpha: 0, on: '5-34' }, {
    5: hold,
    19: { x: 92, y: -74.2, scale: 1, alpha: 1 },
    34: { x: 194, y: -115.5, scale: 1.16, alpha: 0 },
  }],
}, { 12: sound('awesomeSound'), 42: finish('wowDone') })
/** Drawn as in a mirror, since she shows it so. */
export const Awesome = still({
  word: [words('Awesome!', 48, '#4571F5'), 9.7, 28.9, { skew: [0, 180] }],
  rim: [{ ...words('Awesome!', 48), fill: undefined, stroke: '#FFFFFF', width: 13 }, 9.7, 28.9, { skew: [0, 180] }],
})

export const bodyBabylaughfinalDoctor = laughing(11, wearing('gloves'))
export { bodyBabylaughfinalDoctor as bodyBabylaughDoctor }

/** One arm lies across her waist, the other stands on it with the hand under her chin and a finger that taps. */
export const bodyBabywaitDoctorcopy = waiting({
  leftHand: ['Symbol107_1', -31.5, 43.5, { rotation: -62, reg: [-2, 11] }],
  leftForearm: ['KWhand1copy2', -40, 84, { scale: [1, 0.95], rotation: -163, reg: [-0.1, -26.7] }],
  rightHand: ['Symbol106_1', -0.5, 76.5, { reg: [29, 9], rotation: 8 }],
  rightForearm: ['KWhand1copy2', 49, 84, { scale: [1, 1.2], skew: [95, -85], reg: [-0.1, -26.7] }],
  rightArm: ['KWarm1copy', 37.9, 35.3, { reg: [-7.9, -25.9] }],
  leftArm: ['KWarm1copy', -41.1, 36.1, { skew: [-8, 172], reg: [-7.9, -25.9] }],
}, wearing('gloves'), { 0: { turn: -4.7 }, 12: { turn: -6.2 }, 24: { turn: -4.7 } })
