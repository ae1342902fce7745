/** The whole game: from the first screen through all four patients to the dance, and again from the start. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Clip } from '../display/clip'
import { extent } from '../display/painter'
import { doctor, game, rules } from '../game'
import { awaited } from './clinic/story'
import { touch } from './fixture/finger'
import { card, looped, screen, shown, stage, ticks } from './fixture/player'
import { inReach, wanted } from './fixture/way'
import { goHome } from './navigation'
import { isShaking } from './shake'

/** The same chance on every run. */
let seed: number
const chance = (most: number): number => Math.floor(((seed = (seed * 16807) % 2147483647) / 2147483647) * most)
beforeEach(() => {
  seed = 7
  vi.spyOn(Math, 'random').mockImplementation(() => chance(1000) / 1000)
  stage.scale(2, 2)
  ticks()
  goHome()
})
afterEach(() => vi.restoreAllMocks())

const menus = 'Welcome InstructionScreen CreditScreen'.split(' ')
const music = (): string =>
  menus.includes(shown())
    ? 'welcomeSound'
    : shown() === 'YouWinScreen'
      ? 'winSound'
      : game.currentLevel < 3
        ? 'ingameSound1'
        : 'ingameSound3'

/** Plays until the dance is over and the first screen is there again; tells by which screens the way has led. */
function playThrough(turn: () => void): string[] {
  const way: string[] = []
  let turns = 0
  while (way.at(-1) !== 'YouWinScreen' || shown() === 'YouWinScreen') {
    const here = card() ? 'Levelup' : shown()
    if (here !== way.at(-1)) {
      way.push(here)
      turns = 0
      // Whatever was heard before has ended, but for the music.
      expect(looped(), way.join(' ')).toEqual([music()])
    }
    if (turns++ === 3000)
      throw new Error(
        `stuck in ${way.join(' ')}, ${doctor().label}, where ${wanted().map(({ name }) => name)} is wanted`,
      )
    turn()
  }
  expect([shown(), looped(), game.currentLevel]).toEqual(['Welcome', ['welcomeSound'], 1])
  return way
}

type Box = readonly [left: number, top: number, right: number, bottom: number]
const boxOf = (clip: Clip): Box => extent(clip, clip.toCanvas())
/** Whether a child who cannot read sees where to tap: something rocks there, or the hand is at it. In close-ups other things show it, too. */
function isShown(places: readonly Clip[]): boolean {
  const { hand, frame } = screen()
  if (places.some(isShaking) || (frame > 0 && hand.frame === 0)) return true
  const [left, top, right, bottom] = boxOf(hand)
  return places.some(place => {
    const [l, t, r, b] = boxOf(place)
    return l < right && r > left && t < bottom && b > top
  })
}

const visits = { bunny: 'Level3Bunny', caty: 'Level3Caty', bruno: 'Level3Bruno', charlie: 'Level3Charlie' }
// Each comes once at each turn, and once after each of the others.
test.each([
  ['bunny', 'caty', 'bruno', 'charlie'],
  ['caty', 'charlie', 'bunny', 'bruno'],
  ['bruno', 'bunny', 'charlie', 'caty'],
  ['charlie', 'bruno', 'caty', 'bunny'],
] as const)('%s, %s, %s and %s get well, and all dance', (...order) => {
  const left = [...order]
  const way = playThrough(() => {
    const { selectionMc } = screen()
    const isChoice = wanted().some(({ parent }) => parent === selectionMc)
    const places = isChoice ? [selectionMc[left.shift()!]] : wanted()
    if (awaited().length > 0 && !isChoice)
      expect(isShown(places), `${shown()}: where is ${places[0]!.name}?`).toBe(true)
    // She never rubs nor draws. Who only taps gets on as well.
    for (const place of places) touch(stage, place, 0)
    ticks()
  })
  expect(way).toEqual([
    ...['Welcome', 'LevelInstruction', 'Level1', 'Level2', 'Levelup', 'LevelInstruction'],
    ...order.flatMap(pet => ['Level3', visits[pet], 'Levelup']),
    'YouWinScreen',
  ])
})

const one = <T>(list: readonly T[]): T | undefined => list[chance(list.length)]
const anywhere = () => [chance(1600), chance(960)] as const
/** Taps what is wanted and what isn't, once or twice, drags a finger along, and is called away now and then. */
function toddle(): void {
  const places = wanted()
  const others = inReach()
    .partNames.map(name => inReach().part(name)!)
    .filter(({ name }) => name)
  // The card's other buttons lead back. Who pressed them as often as other things would never get to the dance.
  const part = one(card() ? (chance(30) ? places : others) : chance(3) ? others : places)
  for (let taps = chance(4) ? 1 : 2; part && taps > 0; taps--) touch(stage, part, places.includes(part) ? 2 : 0)
  if (!chance(8)) {
    stage.press(...anywhere())
    stage.move(...anywhere())
    stage.release(...anywhere())
  }
  if (chance(20)) ticks(chance(20))
  else {
    rules.callPause()
    ticks(chance(80))
    rules.callUnpause()
  }
}
/** After a change of the rules a larger crowd finds more: `TODDLERS=100 npx vitest run src/rules/road.test.ts`. */
const crowd = Array.from({ length: Number(process.env.TODDLERS ?? 10) }, (_, i) => i + 1)
test.each(crowd)('toddler %i gets to the dance', toddler => {
  seed = 1000 * toddler
  playThrough(toddle)
})
