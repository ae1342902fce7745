/** What has to go from Caty's teeth, and the marks that shine round it; and the germs that live there. */
import { clip, still, type From, type Kind, type Look, type PictureName } from '../../library/form'
import { playFrom, rest, stop, whole } from '../actions'

/** The marks, each centred on its spot. */
const mark = (what: PictureName, size: readonly [width: number, height: number], scale: number, look: Look = {}) =>
  still({ mark: [what, 0, 0, { scale, reg: [size[0] / 2, size[1] / 2], ...look }] }, whole)

const smear = [100, 136] as const
export const Symbol117 = mark('Bitmap1qqw', smear, 0.38)
export const Symbol118 = mark('Bitmap1s', smear, 0.38, { scale: [0.38, 0.296], rotation: 93.1 })
export const Symbol119 = mark('Bitmap1s', smear, 0.38, { skew: [0, 180] })
export const Symbol120 = mark('Bitmap1s', smear, 0.38, { scale: [0.38, 0.296], rotation: -113.4 })
export const Symbol121 = mark('Bitmap1s', smear, 0.38, { scale: [0.38, 0.296], rotation: -86.9 })

export const Symbol122copy8 = mark('Bitmap1r1', [145, 145], 0.258)
export {
  Symbol122copy8 as Symbol122copy, Symbol122copy8 as Symbol122copy2, Symbol122copy8 as Symbol122copy3, Symbol122copy8 as Symbol122copy4,
  Symbol122copy8 as Symbol122copy5, Symbol122copy8 as Symbol122copy6, Symbol122copy8 as Symbol122copy7,
}

/** A hole in a tooth; played, it falls off. */
export const Blackcavity = clip(7, { hole: ['cghhg', 0, 0, 1, { 6: { y: 120.6, alpha: 0 } }] }, { 0: stop, 6: stop }, { end: 6 })
export const dfgxfdgbfc = clip(12, {
  mc1: ['Blackcavity', -121.8, -110.3, 0.81],
  mc2: ['Blackcavity', -76.4, -53],
  mc3: ['Blackcavity', -2.2, -77.1],
  mc4: ['Blackcavity', 64.7, -86.3, 0.81],
  mc5: ['Blackcavity', 121.8, -91.3, 0.81],
  mc6: ['Blackcavity', -52.6, 85.2, 0.81],
  mc7: ['Blackcavity', 47.9, 109.4],
  mc8: ['Blackcavity', 92.7, 78.2, 0.81],
}, { 0: stop, 11: playFrom(2) })

// ------------------------------------------------------------ germs

/** Two faces that take turns, each for so many frames. They sit behind the lower teeth. */
const germ = (frames: number, faces: { readonly 0: Kind } & From<Kind>, x: number, y: number, scale: number) =>
  clip(frames, { face: [faces, x, y, { scale, reg: [50, 50] }] })
export const jurm1 = germ(7, { 0: '_270', 3: '_271', 6: '_270' }, 12.5, -10, 0.2)
export const jurm2 = germ(3, { 0: '_268', 1: '_269', 2: '_268' }, 8, -13, 0.19)
export const jurm3 = germ(55, { 0: '_266', 4: '_267', 9: '_266' }, -9.5, -8, 0.115)
export const jurm4 = germ(33, { 0: '_264', 6: '_265', 32: '_264' }, 14, 14, 0.19)

export const germsfall = clip(13, {
  first: ['jurm1', 2.7, 2.7, { scale: 0.203, rotation: -16.7 }],
  second: ['jurm2', -0.4, 3.5, 0.212],
  third: ['jurm3', -3.2, 3.1, 0.352],
  fourth: ['jurm4', 0.7, -2.7, { scale: 0.216, skew: [0, 180] }],
}, { 0: rest })
/** The same germs, standing still while they are washed. */
const standing = { scale: 0.0405, reg: [50, 50] } as const
export const Germsover = still({
  first: ['_270', 5.1, -2.7, { ...standing, rotation: -16.7 }],
  second: ['_268', 1.8, -2, standing],
  third: ['_266', -6, -2.5, standing],
  fourth: ['_264', -1.8, -2.4, { ...standing, skew: [0, 180] }],
})
