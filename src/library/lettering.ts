/** Words as shapes, in the game's one font. */
import type { Command, Outline, Paint } from '../display/shape'
import type { Shape } from './form'
import { letters, pairs } from './letters'
import { decode } from './paths'

const SIZE = 100
/** From one line to the next, and from a line's foot to the middle of its small letters with their heads. */
const LINE = 1.12
const MIDDLE = 0.34

/** How wide a line is at size 1. */
export const widthOf = (line: string): number =>
  [...line].reduce(
    (sum, letter, i) => sum + (letters[letter]?.[0] ?? 0) + (pairs[letter + (line[i + 1] ?? '')] ?? 0),
    0,
  ) / SIZE

/** Lines of words in the middle of the shape's origin. */
export function words(lines: string | readonly string[], size: number, fill: Paint = '#000000'): Shape {
  const rows = typeof lines === 'string' ? [lines] : lines
  return { path: () => rows.flatMap((row, i) => outlineOf(row, size, (i - (rows.length - 1) / 2) * LINE * size)), fill }
}

/** The letters of a line, in the middle of x 0 and as high up as y says. */
export function outlineOf(line: string, size: number, y = 0): Outline {
  const scale = size / SIZE
  const foot = y + MIDDLE * size
  let x = (-widthOf(line) / 2) * size
  return [...line].flatMap((letter, at) => {
    const [advance, outline] = letters[letter] ?? lacking(letter)
    const from = x
    x += (advance + (pairs[letter + (line[at + 1] ?? '')] ?? 0)) * scale
    return decode(outline).map(
      ([kind, ...points]): Command => [kind, ...points.map((value, p) => value * scale + (p % 2 ? foot : from))],
    )
  })
}

function lacking(letter: string): never {
  throw new Error(`The font's letters lack "${letter}": add it in tools/letters.ts.`)
}
