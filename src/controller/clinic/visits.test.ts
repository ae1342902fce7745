import { beforeEach, expect, test } from 'vitest'
import { rules } from '../../game'
import { touch } from '../fixture/finger'
import { card, enter, looped, screen, stage, ticks } from '../fixture/player'
import { awaited } from './story'

/** Every patient whose visit is told: the player does whatever the story waits for. */
const patients = ['bunny', 'caty', 'bruno', 'charlie'] as const

beforeEach(() => {
  stage.scale(2, 2)
  ticks()
})

/** A visit that never ends waits for something that doesn't help. */
function goesOn(turns: number): void {
  expect(turns, `still waits for ${awaited().map(({ name }) => name)}`).toBeLessThan(3000)
}
function pause(count: number): void {
  rules.callPause()
  ticks(count)
  rules.callUnpause()
}

test.each(patients)(
  '%s gets well with a pause at every second tick',
  patient => {
    enter(3, patient)
    for (let tick = 0; !card(); tick++) {
      goesOn(tick)
      if (tick % 2) pause(100)
      for (const part of awaited()) touch(stage, part, 2)
      ticks()
    }
    expect(looped()).toEqual([])
  },
  60_000,
)

test.each(patients)(
  '%s gets well with thirty toddlers who touch everything',
  patient => {
    let seed = 7
    const chance = (most: number): number => Math.floor(((seed = (seed * 16807) % 2147483647) / 2147483647) * most)
    for (let toddler = 0; toddler < 30; toddler++) {
      enter(3, patient)
      const parts = screen()
        .partNames.map(name => screen().part(name)!)
        .filter(({ name }) => name)
      for (let touches = 0; !card(); touches++) {
        goesOn(touches)
        const wanted = awaited()
        const part = chance(3) ? parts[chance(parts.length)]! : wanted[chance(wanted.length)]
        if (part) touch(stage, part, wanted.includes(part) ? 2 : 0)
        if (chance(20)) ticks(chance(20))
        else pause(chance(80))
      }
      expect(looped()).toEqual([])
    }
  },
  180_000,
)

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
