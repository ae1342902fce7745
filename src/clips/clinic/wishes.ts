/** What the doctor may wish for, one drawing in her thought bubble for each: one thing, large, on white. Scenes show them mirrored. */
import { alike, shrunk, vary } from '../../library/figures'
import { type Child, type Figure, fill, type Look, type Mask, type PictureName } from '../../library/form'
import { oval, ovals } from '../../library/paths'
import { states } from '../../library/sheets'
import { cat } from '../cat/figure'
import { doctor } from '../doctor/figure'
import { dog } from '../dog/figure'
import { parrot } from '../parrot/figure'
import { rabbit } from '../rabbit/figure'

/** The middle of the cloud, and its inside, beyond which nothing shows. */
const X = 11, Y = -25
const mask: Mask = { 0: [ovals([X - 50, Y, 106, 88], [X, Y, 120, 96], [X + 50, Y, 106, 88]), 0, 0] }

/** A picture of this size with its middle in the cloud's, or beside it. */
const thing = (what: PictureName, width: number, height: number, scale: number, look: Look = {}, x = 0, y = 0): Child =>
  [what, X + x, Y + y, { reg: [width / 2, height / 2], scale, ...look }]
/** The same for a figure, whose middle is named. */
const whole = <const F extends Figure>(figure: F, x: number, y: number, size: number) => shrunk(figure, X - size * x, Y - size * y, size)

/** Nobody blinks in a picture. */
const open = { frame: 0 } as const
const caty = whole(vary(cat, { eyes: { what: 'cateyeDUPLICATE', ...open } }), 0, -4, 0.46)
const bunny = {
  ...whole(vary(rabbit, { eyes: open }), -8, -7, 0.42),
  sky: [fill({ radial: [0, 0, 50], stops: { 0.3: '#A4D6F5', 0.7: 'rgba(164,214,245,0.55)', 1: 'rgba(164,214,245,0)' } }, oval(100, 100)), X, Y], // he is as white as the cloud
} as const
const bruno = whole(vary(dog, { eyes: open }), 4, -2, 0.64)
const charlie = whole(vary(parrot, { nearEye: open, farEye: open, mcP: { frame: 1 }, tummy: { frame: 1 } }), 4, -21, 0.56)
/** She is larger than the cloud; her face says enough. */
const pimsy = (gaze: number) => whole(vary(doctor, { eyes: { frame: gaze } }), 0, -60, 0.36)

const dry = { parrot: ['parrot', X - 2, Y + 12, 0.635] } as const
/** What is pale itself has an edge, or nobody would see it on white. */
const edge = (colour: string) => ({ glow: [colour, 0, 1, 4] }) as const
const milk = { bottle: thing('_222', 47, 156, 0.56, { rotation: 30, ...edge('#5B87AD') }) }
const toy = { toy: thing('_361', 240, 264, 0.345) }
const syrup = { bottle: thing('_87', 72, 188, 0.4, {}, 5, 8), spoon: thing('_88', 152, 40, 0.42, {}, -32, 25) }
const carrots = (what: 'Mc_Carrotdsdhd' | 'Mc_Carrotdsdhdwater') => ({ front: [what, X + 4, Y + 14, { scale: 1.25, rotation: -6 }], behind: [what, X - 4, Y - 14, { scale: 1.25, rotation: 8 }] }) as const

const wishes = {
  1: ['wantCat', caty],
  2: ['zoomCaty', caty],
  3: ['catyPutDown', { rat: ['fvgjkhj', X - 44, Y + 28, 0.58], cat: ['cat', X + 16, Y + 3, 0.64] }],
  4: ['zoomBunny', bunny],
  5: ['clickBunny', bunny],
  6: ['bunnyPutDown', bunny],
  7: ['putCharlie', dry],
  8: ['zoomCharlie', dry],
  9: ['wantBruno', bruno],
  10: ['zoomBruno', bruno],
  11: ['brunoPutDown', vary(bruno, { head: { frame: 4 }, body: { frame: 3 }, tail: { frame: 3 } })],
  12: ['bunnyF', carrots('Mc_Carrotdsdhd')],
  13: ['charlieF', { chilli: thing('_217', 160, 48, 0.85, { rotation: -12 }) }],
  14: ['wantChillies', { front: thing('_217', 160, 48, 0.62, {}, -12, -4), behind: thing('_217', 160, 48, 0.62, { skew: [0, 180] }, 14, -16), tray: thing('_246', 177, 76, 0.8, {}, 0, 6) }],
  15: ['catyF', milk],
  16: ['wantMilk', milk],
  17: ['brunoF', { sausage: thing('_151', 186, 67, 0.78, { rotation: -10 }) }],
  18: ['bunnyT', { ball: ['fgvkjk', X - 8, Y + 18, 1.04] }],
  19: ['charlieT', toy],
  20: ['brunoT', { bone: thing('cvgt', 227, 207, 0.46, { rotation: -30, ...edge('#8A5F30') }) }],
  21: ['catyT', { rat: ['Mc_Ratcolor', X, Y, 0.6] }],
  22: ['catyT1', { rat: thing('_238', 172, 92, 0.85) }],
  23: ['wantToy', toy],
  24: ['wantPhone', { front: thing('_325_', 128, 64, 0.62, {}, 0, 26), handset: thing('_327_', 37, 118, 0.66, { rotation: -6 }, 0, -4), back: thing('_326_', 104, 80, 0.62, {}, 0, 20) }],
  25: ['spongeBruno', { front: ['Mc_EmptyLargebowl1frgfh', X, Y + 20, 0.45], sponge: ['Mc_Sponge', X, Y - 18, 0.6], water: thing('Bitmap1_1', 204, 112, 0.45, {}, 0, 4), back: ['Mc_Emptylargebowl1bkgh', X, Y - 7, 0.45] }],
  26: ['wantStetho', { stethoscope: thing('_341_', 252, 108, 0.66) }],
  27: ['wantThermo', { thermometer: ['Mc_thermometer', X - 1, Y - 3, { scale: 1.05, rotation: 14 }] }],
  28: ['wantInjection', { syringe: ['fdffgf', X + 8, Y - 5, { scale: 0.98, rotation: -18 }] }],
  29: ['wantBandaid', { bandaid: ['bandaid_red1', X, Y, { frame: 3, scale: 0.4, rotation: 65 }] }],
  30: ['clickMe', pimsy(2)],
  31: ['clickToStart', pimsy(0)],
  32: ['wantSyrup', { cap: ['syrupcap', X + 26, Y + 19, 0.325], ...syrup }],
  33: ['openLid', { cap: ['syrupcap', X - 8, Y - 41, 0.325], ...syrup }],
  34: ['dropSweater', { sweater: ['Mc_CharlieSweaterpant', X, Y, 1.1] }],
  35: ['wantHanky', { napkin: ['Symbol25', X, Y, { scale: 0.7, rotation: 20 }] }],
  36: ['moveNapkin', { hand: ['Rubanimationdfdfcopy', X - 4, Y + 8, { scale: 2.074, skew: [0, 180] }], ...charlie }],
  37: ['wantTorch', { torch: ['dfgvfhfjm', X - 3, Y - 5, { scale: 2.2, rotation: -16 }] }],
  38: ['brunoF1', { sausage: thing('cvfxg', 330, 119, 0.44, { rotation: -10 }) }],
  39: ['bunnyF1', carrots('Mc_Carrotdsdhdwater')],
  40: ['wantCharlie', charlie],
} as const

type Wishes = typeof wishes
const masked = Object.fromEntries(Object.entries(wishes).map(([frame, [label, figure]]) => [frame, [label, alike({ mask }, figure as Figure)]]))
export const hint_laylaL4 = states(41, masked as unknown as Wishes, { behind: { cloud: ['_363_', -93.6, -76.3, 0.784] } })
