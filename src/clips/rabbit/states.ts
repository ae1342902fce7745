/** What the rabbit does in his basket and on the chair: a frame for each of his states. */
import { alike } from '../../library/figures'
import { states } from '../../library/sheets'
import { floorShadow } from './figure'

export const Mc_Rabbit1 = states(22, {
  1: ['normal', 'Mc_rabbit_normal'],
  10: ['comeAnim', ['Mc_Rabbitjumpchair', -0.4, 2.8]],
  19: ['eatchAnim', 'Mc_rabbit_noretchingear'],
  20: ['lookPimsy', 'Mc_rabbit_normallookpimsy'],
  21: ['blank'],
}, { behind: alike({ on: '0-1 19-20' }, { floorShadow }) })
