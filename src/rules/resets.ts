/** What starts afresh when. */
import { everyGame, everyScene, game } from '../game'

const fresh: (() => void)[] = []

/** State that belongs to one scene: it is made anew whenever a scene starts. */
export function perScene<State extends object>(make: () => State): State {
  const state = make()
  fresh.push(() => Object.assign(state, make()))
  return state
}

/** Every scene starts with its counts at zero, with empty hands and with nothing asked for. */
export function resetCounters(): void {
  Object.assign(game, everyScene)
  for (const start of fresh) start()
}

/** A level or patient that is played again comes as it came the first time; who has been treated stays treated. */
export function resetLevel(): void {
  game.charlieStatus = everyGame.charlieStatus
}

/** The welcome screen begins a new game. */
export function resetGame(): void {
  Object.assign(game, everyGame)
}
