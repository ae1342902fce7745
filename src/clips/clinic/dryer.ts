/** The hair dryer in the player's hand, and the air that it blows to the left. */
import type { Command } from '../../display/shape'
import { clip, unseen, type Figure, type Shape } from '../../library/form'
import { encode } from '../../library/paths'
import { stop } from '../actions'

export const Mc_Airmachfuhdjcopyp = clip(2, {
  air: ['drayer', -95, -7.9, { scale: [1.086, 1.063], skew: [-15.3, -5.5], on: 1 }],
  dryer: ['cxt', -58.1, -23.8, 0.343],
}, { 0: stop })

/** From the nozzle to where the air is lost. */
const NOZZLE = 40, END = -64
/** How far the cone has opened at a place. */
const open = (x: number): number => 11 + 29 * (NOZZLE - x) / (NOZZLE - END)

const cone = (swell: number): Shape => ({
  path: encode([[NOZZLE, -11], [NOZZLE, 11], [0, 24 + swell, END, 38 + swell], [END - 14, 0, END, -38 - swell], [0, -24 - swell, NOZZLE, -11]]),
  fill: { linear: [END - 6, 0, NOZZLE, 0], stops: { 0: 'rgba(255,255,255,0)', 1: 'rgba(255,255,255,0.502)' } },
})
/** Gusts on their way: each lies on a ray of the cone and leaves it at its end. */
const gusts = (frame: number, rays: readonly number[], stroke: string, width: number): Shape => ({
  path: () => rays.flatMap((ray, i): Command[] => {
    const from = NOZZLE - 6 - (frame * 15 + i * 41) % 84, to = Math.max(END, from - 22)
    const middle = (from + to) / 2
    return [['m', from, ray * open(from)], ['q', middle, ray * open(middle) + (frame % 2 ? 3 : -3), to, ray * open(to)]]
  }),
  stroke, width,
})
const blowing: Figure = Object.fromEntries([...Array(7).keys()].flatMap(frame => [
  [`gusts${frame}`, [gusts(frame, [-0.6, 0.1, 0.7], '#FFFFFF', 2.6), 0, 0, { on: frame }]],
  [`wisps${frame}`, [gusts(frame + 3, [-0.85, -0.25, 0.4, 0.9], 'rgba(255,255,255,0.55)', 1.8), 0, 0, { on: frame }]],
  [`cone${frame}`, [cone([0, 3, 1, 4, 2, 5, 1][frame]!), 0, 0, { on: frame }]],
]))
export const drayer = clip(7, { area: [unseen(encode([[NOZZLE, -12], [NOZZLE, 12], [END - 8, 42], [END - 8, -42]]))], ...blowing })
