/** The four patients on their round icons: waiting, treated, and rocking to be chosen. */
import { clip, type Figure, home, type Key, type Kind, type Pair, still } from '../../library/form'
import { vary } from '../../library/figures'
import { words } from '../../library/lettering'
import { dog } from '../dog/figure'
import { posed } from '../blocks/joints'
import { rabbit } from '../rabbit/figure'
import { rest, sound } from '../actions'

// ------------------------------------------------------------ each pet on its disc

/** The discs are turned, so that they are not all alike. */
const onDisc = <const F extends Figure>(figure: F, turn: Key = {}) => still({ ...figure, disc: ['ic1', -2, 2.2, { scale: 0.866, ...turn }] })
const sized = <const F extends Figure>(figure: F, [x, y]: Pair, scale: Pair): F =>
  posed(figure, { all: [[0, 0]] }, { 0: { all: { x, y, scale } } })

export const fhgjkjl = onDisc(sized(vary(rabbit, { eyes: { frame: 0 } }), [5, 8], [0.8, 0.8]), { skew: [180, 0] })
export const kgkasfg = onDisc({ Dkaty: ['cat', 1, 4, 1.25] }, { rotation: 180 })
export const Brunoiconshake = onDisc(sized(vary(dog, {
  mouth: { frame: 0 }, eyes: { frame: 0 }, head: { frame: 5 }, body: { frame: 5 }, tail: { frame: 3 },
}), [3, 16], [-1.18, 1.18]), { skew: [0, 180] })
export const fghvjk = onDisc({ Dcharlie: ['parrot', 5, 40, 1.28] })
export {
  fhgjkjl as xfbghy, fhgjkjl as Bunnyiconshake, kgkasfg as cnfujvyhm, kgkasfg as katyiconshake,
  Brunoiconshake as cfghmughyui, Brunoiconshake as fjchjj, fghvjk as cjvmiuj, fghvjk as Charlieiconshake,
}

// ------------------------------------------------------------ the icons

/** Played from frame 1 on it rocks once and rests again. */
const rocking = <const K extends Kind>(figure: K, angle: number, at: Pair = [0, 0]) =>
  clip(25, { figure: [figure, ...at, 1, { 4: { rotation: angle }, 8: home }] }, { 0: rest, 1: sound('shakeSound', 'shakeSND') })
export const fcnutvfy = rocking('xfbghy', -4.7)
export const yffyujygu = rocking('cnfujvyhm', 6.2)
export const cftghgngjuh = rocking('cfghmughyui', -4.7)
export const cnfujyu = rocking('cjvmiuj', 6.1, [18.5, -4.2])

/** When one has been chosen, they rock as they leave. */
const leaving = <const K extends Kind>(icon: K, angle: number) => clip(7, { icon: [icon, 0, 0, 1, { 3: { rotation: angle }, 6: home }] })
export const Bunnyiconshakecopy = leaving('fhgjkjl', 6)
export const katyiconshakecopy = leaving('kgkasfg', 5)
export const Charlieiconshakecopy = leaving('fghvjk', 5.2)
export const Brunoiconshakecopy = leaving('fjchjj', -4.5)

/** Untreated, treated, and highlighted: then the pet in it can rock. */
const icon = <const K extends Kind>(name: string, pet: K, at: Pair, figure: Kind, [x, y]: Pair, tick: Pair) => clip(3, {
  tick: ['rightobjectq', ...tick, { scale: 1.436, on: 1 }],
  lettering: [words(name, 34, '#FFFFFF'), 0, 77],
  outline: [{ ...words(name, 34), stroke: '#6A35B0', width: 8 }, 0, 77],
  pet: [pet, ...at, { on: 2 }],
  figure: [figure, x, y, { on: '0-1' }],
}, { 0: rest })
export const Bunnyicon = icon('Bunny', 'fcnutvfy', [0, -16.2], 'fhgjkjl', [0, -16.2], [45.2, 22.5])
export const Roxyicon = icon('Caty', 'yffyujygu', [-4.1, -16.2], 'kgkasfg', [-4.1, -16.2], [39.2, 22.5])
export const Tommyicon = icon('Bruno', 'cftghgngjuh', [-4.1, -12.1], 'Brunoiconshake', [-4.1, -12.1], [33.2, 32.5])
export const Charlieicon = icon('Charlie', 'cnfujyu', [-18.3, -8.1], 'fghvjk', [0.2, -12.3], [55.2, 30.5])
