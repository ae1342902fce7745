/** Turns the sources below `art/` into pictures of exactly the catalogue's size. */
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { Resvg, renderAsync } from '@resvg/resvg-js'
import { type Picture, pictures } from '../art/catalogue'

const require = createRequire(import.meta.url)
export const font = (file: string) => require.resolve(`@expo-google-fonts/${file}`)
export const fonts = [
  font('fredoka/400Regular/Fredoka_400Regular.ttf'),
  font('fredoka/500Medium/Fredoka_500Medium.ttf'),
  font('fredoka/600SemiBold/Fredoka_600SemiBold.ttf'),
  font('fredoka/700Bold/Fredoka_700Bold.ttf'),
]

const artFolder = new URL('../art/', import.meta.url)
const read = (name: string): string => readFileSync(new URL(`${name}.svg`, artFolder), 'utf8')
const palette = [...read('palette').matchAll(/<(\w+Gradient) id="([^"]+)".*?<\/\1>/gs)].map(([text, , id]) => ({
  id: id!,
  text,
}))

/** The picture as SVG text, ready to paint. */
export const svgOf = (id: string): string => svgFrom(pictures[id as 'alpha'])
export const svgFrom = (picture: Picture): string => withOthers(alone(picture))

/** What pictures want to swap in their sources, but isn't there. */
export const lostSwaps = new Set<string>()

function alone([width, height, source, swaps]: Picture): string {
  const [file, part] = source.split('#')
  let text = read(file!)
  for (const [from, to] of Object.entries(swaps ?? {})) {
    if (!text.includes(from)) lostSwaps.add(`art/${file}.svg has no ${from} that could become ${to}`)
    text = text.replaceAll(from, to)
  }
  let [root] = text.match(/<svg[^>]*>/)!
  const body = text.slice(text.indexOf(root) + root.length)
  let box = root.match(/viewBox="([^"]+)"/)?.[1]
  let style = ''
  if (part) {
    box = new RegExp(`<[^>]*id="${part}"[^>]*>`).exec(body)?.[0].match(/data-box="([^"]+)"/)?.[1]
    if (!box) throw new Error(`${file}.svg has no part "${part}" with a data-box`)
    style = `<style>svg > g { display: none } svg > #${part} { display: inline }</style>`
  }
  const used = palette.filter(paint => body.includes(`url(#${paint.id})`) && !body.includes(`id="${paint.id}"`))
  root =
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
    `width="${width}" height="${height}" viewBox="${box ?? `0 0 ${width} ${height}`}" preserveAspectRatio="none">`
  return `${root}${style}<defs>${used.map(paint => paint.text).join('')}</defs>${body}`
}

/**
 * A picture may show other sources: `<image href="pets/cat" x="0" y="0" width="212" height="196"/>`.
 * They stand in it whole, with a name of their own before all their ids.
 */
const withOthers = (svg: string): string =>
  svg.replace(/<image href="([^:"]+)" (.+?) width="(.+?)" height="(.+?)"\/>/g, (_, source, place, width, height) => {
    const own = source.replace(/\W/g, '-')
    const named = alone([width, height, source])
      .replace(/(id="|url\(#|href="#|> #)/g, `$1${own}-`)
      .replaceAll('svg > ', `#${own} > `)
      .replace('<svg', `<svg id="${own}" ${place}`)
    return withOthers(named)
  })

const options = { font: { fontFiles: fonts, loadSystemFonts: false, defaultFontFamily: 'Fredoka' } }
export const paint = (svg: string): Resvg => new Resvg(svg, options)
/** The same on other threads, for many at once. */
export const paintAside = (svg: string) => renderAsync(svg, options)
