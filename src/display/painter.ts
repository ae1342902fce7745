/** Paints clips on a canvas. Matrices are multiplied on the way down, so that nothing needs to be saved and restored. */
import type { Clip } from './clip'
import { densityFor, filtered } from './filters'
import { images } from './images'
import { type Glow, type Mask, matrixAt, type Part } from './kind'
import { forth, type Matrix, within } from './matrix'
import { boxAround, brush, type Drawing, type Paint, pathOf } from './shape'
import { Sketch } from './sketch'

type Context = CanvasRenderingContext2D

/**
 * The transform is reset before clearing because `clearRect` obeys it. The root is painted with
 * the given matrix and full opacity; its own place, alpha and flags aren't asked.
 */
export function paint(context: Context, clip: Clip, [a, b, c, d, e, f]: Matrix): void {
  context.setTransform(1, 0, 0, 1, 0, 0)
  context.clearRect(0, 0, context.canvas.width, context.canvas.height)
  paintClip(context, clip, a, b, c, d, e, f, 1)
}

/**
 * Goes through the parts on stage from the lowest up, calling itself for members. The six numbers
 * lead from this clip's space to the canvas, and `alpha` is the product of all opacities above.
 */
function paintClip(
  context: Context,
  clip: Clip,
  a: number,
  b: number,
  c: number,
  d: number,
  e: number,
  f: number,
  alpha: number,
): void {
  const { kind, frame, members, list } = clip
  let mask: Mask | null = null
  for (let i = 0; list && i < list.length; i++) {
    const slot = list[i]!
    const part = kind.parts[slot]!
    if (part.unseen) continue
    const member = members[slot]
    // Unless a member's values are `given`, the frame's row in the page counts: with `at` 12 and
    // `step` 6, frame 3 starts at 30. A given matrix holds a single row, hence 0.
    let m: ArrayLike<number> = part.page
    let at = part.at + frame * part.step
    let opacity = part.alphas ? part.alphas[frame]! : part.alpha
    if (member) {
      if (!member.visible || member.lifted) continue
      if (member.given) {
        m = member.matrix()
        at = 0
        opacity = member.alpha
      }
    }
    opacity *= alpha
    // Nothing below can be seen either, so the whole branch is skipped. This comes before the mask
    // is looked at, so an opening stays as it is for the next neighbour.
    if (opacity <= 0) continue
    // Compared by identity. The old opening is restored before the next is saved, as clips would
    // otherwise intersect.
    if (part.mask !== mask) {
      if (mask) context.restore()
      mask = part.mask
      if (mask) openMask(context, mask, frame, a, b, c, d, e, f)
    }
    const ma = m[at]!
    const mb = m[at + 1]!
    const mc = m[at + 2]!
    const md = m[at + 3]!
    const me = m[at + 4]!
    const mf = m[at + 5]!
    // The same product as `within(outer, inner)`, written out. With a = 2, c = 0 and e = 10, a
    // part at x = 5 comes to stand at 20.
    const na = a * ma + c * mb
    const nb = b * ma + d * mb
    const nc = a * mc + c * md
    const nd = b * mc + d * md
    const ne = a * me + c * mf + e
    const nf = b * me + d * mf + f
    // Canvas shadows ignore the transform, so the scale is passed along. It is the clip's, without
    // the part's own: a = d = 2 without skew gives 2.
    if (part.glow) cast(context, part.glow, Math.sqrt(Math.abs(a * d - b * c)))
    if (part.filter) {
      const cache = cacheOf(part, member, Math.sqrt(Math.abs(na * nd - nb * nc)))
      if (cache) {
        context.setTransform(na, nb, nc, nd, ne, nf)
        context.globalAlpha = opacity
        context.drawImage(cache.picture, cache.x, cache.y, cache.width, cache.height)
      }
    } else if (member) paintClip(context, member, na, nb, nc, nd, ne, nf, opacity)
    else {
      context.setTransform(na, nb, nc, nd, ne, nf)
      context.globalAlpha = opacity
      paintLeaf(context, part)
    }
    if (part.glow) context.shadowColor = 'transparent'
  }
  // Closes the last opening, so that added things aren't cut by it.
  if (mask) context.restore()
  if (clip.over) for (const thing of clip.over) paintAdded(context, thing, [a, b, c, d, e, f], alpha)
}

/** A picture or a shape, in its own space. */
function paintLeaf(context: Context, { picture, drawing }: Part): void {
  const image = images[picture!]
  // A picture that hasn't loaded paints nothing; a later painting looks it up again.
  if (drawing) draw(context, drawing)
  else if (image) context.drawImage(image, 0, 0)
}

/**
 * Added things have no row in a page: a clip brings its own matrix, flags and alpha, and a sketch
 * takes the outer matrix as it is.
 */
function paintAdded(context: Context, thing: Clip | Sketch, outer: Matrix, alpha: number): void {
  if (thing instanceof Sketch) thing.paint(context, outer, alpha)
  else if (thing.visible && thing.on && thing.alpha > 0)
    paintClip(context, thing, ...within(outer, thing.matrix()), alpha * thing.alpha)
}

/** Neighbours under one mask are painted in one opening. Where the mask has no shape, they are painted whole. */
function openMask(
  context: Context,
  mask: Mask,
  frame: number,
  a: number,
  b: number,
  c: number,
  d: number,
  e: number,
  f: number,
): void {
  // Saved even where there is no opening, because `paintClip` restores once for each mask it
  // opened.
  context.save()
  const opening = mask.at(frame)
  if (!opening) return
  const { x, y } = opening
  // The clip is fixed in canvas pixels when it is set, so later calls of `setTransform` don't move
  // it.
  context.setTransform(a, b, c, d, a * x + c * y + e, b * x + d * y + f)
  context.clip(pathOf(opening.outline))
}

/**
 * A gradient follows the transform in force when it is painted, so one serves wherever its paint
 * is used.
 */
const gradients = new WeakMap<object, string | CanvasGradient>()
function styleOf(context: Context, paint: Paint): string | CanvasGradient {
  if (typeof paint === 'string') return paint
  let style = gradients.get(paint)
  if (!style) gradients.set(paint, (style = brush(context, paint)))
  return style
}

function draw(context: Context, { outline, fill, stroke, width = 1, thin }: Drawing): void {
  const path = pathOf(outline)
  if (fill) {
    context.fillStyle = styleOf(context, fill)
    context.fill(path)
  }
  if (!stroke) return
  context.strokeStyle = styleOf(context, stroke)
  context.lineWidth = width
  context.lineCap = 'round'
  context.lineJoin = 'round'
  if (thin) {
    const { a, b, c, d } = context.getTransform()
    // Undoes the scale that the canvas will apply: width 1 at stage scale 2 under a fourfold
    // matrix becomes 0.5, which shows as 2 pixels. A flat matrix divides by 1 instead of 0.
    context.lineWidth = (width * stageScale) / Math.sqrt(Math.abs(a * d - b * c) || 1)
  }
  context.stroke(path)
}

let stageScale = 1
/** How many pixels a unit of the stage has. */
export const setStageScale = (scale: number): void => {
  stageScale = scale
}

/** A shadow keeps its shape while the thing moves; it grows and shrinks with the stage. */
function cast(context: Context, [colour, x, y, blur]: Glow, scale: number): void {
  context.shadowColor = colour
  context.shadowOffsetX = x * scale
  context.shadowOffsetY = y * scale
  context.shadowBlur = blur * scale
}

/**
 * Place and size are in the part's own units; `density` says how many pixels of the picture make
 * one unit.
 */
interface Cache {
  readonly picture: HTMLCanvasElement
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
  readonly density: number
}
const caches = new WeakMap<Part, Cache>()
/** As far as the strongest blur reaches. */
const MARGIN = 5

/** What a filter makes of a part. Such parts never change; only where they are shown larger they are painted anew. */
function cacheOf(part: Part, member: Clip | undefined, scale: number): Cache | null {
  const filter = part.filter!
  const density = densityFor(filter, scale)
  const known = caches.get(part)
  if (known && known.density >= density) return known
  const [left, top, right, bottom] = member ? extent(member) : boxOf(part)
  // Empty, or a picture still to come. Nothing is kept, so the next painting tries again.
  if (left >= right) return null
  const [x, y, width, height] = [left - MARGIN, top - MARGIN, right - left + 2 * MARGIN, bottom - top + 2 * MARGIN]
  const picture = document.createElement('canvas')
  picture.width = Math.ceil(width * density)
  picture.height = Math.ceil(height * density)
  const context = picture.getContext('2d', { willReadFrequently: true })!
  // Brings the box's corner to pixel 0: at density 2 an x of -5 is moved by 10. Opacity stays 1
  // here, as it is applied when the finished picture is drawn.
  const matrix = [density, 0, 0, density, -x * density, -y * density] as const
  if (member) paintClip(context, member, ...matrix, 1)
  else {
    context.setTransform(...matrix)
    paintLeaf(context, part)
  }
  const image = context.getImageData(0, 0, picture.width, picture.height)
  context.putImageData(filtered(image, filter, density), 0, 0)
  // Measured back from the rounded pixels, so the picture isn't squeezed: 30.5 units at density 1
  // make 31 pixels, kept as 31 units.
  const cache = { picture, x, y, width: picture.width / density, height: picture.height / density, density }
  caches.set(part, cache)
  return cache
}

type Box = [left: number, top: number, right: number, bottom: number]
/**
 * Inside out, so the first point sets all four sides, and an empty box keeps left above right.
 */
const NOWHERE: Readonly<Box> = [Infinity, Infinity, -Infinity, -Infinity]

/** The rectangle that a clip covers on its frame, in the space that the matrix leads to. */
export function extent(clip: Clip, outer: Matrix = [1, 0, 0, 1, 0, 0], box: Box = [...NOWHERE]): Box {
  for (const slot of clip.list ?? []) {
    const part = clip.kind.parts[slot]!
    const member = clip.members[slot]
    const inner = within(outer, member?.matrix() ?? matrixAt(part, clip.frame))
    // The one box is passed down and changed in place, so the result of the inner call isn't
    // needed.
    if (member) extent(member, inner, box)
    else for (const [x, y] of cornersOf(boxOf(part))) stretch(box, ...forth(inner, x, y))
  }
  return box
}

function boxOf({ picture, drawing }: Part): Box {
  const { width, height } = (picture && images[picture]) || { width: 0, height: 0 }
  return drawing ? boxAround(drawing.outline) : [0, 0, width, height]
}

/**
 * All four are needed, since after a turn any of them may lie outermost.
 */
const cornersOf = ([left, top, right, bottom]: Box): [x: number, y: number][] => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
]

function stretch(box: Box, x: number, y: number): void {
  box[0] = Math.min(box[0], x)
  box[1] = Math.min(box[1], y)
  box[2] = Math.max(box[2], x)
  box[3] = Math.max(box[3], y)
}
