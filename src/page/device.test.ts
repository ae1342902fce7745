/*
 * Checks how a browser's description becomes a kind of device, and how sound and pause follow the
 * app to the background and back. The fake device keeps the handlers that followDevice registers,
 * so a test calls them as the device would. It gives no information, so each return takes 500 ms
 * of faked time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { sounds } from '../display/sound'
import { game, rules } from '../game'
import { setVolume } from '../game-sounds'
import { type Device, detect } from './device'
import { followDevice } from './lifecycle'

const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 Version/15.0 Safari/605.1.15'
const LINUX = 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/90.0 Safari/537.36'
const WINDOWS = 'Mozilla/5.0 (Windows NT 10.0; Win64; x64) Chrome/90.0'
// The order of checks decides the mixed cases: iPhone wins over Android, and a Macintosh with 5
// touch points counts as an iPad. Linux becomes Android only with a coarse pointer, whatever its
// touch points.
test.each([
  [WINDOWS, 10, 'fine', false, 'windows'],
  [WINDOWS, 10, 'coarse', true, 'windows'],
  ['Mozilla/5.0 (Linux; Android 12) Chrome/90.0', 5, 'coarse', true, 'Android'],
  ['Mozilla/5.0 (Linux; Android 12) with a mouse', 5, 'fine', true, 'Android'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 15_0 like Mac OS X)', 5, 'coarse', true, 'IOS'],
  ['a browser for iPhone and Android', 5, 'coarse', true, 'IOS'],
  ['an ipad in small letters', 5, 'fine', true, 'windows'],
  [MAC, 0, 'fine', false, 'windows'],
  [MAC, 5, 'coarse', true, 'IOS'],
  [LINUX, 10, 'fine', false, 'windows'],
  [LINUX, 5, 'coarse', true, 'Android'],
] as const)(
  '%s with %i touch points and a %s pointer',
  (userAgent, maxTouchPoints, pointer, isMobile, detectDevice) => {
    expect(detect({ userAgent, maxTouchPoints }, pointer === 'coarse')).toEqual({ isMobile, detectDevice })
  },
)

const heard: { [event: string]: () => void } = {}
const device: Device = {
  online: true,
  hear(event, hear) {
    // One handler per event: following the device anew replaces those of the test before.
    heard[event] = hear
  },
}
beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'log').mockImplementation(() => {})
  Object.assign(game, { gameStarted: true, gameMode: 'landscape', active: true, Paused: false })
  sounds.volume = 1
  followDevice(device)
})
afterEach(() => vi.useRealTimers())

test('a pause mutes, and 500 ms after the return the sound is back', () => {
  heard.pause!()
  // A screen that comes up all the same.
  setVolume('setSound')
  setVolume('callUnpause')
  expect([game.active, sounds.volume]).toEqual([false, 0.0001])
  heard.resume!()
  vi.advanceTimersByTime(499)
  expect(sounds.volume).toBe(0.0001)
  vi.advanceTimersByTime(1)
  expect([game.active, sounds.volume]).toEqual([true, 1])
})

test('a pause that comes while the device is still returning wins', () => {
  heard.pause!()
  heard.resume!()
  vi.advanceTimersByTime(300)
  // At 300 ms the return has 200 ms to go; this pause cancels it, so the 1000 ms that follow bring
  // nothing back.
  heard.pause!()
  vi.advanceTimersByTime(1000)
  expect([game.active, sounds.volume]).toEqual([false, 0.0001])
})

test('an advertisement that takes the screen mutes the game, but does not pause it', () => {
  const pause = vi.spyOn(rules, 'callPause')
  game.isAdPlaying = true
  heard.pause!()
  heard.resume!()
  vi.runAllTimers()
  expect(pause).not.toBeCalled()
  expect(sounds.volume).toBe(0.0001)
  // The game object is shared and beforeEach leaves this flag alone, so it's cleared here.
  game.isAdPlaying = false
})
