"""The tomb from near and from above: two seals open its gate. Behind it is a box that only fire opens."""
import items
import oldsanctuary as own
import past
from places import *

s = Place(past.YOUNG, (-120, -160, 880, 300), (380, -40), 900, sun=(.3, -.7, .5), seed=11, w=760, h=520)
FOOT = 418


def tomb_here(out=0): return s.turned(380, out, 9)


@contextlib.contextmanager
def front():
    with tomb_here(), s.g(at=(0, 270), scale=1.02): yield


def stills(name, draw, steps):
    with s.g('anm_emptytombext_' + name):
        for step in steps:
            with s.still(), front(): draw(step)


def opens(step):
    if step < 2: own.conductor(s, step)
    else: own.open_box(s)


def tomb():
    with tomb_here():
        s.box(-350, FOOT - 4, 344, FOOT + 22, -240, 28, 'stone', .46, 3)
        s.box(-316, 122, 316, FOOT, -210, 0, 'stone', .56, 3)
    with front(): own.tomb_front(s)
    with tomb_here():
        s.p(rect(-316, 122, 316, 150), s.down((own.GLOOM, .8), (own.GLOOM, 0)))
        s.box(-342, 72, 342, 122, -236, 22, 'stone', .68, 3)


def on_the_slab():
    """Somebody has brought flowers, and has not come again."""
    s.shadow(236, 58, 110, 12, .7, own.GLOOM)
    for i, (x, y) in enumerate(((318, 40), (330, 50), (312, 56), (334, 36), (322, 64))):
        s.p(f'M206 54Q260 {44 + i * 4} {x} {y}', 'none', '#0a1614', 6)
        s.p(f'M206 54Q260 {44 + i * 4} {x} {y}', 'none', '#5c6a44', 3)
        for k, c in ((11, '#4a1626'), (7, '#8a3444'), (3, '#c86a68')): s.oval(x, y, k, k * .8, c, '#1c0a12', 1.6)
    s.p('M228 44L240 62L248 44ZM236 50a7 7 0 1 0 .1 0', '#b89a58', '#1c120c', 2)


def place():
    with s.g('zz_emptytombext'):
        own.chamber(s)
        s.shadow(390, 452, 430, 40, .9, own.GLOOM)
    with s.g('spr_emptytombext_slab'):
        tomb()
        on_the_slab()
        with front(): own.age(s, ('M-300 60l20 -10l12 -24', 'M300 -40l-22 12l-4 22'), ((-270, 138, 80), (250, 140, 90)))
        s.p(rect(0, 0, 760, 520), s.across((own.GLOOM, .5), (own.GLOOM, .1), (own.GLOOM, 0)))
        own.root(s, [(800, 0), (716, 30), (680, 76), (700, 140), (686, 214), (708, 290)], 34)
        own.root(s, [(800, 40), (730, 66), (640, 44), (560, 40), (500, 60)], 24)
        for x, y, turn in ((680, 66, 160), (706, 140, 30), (672, 206, 200), (560, 36, 250), (610, 40, 60),
            (712, 262, 20)): leaf(s, x, y, 46, turn, .44)
        s.glow(610, 330, 300, 240, s.m['lamp'][3], .34)
        own.sinks(s, 420, 280, .8)
        own.candles(s, 660, 500, .9)
        for x, y, k in ((600, 506, .5), (716, 508, .62)): own.candles(s, x, y, k)
    with s.g('anm_emptytombext_door_static'), front(): own.gate(s)
    for which, sign in enumerate('ma'):
        stills(f'stamp_{sign}_hh', lambda glow: own.seal_hollow(s, which, glow), (0, .8, 0))
        stills(f'stamp_{sign}_use', lambda size: own.sealed(s, which, size), in_steps(1.4, 1))
    stills('gate', lambda part: own.gate_opens(s, part), in_steps(0, 1))
    stills('wire_hh', lambda spark: own.strongbox(s, spark), (0, 1, 0))
    stills('wire_use', lambda _: own.conductor(s), (0, 1))
    stills('match_hh', lambda fire: own.conductor(s), (0, 1))
    stills('match_use', opens, (.4, 1, .7, 2))
    with s.g('spr_emptytombext_scrollext'): s.lay(items.knight_scroll, 108, 466, 1.05, 12)
    with s.g('spr_emptytombext_book3ext'): s.lay(items.book_part, 314, 272, 1.15, part=3)
    with s.g('spr_emptytombext_goldenkeyext'): s.lay(items.golden_key, 452, 272, 1.1, 16)
    s.save()


place()
