/** Works a clip's definition out into what the display plays: every value on every frame, once for all clips of the kind. */
import { nameParts } from '../display/clip'
import type { Action, Kind, Mask as Opening, Part } from '../display/kind'
import { matrixOf, PLACE } from '../display/matrix'
import { type Drawing, opacityOf } from '../display/shape'
import type { Child, Definition, Mask, Shape } from './form'
import { decode } from './paths'
import { at, opened, shownAt, standsSince, track, valuesAt } from './tracks'

/** Where the parts' kinds come from. */
export interface Source {
  isPicture(name: string): boolean
  lengthOf(name: string): number
  kindOf(name: string): Kind
}

/** The names of the clips and pictures that take turns in a place. */
export const kindsOf = (what: Child[0]): string[] =>
  typeof what === 'string' ? [what] : 'path' in what ? [] : Object.values(what)
/** The names of all clips and pictures that a clip places. */
export const kindsIn = ({ figure }: Definition): string[] => Object.values(figure).flatMap(([what]) => kindsOf(what))

export function compile(
  name: string,
  { frames, figure: resting, moving, actions, labels }: Definition,
  source: Source,
): Kind {
  const figure = moving?.() ?? resting
  const parts: Part[] = []
  const stands: boolean[][] = []
  for (const [key, child] of Object.entries(figure)) {
    const [part] = key.split('@') as [string]
    const [what, , , look] = opened(child)
    const on = frameByFrame(frames, frame => standsSince(look.on, frame) !== null)
    const kinds =
      typeof what === 'object' && '0' in what
        ? new Set(frameByFrame(frames, frame => at<unknown>(what, frame)[0]))
        : [what]
    // A place in which clips take turns has one part for each of them.
    for (const kind of kinds) {
      parts.push(partOf(part, child, kind as string | Shape, frames, source))
      stands.push(on.map((here, frame) => here && at<unknown>(what, frame)[0] === kind))
    }
  }
  const slots = new Map<string, number[]>()
  parts.forEach((part, slot) => {
    if (part.kind) slots.set(part.name, [...(slots.get(part.name) ?? []), slot])
  })
  nameParts(slots.keys())
  const names = new Map(Object.entries(labels))
  let label: string | null = null
  return {
    name,
    length: frames,
    parts,
    slots,
    lists: listsOf(frames, stands),
    actions: Object.fromEntries(
      Object.entries(actions).map(([frame, action]) => [
        frame,
        (Array.isArray(action) ? action : [action]) as Action[],
      ]),
    ),
    labels: names,
    labelAt: frameByFrame(frames, frame => {
      for (const [other, from] of names) if (from === frame) label = other
      return label
    }),
    nested: slots.size > 0,
  }
}

const frameByFrame = <T>(frames: number, value: (frame: number) => T): T[] =>
  Array.from({ length: frames }, (_, frame) => value(frame))

/** The parts on stage, lowest first: a figure is told from front to back. */
function listsOf(frames: number, stands: readonly boolean[][]): number[][] {
  const known = new Map<string, number[]>()
  return frameByFrame(frames, frame => {
    const list: number[] = []
    for (let slot = stands.length - 1; slot >= 0; slot--) if (stands[slot]![frame]) list.push(slot)
    const key = list.join()
    if (!known.has(key)) known.set(key, list)
    return known.get(key)!
  })
}

/** Many small arrays would cost more than what is in them: the matrices take their rows from large pages. */
const PAGE = 1 << 16
let page = new Float32Array(0)
let used = 0
function rowsFor(numbers: number): number {
  if (used + numbers > page.length) {
    page = new Float32Array(Math.max(PAGE, numbers))
    used = 0
  }
  used += numbers
  return used - numbers
}

function partOf(
  name: string,
  child: Definition['figure'][string],
  what: string | Shape,
  frames: number,
  source: Source,
): Part {
  const [, , , look] = opened(child)
  const path = track(child)
  const written = path.steps.reduce((bits, { written }) => bits | written, 0)
  const moves = written !== 0
  const start = rowsFor(moves ? frames * 6 : 6)
  const rows = page
  const fades = Boolean((written >> PLACE.indexOf('alpha')) & 1)
  const alphas = fades ? new Float32Array(frames) : null
  for (let frame = 0; frame < (moves ? frames : 1); frame++) {
    const values = valuesAt(path, frame)
    rows.set(matrixOf(values), start + frame * 6)
    if (alphas) alphas[frame] = values.alpha
  }
  const shape = typeof what === 'string' ? null : drawingOf(what)
  const isClip = typeof what === 'string' && !source.isPicture(what)
  return {
    name,
    ...(isClip && { kind: () => source.kindOf(what) }),
    ...(typeof what === 'string' && !isClip && { picture: what }),
    ...(shape && { drawing: shape }),
    unseen: shape !== null && Math.max(opacityOf(shape.fill), opacityOf(shape.stroke)) < 0.01,
    page: rows,
    at: start,
    step: moves ? 6 : 0,
    alphas,
    alpha: path.start.alpha,
    valuesAt: frame => valuesAt(path, frame),
    written,
    frames:
      isClip && look.frame !== undefined && source.lengthOf(what)
        ? Int16Array.from({ length: frames }, (_, frame) => shownAt(child, frame, source.lengthOf(what)) ?? -1)
        : null,
    mask: look.mask ? openingOf(look.mask) : null,
    filter: look.filter ?? null,
    glow: look.glow ?? null,
    button: look.button ?? false,
  }
}

const drawings = new WeakMap<Shape, Drawing>()
function drawingOf(shape: Shape): Drawing {
  let drawing = drawings.get(shape)
  if (!drawing)
    drawings.set(
      shape,
      (drawing = { ...shape, outline: typeof shape.path === 'string' ? decode(shape.path) : shape.path() }),
    )
  return drawing
}

/** Parts that name the same mask show through one opening. */
const openings = new WeakMap<Mask, Opening>()
function openingOf(mask: Mask): Opening {
  let opening = openings.get(mask)
  if (!opening) {
    const shapes = new Map(
      Object.entries(mask).map(([from, shape]) => [
        +from,
        shape && { outline: decode(shape[0]), x: shape[1], y: shape[2] },
      ]),
    )
    openings.set(
      mask,
      (opening = { at: frame => shapes.get(+at(mask as { [frame: number]: unknown }, frame)[1]) ?? null }),
    )
  }
  return opening
}
