/** What happens when the app goes to the background and comes back. */
import { sounds } from '../display/sound'
import { game, rules } from '../game'
import { setVolume } from '../game-sounds'
import type { Device } from './device'

export function followDevice(device: Device): void {
  let resuming: ReturnType<typeof setTimeout> | undefined

  function onPause(): void {
    clearTimeout(resuming)
    if (!game.gameStarted) return
    game.active = false
    setVolume('devicePause')
    sounds.rest(true)
    if (!game.isAdPlaying && game.gameMode === 'landscape') rules.callPause()
  }

  /** A game that was paused stays so until the player taps the overlay. */
  function onResume(): void {
    if (!device.information) console.log('the device is not ready yet')
    clearTimeout(resuming)
    resuming = setTimeout(
      () => {
        if (!game.gameStarted) return
        game.active = true
        setVolume('deviceResume')
        sounds.rest(false)
      },
      device.information ? 0 : 500,
    )
  }

  device.hear('pause', onPause)
  device.hear('resume', onResume)
}
