/** What the player carries, and the hand that shows the way of a mouse. */
import type { Clip, Touch } from '../display/clip'
import { brushes, covers } from '../display/hits'
import { game, inScene, page } from '../game'
import { playSound } from '../game-sounds'
import { play } from './play'

/** Puts something into the player's hand. Presses go through it. */
export function hold(proxy: Clip, x: number, y: number): void {
  play.dragObject = proxy
  proxy.visible = true
  proxy.pressable = false
  proxy.x = x
  proxy.y = y
  hideHand()
  page.hideMouse()
}

/** Takes a thing: what stands for it comes into the hand. */
export function attachDragObject(proxy: Clip, touch: Touch): void {
  hold(proxy, ...game.currentStep!.fromCanvas(touch.x, touch.y))
  if (proxy.name !== 'Dbunny') playSound('clickSound')
}

/** What is carried comes to the pointer; a finger that taps has not moved there before. */
export function follow({ x, y }: Touch): void {
  const { dragObject } = play
  if (dragObject) [dragObject.x, dragObject.y] = game.currentStep!.fromCanvas(x, y)
}

/** Empties the hand. What becomes of the thing is up to who takes it. */
export function removeDragObject(): void {
  if (!play.dragObject) return
  play.dragObject.x = -300
  play.dragObject = null
  if (!play.levelupDone) page.showMouse()
}

/** The hand follows the mouse; on phones there is none. */
export function attachHand(touch: Touch): void {
  if (game.isMobile || game.Paused || play.levelupDone) return
  page.hideMouse()
  if (play.dragObject) return
  const bigHand = inScene('bigHand')
  ;[bigHand.x, bigHand.y] = game.currentStep!.fromCanvas(touch.x, touch.y)
  bigHand.visible = true
}
export const hideHand = (): void => {
  inScene('bigHand').visible = false
}

/** Whether a touch lies on a part, whatever covers the part. */
export const getHitPoint = (target: Clip, { x, y }: Touch): boolean => covers(target, x, y)
/** The same for the dryer: its air comes out to the left of the pointer, and who holds it right on a part is right, too. */
export function getHitPoint1(target: Clip, { x, y }: Touch): boolean {
  const [scale] = game.currentStep!.toCanvas()
  return covers(target, x - 120 * scale, y) || covers(target, x, y)
}

/** Which of these stands nearest to a point of the canvas. */
export function nearest<Part extends Clip>(parts: readonly Part[], { x, y }: Pick<Touch, 'x' | 'y'>): Part | undefined {
  const away = (part: Part): number => {
    const [, , , , toX, toY] = part.toCanvas()
    return Math.hypot(toX - x, toY - y)
  }
  return [...parts].sort((one, other) => away(one) - away(other))[0]
}
/** A finger is thicker than a spider: so many units beside a part it still meets the part. */
const REACH = 15
/** Which of these parts a touch meets: the nearest of those under it, or else of those within reach. */
export function met<Part extends Clip>(parts: readonly Part[], touch: Touch): Part | undefined {
  const under = parts.filter(part => getHitPoint(part, touch))
  const width = 2 * REACH * game.currentStep!.toCanvas()[0]
  return nearest(under.length > 0 ? under : parts.filter(part => brushes(part, touch, touch, width)), touch)
}
