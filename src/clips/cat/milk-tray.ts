/** The tray that brings Caty's milk. */
import { clip, still } from '../../library/form'
import { finish, stop } from '../actions'

export const Symbol3_1 = clip(20, { tray: ['MilkbottleTrayP', 92.5, 1, 1, { 9: { x: -206 }, 19: { x: 92.5 } }] },
  { 0: stop, 9: finish('trayCame'), 19: finish('milkTrayGone') })
export const MilkbottleTrayP = still({ milk: ['Mc_milkbottlecopy2', 3, -2.9], tray: ['FinalTry', 0.8, 30.9, { reg: [0, 5] }] })
export const Mc_milkbottlecopy2 = still({ bottle: ['_222', -17.5, -55.1, 0.607], shadow: ['_44', -16.3, 27, 0.178] })
