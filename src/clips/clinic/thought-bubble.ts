/** The doctor's thought bubble, and the hand that rubs in it. */
import { clip, still } from '../../library/form'
import { finish, stop } from '../actions'

/** It grows out of its corner. */
export const hintlaylaL4 = clip(5, {
  hint: ['hint_laylaL4', -27.6, -10.8, { scale: 0.248, alpha: 0 }, { 4: { x: -115.5, y: -38.9, scale: 1, alpha: 1 } }],
}, { 0: stop, 4: finish('actHintH') }, { canAct: 4 })

/** Round and round. */
const CIRCLE = [
  -4.9, -10.6, 0.1, -13, 6.5, -13, 14.7, -13, 20.5, -9.2, 26.4, -5.3, 26.4, 0.1, 26.4, 5.6, 20.5, 9.4,
  14.7, 13.3, 6.5, 13.3, -1.6, 13.3, -7.5, 9.4, -13.3, 5.6, -13.3, 0.1, -13.3, -4.9, -8.2, -8.7,
]
export const Rubanimationdfdfcopy = clip(25, {
  hand: ['bighandcursorcopy4', -4.9, -10.6, { frame: 0, scale: 0.526, rotation: 6.7 }, { 24: { path: CIRCLE } }],
})
/** A hand on a napkin. */
export const bighandcursorcopy4 = still({
  hand: ['_362_', -9.3, -7.3, 0.306],
  napkin: ['_252', -18.5, -0.5, { scale: [0.314, 0.256], rotation: -9.2 }],
})
