"""James's connector, open: a glass for what is to be searched, a screen with what it finds, and two buttons. The arrow
of a button is pale while the list can go that way, and burns while it is pressed."""
import items
import things
from near import *

s = case('deploy_inv_jamesconnector_lvl3', 'three', 'cloth2')
GREEN, DARK_GREEN = '#a8f0c8', '#14302c'
SCREEN, SLOT, SET = (30, 10), (-186, -80), (-34, 90)
SEPIA, PALE = '#6a4426', '#e8d0a0'


def leather(s):
    s.solid(rounded(-292, -176, 292, 178, 22), '#7a4a34', 3)
    s.p(rounded(-280, -164, 280, 166, 14), 'none', '#d8a468', 2.6, .8)


def chassis(s):
    leather(s)
    s.p(rounded(-270, -154, 270, 156, 10), s.down('#3f2a24', '#241613'), INK, 3)
    for x in (-262, 262):
        for y in (-146, 148): s.disc(x, y, 5, 'brass', None, 1.2)


def lid(s):
    leather(s)
    for y in (-90, 90): s.solid(rounded(236, y - 20, 306, y + 20, 6), 'brass', 2)
    s.solid(rounded(-120, -44, 110, 48, 8), 'brass', 2.4)
    s.mark('M-96 -14q14 -18 28 0t28 0M-10 -22v34M22 -22q-14 17 0 34M54 -14q10 -14 24 0t14 18', '#4a2f16', 6, .9)


def turned(wide):
    """The lid, on its hinges on the left."""
    def draw(s):
        with s.g(at=(-292 * (1 - wide), 0), scale=(wide, 1)): lid(s)
    return draw


def glass(s):
    """An empty scanner."""
    s.solid(rounded(-92, -72, 92, 72, 8), 'brass', 2.4)
    s.p(rounded(-80, -60, 80, 60, 5), s.slant('#5f8a88', '#2c4a4c', '#3c6464'), INK, 2.4)
    s.p('M-64 30L-6 -46M-40 44L36 -50', 'none', '#dff6f0', 7, .35)
    s.p('M-30 -40H30V40H-30Z', 'none', GREEN, 3, .55)
    s.p('M-74 0H74', 'none', '#ff8a6a', 3, .8)


def screen(s, lit=1):
    s.solid(rounded(-118, -146, 118, 146, 10), 'brass', 2.4)
    s.p(rounded(-108, -136, 108, 136, 7), DARK_GREEN, INK, 2.4)
    if lit: s.p(rounded(-108, -136, 108, 136, 7), s.round(('#3f8a74', .9 * lit), ('#1f4a40', .5 * lit)))


def rows(s):
    """Three things found, one below the other."""
    for i in range(3):
        s.p(rounded(-92, i * 60 - 86, 98, i * 60 - 34, 6), '#2f6a58', GREEN, 2)


def deck_of_old(s):
    """An old photo: the funnel, the rail, and the speaking tube with its mouth to the left."""
    s.solid('M-112 -104H112V104H-112Z', '#f4e6c6', 2.4)
    s.p('M-100 -92H100V74H-100Z', s.down('#e0c48e', '#c8a268'))
    with s.inside('M-100 -92H100V74H-100Z'):
        s.p('M-64 -100H-14L-4 0H-74Z', SEPIA)
        s.p('M-66 -78H-12L-10 -56H-69Z', '#f4e4bc')
        s.p('M-100 0H24V80H-100Z', '#a87a48')
        for x in (-80, -44, -8): s.p(rounded(x, 14, x + 22, 46, 8), '#5d3c22')
        s.p('M-100 56H100V80H-100Z', '#8a6238')
        s.p('M70 60V-30Q70 -62 40 -58', 'none', '#4a2c14', 17)
        s.p('M70 60V-30Q70 -62 40 -58', 'none', '#d89a3c', 11)
        s.p('M52 -70L44 -44Q18 -38 4 -12Q-8 -50 6 -92Q22 -78 52 -70Z', '#d89a3c', '#4a2c14', 3)
        s.p(circle(9, 6, -52, 32), '#4a2c14')
    s.mark('M-60 90H60', SEPIA, 4, .7)


def way(s, up, colour='#1a110e', edge=INK):
    y = -14 if up else 14
    s.p([(-46, -y * .7), (-18, -y * .7), (-32, y)], colour, edge, 2)


def key(s, up):
    s.solid(rounded(-62, -32, 62, 32, 8), 'brass', 2.2)
    s.p(rounded(-54, -25, 54, 25, 5), '#4a3428', INK, 2)
    way(s, up)


def pressed(up):
    """Darker, with its word still to be read."""
    def draw(s):
        s.p(rounded(-54, -25, 54, 25, 5), '#0c0604', op=.45)
        s.glow(-32, 0, 34, 34, '#8affb0', .8)
        way(s, up, '#8affb0', '#e8ffe8')
    return draw


with s.g('grd_deploy_inv_jamesconnector_lvl3_body'), s.g(at=MIDDLE):
    chassis(s)
    for up in (True, False):
        with s.g(at=(212, -40 if up else 50)): key(s, up)
film(s, 'anm_deploy_inv_jamesconnector_lvl3_connector_open', *map(turned, in_steps(1, .04)), nothing)
with part(s, 'anm_deploy_inv_jamesconnector_lvl3_static', -34, -50): glass(s)
with part(s, 'spr_deploy_inv_jamesconnector_lvl3_newspaper', *SLOT): s.lay(items.newspaper, 0, 0, 1.2, -3)
film(s, 'anm_deploy_inv_jamesconnector_lvl3_after_newspaper_use', lambda s: screen(s, 0), screen,
    x=SCREEN[0], y=SCREEN[1])
with part(s, 'spr_deploy_inv_jamesconnector_lvl3_search_1', 30, 70): rows(s)
with part(s, 'spr_deploy_inv_jamesconnector_lvl3_search_3_active', *SCREEN):
    s.p(rounded(-95, -27, 101, 27, 6), GREEN, '#ffffff', 2, .5)
with part(s, 'spr_deploy_inv_jamesconnector_lvl3_titan_photo', *SCREEN): deck_of_old(s)
with part(s, 'spr_deploy_inv_jamesconnector_lvl3_connectorwithhint', *SET): s.lay(things.james_connector, 0, 0, 1.1)
with part(s, 'spr_deploy_inv_jamesconnector_lvl3_hint', *SET): s.lay(items.james_connector, 0, 0, 1.1, shows='photo')
for name, y in (('up', -40), ('down', 50)):
    with part(s, f'anm_deploy_inv_jamesconnector_lvl3_button_{name}_add', 212, y):
        way(s, name == 'up', '#f0e2bc')
    film(s, f'anm_deploy_inv_jamesconnector_lvl3_{name}_press', pressed(name == 'up'), nothing, x=212, y=y)
s.save()
