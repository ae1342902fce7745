/** The invisible rectangle that takes presses, and on which things are put down. Each scene stretches it over its places. */
import { still, unseen } from '../../library/form'
import { encode } from '../../library/paths'
import { whole } from '../actions'

export const hitaplace = still({ area: [unseen(encode([[-53.5, -45.6], [53.5, -45.6], [53.5, 45.7], [-53.5, 45.7]]))] }, whole)
