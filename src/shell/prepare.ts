/** Works out the kinds of the clips, a few at a time, so that no screen keeps the player waiting for its first frame. */
import * as clips from '../clips'
import { kindOf } from '../library/registry'

/** What may be seen sooner comes first. */
const SCREENS =
  'Welcome LevelInstruction Level1 Level2 Levelup Level3 Level3Bunny Level3Caty Level3Bruno Level3Charlie YouWinScreen'
/** The milliseconds of a frame that this may take. */
const SLICE = 8

/** Goes on while the game is being played; what isn't ready when it is shown is worked out then. */
export async function prepareClips(): Promise<void> {
  const screens = SCREENS.split(' ').filter(name => name in clips)
  const kinds = new Set(screens.map(kindOf))
  let end = 0
  for (const { parts } of kinds)
    for (const { kind } of parts) {
      if (performance.now() > end) end = (await nextFrame()) + SLICE
      if (kind) kinds.add(kind())
    }
}

const nextFrame = (): Promise<number> => new Promise(resolve => requestAnimationFrame(() => resolve(performance.now())))
