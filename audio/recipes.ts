/** How each sound is made, by its id. */
import { animals } from './effects/animals'
import { bodies } from './effects/bodies'
import { signs } from './effects/signs'
import { things } from './effects/things'
import { water } from './effects/water'
import { playLoop, playOnce, type Tune } from './music'
import type { Sound } from './synth'
import { headphones } from './tunes/headphones'
import { calm, oneBar, playful } from './tunes/ingame'
import { jingles } from './tunes/jingles'
import { welcome } from './tunes/welcome'
import { win } from './tunes/win'
import { voices } from './voices'

const loops: Record<string, Tune> = {
  welcomeSound: welcome,
  winSound: win,
  ingameSound1: playful,
  ingameSound2: oneBar('c5 e5 g5 e5'),
  ingameSound3: calm,
  ingameSound4: oneBar('g5 e5 c5 e5'),
  ingameSound5: oneBar('c5 g5 e5 g5'),
}

const played = (tunes: Record<string, Tune>, play: (tune: Tune) => Sound): Record<string, () => Sound> =>
  Object.fromEntries(Object.entries(tunes).map(([id, tune]) => [id, () => play(tune)]))

export const recipes: Record<string, () => Sound> = {
  ...played(loops, playLoop),
  ...played(jingles, playOnce),
  headphoneSound: headphones,
  ...voices,
  ...animals,
  ...signs,
  ...bodies,
  ...water,
  ...things,
}
