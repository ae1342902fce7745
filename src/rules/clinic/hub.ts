/** The clinic between two visits: the telephone call with which they begin, and the choice of the next patient. */
import { game, type Known } from '../../game'
import { hush, type PlayedId, playSound } from '../../game-sounds'
import { startGame } from '../navigation'
import { enable } from '../parts'
import { flags, treated, untreated } from '../patients'
import { play, type Rules } from '../play'
import { pick } from '../random'
import { act, carry, choose, loop, report, type Story, ticks, told, wish, within } from './story'

type Scene = Known<'Level3'>

function* betweenVisits(scene: Scene): Story {
  if (!treated().some(Boolean)) yield* phoneCall(scene)
  yield* act(scene.pimsy, 'petSelectionDiag', 'timeToChoose')
  game.randAct = yield* choice(scene)
  game[flags[game.randAct]] = true
  yield* trouble(scene)
  startGame()
}

/** The player hands the doctor her telephone. Dozezi will bring her pets. */
function* phoneCall({ pimsy, phone, Dphone }: Scene): Story {
  yield* act(pimsy, 'diagAnim', 'diagDone_Step3')
  yield* wish('wantPhone', phone)
  phone.stopAt(1)
  yield* carry(Dphone, pimsy.hit)
  yield* act(pimsy, 'phoneAnim', 'phoneDone')
  phone.stopAt(0)
  // After the call the room rests until she has asked for a pet.
  play.canPick = false
}

/** Four icons cover the room. While the player hesitates, now one and now another rocks. */
function* choice({ selectionMc }: Scene): Story<keyof typeof flags> {
  enable('selectionMc')
  selectionMc.playFrom(1)
  yield* report('selectionScreenDone')
  const icons = untreated().map(pet => selectionMc[pet])
  let chosen: (typeof icons)[number] | undefined
  while (!(chosen = yield* within(50, choose(...icons)))) {
    for (const icon of icons) icon.stopAt(0)
    const icon = pick(icons)
    icon.stopAt(2)
    icon.pet.playFrom(1)
  }
  play.canPick = false
  chosen.stopAt(0)
  hush('shakeSND')
  playSound('clickSound')
  return untreated().find(pet => selectionMc[pet] === chosen)!
}

const noises: { readonly [patient: string]: PlayedId } = { bunny: 'headphoneSound', charlie: 'rainSound' }
/** They whirl away, and what has happened to the chosen one shows. */
function* trouble({ selectionMc }: Scene): Story {
  yield* ticks(5)
  selectionMc.playFrom('fr_cnt')
  yield* report('popMcFlag')
  const noise = noises[game.randAct]
  const playing = noise && loop(noise)
  yield* ticks(80)
  playing?.stop()
  selectionMc.play()
  yield* report('selectionGone')
}

export const hub: Rules = { parts: ['selectionMc'], ...told(betweenVisits) }
