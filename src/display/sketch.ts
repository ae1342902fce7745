/** A shape that grows while the game runs: strokes and areas that code draws. */
import type { Clip } from './clip'
import { matrixOf, REST } from './matrix'
import { type Command, type Drawing, drawsAt, encloses } from './shape'

export class Sketch {
  parent: Clip | null = null
  x = 0
  y = 0
  alpha = 1
  visible = true
  /** Only what lies inside the mask's areas is seen; whether the mask itself is seen plays no part. */
  mask: Sketch | null = null
  readonly drawings: Drawing[] = []

  /** Draws on top of what is there. */
  draw(drawing: Drawing): void {
    this.drawings.push(drawing)
  }

  /** A straight stroke with round ends. */
  line(fromX: number, fromY: number, toX: number, toY: number, stroke: string, width: number): void {
    const outline: Command[] = [
      ['m', fromX, fromY],
      ['l', toX, toY],
    ]
    this.draw({ outline, stroke, width })
  }

  matrix() {
    return matrixOf({ ...REST, x: this.x, y: this.y })
  }

  /** Whether something is seen at a point of the clip that the sketch is on. */
  drawsAt(x: number, y: number): boolean {
    const { mask } = this
    if (mask && !mask.drawings.some(({ outline }) => encloses(outline, x - mask.x, y - mask.y))) return false
    return this.drawings.some(drawing => drawsAt(drawing, x - this.x, y - this.y))
  }
}
