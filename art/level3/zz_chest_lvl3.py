"""The king's chest from near: its lid wants a key, the monster on its front a second horn."""
import dim
import items
import things
import throneroom as own
from places import *

s = Place(CHAPTER['three'], (150, -40, 800, 330), (330, 176), 800, seed=8, w=760, h=520)
L, R, RIM, FOOT = 40, 648, 232, 484
HEAD, LOCK = (174, 356), (478, 240)
DEEP = 230


@contextlib.contextmanager
def here():
    """Its right end comes towards us."""
    with s.turned(380, 0, -26), s.g(at=(-336, 24), scale=.9): yield


def side(x, points):
    """Of its right end: how far from the front, and how high."""
    with s.turned(380, 0, -26): return [s.point(-336 + x * .9, 24 + y * .9, -out) for out, y in points]


def bands(top, low):
    for x in (L + 46, R - 46, 344):
        s.p(rect(x - 17, top, x + 17, low), s.across(s.t('gold', .8), s.t('gold', .52), s.t('gold', .3)),
            s.t('gold', .02), 2.4)
        for y in range(int(top) + 16, int(low) - 8, 34): s.oval(x, y, 5, None, s.t('gold', .95), s.t('gold', .1), 1.4)


def planks(outline, top, low, lit):
    s.p(outline, s.down(s.t('wood', lit + .16), s.t('wood', lit), s.t('wood', lit - .12)), s.t('wood', .02), 3)
    with s.inside(outline):
        for y in range(int(top), int(low), 42):
            s.p([(L - 10, y), (R + 10, y)], 'none', s.t('wood', .08), 2.6)
            s.p([(L - 10, y + 3), (R + 10, y + 3)], 'none', s.t('wood', lit + .3), 1.4, .5)
        bands(top, low)


def end(points, lit):
    """Planks, and little of them is seen."""
    d = side(R, points)
    s.p(d, s.across(s.t('wood', lit), s.t('wood', lit - .2)), s.t('wood', .02), 3)
    with s.inside(d):
        for y in range(70, FOOT, 42): s.p(side(R, ((0, y), (DEEP, y))), 'none', s.t('wood', .04), 2.4)


def body():
    s.shadow(400, 474, 400, 40, .9)
    end(((0, RIM), (DEEP, RIM), (DEEP, FOOT), (0, FOOT)), .36)
    with here():
        planks(rect(L, RIM, R, FOOT), RIM, FOOT, .48)
        s.p(rect(L - 8, RIM - 6, R + 8, RIM + 16), s.down(s.t('gold', .9), s.t('gold', .45)), s.t('gold', .02), 2.6)


def hall():
    """Empty and high; what is left of the day lies on the chequered floor."""
    s.shell('stone', 'chequer', 'plain', wall_lit=.34, wall_tall=40, floor_size=70)
    with s.quiet(.2, .5):
        for x, y, h, w in ((236, 334, 420, 40), (120, 366, 560, 62)): column(s, x, y, h, w, gold=True)
        banner(s, 560, -60, 90, 230, 'cloth', 3)
    s.glow(250, 60, 360, 300, s.m['light'], .24)
    dim.window_light(s, 170)


def candles():
    """Somebody has sat before it for a night, and tried."""
    for x, y, h in ((596, 512, 52), (628, 514, 32), (566, 514, 24)):
        s.shadow(x, y, 26, 6, .7)
        candle(s, x, y, h, 10)


def lid():
    end(((0, RIM), (0, 150), (DEEP, 156), (DEEP, RIM)), .42)
    with here(): lid_front()


def lid_front():
    planks(f'M{L - 8} {RIM}V140Q{L - 8} 74 {L + 62} 70H{R - 62}Q{R + 8} 74 {R + 8} 140V{RIM}Z', 70, RIM, .54)
    s.p([(L + 40, 80), (R - 40, 80)], 'none', s.t('wood', .95), 3, .6)


def raised(part):
    """Seen from within, and what is dark below it."""
    with here(): raised_front(part)


def raised_front(part):
    top = 92 - 76 * part
    s.p([(L + 6, 150), (R - 6, 150), (R, RIM - 4), (L, RIM - 4)], s.down(s.m['dark'], s.t('cloth', .26)),
        s.t('wood', .02), 3)
    shape = f'M{L + 4} 156V{top + 46}Q{L + 6} {top} {L + 66} {top}H{R - 66}Q{R - 6} {top} {R - 4} {top + 46}V156Z'
    s.p(shape, s.down(s.t('wood', .6), s.t('wood', .36)), s.t('wood', .02), 3)
    s.p(f'M{L + 24} 146V{top + 54}Q{L + 26} {top + 18} {L + 76} {top + 18}H{R - 76}Q{R - 26} {top + 18} {R - 24} '
        f'{top + 54}V146Z', s.down(s.t('cloth', .44), s.t('cloth', .6)), s.t('gold', .6), 4)
    with s.g(at=(LOCK[0], LOCK[1] + 36)): own.lock(s)


def place():
    with s.g('zz_chest_lvl3'):
        hall()
        body()
        dim.pool(s, 430, 270, 330, .9, .8, .3)
        candles()
    with s.g('spr_chest_lvl3_lid'): lid()
    with s.g('anm_chest_lvl3_hh_for_key'):
        for glow in (0, .8, 0):
            with s.still(), here(), s.g(at=LOCK):
                own.lock(s)
                if glow: s.glow(0, 6, 46, 46, s.m['lamp'][4], glow)
    with s.g('anm_chest_lvl3_using_of_key'):
        for far, turn in (*in_steps((90, 0), (36, 0)), *in_steps((36, 10), (36, 90))):
            a = math.radians(turn)
            with s.still():
                lid()
                with here(), s.g(at=LOCK):
                    own.lock(s)
                    s.lay(items.chest_key, -far * math.sin(a), 8 + far * math.cos(a), 1, 180 + turn)
        for part in in_steps(.1, 1):
            with s.still(): raised(part)
    with s.g('spr_chest_lvl3_ropeladder'): s.lay(items.rope_ladder, 400, 186, .92, 84)
    with s.g('spr_chest_lvl3_scroll'): s.lay(items.scroll, 556, 186, .92, 14)
    with s.g('anm_chest_lvl3_hh_for_horn'):
        for turn in (0, 4, -4, 0):
            with s.still(), here(), s.g(at=HEAD, scale=.96, turn=turn): own.monster(s)
    with s.g('anm_chest_lvl3_using_of_horn'):
        for away in in_steps(60, 0):
            with s.still(), here(), s.g(at=HEAD, scale=.96):
                own.monster(s)
                s.lay(items.monster_horn, 84 + away, -70 - away, .86, high=0)
        for out in in_steps(0, 1):
            with s.still(), here(), s.g(at=HEAD, scale=.96): own.monster(s, 2, out)
    with s.g('spr_chest_lvl3_thronefigurine1'), here(), s.g(at=HEAD): s.lay(items.knight_figurine, 0, 74, .7, high=.5)
    with s.g('spr_chest_lvl3_collect2_item_15'): s.lay(things.jigsaw, 700, 474, .74, 12)
    s.save()


place()
