/** Clips that others place and that nobody has written yet, as `npm run library` found them. */
export const missing: readonly [] = []
