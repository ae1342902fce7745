/** Calls at a steady rate from now on. What a busy moment has made late is left out, not made up for. */
export function startTicker(perSecond: number, tick: () => void): void {
  const step = 1000 / perSecond
  let due = 0
  const frame = (moment: number): void => {
    requestAnimationFrame(frame)
    // A screen's frame may come a little before its time; waiting for the next one would slow the game down.
    if (moment < due - 4) return
    due = Math.max(due + step, moment)
    tick()
  }
  requestAnimationFrame(frame)
}
