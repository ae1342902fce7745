import { beforeEach, expect, test } from 'vitest'
import { rules } from '../../game'
import { touch } from '../fixture/finger'
import { card, enter, looped, stage, ticks } from '../fixture/player'
import { awaited } from './story'

beforeEach(() => {
  stage.scale(2, 2)
  ticks()
})

test.each(['bunny', 'caty', 'bruno', 'charlie'] as const)('%s gets well with a pause at every second tick', patient => {
  enter(3, patient)
  for (let tick = 0; !card(); tick++) {
    expect(tick, `still waits for ${awaited().map(({ name }) => name)}`).toBeLessThan(3000)
    if (tick % 2) {
      rules.callPause()
      ticks(50)
      rules.callUnpause()
    }
    for (const part of awaited()) touch(stage, part, 2)
    ticks()
  }
  expect(looped()).toEqual([])
})

test('no step of a story is told without being waited for', () => {
  const files: { [name: string]: string } = import.meta.glob(['./*.ts', '!./*.test.ts'], {
    query: '?raw',
    import: 'default',
    eager: true,
  })
  const told = Object.values(files).join('\n')
  const steps = [...told.matchAll(/function\* (\w+)/g)].map(([, name]) => name)
  expect(told.match(new RegExp(`^ *(${steps.join('|')})\\((?!.*\\) {$).*`, 'gm'))).toBeNull()
})
