/** The owner brings her pet to the clinic, and takes it home. */
import type { Clip } from '../../display/clip'
import { game, type Known, scene } from '../../game'
import { showLevelup } from '../levelup'
import { laugh } from './doctor'
import { act, carry, press, type Story, wish } from './story'

const here = (): Known<'Level3Bunny'> => scene()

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
  bunny: { ...basket, lifted: 'Dbunny', home: 'bunny' },
  caty: { ...basket, says: 'catCavityDiag', lifted: 'Dcat', home: 'caty1' },
  bruno: { ...basket, says: 'brunoFallDiag', lifted: 'Dbruno1', home: 'bruno1' },
  charlie: { ...cage, home: 1 },
} as const
const journey = () => journeys[game.randAct as keyof typeof journeys]

/** The basket in the owner's arms, by what she does. */
const arms: { readonly [label: string]: (owner: any) => Clip | null } = {
  comeAnim: ({ ash1 }) => ash1.ash1.part('pet'),
  catCavityDiag: ({ ash9 }) => ash9.part('pet'),
  brunoFallDiag: ({ ash10 }) => ash10.part('pet'),
  normalPet: ({ ash7 }) => ash7.part('pet'),
}
export function showPet(): void {
  const { dozezi } = here()
  arms[dozezi.label!]?.(dozezi)?.stopAt(game.randAct)
}

/** She comes through the door, and the doctor looks at her. */
export function* ownerComes(how: 'comeAnim' | 'comeAnim1' | 'comeAnim2'): Story {
  const { dozezi, pimsy } = here()
  dozezi.visible = true
  dozezi.stopAt(how)
  showPet()
  yield* act(dozezi, how, how === 'comeAnim2' ? 'ashCameToTakePet' : 'ashCame')
  pimsy.stopAt('lookAsh')
}
/** She holds out her pet in its basket or cage. The player puts it on the table, and she goes. */
export function* ownerGives(how: 'normalPet' | 'normalPet1', held: Clip, standing: Clip): Story {
  const { dozezi, hitPet, hitTable } = here()
  dozezi.stopAt(how)
  yield* press(hitPet)
  dozezi.stopAt('normal')
  held.stopAt(game.randAct)
  yield* carry(held, hitTable)
  standing.stopAt(game.randAct)
  standing.visible = true
  yield* act(dozezi, 'goAnim', 'ashGone')
  dozezi.stopAt('blank')
}
/** She comes back, the player brings her the pet, and the visit is over. */
export function* ownerTakes(how: 'goPetAnim' | 'goPetAnim1', held: Clip, standing: Clip): Story {
  const { dozezi, hitTable } = here()
  const { home } = journey()
  yield* ownerComes('comeAnim2')
  yield* press(hitTable)
  standing.visible = false
  held.stopAt(home)
  yield* carry(held, dozezi)
  dozezi.stopAt(how)
  const { ash4, ash6 } = dozezi as any
  ;(how === 'goPetAnim' ? ash4.ash1.part('pet') : ash6.ash1.part('cage'))?.stopAt(home)
  yield* act(dozezi, how, 'ashPetGone')
  dozezi.stopAt('blank')
  yield* laugh('endLaugh')
  showLevelup()
}

/** The player puts the pet from its chair back into the basket. The dog doesn't wait until the doctor has thought of it. */
export function* backIntoBasket(): Story {
  const { hitChair, hitTable } = here()
  const { randAct } = game
  if (randAct === 'bruno') yield* press(hitChair)
  else yield* wish(`${randAct}PutDown`, hitChair)
  const { lifted } = journeys[randAct as 'bunny' | 'caty' | 'bruno']
  scene()[randAct].stopAt('blank')
  // The cat takes her rat with her.
  if (randAct === 'caty') scene()[lifted].stopAt(1)
  yield* carry(scene()[lifted], hitTable)
  scene().basket.stopAt(randAct)
}

/** The owner brings her pet, says what it has if she knows, and leaves it on the table. */
export function* arrival(): Story {
  const { comes, holds, held, standing, ...rest } = journey()
  yield* ownerComes(comes)
  if ('says' in rest) yield* act(here().dozezi as Clip, rest.says, 'ashDiagDone')
  yield* ownerGives(holds, scene()[held], scene()[standing])
}
/** She takes it home. */
export function* departure(): Story {
  const { goes, held, standing } = journey()
  yield* ownerTakes(goes, scene()[held], scene()[standing])
}
