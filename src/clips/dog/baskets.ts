/** Bruno on his way: in his basket, on the table and in everybody's arms, and out of it, from the basket to the chair and back. */
import { clip, still, type Kind } from '../../library/form'
import { called, mirrored, shrunk, vary } from '../../library/figures'
import { states } from '../../library/sheets'
import { basketShadow, inBasket } from '../blocks/basket'
import { dog, MIRRORED, treated } from './figure'

const inside = { scale: 0.6, ...MIRRORED } as const

/** As he comes. */
const coming = inBasket({ inBruno: ['dognormalcopy7hjhj', -2.6, -4.6, inside] })
/** Going home, with his band-aids and his bone. */
const going = <const K extends Kind>(inBruno: K, x: number, y: number, look: object) => inBasket({
  bone: ['cghjghj', -7.5, 26.6, { scale: 0.356, rotation: -22.7 }],
  boneShadow: ['Bitmap8', -29.3, 30],
  inBruno99: [inBruno, x, y, look],
})
const inHerArms = going('dognormalbasketdrag', -2.5, -5.8, { ...inside, reg: [-0.1, -2] })

export const Mc_AshlyPetwithbasketcopy4 = states(3, { 1: ['bruno', coming], 2: ['bruno1', inHerArms] })
export const Mc_AshlyPetwithbasketcopy2 = clip(1, inHerArms, {}, { bruno1: 0 })
export const Mc_AshlyPetwithbasketcopy5 = states(2, { 0: ['bruno', coming], 1: ['bruno1', going('Symbol89', -2.5, -5.8, {})] })

export const Mc_Petwithbasketintablecopy3 = states(4, {
  1: ['bruno', inBasket({ bruno: ['Mc_Dogstp3', -2.6, -4.6, inside] })],
  2: ['pet', inBasket({})],
  3: ['blank'],
}, { behind: { floorShadow: basketShadow } })

// ------------------------------------------------------------ in the player's hand

const healthy = called(treated('dogheadcopy3', 'dogbodycopy2'), { head: 'face' })
export const Symbol89 = still(shrunk(mirrored(healthy), 0, 1.2, 0.6))
export const mc_dbrunodrag = still(mirrored(vary(dog, { mouth: { frame: 0 } })))
export const dognormaldragklkk = still({
  bone: ['cghjghj', -12, 46, { scale: 0.64, skew: [16.2, -163.8] }],
  ...shrunk(mirrored(healthy), 0, 3.9, 1),
})
