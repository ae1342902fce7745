/** The doctor asks for the next thing in a thought bubble, and a pointing hand shows where to tap. */
import { doctor, game, scene } from '../../game'
import { enable } from '../parts'
import { play } from '../play'
import { perScene } from '../resets'
import { shakeMc } from '../shake'

export const hint = perScene(() => ({
  /** The doctor waits, and grows impatient. */
  isWaitingH: false,
  waitingTimeH: 0,
  /** The bubble shall open, and for how many ticks it has been about to. */
  showBubbleH: false,
  bubbleCntH: 0,
}))

/** Asks for a step. The bubble opens a little later. */
export function showHint(step: string): void {
  play.nextActionH = step
  hint.isWaitingH = true
  hint.waitingTimeH = 0
  hint.showBubbleH = true
}

/** The step is done: bubble and hand go. What comes next, whoever ends the step will say. */
export function resetHint(): void {
  hint.isWaitingH = false
  hint.waitingTimeH = 0
  hint.showBubbleH = false
  game.loopCntH = 0
  scene().hand.stopAt(0)
  scene().bubbleH.stopAt(0)
}

export function openBubble(picture: string): void {
  const { bubbleH } = scene()
  bubbleH.hint.stopAt(picture)
  bubbleH.playFrom(1)
}

export function countBubble(): void {
  if (!hint.showBubbleH || scene().bubbleH.frame !== 0) return
  if (hint.bubbleCntH === 10) {
    openBubble(play.nextActionH)
    hint.showBubbleH = false
    hint.bubbleCntH = 0
  }
  hint.bubbleCntH++
}

/** What can be pressed once the bubble shows the step. */
const wanted: { readonly [step: string]: string } = {
  wantPhone: 'phone',
  clickBunny: 'hitTable',
  wantTorch: 'torch',
  zoomBunny: 'bunny',
  wantCat: 'hitCat',
  wantMilk: 'hitMilk',
  zoomCaty: 'caty',
  clickToStart: 'pimsy',
  wantChillies: 'chilliTray',
  wantCharlie: 'charlie',
  zoomCharlie: 'charlie',
  wantStetho: 'stetho',
  wantThermo: 'thermo',
  clickMe: 'pimsy',
  openLid: 'syrup',
  wantSyrup: 'syrup',
  giveFood: 'optMc1',
  giveToy: 'optMc2',
  dropSweater: 'optMc1',
}
/** These have to be washed, cooked or painted first, so they don't offer themselves. */
const raw = ['bunnyF', 'brunoF', 'catyT']

/** The bubble has opened. */
export function actHintH(): void {
  const step = play.nextActionH
  const name = wanted[step]
  if (name) enable(name)
  if (step === 'wantPhone') scene().hand.stopAt(2)
  if (step === 'wantBruno') doctor().stopAt('normal')
  if (step === 'giveFood') enable('hitChair')
  if (step === 'giveFood' || step === 'giveToy') play.canPick = true
  if (name?.startsWith('optMc')) {
    const icon = scene()[name]
    if (!raw.includes(icon.mc.label)) shakeMc(icon)
  }
}
