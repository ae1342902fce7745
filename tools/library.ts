/** Walks the whole clip library and tells what does not fit together, and which clips others place that nobody has written yet. */
import { writeFileSync } from 'node:fs'
import { pictures } from '../art/catalogue'
import { faults, missingClips } from '../src/library/check'
import { svgOf } from './painter'

const missing = missingClips()
const found = faults()
for (const [id, [, , source]] of Object.entries(pictures))
  if (source && svgOf(id) === null) found.push(`${id}: there is no art/${source}.svg`)
// The compiler and the game have to know their names.
writeFileSync(
  new URL('../src/clips/missing.ts', import.meta.url),
  `/** Clips that others place and that nobody has written yet, as \`npm run library\` found them. */\nexport const missing: readonly [${missing.map(name => `'${name}'`).join(', ')}] = [${missing.map(name => `'${name}'`).join(', ')}]\n`,
)
console.log(
  [...found, `missing: ${missing.join(' ')}`, `${missing.length} clips are missing, ${found.length} faults`].join('\n'),
)
process.exitCode = found.length ? 1 : 0
