import { expect, test } from 'vitest'
import { doctor, game } from '../../game'
import { touch } from '../fixture/finger'
import { card, enter, heard, looped, screen, shown, stage, tap, ticks, until } from '../fixture/player'
import { awaited } from './story'

/** What of the visit is heard, in its order. What plays again at once counts once. */
const sounds = [
  'disappearSound catJumpSound hifiSound whatHappendSound shockSound infectionSound swishSound iconsAppearSound',
  'germsAttackSound germsKillSound waterMachineSound wipeSound scissorSound musicDontSound iconsAppearSound',
  'swishSound tapSound eatSound catJumpSound disappearSound laughSound levelupSound',
]
  .join(' ')
  .split(' ')

test('Bunny is treated from the basket to the card, and then the three others are offered', () => {
  ticks()
  game.isBunny = true
  enter(3, 'bunny')
  heard.length = 0
  const poses: string[] = []
  while (!card()) {
    const pose = screen().frame === 0 ? String(doctor().label) : `close-up ${screen().frame}`
    if (pose !== poses.at(-1)) poses.push(pose)
    for (const part of awaited().slice(0, 1)) touch(stage, part, 1)
    ticks()
  }
  expect(poses.join(' ')).toBe(
    'normal lookAsh normal lookBasket bunnyHiAnim whatDiag lookDown normal torchAnim shockAnim bunnyDiag normal ' +
      'close-up 1 musicDiag normal close-up 2 normal bunnyEatAnim normal bunnyTAnim bunnyPamperAnim normal ' +
      'lookBasket lookAsh endLaugh',
  )
  const told = heard.filter(sound => sounds.includes(sound))
  expect(told.filter((sound, i) => sound !== told[i - 1])).toEqual(sounds)
  expect(looped()).toEqual([])

  ticks(30)
  const { BtnNext } = card()!.mc
  tap(BtnNext)
  tap(BtnNext)
  until(() => shown() === 'Level3')
  const { selectionMc } = screen()
  until(() => selectionMc.label === 'canAct')
  expect(['bunny', 'caty', 'bruno', 'charlie'].map(pet => selectionMc[pet].frame)).toEqual([1, 0, 0, 0])
})

test('germs burst as fast as a finger taps them', () => {
  enter(3, 'bunny')
  const wanted = () => awaited().map(({ name }) => name)
  until(() => {
    if (wanted().includes('hitGerms1')) return true
    for (const part of awaited().slice(0, 1)) touch(stage, part, 1)
    return false
  })
  for (const germ of ['hitGerms2', 'hitGerms1', 'hitGerms3']) tap(screen()[germ])
  expect(until(() => wanted().includes('hitBud'))).toBe(10)
})
