"""The mirror in three parts from near: a shard black with dust, and two little doors without their knobs."""
import items
import past
import things
import thronehall as own
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 340), (380, 60), 900, seed=8, w=760, h=520)


@contextlib.contextmanager
def here(x=0):
    """Its wings stand towards us."""
    side = (x > 0) - (x < 0)
    with s.turned(380 + side * 104, 0, -20 * side) if side else contextlib.nullcontext():
        with s.g(at=(side * 99 if side else 380, 226), scale=.92): yield


def glows(name, x, y, draw):
    """Answers who has nothing to use there."""
    with s.g('anm_threepiecemirrorext_' + name):
        for glow in (0, .7, 0):
            with s.still(), here(x):
                draw()
                if glow: s.glow(0, y, 80, 80, s.m['lamp'][4], glow)


def hall():
    """Behind it the evening looks through coloured glass."""
    s.shell('stone', 'chequer', 'plain', wall_lit=.3, wall_tall=58)
    s.p(rect(0, 0, 760, 520), past.NIGHT, op=.5)
    pane = arched(52, 250, 124, 330, 110, True)
    s.p(arched(52, 262, 124, 342, 116, True, grow=16), '#3a2e48', '#0c0818', 3)
    with s.inside(pane):
        s.p(rect(-20, -90, 120, 256), s.down('#5c4a8a', '#c8687a', '#ffac5c', '#ffdc94'))
        for i in range(-6, 12):
            for way in (-1, 1): s.p([(52 + i * 28 - 200 * way, -60), (52 + i * 28 + 200 * way, 340)], 'none', '#2a1830',
                3)
    s.p(pane, 'none', '#0c0818', 4)
    s.glow(52, 150, 330, 330, '#ff9a58', .44)


def table_top():
    """Polished: it knows the colours of what stands on it."""
    s.p([(-20, 360), (780, 360), (860, 530), (-100, 530)], s.grad('radial', 'cx="34%" cy="10%" r="80%"',
        ('#d89a68', '#8a5244', '#40263a')), '#0c0818', 3.4)
    for x, c in ((190, '#58b060'), (570, '#3c8a60')): s.glow(x, 420, 96, 70, c, .4)
    for y, a, b in ((398, -50, 810), (446, -80, 840)): s.p([(a, y), (b, y)], 'none', '#3a2030', 2, .7)
    s.p('M-60 494H820', 'none', '#e0ac5c', 3, .6)
    s.shadow(390, 382, 350, 20, .8, '#0c0818')


def what_broke():
    """Splinters of the glass lie where they fell, and pearls that nobody has gathered."""
    for x, y, k, turn in ((352, 404, 12, 10), (392, 414, 16, 60), (420, 400, 9, 30), (368, 424, 8, 100), (336, 418, 6,
            0)):
        with s.g(at=(x, y), turn=turn, scale=(1, .6)): s.p([(-k, k * .5), (-k * .2, -k), (k, k * .2), (0, k * .7)],
            s.slant('#f0d0b8', '#7a86a8'), '#1c1428', 1.6)
    for i in range(13):
        x, y = 508 + i * 8.4 + i % 3 * 2, 404 + 9 * math.sin(i * .8)
        s.oval(x, y, 4.2, None, s.round('#f0dcd0', '#9a8098'), '#2a1830', 1.4)


def thrown_cloth():
    """Somebody has covered the mirror, and somebody has looked all the same."""
    s.p('M560 -10Q600 22 640 26Q676 60 694 116Q716 190 700 270Q716 330 704 392Q728 420 780 410V-10Z', s.slant('#7a3450',
        '#3c1834', '#180c20'), '#0a0614', 3.4)
    for d in ('M640 26Q690 90 716 200Q724 300 716 396', 'M680 -10Q736 90 742 240Q742 330 748 404',
            'M620 -10Q650 8 672 44'):
        s.p(d, 'none', '#140a1c', 4, .8)
    s.p('M560 -8Q600 24 640 28Q676 62 693 118Q714 190 698 270Q714 330 702 392', 'none', '#e0a05c', 3, .7)


def wiping():
    with s.g('anm_threepiecemirrorext_get_mirror'):
        for x, y, dust in in_steps((-40, -70, 1), (40, -20, .7), (-20, 40, .35), (40, 70, .1), steps=14):
            with s.still(), here():
                own.shards(s, dust)
                s.lay(items.handkerchief, x, y, 1.1, x / 3)
        with s.still(), here(): own.shards(s, 0)


def opening(name, animal):
    with s.g('anm_threepiecemirrorext_' + name):
        for part in (0, 0, 0, *in_steps(0, 1)):
            with s.still(), here(own.WINGS[animal]): own.wing(s, animal, True, part)



def cabinet():
    for x in own.WINGS.values():
        with here(x): own.cabinet_side(s, x > 0)
    with here(): own.cabinet_middle(s)
    for side in (-1, 1):
        with s.turned(380 + side * 104, 0, -20 * side):
            s.p(rect(*((-208, 360, 0) if side < 0 else (0, 360, 208)), 384), s.down(s.t('wood', .8), s.t('wood', .4)),
                s.t('wood', .02), 3)
    s.p(rect(268, 360, 492, 384), s.down(s.t('wood', .9), s.t('wood', .46)), s.t('wood', .02), 3)


def place():
    with s.g('zz_threepiecemirrorext'):
        hall()
        table_top()
        with s.g('spr_threepiecemirrorext_mirror'): cabinet()
        what_broke()
        s.ray((30, 90), (420, 500), 90, 330, '#ffac6c', .3)
        thrown_cloth()
        past.dusk(s, 330, 260)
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
