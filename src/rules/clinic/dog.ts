/** Bruno the dog, who fell into a bush. */
import type { Known } from '../../game'
import { hide } from '../parts'
import type { Rules } from '../play'
import { treatment } from './dog-care'
import { act, carry, press, report, type Story, take, think, ticks, told, wish } from './story'
import {
  arrival,
  departure,
  give,
  intoBasket,
  laugh,
  offer,
  together,
  treatReady,
  treatsCome,
  treatsGo,
  zoomIn,
  zoomOut,
} from './visit'

type Scene = Known<'Level3Bruno'>

function* visit(scene: Scene): Story {
  yield* arrival()
  yield* comfort(scene)
  yield* treatment(scene)
  yield* treats(scene)
  yield* press(scene.hitChair)
  yield* intoBasket(scene.Dbruno1)
  scene.basket.bruno.stopAt('normal3')
  scene.pimsy.stopAt('lookBasket')
  yield* departure()
}

/** He barks in his basket. The player puts him on the chair, where the doctor calms him. */
function* comfort({ pimsy, basket, bruno, hitTable, hitChair, Dbruno }: Scene): Story {
  pimsy.stopAt('normal')
  basket.bruno.stopAt('barkAnim')
  yield* ticks(15)
  pimsy.stopAt('lookBasket')
  yield* ticks(25)
  yield* think('wantBruno')
  pimsy.stopAt('normal')
  yield* press(hitTable)
  basket.stopAt('pet')
  yield* carry(Dbruno, hitChair)
  yield* together(pimsy, 'barkDiag', 'barkDiagDone')

  yield* wish('clickToStart', pimsy)
  yield* act(pimsy, 'treatmentDiag', 'timeToStart')
  yield* wish('zoomBruno', bruno)
}

/** A sausage, which has to be grilled first, and a bone. */
function* treats(scene: Scene): Story {
  const { pimsy, bruno, optMc1: food, optMc2: toy, hitChair } = scene
  yield* treatsCome()
  yield* leap(scene, 'jumpAnim', 'spongeDone1')
  bruno.stopAt('finalBruno')
  pimsy.stopAt('normal')
  yield* offer(food)
  yield* grill(scene)
  treatReady('food')
  yield* give(food, hitChair, pimsy.hit)
  yield* together(pimsy, 'brunoEatAnim', 'foodDone')
  yield* give(toy, pimsy.hit)
  yield* together(pimsy, 'brunoTAnim', 'boneTaken')
  yield* leap(scene, 'boneJump', 'boneJumpDone')
  bruno.stopAt('playAnim')
  yield* report('brunoPlays')
  treatsGo()
  yield* laugh('laugh')
  bruno.stopAt('normal3')
}
function* leap({ pimsy, bruno }: Scene, how: 'jumpAnim' | 'boneJump', done: 'spongeDone1' | 'boneJumpDone'): Story {
  pimsy.stopAt('lookDown')
  bruno.stopAt(how)
  yield* report(done)
}

/** The sausage is grilled on both sides. */
function* grill({ grillZoom, Dobject, Dtorn, hitSausage, hitGrill, hitTorn }: Scene): Story {
  const { trayMc, optMc: tongs } = grillZoom
  zoomIn(2)
  yield* report('sausageCame')
  yield* press(hitSausage)
  trayMc.tray.stopAt(1)
  Dobject.stopAt('brunoF')
  yield* carry(Dobject, hitGrill)
  grillZoom.play()
  yield* report('timeToTurn')

  yield* press(hitTorn)
  tongs.mc.stopAt('blank')
  yield* carry(Dtorn, hitGrill)
  grillZoom.play()
  yield* report('grillDone')

  yield* press(hitTorn)
  tongs.mc.stopAt('blank')
  take(Dtorn)
  yield* press(hitGrill)
  grillZoom.stopAt(79)
  Dtorn.stopAt(1)
  yield* carry(Dtorn, hitSausage)
  trayMc.tray.stopAt(2)
  tongs.mc.stopAt('torn')
  yield* ticks(20)
  yield* zoomOut(grillZoom, 'grillZoomDone')
}

export const dog: Rules = {
  parts: ['bruno'],
  start: () => hide('bruno', 'basket'),
  ...told(visit),
}
