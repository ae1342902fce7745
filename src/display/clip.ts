/**
 * A clip on stage: a timeline with parts that come and go, move and play.
 * Its parts are made when they are first shown or asked for, and live as long as the clip.
 */
import { goTo, place, shownFrame, time } from './frames'
import { type Kind, matrixAt } from './kind'
import { back, type Matrix, matrixOf, PLACE, REST, within } from './matrix'
import type { Sketch } from './sketch'

/** What a press, a move or a release tells: where on the canvas it was, and the name of what it met, if that has one. */
export interface Touch {
  readonly x: number
  readonly y: number
  readonly name: string | null
}
export type Heard = 'press' | 'click' | 'tick'
interface Listener {
  readonly clip: Clip
  readonly event: Heard
  readonly hear: (touch: Touch) => void
}

export const listeners = new Set<Listener>()

export class Clip<Label extends string = string> {
  name: string | null = null
  visible = true
  /** Whether a press may go to the clip, and whether it may go to its parts. */
  pressable = true
  partsPressable = true

  frame = -1
  playing = true
  parent: Clip | null = null

  // From here on to the first method: for the display's own files.
  readonly kind: Kind
  /** The clip's place among its parent's parts; -1 where code has added it. */
  readonly slot: number
  readonly members: (Clip | undefined)[]
  /** What code has added, and own parts that it has lifted above the others. */
  over: (Clip | Sketch)[] | null = null
  lifted = false
  list: readonly number[] | null = null
  /** Whether it stands on its parent's stage. */
  on = false
  /** Its frame's action waits for the next tick. */
  fresh = true
  /** It runs its own timeline; else its parent says which frame it shows. */
  free = true
  /** The tick in which it last changed its frame. */
  moved = 0
  seen = 0
  /** The values that code has given; NaN where the frames' values hold. */
  given: Float64Array | null = null
  /** The frame for which `own` holds the matrix that `given` makes; -1 none. */
  ownFrame = -1
  own: Matrix | null = null
  hasGiven = false

  constructor(kind: Kind, parent: Clip | null = null, slot = -1) {
    this.kind = kind
    this.parent = parent
    this.slot = slot
    this.members = new Array(kind.parts.length)
    if (parent && slot >= 0) this.free = shownFrame(parent.kind.parts[slot]!, 0) < 0
    if (kind.length) place(this, 0)
  }

  // ---------------------------------------------------------- timeline

  get label(): Label | null {
    return (this.kind.labelAt[this.frame] ?? null) as Label | null
  }

  stop(): void {
    this.playing = false
  }

  play(): void {
    if (this.playing) return
    this.playing = true
    this.moved = time.tick
  }

  playFrom(where: number | Label): void {
    this.play()
    goTo(this, where)
  }

  stopAt(where: number | Label): void {
    this.stop()
    goTo(this, where)
  }

  // ---------------------------------------------------------- place

  get x(): number {
    return read(this, 0)
  }
  set x(value: number) {
    give(this, 0, value)
  }
  get y(): number {
    return read(this, 1)
  }
  set y(value: number) {
    give(this, 1, value)
  }
  get scaleX(): number {
    return read(this, 2)
  }
  set scaleX(value: number) {
    give(this, 2, value)
  }
  get scaleY(): number {
    return read(this, 3)
  }
  set scaleY(value: number) {
    give(this, 3, value)
  }
  get rotation(): number {
    return read(this, 4)
  }
  set rotation(value: number) {
    give(this, 4, value)
  }
  get alpha(): number {
    return read(this, 9)
  }
  set alpha(value: number) {
    give(this, 9, value)
  }

  /** From the clip's own space to its parent's. */
  matrix(): Matrix {
    const part = this.parent?.kind.parts[this.slot]
    if (this.given) {
      const frame = part ? this.parent!.frame : 0
      if (this.ownFrame !== frame) {
        const values = { ...(part?.valuesAt(frame) ?? REST) }
        for (let i = 0; i < PLACE.length; i++) if (!Number.isNaN(this.given[i])) values[PLACE[i]!] = this.given[i]!
        this.own = matrixOf(values)
        this.ownFrame = frame
      }
      return this.own!
    }
    return part ? matrixAt(part, this.parent!.frame) : [1, 0, 0, 1, 0, 0]
  }

  /** From the clip's own space to the canvas. */
  toCanvas(): Matrix {
    const own = this.matrix()
    return this.parent ? within(this.parent.toCanvas(), own) : own
  }

  /** A point of the canvas in the clip's own space. */
  fromCanvas(x: number, y: number): [x: number, y: number] {
    return back(this.toCanvas(), x, y)
  }

  // ---------------------------------------------------------- parts

  get partNames(): string[] {
    return [...this.kind.slots.keys()]
  }

  /** The clips that stand on its stage now. */
  get shown(): Clip[] {
    return (this.list ?? []).flatMap(slot => this.members[slot] ?? [])
  }

  /** The part with this name, shown or not; null where there is none. */
  part(name: string): Clip | null {
    const slots = this.kind.slots.get(name)
    if (!slots) return null
    const standing = slots.length > 1 && slots.find(slot => this.list?.includes(slot))
    return this.member(standing || slots[0]!)
  }

  /** The part in a slot, made when somebody first wants it; null where a picture or a shape stands. */
  member(slot: number): Clip | null {
    const known = this.members[slot]
    if (known) return known
    const { kind } = this.kind.parts[slot]!
    return kind ? (this.members[slot] = new Clip(kind(), this, slot)) : null
  }

  /** Puts something on top of everything in the clip, where it stays through every change of frame. */
  add(child: Clip | Sketch): void {
    if (child.parent !== this) child.parent?.remove(child)
    this.over = (this.over ?? []).filter(other => other !== child)
    this.over.push(child)
    child.parent = this
    if (!(child instanceof Clip)) return
    if (child.slot >= 0) child.lifted = true
    else if (!child.on) {
      child.on = true
      time.arrivals = true
    }
  }

  /** Takes off what `add` has put there. A part of the clip itself goes back to its place. */
  remove(child: Clip | Sketch): void {
    if (!this.over?.includes(child)) return
    this.over = this.over.filter(other => other !== child)
    if (child instanceof Clip) {
      child.lifted = false
      if (child.slot >= 0) return
      child.on = false
      time.departures++
    }
    child.parent = null
  }

  // ---------------------------------------------------------- events

  /** Hears presses and clicks that meet the clip or anything in it, and ticks while it stands on stage. */
  hear(event: Heard, hear: (touch: Touch) => void): () => void {
    const listener: Listener = { clip: this as Clip, event, hear }
    listeners.add(listener)
    return () => listeners.delete(listener)
  }
}

/** What code has given, or else what the parent's frame says. */
function read(clip: Clip, value: number): number {
  const given = clip.given?.[value]
  if (given !== undefined && !Number.isNaN(given)) return given
  const part = clip.parent?.kind.parts[clip.slot]
  return (part?.valuesAt(clip.parent!.frame) ?? REST)[PLACE[value]!]
}

function give(clip: Clip, value: number, to: number): void {
  clip.given ??= new Float64Array(PLACE.length).fill(Number.NaN)
  clip.given[value] = to
  clip.ownFrame = -1
  if (clip.parent && clip.slot >= 0) clip.parent.hasGiven = true
}

const named = new Set<string>()
/** Lets every clip reach its parts by their names: `scene.pimsy.eyes`. */
export function nameParts(names: Iterable<string>): void {
  for (const name of names) {
    if (named.has(name)) continue
    if (name in Clip.prototype) throw new Error(`No part may be called ${name}: every clip has a ${name} of its own.`)
    named.add(name)
    Object.defineProperty(Clip.prototype, name, {
      get(this: Clip) {
        return this.part(name)
      },
    })
  }
}

export function standing(clip: Clip): boolean {
  let up: Clip | null = clip
  while (up) {
    if (!up.on) return false
    up = up.parent
  }
  return true
}
