/** Paints the pictures that changed, and writes the page's fonts and the list of everything that the game loads. */
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { fileOf, type Picture, pictures } from '../art/catalogue'
import { fileOf as soundFileOf, sounds } from '../audio/sounds'
import { pageFont, pageFonts } from './fonts'
import { packJpeg, packPng } from './packing'
import { lostSwaps, paintAside, svgFrom, svgOf } from './painter'

const assets = new URL('../assets/', import.meta.url)
const ledgerFile = new URL('../.cache/painted.json', assets)
/** A picture is painted anew when its source has changed, and all are when they are packed in another way. */
const packing = readFileSync(new URL('packing.ts', import.meta.url))

/** The page's own pictures, which it shows around the game. */
const pagePictures: { readonly [file: string]: Picture } = {
  'Bg_Pause.jpg': [1280, 768, 'page/pause'],
  'portrait.png': [720, 720, 'page/turn'],
  'preloader_pimsy.png': [800, 600, 'page/loading'],
  'icon.png': [192, 192, 'page/icon'],
}

async function main(): Promise<void> {
  const ids = Object.keys(pictures)
  for (const folder of ['images/', 'fonts/', '../.cache/']) mkdirSync(new URL(folder, assets), { recursive: true })
  // Without a ledger no mark matches and everything is painted. Deleting it is thus the way to
  // force that.
  const ledger: { [file: string]: string } = existsSync(ledgerFile) ? JSON.parse(readFileSync(ledgerFile, 'utf8')) : {}
  let painted = 0
  const update = async (file: string, svg: string): Promise<void> => {
    // The mark covers the bytes of the packing module and the finished SVG, with its swaps,
    // gradients and inner pictures. An edit to a source that doesn't alter this text paints
    // nothing.
    const mark = createHash('sha1').update(packing).update(svg).digest('hex')
    const target = new URL(file, assets)
    // A matching mark isn't enough: a file that was deleted from the assets has to be painted
    // again.
    if (ledger[file] === mark && existsSync(target)) return
    const png = (await paintAside(svg)).asPng()
    // The page's own PNGs count as small, so they take the first palette however much it changes
    // them.
    writeFileSync(target, await (file.endsWith('.jpg') ? packJpeg(png) : packPng(png, file in pagePictures)))
    ledger[file] = mark
    painted++
  }
  // All pictures are under way at once and share the ledger and the counter. The SVG texts are
  // made before any painting is awaited, which also fills `lostSwaps` for the report at the end.
  await Promise.all([
    ...ids.map(id => update(fileOf(id), svgOf(id))),
    ...Object.entries(pagePictures).map(([file, picture]) => update(file, svgFrom(picture))),
  ])
  // Written only once everything is painted. If one picture fails, the old ledger stays, and the
  // next run paints the changed ones again.
  writeFileSync(ledgerFile, JSON.stringify(ledger))
  // Whatever else lies in the images folder is deleted below, so nothing may be kept there by
  // hand. The names are cut by the length of `images/`, which relies on `fileOf` putting that in
  // front.
  const files = new Set(ids.map(id => fileOf(id).slice('images/'.length)))
  for (const file of readdirSync(new URL('images/', assets)))
    if (!files.has(file)) rmSync(new URL(`images/${file}`, assets))
  // The fonts don't go through the ledger; they are made on every run.
  for (const font of pageFonts) writeFileSync(new URL(`fonts/${font}.otf`, assets), pageFont(font))
  const manifest = [
    ...ids.map(id => ({ src: fileOf(id), id })),
    ...sounds.map(({ id }) => ({ id, src: soundFileOf(id) })),
  ]
  writeFileSync(new URL('manifest.json', assets), JSON.stringify({ manifest }))
  console.log(`${painted} of ${ids.length + Object.keys(pagePictures).length} pictures painted anew`)
  for (const fault of lostSwaps) console.log(fault)
  if (lostSwaps.size) process.exitCode = 1
}

await main()
