"""The racks are gone, and out of the passage comes somebody who was thought to be beaten."""
import archives as own
import cast
import dream
import films
import rm_archivesext as room
from places import *
from tonight import TONIGHT

s = Place(TONIGHT, seed=2)


def wide():
    room.s = own.hall_within(s)
    room.passage_open()
    own.cloud(s, *room.SMOKE, .4)
    room.shade(True, 'talk')
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="34%" cy="48%" r="66%"', ((0, s.m['dark'], 0),
        (1, s.m['dark'], .8))))


def close():
    """His face beside the dream that he keeps for James."""
    dream.quay(s)


with s.g('vid_archivesext_morfeus'):
    for start, draw in ((None, wide), (.5, close)):
        with s.still(start):
            draw()
            own.bars(s)


def he():
    with s.g(at=(980, 330), scale=.92): cast.morpheus(s, 'calm', -14, smoke=True)


films.near(s, 'vid_archivesext_morfeus', lambda: films.mist(s, '#8a5cf0', .4), he)
s.save()
