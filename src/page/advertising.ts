/** Loads and shows advertisements. Its plugin's first answer lets the game load; failures are never shown. */
import { game, page, rules } from '../game'
import { setVolume } from '../game-sounds'
import { type AdvertisingPlugin, type Answer, type Device, UNUSABLE } from './device'

type AdType = 'interstitial' | 'reward'
const SDK = 'kidozSDK'
const RETRY = 15_000
/** A child doesn't wait longer for a plugin to say whether it can be used. A later answer still counts. */
const FIRST_ANSWER = 5000
/** An advertisement covers the app. When the app has been seen for so many seconds, none is coming, or it has gone without a word. */
const SEEN = 10

export function startAdvertising(plugin: AdvertisingPlugin, device: Device, loadAssets: () => void) {
  /** Whether the plugin can be used, and whether it has yet to say so or the opposite. */
  let isSDK = false
  let isFirstTime = true
  /** Whether none of the type is being loaded or waits to be shown. */
  const canLoad = { interstitial: false, reward: false }
  const retries: { [type in AdType]?: ReturnType<typeof setInterval> } = {}

  /** A plugin that throws has failed, too. */
  const ask = (what: keyof AdvertisingPlugin, message: string, onSuccess: Answer, onFailure: Answer): void => {
    try {
      plugin[what](message, onSuccess, onFailure)
    } catch (error) {
      console.log(`advertising cannot ${what}:`, error)
      onFailure(UNUSABLE)
    }
  }
  const initiatePlugin = (name: typeof SDK | AdType): void => ask('initiate', `init${name}`, onInitSDK, onInitSDKError)

  function start(): void {
    initiatePlugin(SDK)
    setTimeout(() => {
      if (isFirstTime) onInitSDKError(UNUSABLE)
    }, FIRST_ANSWER)
  }

  function onInitSDK(response: string): void {
    if (response === 'sdk initialized') {
      canLoad.interstitial = true
      canLoad.reward = true
      isSDK = true
      if (isFirstTime) loadAssets()
      else loadAd('reward')
      isFirstTime = false
    } else if (response === 'initInterstitial') allowAndLoad('interstitial')
    else if (response === 'initReward') allowAndLoad('reward')
  }

  function onInitSDKError(error: string): void {
    if (error !== UNUSABLE) {
      console.log('advertising cannot start:', error)
      return
    }
    isSDK = false
    if (isFirstTime) loadAssets()
    isFirstTime = false
  }

  function loadAd(type: AdType): void {
    if (!isSDK) initiatePlugin(SDK)
    else if (canLoad[type]) {
      canLoad[type] = false
      ask(
        'load',
        type,
        response => {
          if (response === 'ready') stopRetry(type)
        },
        error => onLoadFailed(type, error),
      )
    }
  }

  function allowAndLoad(type: AdType): void {
    canLoad[type] = true
    loadAd(type)
  }

  function onLoadFailed(type: AdType, error: string): void {
    canLoad[type] = true
    if (error === 'not initialised') initiatePlugin(type)
    else if (error === 'failed' || error === 'no offers') offerCheckTimer(type)
    else if (type === 'reward' && !['null adtype', 'invalid adtype', 'busy thread'].includes(error))
      console.log('a rewarded advertisement cannot be loaded:', error)
  }

  /** Asks again and again until one is ready. */
  function offerCheckTimer(type: AdType): void {
    stopRetry(type)
    if (type === 'reward' && !device.online) return
    retries[type] = setInterval(() => {
      if (game.Paused || game.isAdPlaying || (type === 'interstitial' && !device.online)) return
      loadAd(type)
    }, RETRY)
  }

  function stopRetry(type: AdType): void {
    clearInterval(retries[type])
  }

  /** Whoever asks for a rewarded one has the next level unlocked, be it shown or not. */
  function showAd(type: AdType): void {
    if (isSDK) game.isAdPlaying = true
    if (type === 'reward') rules.levelupLockUnlock()
    if (!isSDK) {
      initiatePlugin(SDK)
      return
    }
    let seen = 0
    const watch = setInterval(() => {
      seen = game.active ? seen + 1 : 0
      if (seen === SEEN) end(() => onShowFailed(type, 'no answer'))
    }, 1000)
    const end = (then: () => void): void => {
      clearInterval(watch)
      game.isAdPlaying = false
      setVolume('adEnd')
      then()
    }
    ask(
      'show',
      type,
      response => end(() => onClose(type, response)),
      error => end(() => onShowFailed(type, error)),
    )
  }

  function onClose(type: AdType, response: string): void {
    if (response !== 'closed') return
    canLoad[type] = true
    if (type === 'reward') {
      setTimeout(() => loadAd('reward'), 20_000)
      return
    }
    rules.callUnpause()
    page.showBlackPatch(1)
  }

  function onShowFailed(type: AdType, error: string): void {
    if (type === 'interstitial') canLoad.interstitial = true
    if (error === 'not initialised') initiatePlugin(type)
    else if (error === 'not loaded') allowAndLoad(type)
  }

  /** The network has come back. */
  function onOnline(): void {
    if (!isSDK) initiatePlugin(SDK)
    else if (canLoad.reward) setTimeout(() => loadAd('reward'), 5000)
  }

  return { start, loadAd, showAd, onOnline }
}
