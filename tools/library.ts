/**
 * Walks the whole clip library and tells what does not fit together.
 *   npm run library              prints the faults, and the clips that are still missing
 *   npm run library -- --write   also writes down which clips are missing (`src/clips/missing.ts`)
 */
import { writeFileSync } from 'node:fs'
import { pictures } from '../art/catalogue'
import { missing as known } from '../src/clips/missing'
import { faults, missingClips } from '../src/library/check'
import { svgOf } from './painter'

const missing = missingClips()
const found = faults()
for (const [id, [, , source]] of Object.entries(pictures))
  if (source && svgOf(id) === null) found.push(`${id}: there is no art/${source}.svg`)
if (process.argv.includes('--write')) {
  const rows = missing.map(name => `  '${name}',\n`).join('')
  writeFileSync(
    new URL('../src/clips/missing.ts', import.meta.url),
    `/** Clips that others place and that nobody has written yet. \`npm run library -- --write\` keeps this list. */\nexport const missing = [\n${rows}] as const\n`,
  )
} else if (missing.join() !== known.join())
  found.push('src/clips/missing.ts is out of date: npm run library -- --write')
console.log(
  [...found, `missing: ${missing.join(' ')}`, `${missing.length} clips are missing, ${found.length} faults`].join('\n'),
)
process.exitCode = found.length ? 1 : 0
