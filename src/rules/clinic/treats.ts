/** Food and toys: the icons that offer them, and how the patient gets them. */
import type { Clip } from '../../display/clip'
import { game } from '../../game'
import { playSound } from '../../game-sounds'
import { play } from '../play'
import { shakeMc, stopShake } from '../shake'
import type { Wish } from './hints'
import { here } from './patient'
import { carry, press, report, type Story, think } from './story'

type Icon = Clip & { readonly mc: Clip }
const icons = (): { readonly optMc1: Icon; readonly optMc2: Icon; readonly Dobject: Clip } => here()

/** What the icons show: the pet's food and its toy, as they are or made ready. */
function showTreats(ready?: 'food' | 'toy'): void {
  const { optMc1, optMc2 } = icons()
  optMc1.mc.stopAt(`${game.randAct}F${ready === 'food' ? 1 : ''}`)
  optMc2.mc.stopAt(`${game.randAct}T${ready === 'toy' ? 1 : ''}`)
}
/** The icons of food and toy pop up. */
export function* treatsCome(): Story {
  const { optMc1, optMc2 } = icons()
  showTreats()
  optMc1.playFrom(1)
  optMc2.playFrom(1)
  playSound('iconsAppearSound')
  yield* report('optCame')
}
/** The food has been washed or cooked, or the toy painted: it is offered once more. */
export function treatReady(which: 'food' | 'toy'): void {
  const { optMc1, optMc2 } = icons()
  showTreats(which)
  optMc1.stopAt('canAct')
  optMc2.stopAt('canAct')
}
/** They leave, with what has been given back. */
export function treatsGo(): void {
  const { optMc1, optMc2 } = icons()
  optMc1.play()
  optMc2.play()
}

/** These have to be made ready first, so they don't rock. */
const raw: readonly (string | null)[] = ['bunnyF', 'brunoF', 'catyT']
/** The doctor wishes for what an icon shows, and the player presses it. Her bubble opens at once, or later with a picture of its own. */
export function* offer(icon: Icon, picture?: Wish): Story {
  yield* think(picture ?? (icon.mc.label as Wish), !picture)
  if (!raw.includes(icon.mc.label)) shakeMc(icon)
  yield* press(icon)
  stopShake()
}
/** The player takes it, and gives it to the patient, who is busy with it for a while. */
export function* give(icon: Icon, ...to: Clip[]): Story {
  yield* offer(icon)
  const { Dobject } = icons()
  Dobject.stopAt(icon.mc.label!)
  icon.mc.stopAt('blank')
  yield* carry(Dobject, ...to)
  play.canPick = false
}
