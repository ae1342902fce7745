/** The card that closes a level: it slides in over the finished scene. */
import { alike } from '../../library/figures'
import { clip, still, type Mask, type Paint } from '../../library/form'
import { words } from '../../library/lettering'
import { box, encode } from '../../library/paths'
import { stop } from '../actions'

export const Levelup = still({
  mc: ['Symbolmug001', 0, -465.5],
  alphaPatch: ['alpha_patch', 400, 240, { reg: [400, 240], alpha: 0 }],
})

const gold: Paint = { linear: [0, -18, 0, 18], stops: { 0: '#FFCF3F', 1: '#F79A1E' } }
/** Round its letters, as on the game's other titles. */
const edge = (width: number, stroke: string) => ({ ...words('Level Up', 48), fill: undefined, stroke, width })

export const Symbolmug001 = still({
  BtnReplay: ['Symbol103', 405.1, 411.7, { reg: [0.1, 0.1] }],
  BtnHome: ['Symbol102', 289.2, 348.4],
  lockMC: ['MC_Lock_Next', 548.9, 316.7, { scale: 1.164, reg: [0.1, 0.1] }],
  BtnNext: ['Symbol104', 517.4, 347.4, { reg: [0.1, 0.1] }],
  scoreBox1: ['mc_teddybear', 406.7, 170.1, 0.685],
  heading: [words('Level Up', 48, gold), 409.7, 46],
  rim: [edge(8, '#FFFFFF'), 409.7, 46],
  border: [edge(16, '#8A2C66'), 409.7, 46.5],
})

export const MC_Lock_Next = clip(2, {
  lock: ['Symbol19copy4', 0, 0, { frame: '0+', on: 0 }],
}, { 0: stop, 1: stop }, { lock: 0, unlock: 1 })

/** Her head and upper body show, down to the table. */
const aboveTable: Mask = { 0: [box(375.3, 336.5), 8.8, 24.2] }
const table: Mask = { 0: [encode([
  [-236.3, 185.6], [235.3, 185.6], [210.1, 262.2, 145.1, 309.9], [80.1, 357.7, -0.6, 357.7], [-81.1, 357.7, -146.1, 309.9], [-211.1, 262.2, -236.3, 185.6],
]), 0, 0] }

export const mc_teddybear = still({
  ...alike({ mask: aboveTable }, {
    eyes: ['Eyefrontblink', 3.3, 4.9, 1.373],
    mouth: ['Babymouth01_1', -2.8, 56.9, { frame: 7, scale: 0.94, reg: [0, 0.1] }],
    head: ['Babyface1copy3_1', -1.8, 86.4, { frame: 6, scale: 0.957, reg: [-1, 110.7] }],
    rightHand: ['c_fingercopy_1', 53.7, 175.3, { frame: 0, scale: 0.99, reg: [6.3, -14.2] }],
    rightForearm: ['hand1', 60.1, 132.1, { frame: 1, scale: 0.99, skew: [0, 180], reg: [-0.1, -26.7] }],
    leftHand: ['c_fingercopy_1', -57.2, 178.1, { frame: 0, scale: 0.99, skew: [-14.1, 165.9], reg: [6.2, -14.2] }],
    leftForearm: ['hand1', -64.2, 132.1, { frame: 1, scale: 0.99, reg: [-0.1, -26.7] }],
    dress: ['bodyBabydresspart1Doctor', -1, 124.9, 0.98],
    body: ['c_body_1', -5, 102.1, { scale: [1.16, 1.04] }],
    rightArm: ['Babyhand01copy_1', 34.5, 97.2, { scale: [0.988, 0.987], skew: [-21.6, -18.3], reg: [-7.9, -25.9] }],
    leftArm: ['babyhand02copy_1', -35.4, 91.2, { scale: 0.989, skew: [18.1, 13.8], reg: [9.7, -27.8] }],
  }),
  medallion: ['_382_', -261, -147.9, 1.54],
  view: ['Bitmap40', -185.8, -43.5],
  table: ['_85', -392.9, -241.3, { scale: [1, 1.68], mask: table }],
})
