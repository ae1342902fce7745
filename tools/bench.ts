/** Runs the measurements of `test/bench` in a real browser: `npm run bench`. */
import { chromium } from 'playwright-core'
import { createServer } from 'vite'
import { findChromium } from './chromium'

const GOALS: { [what: string]: number } = { creating: 40, tick: 0.5, ratio: 1.1 }
const server = await createServer({ server: { port: 0 }, logLevel: 'error' })
await server.listen()
const browser = await chromium.launch({ executablePath: findChromium() ?? undefined })
const page = await browser.newPage()
await page.goto(`${server.resolvedUrls!.local[0]}test/bench/index.html`, { timeout: 0 })
const scenes = (await page.evaluate('measured')) as { [scene: string]: { [what: string]: number } }
for (const [scene, figures] of Object.entries(scenes)) {
  console.log(scene)
  for (const [what, value] of Object.entries(figures)) {
    const goal = GOALS[what]
    console.log(`  ${what.padEnd(10)} ${value.toFixed(3)}${goal ? `   (goal: at most ${goal})` : ''}`)
  }
}
await browser.close()
await server.close()
