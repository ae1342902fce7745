/** The music of each place, and what has to end with it. */
import { game } from '../game'
import { hush, playSound } from '../game-sounds'

export const stopOtherMusic = (): void => hush('ingame1MSC', 'ingame3MSC', 'winMSC', 'welcomeMSC')
/** The laughter, and the fanfare of the level-up card. */
export const stopLoopSFX = (): void => hush('laughSND', 'levelupSND')

const tunes = {
  welcomeMSC: ['welcomeSound', 1],
  ingame1MSC: ['ingameSound1', 0.5],
  ingame3MSC: ['ingameSound3', 0.5],
  winMSC: ['winSound', 1],
} as const
export function playMusic(name: keyof typeof tunes): void {
  stopOtherMusic()
  const [sound, volume] = tunes[name]
  const music = playSound(sound, true)
  music.volume = volume
  game[name] = music
}

/** The music of the level. */
export const decideMusic = (): void => playMusic(game.currentLevel < 3 ? 'ingame1MSC' : 'ingame3MSC')
