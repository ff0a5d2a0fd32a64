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
    stairs()
    s.glow(1250, 560, 420, 360, s.m['lamp'][2], .55)
    with s.g(at=(657, 227), scale=.285):
        figures.side(s, 'james', 'walk', 'worried', True, arms=((30, 96), (8, 24)), legs=((38, 16, 0), (44, -62, 34)),
            hold=lambda s, x, y: s.lay(things.ticket, x + 30, y - 40, 2, -16, colour='#3f6fb0'))
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .5), (s.m['dark'], 0), (s.m['lamp'][2], .06)))


def stairs():
    """Along the wall, down to our right: the light from below falls on what rises, that of the window on what lies."""
    steps = [(-58 + i * 104, 308 + i * 44) for i in range(13)]  # the left end of each, and how high it lies
    inner = lambda x, y: (x + (683 - x) * .07, y - 24)  # at the wall
    foot = [inner(x, y) for x, y in steps]
    s.p([(x - 30, y - 40) for x, y in foot] + foot[::-1], s.m['dark'], op=.34)
    for i, (x, y) in enumerate(steps[:-1]):
        end = x + 104
        s.p([(x, y), (end, y), inner(end, y), inner(x, y)],
            s.across(s.t('stone', .86 - i * .03), s.t('stone', .7 - i * .03)), s.t('stone', .02), 2)
        if end < 683: s.p([(end, y), (end, y + 44), inner(end, y + 44), inner(end, y)],
            mix(s.t('stone', .4), s.m['lamp'][2], .1 + i * .05), s.t('stone', .02), 2)
    side = [p for x, y in steps for p in ((x, y), (x + 104, y))] + [(1400, 800), (-60, 800)]
    s.p(side, s.across(s.t('stone', .3), s.t('stone', .2), mix(s.t('stone', .3), s.m['lamp'][1], .3)),
        s.t('stone', .02), 3)
    with s.inside(side):
        for i, (x, y) in enumerate(steps):
            s.p([(-60, y + 44), (x + 104, y + 44)], 'none', s.t('stone', .02), 3, .7)
            for k in range(-60 + i % 2 * 60, x + 104, 120): s.p([(k, y), (k, y + 44)], 'none', s.t('stone', .02), 3, .7)
    for x, y in steps: s.p([(x + 2, y + 2), (x + 102, y + 2)], 'none', s.t('stone', .95), 3, .8)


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
