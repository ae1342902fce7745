/** What the doctor does with every patient. */
import type { Clip } from '../../display/clip'
import { game, type Known, playSound, type Report, scene } from '../../game'
import { hush } from '../music'
import { act, type Story, ticks } from './story'

/** All four scenes have what is used here; the rabbit's stands for them. */
const here = (): Known<'Level3Bunny'> => scene()
const pet = (): Clip => scene()[game.randAct]

/** The doctor does something with the patient. Her pose shows both, and the chair. */
export function* together<Label extends string>(
  doctor: Clip<Label | 'normal'>,
  how: NoInfer<Label>,
  done: Report,
  rests = 'normal',
): Story {
  const { chair } = here()
  chair.visible = false
  pet().stopAt('blank')
  yield* act(doctor, how, done)
  chair.visible = true
  pet().visible = true
  pet().stopAt(rests)
}
/** She laughs for a while. */
export function* laugh(how: 'laugh' | 'laugh1' | 'endLaugh'): Story {
  const { pimsy } = here()
  pimsy.stopAt(how)
  game.laughSND = playSound('laughSound', true)
  yield* ticks(80)
  hush('laughSND')
  if (how !== 'endLaugh') pimsy.stopAt('normal')
}
