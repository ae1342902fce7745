/** A look into the running game, and a finger on what stands there. */
import type { Page } from 'playwright-core'
import { inject } from 'vitest'
import type { Clip } from '../../src/display/clip'
import type { browser } from './browser'

type Open = ReturnType<typeof browser>

/** What the game's own modules offer, as its page runs them: those that `serve.ts` lets in. */
declare const inside: typeof import('../../src/game') &
  typeof import('../../src/display/sound') &
  typeof import('../../src/display/stage') &
  typeof import('../../src/rules/scenes') &
  typeof import('../../src/rules/levelup') &
  typeof import('../../src/rules/play') &
  typeof import('../../src/rules/clinic/story') &
  typeof import('../../src/rules/fixture/finger') &
  typeof import('../../src/rules/fixture/way')
export type Inside = typeof inside

/** Opens the game and waits for the first screen. */
export async function enter(open: Open, options: Parameters<Open>[0] = {}, before: Parameters<Open>[3] = () => {}) {
  const page = await open(options, inject('open'), () => {}, before)
  await page.waitForSelector('#canvas:not([hidden])')
  const touch = (x: number, y: number) => ('hasTouch' in options ? page.touchscreen.tap(x, y) : page.mouse.click(x, y))
  return {
    page,
    /** The screen or scene. */
    shown: () => page.evaluate(() => inside.game.currentScreen!.kind.name),
    /** Taps a place of the 800 x 480 stage. */
    tapAt: async (x: number, y: number) => touch(...(await placeOf(page, [x, y]))),
    /** Where on the page a part stands, or a place of the stage. */
    place: (what: string | readonly [number, number]) => placeOf(page, what),
    /** Taps a part, told by its path, of the topmost screen or card. */
    tap: async (part: string) => touch(...(await placeOf(page, part))),
    /** Ends level 2 at once, over this scene. */
    levelUp: (scene: 'Level1' | 'Level2') =>
      page.evaluate(scene => {
        inside.game.currentLevel = 2
        inside.createStep(scene)
        inside.showLevelup()
      }, scene),
  }
}

const placeOf = (page: Page, what: string | readonly [number, number]) =>
  page.evaluate(what => {
    const top = inside.game.currentScreen!.parent!.over!.at(-1) as Clip
    const isPart = typeof what === 'string'
    const clip = isPart ? what.split('.').reduce((clip, name) => clip.part(name)!, top) : top
    const [x, y] = isPart ? [0, 0] : what
    const [a, b, c, d, e, f] = clip.toCanvas()
    const canvas = document.querySelector('canvas')!
    const { left, top: above, width, height } = canvas.getBoundingClientRect()
    return [
      left + ((a * x + c * y + e) * width) / canvas.width,
      above + ((b * x + d * y + f) * height) / canvas.height,
    ] as const
  }, what)
