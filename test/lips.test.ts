import { readFileSync } from 'node:fs'
import { MPEGDecoder } from 'mpg123-decoder'
import { expect, test } from 'vitest'
import { fileOf, type SoundId, sounds } from '../audio/sounds'
import { Clip } from '../src/display/clip'
import { place } from '../src/display/frames'
import { sounds as player } from '../src/display/sound'
import { game } from '../src/game'
import { properties } from '../src/library/properties'
import { definitions, kindOf } from '../src/library/registry'

/** The shapes of a mouth that speaks. */
const PIMSY = ['_16', '_18', '_19']
const DOZEZI = ['_204', '_205']
const dozezis: readonly SoundId[] = ['ashOKSound', 'brunoStuckSound', 'cavitySound']

/** Half a second, with a picture's length of grace. */
const FLAPPING = 0.5 + 1 / properties.fps

/** Whatever an action asks of the game, it gets. */
const anything: any = new Proxy(() => anything, { get: () => anything, set: () => true })

/** What the poses say, each line with the frame on which it starts. */
function lines(): [pose: string, frame: number, id: SoundId][] {
  const voices = new Set<string>(sounds.filter(({ kind }) => kind === 'voice').map(({ id }) => id))
  const found: [string, number, SoundId][] = []
  let say = (_: string): void => {}
  player.play = id => {
    say(id)
    return { volume: 1, over: true, stop() {} }
  }
  for (const tool of ['Torch', 'Thermo', 'Inject', 'Bandaid', 'Stetho', 'Syrup', 'Tweezer'])
    for (const [pose, { actions }] of Object.entries(definitions))
      for (const [frame, action] of Object.entries(actions)) {
        Object.assign(game, { currentLevel: 1, helpStr: tool, currentStep: anything, currentBaby: anything, cnt1: 0 })
        say = id => {
          const known = found.some(([other, , sound]) => other === pose && sound === id)
          if (voices.has(id) && !known) found.push([pose, Number(frame), id as SoundId])
        }
        for (const act of [action].flat()) act(anything)
      }
  return found
}

const shows = ({ kind, list, members, frame }: Clip, shapes: readonly string[]): boolean =>
  (list ?? []).some(slot => {
    const { picture, alpha, alphas } = kind.parts[slot]!
    const part = members[slot]
    if ((alphas?.[frame] ?? alpha) === 0) return false
    // Dozezi has a second mouth, which stays open behind her face.
    return part ? part.kind.name !== 'Marlolips1' && shows(part, shapes) : shapes.includes(picture!)
  })

/** The frame after the last on which the speaker's mouth speaks; 0 if it never does. */
function mouthRests(pose: string, from: number, shapes: readonly string[]): number {
  const clip = new Clip(kindOf(pose))
  let rests = 0
  for (let frame = from; frame < clip.kind.length; frame++) {
    place(clip, frame)
    if (shows(clip, shapes)) rests = frame + 1
  }
  return rests
}

/** The second after which a voice is silent. */
function lastWord(sound: Float32Array, rate: number): number {
  const size = Math.round(rate / 50)
  const loud = Array.from({ length: Math.floor(sound.length / size) }, (_, i) =>
    sound.subarray(i * size, (i + 1) * size).reduce((sum, s) => sum + s * s, 0),
  )
  const audible = Math.max(...loud) / 300
  return (loud.reduce((end, energy, i) => (energy > audible ? i + 1 : end), 0) * size) / rate
}

test('no mouth speaks on when the voice is silent', async () => {
  const decoder = new MPEGDecoder()
  await decoder.ready
  const late: string[] = []
  const said = lines()
  for (const [pose, frame, id] of said) {
    await decoder.reset()
    const { channelData, sampleRate } = decoder.decode(readFileSync(`assets/${fileOf(id)}`))
    const silence =
      (mouthRests(pose, frame, dozezis.includes(id) ? DOZEZI : PIMSY) - frame) / properties.fps -
      lastWord(channelData[0]!, sampleRate)
    if (silence > FLAPPING) late.push(`${id} in ${pose}: ${silence.toFixed(2)} s`)
  }
  decoder.free()
  expect(said.length).toBeGreaterThan(20)
  expect(late).toEqual([])
})
