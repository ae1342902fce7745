/** The link bar's buttons, and the sparkle that sweeps over the family's logo under the pointer. */
import { clip, fill, still, type Child } from '../../library/form'
import { encode } from '../../library/paths'
import { rest, whole } from '../actions'

export const Symbol30copy3 = still({ icon: ['fb', -30.5, -29.7, 0.401] }, whole)
export const Symbol9copy3 = still({ icon: ['utube', -31.1, -30.3, 0.41] }, whole)
export const moreGamescopy2 = still({ emblem: ['FlowerLogo', -65.5, -73.4, 0.462] }, whole)
export const Symbol19copy3 = still({ fullScreen1: ['MC_FullScreen1'], fullScreen2: ['MC_FullScreen2'] }, rest)

/** The logo: at rest, under the pointer, pressed, and the area that takes the pointer. */
export const Symbol1copy2 = clip(4, {
  sparkle: ['Mc_logoTotal_Linkcopynw', -56.3, -2, { reg: [-12, 5.9], on: 1 }],
  bright: ['lim2', -162, -37, { on: 1 }],
  logo: ['lim1', -161.5, -36.5, { on: '0 2-3' }],
})

export const Mc_logoTotal_Linkcopynw = clip(57, {
  stars: ['mcParticleInternal_linknw', -127, -3.4, { scale: 0.618, rotation: 11.2, reg: [-0.1, -0.1] }, {
    26: { x: 173.8, y: -9.4 },
    56: { x: -127, y: -3.4 },
  }],
})

const SIZE = 40
const star = fill('#FFFFFF', encode([[0, -20], [3, -3, 20, 0], [3, 3, 0, 20], [-3, 3, -20, 0], [-3, -3, 0, -20]]))
type Spot = readonly [x: number, y: number, width: number, height: number]
/** It flies away from the middle and shrinks. */
const flying = ([x, y, width, height]: Spot, [toX, toY, toWidth, toHeight]: Spot): Child =>
  [star, x, y, { scale: [width / SIZE, height / SIZE] }, { 13: { x: toX, y: toY, scale: [toWidth / SIZE, toHeight / SIZE] } }]

export const mcParticleInternal_linknw = clip(14, {
  star1: flying([-26.5, 13.2, 38, 42], [-52.6, -19.1, 7, 7]),
  star2: flying([30.3, -29.9, 21, 22], [41.2, -36.4, 8, 8]),
  star3: flying([3.2, -5.3, 21, 24], [-8, -45, 12, 12]),
  star4: flying([7.5, 29.4, 28, 29], [-16.5, 5.1, 5, 5]),
  star5: flying([42.2, -2.2, 23, 25], [94.2, 10.6, 6, 5]),
  star6: flying([48.3, 41.1, 39, 44], [90, 87.1, 9, 7]),
  star7: flying([-9.5, 61.8, 22, 22], [-34.9, 91.1, 4, 4]),
  star8: flying([19.5, 54.7, 23, 25], [23.8, 89.4, 5, 5]),
})

/** Places for links to stores, without anything in them. */
const empty = clip(0, {})
export { empty as Symbol12_dup1, empty as Symbol23_dup1, empty as Symbol25_dup1, empty as Symbol29copy }
