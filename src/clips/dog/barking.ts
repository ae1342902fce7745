/** Bruno barks twice: each time he dips, throws his head forward, and settles. */
import { vary } from '../../library/figures'
import { clip } from '../../library/form'
import { dog, joints } from './figure'
import { posed } from '../blocks/joints'
import { sound } from '../actions'

const dips = { feet: { scale: [1.03, 0.96] }, head: { turn: 8 } } as const
const woofs = { head: { turn: -9, x: 11, y: -3 }, nearEar: { turn: 16 }, farEar: { turn: -8 }, body: { turn: 2, scale: [1.05, 1.04] }, tail: { turn: -10 } } as const
/** The frames on which he begins. */
const barks = [0, 14] as const
const barking = vary(dog, {
  eyes: 'dogeyenormalcopy2',
  mouth: { frame: { 0: 4, ...Object.fromEntries(barks.flatMap(from => [[from + 3, 3], [from + 8, 4]])) } },
})
const twice = posed(barking, joints, Object.fromEntries(barks.flatMap(from => [[from, {}], [from + 3, dips], [from + 6, woofs], [from + 9, {}]])))
const bark = sound('barkSound')

export const dogbark = clip(52, twice, { 0: bark, 14: bark })
/** On the chair, where the doctor's pose lets him be heard. */
export const dogbarkcopy3 = clip(55, twice)
