"""The castle tower of a past that should have stayed there: moonlight falls onto an old door, and a machine burns."""
import figures
import items
import things
import tower
from places import *

s = Place(CHAPTER['one'], (330, 92, 1036, 440), (683, 270), 900, seed=5)

# Where each thing of the tower stands, and how much smaller than in its close-up.
DOOR, EMBLEM, WINDOW = ((683, 329), .47), ((438, 206), .38), ((893, 236), .35)
MACHINE, CASTLE, BOX = ((988, 556), .44), ((338, 440), .5), ((338, 524), .5)


@contextlib.contextmanager
def far(place):
    """Here things are drawn as in their close-up."""
    at, size = place
    keep, s.ink = s.ink, 1.5
    with s.g(at=at, scale=size): yield
    s.ink = keep


def seen(name, place, draw):
    """What changes, seen from afar."""
    with s.apart('spr_mtcastletower_zz_' + name), far(place): draw()


# ---- What stays

def hall():
    s.shell('stone', 'flags', 'beams', wall_lit=.4, floor_lit=.42, ceiling_lit=.3)
    window(s, s.strip(196), 250, 74, 170, 36, True, 'night', (1, 2), 'stone', lead=True)
    with s.quiet(.3, .5):
        with s.g('obj_mtcastletower_clk_banner'): banner(s, s.strip(1104), 120, 76, 190, 'cloth', 3)
    dais(s, 683, 470, 300, 46, 1, 10, 20)


def hiding_place(opened=False):
    """A slab below the emblem, with a hollow behind it."""
    x, y = 438, 372
    if not opened:
        s.p(rect(x - 58, y - 78, x + 58, y + 8), s.slant(s.t('stone', .86), s.t('stone', .66), s.t('stone', .5)),
            s.t('stone', .03), 2.4)
        panel(s, x - 48, y - 68, 96, 66, 'stone', .68, 5)
        return s.p(f'M{x - 20} {y - 26}l20 -17l20 17M{x - 14} {y - 13}l14 -12l14 12', 'none', s.t('stone', .2), 5)
    s.p(rect(x - 58, y - 78, x + 58, y + 8), s.down(s.m['dark'], s.t('wood', .16)), s.t('gold', .55), 4)
    s.p([(x - 56, y + 6), (x - 48, y - 1), (x + 48, y - 1), (x + 56, y + 6)], s.t('wood', .4), s.t('wood', .03), 1.2)
    s.p(rect(x - 56, y - 36, x + 56, y - 31), s.t('wood', .6), s.t('wood', .03), 1.4)
    for thing, u, v, size, turn in ((things.book, -38, -53, .36, 90), (things.scroll, -4, -40, .34, 0),
            (things.casket, 33, -52, .17, 0), (things.globe, -34, -14, .3, 0), (things.cup, 2, -11, .3, 0),
            (things.book, 34, -9, .34, 0)): s.lay(thing, x + u, y + v, size, turn, high=0)
    s.glow(x, y - 30, 60, 50, s.m['lamp'][4], .35)


def steam_machine():
    x, y = MACHINE[0]
    with s.spot(x, y + 90): s.grounded(270, 70, 60)
    pipes(s, [(1016, 440), (1016, 92)], 9, 'iron', .5, out=4)
    with s.g('obj_mtcastletower_clk_machine'), s.g('gzz_mtcastletower_steammachine'), far(MACHINE):
        tower.machine(s)
        tower.links(s, hot=False)
        tower.hatch(s)
        tower.press(s)
        tower.flywheel(s, handle=False)
    wisp(s, x + 32, y - 116, 190, 34, '#dfe8f4', .42)
    s.shine(x, y + 20, 190, 130, None, .5)


def castle_table():
    """It stands before us, on its box."""
    with s.g('obj_mtcastletower_clk_castle'), s.g('gzz_mtcastletower_mtcastleminiature'):
        table(s, 338, 636, 300, 64, 100)
        with far(BOX): box_open()
        with far(CASTLE): tower.small_castle(s)


def box_open():
    """Its drawer hangs out."""
    tower.casket_front(s, False)
    s.p(rect(-196, -46, 196, 46), s.down(s.m['dark'], s.t('cloth', .14)), s.t('wood', .02), 4)
    s.p([(-200, 20), (200, 20), (224, 78), (-224, 78)], s.t('cloth', .4), s.t('wood', .02), 3)
    s.p(rect(-226, 74, 226, 112), s.down(s.t('wood', .7), s.t('wood', .4)), s.t('wood', .02), 4)


# ---- What changes

def door_changes():
    seen('ancientdoor_crystal', DOOR, lambda: s.lay(items.crystal, 34, 140, .72, 70, part=2))
    seen('ancientdoor_helmet', DOOR, lambda: tower.plate(s))
    seen('ancientdoor_palm', DOOR, lambda: tower.palm(s))
    seen('ancientdoor_eye', DOOR, lambda: tower.socket(s, .66))
    with s.apart('spr_mtcastletower_zz_ancientdoor_ordersignet'): s.lay(items.signet, 784, 462, .4, 20)


def emblem_changes():
    seen('mtemblem_sword', EMBLEM, lambda: tower.hung_sword(s))
    seen('mtemblem_panel1', EMBLEM, lambda: tower.mount(s))
    seen('mtemblem_panel2', EMBLEM, lambda: [tower.mount(s, False), tower.set_shield(s)])
    with s.apart('spr_mtcastletower_zz_mtemblem_ho'): hiding_place(True)
    with s.apart('spr_mtcastletower_zz_mtemblem_fruitpicker'): s.lay(items.fruit_picker, 528, 396, .74, 16)


def window_changes():
    seen('window_opened', WINDOW, lambda: tower.shutters(s, 1))
    seen('window_closed', WINDOW, lambda: [tower.shutters(s), tower.long_bolt(s)])
    with s.apart('spr_mtcastletower_zz_window_shield'): s.lay(items.shield, 866, 412, .5, -8, gem=False, crest=False)
    with s.apart('spr_mtcastletower_zz_window_bucket'): s.lay(items.bucket, 938, 410, .56)


def machine_changes():
    seen('steammachine_hot', MACHINE, lambda: tower.links(s, hot=True))
    seen('steammachine_handle', MACHINE, lambda: tower.flywheel(s))
    seen('steammachine_water', MACHINE, lambda: [tower.hatch(s, 1), tower.signal(s, *tower.SIGNALS[0], True)])
    seen('steammachine_fruit', MACHINE, lambda: [tower.press(s, 0, 2), tower.signal(s, *tower.SIGNALS[1], True)])
    for name, x, thing, size, look in (('crystal', 0, items.crystal, .8, dict(part=3)),
            ('ball', 1, items.power_globe, .74, {})):
        seen('steammachine_' + name, MACHINE,
            lambda: s.lay(thing, tower.CUPS[x], 116, size, high=0, **look))
    with s.apart('spr_mtcastletower_zz_steammachine_magnifier'): s.lay(items.magnifier, 984, 626, .4, -50)
    with s.apart('spr_mtcastletower_zz_steammachine_wire'): s.lay(items.wire, 876, 626, .4)


def miniature_changes():
    seen('mtcastleminiature_box', BOX, lambda: tower.casket_front(s))
    with s.apart('spr_mtcastletower_zz_mtcastleminiature_wheelhandle'): s.lay(items.crank, 482, 560, .5, 20)


# How James gets up: where his hip is, how he leans, thigh, shin and foot of both legs, and both arms.
LIES = 664, -88, 84, 94, -84, 92, 88, -88, 132, 134, 142, 136
SITS = 664, -8, 120, 26, 0, 112, 40, -20, -30, -16, -34, -22
CROUCHES = 718, 34, 122, -32, 0, 108, -20, 0, 10, 36, 24, 50
STANDS = 738, 0, 3, -2, 0, -5, -8, 0, -6, 10, 8, 24


def james_wakes():
    """In small steps, or one would see him twice."""
    steps = 18
    for i, (x, lean, *turned) in enumerate(in_steps(LIES, SITS, CROUCHES, STANDS, steps=steps)):
        pose = dict(lean=lean, legs=(turned[:3], turned[3:6]), arms=(turned[6:8], turned[8:]))
        body = figures.Body(s, 'james', pose, True)
        with s.still(.2 + .7 * i / steps if i else 0):
            s.shadow(x, 600, 150 - 90 * i / steps, 18, .6)
            with s.g(at=(x - body.hip[0] * .21, 600 - body.sole() * .21), scale=.21):
                figures.side(s, 'james', 'lie', 'worried', True, i < 3, **pose)


def ticket(size=.52): s.lay(items.ticket, 716, 474, size, -12, colour=items.BLUE)


def ticket_glows():
    """It touches the door, and the door answers."""
    with s.g('anm_mtcastletower_ticket_and_door_1'):
        for glow, size in ((0, .54), (.6, .72), (.95, .86), (.6, .72)):
            with s.still():
                if glow: s.glow(716, 474, 150 * size, 110 * size, tower.GLOW, glow)
                ticket(size)
    with s.g('anm_mtcastletower_ticket_and_door_2'):
        for bright in (False, True, True, False):
            with s.still(), far(DOOR): tower.signs(s, bright)


def place():
    with s.g('rm_mtcastletower'):
        hall()
        with s.g('gzz_mtcastletower_ancientdoor'), far(DOOR):
            tower.gate(s)
            tower.signs(s, False)
            tower.hand_print(s)
            tower.socket(s)
        with s.g('obj_mtcastletower_clk_emblem'), s.g('gzz_mtcastletower_mtemblem'), far(EMBLEM): tower.emblem(s)
        with s.g('gho_mtcastletower_ordersecret'): hiding_place()
        with s.g('obj_mtcastletower_clk_window'), s.g('gzz_mtcastletower_window'), far(WINDOW): tower.opening(s)
        s.beam(s.strip(196), 250, 74, 170, 1.5, .9, (1, 2), .36, air=.3)
        steam_machine()
        castle_table()
        with s.quiet(.5, .6): column(s, 60, 900, 860, 130)
        with s.quiet(.5, .6): barrel(s, 1290, 742, 150, 190)
        s.finish()
        with s.apart('anm_mtcastletower_haze_light', light=True):
            s.ray((222, 190), (700, 700), 90, 420, op=.4)
            s.glow(500, 420, 420, 280, s.m['light'], .1)
        door_changes()
        emblem_changes()
        window_changes()
        machine_changes()
        miniature_changes()
        with s.apart('spr_mtcastletower_jamesticket'): ticket()
        with s.apart('spr_mtcastletower_replace_item'): s.lay(things.candle, 526, 624, .86, high=0)
        with s.apart('spr_mtcastletower_collect_item'): s.lay(tower.wax_seal, 526, 630, .6, 12, high=0)
        with s.apart('spr_mtcastletower_replace_morph_item'): s.lay(things.bottle, 778, 590, .86, high=0)
        with s.apart('spr_mtcastletower_collect_morph_item'): s.lay(tower.crow, 778, 596, .8, high=0)
    with s.g('anm_mtcastletower_play_james'): james_wakes()
    ticket_glows()
    s.save()


if __name__ == '__main__': place()
