import { beforeEach, describe, expect, test } from 'vitest'
import type { Clip } from '../display/clip'
import { sounds } from '../display/sound'
import { game } from '../game'
import { setVolume } from '../game-sounds'
import { card, enter, heard, looped, screen, shown, tap, tapAt, ticks, until } from './fixture/player'
import { showLevelup } from './levelup'
import { createWelcome } from './navigation'

/** Longer than any button needs. */
const SOON = 6

beforeEach(() => {
  ticks()
  createWelcome()
  ticks()
})

describe('menus', () => {
  test('lead from one to another, and into the game', () => {
    const { BtnSetting, BtnInstruction } = screen()
    tap(BtnSetting)
    ticks(10)
    tap(BtnInstruction)
    ticks(SOON)
    expect(shown()).toBe('InstructionScreen')
    tap(screen().BtnBack)
    ticks(SOON)
    tap(screen().BtnPlay)
    ticks(SOON)
    expect([shown(), looped()]).toEqual(['LevelInstruction', ['ingameSound1']])
    tap(screen().BtnStart)
    ticks(SOON)
    expect([shown(), looped()]).toEqual(['Level1', ['ingameSound1']])
  })

  test('the first button that leads elsewhere is the only one', () => {
    tap(screen().BtnSetting)
    ticks(10)
    const { BtnPlay, BtnCredit, BtnSound } = screen()
    tap(BtnPlay)
    ticks(2)
    for (const late of [BtnCredit, BtnPlay, BtnSound]) tap(late)
    ticks(20)
    expect([shown(), game.isSound]).toEqual(['LevelInstruction', true])
  })

  test('who taps on where a button was stays where it has led', () => {
    const tapOn = (button: Clip) => {
      const [, , , , x, y] = button.toCanvas()
      for (let taps = 0; taps < 5; taps++) {
        tapAt(x, y)
        ticks(3)
      }
      ticks(10)
    }
    tap(screen().BtnSetting)
    ticks(10)
    tap(screen().BtnCredit)
    ticks(SOON)
    tapOn(screen().BtnBack)
    expect([shown(), screen().BtnSound.visible]).toEqual(['Welcome', false])

    enter(2)
    showLevelup()
    ticks(30)
    tapOn(card()!.mc.BtnHome)
    expect(shown()).toBe('Welcome')
    tap(screen().BtnPlay)
    ticks(SOON)
    expect(shown()).toBe('LevelInstruction')
  })

  test('sound that is switched off stays off', () => {
    tap(screen().BtnSetting)
    ticks(10)
    tap(screen().BtnSound)
    ticks(SOON)
    enter(1)
    expect(sounds.volume).toBeLessThan(0.001)
    createWelcome()
    const { s1, s2 } = screen().BtnSound
    expect([s1.visible, s2.visible]).toEqual([false, true])
    game.isSound = true
  })

  test('music that starts while the device is upright is not heard before it is turned', () => {
    tap(screen().BtnPlay)
    game.lockGame = 1
    setVolume('portrait')
    ticks(SOON)
    expect([shown(), sounds.volume < 0.001]).toEqual(['LevelInstruction', true])
    game.lockGame = null
    setVolume('landscape')
    expect(sounds.volume).toBe(1)
  })

  test('settings that are opened again while they close stay open', () => {
    const { BtnSetting, BtnCredit, BtnSound } = screen()
    const opened = () => [BtnCredit.visible, Math.round(BtnCredit.y), BtnSound.visible, Math.round(BtnSound.y)]
    for (let i = 0; i < 3; i++) {
      tap(BtnSetting)
      ticks(4)
    }
    ticks(20)
    expect(opened()).toEqual([true, 365, true, 215])
    tapAt(400, 470)
    ticks(20)
    expect(opened()).toEqual([false, 441, false, 441])
  })
})

describe('the level-up card', () => {
  const finish = (level: number, randAct: typeof game.randAct = '') => {
    enter(level, randAct)
    showLevelup()
    ticks(30)
    return card()!.mc
  }

  test('Next opens at the first tap on its lock, and leads on at the second', () => {
    const { lockMC } = finish(2)
    tapAt(549, 302) // where the lock hangs over the button's rim
    ticks(SOON)
    expect([shown(), lockMC.label, card()]).toEqual(['Level2', 'unlock', expect.anything()])
    tap(lockMC)
    ticks(SOON)
    expect([shown(), screen().frame, looped(), card()]).toEqual(['LevelInstruction', 1, ['ingameSound3'], undefined])
  })

  test('Home and then Next leads home', () => {
    const { BtnHome, BtnNext, lockMC } = finish(2)
    tap(BtnHome)
    ticks()
    for (let i = 0; i < 3; i++) tap(BtnNext)
    ticks(20)
    expect([shown(), lockMC.label, game.currentLevel, looped()]).toEqual(['Welcome', 'lock', 1, ['welcomeSound']])
  })

  test('a patient is followed by the others, and can be treated again', () => {
    game.isBunny = true
    tap(finish(3, 'bunny').BtnReplay)
    ticks(SOON)
    expect([shown(), looped()]).toEqual(['Level3Bunny', ['ingameSound3']])
    const { BtnNext } = finish(3, 'bunny')
    tap(BtnNext)
    tap(BtnNext)
    ticks(SOON)
    expect([shown(), game.randAct, game.isBunny]).toEqual(['Level3', '', true])
    until(() => game.currentBaby!.label === 'petSelectionDiag')
  })

  test('when all are well everybody dances, and then a new game begins', () => {
    Object.assign(game, { isBunny: true, isCaty: true, isBruno: true, isCharlie: true })
    const { BtnNext } = finish(3, 'charlie')
    game.bandaidFrame = 7
    tap(BtnNext)
    tap(BtnNext)
    ticks(SOON)
    const { BtnPlayAgain, charlie } = screen()
    expect([shown(), looped(), BtnPlayAgain.x]).toEqual(['YouWinScreen', ['winSound'], 1000])
    expect(charlie.tummy.bandaid.frame).toBe(0)
    until(() => BtnPlayAgain.pressable)
    for (let tap = 0; tap < 3; tap++) {
      tapAt(752, 435)
      ticks(3)
    }
    expect([shown(), looped(), game.isCaty, game.randAct]).toEqual(['Welcome', ['welcomeSound'], false, ''])
    const { BtnSetting, BtnSound } = screen()
    expect(BtnSound.visible, 'a second tap opens the settings').toBe(false)
    ticks(12)
    tap(BtnSetting)
    expect(BtnSound.visible).toBe(true)
  })

  test('after the tools both levels are played again', () => {
    tap(finish(2).BtnReplay)
    ticks(SOON)
    expect([shown(), game.currentLevel, heard.at(-1)]).toEqual(['Level1', 1, 'ingameSound1'])
  })
})
