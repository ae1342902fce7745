import { expect, test } from 'vitest'
import { enter } from './door'
import { doctor } from './game'
import { awaited } from './rules/clinic/story'
import { card, shown, stage, ticks, until } from './rules/fixture/player'

test('the door leads into the midst of a visit, and time runs on as fast as wanted', () => {
  ticks()
  enter(stage, '#Level3Bunny@wantTorch*4')
  expect([shown(), doctor().label, awaited()]).toEqual(['Level3Bunny', 'normal', []])
  const opening = until(() => awaited()[0]?.name === 'torch')
  enter(stage, '#Level3Bunny@hitSink*0.5')
  expect(awaited().map(({ name }) => name)).toEqual(['hitSink'])
  enter(stage, '#Level3Bunny@torch')
  enter(stage, '#Level3Bunny@wantTorch')
  expect(until(() => awaited()[0]?.name === 'torch')).toBeGreaterThan(3 * opening)
  enter(stage, '#Level3Bunny@end')
  expect(card()).toBeTruthy()
  expect(() => enter(stage, '#Level3Bunny@wantMoon')).toThrow('never waits for wantMoon')
})
