/** A pet's visit on the steered clock: whatever is wanted is waited for, kept as a picture, and given. */
import type { browser } from './browser'
import type { Inside } from './inside'
import { steered } from './steered'

declare const inside: Inside
type Pet = Exclude<Inside['game']['randAct'], ''>
const visits = {
  bunny: ['Level3Bunny', 'isBunny'],
  caty: ['Level3Caty', 'isCaty'],
  bruno: ['Level3Bruno', 'isBruno'],
  charlie: ['Level3Charlie', 'isCharlie'],
} as const

export async function visiting(open: ReturnType<typeof browser>, pet: Pet) {
  const steer = await steered(open)
  const { page, tap, place, wait, poll, keep, watch } = steer
  /** The places where something can be done now. */
  const awaited = () => page.evaluate(() => inside.awaited().map(({ name }) => name ?? 'hit'))
  const wants = (part: string) => poll(async () => (await awaited()).includes(part))
  await page.evaluate(
    ([randAct, scene, flag]) => {
      Object.assign(inside.game, { currentLevel: 3, randAct, [flag]: true })
      inside.createStep(scene)
    },
    [pet, ...visits[pet]] as const,
  )
  return {
    ...steer,
    awaited,
    wants,
    keep: (what: string) => keep(`${pet} ${what}`),
    watch: (labels: string, ticks: number, what: string) => watch(labels, ticks, `${pet} ${what}`),
    /** Waits until something is wanted, keeps a picture, and taps it. */
    async give(part: string, what?: string) {
      await wants(part)
      if (what) await keep(`${pet} ${what}`)
      await tap(part === 'hit' ? 'pimsy.hit' : part)
    },
    /** Rubs with the tool in hand until a spot is clean, or only so long. */
    async rub(spot: string, ticks = Infinity) {
      const [x, y] = await place(spot)
      for (let i = 0; i < ticks && (await awaited()).includes(spot); i++) {
        await page.mouse.move(x + (i % 2 ? 4 : -4), y)
        await wait(1)
      }
    },
  }
}
