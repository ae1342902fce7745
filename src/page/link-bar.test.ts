/*
 * Sets the link bar up on a small staged screen and checks which buttons show, where they stand
 * and which take presses. Taps go through the stage by coordinates, so a button that was moved
 * must be hit at its new place. The tests change the shared links and game, which are put back
 * after each one.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import type { Clip } from '../display/clip'
import { game } from '../game'
import { clip, type Open, staged } from '../library/fixture'
import { fill } from '../library/form'
import { box } from '../library/paths'
import { allBtnName, links, toogleFullScreenBtn } from './link-bar'

const thing = clip(1, { area: [fill('#000000', box(40, 40))] })
const button = ['thing'] as const
/**
 * The first three buttons start at the very places that the bar hands out. All three must exist,
 * since allBtnName reads their visibility without checking for them.
 */
const screen = clip(1, {
  BtnFacebook: [...button, 38.8, 35],
  BtnYouTube: [...button, 114.6, 35],
  fullScreenBtn: ['fullscreen', 190.3, 35],
  BtnKWG: [...button, 650.1, 35.1],
  moreBtn: [...button, 48.8, 433.8],
  orvexURL: [...button, 400, 400],
})
const fullscreen = clip(1, { fullScreen1: button, fullScreen2: button })

/**
 * A copy, because the tests write into links itself.
 */
const before = { ...links }
let root: Open
let pressed: (string | null)[]
beforeEach(() => {
  const stage = staged({ thing, fullscreen, screen }, 'screen')
  root = stage.root
  game.currentScreen = root as unknown as Clip
  pressed = []
  game.currentScreen.hear('press', ({ name }) => pressed.push(name))
  tap = (x, y) => stage.stage.press(x, y)
})
let tap: (x: number, y: number) => void
afterEach(() => {
  Object.assign(links, before)
  Object.assign(game, { detectDevice: 'windows' })
})

const shown = (): string[] =>
  ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'BtnKWG', 'moreBtn'].filter(name => root[name].visible)

test('in the phone build only the logo shows, and no button takes a press', () => {
  allBtnName()
  toogleFullScreenBtn()
  expect(shown()).toEqual(['BtnKWG'])
  for (const x of [38.8, 114.6, 190.3, 650.1]) tap(x, 35)
  expect(pressed).toEqual([])
})

test('in a web build a press tells the button, and the buttons stand without gaps, however often they are set up', () => {
  Object.assign(links, { isAPK: false, fb_Link: false })
  allBtnName()
  allBtnName()
  expect(shown()).toEqual(['BtnYouTube', 'fullScreenBtn', 'BtnKWG', 'moreBtn'])
  // With Facebook hidden, YouTube moves from 114.6 to the first place, 38.8, and the fullscreen
  // button from 190.3 to 114.6. The logo isn't part of that row and stays.
  tap(38.8, 35)
  tap(650, 35)
  expect(pressed).toEqual(['BtnYouTube', 'BtnKWG'])
  expect(root.fullScreenBtn.x).toBe(114.6)
  toogleFullScreenBtn()
  expect([root.fullScreenBtn.fullScreen1.visible, root.fullScreenBtn.fullScreen2.visible]).toEqual([true, false])
})

test('phones have no fullscreen button', () => {
  Object.assign(links, { isAPK: false })
  Object.assign(game, { detectDevice: 'Android' })
  allBtnName()
  toogleFullScreenBtn()
  expect(root.fullScreenBtn.visible).toBe(false)
})
