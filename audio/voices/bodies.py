"""Makes the voices that are not plain speech: Pimsy laughing, sobbing and humming, the parrot, the toy and the cat.

Install what speak.py needs, and: pip install scipy pyworld

    python bodies.py                 all of them, into takes/
    python bodies.py catMeowSound    only this one

Everything is worked on as frames: what throat and mouth do every 5 ms. Words come from the speech model; laughs, sobs
and growls are laid out by hand, on vowels of the same voices.
"""

import sys
from dataclasses import dataclass, replace
from functools import cache
from pathlib import Path

import numpy as np
import pyworld
import soundfile
import soxr
from scipy.ndimage import gaussian_filter1d as blur

from speak import EARLY, ENERGY, MODEL_RATE, PITCH, RATE, STEPS, Speaker

STEP = 0.005
KILOHERTZ = np.linspace(0, RATE / 2000, 1025)
DECIBEL = np.log(10) / 10

# Who speaks, how much faster it is played, and the pitch then. The harmonics of a deep voice lie close together and
# show all of the mouth: animals and toys are made of one, since it stays clear when it becomes small and high.
VOICES = {
    'pimsy': ({'jf_nezumi': 0.5, 'af_heart': 0.5}, 1.2, 290),
    'deep': ({'am_santa': 1}, 1.1, 165),
}


def speech(phonemes, speaker, lively=1.0):
    """A recording, and the second at which each phoneme is heard."""
    timbre, faster, hertz = VOICES[speaker]
    model = Speaker(phonemes, timbre, timbre)
    steps = model.natural_lengths().round().clip(1)
    steps[0], steps[-1] = max(12, steps[0]), 8
    pitch, energy = model.run([PITCH, ENERGY], steps)
    middle = np.exp(np.log(pitch[pitch > 60]).mean())
    pitch = hertz / faster * (pitch / middle).clip(0.6, 1.7) ** lively
    (sound,) = model.run(['audio'], steps, pitch, energy)
    sound = soxr.resample(sound.astype(float), MODEL_RATE * faster, RATE)
    return sound, (steps.cumsum() - EARLY + 0.5) / STEPS / faster


def spectrum(*points):
    """Decibels at some kilohertz, as the logarithm of power at every frequency."""
    return DECIBEL * np.interp(KILOHERTZ, *zip(*points))


def shorter(rows, size):
    """Spectra, seen through a throat that many times shorter."""
    return np.stack([np.interp(KILOHERTZ / size, KILOHERTZ, row) for row in rows])


@dataclass
class Frames:
    """What a body does every 5 ms: its pitch, and for each frequency how loud it is and which share of it is breath."""

    pitch: np.ndarray
    mouth: np.ndarray
    breath: np.ndarray

    def along(self, points):
        """For each frame, a value that is given at some seconds."""
        return np.interp(np.arange(len(self.pitch)) * STEP, *zip(*points))

    def timed(self, heard, wanted):
        """What is heard at some seconds comes at others."""
        at = np.interp(np.arange(0, wanted[-1], STEP), wanted, heard) / STEP
        low = at.astype(int).clip(0, len(self.pitch) - 2)
        part = (at - low).clip(0, 1)[:, None]
        mouth, breath = (rows[low] * (1 - part) + rows[low + 1] * part for rows in (self.mouth, self.breath))
        return Frames(self.pitch[np.where(part[:, 0] < 0.5, low, low + 1)], mouth, breath)

    def throat(self, size):
        return replace(self, mouth=shorter(self.mouth, size), breath=shorter(self.breath, size))

    def tuned(self, hertz, *semitones):
        """At another pitch, and by some semitones higher at some seconds."""
        bend = blur(self.along(semitones or [(0, 0)]), 6)
        return replace(self, pitch=self.pitch * hertz / np.median(self.pitch[self.pitch > 0]) * 2 ** (bend / 12))

    def sung(self, *hertz):
        """At a pitch that is given at some seconds, whatever it was."""
        return replace(self, pitch=np.where(self.pitch > 0, np.exp(blur(np.log(self.along(hertz)), 6)), 0))

    def louder(self, *decibels):
        return replace(self, mouth=self.mouth + DECIBEL * self.along(decibels)[:, None])

    def coloured(self, *decibels):
        return replace(self, mouth=self.mouth + spectrum(*decibels))

    def sound(self):
        breath = np.clip(self.breath, 0.001, 1 - 1e-9)
        return pyworld.synthesize(self.pitch, np.exp(self.mouth), breath, RATE, STEP * 1000)


def heard(sound):
    """The frames of a recording."""
    pitch, seconds = pyworld.harvest(sound, RATE, f0_floor=90, f0_ceil=700, frame_period=STEP * 1000)
    pitch = pyworld.stonemask(sound, pitch, seconds, RATE)
    mouth = np.log(pyworld.cheaptrick(sound, pitch, seconds, RATE) + 1e-14)
    return Frames(pitch, mouth, pyworld.d4c(sound, pitch, seconds, RATE))


def words(*score, speaker='pimsy', lively=1.0):
    """Speech, from (phonemes, the second at which they begin); the last of them is where the voice ends."""
    sound, starts = speech(''.join(phonemes for phonemes, _ in score), speaker, lively)
    frames = heard(sound)
    loud = blur(frames.mouth[:, 10:150].max(axis=1), 2)
    end = np.flatnonzero((frames.pitch > 0) & (loud > loud.max() - 16 * DECIBEL))[-1] * STEP - 0.02
    begins = np.minimum(starts[np.cumsum([0] + [len(phonemes) for phonemes, _ in score[:-1]])], end)
    wanted = [second for _, second in score]
    lead, last = min(wanted[0], 0.06), wanted[-1]
    first = wanted[0] - lead
    frames = frames.timed([begins[0] - lead, *begins, end + 0.06], [first, *wanted, last + 0.08])
    return frames.louder((first, -60), (first + 0.02, 0), (last, 0), (last + 0.03, -4), (last + 0.08, -50))


# How breath out differs from a voice in the same mouth, how breath in sounds, where a bright voice is brighter, and
# which share of any voice is hiss.
OUTWARD = spectrum((0, -45), (0.2, -30), (0.4, -8), (0.7, -3), (3.5, 2))
INWARD = spectrum((0, -45), (0.45, -22), (0.8, -8), (1.2, 0), (1.9, -7), (2.6, -2), (3.8, -11), (5, -9), (10, -28))
INWARD -= np.log(np.exp(INWARD).sum())
BRIGHT = np.interp(KILOHERTZ, [1.2, 4], [0, 1])
HISS = np.interp(KILOHERTZ, [0, 2.5, 6, 9], [0.02, 0.08, 0.75, 0.95]) ** 2


@cache
def shape(vowel, speaker):
    """How a mouth colours the voice while it speaks a vowel or hums an m."""
    word = 'ʌmˈʌ.' if vowel == 'm' else f'hˈ{vowel}d.'
    sound, starts = speech(word, speaker, 0.6)
    start, end = starts[word.index(vowel) :][:2]
    mouth = heard(sound).mouth[int((start + 0.015) / STEP) : int((end - 0.015) / STEP)].mean(axis=0)
    return mouth - np.log(np.exp(mouth[5:300]).sum())


class Body:
    """A body without words: gestures of mouth, breath and voice are laid along a line of time."""

    def __init__(self, seconds, speaker='pimsy', size=1.0, bright=6, airy=0, tremor=0.0, seed=1):
        self.time = np.arange(0, seconds, STEP)
        self.speaker, self.size, self.bright, self.airy, self.tremor = speaker, size, bright, airy, tremor
        self.chance = np.random.default_rng(seed)
        self.vowels, self.pitches = [(0, 'm')], [(0, 300)]
        self.tone, self.out, self.into = np.full((3, len(self.time)), -90.0)

    def level(self, at, length, loud, swell, rise, fall):
        edge = np.clip(np.minimum((self.time - at) / rise, (at + length + fall - self.time) / fall), 0, 1)
        swelling = np.interp(self.time, np.linspace(at + rise, at + length, len(swell)), swell)
        return loud + swelling + 40 * np.log10(np.sin(np.pi / 2 * edge) + 0.01)

    def mouth(self, at, length, vowels):
        self.vowels += zip(np.linspace(at, at + length, len(vowels)), vowels)

    def breathe(self, at, length, loud, swell=(-4, 0, -3), fall=0.07):
        self.out = np.maximum(self.out, self.level(at, length, loud, swell, 0.03, fall))

    def gasp(self, at, length, loud=-17):
        self.into = np.maximum(self.into, self.level(at, length, loud, (-7, -2, 0, -1), 0.03, 0.02))

    def voice(self, at, length, hertz, loud=0, swell=(-2, 0, -4, -8), rise=0.03, fall=0.04):
        self.tone = np.maximum(self.tone, self.level(at, length, loud, swell, rise, fall))
        self.pitches += zip(np.linspace(at, at + length, len(hertz)), hertz)

    def ha(self, at, vowel, hertz, loud=0, length=0.1, fall=4, before=0.08):
        """A syllable of laughter: breath, a short voice that falls by some semitones, breath."""
        self.mouth(at - before, before + length + 0.06, vowel * 2)
        self.breathe(at - before, before + length + 0.02, loud - 9, (-4, 0, -3, -4, -4, -3))
        self.voice(at, length, [hertz * 2 ** (step / 12) for step in (-1, 0, -0.4 * fall, -fall)], loud, rise=0.055)

    def hum(self, at, length, hertz, loud=0, swell=(-3, 0, -2, -6), rise=0.06, fall=0.1):
        self.mouth(at - 0.03, length + 0.06, 'mm')
        self.breathe(at - 0.06, length + 0.06, loud - 17, (0, -4, -6, -4), fall)
        self.voice(at, length, hertz, loud, swell, rise, fall)

    def wander(self, slowness):
        noise = blur(self.chance.standard_normal(len(self.time)), slowness)
        return noise / noise.std()

    def frames(self):
        tremor = self.tremor * (np.sin(2 * np.pi * 7.5 * self.time + 2 * self.wander(20)) + 0.6 * self.wander(4))
        seconds, hertz = zip(*sorted(self.pitches))
        pitch = np.exp(blur(np.interp(self.time, seconds, np.log(hertz)), 2) + tremor + 0.012 * self.wander(1.2))

        seconds, vowels = zip(*sorted(self.vowels))
        rows = np.stack([shape(vowel, self.speaker) for vowel in vowels])
        place = np.interp(self.time, seconds, np.arange(len(rows)))
        low = place.astype(int).clip(0, max(0, len(rows) - 2))
        part = (place - low)[:, None]
        mouth = shorter(blur(rows[low] * (1 - part) + rows[(low + 1) % len(rows)] * part, 2, axis=0), self.size)
        alive = blur(blur(self.chance.standard_normal(mouth.shape), 4, axis=0), 25, axis=1)
        mouth += 1.5 * DECIBEL * alive / alive.std()

        levels = self.tone + 60 * tremor, self.out + self.airy, self.into
        tone, out, into = (blur(level, 0.8)[:, None] for level in levels)
        voice = np.exp(mouth + DECIBEL * (tone + (self.bright + 0.25 * np.maximum(tone, -30)) * BRIGHT))
        noise = voice * HISS + np.exp(mouth + OUTWARD + DECIBEL * out)
        noise += np.exp(shorter([INWARD], self.size) + DECIBEL * into)
        both = voice * (1 - HISS) + noise
        return Frames(pitch, np.log(both), np.sqrt(noise / both))

    def sound(self):
        return self.frames().sound()


def rasp(sound, hertz, depth):
    """A rattle in the throat."""
    seconds = np.arange(len(sound)) / RATE
    knots = np.arange(0, seconds[-1] + 0.05, 0.02)
    uneven = np.interp(seconds, knots, np.random.default_rng(1).standard_normal(len(knots)))
    turns = np.cumsum(hertz * (1 + 0.12 * uneven)) / RATE
    return sound * (1 - depth * (0.5 + 0.5 * np.cos(2 * np.pi * turns)) ** 1.5)


def mix(*parts):
    """Sounds one over the other, each with its peak."""
    both = np.zeros(max(len(sound) for sound, _ in parts))
    for sound, peak in parts:
        both[: len(sound)] += sound * peak / np.abs(sound).max()
    return both


def breath_in(at, length, size=1.0):
    body = Body(at + length + 0.05, size=size)
    body.gasp(at, length, 0)
    return body.sound()


def laugh():
    """Two bursts with a breath after each; it goes round."""
    body = Body(147000 / RATE, bright=4, seed=3)
    for syllable in [
        (0.065, 'æ', 410, -2, 0.12, 3),
        (0.255, 'æ', 500, -0.5, 0.095, 3.5),
        (0.45, 'æ', 545, 0, 0.105, 4.5),
        (0.655, 'æ', 505, -2, 0.09, 4),
        (0.875, 'æ', 460, -3, 0.1, 4.5),
        (1.115, 'æ', 405, -5.5, 0.105, 5),
        (1.36, 'æ', 350, -9, 0.12, 4),
        (1.84, 'æ', 440, -2, 0.12, 2.5),
        (2.02, 'æ', 530, 0, 0.09, 3),
        (2.195, 'æ', 545, -1.5, 0.1, 4),
        (2.39, 'æ', 490, -2, 0.09, 4),
        (2.615, 'æ', 430, -4.5, 0.11, 5),
        (2.865, 'æ', 370, -8, 0.12, 4.5),
    ]:
        body.ha(*syllable)
    body.gasp(1.55, 0.17, -22)
    body.gasp(3.07, 0.18, -21)
    return body.sound()[:147000]


def sly_giggle():
    body = Body(0.95, bright=4, seed=5)
    body.ha(0.07, 'i', 450, -1, 0.095, -1)
    body.ha(0.25, 'i', 545, 0, 0.1, 3)
    body.ha(0.44, 'ɪ', 510, -1.5, 0.095, 3.5)
    body.ha(0.65, 'i', 450, -4, 0.13, 4)
    return body.sound()


def worried_hum():
    body = Body(3.1, bright=0, tremor=0.008, seed=8)
    body.hum(0.07, 0.55, [265, 290, 340, 330, 270], swell=(-4, 0, -2, -8))
    body.hum(1.1, 0.17, [330, 340, 320], -3)
    body.hum(1.36, 0.36, [335, 375, 340, 285], -1)
    body.hum(2.14, 0.7, [270, 275, 320, 330, 290, 240], -2)
    return body.sound()


def sobbing():
    """Shaky breaths in through the nose, each with some hums that sink."""
    body = Body(3.95, bright=2, tremor=0.03, seed=9)
    for at, hertz, loud, *short, long in [
        (0, 430, 0, 0.25, 0.41),
        (0.79, 460, 0, 0.22, 0.34, 0.47),
        (1.58, 420, -1.5, 0.27, 0.43),
        (2.38, 400, -3, 0.24, 0.4),
    ]:
        body.gasp(at + 0.01, 0.06, -19)
        body.gasp(at + 0.11, 0.08)
        for i, begin in enumerate(short):
            top = hertz * (1 - 0.06 * i)
            body.hum(at + begin, 0.08, [top * 0.97, top, top * 0.93], loud - 1.5 * i, (-3, 0, -4), 0.04, 0.07)
        top = hertz * (1 - 0.06 * len(short))
        body.hum(at + long, 0.2, [top * 0.97, top, top * 0.78], loud - 1.5 * len(short), (-2, 0, -4, -9), 0.04, 0.07)
    body.gasp(3.18, 0.2, -18)
    body.hum(3.5, 0.3, [350, 360, 320, 280], -6)
    return body.sound()


def crying():
    body = Body(2, bright=8, tremor=0.02, seed=12)
    for at, hertz in (0.09, 500), (1.13, 460):
        body.gasp(at - 0.09, 0.07)
        body.mouth(at, 0.72, 'uʌæææ')
        tune = [hertz * part for part in (0.8, 1, 0.98, 0.9, 0.72)]
        body.voice(at, 0.72, tune, 0, (-6, 0, -1, -3, -9), fall=0.1)
    return body.sound()


def babble():
    return words(('bˈɑ', 0.03), ('bu', 0.35), ('dˈɑ', 0.62), ('!', 0.9)).tuned(340).sound()


def oh_no():
    oh = words(('ˈO ', 0.45), ('n', 0.82), ('ˈoʊ', 0.95), ('!', 1.68)).tuned(370, (0.9, 1), (1.7, -1))
    return mix((oh.sound(), 1), (breath_in(0.01, 0.3, size=0.85), 0.2))


def squawk(hertz, bends, *score):
    frames = words(*score, speaker='deep', lively=1.2).throat(1.35).tuned(hertz, *bends)
    return rasp(frames.coloured((0, -12), (0.6, -6), (1.5, 4), (3.5, 6), (6, 0), (22, -6)).sound(), 75, 0.65)


def parrot_no():
    first = squawk(500, [(0, 0)], ('n', 0.03), ('ˈO', 0.1), ('!', 0.38))
    second = squawk(540, [(0.62, 1), (1.06, -3)], ('n', 0.62), ('ˈO', 0.7), ('!', 1.04))
    return mix((first, 0.9), (second, 1))


def parrot_ouch():
    return squawk(560, [(0, 2), (0.1, 4), (0.4, -4)], ('ˈW', 0.02), ('ʧ', 0.38), ('!', 0.52))


def parrot_sobbing():
    body = Body(1.5, 'deep', 1.35, tremor=0.04, seed=14)
    for at, hertz, loud in (0, 500, 0), (0.8, 450, -2):
        body.gasp(at, 0.06)
        body.gasp(at + 0.09, 0.07, -15)
        body.mouth(at + 0.18, 0.42, 'ʌɔuu')
        tune = [hertz * part for part in (0.9, 1, 0.95, 0.8, 0.66)]
        body.voice(at + 0.2, 0.36, tune, loud, (-2, 0, -2, -5, -10), fall=0.07)
    return rasp(body.sound(), 48, 0.4)


def toy_love():
    """A squeeze, then a note on each beat of the machine."""
    frames = words(('ˈI', 0.17), ('lˈʌv', 0.46), ('j', 0.8), ('ˈu', 0.88), ('!', 1.62), speaker='deep').throat(1.35)
    beats, notes = np.array([(0.17, 440), (0.5, 554), (0.83, 659), (1.17, 554), (1.5, 659)]).T
    beat = np.searchsorted(beats, np.arange(len(frames.pitch)) * STEP + 0.03).clip(1) - 1
    frames.pitch = np.where(frames.pitch > 0, notes[beat], 0)
    gate = [(at + after, loud) for at in beats for after, loud in ((-0.04, -10), (-0.02, 0), (0.17, -1), (0.24, -8))]
    frames = frames.louder(*gate).louder((0.75, 0), (0.85, 7))
    small = frames.coloured((0, -40), (0.45, -20), (0.8, 0), (4.5, 2), (6, -15), (9, -40))
    squeak = Body(0.2, size=1.5, seed=18)
    squeak.mouth(0, 0.14, 'ii')
    squeak.breathe(0, 0.12, -8)
    squeak.voice(0.01, 0.1, [700, 1150, 1050])
    return mix((small.sound(), 1), (squeak.sound(), 0.3))


def meow():
    frames = words(('m', 0), ('i', 0.07), ('ˈa', 0.2), ('ʊ', 0.5), ('!', 1), speaker='deep', lively=0.3).throat(1.65)
    frames = frames.sung((0, 440), (0.1, 520), (0.27, 700), (0.42, 690), (0.7, 570), (1.05, 400))
    return frames.louder((0, -8), (0.2, -1), (0.27, 3), (0.5, 0), (1, -9)).sound()


def cat_refuses():
    """A growl with shut mouth that wavers as she shakes her head, and a "Meh!"."""
    growl = Body(1.4, 'deep', 1.5, bright=9, seed=15)
    growl.mouth(0, 1.33, 'mm')
    growl.breathe(0, 1.3, -9)
    wavering = [215, 250, 215, 255, 220, 265, 225, 270, 240]
    growl.voice(0, 1.28, wavering, 0, (-8, -2, -5, -1, -4, 0, -4, 0, -6), 0.08, 0.05)
    meh = words(('m', 1.34), ('ˈɛ', 1.42), ('!', 1.7), speaker='deep').throat(1.6).tuned(400, (1.4, 2), (1.75, -4))
    return mix((rasp(growl.sound(), 30, 0.95), 0.8), (meh.sound(), 1))


def cat_laugh():
    """A "mya" each time she throws her head back, and what is left of the breath."""
    body = Body(3.3, 'deep', 1.6, bright=3, airy=-7, seed=17)
    for at, hertz, loud, *rest in [
        (0.03, 430, -1, (0.22, 0.96, 0.08), (0.37, 0.86, 0.08)),
        (0.57, 500, 0, (0.2, 1, 0.07), (0.34, 0.94, 0.07)),
        (1.11, 470, -1, (0.26, 0.9, 0.12)),
        (1.65, 450, -1, (0.19, 1.05, 0.07), (0.33, 0.96, 0.08)),
        (2.19, 490, -2, (0.22, 0.93, 0.07), (0.37, 0.82, 0.09)),
        (2.74, 420, -4, (0.27, 0.84, 0.14)),
    ]:
        body.mouth(at, 0.17, 'miææ')
        body.voice(at, 0.14, [hertz * 0.8, hertz * 1.15, hertz], loud, (-8, 0, -5))
        for after, part, length in rest:
            body.ha(at + after, 'æ', hertz * part, loud - 12 * after, length, 4, 0.05)
    return body.sound()


def gargle():
    """The throat alone: the water in it is mixed over the recording."""
    body = Body(2.1, 'deep', 1.5, bright=4, seed=19)
    body.mouth(0.02, 1.95, 'ɑɑʌɑ')
    body.breathe(0, 2, -10)
    body.voice(0.03, 1.9, [300, 340, 325, 390, 370, 420, 400, 350], 0, (-5, 0, -1, -3, 0, -2, -6), 0.08, 0.12)
    return rasp(body.sound(), 17, 0.97)


SOUNDS = {
    'tenseSound': worried_hum,
    'sobbingSound': sobbing,
    'crySound': crying,
    'laughSound': laugh,
    'talkSound': babble,
    'pimsyCunningSound': sly_giggle,
    'shockSound': oh_no,
    'charlieNoSound': parrot_no,
    'charlieSobbingSound': parrot_sobbing,
    'charlieScreamSound': parrot_ouch,
    'toyLoveSound': toy_love,
    'catMeowSound': meow,
    'catAngrySound': cat_refuses,
    'catLaughSound': cat_laugh,
    'gargleSound': gargle,
}

if __name__ == '__main__':
    takes = Path(__file__).parent / 'takes'
    takes.mkdir(exist_ok=True)
    for name in sys.argv[1:] or SOUNDS:
        sound = SOUNDS[name]()
        edge = np.minimum(1, np.arange(len(sound)) / (0.003 * RATE))
        soundfile.write(takes / f'{name}.flac', sound * edge * edge[::-1] * 10 ** (-3 / 20) / np.abs(sound).max(), RATE)
