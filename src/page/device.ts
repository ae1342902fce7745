/**
 * The device around the page and its advertising. In the phone app a bridge puts both on `window` before the page
 * starts, as `pimsyDevice` and `pimsyAdvertising`; in a plain browser stand-ins take their places.
 */

export interface Device {
  /** What the device tells about itself. One that tells nothing is given time to wake up. */
  readonly information?: object
  readonly online: boolean
  /** "ready" comes once, also to those who ask late. */
  hear(event: 'ready' | 'pause' | 'resume' | 'online', hear: () => void): void
}

export type Answer = (text: string) => void
/** Each request is answered once, with a text, through one of the two. */
type Request = (message: string, onSuccess: Answer, onFailure: Answer) => void
export interface AdvertisingPlugin {
  /**
   * "initkidozSDK" comes first, and the game loads after "sdk initialized" or the failure "Init SDK Errror". Later
   * "initinterstitial" and "initreward" may begin one kind anew: "initInterstitial", "initReward".
   */
  readonly initiate: Request
  /** "interstitial" or "reward": "ready", or why not: "no offers", "failed", "not initialised" … */
  readonly load: Request
  /**
   * The same two: "closed" when the player is back, or why not: "not loaded", "not initialised" … Around it the device
   * says "pause" and "resume", which silences the game meanwhile.
   */
  readonly show: Request
}

declare global {
  interface Window {
    readonly pimsyDevice?: Device
    readonly pimsyAdvertising?: AdvertisingPlugin
  }
}

const browser: Device = {
  get information() {
    return navigator
  },
  get online() {
    return navigator.onLine
  },
  hear(event, hear) {
    if (event === 'ready') hear()
    else if (event === 'online') window.addEventListener(event, hear)
    else
      document.addEventListener('visibilitychange', () => {
        if (document.hidden === (event === 'pause')) hear()
      })
  },
}
/** The answer of a plugin that can't be used. */
export const UNUSABLE = 'Init SDK Errror'
const cannot: Request = (_message, _onSuccess, onFailure) => onFailure(UNUSABLE)

export const theDevice = (): Device => window.pimsyDevice ?? browser
export const thePlugin = (): AdvertisingPlugin =>
  window.pimsyAdvertising ?? { initiate: cannot, load: cannot, show: cannot }

/** What kind of device it is, as far as the browser says; `coarse` tells that fingers are its main pointer. */
export function detect(
  { userAgent, maxTouchPoints }: Pick<Navigator, 'userAgent' | 'maxTouchPoints'>,
  coarse: boolean,
): {
  isMobile: boolean
  detectDevice: 'windows' | 'Android' | 'IOS'
} {
  // Tablets that ask for desktop pages call themselves a Macintosh, which can't be touched, or a Linux machine.
  const isPad = /Macintosh/.test(userAgent) && maxTouchPoints > 1
  const name = isPad ? 'iPad' : /Linux/.test(userAgent) && coarse ? 'Android' : userAgent
  return {
    isMobile: coarse || /iphone|ipad|ipod|android/i.test(name),
    detectDevice: /iPad|iPhone|iPod/.test(name) ? 'IOS' : /android/i.test(name) ? 'Android' : 'windows',
  }
}
