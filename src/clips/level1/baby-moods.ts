/** Pimsy's moods in each of her outfits: worried, in tears, laughing, blowing a kiss, clapping. They all loop. */
import { by, home, type Figure } from '../../library/form'
import { vary } from '../../library/figures'
import { clapping, kissing } from '../figures/feelings'
import { before, handsBefore, wearing, type Outfit, type Sleeves } from '../figures/outfits'
import { pose } from '../figures/pose'

type Order = typeof handsBefore
const faceBefore: Order = figure => before(figure, 'eyes', 'mouth', 'head')
/** Her eyes in front of her hands, the rest of her face behind them. */
const eyesBefore: Order = figure => before(handsBefore(figure), 'eyes', 'leftHand', 'rightHand')

// ------------------------------------------------------------ a slow breath

const tense = (outfit: Outfit, order = faceBefore) =>
  pose(25, vary<Figure>(order(wearing(outfit)), { eyes: 'Babyst4tense', mouth: { frame: 0 } }), { body: { 12: { tall: 1.0055 }, 24: { tall: 1 } } })
export const bodyBabywatchtense_shirtstp1 = tense('shirt', eyesBefore)
export const bodyBabywtensestp1dress_skirt = tense('skirt')
export const bodyBabywtense_shirtskirtstp1 = tense('shirtAndSkirt')
export const bodyBabywtense_shirtskirtstp1D = tense('coat')
export const bodyBabywatchtenseDoctor = tense('gloves')

// ------------------------------------------------------------ a sob in every loop

const sobbing = (outfit: Outfit, sleeves?: Sleeves, left = 0.7) => {
  const { mouth, ...figure } = vary<Figure>(faceBefore(wearing(outfit, sleeves)), { eyes: 'Babycrysobing' })
  return pose(19, {
    eyes: figure.eyes!,
    mouth: [mouth![0], -1.9, -6.8, { frame: 0, scale: [1.014, 1.036] }, { 9: by({ y: -3.4, scaleY: -0.17 }), 18: home }],
    ...figure,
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

const laughing = (outfit: Outfit, sleeves?: Sleeves, middle = 5, turn = 2.7) =>
  pose(2 * middle + 1, vary<Figure>(handsBefore(wearing(outfit, sleeves)), { mouth: { frame: 7 } }), {
    head: { [middle]: { turn }, [2 * middle]: { turn: 0 } },
    body: { [middle]: { tall: 1.012 }, [2 * middle]: { tall: 1 } },
  })
export const bodyBabylaughshirtstp1 = laughing('shirt', 'shirt', 6, -3.6)
export const bodyBabylaughstp1dress_skirt = laughing('skirt')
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
