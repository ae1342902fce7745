/** The credits. Their words are in the picture. */
import { still, unseen } from '../../library/form'
import { box } from '../../library/paths'
import { linkBar, stores } from '../blocks/link-bar'
import { whole } from '../actions'

export const CreditScreen = still({
  ...linkBar,
  BtnBack: ['Symbol57copy3', 746.8, 441.5],
  ...stores,
  orvexURL: ['rubhitcopy', 400.2, 240.5, { scale: [2.171, 0.712], reg: [0.1, 0.1] }],
  credits: ['credit_screen800X480', -8, -4.8, 1.02],
})

/** A place for a link, not to be seen. */
export const rubhitcopy = still({ area: [unseen(box(137.9, 259.9))] }, whole)
