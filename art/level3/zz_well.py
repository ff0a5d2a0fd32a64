"""The well from near: its winch on the left, dark water, and a gem that insects are fond of."""
import cast
import items
import rm_unergroundlake as room
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(CHAPTER['three'], 760, 520)
MOUTH, DRUM, GEM, WHEEL = (414, 316), (132, 196), (652, 214), (388, 62)
BESIDE = 676, 446  # there lies the bucket
BOLT = DRUM[0], DRUM[1] + 2


def t(mat, v): return lake.t(s, mat, v)
def disc(x, y, rx, ry, *colours, w=2.4): s.oval(x, y, rx, ry, s.slant(*colours), '#0c0814', w)


def ring_of_stones():
    x, y = MOUTH
    side = f'M{x - 206} {y}Q{x - 206} {y + 190} {x - 190} 530H{x + 190}Q{x + 206} {y + 190} {x + 206} {y}Z'
    s.p(side, s.across(t('stone', .84), t('stone', .58), t('stone', .24)), t('stone', .03), 3)
    with s.inside(side):
        for row, low in enumerate((60, 124, 188)):
            s.p(f'M{x - 210} {y + low}Q{x} {y + low + 130} {x + 210} {y + low}', 'none', t('stone', .05), 4)
            for k in range(7):
                u = -192 + k * 64 + row % 2 * 32
                sag = 66 * (1 - (u / 210) ** 2)
                s.p(f'M{x + u} {n(y + low + sag)}v-64', 'none', t('stone', .05), 3.4)
    disc(x, y, 208, 122, t('stone', .98), t('stone', .7), t('stone', .42), w=3)
    for k in range(18):
        c, i = math.cos(k * math.tau / 18), math.sin(k * math.tau / 18)
        s.p([(x + c * 158, y + 3 + i * 92), (x + c * 206, y + i * 121)], 'none', t('stone', .08), 2.6)
    s.oval(x, y + 4, 158, 92, s.down('#05040c', t('cloth2', .14), t('cloth2', .3)), t('stone', .03), 3)


def in_mouth(): return s.inside(f'M{MOUTH[0] - 156} {MOUTH[1] + 4}a156 90 0 1 0 312 0a156 90 0 1 0 -312 0Z')


def dark_water(phase=0):
    with in_mouth():
        s.oval(MOUTH[0], MOUTH[1] + 34, 146, 72, s.down(t('cloth2', .04), t('cloth2', .22)), t('cloth2', .3), 2)
        lake.shine_on_water(s, MOUTH[0], MOUTH[1] + 6, MOUTH[1] + 80, 80, 9, t('cloth2', .6), .7, phase)


def light_water(phase=0, things=True):
    with in_mouth():
        s.oval(MOUTH[0], MOUTH[1] + 34, 146, 72, s.down('#2f8088', '#58bcd0', '#a8e8e8'), '#d8fbff', 2.6)
        s.glow(MOUTH[0], MOUTH[1] + 40, 170, 76, '#fff0a0', .9)
        s.lay(items.glowing_gem, MOUTH[0], MOUTH[1] + 40, .7, 70, high=0)
        if things:
            with s.g(op=.82):
                s.lay(items.closed_sphere, MOUTH[0] - 74, MOUTH[1] + 36, .62, high=0)
                s.lay(items.helmet_feather, MOUTH[0] + 74, MOUTH[1] + 36, .64, 60, high=0)
        lake.shine_on_water(s, MOUTH[0], MOUTH[1] + 2, MOUTH[1] + 80, 90, 14, '#ffffff', .8, phase)
    s.glow(*MOUTH, 260, 190, '#8af4e0', .26)


# ---- The winch

def winch():
    x, y = DRUM
    for dx, top in ((-92, 118), (92, 12)): s.board((x + dx, 530), (x + dx, top), 27, s.m['wood'], .5, seed=dx)
    s.board((x + 70, 34), (WHEEL[0] + 50, 34), 25, s.m['wood'], .6)
    s.board((x + 96, 110), (x + 164, 44), 15, s.m['wood'], .46)
    disc(*WHEEL, 25, 25, t('iron', .9), t('iron', .5), t('iron', .2))
    disc(*WHEEL, 7, 7, t('gold', .9), t('gold', .5))
    s.p(lake.rect(x - 82, y - 44, x + 82, y + 44), s.down(t('wood', .9), t('wood', .62), t('wood', .26)),
        t('wood', .02), 3)
    for k in (-22, 4, 26): s.p(f'M{x - 78} {y + k}H{x + 78}', 'none', t('wood', .14), 2, .7)
    for dx in (-76, 76): s.p(lake.rect(x + dx - 9, y - 58, x + dx + 9, y + 58),
        s.down(t('iron', .9), t('iron', .55), t('iron', .2)), t('iron', .02), 2.6)
    disc(*BOLT, 15, 15, t('iron', .8), t('iron', .3))
    disc(*BOLT, 8, 8, t('iron', .98), t('iron', .6))


def old_rope():
    """All that is left on it."""
    for x in (-44, -32): s.wire(f'M{DRUM[0] + x} {DRUM[1] - 46}q-7 46 0 92', 9, '#a98a58')
    s.wire(f'M{DRUM[0] - 30} {DRUM[1] + 44}q6 16 0 34', 7, '#a98a58')
    s.p(f'M{DRUM[0] - 30} {DRUM[1] + 76}l-8 14m8 -14l1 17m-1 -17l9 12', 'none', '#d8bd86', 3)


def chain(nut=None, wrench=False, low=136):
    """On the drum, over its bolt, over the wheel and down to its hook at `low`. `nut` is how it is turned."""
    x, y = DRUM
    for k in (-54, -36, 36, 54): cast.chain(s, [(x + k, y - 46), (x + k - 4, y + 46)], 13)
    wx, wy = WHEEL
    cast.chain(s, [(x + 58, y - 40), (wx - 18, wy - 20), (wx + 8, wy - 26), (wx + 26, wy), (wx + 26, low)], 11)
    s.wire(f'M{wx + 26} {low}v10q17 4 15 18q-5 15 -22 10q-9 -6 -7 -14', 6, 'pewter')
    s.wire(items.circle(19, *BOLT), 8, 'pewter')
    disc(*BOLT, 9, 9, t('iron', .98), t('iron', .6))
    if nut is not None: s.lay(items.nut, *BOLT, .62, nut, high=.3)
    if wrench: s.lay(items.ring_wrench, BOLT[0] + 38, BOLT[1] + 26, 1.1, 34, high=.5)


def crank(turn):
    """It still turns."""
    with s.g(at=(DRUM[0] - 92, DRUM[1]), turn=turn):
        s.wire('M0 0V64', 13, 'iron')
        s.wire('M-2 64H-26', 17, '#a0683c')
        s.disc(0, 0, 17, 'iron')


# ---- The gem in its stone

def stone_post():
    x, y = GEM
    s.p([(x - 62, 530), (x - 56, y + 50), (x + 56, y + 50), (x + 62, 530)],
        s.across(t('stone', .8), t('stone', .54), t('stone', .24)), t('stone', .03), 3)
    s.p(lake.rect(x - 72, y - 66, x + 72, y + 66), s.slant(t('stone', .96), t('stone', .66), t('stone', .36)),
        t('stone', .03), 3)
    s.oval(x, y, 56, 54, s.down(t('stone', .1), t('stone', .36)), t('stone', .03), 2.6)


def flat_rock():
    """Before the post: where one puts things down."""
    s.p('M516 540L548 478L590 452L664 440L776 446V540Z', s.slant(t('stone', .78), t('stone', .5), t('stone', .3)),
        t('stone', .03), 3)
    s.p('M516 540L544 506L640 514L776 502V540Z', s.down(t('stone', .3), t('stone', .12)), t('stone', .03), 2.4)
    s.p('M590 452L612 470L604 510M700 444L690 462', 'none', t('stone', .14), 2.4, .8)
    s.p('M550 478L591 454L664 442L772 448', 'none', t('stone', 1), 2, .7)


def lying_bucket():
    """Empty, in a puddle."""
    x, y = BESIDE
    s.oval(x - 44, y + 30, 50, 11, s.across(t('sky', .6), t('sky', .8)), t('cloth2', .3), 1.8, .9)
    s.shadow(x + 10, y + 32, 60, 9, .6)
    s.lay(items.bucket, x, y, .84, -98)


with s.g('zz_well'):
    room.nearer(250, 15)
    lake.far_stones(s, 252, (330, 420))
    room.bank([(-10, 330), (120, 322), (300, 330), (520, 322), (770, 340)])
    lake.deep(s, 400, 210)
    lake.near_teeth(s, (560, 90, 150), (640, 60, 96), (720, 110, 200))
    ring_of_stones()
    with s.g('spr_well_winch'): winch()
    stone_post()
    flat_rock()
with s.g('vid_well_darkwater'):
    for phase in range(3):
        with s.still(): dark_water(phase)
with s.g('vid_well_lightwater'):
    for phase in range(3):
        with s.still(): light_water(phase)
with s.g('vid_well_lightwater_without_objects'):
    for phase in range(3):
        with s.still(): light_water(phase, False)
with s.g('vid_well_lightstone'):
    for start in (0, .5):
        with s.still(start): dark_water()
    with s.still(.6):
        dark_water()
        with in_mouth(): s.glow(MOUTH[0], MOUTH[1] + 40, 130, 60, '#fff0a0', .9)
    with s.still(.8): light_water()
s.moves('vid_well_lightstone', items.glowing_gem, (0, MOUTH[0], 130, 0), (.3, MOUTH[0], 190, 20), (.52, MOUTH[0], 340, 60),
    size=1.1, end=.58)
with s.g('anm_well_anm_light_stone'), in_mouth():
    s.glow(MOUTH[0] - 64, MOUTH[1] + 46, 30, 12, t('sky', .8), .5)
with s.g('anm_well_anm_water_hh'):
    for r in (20, 110, 20):
        with s.still(), in_mouth():
            for k in (1, .6): s.oval(MOUTH[0], MOUTH[1] + 40, r * k, r * k * .4, 'none', t('sky', .7), 2, .7)
with s.g('spr_well_bucket'): lying_bucket()
with s.g('vid_well_bucket_water'):
    with s.still():
        light_water()
        chain(0, True)
        lying_bucket()
    for i, low in enumerate(in_steps(150, 330, steps=9)):
        with s.still(.04 + .04 * i):
            light_water()
            with s.inside(lake.rect(0, 0, 760, 350)): chain(i * 20, True, low)
            if i > 6:
                for r in (60, 96): s.oval(MOUTH[0], 356, r, r * .4, 'none', '#ffffff', 3, .9)
            lying_bucket()
    for i, low in enumerate(in_steps(320, 136, steps=11)):
        with s.still(.44 + .045 * i):
            light_water(0, False)
            with s.inside(lake.rect(0, 0, 760, 350)):
                chain(-i * 20, True, low)
                s.lay(items.helmet_feather, 440, low + 30, .72, 20)
                s.lay(items.closed_sphere, 404, low + 40, .58)
            lying_bucket()
with s.g('spr_well_bucket_without_objects'):
    chain(0, True)
    lying_bucket()
with s.g('spr_well_closedsphere'): s.lay(items.closed_sphere, 352, 330, .96)
with s.g('spr_well_feather'): s.lay(items.helmet_feather, 456, 330, .96, 20)
with s.g('spr_vid_well_chain'): old_rope()
with s.g('spr_vid_well_nut'): chain()
with s.g('spr_vid_well_wrench'): chain(14)
with s.g('vid_well_chain'):
    for start in (0, .45):
        with s.still(start): old_rope()
    with s.still(.5): chain()
s.moves('vid_well_chain', items.chain_with_hook, (0, 260, 90, 20), (.42, DRUM[0] + 10, DRUM[1], 0), size=1.3, end=.54)
with s.g('vid_well_nut'):
    for x, turn in (*in_steps((60, 0), (0, 0)), *in_steps((0, 10), (0, 74))):
        with s.still():
            chain()
            s.lay(items.nut, BOLT[0] + x, BOLT[1] + x, .62 + x * .006, turn)
with s.g('vid_well_wrench'):
    for turn in (*in_steps(-20, 34), *in_steps(30, -20, steps=4), *in_steps(-14, 34)):
        with s.still():
            chain(turn - 20)
            a = math.radians(turn)
            s.lay(items.ring_wrench, BOLT[0] + 46 * math.cos(a), BOLT[1] + 46 * math.sin(a), 1.1, turn)
with s.g('anm_well_anm_nut_hh'):
    for turn in (0, 26, -14, 0):
        with s.still(): crank(turn)
with s.g('spr_well_ringwrench_lvl3_done'): chain(0, True)
with s.g('spr_well_snailgrass'): s.lay(items.snail_grass, 128, 440, 1.1)
with s.g('spr_well_crowngem'): s.lay(items.crown_gem, *GEM, .96, high=.5)
with s.g('anm_well_anm_insects'): room.insects(*GEM, 62, 7, size=.9)
with s.g('anm_well_crowngem_hh'):
    for spread in (44, 96, 44):
        with s.still(): room.insects(*GEM, spread, 4, 5, .8)
with s.g('vid_well_bucket'):
    for i, (x, y, turn) in enumerate(in_steps((90, 110, 10), (74, 118, 96))):
        with s.still(.035 * i): s.lay(items.bucket, GEM[0] - x, GEM[1] - y, 1, turn, full=turn < 50)
    for start, seed in ((.3, 1), (.46, 2), (.62, 3), (.78, 4)):
        with s.still(start):
            rnd = random.Random(seed)
            for _ in range(16):
                x, y = GEM[0] + rnd.uniform(-50, 40), GEM[1] + rnd.uniform(-70, 50)
                s.p(f'M{n(x)} {n(y)}l-4 {n(rnd.uniform(20, 46))}', 'none', rnd.choice(('#58bcd0', '#c8f0f8')), 6)
            s.lay(items.bucket, GEM[0] - 70, GEM[1] - 120, 1, 112)
s.save()
