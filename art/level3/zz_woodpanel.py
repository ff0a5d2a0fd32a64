"""The panel from near. Its square door lacks three pieces."""
import darkannaroom as own
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 560), (380, 200), 900, seed=3, w=760, h=520)


def here(): return s.g(at=(410, 260))


def boiserie():
    """Somebody who wanted to hide a door had the whole wall panelled."""
    for x in (176, 644):
        s.p(rect(x - 19, -10, x + 19, 530), s.across(s.t('wood', .8), s.t('wood', .56), s.t('wood', .3)), s.t('wood',
            .02), 2.6)
        for u in (-8, 0, 8): s.p([(x + u, 26), (x + u, 480)], 'none', s.t('wood', .2), 2.4)
        s.p(rect(x - 25, -10, x + 25, 18), s.slant(s.t('gold', .8), s.t('gold', .4)), s.t('gold', .02), 2.4)
    s.p(rect(196, -10, 624, 26), s.down(s.t('wood', .74), s.t('wood', .44)), s.t('wood', .02), 2.6)
    s.shadow(424, 462, 230, 26, .6)


def whole():
    own.panel_shut(s)
    for which in (1, 2, 3): own.piece_in(s, which)


with s.g('zz_woodpanel'):
    with s.on('back'): paper(s, *s.ends('back'), low=250)
    boiserie()
    dim.pool(s, 330, 210, 330)
    dim.drape(s, 664, 120, 'cloth2')
with s.g('spr_woodpanel_wall'), here(): own.panel_frame(s)
with s.g('spr_woodpanel_hole'), here(): own.panel_shut(s)
with here(): own.glows(s, 'anm_woodpanel_door_hh', 0, 0, 150)
for which, (x, y) in enumerate(((0, -70), (80, 30), (-70, 40)), 1):
    with s.g(f'anm_woodpanel_panel_part_{which}'):
        for part in (1, .4, 0):
            with s.still(), here(): own.piece_in(s, which, x * part, y * part, 20 * part)
with s.g('anm_woodpanel_panel_door_open'):
    with s.still(), here(): whole()
    with s.still(.5), here(): own.bomb(s)
with s.g('spr_woodpanel_marineamulet'):
    s.disc(104, 330, 7, 'brass')
    s.lay(items.marine_amulet, 104, 392, 1.2)
s.save()
