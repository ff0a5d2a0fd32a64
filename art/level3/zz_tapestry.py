"""The tapestry from near: once it is whole, eight woven pictures are looked for, and a corner comes loose."""
import dim
import items
import tapestry as own
from places import *

s = Place(CHAPTER['three'], (-80, -60, 840, 560), (380, 240), 900, seed=8, w=760, h=520)


def here(x=0, y=0): return s.g(at=(380 + x, 266 + y))


def pale_wall():
    """Where the upper half hung for so long."""
    s.p([(-296 + i * 37, 14 - i % 2 * 5) for i in range(17)] + [(296, -214), (-296, -214)], s.t('stone', .86), op=.26)
    s.p(rect(-297, -215, 297, 14), 'none', s.m['dark'], 5, .4)


def place():
    with s.g('zz_tapestry'):
        s.shell('stone', 'flags', 'plain', wall_lit=.42, wall_tall=58)
        with here():
            pale_wall()
            s.p(rect(-290, 0, 312, 232), s.m['dark'], op=.4)
            own.cord(s)
        dim.pool(s, 380, 250, 420, .85, .7, 0)
        dim.window_light(s, 130)
    with s.g('anm_tapestry_ropestatic'), here(): own.remains(s)
    with s.g('anm_tapestry_hhrag1'):
        for sag in (44, 66, 30, 44):
            with s.still(), here(): own.remains(s, sag)
    with s.g('anm_tapestry_userag1'):
        for x, y, turn in ((-40, 110, -9), (12, 40, 4), (0, 0, 0)):
            with s.still(), here(x, y), s.g(turn=turn): own.upper(s)
    with s.g('spr_tapestry_carpet'), here(): own.half(s, True)
    with s.g('spr_tapestry_carpet_part1'), here():
        own.half(s, False)
        own.seam(s)
    for name in own.DRAWN:
        with s.g('spr_tapestry_' + name), here(): own.picture_of(s, name)
    with s.g('spr_tapestry_carpet_part2'), here(): own.flap(s)
    with s.g('anm_tapestry_rag2open'):
        for down in (0, .5, 1):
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
