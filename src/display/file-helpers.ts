/** Files opened beside the page. */
import Helper from './file-helper?worker&inline'
import type { Opened } from './files'

const HELPERS = 2

interface Answer {
  readonly src: string
  readonly file: Opened | null
  /** The fault of a file that it has waited for in vain. */
  readonly silence?: string | false
}

/** Gives a way to have a file opened; null comes of what a helper can't open, and where a page can have none. */
export function callHelpers(): { open(src: string, fresh: boolean): Promise<Opened | null>; dismiss(): void } {
  const waiting = new Map<string, (file: Opened | null | Promise<never>) => void>()
  let helpers: Worker[] = []
  let turn = 0
  const dismiss = (): void => {
    for (const helper of helpers) helper.terminate()
    helpers = []
    for (const answer of waiting.values()) answer(null)
  }
  // Where a helper can make no pictures, it would load them in vain.
  try {
    if ('createImageBitmap' in window) helpers = Array.from({ length: HELPERS }, () => new Helper())
  } catch (error) {
    console.log('the page opens its files itself:', error)
  }
  for (const helper of helpers) {
    helper.onmessage = ({ data: { src, file, silence } }: MessageEvent<Answer>) => {
      // The page would wait in vain, too.
      waiting.get(src)!(silence ? Promise.reject(silence) : file)
      waiting.delete(src)
    }
    helper.onerror = dismiss
  }
  return {
    open: (src, fresh) =>
      new Promise(resolve => {
        if (!helpers.length) {
          resolve(null)
          return
        }
        const { href } = new URL(src, document.baseURI)
        waiting.set(href, resolve)
        helpers[turn++ % helpers.length]!.postMessage({ src: href, fresh })
      }),
    dismiss,
  }
}
