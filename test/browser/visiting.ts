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
  const { page, tap, place, wait, poll } = steer
  const keep = (what: string) => steer.keep(`${pet} ${what}`)
  const watch = (labels: string, ticks: number, what: string) => steer.watch(labels, ticks, `${pet} ${what}`)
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
  /** Waits until something is wanted, keeps a picture, and taps it. */
  const give = async (part: string, what?: string) => {
    await wants(part)
    if (what) await keep(what)
    await tap(part === 'hit' ? 'pimsy.hit' : part)
  }
  /** Waits until a part of the scene, told by its path, stands on this frame or at this label. */
  const reaches = (path: string, where: number | string) =>
    poll(() =>
      page.evaluate(
        ([path, where]) => {
          const part = path.split('.').reduce((clip, name) => clip.part(name)!, inside.game.currentScreen!)
          return (typeof where === 'number' ? part.frame : part.label) === where
        },
        [path, where] as const,
      ),
    )
  return {
    ...steer,
    awaited,
    reaches,
    wants,
    keep,
    watch,
    give,
    moveTo: async (what: Parameters<typeof place>[0]) => page.mouse.move(...(await place(what))),
    /** Keeps pictures of a movement, each so many ticks after the one before. */
    async follow(what: string, ...gaps: number[]) {
      for (const [i, ticks] of gaps.entries()) {
        await wait(ticks)
        await keep(`${what} ${i + 1}`)
      }
    },
    /** The owner takes the pet, and the visit ends with its card. */
    async goHome() {
      await give('dozezi', 'to its owner')
      await wait(7)
      await keep('goes home')
      await watch('endLaugh', 20, 'well done')
      await poll(() => page.evaluate(() => inside.play.levelupDone))
      await wait(30)
      await keep('card')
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
