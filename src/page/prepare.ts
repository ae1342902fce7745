/** Works out the kinds of the clips in idle moments, so that no screen keeps the player waiting for its first frame. */
import type { Kind } from '../display/kind'
import type { ClipName } from '../library/form'
import { kindOf } from '../library/registry'

/** What may be seen sooner comes first. */
const SCREENS: readonly ClipName[] = [
  'Welcome',
  'LevelInstruction',
  'Level1',
  'Level2',
  'Levelup',
  'Level3',
  'Level3Bunny',
  'Level3Caty',
  'Level3Bruno',
  'Level3Charlie',
  'YouWinScreen',
]
/** The milliseconds that this may take at a time. */
const SLICE = 8

/** Goes on while the game is being played; what isn't ready when it is shown is worked out then. */
export async function prepareClips(): Promise<void> {
  const due = SCREENS.map(name => () => kindOf(name)).reverse()
  const known = new Set<Kind>()
  let end = 0
  for (let next = due.pop(); next; next = due.pop()) {
    if (performance.now() > end) end = (await idle()) + SLICE
    const kind = next()
    if (known.has(kind)) continue
    known.add(kind)
    for (const part of kind.parts) if (part.kind) due.push(part.kind)
  }
}

/** Not every browser tells when it has nothing to do. */
const idle = (): Promise<number> =>
  new Promise(resolve => {
    const go = (): void => resolve(performance.now())
    if ('requestIdleCallback' in window) requestIdleCallback(go)
    else requestAnimationFrame(go)
  })
