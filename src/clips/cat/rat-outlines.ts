/** The toy rat that is painted: the outlines of its six fields, which tile it, each round its own middle. */
import { encode, ovals } from '../../library/paths'
import type { Pair } from '../../library/form'

type Point = readonly [x: number, y: number] | readonly [cx: number, cy: number, x: number, y: number]
/** The corners and curves stand here as in the drawing, where the rat's own middle is (0, 0). */
const field = ([x, y]: Pair, ...points: readonly Point[]): string =>
  encode(points.map(point => point.map((value, i) => value - (i % 2 ? y : x)) as unknown as Point))

export const middles = {
  snout: [-109.3, -3.6],
  face: [-83.6, -5.7],
  shoulder: [-45.5, -13.3],
  middle: [13.2, -15.8],
  rump: [57.6, -16.4],
  ear: [-69.5, -8],
} as const satisfies { readonly [field: string]: Pair }

export const outlines = {
  snout: field(middles.snout, [-126, -4], [-126, -22.7, -103, -36], [-112, -5, -102, 22], [-126, 11.1, -126, -4]),
  face: field(middles.face, [-103, -36], [-96, -40, -77, -47], [-102, -9, -62, 31], [-87.9, 28.4, -102, 22], [-112, -5, -103, -36]),
  shoulder: field(middles.shoulder, [-77, -47], [-46.8, -58.1, -20.6, -62], [-27, -14, -14, 34], [-32, 34, -62, 31], [-102, -9, -77, -47]),
  middle: field(middles.middle, [-20.6, -62], [7.9, -66.3, 33, -60], [30, -14, 47, 32], [27.1, 34, -14, 34], [-27, -14, -20.6, -62]),
  rump: field(middles.rump, [33, -60], [84, -47.2, 84, -12], [84, 28.3, 47, 32], [30, -14, 33, -60]),
  ear: ovals([0, 0, 22.4, 25.8]),
} as const

/** The shoulder with a hole where the ear lies on it. */
const [earX, earY] = [middles.ear[0] - middles.shoulder[0], middles.ear[1] - middles.shoulder[1]]
const hole = encode([[earX + 14, earY], [earX + 14, earY - 16, earX, earY - 16], [earX - 14, earY - 16, earX - 14, earY], [earX - 14, earY + 16, earX, earY + 16], [earX + 14, earY + 16, earX + 14, earY]])
export const shoulderWithoutEar = outlines.shoulder + hole
