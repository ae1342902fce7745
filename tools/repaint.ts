/** While the game is served from its sources, pictures are painted anew as soon as a source changes. */
import { spawn } from 'node:child_process'
import { fileURLToPath } from 'node:url'
import type { Plugin } from 'vite'

const art = fileURLToPath(new URL('../art/', import.meta.url))
const painter = fileURLToPath(new URL('pictures.ts', import.meta.url))

export const repaint: Plugin = {
  name: 'repaint',
  // Vitest sets this variable, so test runs neither watch nor paint.
  apply: () => !process.env.VITEST,
  configureServer({ watcher, ws }) {
    let painting = false
    let again = false
    const paint = (): void => {
      // A change during a run only notes that another is due, so ten changes in that time still
      // lead to one further run. When that one starts, `painting` is false and the note is
      // cleared.
      again = painting
      if (painting) return
      painting = true
      // A new process reads the catalogue afresh, where an import in this one would keep the
      // modules it has loaded. The page reloads only when no further run is due, whatever the exit
      // code.
      spawn(process.execPath, ['--import', 'tsx', painter], { stdio: 'inherit' }).on('close', () => {
        painting = false
        if (again) paint()
        else ws.send({ type: 'full-reload' })
      })
    }
    for (const event of ['add', 'change', 'unlink'] as const)
      watcher.on(event, file => {
        if (file.startsWith(art)) paint()
      })
  },
}
