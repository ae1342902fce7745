/** What the clips of the rabbit's visit report. */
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
