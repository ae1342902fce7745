/** Brings mouse and fingers to the stage. One finger plays; toddlers lay their palms beside it. */
import type { Met } from './hits'
import type { Stage } from './stage'

/** A finger that hasn't moved for so long, or by so little, merely rests on the glass. */
const REST_TIME = 250
const REST_DISTANCE = 6

interface Held {
  readonly id: number
  x: number
  y: number
  readonly landed: number
  /** When it last really moved. */
  moved: number
  readonly pressed: Met | null
}

export function listen(stage: Stage, canvas: HTMLCanvasElement): void {
  let held: Held | null = null
  /** A finger that pressed a button just before the palm beside it came down. */
  let before: Held | null = null

  const point = (x: number, y: number): [x: number, y: number] => {
    const { left, top, width, height } = canvas.getBoundingClientRect()
    return [((x - left) * canvas.width) / width, ((y - top) * canvas.height) / height]
  }
  /** Beside the window, or where something lies over the game. */
  const isAway = (x: number, y: number): boolean => !document.elementFromPoint(x, y)?.contains(canvas)

  /** Ends a touch that was not lifted from what it pressed. */
  const drop = (): void => {
    if (!held) return
    const { x, y } = held
    held = null
    stage.release(...point(x, y), false)
  }

  const down = (event: PointerEvent): void => {
    if (event.pointerType === 'mouse' && event.button !== 0) return
    const { pointerId: id, clientX: x, clientY: y, timeStamp: landed } = event
    if (held && landed - held.moved < REST_TIME) return
    const last = held
    drop()
    held = { id, x, y, landed, moved: Number.NEGATIVE_INFINITY, pressed: stage.press(...point(x, y)) }
    const both = last?.pressed?.whole && landed - last.landed < REST_TIME && last.pressed.clip !== held.pressed?.clip
    before = both ? last : null
  }
  const move = (event: PointerEvent): void => {
    const { clientX: x, clientY: y } = event
    if (held ? held.id !== event.pointerId : event.pointerType !== 'mouse') return
    if (isAway(x, y)) {
      drop()
      return
    }
    if (held && Math.hypot(x - held.x, y - held.y) > REST_DISTANCE)
      Object.assign(held, { x, y, moved: event.timeStamp })
    stage.move(...point(x, y))
  }
  const up = (event: PointerEvent): void => {
    const { pointerId: id, clientX: x, clientY: y } = event
    if (isAway(x, y)) cancel(event)
    else if (held?.id === id) {
      held = null
      stage.release(...point(x, y))
    } else if (before?.id === id) stage.lift(...point(x, y), before.pressed)
  }
  const cancel = (event: PointerEvent): void => {
    if (held?.id === event.pointerId) drop()
  }
  /** Follows a mouse that goes elsewhere, and a finger that is lifted. */
  const leave = (): void => stage.leave()

  canvas.addEventListener('pointerdown', down)
  canvas.addEventListener('pointerleave', leave)
  window.addEventListener('pointermove', move)
  window.addEventListener('pointerup', up)
  window.addEventListener('pointercancel', cancel)
  window.addEventListener('blur', drop)
}
