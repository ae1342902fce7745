/** The doctor's mouth: a sheet that a pose holds on the mouth that it needs, and the loop in which she speaks. */
import { clip, jumps } from '../../library/form'
import { sheet } from '../../library/sheets'

const round = ['_19', -19.7, -11.9, 0.601] as const
export const Babymouth01_1 = sheet(19, {
  0: ['_13', -21.6, -12.4, 0.512],
  1: ['_2', -29.8, -12.9, 0.665],
  3: ['_18', -27.4, -12.4, 0.6],
  5: round, // stroking the parrot she is never without a mouth
  7: ['_22', -42, -18.4, { scale: [0.625, 0.63] }],
  8: round,
  9: ['_167', -29, -13.1, 0.552],
  15: ['_16', -7.3, -10.6, 0.452],
})

export const Babymouth01lipsyn_1 = clip(31, {
  mouth: ['Babymouth01_1', -0.3, 0.3, { frame: { 0: 1, 6: 3, 11: 8, 15: 1, 22: 8, 28: 1 }, scale: 0.966 },
    jumps({ 11: { scale: [1.1, 0.87] }, 15: { scale: 0.97 } })],
})
