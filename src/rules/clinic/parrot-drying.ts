/** Charlie is dried, seen from close by. */
import type { Clip } from '../../display/clip'
import { game, type Known, scene } from '../../game'
import { playSound } from '../../game-sounds'
import { getHitPoint1 } from '../carry'
import { fading, rub } from './rub'
import { loop, report, type Story, ticks, wish } from './story'
import { offerTool, putBack, tapAt, toolsCome, zoomIn, zoomOut } from './visit'

type Scene = Known<'Level3Charlie'>

/** The napkin wipes the drops away, and the dryer does the rest. */
export function* drying(scene: Scene): Story {
  const { napkin, dryer, bar, charliePopup } = scene.charlieZoomMc
  const { inCharlie: parrot } = charliePopup
  yield* wish('wantCharlie', scene.charlie)
  zoomIn(1)
  yield* report('towelFlag')
  yield* toolsCome({ 20: napkin, 23: dryer })
  yield* report('dryerCame')

  yield* offerTool(napkin, scene.hitNapkin1)
  const { wing, body } = parrot.inCharlie111
  const [onBody, onWing] = [body.part('water')!, wing.part('water')!]
  showNext(scene.hitDrops)
  const { off, gone } = fading(0.02, 0.2)
  yield* rub(scene.Dhanky, [[scene.hitDrops, onBody]], {
    sound: 'wipeSound',
    off: () => [onBody, onWing].forEach(off),
    gone,
  })
  showNext()
  putBack(napkin)
  game.charlieStatus = 'normal'
  // Who sits behind the close-up is dry as well when it closes.
  for (const part of [scene.charlieBrimble.mcP, scene.charlieBrimble.tummy]) part.stopAt('normal')
  parrot.stopAt('dryerAnim')

  yield* offerTool(dryer, scene.hitDryer1)
  scene.Ddryer.stopAt(1)
  bar.visible = true
  const blowing = loop('dryerSound')
  const { inCharlie222: ruffled } = parrot
  const puffs = new Map<Clip, number>()
  const isDry = (part: Clip) => puffs.get(part) === 8
  const spots = [
    [scene.hit41, ruffled.wing],
    [scene.hit42, ruffled.tummy],
    [scene.hit43, ruffled.head],
    [scene.hit44, ruffled.tail],
  ] as const
  showNext(scene.hit41)
  yield* rub(scene.Ddryer, spots, {
    every: 5,
    hits: getHitPoint1,
    off(part) {
      part.play()
      if (isDry(part)) return
      bar.stopAt(bar.frame + 1)
      puffs.set(part, (puffs.get(part) ?? 0) + 1)
      if (isDry(part)) showNext(spots.find(([, other]) => !isDry(other))?.[0])
    },
    gone: isDry,
    doneToo: true,
  })
  playSound('activityCompletedSound')
  blowing.stop()
  scene.Ddryer.stopAt(0)
  putBack(dryer)
  yield* ticks(10)
  bar.visible = false
  yield* ticks(10)
  for (const slot of [napkin, dryer]) slot.stopAt(0)
  yield* ticks(10)
  scene.charlieZoomMc.stopAt('end')
  yield* zoomOut(scene.charlieZoomMc, 'zoomDone')
  scene.charlie.stopAt('lookParrot')
  for (const tool of [scene.thermo, scene.stetho, scene.syrup]) tool.stopAt('end')
}

/** Above his eyes. */
const CROWN = { x: 449, y: 117 } as const
/** A finger taps where he is still damp, if anywhere. */
function showNext(area?: Clip): void {
  const { tapHandg2: hand, hit43: head } = scene<'Level3Charlie'>()
  const place = area === head ? CROWN : area
  if (place) tapAt(hand, place.x, place.y)
  else hand.stopAt('blank')
}
