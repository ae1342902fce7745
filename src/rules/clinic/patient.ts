/** Whoever the patient is. */
import type { Clip } from '../../display/clip'
import { game, inScene, type Known, scene } from '../../game'

type Visit = Known<'Level3Bunny'>
/** The scene, as far as all four have it in common. */
type Common = Pick<
  Visit,
  keyof Visit & keyof Known<'Level3Caty'> & keyof Known<'Level3Bruno'> & keyof Known<'Level3Charlie'>
>
export const here = (): Common => scene<'Level3Bunny'>()

export const pet = (): Clip => inScene(game.randAct)
/** It sits on its chair. A dog who has got his band-aids shows them. */
export const restPet = (): void => pet().stopAt(game.bandaidFrameF ? 'finalBruno' : 'normal')
