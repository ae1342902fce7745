/** The rabbit sitting: he looks about, scratches his ear, lets the doctor look into it, eats, and is petted. */
import { forth, matrixOf, REST } from '../../display/matrix'
import { game } from '../../game'
import { clip, home, jump, still, type Figure, type Key } from '../../library/form'
import { moved, shrunk, vary, type Row } from '../../library/figures'
import { earsBack, floorShadow, rabbit } from './figure'
import { finish } from '../actions'

type Pose = Row<typeof rabbit>
/** His head in another place, with eyes and mouth, turned and squashed. */
function head(x: number, y: number, turn = 0, tall = 1): Pose {
  const place = matrixOf({ ...REST, x, y, rotation: turn, scaleY: tall }), [, headX, headY] = rabbit.head
  const follows = ([, ownX, ownY]: readonly [string, number, number, ...unknown[]]): Key => {
    const [toX, toY] = forth(place, ownX - headX, ownY - headY)
    return { x: toX, y: toY, rotation: turn, scaleY: tall }
  }
  return { head: { x, y, rotation: turn, scaleY: tall }, eyes: follows(rabbit.eyes), mouth: follows(rabbit.mouth) }
}

// ------------------------------------------------------------ as he is

const idle = (figure: Figure) => clip(25, moved<Figure>(figure, {
  12: {
    ...head(-30.2, -8.8, -4.2), tail: { x: 73.7, y: 21.1, rotation: 3.7 },
    nearEar: { x: -17.5, y: -33, rotation: -7.1 }, farEar: { x: -48, y: -30.8, skew: [8.4, -171.6] },
  },
  24: home,
}))
export const Mc_rabbit_normal = idle(rabbit)
export const Mc_rabbit_normallookpimsy = idle(vary(rabbit, { eyes: 'Mc_Rabbit_eyeslookpimsy' }))
export const Mc_rabbit_normalcopyzgh = still(rabbit)
/** In the player's hand. */
export const mc_dbunny = still(shrunk(vary(earsBack, { nearHindLeg: 'Mc_Rabbit_back_leg' }), 3.7, 5.8, 0.734))

// ------------------------------------------------------------ scratching his ear

const up: Pose = {
  nearHindLeg: { x: 46.1, y: 26.8, scaleY: 1.08, skew: [131.6, 127.4] }, ...head(-17.6, 1, 28.2),
  nearEar: { x: 5.8, y: -12.8, rotation: 5.4 }, farEar: { x: -21, y: -27.2, skew: [39.3, -140.7] }, body: { scaleY: 0.97 }, tail: { rotation: -3.5 },
}
const down: Pose = {
  nearHindLeg: { x: 43.3, y: 31.1, scaleY: 1.08, skew: [93.5, 98.7] }, ...head(-21, -2.2, 17.5),
  nearEar: { x: -0.4, y: -18.6, rotation: 10.9 }, farEar: { x: -29.6, y: -29.6, skew: [28.6, -151.4] }, body: { scaleY: 0.99 }, tail: { rotation: 0 },
}
export const Mc_rabbit_noretchingear = clip(38, moved<Figure>(vary(rabbit, { nearHindLeg: { frame: { 0: 0, 16: 3, 35: 0 } } }), {
  7: { ...head(-30.7, -8.9, -4.9), nearEar: { x: -18.3, y: -33.2, rotation: -4.8 }, farEar: { x: -48.8, y: -30.6, skew: [6.2, -173.8] }, tail: { rotation: 7.5 }, nearPaw: { scaleY: 1.05 } },
  16: up, 21: down, 26: up, 31: down,
  35: {
    nearHindLeg: { x: 36.9, y: 51.4, scaleY: 1, skew: [22.8, 24.6] }, ...head(-25.2, -6.4, 5.8),
    nearEar: { x: -8.7, y: -27.3, rotation: 3.7 }, farEar: { x: -38.7, y: -31.1, skew: [16.9, -163.1] },
  },
  36: { nearHindLeg: { x: 37.1, y: 54.3, skew: [15.5, 16.3] } },
  37: home,
}), { 37: finish('eatchingDone') })

// ------------------------------------------------------------ with the doctor, whose poses show him

const calm: Figure = { ...vary(earsBack, { eyes: { frame: 0 } }), floorShadow }
/** They come from where he holds them by himself, and go back there, so that nobody sees how he is exchanged. */
const upright: Pose = { nearEar: { x: -12.9, y: -31.6, rotation: 0.1, skew: [0, 0] }, farEar: { x: -43.3, y: -31.8, scaleY: 0.931, skew: [11.1, -168.9] } }
const atFirst: Pose = { nearEar: jump(upright.nearEar!), farEar: jump(upright.farEar!) }
/** All that has left its place goes back. */
const back = (pose: Pose): Pose => Object.fromEntries(Object.keys(pose).map(name => [name, home]))
/** Below her hand, or when the torch comes near, he makes himself small. */
const small: Pose = {
  nearHindLeg: { y: 60, scaleY: 0.97 }, farHindLeg: { y: 54, scaleY: 0.97 }, body: { y: 44.9, scaleY: 0.97 }, tail: { y: 22, scaleY: 0.97 }, ...head(-27.1, -5.3, 0, 0.97),
  nearEar: { x: -12.7, y: -29.4, rotation: 0, skew: [-46.2, -44.3] }, farEar: { y: -29.4, scaleY: 0.9, skew: [7.6, -172.9] },
}
const leaning: Pose = {
  ...head(-30.2, -8.8, -4.2), tail: { x: 73.7, y: 21.1, rotation: 3.7 },
  nearEar: { x: -17.5, y: -33, rotation: -49.6 }, farEar: { x: -48, y: -30.8, skew: [16.6, -163.4] },
}
export const Mc_rabbit_stetsyrup = clip(64, moved(vary(calm, {
  mouth: { frame: { 0: 0, 17: 2, 56: 0 } },
  eyes: { frame: { 0: 0, 9: '0+', 17: '12+', 49: '12+', 52: 4, 56: '0+', 63: '0+' } },
}), { 0: atFirst, 9: leaning, 17: home, 49: {}, 56: small, 63: { ...back(small), ...upright } }))

export const Mc_rabbit_pamper = clip(70, moved(vary(calm, {
  mouth: { frame: { 0: 4, 14: 0, 49: 1 } },
  eyes: { frame: { 0: 0, 9: '0+', 19: '12+', 39: '0+', 42: 4, 49: '0+', 57: '0+' } },
}), {
  0: atFirst, 9: leaning, 19: home,
  24: { nearEar: { y: -33.5, rotation: -45.2 }, farEar: { x: -43.1, y: -30.8, skew: [7.3, -172.7] } },
  39: {},
  49: small,
  57: { ...back(small), nearEar: { x: -12.7, y: -31.8, rotation: -40.3, skew: [0, 0] }, farEar: { y: -31.8, scaleY: 0.931, skew: [12.3, -167.7] } },
  63: {},
  69: upright,
}), { 69: [() => { game.cnt1 = 0 }, finish('pamperDone')] })

/** He bites off a piece, takes it with his head raised, and chews. */
const chewing = Object.fromEntries([38, 46, 55, 63, 71, 80, 89].flatMap((opens, i) => [[opens, 1], [[42, 50, 59, 67, 75, 84, 93][i], 0]]))
export const Mc_rabbit_stetbiscuit = clip(100, moved<Figure>(vary(calm, {
  nearHindLeg: { what: { 0: 'Mc_Rabbit_back_legcopy', 10: 'Mc_Rabbit_back_leg' } },
  mouth: { frame: { 0: 0, 13: 2, 20: 0, 26: 2, 32: 0, ...chewing } },
  eyes: { frame: { 0: 0, 13: 4, 18: 0, 22: '4+', 26: 0 }, loop: false },
  tail: { x: 68.6, y: 30.1, reg: [-4, 9.7] },
}), {
  0: atFirst,
  10: { ...head(-31, -8.9, -5.3), nearEar: { x: -18.8, y: -33.3, rotation: -38.7 }, farEar: { x: -49.2, y: -30.5, skew: [-3, -183] }, tail: { rotation: -8.5 } },
  13: {},
  18: {
    ...head(-29, -12.8, -2.8, 1.02), nearEar: { x: -16, y: -37, rotation: 0, skew: [-35.8, -36.8] }, farEar: { x: -46.4, y: -35.8, skew: [-2, -182] },
    body: { y: 42.6, scaleY: 1.02 }, nearHindLeg: { scaleY: 1.01 },
  },
  20: { nearEar: { skew: [-48, -49] } },
  26: {
    ...head(-29, -5.6, -2.7, 0.98), nearEar: { x: -16, y: -28.4, skew: [-49.2, -48] }, farEar: { x: -46.2, y: -27.8, skew: [2, -178] },
    body: { y: 44.2, scaleY: 0.98 }, tail: { rotation: -3 }, nearHindLeg: { scaleY: 0.98 },
  },
  32: { ...head(-27.1, -8.5), nearEar: { x: -12.7, y: -31.8, rotation: -46.4, skew: [0, 0] }, body: home, tail: home, nearHindLeg: home },
  38: back(upright),
  93: {},
  99: upright,
}))
