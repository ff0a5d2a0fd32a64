"""The cabinet from near: a locked door in its middle, a hollow beside it, and a piece of a frame on top."""
import hidden_room as own
import items
from places import *

s = Place(CHAPTER['one'], (-160, -160, 920, 250), (380, 90), 900, seed=3, w=760, h=520)
FRONT = 100, 192  # its upper left corner


def scenery():
    s.shell('stone', 'boards', 'plain', wall_tall=70, wall_lit=.46)
    s.glow(176, 40, 300, 220, s.m['lamp'][3], .5)


def cabinet():
    x, y = FRONT
    s.p(rect(x - 4, y, x + 564, y + 340), s.across(s.t('wood', .56), s.t('wood', .46), s.t('wood', .34)),
        s.t('wood', .02), 3)
    with s.g(at=FRONT): own.cabinet_front(s)
    s.p([(x + 14, y - 48), (x + 546, y - 48), (x + 580, y - 14), (x - 20, y - 14)],
        s.across(s.t('wood', .86), s.t('wood', .62), s.t('wood', .44)), s.t('wood', .02), 2.6)
    s.p(rect(x - 20, y - 14, x + 580, y + 4), s.down(s.t('wood', .72), s.t('wood', .4)), s.t('wood', .02), 2.6)
    s.p([(x - 17, y - 12), (x + 577, y - 12)], 'none', s.t('wood', 1), 2, .6)
    candlestick(s, 176, y - 26, 132, 3)


def shut():
    with s.g(at=FRONT): own.cabinet_door(s)


def opened(wide):
    x, y, w, h = own.DOOR
    with s.g(at=FRONT):
        if wide == 1: s.lay(items.drawer_key, x - 122, y + h / 2, .74, high=0)  # still in the lock
        own.open_door(s, wide)


def key_at(x, y, turn=0): s.lay(items.drawer_key, x, y, 1.1, turn, high=.6)


def plate():
    with s.g(at=FRONT), s.g(at=(own.HOLLOW[0], own.HOLLOW[1] + 2), scale=1.02): own.hollow(s)


def place():
    with s.g('zz_chestofdrawers'):
        scenery()
        with s.g('spr_chestofdrawers_chest'): cabinet()
        lit_from(s, 230, 120, s.m['lamp'][3], .74)
    with s.g('anm_chestofdrawers_hhkey'): shut()
    with s.g('anm_chestofdrawers_usekey'):
        for x, turn in ((270, 0), (316, 90)):
            with s.still():
                shut()
                key_at(x, 348 if turn else 342, turn)
        with s.still(): opened(.5)
        with s.still(): opened(1)
    with s.g('spr_chestofdrawers_nanoscrewdriverhandle'): s.lay(items.nano_screwdriver, 372, 284, 1.5, -14, high=.6, blade=False)
    with s.g('spr_chestofdrawers_stunningdevice'): s.lay(items.stun_device, 360, 410, 1, 78, high=.6)
    with s.g('spr_chestofdrawers_mouldingpiece44'): s.lay(items.moulding, 410, 96, 2, part=4, high=.6)
    with s.g('anm_chestofdrawers_hhamulet'): plate()
    s.save()


if __name__ == '__main__': place()
