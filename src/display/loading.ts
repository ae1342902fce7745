/** Loads the pictures and sounds that a list names. */
import { callHelpers } from './file-helpers'
import { get, type Opened, OVERTAKEN, open } from './files'
import { images } from './images'
import { sounds } from './sound'

interface Entry {
  readonly src: string
  readonly id: string
}
/** The milliseconds before a file is asked for again. */
const PAUSE = 2000
/** What has failed so often, though the list could be had each time, isn't there or can't be used. */
const TRIES = 3

/** Reports the part that is done, from 0 to 1. What hasn't come by then is asked for again while the game is played. */
export async function loadAll(list: string, report: (part: number) => void): Promise<void> {
  const helpers = callHelpers()
  const entries = await insist(list)
  /** All that failed wait together until the list can be had. */
  let standing: Promise<unknown> | null = null
  const untilItStands = async (): Promise<void> => {
    await pause()
    standing ??= insist(list)
    await standing
    standing = null
  }
  const late: Entry[] = []
  const load = async (entry: Entry): Promise<void> => {
    const { src, id } = entry
    for (let tries = 1; tries <= TRIES; tries++)
      try {
        await keep(id, (await helpers.open(src, tries > 1)) ?? (await open(src, tries > 1)))
        return
      } catch (error) {
        console.log(`${src} is missing:`, error)
        // The others don't wait for it.
        if (error === OVERTAKEN) break
        if (tries < TRIES) await untilItStands()
      }
    late.push(entry)
  }
  // Sounds take longest to unpack. So they come first, and nothing has to wait for them in the end.
  const isSound = ({ src }: Entry): boolean => src.endsWith('.mp3')
  const sorted = [...entries].sort((one, other) => +isSound(other) - +isSound(one))
  let done = 0
  await Promise.all(sorted.map(entry => load(entry).then(() => report(++done / entries.length))))
  Promise.all(late.map(load)).then(helpers.dismiss)
}

async function keep(id: string, file: Opened): Promise<void> {
  if (file instanceof ArrayBuffer) await sounds.add(id, file)
  else images[id] = file
}

/** Without the list there is nothing to play: it is asked for until it comes whole. */
async function insist(list: string): Promise<readonly Entry[]> {
  for (;;)
    try {
      const { manifest } = JSON.parse(await get(list, 'text', true))
      return [...manifest]
    } catch (error) {
      console.log(`${list} is missing:`, error)
      await pause()
    }
}

const pause = (): Promise<void> => new Promise(resolve => setTimeout(resolve, PAUSE))
