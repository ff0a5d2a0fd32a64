"""The cabinet from near. Its door has stood open since chapter 1; beside it waits the hollow of a wolf's head. The room
shows the same from afar."""
from estate import *
import hidden_room as own
import items
import things
from places import *

s = Place(CHAPTER['two'], (-160, -160, 920, 250), (380, 90), 900, seed=3, w=760, h=520)
near = borrow('level1.zz_chestofdrawers', s)
PLATE = 382, 20, 164, 176  # on the cabinet's front
DRAWER = 382, 208, 164, 68
SIGNET, SAW = (464, 110, 1.1), (464, 216, .86)


def emptied():
    """The small door, its key still in the lock."""
    x, y, w, h = own.DOOR
    s.lay(earlier.drawer_key, x - 122, y + h / 2, .74, high=0)
    own.open_door(s)


def amulet(lit=0, away=0):
    """Both halves of the wolf's head, on their way or in the hollow."""
    x, y = own.HOLLOW
    if lit: s.oval(x, y, 66, None, 'none', '#fff4cf', 7, lit)
    for half, side in ((1, -1), (2, 1)):
        s.lay(items.wolf, x + side * 34 * away, y + 2 + 30 * away, 1.02, 8 * side * away, high=away, half=half)


def opened(wide=1):
    """The plate has turned on hinges at its right, and the drawer below it has come out."""
    x, y, w, h = PLATE
    s.p(rect(x, y, x + w, y + h), s.down(s.m['dark'], s.t('cloth', .34)), s.t('wood', .02), 3)
    floor = [(x, y + h), (x + 14, y + h - 20), (x + w - 14, y + h - 20), (x + w, y + h)]
    s.p(floor, s.t('cloth', .6), s.t('wood', .02), 1.6)
    reach, drop = 104 * wide, 26 * wide
    s.p([(x + w, y), (x + w + reach, y - drop), (x + w + reach, y + h + drop), (x + w, y + h)],
        s.across(s.t('wood', .5), s.t('wood', .72)), s.t('wood', .02), 3)
    with s.g(at=(x + w + reach / 2, y + h / 2), scale=(.6 * wide, 1)):
        s.oval(0, 0, 72, None, s.slant(s.t('gold', .9), s.t('gold', .55), s.t('gold', .3)), s.t('gold', .02), 3)
        s.oval(0, 0, 63, None, s.t('wood', .3), s.t('gold', .1), 2)
        s.lay(items.wolf, 0, 2, 1.02, high=0)
    drawer(wide)


def drawer(wide):
    x, y, w, h = DRAWER
    out, down = 16 * wide, 44 * wide
    s.p([(x, y), (x + w, y), (x + w + out, y + down), (x - out, y + down)], s.down(s.m['dark'], s.t('cloth', .5)),
        s.t('wood', .02), 3)
    with s.g(at=(x - out, y + down), scale=1 + 2 * out / w): own.small_drawer(s, 0, 0, w, h, .54)


def lay(thing, place, high=.6): s.lay(thing, *place, high=high)


def place():
    with s.g('zz_chestofdrawers_lvl2'):
        near.scenery()
        with s.g('spr_chestofdrawers_lvl2_chest'):
            near.cabinet()
            with near.front(): emptied()
        lit_from(s, 230, 120, s.m['lamp'][3], .74)
    with s.g('anm_chestofdrawers_lvl2_hhamulet'):
        for lit in (0, 1, 0):
            with s.still():
                near.plate()
                with near.front(): s.oval(*own.HOLLOW, 66, None, 'none', s.t('gold', .6 + .4 * lit), 4 + 4 * lit)
    with s.g('anm_chestofdrawers_lvl2_useamulet'):
        for away, lit in (*((1 - i / 6, 0) for i in range(6)), (0, .9)):
            with s.still(), near.front(): amulet(lit, away)
        for wide in (i / 7 for i in range(1, 8)):
            with s.still(), near.front(): opened(wide)
    with s.g('spr_chestofdrawers_lvl2_heirsignet'), near.front(): lay(items.signet, SIGNET)
    with s.g('spr_chestofdrawers_lvl2_laserswbase'), near.front(): lay(items.saw_base, SAW)
    with s.g('spr_chestofdrawers_lvl2_collect2_item_8'): s.lay(things.jigsaw, 420, 150, .84, -8)
    s.save()


if __name__ == '__main__': place()
