/** Bruno's visit from the door to the card at its end, with a picture of each stage in `test/browser/pictures/`. */
import { expect, test } from 'vitest'
import { browser } from './browser'
import type { Inside } from './inside'
import { visiting } from './visiting'

declare const inside: Inside
const open = browser()

test('a toddler treats Bruno, and grills his sausage', { timeout: 300_000 }, async () => {
  const { page, wait, poll, keep, watch, give, rub, wants, moveTo, follow, goHome } = await visiting(open, 'bruno')
  const does = (pose: string) =>
    poll(() => page.evaluate(pose => (inside.game.currentScreen as any).bruno.label === pose, pose))

  await watch('lookAsh', 30, 'what happened')
  await give('hitPet', 'in the basket')
  await give('hitTable', 'carried in the basket')
  await watch('lookBasket', 3, 'barks')
  await give('hitTable', 'wanted on the chair')
  await give('hitChair', 'carried')
  await watch('barkDiag', 24, 'calmed')
  await give('pimsy', 'she will help')
  await watch('treatmentDiag', 40, 'so messy')
  await give('bruno', 'ready')

  await give('hitTweezer', 'close-up')
  await keep('vermin')
  for (const pest of ['nill3', 'spider2', 'nill1', 'nill5', 'spider1', 'nill2', 'spider3', 'nill4']) {
    await give(`hit${pest}`)
    if (pest === 'spider2') await keep('spider in the tweezers')
    await give('hitJar')
    if (pest === 'spider2') await keep('spider in the jar')
  }
  await give('hitDryer', 'full jar')
  await moveTo([470, 260])
  await keep('dust')
  for (const spot of ['hitdust4', 'hitdust1']) await rub(spot)
  await moveTo([470, 260])
  await keep('less dust')
  for (const spot of ['hitdust2', 'hitdust3', 'hitdust5']) await rub(spot)
  await give('hitSpounge', 'sponge')
  await wants('hitBruno')
  await rub('hitBruno', 10)
  await keep('washed')
  await moveTo([345, 230])
  await wait(1)
  await rub('hitBruno', 10)
  await keep('full of foam')
  await rub('hitBruno')
  await wait(8)
  await keep('rinsed')
  await wait(10)
  await keep('shines')
  await give('hitAntiseptic', 'antiseptic')
  await rub('hitWound1')
  await keep('wounds')
  for (const wound of ['hitWound2', 'hitWound3']) await rub(wound)
  for (const [design, spot] of [
    ['blue1Hit', 'hitBand3'],
    ['pink3Hit', 'hitBand1'],
    ['green2Hit', 'hitBand2'],
  ] as const) {
    await give('hitAid')
    await give(design, `band-aids ${spot}`)
    await give(spot, `band-aid for ${spot}`)
  }
  await keep('with his band-aids')

  await does('jumpAnim')
  await wait(8)
  await keep('leaps for joy')
  await give('optMc1', 'hungry')
  await give('hitSausage', 'grill')
  await give('hitGrill', 'raw')
  await wait(12)
  await keep('grilling')
  await give('hitTorn', 'to be turned')
  await give('hitGrill')
  await follow('turned', 4, 4, 4)
  await give('hitTorn', 'done')
  await give('hitGrill', 'to be taken')
  await give('hitSausage', 'in the tongs')
  await wait(10)
  await keep('on the tray')
  await give('optMc1', 'served')
  await give('hitChair')
  await follow('eats', 8, 8, 8, 8)
  await give('optMc2', 'his bone')
  await give('hitChair')
  await wait(22)
  await keep('gets his bone')
  await does('boneJump')
  await follow('leaps for his bone', 3, 3, 3)
  await does('playAnim')
  await wait(22)
  await keep('gnaws')
  await watch('laugh', 30, 'is happy')
  await give('hitChair', 'wants home')
  await give('hitTable', 'carried with his bone')
  await wait(8)
  await keep('in his basket')
  await give('hitTable', 'his owner is back')
  await goHome()
  expect(page.errors).toEqual([])
})
