"""Who says what, and how.

A phrase is the second at which it begins, and its sounds. The sounds are written in the model's alphabet: mostly
the phonetic one, but A as in "day", I as in "my", O as in "go", W as in "now", and T for the soft t of "better". A stress
mark stands before its vowel. Spaces, commas and the mark at the end shape the melody.

hertz   mean pitch
pace    how much slower than the model by itself
lively  how much the pitch moves; 1 is the model's own way
notes   lifts each syllable by so many semitones
rise    the last syllable goes up by about so many semitones; without it, it falls
like    spoken as in a line of so many sounds; by itself the model says a single word flatly
size    how much smaller than a woman's the mouth is
timbre, melody: shares of the model's voices in the sound of the voice, and in the way of speaking
"""


def pimsy(*phrases, **manner):
    return dict(phrases=phrases, timbre={'jf_nezumi': .5, 'af_heart': .5}, melody={'af_heart': .5, 'af_bella': .5},
                size=1.2, hertz=295, pace=1.5) | manner


def calm(*phrases, **manner):
    return pimsy(*phrases, **dict(hertz=272, lively=1.1) | manner)


def dozezi(*phrases, **manner):
    return dict(phrases=phrases, timbre={'af_bella': .5, 'af_heart': .5}, melody={'af_bella': 1},
                size=1.02, hertz=208, pace=1.2) | manner


LINES = {
    'watchSound': pimsy((0, 'hˈɑː?'), pace=1.2, rise=16),  # Haa?
    'voDressSound': pimsy((0, 'hˈɛlp mi dɹˈɛs ˈʌp '), (1.2, 'æz ɐ dˈɑktəɹ!')),  # Help me dress up as a doctor!
    'noSound': pimsy((0, 'nˈO, '), (.32, 'nˈO!'), pace=.9, hertz=310, lively=1.39, melody={'af_heart': 1}, like=200),  # No, no!
    'voCoatSound': pimsy((0, 'nˈW mI ɡlˈʌvz!'), pace=1.2),  # Now my gloves!
    'surpriseSound': pimsy((.42, 'ˈɑːː!'), pace=2.2, hertz=305),  # Aah!
    'awesomeSound': pimsy((0, 'ˈɔsᵊm!'), pace=1.3, hertz=285, lively=1, notes=[-2, 2], melody={'jf_nezumi': 1}),  # Awesome!
    'voPickSound': pimsy(  # Help me find all my doctor's tools!
        (0, 'hˈɛlp mi fˈInd, '), (1.25, 'ˈɔl mI dˈɑktəɹz '), (2.6, 'tˈulz!')),
    'voSelectToolSound': pimsy((0, 'pˈɪk ɐ tˈuᵊl!'), pace=1.3, rise=1),  # Pick a tool!
    'youCanDoItSound': pimsy((.1, 'ju kæn dˈu ɪt!'), notes=[-3, 0, 3, 0]),  # You can do it!
    'comeonSound': pimsy((0, 'kˈʌm ˈɔn!'), pace=1.36, notes=[0, 3], rise=1),  # Come on!
    'wrongSound': pimsy((0, 'ɹˈɔːŋɡ!'), pace=1.36, hertz=305, lively=1.66, rise=1, melody={'af_sarah': .5, 'af_aoede': .5}, like=250),  # Wrong!
    'focusSound': pimsy((0, 'fˈOkəs!'), pace=1.456, melody={'af_heart': 1}),  # Focus!
    'oopsSound': pimsy((0, 'ˈups!'), pace=1.2, hertz=310),  # Oops!
    'superbSound': pimsy((.1, 'supˈɜɹb!'), pace=1.3, hertz=310),  # Superb!
    'youDidSound': pimsy((0, 'ju fˈWnd '), (.85, 'ðˌɛm ˈɔl!'), notes=[-3, 2, 0, 4], hertz=300, pace=1.9),  # You found them all!
    'TorchSound': pimsy((.1, 'tˈɔɹʧ.'), pace=2.5, hertz=305, lively=1.44),  # Torch!
    'ThermoSound': pimsy((.06, 'θɜɹmˈɑmətəɹ!'), pace=1.4, melody={'af_heart': 1}),  # Thermometer!
    'InjectSound': pimsy((0, 'ˌɪnʤˈɛkʃən.'), pace=1.35, hertz=305, lively=1.4, rise=2, melody={'af_kore': .5, 'jf_nezumi': .5}, like=20),  # Injection!
    'BandaidSound': pimsy((.04, 'bˈændˌAd!'), pace=1.35, hertz=300, lively=1.37, melody={'af_sarah': .5, 'af_aoede': .5}, like=160),  # Band-aid!
    'StethoSound': pimsy((0, 'stˈɛθəskˌOp!'), pace=1.7, hertz=290, lively=1, melody={'af_sarah': 1}, like=40),  # Stethoscope!
    'SyrupSound': pimsy((.17, 'sˈɪɹɪp.'), pace=1.6, hertz=290, lively=1.1, like=250),  # Syrup!
    'TweezerSound': pimsy((0, 'twˈizəɹz!'), pace=1.65, hertz=310, lively=1.5, melody={'jf_nezumi': .5, 'af_heart': .5}, like=80),  # Tweezers!
    'letsGiveSound': pimsy((0, 'lˈɛts ɡˈɪv ði ˈænəmᵊlz '), (1.88, 'ɐ ʧˈɛkˌʌp!'), pace=1.9),  # Let's give the animals a check-up!
    'oneByOneSound': pimsy(  # Hello! Please bring your pets one by one.
        (0, 'həlˈO! '), (1.1, 'plˈiz bɹˈɪŋ jʊɹ pˈɛts, '), (2.58, 'wˈʌn bI wˈʌn.'), pace=1.7),
    'ashOKSound': dozezi((0, 'ˌOkˈA!'), pace=1.1),  # Okay!
    'choosePetSound': pimsy((0, 'wˌɪʧ pˈɛt '), (.75, 'ʃˌæl wi hˈɛlp nˈW?'), rise=9, pace=1.9),  # Which pet shall we help now?
    'whatHappendSound': pimsy(  # What happened, Bunny?
        (0, 'wˈʌt hˈæpənd, '), (.98, 'bˈəni?'), rise=9, hertz=280, pace=1.2, lively=1.44, melody={'af_heart': 1}),
    'infectionSound': calm((0, 'bˈənˌi hæz ɐn ˈɪɹ ɪnfˈɛkʃən.'), pace=1.7, melody={'af_heart': 1}),  # Bunny has an ear infection.
    'musicDontSound': calm(  # Don't listen to loud music, Bunny. It hurts your ears!
        (0, 'dˈOnt lˈɪsᵊn tə lˈWd mjˈuzɪk, '), (1.75, 'bˈəni. '), (2.65, 'ɪt hˈɜɹts jʊɹ ˈɪɹz!'), hertz=280, pace=1.65, melody={'af_heart': 1}),
    'brunoStuckSound': dozezi(  # Bruno fell and got stuck in a bush!
        (.15, 'bɹˈunO fˈɛl '), (1.05, 'ænd ɡˌɑt stˈʌk ɪn ɐ bˈʊʃ!'), pace=1.3),
    'dontWorrySound': calm(  # Don't worry, Bruno. I will make you feel better! (Before that he barks.)
        (.6, 'dˈOnt wˈɜɹi, bɹˈunO. '), (2.07, 'I wɪl mˌAk ju fˈil bˈɛTəɹ!')),
    'messyBrunoSound': pimsy(  # Bruno is all messy. Let's clean him up!
        (0, 'bɹˈunO ɪz ˈɔl mˈɛsi. '), (2.3, 'lˈɛts klˈin hˌɪm ˈʌp!'), pace=1.8),
    'comeCharlieSound': pimsy((0, 'kˈʌm, '), (.5, 'ʧˈɑɹli!'), pace=1.2, notes=[0, 4, 0]),  # Come, Charlie!
    'wetSound': pimsy((.08, 'ˈO nˈO, '), (.95, 'ʧˈɑɹli, '), (1.75, 'jʊɹ ˈɔl wˈɛt!')),  # Oh no, Charlie, you're all wet!
    'letMeCheckSound': pimsy((0, 'lˈɛt mi ʧˈɛk ju, ʧˈɑɹli. '), (2, 'sˈɪt stˈɪl!')),  # Let me check you, Charlie. Sit still!
    'sufferSound': calm((.05, 'pˈʊɹ ʧˈɑɹli hæz ɐ fˈivəɹ.')),  # Poor Charlie has a fever.
    'dontWorryCharlieSound': calm(  # Don't worry, Charlie. It's only a little pinch!
        (0, 'dˈOnt wˈɜɹi, ʧˈɑɹli. '), (2, 'ɪts ˈOnli ɐ lˈɪTᵊl pˈɪnʧ!'), pace=1.55),
    'iLoveYouSound': pimsy((.08, 'I lˈʌv jˈu!'), hertz=285, pace=1.4, lively=1.44, melody={'af_heart': 1}),  # I love you!
    'sweaterSound': pimsy(  # This sweater will keep you warm!
        (0, 'ðɪs swˈɛTəɹ '), (1.1, 'wɪl kˈip ju '), (2.04, 'wˈɔɹm!'), hertz=285, pace=1.95),
    'cavitySound': dozezi((.2, 'mI kˈATiz tˈiθ hˈɜɹt!'), pace=1.5),  # My Caty's teeth hurt!
    'hiKatySound': pimsy((.05, 'hˈI, kˈATi!'), pace=1.2, notes=[0, 4, 0]),  # Hi, Caty!
    'byeSound': pimsy((.05, 'bˈI bˈI!'), pace=2.24, hertz=305, lively=1.44, melody={'af_bella': 1}),  # Bye-bye!
    'voGlovesSound': pimsy((0, 'ˈɔl '), (.4, 'ɹˈɛdi!'), pace=1.95, hertz=305, lively=1.44, melody={'af_bella': 1}),  # All ready!
}
