/** The dog's visit to the clinic: the room, and in it the close-ups of his treatment and of the grill. */
import { clip } from '../../library/form'
import { MIRRORED } from './figure'
import { aside, visitHands } from '../blocks/hands'
import { linkBar } from '../blocks/link-bar'
import { area, bubble, chair, chairShadow, designs, icons, places, pointer, room, stillBasket, stillDoctor, strayPlaces, table } from '../blocks/room'
import { stop } from '../actions'

/** What the player carries; it waits outside the stage. */
const carried = {
  Dobject: ['foodiconforP', 1586.5, 128.9, 0.92],
  Danticeptic: ['Mc_CottonballforP', 1157.3, 581.1],
  Dtorn: ['Mc_Tongcopy2', 1778.9, 123.9, 0.9],
  Dbandaid: ['bandaid_red1copyP', 1065, 549.8, { scale: 0.254, rotation: 128.2 }],
  Dbruno1: ['dognormaldragklkk', 1193.7, 413.4],
  Dsponge: ['SpongeP', 1571.7, 42.5, 0.9],
  Ddryer: ['Mc_Airmachfuhdjcopyp', 1585.3, -83.4],
  Dtweezer: ['mc_tweezerscopyP', 1100.8, 175.2, { rotation: 19.8 }],
  Dbasket: ['Mc_AshlyPetwithbasketcopy5', 1375.1, -128, 1.4],
  Dbruno: ['mc_dbrunodrag', 1293.7, 324.5],
} as const

const atTheGrill = {
  hitGrill: area(412.1, 313, [2.699, 1.549]),
  hitTorn: area(718.3, 270.3, [1.561, 1.338]),
  hitSausage: area(113.1, 270.5, [1.657, 1.13]),
} as const

const bandaids = {
  hitBand1: area(323.7, 198.3, [0.583, 0.537]),
  hitBand2: area(370.5, 313.8, [0.583, 0.537]),
  hitBand3: area(472.9, 285.4, [0.583, 0.537]),
} as const

const tools = {
  hitJar: area(114.6, 181.5, [1.431, 1.299]),
  hitAntiseptic: area(117, 333.4, [1.386, 1.445]),
  hitTweezer: area(707.8, 137.7, [1.365, 1.224]),
  hitDryer: area(705.8, 269.1, [1.365, 1.224]),
  hitSpounge: area(711.6, 409.8, [1.365, 1.224]),
  hitAid: area(707.6, 404.3, [1.365, 1.224]),
} as const
const onHim = {
  hitWound1: area(325.2, 203.9, [0.433, 0.461]),
  hitWound2: area(373.2, 314.9, [0.433, 0.461]),
  hitWound3: area(471.8, 284.9, [0.476, 0.507]),
  hitdust1: area(317.3, 278.6, [0.488, 0.395]),
  hitdust2: area(393.3, 305.6, [0.537, 0.435]),
  hitdust3: area(452.4, 301.6, [0.434, 0.41]),
  hitdust4: area(479.4, 219.6, [0.548, 0.541]),
  hitdust5: area(395.4, 201.1, [0.557, 0.435]),
  hitnill1: area(298.1, 231, [0.462, 0.46]),
  hitnill2: area(349.2, 306.7, [0.333, 0.314]),
  hitnill3: area(431.4, 318.6, [0.435, 0.386]),
  hitnill4: area(429.9, 257, [0.374, 0.29]),
  hitnill5: area(415.4, 167.4, [0.518, 0.566]),
  hitspider1: area(371.1, 333.7, [0.383, 0.303]),
  hitspider2: area(458.5, 280.5, [0.459, 0.364]),
  hitspider3: area(322.7, 175.4, [0.435, 0.507]),
  hitBruno: area(397.1, 261, [1.797, 1.793]),
} as const

export const Level3Bruno = clip(3, {
  ...pointer,
  hand: aside('hand_step3'),
  ...carried,
  ...linkBar,
  ...atTheGrill, ...bandaids, ...designs, ...tools, ...onHim,
  ...places,
  ...strayPlaces,
  ...visitHands,
  ...bubble,
  grillZoom: ['Mc_GrillmachineZoompopupactivity', 417.4, 281.9, { on: 2 }],
  brunoZoomMc: ['Mc_BrunoZoompopupactivity', 350.3, 324.2, { on: 1 }],
  ...icons,
  basket: ['Mc_Petwithbasketintablecopy3', 715, 352.8, { scale: 1.259, reg: [0.1, 0.1], on: 0 }],
  ...stillBasket,
  ...table,
  bruno: ['Mc_Dogstp3', 360.1, 336.4, { scale: 0.833, ...MIRRORED, on: 0 }],
  brunoBaindaid: ['Mc_Dogstp3copy2', 360.2, 336.5, { scale: 0.833, ...MIRRORED, on: 1 }],
  brunoOther: ['Mc_Dogstp3copy3', 360.1, 336.4, { scale: 0.833, ...MIRRORED, on: 2 }],
  ...chair,
  dozezi: ['Mc_Dozezi1bruno', 562.4, 236.6, { on: 0 }],
  pimsy: ['Mc_Babystp3Doctoractivitybruno', 356, 297.8, { scale: 0.833, on: 0 }],
  chairShadow: [...chairShadow, { on: 0 }],
  stillDoctor,
  ...room,
}, { 0: stop }, { bruno: 1 })
