"""The tapestry from near: once it is whole, eight woven pictures are looked for, and a corner comes loose."""
import dim
import items
import tapestry as own
import throneroom
from places import *

s = Place(CHAPTER['three'], (-80, -60, 840, 500), (380, 210), 900, seed=8, w=760, h=520)
TURN = 13


@contextlib.contextmanager
def here(x=0, y=0):
    """The wall leaves us to the right."""
    with s.turned(380, 0, TURN), s.g(at=(x - 18, 258 + y), scale=.95): yield


def stool():
    """Whoever tore it down did not put this back."""
    s.shadow(660, 494, 76, 13, .8)
    for a, b in (((640, 452), (584, 470)), ((644, 478), (590, 500)), ((652, 440), (600, 434))):
        s.board(a, b, 11, s.m['wood'], .5)
    s.p('M640 424Q672 416 680 458Q684 500 656 502Q636 496 632 460Q630 428 640 424Z', s.across(s.t('wood', .66),
        s.t('wood', .36)), s.t('wood', .02), 3)
    s.p('M652 422Q676 424 680 458Q684 500 656 502Q670 490 668 458Q666 428 652 422Z', s.t('wood', .3), s.t('wood', .02),
        2)


def pale_wall():
    """Where the upper half hung for so long."""
    s.p([(-296 + i * 37, 14 - i % 2 * 5) for i in range(17)] + [(296, -214), (-296, -214)], s.t('stone', .86), op=.26)
    s.p(rect(-297, -215, 297, 14), 'none', s.m['dark'], 5, .4)


def place():
    with s.g('zz_tapestry'):
        throneroom.wall_along(s, TURN)
        with here():
            pale_wall()
            s.p(rect(-290, 0, 312, 232), s.m['dark'], op=.4)
            own.cord(s)
        dim.pool(s, 380, 250, 420, .85, .7, 0)
        dim.window_light(s, 130)
        with s.g(at=(1318, 0), scale=(-1, 1)): stool()
        dim.pillar(s, 716, 60)
    with s.g('anm_tapestry_ropestatic'), here(): own.remains(s)
    with s.g('anm_tapestry_hhrag1'):
        for sag in (44, 66, 30, 44):
            with s.still(), here(): own.remains(s, sag)
    with s.g('anm_tapestry_userag1'):
        for start, x, y in ((0, -50, 120), (.3, 10, 30), (.5, 0, 0)):
            with s.still(start, (x, y)), s.g(at=(x, y)), here(): own.upper(s)
    with s.g('spr_tapestry_carpet'), here(): own.half(s, True)
    with s.g('spr_tapestry_carpet_part1'), here():
        own.half(s, False)
        own.seam(s)
    for name in own.DRAWN:
        with s.g('spr_tapestry_' + name), here(): own.picture_of(s, name)
    with s.g('spr_tapestry_carpet_part2'), here(): own.flap(s)
    with s.g('anm_tapestry_rag2open'):
        for down in in_steps(0, 1):
            with s.still(), here():
                own.flap(s, down)
                if down: own.hidden_key(s)
    with s.g('anm_tapestry_rag2openstatic'), here(): own.flap(s, 1)
    for low in (0, 1):
        with s.g(f'spr_tapestry_leaves{low + 1}'), here(): own.leaves(s, low)
    with s.g('spr_tapestry_win'): s.lay(items.chest_key, 380, 260, 1.6, high=0)
    with s.g('spr_tapestry_key'), here(): own.hidden_key(s)
    s.save()


place()
