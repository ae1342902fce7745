/** What the clips of the tool quiz report. */
export const level2 = [
  'expressDone',
  'diagDone',
  'pimsyGoAhead',
  'pimsyGoAhead1',
] as const
