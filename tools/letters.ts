/** Takes the letters of the game's font over as outlines, into `src/library/letters.ts`. */
import { writeFileSync } from 'node:fs'
import { encode } from '../src/library/paths'
import { readFont } from './fonts'
import { fonts } from './painter'

/**
 * Each character becomes a key of the table that is written, so none may stand here twice. The
 * pairs are looked up for every letter with every letter, so that work grows with the square of
 * the length.
 */
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789 .,!?:;\'’"-&()/'
const SIZE = 100
const font = readFont(fonts[2]!)
/**
 * Turns the font's own units into those of the outlines: with 1000 units per em, 1 of them becomes
 * 0.1.
 */
const units = SIZE / font.unitsPerEm

/** The font keeps its kerning for Latin letters, where the reader doesn't look by itself. */
interface Positions {
  getLookupTables(script: string, language: undefined, feature: string, type: number): object[]
  getKerningValue(tables: object[], left: number, right: number): number
}
const { position } = font as unknown as { position: Positions }
const kerning = position.getLookupTables('latn', undefined, 'kern', 2)
const index = (letter: string): number => font.charToGlyph(letter).index

/**
 * A straight line brings its end point, a curve its control point first. Either way the last two
 * numbers are where the pen stands.
 */
type Corner = [x: number, y: number] | [cx: number, cy: number, x: number, y: number]
/**
 * Each M opens a contour, and what follows is added to the latest one. Closing commands match no
 * branch and add nothing. Cubic curves stop the run, as a corner has room for one control point
 * only.
 */
function outlineOf(letter: string): string {
  const contours: Corner[][] = []
  for (const step of font.getPath(letter, 0, 0, SIZE).commands) {
    if (step.type === 'M') contours.push([[step.x, step.y]])
    else if (step.type === 'L') {
      const [x, y] = contours.at(-1)!.at(-1)!.slice(-2) as [number, number]
      // Steps of 0.05 or less, across and down together, are dropped: from 10, 20 to 10.02, 20.02
      // makes 0.04 and adds no corner. The next step is measured from the last corner kept, so
      // dropped ones can't add up unseen.
      if (Math.abs(x - step.x) + Math.abs(y - step.y) > 0.05) contours.at(-1)!.push([step.x, step.y])
    } else if (step.type === 'Q') contours.at(-1)!.push([step.x1, step.y1, step.x, step.y])
    else if (step.type === 'C') throw new Error(`${letter} has cubic curves`)
  }
  return encode(...contours)
}

const glyphs = [...LETTERS].map(letter => {
  const { advanceWidth } = font.charToGlyph(letter)
  // JSON.stringify escapes the letters that are quotes themselves. The outline goes between single
  // quotes as it is, so `encode` may give neither such a quote nor a backslash.
  return `  ${JSON.stringify(letter)}: [${((advanceWidth ?? 0) * units).toFixed(1)}, '${outlineOf(letter)}'],`
})
const pairs = [...LETTERS].flatMap(left =>
  [...LETTERS].flatMap(right => {
    // With 1000 units per em, a kerning of -20 becomes -2.0 and is kept, while -8 becomes -0.8 and
    // is left out. A pair that isn't listed therefore means a shift of less than 1.
    const shift = position.getKerningValue(kerning, index(left), index(right)) * units
    return Math.abs(shift) < 1 ? [] : [`${JSON.stringify(left + right)}: ${shift.toFixed(1)}`]
  }),
)
// The module is written whole on every run, so changes made to it by hand are lost. They belong in
// this template.
writeFileSync(
  new URL('../src/library/letters.ts', import.meta.url),
  `/** The letters of Fredoka SemiBold, ${SIZE} units high: how far each one leads, and its outline. */
export const letters: { readonly [letter: string]: readonly [advance: number, outline: string] } = {
${glyphs.join('\n')}
}

/** Pairs that stand closer together or further apart. */
export const pairs: { readonly [pair: string]: number } = {
  ${pairs.join(', ')}
}
`,
)
