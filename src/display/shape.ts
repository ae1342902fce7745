/** Vector shapes: outlines, the paints that fill or stroke them, and whether a point lies in them. */

/** One piece of an outline: m(ove), l(ine), q(uadratic) or c(ubic) curve with its points, z closes. */
export type Command = readonly ['m' | 'l' | 'q' | 'c' | 'z', ...number[]]
export type Outline = readonly Command[]

interface Gradient {
  /** Where the first and the last colour lie: x and y twice, or a centre and a radius. */
  readonly linear?: readonly [x0: number, y0: number, x1: number, y1: number]
  readonly radial?: readonly [x: number, y: number, radius: number]
  readonly stops: { readonly [ratio: number]: string }
}
export type Paint = string | Gradient

export interface Drawing {
  readonly outline: Outline
  readonly fill?: Paint | undefined
  readonly stroke?: Paint | undefined
  readonly width?: number | undefined
  /** The stroke keeps its width in stage units, however the shape is scaled. */
  readonly thin?: boolean | undefined
}

const paths = new WeakMap<Outline, Path2D>()
export function pathOf(outline: Outline): Path2D {
  let path = paths.get(outline)
  if (!path) {
    paths.set(outline, (path = new Path2D()))
    for (const [kind, a, b, c, d, e, f] of outline) {
      if (kind === 'm') path.moveTo(a!, b!)
      else if (kind === 'l') path.lineTo(a!, b!)
      else if (kind === 'q') path.quadraticCurveTo(a!, b!, c!, d!)
      else if (kind === 'c') path.bezierCurveTo(a!, b!, c!, d!, e!, f!)
      else path.closePath()
    }
  }
  return path
}

/** How opaque the most opaque part of a paint is. */
export function opacityOf(paint: Paint | undefined): number {
  if (!paint) return 0
  if (typeof paint !== 'string') return Math.max(...Object.values(paint.stops).map(opacityOf))
  const alpha = /^rgba\(.*,([\d.]+)\)$/.exec(paint)
  return alpha ? Number(alpha[1]) : 1
}

export function brush(context: CanvasRenderingContext2D, paint: Paint): string | CanvasGradient {
  if (typeof paint === 'string') return paint
  const { linear, radial, stops } = paint
  const gradient = linear
    ? context.createLinearGradient(...linear)
    : context.createRadialGradient(radial![0], radial![1], 0, ...radial!)
  for (const [ratio, colour] of Object.entries(stops)) gradient.addColorStop(Number(ratio), colour)
  return gradient
}

const CURVE_STEPS = 8
/** The outline's contours as corners, curves cut into short lines. */
function corners(outline: Outline): number[][] {
  const contours: number[][] = []
  let contour: number[] = []
  for (const [kind, ...points] of outline) {
    if (kind === 'm') contours.push((contour = [...points]))
    else if (kind === 'l') contour.push(...points)
    else if (kind !== 'z') {
      const [x, y] = contour.slice(-2) as [number, number]
      for (let step = 1; step <= CURVE_STEPS; step++) contour.push(...along([x, y, ...points], step / CURVE_STEPS))
    }
  }
  return contours
}

/** The point at a part of a curve that these points span. */
export function along(points: readonly number[], part: number): [x: number, y: number] {
  let row = points
  while (row.length > 2) row = row.slice(2).map((value, i) => row[i]! + (value - row[i]!) * part)
  return row as [number, number]
}

const cut = new WeakMap<Outline, number[][]>()
function cornersOf(outline: Outline): number[][] {
  let contours = cut.get(outline)
  if (!contours) cut.set(outline, (contours = corners(outline)))
  return contours
}

/** Whether the outline runs around the point. */
export function encloses(outline: Outline, x: number, y: number): boolean {
  let turns = 0
  for (const contour of cornersOf(outline)) {
    let x0 = contour[contour.length - 2]!
    let y0 = contour[contour.length - 1]!
    for (let i = 0; i < contour.length; i += 2) {
      const x1 = contour[i]!
      const y1 = contour[i + 1]!
      if (y0 > y !== y1 > y && x < x0 + ((y - y0) / (y1 - y0)) * (x1 - x0)) turns += y1 > y0 ? 1 : -1
      x0 = x1
      y0 = y1
    }
  }
  return turns !== 0
}

/** Whether the shape draws something at the point, be it ever so faint. */
export function drawsAt({ outline, fill, stroke, width = 1 }: Drawing, x: number, y: number): boolean {
  if (opacityOf(fill) > 0 && encloses(outline, x, y)) return true
  if (opacityOf(stroke) === 0) return false
  const closed = outline[outline.length - 1]?.[0] === 'z'
  return cornersOf(outline).some(contour => {
    for (let i = closed ? 0 : 2; i < contour.length; i += 2) {
      const from = i ? i - 2 : contour.length - 2
      if (distance(contour[from]!, contour[from + 1]!, contour[i]!, contour[i + 1]!, x, y) <= width / 2) return true
    }
    return false
  })
}

function distance(x0: number, y0: number, x1: number, y1: number, x: number, y: number): number {
  const dx = x1 - x0
  const dy = y1 - y0
  const part = Math.max(0, Math.min(1, ((x - x0) * dx + (y - y0) * dy) / (dx * dx + dy * dy || 1)))
  return Math.hypot(x - x0 - dx * part, y - y0 - dy * part)
}

/** The rectangle around an outline. */
export function boxAround(outline: Outline): [left: number, top: number, right: number, bottom: number] {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity]
  for (const contour of cornersOf(outline))
    for (let i = 0; i < contour.length; i += 2) {
      left = Math.min(left, contour[i]!)
      right = Math.max(right, contour[i]!)
      top = Math.min(top, contour[i + 1]!)
      bottom = Math.max(bottom, contour[i + 1]!)
    }
  return [left, top, right, bottom]
}
