/** The loaded pictures by id, and where each of them is see-through. */
export type Picture = ImageBitmap | HTMLCanvasElement | HTMLImageElement
export const images: { [id: string]: Picture } = {}

/** Makes a picture of a file, ready to be painted. Older iPads have no bitmaps; there a plain image serves. */
export const unpack = (file: Blob): Promise<Picture> =>
  'createImageBitmap' in self ? createImageBitmap(file) : load(URL.createObjectURL(file))

async function load(address: string): Promise<Picture> {
  const image = new Image()
  image.src = address
  await image.decode()
  URL.revokeObjectURL(address)
  return image
}

/** One bit a pixel, set where the picture draws; made at the picture's first hit test. */
const drawn = new WeakMap<Picture, Uint8Array>()

function bitsOf(picture: Picture): Uint8Array {
  const known = drawn.get(picture)
  if (known) return known
  const { width, height } = picture
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  const context = canvas.getContext('2d', { willReadFrequently: true })!
  context.drawImage(picture, 0, 0)
  const { data } = context.getImageData(0, 0, width, height)
  const bits = new Uint8Array((width * height + 7) >> 3)
  for (let i = 0; i < width * height; i++) if (data[i * 4 + 3]! > 1) bits[i >> 3]! |= 1 << (i & 7)
  drawn.set(picture, bits)
  return bits
}

export function pictureDrawsAt(id: string, x: number, y: number): boolean {
  const picture = images[id]
  if (!picture || x < 0 || y < 0 || x >= picture.width || y >= picture.height) return false
  const pixel = Math.floor(y) * picture.width + Math.floor(x)
  return Boolean(bitsOf(picture)[pixel >> 3]! & (1 << (pixel & 7)))
}
