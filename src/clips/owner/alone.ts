/** Dozezi without a pet: standing, coming and going; her eyes, lips, forearm and hand. */
import { clip } from '../../library/form'
import { sway } from '../../library/figures'
import { sheet } from '../../library/sheets'
import { comesIn, goesOut, headSway, owner, ownerEyes } from './figure'
import { rest } from '../actions'

export const Dozezinormal1 = sway(25, owner, headSway)
export const Mc_Ashlycomedoorcopy = comesIn('Dozezinormal1', 272.8, 'ashCameToTakePet')
export const Mc_Ashlygodoor = goesOut('Dozezinormal1', 277.3, 'ashGone')

export const Marloeye1 = ownerEyes([16.7, 5.7], [-18, 5.9])

export const Marlolipsing1 = clip(24, {
  closed: ['_203', -13.9, -6.5, { scale: 0.315, on: '0-5 11-14' }],
  open: ['_204', -14.3, -7, { scale: 0.304, on: '6-10 19-23' }],
  half: ['_205', -14.1, -6.9, { scale: 0.303, on: '15-18' }],
})
export const Marlolips1 = sheet(6, {
  0: ['_203', -13.1, -6.1, 0.296],
  1: ['_204', -13.9, -6.9, 0.295],
})

export const Ashlyhand1 = sheet(2, {
  0: ['_199', -8.7, -20.4, 0.449],
  1: ['_201', -8.2, -20.7, 0.444],
}, { 0: rest })
export const jhandcopy1 = sheet(8, {
  0: ['_200', -7.3, -10.7, 0.29],
  4: ['_235', -9.1, -11.8, 0.29],
  7: {
    hand: ['_202', -6.3, -11.9, 0.295],
    phone: ['Mc_Cordlessphonecopy', 12.9, 0, { scale: 0.81, rotation: -107.3 }],
  },
})
