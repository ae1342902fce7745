import { expect, test } from 'vitest'
import type { Child } from './form'
import { by, hold, home, jump } from './form'
import { track, valuesAt } from './tracks'

const row = (
  child: unknown,
  value: 'x' | 'y' | 'rotation' | 'skewX' | 'skewY' | 'scaleX',
  frames: readonly number[],
) => {
  const path = track(child as Child)
  return frames.map(frame => Math.round(valuesAt(path, frame)[value] * 10) / 10)
}

test.each<[what: string, child: unknown, value: Parameters<typeof row>[1], frames: number[], values: number[]]>([
  [
    'moves evenly, arrives on its frame, rests',
    ['chair', 0, 208.9, 1, { 10: { y: -21.1 }, 14: { y: -1.1 } }],
    'y',
    [0, 1, 10, 11, 14, 20],
    [208.9, 185.9, -21.1, -16.1, -1.1, -1.1],
  ],
  ['jumps', ['lid', 0, 5, 1, { 4: jump({ y: 9 }), 6: jump({ y: 5 }) }], 'y', [3, 4, 5, 6], [5, 9, 9, 5]],
  [
    'rests, moves, goes home',
    ['arm', 1, 0, 1, { 5: hold, 10: { x: 11 }, 15: home }],
    'x',
    [5, 6, 10, 15],
    [1, 3, 11, 1],
  ],
  ['starts slowly', ['ball', 0, 0, 1, { 4: { y: 16, ease: -1 } }], 'y', [1, 2, 3, 4], [1, 4, 9, 16]],
  ['ends slowly', ['ball', 0, 0, 1, { 4: { y: 16, ease: 1 } }], 'y', [1, 2, 3, 4], [7, 12, 15, 16]],
  [
    'turns a whole turn as a plain number',
    ['star', 0, 0, { rotation: 360 }, { 4: { rotation: 720 } }],
    'rotation',
    [1, 4],
    [450, 720],
  ],
  ['leaves alone what no key names', ['leaf', 3, 0, 1, { 4: { y: 8 }, 8: { x: 7 } }], 'x', [2, 4, 6, 8], [3, 3, 5, 7]],
  [
    'a mirrored part turns by its skews',
    ['hand', 0, 0, { skew: [0, 180] }, { 2: by({ rotation: 10 }) }],
    'skewY',
    [0, 2],
    [180, 190],
  ],
  [
    'follows a path',
    ['star', 0, 0, 1, { 4: { path: [0, 0, 10, 0, 20, 0, 30, 0, 40, 0] } }],
    'x',
    [0, 1, 2, 4, 9],
    [0, 10, 20, 40, 40],
  ],
  [
    'turns with its path and arrives as it is told',
    ['bird', 0, 0, 1, { 8: { path: [0, 0, 10, 0, 10, 10], turns: true, rotation: 30 } }],
    'rotation',
    [0, 8],
    [0, 30],
  ],
])('a part %s', (_, child, value, frames, values) => {
  expect(row(child, value, frames)).toEqual(values)
})

test('a part that turns about a joint stays at it', () => {
  const path = track(['arm', 10, 0, 1, { 4: { rotation: 90, joint: [0, 0] } }] as unknown as Child)
  const { x, y, regX } = valuesAt(path, 4)
  expect([x, y, regX]).toEqual([0, 0, -10])
})
