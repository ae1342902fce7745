import { expect, test } from 'vitest'
import { browser } from './browser'

const open = browser()

test('the page opens without an error', async () => {
  const page = await open()
  expect(await page.title()).toBe('Dada Pimsy Vetora')
  expect(page.errors).toEqual([])
})
