/** How a scene starts: every part at rest, nothing in hand, and a moment to look around. */
import type { Clip } from '../display/clip'
import { game, page } from '../game'
import { onMouseDown, onMouseMove, onMouseUp } from './input'
import type { SceneName } from './patients'
import { each, play, type Rules, setRules } from './play'
import { resetCounters } from './resets'
import { update } from './update'
import { hear, hearStage, show } from './view'

/** The rules of each scene. They use what is here, so they are handed over when the game starts. */
const rulesOf: { [scene in SceneName]?: readonly Rules[] } = {}
export const knowRules = (rules: { readonly [scene in SceneName]: readonly Rules[] }): void => {
  Object.assign(rulesOf, rules)
}

export function createStep(name: SceneName): void {
  const scene: Clip = show(name)
  game.currentStep = scene
  game.currentBaby = scene.part('pimsy')!
  resetCounters()
  // Clips play on while the game is paused, and may lead to another scene. That ends the pause.
  page.showBlackPatch(1)
  setRules(rulesOf[name]!)
  setInitState(scene)
  hear(scene, 'press', onMouseDown)
  hear(scene, 'tick', update)
  hearStage('move', onMouseMove)
  hearStage('release', onMouseUp)
}

/** The baby, buttons, areas to touch, things to carry, and hands: their names tell what they are. */
const ROLES = /^(pimsy|ans|opt|hit|D[a-z]|hand|tapHand|bigHand)|Hit$/

/** All that rules deal with is named, and lets presses through until a rule wants it pressed. */
function setInitState(scene: Clip): void {
  const names = scene.partNames.filter(name => ROLES.test(name))
  each(({ parts = [] }) => names.push(...parts))
  for (const name of names) {
    const part = scene.part(name)
    if (!part) continue
    part.name = name
    part.pressable = false
    part.partsPressable = false
  }
  game.currentBaby!.stopAt('normal')
  // A pet waits behind the door; everywhere else the player looks around for longer.
  play.showCntr = game.randAct ? 15 : 40
  each(({ start }) => start?.())
}
