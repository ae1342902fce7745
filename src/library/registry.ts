/** Makes any clip of the game by its name. */
import * as clips from '../clips'
import { Clip } from '../display/clip'
import type { Kind } from '../display/kind'
import { compile, type Source } from './compile'
import type { ClipName, Definition, Instance } from './form'

/** Every clip of the game, by name. */
export const definitions = clips as unknown as { readonly [name: string]: Definition }
const definitionOf = (name: string): Definition => {
  const definition = definitions[name]
  if (!definition) throw new Error(`There is no clip ${name}.`)
  return definition
}

const kinds = new Map<string, Kind>()
const source: Source = {
  isPicture: name => !(name in definitions),
  lengthOf: name => definitionOf(name).frames,
  kindOf,
}

export function kindOf(name: string): Kind {
  let kind = kinds.get(name)
  if (!kind) kinds.set(name, (kind = compile(name, definitionOf(name), source)))
  return kind
}

export const create = <K extends ClipName>(name: K): Instance<K> => new Clip(kindOf(name)) as unknown as Instance<K>

/** Makes a clip that is not in the library. */
export const make = (name: string, definition: Definition): Clip => new Clip(compile(name, definition, source))
