/** The bar of link buttons that every screen carries. In the phone build only the family logo shows, and leads nowhere. */
import type { Clip } from '../display/clip'
import { game } from '../game'

/** The phone build, and which links a web build offers. */
export const links = { isAPK: true, fb_Link: true, youtube_Link: true, kwglogo_Link: true, circlelogo_Link: true }

/** Where the first three buttons stand; those that show stand without gaps. */
const PLACES = [38.8, 114.6, 190.3]

/** Sets up the bar of a new screen. */
export function allBtnName(): void {
  const screen = game.currentScreen
  if (!screen) return
  for (const name of ['BtnFacebook', 'BtnYouTube', 'BtnKWG', 'moreBtn', 'fullScreenBtn']) {
    const button = screen.part(name)
    if (button) button.name = name
  }
  if (links.isAPK || game.isInstantGames) {
    for (const name of ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'moreBtn', 'BtnYouTube_1'])
      offer(screen, name, false)
    open(screen, 'BtnKWG', false)
    return
  }
  offer(screen, 'BtnFacebook', links.fb_Link)
  offer(screen, 'BtnYouTube', links.youtube_Link)
  open(screen, 'BtnKWG', links.kwglogo_Link)
  open(screen, 'moreBtn', links.circlelogo_Link)
  open(screen, 'orvexURL', game.showLink)
  const row = ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn'].map(name => screen.part(name)!)
  for (const [place, button] of row.filter(({ visible }) => visible).entries()) button.x = PLACES[place]!
}

function offer(screen: Clip, name: string, shown: boolean): void {
  const button = screen.part(name)
  if (button) button.visible = shown
  open(screen, name, shown)
}

/** Lets a button take presses, as a whole, or not. */
function open(screen: Clip, name: string, pressable: boolean): void {
  const button = screen.part(name)
  if (!button) return
  button.pressable = pressable
  if (pressable) button.partsPressable = false
}

/** Brings the fullscreen button in step with the device and the window. */
export function toogleFullScreenBtn(): void {
  const button = game.currentScreen?.part('fullScreenBtn')
  if (!button || game.isInstantGames) return
  if (game.detectDevice !== 'windows') button.visible = false
  if (game.isMobile) return
  button.part('fullScreen1')!.visible = !game.fullScreenMode
  button.part('fullScreen2')!.visible = game.fullScreenMode
}

/** Answers a press on a button of the bar. */
export function allBtnLinks(name: string): void {
  if (name !== 'fullScreenBtn' || !document.fullscreenEnabled) return
  if (game.fullScreenMode && !game.isMobile) document.exitFullscreen()
  else document.documentElement.requestFullscreen()
}

export const followFullscreen = (): void =>
  document.addEventListener('fullscreenchange', () => {
    game.fullScreenMode = document.fullscreenElement !== null
    toogleFullScreenBtn()
  })
