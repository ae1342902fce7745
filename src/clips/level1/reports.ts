/** What the clips of the dressing room report. */
export const level1 = [
  'coatWearDone',
  'decideOption',
  'glovesDiagDone',
  'startTalkDone',
  'wowDone',
] as const
