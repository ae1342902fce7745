/**
 * Paints the pictures that changed, and writes the loading screen's font and the list of everything that the game loads.
 *   npm run pictures              paints
 *   npm run pictures -- --missing names the pictures that nobody has drawn yet
 */
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import jpeg from 'jpeg-js'
import { fileOf, type Picture, pictures } from '../art/catalogue'
import { soundFiles } from '../audio/files'
import { loadingFont } from './fonts'
import { lostSwaps, paint, standIn, svgFrom, svgOf } from './painter'

const assets = new URL('../assets/', import.meta.url)
const ledgerFile = new URL('images/.painted.json', assets)

/** The page's own pictures, which it shows around the game. */
const pagePictures: { readonly [file: string]: Picture } = {
  'Bg_Pause.jpg': [1600, 960, 'page/pause'],
  'portrait.png': [720, 720, 'page/turn'],
  'preloader_pimsy.png': [800, 600, 'page/loading'],
  'icon.png': [512, 512, 'page/icon'],
}

function main(): void {
  const ids = Object.keys(pictures)
  if (process.argv.includes('--missing')) {
    const missing = ids.filter(id => svgOf(id) === null)
    console.log([...missing, `${missing.length} of ${ids.length} pictures are not drawn yet`].join('\n'))
    return
  }
  mkdirSync(new URL('images/', assets), { recursive: true })
  const ledger: { [file: string]: string } = existsSync(ledgerFile) ? JSON.parse(readFileSync(ledgerFile, 'utf8')) : {}
  let painted = 0
  const update = (file: string, svg: string): void => {
    const mark = createHash('sha1').update(svg).digest('hex')
    const target = new URL(file, assets)
    if (ledger[file] === mark && existsSync(target)) return
    const image = paint(svg).render()
    const packed = file.endsWith('.jpg')
      ? jpeg.encode({ data: image.pixels, width: image.width, height: image.height }, 88).data
      : image.asPng()
    writeFileSync(target, packed)
    ledger[file] = mark
    painted++
  }
  for (const id of ids) update(fileOf(id), svgOf(id) ?? standIn(id))
  for (const [file, picture] of Object.entries(pagePictures)) update(file, svgFrom(picture)!)
  writeFileSync(ledgerFile, JSON.stringify(ledger))
  const files = new Set(ids.map(id => fileOf(id).slice('images/'.length)))
  for (const file of readdirSync(new URL('images/', assets)))
    if (!file.startsWith('.') && !files.has(file)) rmSync(new URL(`images/${file}`, assets))
  mkdirSync(new URL('fonts/', assets), { recursive: true })
  writeFileSync(new URL('fonts/Pacifico.otf', assets), loadingFont())
  const manifest = [
    ...ids.map(id => ({ src: fileOf(id), id })),
    ...Object.entries(soundFiles).map(([id, src]) => ({ id, src })),
  ]
  writeFileSync(new URL('manifest.json', assets), JSON.stringify({ manifest }))
  console.log(`${painted} of ${ids.length + Object.keys(pagePictures).length} pictures painted anew`)
  for (const fault of lostSwaps) console.log(fault)
  if (lostSwaps.size) process.exitCode = 1
}

main()
