"""The telescope from near, in the last light: it wants a map for its lectern, a lens, and a wheel to be turned by."""
import items
import mtcastletower as own
import past
import things
from places import *

s = Place(past.YOUNG, (-90, -60, 508, 384), (250, 150), 800, seed=5, w=760, h=520)
WINDOW = arched(196, 366, 452, 480, 230, True)


def here(): return s.g(at=(380, 236))


def first_stars():
    """The sun goes down, and high above it they come out already."""
    x0, y0, x1, y1 = -40, -90, 440, 366
    own.evening(s, x0, y0, x1, y1, False)
    s.p(rect(x0, y0, x1, y1), s.down(('#14163c', .8), ('#2a2454', .4), ('#3a2a60', 0), ('#20183c', .3)))
    r = random.Random(3)
    for _ in range(40): s.oval(r.uniform(x0, x1), y0 + 190 * r.random() ** 1.4, r.choice((1, 1, 1.4, 2)), None,
        '#e8ecff', op=r.uniform(.4, 1))
    for x, y, k in ((92, 40, 8), (238, 26, 6), (24, 84, 5), (392, 60, 5)):
        s.glow(x, y, 22, 22, '#dfe6ff', .5)
        s.p(f'M{x} {y - k * 1.7}Q{x} {y} {x + k * 1.7} {y}Q{x} {y} {x} {y + k * 1.7}Q{x} {y} {x - k * 1.7} {y}Q{x} {y} {x} '
            f'{y - k * 1.7}Z', '#ffffff')


def tower_wall():
    s.shell('stone', 'flags', 'plain', wall_lit=.32, wall_tall=58, floor_lit=.46, floor_size=110)
    with s.wall(s.strip(640)): banner(s, s.strip(640), -4, 112, 218, 'cloth')
    s.p(rect(0, 0, 760, 520), own.NIGHT, op=.42)
    s.p(arched(196, 372, 452, 490, 236, True, grow=28), s.across('#3a2838', '#7a5a58', '#c08a70'), '#0c0818', 3.4)
    s.p(WINDOW, s.across('#4c3644', '#e0a880'), '#0c0818', 3)
    inner = arched(186, 356, 420, 462, 216, True)
    with s.inside(inner): first_stars()
    s.p(inner, 'none', '#16102a', 3)
    s.p([(-40, 356), (396, 356), (424, 374), (-40, 374)], s.down('#f0c49c', '#8a6058'), '#0c0818', 3)


def last_light():
    """It lies on the floor, where the telescope throws its shadow."""
    s.p([(10, 400), (300, 400), (500, 530), (60, 530)], s.down(('#ffb070', .5), ('#e08a5a', .16)))
    s.p([(250, 404), (274, 404), (470, 530), (430, 530)], own.NIGHT, op=.5)
    s.shadow(400, 474, 200, 22, .8)
    s.shadow(566, 478, 70, 12, .7)


def near_charts():
    """The corner of the table on which somebody keeps them."""
    s.p([(590, 540), (634, 472), (790, 456), (790, 540)], s.slant('#3c2530', '#140c18'), '#0a0612', 4)
    for x, y, turn, size in ((716, 456, -16, 1.3), (704, 476, 8, 1.4), (744, 440, -30, 1.2)): s.lay(things.scroll, x,
        y, size, turn, col='#9a7450')
    s.shadow(790, 540, 190, 130, .8, '#0c0818')


def place():
    with s.g('zz_telescopeext'):
        tower_wall()
        last_light()
        past.lantern(s, 668, 434, .86)  # by its light he reads the map
        with here(): own.telescope(s)
        near_charts()
        past.dusk(s, 350, 260)
    with s.g('spr_telescopeext_berries2ext'): s.lay(items.berries, 62, 452, .92, high=.6, part=2)
    with s.g('spr_telescopeext_saturnsext'): s.lay(items.saturn_ring, 170, 470, .96, high=.6)
    for name, draw, (x, y) in (('book', own.star_map, own.BOOK), ('lens', own.lens, own.LENS),
            ('valve', own.wheel, own.WHEEL)):
        with s.g(f'anm_telescopeext_{name}_hh'):
            for glow in (0, .8, 0):
                with s.still(), here():
                    s.oval(x, y, 8, None, s.m['dark'], op=.04)
                    own.lit_up(s, x, y, glow)
        with s.g(f'anm_telescopeext_{name}_use'):
            for lift in in_steps(60, 0):
                with s.still(), here(): draw(s, lift=lift)
    s.save()


place()
