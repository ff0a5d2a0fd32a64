"""Two glass cases from near: one opens to a badge of the order, the other to a doll for the chair before it."""
from greenhouse import *

s = near(3)
LEFT, RIGHT, FOOT, K = 190, 560, 398, 1.3


def put(x, draw, *more):
    with s.g(at=(x, FOOT), scale=K): draw(s, *more)


def shut(x, thing, glint=0):
    for one in thing: put(x, one)
    put(x, pane)
    if glint: s.glow(x, FOOT - 40 if x == LEFT else 250, 110, 70, s.m['lamp'][4], glint)


def opening(name, x, key, item, things_in, side):
    """The key comes, fits, and the glass swings aside."""
    with s.g(name):
        for u, v, size in in_steps((60, -130, 1.2), (0, 14, .7)):
            with s.still():
                shut(x, things_in)
                s.lay(item, x + u, FOOT + v, size)
        with s.still():
            shut(x, things_in, .8)
            put(x, key)
        with s.still(.7):
            put(x, key)
            put(x, pane, True, side)


with s.g('zz_standext'):
    behind(s, 40)
    with s.quiet(.3, .5):
        for x, k in ((40, 70), (380, 84), (716, 80)): plant(s, x, 346, 190, 'fern', w=k)
    planks(s, 340, 470)
    for x in (LEFT, RIGHT): s.shadow(x + 24, FOOT + 4, 190, 24, .6)
    with s.g('spr_standext_cases'):
        put(LEFT, case, 0)
        put(RIGHT, case, 1, False)
    s.ray((200, -30), (460, 480), 90, 280, op=.3)
    overgrown(s)
    put(RIGHT, before_it)
keep_light(s)
with s.g('spr_standext_workersamuletext'): s.lay(items.worker_amulet, 376, 424, .96, -14, high=.6)
with s.g('anm_standext_hh_use_amulet'):
    for glint in (0, .7, 0):
        with s.still(): shut(LEFT, [extinguisher], glint)
opening('anm_standext_use_amulet_open_glass', LEFT, in_lock, items.badge, [extinguisher], -1)
with s.g('spr_standext_fireextinguisherext'): put(LEFT, extinguisher)
with s.g('anm_standext_hh_use_doll'):
    for glint in (0, .7, 0):
        with s.still(): shut(RIGHT, [gear_in, weight_in], glint)
opening('anm_standext_use_doll_open_glass', RIGHT, seated, items.straw_doll, [gear_in, weight_in], 1)
with s.g('spr_standext_gears3ext'): put(RIGHT, gear_in)
with s.g('spr_standext_clockweightext'): put(RIGHT, weight_in)
s.save()
