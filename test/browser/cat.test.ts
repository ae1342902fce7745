/** Caty's visit from the door to the card at its end, with a picture of each stage in `test/browser/pictures/`. */
import { expect, test } from 'vitest'
import { browser } from './browser'
import type { Inside } from './inside'
import { visiting } from './visiting'

declare const inside: Inside
const open = browser()

test('a toddler treats Caty, and paints her toy', { timeout: 300_000 }, async () => {
  const { page, wait, poll, reaches, keep, watch, awaited, give, rub, moveTo, follow, goHome } = await visiting(
    open,
    'caty',
  )
  await watch('lookAsh', 30, 'her teeth hurt')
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
    await keep(`runs ${frame}`)
  }
  await give('hitCat', 'on her perch')
  await give('hitChair', 'carried')
  await watch('hiCatAnim', 20, 'hello')
  await watch('lookDown', 15, 'meows')
  await give('hitMilk', 'milk')
  await give('hit', 'milk for her')
  await watch('milkAnim', 26, 'wants no milk')
  await wait(26)
  await keep('sulks')

  await give('caty', 'open wide')
  await wait(6)
  await keep('teeth')
  await give('hitCavity1', 'teeth and tools')
  await keep('chocolate')
  for (const spot of ['hit31', 'hit33']) await rub(spot)
  await keep('less chocolate')
  for (const spot of ['hit32', 'hit34', 'hit35']) await rub(spot)
  await give('hitCavity', 'holes')
  for (const spot of ['hit1', 'hit3', 'hit7']) await rub(spot)
  await keep('fewer holes')
  for (const spot of ['hit2', 'hit4', 'hit5', 'hit6', 'hit8']) await rub(spot)
  await wait(14)
  await keep('sparkles')
  await give('hitBrush', 'brush')
  await rub('hitTeeth1')
  await keep('foam')
  await rub('hitTeeth2')
  await wait(16)
  await keep('basin')
  await give('hitWater', 'water')
  await moveTo('hitTeeth')
  await wait(20)
  await rub('hitTeeth')
  await wait(4)
  await keep('gargles')
  await reaches('catZoomMc.catPopup', 5)
  await wait(4)
  await keep('spits')
  await reaches('catZoomMc.catPopup', 8)
  await keep('shines')

  await give('optMc1', 'milk again')
  await give('hitChair')
  await wait(20)
  await keep('drinks')
  await give('optMc2', 'toy')
  await wait(30)
  await keep('toy to paint')

  const paint = async (pot: number, ...way: (readonly [x: number, y: number])[]) => {
    await moveTo(`hitColor${pot}`)
    await page.mouse.down()
    await page.mouse.up()
    for (const [i, at] of way.entries()) {
      await moveTo(at)
      if (!i) await page.mouse.down()
      await wait(1)
    }
    await page.mouse.up()
  }
  // So fast that hardly a point is reported.
  await paint(2, [310, 180], [316, 280])
  await paint(3, [345, 180], [345, 275], [372, 185], [372, 275])
  await keep('half painted')
  await paint(1, [290, 200], [292, 260])
  expect(await awaited()).toEqual(['hit13'])
  await paint(1, [334, 222], [334, 242])
  await paint(5, [455, 190], [470, 260])
  await paint(4, [390, 190], [430, 260])
  await keep('painted')
  await wait(12)
  await keep('painted toy shines')

  await give('optMc2', 'her toy')
  await give('hit')
  await follow('plays', 6, 7, 12, 40, 7, 3, 8)
  await watch('laugh', 10, 'laughs')
  await give('hitChair', 'wants home')
  await give('hitTable', 'carried with her toy')
  await watch('byeAnim', 26, 'bye-bye')
  await watch('lookBasket', 24, 'calls')
  await give('hitTable', 'her owner is back')
  await goHome()
  expect(page.errors).toEqual([])
})
