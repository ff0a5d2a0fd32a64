"""The globe from near, as in chapter 1. What it lacks fits into it now, and then a part of it slides away: behind it
lies what the family hid. The room shows the same globe from afar."""
from estate import *
import items
from places import *

s = Place(CHAPTER['two'], (-160, -260, 920, 330), (380, 120), 900, seed=5, w=760, h=520)
near = borrow('level1.zz_globe', s)
ISLANDS = dict(greenland=(items.greenland, 318, 162, 1.12), ireland=(items.ireland, 384, 292, .82))
FLAG = near.FLAG
LID = [(478, 66), (516, 84), (550, 124), (572, 176), (579, 236), (573, 286), (478, 306)]
TILE, HARNESS = (527, 248, .66), (515, 152, .66)


def outline(thing):
    """Of its body."""
    found = []

    class Body(Ruler):
        def solid(self, d, *more): found.append(d)
    thing(Body())
    return found[0]


def gap(name, lit=0):
    """Where an island has broken out."""
    thing, x, y, size = ISLANDS[name]
    with s.g(at=(x, y), scale=size):
        d = outline(thing)
        s.p(d, s.slant('#0c0608', '#4a2c1c'), '#f2d9a0', 7)
        near.laths(d, 0, 0, 1 / size)
        if lit: s.p(d, '#ffd98a', '#fff4cf', 5, .55)


def island(name, away=0):
    thing, x, y, size = ISLANDS[name]
    s.lay(thing, x + 30 * away, y - 12 * away, size * (1 + .2 * away), 14 * away, high=away)


def flag(away=0):
    """Its pin in the hole; it waves over the sea."""
    s.lay(items.flag, FLAG[0] - 26 + 20 * away, FLAG[1] - 49 - 40 * away, .82, flip=True, high=away)


def ball():
    """With its gaps, all still closed."""
    near.ball()
    s.p([LID[0], LID[-1]], 'none', '#3a2a1c', 1.6, .5)


def hollow():
    """Lined with green, and as deep as the globe is thick."""
    s.p(LID, s.slant('#04090a', s.t('cloth', .3), s.t('cloth', .5)), '#1c0f0a', 4)
    s.p([LID[0], (492, 86), (492, 292), LID[-1]], s.across('#f2d9a0', '#a87b46'), '#1c0f0a', 1.6)
    s.p([LID[-1], (492, 292), (566, 276), LID[-2]], s.across('#c89a58', '#7c5a34'), '#1c0f0a', 1.6)


def lid(slid=0):
    """The part of the globe over the hollow; it slides in behind the rest."""
    with s.inside(LID), s.g(at=(-slid, 0)), s.inside(LID): ball()


def tile(): s.lay(items.tile, *TILE, high=.5)
def harness(): s.lay(items.harness, *HARNESS, high=.5)


def place():
    with s.g('zz_globe_lvl2'):
        near.room_behind()
        with s.g('spr_globe_lvl2_sphere'): ball()
        lit_from(s, 270, 190, None, .6)
    for name in ISLANDS:
        with s.g('anm_globe_lvl2_hh_for_' + name):
            for lit in (0, 1, 0):
                with s.still(): gap(name, lit)
        with s.g('anm_globe_lvl2_using_of_' + name):
            for away in (i / 7 for i in range(7, -1, -1)):
                with s.still(): island(name, away)
    with s.g('anm_globe_lvl2_hh_for_flag'):
        for lit in (False, True, False):
            with s.still(): near.flag_hole(lit)
    with s.g('anm_globe_lvl2_using_of_flag'):
        for away in (i / 7 for i in range(7, -1, -1)):
            with s.still(): flag(away)
    with s.g('anm_globe_lvl2_opening_of_cache2'):
        for slid in range(0, 131, 13):
            with s.still():
                hollow()
                lid(slid)
                s.p(LID, 'none', '#ffe39a', 4 if slid < 80 else 1, .8)
    with s.g('spr_globe_lvl2_tombtile'): tile()
    with s.g('spr_globe_lvl2_harnessingsdecoration'): harness()
    s.save()


if __name__ == '__main__': place()
