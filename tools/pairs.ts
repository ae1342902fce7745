/** A sheet of things before and after a change, side by side and at one scale. */
import type { View } from './marks'

const CELL = 230
const COLUMNS = 3
/** How many pairs a sheet has room for. */
export const PAIRS = 18

/**
 * Both views get one box that holds them both, or a thing that grew would be scaled back to its
 * old size. Boxes are left, top, right, bottom: 0, 0, 40, 30 and -10, 0, 40, 50 give left -10, top
 * 0 and a size of 50 by 50.
 */
function pair(name: string, views: readonly [before: View, after: View], place: number): string {
  const box = (side: number, pick: (...values: number[]) => number) => pick(...views.map(({ box }) => box[side]!))
  const [left, top] = [box(0, Math.min), box(1, Math.min)]
  const size = `${box(2, Math.max) - left} ${box(3, Math.max) - top}`
  // Ids and the references to them get the same prefix, of the side and the place: `g0` in the
  // later view at place 4 becomes `a4g0`. Without the place, pairs on one sheet would take each
  // other's gradients.
  const cells = views.map(({ svg }, side) => {
    // Each view has numbered its gradients from 0 on.
    const own = svg.replace(/(id="|url\(#)/g, `$1${'ba'[side]}${place}`)
    const x = side * CELL
    return (
      `<rect x="${x + 2}" width="${CELL - 4}" height="${CELL}" fill="${side ? '#BFE0EE' : '#E4E0DA'}"/>` +
      `<svg x="${x + 8}" y="6" width="${CELL - 16}" height="${CELL - 12}" viewBox="${left} ${top} ${size}">${own}</svg>`
    )
  })
  // Place 4 is in column 1 of row 1, so it begins at x 480 and y 254.
  const x = (place % COLUMNS) * (2 * CELL + 20)
  const y = Math.floor(place / COLUMNS) * (CELL + 24)
  return `<g transform="translate(${x} ${y})">${cells.join('')}<text x="6" y="${CELL + 15}" font-size="13">${name}</text></g>`
}

/**
 * The three lists run side by side: entry i of each belongs to the same thing. Four names make two
 * rows, a sheet 1440 wide and 508 high. Nothing here cuts the list at PAIRS.
 */
export function sheetOf(names: readonly string[], before: readonly View[], after: readonly View[]): string {
  const pairs = names.map((name, i) => pair(name, [before[i]!, after[i]!], i))
  const width = Math.min(COLUMNS, names.length) * (2 * CELL + 20)
  const height = Math.ceil(names.length / COLUMNS) * (CELL + 24)
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}">` +
    `<rect width="100%" height="100%" fill="#FFF"/>${pairs.join('')}</svg>`
  )
}
