"""The stairs from near: the door above is nailed up, and a key hangs out of reach."""
import items
import things
from places import *

s = Place(CHAPTER['one'], (60, -40, 700, 318), (400, 196), 760, seed=3, w=760, h=520)
FOOT = 392, 486  # of the stairs
DOOR, TOP = 396, 250  # the middle and the foot of the door


def scenery():
    s.shell('wood', 'chequer', 'plain', wall_lit=.46, floor_mat='paper', floor_mat2='wood', floor_lit=.34,
        floor_dark=.2, floor_size=44)
    door(s, DOOR, TOP, 132, 250)
    stairs(s, *FOOT, 560, 6, 27, 140, 'wood', 0, 'cloth')
    for side in (-1, 1): banister(side)
    sconce()


def banister(side):
    posts = []
    with s.spot(*FOOT):
        for i in range(6):
            x, y = s.point(side * 262, -27 * (i + 1), -140 * i - 50)
            posts.append((x, y, (y - s.point(side * 262, -27 * (i + 2), -140 * i - 50)[1]) / 27))
    rail = [(x, y - 92 * k) for x, y, k in posts]
    for x, y, k in posts[::-1]:
        s.p(f'M{n(x - 6 * k)} {n(y)} Q{n(x - 12 * k)} {n(y - 30 * k)} {n(x - 4 * k)} {n(y - 50 * k)} V{n(y - 90 * k)} '
            f'H{n(x + 4 * k)} V{n(y - 50 * k)} Q{n(x + 12 * k)} {n(y - 30 * k)} {n(x + 6 * k)} {n(y)} Z',
            s.across(s.t('gold', .85), s.t('gold', .4)), s.t('gold', .03), 1.6)
    for shift, w, v in ((0, 18, .03), (0, 14, .6), (-3.4, 3, .95)):
        s.p(line([(x, y + shift) for x, y in rail], False), 'none', s.t('wood', v), w)


def sconce():
    """High on the wall."""
    with s.g(at=(176, 128), scale=1.5): candlestick(s, 0, 0, 64, 2, lit=False)
    for a in (-14, 14): flame(s, 176 + a, 52, 26, False)
    s.glow(176, 50, 150, 130, s.m['lamp'][3], .5)


def curtain_open():
    """Gathered in its tie, as it hangs once the service room is open."""
    s.p('M716 -10Q724 130 738 250Q712 380 706 530H770V-10Z', s.t('cloth', .16), s.m['dark'], 3)
    for top, foot, w, v in ((722, 714, 5, .42), (734, 728, 7, .27), (748, 746, 8, .3), (760, 762, 8, .22)):
        s.p(f'M{top} -10Q{top + 8} 130 {744 + (top - 722) * .4:.0f} 250Q{foot + 8} 380 {foot} 530', 'none', s.t('cloth', v), w)
    s.p('M734 240Q752 252 770 248V266Q750 270 734 258Z', s.t('gold', .6), s.t('gold', .05), 2)


def curtain_shut():
    """Before the service room, beside us."""
    s.p('M688 -10Q700 150 684 330Q674 450 692 530H770V-10Z', s.t('cloth', .16), s.m['dark'], 3)
    for x, w, v in ((694, 5, .42), (706, 9, .27), (727, 8, .3), (746, 10, .22)):
        s.p(f'M{x} -10Q{x + 8} 150 {x - 3} 330Q{x - 10} 450 {x + 4} 530', 'none', s.t('cloth', v), w)


def hanging_key():
    s.p('M190 116 Q196 130 192 146', 'none', s.t('gold', .1), 4)
    s.p('M190 116 Q196 130 192 146', 'none', s.t('gold', .7), 2)
    s.lay(items.service_key, 188, 176, .82, 96, high=0)


def thrown(x, y, turn=0):
    """The anchor, and its chain down to who threw it."""
    for k in range(14):
        t = k / 13
        s.oval(x + 30 + 40 * t, y + 40 + (470 - y) * t, 5 if k % 2 else 3, 8, 'none', s.t('gold', .1), 5)
        s.oval(x + 30 + 40 * t, y + 40 + (470 - y) * t, 5 if k % 2 else 3, 8, 'none', s.t('gold', .75), 2.6)
    s.lay(things.anchor, x, y, 1.15, turn, high=0)


def fallen_key(): s.lay(items.service_key, 176, 404, 1.1, 18, high=.6)


def boards(left=4):
    """Nailed across the door."""
    for i, (y, slope) in enumerate(((52, 9), (104, -10), (156, 8), (206, -6))):
        if i < left: s.board((DOOR - 100, y - slope), (DOOR + 100, y + slope), 31, s.m['wood'], .8, True, i)


def loose_boards():
    """They lean where they have come down."""
    for i, (x, top, a) in enumerate(((330, 70, 84), (366, 84, 96), (404, 66, 87), (440, 80, 99))):
        u = math.radians(a)
        s.board((x + 200 * math.cos(u), top + 200 * math.sin(u)), (x, top), 30, s.m['wood'], .8, False, i)


def beam():
    """The lamp still burns."""
    s.p([(446, 414), (640, 380), (650, 484), (452, 448)], s.across(('#fff0b8', .62), ('#fff0b8', 0)))


with s.g('zz_stairs'):
    with s.g('spr_stairs_steps'): scenery()
    # Two candles light all this, and the ice beyond the hall a little.
    lit_from(s, 190, 80, s.m['lamp'][3])
    s.p(rect(0, 0, 760, 520), s.across((s.m['light'], 0), (s.m['light'], 0), (s.m['light'], .16)))
    curtain_open()
with s.g('spr_stairs_curtain'): curtain_shut()
with s.g('spr_stairs_brownflashlight'): s.lay(items.flashlight, 392, 440, 1.25, -4, high=.5, lit=False)
with s.g('spr_stairs_brownflashlight_over'): beam()
with s.g('spr_stairs_jamesconnector'): s.lay(things.james_connector, 396, 424, .74, 12, high=0)
with s.g('anm_stairs_hhanchor'): hanging_key()
with s.g('anm_stairs_useanchorpart1'):
    with s.still(0): hanging_key()
    with s.still(.5): s.oval(244, 440, 1, None, s.t('wood', .3))
    with s.still(.85): fallen_key()
with s.g('anm_stairs_useanchorpart1_moves'):  # up to the key, and down with it
    for start, x, y, a, key in ((0, 110, 350, -20, False), (.25, 186, 196, 10, False), (.5, 186, 196, 10, True), (.8, 196,
            390, 10, True)):
        with s.still(start, (x, y, a)):
            if key: s.lay(items.service_key, x + 54, y - 10, .95, 40, high=0)
            thrown(x, y, a)
    with s.still(.85): pass
with s.g('spr_stairs_serviceroomkey'): fallen_key()
with s.g('anm_stairs_hhax'): boards()
with s.g('spr_stairs_planks'): loose_boards()
with s.g('anm_stairs_useaxpart1'):
    for left in (4, 3, 2, 1):
        with s.still(): boards(left)
    with s.still(): loose_boards()
s.moves('anm_stairs_useaxpart1', things.axe, *((.2 * i + dt, x, y, a) for i in range(4) for dt, x, y, a in ((0, 500,
    60 + 26 * i, -34), (.12, 478, 110 + 26 * i, 12))), size=1.9, end=.8)
s.save()
