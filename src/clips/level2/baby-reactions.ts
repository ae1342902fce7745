/** How the doctor takes a wrong answer (with "Wrong!" she opens her arms, as when she calls on the player), and praises that the quiz has in store. */
import type { Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { doctor, otherSleeves } from '../doctor/figure'
import { bubble } from '../doctor/speech'
import { cheering, clapping, kissing, laughing } from '../doctor/feelings'
import { armsBefore, handsBefore } from '../doctor/outfits'
import { pose } from '../doctor/pose'
import { after, finish, sound } from '../actions'

/** Her hand flies to her mouth, her eyes squeeze shut. */
export const bodyBabyoops = pose(23, vary<Figure>(armsBefore(doctor), {
  ...otherSleeves,
  leftHand: { frame: { 0: 0, 8: 8, 19: 0 } },
  rightHand: { frame: { 0: 0, 11: 29, 22: 0 } },
  eyes: { what: { 0: 'Eyefrontblink', 11: 'Eyefrontblinkoops', 15: 'Eyefrontblink' }, frame: { 0: '0+', 5: '1+', 11: 7, 15: 'plays', 22: 1 }, loop: false },
  mouth: { frame: { 0: 1, 5: 15, 11: 1, 15: 3, 22: 1 } },
}), {
  head: { 5: { turn: 5.5 }, 11: { turn: 7.9, y: 3 }, 15: {}, 22: { turn: 0, y: 0 } },
  left: { 11: { elbow: [-50, 70], wrist: [4, 25], hand: -148 }, 15: {}, 22: { upper: 0, lower: 0, hand: 0 } },
  right: { 11: { upper: -8, lower: -35, hand: -60 }, 15: {}, 22: { upper: 0, lower: 0, hand: 0 } },
  body: { 11: { tall: 0.97 }, 15: {}, 22: { tall: 1 } },
}, { 6: sound('oopsSound', 'oopsSND'), 22: finish('pimsyGoAhead1') })

/** A finger comes up beside her cheek and wags twice, her head shakes. */
const raised = { upper: 22, lower: 170, hand: 190 }
const wagged = { lower: 153, hand: 152 }
export const bodyBabyno = pose(49, vary<Figure>(armsBefore(doctor), {
  ...otherSleeves,
  leftHand: { frame: { 0: 0, 10: 11, 45: 0 } },
  eyes: { frame: { 0: 0, 1: '0+', 17: 0 }, loop: false },
  mouth: { frame: { 0: 1, 9: 15, 33: 1 } },
}), {
  head: { 9: { turn: 8.7 }, 17: { turn: -1.3 }, 25: { turn: 2.9 }, 33: { turn: -1.3 }, 41: { turn: 2.9 }, 48: { turn: 0 } },
  left: { 10: raised, 17: {}, 25: { ...wagged, ease: 1 }, 33: raised, 40: { ...wagged, ease: 1 }, 48: { upper: 0, lower: 0, hand: 0 } },
  right: { 9: { upper: -2, lower: -5, hand: -5 }, 17: { upper: 0, lower: 0, hand: 0 } },
  body: { 9: { tall: 0.976 }, 17: { tall: 1.017, ease: 1 }, 40: {}, 48: { tall: 1 } },
}, { 5: sound('noSound'), 48: finish('pimsyGoAhead1') })

/** Both hands come up under her chin. */
const under = (side: 1 | -1) => ({ 9: { wrist: [-25 * side, 48], hand: -150 * side }, 19: {}, 24: { lower: 0, hand: 0 } }) as const
const folded = { frame: { 0: 0, 3: 12, 20: 33, 22: 0 } }
const above = [-52.4, -157.5] as const
export const bodyBabyfocus_Doctor = pose(25, {
  line: bubble(25, 22, 5, 19, above, above),
  ...vary<Figure>(handsBefore(doctor), {
    leftHand: folded, rightHand: folded,
    leftForearm: { frame: { 0: 1, 4: 8, 20: 1 } }, rightForearm: { frame: { 0: 1, 4: 8, 20: 4, 24: 1 } },
    eyes: { frame: { 0: '0+', 4: '8+', 9: 0 }, loop: false },
    mouth: { frame: { 0: 1, 9: 3, 24: 1 } },
  }),
}, {
  head: { 4: { turn: -7 }, 9: { turn: 4 }, 19: {}, 24: { turn: 0 } }, left: under(1), right: under(-1),
}, { 4: sound('focusSound', 'focusSND'), 24: finish('pimsyGoAhead1') })

// ------------------------------------------------------------ praise

export const bodyBabylaughDoctorcopy = laughing(20, doctor)
export const bodyBabyclapingDoctorcopy = clapping(20, doctor, [1, 28])
export const bodyBabyfkiss_Doctor = kissing(doctor, 'fdddfsfwe', [8, 26], { 14: sound('kissSound'), 37: finish('pimsyGoAhead') })

/** Four cheers. */
export const bodyBabywowstep2copy = cheering(19, 9, vary(doctor, { ...otherSleeves, head: 'Babyface1_1', mouth: { frame: 7 } }), {}, { 18: after(4, 'loopCnt', finish('pimsyGoAhead')) }, true)

export const bodyBabythumbsupcopy2 = pose(30, vary<Figure>(armsBefore(doctor), {
  ...otherSleeves,
  leftHand: { frame: { 0: 0, 8: 10, 24: 25, 27: 0 } },
  eyes: { frame: { 0: '0+', 8: 8, 14: 0, 29: '1+' } },
  mouth: { what: { 0: 'Babymouth01_1', 8: 'Babymouth01lipsyn_1', 14: 'Babymouth01_1' }, frame: { 0: 1, 14: 7, 29: 1 } },
}), {
  head: { 8: { turn: 7.9, y: 3 }, 14: { turn: -3.8, y: 0 }, 21: {}, 29: { turn: 0 } },
  left: { 8: { upper: 0, lower: -118, hand: 14 }, 21: {}, 29: { upper: 0, lower: 0, hand: 0 } },
  right: { 8: { upper: -3, lower: -6, hand: -6 }, 21: {}, 29: { upper: 0, lower: 0, hand: 0 } },
}, { 6: sound('superbSound'), 29: finish('pimsyGoAhead') })
