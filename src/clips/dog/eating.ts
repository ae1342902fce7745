/** Bruno takes what the doctor holds out to him: he bows, stretches, and snaps. */
import { clip, type Frame, type From } from '../../library/form'
import { called } from '../../library/figures'
import { joints, treated } from './figure'
import { posed } from '../blocks/joints'

const stretched = (turn: number, x: number, y: number, tall: number) => {
  const up = 36 * (tall - 1), legs = { scale: [1, 1 + (tall - 1) / 8] } as const
  return { head: { turn, x, y: y - up }, body: { scale: [1, tall] }, leg: legs, farLeg: legs, hindLeg: legs, farHindLeg: legs } as const
}
const takes = (frames: number, mouth: From<Frame>) => {
  const { mouth: [lips, x, y], eyes, ...rest } = treated('dogheadcopy3', 'dogbodycopy2')
  const { hindLeg, leg, nearEar, ...behind } = rest
  return clip(frames, called(posed({
    hindLeg, leg, nearEar,
    mouth: [lips, x, y, { frame: mouth }],
    eyes: [...eyes, { frame: { 0: '0+', 9: 7, 18: 'plays', 26: '0+', 33: '6+', 41: 0 }, loop: false }],
    ...behind,
  }, joints, {
    9: { head: { turn: 7.7 }, body: { turn: 1.5 }, tail: { turn: 7.6 } },
    18: { ...stretched(-10.2, 0, 0, 1.08), tail: { turn: -6 } },
    26: { ...stretched(-10.2, 5.6, 0, 1.08), tail: { turn: 8 } },
    33: { ...stretched(0, 12, 3, 1.01), tail: { turn: -6 } },
    41: stretched(-3, 4, 0, 1.05),
  }), { head: 'face' }))
}

/** He chews with an empty mouth. */
const chewing = Object.fromEntries([41, 47, 53, 59, 65, 71, 77, 82, 88, 92, 96].map((frame, i) => [frame, i % 2 ? 0 : 1]))
export const dognormal_Sausage = takes(100, { 0: 1, 18: 0, 26: 8, ...chewing })
export const dognormal_bone = takes(70, { 0: 1, 18: 0, 26: 10 })
