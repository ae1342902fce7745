/** Foam, water and sparkles on Caty's teeth: brushing, rinsing, gargling, spitting, shining. */
import { clip, fill, hold, still, type Figure, type From, type Instance, type Look, type Mask } from '../../library/form'
import { oval, ovals } from '../../library/paths'
import { scene } from '../../game'
import { playSound } from '../../game-sounds'
import { after, finish, rest, stop } from '../actions'

const closeUp = (): Instance<'Mc_CatyZoompopupactivity'> => scene<'Level3Caty'>().catZoomMc

// ------------------------------------------------------------ foam and water

export const Mc_BubbleA = clip(7, Object.fromEntries([[0, 0, 1], [-15, -8, 0.8], [14, -10, 0.9], [-11, 11, 0.85], [13, 9, 0.7]].map(([x, y, scale], i) =>
  [`bubble${i}`, ['Pinkbubble', x!, y!, scale!, { 3: { x: x! * 1.15, y: y! * 1.15 }, 6: { x: x!, y: y! } }]])) as Figure)
/** A strip for one row of teeth. */
export const Mc_Bubble1 = still(Object.fromEntries([...Array(10).keys()].map(i =>
  [`group${i}`, ['Mc_BubbleA', i % 2 ? -9 : 9, (i - 4.5) * 17.5, { skew: [i * 47, i * 47 + (i % 3 ? 0 : 180)] }]])) as Figure)

/** The strip as it lies over the upper and over the lower teeth. */
const upper = ['Mc_Bubble1', -4.3, -16.6] as const
const upperLook = { scale: [1.234, 1.037], rotation: -92.5 } as const satisfies Look
const lower = ['Mc_Bubble1', -4.4, 41] as const
const lowerLook = { scale: [1.246, 0.772], skew: [-92.4, -91.6] } as const satisfies Look

export const Mc_Bubble2 = clip(40, { foam: [...upper, { ...upperLook, alpha: 0 }, { 39: { alpha: 1 } }] }, { 0: stop, 39: stop }, { end: 39 })
export const Mc_Bubble2A = clip(30, { foam: [...lower, { ...lowerLook, alpha: 0 }, { 29: { alpha: 1 } }] }, { 0: stop, 29: stop }, { end: 29 })

export const Watergaggle = clip(54, {
  water: ['Mc_Water1', 1.5, 23.9, { scale: 0.3, on: '1-' }, { 1: hold, 53: { scale: 1 } }],
  upper: [...upper, upperLook, { 53: { scale: 0.81, y: 15.9, alpha: 0.121 } }],
  lower: [...lower, lowerLook, { 53: { scale: [1.03, 0.65], skew: [-94, -94], x: -6.6, y: 43, alpha: 0.121 } }],
}, { 0: stop }, { end: 53 })
const clear = { radial: [0, 0, 66], stops: { 0: 'rgba(235,250,255,0.75)', 0.6: 'rgba(160,222,250,0.6)', 1: 'rgba(96,186,238,0.35)' } } as const
/** It splashes about, with bubbles in it. */
export const Mc_Water1 = still({
  lights: [fill('rgba(255,255,255,0.9)', ovals([-34, -17, 22, 7], [-50, -6, 6, 6], [28, 19, 11, 11], [42, 7, 6, 6], [8, -27, 7, 7], [-12, 22, 7, 7]))],
  water: [fill(clear, ovals([0, 0, 112, 64], [-46, -8, 42, 38], [-32, 17, 50, 42], [0, 24, 52, 42], [34, 18, 48, 42], [46, -9, 42, 40], [20, -23, 54, 44], [-20, -24, 54, 42]))],
})

// ------------------------------------------------------------ gargling and spitting

/** Her full cheeks go from one side to the other, three times. */
export const Mc_Catywatergaggle = clip(18, {
  rightDrops: ['gffgfgfg', 166.9, -82.7, { alpha: 0, on: '0-8' }, { 5: { x: 144.9, alpha: 1 }, 8: { x: 166.9, alpha: 0 } }],
  leftDrops: ['gffgfgfg', -166.1, -82.7, { alpha: 0, skew: [0, 180], on: '9-' }, { 9: hold, 12: { x: -144.1, alpha: 1 }, 17: { x: -166.1, alpha: 0 } }],
  mouth: ['Mc_Catymouthgaggle', 1, -29.8, 1, { 5: { scaleX: 0.91, x: -12 }, 8: { scaleX: 1, x: 1 }, 9: hold, 12: { scaleX: 0.91, x: 13 }, 17: { scaleX: 1, x: 1 } }],
}, {
  17: after(3, 'cnt1', stop, () => {
    const { tub, catPopup } = closeUp()
    tub.visible = false
    catPopup.stopAt(catPopup.frame + 1)
  }),
})

const opening: Mask = { 0: [oval(366, 326), -0.5, -9.6] }
/** She opens her mouth, and the water falls into the basin. */
export const Mc_Waterdropsink = clip(15, {
  water: ['Waterdropsink1', -4.7, 48.2, { scale: [1, 0.227], on: '3-9' }, { 3: hold, 9: { y: 103, scaleY: 0.57 } }],
  basin: ['Mc_Watersinkappear', 5.3, 177.7, { frame: 21, on: '0-13' }],
  rim: ['Bitmap1', -200.6, -186.4],
  shut: ['Mc_Catymouthgaggle', 1, -29.8, { on: '0-2', mask: opening }],
  teeth: ['Bitmap8xxc', -138.1, -83.7, { scale: [0.476, 0.477], on: '3-', mask: opening }],
  face: ['Bitmap32_1', -205.5, -173.6, { scale: 0.634, mask: opening }],
}, {
  0: () => { playSound('splashSound') },
  14: [() => { closeUp().tub.visible = true }, finish('cleanFlag')],
})

// ------------------------------------------------------------ sparkles

/** A star that flies a little way, turning and growing. */
export const star_2 = clip(9, { star: ['star_3', 0, 0, 0.442, { 8: { x: -7.9, y: -11.6, scale: 0.76, rotation: 438 } }] })
const stars = (frames: number, places: readonly (readonly [x: number, y: number])[], on: '0-7' | '1-9') =>
  clip(frames, Object.fromEntries(places.map(([x, y], i) => [`star${i}`, ['star_2', x, y, { scale: 1.477, rotation: Math.atan2(y, x) * 180 / Math.PI + 124, frame: '0+', loop: false, on }]])) as Figure, on === '1-9' ? { 0: rest } : {})
/** Over the teeth, and in a ring. From there they fly apart. */
export const stars_3 = stars(9, [[-33, -7], [-20, -10], [-7, -9], [7, -9], [20, -10], [33, -7], [-24, 10], [-8, 12], [8, 12], [24, 10]], '0-7')
export const stars_3copy2 = stars(11, [...Array(10).keys()].map(i => [25 * Math.cos(i * 0.63), 25 * Math.sin(i * 0.63)] as const), '1-9')

/** A glint that turns and goes out, again and again. */
export const fnfnfnfnf = clip(9, { glow: ['starglow', 0, 0, 1, { 4: { rotation: 360 }, 8: { scale: 0.13 } }] })
const glint = (frames: number, way: From<readonly [x: number, y: number]>) => {
  const [[, [x, y]], ...rows] = Object.entries(way) as [[string, readonly [number, number]], ...[string, readonly [number, number]][]]
  return clip(frames, { glint: ['fnfnfnfnf', x, y, { scale: 2.074, on: '1-' }, { 1: hold, ...Object.fromEntries(rows.map(([frame, [toX, toY]]) => [frame, { x: toX, y: toY }])) }] }, { 0: stop, [frames - 1]: stop })
}
export const Teethglowss = glint(16, { 1: [-82.9, -26.4], 4: [-46, -8], 8: [4.9, -0.4], 12: [55.4, -10.9], 15: [91.1, -31.4] })
export const Teethglowsscopy = glint(17, { 1: [54.6, -43.9], 4: [44.2, -27.4], 10: [-25.1, -7], 16: [-55.9, -44.4] })
