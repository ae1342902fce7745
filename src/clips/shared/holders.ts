/** Clips that hold one other clip or one shape, so that it can be named, frozen or moved as a whole. */
import { clip, fill, home, still, type Kind } from '../../library/form'
import { oval } from '../../library/paths'

export const torch1 = still({ torch: ['torch', -4.8, -1.9, { frame: 0, rotation: 6.8 }] })
export const Mc_TorchAA = still({ torch: ['Mc_TorchA', -76.9, -0.7, { frame: 0, scale: 1.439, rotation: 7.1 }] })
export const bandaid_1 = still({ bandaid: ['bandaid_red1', 1.4, -3.6, { frame: 1, scale: 0.204, skew: [-120.5, 59.5] }] })
export const notepad_2 = still({ notepad: ['notepad1', -2.3, 22.8, { scale: [0.189, 0.374], skew: [89.9, 54.6] }] })
export const cghjj = still({ thermometer: ['Mc_thermometer', 0.3, -0.5, { scale: 0.9, skew: [-31.7, 148.3] }] })
export const dfdfdcopyP = still({ thermometer: ['cghjj', 0.2, 0.2] })
export const MC_Waterjet = still({ jet: ['WATERJET', -1.1, 72.3, { scale: [0.9, 0.787], rotation: -0.3, reg: [-5, 96] }] })
export const sobingdropcopy = still({ tear: ['eyedropshspe01', 16.3, -8.3, { scale: [1.071, 0.654], rotation: -1.2, reg: [15.7, -9.1] }] })

/** The patients' chair: standing there, and coming up from below. */
export const Mc_Petchair1copy2 = still({ seat: ['Mc_Petchair', -118.7, -1.1] })
export const Mc_Petchair1 = clip(15, { seat: ['Mc_Petchair', -118.7, 208.9, 1, { 10: { y: -21.1 }, 14: { y: -1.1 } }] })

/** Dust on the dog, one clip for each spot; and dust that is shaken off. */
export const bnkcbcffhnjkg = still({ dust: ['Symbol28'] })
export {
  bnkcbcffhnjkg as bnkcbcffhnjkgcopy2, bnkcbcffhnjkg as bnkcbcffhnjkgcopy3, bnkcbcffhnjkg as bnkcbcffhnjkgcopy4,
  bnkcbcffhnjkg as bnkcbcffhnjkgcopy5, bnkcbcffhnjkg as bnkcbcffhnjkgcopy6,
}
export const gvji = clip(5, { dust: ['bnkcbcffhnjkg', 0, 0, { scale: [1.012, 1.44], rotation: 152.8 }, { 4: { alpha: 0 } }] })

/** The patients' icons, rocking once. */
const rocking = <const K extends Kind>(icon: K, angle: number) => clip(7, { icon: [icon, 0, 0, 1, { 3: { rotation: angle }, 6: home }] })
export const Bunnyiconshakecopy = rocking('fhgjkjl', 6)
export const katyiconshakecopy = rocking('kgkasfg', 5)
export const Charlieiconshakecopy = rocking('fghvjk', 5.2)
export const Brunoiconshakecopy = rocking('fjchjj', -4.5)

/** The wave that a tap makes. */
export const mc_wave_2_handcursorsfgfg = still({ disc: [fill('#FFFFFF', oval(22.5, 22.5))] })

/** Nothing. */
export const c_body = clip(0, {})
