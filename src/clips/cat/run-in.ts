/** Out of the basket, across the room and up to where nobody can get at her. */
import { clip, hold } from '../../library/form'
import { game, scene } from '../../game'
import { finish, goOn, sound, stop } from '../actions'

/** She hops four times: between two hops she crouches, and in the air she is carried on. */
export const S_katy_come = clip(87, {
  runner: [{ 0: 'catyOutOfBasket', 21: 'S_catyjumpstill' }, 16.5, -35.9, { scale: 1.244, frame: { 0: '0+', 21: '0+', 42: '0+', 63: '0+' }, on: '0-84' }, {
    4: hold, 17: { x: -331.5, y: -91.8, scale: 1.08 },
    25: hold, 38: { x: -674.7, y: -142.5, scale: 1.05 },
    46: hold, 53: { x: -722.3, y: -329.8 }, 59: { x: -763.2, y: -398 }, 63: { x: -830.3, y: -398 },
    67: hold, 73: { x: -820.1, y: -415 }, 79: { x: -830.3, y: -398 },
  }],
  there: ['S_catybreathing', -830.1, -397.7, { scale: 1.047, on: 85 }],
}, {
  0: stop,
  15: sound('dogJumpSound'),
  21: () => game.startMidJump(),
  35: sound('dogJumpSound'),
  50: goOn('lookNSayNo'),
  57: sound('dogJumpSound'),
  77: () => { scene<'Level3Caty'>().saline.playFrom(1) },
  84: finish('catReached'),
}, { fr_cnt: 22, end: 85, blank: 86 })

/** She hops off and away. */
export const S_katyjump_bandaid = clip(22, {
  crouching: ['S_catyjumpstillbandaid', 0, 0, { scale: 0.72, frame: '0+', on: '0-4' }],
  leaping: ['S_catyjumpstill', 0, 0, { scale: 0.72, frame: '5+', on: '5-20' }, { 5: hold, 17: { x: -187.6, y: -43.5, scale: 0.61 } }],
})
