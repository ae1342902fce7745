/** A browser for tests that need a real one. */
import { readFile } from 'node:fs/promises'
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { afterAll, beforeAll, inject } from 'vitest'
import { kindOf } from '../../src/library/registry'
import { findChromium } from '../../tools/chromium'

export const PHONE =
  'Mozilla/5.0 (Linux; Android 12; Pixel 5) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/110.0.0.0 Mobile Safari/537.36'

/** What these screens show, and the sounds of the menus. */
function needed(screens: readonly string[]): Set<string> {
  const kinds = new Set(screens.map(kindOf))
  const ids = new Set(['welcomeSound', 'ingameSound1', 'clickSound'])
  for (const { parts } of kinds)
    for (const { kind, picture } of parts) {
      if (kind) kinds.add(kind())
      if (picture) ids.add(picture)
    }
  return ids
}

/**
 * Starts a browser for the tests of a file; gives a way to open the game in a window of its own, after a script for its
 * page and what is to be done before. Where only some screens are tested the rest is not loaded: that takes seconds.
 */
export function browser(...screens: string[]) {
  const ids = screens.length && needed(screens)
  let running: Browser
  beforeAll(async () => {
    running = await chromium.launch({
      executablePath: findChromium() ?? undefined,
      args: [
        '--autoplay-policy=no-user-gesture-required',
        '--allow-file-access-from-files',
        '--disable-background-networking',
        '--no-first-run',
      ],
    })
  })
  afterAll(() => running.close())
  return async (
    options: BrowserContextOptions = {},
    path = '',
    script: () => void = () => {},
    before: (page: Page) => unknown = () => {},
  ): Promise<Page & { errors: string[] }> => {
    const context = await running.newContext({ viewport: { width: 800, height: 480 }, ...options })
    await context.addInitScript(script)
    const page = Object.assign(await context.newPage(), { errors: [] as string[] })
    page.on('pageerror', error => page.errors.push(String(error)))
    if (ids)
      await page.route('**/manifest.json', async route => {
        const { manifest } = JSON.parse(await readFile('assets/manifest.json', 'utf8'))
        await route.fulfill({ json: { manifest: manifest.filter(({ id }: { id: string }) => ids.has(id)) } })
      })
    await before(page)
    await page.goto(new URL(path, inject('address')).href, { waitUntil: 'domcontentloaded' })
    return page
  }
}
