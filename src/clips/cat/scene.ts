/** The cat's visit to the clinic: the room, and in it the close-ups of her teeth and of her toy. */
import { clip } from '../../library/form'
import { alike } from '../../library/figures'
import { aside, visitHands } from '../blocks/hands'
import { linkBar } from '../blocks/link-bar'
import { area, bubble, chair, chairShadow, icons, places, pointer, room, stillBasket, stillDoctor, strayPlaces, table } from '../blocks/room'
import { stop } from '../actions'

/** What the player carries; it waits outside the stage. */
const carried = {
  Dcat: ['catp', 1260.4, -68.7],
  Dbasket: ['Mc_AshlyPetwithbasketcopy7', 953.3, -74.5, 1.4],
  Dobject: ['foodiconforP', 1586.5, 128.9, 0.92],
  Dtool: ['MC_ChocoRtoolcopy', 1655.3, 289.9, { scale: 0.722, rotation: -49.2 }],
  Dcavity: ['Mc_Cavitytoolapearcopy2', 1368.3, 340.6],
  Dwater: ['MC_Waterjetcopyp', 1568.1, 284.6, { skew: [-15.2, 164.8], reg: [0, 0.1] }],
  Dbrush: ['Mc_Toothbrushappearcopy2', 1162.2, 316.4],
  Dbrush1: ['Mc_Brush', 1105.2, 363.2, { scale: 0.749, rotation: -52.4 }],
} as const

const pots = {
  hitColor1: area(155.7, 433.6, [0.978, 0.741]),
  hitColor2: area(274.4, 436.1, [0.978, 0.741]),
  hitColor3: area(395.9, 435.8, [0.978, 0.741]),
  hitColor4: area(512.6, 435.8, [0.978, 0.741]),
  hitColor5: area(630, 435.1, [0.978, 0.741]),
} as const
/** On the rat: each has to be touched with its colour. */
const onTheRat = {
  hit11: area(290.2, 234.8, [0.204, 0.48]),
  hit13: area(333.9, 231.8, [0.248, 0.347]),
  hit12: area(313.7, 234.3, [0.254, 0.683]),
  hit14: area(349.9, 212.5, [0.427, 0.33]),
  hit16: area(362.9, 247.4, [0.365, 0.368]),
  hit17: area(408.8, 201.5, [0.472, 0.517]),
  hit19: area(423.5, 247.7, [0.475, 0.435]),
  hit20: area(467.2, 226.1, [0.315, 0.78]),
} as const

const tools = {
  hitCavity1: area(113.7, 342, [1.401, 1.348]),
  hitCavity: area(113.7, 199.8, [1.401, 1.348]),
  hitBrush: area(707.6, 200.3, [1.401, 1.348]),
  hitWater: area(705.6, 343.3, [1.446, 1.273]),
} as const
const onHerTeeth = {
  hit31: area(369.5, 248.7, [0.276, 0.352]),
  hit32: area(392.2, 247.7, [0.276, 0.352]),
  hit33: area(471.5, 247, [0.276, 0.352]),
  hit34: area(424.5, 343, [0.276, 0.352]),
  hit35: area(446.5, 340.2, [0.276, 0.352]),
  hit1: area(340.1, 227, [0.345, 0.32]),
  hit2: area(371.7, 259, [0.242, 0.332]),
  hit3: area(408.7, 244.5, [0.299, 0.343]),
  hit4: area(443.2, 243, [0.252, 0.299]),
  hit5: area(473.3, 241, [0.233, 0.299]),
  hit6: area(382.8, 326, [0.242, 0.352]),
  hit7: area(432.9, 338.1, [0.233, 0.304]),
  hit8: area(461.7, 324.1, [0.257, 0.397]),
  hitTeeth1: area(420, 247.7, [1.796, 0.702]),
  hitTeeth2: area(419.7, 332.2, [1.31, 0.877]),
  hitTeeth: area(415.2, 280.7, [2.019, 1.71]),
} as const

export const Level3Caty = clip(3, {
  ...pointer,
  hand: aside('hand_step3'),
  ...carried,
  ...linkBar,
  ...pots, ...onTheRat,
  ...tools, ...onHerTeeth,
  ...places,
  ...strayPlaces,
  ...visitHands,
  ...bubble,
  trayMc: ['Symbol3_1', 814.8, 419.7],
  RatMc: ['Mc_RatcolorZoompopupactivity', 350.3, 324.2, { on: 2 }],
  catZoomMc: ['Mc_CatyZoompopupactivity', 350.3, 324.2, { on: 1 }],
  ...icons,
  basket: ['Mc_Petwithbasketintablecopy2', 715, 352.8, { scale: 1.259, reg: [0.1, 0.1], on: 0 }],
  ...stillBasket,
  ...table,
  caty: ['Mc_cat2', 364.5, 330.7, { scale: 0.734, on: 0 }],
  ...alike({ on: '1-' }, {
    stillCaty: ['cat2normalcopy2fjgcjj', 364.5, 330.7, 0.734],
    stillShadow: ['shodow', 378.1, 389.6, 0.734],
  }),
  ...chair,
  dozezi: ['Mc_Dozezi1step_caty', 562.4, 236.6, { on: 0 }],
  pimsy: ['Mc_Babystp3Doctoractivitycaty', 356, 297.8, { scale: 0.833, on: 0 }],
  chairShadow: [...chairShadow, { on: 0 }],
  stillDoctor,
  runCat: ['S_katy_come', 701.2, 362.8, { scale: 0.565, reg: [0.1, 0.2], on: 0 }],
  ...room,
}, { 0: stop }, { caty: 1 })
