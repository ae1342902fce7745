/** All pets are well: everybody dances below the title, and the parrot flies above them. */
import { clip, fill, still, type Shape } from '../../library/form'
import { encode, oval } from '../../library/paths'
import { linkBar, stores } from '../blocks/link-bar'

export const YouWinScreen = still({
  sparkle: ['starwin', 405.5, 170.15, 1.607],
  BtnPlayAgain: ['Symbol57copy4', 751.6, 435, { scale: 1.03, reg: [0, 0.1] }],
  ...linkBar,
  ...stores,
  pimsy: ['Youwinskipinga', 407.8, 328.8, { scale: 1.452, reg: [-0.1, 0.1] }],
  title: ['you_winNew', 332.2, 80.9, 0.511],
  charlie: ['birdtopimshoulder', 270.8, 150.8, { scale: 0.336, skew: [0, 180] }],
  meadow: ['_389', -8, -4.8, 1.02],
})

/** A star that turns to and fro on the title. */
export const starwin = clip(60, {
  star: ['starring', -1.6, 0.1, { frame: '0+', scale: 0.489, rotation: 90 }, {
    29: { x: -1.7, y: 0.2, rotation: 180 },
    59: { rotation: 90 },
  }],
})

/** Four rays of this length, curved in towards the middle. */
const rays = (length: number, waist: number): string =>
  encode([[0, -length], [waist, -waist, length, 0], [waist, waist, 0, length], [-waist, waist, -length, 0], [-waist, -waist, 0, -length]])
const ring: Shape = { path: oval(35, 35), stroke: '#FFFFFF', width: 1.2 }

export const starring = still({
  glow: [fill({ radial: [0, 0, 10.5], stops: { 0: 'rgba(255,255,255,1)', 1: 'rgba(255,255,255,0)' } }, oval(21, 21)), -0.1, 0.9],
  ring: [ring, -0.1, 0.9],
  cross: [fill('#FFFFFF', rays(34, 2)), -0.1, 0.9],
  star: [fill('rgba(255,255,255,0.498)', rays(47, 8)), -0.1, 0.9],
})
