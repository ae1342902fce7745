/** All that Bruno does on the chair and in his basket, and all that he goes through in the close-up. */
import { type Figure, still } from '../../library/form'
import { alike, called, vary } from '../../library/figures'
import { states } from '../../library/sheets'
import { dog, floorShadow, MIRRORED, treated } from './figure'
import { dustGlows, dusty, infested, vermin, verminGlows, wounded, woundGlows } from './dirt'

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
  11: ['removeAnim', { ...vermin, ...verminGlows, ...infested }],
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
