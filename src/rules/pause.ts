/** The device may pause the game. */
import { game, page } from '../game'
import { setVolume } from '../game-sounds'
import { hideHand } from './carry'
import { play } from './play'

/** On menu screens and under the level-up card there is nothing to pause: there it only gets quiet. */
export function callPause(): void {
  setVolume('callPause')
  if (!game.currentStep || game.Paused || play.levelupDone) return
  game.Paused = true
  hideHand()
  page.showMouse()
  page.showBlackPatch(2)
}

export function callUnpause(): void {
  setVolume('callUnpause')
  game.Paused = false
}
