/** What close-ups share: their round panel, the sink, and the doctor, who stands still behind them. */
import { clip, still } from '../../library/form'
import { shrunk, vary } from '../../library/figures'
import { doctor, herShadow, hit } from '../doctor/figure'
import { rest, stop } from '../actions'

const rim = ['cghj', 0.9, 1.3, { scale: [0.996, 0.902] }] as const
export const Mc_CarrotwashactivityPopupzoomcopy = still({ rim }, stop)
export const Mc_CarrotwashactivityPopupzoom = still({ rim, glow: ['_281', -251.6, -228.7, 1.552] })

export const Mc_Watersink = still({
  handle: ['_278', 115.2, -133.6, 0.71],
  tap: ['tapround', 84.9, -64.3, { scale: [1.204, 1.326] }],
  basin: ['_279', -150.3, -63.2],
})

export const Mc_Babystp3zoom = clip(1, {
  hit,
  ...shrunk(vary(doctor, { eyes: { frame: 0 } }), -2.4, -55.2, 1),
  shadow: herShadow,
}, { 0: rest }, { normal: 0 })
