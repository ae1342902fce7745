/** Every button of every menu screen, pressed for real; and a picture of each screen in `test/browser/pictures/`, to look at. */
import { expect, test } from 'vitest'
import { browser, PHONE } from './browser'
import { enter, type Inside } from './inside'

const open = browser('Welcome', 'InstructionScreen', 'CreditScreen', 'LevelInstruction', 'Level1', 'Levelup')
const WINDOWS = {
  'tablet 4 to 3': { userAgent: PHONE, hasTouch: true, viewport: { width: 1024, height: 768 } },
  'phone 20 to 9': { userAgent: PHONE, hasTouch: true, viewport: { width: 900, height: 405 }, deviceScaleFactor: 2 },
  'desktop 16 to 9': { viewport: { width: 1280, height: 720 } },
}

declare const inside: Inside

test.each(Object.entries(WINDOWS))('on a %s', async (name, options) => {
  const { page, shown, tap, levelUp } = await enter(open, options)
  const loud = () => page.evaluate(() => inside.sounds.volume === 1)
  const keep = (what: string) => page.screenshot({ path: `test/browser/pictures/${name} ${what}.png` })
  const leads = async (button: string, screen: string) => {
    await tap(button)
    await expect.poll(shown).toBe(screen)
    await page.waitForTimeout(100)
    await keep(screen)
  }
  const unfold = async () => {
    await tap('BtnSetting')
    await page.waitForTimeout(400)
  }

  await unfold()
  await keep('Welcome unfolded')
  await tap('BtnSound')
  await expect.poll(loud).toBe(false)
  await leads('BtnInstruction', 'InstructionScreen')
  await leads('BtnBack', 'Welcome')
  expect(await loud()).toBe(false)
  await unfold()
  await tap('BtnSound')
  await expect.poll(loud).toBe(true)
  await leads('BtnCredit', 'CreditScreen')
  await leads('BtnBack', 'Welcome')
  await leads('BtnPlay', 'LevelInstruction')

  await levelUp('Level1')
  await page.waitForTimeout(1200)
  await keep('Levelup')
  await tap('mc.BtnNext')
  await page.waitForTimeout(300)
  await keep('Levelup unlocked')
  await leads('mc.BtnNext', 'LevelInstruction')
  expect(page.errors).toEqual([])
  await page.context().close()
})
