/** The parrot's visit to the clinic: the room, and in it the close-up in which he is dried and treated. */
import { clip } from '../../library/form'
import { alike } from '../../library/figures'
import { aside, visitHands } from '../blocks/hands'
import { linkBar } from '../blocks/link-bar'
import { area, bubble, chair, chairShadow, designs, icons, places, pointer, room, stillDoctor, strayPlaces, table } from '../blocks/room'
import { stop } from '../actions'

/** What the player carries; it waits outside the stage. */
const carried = {
  Dobject: ['foodiconforP', 1586.5, 128.9, 0.92],
  Dcharlie: ['parrot_normalcdragobject', 1468.9, 326, { scale: 0.886, reg: [-0.1, -0.1] }],
  Dsweater: ['Mc_CharlieSweaterpantdrag', 1683.4, 535.2],
  Dinjection: ['fdffgfcopy', 1193.3, 60, { rotation: 11.5 }],
  Dhanky: ['Mc_NapkinAp', 1434.6, 506.4, { reg: [0, 0.3] }],
  Dsyrup: ['Symbol8copyP', 1317.3, 107],
  Dbandaid: ['bandaid_red1copyP', 1065, 549.8, { scale: 0.254, rotation: 128.2 }],
  Dstetho: ['fdfdfkukucopyP', 1608.9, 417.8, { reg: [1.5, 0.6] }],
  Dthermo: ['dfdfdcopyP', 1611.1, 259.5, { skew: [0, 180] }],
  Ddryer: ['Mc_Airmachfuhdjcopyp', 1430.5, -99.6],
  Dcage: ['Birdincagecopy', 1107.3, -74.2, 1.14],
} as const

const tools = {
  hitBandAid: area(705.2, 250.1, [1.37, 1.326]),
  hitDryer1: area(706.8, 228, [1.357, 1.28], 0, [0.1, -0.1]),
  hitNapkin1: area(120.3, 231.5, [1.364, 1.307]),
  hitInject: area(122.7, 251.1, [1.323, 1.297], 0, [0.1, -0.1]),
} as const
/** The areas on the arrow along which the syringe is pushed lie on one line. */
const arrow = (x: number, y: number) => area(x, y, [0.396, 0.386], -26.5, [0.1, 0.1])
const onHim = {
  hit44: area(322, 335, [1.2, 0.7], -39),
  hit43: area(441, 163, [1.2, 1.6]),
  hit42: area(436, 296, [0.93, 1.55]),
  hit41: area(375, 270, [0.99, 1.04]),
  hitParrot: area(388, 235, [2.07, 2.9]),
  hitArr4: arrow(409.9, 305.5),
  hitArr3: arrow(393.7, 272.1),
  hitArr2: arrow(377.5, 239.1),
  hitArr1: arrow(360.4, 206.4),
  hitDrops: area(421.7, 263.3, [2.064, 2.14], 0, [0, -0.1]),
} as const
const inTheRoom = {
  hitParrot1: area(418, 297, [1.032, 1.165]),
  hitCageDoor: area(689.6, 366.5, [0.768, 1.156], 0, [0, -0.1]),
  hitMilk: strayPlaces.hitMilk,
  hitCat: strayPlaces.hitCat,
  ...places,
} as const

/** What lies on the table behind the close-up. */
const stillTools = alike({ on: 1 }, {
  stillStetho: ['fdfdfkuku', 355.3, 446.7, { scale: 0.902, reg: [1.6, 0.6] }],
  stillStethoShadow: ['fdfdfkuku', 357.6, 447.9, { scale: 0.902, reg: [1.6, 0.7], alpha: 0.398, filter: ['tint', 0] }],
  stillThermo: ['dfdfd', 167.6, 447, 0.902],
  stillThermoShadow: ['dfdfdcopy2xcvfg', 169.5, 448.5, 0.902],
})
const stillSyrup = alike({ on: 1 }, {
  stillSyrup: ['gfgf', 111, 351.9],
  stillSpoonShadow: ['Tween2', 78.9, 380.6, { scale: 0.654, reg: [-0.1, 0] }],
  stillSyrupShadow: ['_44', 94.3, 387.4, { scale: [0.2, 0.178] }],
})

export const Level3Charlie = clip(2, {
  ...pointer,
  hand: aside('hand_step3'),
  ...carried,
  ...linkBar,
  ...designs, ...tools, ...onHim, ...inTheRoom,
  ...visitHands,
  ...bubble,
  charlieZoomMc: ['Mc_CharlieZoompopupactivity', 420.7, 280.7, { on: 1 }],
  ...icons,
  torch: ['Symbol30', 86.2, 382, { rotation: 6.9, on: 0 }],
  syrup: ['Syrupanistep3', 111.8, 352.5, { on: 0 }],
  ...stillSyrup,
  charlie1: ['Birdincagetable', 705.7, 334.5, { scale: 1.498, on: 0 }],
  stillCage: ['Birdincagetablecopy', 705.7, 334.5, { scale: 1.498, on: 1 }],
  stetho: ['Stetscopeanistep3', 356.5, 447.3, { scale: 0.902, reg: [1.6, 0.6], on: 0 }],
  thermo: ['thermometeranistep3', 168.6, 447.8, { scale: 0.902, on: 0 }],
  Torch: ['torchanistep3', -532.5, 335, { scale: 0.511, on: 0 }],
  bandaid: ['bandaidanistep3', -292.2, 746.7, { on: 0 }],
  ...stillTools,
  chilliTray: ['Symbol24', 171.1, 647.4, { on: 0 }],
  ...table,
  charlie: ['Mc_ParrotA', 340.6, 350.7, { scale: 1.297, reg: [-0.2, 0], on: 0 }],
  charlieBrimble: ['Mc_ParrotAcopy2', 340.6, 350.7, { scale: 1.297, reg: [-0.2, 0], on: 1 }],
  ...chair,
  dozezi: ['Mc_Dozezi1Charlie', 562.4, 236.6, { on: 0 }],
  pimsy: ['Mc_Babystp3DoctoractivityCharlie', 356, 297.8, { scale: 0.833, on: 0 }],
  chairShadow: [...chairShadow, { on: 0 }],
  stillDoctor,
  ...room,
}, { 0: stop }, { charlie: 1 })
