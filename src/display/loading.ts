/** Loads the pictures and sounds that a list names, many at once. */
import { images } from './images'
import { sounds } from './sound'

interface Entry {
  readonly src: string
  readonly id: string
}
const AT_ONCE = 20
/** The milliseconds before a file is asked for again. */
const PAUSE = 2000

/** Reports the part that is done, from 0 to 1. What can't be loaded is left out. */
export async function loadAll(list: string, report: (part: number) => void): Promise<void> {
  const { manifest: entries }: { manifest: readonly Entry[] } = await (await insist(list)).json()
  let begun = 0
  let done = 0
  const work = async (): Promise<void> => {
    while (begun < entries.length) {
      const { src, id } = entries[begun++]!
      await load(src, id).catch(error => console.log(`${src} is missing:`, error))
      report(++done / entries.length)
    }
  }
  await Promise.all(Array.from({ length: AT_ONCE }, work))
}

async function load(src: string, id: string): Promise<void> {
  const file = await get(src)
  if (src.endsWith('.mp3')) await sounds.add(id, await file.arrayBuffer())
  else images[id] = await createImageBitmap(await file.blob())
}

/** Without the list there is nothing to play: it is asked for until it comes. */
const insist = (src: string): Promise<Response> =>
  get(src).catch(async error => {
    console.log(`${src} is missing:`, error)
    await new Promise(resolve => setTimeout(resolve, PAUSE))
    return insist(src)
  })

async function get(src: string): Promise<Response> {
  const response = await fetch(src)
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`)
  return response
}
