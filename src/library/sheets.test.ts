import { expect, test } from 'vitest'
import { clip, staged, states } from './fixture'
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

test('a name that stands for one thing on one frame and for another on the next tells what is on stage', () => {
  const pose = clip(1)
  const { root } = staged(
    {
      one: pose,
      other: pose,
      pets: states(4, {
        1: ['sits', { pet: ['one', 5, 0] }],
        2: ['lies', { pet: ['one', 5, 9] }],
        3: ['hides', { pet: ['other'] }],
      }),
    },
    'pets',
  )
  const seen = ['sits', 'lies', 'hides'].map(label => {
    root.stopAt(label)
    return [root.pet.kind.name, root.pet.y]
  })
  expect(seen).toEqual([
    ['one', 0],
    ['one', 9],
    ['other', 0],
  ])
  expect(root.partNames).toEqual(['pet'])
})
