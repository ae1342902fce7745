/** Doctor and owner in a visit to the clinic: a frame for each of their states, the same in all visits. Each pet brings its own poses. */
import type { Child, Definition, Figure, Kind } from '../../library/form'
import { alike } from '../../library/figures'
import { states } from '../../library/sheets'
import { herShadow, hit, poseAt } from '../doctor/figure'

/** A pose, under a name if something in it has to be reached. */
type Pose = Kind | { readonly [name: string]: Kind }
type Poses<Label extends string> = { readonly [label in Label]?: Pose }
type Each<T> = T extends T ? keyof T : never
type Named<P> = { readonly [N in Each<Extract<P[keyof P], object>>]: Extract<P[keyof P], { readonly [Q in N]: unknown }>[N] }

const doctorLabels = [
  , 'normal', 'lookAsh', 'lookBasket', 'lookDown', 'lookDown1', 'laugh', 'laugh1', 'watch', 'tense', 'sobbing', 'endLaugh', 'lookNSayNo', ,
  'clap', 'thumbsupAnim', 'noAnim', 'wrongAnim', 'oopsAnim', 'commonAnim', 'goodAnim', 'kissAnim', 'stethoAnim', 'fillAnim', 'syrupAnim',
  'thermoAnim', 'bunnyEatAnim', 'brunoEatAnim', 'parrotEatAnim', 'spongeAnim', 'torchAnim', 'byeAnim', 'bunnyTAnim', 'catyT1Anim', ,
  'charlieTAnim', 'parrotTalk', 'brunoTAnim', 'showHand', 'normalParrot', 'laughParrot', 'bunnyPamperAnim', 'catyPamerAnim', 'charliePamperAnim',
  'brunoPamperAnim', 'bunnyHiAnim', 'hifi', 'diagAnim', 'hiCatAnim', 'phoneAnim', 'treatmentDiag', 'feverDiag', 'petSelectionDiag', 'blank',
  'bunnyDiag', 'musicDiag', 'barkDiag', 'showChilleAnim', 'lookCharlie', 'comeCharlieDiag', 'thinkAnim', 'thinkAnim1', 'chutkiAnim',
  'charlieEatAnim', 'ruCharlieAnim', 'checkDiag', 'notWorryDiag', 'milkAnim', 'wearDiag', 'shockAnim', 'whatDiag', 'wetDiag',
] as const
type DoctorLabel = Exclude<(typeof doctorLabels)[number], undefined>

const shared = {
  normal: 'bodyBabywatchtenseDoctorcopy_1',
  lookAsh: 'bodyBabynormalDoctorcopy6',
  lookBasket: 'bodyBabynormalDoctorcopy8',
  lookDown: 'bodyBabynormalDoctorcopy7',
  laugh: 'bodyBabylaughDoctorstep3',
  laugh1: 'bodyBabylaughDoctorstep3copy',
  watch: 'bodyBabyhappyDoctor',
  tense: 'bodyBabywatchtenseDoctor_1',
  sobbing: 'bodyBabysobbingDoctor_1',
  endLaugh: 'bodyBabylaughfinalDoctorcopy2',
} as const satisfies Poses<DoctorLabel>

/** Two visits have her shadow here, in the others each pose brings it. */
export const floorShadow = alike({ on: '0-22 24-52 54-' }, { floorShadow: herShadow })

/** The doctor's clip of one visit: the poses that all visits have, and its own. */
export function doctorIn<const P extends Poses<DoctorLabel>>(own: P, behind: Figure = {}): Definition<Named<P> & { readonly hit: 'hitaplace' }, DoctorLabel> {
  const poses: Poses<DoctorLabel> = { ...shared, ...own }
  const rows = Object.fromEntries(doctorLabels.flatMap((label, frame) => (label ? [[frame, poses[label] ? [label, poses[label]] : [label]]] : [])))
  const clip = states(72, rows as any, { at: poseAt, behind })
  return { ...clip, figure: { ...alike({ on: '0-52 54-' }, { hit }), ...clip.figure } } as any
}

/** Each state of the owner: how the clip in it is called, and whether it is a walk through the door. */
const ownerStates = {
  comeAnim: ['ash1', 'walks'],
  comeAnim2: ['ash2', 'walks'],
  goAnim: ['ash3', 'walks'],
  goPetAnim: ['ash4', 'walks'],
  comeAnim1: ['ash5', 'walks'],
  goPetAnim1: ['ash6', 'walks'],
  normalPet: ['ash7'],
  normalPet1: ['ash8'],
  catCavityDiag: ['ash9'],
  brunoFallDiag: ['ash10'],
} as const
type OwnerState = keyof typeof ownerStates
type OwnerLabel = OwnerState | 'normal' | 'laugh' | 'tense' | 'sobbing' | 'clap' | 'blank'
const ownerLabels: readonly OwnerLabel[] = [
  'normal', 'laugh', 'tense', 'sobbing', 'clap', 'comeAnim', 'comeAnim2', 'goAnim', 'goPetAnim', 'comeAnim1', 'goPetAnim1',
  'normalPet', 'normalPet1', 'catCavityDiag', 'brunoFallDiag', 'blank',
]
const emptyHanded = { comeAnim2: 'Mc_Ashlycomedoorcopy', goAnim: 'Mc_Ashlygodoor' } as const
type OwnersClips = { readonly [state in OwnerState]?: Kind }
type Walks<P> = { readonly [S in keyof P & OwnerState as (typeof ownerStates)[S][0]]: P[S] }

/** The owner's clip of one visit. One visit has an order of its own. */
export function ownerIn<const P extends OwnersClips>(own: P, frames = 17, labels = ownerLabels): Definition<Walks<P & typeof emptyHanded>, OwnerLabel> {
  const clips: OwnersClips = { ...emptyHanded, ...own }
  const child = (state: OwnerState): { [name: string]: Child } => {
    const [name, walks] = ownerStates[state] as readonly [string, string?]
    return { [name]: walks ? [clips[state]!, -0.7, -5.7] : [clips[state]!] }
  }
  const rows = labels.map((label, i) => [i + 1, label === 'normal' ? [label, 'Dozezinormal1'] : label in clips ? [label, child(label as OwnerState)] : [label]])
  return states(frames, Object.fromEntries(rows)) as any
}
