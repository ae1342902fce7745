/** Filters, computed on pixels: not every canvas has them built in. */
import type { Filter } from './kind'

/** How many pixels a blur needs to be smooth. */
const SMOOTH = 3

/** How many pixels a unit needs where things are shown at this scale. What is blurred has nothing fine to show. */
export function densityFor(filter: Filter, scale: number): number {
  const density = Math.max(1, 2 ** Math.ceil(Math.log2(scale)))
  return filter[0] === 'blur' ? Math.min(density, SMOOTH / Math.max(filter[1], filter[2])) : density
}

export function filtered(image: ImageData, filter: Filter, density: number): ImageData {
  if (filter[0] === 'blur') return blurred(image, filter[1] * density, filter[2] * density)
  if (filter[0] === 'tint') return coloured(image, scaling(filter[1]))
  return coloured(image, adjusting(filter[1], filter[2], filter[3], filter[4]))
}

/** Three rows of factors for red, green and blue, and what is added. */
type Colouring = readonly (readonly [red: number, green: number, blue: number, more: number])[]

const scaling = (factor: number): Colouring => [
  [factor, 0, 0, 0],
  [0, factor, 0, 0],
  [0, 0, factor, 0],
]

const LIGHT = [0.213, 0.715, 0.072] as const
/** Brightness, contrast and saturation from -100 to 100, hue as a turn in degrees. */
function adjusting(brightness: number, contrast: number, saturation: number, hue: number): Colouring {
  const cos = Math.cos((hue * Math.PI) / 180)
  const sin = Math.sin((hue * Math.PI) / 180)
  // The turn about the grey axis that keeps every colour's light.
  const turned = [
    [1 - LIGHT[0], -LIGHT[1], -LIGHT[2], -LIGHT[0], -LIGHT[1], 1 - LIGHT[2]],
    [-LIGHT[0], 1 - LIGHT[1], -LIGHT[2], 0.143, 0.14, -0.283],
    [-LIGHT[0], -LIGHT[1], 1 - LIGHT[2], LIGHT[0] - 1, LIGHT[1], LIGHT[2]],
  ].map(row => [0, 1, 2].map(i => LIGHT[i]! + cos * row[i]! + sin * row[i + 3]!))
  const full = 1 + saturation / 100
  const spread = 1 + contrast / 100
  return turned.map(row => {
    const [red, green, blue] = row.map((factor, i) => (factor * full + LIGHT[i]! * (1 - full)) * spread)
    return [red!, green!, blue!, brightness + 127.5 * (1 - spread)] as const
  })
}

function coloured(image: ImageData, rows: Colouring): ImageData {
  const { data } = image
  for (let i = 0; i < data.length; i += 4) {
    const red = data[i]!
    const green = data[i + 1]!
    const blue = data[i + 2]!
    rows.forEach((row, channel) => {
      data[i + channel] = row[0] * red + row[1] * green + row[2] * blue + row[3]
    })
  }
  return image
}

/** The middle of a square around each pixel, across and then down; see-through pixels lend no colour. */
function blurred(image: ImageData, across: number, down: number): ImageData {
  const { width, height, data } = image
  smear(data, Math.round(across), height, width * 4, width, 4)
  smear(data, Math.round(down), width, 4, height, width * 4)
  return image
}

/** Blurs each line of an image; a sum runs along it, which takes up a pixel in front and lets go of one behind. */
function smear(data: Uint8ClampedArray, radius: number, lines: number, lineStep: number, length: number, step: number) {
  if (radius < 1) return
  const source = data.slice()
  for (let line = 0; line < lines; line++) {
    const first = line * lineStep
    const last = first + (length - 1) * step
    let [red, green, blue, alpha] = [0, 0, 0, 0]
    for (let place = -radius; place < length + radius; place++) {
      const taken = Math.min(last, Math.max(first, first + place * step))
      const seen = source[taken + 3]!
      red += source[taken]! * seen
      green += source[taken + 1]! * seen
      blue += source[taken + 2]! * seen
      alpha += seen
      const at = first + (place - radius) * step
      if (at < first) continue
      if (alpha) {
        data[at] = red / alpha
        data[at + 1] = green / alpha
        data[at + 2] = blue / alpha
      }
      data[at + 3] = alpha / (radius * 2 + 1)
      const left = Math.max(first, at - radius * step)
      const gone = source[left + 3]!
      red -= source[left]! * gone
      green -= source[left + 1]! * gone
      blue -= source[left + 2]! * gone
      alpha -= gone
    }
  }
}
