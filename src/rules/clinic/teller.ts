/** Tells the story of a visit: lets it go on whenever the player or a clip has done what it waits for. */
import type { Clip, Touch } from '../../display/clip'
import { game, handles, type Report, reports } from '../../game'
import { hush } from '../../game-sounds'
import { removeDragObject } from '../carry'
import { onwards } from '../levelup'
import { play, type Rules } from '../play'
import { perScene } from '../resets'
import { pointAt, resetHint, showHint, type Wish } from './hints'
import { calmDown } from './waiting'

export interface Happening {
  readonly what: 'press' | 'move' | 'release' | 'tick' | Report
  readonly touch?: Touch
}
interface Wait {
  /** Whether this is what the story waits for. */
  readonly until: (event: Happening) => boolean
  /** Where on the scene the player is expected to do something. */
  readonly at?: readonly Clip[]
  /** The choice is hers: no hand points at any of them. */
  readonly free?: true
  /** What the doctor begins to wish for. */
  readonly wish?: readonly [picture: Wish, atOnce?: boolean]
}
export type Story<T = void> = Generator<Wait, T, Happening>

const now = perScene(() => ({
  story: null as Story | null,
  wait: null as Wait | null,
  /** What clips have reported since the player's last deed, and the story hasn't waited for yet. */
  early: new Set<Report>(),
  /** The last touch that was waited for. */
  touch: null as Touch | null,
}))
/** Where something can be done now: there and nowhere else. */
export const awaited = (): readonly Clip[] => now.wait?.at ?? []
export const lastTouch = (): Touch => now.touch!

/** Lets the story go on to what it waits for next. */
function goOn(event: Happening): void {
  const { story } = now
  now.wait = null
  const { value, done } = story!.next(event)
  // The story may have led to another scene.
  if (done || now.story !== story) return
  now.wait = value
  // The player has done something, and nothing is left in her hand: then what was wished for is there.
  if (event.touch && !play.dragObject) {
    resetHint()
    calmDown()
  }
  if (value.wish) showHint(...value.wish)
  // While the story waits for the player, the things in the room answer her, too.
  if (value.at) play.canPick = true
  pointAt(value.free ? [] : awaited())
  const early = [...now.early].find(what => value.until({ what }))
  if (early) {
    now.early.delete(early)
    goOn({ what: early })
  }
}

/** Whether the story has waited for this. */
function hear(event: Happening): boolean {
  if (!now.wait?.until(event)) return false
  if (event.touch) {
    now.touch = event.touch
    now.early.clear()
  }
  goOn(event)
  return true
}

/** A story that fails must not strand the child: she goes on to the clinic. Those who test it hear of the fault at once. */
function safely(tell: () => void): void {
  try {
    tell()
  } catch (fault) {
    if (import.meta.env.MODE === 'test') throw fault
    console.error(fault)
    now.story = now.wait = null
    hush(...handles.filter(name => name.endsWith('SND')))
    removeDragObject()
    onwards()
  }
}
function hears(event: Happening): boolean {
  let heard = true
  safely(() => {
    heard = hear(event)
  })
  return heard
}

/** The rules of a scene whose visit is told. */
export const told = <Scene>(visit: (scene: Scene) => Story): Rules => ({
  firstAction() {
    now.story = visit(game.currentStep as Scene)
    safely(() => goOn({ what: 'tick' }))
  },
  takes: touch => hears({ what: 'press', touch }),
  move: touch => void hears({ what: 'move', touch }),
  release: touch => void hears({ what: 'release', touch }),
  // Clips play on while the game is paused, so that they may report before the story gets there.
  on: Object.fromEntries(reports.map(what => [what, () => void (hears({ what }) || now.early.add(what))])),
  timed: [() => void hears({ what: 'tick' })],
})
