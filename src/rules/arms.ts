/**
 * A pose of the doctor may begin with her arms elsewhere than the last one left them. They don't jump there, but are on
 * their way for a moment.
 */
import type { Clip } from '../display/clip'
import { forth, matrixOf, REST } from '../display/matrix'
import { game } from '../game'
import { perScene } from './resets'

/** So many ticks their way takes. */
const WAY = 5

const arms = perScene(() => ({
  pose: undefined as Clip | undefined,
  since: 0,
  /** By how many degrees upper arm, forearm and hand of both sides were away from where the pose began. */
  away: [] as readonly (readonly number[])[],
}))

/** Both arms from the shoulder on, with what she holds. An arm that reaches over the patient is drawn by clips of its own. */
const armsOf = (pose: Clip): Clip[][] =>
  ['left', 'right'].map(side =>
    ['Arm', 'Forearm', 'Hand', 'Held'].flatMap(piece =>
      pose.partNames.filter(name => name.startsWith(side + piece)).flatMap(name => pose.part(name) ?? []),
    ),
  )
const shownArms = (pose: Clip): Clip[][] => armsOf(pose).map(arm => arm.filter(part => pose.shown.includes(part)))

const angle = (x: number, y: number): number => (Math.atan2(y, x) * 180) / Math.PI
/** Where upper arm, forearm and hand point to; nothing where they are not drawn one by one. */
function turnsOf([arm, forearm, hand]: readonly Clip[]): number[] {
  if (!arm || !forearm || !hand) return []
  const [, , right, down] = hand.matrix()
  return [
    angle(forearm.x - arm.x, forearm.y - arm.y),
    angle(hand.x - forearm.x, hand.y - forearm.y),
    angle(right, down),
  ]
}

/** Turns parts about the first of them. */
function turn(parts: readonly Clip[], by: number): void {
  const { x, y } = parts[0]!
  const place = matrixOf({ ...REST, x, y, regX: x, regY: y, rotation: by })
  for (const part of parts) {
    const [a, b, c, d] = part.matrix()
    ;[part.x, part.y] = forth(place, part.x, part.y)
    part.rotation += a * d > b * c ? by : -by
  }
}

export function moveArms(): void {
  const { pose: last } = arms
  const pose = game.currentBaby!.shown.find(({ partNames }) => partNames.includes('leftArm'))
  arms.pose = pose
  arms.since = pose === last ? arms.since + 1 : 0
  if (!pose || arms.since > WAY) return

  // First to where the pose itself has them.
  for (const part of armsOf(pose).flat()) part.x = part.y = part.rotation = Number.NaN
  const both = shownArms(pose)
  if (pose !== last) {
    const before = last ? shownArms(last).map(turnsOf) : []
    arms.away = both.map((arm, i) =>
      turnsOf(arm).map((own, joint) => (((before[i]?.[joint] ?? own) - own + 540) % 360) - 180),
    )
  }
  const done = (arms.since + 1) / (WAY + 1)
  const left = 1 - done * done * (3 - 2 * done)
  both.forEach((arm, i) => {
    let turned = 0
    for (const [joint, away] of arms.away[i]!.entries()) {
      turn(arm.slice(joint), left * away - turned)
      turned = left * away
    }
  })
}
