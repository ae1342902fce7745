import sharp from 'sharp'
import { expect, test } from 'vitest'
import { packPng } from '../tools/packing'
import { paint } from '../tools/painter'

/** Each spot fades out in a colour of its own. */
const spots = (colours: number): Buffer => {
  const all = Array.from({ length: colours }, (_, i) => {
    const place = `cx="${25 + (i % 6) * 50}" cy="${25 + Math.floor(i / 6) * 50}" r="25"`
    return (
      `<radialGradient id="g${i}"><stop stop-color="hsl(${(i * 360) / colours},90%,50%)"/>` +
      `<stop offset="1" stop-color="#fff"/></radialGradient><circle ${place} fill="url(#g${i})"/>`
    )
  })
  return paint(`<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300">${all.join('')}</svg>`)
    .render()
    .asPng()
}
const pixels = (png: Buffer) => sharp(png).flatten({ background: '#2f9fb5' }).raw().toBuffer()

test.each([
  ['two colours get a palette', 2, true],
  ['three dozen colours, all fading, keep what can be seen', 36, false],
])('%s', async (_, colours, palette) => {
  const painted = spots(colours)
  const packed = await packPng(painted)
  expect((await sharp(packed).metadata()).isPalette).toBe(palette)
  expect(packed.length).toBeLessThan(painted.length / 1.3)
  const [before, after] = await Promise.all([pixels(painted), pixels(packed)])
  const off = before.map((value, i) => Math.abs(value - after[i]!)).reduce((one, other) => Math.max(one, other))
  expect(off).toBeLessThanOrEqual(palette ? 16 : 2)
})
