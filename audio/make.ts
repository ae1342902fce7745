/** Makes the sound files of the given ids, or all of them: `npx tsx audio/make.ts [id...]`. */
import { master } from './master'
import { pack } from './pack'
import { recipes } from './recipes'
import { fileOf, sounds } from './sounds'
import { RATE } from './synth'

const wanted = process.argv.slice(2)
const unknown = wanted.filter(id => !sounds.some(sound => sound.id === id))
if (unknown.length) throw new Error(`no such sound: ${unknown.join(', ')}`)

for (const entry of sounds) {
  const { id } = entry
  if (wanted.length && !wanted.includes(id)) continue
  const recipe = recipes[id]
  if (!recipe) throw new Error(`no recipe for ${id}`)
  const sound = master(recipe(), entry)
  pack(sound, entry, `assets/${fileOf(id)}`)
  console.log(`${id} ${(sound.length / RATE).toFixed(2)} s`)
}
