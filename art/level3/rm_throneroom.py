"""The throne room: dusk falls through a high window onto an empty throne. Somebody bars the way."""
import cast
import items
import things
import tapestry
import throneroom as own
from places import *

s = Place(CHAPTER['three'], (404, 128, 962, 420), (683, 292), 760, seed=8)

DUMMIES = (876, 500), (984, 508)
CARPET = (934, 527), .46
CHEST, CHEST_SIZE = (356, 622, 22), (178, 66, 96)
TAPESTRY = 304, 292
FRAME = 872, 224  # its middle
HATCH = 750, 820, 826, 902  # on the unfolded floor, from its upper left corner


# ---- What stays

def hall():
    s.shell('stone', 'chequer', 'vault', ceiling_rise=150, ceiling_ribs=4, floor_size=40, wall_tall=27)
    with s.quiet(.15, .7): window(s, 492, 290, 50, 136, 50, True, 'woods', (1, 1), 'stone', lead=True)
    carpet(s, 683, 800, 470, 1500)
    with s.quiet(.1, .8):
        curtains(s, 683, 142, 236, 262, 'cloth', .32)
        for x, y in ((412, 462), (954, 462)): column(s, x, y, 330, 40, gold=True)


def near():
    """Light from above, and dark columns beside us."""
    s.shine(683, 330, 300, 230, s.m['light'], .3)
    s.ray((120, -80), (640, 500), 170, 420, op=.62)
    with s.quiet(.3, .7):
        column(s, 24, 860, 900, 120)
        column(s, 1350, 860, 900, 120)


# ---- The throne

def arm(place, which):
    """Here an arm of the throne is drawn as in its close-up."""
    (x, y), up = place
    return s.spot(x, y, level=up), s.on(out=6), s.g(at=(-90 + 180 * which, -102), scale=64 / 228)


@contextlib.contextmanager
def at_arm(place, which):
    with contextlib.ExitStack() as stack:
        for one in arm(place, which): stack.enter_context(one)
        yield


def the_throne(place, plain=False):
    """`plain`: without what changes on it."""
    (x, y), up = place
    throne(s, x, y, level=up)
    if plain: return
    for which in (0, 1):
        with at_arm(place, which): own.small_door(s, which == 1)
    with at_arm(place, 0):
        for i, x in enumerate(own.PLACES): own.stand(s, x, i == 1)
    with at_arm(place, 1):
        own.gem_crown(s)
        own.split_crown(s)


def throne_changes(place):
    seen = lambda name: s.apart('spr_throneroom_zz_throne_' + name)
    for which in (1, 2):
        with seen(f'peaks{which}'), at_arm(place, 0): own.figurine(s, which)
    with seen('door1open'), at_arm(place, 0): own.open_niche(s)
    with seen('ring'), at_arm(place, 0): s.lay(items.order_ring, 0, 170, 1.1, high=0)
    with seen('gem'), at_arm(place, 1): own.gem_crown(s, True)
    with seen('crown'), at_arm(place, 1): own.split_crown(s, True)
    with seen('door2open'), at_arm(place, 1): own.open_niche(s, True)
    with seen('toad'), at_arm(place, 1): s.lay(items.toad, -28, 198, .7, high=0, broken=True)
    with seen('shieldemblem'), at_arm(place, 1): s.lay(items.tower_emblem, 32, 138, .74, high=0)
    with seen('horn'): s.lay(items.monster_horn, 680, 374, .42, -8, high=.4)
    with seen('collect2'): s.lay(things.jigsaw, 683, 424, .3, 12, high=0)


# ---- The dummies and their carpet

def dummy(which):
    x, y = DUMMIES[which]
    return s.g(at=(x, y), scale=.89)


def dummies():
    for which, (x, y) in enumerate(DUMMIES):
        with s.spot(x, y): s.grounded(90, 44, 90)
        with dummy(which): own.dummy(s)
    with dummy(0): own.shield(s)


def dummy_changes():
    seen = lambda name: s.apart('spr_throneroom_zz_trainingdummies_' + name)
    with seen('spear1'), dummy(0): own.spear(s)
    with seen('spear2'), dummy(0): own.spear(s, -104, -78, -92)
    with seen('amuletuse'), dummy(0): own.open_shield(s)
    with seen('spun'), dummy(0): s.lay(items.large_spoon, -1, -92, .48, -52, high=0, on='dirt')
    with seen('chain'), dummy(1): own.chains(s)
    with seen('heart'): s.lay(items.heart_piece, 1026, 544, .62, high=.5, which=2)
    at, size = CARPET
    with s.spot(at[0], at[1] + 16): s.grounded(120, 30, 12)
    with s.apart('anm_throneroom_carpetopen'), s.g(at=at, scale=size): own.flat_carpet(s)
    with seen('canvas'), s.g(at=at, scale=size): s.lay(items.tapestry, 52, 2, .6, -6, high=0)
    with seen('peak'), s.g(at=at, scale=size): s.lay(items.dragon_figurine, -54, 0, .6, -82, high=0)
    with s.apart('anm_throneroom_carpetclosed'), s.g(at=at, scale=size): own.roll(s)


# ---- The chest

def chest_body():
    w, h, d = CHEST_SIZE
    with s.spot(*CHEST):
        s.grounded(w, d, h)
        s.box(-w / 2, -h, w / 2, 0, -d, 0, 'wood', .5, 2, chest_side)
        s.box(-w / 2 - 3, -h - 3, w / 2 + 3, -h + 4, -1, 3, 'gold', .58, 1.3)
        guard(1, 0)


def chest_side(s, w, h, side):
    if side == 'top': return s.p(rect(5, 5, w - 5, h - 5), s.down(s.m['dark'], s.t('cloth', .3)), s.t('wood', .03), 1.4)
    for i in range(1, 4): s.p([(0, h * i / 4), (w, h * i / 4)], 'none', s.t('wood', .08), 1.4)
    if side != 'front': return
    gold = s.across(s.t('gold', .78), s.t('gold', .3))
    for x in (14, w - 14): s.p(rect(x - 6, 0, x + 6, h), gold, s.t('gold', .02), 1.4)


def guard(horns, drawer):
    with s.g(at=(-34, -31), scale=.3): own.monster(s, horns, drawer)


def chest_lid():
    """Round, with bands and its lock."""
    w, h, d = CHEST_SIZE
    arc = lambda grow: [(-d / 2 + (d / 2 + grow) * math.cos(math.pi * i / 12),
        -h - 2 - (d / 2 + grow) * math.sin(math.pi * i / 12)) for i in range(13)]
    with s.spot(*CHEST):
        s.prism(arc(1), -w / 2 - 2, w / 2 + 2, 'wood', .54, 2)
        for x in (14 - w / 2, w / 2 - 14): s.prism(arc(2.6), x - 6, x + 6, 'gold', .56, 1.3, ends=False)
        with s.on(out=4), s.g(at=(32, -h + 2), scale=.34): own.lock(s)


def chest_open():
    """Its lid leans against nothing: it is as old as the king."""
    w, h, d = CHEST_SIZE
    def lining(s, fw, fh, side):
        if side != 'front': return
        s.p(f'M8 {fh - 5}V24Q8 8 24 8H{fw - 24}Q{fw - 8} 8 {fw - 8} 24V{fh - 5}Z', s.down(s.t('cloth', .7),
            s.t('cloth', .44)), s.t('gold', .66), 3)
    with s.spot(*CHEST):
        s.box(-w / 2, -h - 62, w / 2, -h, -d - 14, -d, 'wood', .56, 2, lining)
        with s.on(out=4), s.g(at=(32, -h + 14), scale=.34): own.lock(s)


def in_chest(thing, x, size, turn):
    _, h, d = CHEST_SIZE
    with s.spot(*CHEST): u, v = s.point(x, -h - 8, -d / 2)
    s.lay(thing, u, v, size, turn, high=0)


def chest_changes():
    with s.apart('spr_throneroom_zz_chest_lvl3_opened_cap'): chest_open()
    # What looks out of it.
    with s.apart('spr_throneroom_zz_chest_lvl3_ladder'): in_chest(items.rope_ladder, -34, .5, 80)
    with s.apart('spr_throneroom_zz_chest_lvl3_scroll'): in_chest(items.scroll, 44, .46, -24)
    with s.apart('spr_throneroom_zz_chest_lvl3_cap_closed'): chest_lid()
    with s.apart('spr_throneroom_zz_chest_lvl3_horn'), s.spot(*CHEST): guard(2, .3)
    with s.apart('spr_throneroom_zz_chest_lvl3_collect2'): s.lay(things.jigsaw, 462, 628, .36, 12, high=.5)


# ---- The tapestry and the drawing

@contextlib.contextmanager
def at_tapestry():
    x, y = s.strip(TAPESTRY[0]), TAPESTRY[1]
    with s.wall(x, 3), s.g(at=(x, y), scale=(.31, .46)): yield


def torn_tapestry():
    tapestry.cord(s)
    tapestry.half(s, True)
    tapestry.flap(s)


def tapestry_remains():
    """On its rail, until it is mended."""
    tapestry.remains(s)
    tapestry.lower_pictures(s)


def tapestry_changes():
    with s.apart('anm_throneroom_tapesty_one'), at_tapestry(): tapestry_remains()
    for name in ('closed', 'open'):
        with s.apart('anm_throneroom_tapesty_' + name), at_tapestry():
            tapestry.upper(s, name == 'open')
            tapestry.seam(s)
            if name == 'open': tapestry.flap(s, 1)
            else: tapestry.lower_pictures(s)


def frame_chain():
    """From the frame down into the floor, where it holds the hatch."""
    x, low = 928, s.back[3]
    with s.wall(872):
        s.wire(f'M{FRAME[0]} 262H{x - 6}', 5, 'iron')
        s.oval(x - 6, 262, 9, None, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 2)
        cast.chain(s, [(x, 266), (x, low - 4)], 7)
        s.p(rect(x - 12, low - 9, x + 12, low + 2), s.t('gold', .5), s.t('gold', .02), 2)


def drawing():
    """In its frame: the throne, as somebody saw it."""
    s.lay(items.throne_drawing, *FRAME, .66, high=0)


# ---- The hatch

def hatch(part=1, ladder=False):
    """A slab slides away under the others."""
    x0, y0, x1, y1 = HATCH
    with s.on('floor'): a, b, c, d = (s.point(x, y) for x, y in rect(x0, y0, x0 + (x1 - x0) * part, y1))
    hole = line([a, b, c, d])
    s.p(hole, s.m['dark'], s.t('stone', .8), 7)
    with s.inside(hole):
        s.p(hole, s.m['dark'])
        for i in range(4):
            y = a[1] + 14 * i
            s.p(rect(a[0] - 20, y, b[0], y + 14), s.t('stone', .62 - .14 * i), s.t('stone', .04), 1.4)
            # The same course on the wall at the right, which comes towards us.
            s.p([(b[0], y), (c[0], c[1] + 18 * i), (c[0], c[1] + 18 * i + 18), (b[0], y + 14)], s.t('stone', .48 - .12 * i),
                s.t('stone', .04), 1.4)
        s.glow((a[0] + b[0]) / 2 + 20, c[1], 70, 28, '#58c8d8', .6)
    s.p(hole, 'none', s.t('stone', .03), 2.4)
    if ladder: s.lay(items.rope_ladder, (a[0] + b[0]) / 2, a[1] + 40, .62, high=0)


def hatch_changes():
    with s.g('anm_throneroom_hatchinfloor'):
        for part in (0, *in_steps(.06, 1)):
            with s.still():
                if part: hatch(part)
                if part < .5: s.glow(928, 346, 26, 96, s.t('lamp', .9), .9)  # the chain pulls
    for name in ('gzz_throneroom_hatchinfloor', 'grm_throneroom_unergroundlake'):
        with s.g(name): hatch()
    with s.g('spr_throneroom_zz_hatchinfloor_heart'): s.lay(items.heart_piece, 884, 608, .8, high=0, which=3)
    with s.g('spr_throneroom_zz_hatchinfloor_ladder'): hatch(1, True)


# ---- The knight

def knight(awake=False, x=1124, y=660, h=350, armed=True, **look):
    """Once beaten he stays where he is, with nothing behind his slit, no heart and no sword."""
    if not awake: look = dict(look, glow='#0a0d16', heart=False)
    if awake and armed:
        with s.g(at=(x, y), scale=h / 350): sword(-47, -152)
    person(s, x, y, h, cast.stand, 'knight', arms=('down', 'down'), **look)


def sword(x, y):
    """Its point rests on the floor."""
    s.p([(x - 6, y), (x + 6, y), (x + 5, y + 132), (x, y + 146), (x - 5, y + 132)],
        s.across('#f4f6fa', '#a8b0bc', '#68707e'), s.t('iron', .02), 2)
    s.p(f'M{x - 20} {y - 6}Q{x} {y + 4} {x + 20} {y - 6}L{x + 18} {y + 4}Q{x} {y + 12} {x - 18} {y + 4}Z',
        s.t('gold', .74), s.t('gold', .02), 2)
    s.p(rect(x - 4, y - 28, x + 4, y - 2), s.t('cloth', .5), s.t('gold', .02), 1.8)
    s.oval(x, y - 31, 6, None, s.t('gold', .8), s.t('gold', .02), 1.8)


def place():
    with s.g('rm_throneroom'):
        hall()
        at, up = dais(s, 683, 492, 372, 150, 3, 13, 20)
        seat = at(0, 14), up
        with s.g('gzz_throneroom_throne'): the_throne(seat)
        with s.g('gzz_throneroom_tapestry'), at_tapestry(): torn_tapestry()
        frame_chain()
        with s.g('spr_throneroom_frame'): picture(s, 872, 270, 76, 92, 'gold', 10, 'empty', 'cloth2')
        torch(s, s.strip(1046), 262, 82)
        with s.quiet(.1, .8):
            column(s, 196, 560, 480, 62, gold=True)
            column(s, 1176, 560, 480, 62, gold=True)
        with s.g('gzz_throneroom_trainingdummies'): dummies()
        with s.g('gzz_throneroom_chest_lvl3'): chest_body()
        with s.g('gmg_throneroom_fighttheknight'): knight()
        near()
        throne_changes(seat)
        dummy_changes()
        chest_changes()
        tapestry_changes()
        for name in ('throneroomdrawing', 'hung'):
            with s.apart('spr_throneroom_' + name): drawing()
        with s.apart('spr_throneroom_awake'): knight(True)
        with s.apart('spr_throneroom_replace_item', light=True): candlestick(s, 510, 612, 136, 1)
        with s.apart('spr_throneroom_collect_item'): s.lay(own.music_key, 510, 590, .6, 18)
        # On the sill of the window.
        with s.apart('spr_throneroom_replace_morph_item'): s.lay(things.cup, 492, 266, .62, high=0)
        with s.apart('spr_throneroom_collect_morph_item'): s.lay(own.owl, 492, 262, .6, high=0)
        s.finish()
    hatch_changes()
    s.save()


if __name__ == '__main__': place()
