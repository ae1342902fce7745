/** One tick of the stage: every playing clip moves on a frame, then the tick listeners run. */
import { type Clip, listeners, standing } from './clip'
import { act, place, time } from './frames'
import type { Sketch } from './sketch'

export function tick(root: Clip, afterwards: () => void): void {
  time.tick++
  const due = [...listeners].filter(({ event }) => event === 'tick')
  move(root)
  settle(root)
  for (const listener of due) {
    if (listeners.has(listener) && standing(listener.clip)) listener.hear({ x: Number.NaN, y: Number.NaN, name: null })
  }
  afterwards()
  settle(root)
}

/** The clip first, then its parts from the lowest up. What another clip has moved in this tick rests. */
function move(clip: Clip): void {
  const { kind } = clip
  const { departures } = time
  if (clip.free) {
    if (clip.fresh) {
      clip.moved = time.tick
      act(clip)
    } else if (clip.playing && kind.length > 1 && clip.moved !== time.tick) {
      clip.moved = time.tick
      place(clip, (clip.frame + 1) % kind.length)
      act(clip)
    }
    // The clip may have taken itself off, or a clip around it.
    if (departures !== time.departures && !standing(clip)) return
  }
  within(clip, move)
}

/** What came on stage out of turn runs its first action before anybody looks. */
function settle(root: Clip): void {
  for (let round = 0; time.arrivals && round < 20; round++) {
    time.arrivals = false
    wake(root)
  }
}

function wake(clip: Clip): void {
  if (clip.free && clip.fresh) {
    clip.moved = time.tick
    act(clip)
    if (!standing(clip)) return
  }
  within(clip, wake)
}

/** Visits the clips on a clip's stage, until one of them takes this clip off. */
function within(clip: Clip, visit: (part: Clip) => void): void {
  let { departures } = time
  // These lists are never changed, only replaced by others: they stay as they were when the walk began.
  const { list, over, members } = clip
  const own = clip.kind.nested && list ? list.length : 0
  for (let i = 0; i < own + (over?.length ?? 0); i++) {
    const part = i < own ? members[list![i]!] : added(over![i - own]!)
    if (!part?.on) continue
    visit(part)
    if (departures === time.departures) continue
    if (!standing(clip)) return
    departures = time.departures
  }
}

/** A clip of its own that code has added; own parts that it has lifted have had their turn. */
const added = (thing: Clip | Sketch): Clip | undefined => ('kind' in thing && thing.slot < 0 ? thing : undefined)
