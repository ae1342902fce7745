import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Clip } from '../../display/clip'
import { doctor, game } from '../../game'
import { playSound } from '../../game-sounds'
import { enter, heard, looped, loops, screen, shown, stage, tap, tapAt, ticks, until } from '../fixture/player'
import { play, setRules } from '../play'
import { shakeMc, stopShake } from '../shake'
import { room } from './room'
import { rub } from './rub'
import { awaited, loop, press, type Story, ticks as time, told, wish } from './story'
import { give, treatsCome, zoomIn } from './visit'

beforeEach(() => {
  ticks()
  enter(3, 'bunny')
})
afterEach(() => vi.unstubAllEnvs())

/** Tells another story in the rabbit's scene. */
function tell(story: (scene: any) => Story): void {
  play.showCntr = 0
  const rules = told(story)
  setRules([rules, room])
  rules.firstAction!()
}
const at = (part: Clip): [x: number, y: number] => part.toCanvas().slice(4) as [number, number]
/** Whether the window answers a tap. */
function answers(): boolean {
  const { window } = screen()
  const { frame } = window
  tap(window)
  return window.frame !== frame
}

test('the owner walks in for 14 ticks, and the door swishes once', () => {
  const { dozezi } = screen()
  heard.length = 0
  until(() => dozezi.visible)
  expect(until(() => doctor().label === 'lookAsh')).toBe(14)
  expect(heard.filter(id => id === 'disappearSound')).toHaveLength(1)
})

test('the room answers empty hands, but not while the patient is busy with what it got, nor before a close-up has opened', () => {
  tell(function* ({ optMc1, hitChair, pimsy }) {
    yield* treatsCome()
    yield* give(optMc1, hitChair, pimsy.hit)
    yield* time(5)
    yield* press(hitChair)
    zoomIn(2)
    yield* time(5)
  })
  const { optMc1, hitChair } = screen()
  expect(answers()).toBe(true)
  until(() => awaited().includes(optMc1))
  tap(optMc1)
  expect(answers()).toBe(false)
  tap(hitChair)
  expect(answers()).toBe(false)
  ticks(5)
  expect(answers()).toBe(true)
  tap(hitChair)
  expect(answers()).toBe(false)
})

test('whatever wants a tap rocks, or the hand points at it; the hand lets the tap through, the bubble does not', () => {
  tell(function* ({ pimsy, torch, optMc1 }) {
    yield* wish('clickMe', pimsy)
    torch.visible = true
    torch.stopAt(1)
    yield* wish('wantTorch', torch)
    shakeMc(optMc1)
    yield* press(optMc1)
  })
  const { hand, bubbleH, pimsy, torch, optMc1, curtain } = screen()
  until(() => awaited().includes(pimsy))
  tapAt(440, 200) // on the bubble, where it covers her
  expect(awaited()).toEqual([pimsy])
  tapAt(400, 200)
  until(() => awaited().includes(torch))
  const [x, y] = hand.hand1.toCanvas().slice(4)
  expect(Math.hypot(x - at(torch)[0], y - at(torch)[1])).toBeLessThan(70)
  expect(bubbleH.label).toBe('canAct')
  tapAt(440, 160)
  expect(curtain.frame).toBe(0)
  tap(torch)
  expect([awaited(), hand.frame, bubbleH.frame]).toEqual([[optMc1], 0, 0])
})

test.each([30, 60, 120, 240])('rubbing takes as long on a device that reports %i moves a second', rate => {
  let off = 0
  const wiped = heard.length
  tell(function* ({ hitTable, Dnapkin, curtain }) {
    yield* press(hitTable)
    yield* rub(Dnapkin, [[hitTable, curtain]], {
      every: 3,
      off: () => off++,
      gone: () => off === 20,
      sound: 'wipeSound',
    })
  })
  const [x, y] = at(screen().hitTable)
  stage.press(x, y)
  let moves = 0
  stage.move(x, y)
  expect(off).toBe(1)
  for (let tick = 1; off < 20; tick++) {
    for (; moves < (tick * rate) / 24; moves++) stage.move(x + (moves % 2), y)
    if (tick < 23) expect(off).toBeLessThan(20)
    ticks()
    expect(tick).toBeLessThan(25)
  }
  // Each lasts for half a second.
  expect(heard.slice(wiped).filter(id => id === 'wipeSound')).toHaveLength(2)
})

test('a story that fails leads back to the clinic and tells why; tests hear of it at once', () => {
  const fault = new Error('she dropped it')
  function* failing(): Story {
    loop('tapSound')
    game.eatSND = playSound('eatSound', true)
    yield* time(2)
    throw fault
  }
  tell(failing)
  expect(() => ticks(2)).toThrow(fault)

  loops.clear()
  enter(3, 'bunny')
  game.isBunny = true
  vi.stubEnv('MODE', 'production')
  const told = vi.spyOn(console, 'error').mockImplementation(() => {})
  tell(failing)
  ticks(2)
  expect([shown(), looped(), told.mock.calls]).toEqual(['Level3', [], [[fault]]])
  told.mockRestore()
  game.isBunny = false
})

test('a tap on the drip while an icon rocks leaves no rattle behind', () => {
  const { optMc1, saline } = screen()
  shakeMc(optMc1)
  tap(saline)
  ticks(3)
  stopShake()
  expect(looped()).toEqual([])
})

test('a finger that lands just beside a small thing meets it, and the nearer one of two', () => {
  const pressed: (string | null)[] = []
  tell(function* ({ hitGerms2, hitGerms3 }) {
    for (;;) pressed.push((yield* press<Clip>(hitGerms2, hitGerms3)).name)
  })
  const { hitGerms2, hitGerms3 } = screen()
  const [x, y] = at(hitGerms2)
  hitGerms3.x = hitGerms2.x + 100
  hitGerms3.y = hitGerms2.y
  for (const [right, down] of [
    [0, 54],
    [0, 62],
    [49, 0],
    [51, 0],
  ] as const)
    tapAt(x + right, y + down)
  expect(pressed).toEqual(['hitGerms2', 'hitGerms2', 'hitGerms3'])
})
