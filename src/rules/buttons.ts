/** The buttons of the menus and of the level-up card. */
import type { Clip } from '../display/clip'
import { backOut, linear, tween } from '../display/tween'
import { playSound } from '../game-sounds'
import { endScreen, hear } from './view'

/** A button gives way under the finger and comes back; then it acts. */
export function press(button: Clip, then?: () => void): void {
  tween(button).to({ scaleX: 0.9, scaleY: 0.9 }, 100, linear).to({ scaleX: 1, scaleY: 1 }, 100, backOut, then)
}

/** It leads elsewhere. Whatever else is pressed in the meantime comes too late. */
export function leave(button: Clip, next: () => void): void {
  endScreen()
  playSound('clickSound')
  press(button, next)
}
export const leadsTo =
  (next: () => void) =>
  (button: Clip): void =>
    leave(button, next)

/** Says what each button does; a press on anything else does what is said last. */
export function hearButtons(
  screen: Clip,
  event: 'press' | 'click',
  acts: { readonly [name: string]: (button: Clip) => void },
  elsewhere = (): void => {},
): void {
  for (const name of Object.keys(acts)) {
    const button = screen.part(name)!
    button.name = name
    button.pressable = true
    button.partsPressable = false
  }
  hear(screen, event, ({ name }) => {
    const act = name && acts[name]
    if (act) act(screen.part(name)!)
    else elsewhere()
  })
}
