/** The slots beside Bruno in the close-up: a jar for his vermin, tweezers, a sponge in its bowl, and antiseptic with cotton. */
import { clip, home, still, type Kind } from '../../library/form'
import { box } from '../../library/paths'
import { falls, laterSlot, rocks, slot, type Tool } from '../blocks/slots'
import { finish, rest, sound, stop } from '../actions'

const rattles = { 1: sound('shakeSound', 'shakeSND') }
const plate = (turn: number) => ['ObjecticonAAA', -0.9, -0.1, 1, { 3: { rotation: turn }, 6: home }] as const

// ------------------------------------------------------------ the jar, in which all that has been picked off him lands

export const sdMc_jardropdjkddf = falls(['jhl', 0, -0.5])
export const sdMc_jardropdjkddfcopy = clip(25, { inJar: ['jhl', -0.5, -0.5, 1, { 3: { rotation: 4.5 }, 6: home }], plate: plate(3.7) }, rattles, { end: 24 })
export const Mc_jarAdrop = clip(3, {
  appear: ['sdMc_jardropdjkddf', 2, -11.3, { on: 1 }],
  mc: ['sdMc_jardropdjkddfcopy', 2, -11.3, { on: 2 }],
}, { 0: stop })

export const jhl = still({
  front: ['cghghh', 0, 2.3, 0.656],
  spider1: ['Symbol2', -2.4, 15.8, 0.59],
  nill1: ['Symbol4', -8.2, 29.7, 0.656],
  nill2: ['Symbol4', 3.8, 29.1, 0.656],
  nill3: ['Symbol4', 16.7, 28.1, 0.656],
  nill4: ['Symbol4', 27.9, 24, 0.656],
  nill6: ['Symbol4', 23.5, 16.2, 0.656],
  spider3: ['Symbol2', -18, 24.6, 0.59],
  nill5: ['Symbol4', 11.9, 19.7, 0.656],
  spider2: ['Symbol2', -24.4, 15.1, 0.59],
  back: ['sxtydghh', 0, 6.3, 0.656],
})
const lands = <const K extends Kind>(pest: K, scale: number, rotation: number, from: readonly [x: number, y: number], x: number, y: number) =>
  clip(7, { pest: [pest, ...from, { scale, rotation, alpha: 0 }, { 6: { x, y, alpha: 1 } }] }, { 0: stop, 6: finish('checkDrop') })
export const Symbol4 = lands('Mc_kata', 1.35, -22.7, [-0.1, -75.2], 0.4, 0.1)
export const Symbol2 = lands('Germsghghg', 1.65, -15, [-1.6, -77], 0.1, 0)

// ------------------------------------------------------------ the tweezers

const tweezers: Tool = ['mc_tweezers', -28.6, -1.4]
export const Mc_tweezerA = falls(tweezers)
export const Mc_tweezerAcopy = rocks(tweezers, 6.7, 7.7)
export const Mc_Tweezzrrrr = slot('Mc_tweezerA', 'Mc_tweezerAcopy', 432)

/** In the player's hand, their tips at the finger: empty, with a spider, with a nit. */
export const mc_tweezerscopyP = clip(3, {
  end: ['_62', 69.9, -11.5, 0.375],
  upper: ['_61', -13.4, -13.5, 0.651],
  spider1: ['Germsghghg', -7.6, 3.1, { scale: 1.44, rotation: 3.9, on: 1 }],
  nill2: ['Mc_kata', -9.4, 1.2, { scale: 1.2, rotation: 160.2, on: 2 }],
  lower: ['_63', -13.4, -10.6, 0.671],
}, { 0: stop })

// ------------------------------------------------------------ the sponge

export const Spongeanistep3A = falls(['spongeanicopy', -1.8, -0.3, { scale: 0.8 }])
export const Sponge1 = clip(25, { mc1: ['spongeanicopy', -1.8, -1.3, 0.8, { 3: { rotation: -10, y: -0.3 }, 6: home }], plate: plate(-11.2) }, rattles, { end: 24 })
export const Mc_SpongeAappearshake = laterSlot('Spongeanistep3A', 'Sponge1')

// ------------------------------------------------------------ the antiseptic

const antiseptic: Tool = ['Mc_Anticepticbottlewithcotton', -0.8, 1.6, { scale: 0.81 }]
export const Mc_Anticepticcotton1 = falls(antiseptic)
export const Mc_Anticepticcotton2 = rocks(antiseptic, -7.7, -8)
/** The bottle stays while the cotton is in use. */
export const Mc_Anticepticcottonicon = clip(4, {
  appear: ['Mc_Anticepticcotton1', 0, 0, { on: 1 }],
  mc: ['Mc_Anticepticcotton2', 0, 0, { on: 2 }],
  cotton1: ['Mc_CottonballforP', -17.5, 23.8, { scale: 0.42, on: 3 }],
  cotton2: ['Mc_CottonballforP', -26.9, 27.9, { scale: 0.42, on: 3 }],
  bottle: ['bottle', 4.9, -2.5, { scale: 0.875, on: 3 }],
  empty: ['ObjecticonAAA', -0.9, -0.1, { on: 3 }],
}, { 0: rest })
/** Half of the picture: the cotton lies beside it. */
export const bottle = still({ bottle: ['Bitmap25', -48.5, -48, { scale: 0.5, mask: { 0: [box(42, 96), 0, 0] } }] })
