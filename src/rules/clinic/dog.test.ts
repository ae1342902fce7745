import { beforeEach, expect, test } from 'vitest'
import { game } from '../../game'
import type { Open } from '../../library/fixture'
import { touch } from '../fixture/finger'
import { enter, screen, stage, ticks } from '../fixture/player'
import { playUntil, wants } from '../fixture/visit'
import { awaited } from './story'

beforeEach(() => {
  stage.scale(2, 2)
  ticks()
  enter(3, 'bruno')
})

/** The band-aids on a drawing of his, by the frames on which they stand. */
function worn(clip: Open): number[] {
  return clip.partNames.flatMap(name => {
    const part = clip.part(name) as Open | null
    if (!part?.on) return []
    return part.kind.name.startsWith('bandaid_red') ? [part.frame] : worn(part)
  })
}

test('every drawing of him wears the band-aids that the player has chosen', () => {
  const { pink2Hit, green1Hit, purple3Hit, hitBand1, hitBand2, hitBand3, hitAid } = screen()
  const chosen = [
    [purple3Hit, hitBand3],
    [pink2Hit, hitBand1],
    [green1Hit, hitBand2],
  ]
  playUntil(() => wants('hitAid'))
  for (const [design, spot] of chosen) {
    touch(stage, hitAid, 0)
    for (const part of [design, spot]) {
      for (let tick = 0; tick < 40 && !awaited().includes(part); tick++) ticks()
      touch(stage, part, 0)
    }
  }
  expect([game.bandaidFrameF, game.bandaidFrameB1, game.bandaidFrameB2]).toEqual([7, 2, 12])
  ticks()
  const { brunoZoomMc, brunoBaindaid, brunoOther, bruno, pimsy, basket, Dbruno1, Dbasket, dozezi } = screen()
  const all = [2, 7, 12]
  const wears = (clip: Open) => expect(worn(clip).sort((a, b) => a - b)).toEqual(all)
  wears(brunoZoomMc.brunoPopup.inBruno)
  wears(brunoBaindaid)
  for (const pose of ['finalBruno', 'jumpAnim', 'boneJump', 'playAnim', 'normal3']) {
    playUntil(() => bruno.label === pose)
    wears(bruno)
    if (pose === 'jumpAnim') {
      playUntil(() => screen().frame === 2)
      wears(brunoOther)
      playUntil(() => screen().frame === 0)
      wears(bruno)
      playUntil(() => pimsy.label === 'brunoEatAnim')
      wears(pimsy)
      playUntil(() => pimsy.label === 'brunoTAnim')
      wears(pimsy)
    }
  }
  playUntil(() => Dbruno1.x > 0 && Dbruno1.x < 800)
  wears(Dbruno1)
  playUntil(() => basket.label === 'bruno')
  wears(basket)
  playUntil(() => Dbasket.label === 'bruno1')
  wears(Dbasket)
  playUntil(() => dozezi.label === 'goPetAnim')
  wears(dozezi)
})

test('the sausage that has been grilled is grilled wherever it shows', () => {
  const { grillZoom, Dtorn } = screen()
  const shown = (clip: Open): string[] =>
    clip.partNames.flatMap(name => {
      const part = clip.part(name) as Open | null
      return part?.on ? [part.kind.name, ...shown(part)] : []
    })
  playUntil(() => wants('hitSausage'))
  expect(shown(grillZoom)).toContain('sausagecopy2')
  playUntil(() => grillZoom.frame === 39)
  while (grillZoom.frame < 90) {
    expect([...shown(grillZoom), ...shown(Dtorn)]).not.toContain('sausagecopy2')
    const [part] = awaited()
    if (part) touch(stage, part, 0)
    ticks()
  }
  expect(Dtorn.frame).toBe(1)
})
