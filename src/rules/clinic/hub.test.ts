import { beforeEach, expect, test } from 'vitest'
import { doctor, game } from '../../game'
import { card, enter, heard, looped, screen, shown, tap, tapAt, ticks, until } from '../fixture/player'
import { showLevelup } from '../levelup'
import { resetGame } from '../resets'

beforeEach(() => {
  ticks()
  resetGame()
  heard.length = 0
})
const look = () => doctor().label
const icons = () => ['bunny', 'caty', 'bruno', 'charlie'].map(pet => screen().selectionMc[pet])
const frames = () => icons().map(({ frame }) => frame)

test('from the card after the tools the way leads to the telephone, to the choice of a pet, and into its visit', () => {
  enter(2)
  showLevelup()
  ticks(30)
  const { BtnNext } = card()!.mc
  tap(BtnNext)
  tap(BtnNext)
  until(() => shown() === 'LevelInstruction')
  tap(screen().BtnStart)
  until(() => shown() === 'Level3')

  const { phone, Dphone, pimsy, bubbleH, hand, trolly, window, selectionMc } = screen()
  expect(until(() => look() === 'diagAnim')).toBe(39)
  tap(phone)
  until(() => bubbleH.label === 'canAct')
  expect([phone.frame, bubbleH.hint.label, hand.frame]).toEqual([0, 'wantPhone', 2])
  tapAt(549, 170) // on the trolley, behind the bubble
  tap(pimsy.hit)
  expect([trolly.playing, look()]).toEqual([false, 'normal'])
  tap(phone)
  tapAt(400, 470)
  tap(window)
  expect([phone.frame, Dphone.x, window.frame]).toEqual([1, expect.closeTo(75.4), 0])
  tap(pimsy.hit)
  expect([look(), Dphone.x, bubbleH.frame]).toEqual(['phoneAnim', -300, 0])
  until(() => look() === 'petSelectionDiag')
  tap(window)
  expect([phone.frame, window.frame]).toEqual([0, 0])

  until(() => selectionMc.frame > 0)
  tap(selectionMc.bunny)
  until(() => selectionMc.label === 'canAct')
  tap(window) // behind the icons
  expect([window.frame, hand.frame, frames()]).toEqual([0, 0, [0, 0, 0, 0]])
  tap(selectionMc.bunny)
  for (const icon of icons()) tap(icon)
  expect([game.randAct, game.isBunny, game.isCaty]).toEqual(['bunny', true, false])
  until(() => selectionMc.popMc.visible && selectionMc.frame === 36)
  expect([selectionMc.popMc.label, looped().includes('headphoneSound')]).toEqual(['bunny', true])
  until(() => shown() === 'Level3Bunny')
  expect(looped()).toEqual(['ingameSound3'])
  expect(
    heard.filter(sound => ['swishSound', 'smokeSound', 'letsGiveSound', 'choosePetSound'].includes(sound)),
  ).toEqual(['letsGiveSound', 'choosePetSound', 'swishSound', 'smokeSound'])
})

test('who has been treated is marked and left out; the others rock for attention', () => {
  Object.assign(game, { isBunny: true, isBruno: true })
  enter(3)
  until(() => look() === 'petSelectionDiag')
  const { selectionMc, window } = screen()
  tap(window)
  expect(window.frame).toBe(1)
  until(() => selectionMc.label === 'canAct')
  expect(frames()).toEqual([1, 0, 1, 0])
  for (const icon of [selectionMc.bunny, selectionMc.bruno]) tap(icon)
  const rocked = new Set<string>()
  for (let i = 0; i < 12; i++) {
    expect(until(() => icons().some(({ frame, pet }) => frame === 2 && pet.frame === 1))).toBeGreaterThan(30)
    rocked.add(frames().join())
    ticks(10)
  }
  expect([...rocked].sort()).toEqual(['1,0,1,2', '1,2,1,0'])
  tap(selectionMc.caty)
  expect(until(() => shown() === 'Level3Caty')).toBe(117)
})
