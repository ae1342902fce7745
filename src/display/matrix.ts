/** Where something stands: nine numbers that say it, and the matrix that they make. */

/** The order in which values are kept: a place, then how opaque it is. */
export const PLACE = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'] as const
export type Placed = { [name in (typeof PLACE)[number]]: number }
export const REST: Placed = {
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  skewX: 0,
  skewY: 0,
  regX: 0,
  regY: 0,
  alpha: 1,
}

/** a, b: where the own x direction goes; c, d: where the own y direction goes; e, f: where the origin goes. */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number]

const TURN = Math.PI / 180

/** Scaled, turned, then skewed, and moved so that the registration point comes to stand on x and y. */
export function matrixOf(place: Placed): Matrix {
  const { x, y, scaleX, scaleY, rotation, skewX, skewY, regX, regY } = place
  let a = scaleX
  let b = 0
  let c = 0
  let d = scaleY
  if (rotation) {
    const cos = Math.cos(rotation * TURN)
    const sin = Math.sin(rotation * TURN)
    a = cos * scaleX
    b = sin * scaleX
    c = -sin * scaleY
    d = cos * scaleY
  }
  if (skewX || skewY) {
    const cosX = Math.cos(skewX * TURN)
    const sinX = Math.sin(skewX * TURN)
    const cosY = Math.cos(skewY * TURN)
    const sinY = Math.sin(skewY * TURN)
    ;[a, b] = [a * cosY - b * sinX, a * sinY + b * cosX]
    ;[c, d] = [c * cosY - d * sinX, c * sinY + d * cosX]
  }
  return [a, b, c, d, x - a * regX - c * regY, y - b * regX - d * regY]
}

/** First the inner matrix, then the outer one. */
export const within = (outer: Matrix, inner: Matrix): Matrix => [
  outer[0] * inner[0] + outer[2] * inner[1],
  outer[1] * inner[0] + outer[3] * inner[1],
  outer[0] * inner[2] + outer[2] * inner[3],
  outer[1] * inner[2] + outer[3] * inner[3],
  outer[0] * inner[4] + outer[2] * inner[5] + outer[4],
  outer[1] * inner[4] + outer[3] * inner[5] + outer[5],
]

/** The point's place in the space that the matrix leads from. */
export function back([a, b, c, d, e, f]: Matrix, x: number, y: number): [x: number, y: number] {
  const size = a * d - b * c
  const u = x - e
  const v = y - f
  return size ? [(d * u - c * v) / size, (a * v - b * u) / size] : [Number.NaN, Number.NaN]
}

export const forth = ([a, b, c, d, e, f]: Matrix, x: number, y: number): [x: number, y: number] => [
  a * x + c * y + e,
  b * x + d * y + f,
]
