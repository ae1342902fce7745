/** When the clinic's rules hold: they are put around what a rule does. */
import type { Touch } from '../../display/clip'
import { doctor, game, scene } from '../../game'
import { getHitPoint } from '../carry'

type Act = (touch: Touch) => void
/** Only while the bubble shows what is wanted. */
export const asked =
  (act: Act): Act =>
  touch => {
    if (scene().bubbleH.label === 'canAct') act(touch)
  }
/** Only while the hand points there. */
export const pointed =
  (frame: number, act: Act): Act =>
  touch => {
    if (scene().hand.frame === frame) act(touch)
  }
/** Only on one of these parts of the scene, or of the doctor. */
export const onto =
  (targets: string | readonly string[], act: Act): Act =>
  touch => {
    const parts = [targets].flat().map(name => game.currentStep!.part(name) ?? doctor().part(name))
    if (parts.some(part => getHitPoint(part, touch))) act(touch)
  }
