/** Brings mouse and fingers to the stage. One finger plays; toddlers lay their palms beside it. */
import type { Stage } from './stage'

/** A finger that hasn't moved for so long, or by so little, merely rests on the glass. */
const REST_TIME = 250
const REST_DISTANCE = 6

interface Held {
  readonly id: number
  x: number
  y: number
  /** When it last really moved. */
  moved: number
}

export function listen(stage: Stage, canvas: HTMLCanvasElement): void {
  let held: Held | null = null

  const point = (x: number, y: number): [x: number, y: number] => {
    const { left, top, width, height } = canvas.getBoundingClientRect()
    return [((x - left) * canvas.width) / width, ((y - top) * canvas.height) / height]
  }
  /** Ends a touch that was not lifted from what it pressed. */
  const drop = (): void => {
    if (!held) return
    const { x, y } = held
    held = null
    stage.release(...point(x, y), false)
  }

  const down = (event: PointerEvent): void => {
    if (event.pointerType === 'mouse' && event.button !== 0) return
    if (held && event.timeStamp - held.moved < REST_TIME) return
    drop()
    held = { id: event.pointerId, x: event.clientX, y: event.clientY, moved: Number.NEGATIVE_INFINITY }
    stage.press(...point(event.clientX, event.clientY))
  }
  const move = (event: PointerEvent): void => {
    const { clientX: x, clientY: y } = event
    if (held ? held.id !== event.pointerId : event.pointerType !== 'mouse') return
    if (held) {
      if (x < 0 || y < 0 || x >= window.innerWidth || y >= window.innerHeight) {
        drop()
        return
      }
      if (Math.hypot(x - held.x, y - held.y) > REST_DISTANCE) Object.assign(held, { x, y, moved: event.timeStamp })
    }
    stage.move(...point(x, y))
  }
  const up = (event: PointerEvent): void => {
    if (held?.id !== event.pointerId) return
    held = null
    stage.release(...point(event.clientX, event.clientY))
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
