/** Reads fonts, and makes the small one of the loading screen, which has to be there at once. */
import { readFileSync } from 'node:fs'
import opentype from 'opentype.js'
import { font } from './painter'

export const readFont = (file: string): opentype.Font => opentype.parse(new Uint8Array(readFileSync(file)).buffer)

/** All that the loading screen writes. */
const LETTERS = 'Loading.0123456789%'

export function loadingFont(): Buffer {
  const whole = readFont(font('pacifico/400Regular/Pacifico_400Regular.ttf'))
  const { unitsPerEm, ascender, descender, names } = whole
  const glyphs = [whole.glyphs.get(0), ...[...LETTERS].map(letter => whole.charToGlyph(letter))]
  const small = new opentype.Font({
    familyName: 'Pacifico',
    styleName: 'Regular',
    unitsPerEm,
    ascender,
    descender,
    glyphs,
  })
  // Its makers and its licence stay named in it.
  small.names = names
  return Buffer.from(small.toArrayBuffer())
}
