/** How the doctor lures Charlie out of his cage: she thinks, snaps her fingers for chillies, and shows him one. */
import { still, type Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { doctor } from '../doctor/figure'
import { eyes } from '../doctor/eyes'
import { armsBefore } from '../doctor/outfits'
import { pose } from '../doctor/pose'
import { after, finish, goOn, sound } from '../actions'

/** A finger at her chin. */
const atChin = { wrist: [-30, 44], hand: -158 } as const
const thinks = (actions = {}) => pose(20, vary<Figure>(armsBefore(doctor), { eyes: 'Eyefrontblinkthink', leftHand: { frame: 35 } }), {
  head: { 9: { turn: -4.8, x: -3 }, 19: { turn: 0, x: 0 } },
  left: { 0: atChin, 9: { wrist: [-34, 43], hand: -164 }, 19: atChin },
  body: { 9: { tall: 0.997 }, 19: { tall: 1 } },
}, actions)
export const bodyBabynorDoctorthink = thinks()
export const bodyBabynorDoctorthinkcopy = thinks({ 19: after(2, 'loopCntH', goOn('chutkiAnim')) })
export const Eyefrontblinkthink = eyes(40, [27, 1.7], [-22.4, 1.5])

/** That's it! Her finger leaves her chin. */
export const bodyBabynorDoctorchutaki = pose(35, vary<Figure>(armsBefore(doctor), {
  eyes: { frame: { 0: '0+', 8: 7, 14: '8+' } },
  mouth: { frame: { 0: 1, 14: 7, 34: 1 } },
  leftHand: { frame: { 0: 35, 14: 11, 29: 26, 31: 0 } },
  leftForearm: { frame: { 0: 1, 12: 8, 33: 1 } },
}), {
  head: { 8: { turn: -5.9, y: 3 }, 14: { turn: 3.7, y: 0 }, 27: {}, 34: { turn: 0 } },
  left: { 0: atChin, 9: { lower: -120, hand: -130 }, 14: { upper: 6, lower: -205, hand: -205 }, 27: {}, 34: { upper: 0, lower: -360, hand: -360 } },
  body: { 8: { tall: 0.99 }, 14: { tall: 1.005 }, 27: {}, 34: { tall: 1 } },
}, { 7: sound('chutkiSound'), 34: finish('chutkiDone') })

// ------------------------------------------------------------ she holds one up

const chilli = vary<Figure>({
  ...armsBefore(doctor),
  leftHeld: ['cookiescopy', -50, 140, { frame: 2, scale: [0.5, 0.72], rotation: -90 }],
}, { eyes: 'EyefrontblinkLEF', leftHand: { frame: 14 } })
const { leftHand, leftHeld, ...her } = chilli
const holding: Figure = { leftHand: leftHand!, leftHeld: leftHeld!, ...her }
const low = { wrist: [-24, 92], hand: -100 } as const

export const bodyBabyDoctorshowchilli = pose(23, holding, {
  head: { 11: { turn: 6 }, 22: { turn: 0 } },
  left: { 0: low, 11: { wrist: [-15, 74], hand: -115 }, 22: low },
}, { 22: finish('chilliShown') })

/** Her eyes follow his flight. */
export const bodyBabyDoctorshowchillicopy = pose(1, vary<Figure>(holding, { eyes: 'EyefrontblinkLookflycharlie' }), { left: { 0: low } })
export const EyefrontblinkLookflycharlie = eyes(70, [3.5, 9.2], [0, 0], {
  pair: ['eyeydfjj', {
    5: { x: -0.2, y: 10.5 }, 10: { x: -2.7, y: 11.5 }, 13: { x: -5.1, y: 12.4 }, 28: { x: -9.9, y: 6 }, 29: {}, 39: { x: -5.9, y: 1.5 },
    50: { x: 1.1, y: 0.9 }, 51: {}, 59: { x: 3.3, y: 6.5 }, 69: { x: -3.2, y: 12.8 },
  }],
})
export const eyeydfjj = still({ right: ['Symbol3', 24.7, 0.2], left: ['Symbol3', -24.3, 0] })
