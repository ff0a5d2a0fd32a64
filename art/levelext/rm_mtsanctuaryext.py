"""The sanctuary in the past, in the evening: the tree is young, the tomb sealed, and a knight guards the wall."""
import cast
import items
import oldsanctuary as own
import past
import shade
import things
from places import *

s = Place(past.YOUNG, (392, 118, 984, 430), (683, 300), 800, sun=(.3, -.7, .5), seed=11)
KNIGHT, WALL, TREE = ((446, 516), .46), ((628, 288), .42), ((1000, 486), .58)
TOMB, TOMB_SIZE = (770, 534, 0), (250, 116, 84)
WAY = 296  # to the lake, as it is seen on the left wall


def hall():
    s.shell('stone', 'flags', 'vault', ceiling_rise=150, ceiling_ribs=4, wall_tall=34, wall_lit=.56, floor_size=70,
        floor_lit=.56)
    with s.quiet(.25, .6):
        for x in (462, 800): banner(s, x, 150, 52, 170, 'cloth', 3)
        column(s, 854, 440, 330, 38)


def way_out():
    """Steps lead down to the lake, which lies under its rocks and throws light on them."""
    x = s.strip(WAY)
    doorway(s, x, None, 118, 236, 60, True, 'stone', 'dark')
    with s.wall(x), s.inside(arched(x, s.back[3], 118, 236, 60, True)), s.facing(x, 300):  # as high as our eyes
        s.p(rect(-70, -170, 70, 4), s.down('#0a2226', '#1c4c50', '#5aa898'))
        for pts in ([(-70, 4), (-70, -60), (-44, -44), (-30, -16), (-6, 4)], [(70, 4), (70, -90), (40, -70), (34, -26), (10, 4)]):
            s.p(pts, s.down('#183a40', '#2c5c5e'))
        s.p(rect(-70, 2, 70, 130), s.down('#d8fff0', (.16, '#7cd0bc', 1), (.6, '#2f7f7a', 1), '#174a4e'))
        for i in range(26):
            y = 5 + 92 * (i / 26) ** 1.5
            long = 5 + y * .2
            s.p([(-56 + i * 37 % 104, y), (-56 + i * 37 % 104 + long, y)], 'none', '#f4fff0', 1 + y * .014, .75)
        for y, high, lit in ((98, 12, .3), (114, 16, .42), (136, 70, .56)):
            s.p(rect(-80, y + high * .5, 80, y + 90), s.t('stone', lit - .22), s.t('stone', .02), 2)
            s.p(rect(-80, y, 80, y + high * .62), s.across(mix(s.t('stone', lit + .3), own.LAKE, .4),
                s.t('stone', lit + .16)), s.t('stone', .02), 2)


def at(place): return s.g(at=place[0], scale=place[1])


@contextlib.contextmanager
def at_front():
    """The front of the tomb is drawn as in its close-up."""
    w, h, _ = TOMB_SIZE
    with s.spot(*TOMB), s.on(out=1), s.g(at=(0, -h / 2), scale=w / 620): yield


def tomb():
    w, h, d = TOMB_SIZE
    with s.spot(*TOMB):
        s.grounded(w, d, h)
        s.box(-w / 2, -h, w / 2, 0, -d, 0, 'stone', .6, 2)
        s.box(-w / 2 - 8, -h - 15, w / 2 + 8, -h, -d - 8, 8, 'stone', .74, 2)
    with at_front():
        own.tomb_front(s)
        own.gate(s)
        for which in (0, 1): own.seal_hollow(s, which)


def tree():
    (x, y), size = TREE
    with s.spot(x, y + 84): s.grounded(250, 70, 60)
    with at(TREE): own.trunk(s)


def knight():
    with at(KNIGHT):
        s.shadow(0, 204, 220, 30, .6)
        own.remains(s)
        own.chain(s, True)


def overgrown():
    """The tree's roots are on their way to everything that stands here."""
    with s.quiet(.06, .8):
        for pts, w in ((((1010, 560), (1130, 600), (1200, 640), (1290, 650), (1400, 690)), 44),
                (((1000, 556), (930, 610), (860, 640), (770, 652), (690, 690)),
                    34), (((1020, 560), (1050, 640), (1030, 710), (1070, 790)), 40)):
            own.root(s, pts, w)
        for x, y, turn in ((850, 640, -60), (766, 652, 200), (1204, 640, -100), (1044, 690, -20),
            (1296, 652, -70)): leaf(s, x, y, 40, turn, .44)


def changes():
    seen = lambda name: s.apart('spr_mtsanctuaryext_' + name)
    with seen('zz_treeext_shovel'): s.lay(items.shovel, 908, 590, .7, 62)
    with seen('fesa_2'), at(KNIGHT):
        own.chain(s)
        own.hilt(s)
    with seen('handle_zz_wall'): s.lay(items.dagger_handle, 610, 472, .56, 78)
    with seen('collect2_1'): s.lay(things.jigsaw, 604, 628, .5, 12)
    with seen('collect2_2'): s.lay(things.jigsaw, 1084, 586, .5, -12)
    with seen('zz_treeext_blood'), at(TREE): own.blood(s)
    with seen('zz_knightmortalremainsext_fist'), at(KNIGHT):
        own.hand(s)
        own.ring(s)
    with seen('zz_knightmortalremainsext_hand'), at(KNIGHT): own.hand(s, 1)
    with seen('ring_2'), at(KNIGHT): own.ring(s)
    with seen('zz_treeext_cup'), at(TREE): s.lay(items.cup, 0, 74, .86, high=0)
    with seen('zz_emptytombext_scroll'): s.lay(items.knight_scroll, 690, 566, .56, 12)
    for which, sign in enumerate('ma'):
        with seen('zz_emptytombext_seal_' + sign), at_front(): own.sealed(s, which)
    with seen('zz_emptytombext_wires'), at_front():
        own.tomb_front(s)
        own.strongbox(s)
    with seen('zz_emptytombext_coil'), at_front(): own.conductor(s)
    with seen('zz_emptytombext_open'), at_front():
        own.tomb_front(s)
        own.open_box(s)
    with seen('zz_emptytombext_book'), at_front(): s.lay(items.book_part, -65, 2, 1.1, high=0, part=3)
    with seen('zz_emptytombext_key'), at_front(): s.lay(items.golden_key, 70, 2, 1.1, 16, high=0)
    with seen('cupext'): s.lay(items.cup, 400, 640, .8)
    with s.apart('gho_mtsanctuaryext_writingsext'), at(WALL):
        own.slab(s)
        own.bloody(s)
    with seen('win_symbol'), at(WALL): own.picture(s)
    with s.apart('obj_mtsanctuaryext_ho', light=True), at(WALL):
        s.glow(0, -110, 340, 170, own.WET, .5)
        own.bloody(s)


with s.g('rm_mtsanctuaryext'):
    hall()
    own.sinks(s, 740, 370, .84, .14)
    s.shine(WAY, 330, 330, 300, own.LAKE, .4)
    with s.g('grm_mtsanctuaryext_undergroundlakeext'): way_out()
    with s.g('gzz_mtsanctuaryext_wallwithwritingsext'), at(WALL): own.slab(s)
    with at(TREE): own.boughs(s)
    overgrown()
    with s.g('gzz_mtsanctuaryext_treeext'): tree()
    with at(TREE): own.twigs(s)
    s.ray((900, -60), (740, 560), 130, 420, op=.5)
    with s.g('gzz_mtsanctuaryext_knightmortalremainsext'): knight()
    with s.g('gzz_mtsanctuaryext_emptytombext'): tomb()
    for x, y in ((560, 440), (916, 420)): s.shine(x, y, 210, 170, s.m['lamp'][4], .5)
    shade.pool(s, 690, 380, 74, .62, 1366, 768)
    for x, y, k in ((560, 474, .5), (916, 452, .5)): own.candles(s, x, y, k)
    changes()
    with s.apart('spr_mtsanctuaryext_replace_morph_item', light=True): candlestick(s, 296, 646, 96, 1)
    with s.apart('spr_mtsanctuaryext_collect_morph_item'): s.lay(own.mushroom, 296, 612, .7)
    s.finish()
cast.richard_talks(s, 'mtsanctuaryext_richardext_2', ['mtsanctuaryext_richardext_2_1'])
s.save()
