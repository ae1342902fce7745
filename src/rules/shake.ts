/** What is wanted next rocks and rattles until it is taken. */
import type { Clip } from '../display/clip'
import { playSound } from '../game-sounds'
import { perScene } from './resets'
import { atEnd } from './view'

/** To which side the thing goes. The next one sets out to that side. */
const swing = perScene(() => ({ side: 1 }))

let shaken: Clip | null = null
let still = (): void => {}

/** Rocks a thing, for so many ticks or until somebody ends it. Only one rocks at a time. */
export function shakeMc(thing: Clip, ticks = Infinity): void {
  if (shaken === thing) return
  stopShake()
  atEnd(stopShake)
  const { rotation } = thing
  const rattle = playSound('shakeSound', true)
  let steps = 0
  let count = 0
  const deaf = thing.hear('tick', () => {
    steps += swing.side
    if (Math.abs(steps) === 2) swing.side = -swing.side
    thing.rotation = rotation + 5 * steps
    if (++count === ticks) stopShake()
  })
  shaken = thing
  still = () => {
    deaf()
    rattle.stop()
    thing.rotation = rotation
    shaken = null
    still = () => {}
  }
}
export const isShaking = (thing: Clip): boolean => shaken === thing
export const stopShake = (): void => still()
