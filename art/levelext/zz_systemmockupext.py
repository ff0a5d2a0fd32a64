"""The model of the planets from near: its sun is a lamp, and two of its arms hold nothing."""
import items
import mtcastletower as own
import past
from places import *

s = Place(past.YOUNG, (118, -90, 620, 214), (360, 30), 700, seed=5, w=720, h=410)


def model(): return s.g(at=(360, 196), scale=.92)


def sky_chart():
    """Somebody has painted on cloth what he has seen, and hung it up to compare."""
    s.p('M150 -10H572L566 196Q540 206 512 198Q470 212 430 200Q380 212 330 200Q280 212 236 200Q200 208 156 196Z',
        s.slant('#3c4478', '#262a58', '#181838'), '#0c0a1c', 3)
    with s.inside(rect(160, -10, 562, 190)):
        for r in (70, 124, 178, 232): s.oval(360, 60, r, r * .8, 'none', '#a58a5a', 1.4, .5)
        for i in range(12):
            a = i * math.tau / 12 + .2
            s.p([(360, 60), (360 + 250 * math.cos(a), 60 + 200 * math.sin(a))], 'none', '#a58a5a', 1, .3)
        for stars in (((186, 40), (212, 66), (206, 98), (240, 116), (262, 98)), ((470, 20), (498, 44), (528, 30),
                (548, 66)), ((452, 150), (482, 128), (520, 140), (544, 118)), ((196, 160), (226, 172), (250, 154)),
                ((300, 14), (330, 30), (352, 12), (392, 24))):
            s.p(smooth(stars).replace('Z', ''), 'none', '#d8c48c', 1.2, .5)
            for i, (x, y) in enumerate(stars): s.oval(x, y, 3.4 - i % 3, None, '#fff0c0', op=.9)


def table_top():
    """Round, and inlaid with the paths of the planets. The sun mirrors in it."""
    s.oval(360, 372, 470, 130, s.t('wood', .1), s.t('wood', .02), 4)
    s.oval(360, 360, 470, 130, s.grad('radial', 'cx="50%" cy="34%" r="62%"', (s.t('wood', .9), s.t('wood', .62),
        s.t('wood', .3), s.t('wood', .12))), s.t('wood', .02), 3)
    with s.inside(f'M-110 360a470 130 0 1 1 940 0a470 130 0 1 1 -940 0'):
        for i in range(-9, 10): s.p([(360 + i * 42, 220), (360 + i * 72, 500)], 'none', s.t('wood', .16), 1.8, .6)
        for rx in (250, 262, 372):
            s.oval(360, 352, rx, rx * .262, 'none', s.t('gold', .1), 4.4, .6)
            s.oval(360, 351, rx, rx * .262, 'none', s.t('gold', .72), 2, .8)
        for i in range(36):
            a = i * math.tau / 36
            x, y = math.cos(a), math.sin(a) * .262
            s.p([(360 + 250 * x, 351 + 250 * y), (360 + 262 * x, 351 + 262 * y)], 'none', s.t('gold', .7), 1.6, .8)


def his_work():
    """He drew the ringed planet until the ink was dry; then somebody called him."""
    with s.g(at=(206, 284), turn=-9, scale=(.86, .44)):
        s.p(rect(-62, -44, 66, 56), s.m['dark'], op=.4)
        s.p('M-66 -46Q-30 -58 0 -44Q30 -58 66 -46V44Q30 32 0 46Q-30 32 -66 44Z', s.across('#a08a64', '#d8c294',
            '#8c7450', '#e6d2a4', '#c8ae7c'), s.t('wood', .04), 3)
        s.oval(34, -6, 12, None, 'none', '#5a3c28', 3)
        s.oval(34, -6, 25, 7, 'none', '#5a3c28', 2.4)
        for y in (-28, -14, 0, 14): s.p(f'M-56 {y}q12 -5 {38 - y % 5 * 3} 0', 'none', '#5a3c28', 2.2, .8)
    s.p('M250 322Q222 306 196 312Q214 326 240 328Z', s.slant('#a89a88', '#f4e8d0'), s.t('wood', .03), 1.8)
    s.p([(262, 329), (204, 314)], 'none', s.t('wood', .05), 1.8)
    with s.g(at=(520, 292)):  # his compasses
        for d in ('M0 -12L-34 10', 'M0 -12L30 16'): own.rod(s, d, 3.4, .5)
        s.oval(0, -13, 6, 5, s.t('gold', .7), s.t('gold', .02), 2)


def hanging_worlds():
    """Before us, and dark: he has hung up what he knows. The sun finds their rims."""
    for x, y, r, ring in ((150, 12, 30, False), (578, 6, 25, True)):
        s.p([(x, -10), (x, y)], 'none', '#0a0716', 2.4)
        side = 100 if x < 360 else 0
        s.oval(x, y, r, None, s.grad('radial', f'cx="{side}%" cy="104%" r="80%"', ('#ffc070', '#8a4c40', '#2c1c3a',
            '#150e26')), '#0a0716', 2.4)
        if ring: s.p(f'M{x - 30} {y - 8}Q{x - 62} {y + 10} {x - 18} {y + 14}Q{x + 30} {y + 16} {x + 50} {y - 2}Q{x + 54} '
            f'{y - 12} {x + 28} {y - 10}', 'none', '#0a0716', 7)
        if ring: s.p(f'M{x - 30} {y - 8}Q{x - 62} {y + 10} {x - 18} {y + 14}Q{x + 30} {y + 16} {x + 50} {y - 2}Q{x + 54} '
            f'{y - 12} {x + 28} {y - 10}', 'none', '#a8683e', 3.4)


def place():
    with s.g('zz_systemmockupext'):
        s.shell('stone', 'flags', 'plain', wall_lit=.34, wall_tall=46)
        sky_chart()
        for x in (44, 676):
            with s.wall(s.strip(x)): banner(s, s.strip(x), -46, 96, 190, 'cloth')
        s.p(rect(0, 0, 720, 410), s.grad('radial', 'cx="50%" cy="46%" r="66%"', ((0, own.NIGHT, .1), (.4, own.NIGHT,
            .4), (1, own.NIGHT, .86))))
        s.p(rect(0, 204, 720, 300), s.down((own.NIGHT, 0), (own.NIGHT, .8)))
        s.glow(360, 190, 330, 230, s.m['lamp'][2], .5)
        table_top()
        his_work()
        s.shadow(360, 364, 170, 30, .75)
        s.glow(360, 330, 330, 74, s.m['lamp'][4], .5)
        with model(): own.model(s)
        s.glow(360, 194, 200, 170, s.m['lamp'][4], .62)
        hanging_worlds()
        past.dusk(s, 360, 210)
    with s.g('spr_systemmockupext_berries1ext'): s.lay(items.berries, 92, 338, .92, high=.6)
    with s.g('spr_systemmockupext_cagedecorationext'): s.lay(items.moon_ornament, 632, 340, .92, 14, high=.6)
    for name, draw, (x, y) in (('saturn', own.saturn, own.SATURN), ('earth', own.earth, own.EARTH)):
        with s.g(f'anm_systemmockupext_planet_{name}_hh'):
            for glow in (0, .8, 0):
                with s.still(), model():
                    own.cradle(s, x, y, .9)
                    own.lit_up(s, x, y, glow)
        with s.g(f'anm_systemmockupext_planet_{name}_use'):
            for lift in in_steps(60, 0):
                with s.still(None, (0, -lift * .92)), model(): draw(s, lift)
    s.save()


place()
