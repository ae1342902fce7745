/** The invisible rectangle that takes presses, and on which things are put down. Each scene stretches it over its places. */
import { fill, still } from '../../library/form'
import { encode } from '../../library/paths'
import { whole } from '../actions'

export const hitaplace = still({ area: [fill('rgba(0,0,0,0.008)', encode([[-53.5, -45.6], [53.5, -45.6], [53.5, 45.7], [-53.5, 45.7]]))] }, whole)
