/** The four patients: where each is treated, and who has been. */
import { game } from '../game'

const scenes = {
  '': 'Level3',
  bunny: 'Level3Bunny',
  caty: 'Level3Caty',
  bruno: 'Level3Bruno',
  charlie: 'Level3Charlie',
} as const
export type SceneName = 'Level1' | 'Level2' | (typeof scenes)[keyof typeof scenes]

/** The scene of the current level and patient. */
export const sceneOf = (): SceneName =>
  game.currentLevel === 1 ? 'Level1' : game.currentLevel === 2 ? 'Level2' : scenes[game.randAct]

/** A patient counts as treated from the moment it is chosen. */
export const treated = (): boolean[] => [game.isBunny, game.isCaty, game.isBruno, game.isCharlie]
