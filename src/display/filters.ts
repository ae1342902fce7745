/** Filters, computed on pixels: not every canvas has them built in. */
import type { Filter } from './kind'

export function filtered(image: ImageData, filter: Filter): ImageData {
  if (filter[0] === 'blur') return blurred(image, filter[1], filter[2])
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
  const pass = (radius: number, lines: number, length: number, step: number, lineStep: number): void => {
    const size = radius * 2 + 1
    if (radius < 1) return
    const source = data.slice()
    for (let line = 0; line < lines; line++) {
      const at = (place: number) => (line * lineStep + Math.max(0, Math.min(length - 1, place)) * step) * 4
      const sum = [0, 0, 0, 0]
      const count = (place: number, sign: number): void => {
        const i = at(place)
        const alpha = source[i + 3]! * sign
        for (let channel = 0; channel < 3; channel++) sum[channel]! += source[i + channel]! * alpha
        sum[3]! += alpha
      }
      for (let place = -radius; place <= radius; place++) count(place, 1)
      for (let place = 0; place < length; place++) {
        const i = at(place)
        for (let channel = 0; channel < 3; channel++) data[i + channel] = sum[3] ? sum[channel]! / sum[3]! : 0
        data[i + 3] = sum[3]! / size
        count(place + radius + 1, 1)
        count(place - radius, -1)
      }
    }
  }
  pass(Math.round(across), height, width, 1, width)
  pass(Math.round(down), width, height, width, 1)
  return image
}
