/** The project as it was at a commit, beside the project as it is, both looked at with today's tools. */
import { execFile, execFileSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import type { Answers } from './marks'

export const root = fileURLToPath(new URL('..', import.meta.url))

/**
 * The working folder is the present project even for the past's tools, so that `tsx` is found in
 * its packages. The large buffer is needed because execFile ends a child that writes more than it
 * allows. A child that fails rejects the promise.
 */
const run = (folder: string, tool: string, ...words: string[]) =>
  promisify(execFile)(process.execPath, ['--import', 'tsx', join(folder, 'tools', tool), ...words], {
    cwd: root,
    maxBuffer: 2 ** 30,
  })

/** Checks the commit out for as long as somebody looks at it. */
export async function lookBack(commit: string, look: (past: string) => Promise<void>): Promise<void> {
  mkdirSync(join(root, '.cache'), { recursive: true })
  // The folder lies inside the project, so imports of packages from it climb up to the project's
  // own `node_modules`.
  const past = mkdtempSync(join(root, '.cache/past-'))
  // Git gets an index of its own here. With the usual one, `read-tree` would overwrite what is
  // staged in the project.
  const git = (...words: string[]) =>
    execFileSync('git', words, { cwd: root, env: { ...process.env, GIT_INDEX_FILE: join(past, '.index') } })
  try {
    git('read-tree', commit)
    git('checkout-index', '--all', `--prefix=${past}/`)
    // Removed first, since copying alone would leave behind old tools that no longer exist today.
    rmSync(join(past, 'tools'), { recursive: true })
    cpSync(join(root, 'tools'), join(past, 'tools'), { recursive: true })
    // Both sides share today's letters, so a change in that file never shows up as a difference.
    cpSync(join(root, 'src/library/letters.ts'), join(past, 'src/library/letters.ts'))
    // Without the await, the folder would be deleted while `look` is still reading from it.
    await look(past)
  } finally {
    rmSync(past, { recursive: true })
  }
}

/**
 * The tool's whole output is parsed, so it may print nothing besides its JSON. The type is taken
 * on trust from Answers and isn't checked.
 */
export async function ask<Q extends keyof Answers>(folder: string, question: Q, ...words: string[]) {
  const { stdout } = await run(folder, 'marks.ts', question, ...words)
  return JSON.parse(stdout) as Answers[Q]
}
/**
 * Two processes run at once, and the past's answer comes first.
 */
export const askBoth = <Q extends keyof Answers>(past: string, question: Q, ...words: string[]) =>
  Promise.all([ask(past, question, ...words), ask(root, question, ...words)])
