"""The smoke clears. Two stand against one."""
import archives as own
import cast
import rm_archivesext as room
from places import *

s = Place(CHAPTER['extra'], seed=2)


def hall_again():
    room.s = own.hall_within(s)
    room.passage_open()


def clearing():
    hall_again()
    for i in range(9): room.puff(300 + i * 97 % 460, 560 - i * 9, 80 + i * 13 % 50, .6)
    room.shade()


def two():
    """From behind them."""
    hall_again()
    s.glow(470, 330, 260, 280, '#8a5cf0', .6)
    room.shade(True, 'angry')
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.24)
    for x, who in ((206, 'brown'), (768, 'anna')):
        with s.g(at=(x, 330), scale=.92): cast.back(s, who, full=False)


with s.g('vid_archivesext_boss_fight'):
    for start, draw in ((None, clearing), (.5, two)):
        with s.still(start):
            draw()
            own.bars(s)
s.save()
