"""The tomb chest from near: a crystal and an ornament open a small door in its front. Somebody knocks."""
import dim
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (-120, -160, 880, 330), (380, -40), 900, seed=11, w=760, h=520)
FOOT = 440


def tomb_here(): return s.turned(380, 0, -9)


@contextlib.contextmanager
def front():
    with tomb_here(), s.g(at=(0, 290), scale=1.03): yield


def tomb():
    with tomb_here():
        s.box(-350, FOOT - 4, 350, FOOT + 26, -240, 30, 'stone', .42, 3)
        s.box(-320, 140, 320, FOOT, -210, 0, 'stone', .5, 3)
    with front(): own.tomb_front(s)
    with tomb_here():
        s.p(rect(-320, 140, 320, 172), s.down((s.m['dark'], .8), (s.m['dark'], 0)))
        s.box(-346, 84, 346, 140, -236, 24, 'stone', .62, 3)


def knocks():
    """Dust jumps on the lid, and through its crack comes a light."""
    with tomb_here():
        s.p([(-318, 140), (318, 140)], 'none', own.CYAN, 3.4, .8)
        s.p(rect(-318, 140, 318, 168), s.down((own.CYAN, .4), (own.CYAN, 0)))
    r = random.Random(5)
    for _ in range(44):
        x = r.uniform(60, 700)
        s.oval(x, 76 - r.random() ** 2 * 40 - (x - 380) * .02, r.uniform(1, 3), None, own.PALE, op=r.uniform(.3, .8))


def overgrown():
    """Ivy has held it for long."""
    for pts in ((( -10, 60), (60, 84), (96, 140), (80, 210), (104, 280), (86, 350)), ((770, 40), (700, 70), (676, 130),
            (700, 190), (684, 250))):
        s.p(smooth(list(pts)), 'none', s.t('leaf', .04), 9)
        s.p(smooth(list(pts)), 'none', s.t('leaf', .36), 5)
        for i, (x, y) in enumerate(pts[1:]):
            for k, turn in enumerate((-150, -30, 70)): leaf(s, x + k * 5, y + k * 9, 42 - k * 4, turn + i * 30, .6,
                lit=.3 + .06 * k)


def glint(name, draw, spot):
    """Answers who has nothing to set there."""
    with s.g('anm_stonetombchest_' + name):
        for glow in (0, .7, 0):
            with s.still(), front():
                draw(s)
                if glow: s.glow(*spot, 90, 90, s.m['lamp'][4], glow)


def place():
    with s.g('zz_stonetombchest'):
        s.shell('stone', 'flags', 'plain', wall_lit=.34, wall_tall=58)
        dim.window_light(s, 250)
        s.shadow(390, 470, 430, 40, .9)
    with s.g('spr_stonetombchest_lid'):
        tomb()
        dim.pool(s, 380, 240, 350, .8, .76, 0)
        knocks()
        overgrown()
    with s.g('anm_stonetombchest_tomb_open'):
        for part in in_steps(.05, 1, steps=10):
            with s.still(), front(): own.open_niche(s, part)
    glint('crystal_hh', own.half_crystal, own.CRYSTAL)
    with s.g('anm_stonetombchest_crystal_use'):
        for glow in (0, 1, .5):
            with s.still(), front():
                own.whole_crystal(s, glow)
    glint('element_hh', own.flower_hollow, own.FLOWER)
    for name in ('without', 'with'):
        with s.g(f'anm_stonetombchest_element_{name}_crystal'):
            for turn in in_steps(-50, 0):
                with s.still(), front():
                    own.flower(s, turn)
                    if name == 'with': own.whole_crystal(s, .5 if turn else .8)
    with s.g('spr_stonetombchest_ironheart55'): s.fit(items.heart_piece, 380, 358, 92, which=5)
    s.save()


place()
