"""The stuffed bear from near: an eye is missing, and its paw holds something."""
import cabin
import items
from places import *

s = cabin.near(9)
X, Y, SIZE = 306, 376, 1.18
at = lambda q: (X + q[0] * SIZE, Y + q[1] * SIZE)


def eye(size=1.0, gape=0):
    """The crystal eye where it belongs, and the jaw."""
    if size == 1: s.lay(cabin.bear_eye, X, Y, SIZE, high=0, gape=gape)
    else: s.lay(items.eye, *at(cabin.SOCKET), .36 * SIZE * size, high=0)


def paw(opened=0, cuff=False, dx=0):
    x, y = at(cabin.PAW)
    s.lay(cabin.paw, x + dx, y, SIZE, high=0, opened=opened)
    s.lay(cabin.cuff if cuff else cabin.worn, x + dx, y, SIZE, high=0)


def in_paw(thing, spot, size, turn=0, **look): s.lay(thing, *at(spot), size, turn, high=.3, **look)


with s.g('zz_beardummy'):
    cabin.planks(s, 13)
    s.glow(200, 200, 460, 400, s.m['lamp'][3], .5)
    s.shadow_of(cabin.bear, X + 200, Y - 10, 1.5, .66, s.m['dark'])
    with s.quiet(.3, .6): cabin.shield(s, 676, 84, 78, 4, 'cloth', 'paper')
    with s.g('spr_beardummy_bear'): s.lay(cabin.bear, X, Y, SIZE, high=0)
    cabin.dusk(s, -20, 90, .34)
    cabin.fire_bowl(s, 72, 104, .8)
with s.g('spr_beardummy_bearamulet'):
    s.lay(cabin.thong, *at(cabin.NECK), SIZE, high=0)
    s.lay(items.paw, *at(cabin.NECK), .92, high=.5)
with s.g('anm_beardummy_eye_hh'):
    x, y = at(cabin.SOCKET)
    for shine in (0, 1, 0):
        with s.still():
            s.oval(x, y, 17, 15, '#150b0a')
            if shine:
                s.oval(x, y, 21, 19, 'none', '#ffd45c', 4)
                s.glow(x, y, 46, 42, '#ffd45c', .7)
with s.g('anm_beardummy_eye'):
    with s.still(): eye(1.9)
    with s.still(.24): eye()
    for i in range(11):
        with s.still(.4 + .05 * i): eye(1, i / 10)
with s.g('spr_beardummy_hookneedle'): in_paw(items.hook, cabin.TONGUE, .86)
with s.g('anm_beardummy_hand_hh'):
    for dx in (0, 7, -4, 0):
        with s.still(): paw(dx=dx)
with s.g('anm_beardummy_hand_open'):
    for i in range(9):
        with s.still(): paw(i / 8, True)
with s.g('spr_beardummy_bonekey'): in_paw(items.bone_key, cabin.PALM[0], .74, -62)
with s.g('spr_beardummy_halfofamulet1'): in_paw(items.amulet, cabin.PALM[1], .78, 0, part=1)
s.save()
