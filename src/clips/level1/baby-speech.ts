/** What Pimsy says while she dresses: her wish at the beginning, and a line for the coat and for the gloves. */
import { game } from '../../game'
import { playSound } from '../../game-sounds'
import { clip, hold, home, type Action, type Child, type Figure, type From } from '../../library/form'
import { vary } from '../../library/figures'
import { armsBefore, handsBefore, wearing, type Outfit } from '../doctor/outfits'
import { pose, type Motion } from '../doctor/pose'
import { budding, doctorsBubble, spoken } from '../blocks/speech'
import { finish, sound } from '../actions'

/** Her lines, under the numbers that they have among the doctor's. */
const bubble = { x: 83.3, y: -43.3, scale: 0.997 }
export const texbpimsycopy2_1 = clip(41, spoken({ ...doctorsBubble, what: 'textbox_1' }, {
  37: [bubble, ['Now my gloves!']],
  38: [bubble, ['All ready!']],
}))

/** The mouth speaks from one frame until the arms begin to sink, and on to the last frame, which is like the first. */
const speaking = (from: number, sinking: number, last: number, rest: number) => ({
  what: { 0: 'Babymouth01', [from]: 'Babymouth01lipsyn', [last]: 'Babymouth01' },
  frame: { 0: 1, [from]: '0+', [sinking]: `${rest}+`, [last]: 1 },
}) as const

export const bodyBabynormalDressdialog1 = pose(76, vary<Figure>(armsBefore(wearing('dress')), {
  mouth: speaking(10, 68, 75, 14),
  leftHand: { frame: { 0: 0, 8: 20, 72: 0 } },
  leftForearm: { frame: { 0: 1, 8: 7, 72: 1 } },
}), {
  head: { 3: { turn: -2.2, y: 1 }, 10: { turn: 3, y: 0 }, 68: {}, 75: { turn: 0 } },
  left: { 3: {}, 10: { upper: 8, lower: 92, hand: 170 }, 68: {}, 75: { upper: 0, lower: 0, hand: 0 } },
  body: { 3: { tall: 0.995 }, 10: { tall: 1.003 }, 68: {}, 75: { tall: 1 } },
}, {
  15: () => { if (game.currentLevel === 1) playSound('voDressSound') },
  75: finish('startTalkDone'),
})

/** A bubble grows above her head, both arms open and show what she is wearing. */
function line(
  frames: number, outfit: Outfit, [frame, x, grownX, y]: readonly [frame: number, x: number, grownX: number, y: number], gesture: number, until: number, arms: Pick<Motion, 'left' | 'right'>,
  actions: From<Action>,
) {
  const last = frames - 1, sinking = last - 8
  const bubble: Child = ['texbpimsycopy2_1', x, y, { frame, ...budding }, { 8: { x: grownX, scale: 0.6, alpha: 1 }, [sinking]: hold, [last]: home }]
  const hand = { frame: { 0: 0, 6: gesture, [until]: 0 } }, forearm = { frame: { 0: 1, 6: 8, [until]: 1 } }
  const rest = { upper: 0, lower: 0, hand: 0 }
  return pose(frames, {
    bubble,
    ...vary<Figure>(handsBefore(wearing(outfit)), {
      mouth: speaking(13, sinking, last, 18), leftHand: hand, rightHand: hand, leftForearm: forearm, rightForearm: forearm,
    }),
  }, {
    head: { 13: { turn: 4.7 }, [sinking]: {}, [last]: { turn: 0 } },
    left: { ...arms.left, [sinking]: {}, [last]: rest },
    right: { ...arms.right, [sinking]: {}, [last]: rest },
  }, actions)
}
export const bodyBabynor_coatdialog = line(45, 'coat', [37, -72.3, -56.2, -158.7], 20, 39, {
  left: { 13: { upper: 6, lower: 32, hand: 100 } },
  right: { 13: { upper: -6, lower: -32, hand: -100 } },
}, { 18: sound('voCoatSound'), 44: finish('coatWearDone') })
export const bodyBabynor_glovesdialog = line(52, 'gloves', [38, -75, -58.8, -158.5], 12, 47, {
  left: { 13: { upper: 10, lower: 92, hand: 170 } },
  right: { 13: { upper: -10, lower: -92, hand: -170 } },
}, { 19: sound('voGlovesSound'), 51: finish('glovesDiagDone') })
