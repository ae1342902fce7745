/** The buttons of the menus and of the level-up card. */
import type { Clip, Touch } from '../display/clip'
import { covers } from '../display/hits'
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

/** Where a button was pressed last. */
let last: Pick<Touch, 'x' | 'y'> = { x: -1, y: -1 }

/** For a button that stands where the one stood that has led here: further quick taps are not meant for it. */
function rest(button: Clip): void {
  button.pressable = false
  tween(button).to({}, 500, linear, () => {
    button.pressable = true
  })
}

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
    if (covers(button, last.x, last.y)) rest(button)
  }
  hear(screen, event, touch => {
    const act = touch.name && acts[touch.name]
    if (act) {
      last = touch
      act(screen.part(touch.name!)!)
    } else elsewhere()
  })
}
