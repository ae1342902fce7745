/** Builds the game once, as players get it, and serves it to all browser tests, as any static server would; and the sources, for tests of parts. */
import { pathToFileURL } from 'node:url'
import { build, createServer, type Plugin, preview } from 'vite'
import type { TestProject } from 'vitest/node'

/** What tests see of the running game: these modules, as the page runs them. */
const seen = [
  'game',
  'display/sound',
  'display/stage',
  'rules/scenes',
  'rules/levelup',
  'rules/play',
  'rules/clinic/story',
  'rules/fixture/finger',
  'rules/fixture/way',
]
/** The players' page, but for a window through which tests look inside. */
const peephole: Plugin = {
  name: 'peephole',
  enforce: 'pre',
  transform(code, id) {
    if (!id.endsWith('/src/begin.ts')) return
    const look = seen.map((name, i) => `import * as seen${i} from './${name}'`).join('\n')
    return `${code}\n${look}\nwindow.inside = Object.assign({}, ${seen.map((_, i) => `seen${i}`)})`
  },
}

export default async function setup(project: TestProject) {
  const built = process.env.GAME_DIST ?? 'dist'
  const open = '.cache/open-game'
  // Vitest calls itself a test. Pages that are built under that name are not the players'.
  const { NODE_ENV } = process.env
  process.env.NODE_ENV = 'production'
  if (!process.env.GAME_DIST) await build({ logLevel: 'warn' })
  await build({ logLevel: 'warn', plugins: [peephole], build: { outDir: open } })
  process.env.NODE_ENV = NODE_ENV

  const serve = (outDir: string) => preview({ logLevel: 'warn', preview: { port: 0 }, build: { outDir } })
  const [players, opened] = [await serve(built), await serve(open)]
  const sources = await createServer({ logLevel: 'error', server: { port: 0 } })
  await sources.listen()
  project.provide('folder', pathToFileURL(`${built}/`).href)
  project.provide('address', players.resolvedUrls!.local[0]!)
  project.provide('open', opened.resolvedUrls!.local[0]!)
  project.provide('sources', sources.resolvedUrls!.local[0]!)
  return async () => {
    for (const server of [players, opened, sources]) await server.close()
  }
}

declare module 'vitest' {
  export interface ProvidedContext {
    address: string
    /** The same game, but not served. */
    folder: string
    /** The same game, but open to tests. */
    open: string
    sources: string
  }
}
