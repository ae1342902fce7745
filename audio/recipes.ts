/** How each sound is made, by its id. */
import { animals } from './effects/animals'
import { bodies } from './effects/bodies'
import { leaps } from './effects/leaps'
import { signs } from './effects/signs'
import { things } from './effects/things'
import { water } from './effects/water'
import { playLoop, playOnce, type Tune } from './music'
import type { Sound } from './synth'
import { takes } from './takes'
import { calm } from './tunes/calm'
import { headphones } from './tunes/headphones'
import { jingles } from './tunes/jingles'
import { playful } from './tunes/playful'
import { welcome } from './tunes/welcome'
import { win } from './tunes/win'

/** One bar of the same family, for the tunes that no screen plays. */
const oneBar = (notes: string): Tune => ({ bar: 1, parts: [{ instrument: 'marimba', gain: 1, notes }] })

/**
 * Each tune here goes through `playLoop`, so its length is its longest part's bars times `bar`:
 * the `oneBar` tunes last exactly 1 second, 0.25 for each of four notes.
 */
const loops: Record<string, Tune> = {
  welcomeSound: welcome,
  winSound: win,
  ingameSound1: playful,
  ingameSound2: oneBar('c5 e5 g5 e5'),
  ingameSound3: calm,
  ingameSound4: oneBar('g5 e5 c5 e5'),
  ingameSound5: oneBar('c5 g5 e5 g5'),
}

/**
 * Only wraps each tune in a function: nothing is rendered until a recipe is called, and each call
 * renders anew.
 */
const played = (tunes: Record<string, Tune>, play: (tune: Tune) => Sound): Record<string, () => Sound> =>
  Object.fromEntries(Object.entries(tunes).map(([id, tune]) => [id, () => play(tune)]))

/**
 * Where two groups share an id, the later one silently wins. Since the keys are plain strings, the
 * compiler does not notice a misspelt or absent id.
 */
export const recipes: Record<string, () => Sound> = {
  ...played(loops, playLoop),
  ...played(jingles, playOnce),
  headphoneSound: headphones,
  ...takes,
  ...animals,
  ...signs,
  ...leaps,
  ...bodies,
  ...water,
  ...things,
}
