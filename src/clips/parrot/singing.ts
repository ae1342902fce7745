/** Charlie sings three phrases, and notes rise from his beak; and he shakes his head. */
import { type Child, clip, home, type Key } from '../../library/form'
import { vary } from '../../library/figures'
import { posed } from '../blocks/joints'
import { asHeIs, joints, parrot } from './figure'
import { after, finish } from '../actions'

const LAST = 151
/** Where a note is at its age: first it leaves his face free, then it sways up, faster and faster. */
const risen = (age: number, aside: number): Key => ({
  x: aside * (1 - Math.exp(-age / 8)) + 9 * Math.sin(age / 9), y: -1.6 * age - 0.0153 * age ** 2,
  rotation: 14 * Math.sin(age / 9 + 1), scale: Math.min(0.2, 0.03 + age / 140),
})
/** It comes out of the beak on a frame, begins to fade on another, and is gone when the stream begins anew. */
const note = (from: number, fades: number, aside = 54): Child => {
  const frames = [...Array(19).keys()].map(i => LAST - 8 * i).filter(frame => frame > from && Math.abs(frame - fades) > 3)
  return ['Mc_music', 0, 0, { scale: 0.02, on: `${from}-`, alpha: from ? 1 : 0.27 }, {
    ...from && { [from]: {} },
    ...Object.fromEntries([fades, ...frames].map(frame => [frame, { ...risen(frame - from, aside), alpha: frame > fades ? (LAST - frame) / (LAST - fades) : 1 }])),
  }]
}
export const musiccopy = clip(LAST + 1, {
  note1: note(0, 126, 84), note2: note(5, 126), note3: note(29, 112), note4: note(68, 125), note5: note(95, 131), note6: note(115, 134),
})

const stretched = { body: { scale: [0.98, 1.02] }, head: { y: -3 } } as const
const back = { body: { turn: 4 }, head: { turn: 16, x: 2 }, wing: { turn: -16 }, farWing: { turn: 14 } } as const
const forth = { body: { turn: -6 }, head: { turn: -2, x: -3 }, wing: { turn: -8 }, tail: { turn: -4 } } as const
const song = vary(parrot, {
  beak: { frame: { 0: 0, 1: 1, 2: 2, 3: 3, 4: 4, 5: 5, 6: 4, 7: 3, 8: 2, 9: 1, 10: 0, 19: 3, 23: 6, 27: 0, 32: 2, 36: 0, 42: 5, 45: 3, 49: 0 } },
})
export const parrot_singing = clip(57, {
  notes: ['musiccopy', -45.5, -35.7, { skew: [-17.2, 162.8], reg: [-1.2, 0.3] }],
  ...posed(song, joints, { 5: stretched, 10: { feet: { scale: [1.01, 0.98] } }, 15: back, 27: back, 38: forth, 49: forth, 56: home }),
  notesBehind: ['musiccopy', -34.4, -35.6, { rotation: 21.2, reg: [-1.2, 0.4] }],
}, { 0: asHeIs, 56: after(3, 'cnt1', finish('charlieSingDone')) })
export { parrot_singing as parrot_singingcopy }

/** Out of the cage? No: his eyes shut, he turns his head away, twice. */
export const parrot_nornoA = clip(15, posed(vary(parrot, { nearEye: { frame: 6 }, farEye: { frame: 6 } }), joints, {
  7: { body: { turn: 3 }, head: { turn: 6, x: 8 }, beak: { x: 13 }, nearEye: { x: 6 }, wing: { turn: 8 }, tail: { turn: 5 } },
  14: home,
}), { 0: asHeIs, 14: after(2, 'loopCntA', finish('charlieNoDone')) })
