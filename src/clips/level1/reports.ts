/** What the clips of dressing up tell the game when an animation has reached a moment that matters. */
export const level1 = [
  'coatWearDone',
  'decideOption',
  'glovesDiagDone',
  'startTalkDone',
  'wowDone',
] as const
