/** The tooth care of the cat's visit: the close-up, and in it Caty's open mouth in all its stages. */
import { clip, hold, home, type Mask } from '../../library/form'
import { alike } from '../../library/figures'
import { oval } from '../../library/paths'
import { dark } from '../blocks/close-up'
import { finish, hide, stop } from '../actions'

const swollen = { scale: 1.1, x: 73.2, y: -77.4 } as const
export const Mc_CatyZoompopupactivity = clip(23, {
  ...alike({ on: 11 }, {
    tub: ['Mc_Watersinkappear', 74, 115.1],
    cavity1: ['Mc_Chocoremovetool', -235.6, -232.5, { scale: 0.95, reg: [-0.1, 194] }],
    water: ['Mc_WaterjetA', 360, -232.5, { scale: 0.95, reg: [0.1, 194] }],
    cavity: ['Mc_CavitytoolA', -235.6, -343.8, { scale: 0.95, reg: [-0.1, 223.1] }],
    brush: ['Mc_BrushA', 360, -351.8, { scale: 0.95, reg: [0.1, 222.7] }],
  }),
  catPopup: ['Mc_CatyactivityPopupzoom', 68.2, -72.2, 1, {
    1: hold, 6: swollen, 10: home, 12: hold, 16: swollen, 22: { scale: 0.2, x: -0.8, y: -29.4, alpha: 0 },
  }],
  dark: dark(71.3, -75.5, 12),
}, { 11: finish('zoomCat'), 22: finish('zoomDone') })

/** As large as the rim covers. */
const opening: Mask = { 0: [oval(366, 326), 0, 0], 5: null, 6: [oval(366, 326), 0, 0] }

/** Chocolate, chocolate that can be scraped off, foam, rinsing, gargling, spitting, …, holes, sparkling, clean. */
export const Mc_CatyactivityPopupzoom = clip(10, {
  rim: ['Bitmap1', -200.5, -176.3, { on: '0-4 6-' }],

  bubble1: ['Mc_Bubble2', 0.9, 29.3, { on: 2 }],
  bubble2: ['Mc_Bubble2A', 0.9, 29.3, { on: 2 }],
  waterMc: ['Watergaggle', 0.9, 29.3, { on: 3 }],
  sparkle1: ['fnfnfnfnf', -28.3, 80.5, { on: 6 }],
  sparkle2: ['fnfnfnfnf', 35.2, -1, { on: 6 }],
  starMc1: ['Teethglowss', 0.5, 1, { on: 7 }],
  starMc2: ['Teethglowsscopy', 0.5, 92, { on: 7 }],
  stars: ['stars_3', 6.5, 31.5, { scale: 2.218, on: 8 }],

  monst: ['germsfall', 5.6, 40.4, { scale: 9.359, on: '0-2 7' }],
  stillGerms: ['Germsover', 0.6, 66.1, { scale: 9.359, on: 3 }],

  ...alike({ on: '0-2' }, {
    chocoMc1: ['Chco', -47, -3.2],
    chocoMc2: ['Chcocopy', -25.6, -4.6, { scale: [1, 0.778], rotation: 93.1 }],
    chocoMc3: ['Chcocopy4', 48.7, -2.7, { skew: [0, 180] }],
    chocoMc4: ['Chcocopy2', 6.3, 93.1, { scale: [1, 0.778], rotation: -86.9 }],
    chocoMc5: ['Chcocopy3', 27.4, 87.8, { scale: [1, 0.778], rotation: -113.4 }],
    chocoMc1Glow: ['Symbol117', -45.9, -2.1],
    chocoMc2Glow: ['Symbol118', -24.8, -4.3],
    chocoMc3Glow: ['Symbol119', 48.6, -3.4, { scale: 0.982 }],
    chocoMc4Glow: ['Symbol121', 8, 94.7],
    chocoMc5Glow: ['Symbol120', 25.7, 87.3],
  }),

  ...alike({ mask: opening }, {
    ...alike({ on: 6 }, {
      stars1: ['stars_3', 1.5, 84.9, { frame: 0 }],
      stars2: ['stars_3', -65, -14.6, { frame: 0 }],
      stars3: ['stars_3', 68.5, -14.6, { frame: 0 }],
      stars4: ['stars_3', -0.5, -2.6, { frame: 0 }],
    }),
    ...alike({ on: 7 }, {
      mc1Glow: ['Symbol122copy8', -66.8, -17.7],
      mc2Glow: ['Symbol122copy', -44, 10.9],
      mc3Glow: ['Symbol122copy2', -7.4, -1.1, { scale: 1.186 }],
      mc4Glow: ['Symbol122copy3', 26.1, -6.2, { scale: 1.009 }],
      mc5Glow: ['Symbol122copy4', 54.7, -8.8, { scale: 1.009 }],
      mc6Glow: ['Symbol122copy5', -32.2, 79.3, { scale: 1.009 }],
      mc7Glow: ['Symbol122copy6', 18.3, 91.5, { scale: 1.225 }],
      mc8Glow: ['Symbol122copy7', 40.6, 75.9, { scale: 0.998 }],
    }),
    mouth: ['dfgxfdgbfc', -7, 36, { scale: 0.499, on: '0-2 7' }],
    innerCat: ['Mc_Catywatergaggle', 0.5, 9.6, { on: 4 }],
    spitting: ['Mc_Waterdropsink', 0.5, 9.6, { on: 5 }],
    teeth: ['Bitmap8xxc', -138.6, -74.4, { scale: [0.476, 0.477], on: '0-3 6-' }],
    ...alike({ on: '0-4 6-' }, {
      face: ['Bitmap32_1', -205, -164, 0.634],
      chipsMc: ['Symbol83', -7.2, 35.8],
    }),
  }),
  backdrop: ['_281', -250.8, -226.8, 1.551],
}, {
  0: [stop, clip => hide(clip.chocoMc1Glow, clip.chocoMc2Glow, clip.chocoMc3Glow, clip.chocoMc4Glow, clip.chocoMc5Glow)],
  7: clip => hide(clip.mc1Glow, clip.mc2Glow, clip.mc3Glow, clip.mc4Glow, clip.mc5Glow, clip.mc6Glow, clip.mc7Glow, clip.mc8Glow),
})
