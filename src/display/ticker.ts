/** Calls at a steady rate. What a busy moment has made late is left out, not made up for. */
export class Ticker {
  private due = 0
  private request = 0

  constructor(
    private readonly perSecond: number,
    private readonly tick: () => void,
  ) {}

  start(): void {
    if (this.request) return
    const step = 1000 / this.perSecond
    const frame = (moment: number): void => {
      this.request = requestAnimationFrame(frame)
      // A screen's frame may come a little before its time; waiting for the next one would slow the game down.
      if (moment < this.due - 4) return
      this.due = Math.max(this.due + step, moment)
      this.tick()
    }
    this.request = requestAnimationFrame(frame)
  }

  stop(): void {
    cancelAnimationFrame(this.request)
    this.request = 0
  }
}
