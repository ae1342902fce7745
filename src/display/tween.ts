/** Movements of the interface, timed in milliseconds. They move on with every tick of the stage. */

type Ease = (part: number) => number
const BACK = 1.7
export const linear: Ease = part => part
export const sineOut: Ease = part => Math.sin((part * Math.PI) / 2)
export const quadInOut: Ease = part => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2)
export const backIn: Ease = part => part * part * ((BACK + 1) * part - BACK)
export const backOut: Ease = part => 1 - backIn(1 - part)

type Numbers<T> = { readonly [name in keyof T as T[name] extends number ? name : never]?: number }
interface Step {
  readonly to: { readonly [name: string]: number }
  readonly duration: number
  readonly ease: Ease
  readonly then?: (() => void) | undefined
}

const running = new Set<Tween<object>>()
const now = (): number => performance.now()

export class Tween<T extends object> {
  private readonly steps: Step[] = []
  private readonly thing: { [name: string]: number }
  private current = 0
  private start = now()
  private from: { [name: string]: number } | null = null
  private readonly forever: boolean

  constructor(thing: T, forever: boolean) {
    this.thing = thing as { [name: string]: number }
    this.forever = forever
    running.add(this)
  }

  /** Moves the named values there, after the steps before; then runs what is given. */
  to(values: Numbers<T>, duration: number, ease: Ease = linear, then?: () => void): this {
    this.steps.push({ to: values as Step['to'], duration, ease, then })
    return this
  }

  stop(): void {
    running.delete(this)
  }

  /** Sets the values for a moment; steps that are over by then end in their order. */
  advance(moment: number): void {
    while (running.has(this)) {
      const step = this.steps[this.current]
      if (!step) {
        if (!this.forever || !this.steps.length) this.stop()
        this.current = 0
        continue
      }
      this.from ??= Object.fromEntries(Object.keys(step.to).map(name => [name, this.thing[name]!]))
      const part = Math.min(1, (moment - this.start) / step.duration)
      const eased = part < 1 ? step.ease(part) : 1
      for (const [name, to] of Object.entries(step.to))
        this.thing[name] = this.from[name]! + (to - this.from[name]!) * eased
      if (part < 1) return
      this.start += step.duration
      this.from = null
      this.current++
      step.then?.()
    }
  }
}

/** A movement that begins now; `forever` begins it again after its last step. */
export const tween = <T extends object>(thing: T, { forever = false } = {}): Tween<T> => new Tween(thing, forever)

export function advanceTweens(): void {
  const moment = now()
  for (const one of [...running]) one.advance(moment)
}

export const stopTweens = (): void => running.clear()
