/** The sounds as the game plays them: once for each event, and as loud as the moment allows. */
import type { SoundId } from '../audio/sounds'
import { time } from './display/frames'
import { type SoundHandle, sounds } from './display/sound'
import { game, type HandleName } from './game'

/** Muted is nearly silent: loops play on and come back where they are. */
const MUTED = 0.0001
/** Nothing is heard in the background, under an advertisement, nor under the hint to turn the device. */
const heard = (): boolean => game.isSound && game.active && !game.isAdPlaying && !game.lockGame

/** Every rule that sets the master volume, by the moment at which it holds. What it gives as null stays as it is. */
const volumes = {
  start: () => (heard() ? 1 : null),
  devicePause: () => MUTED,
  deviceResume: () => (heard() && !game.Paused ? 1 : null),
  portrait: () => MUTED,
  landscape: () => (heard() && !game.Paused ? 1 : MUTED),
  adEnd: () => (heard() && !game.Paused ? 1 : null),
  callPause: () => MUTED,
  callUnpause: () => (heard() ? 1 : null),
  setSound: () => (!game.isSound ? MUTED : heard() ? 1 : null),
  /** After the sound button has changed `isSound`. */
  toggleSound: () => (heard() ? 1 : MUTED),
  playAgain: () => (game.isAdPlaying ? MUTED : null),
}
export const setVolume = (moment: keyof typeof volumes): void => {
  sounds.volume = volumes[moment]() ?? sounds.volume
}

/** One id is played that no file belongs to; it stays silent. */
export type PlayedId = SoundId | 'buttonAppearSound'
const started = new Map<string, { readonly tick: number; readonly handle: SoundHandle }>()
/** A clip and a rule may both start a sound for the same event, a tick apart. It sounds once. */
export function playSound(id: PlayedId, loop = false): SoundHandle {
  if (loop) return sounds.play(id, true)
  const last = started.get(id)
  if (last && time.tick - last.tick <= 1 && !last.handle.over) return last.handle
  const handle = sounds.play(id, false)
  started.set(id, { tick: time.tick, handle })
  return handle
}

/** Ends sounds that the game has kept. */
export function hush(...names: readonly HandleName[]): void {
  for (const name of names) {
    game[name]?.stop()
    game[name] = null
  }
}
