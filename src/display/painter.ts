/** Paints clips on a canvas. Matrices are multiplied on the way down, so that nothing needs to be saved and restored. */
import { Clip } from './clip'
import { filtered } from './filters'
import { images } from './images'
import type { Glow, Mask, Part } from './kind'
import { forth, type Matrix, within } from './matrix'
import { boxAround, brush, type Drawing, type Paint, pathOf } from './shape'
import type { Sketch } from './sketch'

type Context = CanvasRenderingContext2D

export function paint(context: Context, clip: Clip, [a, b, c, d, e, f]: Matrix): void {
  context.setTransform(1, 0, 0, 1, 0, 0)
  context.clearRect(0, 0, context.canvas.width, context.canvas.height)
  paintClip(context, clip, a, b, c, d, e, f, 1)
}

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
    if (opacity <= 0) continue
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
    const na = a * ma + c * mb
    const nb = b * ma + d * mb
    const nc = a * mc + c * md
    const nd = b * mc + d * md
    const ne = a * me + c * mf + e
    const nf = b * me + d * mf + f
    if (part.glow) cast(context, part.glow, Math.sqrt(Math.abs(a * d - b * c)))
    if (part.picture) {
      const picture = images[part.picture]
      if (picture) {
        context.setTransform(na, nb, nc, nd, ne, nf)
        context.globalAlpha = opacity
        context.drawImage(picture, 0, 0)
      }
    } else if (part.drawing) {
      context.setTransform(na, nb, nc, nd, ne, nf)
      context.globalAlpha = opacity
      draw(context, part.drawing)
    } else if (part.filter) {
      const cache = cacheOf(part, member!)
      if (cache) {
        context.setTransform(na, nb, nc, nd, ne, nf)
        context.globalAlpha = opacity
        context.drawImage(cache.picture, cache.x, cache.y, cache.width, cache.height)
      }
    } else paintClip(context, member!, na, nb, nc, nd, ne, nf, opacity)
    if (part.glow) context.shadowColor = 'transparent'
  }
  if (mask) context.restore()
  if (clip.over) for (const thing of clip.over) paintAdded(context, thing, a, b, c, d, e, f, alpha)
}

function paintAdded(
  context: Context,
  thing: Clip | Sketch,
  a: number,
  b: number,
  c: number,
  d: number,
  e: number,
  f: number,
  alpha: number,
): void {
  if (!thing.visible || thing.alpha <= 0 || (thing instanceof Clip && !thing.on)) return
  const [ma, mb, mc, md, me, mf] = thing.matrix()
  const place = [a * ma + c * mb, b * ma + d * mb, a * mc + c * md, b * mc + d * md] as const
  const x = a * me + c * mf + e
  const y = b * me + d * mf + f
  if (thing instanceof Clip) {
    paintClip(context, thing, ...place, x, y, alpha * thing.alpha)
    return
  }
  const { mask } = thing
  if (mask) {
    context.save()
    context.setTransform(a, b, c, d, a * mask.x + c * mask.y + e, b * mask.x + d * mask.y + f)
    const area = new Path2D()
    for (const drawing of mask.drawings) area.addPath(pathOf(drawing.outline))
    context.clip(area)
  }
  context.setTransform(...place, x, y)
  context.globalAlpha = alpha * thing.alpha
  for (const drawing of thing.drawings) draw(context, drawing)
  if (mask) context.restore()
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
  context.save()
  const opening = mask.at(frame)
  if (!opening) return
  const { x, y } = opening
  context.setTransform(a, b, c, d, a * x + c * y + e, b * x + d * y + f)
  context.clip(pathOf(opening.outline))
}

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

interface Cache {
  readonly picture: HTMLCanvasElement
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
}
const caches = new WeakMap<Part, Cache | null>()
const DENSITY = 2
const MARGIN = 2

/** What a filter makes of a clip, painted once: such clips never change. */
function cacheOf(part: Part, member: Clip): Cache | null {
  const known = caches.get(part)
  if (known !== undefined) return known
  let cache: Cache | null = null
  const [left, top, right, bottom] = extent(member)
  if (right > left) {
    const [x, y, width, height] = [left - MARGIN, top - MARGIN, right - left + 2 * MARGIN, bottom - top + 2 * MARGIN]
    const picture = document.createElement('canvas')
    picture.width = Math.ceil(width * DENSITY)
    picture.height = Math.ceil(height * DENSITY)
    const context = picture.getContext('2d')!
    paintClip(context, member, DENSITY, 0, 0, DENSITY, -x * DENSITY, -y * DENSITY, 1)
    const filter = part.filter!
    const image = context.getImageData(0, 0, picture.width, picture.height)
    context.putImageData(
      filtered(image, filter[0] === 'blur' ? ['blur', filter[1] * DENSITY, filter[2] * DENSITY] : filter),
      0,
      0,
    )
    cache = { picture, x, y, width: picture.width / DENSITY, height: picture.height / DENSITY }
  }
  caches.set(part, cache)
  return cache
}

type Box = [left: number, top: number, right: number, bottom: number]
/** The rectangle that a clip covers on its frame, in the space that the matrix leads to. */
export function extent(
  clip: Clip,
  outer: Matrix = [1, 0, 0, 1, 0, 0],
  box: Box = [Infinity, Infinity, -Infinity, -Infinity],
): Box {
  for (const slot of clip.list ?? []) {
    const part = clip.kind.parts[slot]!
    const member = clip.members[slot]
    const at = part.at + clip.frame * part.step
    const inner = within(outer, member?.matrix() ?? (Array.from(part.page.subarray(at, at + 6)) as Matrix))
    if (member) extent(member, inner, box)
    else for (const [x, y] of cornersOf(part)) stretch(box, ...forth(inner, x, y))
  }
  return box
}

function cornersOf({ picture, drawing }: Part): [x: number, y: number][] {
  const { width, height } = (picture && images[picture]) || { width: 0, height: 0 }
  const [left, top, right, bottom] = drawing ? boxAround(drawing.outline) : [0, 0, width, height]
  return [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ]
}

function stretch(box: Box, x: number, y: number): void {
  box[0] = Math.min(box[0], x)
  box[1] = Math.min(box[1], y)
  box[2] = Math.max(box[2], x)
  box[3] = Math.max(box[3], y)
}
