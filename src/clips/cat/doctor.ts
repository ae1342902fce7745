/** The doctor with Caty: she says no, says hello and goodbye, and offers her milk. */
import type { Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { sheet } from '../../library/sheets'
import { scene } from '../../game'
import { doctor, otherSleeves } from '../doctor/figure'
import { eyes } from '../doctor/eyes'
import { bubble } from '../doctor/speech'
import { armsBefore, before } from '../doctor/outfits'
import { pose, reachingOver } from '../doctor/pose'
import { chairInPose } from '../blocks/room'
import { finish, sound } from '../actions'

/** She sees Caty run, raises a finger and wags it: no, no. */
export const bodyBabyno_turn = pose(48, vary<Figure>(armsBefore(doctor), {
  ...otherSleeves,
  eyes: { what: 'Eyefrontblinkrcopy', frame: { 0: '0+', 9: '8+', 17: 0, 47: '0+' } },
  head: { frame: 0 },
  mouth: { frame: { 0: 1, 9: 15, 32: 1 } },
  leftHand: { frame: { 0: 0, 7: 11, 44: 0 } },
}), {
  head: { 9: { turn: 7.5, y: 2 }, 17: { turn: 4.7, y: 0 }, 25: { turn: 7.7 }, 32: { turn: 6 }, 40: { turn: 10.9 }, 47: { turn: 0 } },
  left: {
    10: { upper: 6, lower: 136, hand: 136 }, 17: { lower: 156.8, hand: 157 }, 25: { lower: 174.2, hand: 180 }, 32: { lower: 156.8, hand: 157 },
    39: { lower: 174.2, hand: 180 }, 47: { upper: 0, lower: 0, hand: 0 },
  },
  body: { 17: { tall: 0.99 }, 32: { tall: 1 } },
}, { 17: sound('noSound'), 47: finish('lookNSayNoDone') })
export const Eyefrontblinkrcopy = eyes(40, [17.3, 11.6], [-32.4, 11.6])

/** She waves twice: bye-bye. */
export const bodyBabybyeDoctor = pose(78, vary<Figure>(armsBefore(doctor), {
  eyes: { what: 'EyefrontblinkLeftcopy', frame: { 0: '0+', 18: 0, 60: '9+', 69: '0+' } },
  mouth: { what: { 0: 'Babymouth01_1', 18: 'Babymouth0bye', 51: 'Babymouth01_1' }, frame: { 0: 1, 18: '0+', 42: 24, 51: 1 } },
  leftHand: { frame: { 0: 0, 9: 25, 10: 8, 51: 25, 69: 0 } },
}), {
  head: { 9: { turn: 2.7 }, 18: { turn: -6.5 }, 50: {}, 60: { turn: 2.7 }, 69: { turn: 0 } },
  left: {
    3: { lower: -35, hand: -35 }, 9: { lower: -108, hand: -108 }, 18: { upper: 6, lower: -181, hand: -175 },
    24: { lower: -212.1, hand: -206 }, 30: { lower: -180.6, hand: -175 }, 36: { lower: -212.1, hand: -206 }, 42: { lower: -180.6, hand: -175 },
    50: { lower: -144, hand: -144 }, 60: { upper: 0, lower: -55, hand: -55 }, 69: { lower: 0, hand: 0 },
  },
  body: { 24: { tall: 0.99 }, 42: { tall: 1 }, 60: { tall: 0.99 }, 77: { tall: 1 } },
}, { 21: sound('byeSound'), 77: finish('pimsyByeDone') })
export const EyefrontblinkLeftcopy = eyes(40, [24.7, 9.8], [-24.9, 9.8])

const shut = ['_2', -29.8, -12.9, 0.665] as const, open = ['_18', -27.4, -12.4, 0.6] as const, wide = ['_22', -34, -15, 0.5] as const
/** Bye-bye, as her lips say it. */
export const Babymouth0bye = sheet(25, Object.fromEntries([...Array(25).keys()].map(frame =>
  [frame, frame < 5 || (frame > 12 && frame < 17) ? shut : (frame > 8 && frame < 13) || (frame > 16 && frame < 21) ? wide : open])))

/** She bends down to Caty on the chair. */
export const bodyBabynorDoctordiahikaty = pose(40, {
  line: bubble(40, 8, 10, 32, [116.5, -30.8], [87.7, -30.8]),
  ...vary<Figure>(armsBefore(doctor), {
    eyes: { what: { 0: 'Eyefrontblink', 3: 'Eyefrontblinkdown' }, frame: '0+' },
    mouth: { what: { 0: 'Babymouth01_1', 10: 'Babymouth01lipsyn_1', 39: 'Babymouth01_1' }, frame: { 0: 1, 10: '0+', 39: 1 } },
  }),
}, { head: { 3: { turn: -2.2 }, 10: { turn: -7.4 }, 32: {}, 39: { turn: 0 } } }, { 14: sound('hiKatySound'), 39: finish('catHiDone') })

// ------------------------------------------------------------ where she reaches Caty, her pose shows her and the chair, too

const sittingShadow = { sittingShadow: ['shodow', 29, 165.5, 0.882] } as const

/** She lifts the bottle over the chair and holds it out to her, and Caty turns away. */
export const bodyBabyDoctor_milk_katy = reachingOver(pose(67, {
  caty: ['cat2normaltono', 12.7, 94.8, { scale: 0.882, frame: '0+', loop: false }],
  ...sittingShadow,
  ...chairInPose,
  ...vary<Figure>(armsBefore(doctor), {
    eyes: { what: { 0: 'Eyefrontblink', 10: 'Eyefrontblinkdown', 56: 'Eyefrontblink' }, frame: { 0: '0+', 10: '7+', 56: '0+' }, loop: false },
    leftHand: { frame: 21 },
  }),
}, {
  head: { 10: {}, 19: { turn: -11.9 }, 56: {}, 64: { turn: 0 } },
  left: {
    0: { hand: 70 }, 9: { elbow: [-82, 62], wrist: [-104, 82], hand: 0 }, 20: { upper: 0, wrist: [-97, 116], hand: 16 }, 48: {},
    54: { elbow: [-82, 62], wrist: [-104, 82] }, 60: { upper: 0, lower: 0, hand: 70 },
  },
}, {
  20: sound('catAngrySound'),
  61: () => { scene<'Level3Caty'>().trayMc.tray.milk.visible = true },
  66: finish('milkNoDone'),
}), 9, 54, 'leftHand', 'leftForearm')

/** She strokes her. */
export const bodyBabyDoctor_pamper = pose(25, before<Figure>({
  caty: ['cat2normal', 12.7, 94.8, { scale: 0.882, frame: '0+' }],
  ...sittingShadow,
  ...chairInPose,
  ...vary<Figure>(armsBefore(doctor), { eyes: 'Eyefrontblinkdown', leftHand: { frame: 8 } }),
}, 'leftHand', 'leftForearm'), {
  left: { 0: { elbow: [-76, 52], wrist: [-44, 22], hand: -60 }, 12: { elbow: [-66, 48], wrist: [-26, 22] }, 24: { elbow: [-76, 52], wrist: [-44, 22] } },
})
