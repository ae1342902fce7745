/** Caty's visit from the door to the card at its end, with a picture of each stage in `test/browser/pictures/`. */
import { expect, test } from 'vitest'
import { browser } from './browser'
import type { Inside } from './inside'
import { steered } from './steered'

declare const inside: Inside
const open = browser()

test('a toddler treats Caty, and paints her toy', { timeout: 300_000 }, async () => {
  const { page, tap, place, wait, poll, keep, watch } = await steered(open)
  /** The places where something can be done now. */
  const awaited = () =>
    page.evaluate(
      `import('/src/controller/clinic/story.ts').then(({ awaited }) => awaited().map(({ name }) => name ?? 'hit'))`,
    ) as Promise<string[]>
  const wants = (part: string) => poll(async () => (await awaited()).includes(part))
  /** Waits until something is wanted, keeps a picture, and taps it. */
  const give = async (part: string, what?: string) => {
    await wants(part)
    if (what) await keep(`caty ${what}`)
    await tap(part === 'hit' ? 'pimsy.hit' : part)
  }
  /** Rubs with the tool in hand until a spot is clean. */
  const rub = async (spot: string) => {
    const [x, y] = await place(spot)
    for (let i = 0; (await awaited()).includes(spot); i++) {
      await page.mouse.move(x + (i % 2 ? 4 : -4), y)
      await wait(1)
    }
  }

  await page.evaluate(() => {
    Object.assign(inside.game, { currentLevel: 3, randAct: 'caty', isCaty: true })
    inside.createStep('Level3Caty')
  })
  await watch('lookAsh', 30, 'caty her teeth hurt')
  await give('hitPet', 'in the basket')
  await give('hitTable', 'carried in the basket')
  const running = (frame: number) =>
    poll(() =>
      page.evaluate(frame => {
        const { runCat } = inside.game.currentScreen as any
        return runCat.visible && runCat.frame >= frame
      }, frame),
    )
  for (const frame of [28, 34, 52, 58]) {
    await running(frame)
    await keep(`caty runs ${frame}`)
  }
  await give('hitCat', 'on her perch')
  await give('hitChair', 'carried')
  await watch('hiCatAnim', 20, 'caty hello')
  await watch('lookDown', 15, 'caty meows')
  await give('hitMilk', 'milk')
  await give('hit', 'milk for her')
  await watch('milkAnim', 26, 'caty wants no milk')
  await wait(26)
  await keep('caty sulks')

  await give('caty', 'open wide')
  await wait(6)
  await keep('caty teeth')
  await give('hitCavity1', 'teeth and tools')
  await keep('caty chocolate')
  for (const spot of ['hit31', 'hit33']) await rub(spot)
  await keep('caty less chocolate')
  for (const spot of ['hit32', 'hit34', 'hit35']) await rub(spot)
  await give('hitCavity', 'holes')
  for (const spot of ['hit1', 'hit3', 'hit7']) await rub(spot)
  await keep('caty fewer holes')
  for (const spot of ['hit2', 'hit4', 'hit5', 'hit6', 'hit8']) await rub(spot)
  await wait(14)
  await keep('caty sparkles')
  await give('hitBrush', 'brush')
  await rub('hitTeeth1')
  await keep('caty foam')
  await rub('hitTeeth2')
  await wait(16)
  await keep('caty basin')
  await give('hitWater', 'water')
  await page.mouse.move(...(await place('hitTeeth')))
  await wait(20)
  await rub('hitTeeth')
  await wait(4)
  await keep('caty gargles')
  const teeth = (frame: number) =>
    poll(() => page.evaluate(frame => (inside.game.currentScreen as any).catZoomMc.catPopup.frame === frame, frame))
  await teeth(5)
  await wait(4)
  await keep('caty spits')
  await teeth(8)
  await keep('caty shines')

  await give('optMc1', 'milk again')
  await give('hitChair')
  await wait(20)
  await keep('caty drinks')
  await give('optMc2', 'toy')
  await wait(30)
  await keep('caty toy to paint')

  const paint = async (pot: number, ...way: (readonly [x: number, y: number])[]) => {
    await page.mouse.move(...(await place(`hitColor${pot}`)))
    await page.mouse.down()
    await page.mouse.up()
    for (const [i, at] of way.entries()) {
      await page.mouse.move(...(await place(at)))
      if (!i) await page.mouse.down()
      await wait(1)
    }
    await page.mouse.up()
  }
  // So fast that hardly a point is reported.
  await paint(2, [310, 180], [316, 280])
  await paint(3, [345, 180], [345, 275], [372, 185], [372, 275])
  await keep('caty half painted')
  await paint(1, [290, 200], [292, 260])
  expect(await awaited()).toEqual(['hit13'])
  await paint(1, [334, 222], [334, 242])
  await paint(5, [455, 190], [470, 260])
  await paint(4, [390, 190], [430, 260])
  await keep('caty painted')
  await wait(12)
  await keep('caty painted toy shines')

  await give('optMc2', 'her toy')
  await give('hit')
  for (const [i, ticks] of [6, 7, 12, 40, 7, 3, 8].entries()) {
    await wait(ticks)
    await keep(`caty plays ${i}`)
  }
  await watch('laugh', 10, 'caty laughs')
  await give('hitChair', 'wants home')
  await give('hitTable', 'carried with her toy')
  await watch('byeAnim', 26, 'caty bye-bye')
  await watch('lookBasket', 24, 'caty calls')
  await give('hitTable', 'her owner is back')
  await give('dozezi', 'to her owner')
  await wait(7)
  await keep('caty goes home')
  await watch('endLaugh', 20, 'caty well done')
  await poll(() => page.evaluate(() => inside.play.levelupDone))
  await wait(30)
  await keep('caty card')
  expect(page.errors).toEqual([])
})
