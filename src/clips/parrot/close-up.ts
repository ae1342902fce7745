/** The close-up in which Charlie is dried, and later gets his injection and a band-aid. */
import { clip, still } from '../../library/form'
import { alike } from '../../library/figures'
import { oval } from '../../library/paths'
import { game } from '../../game'
import { dark, zoom } from '../blocks/close-up'
import { falls, laterSlot, rocks, type Tool } from '../blocks/slots'
import { finish, stop } from '../actions'

const isWet = () => game.charlieStatus === 'waterAnim'
/** As long as he is wet it stops where he shall be dried, and later where he shall get his injection. */
export const Mc_CharlieZoompopupactivity = clip(25, {
  popMc: ['Mc_Objectverappearpopup', -11.4, -23.8, { on: 13 }],
  bar: ['mc_filupbarfdffcopy2', 289.1, 100, { on: 10 }],
  ...alike({ on: '11-13', reg: [0, 208.7] }, {
    bandAid: ['Mc_TorchAappearshakecopy2', 286, -251.5],
    injection: ['Mc_TorchAappearshakecopy', -298, -251.5],
  }),
  napkin: ['Mc_Napkiniconcopy', -298.6, -315, { reg: [0, 194.1], on: 10 }],
  dryer: ['Mc_hairairdryerdhh', 288.3, -49.5, { on: 10 }],
  arr2: ['Arrow1', -80, -4, { skew: [-26.2, 153.8], on: 12 }],
  inject: ['Charlieinjection', -42.7, -20.2, { scale: 2, rotation: -43.3, on: 12 }],
  charliePopup: ['Mc_CharlieactivityPopupzoomcopy', -0.8, -29.4, { scale: 0.2, alpha: 0, reg: [0, -0.3] }, zoom(14)],
  dark: dark(2.3, -32.6, 14),
}, {
  0: ({ charliePopup }) => charliePopup.inCharlie.stopAt(isWet() ? 'normal1' : 'normal'),
  10: one => {
    one.bar.visible = false
    if (isWet()) finish('towelFlag')(one)
  },
  11: finish('bandAidFlag'),
  12: stop,
  13: stop,
  24: finish('zoomDone'),
}, { end: 14 })

/** He looks out of an oval window. */
export const Mc_CharlieactivityPopupzoomcopy = still({
  rim: ['Bitmap1', -200.5, -176.3],
  inCharlie: ['Mc_ParrotAcopy', -9.1, 12.9, { scale: 3.125, reg: [-0.3, 0], mask: { 0: [oval(345, 312), 0, 0] } }],
  backdrop: ['_281', -249.9, -225.5, 1.534],
})

// ------------------------------------------------------------ the syringe

const syringe: Tool = ['fdffgf', -2, 0, { scale: 0.722 }]
export const Torchanistep3Acopy = falls(syringe)
export const torch1copy2 = rocks(syringe, -10.7, -11.2)
export const Mc_TorchAappearshakecopy = laterSlot('Torchanistep3Acopy', 'torch1copy2')

/** The plunger is pushed in. */
export const Charlieinjection = clip(21, { syringe: ['_11_1', -0.2, -0.3, { scale: 0.438, rotation: 105.5, frame: '0+', loop: false }] },
  { 0: stop, 20: finish('injectDone') })
export const _11_1 = clip(21, {
  barrel: ['_347_', -38, -14.1, 0.728],
  plunger: ['fdfddff', -54.1, 0, 1, { 20: { x: -31.4 } }],
})

// ------------------------------------------------------------ the way that the finger goes

export const Arrow1 = clip(20, {
  hand: ['mc_handcursorcopy', 44.5, 8.9, { scale: 0.78, rotation: -13.3, reg: [42.5, 58.2] }, { 19: { x: 55.5, y: 56.8, rotation: -45.8 } }],
  head: ['Arrow', -0.5, -19.7, { rotation: -45 }, { 19: { x: 0.5, y: 47.5 } }],
  line: ['HGJHG', -1.2, -29.6, { scale: [1, 0.455] }, { 19: { x: -0.2, y: -2.3, scaleY: 1 } }],
})
export const mc_handcursorcopy = still({
  hand: ['mc_hand', 43.3, 39.6, { reg: [20.1, -4.8] }],
  finger: ['_301', -5, -7.3, 0.682],
})
