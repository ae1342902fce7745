/** What Caty does on the chair and in her basket, a frame for each of her states; and the baskets in which she is carried. */
import { clip, type Child } from '../../library/form'
import { states } from '../../library/sheets'
import { basketShadow, inBasket } from '../blocks/basket'
import { stop } from '../actions'

const sittingShadow = (on: '0-10 13-19 22' | '0-1 4-10 13-15') => ({ floorShadow: ['shodow', 18.5, 80.2, { on }] }) as const

/** On the patients' chair. */
export const Mc_cat2 = states(24, {
  1: ['normal', 'cat2normal'],
  2: ['normalRat', { toy: ['fvgjkhj', -42, 71, { scale: 0.548 }], drawing: 'cat2normal' }],
  3: ['laugh', 'cat2laugh'],
  4: ['laugh1', { toy: ['_238', -73.6, 54.2, { scale: 0.367 }], drawing: 'cat2laugh' }],
  5: ['watch', 'cat2watch'],
  6: ['angry', 'cat2angry'],
  7: ['noAnim', 'cat2nono'],
  8: ['meowAnim', 'cat2tablemeow'],
  10: ['ball play', 'catballplay'],
  11: ['comeAnim', ['S_katy_come', -8.4, 30.3]],
  12: ['normalCat', ['S_catybreathing', -907.8, -241.7, { scale: 1.049, frame: '0+' }]],
  14: ['foodAnim', 'cat2eatcopy'],
  20: ['normalGo', ['S_catynormal', 236.1, -25.3, { scale: 0.72, skew: [0, 180], frame: '0+' }]],
  21: ['goAnim', ['S_katyjump_bandaid', 236.1, -25.3, { skew: [0, 180] }]],
  23: ['blank'],
}, { behind: sittingShadow('0-10 13-19 22') })

/** In the basket on the side table, and from there to the perch: it shows her there, too. */
export const Mc_cat2copy = states(17, {
  1: ['normal', 'cat2normal'],
  2: ['comeAnim', { innerCat: ['S_katy_come', -17.9, 28.3, { scale: 0.997 }] }],
  3: ['normalCat', ['S_catybreathing', -846, -368.7, { scale: 1.047 }]],
  8: ['meowAnim', 'cat2tablemeow_cut'],
  14: ['blank', 'cat2laugh_cut'],
  15: ['normalRat', 'cat2normal_cuttoyfjfj'],
}, { behind: sittingShadow('0-1 4-10 13-15') })

// ------------------------------------------------------------ baskets

const inside = [-2.8, -4.7, { scale: 0.45 }] as const

export const Mc_Petwithbasketintablecopy2 = states(4, {
  1: ['caty', { ...inBasket({ cat: ['Mc_cat2copy', ...inside] }), basketShadow }],
  2: ['pet', { ...inBasket({}), basketShadow }],
  3: ['blank'],
})

/** Carried baskets: with Caty alone, and from one frame on with her toy. */
const carried = <const L extends { readonly [label: string]: number }>(frames: number, toyFrom: number, labels: L) => {
  const toy: Child = ['rat', -17.4, 23.2, { scale: 0.499, rotation: 85.6, on: `${toyFrom}-` as '1-' }]
  return clip(frames, inBasket({ toy, caty: ['cat2normalcopy2fjgcjj', ...inside] }), Object.fromEntries([...Array(frames).keys()].map(frame => [frame, stop])), labels)
}
export const Mc_AshlyPetwithbasketcopy7 = carried(2, 1, { caty: 0, caty1: 1 })
export const Mc_AshlyPetwithbasketcopy3 = carried(3, 2, { caty: 1, caty1: 2 })
