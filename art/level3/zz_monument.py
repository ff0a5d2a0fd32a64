"""The monument from near: a seat for four webbed feet, and letters under the moss."""
import items
import rm_unergroundlake as room
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(CHAPTER['three'], 760, 520)
STANDS, SIZE = (380, 594), 1.3


def here(lift=0): return s.g(at=(STANDS[0], STANDS[1] - lift), scale=SIZE)


def feet(glow):
    """Where its feet belong."""
    for x, y in ((-34, -346), (34, -346), (-18, -338), (18, -338)):
        d = f'M{x} {y - 5}l-9 8l6 -1l3 3l3 -3l6 1Z'
        if glow: s.glow(x, y, 26, 14, t('lamp', .8), glow)
        s.p(d, t('lamp', .8) if glow else t('stone', .62), t('stone', .05), 1.6)
    s.oval(0, -345, 7, 4, s.m['dark'], t('iron', .8), 2.4)


def t(mat, v): return lake.t(s, mat, v)


def glass():
    """What it shows is large."""
    s.p(items.circle(50), t('stone', .34))
    with s.inside(items.circle(50)):
        for i in range(6):
            with s.g(at=(i % 3 * 28 - 36, i // 3 * 46 - 42), scale=.76): s.p(SIGNS[i], 'none', t('gold', .9), 6)
        s.p('M-38 -8Q-34 -36 -8 -40', 'none', '#ffffff', 7, .5)
    s.wire('M46 48L94 96', 21, '#6e2a34')
    s.wire(items.circle(54), 15, 'brass')


with s.g('zz_monument'):
    room.nearer(370, 5, fall=(652, 384, 180, 330))
    s.glow(90, 60, 250, 330, t('lamp', .55), .6)
    room.rope_ladder(92, -30, 430, 74)
    room.bank([(-10, 420), (120, 404), (240, 430), (420, 424), (560, 446), (680, 470), (770, 500)])
    lake.moss_patch(s, 190, 470, 110, 3)
    lake.deep(s, 390, 220)
    s.glow(652, 230, 200, 240, s.m['light'], .3)
    s.glow(90, 40, 250, 300, t('lamp', .55), .5)
    lake.near_teeth(s, (250, 70, 120), (330, 50, 74), (744, 120, -150))
    with s.g('spr_monument_column'), here():
        room.monument()
        room.letters()
with s.g('anm_monument_hh_frog'):
    for glow in (0, .8, 0):
        with s.still(), here(): feet(glow)
with s.g('anm_monument_use_frog'):
    for i, lift in enumerate(in_steps(60, 0)):
        with s.still(.05 * i), here(lift): room.toad()
    for start, part in ((.46, .2), (.56, .5), (.66, .8), (.76, room.ALL)):
        with s.still(start), here():
            room.washed(part, True)
            room.toad()
            room.spout()
    with s.still(.95), here():
        room.washed()
        room.toad()
with s.g('anm_monument_moss_ststic'), here(): room.moss()
with s.g('anm_monument_moss_hh'):
    for glow in (0, .9, 0):
        with s.still(), here():
            room.letters(t('gold', 1))
            if glow: s.glow(0, -176, 60, 100, t('lamp', .8), glow)
with s.g('vid_monument_magnifier'):
    for start in (0, .5):
        with s.still(start), here(): room.letters()
s.moves('vid_monument_magnifier', lambda s: glass(), (0, 560, 470), (.2, 372, 290), (.5, 394, 340), (.8, 370, 404),
    end=.98)
with s.g('spr_monument_crowndecoration'): s.lay(items.half_crown, 128, 430, 1.1, -10)
with s.g('spr_monument_nut'): s.lay(items.nut, 634, 452, .86, 8)
s.save()
