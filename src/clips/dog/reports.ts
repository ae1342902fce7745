/** What the clips of the dog's visit tell the game when an animation has reached a moment that matters. */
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
