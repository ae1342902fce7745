import { readdirSync, readFileSync, statSync } from 'node:fs'
import { MPEGDecoder } from 'mpg123-decoder'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { loudest, loudness } from '../audio/loudness'
import { offLevel } from '../audio/master'
import { fileOf, type SoundId, sounds } from '../audio/sounds'

const decoder = new MPEGDecoder()

beforeAll(() => decoder.ready)
afterAll(() => decoder.free())

async function decode(file: string) {
  await decoder.reset()
  const { channelData, sampleRate } = decoder.decode(readFileSync(`assets/${file}`))
  const sound = channelData[0]!
  return { sound, sampleRate, seconds: sound.length / sampleRate }
}

const highest = (part: Float32Array) => part.reduce((top, s) => Math.max(top, Math.abs(s)), 0)

/**
 * How loudly a loop clicks where its end meets its start, beside the sharpest that sounds close by. Differences of
 * differences leave of a sound only what is as sharp as a click; a click 50 dB below the loop is not heard.
 */
function seamClick(sound: Float32Array, near: number): number {
  let sharp = Float32Array.of(...sound.subarray(-near), ...sound.subarray(0, near))
  for (let order = 0; order < 4; order++) sharp = sharp.map((s, i) => (i ? s - sharp[i - 1]! : 0))
  const seam = sharp.slice(near, near + 4)
  sharp.fill(0, near, near + 4)
  return highest(seam) / Math.max(highest(sharp.subarray(4)), highest(sound) / 300)
}

test.each(sounds)('$id', async ({ id, kind, longest, recorded, loop }) => {
  const { sound, sampleRate, seconds } = await decode(fileOf(id))
  expect(sampleRate).toBeLessThanOrEqual(44100)
  if (longest) expect(seconds).toBeLessThanOrEqual(longest)
  if (recorded) expect(seconds, 'is not as long as its recording').toBeCloseTo(recorded, 1)

  const peak = highest(sound)
  expect(peak, 'clips').toBeLessThan(1)
  expect(Math.abs(offLevel(sound, sampleRate, kind)), 'is too loud or too soft').toBeLessThan(1)
  if (!recorded && !loop)
    expect(highest(sound.subarray(0, 0.01 * sampleRate)) / peak, 'is silent at its start').toBeGreaterThan(0.004)

  if (loop) {
    expect(sound.length, 'leaves its beat').toBe(Math.round(loop * sampleRate))
    expect(seamClick(sound, Math.round(0.01 * sampleRate)), 'clicks where its ends meet').toBeLessThan(2)
  }
})

/** The level music plays at half its volume. */
const HALF = 20 * Math.log10(0.5)

test('every word stands out from the music, even where that is loudest', async () => {
  const music: number[] = []
  for (const id of ['ingameSound1', 'ingameSound3'] as const) {
    const { sound, sampleRate } = await decode(fileOf(id))
    music.push(loudest(sound, sampleRate, 3) + HALF)
  }
  for (const { id, kind } of sounds.filter(({ kind }) => kind === 'voice')) {
    const { sound, sampleRate } = await decode(fileOf(id))
    expect(loudness(sound, sampleRate) - Math.max(...music), `${id}, a ${kind}`).toBeGreaterThan(13)
  }
})

test.each<[SoundId, SoundId]>([
  ['catLaughSound', 'laughSound'],
  ['charlieSobbingSound', 'sufferSound'],
  ['barkSound', 'dontWorrySound'],
])('%s stays under %s', async (below, above) => {
  const [one, other] = [await decode(fileOf(below)), await decode(fileOf(above))]
  expect(loudest(other.sound, 44100, 0.1) - loudest(one.sound, 44100, 0.1)).toBeGreaterThan(10)
})

test('all sounds together are small, and none is left over', () => {
  const files = readdirSync('assets/sounds').map(file => `sounds/${file}`)
  expect(files.sort()).toEqual(sounds.map(({ id }) => fileOf(id)).sort())
  expect(files.reduce((sum, file) => sum + statSync(`assets/${file}`).size, 0)).toBeLessThan(4e6)
})
