/** Bunny the rabbit, whose ear hurts. */
import { hide } from '../parts'
import type { Rules } from '../play'
import { basketComes } from './visit'

export const rabbit: Rules = {
  parts: ['bunny'],
  start: () => hide('bunny', 'basket', 'torch'),
  firstAction: basketComes,
}
