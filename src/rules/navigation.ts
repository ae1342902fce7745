/** The menu screens, and the ways from one to another and into the game. */
import type { Clip } from '../display/clip'
import { linear, quadInOut, sineOut, tween } from '../display/tween'
import { game, page } from '../game'
import { playSound, setVolume } from '../game-sounds'
import { hearButtons, leadsTo, press } from './buttons'
import { foldOut } from './fold-out'
import { decideMusic, playMusic } from './music'
import { sceneOf } from './patients'
import { resetGame } from './resets'
import { createStep } from './scenes'
import { show } from './view'

export function createWelcome(): void {
  page.showMouse()
  resetGame()
  const welcome = show('Welcome')
  const { flip, close } = foldOut(welcome)
  tween(welcome.BtnPlay, { forever: true })
    .to({ scaleX: 0.9, scaleY: 0.9 }, 700, quadInOut)
    .to({ scaleX: 1, scaleY: 1 }, 700, quadInOut)
  showSound(welcome.BtnSound)
  hearButtons(
    welcome,
    'click',
    {
      BtnPlay: leadsTo(createLevelInstruction),
      BtnInstruction: leadsTo(createInstruction),
      BtnCredit: leadsTo(createCreditScreen),
      BtnSound: button => press(button, () => toggleSound(button)),
      BtnSetting(button) {
        playSound('clickSound')
        press(button)
        flip()
      },
    },
    close,
  )
}

/** Back to the start, and to its music. */
export function goHome(): void {
  playMusic('welcomeMSC')
  createWelcome()
}

const createInstruction = (): void =>
  hearButtons(show('InstructionScreen'), 'click', { BtnBack: leadsTo(createWelcome) })
const createCreditScreen = (): void => hearButtons(show('CreditScreen'), 'click', { BtnBack: leadsTo(createWelcome) })

/** Says what there is to do: in levels 1 and 2, or in the clinic. */
export function createLevelInstruction(): void {
  const instruction = show('LevelInstruction')
  instruction.stopAt(game.currentLevel < 3 ? 0 : 1)
  decideMusic()
  hearButtons(instruction, 'click', { BtnStart: leadsTo(startGame) })
}

/** All pets are well and everybody dances. The way back to the start shows after a while. */
export function createWinScreen(): void {
  game.charlieStatus = 'normal'
  game.bandaidFrame = 0
  const win = show('YouWinScreen')
  playMusic('winMSC')
  game.laughSND = playSound('laughSound')
  hearButtons(win, 'click', {
    BtnPlayAgain() {
      setVolume('playAgain')
      goHome()
      page.showAd('interstitial')
    },
  })
  const button: Clip = win.BtnPlayAgain
  const { x } = button
  button.pressable = false
  button.x = 1000
  tween(button)
    .to({}, 1500, linear, () => playSound('buttonAppearSound'))
    .to({ x }, 300, sineOut, () => {
      button.pressable = true
    })
}

/** Starts the scene of the current level and patient. */
export function startGame(): void {
  createStep(sceneOf())
  setTimeout(() => page.loadAd('reward'), 10_000)
}

function toggleSound(button: Clip): void {
  game.isSound = !game.isSound
  setVolume('toggleSound')
  showSound(button)
}
function showSound(button: Clip): void {
  button.part('s1')!.visible = game.isSound
  button.part('s2')!.visible = !game.isSound
}
