"""The castle tower, long before it was left: somebody watches the stars here, and the door is barred."""
import cast
import items
import mtcastletower as own
import past
import shade
import things
import thronehall
from places import *

s = Place(past.YOUNG, (330, 92, 1036, 440), (683, 270), 900, seed=5)

# Where each thing of the tower stands, and how much smaller than in its close-up.
GATE, SHIELD, WINDOW = ((683, 442), .56), ((440, 214), .46), ((890, 222), .48)
TELESCOPE, MODEL, CAGE = ((356, 466), .5), ((952, 480), .5), ((540, 424), .36)
PLATES = -62, 62  # for the moon and the sun, on both sides of the cage
CANDLE, SILL = ((986, 314), .42), 314


@contextlib.contextmanager
def far(place, x=0, y=0, size=1):
    """Here things are drawn as in their close-up."""
    (u, v), k = place
    keep, s.ink = s.ink, 1.5
    with s.g(at=(u + x * k, v + y * k), scale=k * size): yield
    s.ink = keep


def seen(name): return s.apart('spr_mtcastletowerext_zz_' + name)


def hall():
    s.shell('stone', 'flags', 'beams', wall_lit=.56, floor_lit=.6, ceiling_lit=.4)
    with s.wall(s.strip(212)): own.outlook(s, s.strip(212), 284, 112, 216, 60, False)
    with s.quiet(.08, .7): bookshelf(s, s.strip(1122), w=150, h=262, rows=5)
    sky_chart()
    rails()
    dais(s, 683, 470, 300, 46, 1, 10, 20)
    carpet(s, 690, 668, 470, 330, 'cloth')
    hanging_worlds()


def sky_chart():
    """Behind the model hangs what he has seen: painted on cloth."""
    s.p('M820 326H1018L1014 438Q990 446 966 438Q940 446 916 438Q890 446 868 438Q846 446 824 438Z', s.slant('#46508a',
        '#262a58', '#181838'), '#0c0a1c', 2.4)
    for r in (30, 62, 94): s.p(f'M{919 - r} 384A{r} {r * .5} 0 1 1 {919 + r} 384A{r} {r * .5} 0 1 1 {919 - r} 384',
        'none', '#c8a86c', 1.2, .6)
    for stars in (((838, 350), (856, 362), (850, 386), (872, 402)), ((966, 344), (984, 360), (1002, 352)),
            ((960, 418), (982, 404), (1000, 416))):
        s.p(smooth(stars), 'none', '#e4d098', 1.2, .6)
        for x, y in stars: s.oval(x, y, 2.2, None, '#fff0c0')


def hanging_worlds():
    """Whoever lives here has hung up what he has seen."""
    for x, y, r, mat in ((316, 92, 11, 'cloth'), (352, 122, 7, 'gold'), (566, 108, 9, 'cloth2'), (600, 84, 6, 'gold'),
        (776, 96, 12, 'leaf'),
            (806, 66, 6, 'gold'), (1010, 96, 8, 'cloth')):
        s.p([(x, -4), (x, y - r)], 'none', s.t('wood', .04), 1.6)
        s.oval(x, y, r, None, s.round(s.t(mat, .94), s.t(mat, .66), s.t(mat, .4)), s.t(mat, .04), 1.8)
        if mat == 'cloth2': s.oval(x, y, r * 1.9, r * .5, 'none', s.t('gold', .74), 2.4)


def the_window():
    with far(WINDOW): own.window_frame(s)
    s.p(rect(812, SILL - 4, 1030, SILL + 12), s.down(s.t('stone', .95), s.t('stone', .5)), s.t('stone', .02), 2.4)


def the_telescope():
    x, y = TELESCOPE[0]
    with s.spot(x + 10, y + 118): s.grounded(150, 60, 90)
    with far(TELESCOPE): own.telescope(s)


def the_model():
    x, y = MODEL[0]
    round_table(x, y + 90, 146, 36)
    with far(MODEL): own.model(s)


def round_table(x, y, rx, ry):
    with s.spot(x, y + 84): s.grounded(230, 70, 60)
    for u, v in ((0, 60), (-92, 82), (92, 82)):
        s.p([(x + u - 9, y + 4), (x + u + 9, y + 4), (x + u * 1.06 + 6, y + v), (x + u * 1.06 - 6, y + v)],
            s.across(s.t('wood', .62), s.t('wood', .22)), s.t('wood', .02), 2)
    s.oval(x, y + 11, rx, ry, s.across(s.t('wood', .5), s.t('wood', .2)), s.t('wood', .02), 2.4)
    s.oval(x, y, rx, ry, s.round(s.t('wood', .94), s.t('wood', .7), s.t('wood', .44)), s.t('wood', .02), 2.4)
    for k in (.66, .71): s.oval(x, y, rx * k, ry * k, 'none', s.t('gold', .7), 1.2, .8)


def post(which):
    """For the plate of the moon, or of the sun."""
    return s.g(at=(CAGE[0][0] + PLATES[which] - (own.MOON, own.SUN)[which][0] * .3, 424), scale=.3)


def the_stand():
    """For the cage and the two posts beside it; it stays."""
    pedestal(s, CAGE[0][0] - 4, 566, 136, 64)
    for u in PLATES:
        x = CAGE[0][0] + u
        s.p(rect(x - 4, 416, x + 4, 500), s.across(s.t('gold', .8), s.t('gold', .4)), s.t('gold', .02), 1.6)
    for which in (0, 1):
        with post(which): own.ornament_place(s, which)


# ---- Behind the shield

HOLLOW = rect(346, 156, 536, 284)
BOX, BLADE, CUPBOARD = (386, 246), (442, 226), (494, 230)


def recess():
    s.p(HOLLOW, s.down(s.t('stone', .12), s.t('stone', .36)), s.t('stone', .86), 6)
    s.p([(349, 281), (362, 262), (520, 262), (533, 281)], s.t('stone', .5), s.t('stone', .04), 2)
    with s.g(at=BLADE, scale=.42): own.stump(s)


def box(opened=0):
    with s.g(at=BOX, scale=.33): own.strongbox(s, opened)


def blade():
    with s.g(at=BLADE, scale=.42): own.blade(s)


def cupboard(opened):
    with s.g(at=CUPBOARD, scale=.31):
        own.cupboard(s)
        if not opened: own.cupboard_door(s)


RAILS = 371, 509


def rails():
    """The shield runs down on them."""
    for x in RAILS:
        s.p(rect(x - 4, 170, x + 4, 430), s.across(s.t('iron', .9), s.t('iron', .4)), s.t('iron', .02), 1.8)
        s.p(rect(x - 9, 422, x + 9, 432), s.t('iron', .6), s.t('iron', .02), 1.8)


def crossbar(y):
    """It carries the shield from rail to rail."""
    a, b = RAILS
    s.p(rect(a, y - 4, b, y + 4), s.down(s.t('iron', .9), s.t('iron', .4)), s.t('iron', .02), 1.8)
    for x in RAILS:
        s.p(rect(x - 8, y - 11, x + 8, y + 11), s.across(s.t('gold', .8), s.t('gold', .4)), s.t('gold', .02), 1.8)


def shield_moves():
    """At last it hangs between its rails, below its hollow."""
    with s.g('anm_mtcastletowerext_open_zz'):
        for y, size in ((0, 1), *in_steps((4, 1), (142, .8), steps=11)):
            with s.still():
                if y:
                    recess()
                    box()
                    cupboard(False)
                    blade()
                    crossbar(SHIELD[0][1] + y - 30)
                with s.g(at=(SHIELD[0][0], SHIELD[0][1] + y), scale=SHIELD[1] * size):
                    own.shield(s)


def behind_the_shield():
    with s.g('gzz_mtcastletowerext_behindshieldext'): recess()
    part = lambda name: s.g('spr_mtcastletowerext_zz_behindshield_' + name)
    with part('cap'): box()
    with part('cap_open'): box(1)
    for name, thing, x, y, look in (('paint', items.paint, -38, -24, dict(colour=items.PAINTS[1])),
            ('stone', items.earth_stone, 40, -20, {})):
        with part(name), s.g(at=BOX, scale=.33): s.lay(thing, x, y, .8, high=0, **look)
    with part('lily'): s.lay(items.lily, 412, 268, .34, 7, high=0, half=1)
    with part('board'): cupboard(False)
    with part('cupboard'):
        cupboard(True)
        letter()
    with part('blade'): blade()
    with part('fish'): s.lay(items.black_carp, 494, 222, .3, high=0)
    with part('wire'): s.lay(items.conductor, 484, 250, .28, high=0)
    with s.g('spr_mtcastletowerext_hollow'):
        recess()
        box(1)
        cupboard(True)
    with s.g('spr_mtcastletowerext_letter'): letter()
    with s.g('spr_mtcastletowerext_letter_big'), s.g(at=(303, 124)): thronehall.large_page(s)


def letter(): s.lay(things.page, 510, 252, .26, 8, high=.3)


# ---- What changes

def telescope_changes():
    for name, draw in (('book', own.star_map), ('lens', own.lens), ('valve', own.wheel), ('book_after', own.star_map)):
        with seen('telescopeext_' + name), far(TELESCOPE): draw(s)
    x, y = TELESCOPE[0]
    with seen('telescopeext_berries'): s.lay(items.berries, x - 90, y + 110, .46, high=.4, part=2)
    with seen('telescopeext_ring'): s.lay(items.saturn_ring, x - 40, y + 134, .46, high=.4)


def model_changes():
    for name, draw in (('saturn', own.saturn), ('planet_3', own.earth)):
        with seen('systemmockupext_' + name), far(MODEL): draw(s)
    x, y = MODEL[0]
    with seen('systemmockupext_berries'): s.lay(items.berries, x - 84, y + 82, .46, high=.4)
    with seen('systemmockupext_moon'): s.lay(items.moon_ornament, x + 78, y + 84, .42, 14, high=.4)


def window_changes():
    with seen('windowext_door'), far(WINDOW): own.shutter(s)
    with seen('windowext_candle'), far(CANDLE): own.thick_candle(s)
    with seen('windowext_flame'), far(CANDLE): own.fire(s)
    with seen('windowext_candle2'), far(CANDLE):
        own.thick_candle(s, False)
        own.melted(s)
    with seen('windowext_berry'): s.lay(items.berries, 872, 292, .36, high=.3, part=3)
    with seen('windowext_lily'): s.lay(items.lily, 934, 300, .32, 12, high=.3, half=2)
    with seen('windowext_planets'): s.lay(items.earth_and_moon, 838, 292, .4, high=.3)


def cage_changes():
    part = lambda name: s.apart('anm_mtcastletowerext_zz_cageext_' + name)
    with part('plate'):  # under the cage
        s.oval(CAGE[0][0], 490, 56, 12, s.across(s.t('gold', .8), s.t('gold', .4)), s.t('gold', .02), 1.6)
    for which, name in enumerate(('moon', 'sun')):
        with seen('cageext_' + name), post(which): own.ornament_place(s, which, True)
    with part('bird'), far(CAGE): own.crow(s, -6, 66, 1.9)
    with part('bird_up'), far(CAGE):
        for c, w in ((s.t('wood', .02), 12), (s.t('wood', .7), 7)): s.p([(-112, 8), (112, 8)], 'none', c, w)
        own.crow(s, -4, -62, 1.6)
    with part('lens'), far(CAGE): s.lay(items.lens, 0, 98, .9, high=0)
    with part('cage'), far(CAGE): own.cage(s)
    with part('key'): s.lay(items.vintage_key, 566, 592, .42, 70, high=.4)


def bird_flies():
    """Out of its cage, and over the sill."""
    with s.g('anm_mtcastletowerext_fly'):
        for i in range(12):
            x, y = 600 + 25 * i, 350 - 130 * math.sin(i / 11 * math.pi / 2)
            with s.still(None, (x, y)): own.crow(s, x, y, 1.1, (1, -1)[i % 2])


def place():
    with s.g('rm_mtcastletowerext'):
        hall()
        past.dusk(s, 460, 460, .7, .3, past.NIGHT)
        with s.g('gzz_mtcastletowerext_blockeddoorext'), far(GATE):
            own.gate(s)
            own.gate_leaf(s)
        with s.g('gzz_mtcastletowerext_windowext'): the_window()
        s.beam(s.strip(212), 284, 112, 216, 1.5, .9, (1, 1), .5, '#ffa860', air=.3)
        with s.g('gzz_mtcastletowerext_cageext'): the_stand()
        with s.g('gzz_mtcastletowerext_telescopeext'): the_telescope()
        with s.g('gzz_mtcastletowerext_systemmockupext'): the_model()
        with s.quiet(.15, .6): column(s, 30, 900, 860, 130)
        s.shine(952, 480, 300, 230, s.m['lamp'][4], .4)
        s.shine(470, 430, 420, 300, '#ffab70', .3)
        shade.pool(s, 620, 400, 74, .5, 1366, 768)
        s.finish()
        with s.apart('anm_mtcastletowerext_haze_light', light=True): s.ray((222, 190), (700, 700), 90, 420, '#ffb878',
            .4)
        with seen('blokendoor_door'), far(GATE): own.gate_bars(s)
        with seen('blockeddoorext_wheel'): s.lay(items.spinner, GATE[0][0] + 104, GATE[0][1] + 24, .5, high=.4)
        window_changes()
        cage_changes()
        telescope_changes()
        model_changes()
        with s.apart('spr_mtcastletowerext_starskymapext'): s.lay(items.star_map, 640, 592, .8, -10, high=.5)
        with s.apart('spr_mtcastletowerext_replace_morph_item'): s.lay(star, 683, 146, .62, high=.6)
        with s.apart('spr_mtcastletowerext_collect_morph_item'): s.lay(sun, 683, 146, .62, high=.6)
    with s.g('grm_mtcastletowerext_thronehallext'), far(GATE):
        own.hall_behind(s)
        own.gate_leaf(s, 1)
        own.gate_bars(s, 1)
    for name, draw in (('gmg_mtcastletowerext_planetsext', own.model), ('gho_mtcastletowerext_constellationsext',
        own.telescope)):
        with s.g(name), far(MODEL if 'planets' in name else TELESCOPE): draw(s)
    shield_moves()
    behind_the_shield()
    bird_flies()
    cast.richard_talks(s, 'mtcastletowerext_richardext_1', ['mtcastletowerext_richardext_1_1'])
    s.save()


def star(s): s.solid([items.polar((62, 26)[i % 2], i * 36 - 90) for i in range(10)], 'gold')


def sun(s):
    for i in range(12):
        with s.g(turn=i * 30): s.solid('M-9 -34L0 -62L9 -34Z', 'gold', 1.4)
    s.disc(0, 0, 38, 'gold')
    s.disc(0, 0, 25, '#e0822f', None, 1.4)


if __name__ == '__main__': place()
