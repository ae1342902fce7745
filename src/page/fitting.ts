/** Fits the stage to the window, and locks the game while the window is taller than wide. */
import type { Stage } from '../display/stage'
import { game } from '../game'
import { setVolume } from '../game-sounds'
import { properties } from '../library/properties'
import { showBlackPatch } from './overlay'

/** When a device turns, its window takes a moment to settle. */
const SETTLING = 100

export function makeResponsive(stage: Stage, canvas: HTMLCanvasElement): void {
  const adapt = (): void => {
    resizeCanvas(stage, canvas)
    turn(window.innerHeight > window.innerWidth)
  }
  window.addEventListener('resize', () => setTimeout(adapt, SETTLING))
  adapt()
}

/** On phones the stage fills the window and is stretched to it; elsewhere it keeps its shape. */
function resizeCanvas(stage: Stage, canvas: HTMLCanvasElement): void {
  const { innerWidth, innerHeight, devicePixelRatio = 1 } = window
  const { width, height } = properties
  const across = game.isMobile ? innerWidth : Math.min(innerWidth, (innerHeight * width) / height)
  const down = game.isMobile ? innerHeight : Math.min(innerHeight, (innerWidth * height) / width)
  canvas.width = across * devicePixelRatio
  canvas.height = down * devicePixelRatio
  const { style } = document.getElementById('animation_container')!
  style.width = `${across}px`
  style.height = `${down}px`
  stage.scale((across * devicePixelRatio) / width, (down * devicePixelRatio) / height)
  stage.draw()
}

function turn(portrait: boolean): void {
  game.gameMode = portrait ? 'portrait' : 'landscape'
  document.getElementById('portraitHint')!.hidden = !portrait
  if (portrait) {
    showBlackPatch(1)
    if (game.lockGame) return
    game.lockGame = 1
    setVolume('portrait')
  } else if (game.lockGame) {
    game.lockGame = null
    setVolume('landscape')
    if (game.Paused) showBlackPatch(2)
  }
}
