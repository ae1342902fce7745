/** Plays sounds by their ids. */
export interface SoundHandle {
  /** From 0 to 1; the master volume applies over it. */
  volume: number
  stop(): void
}
export const sounds = {
  /** The master volume: 1, or 0.0001 while muted. */
  volume: 1,
  play(_id: string, _loop: boolean): SoundHandle {
    return { volume: 1, stop() {} }
  },
}
