/** The start of the game. */
export {}
