/** The cover of a paused game, and the system's cursor. */
import { playSound, rules } from '../game'

const cover = (): HTMLElement => document.getElementById('blackpatch')!

/** 1 hides the overlay, 2 shows it. */
export function showBlackPatch(how: 1 | 2): void {
  cover().hidden = how === 1
}

/** A tap on the overlay, however clumsy, lets the game go on. */
export const listenForTap = (): void => cover().addEventListener('pointerup', onTap)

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
