import { readdirSync, readFileSync, statSync } from 'node:fs'
import { MPEGDecoder } from 'mpg123-decoder'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { soundFiles } from '../audio/files'
import { loudness } from '../audio/loudness'
import { LOUDNESS, SHORT, SHORT_PEAK } from '../audio/master'
import { sounds } from '../audio/sounds'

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
const decibels = (ratio: number) => 20 * Math.log10(ratio)

/**
 * How loudly a loop clicks where its end meets its start, beside the sharpest that sounds close by. Differences of
 * differences leave of a sound only what is as sharp as a click.
 */
function seamClick(sound: Float32Array, near: number): number {
  let sharp = Float32Array.of(...sound.subarray(-near), ...sound.subarray(0, near))
  for (let order = 0; order < 4; order++) sharp = sharp.map((s, i) => (i ? s - sharp[i - 1]! : 0))
  const seam = sharp.slice(near, near + 4)
  sharp.fill(0, near, near + 4)
  return highest(seam) / highest(sharp.subarray(4))
}

test.each(sounds)('$id', async ({ id, kind, longest, loop }) => {
  const { sound, sampleRate, seconds } = await decode(soundFiles[id])
  expect(sampleRate).toBeLessThanOrEqual(44100)
  if (longest) expect(seconds).toBeLessThanOrEqual(longest)

  const peak = highest(sound)
  expect(peak, 'clips').toBeLessThan(1)
  expect(highest(sound.subarray(0, 0.01 * sampleRate)) / peak, 'is silent at its start').toBeGreaterThan(0.004)

  if (seconds < SHORT && !loop) expect(Math.abs(decibels(peak / SHORT_PEAK))).toBeLessThan(2)
  else expect(Math.abs(loudness(sound, sampleRate) - LOUDNESS[kind])).toBeLessThan(1)

  if (loop) {
    expect(sound.length, 'leaves its beat').toBe(Math.round(loop * sampleRate))
    expect(seamClick(sound, Math.round(0.01 * sampleRate)), 'clicks where its ends meet').toBeLessThan(2)
  }
})

test('all sounds together are small, and none is left over', () => {
  const files = readdirSync('assets/sounds').map(file => `sounds/${file}`)
  expect(files.sort()).toEqual(sounds.map(({ id }) => soundFiles[id]).sort())
  expect(files.sort()).toEqual(Object.values(soundFiles).sort())
  expect(files.reduce((sum, file) => sum + statSync(`assets/${file}`).size, 0)).toBeLessThan(6e6)
})
