/** What the doctor does with every patient. */
import type { Clip } from '../../display/clip'
import type { Report } from '../../game'
import { here, pet, restPet } from './patient'
import { act, loop, type Story, ticks } from './story'

/** She does something with the patient. Her pose shows both, and the chair. */
export function* together<Label extends string>(
  doctor: Clip<Label | 'normal'>,
  how: NoInfer<Label>,
  done: Report,
): Story {
  const { chair } = here()
  chair.visible = false
  pet().stopAt('blank')
  yield* act(doctor, how, done)
  chair.visible = true
  pet().visible = true
  restPet()
}

/** She laughs for a while. */
export function* laugh(how: 'laugh' | 'laugh1' | 'endLaugh'): Story {
  const { pimsy } = here()
  pimsy.stopAt(how)
  const laughter = loop('laughSound')
  yield* ticks(80)
  laughter.stop()
  if (how !== 'endLaugh') pimsy.stopAt('normal')
}
