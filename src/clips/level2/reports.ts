/** What the clips of the tool quiz tell the game when an animation has reached a moment that matters. */
export const level2 = [
  'expressDone',
  'diagDone',
  'pimsyGoAhead',
  'pimsyGoAhead1',
] as const
