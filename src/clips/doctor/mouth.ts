/** The doctor's mouth: a sheet that a pose holds on the mouth that it needs, the loop in which she speaks, and the kiss that she blows. */
import { clip, hold, jumps, type Figure, type Kind } from '../../library/form'
import { sheet } from '../../library/sheets'
import { stop } from '../actions'

const round = ['_19', -19.7, -11.9, 0.601] as const
const mouths = {
  0: ['_13', -21.6, -12.4, 0.512],
  1: ['_2', -29.8, -12.9, 0.665],
  3: ['_18', -27.4, -12.4, 0.6],
  7: ['_22', -42, -18.4, { scale: [0.625, 0.63] }],
  8: round,
  9: ['_167', -29, -13.1, 0.552],
  15: ['_16', -7.3, -10.6, 0.452],
} as const
export const Babymouth01 = sheet(19, mouths)
export const Babymouth01_1 = sheet(19, { ...mouths, 5: round }) // stroking the parrot she is never without a mouth

const speaking = (mouth: Kind) => clip(31, {
  mouth: [mouth, -0.3, 0.3, { frame: { 0: 1, 6: 3, 11: 8, 15: 1, 22: 8, 28: 1 }, scale: 0.966 },
    jumps({ 11: { scale: [1.1, 0.87] }, 15: { scale: 0.97 } })],
})
export const Babymouth01lipsyn = speaking('Babymouth01')
export const Babymouth01lipsyn_1 = speaking('Babymouth01_1')

/** The lips fly off, come back over her head and grow until they are gone. */
const kiss = (lips: Kind) => ({
  Dlip: [lips, -4.2, -5.9, { scale: 0.971, on: '1-' }, {
    1: hold,
    5: { x: 102.5, y: 29.5, scale: 2.33 },
    10: { x: 124.8, y: -70.3, scale: 4.04 },
    12: { x: 68.4, y: -81.1, scale: 4.63, alpha: 0.5 },
    14: { x: 11.8, y: -69.6, scale: 5.23, alpha: 0 },
  }],
}) as const satisfies Figure
export const fdddfsfwe = clip(15, kiss('lipsfdhdf'), { 14: stop })
export const fdddfsfwe_1 = clip(15, kiss('lipsfdhdf_1'))
