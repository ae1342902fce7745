/** The dentist's tools: in the slots round Caty's teeth, carried, and the basin that comes up when she has to spit. */
import { clip, fill, still, type PictureName, type Shape } from '../../library/form'
import { box } from '../../library/paths'
import { falls, rocks, slot, type Tool } from '../blocks/slots'
import { finish, rest, stop } from '../actions'

/** Two tools and their plates lean to one side and to the other. */
const toAndFro = [{ 2: 7.4, 5: -7.3, 7: 0 }, { 2: 6.7, 5: -7.5, 7: 0 }] as const

/** How high they are when they fall in, and when they bounce. */
const upright = [-464.6, 16.2, -23.8, 3.8], lying = [-457.9, 22.5, -17.5, 10.5], brushing = [-460.9, 19.1, -20.9, 8.1]

const scraper: Tool = ['MC_ChocoRtool', 0, -1.8, { scale: 0.656, rotation: -49.2 }]
export const Mc_Chocoremovetoolappear = falls(scraper, rest, upright)
export const Mc_Chocotoolshake = rocks(scraper, ...toAndFro)
export const Mc_Chocoremovetool = slot('Mc_Chocoremovetoolappear', 'Mc_Chocotoolshake', 460.1)

const pick: Tool = ['Mc_Cavitytool', 0, 5.3, { scale: 0.656, rotation: -90 }]
export const Mc_Cavitytoolapear = falls(pick, [rest, finish('brushCame')], lying)
export const Mc_Cavitytoolapearcopy = rocks(pick, { 3: 8.7, 6: 0 }, { 3: 6.7, 6: 0 })
export const Mc_CavitytoolA = slot('Mc_Cavitytoolapear', 'Mc_Cavitytoolapearcopy', 456)

const brush: Tool = ['SOFTBRUSHbluecopy2', 0, 3.1, { scale: 0.656 }]
export const Mc_Toothbrushappear = falls(brush, rest, brushing)
export const Mc_Toothbrushappearcopy = rocks(brush, { 5: 6.5, 9: 0 }, { 5: 5.5, 9: 0 })
export const Mc_BrushA = slot('Mc_Toothbrushappear', 'Mc_Toothbrushappearcopy', 464)

export const MC_Waterjet = still({ jet: ['WATERJET', -1.1, 72.3, { scale: [0.9, 0.787], rotation: -0.3, reg: [-5, 96] }] })
const jet: Tool = ['MC_Waterjet', 0, -1.8, { scale: 0.656, rotation: -49.2 }]
export const Mc_Waterjetappear = falls(jet, rest, upright)
export const Mc_Waterjetshake = rocks(jet, ...toAndFro)
export const Mc_WaterjetA = slot('Mc_Waterjetappear', 'Mc_Waterjetshake', 460.1)

// ------------------------------------------------------------ carried, with their working end at the finger

/** Nothing is drawn here, and no press is taken. */
const room = (width: number, height: number, x: number, y: number): readonly [Shape, number, number] => [fill('rgba(0,0,0,0)', box(width, height)), x, y]
const carried = (tool: PictureName, x: number, y: number, scale: number, area: readonly [Shape, number, number]) => still({ tool: [tool, x, y, scale], area })
export const Mc_Cavitytoolapearcopy2 = still({ tool: ['Mc_Cavitytool', 40, -5.9, { scale: 0.729, rotation: -90 }], area: room(144.5, 44.7, 41, -4.9) })
export const Mc_Toothbrushappearcopy2 = carried('_364_', -14.6, -6.4, 0.771, room(176.5, 64.7, 59, 9.1))
export const MC_Waterjetcopyp = carried('_366_', -20.3, -29.8, 0.769, room(44, 156.1, -7, 45.1))

/** The basin jumps up, and sinks again when it is played on. */
export const Mc_Watersinkappear = clip(32, {
  basin: ['Mc_Watersink', 0, 210, { on: '9-' }, {
    9: {}, 14: { y: -22, scaleX: 0.97 }, 18: { y: 16, scaleX: 1.09 }, 21: { y: -12, scaleX: 0.99 }, 24: { y: -31.9, scaleX: 0.97 }, 31: { y: 210, scaleX: 1 },
  }],
}, { 0: stop, 21: finish('waterCame'), 31: stop })
