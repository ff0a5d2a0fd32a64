"""The thicket from near: twigs for a brush, and earth that somebody has dug."""
import items
import rm_undergroundlakeext as room
import shade
import things
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(room.COLOURS, 760, 520, water='wall')
TWIGS, EARTH = (260, 250), (590, 372)
TOPS = -86, -60, -98, -70, -92, -56, -80  # of the twigs: none as long as the next


def withy(x, y, tip, top, bend=0, cut=False):
    """From its foot up, thinner and thinner, with buds. Cut, it ends in pale wood."""
    at = lambda k: (x + (tip - x) * k + bend * math.sin(k * math.pi), y + (top - y) * k)
    wide = lambda k: 6.4 - 3.6 * k * (not cut)
    up = [at(i / 6) for i in range(7)]
    s.solid(smooth([(u - wide(i / 6), v) for i, (u, v) in enumerate(up)] + [(u + wide(i / 6), v)
        for i, (u, v) in reversed(list(enumerate(up)))], True), '#b9743c', 1.8)
    for i in range(1, 6):
        u, v = at(i / 6.4)
        side = 1 if (i + int(x)) % 2 else -1
        s.p(f'M{n(u + side * 4)} {n(v + 5)}q{side * 8} -4 {side * 3} -13Z', '#e0a860', INK, 1.4)
    u, v = at(1)
    if cut: s.oval(u, v, 6.4, 3.4, '#f4deb0', INK, 1.6)
    for turn in () if cut else (-34, 4, 38):
        with s.g(at=(u, v + 4), turn=turn): s.p('M0 2Q9 -16 0 -38Q-9 -16 0 2Z', s.down(room.t('leaf', .92),
            room.t('leaf', .66)), room.t('leaf', .05), 1.6)


def twigs(bound=0, cut=False):
    """`bound`, from 0 to 1: how close they stand together."""
    x, y = TWIGS
    s.glow(x, y, 130, 130, '#fff0b8', .3)
    for i in (0, 6, 1, 5, 2, 4, 3):  # the outer ones stand behind
        side = i - 3
        withy(x + side * (13 - 4 * bound), y + 156 - abs(side) * 5, x + side * (29 - 16 * bound), y + (-20 if cut else TOPS[i]),
            side * 5 * (1 - bound), cut)
    if bound == 1:
        s.solid(f'M{x - 34} {y + 14}Q{x} {y + 24} {x + 34} {y + 14}L{x + 32} {y + 52}Q{x} {y + 62} {x - 32} {y + 52}Z',
            '#241c20')
        s.p(f'M{x - 26} {y + 24}Q{x} {y + 32} {x + 20} {y + 26}', 'none', '#a0a0b4', 4, .8)
    leaves_at_their_foot()


def leaves_at_their_foot():
    rnd = random.Random(8)
    for i in range(22):
        x = TWIGS[0] - 62 + i * 6 + rnd.uniform(-4, 4)
        with s.g(at=(x, TWIGS[1] + 168 + rnd.uniform(-4, 10)), turn=(x - TWIGS[0]) * .7 + rnd.uniform(-24, 24)):
            own = rnd.uniform(.34, .6)
            s.p('M0 2Q11 -22 0 -52Q-11 -22 0 2Z', s.down(room.t('leaf', own + .2), room.t('leaf', own)),
                room.t('leaf', .05), 1.6)


def stubs():
    """What is left in the bush when the brush is cut."""
    x, y = TWIGS
    for i in (0, 6, 1, 5, 2, 4, 3): withy(x - 27 + i * 9, y + 156 - abs(i - 3) * 4, x - 33 + i * 11, y + 76 - abs(i - 3) * 4,
        0, True)
    leaves_at_their_foot()


def pit(part=1):
    with s.g(at=EARTH): room.dug_earth()
    if part: s.oval(EARTH[0], EARTH[1], 112 * part, 50 * part, s.down('#120a06', '#5a2c18'), '#1a0a06', 4)


def stuck_shovel(x, y, turn): s.lay(items.shovel, x, y, 1.5, turn)


with s.g('zz_thicketext'):
    room.nearer(180, 12)
    s.glow(20, 60, 240, 230, room.t('lamp', .55), .7)
    lake.shore(s, [(-10, 250), (120, 262), (300, 256), (480, 250), (600, 236), (770, 244)], 540, 70, .5)
    with s.g('spr_thicketext_bush'), s.g(at=(0, 424)):  # it goes on where we do not see it
        room.thicket(-50, 700, lambda x: 430 - x * .42, 7, TWIGS[0])
    lake.moss_patch(s, 400, 470, 110, 3)
    shade.pool(s, 400, 260, 70, .9)
    s.p([(420, -20), (560, -20), (740, 430), (470, 430)], s.down((s.m['light'], .3), (s.m['light'], .04)))
    for x, wide, tall in ((730, 150, 150), (8, 120, 90)): lake.stone_tooth(s, x, 530, wide, -tall, .08)
with s.g('spr_thicketext_badgerknobext'): s.lay(items.badger_knob, 66, 454, .8)
room.answers('anm_thicketext_hh_brush', twigs, lambda: twigs(.3))
with s.g('anm_thicketext_use_brush'):
    for bound, x, y, turn in in_steps((.4, 40, 20, 60), (.9, 0, 34, 90)):
        with s.still():
            twigs(bound)
            s.lay(items.splinter, TWIGS[0] + x, TWIGS[1] + y, 1.1, turn)
    with s.still(): twigs(1)
room.answers('anm_thicketext_hh_glass', lambda: twigs(1),
    lambda: s.glow(TWIGS[0], TWIGS[1] - 60, 90, 50, '#fff4c0', .8))
with s.g('anm_thicketext_use_glass'):
    for x in in_steps(70, -60):
        with s.still():
            twigs(1, x < -30)
            s.lay(items.mirror_shard, TWIGS[0] + x, TWIGS[1] - 24, 1.1, 70)
with s.g('anm_thicketext_use_glass2'): stubs()
with s.g('spr_thicketext_improvisedbrushext'): s.lay(items.twig_brush, 300, 448, 1.5, 74)
room.answers('anm_thicketext_hh_shovel', lambda: pit(0), lambda: s.glow(*EARTH, 130, 60, '#ffe0a0', .5))
with s.g('anm_thicketext_use_shovel'):
    for part, x, y, turn in in_steps((0, 600, 300, 10), (.5, 620, 310, 30), (.8, 580, 300, -10), (1, 716, 320, 14),
            steps=14):
        with s.still():
            pit(part)
            stuck_shovel(x, y, turn)
with s.g('spr_thicketext_owlamuletext'): s.lay(items.owl_amulet, 548, 366, .76, high=.4)
with s.g('spr_thicketext_book1ext'): s.lay(items.book_part, 632, 366, .8, 8, high=.4, part=1)
with s.g('spr_thicketext_collect2_item_20'): s.lay(things.jigsaw, 480, 474, .74, 12, high=.5)
s.save()
