/** The page starts with little; the game itself comes together with its pictures and sounds. */
import { init } from './page/start'

/** The milliseconds for which the game waits for what only decorates its page. */
const PATIENCE = 3000

// The loading screen is to be seen before everything else comes.
const decorated = new Promise(resolve => window.addEventListener('load', resolve))
const late = new Promise(resolve => setTimeout(resolve, PATIENCE))
Promise.race([decorated, late]).then(() => init(() => import('./begin')))
