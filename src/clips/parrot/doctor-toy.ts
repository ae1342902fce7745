/** The toy parrot: the doctor tells it a line, and it says the same. */
import { clip, type Figure, hold, home } from '../../library/form'
import { vary } from '../../library/figures'
import { sheet } from '../../library/sheets'
import { game } from '../../game'
import { doctor, otherSleeves } from '../doctor/figure'
import { bubble } from '../doctor/speech'
import { armsBefore } from '../doctor/outfits'
import { pose } from '../doctor/pose'
import { budding } from '../blocks/speech'
import { after, finish, goOn, sound, stop } from '../actions'

/** Its beak, shut and open. */
export const talkingtoy_lips = sheet(4, { 0: ['_187', -6.2, -8.6, 0.298], 1: ['_187', -6.2, -8.6, 0.298], 2: ['_188', -8, -8.6, 0.298], 3: ['_188', -8, -8.6, 0.298] })
export const talkingparrot = clip(8, {
  beak: ['talkingtoy_lips', -16.8, -21.4, { frame: { 0: 0, 4: 2 } }],
  body: ['_186', -41.3, -38.4, 0.573],
})

/** It stands on her raised hand. */
const toy = ['talkingparrot', 98.3, 128.8, { rotation: 84.2 }] as const
const raised = { wrist: [80, 100], hand: -88 } as const
const lowered = { ...raised, wrist: [80, 102] } as const
const holding = vary<Figure>(armsBefore(doctor), { eyes: 'Eyefrontblinkdown', rightArm: otherSleeves.rightArm })

export const bodyBaby_toy_parrot_talking = pose(32, {
  line: bubble(32, 33, 4, 26, [116.5, -30.8]),
  rightHeld: [toy[0], toy[1], toy[2], { ...toy[3], frame: 0 }],
  ...vary<Figure>(holding, {
    eyes: { frame: { 0: '0+', 16: 0 } },
    mouth: { what: { 0: 'Babymouth01_1', 8: 'Babymouth01lipsyn_1', 31: 'Babymouth01_1' }, frame: { 0: 1, 8: '0+', 24: 16, 31: 7 } },
  }),
}, {
  head: { 8: { turn: 5.2, y: 5 }, 16: { turn: 1, y: 0 }, 23: { turn: 5.2, y: 5 }, 31: { turn: 0, y: 0 } },
  right: { 0: raised, 8: lowered, 16: raised, 23: lowered, 31: raised },
}, { 9: sound('iLoveYouSound'), 31: [stop, goOn('parrotTalk')] })

export const bodyBaby_toy_parrot_talkingloveu = pose(25, {
  line: ['Symbol26', 99.4, 30, 0.7],
  rightHeld: toy,
  ...holding,
}, {
  head: { 12: { turn: 2.5, y: 5 }, 24: { turn: 0, y: 0 } },
  right: { 0: raised, 12: lowered, 24: raised },
}, {
  8: () => { if (game.cnt1 === 0) sound('toyLoveSound')() },
  24: after(2, 'cnt1', finish('parrotTalkDone')),
})
export const Symbol26 = clip(50, {
  line: ['texbpimsycopy2', 0, 0.4, { frame: 33, ...budding }, { 4: { scale: 0.6, alpha: 1 }, 44: hold, 49: home }],
}, { 49: stop })

/** She holds out her hand, without the toy. */
export const bodyBaby_atparrot = pose(19, vary<Figure>(armsBefore(doctor), {
  eyes: { what: { 0: 'Eyefrontblink', 8: 'EyefrontblinkLEF' } },
  mouth: { frame: { 0: 3, 8: 7 } },
  rightArm: { what: { 0: 'Babyhand01copy_1', 8: 'Babyhand01doc_1' }, frame: 0 },
}), { head: { 8: { turn: -5 }, 14: { turn: -2.5 } }, right: { 14: raised } })
