/** Packs painted pictures as small as they can be without looking any different. */
import sharp, { type OutputInfo } from 'sharp'

/** Palettes from small to large, each with the difference, in steps of 256, that it may make; if it makes more, the next one is tried. */
const PALETTES = [
  { quality: 95, limit: 3.5 },
  { quality: 100, limit: 6 },
]

/** What is only shown `small` bears a palette in any case. */
export async function packPng(png: Buffer, small = false): Promise<Buffer> {
  const { data, info } = await sharp(png).ensureAlpha().raw().toBuffer({ resolveWithObject: true })
  for (const { quality, limit } of PALETTES) {
    const packed = await sharp(png).png({ palette: true, quality, effort: 7, compressionLevel: 9 }).toBuffer()
    if (small || isLike(data, await sharp(packed).ensureAlpha().raw().toBuffer(), info, limit)) return packed
  }
  const raw = { width: info.width, height: info.height, channels: 4 } as const
  const even = sharp(evened(data, info.width), { raw })
  if ((await even.stats()).isOpaque) even.removeAlpha()
  // Which way of writing takes less room differs from picture to picture.
  const [plain, filtered] = await Promise.all(
    [false, true].map(adaptiveFiltering => even.clone().png({ compressionLevel: 9, adaptiveFiltering }).toBuffer()),
  )
  return plain!.length < filtered!.length ? plain! : filtered!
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

/** Dots that are off stand out where many of them lie together, so the worst square of the picture decides. */
const SIDE = 16

function isLike(one: Buffer, other: Buffer, { width, height }: OutputInfo, limit: number): boolean {
  const across = Math.ceil(width / SIDE)
  const sums = new Float32Array(across * Math.ceil(height / SIDE))
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i += 4) {
      const [alpha, otherAlpha] = [one[i + 3]!, other[i + 3]!]
      let most = Math.abs(alpha - otherAlpha)
      for (let c = i; c < i + 3; c++) most = Math.max(most, Math.abs(one[c]! * alpha - other[c]! * otherAlpha) / 255)
      sums[Math.floor(y / SIDE) * across + Math.floor(x / SIDE)]! += most ** 2
    }
  return sums.every(sum => Math.sqrt(sum) / SIDE <= limit)
}
