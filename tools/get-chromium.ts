/** Provides a Chromium for the browser tests where there is none: from the system's packages, else by download. */
import { spawnSync } from 'node:child_process'
import { findChromium } from './chromium'

const run = (command: string, ...words: string[]): boolean =>
  spawnSync(command, words, { stdio: 'inherit' }).status === 0

if (!findChromium()) {
  console.log('There is no Chromium here; getting one for the browser tests.')
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n']
  const apt = (...words: string[]): boolean => run(...([...asRoot, 'apt-get', ...words] as [string, ...string[]]))
  const found = process.platform === 'linux' && apt('update', '-qq') && apt('install', '-y', '-qq', 'chromium')
  if (!(found && findChromium())) run('npx', 'playwright-core', 'install', 'chromium')
  if (!findChromium()) {
    console.error('No Chromium could be installed. Install one yourself, or name it in the setting CHROMIUM.')
    process.exit(1)
  }
}
