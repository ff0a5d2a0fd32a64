"""The pond from near: black, until witch water makes it clean. Something lies at its bottom."""
import items
from old_stones import *

s = Sheet(760, 520, 5)
HERE, RX, RY = (424, 330), 270, 124


def here(): return s.g(at=HERE)


def bottle(turn, x=-40, y=-170): s.lay(items.water, x, y, 1.3, turn, high=0, corked=False)


def reeds(x, y, size, seed):
    """Nobody has cut them for years."""
    rnd = random.Random(seed)
    for i in range(9):
        a, high = rnd.uniform(-22, 22), rnd.uniform(90, 150) * size
        with s.g(at=(x + (i - 4) * 9 * size, y + rnd.uniform(-4, 8)), turn=a):
            s.p(f'M0 0Q{n(a / 3)} {n(-high / 2)} 0 {n(-high)}', 'none', LEAF[1 + i % 3], 4.4 * size)
            if i % 3 == 0: s.solid(f'M{n(-5 * size)} {n(-high)}h{n(10 * size)}v{n(34 * size)}h{n(-10 * size)}Z',
                '#7a4a28', 1.6)


with s.g('zz_pond'):
    with s.g('spr_pond_shore'):
        dawn(s, 760, 200, None)
        woods(s, -10, 780, 196, 120, mix(SKY[4], SKY[5], .1), 4)
        ground(s, 760, 186, 520, 120)
        for x, y, half, long in ((90, 208, 28, 120), (250, 198, 23, 90), (610, 204, 34, 120)):
            long_shadow(s, x, y, half, long, (400, 40))
        for x, y, k, kind in ((90, 210, .62, 1), (250, 200, .5, 0), (610, 206, .6, 2)):
            with s.g(at=(x, y), scale=k): standing(s, kind, .56, ((6, 0), (1, 4), (10, 0))[kind], None, x)
        reeds(690, 262, 1, 3)
        with here():
            rim(s, RX, RY)
            rim(s, RX, RY, low=1)
            water(s, RX, RY)
        reeds(52, 340, 1.1, 5)
        for x, y, rx, op in ((170, 214, 260, .4), (600, 232, 280, .34), (60, 420, 200, .24)): s.glow(x, y, rx, 20,
            SKY[5], op)
        s.p('M0 0H760V520H0Z', s.grad('radial', 'cx="54%" cy="48%" r="66%"', ((.44, OLD[0], 0), (.74, OLD[0], .4),
            (1, OLD[0], .9))))
        with s.g(at=(-34, 560), scale=2.1): standing(s, 0, .1, (), None, 3)
with s.g('vid_pond_darkwater'):
    for phase in range(3):
        with s.still(), here():
            water(s, RX, RY, phase=phase)
            glimmer(s)
with s.g('vid_pond_cleanwater'):
    for phase in range(3):
        with s.still(), here(): water(s, RX, RY, True, phase)
with s.g('anm_pond_water_hh'):
    for size in (0, 1, 2, 0):
        with s.still(), here():
            s.oval(0, 0, 150, 60, DARK, op=.01)
            for i in range(size): s.oval(0, 10, 50 + 46 * i + 14 * size, 18 + 18 * i + 6 * size, None, '#a8b888', 4, .7)
with s.g('vid_pond_witchwater'):
    for i, turn in enumerate(range(20, 125, 5)):  # so little at a time that it is never seen twice
        pours = max(0, turn - 85) / 40
        with s.still(i * .038), here():
            water(s, RX, RY)
            if pours:
                s.oval(10, 6, RX * (.2 + .5 * pours), RY * (.2 + .5 * pours),
                    s.round('#e8fff8', '#8fe0e0', ('#3aa0b0', .8)))
                s.p('M18 -150Q30 -90 22 -2H0Q6 -90 8 -146Z', s.down('#d8fcff', '#7ad4ec'), '#2a7f98', 2)
            bottle(turn)
    with s.still(.84), here():
        water(s, RX, RY, True)
        artifact(s)
with s.g('obj_pond_clk_artifact'), here(): artifact(s)
with s.g('spr_pond_witchstaff'): s.lay(items.staff, 128, 410, 1.3, 62)
s.save()
