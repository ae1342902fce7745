/** The page starts with little; the game itself comes together with its pictures and sounds. */
import { init } from './page/start'

window.addEventListener('load', () => init(() => import('./begin')))
