"""The work table from near: a box, a cup's stand, a jug, and a holder for a connector. What is brewed stays in the
cup, and the jug where it stood."""
import ui
from greenhouse import *

s = near(4)
BOX, CUP, JUG, HOLDER, FOOT = 214, 392, 512, 670, 392


def put(x, draw, *more):
    with s.g(at=(x, FOOT)): draw(s, *more)


def small_jug(s, full=True):
    with s.g(scale=.9): jug(s, full)


def shine(x, y, op): s.glow(x, y, 100, 80, s.m['lamp'][4], op)


def brewed(what):
    """The jug is empty by now."""
    put(JUG, small_jug, False)
    put(CUP, brew, what)


def thrown(name, thing, before, after, size=1.3, turn=0):
    """Something falls into the cup, and it changes."""
    with s.g(name):
        with s.still(): brewed(before)
        with s.still(.15):
            brewed(before)
            s.lay(thing, CUP, FOOT - 250, size, turn)
        with s.still(.5):
            brewed(after)
            shine(CUP, FOOT - 150, .9)
        with s.still(.8): brewed(after)


def screen():
    """The connector as large as the table: the recipe is written on it."""
    s.p(ui.plaque(620, 470, 30, 400, 260), s.slant('#9a6246', '#6a3e2c', '#45261c'), INK, 4)
    s.p(ui.plaque(604, 454, 26, 400, 260), 'none', s.t('gold', .7), 3)
    s.p(ui.plaque(480, 410, 12, 350, 260), s.slant('#1c4a3e', '#0e2a26'), INK, 4)
    s.p([(130, 110), (300, 70)], 'none', '#a8f0c8', 3, .35)
    for y, k in ((170, -1), (350, 1)):
        s.oval(645, y, 38, None, s.slant(s.t('gold', .9), s.t('gold', .4)), INK, 3)
        s.p([(622, y - 12 * k), (668, y - 12 * k), (645, y + 20 * k)], INK)


with s.g('zz_workcornerext'):
    behind(s, 40)
    for x, k in ((330, 60), (600, 76)):
        with s.quiet(.3, .5): plant(s, x, 306, 150, 'fern', w=k)
    planks(s, 300, 440)
    for x, w in ((BOX, 120), (CUP, 90), (JUG, 60), (HOLDER, 60)): s.shadow(x + 16, FOOT + 2, w, 16, .55)
    with s.g('spr_workcornerext_bench'):
        put(CUP, cup_stand)
        put(HOLDER, holder)
    s.ray((120, -30), (420, 470), 90, 260, op=.3)
    overgrown(s)
keep_light(s)
with s.g('spr_workcornerext_waterglassext_shadow'): s.shadow(76, 424, 50, 12, .5)
with s.g('spr_workcornerext_waterglassext'): s.lay(items.water_glass, 66, 376, 1.16, high=0)
with s.g('anm_workcornerext_hh_box'):
    for op in (0, .8, 0):
        with s.still():
            put(BOX, strongbox)
            if op: shine(BOX, FOOT - 46, op)
with s.g('anm_workcornerext_open_box'):
    for away in in_steps(1, 0):
        with s.still():
            put(BOX, strongbox)
            s.lay(items.worker_amulet, BOX + 40 * away, FOOT - 46 - 44 * away, 1)
    with s.still():
        put(BOX, strongbox, False, True)
        shine(BOX, FOOT - 46, .8)
    with s.still(.7): put(BOX, strongbox, True, True)
with s.g('spr_workcornerext_glueext'): s.lay(items.glue, BOX - 44, FOOT - 128, .78, high=0)
with s.g('spr_workcornerext_gears1ext'): s.lay(items.gear, BOX + 42, FOOT - 122, .84, high=0)
with s.g('anm_workcornerext_hh_device'):
    for op in (0, .8, 0):
        with s.still():
            s.oval(HOLDER, FOOT - 74, 12, 5, s.t('gold', .8), s.t('gold', .02), 2)
            if op: shine(HOLDER, FOOT - 96, op)
with s.g('anm_workcornerext_use_device'):
    for y in in_steps(60, 0):
        with s.still(None, (0, -y)): s.lay(items.james_connector, HOLDER, FOOT - 122 - y, 1.24, high=0)
    with s.still(): put(HOLDER, held)
with s.g('spr_workcornerext_device'): put(HOLDER, held)
with s.g('spr_workcornerext_jug_shadow'): put(JUG, small_jug)
with s.g('anm_workcornerext_hh_cup'):
    for op in (0, .8, 0):
        with s.still():
            s.oval(CUP, FOOT - 17, 30, 7, s.t('gold', .3), s.t('gold', .02), 2)
            if op: shine(CUP, FOOT - 20, op)
with s.g('anm_workcornerext_use_cup'):
    for up in in_steps(60, 0):
        with s.still(None, (0, -up)), s.g(at=(0, -up)): put(CUP, brew)
with s.g('vid_workcornerext_water'):
    for what, y in (('empty', 0), ('water', 6)):
        with s.still():
            put(CUP, brew, what)
            for c, w in (('#12506c', 17), ('#8fdcf4', 12)):
                s.p(f'M{CUP + 46} {FOOT - 254} Q{CUP + 6} {FOOT - 250} {CUP} {FOOT - 146}', 'none', c, w)
            with s.g(at=(CUP + 168, FOOT - 190 + y), turn=-66): jug(s, what == 'empty')
    with s.still(): brewed('water')
thrown('vid_workcornerext_bud', items.buds, 'water', 'buds')
thrown('vid_workcornerext_dew', items.steam_drops, 'buds', 'steam')
thrown('vid_workcornerext_knife', items.dagger, 'steam', 'done', 1.3, 180)
with s.g('anm_workcornerext_hh_ingridients'):
    for op in (0, .8, 0):
        with s.still(): shine(CUP, FOOT - 150, op + .02)
with s.g('spr_workcornerext_cup_end'): brewed('done')
with s.g('spr_workcornerext_banishingdaggerext'): s.lay(items.banishing_dagger, CUP, FOOT - 190, 1.6, 180)
with s.g('spr_workcornerext_device_big'): screen()
s.save()
