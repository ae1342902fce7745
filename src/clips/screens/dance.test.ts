import { expect, test } from 'vitest'
import { pictures } from '../../../art/catalogue'
import type { Clip } from '../../display/clip'
import { images, type Picture } from '../../display/images'
import { within } from '../../display/matrix'
import { extent } from '../../display/painter'
import { boxAround } from '../../display/shape'
import { Stage } from '../../display/stage'
import { create } from '../../library/registry'

for (const [id, [width, height]] of Object.entries(pictures)) images[id] = { width, height } as Picture

const pawsOf = (pet: Clip): number =>
  Math.max(
    ...pet.partNames
      .filter(name => !/shadow/i.test(name))
      .map(name => pet.part(name)!)
      .map(part => extent(part, within(pet.matrix(), part.matrix()))[3]),
  )

test('when the rope sweeps the floor, the pets are in the air', () => {
  const dance = create('Youwinskipinga') as unknown as Clip
  const stage = new Stage(dance)
  const sweeps: number[] = []
  for (let tick = 0; tick < 42; tick++) {
    stage.tick()
    const rope = dance.list!.map(slot => dance.kind.parts[slot]!.drawing).find(drawing => drawing?.stroke)
    const lowest = boxAround(rope!.outline)[3]
    if (lowest < 80) continue
    sweeps.push(dance.frame)
    for (const pet of ['caty', 'bruno', 'bunny'])
      expect(pawsOf(dance.part(pet)!), `${pet} on frame ${dance.frame}`).toBeLessThan(lowest)
  }
  expect(sweeps).toEqual([0, 14, 15, 16, 17, 18, 19, 20, 0, 14, 15, 16, 17, 18, 19, 20])
})
