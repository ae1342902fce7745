/**
 * The rules of the game. The page makes the stage clip from `vetora` and a stage with it, and hands the stage to `begin`.
 * With the first tick the game starts.
 */
import type { Stage } from '../display/stage'
import { game, reports, rules } from '../game'
import { stop } from '../library/actions'
import { clip } from '../library/form'
import { cat } from './clinic/cat'
import { dog } from './clinic/dog'
import { hub } from './clinic/hub'
import { parrot } from './clinic/parrot'
import { rabbit } from './clinic/rabbit'
import { room } from './clinic/room'
import { visit } from './clinic/visit'
import { level1 } from './level1'
import { level2 } from './level2'
import { createWelcome } from './navigation'
import { callPause, callUnpause } from './pause'
import { each } from './play'
import { knowRules } from './scenes'
import { setStage } from './view'

export const vetora = clip(1, {}, { 0: [stop, createWelcome] })

export function begin(stage: Stage): void {
  setStage(stage)
  Object.assign(rules, { callPause, callUnpause })
  for (const report of reports) game[report] = () => each(({ on }) => on?.[report]?.())
  knowRules({
    Level1: level1,
    Level2: level2,
    Level3: [hub, room],
    Level3Bunny: [visit, rabbit, room],
    Level3Caty: [visit, cat, room],
    Level3Bruno: [visit, dog, room],
    Level3Charlie: [visit, parrot, room],
  })
}
