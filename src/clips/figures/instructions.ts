/** The text on the boards that tell how the game is played: even lines, as in a book. */
import type { Command } from '../../display/shape'
import type { Shape } from '../../library/form'
import { widthOf, words } from '../../library/lettering'

/** Lines that reach from edge to edge of a column, all but the last. The shape's origin is at the left, halfway up the first line. */
export const column = (lines: readonly string[], width: number, size: number, leading: number): Shape => ({
  fill: '#000000',
  path: () => lines.flatMap((line, row) => {
    const parts = line.split(' '), last = row === lines.length - 1, natural = widthOf(line) * size
    // Letters stretch a little, so that the gaps between the words need not.
    const stretch = last ? 1 : (width / natural) ** 0.65
    const widths = parts.map(part => widthOf(part) * size * stretch), taken = widths.reduce((sum, each) => sum + each)
    const gap = ((last ? natural : width) - taken) / (parts.length - 1)
    let x = 0
    return parts.flatMap((part, i) => {
      const middle = x + widths[i]! / 2
      x += widths[i]! + gap
      return outlineOf(part, size).map(([kind, ...points]): Command =>
        [kind, ...points.map((value, at) => at % 2 ? value + row * leading : value * stretch + middle)])
    })
  }),
})

const outlineOf = (word: string, size: number) => (words(word, size).path as () => readonly Command[])()
