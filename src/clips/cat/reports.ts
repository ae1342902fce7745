/** What the clips of the cat's visit tell the game when an animation has reached a moment that matters. */
export const cat = [
  'ashCome',
  'brushCame',
  'cleanFlag',
  'catHiDone',
  'catReached',
  'lookNSayNoDone',
  'meowAnimDone',
  'milkNoDone',
  'milkTrayGone',
  'pimsyByeDone',
  'startMidJump',
  'trayCame',
  'waterCame',
  'colorComplte',
  'drawMcCame',
  'zoomCat',
] as const
