/**
 * Walks the whole clip library and tells what does not fit together.
 *   npm run library              prints the faults, and how many clips are still missing
 *   npm run library -- --write   also writes down which clips are missing (`src/clips/missing.ts`)
 */
import { writeFileSync } from 'node:fs'
import { faults, missingClips } from '../src/library/check'

const missing = missingClips()
if (process.argv.includes('--write')) {
  const rows = missing.map(name => `  '${name}',\n`).join('')
  writeFileSync(
    new URL('../src/clips/missing.ts', import.meta.url),
    `/** Clips that others place and that nobody has written yet. \`npm run library -- --write\` keeps this list. */\nexport const missing = [\n${rows}] as const\n`,
  )
}
const found = faults()
console.log([...found, `${missing.length} clips are still missing, ${found.length} faults`].join('\n'))
process.exitCode = found.length ? 1 : 0
