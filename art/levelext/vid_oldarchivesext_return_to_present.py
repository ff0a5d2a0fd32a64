"""The parchment is found, and around Anna the hall grows old again."""
import archives as own
import cast
import films
import items
import rm_archivesext as room
from places import *

s = Place(CHAPTER['extra'], seed=2)


def found():
    """In the light of the candles, on the gilded desk."""
    for i in range(7): s.board((-20, 80 + i * 100), (1390, 76 + i * 100), 102, s.m['wood'], .36 - .02 * (i % 2), seed=i)
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="47%" r="58%"', ((0, s.m['dark'], 0),
        (1, s.m['dark'], .86))))
    s.glow(683, 360, 460, 360, s.m['lamp'][4], .8)
    s.lay(items.hypnosis_parchment, 683, 362, 4.2, -4, high=1.2)


def present():
    """Mist of the other time still hangs at the edges."""
    room.s = own.hall_within(s)
    own.walls(room.s)
    room.young_wall()
    room.clock_case()
    clear = 0, '#d8fff0', 0
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="52%" r="60%"', (clear, (.4, '#d8fff0', .1),
        (1, '#d8fff0', .9))))
    person(s, 620, 640, 400, cast.back, 'anna')


with s.g('vid_oldarchivesext_return_to_present'):
    for start, draw in ((None, found), (.5, present)):
        with s.still(start):
            draw()
            own.bars(s)
films.near(s, 'vid_oldarchivesext_return_to_present', lambda: films.flakes(s, 24, '#ffd98a', 3, .7),
    lambda: films.mist(s, '#d8fff0', .5))
s.save()
