/** The canvas and the one clip on it: ticks, paints, and tells clips what the pointer does. */
import { tick } from './advance'
import { type Clip, type Heard, listeners, standing, type Touch } from './clip'
import { BUTTON, isButton, type Met, pressedAt } from './hits'
import { paint, setStageScale } from './painter'
import { advanceTweens } from './tween'

export type Moved = 'move' | 'release' | 'tick'
type Hear = (touch: Touch) => void

export class Stage {
  private context: CanvasRenderingContext2D | null = null
  private readonly ears: { [event in Moved]: Set<Hear> } = { move: new Set(), release: new Set(), tick: new Set() }
  /** What the last press met, and the button that the pointer is over. */
  private held: Met | null = null
  private over: Clip | null = null

  constructor(
    readonly root: Clip,
    readonly canvas: HTMLCanvasElement | null = null,
  ) {
    root.on = true
    this.context = canvas?.getContext('2d') ?? null
  }

  /** How many pixels of the canvas a unit of the design has, across and down. */
  scale(across: number, down: number): void {
    this.root.scaleX = across
    this.root.scaleY = down
    setStageScale(Math.sqrt(across * down))
  }

  /** Hears what happens anywhere on the stage. */
  hear(event: Moved, hear: Hear): () => void {
    this.ears[event].add(hear)
    return () => this.ears[event].delete(hear)
  }

  tick(): void {
    advanceTweens()
    tick(this.root, () => this.shout('tick', Number.NaN, Number.NaN))
    this.draw()
  }

  draw(): void {
    if (this.context) paint(this.context, this.root, this.root.matrix())
  }

  // The pointer, in pixels of the canvas.

  /** Gives what it met. */
  press(x: number, y: number): Met | null {
    const met = pressedAt(this.root, x, y)
    this.held = met
    this.point(met)
    this.tell('press', x, y, met)
    return met
  }

  move(x: number, y: number): void {
    this.point(pressedAt(this.root, x, y))
    this.shout('move', x, y)
  }

  release(x: number, y: number, lifted = true): void {
    const { held } = this
    this.held = null
    this.point(pressedAt(this.root, x, y))
    this.shout('release', x, y)
    if (lifted) this.lift(x, y, held)
  }

  /** Where the pointer is lifted from what it pressed, that is a click. */
  lift(x: number, y: number, held: Met | null): void {
    const met = pressedAt(this.root, x, y)
    if (held && held.clip === met?.clip && held.whole === met.whole) this.tell('click', x, y, held)
  }

  /** The pointer points at nothing any more. */
  leave(): void {
    this.show(null)
  }

  private shout(event: Moved, x: number, y: number): void {
    for (const hear of [...this.ears[event]]) if (this.ears[event].has(hear)) hear({ x, y, name: null })
  }

  /** Tells the clips around what was met, from the inside out, as long as they stand on stage. */
  private tell(event: Heard, x: number, y: number, met: Met | null): void {
    const due = [...listeners].filter(one => one.event === event)
    const touch = { x, y, name: met?.whole ? met.clip.name : null }
    for (let clip = met?.clip ?? null; clip; clip = clip.parent)
      for (const one of due) if (one.clip === clip && listeners.has(one) && standing(clip)) one.hear(touch)
  }

  private point(met: Met | null): void {
    this.show(met && isButton(met.clip) ? met.clip : null)
  }

  private show(button: Clip | null): void {
    if (this.over && this.over !== button) this.over.stopAt(BUTTON.normal)
    this.over = button
    button?.stopAt(this.held?.clip === button ? BUTTON.pressed : BUTTON.over)
  }
}
