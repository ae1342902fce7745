/** Loads the pictures and sounds that a list names. */
import { callHelpers } from './file-helpers'
import { get, type Opened, open, SILENCE } from './files'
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
/** What nobody answers for takes longest, so that it is given up sooner. */
const SILENCES = 2

/** Reports the part that is done, from 0 to 1. What can't be loaded is left out. */
export async function loadAll(list: string, report: (part: number) => void): Promise<void> {
  const helpers = callHelpers()
  const entries = await insist(list)
  let done = 0
  /** All that failed wait together until the list can be had. */
  let standing: Promise<unknown> | null = null
  const untilItStands = async (): Promise<void> => {
    await pause()
    standing ??= insist(list)
    await standing
    standing = null
  }
  const load = async ({ src, id }: Entry): Promise<void> => {
    let silences = 0
    for (let tries = 1; tries <= TRIES; tries++)
      try {
        await keep(id, (await helpers.open(src, tries > 1)) ?? (await open(src, tries > 1)))
        break
      } catch (error) {
        console.log(`${src} is missing:`, error)
        if (error === SILENCE && ++silences === SILENCES) break
        if (tries < TRIES) await untilItStands()
      }
    report(++done / entries.length)
  }
  // Sounds take longest to unpack. So they come first, and nothing has to wait for them in the end.
  const isSound = ({ src }: Entry): boolean => src.endsWith('.mp3')
  await Promise.all([...entries].sort((one, other) => +isSound(other) - +isSound(one)).map(load))
  helpers.dismiss()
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
