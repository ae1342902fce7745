/** The cover of a paused game, and the system's cursor. */
import { rules } from '../game'
import { playSound } from '../game-sounds'

const cover = (): HTMLElement => document.getElementById('blackpatch')!

/** Whether the pointer came down on the overlay itself, not on the game before it was covered. */
let pressed = false

/** 1 hides the overlay, 2 shows it. */
export function showBlackPatch(how: 1 | 2): void {
  cover().hidden = how === 1
  pressed = false
}

/** A tap on the overlay, however clumsy, lets the game go on. */
export function listenForTap(): void {
  cover().addEventListener('pointerdown', () => {
    pressed = true
  })
  cover().addEventListener('pointerup', () => {
    if (pressed) onTap()
  })
}

function onTap(): void {
  playSound('clickSound')
  showBlackPatch(1)
  rules.callUnpause()
}

export const showMouse = (): void => {
  document.body.style.cursor = 'default'
}
export const hideMouse = (): void => {
  document.body.style.cursor = 'none'
}
