/** Every button of every menu screen, pressed for real; and a picture of each screen in `test/browser/pictures/`, to look at. */
import type { Page } from 'playwright-core'
import { expect, inject, test } from 'vitest'
import type { Clip } from '../../src/display/clip'
import { browser, PHONE } from './browser'

const open = browser()
const WINDOWS = {
  'tablet 4 to 3': { userAgent: PHONE, hasTouch: true, viewport: { width: 1024, height: 768 } },
  'phone 20 to 9': { userAgent: PHONE, hasTouch: true, viewport: { width: 900, height: 405 }, deviceScaleFactor: 2 },
  'desktop 16 to 9': { viewport: { width: 1280, height: 720 } },
}

/** What the game's own modules offer, as its page runs them. */
declare const inside: typeof import('../../src/game') &
  typeof import('../../src/display/sound') &
  typeof import('../../src/controller/scenes') &
  typeof import('../../src/controller/levelup')
const modules = ['game', 'display/sound', 'controller/scenes', 'controller/levelup']
const lookInside = `${modules.map((name, i) => `import * as m${i} from '/src/${name}.ts'`).join('\n')}
  window.inside = Object.assign({}, ${modules.map((_, i) => `m${i}`).join()})`

test.each(Object.entries(WINDOWS))('on a %s', async (name, options) => {
  const page = await open(options, inject('sources'))
  await page.waitForSelector('#canvas:not([hidden])')
  await page.addScriptTag({ type: 'module', content: lookInside })
  await page.waitForFunction('window.inside')
  const shown = () => page.evaluate(() => inside.game.currentScreen!.kind.name)
  const loud = () => page.evaluate(() => inside.sounds.volume === 1)
  const keep = (what: string) => page.screenshot({ path: `test/browser/pictures/${name} ${what}.png` })
  const tap = (button: string) => tapOn(page, button, 'hasTouch' in options)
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

  await page.evaluate(() => {
    inside.game.currentLevel = 2
    inside.createStep('Level1')
    inside.showLevelup()
  })
  await page.waitForTimeout(1200)
  await keep('Levelup')
  await tap('mc.BtnNext')
  await page.waitForTimeout(300)
  await keep('Levelup unlocked')
  await leads('mc.BtnNext', 'LevelInstruction')
  expect(page.errors).toEqual([])
  await page.context().close()
})

/** Taps the place of a button on the topmost screen or card. */
async function tapOn(page: Page, button: string, finger: boolean): Promise<void> {
  const [x, y] = await page.evaluate(path => {
    let clip = inside.game.currentScreen!.parent!.over!.at(-1) as Clip
    for (const name of path.split('.')) clip = clip.part(name)!
    const [, , , , x, y] = clip.toCanvas()
    const canvas = document.querySelector('canvas')!
    const { left, top, width, height } = canvas.getBoundingClientRect()
    return [left + (x * width) / canvas.width, top + (y * height) / canvas.height] as const
  }, button)
  if (finger) await page.touchscreen.tap(x, y)
  else await page.mouse.click(x, y)
}
