/** Caty's toy: the rat that is painted, and the painted one. */
import { clip, fill, still } from '../../library/form'
import { ovals } from '../../library/paths'
import { middles, outlines } from './rat-outlines'
import { stop } from '../actions'

export const RatEar = still({ ear: [fill('#FF0000', outlines.ear)] })

export const Mc_Rat3 = still({
  ear: ['RatEar', -69.1, -7.2],
  body: ['Ratbodycopy', -20.6, -15],
  snout: ['Bitmap9', -136, -14, 0.5],
  tail: ['_183', 73, -46, 0.5],
})

const dark = { radial: [0, 0, 8], stops: { 0: '#8A5D72', 1: '#4A2B3C' } } as const
export const Mc_Ratcolor = clip(2, {
  lines: ['_360_', -130, -66.4, { scale: 0.5, on: 0 }],
  nose: [fill(dark, ovals([0, 0, 13, 12])), -127.6, -2.6, { on: 0 }],
  eyeLights: [fill('#FFFFFF', ovals([-3, -3.6, 6.8, 7.6], [3, 3.8, 3.6, 3.6])), -90.6, -4.5, { on: 0 }],
  eye: [fill({ radial: [1, 3, 11], stops: { 0: '#7A4A34', 1: '#2A1712' } }, ovals([0, 0, 17, 20])), -90.6, -4.5, { on: 0 }],
  paper: [fill('#FFFFFF', ovals([0, 0, 8, 9])), ...middles.ear, { on: 0 }],
  ear: ['RatEar', ...middles.ear, { scale: 0.7, on: 0 }],
  red: ['Ratredwcolor', ...middles.snout, { on: 0 }],
  yellow: ['RatyellowWcolor', ...middles.face, { on: 0 }],
  skyBlue: ['RatLbluewcolor', ...middles.shoulder, { on: 0 }],
  blue: ['Ratbluewcolor', ...middles.middle, { on: 0 }],
  green: ['RatgreenWcolor', ...middles.rump, { on: 0 }],
  tail: ['Bitmap19', 72.4, -46, { scale: 0.5, on: 0 }],
  otherEye: [fill(dark, ovals([0, 0, 8, 9])), -119.9, -24.6, { on: 0 }],
  painted: ['Mc_Rat3', 0.1, -0.4, { reg: [0.4, 0.4], on: 1 }],
}, { 0: stop })
