import { beforeEach, expect, test } from 'vitest'
import type { Clip } from '../../display/clip'
import { doctor, game } from '../../game'
import { touch } from '../fixture/finger'
import { card, enter, heard, screen, stage, ticks } from '../fixture/player'
import { playUntil, wants } from '../fixture/visit'
import { play } from '../play'

beforeEach(() => {
  stage.scale(2, 2)
  ticks()
  enter(3, 'charlie')
})

/** What the doctor only thinks of doesn't count, nor what waits beside the stage to be carried. */
const isThere = (part?: Clip) =>
  part?.on && part.visible && part !== screen().bubbleH && (!part.name?.startsWith('D') || part === play.dragObject)
/** All clips of a kind that can be seen. */
function seen(kind: string, clip: Clip = screen()): Clip[] {
  const parts = clip.members.filter(isThere) as Clip[]
  return parts.flatMap(part => (part.kind.name === kind ? [part] : seen(kind, part)))
}
const drops = () => seen('Waterdropbird')
const bandaids = () => seen('bandaid_red1copy5').map(({ frame }) => frame)

test('Charlie is wet until he has been wiped, then dry, and wears his band-aid until he gets a sweater', () => {
  const poses: string[] = []
  const { charlie, charlie1, Dbandaid, charlieZoomMc } = screen()
  heard.length = 0
  playUntil(() => {
    const pose = screen().frame === 0 ? String(doctor().label) : 'close-up'
    if (pose !== poses.at(-1)) {
      poses.push(pose)
      ticks()
      if (game.charlieStatus === 'normal') expect(drops(), pose).toEqual([])
      else if (charlie1.visible) expect(drops(), pose).not.toEqual([])
    }
    if (game.bandaidFrame && charlie.visible && charlie.label !== 'normalSweater' && screen().frame === 0)
      expect([...new Set(bandaids())], `${pose}, ${charlie.label}`).toEqual([game.bandaidFrame])
    return Boolean(card())
  })
  expect(poses.join(' ')).toBe(
    'normal lookAsh lookBasket comeCharlieDiag lookBasket thinkAnim1 chutkiAnim normal showChilleAnim lookCharlie ' +
      'charlieEatAnim ruCharlieAnim wetDiag normalParrot normal close-up checkDiag normal stethoAnim normal thermoAnim ' +
      'feverDiag notWorryDiag normal close-up normal charliePamperAnim normal parrotEatAnim normal fillAnim syrupAnim ' +
      'normal charlieTAnim parrotTalk lookDown1 laugh1 normal wearDiag normal lookBasket lookAsh endLaugh',
  )
  expect(game.bandaidFrame).toBe(Dbandaid.frame)
  expect(heard.filter(sound => sound === 'cageSound')).toHaveLength(3)
  expect(charlieZoomMc.arr2.visible).toBe(false)
})

test('all drops fade under the napkin, and the one behind the close-up is dry when it opens again', () => {
  playUntil(() => wants('hitDrops'))
  const { hitDrops, charlieZoomMc, charlieBrimble } = screen()
  const tapTwice = () => {
    for (let i = 0; i < 2; i++) {
      touch(stage, hitDrops, 0)
      ticks()
    }
  }
  tapTwice()
  const { inCharlie } = charlieZoomMc.charliePopup
  const alphas = seen('Waterdropbird', inCharlie).map(({ alpha }) => alpha.toFixed(2))
  expect(alphas.length).toBeGreaterThan(1)
  expect(new Set(alphas).size).toBe(1)
  expect(Number(alphas[0])).toBeLessThan(0.9)
  tapTwice() // who only taps gets on, too
  expect(wants('hitDrops')).toBe(false)
  playUntil(() => wants('hitInject'))
  expect(seen('Waterdropbird', charlieBrimble)).toEqual([])
})

test('one part of him that is blown alone does not dry him', () => {
  playUntil(() => wants('hit41'))
  const { hit42, charlieZoomMc } = screen()
  for (let tick = 0; tick < 200; tick++) {
    touch(stage, hit42, 4)
    ticks()
  }
  expect([charlieZoomMc.bar.frame, wants('hit42'), wants('hit44')]).toEqual([8, false, true])
})

test.each([
  ['a touch on it', [], ['hitArr3']],
  ['a mouse that goes along it, and clicks elsewhere', ['hitArr3'], ['hitInject']],
] as const)(
  'the double tap that puts the syringe down does not push it, though it goes along the arrow; %s does',
  (_how, over, on) => {
    const { hitParrot, charlieZoomMc } = screen()
    const at = (part: Clip) => part.toCanvas().slice(4) as [number, number]
    playUntil(() => wants('hitParrot'))
    stage.press(...at(hitParrot))
    ticks()
    stage.move(...at(screen().hitArr3))
    stage.release(...at(screen().hitArr3))
    ticks(3)
    touch(stage, screen().hitArr3, 0)
    ticks(10)
    touch(stage, screen().hitInject, 0)
    ticks(5)
    expect(charlieZoomMc.inject.frame).toBe(0)
    for (const area of over) stage.move(...at(screen()[area]))
    ticks(5)
    expect(charlieZoomMc.inject.frame).toBe(0)
    for (const area of on) touch(stage, screen()[area], 0)
    ticks(5)
    expect(charlieZoomMc.inject.frame).toBeGreaterThan(1)
  },
)

test('the band-aid that is tapped is the one that he gets, also at its edge', () => {
  playUntil(() => wants('green2Hit'))
  ticks(10)
  const { Dbandaid, charlieZoomMc } = screen()
  const [, , , , x, y] = charlieZoomMc.popMc.mc.green2.toCanvas()
  stage.press(x + 2 * 38, y)
  ticks()
  expect(Dbandaid.label).toBe('green2')
})
