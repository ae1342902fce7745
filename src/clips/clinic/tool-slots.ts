/** The tools that two visits share, each in its slot beside the close-up. */
import { clip } from '../../library/form'
import { gauge } from '../blocks/gauge'
import { falls, rocks, slot, type Tool } from '../blocks/slots'
import { finish, rest } from '../actions'

const napkin: Tool = ['Mc_NapkinA', -2.4, 3, { scale: 0.59 }]
export const Mc_Napkinappear = falls(napkin)
export const Mc_Napkinshake = rocks(napkin, { 2: 7.5, 5: -7.2, 7: 0 }, { 2: 7.4, 5: -5.2, 7: 0 })
export const Mc_Napkiniconcopy = slot('Mc_Napkinappear', 'Mc_Napkinshake', 460)

const dryer: Tool = ['mc_hairdryer', -0.8, 1, { scale: 0.81 }]
export const Mc_Airmachfuhdj = falls(dryer, finish('dryerCame'))
export const Mc_Airmachfuhdjcopy = rocks(dryer, -7.7, -8)
export const Mc_hairairdryerdhh = slot('Mc_Airmachfuhdj', 'Mc_Airmachfuhdjcopy', 0)

/** The band-aid can be sent to its place at once, so its fall has a name, too. */
const bandaid: Tool = ['bandaid', -1.8, -0.8, { scale: 0.366, rotation: 90.5 }]
export const Torchanistep3Acopy2 = { ...falls(bandaid, finish('injectCame')), labels: { endLast: 15 } }
export const torch1copy3 = rocks(bandaid, -10.2, -11.2)
export const Mc_TorchAappearshakecopy2 = clip(4, {
  mc: ['Torchanistep3Acopy2', -0.6, 435, { on: 1 }],
  mc1: ['torch1copy3', -0.6, 432.1, { on: 2 }],
  empty: ['ObjecticonAAA', -1.6, 432, { on: 3 }],
}, { 0: rest })

/** It fills while a pet is washed or dried. */
export const mc_filupbarfdffcopy = gauge(33, ['Bitmap8ssd', -17.8, -58.1, 0.68], ['_344_', -47, -108.3, 0.818])
export { mc_filupbarfdffcopy as mc_filupbarfdffcopy2 }
