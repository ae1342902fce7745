import { expect, test } from 'vitest'
import { home } from '../../library/form'
import { track, valuesAt } from '../../library/tracks'
import { posed } from './joints'

test('a head takes its ear along, the feet take both, and the pet comes home', () => {
  const { ear, head } = posed(
    { ear: ['Dogear', 0, -20], head: ['doghead', 0, 0, { rotation: 8 }] },
    { ear: [[0, -20], 'ear'], head: [[0, 10], 'ear', 'head'], feet: [[0, 50]] },
    { 4: { ear: { turn: 10 }, head: { turn: 90 }, feet: { y: -5, scale: [1, 0.5] } }, 8: home },
  )
  const [onHead, turnedHead] = [ear, head].map(child => valuesAt(track(child), 4))
  expect([onHead!.x, onHead!.y]).toEqual([expect.closeTo(30), expect.closeTo(25)])
  expect([turnedHead!.x, turnedHead!.y]).toEqual([expect.closeTo(10), expect.closeTo(25)])
  const back = valuesAt(track(head), 8)
  expect([back.x, back.y, back.skewX, back.scaleY]).toEqual([0, 0, 8, 1].map(value => expect.closeTo(value)))
})
