import { readdirSync, readFileSync } from 'node:fs'
import { MPEGDecoder } from 'mpg123-decoder'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { loudness } from '../audio/loudness'
import { LOUDNESS, SHORT, SHORT_PEAK } from '../audio/master'
import { fileName, sounds } from '../audio/sounds'

const FOLDER = 'assets/sounds'
const decoder = new MPEGDecoder()

beforeAll(() => decoder.ready)
afterAll(() => decoder.free())

async function decode(file: string) {
  await decoder.reset()
  const { channelData, sampleRate } = decoder.decode(readFileSync(`${FOLDER}/${file}`))
  const sound = channelData[0]!
  return { sound, sampleRate, channels: channelData.length, seconds: sound.length / sampleRate }
}

const highest = (part: Float32Array) => part.reduce((top, s) => Math.max(top, Math.abs(s)), 0)
const decibels = (ratio: number) => 20 * Math.log10(ratio)

/** The largest step from one sample to the next. */
const steepest = (part: Float32Array) =>
  part.reduce((top, s, i) => (i ? Math.max(top, Math.abs(s - part[i - 1]!)) : 0), 0)

test.each(sounds)('$id', async ({ id, kind, longest, loop }) => {
  const { sound, sampleRate, seconds } = await decode(fileName(id))
  expect(sampleRate).toBeLessThanOrEqual(44100)
  if (longest) expect(seconds).toBeLessThanOrEqual(longest)

  const peak = highest(sound)
  expect(peak, 'clips').toBeLessThan(1)
  expect(highest(sound.subarray(0, 0.03 * sampleRate)) / peak, 'is silent at its start').toBeGreaterThan(0.02)

  if (seconds < SHORT && !loop) expect(Math.abs(decibels(peak / SHORT_PEAK))).toBeLessThan(1.5)
  else expect(Math.abs(loudness(sound, sampleRate) - LOUDNESS[kind])).toBeLessThan(1)

  if (loop) {
    const near = Math.round(0.005 * sampleRate)
    const usual = Math.max(steepest(sound.subarray(0, near)), steepest(sound.subarray(-near)))
    expect(Math.abs(sound[0]! - sound.at(-1)!), 'clicks where its ends meet').toBeLessThan(1.2 * usual + 0.002)
  }
})

test('all sounds together are small, and none is left over', () => {
  const files = readdirSync(FOLDER)
  expect(files.sort()).toEqual(sounds.map(({ id }) => fileName(id)).sort())
  expect(files.reduce((sum, file) => sum + readFileSync(`${FOLDER}/${file}`).length, 0)).toBeLessThan(6e6)
})
