/** Caty sitting: breathing, watching, meowing, drinking, laughing, angry, and shaking her head. */
import { clip, hold, home, still, type Kind } from '../../library/form'
import { vary } from '../../library/figures'
import { cat, joints } from './figure'
import { posed } from '../blocks/joints'
import { after, finish, sound } from '../actions'

const breath = { head: { turn: -3 }, tail: { turn: 16 } } as const
/** Her toy rat lies at her feet, in her basket on its edge. */
const toy = { toy: ['rat', -32.4, 62, { scale: 1.109, rotation: 85.6 }] } as const

export const cat2normal = clip(25, posed(vary(cat, { eyes: { frame: { 0: 'plays', 12: 0, 24: 'plays' } } }), joints, { 12: breath, 24: home }))
export const cat2normalcopy2fjgcjj = still(cat)
export const cat2normal_cuttoyfjfj = clip(30, { ...toy, ...posed(cat, joints, { 15: breath, 29: home }) })

/** Her eyes glance aside, her head bobs. */
export const cat2watch = clip(30, posed(vary(cat, { eyes: 'cateyewatch', mouth: { frame: 2 } }), joints, { 15: { head: { y: 2, turn: 3 }, tail: { turn: 8 } }, 29: home }))

// ------------------------------------------------------------ meowing, laughing, angry

const meowing = { mouth: { frame: { 0: 0, 5: 1, 9: 6, 18: 2, 20: 0, 22: 1, 38: 0 } } } as const
/** She stretches, throws her head up, and lets the whole clinic know. */
const meow = posed(vary(cat, meowing), joints, {
  4: { feet: { scale: [1.02, 0.96] }, head: { turn: -5, y: 2 } },
  9: { feet: { scale: [0.97, 1.05] }, head: { turn: 11, y: -3 }, tail: { turn: 14 } },
  13: { feet: { scale: [0.98, 1.03] }, head: { turn: 8, y: -2 }, tail: { turn: 2 } },
  17: { feet: { scale: [0.97, 1.05] }, head: { turn: 11, y: -3 }, tail: { turn: 14 } },
  31: { head: { turn: 6 }, tail: { turn: 4 } },
  37: home,
})
export const cat2tablemeow = clip(60, meow, { 3: sound('catMeowSound'), 59: finish('meowAnimDone') })
export const cat2tablemeow_cut = clip(60, { ...toy, ...meow }, { 10: sound('catMeowSound'), 59: finish('ashCome') })

/** She throws her head back, and all of her bounces. */
export const cat2laugh_cut = clip(13, posed(vary(cat, { mouth: { frame: 6 } }), joints, {
  6: { feet: { turn: 1.5, scale: [0.99, 1.03] }, head: { turn: 8 }, tail: { turn: 8 } },
  12: home,
}))
export { cat2laugh_cut as cat2laugh }

/** Her head glows with anger. */
const { mouth: scowl, eyes: glare, head: face, ...rest } = vary(cat, { eyes: 'cateyeangry', mouth: { frame: 3 } })
export const cat2angry = clip(13, posed(
  { mouth: scowl, eyes: glare, head: face, glow: ['catface', -29.5, -34, { frame: 0, scale: 1.15, rotation: 8, glow: ['#FF0000', 0, 0, 15] }], ...rest },
  { ...joints, head: [joints.head[0], 'mouth', 'eyes', 'head', 'glow'] },
  { 6: { head: { scale: [1.03, 1.03] }, tail: { turn: 12 } }, 12: home },
))

// ------------------------------------------------------------ shaking her head

/** Its ears stay behind, her eyes go further than it, so that it seems to turn. */
const shaken = (eyes: Kind, on: '0-' | '21-52') => {
  const { mouth, eyes: lids, head, ...trunk } = vary(cat, { eyes: { what: eyes, frame: 7 }, head: 'catfacecopy' })
  return {
    leftWhoosh: ['Symbol10', -112, -44, { on }],
    rightWhoosh: ['Symbol12', 54, -44, { skew: [0, 180], on }],
    mouth, eyes: lids, head,
    leftEar: ['ear1', -66.6, -57.2, { scale: 1.15, rotation: 8, on }],
    rightEar: ['ear1', -2.5, -60, { scale: 1.15, skew: [-10, 170], on }],
    ...trunk,
  } as const
}
const aside = (side: -1 | 1, up = 0) => ({
  head: { turn: side * 7 + up, x: side * 2, scale: [0.95, 1] }, eyes: { x: side * 4, scale: [0.93, 1] },
  leftEar: { x: side * -4 }, rightEar: { x: side * -4 }, tail: { turn: side * 4 },
}) as const
export const cat2nono = clip(17, posed(shaken('cateyecopy2', '0-'), joints, { 4: aside(-1), 8: home, 12: aside(1), 16: home }))

/** Milk? She shuts her eyes, lifts her nose, says no four times, and sulks. */
const proud = { head: { turn: 9, y: -3 }, feet: { scale: [0.98, 1.03] }, tail: { turn: 8 } } as const
export const cat2normaltono = clip(65, posed(vary(shaken('cateyecopy2', '21-52'), {
  eyes: { frame: { 0: 0, 21: 7, 53: 0 } },
  mouth: { frame: { 0: 0, 53: 3 } },
  head: { what: { 0: 'catface', 21: 'catfacecopy', 53: 'catface' } },
}), joints, {
  10: breath, 20: home,
  24: aside(-1, 5), 28: proud, 32: aside(1, 5), 36: proud, 40: aside(-1, 5), 44: proud, 48: aside(1, 5), 52: proud, 57: proud, 64: home,
}))

// ------------------------------------------------------------ with her paws

/** She drinks five times from the bottle that she holds. */
const { nearLeg, ...others } = vary(cat, { eyes: 'cateyedowncopy', mouth: { frame: 4 } })
const { farLeg, mouth: sipping, eyes: down, head: bent, ...seat } = others
const drinker = { nearLeg, milk1: ['Mc_milkbottlecopy', -82, 39, { scale: 1.05, rotation: 48 }], farLeg, mouth: sipping, eyes: down, head: bent, ...seat } as const
const drinking = { ...joints, bottle: [[-42, 6], 'milk1'], head: [[-27, 14], 'mouth', 'eyes', 'head', 'milk1', 'nearLeg', 'farLeg'] } as const
const holding = { nearLeg: { turn: 96 }, farLeg: { turn: 88 } } as const
export const cat2eatcopy = clip(22, posed(drinker, drinking, {
  0: holding,
  10: { ...holding, head: { turn: 5, y: -2 }, feet: { scale: [0.99, 1.02] }, tail: { turn: 9 } },
  21: holding,
}), { 21: after(5, 'cnt1', finish('foodDone')) })

/** She rears up and tosses a ball. */
export const catballplay = clip(25, {
  ball: ['Mc_ballcopy', -62, 22, 1.2, { 3: { y: 30 }, 8: hold, 13: { y: -120, ease: 1 }, 21: { y: 26, ease: -1 }, 24: home }],
  ...posed(vary(cat, { mouth: { frame: { 0: 0, 8: 6, 24: 0 } } }), joints, {
    0: { nearLeg: { turn: 70 }, farLeg: { turn: 62 } },
    3: { nearLeg: { turn: 60 }, farLeg: { turn: 52 }, feet: { scale: [1.02, 0.96] } },
    8: { nearLeg: { turn: 110 }, farLeg: { turn: 100 }, feet: { turn: 4, scale: [0.98, 1.04] } },
    13: { nearLeg: { turn: 120 }, farLeg: { turn: 110 }, head: { turn: 10 }, tail: { turn: 12 } },
    24: { nearLeg: { turn: 70 }, farLeg: { turn: 62 } },
  }),
})
