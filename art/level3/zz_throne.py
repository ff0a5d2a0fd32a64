"""The throne from near: two figurines open its left arm, two whole crowns the right one."""
import dim
import items
import things
import throneroom as own
from places import *

s = Place(CHAPTER['three'], (-80, -60, 840, 430), (380, 220), 900, seed=8, w=760, h=520)
ARMS = (148, 176), (612, 176)


def arm(which): return s.g(at=ARMS[which])


def seat():
    """Empty, for hundreds of years."""
    for k in (-1, 1): curtain(s, 380 + k * 330, -60, 220, 640, 'cloth', 0, 7, .3)
    dim.pool(s, 380, 220, 330, .95, .74, 0)
    dim.window_light(s, 330)
    s.p('M236 520V60L250 6L312 26L380 -40L448 26L510 6L524 60V520Z', s.slant(s.t('gold', .82), s.t('gold', .56),
        s.t('gold', .3)), s.t('gold', .02), 3)
    s.p(rect(262, 62, 498, 320), s.across(s.t('cloth', .5), s.t('cloth', .66), s.t('cloth', .4)), s.t('cloth', .03), 3)
    for i in range(4):
        for j in range(4): s.oval(295 + i * 57, 92 + j * 50, 5, None, s.t('gold', .8), s.t('cloth', .05), 1.4)
    s.p('M258 282Q380 258 502 282L512 342Q380 366 248 342Z', s.down(s.t('cloth', .84), s.t('cloth', .6)),
        s.t('cloth', .03), 3)
    s.p('M248 342Q380 366 512 342V370Q380 392 248 370Z', s.down(s.t('cloth', .5), s.t('cloth', .3)),
        s.t('cloth', .03), 3)
    s.p(rect(252, 380, 508, 540), s.down(s.t('wood', .5), s.t('wood', .3)), s.t('wood', .02), 3)
    panel(s, 272, 400, 216, 140, 'wood', .42, 7)


def sparkle(name, draw):
    """Answers who has nothing to set there."""
    with s.g('anm_throne_' + name):
        for glow in (0, .8, 0):
            with s.still(), arm(name.startswith(('hhc', 'hho'))): draw(glow)


def set_down(name, which, draw, lifts=(60, 22, 0)):
    with s.g('anm_throne_' + name):
        for lift in lifts:
            with s.still(), arm(which): draw(lift)


def bare(which):
    def draw(glow):
        own.stand(s, own.PLACES[which], which == 1)
        if glow: s.glow(own.PLACES[which], -30, 60, 40, s.m['lamp'][4], glow)
    return draw


def gap(which, crown):
    def draw(glow):
        crown(s)
        if glow: s.glow(own.PLACES[which] + 26 * which, -44, 46, 46, s.m['lamp'][4], glow)
    return draw


def crowns_whole():
    own.gem_crown(s, True)
    own.split_crown(s, True)


def place():
    with s.g('zz_throne'):
        s.shell('stone', 'chequer', 'plain', wall_lit=.4, wall_tall=58, floor_size=110)
        seat()
        for which in (0, 1):
            with arm(which): own.arm(s)
        s.p(rect(0, 0, 760, 520), s.across((s.m['light'], .14), (s.m['dark'], 0), (s.m['dark'], .4)))
    for which in (0, 1): sparkle(f'hhpeaks{which + 1}', bare(which))
    sparkle('hhcristal', gap(0, own.gem_crown))
    sparkle('hhornament', gap(1, own.split_crown))
    for which in (1, 2):
        set_down(f'usepeaks{which}', 0, lambda lift: own.figurine(s, which, lift))
    set_down('usecristal', 1, lambda lift: own.gem_crown(s, True, lift))
    set_down('useornament', 1, lambda lift: own.split_crown(s, True, lift))
    for which in (0, 1):
        with s.g(f'spr_throne_door{which + 1}closed'), arm(which): own.small_door(s, which == 1)
        with s.g(f'anm_throne_dooropen{which + 1}'):
            for part in (.2, .6, 1):
                with s.still(), arm(which):
                    own.open_niche(s, which == 1, part)
                    if which: crowns_whole()
    with s.g('spr_throne_mtsignet'), arm(0): s.lay(items.order_ring, 0, 176, .86, high=.5)
    with s.g('spr_throne_brokentoad'), arm(1): s.lay(items.toad, -30, 198, .56, high=.5, broken=True)
    with s.g('spr_throne_shieldemblem'), arm(1): s.lay(items.tower_emblem, 32, 140, .64, high=.5)
    with s.g('spr_throne_monsterhorn'): s.lay(items.monster_horn, 366, 276, 1.1, -8)
    with s.g('spr_throne_collect2_item_13'): s.lay(things.jigsaw, 380, 452, .8, 12)
    s.save()


place()
