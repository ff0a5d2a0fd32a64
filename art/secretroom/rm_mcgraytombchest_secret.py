from haunt import *

haunt('mcgraytombchest', ('mcgraystudy', 'vodezuzmansion'), boat=[(990, 470)],
    richardskull=[(470, 600), (860, 620)], vikingsymbol=[(500, 300), (800, 320), (960, 320)],
    coatofarms=[(500, 120), (830, 250), (1080, 130), (1090, 330)],
    timesymb=[(640, 366), (720, 366), (900, 460), (340, 520), (780, 560)], tree=[(480, 470), (630, 620)])
