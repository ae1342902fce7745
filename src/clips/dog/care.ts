/** The close-up of Bruno's treatment. */
import { clip } from '../../library/form'
import { alike } from '../../library/figures'
import { dark, zoom } from '../blocks/close-up'
import { finish } from '../actions'

export const Mc_BrunoZoompopupactivity = clip(23, {
  ...alike({ on: 11 }, {
    bar: ['mc_filupbarfdffcopy', 221.4, -60],
    popMc: ['Mc_Objectverappearpopup', 59, -67.3],
    jar: ['Mc_jarAdrop', -235.2, -128.8],
    tweezer: ['Mc_Tweezzrrrr', 357.7, -406.4, { reg: [0, 210.5] }],
    dryer: ['Mc_hairairdryerdhh', 358.4, -53.2],
    spongeIn: ['Mc_SpongeAappearshake', 357.7, -147.9, { reg: [0, 208.6] }],
    bandAid: ['Mc_TorchAappearshakecopy2', 357.7, -147.8, { reg: [0, 208.7] }],
    anticeptic: ['Mc_Anticepticcottonicon', -231.7, 7.8],
  }),
  brunoPopup: ['Mc_BrunoactivityPopupzoom', 55.6, -69.3, { scale: 0.2, alpha: 0 }, zoom(12)],
  dark: dark(74.3, -72.6, 12),
}, {
  11: [clip => { clip.bar.visible = false }, finish('zoomBruno')],
  22: finish('zoomDone'),
})
