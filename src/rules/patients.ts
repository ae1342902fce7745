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
export const flags = { bunny: 'isBunny', caty: 'isCaty', bruno: 'isBruno', charlie: 'isCharlie' } as const
const patients = Object.keys(flags) as (keyof typeof flags)[]
export const treated = (): boolean[] => patients.map(patient => game[flags[patient]])
export const untreated = () => patients.filter(patient => !game[flags[patient]])
