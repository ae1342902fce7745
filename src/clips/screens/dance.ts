/** The dance at the end of the game: Pimsy and Dozezi turn a long rope, and the pets jump over it together. It turns once in 21 frames, as the music beats. */
import { clip, home, type Child, type Keys, type Pair } from '../../library/form'
import { vary } from '../../library/figures'
import { dog, floorShadow as dogShadow, joints as dogJoints, MIRRORED } from '../dog/figure'
import { posed } from '../blocks/joints'
import { joints, rabbit } from '../rabbit/figure'

/** The pets are in the middle of their jump when the dance begins. */
const jumps = { frame: { 0: '12+', 8: '0+' } } as const

/** How low the rope hangs, or how high it flies, on each frame. */
const BOWS = [84, 59, 35, 9, -15, -40, -42, -45, -48, -48, -17, 15, 46, 78, 109, 109, 104, 99, 94, 89, 84]
/** Its ends are hidden in the handles, which follow it a little. */
const rope = (bow: number, frame: number): Child => {
  const follows = bow < 35 ? -1 : 1
  const left = -93.5 + follows, right = 116.5 - follows, hands = 33.4 + 1.8 * follows, bend = hands + (bow - hands) / 0.75
  return [{ path: () => [['m', left, hands], ['c', left - 12, bend, right + 12, bend, right, hands]], stroke: '#AF0204', width: 2.5 }, 0, 0, { on: frame }]
}

/** Who turns it rises with the rope, and bends towards the pets when it sweeps the floor. */
const bobs = (size: number, feet: Pair, lean: number): Keys => ({
  8: { joint: feet, scale: [0.985 * size, 1.025 * size], rotation: -lean },
  14: { scale: [1.015 * size, 0.965 * size], rotation: lean },
  20: home,
})

export const Youwinskipinga = clip(21, {
  bruno: ['Mc_Brunojumpcopy', 8.9, 72.9, { ...jumps, ...MIRRORED, scale: 0.48 }],
  bunny: ['Mc_rabbit_jump', 65.5, 70.4, { ...jumps, scale: 0.35 }],
  caty: ['S_catyjumpstill', -41, 71.3, { ...jumps, scale: 0.435 }],
  dozezi: ['Dozezinormal1skiping', 165.3, 2.5, 0.7, bobs(0.7, [165, 87], -2)],
  doctor: ['bodyBabynormalDoctorskiping', -155.2, -16.3, { scale: 0.45, reg: [0, -0.2] }, bobs(0.45, [-155, 84], 2)],
  floorShadow: ['shdw', -145.6, 90, { scale: [0.915, 1.338] }],
  ...Object.fromEntries(BOWS.map((bow, frame) => [`rope${frame}`, rope(bow, frame)])),
})

const clean = { frame: 5 } as const
const aloft = { leg: { turn: -42 }, farLeg: { turn: -52 }, hindLeg: { turn: 34 }, farHindLeg: { turn: 40 } } as const
export const Mc_Brunojumpcopy = clip(21, {
  ...posed(vary(dog, { head: clean, body: clean, tail: { frame: 3, rotation: 24 }, mouth: { frame: { 0: 1, 4: 0, 20: 1 } } }), dogJoints, {
    4: { feet: { scale: [1.03, 0.9] }, head: { turn: 14 }, nearEar: { turn: -8 }, farEar: { turn: 8 }, tail: { turn: 10 } },
    8: { ...aloft, feet: { turn: -8, y: -47 }, head: { turn: 4 }, nearEar: { turn: -8 }, farEar: { turn: 8 }, tail: { turn: -6 } },
    12: { ...aloft, feet: { turn: -13.5, y: -77 }, head: { turn: 8 }, nearEar: { turn: 32 }, farEar: { turn: -32 }, tail: { turn: 12 } },
    16: { feet: { scale: [1.03, 0.9] }, head: { turn: 14 }, nearEar: { turn: 14 }, farEar: { turn: -14 }, tail: { turn: -8 } },
    20: home,
  }),
  shadow: [...dogShadow.shadow, 1, { 6: { x: -8.7, y: 57.5, scale: 0.64, alpha: 0.121 }, 14: { alpha: 0.23 }, 20: home }],
})

const jumping = vary(rabbit, {
  nearHindLeg: { what: { 0: 'Mc_Rabbit_back_legcopy', 8: 'Mc_Rabbit_back_legcopy2', 16: 'Mc_Rabbit_back_legcopy' }, frame: { 0: 0, 7: 3, 8: 0 } },
  farHindLeg: { frame: { 0: 0, 6: 2, 16: 0 } },
  mouth: { frame: { 0: 2, 4: 0, 17: 2 } },
})
const crouched = { feet: { scale: [1.03, 0.91] }, head: { y: 4 }, nearEar: { turn: 10 }, farEar: { turn: -10 } } as const
const stretched = { nearHindLeg: { y: 12, scale: [1, 1.25] }, farHindLeg: { y: 12, scale: [1, 1.25] }, tail: { turn: 10 } } as const
export const Mc_rabbit_jump = clip(21, {
  ...posed(jumping, joints, {
    4: crouched,
    8: { ...stretched, feet: { y: -86, scale: [0.96, 1.13] }, nearEar: { turn: 22 }, farEar: { turn: -22 }, nearPaw: { x: -8, y: -10, turn: 20 }, farPaw: { x: -8, y: -10, turn: 20 } },
    11: { ...stretched, feet: { y: -130 }, nearEar: { turn: -14 }, farEar: { turn: 14 }, nearPaw: { x: -14, y: -18, turn: 40 }, farPaw: { x: -14, y: -18, turn: 40 } },
    14: { ease: -1, feet: { y: -36 }, nearEar: { turn: -34 }, farEar: { turn: 22 } },
    16: crouched,
    20: home,
  }),
  floorShadow: ['shadow000', 13.4, 77.3, { scale: [1.073, 1.318], rotation: -4 }, { 11: { scale: [0.77, 0.95], alpha: 0.121 }, 20: home }],
})
