/** The text on the boards that tell how the game is played: even lines, as in a book. */
import type { Command } from '../../display/shape'
import type { Shape } from '../../library/form'
import { outlineOf, widthOf } from '../../library/lettering'

/**
 * Lines that reach from edge to edge of a column, all but the last. The shape's origin is at the left, halfway up the first line.
 * Each line is stretched as a whole: break the text where the lines come out nearly as long as the column.
 */
export const column = (lines: readonly string[], width: number, size: number, leading: number): Shape => ({
  fill: '#000000',
  path: () => lines.flatMap((line, row) => {
    const natural = widthOf(line) * size, stretch = row === lines.length - 1 ? 1 : width / natural
    return outlineOf(line, size).map(([kind, ...points]): Command =>
      [kind, ...points.map((value, at) => at % 2 ? value + row * leading : (value + natural / 2) * stretch)])
  }),
})
