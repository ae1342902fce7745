/**
 * Paint that the player lays on a clip: strokes that show inside one area. They go onto a picture of their own and are
 * forgotten, so paint costs the same however much of it there is. A press goes through it to what lies below.
 *
 *   const paint = new Sketch(area, -56, -89.6)         // an outline, and where it stands on the clip
 *   closeUp.add(paint)
 *   paint.line(...from, ...to, 'rgb(255,0,0)', 25)     // from and to are points on the clip
 */
import type { Clip } from './clip'
import { type Matrix, within } from './matrix'
import { boxAround, type Outline, pathOf } from './shape'

interface Stroke {
  /** Where it begins and ends. */
  readonly way: readonly [fromX: number, fromY: number, toX: number, toY: number]
  readonly colour: string
  readonly width: number
}

export class Sketch {
  parent: Clip | null = null
  /** The strokes since the last painting. */
  private fresh: Stroke[] = []
  /** All strokes before, and how many pixels a unit has across and down. */
  private layer: CanvasRenderingContext2D | null = null
  private across = 0
  private down = 0
  private readonly box: ReturnType<typeof boxAround>

  constructor(
    readonly area: Outline,
    readonly x = 0,
    readonly y = 0,
  ) {
    this.box = boxAround(area)
  }

  /** A straight stroke with round ends: one that begins where another ends goes on with it. */
  line(fromX: number, fromY: number, toX: number, toY: number, colour: string, width: number): void {
    this.fresh.push({ way: [fromX - this.x, fromY - this.y, toX - this.x, toY - this.y], colour, width })
  }

  /** Paints it on a canvas; the matrix leads there from the clip that it is on. */
  paint(context: CanvasRenderingContext2D, outer: Matrix, alpha: number): void {
    const matrix = within(outer, [1, 0, 0, 1, this.x, this.y])
    const [left, top, right, bottom] = this.box
    const [width, height] = [right - left, bottom - top]
    this.enlarge(Math.hypot(matrix[0], matrix[1]), Math.hypot(matrix[2], matrix[3]), width, height)
    const layer = this.layer!
    layer.setTransform(this.across, 0, 0, this.down, -left * this.across, -top * this.down)
    layer.lineCap = 'round'
    for (const { way, colour, width } of this.fresh) {
      const path = new Path2D()
      path.moveTo(way[0], way[1])
      // A canvas leaves out what has no length, even with round ends. A tap is to leave a dot.
      path.lineTo(way[2] + 0.01, way[3])
      layer.strokeStyle = colour
      layer.lineWidth = width
      layer.stroke(path)
    }
    this.fresh = []
    context.save()
    context.setTransform(...matrix)
    context.clip(pathOf(this.area))
    context.globalAlpha = alpha
    context.drawImage(layer.canvas, left, top, width, height)
    context.restore()
  }

  /** Where the area is shown larger than before, what is there goes onto a larger picture. */
  private enlarge(across: number, down: number, width: number, height: number): void {
    const old = this.layer
    if (old && across <= this.across && down <= this.down) return
    const canvas = document.createElement('canvas')
    canvas.width = Math.ceil(width * Math.max(across, this.across))
    canvas.height = Math.ceil(height * Math.max(down, this.down))
    this.across = canvas.width / width
    this.down = canvas.height / height
    this.layer = canvas.getContext('2d')!
    if (old) this.layer.drawImage(old.canvas, 0, 0, canvas.width, canvas.height)
  }
}
