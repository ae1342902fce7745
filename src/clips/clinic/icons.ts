/** Food and toys: the icons that offer them, and what the player carries. */
import { type Shape, still } from '../../library/form'
import { states } from '../../library/sheets'
import { button, icon } from '../blocks/icon'
import { finish, rest, stop } from '../actions'

export const bigicon = icon('foodicon', { 0: rest, 20: [rest, finish('optCame')], 29: stop })
export const bigiconcopy2 = icon('foodicon', { 0: rest, 20: rest })
export { bigiconcopy2 as bigiconcopy }

/** What an icon offers. The names are those of the wishes in the doctor's bubble. */
export const foodicon = states(16, {
  0: ['bunnyF', ['fcjhj', 0, 0, 1.2]],
  1: ['charlieF', ['_217', -66, -30, { scale: [0.891, 0.851], skew: [14, 10] }]],
  2: ['brunoF1', ['cvfxg', -72.6, -26.2, 0.44]],
  3: ['catyF', { milk1: ['Mc_milkbottlecopy', 2, 10, { scale: 1.32, rotation: 12, glow: ['#FFFFFF', 0, 0, 3] }] }],
  5: ['bunnyT', ['fgvkjk', -5, 26, 1.45]],
  6: ['charlieT', 'vghjkk'],
  7: ['catyT', { rat: ['Mc_Ratcolor', 0, 0, 0.58] }],
  8: ['catyT1', ['fvgjkhj', 0, 0, 1.45]],
  9: ['brunoT', ['cghjghj', 0, 0, { scale: 1.2, glow: ['#000000', 3, 3, 4] }]],
  10: ['sponge', { bowl: 'spongeanicopy' }],
  11: ['torn', ['Mc_Tong', 4.3, 10.2, 0.9]],
  12: ['blank'],
  13: ['sweater', ['Mc_CharlieSweaterpant', 0, 0, 1.5]],
  14: ['bunnyF1', ['fcjhjcopy', 0, 0, 1.2]],
  15: ['brunoF', ['sausagecopy2', -4, -5, 0.44]],
}, { behind: button })

/** In the player's hand: its middle at the finger. */
export const foodiconforP = states(11, {
  0: ['bunnyF', 'fcjhj'],
  1: ['charlieF', ['chilly', 0, 0, { scale: 1.312, skew: [55.7, -124.3] }]],
  2: ['brunoF', ['sausagecopy2', 0, 0, 0.357]],
  3: ['brunoF1', ['cvfxg', -58.7, -21.2, 0.356]],
  4: ['catyF', ['zdvfsg', -15, -49.6, 0.318]],
  5: ['bunnyT', ['xczxd', -50.3, -58.9, 0.359]],
  6: ['charlieT', ['zxcsgrt', -55.3, -60.8, 0.395]],
  7: ['catyT1', ['xzvs', -50, -50, 0.343]],
  8: ['brunoT', ['cvgt', -46.6, -42.5, 0.411]],
  9: ['sweater', ['scf', -42.9, -38.7, 0.49]],
  10: ['bunnyF1', ['zxcsfr', -59.8, -52.3, 0.249]],
})

/** The ball, its string fallen beside it. */
const strand = (stroke: string, ...points: readonly [number, number, number, number, number, number]): Shape => {
  const [x, y, ...curve] = points
  return { path: () => [['m', x, y], ['q', ...curve]], stroke, width: 3 }
}
export const fgvkjk = still({
  ball: ['Mc_balltoy', 14.8, -10.1, { scale: 3.04, skew: [0, 180] }],
  rising: [strand('#7F97AE', 14, -42, 10, -60, -8, -57)],
  arch: [strand('#8FA6BC', -8, -57, -34, -54, -33, -26)],
  end: [strand('#7F97AE', -33, -26, -33, 2, -18, 14)],
})
