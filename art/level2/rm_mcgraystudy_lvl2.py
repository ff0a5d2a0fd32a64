"""The study once more. All that was opened in chapter 1 is still open: the floor, the small door, the way to the
hidden room. Only the globe still waits."""
from estate import *
import zz_globe_lvl2 as near
from places import *

s = Place(CHAPTER['two'], (330, 88, 1036, 452), (650, 282), 900, seed=4)
room = borrow('level1.rm_mcgraystudy', s)
from mcgraystudy import raven, sign  # as soon as the items of chapter 1 are there
GLOBE = dict(at=(230, 386), scale=.42)


def walls():
    """The moon has gone on, and shines in."""
    room.room()
    window(s, s.strip(236), 322, 104, 214, panes=(2, 4), behind='night')
    curtains(s, s.strip(236), 96, 190, 330, 'cloth', .34)


def portraits():
    """In their order, as they were hung; below them the small door stands open."""
    room.frames()
    room.family(range(4))
    room.canvas(0, room.founder)
    room.canvas(5, room.heir)
    x, y = room.SMALL_DOOR
    s.p([(x - 58, y - 38), (x - 30, y - 31), (x - 30, y + 31), (x - 58, y + 38)],
        s.across(s.t('wood', .8), s.t('wood', .55)), s.t('wood', .02), 2)


def way_in():
    """The slab has sunk: its four figures stand in their niches."""
    room.lintel()
    with s.g('grm_mcgraystudy_lvl2_mcgraysecretroom_lvl2'): room.passage()
    room.slab(184)
    with s.g('spr_mcgraystudy_lvl2_figures'):
        for (name, thing, mark), x in zip(room.FIGURES, room.NICHES):
            s.lay(thing, x, 211, dict(weight=.36, cannon=.29).get(name, .41), high=0)
            sign(s, mark, x, 155, .38, '#eafcff')


def floor():
    """Nobody has put the boards back."""
    room.hollow()
    room.planks(((640, 640, 10, 0, .6), (664, 642, 4, 4, .56), (652, 650, 22, 10, .74)))


def desk_there():
    with s.g('spr_mcgraystudy_lvl2_desk'):
        top = desk(s, 900, 638, 290, 130, 110)
        x, y = top(-104, 30)
        books(s, x - 14, x + 20, y + 4, 44, random.Random(3))
        lamp(s, *top(96, 50), 78, lit=False)
        for u, back, turn in ((-40, 40, -16), (14, 30, 12)): sheet_of(s, *top(u, back), 50, turn)


def globe_there():
    near.s = near.near.s = s
    with s.g('gzz_mcgraystudy_lvl2_globe_lvl2'), s.g('spr_mcgraystudy_lvl2_globe'), s.g(**GLOBE):
        near.ball()
        for name in near.ISLANDS: near.gap(name)
        near.near.flag_hole()
        near.hollow()


def globe_changes():
    at = 'spr_mcgraystudy_lvl2_zz_globe_'
    for name, draw in (('tile', near.tile), ('horse_amulet', near.harness), ('cover', near.lid),
            ('sign1', lambda: near.island('greenland')), ('sign2', near.flag),
            ('sign3', lambda: near.island('ireland'))):
        with s.apart(at + name), s.g(**GLOBE): draw()


with s.g('rm_mcgraystudy_lvl2'):
    walls()
    with s.g('spr_mcgraystudy_lvl2_portraits'): portraits()
    way_in()
    with s.g('grm_mcgraystudy_lvl2_mcgraymansion_lvl2'):
        door(s, s.strip(1108), w=100, h=226, kind='glass', knob=-1, behind='woods')
    carpet(s, 880, 672, 420, 150)
    s.beam(s.strip(236), 322, 104, 214, .98, .95, (2, 4), .42, air=.75)
    with s.g('spr_mcgraystudy_lvl2_floor'): floor()
    globe_there()
    desk_there()
    table(s, 694, 548, 66, 66, 50)
    with s.quiet(.55, .7): chair(s, 196, 800, 330, 150, cloth='cloth', arms=True, lit=.3)
    s.finish(.5)
    with s.apart('anm_mcgraystudy_lvl2_haze_light', light=True):
        s.ray((300, 210), (560, 640), 150, 330, op=.2)
        s.glow(300, 250, 260, 260, s.m['light'], .3)
    globe_changes()
    with s.apart('spr_mcgraystudy_lvl2_replace_morph_item'), s.g(at=(694, 480), scale=1.14), s.g(at=(-694, -480)):
        room.paperweight()
    with s.apart('spr_mcgraystudy_lvl2_collect_morph_item'): s.lay(raven, 694, 440, .82, high=0)
forget(s, 'mcgraystudy')
s.save()
