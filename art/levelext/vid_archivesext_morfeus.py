"""The racks are gone, and out of the passage comes somebody who was thought to be beaten."""
import archives as own
import cast
import films
import rm_archivesext as room
from places import *

s = Place(CHAPTER['extra'], seed=2)


def wide():
    room.s = own.hall_within(s)
    room.passage_open()
    for i in range(16): room.puff(340 + i * 67 % 260, 520 - i * 22, 70 + i * 13 % 40)
    room.shade(True, 'talk')
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="34%" cy="48%" r="66%"', ((0, s.m['dark'], 0),
        (1, s.m['dark'], .8))))


def close():
    """His face, and behind it the flowers of the greenhouse."""
    s.p(rect(0, 0, 1366, 768), s.down('#120e28', '#3a2a70', '#171036'))
    for i, x in enumerate((226, 330, 1010, 1130, 1250, 120)):
        y = 300 + i * 67 % 170
        s.p(f'M{x} 700Q{x + 30} 520 {x} {y}', 'none', s.m['leaf'][2], 12)
        for a in range(0, 360, 60): leaf(s, x, y, 78, a + i * 12, .44, 'cloth', .42)
        s.oval(x, y, 17, None, s.t('gold', .7), s.t('gold', .02), 2)
    s.glow(683, 330, 460, 400, '#8a5cf0', .7)


with s.g('vid_archivesext_morfeus'):
    for start, draw in ((None, wide), (.5, close)):
        with s.still(start):
            draw()
            own.bars(s)


def he():
    with s.g(at=(676, 300), scale=1.15): cast.morpheus(s, 'angry', smoke=True)


films.near(s, 'vid_archivesext_morfeus', lambda: films.mist(s, '#8a5cf0', .4), he)
s.save()
