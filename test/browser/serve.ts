/** Builds the game once and serves it to all browser tests, as any static server would. */

import { build, preview } from 'vite'
import type { TestProject } from 'vitest/node'

export default async function setup(project: TestProject) {
  const outDir = process.env.GAME_DIST ?? 'dist'
  if (!process.env.GAME_DIST) await build({ logLevel: 'warn' })
  const server = await preview({ logLevel: 'warn', preview: { port: 0, strictPort: false }, build: { outDir } })
  project.provide('address', server.resolvedUrls!.local[0]!)
  return () => server.close()
}

declare module 'vitest' {
  export interface ProvidedContext {
    address: string
  }
}
