/** Builds the game once and serves it to all browser tests, as any static server would; and the sources, for tests of parts. */

import { pathToFileURL } from 'node:url'
import { build, createServer, preview } from 'vite'
import type { TestProject } from 'vitest/node'

export default async function setup(project: TestProject) {
  const outDir = process.env.GAME_DIST ?? 'dist'
  if (!process.env.GAME_DIST) await build({ logLevel: 'warn' })
  const server = await preview({ logLevel: 'warn', preview: { port: 0, strictPort: false }, build: { outDir } })
  project.provide('folder', pathToFileURL(`${outDir}/`).href)
  project.provide('address', server.resolvedUrls!.local[0]!)
  const sources = await createServer({ logLevel: 'error', server: { port: 0 } })
  await sources.listen()
  project.provide('sources', sources.resolvedUrls!.local[0]!)
  return async () => {
    await server.close()
    await sources.close()
  }
}

declare module 'vitest' {
  export interface ProvidedContext {
    address: string
    /** The same game, but not served. */
    folder: string
    sources: string
  }
}
