/** Hands the names of all clips and pictures to the clip form, so that a wrong name doesn't compile. */
import type { PictureName as Painted } from '../../art/catalogue'
import type * as clips from './index'

declare module '../library/form' {
  interface Register {
    clips: typeof clips
    pictures: { readonly [name in Painted]: unknown }
  }
}
