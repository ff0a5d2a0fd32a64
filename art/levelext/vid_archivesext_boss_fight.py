"""The smoke clears, and he has kept something for James. Anna and Brown keep him busy, and James lifts what shines."""
import archives as own
import cast
import dream
import figures
import films
import items
import rm_archivesext as room
from places import *
from tonight import TONIGHT

s = Place(TONIGHT, seed=2)


def hall_again():
    room.s = own.hall_within(s)
    room.passage_open()


def clearing():
    hall_again()
    for i in range(9): room.puff(300 + i * 97 % 460, 560 - i * 9, 80 + i * 13 % 50, .6)
    room.shade()
    dream.in_smoke(s, 870, 330, .36)


def three():
    """From the side: each does what he can."""
    hall_again()
    s.glow(470, 330, 260, 280, '#8a5cf0', .6)
    room.shade(True, 'angry')
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.24)
    s.glow(826, 330, 150, 130, '#bff6ff', .8)
    with s.g(at=(1010, 300), scale=(-.34, .34)), cast.lit_by(s, '#b0a4dc', .4):
        figures.side(s, 'james', 'reach', 'angry', True, hold=lambda s, x, y: s.lay(items.mirror_shard, x + 20, y - 60,
            2.6, 20))
    with s.g(at=(290, 330), scale=.33), cast.lit_by(s, '#b0a4dc', .5): figures.side(s, 'brown', 'run', 'angry')
    with s.g(at=(730, 290), scale=(-.31, .31)), cast.lit_by(s, '#b0a4dc', .5): figures.side(s, 'anna', 'run', 'angry')


with s.g('vid_archivesext_boss_fight'):
    for start, draw in ((None, clearing), (.5, three)):
        with s.still(start):
            draw()
            own.bars(s)
films.near(s, 'vid_archivesext_boss_fight', *[lambda: films.mist(s, '#8a5cf0', .4)] * 2)
s.save()
