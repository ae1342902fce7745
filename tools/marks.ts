/**
 * What pictures and clips look like and do, in short marks, for `npm run changed`:
 *   tsx tools/marks.ts pictures               the sources of all pictures
 *   tsx tools/marks.ts clips _28 _29          all clips, where these pictures count as others than before
 *   tsx tools/marks.ts views _28 Level1:12    these, painted: a picture, and a clip on its frame 12
 */
import { createHash } from 'node:crypto'
import { pictures } from '../art/catalogue'
import * as clips from '../src/clips'
import { type Kind, matrixAt, type Part } from '../src/display/kind'
import { extent } from '../src/display/painter'
import { sounds } from '../src/display/sound'
import { game, reports } from '../src/game'
import { properties } from '../src/library/properties'
import { kindOf } from '../src/library/registry'
import { onStage, svgOfClip } from './looks'
import { svgOf } from './painter'
import { SvgContext } from './svg-context'

export interface Marks {
  /** Of each frame, what the clip says about it itself, and of some frames what is painted with all that it holds. */
  readonly own: readonly string[]
  readonly painted: { readonly [frame: number]: string }
  /** How it plays, what it reports, and what is heard. */
  readonly plays: string
  /** The clips and pictures that it shows. */
  readonly holds: readonly string[]
}
export interface View {
  readonly svg: string
  readonly box: readonly number[]
}

/** Frames on which other things stand there are painted, and every so many of the others. */
const STEP = 6

const mark = (text: string): string =>
  createHash('sha1')
    .update(text.replace(/-?\d+\.\d+(e-\d+)?/g, number => (+number).toFixed(2)))
    .digest('base64')
    .slice(0, 8)

const drawings = new WeakMap<object, string>()
function shownBy({ kind, picture, drawing }: Part): string {
  if (!drawing) return picture ?? kind!().name
  if (!drawings.has(drawing)) drawings.set(drawing, mark(JSON.stringify(drawing)))
  return drawings.get(drawing)!
}
function ownMark(kind: Kind, frame: number): string {
  const parts = kind.lists[frame]!.map(slot => {
    const part = kind.parts[slot]!
    const { name, alphas, alpha, frames, mask, filter, glow } = part
    const look = [alphas?.[frame] ?? alpha, frames?.[frame], mask?.at(frame), filter, glow]
    return [name, shownBy(part), matrixAt(part, frame), look]
  })
  return mark(JSON.stringify([kind.labelAt[frame], parts]))
}

function played(name: string): string {
  const heard: unknown[] = []
  for (const report of reports) game[report] = () => void heard.push(report)
  sounds.play = id => {
    heard.push(id)
    return { volume: 1, over: true, stop: () => void heard.push(`${id} ends`) }
  }
  const { clip, stage } = onStage(name)
  for (let tick = 0; tick < 2 * clip.kind.length; tick++) {
    stage.tick()
    heard.push(clip.frame)
    if (clip.playing) continue
    if (clip.frame === clip.kind.length - 1) break
    clip.playFrom(clip.frame + 1)
  }
  return mark(heard.join())
}

function painted(name: string): { [frame: number]: string } {
  const { clip, stage } = onStage(name)
  const marks: { [frame: number]: string } = {}
  const { length, lists } = clip.kind
  for (let frame = 0; frame < length; frame++) {
    if (frame % STEP && lists[frame] === lists[frame - 1]) continue
    clip.stopAt(frame)
    stage.tick()
    marks[frame] = mark(svgOfClip(clip).replace(/id="[a-z]\d+"|url\(#[a-z]\d+\)/g, ''))
  }
  return marks
}

function marksOf(name: string): Marks {
  const kind = kindOf(name)
  let plays: string
  try {
    plays = played(name)
  } catch (error) {
    plays = String(error)
  }
  return {
    own: kind.lists.map((_, frame) => ownMark(kind, frame)),
    painted: painted(name),
    plays,
    holds: kind.parts.filter(({ drawing }) => !drawing).map(shownBy),
  }
}

function view(word: string): View {
  const [name, frame] = word.split(':')
  if (frame === undefined) {
    const [width, height] = pictures[name as 'alpha']
    const svg = `<image width="${width}" height="${height}" xlink:href="${SvgContext.pictureOf(name!)}"/>`
    return { svg, box: [0, 0, width, height] }
  }
  const { clip, stage } = onStage(name!)
  clip.stopAt(+frame)
  stage.tick()
  const box = extent(clip)
  // Things wait beside a scene: of that only the stage counts.
  const { width, height } = properties
  return { svg: svgOfClip(clip), box: box[2] - box[0] > 2 * width ? [0, 0, width, height] : box }
}

function allClips(others: readonly string[]): { readonly [name: string]: Marks } {
  // The same chance every time.
  let seed = 1
  Math.random = () => (seed = (seed * 16807) % 2147483647) / 2147483647
  SvgContext.pictureOf = id => (others.includes(id) ? `another ${id}` : id)
  return Object.fromEntries(Object.keys(clips).map(name => [name, marksOf(name)]))
}

const [question, ...words] = process.argv.slice(2)
const answers = {
  pictures: (): { readonly [id: string]: string } =>
    Object.fromEntries(Object.keys(pictures).map(id => [id, mark(svgOf(id))])),
  clips: () => allClips(words),
  views: () => words.map(view),
}
export type Answers = { readonly [Q in keyof typeof answers]: ReturnType<(typeof answers)[Q]> }
process.stdout.write(JSON.stringify(answers[question as keyof Answers]()))
