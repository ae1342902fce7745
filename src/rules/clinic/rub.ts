/** Rubbing: dirt, dust and drops come off bit by bit while a tool is moved over them. */
import type { Clip } from '../../display/clip'
import { time } from '../../display/frames'
import type { SoundHandle } from '../../display/sound'
import { type PlayedId, playSound } from '../../game-sounds'
import { getHitPoint } from '../carry'
import { finger, take } from './story'
import type { Story } from './teller'

type Spot = readonly [area: Clip, stain: Clip, glow?: Clip]
interface Rubbing {
  /** After so many moves over a spot a bit more comes off … */
  readonly every?: number
  readonly off?: (stain: Clip) => void
  /** … until it is gone. */
  readonly gone?: (stain: Clip) => boolean
  /** What is done answers on, as long as something else isn't. */
  readonly doneToo?: true
  readonly hits?: typeof getHitPoint
  /** It is heard with what comes off, and starts again only when it is over. */
  readonly sound?: PlayedId
}
/** A stain grows fainter by so much, until only so much of it is left. */
export const fading = (step: number, rest: number) => ({
  off(stain: Clip) {
    stain.alpha -= step
  },
  gone: (stain: Clip) => stain.alpha < rest + 1e-6,
})
const nextFrame = (stain: Clip): void => stain.stopAt(stain.frame + 1)
const wipedOff = (stain: Clip): boolean => stain.label === 'end'

/** A usual phone reports 60 moves a second, others up to 240. All count alike: so many moves in each tick in which a spot is touched. */
const MOVES = 60 / 24
/** The smallest children only tap. Each tap does as much as a short stroke. */
const TAP = 4 * MOVES

/** The player rubs with a tool until all spots are clean. It stays in her hand until it is put back. */
export function* rub(
  tool: Clip,
  spots: readonly Spot[],
  { every = 1, off = nextFrame, gone = wipedOff, doneToo, hits = getHitPoint, sound }: Rubbing = {},
): Story {
  take(tool)
  // The first touch is rewarded at once.
  const rubbed = new Map(spots.map(([area]) => [area, { moves: Math.max(0, every - MOVES), tick: 0 }]))
  let heard: SoundHandle | undefined
  for (const [, , glow] of spots) if (glow) glow.visible = true
  for (let left = spots; left.length > 0; left = left.filter(([, stain]) => !gone(stain))) {
    const { what, touch } = yield* finger(...left.map(([area]) => area))
    if (what === 'release') continue
    for (const [area, stain, glow] of doneToo ? spots : left) {
      const spot = rubbed.get(area)!
      if (spot.tick === time.tick || !hits(area, touch)) continue
      spot.tick = time.tick
      spot.moves += what === 'press' ? TAP : MOVES
      while (spot.moves >= every && (doneToo || !gone(stain))) {
        spot.moves -= every
        off(stain)
        if (sound && heard?.over !== false) heard = playSound(sound)
      }
      if (glow) glow.visible = !gone(stain)
    }
  }
}
