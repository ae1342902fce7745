/**
 * A contact sheet of pictures, to look at what was drawn.
 *   npm run sheet -- doctor /tmp/sheet.png          all pictures whose source begins with `doctor`
 *   npm run sheet -- _1,_2,_22 /tmp/sheet.png       these pictures
 */
import { writeFileSync } from 'node:fs'
import { pictures } from '../art/catalogue'
import { paint, svgOf } from './painter'

const [wanted = '', target = 'sheet.png'] = process.argv.slice(2)
/**
 * A word that is a picture's id stands for that picture alone, even if sources begin with it too.
 * A picture that two words match appears twice.
 */
const ids = wanted.split(',').flatMap(word => {
  const found =
    word in pictures
      ? [word]
      : Object.entries(pictures)
          .filter(([, [, , source]]) => source.startsWith(word))
          .map(([id]) => id)
  if (!found.length) {
    // The sheet is still made from the other words, but the run counts as failed.
    console.log(`There is no picture ${word}, and none whose source begins like that.`)
    process.exitCode = 1
  }
  return found
})
// Exits with the code set above, so a search that finds nothing ends with 1.
if (!ids.length) process.exit()
/**
 * Shares an area of 1500 by 1100 among the pictures, with cells from 90 to 260 wide: 100 pictures
 * get about 128 each, in 11 columns. At the lower limit the sheet grows downwards instead.
 */
const cell = Math.max(90, Math.min(260, Math.sqrt((1500 * 1100) / Math.max(1, ids.length))))
const columns = Math.floor(1500 / cell)
const cells = ids.map((id, i) => {
  const [width, height, source] = pictures[id as 'alpha']
  // Leaves 34 in height for the two lines of text, and enlarges at most twice. In a cell of 260, a
  // picture of 496 by 113 could be scaled by 0.5 across and 2 down, so it gets 0.5.
  const scale = Math.min((cell - 12) / width, (cell - 34) / height, 2)
  const x = (i % columns) * cell
  const y = Math.floor(i / columns) * cell
  // Each picture is painted by itself first and put in as a PNG. As SVG in one document, pictures
  // with the same ids would get mixed up.
  const png = paint(svgOf(id)).render().asPng().toString('base64')
  return (
    `<rect x="${x + 2}" y="${y + 2}" width="${cell - 4}" height="${cell - 4}" fill="${i % 2 ? '#BFE0EE' : '#CDE9F4'}"/>` +
    `<image x="${x + (cell - width * scale) / 2}" y="${y + 6}" width="${width * scale}" height="${height * scale}" href="data:image/png;base64,${png}"/>` +
    `<text x="${x + cell / 2}" y="${y + cell - 15}" font-size="11" text-anchor="middle">${id.slice(0, 16)}</text>` +
    `<text x="${x + cell / 2}" y="${y + cell - 5}" font-size="9" text-anchor="middle">${source.slice(-28)} ${width}×${height}</text>`
  )
})
const height = Math.ceil(ids.length / columns) * cell
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${columns * cell}" height="${height}">${cells.join('')}</svg>`
writeFileSync(target, paint(svg).render().asPng())
console.log(`${ids.length} pictures on ${target}`)
