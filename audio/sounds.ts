/** All sounds of the game, in the order in which they are loaded: what each is, and how long it lasts. The recipes hold how each is made. */

/**
 * What a sound is decides how loud it is: somebody speaks; a tune is listened to; something goes on for minutes,
 * whoever speaks; a short sound answers, or comes while Pimsy speaks or laughs, and stays beneath her; a noise lasts
 * for as long as somebody works.
 */
export type Kind = 'voice' | 'music' | 'background' | 'effect' | 'beneath' | 'noise'

interface Entry<Id> {
  id: Id
  kind: Kind
  /** The longest it may last in seconds, if it ends. */
  longest?: number
  /** The seconds that its recording lasts, if it is one: it stays as it is, so that mouths move with it. */
  recorded?: number
  /** The seconds after which it begins again, if it goes round and round. */
  loop?: number
}

const once = <const Id>(id: Id, kind: Kind, longest: number): Entry<Id> => ({ id, kind, longest })
const take = <const Id>(id: Id, kind: Kind, recorded: number): Entry<Id> => ({ id, kind, recorded })
const loop = <const Id>(id: Id, kind: Kind, loop: number): Entry<Id> => ({ id, kind, loop })

export const sounds = [
  loop('welcomeSound', 'music', 48),
  loop('winSound', 'music', 42),
  loop('ingameSound1', 'background', 92),
  loop('ingameSound2', 'background', 1),
  loop('ingameSound3', 'background', 134.4),
  loop('ingameSound4', 'background', 1),
  loop('ingameSound5', 'background', 1),
  once('clickSound', 'beneath', 0.2),
  once('dropSound', 'effect', 0.3),
  take('watchSound', 'voice', 0.5),
  take('tenseSound', 'effect', 3.1),
  take('sobbingSound', 'effect', 3.95),
  take('crySound', 'effect', 2.0),
  once('clapSound', 'effect', 1.5),
  loop('laughSound', 'voice', 10 / 3),
  once('levelupSound', 'effect', 3.0),
  take('talkSound', 'voice', 0.98),
  once('heartbeatSound', 'effect', 1.5),
  once('popAppearSound', 'effect', 0.5),
  loop('shakeSound', 'background', 1 / 3),
  take('voDressSound', 'voice', 2.07),
  once('iconsAppearSound', 'effect', 0.8),
  take('noSound', 'voice', 0.89),
  take('pimsyCunningSound', 'voice', 0.95),
  take('voCoatSound', 'voice', 0.97),
  take('surpriseSound', 'voice', 1.02),
  take('awesomeSound', 'voice', 0.87),
  take('voPickSound', 'voice', 3.27),
  once('swishSound', 'effect', 0.45),
  once('appearSparkleSound', 'effect', 0.8),
  take('voSelectToolSound', 'voice', 0.87),
  take('youCanDoItSound', 'voice', 1.08),
  take('comeonSound', 'voice', 0.72),
  take('wrongSound', 'voice', 0.92),
  take('focusSound', 'voice', 0.79),
  take('oopsSound', 'voice', 0.56),
  once('wrongSound1', 'effect', 0.4),
  take('superbSound', 'voice', 0.85),
  once('kissSound', 'effect', 0.6),
  take('youDidSound', 'voice', 1.53),
  take('TorchSound', 'voice', 0.98),
  take('ThermoSound', 'voice', 1.0),
  take('InjectSound', 'voice', 0.98),
  take('BandaidSound', 'voice', 1.04),
  take('StethoSound', 'voice', 1.3),
  take('SyrupSound', 'voice', 1.0),
  take('TweezerSound', 'voice', 1.07),
  once('rightSound', 'effect', 0.7),
  once('smokeSound', 'effect', 0.5),
  once('disappearSound', 'effect', 0.5),
  take('letsGiveSound', 'voice', 2.81),
  take('oneByOneSound', 'voice', 3.65),
  take('ashOKSound', 'voice', 0.6),
  take('choosePetSound', 'voice', 1.9),
  once('lickSound', 'effect', 1.1),
  loop('headphoneSound', 'noise', 7),
  loop('rainSound', 'noise', 4),
  once('catJumpSound', 'effect', 0.6),
  once('hifiSound', 'effect', 0.5),
  take('whatHappendSound', 'voice', 1.46),
  take('shockSound', 'voice', 1.76),
  take('infectionSound', 'voice', 2.04),
  loop('germsAttackSound', 'noise', 3.7),
  once('germsKillSound', 'effect', 0.45),
  loop('waterMachineSound', 'noise', 2),
  loop('scissorSound', 'noise', 2.32),
  once('wipeSound', 'effect', 0.2),
  take('musicDontSound', 'voice', 3.92),
  loop('tapSound', 'noise', 3),
  loop('eatSound', 'noise', 1.8),
  once('milkSound', 'effect', 4.5),
  take('brunoStuckSound', 'voice', 2.49),
  once('barkSound', 'beneath', 0.5),
  take('dontWorrySound', 'voice', 3.69),
  take('messyBrunoSound', 'voice', 3.54),
  loop('dryerSound', 'noise', 2),
  once('removeSound', 'effect', 0.25),
  once('dipSound', 'effect', 1.0),
  once('activityCompletedSound', 'effect', 1.2),
  loop('fireSound', 'noise', 4),
  once('cageSound', 'effect', 0.5),
  take('comeCharlieSound', 'voice', 1.03),
  take('charlieNoSound', 'voice', 1.12),
  once('chutkiSound', 'effect', 0.4),
  loop('flySound', 'noise', 1.48),
  take('wetSound', 'voice', 2.64),
  take('letMeCheckSound', 'voice', 2.83),
  once('tempSound', 'effect', 1.3),
  take('sufferSound', 'voice', 1.72),
  take('charlieSobbingSound', 'beneath', 1.5),
  take('dontWorryCharlieSound', 'voice', 3.48),
  take('charlieScreamSound', 'voice', 0.6),
  once('syrupDropSound', 'effect', 0.5),
  once('syrupDrinkSound', 'effect', 0.6),
  take('iLoveYouSound', 'voice', 0.89),
  take('toyLoveSound', 'voice', 1.7),
  loop('charlieSong', 'music', 3 * 2.375),
  once('charliePositiveSound', 'effect', 2.0),
  take('sweaterSound', 'voice', 2.66),
  take('cavitySound', 'voice', 1.7),
  once('dogJumpSound', 'effect', 0.8),
  take('hiKatySound', 'voice', 0.87),
  take('catMeowSound', 'effect', 1.08),
  take('catAngrySound', 'effect', 1.78),
  once('brushSound', 'effect', 0.2),
  once('sparkleSound', 'effect', 0.8),
  once('spraySound', 'effect', 0.4),
  once('gargleSound', 'effect', 2.2),
  once('splashSound', 'effect', 0.6),
  take('catLaughSound', 'beneath', 3.3),
  take('byeSound', 'voice', 0.98),
  once('fallSound', 'effect', 0.6),
  once('windowSound', 'effect', 0.5),
  once('curtainSound', 'effect', 0.5),
  once('trollySound', 'effect', 0.6),
  take('voGlovesSound', 'voice', 0.92),
  once('jumpSound', 'effect', 0.8),
]

export type SoundId = (typeof sounds)[number]['id']
export type SoundEntry = Entry<SoundId>

/** Three files have longer names than their sounds. */
const long: { readonly [id: string]: string } = {
  ThermoSound: 'ThermometerSound',
  InjectSound: 'InjectionSound',
  StethoSound: 'StethoscopeSound',
}
export const fileOf = (id: SoundId): string =>
  `sounds/${long[id] ?? id.replace(/^vo|^./, start => start.toUpperCase())}.mp3`
