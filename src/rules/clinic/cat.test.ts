import { beforeEach, expect, test } from 'vitest'
import { game, rules } from '../../game'
import { card, enter, heard, looped, screen, stage, tap, tapAt, ticks } from '../fixture/player'
import { playUntil, wants } from '../fixture/visit'
import { awaited } from './story'

beforeEach(() => {
  ticks()
  heard.length = 0
  enter(3, 'caty')
})
const names = (): string[] => awaited().map(({ name }) => name ?? 'hit')
test('Caty flees, refuses her milk, has her teeth cleaned, and is well and merry in the end', () => {
  // What is done on her teeth and on her toy has no order of its own.
  const wanted: string[] = []
  playUntil(() => {
    const places = names().join(' ')
    if (places && places !== wanted.at(-1)) wanted.push(places)
    return Boolean(card())
  })
  expect(wanted.filter(places => !/ |hit\d|hitTeeth|hitColor/.test(places))).toEqual([
    ...['hitPet', 'hitTable', 'hitCat', 'hitChair', 'hitMilk', 'hit', 'caty'],
    ...['hitCavity1', 'hitCavity', 'hitBrush', 'hitWater'],
    ...['optMc1', 'optMc2', 'optMc2', 'hit', 'hitChair', 'hitTable', 'dozezi'],
  ])
  const voices = ['cavitySound', 'noSound', 'hiKatySound', 'catAngrySound', 'gargleSound', 'catLaughSound', 'byeSound']
  expect(heard.filter(id => voices.includes(id))).toEqual(voices)
  expect([looped(), game.cnt1]).toEqual([[], 0])
})

test('paint flows while the finger is down, counts in its own colour, and however fast it is', () => {
  playUntil(() => wants('hitColor1'))
  const { hitColor1, hitColor2, hit12, RatMc } = screen()
  const draw = (...way: (readonly [x: number, y: number])[]) => {
    for (const [i, [x, y]] of way.entries()) {
      if (i) stage.move(x, y)
      else stage.press(x, y)
    }
    stage.release(...way.at(-1)!)
  }
  tap(hitColor2)
  expect(names()).toEqual(['hit12'])
  // Without a finger on it the brush only hovers.
  stage.move(313, 100)
  stage.move(313, 400)
  expect(names()).toEqual(['hit12'])
  tap(hitColor1)
  draw([200, 234], [600, 234])
  expect(names()).toHaveLength(4) // red is everywhere, now the other pots are wanted
  tapAt(274, 474) // the lower rim of the yellow one
  draw([313, 100], [313, 110])
  draw([313, 390], [313, 400]) // no stroke leads from the end of one to the beginning of the next
  expect(names()).toEqual(['hit12'])
  stage.press(313, 100)
  rules.callPause()
  stage.move(313, 110)
  rules.callUnpause()
  stage.move(313, 400)
  expect(names()).toEqual(['hit12'])
  tap(hit12) // who only taps gets on as well
  expect([names().length, RatMc.rat.frame]).toEqual([3, 0])
})
