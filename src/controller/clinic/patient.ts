/** Whoever the patient is. */
import type { Clip } from '../../display/clip'
import { game, inScene, type Known, scene } from '../../game'

/** What all four scenes have; the rabbit's stands for them. */
export const here = (): Known<'Level3Bunny'> => scene<'Level3Bunny'>()

export const pet = (): Clip => inScene(game.randAct)
/** It sits on its chair. A dog who has got his band-aids shows them. */
export const restPet = (): void => pet().stopAt(game.bandaidFrameF ? 'finalBruno' : 'normal')
