from haunt import *

haunt('mcgraystudy', ('mcgraycemetery_lvl2', 'mcgraytombchest'), boat=[(694, 446)],
    richardskull=[(470, 590), (1010, 600)], vikingsymbol=[(392, 118), (530, 118), (668, 118)],
    coatofarms=[(392, 312), (490, 312), (588, 312), (686, 312)],
    timesymb=[(768, 128), (994, 128), (820, 466), (930, 470), (600, 500)], tree=[(660, 566), (770, 610)])
