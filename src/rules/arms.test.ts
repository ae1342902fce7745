import { expect, test } from 'vitest'
import type { Clip } from '../display/clip'
import { doctor } from '../game'
import { enter, ticks } from './fixture/player'

interface Point {
  readonly x: number
  readonly y: number
}
const apart = (one: Point, other: Point): number => Math.hypot(one.x - other.x, one.y - other.y)
const poseWith = (name: string): Clip => doctor().shown.find(({ partNames }) => partNames.includes(name))!
/** A part of her, and where her pose alone would have it. */
function look(name: string): [now: Point, told: Point] {
  const pose = poseWith(name)
  const part = pose.part(name)!
  return [{ x: part.x, y: part.y }, pose.kind.parts[part.slot]!.valuesAt(pose.frame)]
}

test.each([
  [2, 'startTextAnim', 'oopsAnim', 'left'],
  [2, 'waitAnim', 'normal', 'right'],
  [3, 'diagAnim', 'phoneAnim', 'left'],
  [3, 'phoneAnim', 'normal', 'right'],
] as const)('in level %i %s is broken off by %s, and neither arm nor head jumps', (level, one, other, side) => {
  ticks()
  enter(level)
  doctor().stopAt(one)
  ticks(25)
  let [last] = look(`${side}Hand`)
  let length = apart(look(`${side}Forearm`)[0], last)
  const nod = () => poseWith('head').part('head')!.rotation
  let lastNod = nod()
  doctor().stopAt(other)
  expect(apart(last, look(`${side}Hand`)[1])).toBeGreaterThan(60)
  for (let tick = 0; tick < 8; tick++) {
    ticks()
    const [hand] = look(`${side}Hand`)
    const [elbow] = look(`${side}Forearm`)
    expect(apart(last, hand)).toBeLessThan(45)
    expect(apart(elbow, hand)).toBeCloseTo(length, -1)
    expect(Math.abs(nod() - lastNod)).toBeLessThan(2.5)
    last = hand
    lastNod = nod()
    length = apart(elbow, hand)
  }
  expect(apart(...look(`${side}Hand`))).toBeCloseTo(0)
})
