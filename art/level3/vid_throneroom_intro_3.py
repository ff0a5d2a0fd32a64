"""Down the stairs of the tower, with a ticket that leads one way. Below are a throne and a suit of armour, and both are
empty. Then it turns its head."""
import cast
import figures
import films
import rm_throneroom as room
import things
from places import *

s = room.s = Place(CHAPTER['three'], (404, 128, 962, 420), (683, 292), 760, seed=8)


def down():
    """He reads it once more, by the light from below."""
    with s.g(at=(-1024, -310), scale=2.5):  # nothing but the wall
        s.shell('stone', 'flags', 'plain', wall_tall=14, wall_lit=.34)
        with s.quiet(.2): window(s, 560, 214, 30, 66, 24, True, 'woods', (1, 1), 'stone', lead=True)
    s.ray((150, -60), (620, 520), 150, 380, op=.5)
    step = lambda i: (150 + i * 104, 372 + i * 44)
    edge = [(-20, 372)] + [p for i in range(9) for p in ((step(i)[0], step(i)[1]), (step(i)[0], step(i)[1] + 44))]
    s.p(edge + [(1400, edge[-1][1]), (1400, 790), (-20, 790)], s.slant(s.t('stone', .5), s.t('stone', .2),
        s.t('stone', .08)), s.t('stone', .02), 4)
    for i in range(9):
        x, y = step(i)
        s.p(rect(x - 112, y - 8, x + 10, y + 8), s.across(s.t('stone', .6), s.t('stone', .86)), s.t('stone', .02), 3)
        for k in range(1, 7 - i // 2): s.p([(x - 104 + k % 2 * 40, y + k * 44), (x - 104 + k % 2 * 40, y + k * 44 + 40)],
            'none', s.t('stone', .03), 3, .5)
    s.glow(1250, 560, 420, 360, s.m['lamp'][2], .55)
    with s.g(at=(636, 206), scale=.285):
        figures.side(s, 'james', 'walk', 'worried', True, arms=((30, 96), (8, 24)), legs=((30, 4, -4), (-14, -40, 20)),
            hold=lambda s, x, y: s.lay(things.ticket, x + 30, y - 40, 2, -16, colour='#3f6fb0'))
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .5), (s.m['dark'], 0), (s.m['lamp'][2], .06)))


def empty():
    """The throne, from the door, and a suit of armour beside it."""
    room.hall()
    at, up = dais(s, 683, 492, 372, 150, 3, 13, 20)
    room.the_throne((at(0, 14), up))
    for x in (196, 1176): column(s, x, 560, 480, 62, gold=True)
    room.near()
    s.finish()
    with s.g(at=(990, 590 - 1326 * .25), scale=(-.25, .25)): figures.side(s, 'knight', ahead=True, asleep=True)


def awake():
    s.shell('stone', 'chequer', 'vault', ceiling_rise=150, ceiling_ribs=4, floor_size=40, wall_tall=27, wall_lit=.3)
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.4)
    s.glow(683, 330, 460, 340, s.m['lamp'][2], .45)


with s.g('vid_throneroom_intro_3'):
    for start, picture in ((0, down), (.528, empty), (.837, awake), (.897, awake)):
        with s.still(start):
            picture()
            bars(s)


def still_there():
    with s.g(at=(690, 310), scale=(-.96, .96)): figures.side(s, 'knight', ahead=True, asleep=True)


def it():
    with s.g(at=(690, 310), scale=1.06): cast.knight(s, 'angry', -14)


films.near(s, 'vid_throneroom_intro_3', lambda: (films.pillar(s, s.m['stone'], 40, 190), films.pillar(s, s.m['stone'],
    1330, 190)), lambda: films.flakes(s, 20, '#cfd6ff', 3, .6), still_there, it)
s.save()
