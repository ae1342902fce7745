/** The end of the game: from the card after the fourth pet to the dance, and from there to a new game; with pictures in `test/browser/pictures/`. */
import { expect, test } from 'vitest'
import { browser } from './browser'
import type { Inside } from './inside'
import { steered } from './steered'

declare const inside: Inside
const open = browser()

test('when the last pet is well everybody dances, until a new game begins', { timeout: 120_000 }, async () => {
  const { page, shown, tap, tapAt, wait, poll, keep, shows } = await steered(open, { width: 1200, height: 720 })
  await page.evaluate(() => {
    Object.assign(inside.game, { currentLevel: 3, randAct: 'bruno' })
    for (const flag of ['isBunny', 'isCaty', 'isBruno', 'isCharlie'] as const) inside.game[flag] = true
    inside.createStep('Level3Bruno')
  })
  // The game's time stands still until the steered clock has caught up with it.
  await poll(() => page.evaluate(() => inside.play.showCntr < 15))
  await page.evaluate(() => inside.showLevelup())
  await wait(30)
  await keep('4 the last card')
  await tap('mc.BtnNext')
  await wait(5)
  expect(await shown()).toBe('Level3Bruno')
  await tap('mc.BtnNext')
  await shows('YouWinScreen')

  await tapAt(751, 435) // the way on is not there yet
  const dance = () => page.evaluate(() => (inside.game.currentScreen as any).pimsy.frame as number)
  for (const moment of [0, 4, 8, 12, 16]) {
    await poll(async () => (await dance()) === moment)
    await page.screenshot({ path: `test/browser/pictures/4 dance ${moment}.png` })
  }
  expect(await shown()).toBe('YouWinScreen')
  await wait(40)
  await keep('4 play again')
  await tapAt(400, 400) // nobody in the dance leads anywhere
  expect(await shown()).toBe('YouWinScreen')

  await tapAt(751, 435)
  await tapAt(751, 435)
  await shows('Welcome')
  expect(await page.evaluate(() => [inside.game.currentLevel, inside.game.isBunny, inside.game.randAct])).toEqual([
    1,
    false,
    '',
  ])
  await wait(10)
  await keep('4 a new game')
  await tap('BtnPlay')
  await shows('LevelInstruction')
  await tap('BtnStart')
  await shows('Level1')
  expect(page.errors).toEqual([])
})
