"""The stone gate from near: bones bar its door, and a red lamp warns of what grows behind it."""
import corridor as own
import items
from places import *

s = own.near(9)
X, FOOT, W, H = 420, 470, 380, 440
OUTLINE = arched(X, FOOT, W, H, 150)
MIDDLE = X, 276
SOWN = X, 284
TURN, DEEP = 15, 54


def here(): return own.along(s, TURN)
def at_door(): return own.along(s, TURN, DEEP)
def between(): return own.along(s, TURN, DEEP / 2)


def gateway():
    own.wall_along(s, TURN)
    with here():
        s.p(arched(X, FOOT, W, H, 150, grow=34), s.slant(s.t('stone', .95), s.t('stone', .6)), s.t('stone', .03), 3)
        for k in range(9):
            a = math.pi * (k + .5) / 9
            u, v = math.cos(a), math.sin(a)
            s.p([(X - 192 * u, 180 - 152 * v), (X - 226 * u, 180 - 186 * v)], 'none', s.t('stone', .16), 3)
        for y in (230, 310, 390):
            for x in (X - 224, X + 190): s.p([(x, y), (x + 34, y)], 'none', s.t('stone', .16), 3)
        s.p(OUTLINE, s.across(s.t('stone', .2), s.t('stone', .78)), s.t('stone', .03), 3)
    leaf_shut()


def leaf_shut():
    with at_door(), s.inside(OUTLINE):
        s.p(OUTLINE, s.t('iron', .2), s.t('iron', .02), 4)
        for a in (-1, 1):
            x = X + a * 94
            s.p(rect(x - 90, 0, x + 90, FOOT), s.slant(s.t('iron', .66), s.t('iron', .44)), s.t('iron', .04), 3)
            for y, h in ((96, 150), (270, 170)): panel(s, x - 62, y, 124, h, 'iron', .56, 9, True)


def under_the_door():
    """It is day behind it, and something green has found the gap."""
    with at_door():
        s.p(rect(X - 186, FOOT - 9, X + 186, FOOT - 1), s.across('#7c9cc0', '#dcecff', '#9cbcd8'))
        s.p([(X - 2, 24), (X + 2, 24), (X + 3, FOOT - 8), (X - 3, FOOT - 8)], '#e8eaa0', op=.7)
    with s.turned(380, 0, TURN), s.laid(460):
        s.p([(X - 566, -40), (X - 194, -40), (X - 150, 90), (X - 640, 90)], s.down(('#f4f0a0', .5), ('#d8e890', 0)))
    for x, y, long, turn in ((262, 466, 44, 150), (272, 468, 54, 172), (292, 466, 40, 24), (488, 452, 50, 12),
            (470, 454, 44, 160)):
        own.frond(s, x, y, long, turn, lit=.46)


def leaf_open(wide):
    """A tree pushes it, and the moon looks in."""
    with at_door(), s.inside(OUTLINE):
        s.p(rect(X - 200, 0, X + 200, FOOT), s.round('#eef6ff', s.t('sky', .92), s.t('leaf', .5)))
        for x in (X - 60, X + 80): plant(s, x, FOOT + 20, 220, 'fern', False, lit=.7)
        for a in (-1, 1):
            edge = X + a * 190
            inner = edge - a * 180 * (1 - wide)
            s.p([(edge, 0), (inner, 26 * wide), (inner, FOOT - 26 * wide), (edge, FOOT)],
                s.across(s.t('iron', .6), s.t('iron', .36)), s.t('iron', .03), 3)
    with at_door(): s.p(OUTLINE, 'none', s.t('stone', .03), 4)


def bars(apart=0):
    with between(), s.g(at=MIDDLE, scale=1.66): own.bones(s, apart)


def seeds(size=.42):
    """They have found a hold where two bones meet."""
    with between(): s.lay(items.seeds, *SOWN, size, high=.1)


def lamp(lit=True):
    """It colours the wall around it."""
    if lit:
        s.glow(670, 130, 330, 270, '#ff4a34', .42)
        s.glow(690, 118, 110, 100, '#ff7a50', .6)
    with s.g(at=(690, 118), scale=1.2): own.alarm(s, lit)


with s.g('zz_archtogreenhouseext'):
    with s.g('spr_archtogreenhouseext_door'): gateway()
    own.moonlight(s, 400, 240)
    under_the_door()
    lamp(False)
with s.g('spr_archtogreenhouseext_red_light'): lamp()
with s.g('spr_archtogreenhouseext_knifeext'): s.lay(items.knife, 92, 474, 1.2, 10, high=.6)
with s.g('anm_archtogreenhouseext_hh_bones'):
    own.answers(s, bars, f'M{X - 30} {MIDDLE[1] + 20}a30 24 0 1 0 60 0a30 24 0 1 0 -60 0Z')
with s.g('anm_archtogreenhouseext_use_bones'):
    for lay in own.into(s, items.seeds, *SOWN, .42):
        with s.still():
            bars()
            with between(): lay()
    with s.still():
        bars()
        seeds()
with s.g('anm_archtogreenhouseext_hh_growth_accelerator'):
    for size in (.42, .47, .42):
        with s.still():
            bars()
            seeds(size)
with s.g('vid_archtogreenhouseext_growth_accelerator'):
    with s.still():
        bars()
        seeds()
        with between():
            s.lay(items.accelerator, X + 96, 168, 1.3, -118)
            s.p(f'M{X + 20} 206Q{X + 4} 250 {X} 300', 'none', '#7cd84a', 9, .9)
    for grown, apart, wide in ((.7, .3, 0), (1.3, .7, .3), (1.7, 1, .72)):
        with s.still():
            if wide: leaf_open(wide)
            bars(apart)
            with between(), s.g(at=(X, FOOT - 110 * grown)): own.sapling(s, grown)
s.save()
