/** The visits to the clinic, from the door that opens to the card at their end; with a picture of each moment in `test/browser/pictures/`. */
import { expect, test } from 'vitest'
import { browser } from './browser'
import type { Inside } from './inside'
import { steered } from './steered'

declare const inside: Inside
const open = browser()
const patients = { bunny: 'Level3Bunny' } as const
type Patient = keyof typeof patients

test.each(Object.keys(patients) as Patient[])('a toddler treats %s', { timeout: 600_000 }, async patient => {
  const { page, tapAt, wait, poll, keep, shows } = await steered(open)
  await shows('Welcome')
  await page.evaluate(
    ([randAct, scene]) => {
      Object.assign(inside.game, { currentLevel: 3, randAct })
      inside.createStep(scene)
    },
    [patient, patients[patient]] as const,
  )
  // The game's time stands still until the steered clock has caught up with it.
  await poll(() => page.evaluate(() => inside.play.showCntr < 15))
  /** What can be seen, and where the finger is expected. */
  const look = () =>
    page.evaluate(() => {
      const scene = inside.game.currentStep!
      const parts = inside.awaited()
      const label = scene.frame === 0 ? inside.doctor().label : `close-up ${scene.frame}`
      const [part] = parts
      return {
        over: inside.play.levelupDone,
        moment: `${label}${part ? `, ${part.name ?? 'doctor'}` : ''}`,
        place: part && scene.fromCanvas(...inside.placeOn(part)),
      }
    })

  const moments = new Set<string>()
  for (let turn = 0; ; turn++) {
    const { over, moment, place } = await look()
    if (!moments.has(moment)) {
      moments.add(moment)
      if (!place) await wait(12)
      await keep(`${patient} ${String(moments.size).padStart(2, '0')} ${moment}`)
    }
    if (over) break
    expect(turn, `still at ${moment}`).toBeLessThan(2000)
    if (place) await tapAt(...place)
    await wait(place ? 1 : 6)
  }
  await wait(40)
  await keep(`${patient} level up`)
  expect(page.errors).toEqual([])
})
