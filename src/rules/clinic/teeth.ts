/** Caty's teeth are cared for: chocolate, holes, brushing, rinsing, each with a tool of its own. */
import type { Known } from '../../game'
import { playSound } from '../../game-sounds'
import { fading, rub } from './rub'
import { report, type Story, ticks, wish } from './story'
import { offerTool, putBack, toolsCome, zoomIn, zoomOut } from './visit'

type Scene = Known<'Level3Caty'>

export function* toothCare(scene: Scene): Story {
  const { cavity1, cavity, brush, water } = scene.catZoomMc
  yield* wish('zoomCaty', scene.caty)
  zoomIn(1)
  yield* report('zoomCat')
  yield* toolsCome({ 20: brush, 23: water, 27: cavity, 30: cavity1 })
  yield* report('brushCame')
  yield* chocolate(scene)
  yield* ticks(15)
  yield* holes(scene)
  yield* ticks(20)
  yield* brushing(scene)
  yield* rinsing(scene)
  yield* zoomOut(scene.catZoomMc, 'zoomDone')
}

function* chocolate(scene: Scene): Story {
  const { catPopup: teeth, cavity1 } = scene.catZoomMc
  yield* offerTool(cavity1, scene.hitCavity1)
  teeth.stopAt(1)
  const spots = [
    [scene.hit31, teeth.chocoMc1, teeth.chocoMc1Glow],
    [scene.hit32, teeth.chocoMc2, teeth.chocoMc2Glow],
    [scene.hit33, teeth.chocoMc3, teeth.chocoMc3Glow],
    [scene.hit34, teeth.chocoMc4, teeth.chocoMc4Glow],
    [scene.hit35, teeth.chocoMc5, teeth.chocoMc5Glow],
  ] as const
  yield* rub(scene.Dtool, spots, { sound: 'brushSound', ...fading(0.5, 0) })
  yield* ticks(5)
  putBack(cavity1)
}

function* holes(scene: Scene): Story {
  const { catPopup: teeth, cavity } = scene.catZoomMc
  teeth.stopAt(7)
  yield* offerTool(cavity, scene.hitCavity)
  const { mouth } = teeth
  const spots = [
    [scene.hit1, mouth.mc1, teeth.mc1Glow],
    [scene.hit2, mouth.mc2, teeth.mc2Glow],
    [scene.hit3, mouth.mc3, teeth.mc3Glow],
    [scene.hit4, mouth.mc4, teeth.mc4Glow],
    [scene.hit5, mouth.mc5, teeth.mc5Glow],
    [scene.hit6, mouth.mc6, teeth.mc6Glow],
    [scene.hit7, mouth.mc7, teeth.mc7Glow],
    [scene.hit8, mouth.mc8, teeth.mc8Glow],
  ] as const
  yield* rub(scene.Dcavity, spots, {
    off: hole => hole.playFrom(1),
    gone: hole => hole.frame > 0,
    sound: 'removeSound',
  })
  yield* ticks(8)
  putBack(cavity)
  yield* ticks(2)
  teeth.starMc1.playFrom(1)
  teeth.starMc2.playFrom(1)
  playSound('sparkleSound')
}

function* brushing(scene: Scene): Story {
  const { catPopup: teeth, brush } = scene.catZoomMc
  teeth.stopAt(2)
  teeth.chipsMc.visible = false
  yield* offerTool(brush, scene.hitBrush)
  const rows = [
    [scene.hitTeeth1, teeth.bubble1],
    [scene.hitTeeth2, teeth.bubble2],
  ] as const
  yield* rub(scene.Dbrush, rows, { sound: 'brushSound' })
  putBack(brush)
}

/** She gargles, spits into a tub, and sparkles. */
function* rinsing(scene: Scene): Story {
  const { catPopup: teeth, tub, water } = scene.catZoomMc
  tub.playFrom(1)
  playSound('popAppearSound')
  yield* report('waterCame')
  yield* offerTool(water, scene.hitWater)
  teeth.stopAt(3)
  yield* rub(scene.Dwater, [[scene.hitTeeth, teeth.waterMc]], { every: 2, sound: 'spraySound' })
  putBack(water)

  teeth.stopAt(4)
  playSound('gargleSound')
  yield* report('cleanFlag')
  yield* ticks(5)
  tub.play()
  yield* ticks(5)
  teeth.stopAt(8)
  playSound('sparkleSound')
  yield* ticks(9)
  teeth.stopAt(9)
}
