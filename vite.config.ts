import { availableParallelism } from 'node:os'
import { defineConfig } from 'vitest/config'
import { repaint } from './tools/repaint.ts'

export default defineConfig({
  base: './',
  publicDir: 'assets',
  plugins: [repaint],
  build: { target: ['chrome80', 'safari14'], assetsInlineLimit: 0 },
  test: {
    // Browser tests wait a good deal, so that two at a time are faster even on two cores.
    maxWorkers: Math.max(2, availableParallelism() - 1),
    projects: [
      { extends: true, test: { name: 'unit', include: ['src/**/*.test.ts', 'test/*.test.ts'], testTimeout: 30_000 } },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['test/browser/**/*.test.ts'],
          globalSetup: 'test/browser/serve.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
})
