/** The bowl of water in which the player dips the dog's sponge. */
import { clip, jump, still, unseen, type Pair } from '../../library/form'
import { alike } from '../../library/figures'
import { box } from '../../library/paths'
import { finish, rest } from '../actions'

const area = (width: number, height: number) => unseen(box(width, height), 0.004)
const front = ['Mc_EmptyLargebowl1frgfh', 0, 28.3, 0.95] as const
const back = ['Mc_Emptylargebowl1bkgh', 0, -31.6, { scale: [0.95, 0.915] }] as const
const sponge = ['Mc_Sponge', -66.4, -26.7, { rotation: 29.9 }] as const
const SURFACE: Pair = [-102, -56]

/** A press anywhere on the bowl counts, also between its parts. */
export const Mc_Emptylargebowl1gh = still({ area: [area(239.7, 199.9)], sponge, front, water: ['Bitmap1_1', -99.6, -67], back })

/** The sponge is offered, dipped, in use, and back on the rim. */
export const spongeanicopy = clip(4, {
  area: [area(107, 89), 6.4, 0],
  bowl: ['Mc_Emptylargebowl1gh', 6.4, 0, { scale: 0.447, on: 0 }],
  bowl_1: ['Mc_Emptylargebowl1ghcopy', 6.4, 0, { scale: 0.447, on: 1 }],
  used: ['Mc_Emptylargebowl1ghcopy2', 6.4, 0, { scale: 0.447, on: '2-', frame: { 0: 0, 3: 1 } }],
}, { 0: rest })

export const Mc_Emptylargebowl1ghcopy2 = clip(2, {
  area: [area(240, 200)],
  ...alike({ on: 1 }, { sponge }),
  front,
  water: ['Bitmap1_1', 1.7 + 0.961 * SURFACE[0], 14.1 + SURFACE[1], { scale: [0.961, 1] }],
  back,
})

/** The sponge sinks, soaks and comes out again; then the water stands a little lower. */
export const Mc_Emptylargebowl1ghcopy = clip(24, {
  area: [area(240, 200)],
  front,
  sponge: ['Mc_Sponge', -20.2, -96.6, { on: '0-7 16-' }, { 7: { x: 0.3, y: -14.9 }, 16: jump({ y: -27.1 }), 23: { x: -23.3, y: -106.3 } }],
  water: ['Bitmap1_1', 2.6 + SURFACE[0], -11.3 + SURFACE[1], 1, { 16: jump({ x: 2.6 + 0.95 * SURFACE[0], y: -1.5 + 0.95 * SURFACE[1], scale: 0.95 }) }],
  soaked: ['Mc_Sponge', 0.3, -14.9, { on: '8-15' }, { 8: {}, 11: { y: 9.7 }, 12: {}, 15: { y: -24.7 } }],
  back,
}, { 23: finish('spongeDipped') })
