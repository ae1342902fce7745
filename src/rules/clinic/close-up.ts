/** Close-ups of the patient and of what is made ready for it, and their tools. */
import type { Clip } from '../../display/clip'
import { type Known, type Report, scene } from '../../game'
import { hush, playSound } from '../../game-sounds'
import { removeDragObject } from '../carry'
import { play } from '../play'
import { here, restPet } from './patient'
import { press, report, type Story, take, ticks } from './story'

/** The scene shows a close-up … */
export function zoomIn(frame: number): void {
  here().stopAt(frame)
  playSound('swishSound')
  play.canPick = false
}
/** … which closes again. What only the room has begins afresh there. */
export function* zoomOut(closeUp: Clip, done: Report): Story {
  play.canPick = false
  closeUp.play()
  yield* report(done)
  const { window, pimsy, dozezi } = here()
  here().stopAt(0)
  window.stopAt(0)
  pimsy.stopAt('normal')
  dozezi.stopAt('blank')
  here().part('basket')?.stopAt('pet')
  restPet()
  play.canPick = true
}

/** A finger shows where to tap. */
export function tapAt(hand: Clip, x: number, y: number): void {
  Object.assign(hand, { x, y })
  hand.playFrom(1)
}

type Slot = Clip & { readonly mc: Clip }
/** The tools drop into their slots, each on its tick. */
export function* toolsCome(slots: { readonly [tick: number]: Slot }): Story {
  let last = 0
  for (const [tick, slot] of Object.entries(slots)) {
    yield* ticks(+tick - last)
    if (!last) playSound('iconsAppearSound')
    slot.stopAt(1)
    last = +tick
  }
}
/** What rocks in a slot. The band-aids' slot has a name for their fall, too. */
const inSlot = (slot: Slot): Clip => slot.part('mc1') ?? slot.mc
/** A tool rocks until the player takes it. Band-aids stay in their slot. */
export function* offerTool(slot: Slot, area: Clip): Story {
  slot.stopAt(2)
  inSlot(slot).playFrom(0)
  yield* press(area)
  if (slot.part('mc1')) inSlot(slot).stopAt('end')
  else slot.stopAt(3)
  hush('shakeSND')
}
/** It leaves her hand, and lies in its slot again. */
export function putBack(slot: Slot): void {
  removeDragObject()
  slot.stopAt(2)
  inSlot(slot).stopAt('end')
}

const designs = (['blue', 'green', 'pink', 'purple'] as const).flatMap(colour =>
  ([1, 2, 3] as const).map(pattern => `${colour}${pattern}` as const),
)
/** The player picks one of the band-aids that are left, and has it in her hand. */
export function* chooseBandaid(chooser: Known<'Mc_Objectverappearpopup'>): Story {
  // Charlie's scene has the same.
  const here = scene<'Level3Bruno'>()
  const { Dbandaid } = here
  chooser.playFrom(1)
  yield* ticks(10)
  const left = new Map<Clip, (typeof designs)[number]>(
    designs.filter(design => chooser.mc[design].visible).map(design => [here[`${design}Hit`], design]),
  )
  const design = left.get(yield* press(...left.keys()))!
  chooser.mc[design].visible = false
  Dbandaid.stopAt(design)
  take(Dbandaid)
  chooser.play()
  yield* report('popGone')
  chooser.stopAt(0)
}
