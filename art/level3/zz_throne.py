"""The throne from near: two figurines open its left arm, two whole crowns the right one."""
import dim
import items
import things
import throneroom as own
from places import *

s = Place(CHAPTER['three'], (-80, -60, 840, 420), (380, 70), 900, seed=8, w=760, h=520)
TURN, DEEP = -13, 210
ARMS, MIDDLE = (-292, 226), 74  # from the middle of the throne, and how deep in it things stand
EDGE, SEAT = 176, 322


@contextlib.contextmanager
def here(deep=0):
    """Its right arm comes towards us."""
    with s.turned(380, 0, TURN), s.turned(0, -deep, 0): yield


@contextlib.contextmanager
def arm(which, deep=0):
    with here(deep), s.g(at=(ARMS[which], EDGE)): yield


def on_arm(which): return arm(which, MIDDLE)


def deep_in(*points):
    """Across, down, and how deep."""
    with s.turned(380, 0, TURN): return [s.point(x, y, -deep) for x, y, deep in points]


def hall():
    """High and cold. The curtains have not been drawn since."""
    s.shell('stone', 'chequer', 'plain', wall_lit=.4, wall_tall=58, floor_size=110)
    for k in (-1, 1): curtain(s, 380 + k * 300, -70, 230, 640, 'cloth', 0, 7, .34)
    s.glow(330, 40, 300, 260, s.m['light'], .3)


def backrest():
    with here(DEEP), s.g(at=(-40, -2), scale=1.18):
        s.p('M-144 470V60L-130 6L-68 26L0 -40L68 26L130 6L144 60V470Z', s.slant(s.t('gold', .9), s.t('gold', .56),
            s.t('gold', .26)), s.t('gold', .02), 3)
        s.p('M-134 60L-124 19L-66 37L0 -26L66 37L124 19L134 60', 'none', s.t('gold', 1), 2, .6)
        s.p(rect(-118, 62, 118, 420), s.slant(s.t('cloth', .74), s.t('cloth', .5), s.t('cloth', .26)),
            s.t('cloth', .03), 3)
        for i in range(4):
            for j in range(5):
                x, y = -84 + i * 56, 92 + j * 48
                for way in (-1, 1):
                    s.p(f'M{x} {y}Q{x + way * 16} {y + 20} {x + way * 28} {y + 24}', 'none', s.t('cloth', .2), 2.4, .6)
                s.oval(x, y, 5.4, None, s.t('gold', .84), s.t('cloth', .05), 1.6)


def cushion():
    """It still shows that somebody sat there."""
    w, l = 116, -180
    s.p(deep_in((l, SEAT, 0), (w, SEAT, 0), (w, SEAT, DEEP), (l, SEAT, DEEP)), s.down(s.t('cloth', .36),
        s.t('cloth', .78)), s.t('cloth', .03), 3)
    with here(), s.laid(SEAT):
        s.oval(-30, -100, 104, 70, s.round((0, s.t('cloth', .14), .8), (.7, s.t('cloth', .24), .5),
            (1, s.t('cloth', .5), 0)))
        for x, y, far in ((-120, -40, 40), (-90, -24, 30), (30, -30, 44), (56, -60, 26)):
            s.p(f'M{x} {y}Q{x + 8} {y - far * .6} {x + 2} {y - far}', 'none', s.t('cloth', .3), 2.6, .8)
    with here():
        m = (l + w) / 2
        s.p(f'M{l} {SEAT - 3}Q{m} {SEAT + 12} {w} {SEAT - 3}V{SEAT + 44}Q{m} {SEAT + 58} {l} {SEAT + 44}Z',
            s.down(s.t('cloth', .82), s.t('cloth', .52), s.t('cloth', .26)), s.t('cloth', .03), 3)
        s.p(f'M{l} {SEAT + 2}Q{m} {SEAT + 16} {w} {SEAT + 2}', 'none', s.t('cloth', 1), 2.4, .6)
        s.p(f'M{l} {SEAT + 40}Q{m} {SEAT + 54} {w} {SEAT + 40}', 'none', s.t('gold', .7), 5)
        s.p(rect(l, SEAT + 50, w, 640), s.down(s.t('wood', .2), s.t('wood', .46), s.t('wood', .3)), s.t('wood', .02), 3)
        panel(s, l + 20, SEAT + 74, w - l - 40, 160, 'wood', .42, 7)


def arm_rest(which):
    """A broad one: crowns and figures stand on it. Of the left one we see the inner side too."""
    x, w = ARMS[which], 126
    if not which:
        s.p(deep_in((x + 114, EDGE, 0), (x + 114, EDGE, DEEP), (x + 114, 560, DEEP), (x + 114, 560, 0)),
            s.across(s.t('wood', .34), s.t('wood', .1)), s.t('wood', .02), 3)
        s.p(deep_in((x + w, EDGE - 14, 0), (x + w, EDGE - 14, DEEP), (x + w, EDGE + 18, DEEP), (x + w, EDGE + 18, 0)),
            s.across(s.t('gold', .44), s.t('gold', .16)), s.t('gold', .02), 3)
    top = deep_in((x - w, EDGE - 14, 0), (x + w, EDGE - 14, 0), (x + w, EDGE - 14, DEEP), (x - w, EDGE - 14, DEEP))
    s.p(top, s.down(s.t('gold', .34), s.t('gold', .8)), s.t('gold', .02), 3)
    with here(), s.laid(EDGE - 14), s.g(at=(x, 0)):
        s.p(rect(-w + 16, -DEEP + 14, w - 16, -20), s.down(s.t('cloth', .24), s.t('cloth', .5)), s.t('gold', .1), 2.4)
    with arm(which): own.arm(s)


def cobweb(x, y, to):
    """Nobody has leaned back here for long."""
    ends = [(x + u, y + v) for u, v in to]
    for e in ends: s.p([(x, y), e], 'none', s.m['light'], 1.1, .5)
    for k in (.3, .5, .72, .92):
        for (a, b), (c, d) in zip(ends, ends[1:]):
            p, q, r, t = x + (a - x) * k, y + (b - y) * k, x + (c - x) * k, y + (d - y) * k
            s.p(f'M{n(p)} {n(q)}Q{n((p + r) / 2 + (x - p) * .12)} {n((q + t) / 2 + (y - q) * .12)} {n(r)} {n(t)}',
                'none', s.m['light'], 1, .42)


def sparkle(name, draw):
    """Answers who has nothing to set there."""
    with s.g('anm_throne_' + name):
        for glow in (0, .8, 0):
            with s.still(), on_arm(name.startswith(('hhc', 'hho'))): draw(glow)


def set_down(name, which, draw):
    with s.g('anm_throne_' + name):
        for lift in in_steps(60, 0):
            with s.still(), on_arm(which): draw(lift)


def bare(which):
    def draw(glow):
        own.stand(s, own.PLACES[which], which == 1)
        if glow: s.glow(own.PLACES[which], -30, 60, 40, s.m['lamp'][4], glow)
    return draw


def gap(which, crown):
    def draw(glow):
        crown(s)
        if glow: s.glow(own.PLACES[which] + 26 * which, -44, 46, 46, s.m['lamp'][4], glow)
    return draw


def crowns_whole():
    own.gem_crown(s, True)
    own.split_crown(s, True)


def place():
    with s.g('zz_throne'):
        hall()
        backrest()
        cushion()
        for which in (0, 1): arm_rest(which)
        cobweb(257, 142, ((0, -66), (-24, -48), (-42, -22), (-52, 1)))
        dim.pool(s, 350, 230, 250, .9, .9, .1)
        dim.window_light(s, 300)
    for which in (0, 1): sparkle(f'hhpeaks{which + 1}', bare(which))
    sparkle('hhcristal', gap(0, own.gem_crown))
    sparkle('hhornament', gap(1, own.split_crown))
    for which in (1, 2):
        set_down(f'usepeaks{which}', 0, lambda lift: own.figurine(s, which, lift))
    set_down('usecristal', 1, lambda lift: own.gem_crown(s, True, lift))
    set_down('useornament', 1, lambda lift: own.split_crown(s, True, lift))
    for which in (0, 1):
        with s.g(f'spr_throne_door{which + 1}closed'), arm(which): own.small_door(s, which == 1)
        with s.g(f'anm_throne_dooropen{which + 1}'):
            for part in in_steps(.1, 1):
                with s.still():
                    with arm(which): own.open_niche(s, which == 1, part)
                    if which:
                        with on_arm(which): crowns_whole()
    with s.g('spr_throne_mtsignet'), arm(0): s.lay(items.order_ring, 0, 176, .86, high=.5)
    with s.g('spr_throne_brokentoad'), arm(1): s.lay(items.toad, -30, 198, .56, high=.5, broken=True)
    with s.g('spr_throne_shieldemblem'), arm(1): s.lay(items.tower_emblem, 32, 140, .64, high=.5)
    with s.g('spr_throne_monsterhorn'): s.lay(items.monster_horn, 366, 276, 1.1, -8)
    with s.g('spr_throne_collect2_item_13'): s.lay(things.jigsaw, 380, 452, .8, 12)
    s.save()


place()
