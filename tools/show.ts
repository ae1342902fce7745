/**
 * Paints clips on frames of theirs, as the game does, to look at what was drawn.
 *   npm run show -- Eyefrontblink:0,5,8 /tmp/eyes.png            frames 0, 5 and 8, played up to from the start
 *   npm run show -- Mc_Babystp1@normal5 /tmp/doctor.png          the state `normal5`
 *   npm run show -- box_dhld@+1:7 /tmp/board.png                 played from frame 1 on, 7 ticks later
 *   npm run show -- bodyBabyclapingDoctor:0,5 Heart001:40 x.png  several clips on one sheet
 *   npm run show -- Level1:30 x.png --stage                      the 800 x 480 stage, whatever stands beside it
 */
import { writeFileSync } from 'node:fs'
import { extent } from '../src/display/painter'
import { onStage, svgOfClip } from './looks'
import { paint } from './painter'

const words = process.argv.slice(2)
const whole = words.includes('--stage')
const target = words.find(word => word.endsWith('.png')) ?? 'show.png'
const CELL = whole ? 800 : 360
const HEIGHT = whole ? 480 : CELL

const cells: string[] = []
for (const word of words.filter(word => word !== target && !word.startsWith('--'))) {
  const [, name, state, frames = '0'] = /^([^@:]+)(?:@([^:]+))?(?::(.+))?$/.exec(word)!
  for (const frame of frames.split(',')) {
    const { clip, stage } = onStage(name!)
    const [, plays, place] = /^(\+?)(.*)$/.exec(state ?? '')!
    const where = /^\d+$/.test(place!) ? Number(place) : place!
    if (plays) clip.playFrom(where)
    else if (state) clip.stopAt(where)
    for (let tick = 0; tick <= Number(frame); tick++) stage.tick()
    // What waits beside the stage would trip the painter.
    for (const part of whole ? clip.partNames.map(name => clip.part(name)) : [])
      if (part && (part.x < -100 || part.x > 900)) part.visible = false
    const [left, top, right, bottom] = whole ? [0, 0, 800, 480] : extent(clip)
    const scale = whole ? 1 : Math.min(4, (CELL - 30) / Math.max(right - left, bottom - top))
    const svg = svgOfClip(clip, [scale, 0, 0, scale, -left * scale, -top * scale])
    const x = (cells.length % 4) * CELL
    const y = Math.floor(cells.length / 4) * HEIGHT
    cells.push(
      `<svg x="${x}" y="${y}" width="${CELL - 4}" height="${HEIGHT - 4}"><rect width="100%" height="100%" fill="#BFE0EE"/>` +
        `<g transform="translate(${whole ? 0 : 10} ${whole ? 0 : 5})">${svg}</g>` +
        `<text x="8" y="${HEIGHT - 10}" font-size="13">${name}${state ? ` ${state}` : ''} · ${frame}</text></svg>`,
    )
  }
}
if (!cells.length) {
  console.log('Name what you want to see, such as Eyefrontblink:0,5,8')
  process.exit(1)
}
const width = Math.min(4, cells.length) * CELL
const height = Math.ceil(cells.length / 4) * HEIGHT
const sheet =
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}">` +
  `${cells.join('')}</svg>`
writeFileSync(target, paint(sheet).render().asPng())
console.log(`${cells.length} views on ${target}`)
