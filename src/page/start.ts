/** From the loaded page to a ticking, sounding stage: the device is ready, advertising has answered, everything is in. */
import { loadAll } from '../display/loading'
import { listen } from '../display/pointer'
import { startTicker } from '../display/ticker'
import { game, page } from '../game'
import { playSound, setVolume } from '../game-sounds'
import { properties } from '../library/properties'
import { startAdvertising } from './advertising'
import { detect, theDevice, thePlugin } from './device'
import { makeResponsive } from './fitting'
import { followDevice } from './lifecycle'
import { allBtnLinks, allBtnName, followFullscreen, toogleFullScreenBtn } from './link-bar'
import { hideMouse, listenForTap, showBlackPatch, showMouse } from './overlay'

type Game = typeof import('../begin')

/** The milliseconds for which everything waits for the game itself. */
const PATIENCE = 5000

/** When everything has been loaded, the game makes its stage; with the first tick it starts. */
export function init(loadGame: () => Promise<Game>): void {
  Object.assign(game, detect(navigator, matchMedia('(pointer: coarse)').matches))
  document.addEventListener('contextmenu', event => event.preventDefault())
  setVolume('start')
  const device = theDevice()
  const loadAssets = async (): Promise<void> => {
    const coming = loadGame().catch(error => console.log('the game is missing:', error))
    coming.then(there => there?.prepareClips())
    await loadAll('manifest.json', handleProgress)
    // A script that has failed can't be asked for again, but the page can.
    const late = setTimeout(() => location.reload(), PATIENCE)
    const there = await coming
    if (!there) return
    clearTimeout(late)
    // In the background there are no frames: there neither the game starts nor its music.
    requestAnimationFrame(() => handleComplete(there.begin))
  }
  const { start: startAds, onOnline, ...ads } = startAdvertising(thePlugin(), device, loadAssets)
  const answers: typeof page = {
    ...ads,
    showBlackPatch,
    showMouse,
    hideMouse,
    allBtnName,
    toogleFullScreenBtn,
    allBtnLinks,
  }
  Object.assign(page, answers)
  const onReady = (): void => {
    startAds()
    followDevice(device)
    device.hear('online', onOnline)
  }
  device.hear('ready', () => setTimeout(onReady, device.information ? 0 : 1000))
}

function handleProgress(part: number): void {
  const count = document.getElementById('progress_count')!
  const text = `${Math.floor(part * 100)}%`
  if (count.textContent !== text) count.textContent = text
}

function handleComplete(begin: Game['begin']): void {
  const canvas = document.getElementById('canvas') as HTMLCanvasElement
  document.getElementById('preloader_pimsy')!.hidden = true
  canvas.hidden = false
  const stage = begin(canvas)
  listen(stage, canvas)
  listenForTap()
  followFullscreen()
  game.gameStarted = true
  game.welcomeMSC = playSound('welcomeSound', true)
  game.welcomeMSC.volume = 0.2
  // The first tick brings the welcome screen and its sound, which a window that is taller than wide must mute again.
  stage.tick()
  makeResponsive(stage, canvas)
  startTicker(properties.fps, () => stage.tick())
}
