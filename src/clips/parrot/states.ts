/** Charlie on his chair, in the close-up, in his cage, and sitting still behind the close-up: a frame for each of his states. */
import { clip, type Kind } from '../../library/form'
import { alike, mirrored, shrunk, vary } from '../../library/figures'
import { words } from '../../library/lettering'
import { states } from '../../library/sheets'
import { asHeIs, parrot } from './figure'
import { rest } from '../actions'

/** All poses stand in one place, so that he never jumps. */
const at = [-12.6, 7, { scale: 0.586, skew: [0, 180], reg: [-0.1, -0.1] }] as const
const flight = <const K extends Kind>(kind: K, x = 19.7, y = 2.5) => [kind, x, y, { scale: 0.518, skew: [0, 180] }] as const
const floorShadow = ['_44', -32.5, 24.2, { scale: [0.33, 0.151] }] as const
const behind = alike({ on: '0-7 9-20' }, { floorShadow })

export const Mc_ParrotA = states(22, {
  1: ['normal', { inCharlie: 'parrot_normal' }],
  2: ['normalSweater', { inCharlie_11: 'parrot_normalcopy2' }],
  3: ['tense', 'parrot_tence'],
  4: ['', { inCharlie_22: 'parrot_sobbing' }],
  5: ['takeCherry', 'parrot_eating'],
  6: ['lookPimsy', { inCharlie_33: 'parrot_normal1' }],
  7: ['goAnim', { mc: flight('birdfly_come') }],
  8: ['comeAnim', flight('birdflyfromtabletoshoulder')],
  11: ['sobbing', 'parrot_sobbingl_cut'],
  12: ['lookPimsy1', { inCharlie_44: 'parrot_normal1_cut' }],
  13: ['come', { mc: flight('birdfly_come') }],
  14: ['charlieSing', { inCharlie_55: 'parrot_singingcopy' }],
  15: ['singAnim', { inCharlie1111: 'parrot_singing' }],
  16: ['lookParrot', { inCharlie99: 'parrot_pimsycopy' }],
  17: ['lookTense', { inCharlie_1: 'parrot_pimsylooktense' }],
  19: ['normal1', { inCharlie_2: 'parrot_normalcopy' }],
  20: ['dryerAnim', { inCharlie_3: 'parrot_normaldryer' }],
  21: ['blank'],
}, { at, behind })

export const Mc_ParrotAcopy = states(22, {
  1: ['normal', { inCharlie11: 'parrot_normal' }],
  2: ['normalSweater', { inCharlie22: 'parrot_normalcopy2' }],
  3: ['tense', 'parrot_tence'],
  4: ['', { inCharlie33: 'parrot_sobbing' }],
  5: ['takeCherry', 'parrot_eating'],
  6: ['lookPimsy', { inCharlie44: 'parrot_normal1' }],
  7: ['goAnim', { mc: flight('birdfly_come') }],
  8: ['comeAnim', flight('birdflyfromtabletoshoulder')],
  11: ['sobbing', 'parrot_sobbingl_cut'],
  12: ['lookPimsy1', { inCharlie55: 'parrot_normal1_cut' }],
  13: ['come', { mc: flight('birdfly_come') }],
  14: ['charlieSing', 'parrot_singing'],
  15: ['singAnim', 'parrot_singing'],
  16: ['lookParrot', { inCharlie77: 'parrot_pimsy' }],
  17: ['lookTense', { inCharlie88: 'parrot_pimsylooktense' }],
  19: ['normal1', { inCharlie111: 'parrot_normalcopy' }],
  20: ['dryerAnim', { inCharlie222: 'parrot_normaldryer' }],
  21: ['blank'],
}, { at, behind })

/** In the cage on the table, the other way round. */
export const Mc_ParrotAcage = states(17, {
  0: ['normal', { inCharlie: 'parrot_normal' }],
  1: ['normalSweater', { inCharlie_1: 'parrot_normalcopy2' }],
  2: ['tense', 'parrot_tence'],
  3: ['sobbing', 'parrot_sobbing'],
  5: ['', 'parrot_normal1'],
  6: ['flyAnim', flight('Parrotflycagetotable', -6.5, 41.1)],
  7: ['comeAnim', { mc: flight('birdfly_come') }],
  11: ['lookPimsy', 'parrot_normal1_cut'],
  13: ['come', { mc: flight('birdfly_come') }],
  14: ['charlieSing', { la: [words('La la!', 9), 34, -34], drawing: 'parrot_singing' }],
  15: ['blank'],
  16: ['noAnim', { inCharlie_2: 'parrot_nornoA' }],
}, { at, behind: { floorShadow: ['Tween36', -3, 30.5, { scale: [0.351, 0.692], on: '0-5 8-11 14 16' }] } })

/** As he sits on the chair. */
export const Mc_ParrotAcopy2 = clip(1, {
  ...shrunk(mirrored(vary(parrot, { nearEye: { frame: 0 }, farEye: { frame: 0 } })), -12.7, 7.1, 0.586), floorShadow,
}, { 0: [rest, asHeIs] }, { normal: 0 })
