"""Three weeks later: the other Anna minds the office, James walks through the arch, and Anna and Brown come after
him."""
import cast
import corridor
import films
import greenhouse
import items
import minded
import office
import rm_castlecorridorext as room
from places import *
from tonight import TONIGHT

s = room.s
names, apart = s.g, s.apart
unnamed = lambda name=None, *more, **named: names(None, *more, **named)


@contextlib.contextmanager
def nameless():
    """What the room calls its things means nothing in a film."""
    s.g, s.apart = unnamed, lambda *a, **b: unnamed()
    yield
    s.g, s.apart = names, apart


def office_at_night():
    """She is awake, and James is not."""
    there = minded.room(s)
    minded.at_her_desk(there)
    minded.sleeps_badly(there)


def shut_boxes():
    """Nobody has opened the bust yet."""
    for kind, place in zip(('necklace', 'face'), room.BOXES): s.lay(corridor.little_door, *place, .38, high=0,
        kind=kind)


def james_goes():
    """Out of the dark corridor into the green light. Something waits for him between the plants."""
    garden = Place(TONIGHT, (250, 60, 1116, 500), (683, 300), 800, sun=(-.6, -.6, .35), seed=6, within=s)
    greenhouse.keep_light(garden)
    greenhouse.garden(garden, .1)
    for x, h, way in ((520, 250, 1), (600, 190, -1), (760, 210, 1), (850, 270, -1)):
        wisp(garden, x, 510, h, 44, '#7a3fc8', .75, way)
    s.glow(683, 330, 330, 300, '#f4ffd8', .7)
    with cast.lit_by(s, '#9cb09c', .6): person(s, 683, 606, 290, cast.back, 'james')
    s.glow(683, 612, 420, 50, '#e4f4d0', .8)
    ring = [(683 + 290 * math.cos(v), 340 - 248 * math.sin(v)) for v in (i * math.pi / 28 for i in range(29))]
    hole = [(973, 700), *ring, (393, 700)]
    wall = 'M-40 -20H1406V790H-40Z' + line(hole)
    with s.inside(wall):
        s.p(rect(-40, -20, 1406, 790), s.t('stone', .16))
        rnd = random.Random(3)
        for row in range(11):
            for i in range(-1, 10):
                x, y = i * 160 + row % 2 * 80, 40 + row * 64
                near_ = max(0, 1 - abs(x + 76 - 683) / 620)
                s.p(rect(x + 3, y + 3, x + 157, y + 61), s.slant(s.t('stone', .16 + .34 * near_ + rnd.uniform(0, .05)),
                    s.t('stone', .1 + .22 * near_)), s.t('stone', .03), 2.4)
    for colour, w in ((s.t('stone', .03), 50), (s.t('stone', .5), 42), (s.t('stone', .74), 8)):
        s.p(line(hole, False), 'none', colour, w)
    for x, y in ring[::4]:
        a = math.atan2(y - 340, x - 683)
        s.p([(x - 22 * math.cos(a), y - 22 * math.sin(a)), (x + 22 * math.cos(a), y + 22 * math.sin(a))], 'none',
            s.t('stone', .05), 3)


def no_answer():
    """Anna calls him. The connector shows his face, and that is all."""
    x, y, k = 884, 410, 3.4
    s.glow(x, y - 70, 190, 170, '#7fe0c8', .5)

    def connector():
        s.lay(items.connector, x, y, k, 8, high=1)
        with s.g(at=(x + 9, y - 64), turn=8, scale=.92):
            cast.portrait(s, 'james', 136, 104, 'calm', frame=False)
            s.p(rect(-68, -52, 68, 52), '#12443e', op=.3)
            s.p(rect(-68, 26, 68, 52), '#0c2c2a')
            s.p(rect(-68, -52, 68, 52), 'none', INK, 4)
            for i in (-1, 0, 1): s.oval(i * 24, 39, 5, None, '#d8fff0', op=.5 + .25 * i)
    films.holding(s, x - 14, y + 262, connector, 180, (-2.1, 2.1))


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
    for start, draw in ((0, office_at_night), (.42, james_goes), (.73, they_follow)):
        with s.still(start):
            draw()
            bars(s)
films.near(s, 'vid_castlecorridorext_intro_4', None, no_answer,
    (films.behind(s, 'brown', 470, 380, .8), films.behind(s, 'anna', 760, 400, .8)))
s.save()
