"""The king's chest from near: its lid wants a key, the monster on its front a second horn."""
import dim
import items
import things
import throneroom as own
from places import *

s = Place(CHAPTER['three'], (-80, -60, 840, 400), (380, 200), 900, seed=8, w=760, h=520)
L, R, RIM, FOOT = 40, 648, 232, 484
HEAD, LOCK = (186, 356), (474, 240)


def bands(top, low):
    for x in (L + 46, R - 46, 344):
        s.p(rect(x - 17, top, x + 17, low), s.across(s.t('gold', .8), s.t('gold', .52), s.t('gold', .3)),
            s.t('gold', .02), 2.4)
        for y in range(int(top) + 16, int(low) - 8, 34): s.oval(x, y, 5, None, s.t('gold', .95), s.t('gold', .1), 1.4)


def planks(outline, top, low, lit):
    s.p(outline, s.down(s.t('wood', lit + .16), s.t('wood', lit), s.t('wood', lit - .12)), s.t('wood', .02), 3)
    with s.inside(outline):
        for y in range(int(top), int(low), 42):
            s.p([(L - 10, y), (R + 10, y)], 'none', s.t('wood', .08), 2.6)
            s.p([(L - 10, y + 3), (R + 10, y + 3)], 'none', s.t('wood', lit + .3), 1.4, .5)
        bands(top, low)


def body():
    s.shadow(360, FOOT, 400, 34, .8)
    planks(rect(L, RIM, R, FOOT), RIM, FOOT, .48)
    s.p(rect(L - 8, RIM - 6, R + 8, RIM + 16), s.down(s.t('gold', .9), s.t('gold', .45)), s.t('gold', .02), 2.6)


def lid():
    planks(f'M{L - 8} {RIM}V140Q{L - 8} 74 {L + 62} 70H{R - 62}Q{R + 8} 74 {R + 8} 140V{RIM}Z', 70, RIM, .54)
    s.p([(L + 40, 80), (R - 40, 80)], 'none', s.t('wood', .95), 3, .6)


def raised(part):
    """Seen from within, and what is dark below it."""
    top = 92 - 76 * part
    s.p([(L + 6, 150), (R - 6, 150), (R, RIM - 4), (L, RIM - 4)], s.down(s.m['dark'], s.t('cloth', .26)),
        s.t('wood', .02), 3)
    shape = f'M{L + 4} 156V{top + 46}Q{L + 6} {top} {L + 66} {top}H{R - 66}Q{R - 6} {top} {R - 4} {top + 46}V156Z'
    s.p(shape, s.down(s.t('wood', .6), s.t('wood', .36)), s.t('wood', .02), 3)
    s.p(f'M{L + 24} 146V{top + 54}Q{L + 26} {top + 18} {L + 76} {top + 18}H{R - 76}Q{R - 26} {top + 18} {R - 24} '
        f'{top + 54}V146Z', s.down(s.t('cloth', .44), s.t('cloth', .6)), s.t('gold', .6), 4)
    with s.g(at=(LOCK[0], LOCK[1] + 36)): own.lock(s)


def place():
    with s.g('zz_chest_lvl3'):
        s.shell('stone', 'chequer', 'plain', wall_lit=.4, wall_tall=58, floor_size=110)
        dim.pool(s, 300, 230, 380, .9, .78, 0)
        dim.window_light(s, 190)
        dim.pillar(s, 716, 70)
        body()
    with s.g('spr_chest_lvl3_lid'): lid()
    with s.g('anm_chest_lvl3_hh_for_key'):
        for glow in (0, .8, 0):
            with s.still(), s.g(at=LOCK):
                own.lock(s)
                if glow: s.glow(0, 6, 46, 46, s.m['lamp'][4], glow)
    with s.g('anm_chest_lvl3_using_of_key'):
        for y, turn in ((64, 0), (44, 0), (44, 90)):
            with s.still():
                lid()
                with s.g(at=LOCK):
                    own.lock(s)
                    s.lay(items.chest_key, -(y - 8) * (turn > 0), y if not turn else 8, 1, 180 + turn)
        for part in (.2, 1):
            with s.still(): raised(part)
    with s.g('spr_chest_lvl3_ropeladder'): s.lay(items.rope_ladder, 400, 186, .92, 84)
    with s.g('spr_chest_lvl3_scroll'): s.lay(items.scroll, 556, 186, .92, 14)
    with s.g('anm_chest_lvl3_hh_for_horn'):
        for turn in (0, 4, -4, 0):
            with s.still(), s.g(at=HEAD, scale=.9, turn=turn): own.monster(s)
    with s.g('anm_chest_lvl3_using_of_horn'):
        for away in (60, 20):
            with s.still(), s.g(at=HEAD, scale=.9):
                own.monster(s)
                s.lay(items.monster_horn, 84 + away, -70 - away, .86, high=0)
        for out in (0, .5, 1):
            with s.still(), s.g(at=HEAD, scale=.9): own.monster(s, 2, out)
    with s.g('spr_chest_lvl3_thronefigurine1'), s.g(at=HEAD): s.lay(items.knight_figurine, 0, 74, .7, high=.5)
    with s.g('spr_chest_lvl3_collect2_item_15'): s.lay(things.jigsaw, 700, 474, .74, 12)
    s.save()


place()
