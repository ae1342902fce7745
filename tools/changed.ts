/**
 * Tells which pictures and clips look, move or sound otherwise than before a change, and paints them before and after.
 *   npm run changed                              since the last commit
 *   npm run changed -- main /tmp/changed.png     since another one; a second sheet is /tmp/changed-2.png
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Marks } from './marks'
import { paint } from './painter'
import { PAIRS, sheetOf } from './pairs'
import { ask, askBoth, lookBack, root } from './past'

const words = process.argv.slice(2)
const target = words.find(word => word.endsWith('.png')) ?? join(root, '.cache/changed.png')
const since = words.find(word => word !== target) ?? 'HEAD'
/** More than these nobody looks at. */
const SHEETS = 4

function say(what: string, names: readonly string[]): void {
  if (names.length) console.log(`${names.length} ${what}: ${names.join(' ')}`)
}
function sayNewAndGone(kind: string, before: object, after: object): void {
  const lacking = (some: object, others: object) => Object.keys(others).filter(name => !(name in some))
  say(`new ${kind}`, lacking(before, after))
  say(`${kind} are gone`, lacking(after, before))
}

/** A source with many parts may have changed in another one, so the painted pictures are compared. */
async function changedPictures(past: string): Promise<string[]> {
  const [before, after] = await askBoth(past, 'pictures')
  sayNewAndGone('pictures', before, after)
  const ids = Object.keys(after).filter(id => id in before && after[id] !== before[id])
  if (!ids.length) return []
  const [old, now] = await askBoth(past, 'views', ...ids)
  return ids.filter((_, i) => old[i]!.svg !== now[i]!.svg)
}

/** The frames on which a clip looks otherwise. */
function framesOf(before: Marks, after: Marks): number[] {
  const own = after.own.flatMap((mark, frame) => (mark === before.own[frame] ? [] : [frame]))
  const painted = Object.keys(after.painted).map(Number)
  return own.length ? own : painted.filter(frame => after.painted[frame] !== before.painted[frame])
}

async function paintAll(past: string, things: string[]): Promise<void> {
  for (let sheet = 1; things.length && sheet <= SHEETS; sheet++) {
    const shown = things.splice(0, PAIRS)
    const file = sheet === 1 ? target : target.replace(/(?=\.png$)/, `-${sheet}`)
    const image = paint(sheetOf(shown, ...(await askBoth(past, 'views', ...shown)))).render()
    writeFileSync(file, image.asPng())
    console.log(`before and after: ${file}`)
  }
  if (things.length) console.log(`${things.length} more are not painted`)
}

await lookBack(since, async past => {
  const pictures = await changedPictures(past)
  const [old, now] = await Promise.all([ask(past, 'clips'), ask(root, 'clips', ...pictures)])
  sayNewAndGone('clips', old, now)
  const clips = new Map<string, number[]>()
  const playing: string[] = []
  for (const [name, after] of Object.entries(now)) {
    const before = old[name]
    if (!before) continue
    const frames = framesOf(before, after)
    if (frames.length) clips.set(name, frames)
    else if (after.own.length !== before.own.length || after.plays !== before.plays) playing.push(name)
  }
  const reaches = (name: string): boolean =>
    now[name]?.holds.some(part => clips.has(part) || pictures.includes(part) || reaches(part)) ?? false
  /** What hasn't changed itself, but holds something that has. */
  const holds = (name: string): boolean => now[name]!.own.join() === old[name]!.own.join() && reaches(name)
  const names = [...clips.keys()]
  const themselves = names.filter(name => !holds(name))
  const around = names.filter(holds)
  say('pictures look otherwise', pictures)
  say('clips look otherwise', themselves)
  say('clips hold one of these', around)
  say('clips play otherwise', playing)
  if (!pictures.length && !names.length && !playing.length) console.log(`All looks and plays as in ${since}.`)
  // What stands in the middle of a change shows it best.
  const views = [...themselves, ...around].map(name => `${name}:${clips.get(name)![clips.get(name)!.length >> 1]}`)
  await paintAll(past, [...pictures, ...views])
})
