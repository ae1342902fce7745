/** What happens on every tick of a scene. */
import { game } from '../game'
import { moveArms } from './arms'
import { each, play } from './play'

export function update(): void {
  count()
  moveArms()
}

function count(): void {
  each(({ always = [] }) => {
    for (const act of always) act()
  })
  if (game.lockGame || game.Paused || play.levelupDone) return
  each(({ timed = [] }) => {
    for (const act of timed) act()
  })
  if (play.showCntr > 0 && --play.showCntr === 0) each(({ firstAction }) => firstAction?.())
}
