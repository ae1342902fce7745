/** The rabbit's visit to the clinic: the room, and in it the close-ups of his ear and of the sink. */
import { clip, still, unseen } from '../../library/form'
import { alike, shrunk, vary } from '../../library/figures'
import { box } from '../../library/paths'
import { aside, visitHands } from '../blocks/hands'
import { linkBar } from '../blocks/link-bar'
import { floorShadow, rabbit } from './figure'
import { area, bubble, chair, chairShadow, icons, places, pointer, room, stillBasket, stillDoctor, table } from '../blocks/room'
import { stop, whole } from '../actions'

/** What the player carries; it waits outside the stage. */
const carried = {
  Dbasket: ['Mc_AshlyPetwithbasketcopy6', 953.3, -74.5, 1.4],
  Dtorch: ['dfgvfhfjmcopyp', 1428.6, 68.1, { scale: 0.997, skew: [-154.5, 25.5] }],
  Dbud: ['Mc_cotton_budscopyP', 1070.8, 459, { scale: 0.5, rotation: 39.2 }],
  Dair: ['Mc_AirremovingmachineP', 1720.9, 477.1, { skew: [-3.7, 176.3] }],
  Dnapkin: ['Mc_NapkinAp', 1531.6, 512.4],
  Dscissor: ['xvcxv', 1567.2, 229.4],
  Dobject: ['foodiconforP', 1586.5, 128.9, 0.92],
  Dbunny: ['mc_dbunny', 1045.8, 304.4],
  Dphone: ['Mc_Cordlessphonecopyp', 941.6, -206.5, { skew: [5.9, -174.1] }],
} as const

/** The smaller kind of area, for what lies close together. */
export const xdvxcvxcvmyhit = still({ area: [unseen(box(49.1, 49.5)), 0.05, 0.05] }, whole)
const spot = (x: number, y: number, across: number, down: number) => ['xdvxcvxcvmyhit', x, y, { scale: [across, down] }] as const
const inTheEar = {
  hitGerms1: spot(302.1, 218.5, 1.97, 2.108),
  hitGerms2: spot(386.9, 145.2, 1.847, 1.704),
  hitGerms3: spot(443.1, 208.4, 1.847, 1.704),
  hitCutHair: spot(347.5, 193, 2.75, 2.546),
  hitEar1A: spot(421.7, 220.7, 1.5, 1.5),
  hitEar1B: spot(351.4, 229.3, 1.442, 1.215),
  hitEar1C: spot(372.1, 162.1, 2.4, 1.987),
  hitEar1: area(443.9, 293.5, [1.193, 0.928], -43),
  hitDirt1: area(335.3, 259.2, [0.537, 1.228], -47),
  hitDirt2: area(458.9, 258, [0.537, 1.167], -19.5),
  hitDirt3: area(420.3, 152.4, [0.537, 1.13], -30.5),
  hitDirt4: area(383.1, 253, [0.705, 1.33], -45.5),
  hitDirt5: area(363.7, 113.3, [0.537, 1.13], -44.2),
  hitWater1: area(408.9, 259, [2.032, 2.938], -113.1),
  hitEar: area(374.2, 214, [1.948, 3.072], -43),
} as const
const tools = {
  hitTorch: area(134.6, 324.3, [1.363, 1.196]),
  hitBud: area(133.3, 170.6, [1.363, 1.196]),
  hitAir: area(707.3, 134.7, [1.363, 1.196]),
  hitNapkin: area(710.8, 271.8, [1.363, 1.196]),
  hitScissor: area(712, 407.7, [1.363, 1.196]),
} as const
const atTheSink = {
  hitCarrot: area(140.6, 310.6, [1.658, 1.11]),
  hitSink: area(409.2, 323.8, [2.391, 1.54]),
  hitTap: area(519, 245.1, [1.492, 1.204]),
} as const

/** The finger taps at a germ's edge, and leaves its face to be seen. */
const beside = { scale: 0.624, reg: [-36, -30] } as const
const { tapHand3, hand1, hand2 } = visitHands
const hands = {
  tapHandg1: ['mc_handcursorfdsfsfdf', -332.6, 184.3, { ...beside, reg: [-48, -34] }],
  tapHandg2: ['mc_handcursorfdsfsfdf', -241.4, 125.2, beside],
  tapHandg3: ['mc_handcursorfdsfsfdf', -185.1, 171.4, beside],
  tapHand3, hand1, hand2,
} as const

/** He sits behind the close-ups, where the living one sits. */
const stillRabbit = alike({ on: '1-' }, shrunk({ ...vary(rabbit, { eyes: { frame: 0 }, tail: { frame: '0+' } }), floorShadow }, 363.3, 329.1, 0.734))

export const Level3Bunny = clip(3, {
  ...pointer,
  hand: aside('hand_step3'),
  ...carried,
  ...linkBar,
  ...inTheEar, ...tools, ...atTheSink, ...places,
  ...hands,
  ...bubble,
  carrotZoom: ['Mc_CarrotwashZoompopupactivity', 350.3, 324.2, { on: 2 }],
  bunnyZoomMc: ['Mc_BunnyZoompopupactivity', 350.3, 324.2, { on: 1 }],
  ...icons,
  torch: ['Symbol30', 86.2, 375.5, { rotation: 6.9, on: 0 }],
  basket: ['Mc_Petwithbasketintablecopy', 715, 352.8, { scale: 1.259, on: 0 }],
  Torch: ['torchanistep3', -532.5, 335, { scale: 0.511, on: 0 }],
  ...stillBasket,
  ...table,
  bunny: ['Mc_Rabbit1', 363.3, 329.1, { scale: 0.734, on: 0 }],
  ...stillRabbit,
  ...chair,
  dozezi: ['Mc_Dozezi1_bunny', 562.4, 236.6, { on: 0 }],
  pimsy: ['Mc_Babystp3Doctoractivity_rabbit', 356, 297.9, { scale: 0.833, on: 0 }],
  chairShadow: [...chairShadow, { on: 0 }],
  stillDoctor,
  ...room,
}, { 0: stop }, { bunny: 1 })
