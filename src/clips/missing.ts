/** Clips that others place and that nobody has written yet. `npm run library -- --write` keeps this list. */
export const missing = [
  'Mc_rabbit_noretchingear',
  'Mc_rabbit_normallookpimsy',
  'fghvjk',
  'fhgjkjl',
  'fjchjj',
  'kgkasfg',
] as const
