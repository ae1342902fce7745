import { expect, test } from 'vitest'
import { back, forth, matrixOf } from '../../display/matrix'
import type { Key } from '../../library/form'
import { opened, standsSince, track, valuesAt } from '../../library/tracks'
import { doctor } from './figure'
import { pose, reachingOver } from './pose'

test('arms hold together while they swing, and both sides alike', () => {
  const swing = (side: 1 | -1) => ({ 10: { upper: 20 * side, lower: 120 * side, hand: 200 * side, ease: 1 } })
  const { moving } = pose(11, doctor, { left: swing(-1), right: swing(1), body: { 10: { tall: 1.02 } } })
  const figure = moving!()
  const places = (frame: number) =>
    Object.fromEntries(Object.entries(figure).map(([name, child]) => [name, valuesAt(track(child), frame)]))
  const apart = (frame: number, one: string, other: string) => {
    const all = places(frame)
    return Math.hypot(all[one]!.x - all[other]!.x, all[one]!.y - all[other]!.y)
  }
  for (const side of ['left', 'right']) {
    for (const [one, other] of [['Arm', 'Forearm'], ['Forearm', 'Hand']] as const) {
      const rest = apart(0, side + one, side + other)
      for (let frame = 1; frame < 11; frame++) expect(apart(frame, side + one, side + other)).toBeCloseTo(rest)
    }
  }
  const { leftForearm, rightForearm } = places(10)
  const { leftForearm: left, rightForearm: right } = places(0)
  expect(leftForearm!.skewX - left!.skewX || leftForearm!.rotation - left!.rotation).toBeCloseTo(-120)
  expect(rightForearm!.skewX - right!.skewX).toBeCloseTo(120)
  expect((figure.body![4] as { [frame: number]: Key })[10]!.scale).toEqual([0.973, expect.closeTo(0.973 * 1.02)])
})

test('an arm sets out and arrives softly, passes a row without a halt, and never swings too far', () => {
  const { leftForearm } = pose(31, doctor, { left: { 10: { lower: 60 }, 20: { lower: 120 }, 25: {}, 30: { lower: 0 } } }).moving!()
  const turns = Array.from({ length: 31 }, (_, frame) => valuesAt(track(leftForearm!), frame).rotation)
  const step = (frame: number) => turns[frame + 1]! - turns[frame]!
  expect([step(0), step(19)].every(soft => soft > 0 && soft < 3)).toBe(true)
  expect([step(9), step(10)].every(steady => steady > 6)).toBe(true)
  expect([turns[10], Math.max(...turns), turns[25], Math.min(...turns)]).toEqual([60, 120, 120, 0])
})

test('an arm reaches for a place, and a turn lets it hang again', () => {
  const figure = pose(21, doctor, {
    left: { 10: { elbow: [-72, 77], wrist: [-13.5, 53.8] }, 20: { upper: 0, lower: 0 } },
    right: { 10: { wrist: [23.3, 63.1] }, 20: { lower: 0 } },
  }).moving!()
  const on = (frame: number, name: string) => valuesAt(track(figure[name]!), frame)
  const place = (frame: number, name: string) => [on(frame, name).x, on(frame, name).y].map(value => Math.round(value * 10) / 10)
  expect(place(10, 'leftForearm')).toEqual([-72, 77])
  expect(place(10, 'leftHand')).toEqual([-13.5, 53.8])
  expect(place(10, 'rightHand')).toEqual([23.3, 63.1])
  for (const name of ['leftArm', 'leftForearm', 'leftHand', 'rightForearm', 'rightHand']) expect(on(20, name)).toEqual(expect.objectContaining(on(0, name)))
  // The drawn forearm ends where the hand is.
  const end = back(matrixOf(on(0, 'leftForearm')), on(0, 'leftHand').x, on(0, 'leftHand').y)
  expect(forth(matrixOf(on(10, 'leftForearm')), ...end)).toEqual([expect.closeTo(-13.5), expect.closeTo(53.8)])
})

test('what she holds goes with her hand, for a while in front of her patient', () => {
  const figure = reachingOver(pose(11, { patient: ['Mc_rabbit_normal'], rightHeld: ['torch', 49, 129.5, { on: '2-' }], ...doctor }, {
    right: { 10: { lower: 90, hand: 90 } },
  }), 4, 7, 'rightHeld', 'rightHand').moving!()
  const standing = (frame: number) => Object.keys(figure).filter(name => /^right(Hand|Held)|^patient/.test(name) && standsSince(opened(figure[name]!)[3].on, frame) !== null)
  expect([0, 3, 4, 7, 8].map(standing)).toEqual([
    ['patient', 'rightHand'], ['patient', 'rightHeld', 'rightHand'],
    ['rightHeldOver', 'rightHandOver', 'patient'], ['rightHeldOver', 'rightHandOver', 'patient'],
    ['patient', 'rightHeld', 'rightHand'],
  ])
  const on = (frame: number, name: string) => valuesAt(track(figure[name]!), frame)
  // Below the wrist at first, beside it when the hand has turned.
  expect([on(10, 'rightHeld').x - on(10, 'rightHand').x, on(10, 'rightHeld').y - on(10, 'rightHand').y]).toEqual([expect.closeTo(-14.2), expect.closeTo(-6.3)])
})
