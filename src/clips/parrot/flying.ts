/** Charlie in the air: out of his cage, once round the room to the doctor, and in his sweater back into it. */
import { clip, type Figure, hold, jump } from '../../library/form'
import { alike, vary } from '../../library/figures'
import { posed } from '../blocks/joints'
import { cageFrontInFlight, flyingParrot, joints } from './figure'
import { finish, rest, stop } from '../actions'

/** His wings beat, his legs trail behind. */
const beat = (turn: number, lift: number) => ({
  nearWing: { turn }, otherWing: { turn: -0.8 * turn }, head: { turn: lift / 2 }, tail: { turn: -8 - lift }, leg: { turn: -48 }, farLeg: { turn: -40 }, feet: { turn: 4, x: -3, y: lift },
})
const flies = <const F extends Figure>(figure: F) => clip(9, posed<Figure, typeof joints>(figure, joints, { 0: beat(6, 5), 4: beat(72, -5), 8: beat(6, 5) }) as F)
const flying = vary(flyingParrot, { beak: { frame: 6 }, nearEye: 'birdeyecopy2', farEye: 'birdeyeleftcopy2' })
export const birdtopimshoulder = flies(flying)
export const birdtopimshouldercopy = flies(vary(flying, { tummy: { frame: 3 }, leg: { frame: 1 }, farLeg: { frame: 1 } }))

/** His middle, where he turns about. */
const middle = [-22.6, -3.5] as const

/** From where he sits he dives out of his cage, comes up on the other side, turns, and lands where he will sit on the doctor's arm. */
export const Parrotflycagetotablecopy = clip(70, {
  ...alike({ on: '1-2' }, cageFrontInFlight),
  bird: ['birdtopimshoulder', 17, -75, { scale: 1.313, frame: '0+', on: '1-' }, {
    1: hold,
    15: { x: -869.1, y: 253.3, scale: 1.53, rotation: -16.3 },
    29: { x: -1437.7, y: -125.6, scale: 1.51, rotation: -1.3 },
    30: jump({ x: -1441.8, y: -158.4, scale: 1.53, rotation: 0, skew: [-6.8, 173.2] }),
    56: { x: -556.2, y: -533.1, scale: 1.78, skew: [0, 180], reg: middle },
    57: jump({ x: -496.3, y: -503.4, skew: [0, 0] }),
    69: { x: -746, y: -159, scale: 1.786 },
  }],
}, { 0: rest, 69: finish('charlieGoAnimDone') })

/** For one frame, until the flight begins, he is seen in the cage. */
export const Parrotflycagetotable = clip(2, { bird: ['birdtopimshoulder', 15.1, -71.5, { scale: 1.131, frame: 0, on: 0 }] }, { 1: stop })

/** From the chair into the cage, to where he will sit. */
export const birdfly_come = clip(26, {
  mc1: ['birdtopimshouldercopy', -725.6, 23.9, { scale: 1.595, skew: [-6.1, 173.9], reg: middle }, { 25: { x: 42, y: -1, scale: 1.13, skew: [-0.8, 179.2] } }],
}, { 25: finish('charlieCame') })

export const birdflyfromtabletoshoulder = clip(45, {
  bird: ['birdtopimshoulder', -28.2, -56.9, { scale: 1.035, frame: '0+' }, {
    15: { x: -869.1, y: 275.9, scale: 1.53, rotation: -16.3 },
    29: { x: -1563.6, y: -125.5, scale: 1.51, rotation: 0 },
    30: jump({ x: -1555.9, y: -187.6, skew: [-6.8, 173.2] }),
    37: { x: -1395, y: -328, skew: [0, 180] },
    44: { x: -887.1, y: 38.5, scale: 1.78, skew: [12, 192] },
  }],
})
