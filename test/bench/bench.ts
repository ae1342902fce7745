/** Measures scenes: a made-up one as large as the clinic's, of some 20,000 parts with 200 pictures on stage, and the game's own. */
import { pictures } from '../../art/catalogue'
import type { Clip } from '../../src/display/clip'
import { images, type Picture } from '../../src/display/images'
import type { Kind } from '../../src/display/kind'
import { paint } from '../../src/display/painter'
import { Stage } from '../../src/display/stage'
import { clip, library } from '../../src/library/fixture'
import type { Definition } from '../../src/library/form'
import { oval } from '../../src/library/paths'
import { create } from '../../src/library/registry'

const POSES = 50
const FIGURES = 14
const PARTS = 14

/** Figures on stage, each a sheet of poses of which one shows; a pose has limbs that move, each with a few drawings. */
function madeUpScene(): { [name: string]: Definition } {
  const definitions: { [name: string]: Definition } = {
    limb: clip(3, { front: ['_8', -20, -20], back: ['_33', -22, -22, { on: 1 }] }, { 0: one => one.stop() }),
  }
  const eyes = { 0: [oval(60, 50), 0, 0] }
  for (let pose = 0; pose < POSES; pose++) {
    const limbs = Array.from({ length: PARTS }, (_, i) => [
      `limb${i}`,
      [
        'limb',
        (i % 5) * 18 - 40,
        Math.floor(i / 5) * 22 - 60,
        i < 2 ? { mask: eyes } : 1,
        { 12: { y: i * 3, rotation: 9 }, 24: { way: 'home' } },
      ],
    ])
    definitions[`pose${pose}`] = clip(25, Object.fromEntries(limbs))
  }
  const sheet = Array.from({ length: POSES }, (_, pose) => [`pose${pose}`, [`pose${pose}`, 0, 0, { on: pose }]])
  definitions.figure = clip(POSES, Object.fromEntries(sheet), { 0: one => one.stop() })
  definitions.scene = clip(
    1,
    Object.fromEntries(
      Array.from({ length: FIGURES }, (_, i) => [
        `figure${i}`,
        ['figure', 60 + (i % 7) * 110, 120 + Math.floor(i / 7) * 220],
      ]),
    ),
  )
  return definitions
}

/** The middle of many runs; each run is long enough for the clock. */
function timed(run: () => void, runs = 60, times = 1): number {
  const all = Array.from({ length: runs }, () => {
    const start = performance.now()
    for (let i = 0; i < times; i++) run()
    return (performance.now() - start) / times
  })
  return all.sort((a, b) => a - b)[runs >> 1]!
}

function draw(width: number, height: number, colour: string): Promise<ImageBitmap> {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width, height })
  const context = canvas.getContext('2d')!
  context.fillStyle = colour
  context.ellipse(width / 2, height / 2, width / 2, height / 2, 0, 0, 7)
  context.fill()
  return createImageBitmap(canvas)
}

const partsOf = (kind: Kind): number =>
  kind.parts.reduce((sum, part) => sum + 1 + (part.kind ? partsOf(part.kind()) : 0), 0)

function measure(make: () => unknown) {
  const start = performance.now()
  const root = make() as Clip
  const creating = performance.now() - start
  const canvas = document.querySelector('canvas')!
  const context = canvas.getContext('2d')!
  const stage = new Stage(root)
  stage.scale(2, 2)
  stage.tick()

  const steps: [Picture, number[]][] = []
  let matrix: number[] = []
  const recorder = new Proxy(context, {
    get(_, name) {
      if (name === 'setTransform') return (...numbers: number[]) => (matrix = numbers)
      if (name === 'drawImage') return (picture: Picture) => steps.push([picture, matrix])
      if (name === 'createRadialGradient') return context.createRadialGradient.bind(context)
      return name === 'canvas' ? canvas : () => {}
    },
    set: () => true,
  })
  paint(recorder, root, root.matrix())

  const done = () => context.getImageData(0, 0, 1, 1)
  const frame = () => {
    paint(context, root, root.matrix())
    done()
  }
  const bare = () => {
    context.setTransform(1, 0, 0, 1, 0, 0)
    context.clearRect(0, 0, canvas.width, canvas.height)
    for (const [picture, [a, b, c, d, e, f]] of steps) {
      context.setTransform(a!, b!, c!, d!, e!, f!)
      context.drawImage(picture, 0, 0)
    }
    done()
  }
  for (let i = 0; i < 20; i++) {
    frame()
    bare()
  }
  const pairs = Array.from({ length: 15 }, () => [timed(frame, 15), timed(bare, 15)] as const)
  const middle = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!
  return {
    parts: partsOf(root.kind),
    pictures: steps.length,
    creating,
    tick: timed(() => stage.tick(), 60, 50),
    frame: middle(pairs.map(([one]) => one)),
    bare: middle(pairs.map(([, one]) => one)),
    ratio: middle(pairs.map(([one, other]) => one / other)),
  }
}

/** The visits' scenes, and how many frames each has. */
const visits = { Level3Bunny: 3, Level3Caty: 3, Level3Bruno: 3, Level3Charlie: 2 } as const
function at(name: keyof typeof visits, frame: number): Clip {
  const scene: Clip = create(name)
  scene.stopAt(frame)
  return scene
}

async function measureAll() {
  for (const [id, [width, height]] of Object.entries(pictures)) images[id] = await draw(width, height, '#5a8')
  const madeUp = library(madeUpScene())
  return {
    'made-up': measure(() => madeUp('scene')),
    Level1: measure(() => create('Level1')),
    Level2: measure(() => create('Level2')),
    Level3: measure(() => create('Level3')),
    // The room, and the close-ups on the frames after it.
    ...Object.fromEntries(
      (Object.keys(visits) as (keyof typeof visits)[]).flatMap(name =>
        Array.from({ length: visits[name] }, (_, frame) => [`${name}@${frame}`, measure(() => at(name, frame))]),
      ),
    ),
    YouWinScreen: measure(() => create('YouWinScreen')),
  }
}
Object.assign(window, { measured: measureAll() })
