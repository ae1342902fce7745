/** Caty's toy rat is painted. Paint shows only in the fields of its colour; whoever has been everywhere with the right one is done. */
import { outlines, shoulderWithoutEar } from '../../clips/cat/rat-outlines'
import type { Clip, Touch } from '../../display/clip'
import { brushes } from '../../display/hits'
import { Sketch } from '../../display/sketch'
import { game, type Known } from '../../game'
import { playSound } from '../../game-sounds'
import { decode } from '../../library/paths'
import { hold, met, removeDragObject } from '../carry'
import { shakeMc, stopShake } from '../shake'
import { choose, finger, report, type Story, ticks, within } from './story'
import { zoomIn, zoomOut } from './visit'

const WIDTH = 25

/** What is in the pots, the fields of the rat where it shows, and the spots that have to be touched with it. */
const colours = [
  { colour: 'rgb(255,0,0)', fields: ['snout', 'ear'], spots: ['hit11', 'hit13'] },
  { colour: 'rgb(255,255,0)', fields: ['face'], spots: ['hit12'] },
  { colour: 'rgb(0,255,255)', fields: ['shoulder'], spots: ['hit14', 'hit16'] },
  { colour: 'rgb(93,93,247)', fields: ['middle'], spots: ['hit17', 'hit19'] },
  { colour: 'rgb(0,255,0)', fields: ['rump'], spots: ['hit20'] },
] as const
/** The fields, each at its place in the close-up. */
const sketches = () => ({
  snout: new Sketch(decode(outlines.snout), -56.05, -89.6),
  face: new Sketch(decode(outlines.face), -30.4, -91.75),
  shoulder: new Sketch(decode(shoulderWithoutEar), 7.7, -99.3),
  middle: new Sketch(decode(outlines.middle), 66.45, -101.8),
  rump: new Sketch(decode(outlines.rump), 110.8, -102.45),
  ear: new Sketch(decode(outlines.ear), -16.1, -93.95),
})

export function* colouring(scene: Known<'Level3Caty'>): Story {
  const { RatMc: rat, Dbrush1: brush } = scene
  const paint = sketches()
  const pots = colours.map(({ colour, fields, spots }, i) => ({
    area: scene.part(`hitColor${i + 1}`)!,
    icon: rat.part(`opt${i + 1}`)!,
    colour,
    fields: fields.map(field => paint[field]),
    left: spots.map((spot): Clip => scene[spot]),
  }))
  zoomIn(2)
  rat.stopAt(10)
  yield* report('drawMcCame')
  for (const thing of [...Object.values(paint), rat.eyeDrop]) rat.add(thing)
  for (const { icon } of pots) icon.playFrom(1)
  brush.stopAt(0)
  hold(brush, 124, 276)
  yield* ticks(20)

  // The pots rock one after the other until the brush is dipped into one.
  const areas = pots.map(({ area }) => area)
  let dipped = yield* within(20, choose(...areas))
  for (let i = 0; !dipped; i = (i + 1) % pots.length) {
    shakeMc(pots[i]!.icon, 20)
    dipped = yield* within(39, choose(...areas))
  }
  stopShake()

  let pot = pots[areas.indexOf(dipped)]!
  let painting = true
  let from: Touch | null = null
  for (;;) {
    const unfinished = pots.filter(({ left }) => left.length > 0)
    if (unfinished.length === 0) break
    brush.stopAt(pots.indexOf(pot) + 1)
    const { what, touch } = yield* finger(...(pot.left.length > 0 ? pot.left : unfinished.map(({ area }) => area)))
    const dips = what === 'press' && met(areas, touch)
    if (dips) pot = pots[areas.indexOf(dips)]!
    // Who pauses lifts the finger, whether the page tells so or not.
    if (what !== 'move' || game.Paused) painting = what === 'press'
    // A tap paints a dot: the smallest children don't draw lines yet.
    if (painting) {
      const start = from ?? touch
      const way = [...rat.fromCanvas(start.x, start.y), ...rat.fromCanvas(touch.x, touch.y)] as const
      for (const field of pot.fields) field.line(...way, pot.colour, WIDTH)
      pot.left = pot.left.filter(spot => !brushes(spot, start, touch, WIDTH * scene.toCanvas()[0]))
    }
    from = painting ? touch : null
  }

  rat.rat.stopAt(1)
  for (const thing of [...Object.values(paint), rat.eyeDrop]) rat.remove(thing)
  rat.eyeDrop.visible = false
  yield* ticks(5)
  removeDragObject()
  yield* ticks(5)
  rat.StarMc.playFrom(1)
  playSound('sparkleSound')
  yield* ticks(5)
  for (const { icon } of pots) icon.play()
  yield* ticks(15)
  yield* zoomOut(rat, 'colorComplte')
}
