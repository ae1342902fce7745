/** What all visits have in common: the owner brings her pet, and takes it home again. */
import { game, playSound, scene } from '../../game'
import { showLevelup } from '../levelup'
import { hide } from '../parts'
import type { Rules } from '../play'

/** The owner comes through the door. */
export function ownerComes(label: string, door: string): void {
  const { dozezi } = scene()
  dozezi.stopAt(label)
  dozezi[door].playFrom(0)
  dozezi.visible = true
  playSound('disappearSound')
}

export const visit: Rules = {
  parts: ['dozezi', 'basket', 'chair', 'torch', 'dustbin'],
  start() {
    hide('dozezi')
    for (const hand of ['tapHandg1', 'tapHandg2', 'tapHandg3']) scene()[hand].stopAt('blank')
  },
  happy: { endLaugh: showLevelup },
}

/** All but the parrot come in a basket. */
export function basketComes(): void {
  ownerComes('comeAnim', 'ash1')
  scene().dozezi.ash1.ash1.pet.stopAt(game.randAct)
}
