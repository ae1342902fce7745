/** Reads fonts, and makes the small ones of the page, which have to be there at once. */
import { readFileSync } from 'node:fs'
import opentype from 'opentype.js'
import { font } from './painter'

export const readFont = (file: string): opentype.Font => opentype.parse(new Uint8Array(readFileSync(file)).buffer)

/** All that the page writes around the game, and in which font. */
const words: { readonly [family: string]: readonly [file: string, words: string] } = {
  Pacifico: ['pacifico/400Regular/Pacifico_400Regular.ttf', 'Loading.0123456789%'],
  Fredoka: ['fredoka/600SemiBold/Fredoka_600SemiBold.ttf', 'Tap anywhere to start'],
}
export const pageFonts = Object.keys(words)

/** The font with nothing but the letters of these words. */
export function pageFont(familyName: string): Buffer {
  const [file, text] = words[familyName]!
  const whole = readFont(font(file))
  const { unitsPerEm, ascender, descender, names } = whole
  const glyphs = [whole.glyphs.get(0), ...[...new Set(text)].map(letter => whole.charToGlyph(letter))]
  const small = new opentype.Font({ familyName, styleName: 'Regular', unitsPerEm, ascender, descender, glyphs })
  // Its makers and its licence stay named in it.
  small.names = names
  return Buffer.from(small.toArrayBuffer())
}
