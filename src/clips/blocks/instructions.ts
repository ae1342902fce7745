/** The text on the boards that tell how the game is played: even lines, as in a book. */
import type { Command } from '../../display/shape'
import type { Shape } from '../../library/form'
import { outlineOf, widthOf } from '../../library/lettering'

/**
 * Lines that reach from edge to edge of a column, all but the last. The shape's origin is at the left, halfway up the first line.
 * Only the gaps between the words give way: break the text where the lines come out nearly as long as the column.
 */
export const column = (lines: readonly string[], width: number, size: number, leading: number): Shape => ({
  fill: '#000000',
  path: () => lines.flatMap((line, row) => {
    const words = line.split(' '), letters = words.reduce((sum, word) => sum + widthOf(word) * size, 0)
    const gap = row === lines.length - 1 ? widthOf(' ') * size : (width - letters) / (words.length - 1)
    let end = -gap
    return words.flatMap(word => {
      const half = widthOf(word) * size / 2, middle = end + gap + half
      end = middle + half
      return outlineOf(word, size).map(([kind, ...points]): Command =>
        [kind, ...points.map((value, at) => value + (at % 2 ? row * leading : middle))])
    })
  }),
})
