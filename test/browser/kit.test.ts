import type { Page } from 'playwright-core'
import { beforeAll, expect, inject, test } from 'vitest'
import { browser } from './browser'
import type { Kit } from './kit'

declare const kit: Kit
const open = browser()
let page: Page
beforeAll(async () => {
  page = await open({ hasTouch: true }, `${inject('sources')}test/browser/kit.html`)
  await page.waitForFunction('window.kit')
})

test('a mask changes its shape and goes away', async () => {
  const eye = (frame: number) =>
    page.evaluate(at => {
      kit.root.stopAt(at)
      return [kit.colour(40, 40)[3], kit.colour(40, 10)[3]]
    }, frame)
  expect(await eye(0)).toEqual([255, 255])
  expect(await eye(2)).toEqual([255, 0])
  expect(await eye(5)).toEqual([255, 255])
})

test('filters are computed on the pixels', async () => {
  const [soft, rim, ...dark] = await page.evaluate(() =>
    [
      [140, 140],
      [140, 104],
      [140, 40],
      [40, 240],
      [140, 240],
    ].map(([x, y]) => kit.colour(x!, y!)),
  )
  for (const [red] of dark) expect(Math.abs(red! - 128)).toBeLessThan(8)
  expect(soft).toEqual([255, 0, 0, 255])
  expect(rim![3]).toBeGreaterThan(20)
  expect(rim![3]).toBeLessThan(235)
})

test('paint stays inside its area, also when the stage grows, and lets presses through', async () => {
  const seen = await page.evaluate(() => {
    const { root, stage, heard, colour, Sketch } = kit
    const paint = new Sketch([['m', 0, 0], ['l', 20, 0], ['l', 20, 30], ['l', 0, 30], ['z']], 110, 60)
    root.add(paint)
    const seen = (at: number) => [colour(120 * at, 70 * at), colour(120 * at, 75 * at), colour(140 * at, 70 * at)]
    paint.line(100, 70, 180, 70, '#f00', 4)
    const colours = [seen(2)]
    paint.line(120, 75, 120, 75, '#00f', 4) // a tap
    colours.push(seen(2))
    stage.scale(2.5, 2.5)
    colours.push(seen(2.5))
    stage.scale(2, 2)
    heard.length = 0
    stage.press(240, 140)
    root.remove(paint)
    return [colours, seen(2), heard.length] as const
  })
  const [red, blue, nothing] = [
    [255, 0, 0, 255],
    [0, 0, 255, 255],
    [0, 0, 0, 0],
  ]
  expect(seen).toEqual([
    [
      [red, nothing, nothing],
      [red, blue, nothing],
      [red, blue, nothing],
    ],
    [nothing, nothing, nothing],
    0,
  ])
})

test('a brush touches what lies between two points that a fast finger tells, and beside them', async () => {
  const touched = await page.evaluate(() => [
    kit.brushes('under', 100, 40, 400, 40, 20), // straight over it
    kit.brushes('under', 100, 88, 400, 88, 20), // along its lower edge
    kit.brushes('under', 100, 100, 400, 100, 20),
    kit.brushes('under', 240, 40, 240, 40, 20), // a brush that has not moved
  ])
  expect(touched).toEqual([true, true, false, true])
})

test('a hit test looks at what is drawn, and at nothing else', async () => {
  const hits = await page.evaluate(() => {
    kit.root.hit.pressable = false
    return [
      kit.covers('hit', 40, 140),
      kit.covers('hit', 90, 140),
      kit.covers('under', 240, 40),
      kit.covers('under', 203, 3),
    ]
  })
  expect(hits).toEqual([true, false, true, false])
})

test('a press goes to the topmost pressable thing and tells its name, if it has one', async () => {
  const names = await page.evaluate(() => {
    const { root, stage, heard } = kit
    heard.length = 0
    root.under.name = 'under'
    root.under.partsPressable = false
    stage.press(240, 40)
    root.hint.pressable = false
    stage.press(240, 40)
    root.under.visible = false
    stage.press(240, 40)
    stage.press(40, 40)
    root.under.visible = true
    return heard
  })
  expect(names).toEqual(['press null', 'press under', 'press null'])
})

test('a button shows that the pointer is over it, and that it is pressed', async () => {
  const frames: number[] = []
  const frame = async () => frames.push(await page.evaluate(() => kit.root.button.frame))
  await page.mouse.move(170, 20)
  await frame()
  await page.mouse.down()
  await frame()
  await page.mouse.up()
  await frame()
  await page.mouse.move(170, 90)
  await frame()
  expect(frames).toEqual([1, 2, 1, 0])
})

/** Fingers on the canvas: what they do, which, and where. */
const touches = (
  steps: readonly (readonly ['down' | 'move' | 'up' | 'cancel', finger: number, x: number, y: number])[],
) =>
  page.evaluate(steps => {
    kit.heard.length = 0
    for (const [type, pointerId, clientX, clientY] of steps)
      document
        .querySelector('canvas')!
        .dispatchEvent(
          new PointerEvent(`pointer${type}`, { pointerId, clientX, clientY, pointerType: 'touch', bubbles: true }),
        )
    return kit.heard
  }, steps)

test('one finger plays: a new touch takes over from a palm, but not from a finger that moves', async () => {
  const heard = await touches([
    ['down', 1, 5, 20], // the palm
    ['down', 2, 120, 20],
    ['up', 1, 5, 20],
    ['move', 2, 140, 20],
    ['down', 3, 5, 20], // beside a moving finger
    ['move', 3, 9, 20],
    ['cancel', 2, 140, 20],
  ])
  expect(heard).toEqual(['press null', 'release', 'press under', 'move 280 40', 'release'])
})

test('a finger still clicks what it pressed when the palm lands just after it', async () => {
  const heard = await touches([
    ['down', 1, 120, 20],
    ['down', 2, 5, 20],
    ['up', 1, 121, 20],
    ['up', 2, 5, 20],
  ])
  expect(heard).toEqual(['press under', 'release', 'press null', 'click under', 'release', 'click null'])
})

test('what lies over the stage keeps the pointer from it, also one that was pressed before', async () => {
  await page.mouse.move(120, 20)
  await page.mouse.down()
  await page.evaluate(() => {
    kit.heard.length = 0
    const cover = document.body.appendChild(document.createElement('div'))
    cover.style.cssText = 'position: fixed; top: 0; left: 0; width: 100%; height: 100%'
  })
  await page.mouse.move(125, 20)
  await page.mouse.up()
  await page.mouse.move(130, 20)
  expect(await page.evaluate(() => kit.heard)).toEqual(['release'])
})
