/** What the clips of the dog's visit report. */
export const dog = [
  'barkDiagDone',
  'boneJumpDone',
  'boneTaken',
  'brunoPlays',
  'checkDrop',
  'grillDone',
  'grillZoomDone',
  'sausageCame',
  'spongeDipped',
  'spongeDone1',
  'timeToStart',
  'timeToTurn',
  'zoomBruno',
] as const
