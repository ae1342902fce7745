/** What every clip of one kind shares: its parts and where they stand on each frame, worked out once. */
import type { Clip } from './clip'
import type { Matrix, Placed } from './matrix'
import type { Drawing, Outline } from './shape'

export type Action = (clip: Clip) => void

export interface Kind {
  readonly name: string
  /** The number of frames; a clip without frames shows nothing. */
  readonly length: number
  readonly parts: readonly Part[]
  /** For each frame the parts on stage, by their place in `parts`, lowest first. Frames with equal lists share one. */
  readonly lists: readonly (readonly number[])[]
  readonly actions: { readonly [frame: number]: readonly Action[] }
  readonly labels: ReadonlyMap<string, number>
  /** The label that holds on each frame: the nearest at or before it. */
  readonly labelAt: readonly (string | null)[]
  /** Whether any part is a clip. */
  readonly nested: boolean
  readonly slots: ReadonlyMap<string, readonly number[]>
}

export interface Part {
  readonly name: string
  /** What stands there: a clip, a picture or a shape. */
  readonly kind?: () => Kind
  readonly picture?: string
  readonly drawing?: Drawing
  /** A shape that is only there to be pressed. */
  readonly unseen: boolean

  /** Six numbers of a matrix for each frame, from `at` on; one for all frames where `step` is 0. */
  readonly page: Float32Array
  readonly at: number
  readonly step: 0 | 6
  readonly alphas: Float32Array | null
  readonly alpha: number
  valuesAt(frame: number): Placed
  /** The values that the frames change, one bit each: at every change of frame they take them back from code. */
  readonly written: number

  /** The own frame that a clip shows on each frame of its parent, -1 where it plays by itself; null where it always does. */
  readonly frames: Int16Array | null
  readonly mask: Mask | null
  readonly filter: Filter | null
  readonly glow: Glow | null
  readonly button: boolean
}

/** From the part's own space to its clip's, as the frame says. */
export function matrixAt({ page, at, step }: Part, frame: number): Matrix {
  const row = at + frame * step
  return [page[row]!, page[row + 1]!, page[row + 2]!, page[row + 3]!, page[row + 4]!, page[row + 5]!]
}

/** The opening that parts show through. Neighbours under the same mask share it. */
export interface Mask {
  at(frame: number): { readonly outline: Outline; readonly x: number; readonly y: number } | null
}

export type Filter =
  | readonly ['blur', x: number, y: number]
  | readonly ['tint', factor: number]
  | readonly ['adjust', brightness: number, contrast: number, saturation: number, hue: number]
export type Glow = readonly [colour: string, x: number, y: number, blur: number]
