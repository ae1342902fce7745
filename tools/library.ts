/** Walks the whole clip library and tells what does not fit together. */
import { faults } from '../src/library/check'

const found = faults()
console.log([...found, `${found.length} faults in the library`].join('\n'))
process.exitCode = found.length ? 1 : 0
