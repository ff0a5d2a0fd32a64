"""An empty throne, an empty suit of armour. Then it turns its head."""
import cast
import films
import rm_throneroom as room
from places import *

s = room.s = Place(CHAPTER['three'], (404, 128, 962, 420), (683, 292), 760, seed=8)


def empty():
    """The throne, from the door."""
    room.hall()
    at, up = dais(s, 683, 492, 372, 150, 3, 13, 20)
    room.the_throne((at(0, 14), up))
    for x in (196, 1176): column(s, x, 560, 480, 62, gold=True)
    room.near()
    s.finish()


def armour():
    """Nobody is in it."""
    with s.g(at=(-960, -230), scale=1.5):
        room.hall()
        room.dummies()
        room.knight()
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .6), (s.m['dark'], 0), (s.m['dark'], .5)))


def awake():
    s.shell('stone', 'chequer', 'vault', ceiling_rise=150, ceiling_ribs=4, floor_size=40, wall_tall=27, wall_lit=.3)
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.4)
    s.glow(683, 330, 460, 340, s.m['lamp'][2], .45)


with s.g('vid_throneroom_intro_3'):
    for start, picture in ((0, empty), (.43, armour), (.7, awake)):
        with s.still(start):
            picture()
            bars(s)


def it():
    with s.g(at=(690, 310), scale=1.06): cast.knight(s, 'angry', -14)


films.near(s, 'vid_throneroom_intro_3', lambda: (films.pillar(s, s.m['stone'], 40, 190), films.pillar(s, s.m['stone'],
    1330, 190)), lambda: films.flakes(s, 20, '#cfd6ff', 3, .6), it)
s.save()
