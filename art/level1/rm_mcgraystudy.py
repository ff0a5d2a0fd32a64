"""The study of the mansion: moonlight from the left, and one lamp that still burns. The family hangs on the wall, a
slab of stone waits for four figures, and something lies under the floor."""
import items
import things
from mcgraystudy import *

s = Place(CHAPTER['one'], (330, 88, 1036, 452), (650, 282), 900, seed=4)
FRAMES = [378 + i * 60.5 for i in range(6)]  # their middles; their lower edge is at 250
SMALL_DOOR, SECRET = (534, 399), (626, 399)  # in the wainscot
SLAB, SLAB_TOP = 864, 246
NICHES = [SLAB + (k - 1.5) * 31 for k in range(4)]


# ---- The wall of portraits

def frames():
    for i, x in enumerate(FRAMES):
        big = i in (0, 5)
        picture(s, x, 250 + 4 * big, 59 if big else 55, 100 if big else 90, 'gold', 7, 'empty', 'cloth', True)
    for (x, y), w, mat in ((SMALL_DOOR, 30, 'wood'), (SECRET, 38, 'cloth')):
        s.p(rect(x - w, y - 31, x + w, y + 31), s.slant(s.m['dark'], s.t(mat, .3)), s.t('wood', .02), 2)
        s.p([(x - w, y + 31), (x - w + 9, y + 22), (x + w, y + 22), (x + w, y + 31)], s.t(mat, .46))


def canvas(i, paint):
    """What hangs in a frame."""
    big = i in (0, 5)
    w, h = (45, 86) if big else (41, 76)
    with s.g(at=(FRAMES[i] - w / 2, (247 if big else 243) - h)):
        with s.inside(rect(0, 0, w, h)): paint(s, w, h)
        s.p(rect(0, 0, w, h), 'none', s.t('gold', .02), 1.5)


def family(order):
    for i, k in enumerate(order, 1): canvas(i, lambda s, w, h, k=k: sitter(s, k, w, h))


def portraits_changes():
    """What lies behind a door or a panel comes before it."""
    at = 'spr_mcgraystudy_zz_wallwithportraits'
    x, y = SMALL_DOOR
    with s.apart(at): s.lay(items.drawer_key, x + 2, y - 7, .4, -16, high=0)
    with s.apart(at + '_door_before'): shut_door()
    with s.apart(at + '_door_after'):
        s.p([(x - 58, y - 38), (x - 30, y - 31), (x - 30, y + 31), (x - 58, y + 38)],
            s.across(s.t('wood', .8), s.t('wood', .55)), s.t('wood', .02), 2)
        s.lay(items.monogram, x - 44, y, .3, high=0)
    x, y = SECRET
    with s.apart(at + '_cannon'): s.lay(items.cannon, x - 14, y + 1, .44, high=0)
    with s.apart(at + '_pattern'): s.lay(items.moulding, x + 38, y - 8, .6, high=0, part=3)
    with s.apart(at + '_before'):
        family((3, 2, 1, 0))
        s.p(rect(x - 39, y - 32, x + 39, y + 32), s.t('wood', .5), s.t('wood', .1), 1.5)
        panel(s, x - 38, y - 31, 76, 62, 'wood', .42, 5)
    with s.apart(at + '_after'):
        family(range(4))
        s.p(rect(x - 38, y + 24, x + 38, y + 31), s.t('wood', .6), s.t('wood', .02), 1.5)
        s.p([(x - 38, y + 24), (x + 38, y + 24)], 'none', s.t('gold', .8), 2)
    with s.apart(at + '_photo1'): canvas(0, founder)
    with s.apart(at + '_photo2_patch'): canvas(5, heir)
    with s.apart(at + '_tape'): s.lay(items.duct_tape, 388, 326, .46, high=.4)
    with s.apart(at + '_puzzle_4'): s.lay(things.jigsaw, 682, 328, .42, -6, high=.4)


def shut_door():
    x, y = SMALL_DOOR
    s.p(rect(x - 31, y - 32, x + 31, y + 32), s.slant(s.t('wood', .8), s.t('wood', .5)), s.t('wood', .02), 2)
    panel(s, x - 25, y - 26, 50, 52, 'wood', .62, 4)
    letters(s, x, y, .44)


# ---- The door to the hidden room: a lintel with four niches, and a slab under it

def lintel():
    l, r = SLAB - 67, SLAB + 67
    s.p(rect(l + 5, 138, r + 7, 452), s.m['dark'], op=.4)
    s.p(rect(l, 132, r, 452), s.across(s.t('stone', .74), s.t('stone', .56), s.t('stone', .42)), s.t('stone', .03), 2.4)
    s.box(l - 5, 126, r + 5, 140, 0, 8, 'stone', .7, 2)
    for k, x in enumerate(NICHES):
        sign(s, FIGURES[k][2], x, 155, .38, s.t('stone', .2))
        s.p(arched(x, 238, 27, 66, 13), s.slant(s.m['dark'], s.t('stone', .32)), s.t('stone', .03), 2)
        s.p([(x - 14, 239), (x + 14, 239)], 'none', s.t('stone', 1), 2.4)


def passage():
    """Steps that lead up, towards a light."""
    with s.hole(rect(SLAB - 52, SLAB_TOP, SLAB + 52, 452), 8, s.t('stone', .1)):
        s.p(rect(SLAB - 70, SLAB_TOP - 10, SLAB + 70, 470), s.round('#ffd98a', '#b5692c', '#3a1c18'))
        for i in range(8):
            w = 30 + i * 5
            s.p(rect(SLAB - w, 352 + i * 13, SLAB + w, 366 + i * 13), s.down(s.t('stone', .72), s.t('stone', .3)),
                s.t('stone', .05), 1.6)
        for a in (-1, 1):
            s.p([(SLAB + a * 70, 230), (SLAB + a * 30, 270), (SLAB + a * 30, 352), (SLAB + a * 70, 470)],
                s.down(s.t('stone', .42), s.t('stone', .16)), s.t('stone', .04), 2)


def slab(sunk=0):
    """Without a handle, but with a dial."""
    top = SLAB_TOP + sunk
    with s.inside(rect(SLAB - 53, SLAB_TOP, SLAB + 53, 453)):
        s.p(rect(SLAB - 52, top, SLAB + 52, 454), s.slant(s.t('stone', .9), s.t('stone', .64), s.t('stone', .46)),
            s.t('stone', .03), 2.2)
        panel(s, SLAB - 44, top + 9, 88, 188, 'stone', .68, 5, True)
        dial(s, SLAB, top + 70, 30)


def door_changes():
    at = 'spr_mcgraystudy_zz_door_'
    with s.apart(at + 'doorclosed'): slab()
    with s.apart(at + 'dooropen'): slab(184)
    for (name, thing, mark), x in zip(FIGURES, NICHES):
        with s.apart(at + name):
            s.lay(thing, x, 211, dict(weight=.36, cannon=.29).get(name, .41), high=0)
            with s.g(at=(x, 155), scale=.38), s.g(at=(-10, -25)):
                s.p(SIGNS[mark], 'none', items.COLD, 13, .4)
                s.p(SIGNS[mark], 'none', '#eafcff', 6)


# ---- Under the floor

def floor_frame(x=536, y=628):
    """Flat on the boards: x to the right, y towards us."""
    with s.spot(x, y): o, a, b, c = s.frame
    return s.on((o, a, c, (-b[0], -b[1], -b[2])))


def hollow():
    """The open strongbox: we see its far side, and the velvet on its ground."""
    with floor_frame():
        s.p(rect(-84, -176, 86, 8), s.t('wood', .2), s.t('wood', .02), 2)
        s.p(rect(-74, -166, 76, 0), s.down(s.t('iron', .5), s.t('iron', .24)), s.m['dark'], 3)
        s.p([(-62, -112), (64, -112), (76, 0), (-74, 0)], s.down(s.t('cloth', .22), s.t('cloth', .5)), s.m['dark'], 2)
        s.p([(-74, -166), (-62, -112), (-74, 0)], s.t('iron', .34), s.m['dark'], 2)
        s.p([(76, -166), (64, -112), (76, 0)], s.t('iron', .16), s.m['dark'], 2)
        s.p(rect(18, -104, 58, -10), s.t('iron', .2), s.t('iron', .6), 2)


def planks(places):
    nails = lambda s, w, h, side: [grain(s, w, h, 'wood', .66, 3)] + [s.oval(x, y, 2.2, None, s.t('iron', .85),
        s.t('wood', .03), .9) for x in (8, w - 8) for y in (10, h - 12)] if side == 'top' else None
    for x, y, t, lift, l in places:
        with s.spot(x, y, t, lift): s.box(-24, -7, 24, 0, -165, 0, 'wood', l, 2, nails)


def floor_changes():
    at = 'spr_mcgraystudy_zz_floorboards_'
    with s.apart(at + 'screwdriver'), floor_frame():
        s.p([(38, -74), (38, -22)], 'none', s.t('iron', .02), 13)
        s.p([(38, -74), (38, -22)], 'none', s.t('iron', .95), 8)
        s.p([(29, -70), (38, -98), (47, -70)], items.COLD, '#0c2a34', 2)
    with s.apart(at + 'door'), floor_frame():
        s.p(rect(-72, -162, 74, -4), s.slant(s.t('iron', .95), s.t('iron', .62), s.t('iron', .45)), s.t('iron', .02), 3)
        s.p(rect(-62, -150, 64, -16), 'none', s.t('iron', .25), 3)
        s.oval(-24, -82, 27, 40, s.t('gold', .7), s.t('gold', .02), 3)
        s.oval(-24, -82, 17, 28, '#e0812f', '#1a0c08', 3)
        for x in (24, 40, 56): s.p([(x, -130), (x, -36)], 'none', s.t('iron', .15), 6)
    with s.apart(at + 'tile_before'): planks(((485, 627, 0, 0, .6), (592, 625, 3, 0, .56), (540, 634, -17, 10, .74)))
    with s.apart(at + 'tile_after'): planks(((640, 640, 10, 0, .6), (664, 642, 4, 4, .56), (652, 650, 22, 10, .74)))
    with s.apart(at + 'puzzle_3'): s.lay(things.jigsaw, 446, 634, .42, 20, high=0)


def paperweight():
    s.oval(694, 478, 24, 8, s.t('wood', .3), s.t('wood', .02), 2)
    s.p('M672 466 L668 479 Q694 490 720 479 L716 466 Z', s.across(s.t('wood', .85), s.t('wood', .5), s.t('wood', .25)),
        s.t('wood', .02), 2)
    s.oval(694, 446, 27, None, s.grad('radial', 'cx="36%" cy="32%" r="75%"',
        ('#e8fbff', '#8cc6dc', '#3a6c92', '#1b3858')), '#0a1626', 2)
    s.p('M670 456 Q694 446 718 456 Q712 471 694 472 Q676 471 670 456 Z', '#f2fbff')
    s.p([(686, 456), (694, 430), (702, 456)], '#2a6a58', '#0e2c2a', 1.2)
    s.p([(688, 444), (694, 430), (700, 444)], '#eafaff')
    for x, y in ((680, 438), (708, 436), (704, 450), (676, 449), (690, 426), (712, 446)):
        s.oval(x, y, 1.4, None, '#ffffff')
    s.p('M676 436 Q680 426 690 423', 'none', '#ffffff', 3.4, .9)


def heap(top):
    """What lies on the desk until somebody has searched it."""
    for u, back, turn in ((-84, 24, -24), (-46, 66, 14), (0, 40, 30), (44, 70, -12), (30, 16, 8)):
        sheet_of(s, *top(u, back), 50, turn)
    for thing, u, back, size, turn in ((things.open_book, -50, 60, .52, -6), (things.scroll, -4, 20, .5, -16),
            (things.box, 2, 64, .46, 0), (things.inkpot, 44, 60, .36, 0), (things.feather, 50, 66, .5, 30),
            (things.letter, 46, 22, .42, 14), (things.spyglass, -96, 14, .42, 12)):
        x, y = top(u, back)
        s.lay(thing, x, y - 8, size, turn, high=.3)


def room():
    """What stays, and stands behind all else."""
    s.shell('paper', 'boards', 'beams')
    with s.g('obj_mcgraystudy_clk_window'): window(s, s.strip(236), 322, 104, 214, panes=(2, 4))
    with s.wall(540): s.box(356, 342, 712, 350, 0, 46, 'wood', .7, 2)  # a ledge, on which small things stand
    curtains(s, s.strip(236), 96, 190, 330, 'cloth', .34)
    with s.quiet(.6, .6):
        cupboard(s, s.strip(52), w=130, h=118, drawers=3)
        picture(s, s.strip(60), 262, 110, 100, paint='hills')
        bookshelf(s, s.strip(1290), w=190, h=320, rows=6, lit=.36)
    with s.quiet(.12, .8), s.g('obj_mcgraystudy_clk_books'):
        for x, w in ((750, 72), (984, 90)): bookshelf(s, x, w=w, h=290, rows=6, low=50)


def broken_globe():
    """An island is missing. More holes would give it a face."""
    globe(s, 424, 588, 162)
    s.p([(416, 446), (428, 442), (435, 449), (429, 464), (421, 472), (417, 460)], '#1c0f0a', '#f2d9a0', 1.6)


def place():
    with s.g('rm_mcgraystudy'):
        room()
        with s.g('obj_mcgraystudy_clk_portraits'), s.g('gzz_mcgraystudy_wallwithportraits'): frames()
        with s.g('gzz_mcgraystudy_secretroomdoor'):
            lintel()
            with s.g('grm_mcgraystudy_mcgraysecretroom'): passage()
        with s.g('grm_mcgraystudy_vodezuzmansion'):
            door(s, s.strip(1108), w=100, h=226, kind='glass', knob=-1, behind='woods')
        carpet(s, 880, 672, 420, 150)
        s.beam(s.strip(236), 322, 104, 214, .98, .95, (2, 4), .42, air=.75)
        with s.g('gzz_mcgraystudy_globe'): broken_globe()
        with s.g('obj_mcgraystudy_clk_strongbox'), s.g('gzz_mcgraystudy_floorboards'): hollow()
        with s.g('obj_mcgraystudy_clk_desk'), s.g('gho_mcgraystudy_desk'):
            top = desk(s, 900, 638, 290, 130, 110)
            x, y = top(-104, 30)
            books(s, x - 14, x + 20, y + 4, 44, random.Random(3))
            lamp(s, *top(96, 50), 78)
        s.shine(905, 560, 420, 240, None, .26)
        table(s, 694, 548, 66, 66, 50)
        # Near us: dark, to lead the eye in.
        with s.quiet(.55, .7): chair(s, 196, 800, 330, 150, cloth='cloth', arms=True, lit=.3)
        s.finish()
        with s.apart('anm_mcgraystudy_haze_light', light=True):
            s.ray((300, 210), (560, 640), 150, 330, op=.16)
            s.glow(300, 250, 200, 220, s.m['light'], .14)
        portraits_changes()
        door_changes()
        floor_changes()
        with s.apart('spr_mcgraystudy_zz_globe_paw'): s.lay(items.wolf_paw, 352, 604, .56, -10, high=0)
        with s.apart('spr_mcgraystudy_zz_globe_archer'): s.lay(items.archer, 512, 522, .56, high=0)
        with s.apart('spr_mcgraystudy_ho_heap'): heap(top)
        with s.apart('spr_mcgraystudy_replace_morph_item'), s.g(at=(694, 480), scale=1.14), s.g(at=(-694, -480)):
            paperweight()
        with s.apart('spr_mcgraystudy_collect_morph_item'): s.lay(raven, 694, 440, .82, high=0)
    s.save()


if __name__ == '__main__': place()
