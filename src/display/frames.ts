/** Brings clips to their frames: parts come on stage and leave it, and what a frame does is done. */
import type { Clip } from './clip'
import type { Part } from './kind'
import { PLACE } from './matrix'

/** The ticks so far, and what has changed on stage since somebody last looked. */
export const time = { tick: 0, arrivals: false, departures: 0 }
let stamp = 0

export function goTo(clip: Clip, where: number | string): void {
  const { length, labels } = clip.kind
  const frame = typeof where === 'number' ? where % length : labels.get(where)
  if (frame === undefined || !length || (frame === clip.frame && !clip.fresh)) return
  clip.moved = time.tick
  if (frame !== clip.frame) place(clip, frame)
  act(clip)
}

/** Runs the action of the frame on which the clip stands. */
export function act(clip: Clip): void {
  clip.fresh = false
  if (clip.free) for (const action of clip.kind.actions[clip.frame] ?? []) action(clip)
}

/** Puts the parts of a frame on stage; runs no action. */
export function place(clip: Clip, frame: number): void {
  const { kind, members } = clip
  const before = clip.list
  const list = kind.lists[frame]!
  clip.frame = frame
  clip.list = list
  if (kind.nested) {
    if (list !== before) {
      // Making a part places its own parts, which takes stamps, too.
      const now = ++stamp
      for (const slot of list) {
        const part = clip.member(slot)
        if (part) part.seen = now
      }
      for (const slot of before ?? []) {
        const part = members[slot]
        if (part?.on && part.seen !== now) {
          part.on = false
          time.departures++
        }
      }
      for (const slot of list) {
        const part = members[slot]
        if (!part || part.on) continue
        part.on = true
        time.arrivals = true
        if (part.free && shownFrame(kind.parts[slot]!, frame) < 0) restart(part)
      }
    }
    for (const slot of list) {
      const { frames } = kind.parts[slot]!
      if (!frames) continue
      const part = members[slot]!
      const shown = frames[frame]!
      if (shown >= 0) {
        part.free = false
        if (part.frame !== shown) place(part, shown)
      } else if (!part.free) {
        part.free = true
        restart(part)
      }
    }
  }
  if (clip.hasGiven) takeBack(clip)
}

export const shownFrame = (part: Part, frame: number): number => (part.frames ? part.frames[frame]! : -1)

/** A part that runs its own timeline comes on stage. A button has none: its frames wait for the pointer. */
function restart(part: Clip): void {
  part.playing = !part.parent!.kind.parts[part.slot]!.button
  part.fresh = true
  time.arrivals = true
  if (part.frame !== 0 && part.kind.length) place(part, 0)
}

/** The frames write the values that they change, whatever code has given. */
function takeBack(clip: Clip): void {
  clip.kind.parts.forEach(({ written }, slot) => {
    const part = clip.members[slot]
    if (!part?.given) return
    part.ownFrame = -1
    for (let i = 0; i < PLACE.length; i++) if ((written >> i) & 1) part.given[i] = Number.NaN
  })
}
