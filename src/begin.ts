/** The game itself: on the page's canvas a stage, and on it the rules and the clips. */
import { Stage } from './display/stage'
import { make } from './library/registry'
import { begin as beginRules, vetora } from './rules'

export { prepareClips } from './page/prepare'

export function begin(canvas: HTMLCanvasElement): Stage {
  const stage = new Stage(make('vetora', vetora), canvas)
  beginRules(stage)
  if (import.meta.env.DEV) import('./door').then(({ openDoor }) => openDoor(stage))
  return stage
}
