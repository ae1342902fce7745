/** Chance. */
const place = (list: readonly unknown[]): number => Math.floor(Math.random() * list.length)
export const pick = <T>(list: readonly T[]): T => list[place(list)]!
/** Takes what it picks out of the list. */
export const draw = <T>(list: T[]): T => list.splice(place(list), 1)[0]!
