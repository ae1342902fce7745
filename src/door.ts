/**
 * A door into any scene, for those who build it. It is there while the game is served from its sources.
 *
 *   #Level3Bunny               this scene
 *   #Level3Bunny@wantTorch     and the visit plays by itself until the doctor wishes for this …
 *   #Level3Bunny@hitSink       … or until this part waits for a press …
 *   #Level3Bunny@end           … or up to the card at its end
 *   #Level3Bunny@wantTorch*4   from then on the game runs four times as fast; *0.25 shows every movement slowly
 */
import { sounds } from './display/sound'
import { Stage } from './display/stage'
import { everyGame, game } from './game'
import { hideHand } from './rules/carry'
import { hint } from './rules/clinic/hints'
import { awaited } from './rules/clinic/story'
import { touch } from './rules/fixture/finger'
import { decideMusic } from './rules/music'
import type { SceneName } from './rules/patients'
import { play } from './rules/play'
import { createStep } from './rules/scenes'

const scenes: { readonly [scene in SceneName]: Partial<typeof everyGame> } = {
  Level1: {},
  Level2: { currentLevel: 2 },
  Level3: { currentLevel: 3 },
  Level3Bunny: { currentLevel: 3, randAct: 'bunny', isBunny: true },
  Level3Caty: { currentLevel: 3, randAct: 'caty', isCaty: true },
  Level3Bruno: { currentLevel: 3, randAct: 'bruno', isBruno: true },
  Level3Charlie: { currentLevel: 3, randAct: 'charlie', isCharlie: true },
}

export function openDoor(stage: Stage): void {
  const go = (): void => enter(stage, location.hash)
  window.addEventListener('hashchange', go)
  go()
}

/** Enters what the address names. */
export function enter(stage: Stage, address: string): void {
  const [, scene, moment, speed] = /^#(\w+)(?:@(\w+))?(?:\*([\d.]+))?$/.exec(address) ?? []
  if (!scene) return
  if (!(scene in scenes)) throw new Error(`There is no scene ${scene}, but ${Object.keys(scenes).join(', ')}.`)
  Object.assign(game, everyGame, scenes[scene as SceneName])
  decideMusic()
  runAt(stage, 1)
  createStep(scene as SceneName)
  if (moment) playUpTo(stage, moment)
  runAt(stage, Number(speed ?? 1))
}

/** No visit takes longer. */
const PATIENCE = 10_000
function playUpTo(stage: Stage, moment: string): void {
  const isThere = (): boolean =>
    moment === 'end'
      ? play.levelupDone
      : (hint.isWaitingH && hint.nextActionH === moment) || awaited().some(({ name }) => name === moment)
  const { play: playSound } = sounds
  const { draw } = stage
  // Nobody wants to see and hear it all at once.
  stage.draw = () => {}
  sounds.play = (id, loop) => (loop ? playSound(id, loop) : { volume: 1, over: true, stop() {} })
  try {
    for (let tick = 0; !isThere(); tick++) {
      if (tick === PATIENCE || play.levelupDone) throw new Error(`The visit never waits for ${moment}.`)
      for (const part of awaited()) if (!isThere()) touch(stage, part, 2)
      stage.tick()
    }
  } finally {
    stage.draw = draw
    sounds.play = playSound
    hideHand()
  }
}

const { tick } = Stage.prototype
function runAt(stage: Stage, speed: number): void {
  let due = 0
  stage.tick = () => {
    for (due += speed; due >= 1; due--) tick.call(stage)
  }
}
