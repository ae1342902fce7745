/**
 * Tells who shows a picture or a clip, and the shortest way down to it from every scene.
 *   npm run where -- _28 hitaplace
 * A way names each clip with the state or frame on which it shows the next one, as `npm run show` takes it.
 */
import { pictures } from '../art/catalogue'
import { kindsIn } from '../src/library/compile'
import { definitions as library } from '../src/library/registry'
import { at, opened, standsSince } from '../src/library/tracks'

const users = new Map<string, Set<string>>()
for (const [name, definition] of Object.entries(library))
  for (const kind of kindsIn(definition)) users.set(kind, (users.get(kind) ?? new Set()).add(name))

/** The parts in which a clip shows something, each with the first frame. */
function places(name: string, what: string): [part: string, frame: number][] {
  const { frames, figure } = library[name]!
  return Object.entries(figure).flatMap(([part, child]) => {
    const [kind, , , { on }] = opened(child)
    for (let frame = 0; frame < frames; frame++)
      if (standsSince(on, frame) !== null && at<unknown>(kind, frame)[0] === what) return [[part, frame]]
    return []
  })
}

function showing(name: string, what: string): string {
  const frame = Math.min(...places(name, what).map(([, frame]) => frame))
  if (frame === 0) return name
  const label = Object.entries(library[name]!.labels).find(([, from]) => from === frame)
  return `${name}@${label?.[0] ?? frame}`
}

/** From the thing itself up to what nobody places: scenes and screens. */
function waysTo(thing: string): string[] {
  const ways = new Map([[thing, thing]])
  for (const [name, way] of ways)
    for (const user of users.get(name) ?? [])
      if (!ways.has(user) && places(user, name).length) ways.set(user, `${showing(user, name)} › ${way}`)
  ways.delete(thing)
  return [...ways].filter(([name]) => !users.has(name)).map(([, way]) => way)
}

for (const thing of process.argv.slice(2)) {
  const picture = pictures[thing as 'alpha'] as (typeof pictures)['alpha'] | undefined
  if (!picture && !(thing in library)) {
    console.log(`There is no picture or clip ${thing}.`)
    process.exitCode = 1
    continue
  }
  console.log(picture ? `${thing}, ${picture[0]} x ${picture[1]}, ${picture[2]}` : thing)
  for (const user of users.get(thing) ?? [])
    for (const [part, frame] of places(user, thing)) console.log(`  ${user}, as ${part} from frame ${frame} on`)
  for (const way of waysTo(thing)) console.log(`  ${way}`)
}
