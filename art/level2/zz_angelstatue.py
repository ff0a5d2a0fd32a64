"""The stone angel from near: it holds out an empty vase. Flowers in it open the plinth."""
import items
from cemetery import *
from room import Place

s = Place(CHAPTER['two'], (-120, -80, 880, 470), (700, 200), 1000, seed=5, w=760, h=520)
TURN = -14


@contextlib.contextmanager
def here(deep=0):
    """The plinth stands askew to us, and its right side in the dark."""
    with s.turned(380, 0, TURN), s.turned(0, -deep, 0), s.g(at=(0, 250), scale=.96): yield


def on_it(): return here(56)


def plinth():
    s.shadow(520, 496, 280, 26, .7, DARK)
    for x, top, foot, deep in ((200, 232, 262, 150), (168, 112, 232, 126), (186, 88, 112, 140)):
        with here(): s.thick(f'M{-x} {top}H{x}V{foot}H{-x}Z', deep, tone(STONE, .28))
    with s.turned(380, 0, TURN), s.laid(250 + 88 * .96):
        s.p(rect(-178, -138, 178, 0), s.across(tone(STONE, .86), tone(STONE, .5)), INK, 2)
        s.oval(30, -48, 100, 34, DARK, op=.5)


def scenery():
    fog(s, 760, 380, (92, 74, 42))
    woods(s, -10, 780, 360, 190, mix(SKY[3], SKY[4], .3), 4)
    wall(s, -10, 770, 306, 392, .46)
    s.glow(380, 384, 420, 50, SKY[5], .4)
    ground(s, 760, 378, 520, 90)
    for x, k, kind in ((58, .9, 0), (706, .8, 2)):
        with s.g(at=(x, 424), scale=k): grave(s, kind)
    gloom(s, 760, (92, 74))
    near_bough(s, 776, 4, -1)
    plinth()
    with on_it(): angel_alone(s)
    with here(): angel_plinth(s)
    with on_it(): vase(s)
    s.p('M0 0H760V520H0Z', s.across((DARK, 0), (.74, DARK, 0), (1, DARK, .6)))
    near_grave(s, 736, 552, 2, 0, 8)
    near_grave(s, 10, 560, 1.7, 2, -6)


with s.g('zz_angelstatue'):
    with s.g('spr_angelstatue_angel'): scenery()
with s.g('spr_angelstatue_greenland'), here(): s.lay(items.greenland, -104, 174, .86, high=0)
with s.g('spr_angelstatue_chestofdrawersamules22'), here(): s.lay(items.wolf, 88, 176, .92, high=0, half=2)
with s.g('spr_angelstatue_familynecklace'), on_it(): s.lay(items.necklace, 0, -66, .84, high=0)
with s.g('anm_angelstatue_flowers_hh'):
    for glow in (0, .8, 0):
        with s.still():
            with here(): slabs(s)
            if not glow: continue
            with on_it(): s.glow(VASE[0], VASE[1] - 8, 80, 70, LAMP[4], glow)
with s.g('anm_angelstatue_flowers_use'):
    for up, down in (*((70 - 14 * i, 0) for i in range(6)), *((0, 14 * i) for i in range(8))):
        with s.still():
            with here(): slabs(s, down)
            with on_it(): bouquet(s, VASE[0] + up * .6, VASE[1] - 42 - up)
s.save()
