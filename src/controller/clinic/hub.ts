/** The clinic between two visits: the telephone, and the choice of the next patient. */
import { doctor } from '../../game'
import { treated } from '../patients'
import type { Rules } from '../play'

export const hub: Rules = {
  parts: ['selectionMc'],
  firstAction: () => doctor().stopAt(treated().some(Boolean) ? 'petSelectionDiag' : 'diagAnim'),
}
