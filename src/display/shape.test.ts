/*
 * Checks `boxAround` on one very long contour, whose first point alone sets the top.
 */
import { expect, test } from 'vitest'
import { boxAround, type Outline } from './shape'

test('a long text has a box too', () => {
  const outline: Outline = [['m', 5, -1], ...Array.from({ length: 200_000 }, (_, i) => ['l', i, 7] as const)]
  expect(boxAround(outline)).toEqual([0, -1, 199_999, 7])
})
