/** Pimsy in the tool quiz: a pose for each state. */
import { states } from '../../library/sheets'
import { poseAt } from '../doctor/figure'

export const Mc_Babystp2Doctordresscopy = states(23, {
  1: ['normal', 'bodyBabywatchtenseDoctorcopy'],
  2: ['startTextAnim', { pimsy2: 'bodyBabynormalDoctordialogcopy' }],
  3: ['watch', { pimsy3: 'bodyBabyhappyDoctor' }],
  4: ['tense', { pimsy4: 'bodyBabywatchtenseDoctor_1' }],
  5: ['sobbing', { pimsy5: 'bodyBabysobbingDoctor_1' }],
  6: ['waitAnim', { pimsy6: 'bodyBabywaitDoctor' }],
  7: ['endLaugh', { pimsy7: 'bodyBabylaughfinalDoctorcopy' }],
  8: ['laugh', { pimsy8: 'bodyBabylaughDoctorcopy' }],
  9: ['clap', { pimsy9: 'bodyBabyclapingDoctorcopy' }],
  10: ['thumbsupAnim', { pimsy10: 'bodyBabythumbsupcopy2' }],
  // a wrong answer
  11: ['noAnim', { pimsy11: 'bodyBabyno' }],
  12: ['wrongAnim', { pimsy12: 'bodyBabywrong' }],
  13: ['oopsAnim', { pimsy13: 'bodyBabyoops' }],
  // the player waits
  14: ['commonAnim', { pimsy14: 'bodyBabywrongcopy2' }],
  15: ['selectTool', { pimsy15: 'bodyBabywrongcopy3' }],
  16: ['canDoIt', { pimsy16: 'bodyBabywrongcopy4' }],

  17: ['goodAnim', { pimsy17: 'bodyBabywowstep2copy' }],
  18: ['kissAnim', { pimsy18: 'bodyBabyfkiss_Doctor' }],
  19: ['diagAnim', { pimsy19: 'bodyBabydial_selectToolsDoctor' }],
  20: ['sayName', { innerPimsy: 'bodyBabynorDoctordianicejob' }],
  21: ['focusAnim', { pimsy20: 'bodyBabyfocus_Doctor' }],
  22: ['blank'],
}, {
  at: poseAt,
  behind: { floorShadow: ['_44', -67.4, 152.5, { scale: 0.724, on: '0-21' }] },
})
