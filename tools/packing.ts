/** Packs painted pictures as small as they can be without looking any different. */
import sharp, { type OutputInfo } from 'sharp'

/** Palettes from small to large, each with the difference that is allowed: where a smaller one is off by more, a better one follows. */
const PALETTES = [
  { quality: 95, limit: 1.8 },
  { quality: 100, limit: 2.5 },
]

/** What is only shown `small` bears a palette in any case. */
export async function packPng(png: Buffer, small = false): Promise<Buffer> {
  const { data, info } = await sharp(png).ensureAlpha().raw().toBuffer({ resolveWithObject: true })
  for (const { quality, limit } of PALETTES) {
    const packed = await sharp(png).png({ palette: true, quality, effort: 7, compressionLevel: 9 }).toBuffer()
    if (small || isLike(data, await sharp(packed).ensureAlpha().raw().toBuffer(), info, limit)) return packed
  }
  const raw = { width: info.width, height: info.height, channels: 4 } as const
  return sharp(evened(data, info.width), { raw }).png({ compressionLevel: 9, adaptiveFiltering: true }).toBuffer()
}

export const packJpeg = (png: Buffer): Promise<Buffer> => sharp(png).jpeg({ quality: 82, mozjpeg: true }).toBuffer()

/** Takes the finest differences between neighbours, of one step of 256, out of the colours: nobody sees them, but they fill a file. */
function evened(pixels: Buffer, width: number): Buffer {
  const even = Buffer.from(pixels)
  for (let i = 4; i < even.length; i++) {
    const isFirst = i % (width * 4) < 4
    const isEdge = i % 4 === 3 && (even[i] === 0 || even[i] === 255)
    if (!isFirst && !isEdge)
      even[i] = Math.min(255, Math.max(0, even[i - 4]! + Math.round((even[i]! - even[i - 4]!) / 3) * 3))
  }
  return even
}

/** The eye mixes dots that lie side by side, so squares are compared. */
const SIDE = 4
/** The part of a picture's squares that may be off by more. */
const STRAYS = 0.01

function isLike(one: Buffer, other: Buffer, { width, height }: OutputInfo, limit: number): boolean {
  const across = Math.ceil(width / SIDE)
  const sums = new Float32Array(across * Math.ceil(height / SIDE) * 4)
  const drawn = new Uint8Array(sums.length / 4)
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i += 4) {
      const [alpha, otherAlpha] = [one[i + 3]!, other[i + 3]!]
      if (!alpha && !otherAlpha) continue
      const square = Math.floor(y / SIDE) * across + Math.floor(x / SIDE)
      drawn[square] = 1
      for (let c = 0; c < 3; c++) sums[square * 4 + c]! += (one[i + c]! * alpha - other[i + c]! * otherAlpha) / 255
      sums[square * 4 + 3]! += alpha - otherAlpha
    }
  let squares = 0
  let strays = 0
  for (const [square, isDrawn] of drawn.entries()) {
    squares += isDrawn
    if (sums.subarray(square * 4, square * 4 + 4).some(sum => Math.abs(sum) > limit * SIDE ** 2)) strays++
  }
  return strays <= squares * STRAYS
}
