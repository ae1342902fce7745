/** Works out the kinds of all clips, a few at a time, so that no screen keeps the player waiting for its first frame. */
import * as clips from '../clips'
import { kindOf } from '../library/registry'

/** The milliseconds of a frame that this may take. */
const SLICE = 8

export async function prepareClips(): Promise<void> {
  let end = 0
  for (const name of Object.keys(clips)) {
    if (performance.now() > end) end = (await nextFrame()) + SLICE
    kindOf(name)
  }
}

const nextFrame = (): Promise<number> => new Promise(resolve => requestAnimationFrame(() => resolve(performance.now())))
