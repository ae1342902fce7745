/** The laugh that ends an activity, a visit or a level. */
import { doctor, game, playSound } from '../game'
import { hush } from './music'
import { each } from './play'

const TICKS = 80

export function beHappy(laugh: string): void {
  doctor().stopAt(laugh)
  game.laughSND = playSound('laughSound', true)
  game.isHappy = true
  game.happyCnt = 0
}

/** What follows depends on how she laughs; a doctor who does something else is waited for. */
export function countHappy(): void {
  if (!game.isHappy || ++game.happyCnt < TICKS) return
  let next: (() => void) | undefined
  each(({ happy }) => {
    next = happy?.[doctor().label] ?? next
  })
  if (!next) return
  hush('laughSND')
  game.isHappy = false
  game.happyCnt = 0
  next()
}
