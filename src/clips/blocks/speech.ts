/** Speech bubbles with the words that are said; a sheet of them has one line on a frame. */
import type { Child, Figure, From, Kind, Look, Pair } from '../../library/form'
import { widthOf, words } from '../../library/lettering'

interface Bubble {
  readonly what: Kind
  /** The middle of the room for words, and how wide and high it is. */
  readonly middle: Pair
  readonly room: Pair
}
export const doctorsBubble: Bubble = { what: 'textbox', middle: [20.8, -10], room: [248, 106] }
export const ownersBubble: Bubble = { what: 'textbox1', middle: [-19, -11], room: [212, 98] }

/** A bubble before it grows: small, at the tip of its tail, and not to be seen. */
export const budding = { scale: 0.12, reg: [-57.9, 37.5], alpha: 0 } as const

/** Where a bubble stands and how large it is; a mirrored one has its tail on the other side. */
interface Place { readonly x: number, readonly y: number, readonly scale?: number, readonly mirrored?: true }
type Line = readonly [place: Place, rows: readonly string[], look?: Look]

const LARGEST = 48
const ROW = 1.12
/** Each line is written as large as its bubble allows. */
export const spoken = ({ what, middle, room }: Bubble, lines: From<Line>): Figure =>
  Object.fromEntries(Object.entries(lines).flatMap(([frame, [{ x, y, scale = 1, mirrored }, rows, look]]): [string, Child][] => {
    const size = scale * Math.min(LARGEST, room[0] / Math.max(...rows.map(widthOf)), room[1] / (ROW * rows.length))
    return [
      [`words${frame}`, [words(rows, size), x + scale * (mirrored ? -middle[0] : middle[0]), y + scale * middle[1], { ...look, on: +frame }]],
      [`bubble${frame}`, [what, x, y, { scale, skew: [0, mirrored ? 180 : 0], on: +frame }]],
    ]
  }))
