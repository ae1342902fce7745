/** The names of the tools: in Pimsy's speech bubble, and flying out of the tools on the table. */
import { clip, still, type Kind } from '../../library/form'
import { widthOf, words } from '../../library/lettering'
import { doctorsBubble, spoken } from '../blocks/speech'
import { stop } from '../actions'

const name = (words: string) => [{ x: 174.5, y: -174.5, scale: 1.2 }, [words]] as const
export const texbpimsycopy3 = clip(9, spoken(doctorsBubble, {
  0: name('Torch'),
  1: name('Torch'),
  2: name('Thermometer'),
  3: name('Injection'),
  4: name('Band-aid'),
  5: name('Stethoscope'),
  6: name('Syrup'),
  7: name('Dryer'),
  8: name('Tweezers'),
}), { 0: stop, 1: stop }, { Torch: 1, Thermo: 2, Inject: 3, Bandaid: 4, Stetho: 5, Syrup: 6, Dryer: 7, Tweezer: 8 })

const SIZE = 46
const SLANT = 17
/** The word ends at the tool, and has a white rim, since it begins on it. A mirrored one begins there, for tools that show it mirrored once more. */
const lettering = (word: string, mirrored = false) => {
  const end = widthOf(word) * SIZE / 2, foot = SIZE / 3
  const there = mirrored ? { reg: [-end, foot], skew: [SLANT, SLANT + 180] } as const : { reg: [end, foot], rotation: SLANT } as const
  return still({
    word: [words(word, SIZE, '#2F6FE0'), 0, 0, there],
    rim: [{ ...words(word, SIZE), fill: undefined, stroke: '#FFFFFF', width: 12 }, 0, 0, there],
  })
}
export const torch_text = lettering('Torch', true)
export const thermometer_text = lettering('Thermometer', true)
export const injection_text = lettering('Injection', true)
export const bandaid_text = lettering('Band-aid', true)
export const stethoscope_text = lettering('Stethoscope')
export const syrup_text = lettering('Syrup')
export const tweezer_textcopy2 = lettering('Tweezers')
export const notepad_text = lettering('Notepad')

/** It grows out of the tool and darts away. */
const flying = <const K extends Kind>(lettering: K) => clip(25, {
  word: [lettering, -21.1, -26.4, { scale: 0.282, alpha: 0, on: '0-23' }, {
    6: { x: -25.1, y: -28.2, scale: 0.39, alpha: 1 },
    20: { x: -45.1, y: -33.9, scale: 0.67, ease: 1 },
    23: { x: -90.2, y: -50.9, scale: 0.33, alpha: 0.359 },
  }],
})
export const torch_text_ANI = flying('torch_text')
export const thermometer_text_ANI = flying('thermometer_text')
export const injectionr_text_ANI = flying('injection_text')
export const bandaidr_text_ANI = flying('bandaid_text')
export const stethoscope_text_ANI = flying('stethoscope_text')
export const syrup_text_ANI = flying('syrup_text')
export const tweezer_text_ANI = flying('tweezer_textcopy2')
export const notepad_text_ANI = flying('notepad_text')
