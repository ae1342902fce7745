/** The start of the game: the page, and on its stage the rules. */
import { begin, vetora } from './controller'
import { Stage } from './display/stage'
import { make } from './library/registry'
import { init } from './shell/start'

window.addEventListener('load', () =>
  init(canvas => {
    const stage = new Stage(make('vetora', vetora), canvas)
    begin(stage)
    if (import.meta.env.DEV) import('./door').then(({ openDoor }) => openDoor(stage))
    return stage
  }),
)
