"""The mirror in three parts from near: a shard black with dust, and two little doors without their knobs."""
import items
import past
import shade
import things
import thronehall as own
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (380, 220), 900, seed=8, w=760, h=520)


def here(x=0): return s.g(at=(380 + x * .92, 226), scale=.92)


def glows(name, x, y, draw):
    """Answers who has nothing to use there."""
    with s.g('anm_threepiecemirrorext_' + name):
        for glow in (0, .7, 0):
            with s.still(), here(x):
                draw()
                if glow: s.glow(0, y, 80, 80, s.m['lamp'][4], glow)


def table_top():
    s.p([(0, 388), (760, 388), (760, 520), (0, 520)], s.down(s.t('wood', .74), s.t('wood', .5), s.t('wood', .34)))
    for y in (420, 466): s.p([(0, y), (760, y)], 'none', s.t('wood', .26), 2)
    s.p([(0, 388), (760, 388)], 'none', s.t('wood', .95), 3)


def wiping():
    with s.g('anm_threepiecemirrorext_get_mirror'):
        for x, y, dust in ((-40, -70, 1), (40, -20, .7), (-20, 40, .35), (40, 70, .1)):
            with s.still(), here():
                own.shards(s, dust)
                s.lay(items.handkerchief, x, y, 1.1, x / 3)
        with s.still(), here(): own.shards(s, 0)


def opening(name, animal):
    with s.g('anm_threepiecemirrorext_' + name):
        for part in (0, 0, .5, 1):
            with s.still(), here(own.WINGS[animal]): own.wing(s, animal, True, part)



def place():
    with s.g('zz_threepiecemirrorext'):
        s.shell('stone', 'chequer', 'plain', wall_lit=.56, wall_tall=58)
        table_top()
        with s.g('spr_threepiecemirrorext_mirror'), here(): own.cabinet(s)
        s.ray((60, -60), (420, 500), 110, 300, op=.3)
        shade.pool(s, 360, 210, 74, .84)
    with s.g('spr_threepiecemirrorext_matchesext'): s.lay(items.matches, 82, 452, .92, -12, high=.6)
    with s.g('spr_threepiecemirrorext_paintingminiatureext'): s.lay(items.bare_miniature, 672, 452, .96, 6, high=.6)
    glows('hh_mirror', 0, -20, lambda: own.shards(s))
    wiping()
    with s.g('spr_threepiecemirrorext_mirrorshardext'), here(): own.shards(s, 0)
    for name, animal in (('door', 'badger'), ('door_frog', 'toad')):
        glows('hh_' + name, own.WINGS[animal], 22, lambda: own.wing(s, animal))
        opening('open_' + name, animal)
    left, right = (380 + x * .92 for x in own.WINGS.values())
    with s.g('spr_threepiecemirrorext_mechanicalpincersext'): s.lay(items.pincers, left, 206, .74, 20, high=.4)
    with s.g('spr_threepiecemirrorext_paint3ext'): s.lay(items.paint, left, 302, .72, 0, high=.4,
        colour=items.PAINTS[2])
    with s.g('spr_threepiecemirrorext_bookamuletext'): s.lay(items.book_amulet, right, 290, .86, high=.4)
    for name, x, turn in (('paper', 300, -8), ('paper2', 460, 7)):
        with s.g('spr_threepiecemirrorext_' + name): s.lay(things.page, x, 456, .9, turn, high=.5)
        with s.g(f'spr_threepiecemirrorext_{name}_big'): own.large_page(s)
    s.save()


place()
