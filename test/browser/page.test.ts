import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { browser, PHONE } from './browser'

const open = browser('Welcome', 'LevelInstruction', 'Level1')

interface Phone {
  tell(event: string): void
  answer(success: boolean, text: string): void
  readonly asked: string[]
  /** The master volume first, then that of each sound played. */
  readonly volumes: GainNode[]
}
declare const phone: Phone

/** A device and its advertising whose events and answers come when the test says so. */
function device(): void {
  const ears: { [event: string]: (() => void)[] } = {}
  const asked: string[] = []
  const volumes: GainNode[] = []
  let answers: ((text: string) => void)[] = []
  const ask = (message: string, ...both: ((text: string) => void)[]): void => {
    asked.push(message)
    answers = both
  }
  Object.assign(window, {
    GainNode: class extends GainNode {
      constructor(...given: ConstructorParameters<typeof GainNode>) {
        super(...given)
        volumes.push(this)
      }
    },
    pimsyDevice: {
      online: true,
      hear(event: string, hear: () => void) {
        ears[event] = [...(ears[event] ?? []), hear]
        if (event === 'ready') hear()
      },
    },
    pimsyAdvertising: { initiate: ask, load: ask, show: ask },
    phone: {
      asked,
      volumes,
      tell(event: string) {
        for (const hear of ears[event] ?? []) hear()
      },
      answer: (success: boolean, text: string) => answers[success ? 0 : 1]!(text),
    },
  })
}

const running = (page: Page) => page.waitForSelector('#canvas:not([hidden])')
/** The master volume, and what covers the game. */
const state = (page: Page) =>
  page.evaluate(() => ({
    volume: Math.round(phone.volumes[0]!.gain.value * 10_000) / 10_000,
    covers: ['preloader_pimsy', 'blackpatch', 'portraitHint'].filter(id => !document.getElementById(id)!.hidden),
  }))
const MUTED = 0.0001

/** Taps a place of the 800 × 480 design where the stage fills the window. */
async function tap(page: Page, x: number, y: number): Promise<void> {
  const { width, height } = page.viewportSize()!
  await page.mouse.click((x * width) / 800, (y * height) / 480)
  await page.waitForTimeout(700)
}

test.each([
  ['desktop', 1000, 480, 1, [800, 480], [100, 0, 800, 480]],
  ['desktop', 800, 600, 2, [1600, 960], [0, 60, 800, 480]],
  ['phone', 1280, 720, 1, [1280, 720], [0, 0, 1280, 720]],
  ['phone', 801, 361, 2, [1602, 722], [0, 0, 801, 361]],
])('a %s with a window of %i × %i at %i', async (kind, width, height, deviceScaleFactor, pixels, place) => {
  const userAgent = kind === 'phone' ? PHONE : undefined
  const page = await open({ viewport: { width, height }, deviceScaleFactor, ...(userAgent && { userAgent }) })
  await running(page)
  await page.waitForTimeout(200)
  const [size, box, corners] = await page.evaluate(() => {
    const canvas = document.querySelector('canvas')!
    const { x, y, width, height } = canvas.getBoundingClientRect()
    const context = canvas.getContext('2d')!
    const drawn = (x: number, y: number) => context.getImageData(x, y, 1, 1).data[3]! > 0
    const ends = [drawn(canvas.width - 1, canvas.height / 2), drawn(canvas.width / 2, canvas.height - 1)]
    return [[canvas.width, canvas.height], [x, y, width, height], ends] as const
  })
  expect(size).toEqual(pixels)
  expect(box).toEqual(place)
  expect(corners).toEqual([true, true])
  expect(page.errors).toEqual([])
  await page.context().close()
})

const UPRIGHT = { width: 400, height: 800 }
const LYING = { width: 800, height: 400 }
/** Opens the game on a phone whose advertising is ready, and gives a way to wait for a state. */
async function openOnPhone(viewport = LYING) {
  const page = await open({ viewport, userAgent: PHONE, hasTouch: true }, '', device)
  await page.waitForFunction(() => phone.asked.length)
  return {
    page,
    tell: (event: string) => page.evaluate(event => phone.tell(event), event),
    answer: (success: boolean, text: string) =>
      page.evaluate(([success, text]) => phone.answer(success, text), [success, text] as const),
    becomes: (volume: number, ...covers: string[]) => expect.poll(() => state(page)).toEqual({ volume, covers }),
  }
}

test('a phone loads the game when its advertising has answered, and gets quiet in the background and upright', async () => {
  const { page, tell, answer, becomes } = await openOnPhone()
  await answer(false, 'busy thread')
  await page.waitForTimeout(300)
  expect(await page.textContent('#progress_count')).toBe('Loading...')
  await answer(true, 'sdk initialized')
  await running(page)
  expect(await page.textContent('#progress_count')).toBe('100%')
  expect(await page.evaluate(() => phone.volumes[1]!.gain.value)).toBeCloseTo(0.2)

  const runs = (state: AudioContextState) =>
    expect.poll(() => page.evaluate(() => phone.volumes[0]!.context.state)).toBe(state)
  await tell('pause')
  await becomes(MUTED)
  await page.mouse.click(400, 5)
  await runs('suspended')
  await tell('resume')
  await becomes(1)
  await runs('running')
  // As a telephone call does.
  await page.evaluate(() => (phone.volumes[0]!.context as AudioContext).suspend())
  await page.mouse.click(400, 5)
  await runs('running')
  await page.setViewportSize(UPRIGHT)
  await becomes(MUTED, 'portraitHint')
  await page.setViewportSize(LYING)
  await becomes(1)
  expect(page.errors).toEqual([])
})

test('a game that is opened upright is quiet until the phone is turned', async () => {
  const { page, answer, becomes } = await openOnPhone(UPRIGHT)
  await answer(true, 'sdk initialized')
  await page.waitForSelector('#canvas:not([hidden])', { state: 'attached' })
  await page.waitForTimeout(200)
  expect(await state(page)).toEqual({ volume: MUTED, covers: ['portraitHint'] })
  await page.setViewportSize(LYING)
  await becomes(1)
})

test('a paused scene waits for a tap, also after the phone was turned', async () => {
  const { page, tell, answer, becomes } = await openOnPhone()
  await answer(false, 'Init SDK Errror')
  await running(page)
  // Play, then start.
  await tap(page, 264, 340)
  await tap(page, 748, 441)
  await page.mouse.down()
  await tell('pause')
  await tell('resume')
  await page.waitForTimeout(600)
  await page.mouse.up()
  await becomes(MUTED, 'blackpatch')
  await page.setViewportSize(UPRIGHT)
  await becomes(MUTED, 'portraitHint')
  await page.setViewportSize(LYING)
  await becomes(MUTED, 'blackpatch')
  await page.touchscreen.tap(100, 390)
  await becomes(1)
  expect(page.errors).toEqual([])
})

test('a square window shows the game, one that is higher the hint', async () => {
  const page = await open({ viewport: { width: 500, height: 500 } })
  await running(page)
  const shown = async () => [await page.isVisible('canvas'), await page.isVisible('#portraitHint')]
  expect(await shown()).toEqual([true, false])
  await page.setViewportSize({ width: 500, height: 501 })
  await expect.poll(shown).toEqual([false, true])
})

declare const played: AudioBufferSourceOptions[]
test('a loop has no gap, even where the browser leaves in what packing has put around it', async () => {
  const page = await open({}, '', () => {
    const played: unknown[] = []
    Object.assign(window, {
      played,
      AudioBufferSourceNode: class extends AudioBufferSourceNode {
        constructor(...given: ConstructorParameters<typeof AudioBufferSourceNode>) {
          super(...given)
          played.push(given[1])
        }
      },
    })
    const { decodeAudioData } = OfflineAudioContext.prototype
    OfflineAudioContext.prototype.decodeAudioData = function (file) {
      new Uint8Array(file).fill(0, 141, 165)
      return decodeAudioData.call(this, file)
    }
  })
  await running(page)
  const difference = await page.evaluate(() => {
    const { buffer, loopStart, loopEnd } = played[0]!
    const samples = buffer!.getChannelData(0)
    const around = (moment: number) => {
      const middle = Math.round(moment * buffer!.sampleRate)
      return samples.slice(middle - 500, middle + 500)
    }
    const end = around(loopEnd!)
    const power = (values: Float32Array) => values.reduce((sum, value) => sum + value * value, 0)
    return power(around(loopStart!).map((value, i) => value - end[i]!)) / power(end)
  })
  expect(difference).toBeLessThan(0.02)
})
