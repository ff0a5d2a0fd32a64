"""The captain's cabin in the ship of the past: the moon from the left, and a bowl of fire over his chart table."""
import cabin
import items
import things
from places import *

s = Place(CHAPTER['two'], (330, 92, 1036, 436), (683, 266), 900, seed=6)
WALLS['strakes'] = cabin.strakes
CLAY = dict(col='#e6dcc6')
SHELF = 466, 268  # the middle of its upper edge
TABLE = 580, 538
CHART = (-32, -104), .44  # where it lies on the table, and how large
BEAR = 984, 386, .52
CHEST = 356, 612
WIDE, HIGH, DEEP = 186, 66, 96  # of the chest
ON_CHART = (('runner_1', items.ship, cabin.SHIPS[0], .95, dict(kind=1)),
    ('runner_2', items.ship, cabin.SHIPS[1], .95, dict(kind=2)),
    ('compass', items.compass, cabin.ROUND, 1.1, dict(inside=('scale', 'needle'))))


def small(name, thing, x, y, size, turn=0, **look):
    """What a close-up shows, seen from afar."""
    with s.g('spr_captainscabin_' + name): s.lay(thing, x, y, size, turn, high=0, **look)


# ---- On the wall: trophies on a shelf, shields, a bowl of fire

def trophies():
    x, y = SHELF
    with s.wall(x):
        for a in (-96, 96): s.box(x + a - 6, y + 10, x + a + 6, y + 44, 0, 24, 'wood', .5, 1.5)
        s.box(x - 122, y, x + 122, y + 12, 0, 42, 'wood', .66, 2)
        s.p(f'M{x-96} {y-106}H{x+84}Q{x+116} {y-72} {x+84} {y-36}H{x-96}Q{x-128} {y-72} {x-96} {y-106}Z',
            s.slant(s.t('wood', .7), s.t('wood', .36)), s.t('wood', .03), 2)
    s.lay(cabin.pike, x, y - 68, .6, -3, high=.5)
    for thing, u, size, turn in ((things.horn, 14, .42, -10), (things.snail, 56, .34, 0), (things.shell, 92, .32, 8)):
        s.lay(thing, x + u, y + 6, size, turn, high=0)


def bowl(x, y, top):
    """Hangs from a beam."""
    for a in (-34, 0, 34): s.p([(x + a * .1, top), (x + a, y)], 'none', s.t('iron', .5), 2.2)
    for a, h in ((-14, 30), (13, 34), (0, 46)): flame(s, x + a, y + 2, h, False)
    s.p(f'M{x - 40} {y}Q{x - 30} {y + 26} {x} {y + 28}Q{x + 30} {y + 26} {x + 40} {y}Z',
        s.across(s.t('iron', .7), s.t('iron', .4), s.t('iron', .2)), s.t('iron', .02), 2)
    s.p([(x - 42, y), (x + 42, y)], 'none', s.t('iron', .02), 7)
    s.p([(x - 42, y), (x + 42, y)], 'none', s.t('lamp', .62), 3.6)
    s.shine(x, y - 14, 300, 250, None, .5)
    s.shine(x, y - 16, 90, 80, s.m['lamp'][4], .55)


# ---- The table

def on_table(high=0):
    """Its top slopes towards us, so that one can read there: x from the middle, y up from the front edge."""
    with s.spot(*TABLE): o, a, b, c = s.frame
    t = math.radians(33)
    mixed = lambda u, v, p, q: tuple(u * i + v * j for i, j in zip(p, q))
    out = mixed(-math.cos(t), math.sin(t), b, c)
    o = tuple(v - 62 * i + high * k for v, i, k in zip(o, b, out))
    return s.on((o, a, mixed(math.sin(t), math.cos(t), b, c), out))


def chart_table():
    x, y = TABLE
    with s.spot(x, y):
        s.grounded(280, 150, 90)
        for a in (-118, 100):
            s.box(a, -130, a + 18, 0, -138, -120, 'wood', .4, 1.6)
            s.box(a, -62, a + 18, 0, -22, -4, 'wood', .44, 1.6)
        s.box(-112, -34, 112, -22, -16, -8, 'wood', .42, 1.4)
    with on_table():
        s.box(-158, -196, 152, 0, -12, 0, 'wood', .52, 2)
        s.box(-158, -9, 152, 0, 0, 9, 'wood', .6, 1.6)
        s.lay(cabin.chart, *CHART[0], CHART[1], high=0)
        for i in (0, 1): s.lay(cabin.strip, 119, -96 - i * 3, .48, -6 + 5 * i, high=0)
        s.lay(things.pencil, 122, -60, .5, -8, high=0)


def on_chart(name, thing, at, size, turn=0, **look):
    """Lies on the chart, or beside it, as in the close-up."""
    (x, y), k = CHART
    with s.g('spr_captainscabin_zz_table_lvl2_' + name), on_table(2):
        s.lay(thing, x + at[0] * k, y + at[1] * k, size * k, turn, high=0, **look)


# ---- The chest: shut, open, and open without what was in it

def lid_back(out, y):
    """Where a point of the lid is when that is thrown back, around its rear edge."""
    t, (u, v) = math.radians(102), (out + DEEP, y + HIGH)
    return -DEEP + u * math.cos(t) + v * math.sin(t), -HIGH + v * math.cos(t) - u * math.sin(t)


def open_chest(full):
    with s.spot(*CHEST, 16):
        seen = lambda u, out, y=-HIGH: s.point(u, y, out)

        def field(edge, where, fill, rim):
            """Of the whole width, less an edge: on the lid, or where the lid was."""
            u, back, front = WIDE / 2 - edge, edge - DEEP, -edge
            corners = [where(*q) for q in ((-u, back), (u, back), (u, front), (-u, front))]
            Sheet.p(s, corners, fill, rim, 1.8)
        inside = lambda u, out: seen(u, *lid_back(out, -HIGH))
        round_lid = [lid_back(-DEEP / 2 * (1 - math.cos(t)), -HIGH - DEEP * .42 * math.sin(t))
            for t in (math.pi * i / 12 for i in range(13))]
        s.prism(round_lid, -WIDE / 2 - 2, WIDE / 2 + 2, 'wood', .5, 2)
        field(0, inside, s.down(s.t('wood', .5), s.t('wood', .3)), s.t('wood', .03))
        field(9, inside, s.down(s.t('cloth', .5), s.t('cloth', .25)), s.t('gold', .5))
        field(0, seen, s.t('wood', .5), s.t('wood', .03))
        field(8, seen, s.down(s.m['dark'], s.t('cloth', .2)), s.t('wood', .03))
        if full: hoard(seen)
        s.box(-WIDE / 2, -HIGH, WIDE / 2, 0, -8, 0, 'wood', .5, 2, boards_and_bands)


def hoard(seen):
    """It looks out over the rim."""
    flat, s.flat = s.flat, None
    for u, out, thing, size, turn in ((-60, -72, things.scroll, .8, -50), (-24, -74, things.globe, .62, 10),
            (20, -70, things.dagger, .8, -62), (58, -76, things.spyglass, .7, -40), (-58, -34, things.tricorn, .62, -8),
            (-8, -36, things.book, .62, 12), (34, -36, things.pearls, .56, 0), (68, -34, things.coins, .6, 0)):
        x, y = seen(u, out)
        s.lay(thing, x, y - 8, size, turn, high=.3)
    s.flat = flat


def boards_and_bands(s, w, h, side):
    if side != 'front': return
    for i in range(1, 4): s.p([(0, h * i / 4), (w, h * i / 4)], 'none', s.t('wood', .08), 1.4)
    grain(s, w, h, 'wood', .5, 4)
    for x in (w * .14, w * .86):
        s.p(rect(x - 7, 0, x + 7, h), s.across(s.t('iron', .78), s.t('iron', .5), s.t('iron', .3)), s.t('iron', .02),
            1.4)


def wheel_lock():
    """Three shutters above the keyhole."""
    with s.spot(*CHEST, 16):
        s.box(-34, -78, 34, -40, 0, 7, 'gold', .56, 1.8)
        with s.on(out=7):
            for x in (-21, 0, 21):
                s.p(rect(x - 8, -71, x + 8, -48), s.t('iron', .5), s.t('gold', .02), 1.6)
                for y in (-66, -60, -54): s.p([(x - 7, y), (x + 7, y)], 'none', s.t('iron', .06), 1.6)


def signs_in_lock():
    """The slip of paper is above them, and they turn."""
    with s.spot(*CHEST, 16), s.on(out=8):
        s.p(rect(-24, -92, 24, -78), '#efe3c2', s.t('gold', .02), 1.6)
        for x in (-21, 0, 21):
            s.p(rect(x - 8, -71, x + 8, -48), '#f2ead2', s.t('gold', .02), 1.6)
            s.p([(x * .7 - 4, -85), (x * .7 + 4, -85)], 'none', '#2b4f78', 3)
            s.oval(x, -60, 4, 6, 'none', '#2b4f78', 2.4)


def key_in_lock():
    with s.spot(*CHEST, 16), s.on(out=2):
        s.p(rect(-15, -64, 15, -28), s.slant(s.t('gold', .9), s.t('gold', .4)), s.t('gold', .02), 1.8)
        s.lay(items.bone_key, 0, -38, .38, 100, high=0)


def haze():
    """Thin smoke under the ceiling."""
    for x, y, rx, ry in ((560, 150, 260, 34), (800, 120, 240, 30), (330, 190, 150, 40)):
        s.glow(x, y, rx, ry, '#c9d6a4', .2)


def on_bear(name, thing, at, size=1, turn=0, **look):
    x, y, k = BEAR
    small('zz_beardummy_' + name, thing, x + at[0] * k, y + at[1] * k, size * k, turn, **look)


# ---- The place

def shields():
    for x, y, kind, a, b in ((800, 164, 1, 'cloth', 'paper'), (890, 158, 4, 'cloth2', 'paper'),
            (952, 206, 3, 'cloth', 'cloth2'), (1006, 146, 2, 'clay', 'paper'), (1150, 190, 3, 'cloth2', 'paper'),
            (1238, 168, 4, 'cloth', 'paper')):
        x = s.strip(x)
        with s.wall(x): cabin.shield(s, x, y, 34, kind, a, b)


def stuffed_bear():
    with s.spot(984, 574):
        s.grounded(190, 70, 180)
        s.box(-72, -12, 72, 0, -66, 0, 'wood', .46, 2)
    s.lay(cabin.bear, *BEAR, high=0)


def way_out():
    """The cannon has left splinters of the door. Behind them lie the deck and its fire."""
    x, y, w, h, rise = 800, s.back[3], 94, 204, 34
    door(s, x, w=w, h=h, kind='planks', rise=rise, frame='wood')
    l, r, top = x - w / 2, x + w / 2, y - h
    with s.wall(x), s.inside(arched(x, y, w, h, rise, False)):
        s.p(rect(l, top, r, y), s.down('#1d3557', '#3f6d94', '#274867'))
        for pts, op in (([(l, top), (l + 40, top), (l + 22, top + 70), (l, top + 96)], .22),
                ([(r, top + 30), (r - 34, top + 78), (r - 12, top + 130), (r, top + 120)], .16),
                ([(l + 22, top + 70), (l + 52, top + 104), (l + 18, top + 132), (l, top + 96)], .12)):
            s.p(pts, '#cfeaff', op=op)
        s.p(rect(l, y - 62, r, y - 26), s.down(s.t('wood', .6), s.t('wood', .36)), s.t('wood', .03), 1.8)
        s.p([(l, y - 64), (r, y - 64)], 'none', '#e6f4ff', 5, .9)
        s.p(rect(l, y - 26, r, y), s.down(s.t('wood', .5), s.t('wood', .3)), s.t('wood', .03), 1.8)
        s.p([(x + 12, y - 20), (x + 12, y - 84)], 'none', s.t('wood', .03), 12)
        s.p([(x + 12, y - 20), (x + 12, y - 84)], 'none', s.t('wood', .6), 8)
        s.glow(x + 12, y - 104, 62, 62, '#ffb650', .9)
        s.p(f'M{x - 4} {y - 90}Q{x - 8} {y - 112} {x + 2} {y - 122}L{x + 7} {y - 112}L{x + 14} {y - 138}L{x + 21} {y - 112}'
            f'L{x + 27} {y - 120}Q{x + 34} {y - 108} {x + 28} {y - 90}Z', s.down('#f2762a', '#ffc93f'))
        s.p([(x - 8, y - 92), (x + 32, y - 92), (x + 24, y - 80), (x, y - 80)], s.t('iron', .5), s.t('iron', .02), 1.8)
        for pts in ([(l, top), (l + 44, top), (l + 38, top + 44), (l + 27, top + 30), (l + 18, top + 74),
                    (l + 9, top + 58), (l, top + 92)],
                [(r, top), (r - 50, top), (r - 40, top + 36), (r - 26, top + 26), (r - 16, top + 62), (r, top + 52)],
                [(l, y), (l + 32, y), (l + 26, y - 30), (l + 16, y - 18), (l + 9, y - 56), (l, y - 44)],
                [(r, y), (r - 24, y), (r - 18, y - 24), (r - 10, y - 14), (r, y - 42)]):
            s.p(pts, s.slant(s.t('wood', .7), s.t('wood', .42)), s.t('wood', .03), 2)


def backdrop():
    s.shell('strakes', 'boards', 'beams', floor_lit=.4)
    window(s, s.strip(226), 300, 108, 160, 50, behind='sea', panes=(2, 2))
    with s.quiet(.1, .8), s.g('spr_captainscabin_shields'): shields()
    with s.g('grm_captainscabin_shipdeck'): way_out()
    with s.g('gzz_captainscabin_shelfwithtrophies'), s.g('spr_captainscabin_trophies'): trophies()
    with s.g('spr_captainscabin_carpet'): carpet(s, 818, 752, 290, 1500)
    s.beam(s.strip(226), 300, 108, 160, .9, .7, (2, 2), .36, air=.6)
    with s.g('gzz_captainscabin_table_lvl2'), s.g('spr_captainscabin_table'): chart_table()
    bowl(648, 262, 60)
    with s.g('gzz_captainscabin_beardummy'), s.g('spr_captainscabin_bear'): stuffed_bear()
    with s.g('gzz_captainscabin_chest_lvl2'), s.g('spr_captainscabin_chest'):
        chest(s, *CHEST, WIDE, HIGH, DEEP, 16, metal='iron')
    with s.quiet(.3, .7), s.g('spr_captainscabin_stores'):
        barrel(s, 150, 748, 150, 190, lit=.3)
        crate(s, 1230, 742, 190, 130, 150, -14, lit=.3)
    s.finish()


def what_the_bear_has():
    on_bear('amulet', items.paw, cabin.NECK, .8)
    on_bear('hand_closed', cabin.paw, cabin.PAW)
    on_bear('hand_opened', cabin.gift, cabin.PAW)
    on_bear('key', items.bone_key, cabin.PALM[0], .74, -62)
    on_bear('half', items.amulet, cabin.PALM[1], .7, part=1)
    on_bear('eye', cabin.bear_eye, (0, 0))
    on_bear('needle', items.hook, cabin.TONGUE, .8)


def what_lies_on_the_shelf():
    x, y = SHELF
    small('zz_shelfwithtrophies_seam', cabin.sewn, x, y - 68, .6, -3)
    small('zz_shelfwithtrophies_amulet', items.amulet, x, y - 64, .42, part=2)
    small('zz_shelfwithtrophies_board', items.ship, x - 88, y - 11, .46)
    small('zz_shelfwithtrophies_arrow', items.needle, x - 42, y - 6, .4, 72)


def what_lies_on_the_table():
    on_chart('navigation_amulet', items.star, (346, -146), 1)
    on_chart('paper_off', cabin.strip, (346, 8), 1.1, -4)
    for name, thing, at, size, look in ON_CHART: on_chart(name, thing, at, size, **look)
    on_chart('signs', cabin.signs, cabin.WORDS, 1.3)


def states_of_the_chest():
    with s.g('spr_captainscabin_ho_inchest_2'), s.g('gho_captainscabin_inchest'): open_chest(True)
    with s.g('spr_captainscabin_ho_inchest_1'): open_chest(False)
    with s.g('spr_captainscabin_zz_chest_lvl2_closed'): wheel_lock()
    with s.g('spr_captainscabin_zz_chest_lvl2_cipher'): signs_in_lock()
    with s.g('spr_captainscabin_zz_chest_lvl2_key'): key_in_lock()


def place():
    with s.g('rm_captainscabin'): backdrop()
    what_the_bear_has()
    what_lies_on_the_shelf()
    what_lies_on_the_table()
    states_of_the_chest()
    small('replace_item', things.pipe, 996, 594, .6, -10, **CLAY)
    small('collect_item', cabin.sundial, 996, 590, .62, 12)
    small('replace_morph_item', things.lantern, 506, 596, .74)
    small('collect_morph_item', things.crab, 506, 604, .74)
    with s.g('anm_captainscabin_haze_light'): haze()
    s.save()


if __name__ == '__main__': place()
