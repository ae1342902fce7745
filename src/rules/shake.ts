/** What is wanted next rocks and rattles until it is taken. */
import type { Clip } from '../display/clip'
import { playSound } from '../game-sounds'
import { atEnd } from './view'

/** Where the thing leans on each tick, in steps of five degrees. */
const swing = [0, 1, 2, 1, 0, -1, -2, -1]

let shaken: Clip | null = null
let still = (): void => {}

/** Rocks a thing, for so many ticks or until somebody ends it. Only one rocks at a time. */
export function shakeMc(thing: Clip, ticks = Infinity): void {
  if (shaken === thing) return
  stopShake()
  atEnd(stopShake)
  const { rotation } = thing
  const rattle = playSound('shakeSound', true)
  let count = 0
  const deaf = thing.hear('tick', () => {
    count++
    thing.rotation = rotation + 5 * swing[count % swing.length]!
    if (count === ticks) stopShake()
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
