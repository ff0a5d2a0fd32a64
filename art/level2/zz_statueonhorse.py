"""The bronze knight from near. His breast opens to a necklace, and his horse's mouth to an ornament of its harness. The
room shows the same from afar."""
from estate import *
import hidden_room as own
import items
from places import *

s = Place(CHAPTER['two'], (-100, -160, 860, 300), (380, 150), 900, seed=7, w=760, h=520)
FEET = 476, 604, 1.8  # where the horse stands, and how large
BREAST = 'M-34 -222Q-3 -238 29 -222Q36 -190 24 -154Q0 -146 -24 -154Q-40 -190 -34 -222Z'


# ---- As the knight is drawn: his horse's feet around 0 0

def necklace(s, away=0): s.lay(items.necklace, -4 + 40 * away, -216 + 10 * away, .56 + .2 * away, 12 * away, high=0)


def open_breast(s, wide=1):
    """Like a door: we see its inner side. The necklace hangs before it."""
    s.p(BREAST, s.down('#0c0808', '#4a1c20', '#7c2f30'), INK, 2)
    s.p('M-28 -160Q0 -168 27 -160L24 -154Q0 -146 -24 -154Z', '#b4505a', INK, 1.2)
    with s.g(at=(29, 0), scale=(1 - 1.7 * wide, 1)), s.g(at=(-29, 0)):
        s.p(BREAST, s.slant('#f0cf92', own.BRONZE, own.DEEP), INK, 2)
        with s.g(at=(-3, -190), scale=.76), s.g(at=(3, 190)): s.p(BREAST, '#5a2a26', own.DEEP, 2)
    for y in (-212, -172): s.solid(f'M25 {y - 6}H33V{y + 6}H25Z', 'brass', 1.2)
    necklace(s)


def ornament(s, away=0):
    """Of the harness, in its setting."""
    own.bare_breast(s)
    s.lay(items.harness, -78 - 34 * away, -115 - 12 * away, .54 + .2 * away, -10 * away, high=0)


def open_mouth(s, wide=1):
    """The lower jaw has dropped, and a tray has come out."""
    s.p('M-171 -183L-130 -182L-124 -160L-150 -148L-166 -160Z', s.slant('#2a0c10', '#7c2630'), INK, 2)
    if wide == 1:
        s.solid('M-140 -168L-134 -154L-150 -138L-236 -138L-228 -154Z', '#9c3440')
        s.solid('M-239 -139H-148V-130H-239Z', 'brass')
    with s.g(at=(-126, -172), turn=-26 * wide), s.g(at=(126, 172)):
        s.solid('M-122 -180Q-134 -164 -156 -163L-166 -168L-164 -160Q-150 -150 -128 -152L-114 -164Z', own.BRONZE)
    s.mark('M-168 -184L-134 -182', INK, 2.4, .9)


def symbol(s): s.lay(items.eternal_life, -5, -174, .46, high=0)
def crystal(s): s.lay(items.laser_crystal, -210, -157, .36, 62, high=0)
def piece(s): s.lay(items.panel, -190, -141, .72, high=0, part=2)


# ---- The close-up

def scenery():
    """Light falls in from the study behind us, and his shadow rides over the wall."""
    s.shell('stone', 'boards', 'plain', wall_tall=70, wall_lit=.5)
    s.glow(420, 190, 520, 330, s.m['lamp'][3], .44)
    with s.inside(rect(0, 0, 760, 301)): s.shadow_of(own.knight, 330, 600, 2.24, .62, s.m['dark'], bare=False)
    s.shadow(420, 520, 470, 90, .7, s.m['dark'])
    with s.quiet(.2, .6): banner(s, 700, -60, 110, 330, 'cloth2', 3)
    s.p(rect(0, 0, 760, 520), s.grad('radial', 'cx="60%" cy="42%" r="74%"', ((.3, s.m['dark'], 0), (.7, s.m['dark'],
        .44), (1, s.m['dark'], .86))))
    s.ray((40, -60), (210, 430), 70, 200, s.m['light'], .24)


def before_us():
    """The chest by the bookshelf, cut off by the edge; somebody has put a candle on it."""
    s.p([(590, 470), (790, 438), (790, 540), (606, 540)], s.slant(s.t('wood', .26), s.t('wood', .06)), s.t('wood', .01),
        4)
    s.p([(590, 470), (640, 440), (790, 414), (790, 440)], s.slant(s.t('wood', .5), s.t('wood', .16)), s.t('wood', .01),
        4)
    candlestick(s, 708, 448, 104, 1)
    s.glow(708, 356, 190, 170, s.m['lamp'][4], .5)


def on(thing, **look): s.lay(thing, *FEET, high=0, **look)


def lit(ring):
    """What is missing shines for a moment."""
    return lambda s: s.oval(*ring, None, 'none', '#fff4cf', 3)


def place():
    with s.g('zz_statueonhorse'):
        scenery()
        with s.g('spr_statueonhorse_rider'): on(own.knight, bare=False)
        before_us()
    for name, bare, ring in (('knight', own.bare_neck, (-4, -200, 22)), ('horse', own.bare_breast, (-78, -109, 21))):
        with s.g(f'anm_statueonhorse_{name}hh'):
            for shines in (False, True, False):
                with s.still():
                    on(bare)
                    if shines: on(lit(ring))
    with s.g('anm_statueonhorse_knightuse'):
        for away in (i / 6 for i in range(6, -1, -1)):
            with s.still(): on(necklace, away=away)
        for wide in (i / 7 for i in range(1, 8)):
            with s.still(): on(open_breast, wide=wide)
    with s.g('anm_statueonhorse_horseuse'):
        for away in (i / 6 for i in range(6, -1, -1)):
            with s.still(): on(ornament, away=away)
        for wide in (i / 7 for i in range(1, 8)):
            with s.still():
                on(ornament)
                on(open_mouth, wide=wide)
    with s.g('anm_statueonhorse_horself'):
        on(ornament)
        on(open_mouth)
    with s.g('anm_statueonhorse_objects_lf'): s.glow(132, 322, 110, 60, '#ffd0c0', .3)
    for name, thing in (('eternallifesymbol', symbol), ('lasercrystal', crystal), ('panelpicturepiece23', piece)):
        with s.g('spr_statueonhorse_' + name): on(thing)
    s.save()


if __name__ == '__main__': place()
