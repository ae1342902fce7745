/** Finds what stands under a point. Only what is really drawn counts, be it ever so faint. */
import { Clip } from './clip'
import { pictureDrawsAt } from './images'
import { matrixAt, type Part } from './kind'
import { back } from './matrix'
import { drawsAt, encloses } from './shape'

/** What a press meets: a whole clip, or a picture or shape in it. */
export interface Met {
  readonly clip: Clip
  readonly whole: boolean
}
interface Spot {
  readonly x: number
  readonly y: number
}
type Ask = (part: Clip, x: number, y: number) => Met | null

/** Whether the clip draws at a point of the canvas. Its own flags play no part, nor does what lies above it. */
export const covers = (clip: Clip, x: number, y: number): boolean => draws(clip, ...clip.fromCanvas(x, y)) !== null

/** Whether a round brush touches what the clip draws, anywhere on its way over the canvas. A fast finger tells few points. */
export function brushes(clip: Clip, from: Spot, to: Spot, width: number): boolean {
  const radius = width / 2
  const [right, down] = [to.x - from.x, to.y - from.y]
  const steps = Math.ceil(Math.hypot(right, down) / radius)
  for (let step = 0; step <= steps; step++) {
    const x = from.x + (right * step) / (steps || 1)
    const y = from.y + (down * step) / (steps || 1)
    if (covers(clip, x, y)) return true
    for (let turn = 0; turn < 2 * Math.PI; turn += Math.PI / 4)
      if (covers(clip, x + radius * Math.cos(turn), y + radius * Math.sin(turn))) return true
  }
  return false
}

/** The topmost thing at a point of the canvas that is pressable; what is not lets the press through. */
export const pressedAt = (root: Clip, x: number, y: number): Met | null =>
  found(root, ...root.fromCanvas(x, y), pressedIn)

const draws: Ask = (clip, x, y) => found(clip, x, y, draws)

const pressedIn: Ask = (clip, x, y) => {
  if (!clip.pressable) return null
  if (clip.partsPressable && !isButton(clip)) return found(clip, x, y, pressedIn)
  return draws(pressArea(clip), x, y) && { clip, whole: true }
}

/** The frames of a button; it is met where its last one draws, whatever it shows. */
export const BUTTON = { normal: 0, over: 1, pressed: 2, area: 3 }
export const isButton = (clip: Clip): boolean => Boolean(clip.parent?.kind.parts[clip.slot]?.button)

const areas = new WeakMap<Clip['kind'], Clip>()
function pressArea(clip: Clip): Clip {
  if (!isButton(clip)) return clip
  let area = areas.get(clip.kind)
  if (!area) {
    areas.set(clip.kind, (area = new Clip(clip.kind)))
    area.stopAt(BUTTON.area)
  }
  return area
}

/** Asks the things on a clip's stage from the topmost down, each at the point in its own space. */
function found(clip: Clip, x: number, y: number, ask: Ask): Met | null {
  const asked = (part: Clip): Met | null =>
    part.visible && part.on && part.alpha > 0 ? ask(part, ...back(part.matrix(), x, y)) : null
  const leaf = { clip, whole: false }
  for (const thing of [...(clip.over ?? [])].reverse()) {
    const met = thing instanceof Clip && asked(thing)
    if (met) return met
  }
  const list = clip.list ?? []
  for (let i = list.length - 1; i >= 0; i--) {
    const part = clip.kind.parts[list[i]!]!
    const member = clip.members[list[i]!]
    if (member?.lifted || !opensAt(part, clip.frame, x, y)) continue
    const met = member ? asked(member) : partDrawsAt(part, clip.frame, x, y) && leaf
    if (met) return met
  }
  return null
}

function partDrawsAt(part: Part, frame: number, x: number, y: number): boolean {
  if ((part.alphas?.[frame] ?? part.alpha) <= 0) return false
  const [u, v] = back(matrixAt(part, frame), x, y)
  return part.picture ? pictureDrawsAt(part.picture, u, v) : drawsAt(part.drawing!, u, v)
}

function opensAt({ mask }: Part, frame: number, x: number, y: number): boolean {
  const opening = mask?.at(frame)
  return !opening || encloses(opening.outline, x - opening.x, y - opening.y)
}
