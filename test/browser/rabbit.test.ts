/** Bunny's visit from the door to the card at its end: the finger goes wherever something is wanted. With a picture of each moment in `test/browser/pictures/`. */
import { expect, test } from 'vitest'
import { browser } from './browser'
import type { Inside } from './inside'
import { visiting } from './visiting'

declare const inside: Inside
const open = browser()

test('a toddler heals the ear of the rabbit, washes his carrots and plays with him', { timeout: 300_000 }, async () => {
  const { page, tapAt, wait, poll, keep } = await visiting(open, 'bunny')
  // The game's time stands still until the steered clock has caught up with it.
  await poll(() => page.evaluate(() => inside.play.showCntr < 15))
  const look = () =>
    page.evaluate(() => {
      const scene = inside.game.currentStep!
      const pose = scene.frame === 0 ? inside.doctor().label : `close-up ${scene.frame}`
      const [part] = inside.awaited()
      return {
        over: inside.play.levelupDone,
        moment: `${pose}${part ? `, ${part.name ?? 'doctor'}` : ''}`,
        place: part && scene.fromCanvas(...inside.placeOn(part)),
      }
    })

  const moments = new Set<string>()
  for (let turn = 0; ; turn++) {
    const { over, moment, place } = await look()
    if (!moments.has(moment)) {
      moments.add(moment)
      if (!place) await wait(12)
      await keep(`${String(moments.size).padStart(2, '0')} ${moment}`)
    }
    if (over) break
    expect(turn, `still at ${moment}`).toBeLessThan(2000)
    if (place) await tapAt(...place)
    await wait(place ? 1 : 6)
  }
  await wait(40)
  await keep('level up')
  expect(page.errors).toEqual([])
})
