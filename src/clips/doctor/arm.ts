/** An arm from the shoulder to the wrist: where turns bring its joints, and which turns bring a joint to a place. */
import { forth, matrixOf, REST } from '../../display/matrix'
import type { From, Pair } from '../../library/form'

export interface Eased { /** Without it a movement is soft at both ends. Below 0 it only starts slowly, above 0 it only ends slowly. */ readonly ease?: number }
/** By how many degrees each piece has turned from where it hangs at rest, how long the forearm is, and by how much the shoulder has left its place. */
export interface Arm extends Eased {
  readonly upper?: number
  readonly lower?: number
  readonly hand?: number
  readonly length?: number
  readonly x?: number
  readonly y?: number
  /** Where the elbow goes; the upper arm turns and stretches to reach it. */
  readonly elbow?: Pair
  /** Where the wrist goes; the forearm turns and stretches to reach it. */
  readonly wrist?: Pair
}

/** An arm at rest, and how far its pieces stretch for a place. */
export const HANGING = { upper: 0, upperReach: 1, lower: 0, lowerReach: 1, hand: 0, length: 1, x: 0, y: 0 }
type Turns = typeof HANGING
/** A piece of the arm as it hangs at rest: from its joint to the next. */
export interface Pieces { readonly shoulder: Pair, readonly upper: Pair, readonly lower: Pair }

export const turned = ([x, y]: Pair, rotation: number): Pair => forth(matrixOf({ ...REST, rotation }), x, y)
export const plus = ([x, y]: Pair, [byX, byY]: Pair): Pair => [x + byX, y + byY]
export const minus = ([x, y]: Pair, [fromX, fromY]: Pair): Pair => [x - fromX, y - fromY]

/** Where the joints are. */
export function jointsOf({ shoulder, upper, lower }: Pieces, turns: Turns): { shoulder: Pair, elbow: Pair, wrist: Pair } {
  const from = plus(shoulder, [turns.x, turns.y])
  const elbow = plus(from, turned([upper[0], upper[1] * turns.upperReach], turns.upper))
  return { shoulder: from, elbow, wrist: plus(elbow, turned([lower[0], lower[1] * turns.length * turns.lowerReach], turns.lower)) }
}

/** How far a piece turns and stretches to end at a place seen from its joint; it goes the shorter way round. */
function reach([x, y]: Pair, [toX, toY]: Pair, before: number): [turn: number, stretch: number] {
  const long = Math.sqrt(Math.max(0, toX * toX + toY * toY - x * x))
  const turn = (Math.atan2(toY, toX) - Math.atan2(long, x)) * 180 / Math.PI
  return [turn + 360 * Math.round((before - turn) / 360), long / y]
}

/** The rows with every place told as the turns that lead there. A turn that a later row tells undoes the stretching. */
export function turnsFor(rows: From<Arm>, piecesOn: (frame: number) => Pieces): From<Turns & Eased> {
  let turns = HANGING
  return Object.fromEntries(Object.entries(rows).map(([frame, { elbow, wrist, ease = 0, ...row }]) => {
    const pieces = piecesOn(+frame)
    turns = { ...turns, ...'upper' in row && { upperReach: 1 }, ...'lower' in row && { lowerReach: 1 }, ...row }
    if (elbow) {
      const [upper, upperReach] = reach(pieces.upper, minus(elbow, jointsOf(pieces, turns).shoulder), turns.upper)
      turns = { ...turns, upper, upperReach }
    }
    if (wrist) {
      const [lower, stretch] = reach(pieces.lower, minus(wrist, jointsOf(pieces, turns).elbow), turns.lower)
      turns = { ...turns, lower, lowerReach: stretch / turns.length }
    }
    return [frame, { ...turns, ease }]
  }))
}
