/** Clips outside a browser: they play as in the game, and are painted as SVG. */
import { pictures } from '../art/catalogue'
import { Clip } from '../src/display/clip'
import { images } from '../src/display/images'
import type { Matrix } from '../src/display/matrix'
import { paint } from '../src/display/painter'
import { Stage } from '../src/display/stage'
import { game } from '../src/game'
import { kindOf } from '../src/library/registry'
import { SvgContext } from './svg-context'

Object.assign(globalThis, { Path2D: SvgContext.Path, document: { createElement: () => SvgContext.canvas() } })
for (const [id, [width, height]] of Object.entries(pictures)) images[id] = { id, width, height } as never

/** Clips may tell the doctor or their scene what to do next. Here nobody listens. */
const nobody: object = new Proxy(() => nobody, { get: (_, key) => (key === Symbol.toPrimitive ? () => 0 : nobody) })
Object.assign(game, { currentBaby: nobody, currentStep: nobody })

export function onStage(name: string): { clip: Clip; stage: Stage } {
  const clip = new Clip(kindOf(name))
  return { clip, stage: new Stage(clip) }
}

export function svgOfClip(clip: Clip, matrix: Matrix = [1, 0, 0, 1, 0, 0]): string {
  const context = new SvgContext()
  paint(context as unknown as CanvasRenderingContext2D, clip, matrix)
  return context.svg()
}
