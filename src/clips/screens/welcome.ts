/** The welcome screen. */
import { clip, home, still } from '../../library/form'
import { linkBar } from '../blocks/link-bar'

export const Welcome = still({
  ...linkBar,
  BtnSetting: ['Symbol96', 747.6, 441.2],
  BtnCredit: ['Symbol97', 747.6, 441.2],
  BtnInstruction: ['Symbol98', 747.6, 441.2],
  BtnSound: ['Symbol99', 747.6, 441.2],
  BtnPlay: ['Symbol88', 264.3, 340.4],
  sparkle: ['starwin_1', 238.7, 97.3, { scale: 1.11, reg: [0.3, 0.2] }],
  title: ['xcsfs', 40.5, 141.4, 0.765],
  titleAbove: ['cased', 1.7, 62.1, 0.729],
  friends: ['gfg', 378.2, 49.3, 0.659],
  meadow: ['zxczxc', -8, -4.8, 1.02],
})

/** A star that turns to and fro on the title. */
export const starwin_1 = clip(37, {
  star: ['starring_1', -1.6, 0.1, { frame: '0+', scale: 0.489, rotation: 90 }, {
    15: { x: -1.7, y: 0.2, rotation: 180 },
    36: home,
  }],
})
