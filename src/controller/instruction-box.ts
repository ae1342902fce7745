/** Levels 1 and 2 begin alike: a box says what there is to do, and then so does the baby. */
import { doctor, game, playSound, scene } from '../game'
import { type Rules, timed } from './play'

export const opening = (talk: string): Rules => ({
  parts: ['upperText'],
  firstAction() {
    scene().upperText.play()
    playSound('popAppearSound')
  },
  timed: [timed(game, 'textFlag', 'loopCnt', { 5: () => doctor().stopAt(talk) })],
  on: {
    startTalkDone() {
      doctor().stopAt('normal')
      scene().upperText.play()
    },
  },
})
