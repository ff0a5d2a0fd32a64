"""The panel from near, from beside the bed. Its square door lacks three pieces, and something red glows behind it."""
import darkannaroom as own
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 540), (340, 200), 900, seed=3, w=760, h=520)


def turned(): return s.turned(410, 0, 14)


@contextlib.contextmanager
def here():
    with turned(), s.g(at=(0, 256)): yield


def cabin():
    """Somebody who wanted to hide a door had the whole wall panelled."""
    with turned():
        paper(s, -560, 560, low=250)
        s.p(rect(-560, -90, 560, 540), s.across((s.m['dark'], .5), (s.m['dark'], .1), (s.m['dark'], .6)))
        s.shadow(6, 454, 230, 22, .7)
    s.ray((800, -60), (330, 420), 90, 300, s.m['light'], .26)


def photo():
    """Of two who were happy. It hangs above the panel until it falls."""
    s.p(rect(-118, -90, 122, 20), s.slant(s.t('gold', .7), s.t('gold', .42), s.t('gold', .2)), s.t('gold', .02), 3)
    s.p(rect(-102, -90, 106, 4), s.across(s.t('paper', .5), s.t('paper', .3)), s.t('gold', .1), 2.4)
    s.p('M-80 4Q-66 -18 -30 -20Q6 -16 14 4Z', '#9aa4ac', '#0c1018', 2.4)
    s.p('M10 4Q24 -24 60 -22Q90 -16 98 4Z', '#26346a', '#0c1018', 2.4)


def danger():
    """It finds the edges of the wood, and goes out, and comes back."""
    s.glow(424, 270, 330, 290, '#ff4a30', .26)


def bed():
    """Its post and a corner of the pillow are between us and the wall."""
    s.p('M640 430Q690 398 790 404V540H628Z', s.slant('#8a7aa0', '#34264c'), '#0c0614', 4)
    s.p('M648 470Q700 450 790 458M660 500Q710 486 790 492', 'none', '#3a2a50', 3, .7)
    s.p('M692 540L696 150Q684 140 690 122Q700 108 726 108Q752 108 762 122Q768 140 756 150L760 540Z', s.across('#5a3634',
        '#744a3c', '#1a0f18'), '#0c0610', 4)
    for y in (168, 186, 380, 398): s.p(f'M694 {y}Q726 {y + 9} 758 {y}', 'none', '#1c0c14', 4)
    s.oval(726, 84, 29, None, s.grad('radial', 'cx="34%" cy="30%" r="76%"', ('#f0c07a', '#8a5828', '#2c1818')),
        '#0c0610', 3.4)
    s.p([(697, 156), (693, 530)], 'none', '#ff8a60', 2.4, .6)


def whole():
    own.panel_shut(s)
    for which in (1, 2, 3): own.piece_in(s, which)


with s.g('zz_woodpanel'):
    cabin()
    dim.pool(s, 390, 230, 310, .9, .8, .2)
    danger()
    bed()
with s.g('spr_woodpanel_photo'), turned(): photo()
with s.g('spr_woodpanel_wall'), here(): own.panel_frame(s)
with s.g('spr_woodpanel_hole'), here(): own.panel_shut(s)
with here(): own.glows(s, 'anm_woodpanel_door_hh', 0, 0, 150)
for which, (x, y) in enumerate(((0, -70), (80, 30), (-70, 40)), 1):
    with s.g(f'anm_woodpanel_panel_part_{which}'):
        for part in in_steps(1, 0):
            with s.still(), here(): own.piece_in(s, which, x * part, y * part, 20 * part)
with s.g('anm_woodpanel_panel_door_open'):
    for turn in in_steps(0, 78, steps=14):
        with s.still():
            with here(): own.bomb(s, False)
            with turned(), s.turned(-152, 0, turn), s.g(at=(152, 256)): whole()
    with s.still(), here(): own.bomb(s)
with s.g('spr_woodpanel_marineamulet'):
    s.disc(104, 330, 7, 'brass')
    s.lay(items.marine_amulet, 104, 392, 1.2)
s.save()
