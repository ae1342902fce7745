/** The settings button of the welcome screen, and the three buttons that fold out of it. */
import { backIn, sineOut, type Tween, tween } from '../display/tween'
import type { Instance } from '../library/form'

/** How high they stand when they are folded out. */
const places = { BtnCredit: 365.312, BtnInstruction: 290.24, BtnSound: 215.168 }
const names = Object.keys(places) as (keyof typeof places)[]

export function foldOut(welcome: Instance<'Welcome'>): { flip(): void; close(): void } {
  let setting_open = false
  let moves: Tween<object>[] = []
  for (const name of names) welcome[name].visible = false

  function move(open: boolean): void {
    setting_open = open
    for (const one of moves) one.stop()
    moves = names.map(name => {
      const button = welcome[name]
      if (open) {
        button.visible = true
        return tween(button).to({ y: places[name] }, 300, sineOut)
      }
      return tween(button).to({ y: welcome.BtnSetting.y }, 300, backIn, () => {
        button.visible = false
      })
    })
  }
  return {
    flip: () => move(!setting_open),
    close: () => {
      if (setting_open) move(false)
    },
  }
}
