/** Plays sounds by their ids. */
export interface SoundHandle {
  /** From 0 to 1; the master volume applies over it. */
  volume: number
  stop(): void
}
export const sounds = {
  play(_id: string, _loop: boolean): SoundHandle {
    return { volume: 1, stop() {} }
  },
}
