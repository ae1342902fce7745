import { beforeEach, describe, expect, test } from 'vitest'
import { doctor, game, rules } from '../../game'
import { attachDragObject, getHitPoint1, removeDragObject } from '../carry'
import { enter, heard, looped, screen, stage, tap, tapAt, ticks, until } from '../fixture/player'
import { beHappy } from '../happy'
import { play, type Rules, setRules, timed } from '../play'
import { shakeMc } from '../shake'
import { asked, onto, pointed } from './guards'
import { openBubble, resetHint, showHint } from './hints'
import { room } from './room'

const open = () => screen().bubbleH.label === 'canAct'

beforeEach(() => {
  ticks()
  enter(3, 'bunny')
})

test.each([
  ['bunny', ['bunny', 'basket', 'torch'], 'comeAnim'],
  ['caty', ['caty', 'basket', 'runCat'], 'comeAnim'],
  ['bruno', ['bruno', 'basket'], 'comeAnim'],
  ['charlie', ['charlie', 'charlie1'], 'comeAnim1'],
] as const)('%s is not there until the owner comes', (pet, hidden, walk) => {
  enter(3, pet)
  const { dozezi } = screen()
  expect([dozezi, ...hidden.map(name => screen()[name])].map(({ visible }) => visible)).not.toContain(true)
  expect(until(() => dozezi.visible)).toBe(14)
  expect([dozezi.label, heard.at(-1), game.charlieStatus]).toEqual([
    walk,
    'disappearSound',
    pet === 'charlie' ? 'waterAnim' : 'normal',
  ])
})

test.each([
  ['caty', 'laugh', 'catyPutDown'],
  ['bruno', 'laugh', 'brunoPutDown'],
  ['charlie', 'laugh1', 'dropSweater'],
] as const)('%s wants something when the laughter is over', (pet, laugh, step) => {
  enter(3, pet)
  const { bruno, charlie, optMc1 } = screen()
  Object.assign(game, { bandaidFrame: 4, bandaidFrameF: 1, bandaidFrameB1: 2, bandaidFrameB2: 3 })
  beHappy(laugh)
  expect([until(() => play.nextActionH === step), doctor().label, looped()]).toEqual([80, 'normal', []])
  if (pet === 'bruno') {
    const { face, body } = bruno.inBruno88
    expect([face.aid.frame, body.aid1.frame, body.aid2.frame]).toEqual([1, 2, 3])
  }
  if (pet === 'charlie') expect([charlie.inCharlie.tummy.bandaid.frame, optMc1.mc.label]).toEqual([4, 'sweater'])
})

describe('the thought bubble', () => {
  test('opens after a moment, and what it shows can be pressed', () => {
    const { hitTable, bubbleH } = screen()
    showHint('clickBunny')
    expect([hitTable.pressable, until(() => bubbleH.frame === 1)]).toEqual([false, 11])
    until(open)
    expect([bubbleH.hint.label, hitTable.pressable]).toEqual(['clickBunny', true])
    resetHint()
    showHint('clickBunny')
    expect(until(() => bubbleH.frame === 1)).toBe(10)
  })

  test('rocks the food only when it is ready, and one thing at a time', () => {
    const { optMc1, optMc2 } = screen()
    play.nextActionH = 'giveFood'
    optMc1.mc.stopAt('bunnyF')
    openBubble('bunnyF')
    ticks(8)
    expect([optMc1.pressable, optMc1.rotation]).toEqual([true, 0])
    optMc1.mc.stopAt('bunnyF1')
    openBubble('bunnyF1')
    until(() => optMc1.rotation === 10)
    shakeMc(optMc2, 20)
    ticks()
    expect([optMc1.rotation, optMc2.rotation, looped()]).toEqual([0, 5, ['shakeSound']])
    ticks(19)
    expect([optMc2.rotation, looped()]).toEqual([0, []])
  })
})

test('a doctor who waits grows tense and cries; she is heard only as long', () => {
  showHint('clickBunny')
  const moods = Array.from({ length: 5 }, () => {
    const before = doctor().label
    return [until(() => doctor().label !== before), doctor().label]
  })
  expect(moods).toEqual([
    [101, 'watch'],
    [100, 'tense'],
    [100, 'sobbing'],
    [100, 'tense'],
    [100, 'sobbing'],
  ])
  expect(game.sobbingSND).not.toBeNull()
  screen().stopAt(1)
  ticks()
  expect(game.sobbingSND).toBeNull()
})

test('the room answers empty hands only, and each thing after it has come to rest', () => {
  const { window, curtain, Dobject } = screen()
  tap(window)
  tap(curtain)
  ticks(5)
  tap(curtain)
  expect([window.frame, curtain.frame]).toEqual([1, 6])
  attachDragObject(Dobject, { x: 0, y: 0, name: null })
  tap(window)
  expect(window.frame).toBe(1)
  removeDragObject()
  tap(window)
  expect(window.frame).toBe(0)
})

test('a new scene starts with empty hands and in silence', () => {
  const { optMc1, Dobject } = screen()
  shakeMc(optMc1)
  attachDragObject(Dobject, { x: 0, y: 0, name: null })
  enter(3)
  expect([play.dragObject, looped()]).toEqual([null, []])
  tap(screen().window)
  expect(screen().window.frame).toBe(1)
})

describe('rules', () => {
  const state = { flag: false }
  let log: string[]
  const note = (what: string) => () => void log.push(what)
  const table: Rules = {
    press: { hitTable: { clickBunny: asked(touch => attachDragObject(screen().Dobject, touch)) } },
    drop: { Dobject: { clickBunny: pointed(25, onto(['hitChair', 'hit'], removeDragObject)) } },
    rub: { Dobject: { clickBunny: onto('hitTable', note('rub')) } },
    move: note('move'),
    release: note('release'),
    always: [note('always')],
    timed: [timed(state, 'flag', 'cnt1', { 2: note('two'), 4: note('four') })],
  }
  beforeEach(() => {
    log = []
    setRules([table, room])
  })

  test('take, carry and put down', () => {
    const { hitTable, hitChair, hand, Dobject } = screen()
    stage.scale(2, 2)
    showHint('clickBunny')
    tap(hitTable)
    expect(play.dragObject).toBeNull()
    until(open)
    tap(hitTable)
    expect([play.dragObject, Dobject.x, Dobject.y]).toEqual([Dobject, 700, 360])
    log = []
    stage.move(1420, 700)
    stage.move(0, 0)
    expect([log, Dobject.x]).toEqual([['move', 'rub', 'move'], 0])
    tap(hitChair)
    hand.stopAt(25)
    tapAt(0, 0)
    expect(play.dragObject).toBe(Dobject)
    tap(hitChair)
    expect([play.dragObject, Dobject.x]).toEqual([null, -300])
    expect(getHitPoint1(hitTable, { x: 1640, y: 720, name: null })).toBe(true)
    stage.scale(1, 1)
  })

  test('of one patient take the place of those for all', () => {
    const { trolly } = screen()
    setRules([{ press: { trolly: note('all') } }, { press: { trolly: { clickBunny: note('one') } } }])
    tap(trolly)
    play.nextActionH = 'clickBunny'
    tap(trolly)
    expect(log).toEqual(['all', 'one'])
  })

  test('count ticks, but not while the game is paused', () => {
    state.flag = true
    ticks(2)
    rules.callPause()
    ticks(3)
    rules.callUnpause()
    ticks(5)
    expect(log.filter(what => what !== 'always')).toEqual(['two', 'four'])
    expect([log.length, state.flag, game.cnt1]).toEqual([12, false, 0])
  })
})
