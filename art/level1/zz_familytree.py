"""The family tree from near: the founder's frame lacks its corners, and the trunk hides more than wood."""
import hidden_room as own
import items
from places import *

s = Place(CHAPTER['one'], (-160, -160, 920, 600), (380, 200), 900, seed=5, w=760, h=520)
K = 1.5  # how much larger than it was painted
LEFT, TOP = 80, -193  # of the canvas
FOUNDER, HATCH, ROOT = [(LEFT + x * K, TOP + y * K) for x, y in (own.FOUNDER, own.HATCH, (200, 414))]


@contextlib.contextmanager
def canvas():
    with s.g(at=(LEFT, TOP), scale=K): yield


def scenery():
    blocks(s, -300, 1100, tall=70, lit=.42, y0=-160, y1=620)
    x0, x1, y = LEFT, LEFT + 400 * K, TOP + 440 * K
    s.p(rect(x0 - 24, -10, x1 + 46, y + 50), s.m['dark'], op=.45)
    with canvas(): own.family_tree(s)
    for a, b, v in ((x0 - 34, x0, (.95, .6, .8)), (x1, x1 + 34, (.6, .36, .24))):
        s.p(rect(a, -10, b, y + 34), s.across(*(s.t('gold', u) for u in v)), s.t('gold', .02), 2.4)
    s.p([(x0 - 34, y + 34), (x0, y), (x1, y), (x1 + 34, y + 34)], s.down(s.t('gold', .85), s.t('gold', .5),
        s.t('gold', .3)), s.t('gold', .02), 2.4)
    s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .1), (s.m['dark'], 0), (s.m['dark'], .4)))


def bare():
    with canvas(), s.g(at=own.FOUNDER, scale=own.LARGER): own.founder(s, 0, 0)


def corners(apart=0):
    """The moulding, its four pieces so far from where they belong."""
    for i, (a, b) in enumerate(((-1, -1), (1, -1), (-1, 1), (1, 1)), 1):
        s.lay(items.moulding, FOUNDER[0] + a * apart, FOUNDER[1] + b * apart * .7, K * own.LARGER, part=i, high=.4)


def socket(wide=1):
    with canvas(): own.hatch(s, wide)


def plug():
    with canvas(): own.plugged_in(s)


def plug_comes(away):
    """Its prongs point at the socket."""
    x, y = HATCH
    d = f'M{x + 52 + away} {y + away * .2} Q{x + 120 + away} {y + 4} {x + 140 + away * .6} {y + 90} T{x + 250} 540'
    for c, w in ((INK, 15), ('#2c3036', 11), ('#7f8a96', 2.4)): s.p(d, 'none', c, w)
    s.lay(items.plug, x + 22 + away, y + away * .2, .95, flip=True, high=.5)


def niche(wide=1):
    s.glow(*FOUNDER, 120, 120, s.m['lamp'][4], .5)
    with canvas(): own.founder_open(s, wide)


def drawer(out):
    """It comes out of the roots."""
    x, y = ROOT
    s.p(rect(x - 62, y - 34, x + 62, y + 24), s.down(s.m['dark'], s.t('wood', .2)), s.t('wood', .02), 3)
    if out:
        s.p([(x - 54, y - 26), (x + 54, y - 26), (x + 54 + 16 * out, y + 30 * out), (x - 54 - 16 * out, y + 30 * out)],
            s.down(s.t('cloth', .3), s.t('cloth', .62)), s.t('wood', .02), 2.6)
        s.p(rect(x - 54 - 16 * out, y + 30 * out, x + 54 + 16 * out, y + 30 * out + 20),
            s.down(s.t('wood', .8), s.t('wood', .5)), s.t('wood', .02), 2.6)


def all_open(out):
    niche()
    socket()
    drawer(out)
    plug()


def flat():
    """We stand at the cabinet, on its left. Places count as if we stood before it."""
    return s.turned(380, 0, 12)


def place():
    with s.g('zz_familytree'):
        with s.g('spr_familytree_painting'): scenery()
        lit_from(s, 330, 250, s.m['lamp'][3], .84)
        s.glow(-20, 470, 420, 380, s.m['lamp'][3], .44)  # the candles on the cabinet
    with s.g('anm_familytree_hh_mouldingpiece'): bare()
    with s.g('anm_familytree_use_mouldingpiece'):
        for i, (apart, wide) in enumerate((*((70 - 10 * k, 0) for k in range(8)), (0, .3), (0, .6), (0, 1))):
            with s.still(.06 * i + .2 * (i > 7)):
                bare()
                corners(apart)
                socket(wide)
    with s.g('anm_familytree_hh_brownconnector'):
        for light in (0, .8, 0):  # it rests on the first one
            with s.still():
                socket()
                if light: s.glow(*HATCH, 90, 90, s.m['lamp'][4], light)
    with s.g('anm_familytree_use_brownconnector'):
        for k in range(8):
            with s.still(.045 * k): plug_comes(110 - 14 * k)
        with s.still(.36): plug()
        with s.still(.6):
            niche(.5)
            plug()
        with s.still(.8):
            niche()
            plug()
    with s.g('spr_familytree_mcgrayfounderphoto'): s.lay(items.founder_photo, *FOUNDER, 1.16, -6, high=.6)
    with s.g('anm_familytree_heircameo_path'):
        for k in range(1, 9):
            with s.still(): all_open(k / 8)
    with s.g('spr_familytree_heircameo'): s.lay(items.cameo, ROOT[0], ROOT[1] - 4, .82, -8, high=.5)


with flat(), s.g(at=(-380, 0)): place()
s.save()
