/** What has happened to Bruno: he leaps from the roof of his house, and lands in a bush. */
import { clip, fill, type Mask, still } from '../../library/form'
import { vary } from '../../library/figures'
import { encode, oval } from '../../library/paths'
import { dog, joints } from '../dog/figure'
import { posed } from '../blocks/joints'
import { sound, stop } from '../actions'

/** What he sees when he has landed. */
const star = (x: number, y: number, size: number) => Array.from({ length: 10 }, (_, i) => {
  const [angle, far] = [Math.PI * i / 5, i % 2 ? size / 2 : size]
  return [x + far * Math.sin(angle), y - far * Math.cos(angle)] as const
})
const stars = encode(star(-34, 2, 11), star(-4, -12, 13), star(28, -6, 11))

const window: Mask = { 0: [oval(346, 346), -7.7, 1.5] }
export const xghfvdfft = clip(20, {
  bush: ['Bitmap15', -110.2, -23.3, { scale: 0.625, mask: window }],
  leaping: ['S_katy_comecopydfdz', 11.1, -64, { frame: '0+', scale: 0.272, on: '0-16', mask: window }],
  stars: [fill('#FFE071', stars), -74, 26, { on: '17-', mask: window }],
  fallen: ['jumpcopydsgsg', -29.3, 62, { scale: 0.9, skew: [-53.5, 126.5], on: '17-19', mask: window }],
  garden: ['_313_', -227.2, -209.2, { scale: 0.75, mask: window }],
}, { 11: sound('fallSound'), 19: stop }, { end: 19 })

/** He comes nearer as he falls. */
export const S_katy_comecopydfdz = clip(18, {
  dog: ['Brunopalyjumpcopysdfggzfg', 10, -34.5, { frame: '0+', scale: 1.85, skew: [0, 180] }, {
    4: {}, 5: { x: 11.7, way: 'jump' },
    17: { path: [11.5, -34.4, -54.1, -152.2, -92, 0.8, -129.8, 153.8, -139.9, 577.6], scale: 2.9, skew: [-54.6, 125.4] },
  }],
}, { 0: stop })

const clean = vary(dog, { mouth: { frame: 0 }, head: 'dogheadcopy', body: 'dogbodycdfggfg', tail: { frame: 3 } })
const shadow = ['sh', -14.3, 55.7, { on: '0-7' }, { 4: {}, 6: { scale: 0.64, alpha: 0.23 } }] as const
const crouches = { feet: { scale: [1.04, 0.86] }, head: { turn: 25.8 } } as const
const flies = { tail: { turn: -14 }, leg: { turn: -42 }, farLeg: { turn: -52 }, hindLeg: { turn: 34 }, farHindLeg: { turn: 40 } } as const
export const Brunopalyjumpcopysdfggzfg = clip(21, {
  ...posed(clean, joints, {
    4: crouches,
    8: { ...flies, feet: { turn: -24, y: -52 }, head: { turn: 8 }, nearEar: { turn: -12 }, farEar: { turn: 12 } },
    12: { ...flies, feet: { turn: -20.7, y: -78 }, head: { turn: 10 }, nearEar: { turn: 30 }, farEar: { turn: -30 } },
    16: crouches,
    20: {},
  }),
  shadow,
})

/** Nose first, with all that he has picked up in the bush. */
export const jumpcopydsgsg = still(posed(vary(dog, { eyes: 'dogeyeTENCE', mouth: { frame: 4 }, head: { frame: 0 }, body: { frame: 0 }, tail: { frame: 0 } }), joints, {
  0: { leg: { turn: -40 }, farLeg: { turn: -62 }, hindLeg: { turn: 30 }, farHindLeg: { turn: 52 }, nearEar: { turn: 24 }, farEar: { turn: -24 }, tail: { turn: -10 } },
}))
