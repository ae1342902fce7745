/** A stage with a few things on it, for tests of the drawing kit in a real browser. */
import type { Clip } from '../../src/display/clip'
import { brushes, covers } from '../../src/display/hits'
import { images } from '../../src/display/images'
import { listen } from '../../src/display/pointer'
import { Sketch } from '../../src/display/sketch'
import { Stage } from '../../src/display/stage'
import { clip, staged } from '../../src/library/fixture'
import { fill } from '../../src/library/form'
import { box, oval } from '../../src/library/paths'

function disc(colour: string): HTMLCanvasElement {
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = 40
  const context = canvas.getContext('2d')!
  context.fillStyle = colour
  context.arc(20, 20, 20, 0, 7)
  context.fill()
  return canvas
}
images._red = disc('#f00')
images._green = disc('#0f0')

const slit = { 0: [oval(40, 40), 20, 20], 2: [box(40, 10), 20, 20], 4: null }
const definitions = {
  red: clip(1, { picture: ['_red'] }),
  area: clip(1, { shape: [fill('rgba(0,0,0,0.004)', box(40, 40)), 20, 20] }),
  button: clip(4, {
    red: ['_red', 0, 0, { on: '0-1' }],
    green: ['_green', 0, 0, { on: 2 }],
    area: [fill('#000000', box(40, 40)), 20, 20, { on: 3 }],
  }),
  scene: clip(6, {
    hint: ['red', 100, 0],
    hit: ['area', 0, 50],
    under: ['red', 100, 0],
    button: ['button', 150, 0, { button: true }],
    eye: ['_green', 0, 0, { mask: slit }],
    dark: ['red', 50, 0, { filter: ['tint', 0.5] }],
    soft: ['red', 50, 50, { filter: ['blur', 6, 6] }],
    darkPicture: ['_red', 0, 100, { filter: ['tint', 0.5] }],
    darkShape: [fill('#ff0000', box(40, 40)), 70, 120, { filter: ['tint', 0.5] }],
  }),
}

const { root } = staged(definitions, 'scene')
const canvas = document.querySelector('canvas')!
const stage = new Stage(root as unknown as Clip, canvas)
stage.scale(2, 2)
root.stop()
const heard: string[] = []
for (const event of ['press', 'click'] as const) root.hear(event, ({ name }) => heard.push(`${event} ${name}`))
stage.hear('release', () => heard.push('release'))
stage.hear('move', ({ x, y }) => heard.push(`move ${Math.round(x)} ${Math.round(y)}`))
listen(stage, canvas)

const kit = {
  root,
  stage,
  heard,
  Sketch,
  covers: (name: string, x: number, y: number) => covers(root[name], x, y),
  brushes: (name: string, x: number, y: number, toX: number, toY: number, width: number) =>
    brushes(root[name], { x, y }, { x: toX, y: toY }, width),
  /** The colour of a pixel, as red, green, blue and alpha. */
  colour(x: number, y: number): number[] {
    stage.draw()
    return Array.from(canvas.getContext('2d')!.getImageData(x, y, 1, 1).data)
  },
}
export type Kit = typeof kit
Object.assign(window, { kit })
