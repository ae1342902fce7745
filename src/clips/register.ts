/** Hands the names of all clips and pictures to the clip form, so that a wrong name doesn't compile. */
import type { PictureName as Painted } from '../../art/catalogue'
import type * as clips from './index'
import type { missing } from './missing'

type Missing = { readonly [name in (typeof missing)[number]]: unknown }
declare module '../library/form' {
  interface Register {
    clips: typeof clips & Missing
    pictures: { readonly [name in Painted]: unknown }
  }
}
