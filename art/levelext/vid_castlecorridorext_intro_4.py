"""Three weeks later: the castle before sunrise, James who walks through the arch, and Anna and Brown who
come after him."""
import cast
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


def tower(x, foot, w, h, roof, lit=()):
    s.p(rect(x - w / 2, foot - h, x + w / 2, foot), s.across(s.t('stone', .26), s.t('stone', .42), s.t('stone', .7)),
        s.t('stone', .06), 2.4)
    s.p([(x - w * .64, foot - h), (x, foot - h - roof), (x + w * .64, foot - h)],
        s.across(s.t('cloth', .24), s.t('cloth', .4), s.t('cloth', .66)), s.t('cloth', .05), 2.4)
    s.p(rect(x - w * .58, foot - h - 2, x + w * .58, foot - h + 12), s.t('stone', .56), s.t('stone', .06), 2)
    for u, v in lit:
        s.glow(x + u, foot - v, 40, 40, s.m['lamp'][3], .7)
        s.p(arched(x + u, foot - v + 14, 13, 30, 7), s.m['lamp'][4], s.t('stone', .04), 2)


def castle():
    """On its hill, with a light in one window."""
    s.p(rect(0, 0, 1366, 768), s.down(s.t('sky', .1), s.t('sky', .4), s.t('sky', .74), '#fff0c0', '#f6c98a'))
    s.glow(1010, 520, 620, 300, '#fff3c4', .9)
    for y, v, k in ((520, .62, 3), (560, .44, 5)):
        pts = [(x, y - 34 * math.sin(x / 130 + k) - 14 * math.sin(x / 47)) for x in range(-40, 1441, 60)]
        s.p(smooth(pts) + 'V780H-40Z', s.down(s.t('sky', v), s.t('sky', v - .2)))
    for x, w, h, roof, lit in ((600, 74, 210, 110, ()), (930, 80, 190, 104, ()), (700, 92, 262, 134, ((0, 200),)),
            (846, 70, 240, 120, ())):
        tower(x, 500, w, h, roof, lit)
    s.p(rect(570, 370, 972, 510), s.across(s.t('stone', .3), s.t('stone', .5), s.t('stone', .76)), s.t('stone', .06),
        2.4)
    for x in range(570, 960, 36): s.p(rect(x, 354, x + 20, 374), s.t('stone', .54), s.t('stone', .06), 2)
    s.p(arched(772, 512, 66, 96, 34), s.t('stone', .08), s.t('stone', .8), 5)
    s.facets([(380, 700), (500, 540), (590, 496), (772, 506), (960, 496), (1070, 560), (1200, 700)], 58, s.m['stone'],
        .4, .26, .2, light=(.7, -.6), seed=5)
    s.p('M746 508C700 550 790 580 690 660H910C880 600 780 560 798 508Z', s.t('stone', .74))
    for x, y, w in ((300, 470, 300), (1130, 440, 260), (720, 610, 420)): s.glow(x, y, w, 26, '#fff8dc', .5)
    near = [(x, 610 + 16 * math.sin(x / 80)) for x in range(-40, 1441, 60)]
    s.p(smooth(near) + 'V780H-40Z', s.down(s.t('leaf', .26), s.t('leaf', .06)))
    person(s, 380, 700, 330, cast.back, 'anna')
    person(s, 262, 706, 346, cast.back, 'brown')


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
    for start, draw in ((0, castle), (.44, james_goes), (.71, they_follow)):
        with s.still(start):
            draw()
            bars(s)
films.near(s, 'vid_castlecorridorext_intro_4', lambda: films.leaves(s, s.m['leaf'], (1,)),
    lambda: films.pillar(s, s.m['stone'], 1310), (films.behind(s, 'brown', 470, 380, .8),
        films.behind(s, 'anna', 760, 400,
    .8)))
s.save()
