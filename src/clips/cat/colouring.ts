/** The colouring of Caty's toy rat: the close-up, the shading of the rat's fields, the paint pots and the brush. */
import { clip, fill, hold, still } from '../../library/form'
import { alike } from '../../library/figures'
import { ovals } from '../../library/paths'
import { sheet } from '../../library/sheets'
import { icon } from '../blocks/icon'
import { dark, zoom } from '../blocks/close-up'
import { outlines } from './rat-outlines'
import { finish, rest, stop } from '../actions'

/** Where the close-up shows the fields of the rat. */
const snout = [-56.1, -89.1] as const, face = [-30.5, -91.2] as const, shoulder = [7.6, -98.8] as const
const middle = [66.4, -101.3] as const, rump = [110.7, -101.9] as const, ear = [-16.2, -93.4] as const
const small = { x: 37.5, y: -101.2, scale: 0.4, alpha: 0 } as const

export const Mc_RatcolorZoompopupactivity = clip(22, {
  ...alike({ on: 10 }, {
    StarMc: ['stars_3copy2', 43.7, -100, { scale: 1.096, reg: [-0.1, 0.1] }],
    eyeDrop: ['Symbol6', -37.4, -90.4],
    line6: ['Mc_Redoutline1', ...ear],
    line5: ['Mc_Greenoutline', ...rump],
    line4: ['Mc_Blueoutline', ...middle],
    line3: ['Mc_Blueoutline1', ...shoulder],
    line2: ['Mc_Yellowoutline', ...face],
    line1: ['Mc_Redoutline', ...snout],
    mc6: ['RatEarcopy', ...ear],
    mc5: ['Symbol16copy', ...rump],
    mc4: ['Symbol15copy', ...middle],
    mc3: ['Symbol14copy', ...shoulder],
    mc2: ['Symbol13copy', ...face],
    mc1: ['Symbol11copy', ...snout],
    opt1: ['Colorbrushicon', -192.9, 110.7, 0.93],
    opt2: ['Colorbrushiconcopy', -72.5, 110.7, 0.93],
    opt3: ['Colorbrushiconcopy2', 44.2, 110.7, 0.93],
    opt4: ['Colorbrushiconcopy3', 160.7, 110.7, 0.93],
    opt5: ['Colorbrushiconcopy4', 278.2, 110.7, 0.93],
  }),
  rat: ['Mc_Ratcolor', 37.5, -101.2, { scale: 0.397, alpha: 0, reg: [0.3, 0.3], frame: { 0: 'plays', 11: 1 }, on: '2-19' }, {
    2: hold, 6: { x: 53.5, y: -85.2, scale: 1.1, alpha: 1 }, 10: { scale: 1 }, 11: hold, 15: { scale: 1.1 }, 19: small,
  }],
  catPopup1: ['Mc_CarrotwashactivityPopupzoom', 36.2, -105.3, { scale: 0.2, alpha: 0 }, zoom(11)],
  dark: dark(69.5, -74.2, 11),
}, {
  10: [clip => { for (const line of [clip.line1, clip.line2, clip.line3, clip.line4, clip.line5, clip.line6]) line.visible = false }, finish('drawMcCame')],
  21: finish('colorComplte'),
})

/** What no paint covers: the rat's eye, and the lines round its fields. */
export const Symbol6 = still({
  lights: [fill('#FFFFFF', ovals([-3, -3.6, 6.8, 7.6], [3, 3.8, 3.6, 3.6]))],
  eye: [fill({ radial: [1, 3, 9], stops: { 0: '#7A4A34', 1: '#2A1712' } }, ovals([0, 0, 17, 20]))],
  lines: ['_360_', -39.4, -61.5, 0.5],
})

// ------------------------------------------------------------ fields

/** Light from above, shade below: the shade grows past the field's lower edge. */
const shading = (path: string) =>
  still({ shade: [fill({ linear: [0, -10, 0, 90], stops: { 0: 'rgba(255,255,255,0)', 1: 'rgba(0,0,0,0.502)' } }, path)] })
export const Symbol11copy = shading(outlines.snout)
export const Symbol13copy = shading(outlines.face)
export const Symbol14copy = shading(outlines.shoulder)
export const Symbol15copy = shading(outlines.middle)
export const Symbol16copy = shading(outlines.rump)
export const RatEarcopy = still({ shade: [fill({ radial: [-2, -3, 60], stops: { 0: 'rgba(255,255,255,0)', 1: 'rgba(0,0,0,0.502)' } }, outlines.ear)] })

const outline = (path: string) => still({ outline: [{ path, stroke: '#FFFF00' }] })
export const Mc_Redoutline = outline(outlines.snout)
export const Mc_Yellowoutline = outline(outlines.face)
export const Mc_Blueoutline1 = outline(outlines.shoulder)
export const Mc_Blueoutline = outline(outlines.middle)
export const Mc_Greenoutline = outline(outlines.rump)
export const Mc_Redoutline1 = outline(outlines.ear)

// ------------------------------------------------------------ pots and brush

export const ColorbrushiconD = clip(5, {
  paint: [{ 0: '_315_', 1: '_316_', 2: '_317_', 3: '_318_', 4: '_319_' }, -85, -74],
  pot: ['Bitmap16', -85, -74],
  plate: ['FULLBUTTON_01', 1.5, -7, { scale: [1.9, 1.75], rotation: 5 }],
}, { 0: rest }, { red: 0, yellow: 1, blue: 2, dblue: 3, green: 4 })
const pot = (colour: number) => icon('ColorbrushiconD', { 0: rest, 20: rest }, colour)
export const Colorbrushicon = pot(0)
export const Colorbrushiconcopy = pot(1)
export const Colorbrushiconcopy2 = pot(2)
export const Colorbrushiconcopy3 = pot(3)
export const Colorbrushiconcopy4 = pot(4)

/** Clean, and dipped into each of the pots. Its tip is at the finger. */
const brush = ['_371_', -17, -14, 0.5] as const
const dipped = (tip: '_372_' | '_373_' | '_374_' | '_375_' | '_376_') => ({ tip: [tip, -17, -14, 0.5], brush }) as const
export const Mc_Brush = sheet(6, { 0: { brush }, 1: dipped('_372_'), 2: dipped('_373_'), 3: dipped('_374_'), 4: dipped('_375_'), 5: dipped('_376_') }, { 0: stop })
