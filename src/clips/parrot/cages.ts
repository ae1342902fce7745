/** Charlie's cage: its door, the cage on the table, and the one that is carried. */
import { clip, type Child, type Kind, still } from '../../library/form'
import { rest, stop } from '../actions'
import { cageFront, flightInCage, openCageFront } from './figure'

/** Shut, and open. */
export const cgate = clip(2, {
  leaf: ['_228', -30.2, -50.6, 0.33, { 1: { x: 71.3, y: -53.8, scale: [0.255, 0.34], skew: [-2.9, 171.3] } }],
  opening: ['_229', -33.1, -55.2, 0.3335],
}, { 0: rest })

/** Behind who sits between the bars. */
const back = {
  rods: ['crods', -0.7, 0.6, 0.475],
  swing: ['cswing', 0, -38.8, { scale: [0.475, 0.565], reg: [-0.8, -57.8] }],
} as const

const tray: Child = ['_232', -24.7, 32.9, 0.2205]
const floorShadow = ['_44', -24.4, 33.9, { scale: [0.31, 0.221] }] as const
export const Birdincagetable = still({
  charlaya: ['Parrotflycagetotablecopy', ...flightInCage],
  ...cageFront,
  charlie: ['Mc_ParrotAcage', -0.1, 5.9, { scale: 0.614, skew: [0, 180] }],
  tray, ...back, floorShadow,
})
/** Behind a close-up it stands there empty. */
export const Birdincagetablecopy = still({ ...openCageFront, tray, ...back, floorShadow })

/** Carried: as he comes, and in his sweater as he goes. */
const carried = <const A extends Kind, const B extends Kind>(coming: A, going: B) => {
  const inside = { scale: 0.36, reg: [-0.1, 0] } as const
  return clip(2, {
    ...cageFront,
    bars: ['_231', -35.6, -48.8, 0.333],
    charlie: [coming, 7.6, 10.2, { ...inside, on: 0 }],
    charlie_1: [going, 7.6, 10.2, { ...inside, on: 1 }],
    hisShadow: ['Tween36', 1.5, 24.6, { scale: [0.195, 0.384], on: 1 }],
    tray: ['_232', -24.8, 32.1, { scale: [0.2205, 0.2485] }],
    ...back,
  }, { 0: stop })
}
export const Birdincage = carried('parrot_normalcopy3rfgfrfgf', 'parrot_normalcopy2')
export const Birdincagecopy = carried('parrot_normalcopy3', 'parrot_normalcopy4')
