/** One tick of the stage: every playing clip moves on a frame, then the tick listeners run. */
import { act, type Clip, listeners, place, standing, time } from './clip'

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
  const goesOn = (part: Clip): boolean => {
    if (part.on) visit(part)
    if (departures === time.departures) return true
    departures = time.departures
    return standing(clip)
  }
  // These lists are never changed, only replaced by others: they stay as they were when the walk began.
  const { list, over } = clip
  if (clip.kind.nested && list) {
    for (const slot of list) {
      const part = clip.members[slot]
      if (part && !goesOn(part)) return
    }
  }
  for (const part of over ?? []) {
    if ('kind' in part && part.slot < 0 && !goesOn(part)) return
  }
}
