/** The parts of which Bruno the dog is put together: his head, body and tail on each stage of his treatment, his mouths and his eyes. */
import { alike } from '../../library/figures'
import { type Child, clip, jumps, type Kind, type Mask, type Pair, still } from '../../library/form'
import { ovals } from '../../library/paths'
import { sheet } from '../../library/sheets'
import { stop } from '../actions'

// ------------------------------------------------------------ dust

/** One clip for each spot that can be cleaned. */
export const bnkcbcffhnjkg = still({ dust: ['Symbol28'] })
export {
  bnkcbcffhnjkg as bnkcbcffhnjkgcopy2, bnkcbcffhnjkg as bnkcbcffhnjkgcopy3, bnkcbcffhnjkg as bnkcbcffhnjkgcopy4,
  bnkcbcffhnjkg as bnkcbcffhnjkgcopy5, bnkcbcffhnjkg as bnkcbcffhnjkgcopy6,
}

const skewed = { scale: [0.632, 0.9], rotation: 152.8 } as const
const onTail = { scale: [1.012, 1.44], rotation: 152.8 } as const
const onBody = { scale: [0.703, 1], rotation: 152.8 } as const

export const gvjicopy = clip(5, { dust: ['bnkcbcffhnjkg', 0, 0, onTail] })
export const gvji = clip(5, { dust: ['bnkcbcffhnjkg', 0, 0, onTail, { 4: { alpha: 0 } }] })
export const xfghcgmcopy = clip(5, { dust1: ['bnkcbcffhnjkg', 21.7, 21.8, skewed], dust2: ['bnkcbcffhnjkg', -18.7, -22.1, { rotation: -9.5 }] })
export const fgfgdytytytyytcopy = clip(11, { dust1: ['bnkcbcffhnjkg', -17.3, -0.1, onBody], dust2: ['bnkcbcffhnjkg', 15.8, 2.8] })
export const fgfgdytytytyyt = clip(12, {
  dust1: ['bnkcbcffhnjkg', -17.3, -0.1, onBody, { 11: { alpha: 0 } }],
  dust2: ['bnkcbcffhnjkg', 15.8, 2.8, 1, { 11: { alpha: 0 } }],
})

// ------------------------------------------------------------ head, body, tail

const FRESH = 0.801, CLEANED = 0.398

export const doghead = clip(8, {
  aid: ['bandaid_red1copy', 25, -11.9, { scale: 0.07, rotation: -129.6, on: 4 }],
  extraJ: ['cutcopy6', 24.7, -12, { alpha: CLEANED, on: 4 }],
  ...alike({ on: 0 }, {
    spider: ['Germsghghg', 24.1, -23.4, { rotation: 24.5 }],
    nit1: ['Mc_kata', -33.2, 20.5, { scale: 0.8, rotation: -22.7 }],
    nit2: ['Mc_kata', -25.5, -27.7, { rotation: 29.2 }],
    nit3: ['Mc_kata', 40, 5.7, { rotation: 152.4 }],
  }),
  stillDust: ['xfghcgmcopy', 5, 10.8, { on: 1 }],
  dust1: ['bnkcbcffhnjkg', 26.7, 32.6, { ...skewed, on: '0 2 6' }],
  dust2: ['bnkcbcffhnjkg', -13.7, -11.3, { rotation: -9.5, on: '0 2 6' }],
  cleaned: ['cut', 24.7, -12, { alpha: CLEANED, on: 7 }],
  wound: ['cut', 24.7, -12, { alpha: FRESH, on: '0-3' }],
  head: ['_152', -43.1, -43.4, 0.3795],
}, { 0: stop })

const rear = { scale: 0.699, rotation: -5.4, reg: [0.1, -0.1] } as const
const wounds = {
  wound1: ['cut', -32.8, -14.3, rear],
  wound2: ['cut', 23.5, 0.4, { rotation: -5.7 }],
} as const
export const dogbody = clip(7, {
  aid1: ['bandaid_red1copy2', 23.9, 0.6, { scale: 0.07, rotation: 42.9, on: 4 }],
  aid2: ['bandaid_red1copy3', -31.7, -14.8, { scale: 0.057, rotation: 49.8, on: 4 }],
  extraJ1: ['cutcopy5', 23.5, 0.4, { rotation: -5.7, alpha: CLEANED, on: 4 }],
  extraJ2: ['cutcopy4', -32.8, -14.3, { ...rear, alpha: CLEANED, on: 4 }],
  ...alike({ on: 0 }, {
    nit1: ['Mc_kata', -9.8, 5.6, { scale: 0.8, rotation: 7.3 }],
    nit2: ['Mc_kata', 34.8, -2.3, { scale: 0.8, rotation: -163.8 }],
    spider1: ['Germsghghg', 23.6, 12.5, { scale: 0.8, rotation: 124.8 }],
    spider2: ['Germsghghg', -17.9, -17.4, { rotation: -7.3 }],
    dust1: ['bnkcbcffhnjkg', -21.7, -4.6, onBody],
    dust2: ['bnkcbcffhnjkg', 11.5, -1.7],
  }),
  stillDust: ['fgfgdytytytyytcopy', -4.3, -4.5, { on: 1 }],
  fadingDust: ['fgfgdytytytyyt', -4.3, -4.5, { on: 2 }],
  ...alike({ alpha: FRESH, on: '0-3' }, wounds),
  cleaned1: ['cut', -32.8, -14.3, { ...rear, alpha: CLEANED, on: 6 }],
  cleaned2: ['cut', 23.5, 0.4, { rotation: -5.7, alpha: CLEANED, on: 6 }],
  body: ['_155', -39.5, -22.6, 0.386],
}, { 0: stop })

export const dogtail = clip(4, {
  dust: [{ 0: 'bnkcbcffhnjkg', 1: 'gvjicopy', 2: 'gvji' }, 0, -6.9, { on: '0-2' }, jumps({ 0: onTail, 1: { scale: 1, rotation: 0 } })],
  tail: ['_160', -31.8, -33.8, 0.333],
}, { 0: stop })

// ------------------------------------------------------------ mouths

const mouth = (kind: Kind): Child => [kind, -17.6, -17.8, 0.3]
export const dogmouthcopy = sheet(11, {
  0: mouth('_158'),
  1: mouth('_157'),
  3: mouth('_250'),
  4: mouth('_214'),
  6: mouth('_249'),
  7: mouth('_159'),
  8: { sausage: ['cvfxg', -15.5, 3.9, 0.098], mouth: mouth('_159') },
  10: { bone: ['_189', -29.5, 5, { scale: [0.571, 0.549], skew: [-34.3, -34.5] }], mouth: mouth('_159') },
})

// ------------------------------------------------------------ eyes

const lids = (kind: '_154_' | '_155_' | '_156_') => still({
  right: [kind, 8.6, -19.3, 0.25],
  left: [kind, -3, -19.8, { scale: [0.2825, 0.2575], skew: [0, 180] }],
})
export const Symbol27 = lids('_154_')
export const Symbol36 = lids('_155_')
export const Symbol37 = lids('_156_')

const OPEN = ovals([19.7, 1.2, 17.6, 21.8], [-15.3, 1, 19.9, 22.4])
const HALF = ovals([19.7, 6.2, 17, 11.4], [-15.3, 6.2, 19.2, 11.8])

interface Eyes {
  readonly brow: Kind
  /** Where the right and the left brow stand, and how far both sink in the blink. */
  readonly at: readonly [right: Pair, left: Pair]
  readonly sinks: readonly [half: number, shut: number]
}
/** They blink on frames 3 to 8. */
const eyes = (frames: number, { brow, at: [right, left], sinks: [half, shut] }: Eyes) => {
  const mask: Mask = { 0: [OPEN, 0, 0], 3: [HALF, 0, 0], 5: null, 7: [HALF, 0, 0], 9: [OPEN, 0, 0] }
  const sinking = (y: number) => jumps({ 3: { y: y + half }, 5: { y: y + shut }, 7: { y: y + half }, 9: { y } })
  return clip(frames, {
    rightBrow: [brow, ...right, 1, sinking(right[1])],
    leftBrow: [brow, ...left, { skew: [0, 180] }, sinking(left[1])],
    ...alike({ on: '0-4 7-', mask }, { rightPupil: ['Symbol38', 19.7, 1.6], leftPupil: ['Symbol38', -15.1, 1.6, { scale: [1.13, 1.03] }] }),
    lids: [{ 0: 'Symbol27', 3: 'Symbol36', 5: 'Symbol37', 7: 'Symbol36', 9: 'Symbol27' }, 0.1, 5.9],
  })
}
export const dogeyenormal = eyes(40, { brow: 'Symbol39', at: [[19.9, -15], [-16.1, -15]], sinks: [1.8, 2] })
export const dogeyenormalcopy2 = eyes(39, { brow: 'Symbol46', at: [[20.6, -18], [-16.8, -18]], sinks: [1.2, 3] })
export const dogeyeTENCE = eyes(40, { brow: 'Symbol48', at: [[20.2, -16.4], [-16.4, -16.4]], sinks: [0.4, 1] })
