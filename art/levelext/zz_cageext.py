"""The cage from near: the crow sits on something, and a moon and a sun would open it."""
import items
import mtcastletower as own
import past
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 360), (380, 120), 900, seed=5, w=760, h=520)


def here(): return s.g(at=(380, 250))


def on_its_lens(name, hops):
    with s.g('anm_cageext_bird_' + name):
        for hop in in_steps(*hops, steps=7) if len(hops) > 1 else hops:
            with s.still(), here():
                own.cage_back(s)
                s.lay(items.lens, 0, 98, .9, high=0)
                own.crow(s, -4, 44 - hop, 1.9)


def bird():
    on_its_lens('static', [0])
    on_its_lens('hh', (0, 10, 0))
    with s.g('anm_cageext_bird_use_berries'):
        for x, y, up in ((-4, 44, 0), (-4, 20, 1), (-8, -46, 0)):
            with s.still(), here():
                own.cage_back(s)
                s.lay(items.lens, 0, 98, .9, high=0)
                s.lay(items.berries, 70, 60 if up or y > 0 else -10, .6, high=0)
                own.crow(s, x, y, 1.6, up)
    with s.g('anm_cageext_bird_static_2'), here():
        own.cage_back(s)
        for c, w in ((s.t('wood', .02), 12), (s.t('wood', .7), 7)): s.p([(-112, 8), (112, 8)], 'none', c, w)
        own.crow(s, -4, -62, 1.6)
    with s.g('anm_cageext_bird_fly_away'):
        for i, (x, y) in enumerate(in_steps((40, -40), (270, -170), steps=9)):
            with s.still(), here(): own.crow(s, x, y, 1.7, 1 if i % 4 < 2 else -1)
        with s.still(), here(): s.oval(300, -200, 2, None, s.m['dark'], op=.1)


def ornaments():
    for which, name in ((0, 'cagedecoration1'), (1, 'cagedecoration2')):
        with s.g(f'anm_cageext_{name}_hh'):
            for glow in (0, .8, 0):
                with s.still(), here():
                    own.ornament_place(s, which)
                    own.lit_up(s, *(own.MOON, own.SUN)[which], glow)
        with s.g(f'anm_cageext_{name}_use'):
            for lift in in_steps(60, 0):
                with s.still(), here(): own.ornament_place(s, which, True, lift)


def along_the_wall(opened):
    """The door is next to it. The evening comes from the left, where the telescope stands."""
    s.shell('stone', 'flags', 'plain', wall_lit=.3, wall_tall=58)
    with s.g(at=(722, 400), scale=1.16):
        own.gate(s, .3)
        if opened: own.hall_behind(s)
        own.gate_leaf(s, opened)
        own.gate_bars(s, opened)
    s.p(rect(0, 0, 760, 520), own.NIGHT, op=.56)
    s.glow(200, 190, 400, 320, '#ff9a50', .4)


def stone_top():
    """Of the pedestal. The bars throw their shadows away from the window."""
    s.p('M-60 404Q380 330 820 404V530H-60Z', s.down('#8a5a48', '#b07a58', '#4a3444'), '#120c1c', 3.4)
    top = 'M-60 404Q380 330 820 404V470Q380 540 -60 470Z'
    with s.inside(top):
        s.glow(260, 410, 380, 110, '#ffc27a', .85)
        for a, b in ((120, 20), (620, 716)): s.p([(a, 360), (b, 520)], 'none', '#3a2430', 2.4, .8)
        for i in range(5): s.p([(440, 396 + i * 9), (790, 402 + i * 26), (790, 411 + i * 26), (440, 400 + i * 9)],
            s.across(('#24142c', .7), ('#24142c', .1)))
        s.shadow(400, 424, 190, 30, .8, '#1c1024')
    s.p('M-60 470Q380 540 820 470V530H-60Z', s.down('#3a2836', '#1a1220'), '#120c1c', 3)
    s.p('M-60 471Q380 541 820 471', 'none', '#ffbe86', 2.4, .5)


def what_he_left():
    """A feather, and the stones of all the cherries that nobody counts."""
    s.p('M494 452Q540 424 590 432Q560 456 506 458Z', s.slant('#46548a', '#141a34'), '#0a0c18', 2)
    s.p([(482, 457), (574, 436)], 'none', '#8ea6d8', 1.6, .8)
    for x, y in ((232, 452), (246, 462), (262, 448), (214, 440)): s.oval(x, y, 5, 4, '#8a5a44', '#2a1620', 1.8)


def posts():
    for x in (168, 592):
        s.shadow(x, 412, 46, 12, .7, '#1c1024')
        s.p(f'M{x - 26} 412Q{x - 20} 396 {x - 9} 392L{x - 7} 280H{x + 7}L{x + 9} 392Q{x + 20} 396 {x + 26} 412Q{x} 422 {x - 26} '
            '412Z', s.across(s.t('gold', .36), s.t('gold', .8), s.t('gold', .3)), s.t('gold', .02), 3)
        s.p(f'M{x - 11} 330Q{x} 336 {x + 11} 330', 'none', s.t('gold', .02), 9)
        s.p(f'M{x - 10} 330Q{x} 336 {x + 10} 330', 'none', s.t('gold', .8), 5)
        a = 1 if x < 380 else -1  # it bolts the cage
        own.rod(s, [(x + a * 14, 382), (x + a * 92, 394)], 5, .5)


def empty_cage(part=1):
    own.cage_back(s)
    own.cage(s, part)


def all_around(opened):
    along_the_wall(opened)
    stone_top()
    what_he_left()
    posts()
    s.ray((-60, 40), (400, 400), 130, 420, '#ffb070', .26)
    past.dusk(s, 340, 260)


def place():
    with s.g('zz_cageext'): all_around(1)
    with s.g('spr_cageext_barred'): all_around(0)
    bird()
    with s.g('spr_cageext_lensext'), here(): s.lay(items.lens, 0, 98, .9, high=0)
    with s.g('anm_cageext_cagedoor_hh'):
        for glow in (0, .6, 0):
            with s.still(), here():
                own.cage(s)
                own.lit_up(s, 0, 0, glow, 150)
    with s.g('anm_cageext_cagedoor_open'):
        for part in in_steps(0, 1):
            with s.still(), here(): empty_cage(part)
    with s.g('spr_cageext_cageext'), here(): empty_cage()
    with s.g('spr_cageext_vintagekeyext'): s.lay(items.vintage_key, 70, 440, .96, 60, high=.6)
    ornaments()
    s.save()


place()
