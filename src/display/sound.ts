/** Plays sounds by their ids. Each is unpacked once, when it is loaded. */
export interface SoundHandle {
  /** From 0 to 1; the master volume applies over it. */
  volume: number
  /** It has been played to its end, or stopped. */
  readonly over: boolean
  stop(): void
}

interface Sound {
  readonly samples: AudioBuffer
  /** The part that a loop repeats, in seconds. */
  readonly from: number
  readonly to: number
  /** What plays of it now, the oldest first. */
  readonly playing: SoundHandle[]
}

/** All sounds are unpacked at this rate, at which most are packed, in mono: so they take the least memory. */
const RATE = 44_100
/** How often one sound may play at once. */
const AT_ONCE = 3
/** A sound that nobody can hear yet waits so many milliseconds for the player's first touch. */
const PATIENCE = 300

/** "Info" or "Xing", with which the first frame of a packed sound tells about the others. */
const TAGS = [0x496e666f, 0x58696e67]

const loaded = new Map<string, Sound>()
let master = 1
let output: GainNode | null = null
let resting = false
let unpacker: OfflineAudioContext | null = null

export const sounds = {
  /** The master volume: 1, or 0.0001 while muted. */
  get volume(): number {
    return master
  },
  set volume(value: number) {
    master = value
    if (output) output.gain.value = value
  },

  /** In the background all sounds stand still, and afterwards go on from there. */
  rest(on: boolean): void {
    resting = on
    const context = output?.context as AudioContext | undefined
    if (on) context?.suspend().catch(() => {})
    else wake(context)
  },

  /** Takes in a sound file. */
  async add(id: string, file: ArrayBuffer): Promise<void> {
    output ??= open()
    unpacker ??= new OfflineAudioContext(1, 1, RATE)
    const length = lengthOf(file)
    const samples = await unpacker.decodeAudioData(file)
    // Not every browser leaves out what packing has put around a sound. Around a loop that is more of the loop itself,
    // so that any stretch of its true length has no seam.
    const from = Math.max(0, samples.length - length) / 2 / RATE
    loaded.set(id, { samples, from, to: from + length / RATE, playing: [] })
  },

  /** A sound that isn't there stays silent. */
  play(id: string, loop: boolean): SoundHandle {
    const sound = loaded.get(id)
    if (!sound || !output) return { volume: 1, over: true, stop() {} }
    if (sound.playing.length === AT_ONCE) sound.playing[AT_ONCE - 1]!.stop()
    const handle = start(sound, loop, output)
    sound.playing.push(handle)
    return handle
  },
}

function start({ samples, from, to, playing }: Sound, loop: boolean, master: GainNode): SoundHandle {
  const { context } = master
  const source = new AudioBufferSourceNode(context, { buffer: samples, loop, loopStart: from, loopEnd: to })
  const own = new GainNode(context)
  source.connect(own).connect(master)
  const leave = (): void => {
    const place = playing.indexOf(handle)
    if (place >= 0) playing.splice(place, 1)
  }
  const handle: SoundHandle = {
    get volume() {
      return own.gain.value
    },
    set volume(value) {
      own.gain.value = value
    },
    get over() {
      return !playing.includes(handle)
    },
    stop() {
      source.stop()
      leave()
    },
  }
  source.onended = leave
  source.start(0, loop ? from : 0)
  if (!loop && context.state !== 'running')
    setTimeout(() => {
      if (context.state !== 'running') handle.stop()
    }, PATIENCE)
  return handle
}

/** Browsers keep a page silent until the player touches it, and again after a telephone call. */
function open(): GainNode {
  const context = new AudioContext()
  for (const event of ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown', 'visibilitychange'])
    window.addEventListener(event, () => wake(context), true)
  const gain = new GainNode(context, { gain: master })
  gain.connect(context.destination)
  return gain
}

/** A browser may refuse; then the next touch asks again. */
function wake(context: AudioContext | undefined): void {
  if (!resting && context && context.state !== 'running') context.resume().catch(() => {})
}

/**
 * How many samples a packed sound truly has: its first frame counts the others, and tells what packing has added. Long
 * loops are packed at half the rate. What doubles it spoils the outermost samples, so of these the browser is told to
 * leave out nothing: the loop is taken from further inside.
 */
function lengthOf(file: ArrayBuffer): number {
  const view = new DataView(file)
  const isHalf = (view.getUint8(1) & 8) === 0
  const tag = isHalf ? 13 : 21
  if (!TAGS.includes(view.getUint32(tag))) throw new Error('the file does not tell its length')
  const ends = view.getUint32(tag + 140)
  const added = ((ends >> 12) & 0xfff) + (ends & 0xfff)
  if (isHalf) view.setUint32(tag + 140, ends & 0xff000000)
  return view.getUint32(tag + 8) * 1152 - added * (isHalf ? 2 : 1)
}
