/** The whole game, with a picture of each moment in `test/browser/pictures/`: the finger goes wherever something is wanted. */
import { expect, test } from 'vitest'
import type { Clip } from '../../src/display/clip'
import { browser } from './browser'
import type { Inside } from './inside'
import { steered } from './steered'

declare const inside: Inside
const open = browser()

test('a toddler plays from the first screen through all visits to the dance, and anew', {
  timeout: 600_000,
}, async () => {
  const { page, shown, tap, tapAt, wait, poll, keep, snap, shows } = await steered(open)
  const look = () =>
    page.evaluate(() => {
      const scene = inside.game.currentScreen!
      const top = scene.parent!.over!.at(-1) as Clip
      const pose = top !== scene ? 'card' : scene.frame ? `close-up ${scene.frame}` : inside.doctor()?.label
      // The last of the pets that are left comes next.
      const part = inside.wanted().at(-1)
      // In a close-up one picture of each tool is enough, wherever it is used.
      const tool = scene.frame > 0 && inside.play.dragObject?.name
      return {
        scene: scene.kind.name,
        moment: [pose, tool || (part && (part.name ?? 'hit'))].filter(Boolean).join(' '),
        place: part && top.fromCanvas(...inside.placeOn(part)),
      }
    })

  const way: string[] = []
  const moments = new Set<string>()
  for (let turn = 0; ; turn++) {
    const { scene, moment, place } = await look()
    if (scene !== way.at(-1)) {
      way.push(scene)
      turn = 0
    }
    if (scene === 'YouWinScreen') break
    expect(turn, `still in ${scene}, ${moment}`).toBeLessThan(2000)
    if (!moments.has(`${scene} ${moment}`)) {
      moments.add(`${scene} ${moment}`)
      await wait(moment.startsWith('card') ? 30 : place ? 0 : 12)
      await keep(`road ${String(moments.size).padStart(3, '0')} ${scene} ${moment}`)
    }
    if (place) await tapAt(...place)
    await wait(place ? 1 : 6)
  }
  expect(way).toEqual([
    ...['Welcome', 'LevelInstruction', 'Level1', 'Level2', 'LevelInstruction'],
    ...['Level3', 'Level3Charlie', 'Level3', 'Level3Bruno', 'Level3', 'Level3Caty', 'Level3', 'Level3Bunny'],
    'YouWinScreen',
  ])

  await tapAt(751, 435) // the way on is not there yet
  const dance = () => page.evaluate(() => (inside.game.currentScreen as any).pimsy.frame as number)
  for (const moment of [0, 4, 8, 12, 16]) {
    await poll(async () => (await dance()) === moment)
    await snap(`road dance ${moment}`)
  }
  expect(await shown()).toBe('YouWinScreen')
  await wait(40)
  await keep('road play again')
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
  await keep('road a new game')
  await tap('BtnPlay')
  await shows('LevelInstruction')
  await tap('BtnStart')
  await shows('Level1')
  expect(page.errors).toEqual([])
})
