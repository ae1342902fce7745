/** Opens the game's files, from a server as well as from the folder that an app's web view shows the page from. */
import { type Picture, unpack } from './images'

/**
 * When nothing has come for so many milliseconds, of no file at all, those still on their way are given up; what has
 * begun to come gets more time, since it goes on as soon as the line does.
 */
const PATIENCE = 8000
const MORE_PATIENCE = 16_000
/** The fault of a file of which nothing has come in that time, though files have that were asked for later. */
export const OVERTAKEN = 'overtaken'
/** When anything came last, and when the latest of the files that have had an answer was asked for. */
let news = 0
let answered = 0

interface Forms {
  readonly text: string
  readonly blob: Blob
  readonly arraybuffer: ArrayBuffer
}

/** A fresh file comes from its source, whatever the browser has kept of it. */
export function get<Form extends keyof Forms>(src: string, form: Form, fresh: boolean): Promise<Forms[Form]> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open('GET', src)
    request.responseType = form
    if (fresh) request.setRequestHeader('Cache-Control', 'no-cache')
    const start = performance.now()
    let begun = false
    const watch = setInterval(() => {
      const isOvertaken = !begun && start < answered
      const silent = performance.now() - (isOvertaken ? start : Math.max(start, news))
      if (silent < (begun ? MORE_PATIENCE : PATIENCE)) return
      reject(isOvertaken ? OVERTAKEN : 'silence')
      request.abort()
    }, 1000)
    request.onprogress = () => {
      begun = true
      news = performance.now()
      answered = Math.max(answered, start)
    }
    request.onloadend = () => {
      clearInterval(watch)
      const { status, response } = request
      // What doesn't come from a server has no status, and neither has what doesn't come.
      if ((status || 200) < 300 && response) resolve(response)
      else reject(new Error(status ? `${status} ${request.statusText}` : 'no answer'))
    }
    request.send()
  })
}

/** A picture ready to be painted, or the packed samples of a sound. */
export type Opened = Picture | ArrayBuffer

/** How many files the page, or a helper of it, has on their way at once; the others wait for their turn. */
const AT_ONCE = 10
let underWay = 0
const waiting: (() => void)[] = []

export async function open(src: string, fresh: boolean): Promise<Opened> {
  if (underWay < AT_ONCE) underWay++
  else await new Promise<void>(resolve => waiting.push(resolve))
  try {
    return src.endsWith('.mp3') ? await get(src, 'arraybuffer', fresh) : await unpack(await get(src, 'blob', fresh))
  } finally {
    const next = waiting.shift()
    if (next) next()
    else underWay--
  }
}
