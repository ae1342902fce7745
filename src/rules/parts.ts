/** Parts of the scene by their names. */
import { game } from '../game'

/** They take presses, each as a whole. */
export function enable(...names: string[]): void {
  for (const name of names) {
    const part = game.currentStep!.part(name)!
    part.pressable = true
    part.partsPressable = false
  }
}
/** They let presses through. */
export function disable(...names: string[]): void {
  for (const name of names) game.currentStep!.part(name)!.pressable = false
}
/** They wait behind the scenes. */
export function hide(...names: string[]): void {
  for (const name of names) {
    const part = game.currentStep!.part(name)!
    part.stopAt('blank')
    part.visible = false
  }
}
