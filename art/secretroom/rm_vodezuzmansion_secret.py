from haunt import *

haunt('vodezuzmansion', ('mcgraytombchest', 'mcgraycemetery_lvl2'), boat=[(1000, 530)],
    richardskull=[(470, 590), (680, 600)], vikingsymbol=[(640, 330), (868, 366), (1010, 340)],
    coatofarms=[(664, 216), (780, 210), (900, 180), (1060, 240)],
    timesymb=[(400, 380), (560, 440), (700, 460), (940, 440), (420, 480)], tree=[(590, 520), (800, 520)])
