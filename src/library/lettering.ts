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
  [...line].reduce((sum, letter, i) => sum + (letters[letter]?.[0] ?? 0) + (pairs[letter + (line[i + 1] ?? '')] ?? 0), 0) / SIZE

/** Lines of words around the shape's origin; `align` says where they begin: in the middle, or all at the left edge. */
export function words(lines: string | readonly string[], size: number, fill: Paint = '#000000', align: 'middle' | 'left' = 'middle'): Shape {
  const rows = typeof lines === 'string' ? [lines] : lines
  return { path: () => laidOut(rows, size, align), fill }
}

function laidOut(rows: readonly string[], size: number, align: 'middle' | 'left'): Outline {
  const widest = Math.max(...rows.map(widthOf)), scale = size / SIZE
  return rows.flatMap((row, i) => {
    let x = (align === 'left' ? -widest / 2 : -widthOf(row) / 2) * size
    const y = ((i - (rows.length - 1) / 2) * LINE + MIDDLE) * size
    return [...row].flatMap((letter, at) => {
      const [advance, outline] = letters[letter] ?? lacking(letter), from = x
      x += (advance + (pairs[letter + (row[at + 1] ?? '')] ?? 0)) * scale
      return decode(outline).map(([kind, ...points]): Command => [kind, ...points.map((value, p) => value * scale + (p % 2 ? y : from))])
    })
  })
}

function lacking(letter: string): never {
  throw new Error(`The font's letters lack "${letter}": add it in tools/letters.ts.`)
}
