/** What the game loads, also from a server that fails now and then, or for good. */
import { readdirSync, statSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import type { Route } from 'playwright-core'
import { expect, inject, test } from 'vitest'
import { browser } from './browser'

const open = browser('Welcome')

type Answer = (route: Route) => unknown
const gone: Answer = route => route.abort()
const missing: Answer = route => route.fulfill({ status: 404 })
const broken: Answer = route => route.fulfill({ body: '<html>' })
const silent: Answer = () => {}

/** Opens the game; each time that a file is asked for, the next answer told for it comes, and then the file. Gives what was said to be missing. */
async function load(answers: { [file: string]: Answer[] }, path = '', script?: () => void): Promise<string[]> {
  const lost: string[] = []
  const page = await open({}, path, script, async page => {
    page.on('console', message => lost.push(/^(.+) is missing/.exec(message.text())?.[1] ?? ''))
    for (const [file, faults] of Object.entries(answers))
      await page.route(`**/${file}`, route => (faults.shift() ?? (() => route.fallback()))(route))
  })
  await page.waitForSelector('#canvas:not([hidden])')
  expect(page.errors).toEqual([])
  return lost.filter(Boolean).sort()
}

test('what fails or arrives broken is asked for again', async () => {
  const lost = await load({
    'manifest.json': [gone, broken],
    'images/lim1.png': [gone, gone, missing, missing],
    'images/lim2.png': [broken, broken],
    'sounds/WelcomeSound.mp3': [gone, gone, broken],
  })
  expect(lost).toEqual([
    'images/lim1.png',
    'images/lim1.png',
    'images/lim2.png',
    'manifest.json',
    'manifest.json',
    'sounds/WelcomeSound.mp3',
    'sounds/WelcomeSound.mp3',
  ])
})

test('a script that fails is asked for again with the whole page', async () => {
  expect(await load({ 'assets/index-*.js': [gone], 'assets/begin-*.js': [gone] })).toEqual(['the game'])
})

const never = (answer: Answer) => Array<Answer>(9).fill(answer)

test('what never comes is left out in the end', async () => {
  const lost = await load({ 'images/lim1.png': never(missing), 'images/lim2.png': never(broken) })
  expect(new Set(lost)).toEqual(new Set(['images/lim1.png', 'images/lim2.png']))
})

test('nobody waits for what gets no answer, but it is asked for again while the game is played', async () => {
  let again = () => {}
  const askedAgain = new Promise<void>(resolve => (again = resolve))
  const late: Answer = () => again()
  const lost = await load({
    'portrait.png': [silent],
    'images/lim1.png': [silent, late],
    'sounds/WelcomeSound.mp3': never(silent),
  })
  expect(lost).toEqual(['images/lim1.png', 'sounds/WelcomeSound.mp3'])
  await askedAgain
})

test('an app may open the page from a folder', async () => {
  expect(await load({}, `${inject('folder')}index.html`)).toEqual([])
})

test('plain images serve where there are no bitmaps', async () => {
  const withoutBitmaps = () => {
    for (const name of ['createImageBitmap', 'ImageBitmap'])
      delete (window as Partial<Window & typeof globalThis>)[name as 'ImageBitmap']
  }
  expect(await load({}, '', withoutBitmaps)).toEqual([])
})

test('the whole game has less than 8 MB', () => {
  const folder = fileURLToPath(inject('folder'))
  const files = readdirSync(folder, { recursive: true }).map(file => statSync(`${folder}/${file}`))
  expect(files.reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0)).toBeLessThan(8_000_000)
})
