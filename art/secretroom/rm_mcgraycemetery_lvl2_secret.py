from haunt import *

haunt('mcgraycemetery_lvl2', ('vodezuzmansion', 'mcgraystudy'), boat=[(700, 600)],
    richardskull=[(390, 590), (960, 620)], vikingsymbol=[(620, 230), (760, 200), (880, 250)],
    coatofarms=[(460, 130), (700, 100), (970, 130), (1090, 300)],
    timesymb=[(360, 420), (560, 540), (640, 480), (840, 500), (1050, 560)], tree=[(470, 470), (930, 520)])
