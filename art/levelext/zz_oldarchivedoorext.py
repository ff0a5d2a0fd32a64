"""The door of the old archives from near: three hollows wait for an owl, a snake and a tree. Somebody left in a hurry."""
import past
import thronehall as own
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (400, 150), 900, seed=5, w=760, h=520)
TURN, FOOT = -13, 478  # the wall comes towards us on the right


def wall_here(): return s.turned(380, 0, TURN)


@contextlib.contextmanager
def door():
    with wall_here(), s.g(at=(0, FOOT), scale=.94): yield


@contextlib.contextmanager
def floor_here():
    """Here x runs along the wall, and y towards us."""
    with wall_here(), s.laid(FOOT): yield


def hall():
    with wall_here():
        blocks(s, -560, 560, 'stone', 62, .46, y0=-200, y1=FOOT + 4)
        s.p(rect(-560, -200, 560, FOOT + 4), s.across((past.NIGHT, .2), (past.NIGHT, .36), (past.NIGHT, .82)))
    with floor_here():
        s.p(rect(-560, 0, 560, 300), '#2a1e30')
        for row in range(4):
            for i in range(-8, 8):
                if (i + row) % 2: s.p(rect(i * 70, row * 62, i * 70 + 70, row * 62 + 62),
                    '#a08878' if i < 0 else '#6a5868')


def portal():
    """Hewn stones, and an owl that has seen who came and went."""
    with door():
        ring = arched(0, 0, 320, 460, 130, grow=34)
        s.p(ring, s.across('#d8b894', '#8a7078', '#4a3e54'), '#120c1c', 4)
        with s.inside(ring):
            for a in range(8, 180, 23):
                u, v = math.cos(math.radians(a)), -math.sin(math.radians(a))
                s.p([(u * 156, -330 + v * 126), (u * 210, -330 + v * 178)], 'none', '#2a1e30', 3)
            for y in (-66, -146, -220, -296):
                for a in (-1, 1): s.p([(a * 158, y), (a * 200, y)], 'none', '#2a1e30', 3)
        s.p(own.LEAF, '#0c0814', '#120c1c', 4)


def left_behind():
    """The books he could not carry, and one that he dropped."""
    s.shadow(654, 510, 110, 16, .8, '#0c0818')
    for y, w, x, c in ((508, 74, 654, '#7a2c3a'), (490, 66, 660, '#3a5a58'), (472, 70, 650, '#9a7038'), (454, 54, 658,
            '#4a4470')):
        s.p(rounded(x - w, y - 17, x + w, y, 4), s.across(mix(c, '#ffc890', .3), c, mix(c, '#140c20', .6)), '#0c0818',
            3)
        s.p(rect(x - w + 12, y - 13, x + w - 2, y - 4), s.across('#d8bc94', '#6a5868'), '#0c0818', 1.6)
        s.p([(x - w + 5, y - 14), (x - w + 5, y - 3)], 'none', '#e8c070', 2)
    with s.g(at=(196, 488), turn=-7, scale=(1.2, .6)):
        s.shadow(4, 14, 74, 30, .7, '#0c0818')
        s.p('M-58 -20Q-30 -34 0 -16Q30 -34 58 -20V24Q30 10 0 26Q-30 10 -58 24Z', s.across('#e8cfa0', '#b08c68',
            '#f0dab0', '#a88468'), '#140c1c', 3)
        for x in (-46, 12):
            for y in (-14, -4, 6): s.p(f'M{x} {y}q16 -7 {34 - y % 3 * 5} 0', 'none', '#6a4838', 2.4)
    for x, y, turn in ((292, 500, 24), (322, 492, -30)):
        with s.g(at=(x, y), turn=turn, scale=(1, .55)): s.p('M-20 -14L18 -17L21 13L-18 16Z', s.slant('#e8d4ac',
            '#a08878'), '#140c1c', 2)


def near_column():
    s.p('M-20 -10H66Q60 200 70 530H-20Z', s.across('#3a2c40', '#7a5c58', '#2a1e34'), '#0a0614', 4)
    for x in (16, 36, 54): s.p([(x, -10), (x + 2, 530)], 'none', '#1c1228', 4, .8)
    s.p('M65 -10Q59 200 69 530', 'none', '#ffc890', 2.6, .7)


def place():
    with s.g('zz_oldarchivedoorext'):
        hall()
        portal()
        with floor_here(): s.p([(-170, 0), (170, 0), (130, 70), (-220, 70)], s.down(('#ffc070', .6), ('#ffc070', 0)))
        s.glow(160, 120, 430, 380, '#ffb068', .4)
        s.ray((-20, 0), (430, 520), 130, 360, '#ffb878', .3)
        past.dusk(s, 320, 240)
        left_behind()
        near_column()
    with s.g('anm_oldarchivedoorext_door'), door():
        own.old_door(s)
        s.p([(-156, -2), (156, -2)], 'none', '#ffc878', 4)  # a lamp still burns behind it
    with s.g('anm_oldarchivedoorext_door_open'):
        for part in in_steps(.02, 1, steps=22):
            with s.still(), door(): own.open_door(s, part)
    for name in own.AMULETS:
        with s.g(f'anm_oldarchivedoorext_{name}_hh'):
            for glow in (0, .7, 0):
                with s.still(), door(): own.hollow(s, name, glow)
        x, thing = own.AMULETS[name]
        with wall_here(): u, v = s.point(x * .94, FOOT - 212 * .94)
        with s.g(f'anm_oldarchivedoorext_{name}_use'):
            with s.still(0): pass
            with s.still(.66), door(): own.amulet(s, name)
        s.moves(f'anm_oldarchivedoorext_{name}_use', thing, (0, u + 30, v + 110, 16), (.4, u, v - 16, -4), (.62, u, v),
            size=.78, end=.7)
    s.save()


place()
