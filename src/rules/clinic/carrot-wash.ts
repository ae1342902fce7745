/** The rabbit's carrots come out of the earth, and are washed before he gets them. */
import type { Known } from '../../game'
import { carry, loop, press, report, type Story, ticks } from './story'
import { zoomIn, zoomOut } from './visit'

export function* carrotWash({ carrotZoom, Dobject, hitCarrot, hitSink, hitTap }: Known<'Level3Bunny'>): Story {
  const { carrot, carrot1, waterMc } = carrotZoom
  zoomIn(2)
  yield* report('washCarrot')
  yield* press(hitCarrot)
  carrot.stopAt(1)
  Dobject.stopAt('bunnyF')
  yield* carry(Dobject, hitSink)
  carrot1.visible = true

  yield* press(hitTap)
  waterMc.visible = true
  carrot1.play()
  const running = loop('tapSound')
  yield* ticks(60)
  yield* press(hitTap)
  running.stop()
  waterMc.visible = false
  carrot1.stopAt('end')

  yield* press(hitSink)
  carrot1.visible = false
  Dobject.stopAt('bunnyF1')
  yield* carry(Dobject, hitCarrot)
  carrot.stopAt(2)
  yield* ticks(20)
  yield* zoomOut(carrotZoom, 'carrotZoomDone')
}
