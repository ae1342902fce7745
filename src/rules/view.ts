/** What is on stage: one screen or scene at a time, and at the end of a level the card over it. */
import { Clip, type Heard, type Touch } from '../display/clip'
import type { Moved, Stage } from '../display/stage'
import { stopTweens } from '../display/tween'
import { game, type Known, page } from '../game'
import { setVolume } from '../game-sounds'
import { kindOf } from '../library/registry'
import { stopLoopSFX } from './music'

let stage: Stage
export const setStage = (theStage: Stage): void => {
  stage = theStage
}

/** What ends with the screen or scene that is shown, or when a press leaves it. */
const ends: (() => void)[] = []
export const atEnd = (end: () => void): void => {
  ends.push(end)
}
export function endScreen(): void {
  for (const end of ends.splice(0)) end()
}
export const hear = (clip: Clip, event: Heard, act: (touch: Touch) => void): void => atEnd(clip.hear(event, act))
export const hearStage = (event: Moved, act: (touch: Touch) => void): void => atEnd(stage.hear(event, act))

/** Lays a clip over what is there. */
export function lay<Name extends string>(name: Name): Known<Name> {
  const clip = new Clip(kindOf(name))
  stage.root.add(clip)
  return clip as Known<Name>
}

/** Shows a screen or scene in place of the one before. */
export function show<Name extends string>(name: Name): Known<Name> {
  endScreen()
  stopTweens()
  stopLoopSFX()
  for (const clip of stage.root.over ?? []) stage.root.remove(clip)
  const screen: Clip = lay(name)
  game.currentScreen = screen
  game.currentStep = null
  page.allBtnName()
  page.toogleFullScreenBtn()
  hear(screen, 'click', touch => {
    if (touch.name) page.allBtnLinks(touch.name)
  })
  setVolume('setSound')
  return screen as Known<Name>
}
