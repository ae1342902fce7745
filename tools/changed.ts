/**
 * Tells which pictures and clips look, move or sound otherwise than before a change, and paints them before and after.
 *   npm run changed                              since the last commit
 *   npm run changed -- main /tmp/changed.png     since another one; a second sheet is /tmp/changed-2.png
 */
import { execFile, execFileSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import type { Marks } from './marks'
import { paint } from './painter'
import { PAIRS, sheetOf } from './pairs'

const root = fileURLToPath(new URL('..', import.meta.url))
const words = process.argv.slice(2)
const target = words.find(word => word.endsWith('.png')) ?? join(root, '.cache/changed.png')
const since = words.find(word => word !== target) ?? 'HEAD'

/** More than these nobody looks at. */
const SHEETS = 4

/** The project as it was, with today's tools: whatever they may have learned, both are looked at in the same way. */
function checkOut(): string {
  mkdirSync(join(root, '.cache'), { recursive: true })
  const folder = mkdtempSync(join(root, '.cache/before-'))
  const git = (...words: string[]) =>
    execFileSync('git', words, { cwd: root, env: { ...process.env, GIT_INDEX_FILE: join(folder, '.index') } })
  git('read-tree', since)
  git('checkout-index', '--all', `--prefix=${folder}/`)
  rmSync(join(folder, 'tools'), { recursive: true })
  cpSync(join(root, 'tools'), join(folder, 'tools'), { recursive: true })
  return folder
}
const run = (folder: string, tool: string, ...words: string[]) =>
  promisify(execFile)(process.execPath, ['--import', 'tsx', join(folder, 'tools', tool), ...words], {
    cwd: root,
    maxBuffer: 2 ** 30,
  })
const ask = async (folder: string, ...things: string[]) => JSON.parse((await run(folder, 'marks.ts', ...things)).stdout)
async function marksIn(folder: string): Promise<{ readonly [name: string]: Marks }> {
  // It writes down which clips are missing, which all others have to know. Faults are not asked for here.
  await run(folder, 'library.ts').catch(() => {})
  return ask(folder)
}

/** The frames on which something looks otherwise. */
function framesOf(before: Marks, after: Marks): number[] {
  const own = after.own.flatMap((mark, frame) => (mark === before.own[frame] ? [] : [frame]))
  if (own.length) return own
  return Object.keys(after.painted)
    .map(Number)
    .filter(frame => after.painted[frame] !== before.painted[frame])
}

function say(what: string, names: readonly string[]): void {
  if (names.length) console.log(`${names.length} ${what}: ${names.join(' ')}`)
}

const folder = checkOut()
try {
  const [old, now] = await Promise.all([marksIn(folder), marksIn(root)])
  const changed = new Map<string, number[]>()
  const moving: string[] = []
  for (const [name, after] of Object.entries(now)) {
    const before = old[name]
    if (!before) continue
    const frames = framesOf(before, after)
    if (frames.length) changed.set(name, frames)
    else if (after.own.length !== before.own.length || after.plays !== before.plays) moving.push(name)
  }
  const reaches = (name: string): boolean => now[name]?.holds.some(part => changed.has(part) || reaches(part)) ?? false
  /** What hasn't changed itself, but holds something that has. */
  const holds = (name: string): boolean => now[name]!.own.join() === old[name]!.own.join() && reaches(name)
  const names = [...changed.keys()]
  const themselves = names.filter(name => !holds(name))
  const around = names.filter(holds)
  const missingIn = (marks: object, others: object) => Object.keys(others).filter(name => !(name in marks))
  say('new', missingIn(old, now))
  say('gone', missingIn(now, old))
  say('look otherwise', themselves)
  say('hold one of these', around)
  say('play otherwise', moving)
  if (!names.length && !moving.length) console.log(`Everything looks and plays as in ${since}.`)

  // What stands in the middle of a change shows it best.
  const shown = [...themselves, ...around].map(name => {
    const frames = changed.get(name)!
    return now[name]!.plays ? `${name}:${frames[frames.length >> 1]}` : name
  })
  for (let sheet = 1; shown.length && sheet <= SHEETS; sheet++) {
    const things = shown.splice(0, PAIRS)
    const file = sheet === 1 ? target : target.replace(/(?=\.png$)/, `-${sheet}`)
    const [before, after] = await Promise.all([ask(folder, ...things), ask(root, ...things)])
    writeFileSync(
      file,
      paint(sheetOf(things, before, after))
        .render()
        .asPng(),
    )
    console.log(`before and after: ${file}`)
  }
  if (shown.length) console.log(`${shown.length} more are not painted`)
} finally {
  rmSync(folder, { recursive: true })
}
