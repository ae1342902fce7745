/** What the clips of the rabbit's visit tell the game when an animation has reached a moment that matters. */
export const rabbit = [
  'bunnyComeDone',
  'bunnyDiagDone',
  'bunnyEarSeen',
  'carrotZoomDone',
  'eatchingDone',
  'gemDissAnimDone',
  'hifiDone',
  'musicDiagDone',
  'scissorsAnimDone',
  'torchCame',
  'tourchAnimDone',
  'washCarrot',
  'whatdiagDone',
  'zoomBunny',
] as const
