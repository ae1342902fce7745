/** The tools on the table: hidden until they are found, then they hop up, let their name fly, and stay. */
import { clip, fill, hold, still, type Figure, type Frames, type Keys, type Kind, type Look } from '../../library/form'
import { oval } from '../../library/paths'
import { hidden, hop, hopShadow, spring } from '../blocks/hops'
import { rest, sound, stop } from '../actions'

/** The name's clip, where it starts, and on which frames it is shown. */
type Name = readonly [what: Kind, x: number, y: number, on: Frames, look?: Look]
const named = ([what, x, y, on, look]: Name, figure: Figure): Figure =>
  ({ toolName: [what, x, y, { reg: [-16, -25], ...look, frame: '0+', loop: false, on }], ...figure })

const tool = (frames: number, name: Name, figure: Figure) =>
  clip(frames, named(name, figure), { 0: rest, 2: sound('appearSparkleSound'), [frames - 1]: stop })

const mirrored = { skew: [0, 180] } as const
export const thermometerani = tool(46, ['thermometer_text_ANI', -26.4, 12.9, '15-', mirrored], {
  thermometer: ['dfdfd', -0.8, 19.5, hidden(0.735), hop],
  shadow: ['dfdfdcopy', 0.8, 20.6, hidden(0.735), hopShadow(0.148, 0.398)],
})
export const bandaidani = tool(46, ['bandaidr_text_ANI', -4.9, -4.8, '15-', mirrored], {
  bandaid: ['bandaid_1', -0.2, 11.1, hidden(0.64), hop],
  shadow: ['bandaid_1_1', 1.2, 12.2, hidden(0.64), hopShadow()],
})

export const torchani = tool(42, ['torch_text_ANI', -14.4, 2.8, '16-40', { skew: [12.9, -167.1] }], {
  torch: ['torch1', 0.2, 16.7, { ...hidden(0.774), rotation: 12.9 }, {
    5: { scale: [1.11, 0.8], y: 26.9, alpha: 1 },
    9: { scale: [0.89, 1.23], y: -14.1 },
    12: { scale: [1.03, 0.89], y: 22.6 },
    16: { scale: 1, x: 0.1, y: 16.8 },
  }],
})

export const injectionani = tool(46, ['injectionr_text_ANI', -26.4, 1.9, '13-', mirrored], {
  syringe: ['fdffgf', -0.6, 16.4, hidden(0.64), {
    4: { scale: [0.77, 1.34], y: -1, alpha: 1 },
    6: { y: -13.4 },
    7: { y: -19.6 },
    10: { scale: [1.08, 1.11], y: -1 },
    13: { scale: 1, x: -1 },
  }],
})

export const Stetscopeani = tool(46, ['stethoscope_text_ANI', -26.4, 1.9, '14-'], {
  stethoscope: ['fdfdfkuku', 0.2, 20, { ...hidden(0.774), reg: [1.6, 0.6] }, {
    4: { scale: [0.92, 0.93], y: 2.7, alpha: 1 },
    8: { y: -6.3 },
    11: { scale: [1, 0.9], y: 3.6 },
    14: { scale: 1, x: -1.8, y: 0 },
  }],
  shadow: ['fdfdfkukucopy_1', 2.2, 21, hidden(0.774), {
    4: { scale: [0.92, 0.9], skew: [-2.6, -0.6], x: 0.7, y: 4.7, alpha: 0.648 },
    14: { scale: 1, skew: [0, 0], x: 0.8, y: 1.3 },
  }],
})
export const fdfdfkukucopy_1 = still({ shadow: ['Bitmap29', -85, -35.8] })

/** The tweezers, and a little below them their shadow, bounce twice. */
const bounce = (left = 0, down = 0): Keys => ({
  4: { x: 7.6 - left, y: -17.9 + down, scale: [1.01, 0.96], alpha: 1 },
  8: { x: -3.8 - left, y: 8.2 + down },
  11: { x: 3.1 - left, y: -7.3 + down },
  14: { x: 0.1 - left, y: -0.1 + down, scale: 0.9 },
})
export const tweezerdddd = tool(46, ['tweezer_text_ANI', 17, 7.2, '14-', { reg: [-16, -24.9], rotation: 21.2 }], {
  tweezers: ['fdfdfkukudd1', -3.3, 7.6, { ...hidden(0.64), reg: [1.5, 0.7] }, bounce()],
  shadow: ['fdfdfkukudd1_1', -4.3, 9.6, hidden(0.64), bounce(1, 2)],
})
export const fdfdfkukudd1 = still({ tweezers: ['mc_tweezers', -32.2, -2.5, { scale: 1.1, rotation: -1.2 }] })

export const Syrupani = tool(41, ['syrup_text_ANI', 9.6, -0.1, '14-39'], {
  bottle: ['gfgf', -3.9, 19.6, hidden(0.735), spring],
  spoonShadow: ['Tween2', -37, 29.8, { scale: 0.836, on: '4-' }, {
    4: hold,
    8: { x: -32.1, scale: 0.56 },
    11: { x: -37.1, scale: 0.65 },
    14: { x: -32.8, y: 28.1 },
  }],
  bottleShadow: ['Symbol55', -3.1, 50.6, { scale: [0.737, 0.579], alpha: 0 }, {
    4: { scale: [1.19, 1], y: 41.3, alpha: 0.441 },
    8: { scale: [0.86, 0.56], alpha: 0.16 },
    11: { scale: [1.14, 0.88], alpha: 1 },
    14: { scale: [1.01, 0.78], x: 0.4, y: 42.1 },
  }],
})

// ------------------------------------------------------------ beside the stage: a dryer, a notepad, a bowl of water

export const tweezercopy = clip(46, named(['tweezer_text_ANI', -6.4, -2.1, '14-'], {
  dryer: ['fdfdfkukucopydddd', -0.3, 4.4, hidden(0.656), {
    4: { scale: [0.92, 0.93], x: -0.7, y: 2.1, alpha: 1 },
    8: { scale: [1.01, 0.96], y: -6.9 },
    11: { scale: [1, 0.9], y: 4.6 },
    14: { scale: 1, x: 0.2, y: -0.6 },
  }],
}), { 0: rest })
export const fdfdfkukucopydddd = still({ dryer: ['mc_hairdryer', -2.4, 4.2, 0.95] })

export const notepadani = clip(46, named(['notepad_text_ANI', 6.1, 19.9, '14-'], {
  notepad: ['notepad_2', -0.7, -0.6, { alpha: 0 }, spring],
}), { 0: rest })
export const notepad_2 = still({ notepad: ['notepad1', -2.3, 22.8, { scale: [0.189, 0.374], skew: [89.9, 54.6] }] })

const water = { linear: [0, -30, 0, 30], stops: { 0: '#A9E4F7', 1: 'rgba(169,228,247,0)' } } as const
const wide = [2.681, 0.894] as const
export const spongeani = clip(48, {
  area: ['hitarea', 4.4, -3.7, { scale: wide }],
  bowl: ['Mc_Emptylargebowl1gh', 6.4, 0, { ...hidden(0.447), on: '0-46' }, {
    4: { scale: [0.42, 0.3], y: 13.9, alpha: 1 },
    8: { scale: [0.45, 0.49], y: -9.3 },
    11: { scale: [0.48, 0.44], y: 1.1 },
    15: { scale: 0.45, y: 0 },
  }],
  bowlArea: ['hitarea', 6.4, 0, { scale: wide, on: 47 }],
  front: ['Mc_EmptyLargebowl1frgfh', 6.4, 12.7, { scale: 0.425, on: 47 }],
  water: [fill(water, oval(196, 60)), 7.5, -5.1, { scale: 0.447, on: 47 }],
  back: ['Mc_Emptylargebowl1bkgh', 6.4, -14.8, { scale: 0.425, on: 47 }],
  floorShadow: ['shadow', 9.9, 31, { scale: [0.964, 1.857], alpha: 0 }, {
    4: { scale: [1.02, 1.35], y: 35.9, alpha: 1 },
    8: { scale: [0.87, 1.71], y: 27 },
    11: { scale: [1.07, 1.66], y: 32 },
    15: { scaleX: 1 },
  }],
}, { 0: rest }, { pos1: 46, pos2: 47 })
