"""The wall from near: what is poured into its basin runs into every letter. Candles light it from below."""
import items
import oldsanctuary as own
import past
from places import *

s = Place(past.YOUNG, (-120, -160, 880, 420), (380, 130), 900, sun=(.3, -.7, .5), seed=11, w=760, h=520)


def stone(out=0): return s.turned(380, out, -9)


@contextlib.contextmanager
def wall(out=0):
    with stone(out), s.g(at=(0, 240), scale=1.06): yield


def offerings():
    """Whoever prayed here has left what he had."""
    for x, y, k in ((624, 506, .7), (694, 502, .9), (566, 504, .46)): own.candles(s, x, y, k)
    for x, y, r in ((470, 500, 9), (492, 506, 9), (452, 508, 9), (478, 491, 9)):
        s.oval(x, y, r, r * .5, s.slant(s.t('gold', .5), s.t('gold', .2)), s.t('gold', .02), 1.6)


def place():
    with s.g('zz_wallwithwritingsext'):
        own.chamber(s, 40)
        s.shadow(380, 476, 420, 34, .9, own.GLOOM)
    with s.g('spr_wallwithwritingsext_stones'):
        with wall(-34): s.p('M-292 214V-150Q-286 -206 -230 -212H230Q286 -206 292 -150V214Z', s.t('stone', .16),
            s.t('stone', .02), 5)
        with wall():
            own.slab(s)
            own.age(s, ('M-286 -60l26 12l10 26l-14 20', 'M150 -212l-8 22l14 16', 'M292 40l-26 10l-8 24',
                'M-180 200l10 -24l22 -8'), ((-250, 194, 80), (150, 198, 110), (-278, -170, 30)))
            s.p('M-292 200V-150Q-286 -206 -230 -212H230Q286 -206 292 -150V200Z', s.slant((own.GLOOM, .84),
                (own.GLOOM, .42), (own.GLOOM, 0)))
            s.p('M-292 -40V-150Q-286 -206 -230 -212H60', 'none', own.LAKE, 4, .6)
        with wall():
            own.root(s, [(360, -236), (270, -214), (250, -160), (276, -96), (262, -30), (300, 40)], 30)
            own.root(s, [(360, 150), (300, 176), (214, 190), (120, 212), (60, 208)], 30)
        s.glow(600, 420, 330, 300, s.m['lamp'][3], .4)
        own.sinks(s, 430, 270, .84)
        offerings()
        with wall(): own.picture(s)
    with s.g('anm_wallwithwritingsext_symbols'):
        for part in (.1, .3, .6, 1):
            with s.still(), wall(): own.bloody(s, part)
    with s.g('anm_wallwithwritingsext_hh_water'):
        for glow in (0, .7, 0):
            with s.still(), wall():
                s.oval(0, 70, 74, 18, s.t('stone', .1), s.t('gold', .6), 5)
                if glow: s.glow(0, 70, 90, 50, own.WET, glow)
    with s.g('vid_wallwithwritingsext_goblet'):
        for turn in in_steps(0, -50, -100, steps=9):
            with s.still(), wall():
                if turn: s.oval(0, 70, 66, 13, own.RED)
                if -90 < turn < -20: s.p('M10 2Q0 30 0 70', 'none', own.RED, 12)
                s.lay(items.blood_cup if turn > -95 else items.cup, 46, 0, .9, turn, high=0)
    with s.g('spr_wallwithwritingsext_emptyritualcupext'), wall(): s.lay(items.ritual_cup, 0, 40, 1, high=0)
    with s.g('spr_wallwithwritingsext_daggerhandleext'): s.lay(items.dagger_handle, 92, 462, 1.2, 70)
    s.save()


place()
