/** The choice of the next patient: the icons fly in, and when one has been chosen they whirl away, and its trouble shows. */
import { game } from '../../game'
import { clip, jump, type Kind, type Pair, still } from '../../library/form'
import { finish, rest, silence, sound } from '../actions'

/** The icon stands on the stage until it is replaced by the pet alone, which flies into the ring. */
const flight = (starter: Kind, flying: Kind, start: Pair, out: Pair, end: Pair) =>
  [{ 0: starter, 18: flying }, ...start, { on: '17-25' }, { 18: {}, 21: { x: out[0], y: out[1] }, 25: { x: end[0], y: end[1] } }] as const
/** It waits beyond the stage's edge, unseen, comes in, swings and settles. */
const entry = <const K extends Kind>(icon: K, [x, y]: Pair, over: Pair, back: Pair, at: Pair) => [icon, x, y, { alpha: 0, on: '0-16' }, {
  1: jump({ x: x + (over[0] - x) / 8, y: y + (over[1] - y) / 8, alpha: 1 }),
  8: { x: over[0], y: over[1] },
  12: { x: back[0], y: back[1] },
  16: { x: at[0], y: at[1] },
}] as const

const all = () => game.isBunny && game.isCaty && game.isBruno && game.isCharlie

export const Mc_Peticonanimation = clip(51, {
  popMc: ['Mc_Petpopup', -1.8, -11.9, { scale: 0.5, alpha: 0.301, on: '28-' }, {
    28: {},
    29: { x: -2, y: -10.7, scale: 0.56, rotation: 405, alpha: 1 },
    36: { x: -3.8, y: -28.3, scale: 1, rotation: 360 },
    37: {},
    45: { x: -1.8, y: -11.9, scale: 0.5, alpha: 0 },
  }],
  ring: ['Circleroundappear', -4.1, -13.4, { on: '26-34' }, { 26: {}, 34: { rotation: 360, scale: 0.25, alpha: 0 } }],
  flyingBruno: flight('Brunoiconshakecopy', 'Brunoiconshake', [119.7, 85.5], [123.7, 89.5], [83.7, 66.5]),
  bruno: entry('Tommyicon', [119.8, 509.7], [123.8, 77.6], [123.8, 117.6], [123.8, 97.6]),
  flyingCharlie: flight('Charlieiconshakecopy', 'Charlieiconshake', [-127, 85.5], [-131, 89.5], [-92, 66.5]),
  charlie: entry('Charlieicon', [-527, 97.6], [-101, 97.6], [-147, 97.6], [-127, 97.6]),
  flyingCaty: flight('katyiconshakecopy', 'katyiconshake', [119.7, -113.3], [123.7, -117.3], [83.7, -93.3]),
  caty: entry('Roxyicon', [523.8, -97.1], [97.8, -97.1], [143.8, -97.1], [123.8, -97.1]),
  flyingBunny: flight('Bunnyiconshakecopy', 'Bunnyiconshake', [-127, -113.3], [-131, -117.3], [-92, -93.3]),
  bunny: entry('Bunnyicon', [-127, -497.1], [-127, -77.1], [-127, -117.1], [-127, -97.1]),
  backdrop: ['sf', -5.2, -26.8, { alpha: 0.301, on: '8-' }, { 8: {}, 16: { alpha: 0.852 }, 37: {}, 45: { alpha: 0 } }],
}, {
  0: [rest, ({ bunny, caty, bruno, charlie }) => {
    bunny.stopAt(+game.isBunny)
    caty.stopAt(+game.isCaty)
    bruno.stopAt(+game.isBruno)
    charlie.stopAt(+game.isCharlie)
  }],
  1: sound('swishSound'),
  16: selection => { if (!all()) finish('selectionScreenDone')(selection) },
  28: ({ popMc }) => { popMc.stopAt(game.randAct || 0) },
  29: sound('smokeSound'),
  36: finish('popMcFlag'),
  37: [({ popMc: { mc1, mc2, mc3, mc4 } }) => { for (const trouble of [mc1, mc2, mc3, mc4]) trouble.stopAt('end') }, silence('lickSND')],
  50: finish('selectionGone'),
}, { canAct: 16, fr_cnt: 17 })

export const Circleroundappear = still({
  bruno: ['Brunoiconshake', 87.9, 79.9],
  charlie: ['Charlieiconshake', -87.8, 79.9],
  caty: ['katyiconshake', 87.9, -79.8],
  bunny: ['Bunnyiconshake', -87.8, -79.8],
})
