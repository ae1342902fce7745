/** Pimsy's moods in each of her outfits: worried, in tears, laughing, blowing a kiss, clapping. They all loop. */
import { by, home, type Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { clapping, kissing } from '../doctor/feelings'
import { before, handsBefore, wearing, type Dressed, type Outfit, type Sleeves } from '../doctor/outfits'
import { pose } from '../doctor/pose'

/** Her eyes in front of her hands, the rest of her face behind them. */
const eyesBefore = (figure: Dressed) => before(handsBefore(figure), 'eyes')

// ------------------------------------------------------------ a slow breath

const tense = (figure: Dressed) =>
  pose(25, vary<Figure>(figure, { eyes: 'Babyst4tense', mouth: { frame: 0 } }), { body: { 12: { tall: 1.0055 }, 24: { tall: 1 } } })
export const bodyBabywatchtense_shirtstp1 = tense(eyesBefore(wearing('shirt')))
export const bodyBabywtensestp1dress_skirt = tense(wearing('skirt'))
export const bodyBabywtense_shirtskirtstp1 = tense(wearing('shirtAndSkirt'))
export const bodyBabywtense_shirtskirtstp1D = tense(wearing('coat'))
export const bodyBabywatchtenseDoctor = tense(wearing('gloves'))

// ------------------------------------------------------------ a sob in every loop

const sobbing = (outfit: Outfit, sleeves?: Sleeves, left = 0.7) => {
  const figure = vary<Figure>(before(wearing(outfit, sleeves), 'eyes', 'mouth', 'head', 'leftHand'), { eyes: 'Babycrysobing' })
  return pose(19, {
    ...figure,
    mouth: ['Babymouth01', -1.9, -2.5, { frame: 0, scale: [1.014, 1.036] }, { 9: by({ y: -3.4, scaleY: -0.17 }), 18: home }],
  }, { head: { 9: { x: -left, y: -2.6 }, 18: { x: 0, y: 0 } }, body: { 9: { tall: 1.0097 }, 18: { tall: 1 } } })
}
export const bodyBabysobbingshirtstp1 = pose(19, vary<Figure>(eyesBefore(wearing('shirt')), { eyes: 'Babycrysobing', mouth: { frame: 0 } }), {
  head: { 9: { turn: -2, y: -1.3 }, 18: { turn: 0, y: 0 } },
  body: { 9: { tall: 1.0057 }, 18: { tall: 1 } },
})
export const bodyBabysobbstp1dress_skirt = sobbing('skirt')
export const bodyBabysobbshirtskirtstp1 = sobbing('shirtAndSkirt', 'shirtOfBoth')
export const bodyBabysobbshirtskirtstp1D = sobbing('coat')
export const bodyBabysobbingDoctor = sobbing('gloves', 'coat', 2.1)

// ------------------------------------------------------------ a quick bounce

const laughing = (outfit: Outfit, sleeves?: Sleeves, middle = 5, tip: { turn: number, x?: number, y?: number } = { turn: 2.7 }) =>
  pose(2 * middle + 1, vary<Figure>(handsBefore(wearing(outfit, sleeves)), { mouth: { frame: 7 } }), {
    head: { [middle]: tip, [2 * middle]: { turn: 0, x: 0, y: 0 } },
    body: { [middle]: { tall: 1.012 }, [2 * middle]: { tall: 1 } },
  })
export const bodyBabylaughshirtstp1 = laughing('shirt', 'shirt', 6, { turn: -3.6, x: 1, y: -1.3 })
export const bodyBabylaughstp1dress_skirt = laughing('otherSkirt')
export const bodyBabylaughshirtskirtstp1 = laughing('shirtAndSkirt', 'shirtOfBoth')
export const bodyBabylaughshirtskirtstp1D = laughing('coat')

// ------------------------------------------------------------ a kiss for you

const kiss = (outfit: Outfit, sleeves?: Sleeves) => kissing(wearing(outfit, sleeves), 'fdddfsfwe_1', [8, 28])
export const bodyBabyfkiss_shirtstp1 = kiss('shirt', 'shirtOfBoth')
export const bodyBabyfkiss_stp1dress_skirt = kiss('skirt')
export const bodyBabyfkiss_shirtskirtstp1 = kiss('shirtAndSkirt', 'shirtOfBoth')
export const bodyBabyfkiss_shirtskirtstp1D = kiss('coat')

// ------------------------------------------------------------ bravo!

const clap = (outfit: Outfit, sleeves?: Sleeves, more: Figure = {}) => clapping(13, wearing(outfit, sleeves), [1, 5], more)
export const bodyBabyclapingshirtstp1 = clap('shirt', 'shirtOfBoth')
export const bodyBabyclapstp1dress_skirt = clap('skirt')
export const bodyBabyclapshirtskirtstp1 = clap('shirtAndSkirt', 'shirtOfBoth', { nose: ['nose01', 0, -22] })
export const bodyBabyclapshirtskirtstp1D = clap('coat')
