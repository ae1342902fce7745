/** All that Bruno does on the chair and in his basket, and all that he goes through in the close-up. */
import { type Figure, picture, still } from '../../library/form'
import { alike, called, vary } from '../../library/figures'
import { states } from '../../library/sheets'
import { dog, floorShadow, MIRRORED, treated } from '../figures/dog'

// ------------------------------------------------------------ what the finger takes off him, each a part of its own

const bare = vary(dog, { head: { frame: 5 }, body: { frame: 5 }, tail: { frame: 3 } })

const FRESH = { alpha: 0.801 } as const
const rear = { scale: 0.699, rotation: -5.4, reg: [0.1, -0.1] } as const
const wounds = {
  wound1: ['cutcopy', 48, -36.5, FRESH],
  wound2: ['cutcopy2', 21.6, 26.4, { ...FRESH, rotation: -5.7 }],
  wound3: ['cutcopy3', -34.7, 11.7, { ...FRESH, ...rear }],
} as const
/** As long as something else has to go first. */
const waiting = {
  cut1: ['cut', 48, -36.5, FRESH],
  cut2: ['cut', 21.6, 26.4, { ...FRESH, rotation: -5.7 }],
  cut3: ['cut', -34.7, 11.7, { ...FRESH, ...rear }],
} as const
const dust = {
  dust1: ['bnkcbcffhnjkgcopy3', 50, 8.2, { scale: [0.632, 0.9], rotation: 152.8 }],
  dust2: ['bnkcbcffhnjkgcopy4', 9.6, 24.3],
  dust3: ['bnkcbcffhnjkgcopy5', -23.6, 21.4, { scale: [0.703, 1], rotation: 152.8 }],
  dust4: ['bnkcbcffhnjkgcopy6', -38.7, -23.8, { scale: [1.012, 1.44], rotation: 152.8 }],
  dust5: ['bnkcbcffhnjkgcopy2', 9.6, -35.8, { rotation: -9.5 }],
} as const
const vermin = {
  nill1: ['Mc_kata', 63.3, -18.8, { rotation: 152.4 }],
  nill2: ['Mc_kata', 32.9, 23.7, { scale: 0.8, rotation: -163.8 }],
  nill3: ['Mc_kata', -11.7, 31.6, { scale: 0.8, rotation: 7.3 }],
  nill4: ['Mc_kata', -9.9, -3.9, { scale: 0.8, rotation: -22.7 }],
  nill5: ['Mc_kata', -2.2, -52.2, { rotation: 29.2 }],
  spider1: ['Germsghghg', 21.7, 38.5, { scale: 0.8, rotation: 124.8 }],
  spider2: ['Germsghghg', -26.6, 9, { rotation: -15 }],
  spider3: ['Germsghghg', 47.4, -47.9, { rotation: 24.5 }],
} as const

const dustGlows = {
  dust1Glow: ['Symbol123copy2', 50.4, 8.9, { scale: 0.624, reg: [0.1, 0.1] }],
  dust2Glow: ['Symbol124copy', 10.2, 24.6, { rotation: 11 }],
  dust5Glow: ['Symbol124', 10.3, -35.3],
  dust4Glow: ['Symbol123', -38.1, -22.9],
  dust3Glow: ['Symbol123copy', -23, 22.1, 0.684],
} as const
const verminGlows = Object.fromEntries(Object.entries(vermin).map(([pest, [, x, y]]) =>
  [`${pest}Glow`, ['Symbol125', x, y, pest.startsWith('spider') ? 1.15 : 0.9]])) as unknown as { readonly [pest in keyof typeof vermin as `${pest}Glow`]: readonly ['Symbol125'] }
const woundGlows = {
  wound3Glow: ['Symbol125copy2', -34.1, 12.3, { scale: [0.719, 0.708], rotation: -5.8, reg: [-0.1, 0.2] }],
  wound2Glow: ['Symbol125copy', 22.5, 27.2, { rotation: -5.8 }],
  wound1Glow: ['Symbol125', 48.8, -35.5],
} as const
export const Symbol123copy2 = picture('Bitmap2waax', -19.4, -18.1, 0.335)
export const Symbol124copy = picture('Bitmap2dsds', -19.2, -15.4, 0.317)
export const Symbol125copy2 = picture('Bitmap2aad', -9.4, -8.5, { scale: [0.342, 0.335] })
export {
  Symbol123copy2 as Symbol123copy, Symbol123copy2 as Symbol123, Symbol124copy as Symbol124,
  Symbol125copy2 as Symbol125copy, Symbol125copy2 as Symbol125,
}

const { dust1, dust2, dust3, dust4, dust5 } = dust
const infested = { ...vermin, dust1, dust2, dust3, dust5, ...waiting, ...vary(dog, { head: { frame: 5 }, body: { frame: 5 } }) } as const
const dusty = { ...dust, ...waiting, ...bare } as const
const wounded = { ...wounds, ...bare } as const

// ------------------------------------------------------------ his states

const withBone = { bone: ['cghjghj', 12.8, 52, { scale: 0.648, rotation: -22.7 }], boneShadow: ['Bitmap31', -26.9, 58.5] } as const

export const Mc_Dogstp3 = states(30, {
  1: ['normal', 'dognormal'],
  2: ['normal1', 'dognormalcopy'],
  3: ['dustAnim', dusty],
  4: ['normal2', 'dognormalcopy2'],
  5: ['woundNormal', 'dognormalcopy6'],
  6: ['cleanAnim', wounded],
  7: ['normalAlpha', 'dognormalcopy4'],
  8: ['finalBruno', { bruno333: 'dognormalcopy3' }],
  9: ['normal3', { ...withBone, inBruno88: 'dognormalcopy10' }],
  10: ['removeAnim', infested],
  12: ['laugh', 'dognormal1thinkballcopy'],
  13: ['barkAnim', 'dogbark'],
  23: ['playAnim', { bruno222: 'dog_bonecopy' }],
  26: ['boneJump', { bruno111: 'Brunopalyjumpcopy' }],
  27: ['jumpAnim', { inBruno55: 'Mc_Brunojumpcopy2' }],
  28: ['blank'],
}, { behind: alike({ on: '0-14 18-24' }, floorShadow) })

/** In the close-up: the vermin goes, then the dust; he is washed; his wounds are cleaned, and get their band-aids. */
export const Mc_Dogstp3copy = states(31, {
  1: ['normal', 'dognormal'],
  2: ['normal1', 'dognormalcopy'],
  3: ['dustAnim', { ...dustGlows, ...dusty }],
  4: ['normal2', 'dognormalcopy2'],
  5: ['woundNormal', 'dognormalcopy6'],
  6: ['cleanAnim', { ...woundGlows, ...wounded }],
  7: ['normalAlpha', 'dognormalcopy4'],
  8: ['finalBruno1', { ...woundGlows, mc: 'dognormalcopy11' }],
  9: ['finalBruno', { mcc: 'dognormalcopy9' }],
  10: ['normal3', { ...withBone, drawing: 'dognormalcopy2' }],
  11: ['removeAnim', { ...vermin, ...verminGlows, ...alike({ alpha: 0.5 }, { dust1, dust2, dust3, dust4, dust5, ...waiting }), ...bare }],
  12: ['washed', 'dogwashed'],
  13: ['laugh', 'dognormal1thinkballcopy'],
  14: ['barkAnim', 'dogbark'],
  24: ['playAnim', { inBruno: 'dog_bone' }],
  27: ['boneJump', { inBruno_1: 'Brunopalyjump' }],
  28: ['jumpAnim', { inBruno_2: 'Mc_Brunojump' }],
  29: ['blank'],
}, { behind: alike({ on: '0-14 24' }, floorShadow) })

/** The round board behind him, and foam on top. */
export const Mc_BrunoactivityPopupzoom = still({
  foam: ['dogfoam', 4.4, 9.3, { scale: 1.813, ...MIRRORED }],
  inBruno: ['Mc_Dogstp3copy', 4.4, 9.3, { scale: 1.813, ...MIRRORED }],
  rim: ['Bitmap1', -200.5, -176.3],
  backdrop: ['_281', -253.6, -227.7, 1.549],
})

// ------------------------------------------------------------ behind the close-ups

const quiet = { eyes: { frame: 0 } } as const
const bandaged = (figure: Figure, face: string, body: string) => ({ ...called(vary(figure, quiet), { head: face, body }), ...floorShadow }) as Figure
export const Mc_Dogstp3copy2 = states(2, {
  0: ['normal', { ...vary(dog, quiet), ...floorShadow }],
  1: ['', bandaged(treated('dogheadcopy8', 'dogbodycopy7'), 'face6', 'body6')],
})
export const Mc_Dogstp3copy3 = still(bandaged(treated('dogheadcopy7', 'dogbodycopy6'), 'face5', 'body5'))
