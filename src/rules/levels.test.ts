import { beforeEach, describe, expect, test, vi } from 'vitest'
import { doctor, game } from '../game'
import type { Open } from '../library/fixture'
import { card, enter, heard, looped, screen, shown, tap, tapAt, ticks, until } from './fixture/player'
import { play } from './play'

const answers = () => ['ans1', 'ans2', 'ans3', 'ans4'].map(name => screen()[name] as Open)
const options = () => ['opt1', 'opt2', 'opt3', 'opt4'].map(name => screen()[name] as Open)
const picture = (button: Open): string => button.mc.mc.label
const showing = (garment: string): Open => answers().find(button => picture(button) === garment)!
const shaking = (buttons: Open[]): string[] => buttons.filter(({ mc }) => mc.playing).map(picture)
const look = () => doctor().label

/** The same chance on every run. */
let seed: number
const chance = (): number => (seed = (seed * 16807) % 2147483647) / 2147483647
beforeEach(() => {
  seed = 7
  vi.spyOn(Math, 'random').mockImplementation(chance)
  ticks()
})

describe('dressing up', () => {
  beforeEach(() => {
    enter(1)
    until(() => shaking(answers()).length > 0)
  })

  test('she takes each piece in its turn, and says no to all others', () => {
    const { pimsy, Dobject } = screen()
    expect(shaking(answers()).sort()).toEqual(['shirt', 'skirt'])
    tap(showing('gloves'))
    expect([look(), Dobject.label]).toEqual(['noAnim', null])

    const skirt = showing('skirt')
    tap(skirt)
    expect([Dobject.label, picture(skirt), shaking(answers())]).toEqual(['skirt', 'blank', []])
    tapAt(400, 20)
    expect([Dobject.label, Dobject.x, Dobject.y]).toEqual(['skirt', 400, 20])
    tap(showing('shirt'))
    expect(Dobject.label).toBe('skirt')
    tap(pimsy)
    expect([look(), Dobject.x, shaking(answers())]).toEqual(['normal2', -300, ['shirt']])
    tap(skirt)
    expect(look()).toBe('normal2')

    tap(showing('shirt'))
    tap(pimsy)
    tap(showing('coat'))
    tap(pimsy)
    expect(look()).toBe('coatAnim')
    tap(showing('gloves'))
    until(() => look() === 'normal4')
    tap(showing('gloves'))
    tap(pimsy)
    until(() => shown() === 'Level2')
    expect([game.currentLevel, card(), looped()]).toEqual([2, undefined, []])
  })
})

describe('the tools', () => {
  const ready = () => until(() => play.canPick)
  const right = () => options().find(option => picture(option).startsWith('right'))!
  const wrong = () => options().filter(option => picture(option).startsWith('wrong'))
  beforeEach(() => {
    enter(2)
    ready()
  })

  test('one in four is a tool that is still missing', () => {
    const found: string[] = []
    while (found.length < 7) {
      expect(new Set(wrong().map(picture)).size).toBe(3)
      if (chance() < 0.4) tap(wrong()[0]!)
      else {
        const tool = picture(right()).slice(5)
        expect(found).not.toContain(tool)
        found.push(tool)
        tap(right())
        expect([look(), doctor<'Mc_Babystp2Doctordresscopy'>().innerPimsy.txtMc.label, screen()[tool].playing]).toEqual(
          ['sayName', tool, true],
        )
      }
      tap(right())
      if (found.length < 7) ready()
    }
    until(() => card() !== undefined)
    expect(looped()).toEqual([])
  })

  test('who waits is asked, and then shown where the tool is', () => {
    expect(until(() => look() !== 'normal')).toBe(70)
    expect(['selectTool', 'commonAnim', 'canDoIt']).toContain(look())
    until(() => look() === 'normal')
    expect(until(() => look() === 'waitAnim')).toBe(70)
    expect(shaking(options())).toEqual([picture(right())])
    tap(wrong()[0]!)
    expect(shaking(options())).toEqual([])
    expect(heard.at(-1)).toBe('wrongSound1')
  })
})
