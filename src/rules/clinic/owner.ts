/** The owner brings her pet to the clinic, and takes it home. */
import type { Clip } from '../../display/clip'
import { game, inScene } from '../../game'
import { showLevelup } from '../levelup'
import { play } from '../play'
import { laugh } from './doctor'
import { here, pet } from './patient'
import { act, carry, press, report, type Story } from './story'

const basket = {
  comes: 'comeAnim',
  holds: 'normalPet',
  goes: 'goPetAnim',
  held: 'Dbasket',
  standing: 'basket',
} as const
const cage = {
  comes: 'comeAnim1',
  holds: 'normalPet1',
  goes: 'goPetAnim1',
  held: 'Dcage',
  standing: 'charlie1',
} as const
/** In what each pet travels, what its owner has to say, and how it looks on the way home. */
const journeys = {
  bunny: { ...basket, says: null, home: 'bunny' },
  caty: { ...basket, says: 'catCavityDiag', home: 'caty1' },
  bruno: { ...basket, says: 'brunoFallDiag', home: 'bruno1' },
  charlie: { ...cage, says: null, home: 1 },
} as const
function journey() {
  const { held, standing, ...way } = journeys[game.randAct as keyof typeof journeys]
  return { ...way, held: inScene(held), standing: inScene(standing) }
}

/** She comes through the door, and the doctor looks at her. */
function* comesIn(how: 'comeAnim' | 'comeAnim1' | 'comeAnim2', done: 'ashCame' | 'ashCameToTakePet'): Story {
  const { dozezi, pimsy } = here()
  dozezi.visible = true
  yield* act(dozezi, how, done)
  pimsy.stopAt('lookAsh')
}

/** She says what her pet has, if she knows, and holds it out. The player puts it on the table, and she goes. */
export function* arrival(): Story {
  const { dozezi, hitPet, hitTable } = here()
  const { comes, says, holds, held, standing } = journey()
  yield* comesIn(comes, 'ashCame')
  if (says) yield* act(dozezi, says, 'ashDiagDone')
  dozezi.stopAt(holds)
  yield* press(hitPet)
  dozezi.stopAt('normal')
  yield* carry(held, hitTable)
  standing.stopAt(game.randAct)
  standing.visible = true
  yield* act(dozezi, 'goAnim', 'ashGone')
  dozezi.stopAt('blank')
}

/** The player lifts the pet off its chair, and puts it back into its basket. */
export function* intoBasket(lifted: Clip): Story {
  const { hitTable } = here()
  pet().stopAt('blank')
  yield* carry(lifted, hitTable)
  inScene('basket').stopAt(game.randAct)
}

/** She comes back, the player brings her the pet, and the visit is over. */
export function* departure(): Story {
  const { dozezi, hitTable } = here()
  const { goes, held, standing, home } = journey()
  yield* comesIn('comeAnim2', 'ashCameToTakePet')
  yield* press(hitTable)
  standing.visible = false
  held.stopAt(home)
  yield* carry(held, dozezi)
  dozezi.stopAt(goes)
  // The baskets show by themselves who goes home in them; the cage is the same as before.
  dozezi.part('ash6')?.part('ash1')?.part('cage')?.stopAt(home)
  yield* report('ashPetGone')
  play.canPick = false
  dozezi.stopAt('blank')
  yield* laugh('endLaugh')
  showLevelup()
}
