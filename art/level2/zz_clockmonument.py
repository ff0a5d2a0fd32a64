"""The clock monument from near: wings for the owl, a key for the clock, a tablet for the niche."""
import items
from cemetery import *
from level1 import items as earlier
from room import Place

s = Place(CHAPTER['two'], (-120, -80, 800, 470), (70, 226), 1000, seed=7, w=680, h=520)
TURN, DEEP = 14, 130
BODY = 'M-132 226V-60Q-130 -112 0 -118Q130 -112 132 -60V226Z'


@contextlib.contextmanager
def here():
    """Its clock looks past us, towards the moon."""
    with s.turned(300, 0, TURN), s.g(at=(0, 256)): yield


def thick():
    s.shadow(230, 492, 260, 26, .7, DARK)
    for outline, deep, lit in (('M-164 222H246V250H-164Z', DEEP + 20, .3), ('M124 20H232V222H124Z', 60, .5),
            (BODY, DEEP, .26)):
        with here(): s.thick(outline, deep, tone(STONE, lit))
    for y in (-6, 74, 152):  # its stones
        with s.turned(300, 0, TURN): ends = [s.point(-132, 256 + y, -k) for k in (4, DEEP)]
        s.p(ends, 'none', tone(STONE, .1), 2.6)


def shining(at, wide, high, draw=None):
    """A place that waits for something, as its answer to a press."""
    for glow in (0, .8, 0):
        with s.still(), here():
            if draw: draw(s)
            else: s.oval(*at, wide * .6, high * .6, DARK, op=.01)
            if glow: s.glow(*at, wide, high, LAMP[4], glow)


with s.g('zz_clockmonument'):
    with s.g('spr_clockmonument_monument'):
        fog(s, 680, 400, (590, 70, 38))
        woods(s, -10, 700, 370, 200, mix(SKY[3], SKY[4], .3), 9)
        s.glow(340, 390, 380, 60, SKY[5], .5)
        ground(s, 680, 392, 520, 90)
        for x, k, kind in ((56, .8, 1), (630, .7, 0)):
            with s.g(at=(x, 430), scale=k): grave(s, kind)
        gloom(s, 680, (590, 70))
        near_bough(s, -14, 6, 1, .94)
        thick()
        with here(): monument(s)
        s.p('M0 0H680V520H0Z', s.across((DARK, .5), (.24, DARK, 0), (1, DARK, 0)))
        near_grave(s, 664, 548, 1.9, 1, -7)
        with s.g(at=(172, 508)): monument_light(s)
        s.glow(172, 478, 230, 190, '#ff9a48', .5)
for name, thing, x, y, size in (('timesymbol', items.time_sign, -42, 76, .8),
        ('reparativestone', items.stone, 44, 78, .84), ('switch', items.switch, 182, 90, .74), ('ancientlatch_lvl2',
        earlier.latch, 182, 172, .74)):
    with s.g('spr_clockmonument_' + name), here(): s.lay(thing, x, y, size, high=0)
with s.g('spr_clockmonument_artificialflowers'): s.lay(items.flowers, 88, 446, 1.1, -16)
with s.g('anm_clockmonument_hhwing'): shining((0, -150), 110, 70)
with s.g('anm_clockmonument_usewing'):
    for up, apart in ((5.5 * i, 7.5 * i) for i in range(8, -1, -1)):
        with s.still(), here(): owl_wings(s, up, apart)
with s.g('anm_clockmonument_hhkey'): shining(CLOCK, 90, 90, doors)
with s.g('anm_clockmonument_usekey1'):
    for turn in range(0, 361, 30):
        with s.still(), here():
            doors(s)
            clock(s, turn - 150)
            clock_key(s, turn)
with s.g('anm_clockmonument_usekey'):
    for apart, up in ((0, 0), (0, 12), *((apart, 0) for apart in in_steps(.06, .83))):
        with s.still(), here():
            owl_wings(s, up, up * .6)
            doors(s, apart)
            clock(s, 210)
            clock_key(s)
    with s.still(), here():
        owl_wings(s)
        clock(s, 210)
        clock_key(s)
with s.g('anm_clockmonument_hhplate'): shining((0, 173), 150, 60, side_lid)
with s.g('anm_clockmonument_useplate'):
    for y, size in ((9 * i, 1.4 + .04 * i) for i in range(7, -1, -1)):
        with s.still(), here():
            side_lid(s)
            tablet(s, 0, 173 + y, size)
    with s.still(), here():
        side_lid(s, False)
        tablet(s)
s.save()
