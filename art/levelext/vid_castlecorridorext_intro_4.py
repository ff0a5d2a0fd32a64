"""Three weeks later: the castle before sunrise, James who walks through the arch, and Anna and Brown who
come after him."""
import cast
import castle
import corridor
import films
import rm_castlecorridorext as room
from places import *

s = room.s
names, apart = s.g, s.apart
unnamed = lambda name=None, *more, **named: names(None, *more, **named)


@contextlib.contextmanager
def nameless():
    """What the room calls its things means nothing in a film."""
    s.g, s.apart = unnamed, lambda *a, **b: unnamed()
    yield
    s.g, s.apart = names, apart


def it_calls():
    """Before sunrise, its gate is open and there is a light in the keep."""
    castle.scene(s, early=True)
    castle.friends(s, ((430, 'brown', ('down', 'down')), (520, 'anna', ('down', 'down'))))


def shut_boxes():
    """Nobody has opened the bust yet."""
    for kind, place in zip(('necklace', 'face'), room.BOXES): s.lay(corridor.little_door, *place, .38, high=0,
        kind=kind)


def james_goes():
    """Through the arch, into the green light."""
    with names(at=(-6, -190), scale=1.78), nameless():
        room.hall()
        room.arch()
        room.gate(1, 0, False)
        room.magister()
        shut_boxes()
        person(s, 332, 496, 226, cast.back, 'james')
    s.shine(520, 380, 260, 330, s.m['light'], .4)


def they_follow():
    with nameless():
        room.hall()
        room.arch()
        room.gate()
        room.archives()
        room.balcony()
        room.drapes(1)
        room.magister()
        shut_boxes()
        room.table_with_cups()
        s.finish(.5)


with s.g('vid_castlecorridorext_intro_4'):
    for start, draw in ((0, it_calls), (.44, james_goes), (.71, they_follow)):
        with s.still(start):
            draw()
            bars(s)
films.near(s, 'vid_castlecorridorext_intro_4', lambda: castle.meadow(s),
    lambda: films.pillar(s, s.m['stone'], 1310), (films.behind(s, 'brown', 470, 380, .8),
        films.behind(s, 'anna', 760, 400,
    .8)))
s.save()
