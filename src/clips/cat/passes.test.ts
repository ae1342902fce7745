import { afterEach, expect, test, vi } from 'vitest'
import type { Clip } from '../../display/clip'
import { Stage } from '../../display/stage'
import { game, type Report } from '../../game'
import type { ClipName } from '../../library/form'
import { create } from '../../library/registry'

afterEach(() => void vi.restoreAllMocks())

test.each([
  ['she leaves her basket', 'S_katy_come', 1, 'startMidJump', 20],
  ['she reaches her perch', 'S_katy_come', 'fr_cnt', 'catReached', 62],
  ['she drinks five times', 'cat2eatcopy', 0, 'foodDone', 109],
  ['she leaps three times, and once more', 'bodyBabyDoctor_bandaid_cat', 0, 'playAnimDone', 103],
] as const)('%s, and reports once', (_, name, from, report, ticks) => {
  const clip = create(name as ClipName) as Clip
  const stage = new Stage(clip)
  const told: [Report, number][] = []
  let tick = 0
  Object.assign(game, { currentBaby: { stopAt() {} }, currentStep: { saline: { playFrom() {} } }, cnt1: 0 })
  for (const name of [report, 'startMidJump', 'catReached'] as const)
    vi.spyOn(game, name).mockImplementation(() => void told.push([name, tick]))
  stage.tick()
  clip.playFrom(from)
  for (tick = 1; tick < 300 && clip.playing; tick++) stage.tick()
  expect([told.filter(([name]) => name === report), game.cnt1]).toEqual([[[report, ticks]], 0])
})
