"""The throne hall, centuries before anybody finds it: the same steps and columns, in the last light of the day."""
import items
import past
import thronehall as own
from places import *

s = Place(past.YOUNG, (404, 128, 962, 420), (683, 292), 760, seed=8)

MIRROR = (388, 428), (.35, .44)
EASEL = (984, 392), .36
DOOR = s.strip(1108), .5
POST = 816, 596
RING = 936, 596
HATCH = 750, 820, 826, 902  # where the hatch of later times lies, on the unfolded floor
SEAT = 683, 492


def seen(name): return s.apart('spr_thronehallext_' + name)
def mirror(): return s.g(at=MIRROR[0], scale=MIRROR[1])
def easel(): return s.g(at=EASEL[0], scale=EASEL[1])


def hall():
    s.shell('stone', 'chequer', 'vault', ceiling_rise=150, ceiling_ribs=4, floor_size=40, wall_tall=27,
        wall_lit=.6, ceiling_lit=.52, floor_lit=.74)
    with s.quiet(.15, .7):
        for x in (474, 892): window(s, x, 290, 54, 140, 50, True, 'woods' if x < 683 else 'fog', (1, 1), 'stone',
            lead=True)
    carpet(s, 683, 800, 470, 1500)
    with s.quiet(.1, .8):
        curtains(s, 683, 142, 236, 262, 'cloth', .32)
        for x, y in ((412, 462), (954, 462)): column(s, x, y, 330, 40, gold=True)


@contextlib.contextmanager
def at_throne(place, y=-130, size=.52):
    (x, up_y), up = place
    with s.spot(x, up_y, level=up), s.on(out=-64), s.g(at=(0, y), scale=size): yield


def beside_the_throne():
    """The signs in the wall, and the frame that has lost its sheet."""
    signs = list(own.OTHERS.values())
    for i, (x, y) in enumerate((x, 196 + 23 * row) for x in (525, 547, 819, 841) for row in range(6)):
        with s.g(at=(x, y), scale=.4): own.tile(s, other=(signs[(i * 3 + i // 6) % len(signs)], 1))
    with s.g(at=(526, 368)):
        s.p(rect(-17, -24, 17, 24), own.gilt(s), s.t('gold', .02), 2)
        s.p(rect(-12, -19, 12, 19), s.t('wood', .42), s.t('gold', .05), 1.6)


def the_throne(place):
    beside_the_throne()
    throne(s, *place[0], level=place[1])
    with at_throne(place):
        own.throne_niche(s)
    signs(False)
    with at_throne(place, -232, .46): own.lily_hollow(s)


def signs(bright):
    """Two of the seven can be seen from here."""
    for which, x in ((1, 593), (6, 773)):
        with s.g(at=(x, 390), scale=.46): own.carved(s, which, bright)


def throne_changes(place):
    with seen('zz_throne_halberd'), at_throne(place): own.axe(s)
    with seen('zz_throne_halberdcover'), at_throne(place): own.bars(s)
    with seen('zz_throne_lilies'), at_throne(place, -232, .46): own.lily_hollow(s, True)
    with seen('zz_throne_miniho'):
        signs(True)
    with seen('zz_throne_note'), s.g(at=(526, 368)):
        s.p(rect(-12, -19, 12, 19), s.t('paper', .94), s.t('paper', .1), 1.4)
        for y in (-12, -4, 4, 12): s.p([(-7, y), (6, y)], 'none', s.t('wood', .3), 2.4)
    with seen('zz_throne_paper'): s.lay(items.leader_note, 590, 520, .42, 20, high=.4)
    with seen('zz_throne_painttube'): s.lay(items.paint, 774, 520, .42, 60, high=.4)


def the_mirror():
    """On a narrow table."""
    x, y = MIRROR[0]
    with s.spot(x, y + 116): s.grounded(220, 50, 80)
    for u in (-100, 100):
        s.p(rect(x + u - 7, y + 74, x + u + 7, y + 116), s.across(s.t('wood', .7), s.t('wood', .3)), s.t('wood', .02),
            2)
    with mirror():
        own.cabinet(s)
        for animal, x in own.WINGS.items():  # the open doors, hidden by the closed ones
            with s.g(at=(x + (64 if x > 0 else -64), 0), scale=(.22, 1)): own.wing(s, animal, True)


def mirror_changes():
    for name, animal in (('door', 'badger'), ('door2', 'toad')):
        with seen(name + '_zz_threepiecemirrorext'), mirror(), s.g(at=(own.WINGS[animal], 0)): own.wing(s, animal)
    with seen('shard_zz_threepiecemirrorext'), mirror(): own.shards(s)
    with seen('matches_zz_threepiecemirrorext'): s.lay(items.matches, 346, 546, .36, high=.4)
    left, right = own.WINGS['badger'], own.WINGS['toad']
    for name, thing, x, y, size in (('pincers', items.pincers, left, -20, .8), ('paint', items.paint, left, 82, .76),
            ('amulet', items.book_amulet, right, 76, .9)):
        with seen(name + '_zz_threepiecemirrorext'), mirror(): s.lay(thing, x, y, size, high=0)
    with seen('picture_zz_threepiecemirrorext'): s.lay(items.bare_miniature, 414, 548, .5, 8, high=.4)


def the_easel():
    x, y = EASEL[0]
    with s.spot(x, y + 138): s.grounded(130, 40, 100)
    for a, b in (((x, y - 80), (x, y + 116)), ((x - 12, y - 84), (x - 62, y + 138)), ((x + 12, y - 84), (x + 62,
        y + 138))):
        s.board(a, b, 9, s.m['wood'], .55)
    with easel(): own.canvas(s)
    for u, draw in ((-36, own.tray), (40, own.brush_pot)):
        with s.g(at=(x + u, y + 72), scale=.36): draw(s)


def easel_changes():
    (x, y), size = EASEL
    with seen('zz_paintingext_handkerchief'): s.lay(items.handkerchief, x - 72, y + 128, .36, high=.4)
    with seen('zz_paintingext_paint'), s.g(at=(x - 36, y + 72), scale=size): own.tray(s, True)
    with seen('zz_paintingext_brash'), s.g(at=(x + 40, y + 72), scale=size): own.brush_pot(s, True)
    with seen('zz_paintingext_cap_open'), easel(): own.behind_canvas(s)
    with seen('zz_paintingext_handle'), easel(): s.lay(items.winding_key, -70, 26, 1.2, high=0)
    with seen('zz_paintingext_fire'), easel(): s.lay(items.fire_stone, 84, 34, 1.2, high=0)


@contextlib.contextmanager
def at_door():
    x, size = DOOR
    with s.wall(x, 3), s.g(at=(x, s.back[3]), scale=(.36, size)): yield


def door_changes():
    with s.apart('obj_thronehallext_zz_oldarchivedoorext_close'), at_door(): own.old_door(s)
    for name in own.AMULETS:
        with seen('zz_oldarchivedoorext_' + name), at_door(): own.amulet(s, name)
    with seen('zz_oldarchivedoorext_open_door'), at_door(): own.open_door(s)


# ---- The way down

def corners():
    with s.on('floor'): return [s.point(*q) for q in rect(*HATCH)]


def hatch():
    a, b, c, d = corners()
    hole = line([a, b, c, d])
    s.p(hole, s.m['dark'], s.t('stone', .86), 7)
    with s.inside(hole):
        s.p(hole, s.m['dark'])
        for i in range(4):
            y = a[1] + 16 * i
            s.p(rect(a[0] - 20, y, b[0], y + 16), s.t('stone', .74 - .15 * i), s.t('stone', .04), 1.4)
            # The same course on the wall at the right, which comes towards us.
            s.p([(b[0], y), (c[0], c[1] + 20 * i), (c[0], c[1] + 20 * i + 20), (b[0], y + 16)], s.t('stone', .56 - .13 * i),
                s.t('stone', .04), 1.4)
        s.glow((a[0] + b[0]) / 2 + 20, c[1], 80, 28, '#58c8d8', .6)
    s.p(hole, 'none', s.t('stone', .03), 2.4)


def grating():
    a, b, c, d = corners()
    between = lambda p, q, t: (p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t)
    for w, v in ((11, .02), (6, .74)):
        for t in (0, .2, .4, .6, .8, 1): s.p([between(a, b, t), between(d, c, t)], 'none', s.t('iron', v), w)
        for t in (0, .5, 1): s.p([between(a, d, t), between(b, c, t)], 'none', s.t('iron', v), w)


def fallen():
    """The grating hangs into the hole from its far edge."""
    a, b, c, d = corners()
    with s.inside([a, b, c, d]):
        for w, v in ((10, .02), (5, .74)):
            for i in range(8):
                x = a[0] + 8 + (b[0] - a[0] - 12) * i / 7
                s.p([(x, a[1]), (x, a[1] + 34)], 'none', s.t('iron', v), w)
            s.p([(a[0], a[1] + 34), (b[0], a[1] + 34)], 'none', s.t('iron', v), w)


def gear(caged=False, lift=0, cut=False):
    hatch()
    x, y = POST
    if cut: fallen()
    else:
        grating()
        s.oval(*RING, 11, 8, 'none', s.t('iron', .02), 8)
        s.oval(*RING, 11, 8, 'none', s.t('gold', .8), 4)
    own.rope(s, (x + 8, y - 172), (x + 12, y - 70) if cut else RING)
    if cut: own.frayed(s, x + 12, y - 70)
    with s.g(at=POST):
        own.post(s, caged)
        if not caged: return s.lay(own.crow, 46, -206, .86, high=0)
        s.oval(-62, 12, 46, 9, s.m['dark'], op=.4)
        s.lay(items.cage, -62, -40 - lift, 1, high=0)
        s.lay(own.crow, -66, -34 - lift, .55, high=0)
        for x in (-79, -62, -45): s.p([(x, -66 - lift), (x, -6 - lift)], 'none', s.t('gold', .8), 3)


def way_down():
    with s.g('anm_thronehallext_az_hh_cell'):
        for _ in range(2):
            with s.still(): gear()
    with s.g('anm_thronehallext_az_use_cell'):
        for lift in in_steps(110, 0):
            with s.still(): gear(True, lift)
    with s.g('anm_thronehallext_az_hh_halberd'):
        for _ in range(2):
            with s.still(): gear(True)
    with s.g('anm_thronehallext_az_use_halberd'):
        with s.still():
            gear(True)
            s.lay(items.battle_axe, 880, 500, 1, 30, high=0)
        with s.still(): gear(True, cut=True)
    with s.g('grm_thronehallext_undergroundlakeext'):
        hatch()
        fallen()


def serpent(s):
    """Raised as high as the candlestick was."""
    d = 'M-34 62Q36 72 34 50Q28 34 -12 44Q-40 40 -20 20Q24 6 12 -22Q2 -46 14 -58'
    for w, c in ((21, '#0c2a18'), (15, '#3f9a54'), (4, '#e8d060')): s.p(d, 'none', c, w)
    s.p('M2 -56Q4 -78 22 -76L44 -62Q36 -50 16 -48Z', '#3f9a54', '#0c2a18', 3)
    s.oval(22, -65, 3.6, None, '#f8e070', '#0c2a18', 1.4)
    s.p('M42 -60L56 -58M50 -59L56 -66', 'none', '#c8302c', 3)


def place():
    with s.g('rm_thronehallext'):
        hall()
        past.dusk(s, 630, 350, .8, .24, past.NIGHT)
        at, up = dais(s, *SEAT, 372, 150, 3, 13, 20)
        seat = at(0, 14), up
        with s.g('gzz_thronehallext_throneext'): the_throne(seat)
        with s.g('grm_thronehallext_mtcastletowerext'): doorway(s, s.strip(276), w=120, h=220, rise=60, behind='hall')
        with s.g('gzz_thronehallext_oldarchivedoorext'), at_door(): own.old_door(s)
        with s.quiet(.1, .8):
            column(s, 186, 560, 480, 56, gold=True)
            column(s, 1186, 560, 480, 56, gold=True)
        with s.g('gzz_thronehallext_threepiecemirrorext'): the_mirror()
        with s.g('gzz_thronehallext_paintingext'): the_easel()
        s.shine(683, 330, 300, 230, s.m['light'], .3)
        s.shine(683, 300, 230, 190, None, .3)
        s.ray((120, -80), (640, 500), 170, 420, '#ffc484', .6)
        throne_changes(seat)
        mirror_changes()
        door_changes()
        with seen('replace_morph_item'): candlestick(s, 520, 616, 136, 1, lit=False)
        with seen('collect_morph_item'): s.lay(serpent, 520, 552, .86)
        easel_changes()
        s.finish()
    with s.g('gmg_thronehallext_paintingext'), easel(): own.canvas(s)
    with s.g('grm_thronehallext_oldarchivesext'), at_door(): own.open_door(s)
    way_down()
    s.save()


if __name__ == '__main__': place()
