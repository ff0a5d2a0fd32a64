"""The door to the throne hall, along the wall: iron bars lock it, and no key is left. A torch burns beside it."""
import items
import mtcastletower as own
import past
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (420, 170), 900, seed=5, w=760, h=520)
TURN, FOOT = 17, 470  # the wall leaves us to the right


def wall_here(out=0): return s.turned(420, out, TURN)


@contextlib.contextmanager
def door():
    with wall_here(), s.g(at=(0, FOOT), scale=1.02): yield


@contextlib.contextmanager
def floor_here():
    """Here x runs along the wall, and y towards us."""
    with wall_here(), s.laid(FOOT): yield


def walls():
    with wall_here():
        blocks(s, -520, 620, 'stone', 62, .46, y0=-200, y1=FOOT + 4)
        s.p(rect(-520, -200, 620, FOOT + 4), s.across((own.NIGHT, .8), (own.NIGHT, .62), (own.NIGHT, .3),
            (own.NIGHT, .5)))
    with floor_here():
        s.p(rect(-520, 0, 620, 300), '#4a3a44')
        for i, y in enumerate((0, 34, 76, 128, 190)):
            s.p([(-520, y), (620, y)], 'none', '#1c1424', 3)
            for x in range(-500 + i % 2 * 60, 620, 124): s.p([(x, y), (x, y + (34, 42, 52, 62, 70)[i])], 'none',
                '#1c1424', 3)


def order_banner():
    with wall_here(): s.sides = dict.fromkeys(s.sides, s.frame)
    banner(s, -300, 12, 100, 216, 'cloth')


def torch_light():
    """It rakes over the stones, and finds the iron."""
    s.glow(692, 90, 440, 420, s.m['lamp'][2], .7)
    s.glow(660, 470, 300, 60, s.m['lamp'][4], .5)


def wall_torch():
    x, y = 692, 176
    s.p(rounded(x - 17, y - 34, x + 17, y + 22, 8), own.steel(s), s.t('iron', .02), 3)
    s.p([(x - 12, y - 66), (x + 12, y - 66), (x + 6, y + 26), (x - 6, y + 26)], s.across(s.t('wood', .8),
        s.t('wood', .3)), s.t('wood', .02), 3)
    s.p([(x - 19, y - 84), (x + 19, y - 84), (x + 12, y - 48), (x - 12, y - 48)], own.steel(s), s.t('iron', .02), 3)
    s.glow(x, y - 120, 130, 130, s.m['lamp'][4], .9)
    for k, c in ((1, s.down('#ffb040', '#e86a20', '#b8401c')), (.66, s.down('#ffe08a', '#ffb040')), (.36, '#fffbe0')):
        s.p(f'M{x} {y - 78}Q{x - 34 * k} {y - 84} {x - 24 * k} {y - 78 - 36 * k}Q{x - 22 * k} {y - 78 - 52 * k} {x - 6 * k} '
            f'{y - 78 - 84 * k}Q{x + 2 * k} {y - 78 - 58 * k} {x + 14 * k} {y - 78 - 62 * k}Q{x + 36 * k} {y - 84 - 20 * k} {x} '
            f'{y - 78}Z', c)
    own.rod(s, [(x - 15, y - 8), (x + 15, y - 8)], 7, .5)
    for u, v in ((-14, -186), (18, -172), (4, -204), (-24, -160)): s.oval(x + u, y + v, 2, None, '#ffd080')


def somebody_tried():
    """With a bar first. The splinters are still there."""
    r = random.Random(6)
    with floor_here():
        for _ in range(12):
            x, y = r.uniform(-90, 130), r.uniform(5, 22)
            s.p([(x, y), (x + r.uniform(-16, 16), y + r.uniform(-4, 4))], 'none', '#c08a58', 3)
    with door():
        for x, y in ((70, -146), (64, -230), (-84, -150)):
            for i in range(4): s.p([(x + i * 9, y - i * 2), (x + i * 9 + 5, y + 24 - i % 2 * 6)], 'none',
                s.t('wood', .86), 2.6)


def near_beam():
    """He has run against the door with it, and left it where it fell."""
    s.shadow(90, 506, 190, 30, .8, '#0a0612')
    s.p('M-30 428L148 420Q172 440 166 470Q160 496 142 500L-30 534Z', s.down('#8a5a3c', '#5a3830', '#241622'), '#0a0612',
        4)
    for y, l in ((448, 120), (470, 146), (492, 112)): s.p(f'M-20 {y + 8}Q60 {y - 4} {l} {y - 6}', 'none', '#24141c',
        2.6, .8)
    s.oval(148, 460, 25, 40, s.slant('#e0a468', '#8a5a40'), '#0a0612', 3.4)
    for k in (.72, .42, .16): s.oval(149, 460, 25 * k, 40 * k, 'none', '#6a4030', 2.2)
    for x in (18, 92): s.p(f'M{x} {427 - x * .05}Q{x + 22} 470 {x + 4} {527 - x * .19}', 'none', '#0a0612', 14)
    for x in (18, 92): s.p(f'M{x} {427 - x * .05}Q{x + 22} 470 {x + 4} {527 - x * .19}', 'none', '#5c6470', 9)
    s.p(rect(-30, 380, 130, 540), s.across(('#0c0818', .75), ('#0c0818', 0)))


def place():
    with s.g('zz_blockeddoorext'):
        walls()
        order_banner()
        s.p(rect(0, 0, 240, 520), s.across((own.NIGHT, .7), (own.NIGHT, 0)))
        torch_light()
        with door():
            own.gate(s, .2)
            own.gate_leaf(s)
            s.p(own.GATE, s.across((own.NIGHT, .56), (own.NIGHT, .2), (own.NIGHT, 0)))
            s.p([(-144, -2), (146, -2)], 'none', '#ffc070', 4)  # there is light behind it
        somebody_tried()
        with floor_here(): s.p([(-150, 0), (150, 0), (120, 90), (-230, 90)], s.down(('#ffb868', .5), ('#ffb868', 0)))
        past.dusk(s, 470, 220)
        wall_torch()
        near_beam()
    with s.g('spr_blockeddoorext_spinnerext'): s.lay(items.spinner, 650, 436, 1, 12, high=.6)
    with s.g('anm_blockeddoorext_hh_door'):
        for glow in (0, .7, 0):
            with s.still(), door():
                own.gate_bars(s)
                own.lit_up(s, 0, -190, glow, 100)
    with s.g('vid_blockeddoorext_acid'):
        for eaten in (.12, .4, .8):
            with s.still(), door():
                own.gate_leaf(s)
                own.gate_bars(s, eaten)
    with s.g('anm_blockeddoorext_open_door'):
        for part in in_steps(0, 1):
            with s.still(), door():
                own.hall_behind(s)
                own.gate_leaf(s, part)
                own.gate_bars(s, 1)
    s.save()


place()
