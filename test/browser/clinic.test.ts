/** The clinic between two visits, from the card after the tools to the door of a patient; with pictures in `test/browser/pictures/`. */
import { expect, test } from 'vitest'
import { browser } from './browser'
import type { Inside } from './inside'
import { steered } from './steered'

declare const inside: Inside
const open = browser()
const pets = { caty: 'cat', bruno: 'dog', charlie: 'parrot' } as const

test('a toddler gives the doctor her telephone, and chooses a pet', { timeout: 300_000 }, async () => {
  const { page, tap, tapAt, wait, poll, keep, snap, until, watch, shows, levelUp } = await steered(open)
  const frame = (path: string) =>
    page.evaluate(
      path => path.split('.').reduce((clip, name) => clip[name], inside.game.currentScreen as any).frame as number,
      path,
    )
  await tap('BtnPlay')
  await shows('LevelInstruction')
  await levelUp('Level2')
  await wait(30)
  await tap('mc.BtnNext')
  await wait(5)
  await tap('mc.BtnNext')
  await shows('LevelInstruction')
  await tap('BtnStart')
  await shows('Level3')
  await wait(10)
  for (const thing of ['window', 'saline', 'curtain', 'trolly']) await tap(thing)
  await keep('3 the clinic')
  await watch('diagAnim', 30, '3 she welcomes the player')
  await until('normal')
  await poll(async () => (await frame('hand')) === 2)
  await keep('3 she wants her telephone')
  await watch('tense', 5, '3 she waits')
  await tap('phone')
  await tapAt(250, 300)
  await keep('3 carried')
  await tap('pimsy.hit')
  await watch('phoneAnim', 40, '3 on the telephone')
  await wait(75)
  await keep('3 Dozezi answers')
  await watch('petSelectionDiag', 30, '3 which pet')

  await poll(async () => (await frame('selectionMc')) > 5)
  await keep('3 they come')
  await poll(async () => (await frame('selectionMc')) === 16)
  await keep('3 choice')
  await tap('selectionMc.bunny')
  await tap('selectionMc.charlie')
  expect(await page.evaluate(() => inside.game.randAct)).toBe('bunny')
  for (const at of [19, 24, 27, 31]) {
    await poll(async () => (await frame('selectionMc')) >= at)
    await snap(`3 they whirl away ${at}`)
  }
  await wait(20)
  await keep('3 trouble of the rabbit')
  await shows('Level3Bunny')
  await keep('3 the visit begins')

  for (const pet of ['caty', 'charlie', 'bruno'] as const) {
    await page.evaluate(() => {
      inside.game.randAct = ''
      inside.createStep('Level3')
    })
    await poll(async () => (await frame('selectionMc')) === 16)
    await wait(53)
    await keep(`3 later ${pet}`)
    await tap('selectionMc.bunny')
    await tap(`selectionMc.${pet}`)
    for (const at of pet === 'bruno' ? [29, 32, 36] : []) {
      await poll(async () => (await frame('selectionMc')) >= at)
      await snap(`3 leap ${at}`)
    }
    await poll(async () => (await frame('selectionMc')) === 36)
    await wait(15)
    await keep(`3 trouble of the ${pets[pet]}`)
  }
  expect(page.errors).toEqual([])
})
