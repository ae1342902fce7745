/** What the player takes off Bruno, each a part of its own, and the glows that point to it. */
import { alike, vary } from '../../library/figures'
import { dog } from './figure'

const bare = vary(dog, { head: { frame: 5 }, body: { frame: 5 }, tail: { frame: 3 } })

const FRESH = { alpha: 0.801 } as const
const rear = { scale: 0.699, rotation: -5.4, reg: [0.1, -0.1] } as const
const wounds = {
  wound1: ['cutcopy', 48, -36.5, FRESH],
  wound2: ['cutcopy2', 21.6, 26.4, { ...FRESH, rotation: -5.7 }],
  wound3: ['cutcopy3', -34.7, 11.7, { ...FRESH, ...rear }],
} as const
/** As long as something else has to go first. */
const waiting = {
  cut1: ['cut', 48, -36.5, FRESH],
  cut2: ['cut', 21.6, 26.4, { ...FRESH, rotation: -5.7 }],
  cut3: ['cut', -34.7, 11.7, { ...FRESH, ...rear }],
} as const
const dust = {
  dust1: ['bnkcbcffhnjkgcopy3', 50, 8.2, { scale: [0.632, 0.9], rotation: 152.8 }],
  dust2: ['bnkcbcffhnjkgcopy4', 9.6, 24.3],
  dust3: ['bnkcbcffhnjkgcopy5', -23.6, 21.4, { scale: [0.703, 1], rotation: 152.8 }],
  dust4: ['bnkcbcffhnjkgcopy6', -38.7, -23.8, { scale: [1.012, 1.44], rotation: 152.8 }],
  dust5: ['bnkcbcffhnjkgcopy2', 9.6, -35.8, { rotation: -9.5 }],
} as const
export const vermin = {
  nill1: ['Mc_kata', 63.3, -18.8, { rotation: 152.4 }],
  nill2: ['Mc_kata', 32.9, 23.7, { scale: 0.8, rotation: -163.8 }],
  nill3: ['Mc_kata', -11.7, 31.6, { scale: 0.8, rotation: 7.3 }],
  nill4: ['Mc_kata', -9.9, -3.9, { scale: 0.8, rotation: -22.7 }],
  nill5: ['Mc_kata', -2.2, -52.2, { rotation: 29.2 }],
  spider1: ['Germsghghg', 21.7, 38.5, { scale: 0.8, rotation: 124.8 }],
  spider2: ['Germsghghg', -26.6, 9, { rotation: -15 }],
  spider3: ['Germsghghg', 47.4, -47.9, { rotation: 24.5 }],
} as const

export const dustGlows = {
  dust1Glow: ['Symbol123copy2', 50.4, 8.9, { scale: 0.624, reg: [0.1, 0.1] }],
  dust2Glow: ['Symbol124copy', 10.2, 24.6, { rotation: 11 }],
  dust5Glow: ['Symbol124', 10.3, -35.3],
  dust4Glow: ['Symbol123', -38.1, -22.9],
  dust3Glow: ['Symbol123copy', -23, 22.1, 0.684],
} as const
export const verminGlows = Object.fromEntries(Object.entries(vermin).map(([pest, [, x, y]]) =>
  [`${pest}Glow`, ['Symbol125', x, y, pest.startsWith('spider') ? 1.55 : 1.25]])) as unknown as { readonly [pest in keyof typeof vermin as `${pest}Glow`]: readonly ['Symbol125'] }
export const woundGlows = {
  wound3Glow: ['Symbol125copy2', -34.1, 12.3, { scale: [0.719, 0.708], rotation: -5.8, reg: [-0.1, 0.2] }],
  wound2Glow: ['Symbol125copy', 22.5, 27.2, { rotation: -5.8 }],
  wound1Glow: ['Symbol125', 48.8, -35.5],
} as const
/** With vermin, while all the rest is faint; with dust; with wounds alone. */
export const infested = { ...vermin, ...alike({ alpha: 0.5 }, { ...dust, ...waiting }), ...bare } as const
export const dusty = { ...dust, ...waiting, ...bare } as const
export const wounded = { ...wounds, ...bare } as const
