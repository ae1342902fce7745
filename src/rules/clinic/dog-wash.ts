/** Bruno loves to be washed. */
import type { Known } from '../../game'
import { hush, playSound } from '../../game-sounds'
import { hold, nearest, removeDragObject } from '../carry'
import { rub } from './rub'
import { press, report, type Story } from './story'

export function* wash({ brunoZoomMc, hitSpounge, hitBruno, Dsponge }: Known<'Level3Bruno'>): Story {
  const { brunoPopup, spongeIn, bar } = brunoZoomMc
  const { inBruno: dog, foam } = brunoPopup
  spongeIn.stopAt(2)
  yield* press(hitSpounge)
  hush('shakeSND')
  spongeIn.mc.stopAt('end')
  spongeIn.mc.mc1.stopAt(1)
  playSound('dipSound')
  yield* report('spongeDipped')
  spongeIn.mc.mc1.stopAt(2)
  hold(Dsponge, 712, 402)
  bar.visible = true
  dog.stopAt('washed')

  // Foam grows where the sponge is.
  const puffs = foam.partNames.filter(name => name.startsWith('puff')).map(name => foam.part(name)!)
  const dry = new Set(puffs)
  yield* rub(Dsponge, [[hitBruno, bar]], {
    every: 2,
    off() {
      bar.stopAt(bar.frame + 1)
      const [, , , , x, y] = Dsponge.toCanvas()
      const puff = bar.frame % 2 ? nearest([...dry], { x, y }) : undefined
      if (!puff) return
      dry.delete(puff)
      puff.playFrom(1)
    },
  })
  playSound('activityCompletedSound')
  removeDragObject()
  bar.visible = false
  spongeIn.stopAt(0)
  // He is rinsed while the next tool is there already.
  for (const puff of puffs) if (!dry.has(puff)) puff.playFrom(7)
  foam.playFrom(1)
  dog.stopAt('woundNormal')
}
