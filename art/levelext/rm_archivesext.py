"""The archives: racks on the left, a tall clock, and on the right a wall that is younger than the others."""
import archives as own
import cast
import figures
import items
import shade as hour  # he is a shade himself
import things
from places import *

s = own.hall()
X, WIDE, TALL = own.RACK
CLOCK, CLOCK_H = 706, 292
CRACK = 930, 300
SHADE = 470, 560, 372  # where he stands, and how tall he is
TABLE = 960, 640


def on_rack(): return s.wall(X, 30)


def passage():
    """Behind the racks: as wide as they are."""
    with s.wall(X):
        d = rect(X - WIDE / 2, BOTTOM - TALL, X + WIDE / 2, BOTTOM)
        s.p(d, s.t('stone', .3), s.t('stone', .02), 3)
        with s.hole(arched(X, BOTTOM, WIDE - 34, TALL - 16, 80), 40, s.across(s.t('stone', .16), s.t('stone', .4))):
            s.p(arched(X, BOTTOM, WIDE - 44, TALL - 20, 76), s.down(s.m['dark'], '#1c1638', '#2c2050'))


BOTTOM = own.BACK[3]


def racks():
    bookshelf(s, X, w=WIDE, h=TALL, d=30, rows=5, lit=.56)
    with on_rack():
        # A frame between the books, and nothing in it.
        s.p(rect(X + 16, BOTTOM - 184, X + 80, BOTTOM - 130), s.t('iron', .24), s.t('gold', .6), 4)
        for x in (X + 27, X + 69):
            for y in (-174, -140): s.oval(x, BOTTOM + y, 2.6, None, s.m['dark'])
        s.oval(X + 48, BOTTOM - 157, 7, None, s.t('gold', .6), s.t('gold', .02), 1)
        s.p(rect(X - 62, BOTTOM - 184, X - 22, BOTTOM - 130), s.m['dark'], s.t('wood', .02), 1.4)


def rack_details():
    def detail(name, thing, x, y, size, turn=0, **look):
        with s.apart('spr_archivesext_zz_racksext_' + name), on_rack():
            s.lay(thing, X + x, BOTTOM + y, size, turn, **look)

    detail('glove', items.gloves, -64, -256, .44)
    detail('gear', items.gear, -60, -40, .46, m='copper')
    detail('books_after', items.connector, -42, -156, .46)
    detail('mechanism_before', items.racks_mechanism, 48, -154, .56, 16)
    detail('mechanism_after', items.racks_mechanism, 48, -157, .62)


def weight(): s.lay(items.weight, CLOCK, BOTTOM - 126, .56, high=0)


def open_door():
    y = BOTTOM - 60
    d = [(CLOCK - 29, y - 156), (CLOCK - 66, y - 168), (CLOCK - 66, y + 18), (CLOCK - 29, y + 6)]
    s.p(d, s.slant(('#ffffff', .6), ('#cfeedd', .34), ('#ffffff', .4)), s.t('gold', .7), 4)


def clock_parts():
    """Behind its glass hang a chain and a doll."""
    y = BOTTOM - 60
    def part(name): return s.apart('spr_archivesext_zz_clockext_' + name)
    with part('doll'), s.wall(CLOCK, 30): s.lay(items.straw_doll, CLOCK, y - 70, .42, high=0)
    with part('base_machanic'), s.wall(CLOCK, 30): s.lay(items.mechanism, CLOCK, y - 14, .42, high=0)
    with part('kettlebel_use'), s.wall(CLOCK, 30): weight()
    with part('clock_hands'), s.wall(CLOCK, 36):
        for turn, long, wide in ((-60, 15, 6), (20, 25, 4)):  # the same time as from near
            a, b = items.polar(long, turn - 90)
            s.p(f'M{CLOCK} {BOTTOM - CLOCK_H + 32}l{a:.1f} {b:.1f}', 'none', s.t('iron', .02), wide)
    pane = rect(CLOCK - 27, y - 156, CLOCK + 27, y + 6)
    with part('glass_door_closed'), s.wall(CLOCK, 34):
        s.p(pane, s.slant(('#ffffff', .5), ('#cfeedd', .12), ('#ffffff', .3)), s.t('gold', .7), 4)
        s.p([(CLOCK - 16, y - 64), (CLOCK + 8, y - 104)], 'none', '#ffffff', 4, .7)
    with part('glass_door_open'), s.wall(CLOCK, 34): open_door()


def clock_case():
    tallclock(s, CLOCK, w=92, h=CLOCK_H, d=32, lit=.58)
    with s.wall(CLOCK, 32):
        s.oval(CLOCK, BOTTOM - CLOCK_H + 32, 34, None, s.slant(s.t('paper', 1), s.t('paper', .75)), s.t('gold', .4), 3)
        for a in range(0, 360, 30):
            x, y = items.polar(28, a)
            s.oval(CLOCK + x, BOTTOM - CLOCK_H + 32 + y, 1.6, None, s.t('iron', .05))
        s.p(rect(CLOCK - 27, BOTTOM - 216, CLOCK + 27, BOTTOM - 54), s.down(s.m['dark'], s.t('wood', .26)),
            s.t('wood', .02), 2)
        s.p([(CLOCK, BOTTOM - 214), (CLOCK, BOTTOM - 146)], 'none', s.t('gold', .8), 3)


def young_wall():
    """An arch that was walled up: its stones are paler and smaller."""
    x, y = CRACK[0], BOTTOM
    with s.wall(x):
        surround(s, x, y, 150, 250, 74, 'stone')
        with s.inside(arched(x, y, 150, 250, 74)):
            s.p(rect(x - 80, y - 254, x + 80, y), s.t('stone', .34))
            for row in range(12):
                for i in range(-1, 5):
                    a, b, lit = x - 78 + i * 40 + row % 2 * 20, y - 22 - row * 22, .6 + .05 * ((i + row) % 3)
                    s.p(rect(a, b, a + 37, b + 19), s.slant(s.t('stone', .84), s.t('stone', lit)), s.t('stone', .3), 1)


def crack():
    d = [(930, 224), (914, 258), (938, 284), (918, 318), (944, 348), (926, 390)]
    with s.g('anm_archivesext_something_wrong'):
        for k in (.4, .7, 1):
            with s.still():
                part = d[:2 + round(4 * k)]
                s.glow(*CRACK, 110, 130, '#a070ff', .5 * k)
                s.p(line(part, False), 'none', '#7b4be0', 13, .6)
                s.p(line(part, False), 'none', '#1a0c34', 7)
                s.p(line(part, False), 'none', '#e8d4ff', 2.4)


def puff(x, y, r, op=.9):
    s.oval(x, y, r, r * .9, s.round((0, '#b9aee0', op), (.45, '#7b6db4', op * .7), (1, '#3c3270', 0)))


SMOKE = X + 56, 596, 190, 480  # its foot, how wide, how tall


def smoke():
    """It fills the passage and rolls out of it."""
    with s.g('vid_archivesext_smoke'):
        for phase in (0, .33, .67):
            with s.still():
                s.shadow(SMOKE[0], SMOKE[1] + 4, 230, 20, .5)
                own.cloud(s, *SMOKE, phase)


def shade(smoke=True, mood='calm'):
    x, y, h = SHADE
    away = dict(turn=17, look=(5, 1)) if mood == 'calm' else {}  # from all that shines
    person(s, x, y, h, cast.stand, 'morpheus', mood, ('heart', 'casts'), smoke=smoke, **away)


def keeps_watch(x, y, who):
    s.shadow(x + 10, y, 74, 12, .6)
    with s.g(at=(x, y - 318), scale=.24): figures.side(s, who, 'talk', 'angry')


def fight():
    """At the end. What strikes him stays."""
    with s.g('anm_archivesext_vozo_brown_static'):
        keeps_watch(262, 590, 'brown')
        keeps_watch(226, 664, 'anna')
    with s.g('anm_archivesext_brown_static'): keeps_watch(262, 590, 'brown')
    with s.g('anm_archivesext_morpheus_static'): shade()
    with s.g('anm_archivesext_morpheus_hh'):
        for mood in ('calm', 'angry', 'calm'):
            with s.still(): shade(True, mood)
    with s.g('anm_archivesext_morpheus_hh_over_all'):
        for op in (.2, .7, .2):
            with s.still(): s.glow(SHADE[0], 360, 150, 210, '#8a5cf0', op)
    # James hands over what he has: Brown holds up the mirror, Anna the dagger.
    for name, thing, (x, y), size, turn, wrist, glove in (
            ('mirrorshardext', items.mirror_shard, (346, 334), .86, 14, (317, 366), cast.SKIN['ruddy']),
            ('ritualdaggerext', items.banishing_dagger, (326, 432), .74, 74, (281, 440), cast.RED)):
        with s.g(f'anm_archivesext_{name}_use'):
            for far in in_steps(110, 0):
                with s.still(None, (far, far * .8)): s.lay(thing, x + far, y + far * .8, size, turn)
        with s.g(f'anm_archivesext_{name}_static'):
            if thing is items.mirror_shard:  # it throws his own light back at him
                s.p([(352, 310), (352, 346), (496, 252), (492, 214)], s.across(('#e8fbff', .8), ('#d8c0ff', .1)))
            s.glow(x, y, 80, 80, '#bff6ff', .8)
            s.lay(thing, x, y, size, turn)
            with s.g(at=wrist, turn=-92, scale=(-.24, .24)): cast.hand(s, glove, 'fist')


def fire_in_hand():
    """It flares up: who presses it begins the fight."""
    x, y, h = SHADE
    k = h / 1460
    cast.dark_fire(s, x + cast.FIRE[0] * k, y - h * 1325 / 1460 + cast.FIRE[1] * k, .42)


def reading_table():
    top = table(s, *TABLE, 250, 100, 90, lit=.54)
    x, y = top(-10, 50)
    with s.g('obj_archivesext_book'): s.lay(things.open_book, x, y - 8, .8, -4)
    lamp(s, *top(78, 40), 84)
    x, y = top(-86, 44)
    with s.apart('spr_archivesext_replace_morph_item', light=True): candle(s, x, y, 60, 10)
    with s.apart('spr_archivesext_collect_morph_item'): s.fit(own.crow, x, y - 36, 84)


def reading_stool():
    with s.spot(562, 660):
        s.grounded(90, 60, 50)
        s.box(-42, -52, 42, 0, -60, 0, 'wood', .5)
    with s.apart('spr_archivesext_replace_item'): s.lay(things.bottle, 558, 570, .9)
    with s.apart('spr_archivesext_collect_item'): s.lay(things.feather, 562, 586, .9, 58, col='#20222c')


def passage_open():
    """The hall in films, when the racks are gone."""
    own.walls(s)
    young_wall()
    passage()
    clock_case()
    with s.wall(CLOCK, 30): weight()
    with s.wall(CLOCK, 34): open_door()
    torch(s, 812, 250, 64)


def room():
    with s.g('rm_archivesext'):
        own.walls(s)
        hour.colour(s, 740, 360, '#081430', None, .84, .16)
        young_wall()
        with s.g('gzz_archivesext_racksext'): passage()
        with s.apart('spr_archivesext_zz_racksext'): racks()
        rack_details()
        with s.g('gzz_archivesext_clockext'): clock_case()
        clock_parts()
        with s.g('grm_archivesext_castlecorridorext'):
            own.way_to_corridor(s, s.strip(1104))
        torch(s, 812, 250, 64)
        with s.quiet(.15, .7): ladder(s, 604, 470, 300, 50, lean=-7)
        carpet(s, 700, 560, 330, 130, 'cloth')
        for i, (x, y, turn) in enumerate(((440, 520, 24), (300, 640, -30)), 1):
            with s.g(f'obj_archivesext_sheets_{i}'): sheet_of(s, x, y, 56, turn)
        for x, way in ((330, 1), (1036, -1)): own.cobweb(s, x, 100, way)
        reading_table()
        reading_stool()
        s.finish()
        with s.apart('anm_archivesext_haze_light', light=True): s.ray((420, -40), (760, 620), 120, 300, op=.4)
    crack()
    smoke()
    fight()
    with s.g('gmg_archivesext_battlingmorpheusext'): fire_in_hand()


if __name__ == '__main__':
    room()
    s.save()
