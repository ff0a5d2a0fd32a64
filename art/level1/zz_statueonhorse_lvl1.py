"""The bronze knight from near: his neck is bare, and so is the breast of his horse."""
import hidden_room as own
from places import *

s = Place(CHAPTER['one'], (-100, -160, 860, 300), (380, 150), 900, seed=7, w=760, h=520)
FEET = 424, 436, 1.36  # where the horse stands, and how large


def scenery():
    """The moon looks in, and his shadow rides over the wall."""
    s.shell('stone', 'boards', 'plain', wall_tall=70, wall_lit=.44)
    s.glow(400, 180, 460, 330, s.m['light'], .34)
    with s.inside(rect(0, 0, 760, 301)): s.shadow_of(own.knight, 560, 440, 1.62, .6, s.m['dark'], bare=False)
    s.ray((-20, -40), (380, 440), 110, 330, op=.34)
    with s.quiet(.3, .6): banner(s, 40, -60, 120, 270, 'cloth', 3)
    s.p([(176, 400), (664, 400), (704, 446), (136, 446)], s.across(s.t('stone', 1), s.t('stone', .72)),
        s.t('stone', .02), 2.6)
    for y, w, h in ((446, 568, 26), (472, 524, 60)):
        s.p(rect(420 - w / 2, y, 420 + w / 2, y + h), s.across(s.t('stone', .88), s.t('stone', .62), s.t('stone', .4)),
            s.t('stone', .02), 2.6)
    panel(s, 184, 484, 472, 60, 'stone', .6, 7)
    s.shadow(440, 438, 220, 20, .5)


def place():
    with s.g('zz_statueonhorse_lvl1'):
        scenery()
        with s.g('spr_statueonhorse_lvl1_rider'): s.lay(own.knight, *FEET, high=0, bare=False)
        lit_from(s, 250, 150, s.m['lamp'][3], .74)
    with s.g('anm_statueonhorse_lvl1_horsehh'): s.lay(own.bare_breast, *FEET, high=0)
    with s.g('anm_statueonhorse_lvl1_knighthh'): s.lay(own.bare_neck, *FEET, high=0)
    s.save()


if __name__ == '__main__': place()
