/** What the clips of the cat's visit report. */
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
