/** What the whole library says about itself. */
export const properties = { width: 800, height: 480, fps: 24 }
