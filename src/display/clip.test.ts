/*
 * Runs small clips through ticks and jumps and checks where they and their parts stand afterwards.
 * `staged` gets the kinds and the name of the one to put on stage, and gives back that clip as
 * `root` with a `ticks` function, so time passes only when a test says so. Calls such as `stopAt`
 * work between ticks: `goTo` places the parts, then runs the frame's action. A clip's first tick
 * leaves it on frame 0, so n ticks bring a playing clip to frame n - 1, and many of the expected
 * numbers rest on that.
 */
import { describe, expect, test } from 'vitest'
import { clip, type Open, staged, states } from '../library/fixture'

const stop = (one: Open): void => one.stop()
/** A clip that stands still on frame 0 and shows another one of its clips from each frame on. */
const scene = (parts: { [name: string]: readonly unknown[] }, frames = 3) => clip(frames, parts, { 0: stop })

describe('going to a frame', () => {
  const doctor = {
    pose: clip(25),
    doctor: states(3, { 1: ['normal', { pose: 'pose' }], 2: ['no', { no: 'pose' }] }),
    scene: scene({ doctor: ['doctor', 0, 0, { on: 0 }] }),
  }

  test('a label given before the first tick stays', () => {
    const { root, ticks } = staged(doctor, 'scene')
    expect(root.doctor.label).toBeNull()
    root.doctor.stopAt('normal')
    ticks(2)
    expect([root.doctor.frame, root.doctor.label]).toEqual([1, 'normal'])
  })

  test('a part runs on while it stays on stage, and starts again after an absence', () => {
    const { root, ticks } = staged(doctor, 'doctor')
    ticks(7)
    const { frame } = root.pose
    expect(frame).toBeGreaterThan(0)
    root.stopAt('normal')
    expect(root.pose.frame).toBe(frame)
    // This frame has no part called `pose`, so `place` clears that part's `on`. Only a part that
    // was off goes through `restart`, which puts it back on frame 0.
    root.stopAt('no')
    root.stopAt('normal')
    expect(root.pose.frame).toBe(0)
  })

  test('a part runs on while another one beside it comes for the first time', () => {
    const { root, ticks } = staged(
      {
        doll: clip(9),
        box: clip(1, { doll: ['doll'] }),
        shelf: clip(4, { box: ['box', 0, 0, { on: 2 }], doll: ['doll'] }),
      },
      'shelf',
    )
    // On frame 2 the box is made, and placing its own doll takes a newer stamp. `place` compares
    // with the stamp it took at its start, so the shelf's doll still counts as seen and isn't
    // restarted: four ticks, frame 3.
    ticks(4)
    expect(root.doll.frame).toBe(3)
  })

  test('numbers wrap, and an unknown label keeps the frame', () => {
    const { root } = staged(doctor, 'doctor')
    // With three frames, 5 % 3 gives 2.
    root.stopAt(5)
    expect(root.frame).toBe(2)
    // `play` comes before the label is looked up, so the clip runs although `goTo` returns without
    // moving it.
    root.playFrom('nowhere')
    expect([root.frame, root.playing]).toEqual([2, true])
  })

  test('the action runs before the call returns, but not where a stopped clip stands already', () => {
    const log: string[] = []
    const { root, ticks } = staged(
      {
        eye: clip(1),
        popup: clip(12, { eye: ['eye', 0, 0, { on: 10 }] }, { 10: [stop, one => log.push(`eye ${one.eye.on}`)] }),
        scene: scene({ popup: ['popup', 0, 0, { on: 1 }] }),
      },
      'scene',
    )
    ticks()
    root.stopAt(1)
    root.popup.stopAt(10)
    // The parts are placed before the action runs, so the eye that comes on frame 10 is already on
    // stage when the action asks.
    expect(log).toEqual(['eye true'])
    root.popup.stopAt(10)
    expect(log).toHaveLength(1)
    // The clip stands on 10 and its action has run, so `goTo` returns early. If the action ran
    // again, its `stop` would undo the `play` and the next tick wouldn't reach 11.
    root.popup.playFrom(10)
    ticks()
    expect(root.popup.frame).toBe(11)
  })

  test('what is told to a part off stage is lost when it comes back', () => {
    const { root, ticks } = staged(doctor, 'scene')
    ticks()
    root.stopAt(1)
    root.doctor.stopAt('no')
    // Coming back calls `restart`, which puts the part on frame 0 and sets it playing, whatever it
    // was told meanwhile.
    root.stopAt(0)
    expect(root.doctor.frame).toBe(0)
  })
})

describe('parts in time', () => {
  test('frozen and following parts run no actions; a part set free starts again at 0', () => {
    let sounds = 0
    const { root, ticks } = staged(
      {
        shake: clip(25, {}, { 1: () => sounds++, 24: () => (sounds += 100) }, { end: 24 }),
        slot: scene({ mc: ['shake', 0, 0, { frame: { 0: 'plays', 4: 24 }, on: '2 4' }] }, 5),
      },
      'slot',
    )
    ticks()
    root.stopAt(2)
    ticks(2)
    expect(sounds).toBe(1)
    // Here the parent dictates frame 24. `place` runs no action and `act` passes over a clip that
    // isn't free, so the 100 isn't added.
    root.stopAt(4)
    expect([root.mc.frame, sounds]).toEqual([24, 1])
    root.stopAt(2)
    expect(root.mc.frame).toBe(0)
    root.stopAt(3)
    root.stopAt(2)
    // Now the part is free, so the same frame does run its action, at once: 1 + 100 = 101. It
    // stands stopped there, and the nine ticks add nothing.
    root.mc.stopAt('end')
    ticks(9)
    expect(sounds).toBe(101)
  })

  test('inside a frozen clip, what follows stands still and what plays goes on', () => {
    const { root, ticks } = staged(
      {
        loop: clip(10),
        middle: clip(8, { follows: ['loop', 0, 0, { frame: '3+' }], plays: ['loop'] }),
        top: clip(30, { middle: ['middle', 0, 0, { frame: 4 }] }),
      },
      'top',
    )
    ticks(6)
    // The middle is held on 4, so the follower shows 3 + 4 = 7, while the free part has gone five
    // steps in six ticks.
    expect([root.middle.frame, root.middle.follows.frame, root.middle.plays.frame]).toEqual([4, 7, 5])
  })

  test('a button rests on its first frame until the pointer comes', () => {
    const { root, ticks } = staged(
      { logo: clip(4), screen: clip(1, { logo: ['logo', 0, 0, { button: true }] }) },
      'screen',
    )
    ticks(2)
    expect(root.logo.frame).toBe(0)
  })

  test('a following part repeats, or holds its last frame', () => {
    const { root, ticks } = staged(
      {
        lips: clip(4),
        pose: clip(12, { loops: ['lips', 0, 0, { frame: '0+' }], holds: ['lips', 0, 0, { frame: '0+', loop: false }] }),
      },
      'pose',
    )
    ticks(7)
    // On frame 6 of the pose, four frames repeated give 6 % 4 = 2, and held they end at 3.
    expect([root.frame, root.loops.frame, root.holds.frame]).toEqual([6, 2, 3])
  })

  test('the label declared later on a clip names its frame', () => {
    const { root } = staged({ hint: clip(13, {}, {}, { blank: 12, torch: 1 }) }, 'hint')
    root.stopAt('blank')
    expect([root.frame, root.label]).toEqual([12, 'blank'])
    // No label begins on 5, so the one from frame 1 still holds there.
    root.stopAt(5)
    expect(root.label).toBe('torch')
  })
})

describe('what a clip is told from outside', () => {
  test('a bubble in a pose that was never shown keeps its words, through the loop and on the next showing', () => {
    const { root, ticks } = staged(
      {
        words: clip(9, {}, { 0: stop, 1: stop }, { torch: 1, syrup: 5 }),
        pose: clip(57, { words: ['words'] }),
        doctor: states(3, { 1: ['normal', 'words'], 2: ['speak', { pose: 'pose' }] }),
      },
      'doctor',
    )
    ticks()
    root.stopAt('speak')
    root.pose.words.stopAt('syrup')
    root.pose.playFrom(0)
    ticks(60)
    expect(root.pose.words.label).toBe('syrup')
    // Only the pose loses its `on`; the words inside keep theirs. When `restart` puts the pose
    // back on frame 0, the words count as standing already and aren't restarted.
    root.stopAt('normal')
    ticks()
    root.stopAt('speak')
    ticks()
    expect(root.pose.words.label).toBe('syrup')
  })

  test.each(['playFrom', 'play'] as const)('an icon that was reset while it came back pops in by %s', how => {
    let came = 0
    const { root, ticks } = staged(
      {
        icon: clip(20, {}, { 0: stop, 19: [stop, () => came++] }),
        scene: scene({ icon: ['icon', 0, 0, { on: 0 }] }),
      },
      'scene',
    )
    ticks()
    root.stopAt(1)
    ticks()
    root.stopAt(0)
    // This uses up the action that waits after the return. Were it still waiting, the `stop` of
    // frame 0 would halt the icon again right after it was told to play.
    root.icon.stopAt(0)
    if (how === 'play') root.icon.play()
    else root.icon.playFrom(0)
    ticks(25)
    expect(came).toBe(1)
  })

  test('a popup reaches two levels down, and a part looks the way it was when it was first shown', () => {
    let plumage = 'normal'
    const { root, ticks } = staged(
      {
        wing: clip(2, {}, { 0: [stop, one => one.stopAt(plumage)] }, { normal: 0, wet: 1 }),
        bird: clip(3, { wing: ['wing'] }, { 0: stop }, { normal: 0, close: 1 }),
        picture: clip(2, { bird: ['bird'] }, { 0: stop }),
        popup: clip(5, { picture: ['picture'] }, { 0: one => one.picture.bird.stopAt('close'), 4: stop }),
        scene: scene({ popup: ['popup', 0, 0, { on: 1 }] }),
      },
      'scene',
    )
    ticks()
    plumage = 'wet'
    root.stopAt(1)
    ticks(2)
    const { bird } = root.popup.picture
    expect([bird.label, bird.wing.label]).toEqual(['close', 'wet'])
    // The wing reads `plumage` only when its frame 0 action runs. Only the popup is restarted on
    // its return; the wing, two clips further down, stays on its frame with nothing waiting.
    plumage = 'normal'
    root.stopAt(0)
    ticks()
    root.stopAt(1)
    ticks()
    expect(bird.wing.label).toBe('wet')
  })
})

describe('counts of ticks between clips', () => {
  const pop = clip(16, {}, { 15: stop })
  test.each([
    ['below', ['tray', 'cat']],
    ['above', ['cat', 'tray']],
  ])('a clip that another one starts counts from there, standing %s it', (_, order) => {
    const at: { [what: string]: number } = {}
    let now = 0
    const { ticks } = staged(
      {
        tray: clip(20, {}, { 0: stop, 9: [stop, () => (at.tray = now)] }),
        cat: clip(30, {}, { 20: [stop, () => (at.meow = now), one => (one.parent as Open).tray.playFrom(1)] }),
        room: clip(1, Object.fromEntries(order.map(name => [name, [name]]))),
      },
      'room',
    )
    for (now = 1; now < 50; now++) ticks()
    // From frame 1 to frame 9 is eight steps. A step too many in the tick of the call would make
    // it 7 in one of the two orders.
    expect(at.tray! - at.meow!).toBe(8)
  })

  test('an eye that its pose holds shut for a while blinks once in each pass', () => {
    let blinks = 0
    const { ticks } = staged(
      {
        eye: clip(43, {}, { 6: () => blinks++ }),
        cat: clip(25, { eye: ['eye', 0, 0, { frame: { 0: 'plays', 12: 0, 24: 'plays' } }] }),
      },
      'cat',
    )
    // Eight passes of 25 frames. The eye goes back to 0 on frame 12 and is set free on 24, so it
    // meets its frame 6 once a pass; left to its own 43 frames, it would blink only five times in
    // 200 ticks.
    ticks(25 * 8)
    expect(blinks).toBe(8)
  })

  test('a clip that a tick listener sends off counts from there', () => {
    const { root, stage, ticks } = staged({ pop, slot: scene({ pop: ['pop', 0, 0, { on: 1 }] }) }, 'slot')
    ticks()
    const deaf = stage.hear('tick', () => root.stopAt(1))
    ticks()
    deaf()
    // The tick in which the listener sent it off counts as its frame 0, so these 14 leave it one
    // short of the frame that stops it.
    ticks(14)
    expect(root.pop.playing).toBe(true)
    ticks()
    expect([root.pop.frame, root.pop.playing]).toEqual([15, false])
  })
})

describe('what code gives', () => {
  test('the frames take back only what they write', () => {
    const { root, ticks } = staged(
      { mark: clip(1), move: clip(10, { mark: ['mark', 0, 0, 1, { 9: { x: 90 } }] }) },
      'move',
    )
    ticks()
    root.mark.alpha = 0.3
    root.mark.x = 5
    expect([root.mark.x, root.mark.alpha]).toEqual([5, 0.3])
    // On frame 1 the move to 90 over nine frames has reached 10. `takeBack` clears only the values
    // marked in `written`, so `x` returns to the frames and `alpha` stays as given.
    ticks()
    expect([root.mark.x, root.mark.alpha]).toEqual([10, 0.3])
  })

  test('parts are there from the start and keep what they are given while they are off stage', () => {
    const { root, ticks } = staged({ tool: clip(1), popup: scene({ tool: ['tool', 0, 0, { on: 2 }] }) }, 'popup')
    root.tool.visible = false
    root.tool.name = 'tool'
    ticks()
    root.stopAt(2)
    expect([root.tool.visible, root.tool.name, root.tool.on]).toEqual([false, 'tool', true])
  })

  test('what is added stays on top through every change of frame, and ticks', () => {
    const { root, ticks, create } = staged({ stroke: clip(9), eye: clip(1), popup: clip(4, { eye: ['eye'] }) }, 'popup')
    const stroke = create('stroke')
    root.add(stroke)
    // An own part keeps its slot and is only marked as lifted, unlike the stroke, which has slot
    // -1 and loses `on` and its parent when it is removed.
    root.add(root.eye)
    ticks(6)
    expect(root.over).toEqual([stroke, root.eye])
    expect(stroke.frame).toBe(5)
    root.remove(stroke)
    ticks()
    expect([stroke.frame, stroke.on, root.eye.on]).toEqual([5, false, true])
  })
})

test('a scene that its own part takes off stage is left alone from then on', () => {
  const log: string[] = []
  const { root, ticks, create } = staged(
    {
      bomb: clip(
        3,
        { spark: ['above'] },
        { 2: [() => log.push('bomb'), one => one.parent!.parent!.remove(one.parent!)] },
      ),
      above: clip(3, {}, { 2: () => log.push('above') }),
      scene: clip(1, { above: ['above'], bomb: ['bomb'] }),
      root: clip(1),
    },
    'root',
  )
  const scene = create('scene')
  root.add(scene)
  scene.hear('tick', () => log.push('heard'))
  // The bomb goes off in the third tick, so the listener is heard only in the first two. `remove`
  // clears `on` for the scene alone and its parts keep theirs, yet neither clip of kind `above`
  // may log, though both would reach frame 2 in that same tick.
  ticks(5)
  expect(log).toEqual(['heard', 'heard', 'bomb'])
})
