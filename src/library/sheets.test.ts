import { expect, test } from 'vitest'
import type { Child } from './form'
import { sheet } from './sheets'
import { opened, standsSince } from './tracks'

test('a row keeps its order, also where it repeats a part of the row before', () => {
  const arm = ['_bare']
  const { figure } = sheet(2, { 0: { sleeve: ['_yellow'], arm }, 1: { sleeve: ['_blue'], arm } } as unknown as {
    [frame: number]: Child
  })
  const shown = (frame: number) =>
    Object.values(figure)
      .filter(child => standsSince(opened(child)[3].on, frame) !== null)
      .map(([what]) => what)
  expect([shown(0), shown(1)]).toEqual([
    ['_yellow', '_bare'],
    ['_blue', '_bare'],
  ])
})
