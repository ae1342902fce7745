/** How to play: Pimsy stands at a board and points to what is written there. */
import { still } from '../../library/form'
import { words } from '../../library/lettering'
import { column } from '../blocks/instructions'
import { linkBar, stores } from '../blocks/link-bar'

export const InstructionScreen = still({
  ...linkBar,

  raisedHand: ['c_fingercopy_1', 167.5, 358.1, { frame: 11, scale: 0.553, rotation: -135, reg: [6.1, -14.4] }],
  raisedForearm: ['hand1', 149.8, 375.8, { frame: 8, scale: 0.512, skew: [-134.3, 45.7], reg: [-0.1, -26.7] }],
  raisedArm: ['Babyhand01copy_1', 137.8, 353.6, { scale: 0.511, skew: [-21.6, -18.3], reg: [-7.9, -25.8] }],
  BtnBack: ['Symbol57copy2', 661.2, 128.2, 1.08],
  text: [column([
    'Tap a thing to pick it up, and then tap the place',
    'where it should go. Pimsy\'s bubble shows what',
    'she needs next, and a pointing hand shows you',
    'where to tap. In the close-ups, take a tool and',
    'rub it over the spots that need care. A missed',
    'tap does no harm: what you carry stays in your',
    'hand. Feed every pet, play with it and bring it',
    'back to its basket. When all four are well again,',
    'everybody dances!',
  ], 426.5, 20.5, 27.7), 210.6, 178.1],
  title: [words('Instructions', 29, '#FFFF99'), 422.6, 113.9],
  titleShadow: [words('Instructions', 29), 422.6, 115.9],
  board: ['levalin_2', 423.4, 258.6, 0.971],

  ...stores,

  eyes: ['Eyefrontblink', 121.6, 305.4, 0.71],
  mouth: ['Babymouth01_1', 118.5, 332.3, { frame: 1, scale: 0.495, reg: [0.1, 0] }],
  head: ['Babyface1copy3_1', 119.5, 292.7, { frame: 6, scale: 0.495 }],
  hand: ['c_fingercopy_1', 90.3, 394.9, { frame: 0, scale: 0.512, skew: [-14.1, 165.9], reg: [6.2, -14.3] }],
  forearm: ['hand1', 86.8, 371.2, { frame: 1, scale: 0.512, reg: [0.1, -26.6] }],
  dress: ['bodyBabydresspart1Doctor', 119.4, 367.5, 0.507],
  body: ['c_body_1', 117.4, 355.6, { scale: [0.6, 0.538] }],
  arm: ['babyhand02copy_1', 101.6, 350, { scale: 0.511, skew: [18.1, 13.8], reg: [9.8, -27.8] }],
  legs: ['Mc_KWleg1', 119.5, 427.6, 0.512],
  floorShadow: ['shdw', 120.1, 453.5, { scale: [1.138, 1.665] }],

  room: ['_385_', -8, -4.8, 1.02],
})
