/** The card before a level: one frame for dressing up and the tools, one for the clinic. */
import { clip } from '../../library/form'
import { words } from '../../library/lettering'
import { column } from '../blocks/instructions'
import { linkBar, stores } from '../blocks/link-bar'

export const LevelInstruction = clip(2, {
  ...linkBar,
  BtnStart: ['Symbol57copy', 747.7, 441.6],
  ...stores,

  title1: [words('Level 1', 37.6, '#FFCC00'), 406.9, 90.1, { on: 0 }],
  title2: [words('Level 2', 37.6, '#FFCC00'), 410.5, 90.1, { on: 1 }],
  titleShadow1: [words('Level 1', 37.6), 406.9, 92.1, { on: 0 }],
  titleShadow2: [words('Level 2', 37.6), 410.5, 92.1, { on: 1 }],
  text1: [column([
    'Baby Pimsy loves animals and would',
    'like to be a pet doctor. First help her',
    'to dress: a shirt and a skirt, then the',
    'white coat and the gloves. Then look',
    'for the tools that a doctor needs for',
    'treating pets.',
  ], 444, 27, 33.7), 184, 176.8, { on: 0 }],
  text2: [column([
    'Welcome to Pimsy\'s clinic! Her friend',
    'Dozezi is bringing her four pets, who',
    'are not feeling well. Choose one and',
    'help Pimsy to treat it. Hand her what',
    'she thinks of, clean what hurts, then',
    'feed the pet and play together. All of',
    'them want to be happy again!',
  ], 444, 27, 35.8), 184, 176.8, { on: 1 }],
  board: ['levalin_2', 408.8, 241.6, 1.03],
  playroom: ['_45', -8, -4.8, { scale: 1.02, on: 0 }],
  clinic: ['_340_', -8, -4.8, { scale: 1.02, on: 1 }],
})
