"""In the lifeboat: a ring without air, a locker that a wheel shuts, and something under rust."""
import items
import linerdeck
import things
from places import *

s = Place(linerdeck.COLOURS, (-60, -70, 830, 200), (380, 96), 900, seed=6, w=760, h=520)
LOCKER, RUST = (282, 372), (506, 388)
BROWN = ['#240f0c', '#552612', '#8c461e', '#bb682e', '#da9454', '#f0c48c']


def scenery():
    m = s.m['sky']
    s.p(rect(0, 0, 760, 170), s.down(m[0], m[2], m[3]))
    s.glow(140, 30, 300, 180, s.m['light'], .7)
    s.p(rect(0, 108, 760, 200), s.down(m[3], m[1]))
    for _ in range(26):
        x, y = 150 + s.rnd.gauss(0, 80), s.rnd.uniform(112, 146)
        s.p(f'M{n(x)} {n(y)}h{n(s.rnd.uniform(8, 30))}', 'none', '#dfe4f8', 1.6, .6)


def side():
    """The far side from within: planks, ribs, and a rope along it."""
    curve = lambda k: [(-20, 112 + 48 * k), (180, 140 + 46 * k), (400, 150 + 45 * k), (600, 138 + 46 * k),
        (780, 106 + 49 * k)]
    for k in range(6):
        s.p(smooth(curve(k)) + 'L' + smooth(curve(k + 1.12)[::-1])[1:] + 'Z', s.across(s.t('wood', .84 - k * .06),
            s.t('wood', .68 - k * .06), s.t('wood', .4 - k * .04)), s.t('wood', .04), 2)
    for x in (66, 236, 428, 616, 722):
        for colour, wide in ((s.t('wood', .03), 22), (s.t('wood', .56), 16)):
            s.p(f'M{x} 138Q{x - 12} 260 {x + 4} 420', 'none', colour, wide)
    for colour, wide, y in ((s.t('wood', .02), 26, 0), (s.t('cloth', .6), 20, 0), (s.t('cloth', .86), 4, -6)):
        s.p(smooth([(a, b + y) for a, b in curve(0)]), 'none', colour, wide)
    s.wire('M-10 168Q110 236 236 172Q330 250 428 180Q520 248 616 172Q680 222 770 160', 7, '#e2c68c')


def bottom():
    s.p('M-10 400Q380 424 770 400V530H-10Z', s.t('wood', .2))
    for i in range(5):
        y = 410 + i * 25
        s.board((-14, y + 2), (774, y - 2), 25 + i * 2, s.m['wood'], .6 - i * .02, False, i)


def wheel(symbol=False):
    """Without its middle it does not turn."""
    for i in range(8):
        (x, y), (u, v) = things.polar(62, i * 45 + 22), things.polar(26, i * 45 + 22)
        s.wire(f'M{x:.1f} {y:.1f}L{u:.1f} {v:.1f}', 8, '#a86a3a')
    s.wire('M-46 0a46 46 0 1 0 92 0a46 46 0 1 0 -92 0', 9, '#b87a44')
    s.disc(0, 0, 29, 'brass')
    s.disc(0, 0, 22, '#1a1014', None, 1.4)
    if symbol: s.lay(items.helm_symbol, 0, 0, .54, high=0)


def locker(opened=0, symbol=False, turn=0):
    x, y = LOCKER
    with s.g(at=LOCKER):
        s.shadow(0, 86, 130, 18, .6)
        s.p([(-96, -82), (-76, -108), (116, -108), (96, -82)], s.t('wood', .86), s.t('wood', .02), 2.6)
        s.p([(96, -82), (116, -108), (116, 62), (96, 84)], s.t('wood', .3), s.t('wood', .02), 2.6)
        s.p(rect(-96, -82, 96, 84), s.slant(s.t('wood', .8), s.t('wood', .5)), s.t('wood', .02), 3)
        if opened: s.p(rect(-80, -68, 80, 70), s.down(s.m['dark'], s.t('wood', .16)), s.t('gold', .6), 4)
        with s.g(at=(-80 * opened, 0), scale=(1 - .68 * opened, 1)):
            s.p(rect(-80, -68, 80, 70), s.slant(s.t('cloth2', .72), s.t('cloth2', .46)), s.t('wood', .02), 3)
            with s.g(turn=turn): wheel(symbol)


def arrow(): s.lay(items.harpoon_arrow, RUST[0], RUST[1] + 14, 1.4, -14)


def rust(part=1, acid=0):
    """What is left of it, and how much acid is on it."""
    arrow()
    with s.g(at=RUST):
        lump = [(x * part, 10 + (y - 10) * part) for x, y in ((-66, 48), (-60, -2), (-34, -36), (4, -44), (34, -30),
            (52, 0), (56, 40), (16, 58), (-34, 58))]
        s.facets(lump, 26, BROWN, .5, .4, .2, seed=3)
        s.p(lump, 'none', BROWN[0], 3)
        for i in range(int(22 * acid)):
            a, r = i * 2.4, 12 * math.sqrt(i)
            s.oval(r * math.cos(a) * 1.2 * part, 4 + r * math.sin(a) * .7 * part, 5 + i % 4 * 2.4, None, '#c8f060',
                '#4c7c14', 1.6, .9)


def crust():
    """The trace that stays on the floor."""
    x, y = RUST
    s.p(smooth([(x - 104, y + 42), (x - 60, y + 20), (x + 10, y + 16), (x + 76, y + 24), (x + 108, y + 46),
        (x + 40, y + 68), (x - 50, y + 66)], True), BROWN[1], op=.8)


with s.g('zz_lifeboat'):
    scenery()
    side()
    bottom()
    crust()
    s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .12), (s.m['dark'], 0), (s.m['dark'], .4)))
with s.g('spr_lifeboat_deflatedbuoyring'): s.lay(items.buoy_ring, 92, 442, 1.2, -8)
with s.g('spr_lifeboat_krakententacle14'): s.lay(items.tentacle, 326, 188, 1.4, which=1)
with s.g('anm_lifeboat_wheel_hh'):
    for turn in (0, 7, -7, 0):
        with s.still(): locker(turn=turn)
with s.g('anm_lifeboat_wheel_use'):
    with s.still():
        locker()
        s.lay(items.helm_symbol, LOCKER[0] + 40, LOCKER[1] + 40, .8)
    with s.still(.3): locker(0, True)
    with s.still(.5): locker(0, True, 60)
    with s.still(.75): locker(1, True)
with s.g('spr_lifeboat_harpoonarrow'): arrow()
with s.g('anm_lifeboat_acid_hh'):
    for glow in (0, .7, 0):
        with s.still():
            rust()
            if glow: s.glow(*RUST, 84, 60, s.m['lamp'][4], glow)
with s.g('vid_lifeboat_acid'):
    with s.still():
        rust()
        s.lay(items.acid, RUST[0] + 40, RUST[1] - 96, 1, -120)
    for part, acid in ((1, 1), (.7, 1), (.35, .6), (.06, 0)):
        with s.still(): rust(part, acid)
with s.g('spr_lifeboat_awl'): s.lay(items.awl, LOCKER[0] + 26, LOCKER[1] + 20, .98, -30)
with s.g('spr_lifeboat_collect2_item_12'): s.lay(things.jigsaw, 676, 442, .84, 14)
s.save()
