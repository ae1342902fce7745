/** Runs beside the page and opens files for it: hundreds of them would keep a phone's page busy for seconds. */
import { open } from './files'

const page = self as unknown as Worker
page.onmessage = async ({ data: { src, fresh } }: MessageEvent<{ src: string; fresh: boolean }>) => {
  try {
    const file = (await open(src, fresh)) as ImageBitmap | ArrayBuffer
    page.postMessage({ src, file }, [file])
  } catch (error) {
    page.postMessage({ src, file: null, silence: typeof error === 'string' && error })
  }
}
