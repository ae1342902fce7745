/** Installs the project's packages where they are missing or out of date, so that a fresh clone needs only Node.js. */
import { execFileSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import process from 'node:process'
import { fileURLToPath } from 'node:url'

const root = new URL('../', import.meta.url)
const wanted = new URL('package-lock.json', root)
const installed = new URL('node_modules/.package-lock.json', root)

if (Number(process.versions.node.split('.')[0]) < 20) {
  console.error(`This project needs Node.js 20 or newer; this is ${process.version}.`)
  process.exit(1)
}
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(wanted).mtimeMs) {
  execFileSync(process.platform === 'win32' ? 'npm.cmd' : 'npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: fileURLToPath(root),
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
}
