/** What the doctor and Dozezi say, a line on a frame; the figures that speak hold the sheet on their line. */
import { clip } from '../../library/form'
import { doctorsBubble, ownersBubble, spoken } from '../blocks/speech'
import { stop } from '../actions'

const plain = { x: 83.3, y: -43.3 }
const wide = { ...plain, scale: 1.05 }
const wider = { x: 88.1, y: -43.3, scale: 1.12 }
const widest = { x: 185.4, y: -3.2, scale: 1.57 }
/** She says it to somebody on her other side. */
const turned = { x: 41.3, y: -37.3, scale: 1.31, mirrored: true } as const

export const texbpimsycopy2 = clip(41, spoken(doctorsBubble, {
  8: [plain, ['Hi, Caty!']],
  16: [plain, ['You found', 'them all!']],
  17: [wide, ["Let's give", 'the animals', 'a check-up!']],
  18: [wide, ['Poor Charlie', 'has a fever.']],
  19: [wide, ['Which pet shall', 'we help now?']],
  20: [turned, ['Hello! Please', 'bring your pets', 'one by one.']],
  21: [turned, ['Bruno is all messy.', "Let's clean him up!"], { skew: [0, 180] }],            // the one who says it holds the sheet mirrored
  22: [plain, ['Focus!']],
  23: [plain, ['Bunny has an', 'ear infection.']],
  24: [widest, ["Don't listen to", 'loud music, Bunny.', 'It hurts your ears!']],
  25: [widest, ["Don't worry, Bruno.", 'I will make you', 'feel better!']],
  26: [plain, ['Let me check', 'you, Charlie.', 'Sit still!']],
  27: [wider, ["Don't worry,", "Charlie. It's only", 'a little pinch!']],
  28: [wider, ['Come, Charlie!']],
  29: [plain, ['Wrong!']],
  30: [plain, ['Come on!']],
  31: [plain, ['Pick a tool!']],
  32: [plain, ['You can do it!']],
  33: [plain, ['I love you!']],
  34: [plain, ['This sweater will', 'keep you warm!']],
  39: [wider, ['What happened,', 'Bunny?']],
  40: [wider, ['Oh no, Charlie,', "you're all wet!"]],
}), { 8: stop })

export const texBmarlo1 = clip(11, spoken(ownersBubble, {
  9: [{ x: 0, y: 0 }, ["My Caty's", 'teeth hurt!']],
  10: [{ x: 0, y: 0, scale: 0.95 }, ['Bruno fell', 'and got stuck', 'in a bush!']],
}))
