import { expect, test } from 'vitest'
import { boxAround, encloses } from '../display/shape'
import { box, decode, encode, oval } from './paths'

test('outlines are read as they are written down', () => {
  expect(decode('AyuPoIAA/PMAldAAAIAAfPg')).toEqual([
    ['m', -119.8, 100],
    ['l', -119.8, -99.9],
    ['l', 119.9, -99.9],
    ['l', 119.9, 100],
    ['z'],
  ])
  expect(decode('AghAiQgPgOAAgU')).toEqual([
    ['m', -3.3, 3.4],
    ['q', -4.8, 2, -4.8, 0],
  ])
  expect(decode('AABAAAAKAK').map(([, x]) => x)).toEqual([0.1, 1])
})

test('what is written is read back, also where a step is wide', () => {
  const text = encode(
    [
      [-300, 20],
      [10, 500.5],
      [0, 0, -300, 20],
    ],
    [
      [1, 1],
      [2, 2],
    ],
  )
  expect(decode(text)).toEqual([
    ['m', -300, 20],
    ['l', 10, 500.5],
    ['q', 0, 0, -300, 20],
    ['z'],
    ['m', 1, 1],
    ['l', 2, 2],
    ['z'],
  ])
})

test.each(['I', 'AA', 'B???', 'oAA', 'A A'])('%s is no outline', text => {
  expect(() => decode(text)).toThrow('not an outline')
})

test('a shape knows its box, and holes are not in it', () => {
  expect(boxAround(decode(oval(40, 20)))).toEqual([-20, -10, 20, 10])
  const ring = decode(
    encode(
      [
        [-10, -10],
        [10, -10],
        [10, 10],
        [-10, 10],
      ],
      [
        [-5, -5],
        [-5, 5],
        [5, 5],
        [5, -5],
      ],
    ),
  )
  expect([encloses(ring, 8, 0), encloses(ring, 0, 0), encloses(ring, 11, 0)]).toEqual([true, false, false])
  expect(encloses(decode(box(10, 10)), 4.9, -4.9)).toBe(true)
})
