/*
 * Plays the advertising plugin by hand: requests are noted in a list, and their callbacks are kept
 * so that a test decides when and how the plugin answers. Before each test startAdvertising runs
 * anew and is started, so its first request is out when the test begins. A new request replaces
 * the kept callbacks, so an answer goes to the latest one and the order of calls matters. The game
 * object and the loadAssets mock outlive a test, which is why both are reset.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { sounds } from '../display/sound'
import { game, page, rules } from '../game'
import { startAdvertising } from './advertising'
import type { AdvertisingPlugin, Device } from './device'

type Ads = ReturnType<typeof startAdvertising>
let ads: Ads
/** What the plugin has been asked, and how it answers the last of it. */
let asked: string[]
let succeed: (text: string) => void
let fail: (text: string) => void
/**
 * Without readonly, a test can cut the network by setting device.online, which the retry code
 * reads anew at each check.
 */
let device: { -readonly [name in keyof Device]: Device[name] }
const loadAssets = vi.fn()

beforeEach(() => {
  vi.useFakeTimers()
  vi.clearAllMocks()
  Object.assign(game, { Paused: false, isAdPlaying: false, active: true })
  asked = []
  const ask =
    (what: string) =>
    (message: string, onSuccess: (text: string) => void, onFailure: (text: string) => void): void => {
      asked.push(`${what} ${message}`)
      succeed = onSuccess
      fail = onFailure
    }
  device = { online: true, hear() {} }
  ads = startAdvertising({ initiate: ask('initiate'), load: ask('load'), show: ask('show') }, device, loadAssets)
  ads.start()
})
afterEach(() => vi.useRealTimers())

/** What has been asked since the last look. */
const news = (): string[] => asked.splice(0)
/**
 * The first success only loads the game and asks for no advertisement, but from here on both types
 * may be loaded. Emptying the list leaves only the test's own requests for later expectations.
 */
function ready(): void {
  succeed('sdk initialized')
  news()
}

test('the first decisive answer loads the game, and no other does', () => {
  expect(news()).toEqual(['initiate initkidozSDK'])
  // Any error but the decisive one is just logged, so the question stays open.
  fail('busy thread')
  expect(loadAssets).not.toBeCalled()
  fail('Init SDK Errror')
  expect(loadAssets).toBeCalledTimes(1)
  // The plugin is asked once more. Its success now finds the first answer already given, so it
  // loads a rewarded advertisement instead of the game.
  ads.onOnline()
  succeed('sdk initialized')
  expect(loadAssets).toBeCalledTimes(1)
  expect(news()).toEqual(['initiate initkidozSDK', 'load reward'])
})

test('a plugin that says nothing holds nothing up, and may still answer late', () => {
  vi.advanceTimersByTime(4900)
  expect(loadAssets).not.toBeCalled()
  vi.advanceTimersByTime(100)
  expect(loadAssets).toBeCalledTimes(1)
  news()
  succeed('sdk initialized')
  expect(loadAssets).toBeCalledTimes(1)
  expect(news()).toEqual(['load reward'])
})

test('a plugin that throws has failed, and holds nothing up', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  const broken = (): void => {
    throw new Error('broken')
  }
  // Looked up at each call, so the plugin can recover after its first failure.
  let initiate: AdvertisingPlugin['initiate'] = broken
  ads = startAdvertising({ initiate: (...all) => initiate(...all), load: broken, show: broken }, device, loadAssets)
  ads.start()
  expect(loadAssets).toBeCalledTimes(1)
  initiate = (_, onSuccess) => onSuccess('sdk initialized')
  ads.onOnline()
  // The flag is set before the plugin is asked; the throw then runs the failure callback, which
  // clears it again within the same call.
  ads.showAd('interstitial')
  expect(game.isAdPlaying).toBe(false)
})

test('without advertising every request only tries to start it, and the next level is unlocked all the same', () => {
  const unlock = vi.spyOn(rules, 'levelupLockUnlock')
  fail('Init SDK Errror')
  news()
  ads.loadAd('interstitial')
  ads.showAd('reward')
  expect(unlock).toBeCalledTimes(1)
  expect(game.isAdPlaying).toBe(false)
  expect(news()).toEqual(['initiate initkidozSDK', 'initiate initkidozSDK'])
})

test('none is loaded while one is under way or waits to be shown', () => {
  ready()
  ads.loadAd('reward')
  ads.loadAd('reward')
  // Being ready doesn't permit another load: the one in stock must first be shown and closed.
  succeed('ready')
  ads.loadAd('reward')
  expect(news()).toEqual(['load reward'])
  ads.showAd('reward')
  succeed('closed')
  ads.loadAd('reward')
  expect(news()).toEqual(['show reward', 'load reward'])
})

test.each([
  ['interstitial', 'no offers', ['load interstitial']],
  ['interstitial', 'not initialised', ['initiate initinterstitial']],
  ['interstitial', 'busy thread', []],
  ['reward', 'failed', ['load reward']],
  ['reward', 'not initialised', ['initiate initreward']],
  ['reward', 'invalid adtype', []],
] as const)('after loading of type %s has failed with "%s" comes %j', (type, error, next) => {
  ready()
  ads.loadAd(type)
  news()
  fail(error)
  // Exactly one retry interval, so a type that is tried again sends one request, not two.
  vi.advanceTimersByTime(15_000)
  expect(news()).toEqual(next)
})

test('the retry waits while the game is paused, an advertisement shows or the network is gone, and ends with success', () => {
  ready()
  ads.loadAd('interstitial')
  device.online = false
  fail('failed')
  news()
  // Each change is followed by one retry interval, in which a single check either asks or skips. A
  // skipped check leaves the interval running.
  const tries = (change: () => void): string[] => {
    change()
    vi.advanceTimersByTime(15_000)
    return news()
  }
  expect(tries(() => {})).toEqual([])
  // One assignment serves twice: the network is back, but now the pause holds the retry up.
  expect(tries(() => Object.assign(game, { Paused: (device.online = true) }))).toEqual([])
  expect(tries(() => Object.assign(game, { Paused: false, isAdPlaying: true }))).toEqual([])
  expect(tries(() => Object.assign(game, { isAdPlaying: false }))).toEqual(['load interstitial'])
  succeed('ready')
  ads.showAd('interstitial')
  // The failed show permits loading again, so a retry that was still running would now send a
  // request. None comes, because "ready" has stopped it.
  fail('any other')
  expect(tries(() => {})).toEqual(['show interstitial'])
})

test('a rewarded one is not tried again without a network, but when it has come back', () => {
  ready()
  ads.loadAd('reward')
  device.online = false
  fail('no offers')
  device.online = true
  // No interval was set up while the network was gone, so four retry periods pass without a
  // request, although the network has long been back.
  vi.advanceTimersByTime(60_000)
  expect(news()).toEqual(['load reward'])
  ads.onOnline()
  vi.advanceTimersByTime(5000)
  expect(news()).toEqual(['load reward'])
})

test('a closed interstitial lets the game go on, a closed rewarded one is followed by the next', () => {
  const goOn = vi.spyOn(rules, 'callUnpause')
  const cover = vi.spyOn(page, 'showBlackPatch')
  ready()
  ads.showAd('reward')
  expect(game.isAdPlaying).toBe(true)
  succeed('closed')
  expect(game.isAdPlaying).toBe(false)
  expect(goOn).not.toBeCalled()
  // The next rewarded one is requested 20 seconds after the closing, not at once.
  vi.advanceTimersByTime(20_000)
  expect(news()).toEqual(['show reward', 'load reward'])
  ads.showAd('interstitial')
  succeed('closed')
  expect(goOn).toBeCalledTimes(1)
  expect(cover).toBeCalledWith(1)
})

test.each(['interstitial', 'reward'] as const)('the sound comes back after a %s, however late it ends', type => {
  ready()
  const muted = (change = {}) => {
    Object.assign(game, change)
    sounds.volume = 0.0001
  }
  ads.showAd(type)
  muted({ active: false })
  // Seconds in the background don't count: the watch returns to 0 while the game is inactive, so
  // even a minute doesn't end the advertisement.
  vi.advanceTimersByTime(60_000)
  expect(game.isAdPlaying).toBe(true)
  Object.assign(game, { active: true })
  succeed('closed')
  expect([game.isAdPlaying, sounds.volume]).toEqual([false, 1])

  ads.showAd(type)
  muted()
  // The watch ticks once a second and gives up at the tenth: after 9900 ms it has counted 9, and
  // 100 ms later 10.
  vi.advanceTimersByTime(9900)
  expect(game.isAdPlaying).toBe(true)
  vi.advanceTimersByTime(100)
  expect([game.isAdPlaying, sounds.volume]).toEqual([false, 1])
  // The answer comes after the watch has given up and the app has gone to the background; it must
  // not bring the sound back there.
  muted({ active: false })
  succeed('closed')
  expect(sounds.volume).toBe(0.0001)
})

test.each([
  ['interstitial', 'not loaded', ['load interstitial']],
  ['interstitial', 'null adtype', ['load interstitial']],
  ['reward', 'not loaded', ['load reward']],
  ['reward', 'busy thread', []],
] as const)('after a %s could not be shown for "%s", a load request sends %j', (type, error, next) => {
  ready()
  ads.loadAd(type)
  succeed('ready')
  ads.showAd(type)
  news()
  // "not loaded" loads anew by itself, so the request below adds nothing. After "null adtype" the
  // interstitial is merely permitted, and the request below sends it. After "busy thread" the
  // rewarded type stays barred.
  fail(error)
  expect(game.isAdPlaying).toBe(false)
  ads.loadAd(type)
  expect(news()).toEqual(next)
})
