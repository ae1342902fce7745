import { afterEach, expect, test } from 'vitest'
import { Stage } from '../../display/stage'
import { game } from '../../game'
import { clip } from '../../library/form'
import { make } from '../../library/registry'

afterEach(() => Object.assign(game, { charlieStatus: 'normal', bandaidFrame: 0 }))

test.each([
  ['Mc_ParrotA', 'normal', 'inCharlie'],
  ['Mc_ParrotA', 'lookParrot', 'inCharlie99'],
  ['Mc_ParrotAcopy', 'normal', 'inCharlie11'],
  ['Mc_ParrotAcage', 'normal', 'inCharlie'],
  ['Mc_ParrotAcopy2', 'normal'],
] as const)('%s at %s is wet only as long as Charlie is, and wears his band-aid', (kind, state, pose?) => {
  const scene = make('scene', clip(2, { charlie: [kind, 0, 0, { on: 1 }] })) as any
  const stage = new Stage(scene)
  /** What he wears when he is seen again. */
  const looks = () => {
    if (pose) scene.charlie.stopAt('blank')
    scene.stopAt(0)
    stage.tick()
    scene.stopAt(1)
    scene.charlie.stopAt(state)
    stage.tick()
    const { mcP, tummy } = pose ? scene.charlie[pose] : scene.charlie
    return [mcP.label, tummy.label, tummy.bandaid.frame]
  }
  game.charlieStatus = 'waterAnim'
  expect(looks()).toEqual(['waterAnim', 'waterAnim', 0])
  game.charlieStatus = 'normal'
  expect(looks()).toEqual(['normal', 'normal', 0])
  game.bandaidFrame = 7
  expect(looks()).toEqual(['normal', 'normal', 7])
})
