/** Charlie the parrot, who came through the rain. */
import { doctor, game, playSound, scene } from '../../game'
import { hide } from '../parts'
import { play, type Rules } from '../play'
import { ownerComes } from './visit'

/** A drawing of the parrot wears the band-aid that was chosen. */
function wearBandaid({ tummy }: any): void {
  tummy.stopAt(2)
  tummy.bandaid.stopAt(game.bandaidFrame)
}

export const parrot: Rules = {
  parts: ['charlie', 'charlie1', 'chilliTray', 'stetho', 'thermo', 'syrup'],
  start: () => hide('charlie', 'charlie1'),
  firstAction() {
    game.charlieStatus = 'waterAnim'
    ownerComes('comeAnim1', 'ash5')
  },
  happy: {
    laugh1() {
      const { charlie, optMc1 } = scene()
      doctor().stopAt('normal')
      charlie.stopAt('normal')
      wearBandaid(charlie.inCharlie)
      play.nextActionH = 'dropSweater'
      optMc1.mc.stopAt('sweater')
      optMc1.playFrom(1)
      playSound('popAppearSound')
    },
  },
}
