"""The mansion, later in the same night: fog has come up. The rope ladder still hangs from the balcony, the cemetery gate stands open,
and in the oak waits the tree house: no thorns any more, but a door."""
from estate import *  # before the grounds: it gives them their colours
import things
from grounds import *

s = Sheet(1366, 768, 4)
house = borrow('level1.rm_vodezuzmansion', s)
HOUSE = dict(at=(322, 262), scale=.42)  # the one in the tree


def sky():
    night(s, 1366, 480, (520, 150, 30))
    woods(s, -10, 1376, 446, 230, mix(SKY[2], SKY[3], .42), 3)
    mist(420, 60, .4)
    woods(s, -20, 700, 456, 140, mix(SKY[1], SKY[3], .4), 8)
    woods(s, 1100, 1380, 462, 200, mix(SKY[1], SKY[3], .3), 5)
    mist(452, 46, .4)


def mist(y, high, op, x0=-100, x1=1466):
    for i in range(6):
        x = x0 + (x1 - x0) * (i + .5) / 6
        s.glow(x, y + (i % 3 - 1) * 8, (x1 - x0) / 7, high, FOG, op)


def balcony():
    """Its shutters are open since somebody climbed up there."""
    house.balcony()
    with s.g('grm_mcgraymansion_lvl2_mcgraystudy_lvl2'):
        with s.g(at=house.DOOR, scale=.56): shutters(s, state='open')
        balustrade(s, 758, 920, 274, 36, gap=15)
        house.ladder(839, 262, 452)


def cemetery_gate():
    """Both wings have swung inwards, and the screen on the pillar is content."""
    with s.g('grm_mcgraymansion_lvl2_mcgraycemetery_lvl2'):
        s.p([(284, 546), (284, 438), (386, 438), (386, 546)], s.down(SKY[3], SKY[2], MOSS[3], MOSS[2]))
        with s.inside([(284, 546), (284, 438), (386, 438), (386, 546)]): house.far_wall(280, 390)
        s.p('M322 474H348L384 548H286Z', s.down((STONE[5], .9), (STONE[4], .9)))
        for x, y, h in ((303, 492, 34), (366, 486, 30), (318, 470, 18), (352, 468, 16)):
            s.p(f'M{x - h * .3} {y}V{y - h}Q{x} {y - h * 1.45} {x + h * .3} {y - h}V{y}Z', s.across(STONE[5], STONE[3]),
                INK, 1.3)
        with s.g(at=(335, 488), scale=.5): name_over_gate(s)
        for a in (-1, 1):
            with s.g(at=(335 + a * 51, 488), scale=(a * .17, .52)), s.inside('M-110 -170H0V150H-110Z'): iron_gate(s)
        for x in (272, 398):
            with s.g(at=(x, 548), scale=.5): pillar(s, 250, 60)
        s.p([(389, 478), (407, 478), (407, 502), (389, 502)], '#16303c', INK, 1.6)
        s.oval(398, 486, 3.4, None, '#7ff0a0')


def in_tree():
    house_in_tree = s.g(**HOUSE)
    with s.g('gzz_mcgraymansion_lvl2_houseintree'), s.g('gho_mcgraymansion_lvl2_intreehouse'), s.g('spr_mcgraymansion_lvl2_treehouse'), house_in_tree:
        tree_house(s)
        tree_door(s)


def jetty():
    """The wolf has his paw again, and the drawer below him is open."""
    house.jetty()
    with s.g(at=(944, 523), scale=.42): plinth(s, True)
    with s.g(at=(940, 489), scale=.42): wolf(s, True)


def changes():
    with s.g('anm_mcgraymansion_lvl2_haze_light'):
        for x, y, w in ((120, 560, 330), (470, 480, 300), (690, 590, 360), (1050, 620, 380), (1000, 470, 300)):
            s.glow(x, y, w, 46, FOG, .5)
        ray = s.down(('#fff6d8', 0), ('#fff6d8', .2), ('#fff6d8', 0))
        for x, w in ((300, 90), (520, 120), (760, 110)): s.p([(510, 150), (530, 150), (x + w, 620), (x, 620)], ray)
    with s.g('spr_vodezuzmansion_lvl2_zz_houseintree_open_door'):
        with s.g(**HOUSE): tree_door(s, 1, 90)
    with s.g('spr_mcgraymansion_lvl2_replace_morph_item'): s.lay(things.fruit, 572, 394, .95, high=0, col='#c23a34')
    with s.g('spr_mcgraymansion_lvl2_collect_morph_item'): house.butterfly()


with s.g('rm_mcgraymansion_lvl2'):
    sky()
    house.lawn()
    with s.g('spr_mcgraymansion_lvl2_house'): house.house()
    balcony()
    house.tree()
    in_tree()
    with s.g('spr_mcgraymansion_lvl2_porch'): house.porch()
    house.cemetery()
    cemetery_gate()
    house.lake()
    mist(520, 30, .3, 900, 1500)
    with s.g('spr_mcgraymansion_lvl2_wolf'): jetty()
    house.pedestal()
    house.near()
changes()
forget(s, 'vodezuzmansion')
s.save()
