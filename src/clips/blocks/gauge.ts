/** A glass tube that fills from its bottom as a clip goes on. */
import { clip, type Child, type Mask } from '../../library/form'
import { encode } from '../../library/paths'
import { rest } from '../actions'

/** What is in the tube rises from a sliver to its full height; its surface is arched. */
export function gauge(frames: number, fill: Child, tube: Child) {
  const last = frames - 1, [what, x, y, look] = fill
  const rising: Mask = Object.fromEntries([...Array(frames).keys()].map(frame => {
    const top = 63.4 - 133.7 * frame / last
    return [frame, [encode([[-20, 75.5], [-20, top + 6], [1, top - 6, 22, top + 6], [22, 75.5]]), 0, 0] as const]
  }))
  return clip(frames, { fill: [what, x, y, { ...typeof look === 'number' ? { scale: look } : look, mask: rising }], tube }, { 0: rest }, { end: last })
}
