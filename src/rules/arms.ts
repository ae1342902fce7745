/**
 * A pose of the doctor may begin with her arms and her head elsewhere than the last one left them. They don't jump there,
 * but are on their way for a moment.
 */
import { CHIN, HEAD } from '../clips/doctor/pose'
import type { Clip } from '../display/clip'
import { forth, matrixOf, REST } from '../display/matrix'
import { game } from '../game'
import type { Pair } from '../library/form'
import { perScene } from './resets'

/** So many ticks their way takes. */
const WAY = 6

/** Where an upper arm or a forearm points to, in degrees, and how long it is. */
interface Piece {
  readonly angle: number
  readonly length: number
}

const arms = perScene(() => ({
  pose: undefined as Clip | undefined,
  since: 0,
  /** By how many degrees upper arm and forearm of both sides were away from where the pose began, and how many times as long. */
  away: [] as readonly (readonly Piece[])[],
  /** By how many degrees the head was away. */
  nod: 0,
}))

/** Both arms from the shoulder on, with what she holds. An arm that reaches over the patient is drawn by clips of its own. */
const armsOf = (pose: Clip): Clip[][] =>
  ['left', 'right'].map(side =>
    ['Arm', 'Forearm', 'Hand', 'Held'].flatMap(piece =>
      pose.partNames.filter(name => name.startsWith(side + piece)).flatMap(name => pose.part(name) ?? []),
    ),
  )
const shownArms = (pose: Clip): Clip[][] => armsOf(pose).map(arm => arm.filter(part => pose.shown.includes(part)))

/** Upper arm and forearm; nothing where they are not drawn one by one. */
function piecesOf([arm, forearm, hand]: readonly Clip[]): Piece[] {
  if (!arm || !forearm || !hand) return []
  const piece = (from: Clip, to: Clip): Piece => {
    const x = to.x - from.x
    const y = to.y - from.y
    return { angle: (Math.atan2(y, x) * 180) / Math.PI, length: Math.hypot(x, y) }
  }
  return [piece(arm, forearm), piece(forearm, hand)]
}

/** Turns parts about the first of them, or about a point, and makes them so many times as long. */
function turn(parts: readonly Clip[], by: number, times = 1, [x, y]: Pair = [parts[0]!.x, parts[0]!.y]): void {
  const place = matrixOf({ ...REST, x, y, regX: x, regY: y, rotation: by, scaleX: times, scaleY: times })
  for (const part of parts) {
    const [a, b, c, d] = part.matrix()
    ;[part.x, part.y] = forth(place, part.x, part.y)
    part.rotation += a * d > b * c ? by : -by
    part.scaleY *= times
  }
}

export function moveArms(): void {
  const { pose: last } = arms
  const pose = game.currentBaby!.shown.find(({ partNames }) => partNames.includes('leftArm'))
  arms.pose = pose
  arms.since = pose === last ? arms.since + 1 : 0
  if (!pose || arms.since > WAY) return

  // First to where the pose itself has them.
  const head = HEAD.flatMap(name => pose.part(name) ?? [])
  for (const part of [...armsOf(pose).flat(), ...head]) part.x = part.y = part.rotation = part.scaleY = Number.NaN
  const both = shownArms(pose)
  if (pose !== last) {
    const before = last ? shownArms(last).map(piecesOf) : []
    arms.away = both.map((arm, i) =>
      piecesOf(arm).map((own, joint) => {
        const { angle, length } = before[i]?.[joint] ?? own
        return { angle: ((angle - own.angle + 540) % 360) - 180, length: length / own.length }
      }),
    )
    arms.nod = last ? last.part('head')!.rotation - pose.part('head')!.rotation : 0
  }
  const done = (arms.since + 1) / (WAY + 1)
  const left = 1 - done * done * (3 - 2 * done)
  turn(head, left * arms.nod, 1, CHIN)
  both.forEach((arm, i) => {
    const [upper, lower] = arms.away[i]!
    if (!upper || !lower) return
    // What hangs on a piece goes along with it, so the next turn is only the difference.
    turn(arm, left * upper.angle, upper.length ** left)
    turn(arm.slice(1), left * (lower.angle - upper.angle), (lower.length / upper.length) ** left)
    // The hand stays as large as it is. It goes with the forearm, unless it holds something, which stays upright.
    turn(arm.slice(2), arm.length > 3 ? -left * lower.angle : 0, lower.length ** -left)
  })
}
