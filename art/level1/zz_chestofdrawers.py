"""The cabinet from near: a locked door in its middle, a hollow beside it, and a piece of a frame on top."""
import hidden_room as own
import items
from places import *

s = Place(CHAPTER['one'], (-160, -160, 920, 250), (380, 90), 900, seed=3, w=760, h=520)
FRONT = 100, 192  # its upper left corner


def turned(): return s.turned(380, 0, 11)  # we stand at its left


@contextlib.contextmanager
def front():
    """Its front, from the upper left corner."""
    with turned(), s.g(at=(FRONT[0] - 380, FRONT[1])): yield


def scenery():
    """The family's tree hangs above it; from the left the moon would like to see it, too."""
    s.shell('stone', 'boards', 'plain', wall_tall=70, wall_lit=.42)
    s.p(rect(470, -20, 800, 108), s.m['dark'], op=.4)
    s.p(rect(456, -30, 800, 96), s.slant(s.t('gold', .8), s.t('gold', .44), s.t('gold', .2)), s.t('gold', .02), 4)
    s.p(rect(482, -30, 800, 70), s.across(s.t('paper', .62), s.t('paper', .3)), s.t('gold', .1), 3)
    s.p('M640 -30Q646 20 620 70H690Q664 20 668 -30Z', s.across(s.t('wood', .6), s.t('wood', .3)), s.t('wood', .04), 3)
    s.p('M630 70Q640 50 652 66Q664 50 680 70', 'none', s.t('wood', .1), 3)
    s.glow(176, 40, 330, 240, s.m['lamp'][3], .6)


def cabinet():
    with turned():
        s.box(-284, 192, 284, 540, -110, 0, 'wood', .46, 3)
    with front(): own.cabinet_front(s)
    with turned(): s.box(-302, 172, 302, 194, -124, 16, 'wood', .56, 3)
    s.shadow(236, 158, 120, 9, .6)
    on_top()
    candlestick(s, 176, 166, 132, 3)


def on_top():
    """He has read here, standing, and put out only one of his candles."""
    for y, w, x, c in ((170, 52, 596, 'cloth2'), (156, 46, 602, 'cloth'), (143, 50, 592, 'leaf')):
        s.p(rounded(x - w, y - 13, x + w, y, 3), s.across(s.t(c, .6), s.t(c, .3)), s.t(c, .02), 2.6)
        s.p(rect(x - w + 10, y - 10, x + w - 2, y - 3), s.across(s.t('paper', .8), s.t('paper', .4)), s.t('paper', .02),
            1.4)
    s.p('M268 164Q290 154 312 162Q334 152 356 160L362 170Q338 164 314 172Q288 166 262 174Z', s.slant(s.t('paper', .96),
        s.t('paper', .6)), s.t('paper', .02), 2.2)


def cable():
    """It hangs from the plug in the tree, out over the frame."""
    path = 'M694 -20Q726 24 718 70T742 122'
    for c, w in ((own.INK, 13), ('#56707c', 9), ('#93a9b2', 2.4)): s.p(path, 'none', c, w)
    s.oval(742, 122, 7, None, '#2c3036', own.INK, 2)


def shut():
    with front(): own.cabinet_door(s)


def opened(wide):
    x, y, w, h = own.DOOR
    with front():
        if wide == 1: s.lay(items.drawer_key, x - 122, y + h / 2, .74, high=0)  # still in the lock
        own.open_door(s, wide)


def plate():
    with front(), s.g(at=(own.HOLLOW[0], own.HOLLOW[1] + 2), scale=1.02): own.hollow(s)


def place():
    with s.g('zz_chestofdrawers'):
        scenery()
        with s.g('spr_chestofdrawers_chest'): cabinet()
        lit_from(s, 230, 120, s.m['lamp'][3], .74)
    with s.g('spr_chestofdrawers_cable'): cable()
    with s.g('anm_chestofdrawers_hhkey'): shut()
    with s.g('anm_chestofdrawers_usekey'):
        with s.still(0): shut()
        for k in range(1, 7):
            with s.still(.44 + .07 * k): opened(k / 6)
    s.moves('anm_chestofdrawers_usekey', items.drawer_key, (0, 250, 342, 0), (.2, 316, 348, 0), (.46, 316, 348, 90),
        size=1.1, end=.5)
    with s.g('spr_chestofdrawers_nanoscrewdriverhandle'): s.lay(items.nano_screwdriver, 372, 284, 1.5, -14, high=.6,
        blade=False)
    with s.g('spr_chestofdrawers_stunningdevice'): s.lay(items.stun_device, 360, 410, 1, 78, high=.6)
    with s.g('spr_chestofdrawers_mouldingpiece44'): s.lay(items.moulding, 410, 96, 2, part=4, high=.6)
    with s.g('anm_chestofdrawers_hhamulet'): plate()
    s.save()


if __name__ == '__main__': place()
