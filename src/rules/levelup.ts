/** The card that ends a level or a visit: home, once more, or on. */
import type { Clip } from '../display/clip'
import { backOut, tween } from '../display/tween'
import { game, page, rules } from '../game'
import { playSound } from '../game-sounds'
import { hearButtons, leave } from './buttons'
import { hideHand } from './carry'
import { decideMusic, stopLoopSFX, stopOtherMusic } from './music'
import { createLevelInstruction, createWinScreen, goHome, startGame } from './navigation'
import { treated } from './patients'
import { play } from './play'
import { resetLevel } from './resets'
import { lay } from './view'

export function showLevelup(): void {
  play.levelupDone = true
  hideHand()
  page.showMouse()
  stopLoopSFX()
  game.levelupSND = playSound('levelupSound')
  const card = lay('Levelup')
  const { mc, alphaPatch } = card
  tween(mc).to({ y: 0 }, 1000, backOut)
  tween(alphaPatch).to({ alpha: 0.5 }, 500, backOut)
  // The heading would go on in the logo, and the doctor look out behind her own portrait.
  const logo = game.currentStep!.part('BtnKWG')
  if (logo) tween(logo).to({ alpha: 0 }, 500)
  tween(game.currentBaby!).to({}, 1000).to({ alpha: 0 }, 200)

  // The lock hangs over the rim of Next: who presses it means the button.
  const { lockMC } = mc
  lockMC.name = 'BtnNext'
  lockMC.partsPressable = false
  rules.levelupLockUnlock = () => lockMC.stopAt('unlock')
  if (game.isInstantGames && !game.isMobile) rules.levelupLockUnlock()

  const quietly = (next: () => void) => (button: Clip) => {
    stopLoopSFX()
    stopOtherMusic()
    leave(button, next)
  }
  hearButtons(mc, 'press', {
    BtnHome: quietly(goHome),
    BtnReplay: quietly(replay),
    BtnNext(button) {
      stopLoopSFX()
      // The first press asks for an advertisement, and is rewarded whatever comes of it.
      if (lockMC.label === 'lock') {
        page.showAd('reward')
        return
      }
      setTimeout(() => page.loadAd('interstitial'), 5000)
      leave(button, onwards)
    },
  })
}

/** Levels 1 and 2 are played again together. */
function replay(): void {
  if (game.currentLevel < 3) game.currentLevel = 1
  resetLevel()
  decideMusic()
  startGame()
}

/** From the end of a level or visit to what comes next. */
export function onwards(): void {
  if (game.currentLevel < 3) game.currentLevel++
  if (treated().every(Boolean)) createWinScreen()
  else if (treated().some(Boolean)) {
    game.randAct = ''
    startGame()
  } else createLevelInstruction()
}
