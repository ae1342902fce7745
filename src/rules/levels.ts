/** What levels 1 and 2 have in common: their beginning and their end. */
import { doctor, game, inScene, type Report } from '../game'
import { hush, playSound } from '../game-sounds'
import { type Rules, timed } from './play'
import { perScene } from './resets'

/** A box says what there is to do, and then so does the baby. */
export const opening = (talk: string): Rules => ({
  parts: ['upperText'],
  firstAction() {
    inScene('upperText').play()
    playSound('popAppearSound')
  },
  timed: [timed(game, 'textFlag', { 5: () => doctor().stopAt(talk) })],
  on: {
    startTalkDone() {
      doctor().stopAt('normal')
      inScene('upperText').play()
    },
  },
})

const end = perScene(() => ({ isHappy: false }))
/** After a last report she laughs for a while, and then it goes on. */
export const finale = (last: Report, next: () => void): Rules => ({
  on: {
    [last]() {
      doctor().stopAt('endLaugh')
      game.laughSND = playSound('laughSound', true)
      end.isHappy = true
    },
  },
  timed: [
    timed(end, 'isHappy', {
      80() {
        hush('laughSND')
        next()
      },
    }),
  ],
})
