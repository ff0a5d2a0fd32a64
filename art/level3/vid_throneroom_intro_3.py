"""Who has the amulet, who sits at home and calls the others, and who comes down the stairs of the tower, with a ticket
that leads one way. Below are a throne and a suit of armour, and both are empty. Then it turns its head."""
import cast
import figures
import films
import office
import old_stones
import rm_throneroom as room
import things
from places import *

s = room.s = Place(CHAPTER['three'], (404, 128, 962, 420), (683, 292), 760, seed=8)

VIOLET = '#a88cff'


def taken():
    """Among the old stones, where Brown has met her. What shines most is the amulet."""
    old_stones.dawn(s, 1366, 330)
    old_stones.woods(s, -10, 1376, 330, 200, mix(old_stones.SKY[3], old_stones.SKY[4], .6), 12)
    old_stones.ground(s, 1366, 318, 768, 160, 8)
    for x, y, k, kind in ((150, 420, 1.4, 0), (400, 372, .9, 1), (980, 372, .94, 0), (1220, 424, 1.44, 1)):
        with s.g(at=(x, y), scale=k): old_stones.standing(s, kind, .5, (0, 4, 6), VIOLET, x)
    s.p(rect(0, 0, 1366, 768), s.down(('#120c2c', .7), ('#241848', .7), ('#0d0a1c', .8)))
    s.glow(683, 330, 520, 380, VIOLET, .6)
    with s.g(at=(683, 280), scale=1.12): cast.dark(s, 'calm', -7)
    s.glow(683, 590, 240, 170, '#7dffb0', .5)


def home():
    """The window to the harbour, Richard on the desk, and Anna, who listens to a connector."""
    near = Place(CHAPTER['one'], (60, -60, 1306, 470), (683, 300), 1200, (-.3, -.7, .6), 5, within=s)
    near.shell('paper', 'boards', 'plain', wall_lit=.46)
    with near.quiet(.2, .6):
        bookshelf(near, 1130, w=250, h=420, rows=5)
        harbour(near, 420, 400, 330, 290)
    near.shine(420, 250, 460, 320, '#ffe6c0', .3)
    x, y = table(near, 450, 690, 470, 150, 130)(20, 70)
    s.shadow(x, y - 4, 90, 14, .6)
    with s.g(at=(x, y - 84), scale=.68): cast.richard(s, 'talk', 16, hand=False)
    with s.g(at=(900, 262), scale=(-.62, .62)): figures.side(s, 'anna', 'talk', 'worried',
        hold=lambda s, x, y: s.lay(things.james_connector, x + 66, y - 20, 1.7, -14, shows='list', high=0))


def harbour(s, x, y, w, h):
    """Beyond the window lies the liner that brings nobody home."""
    outline = arched(x, y, w, h, h * .2)
    surround(s, x, y, w, h, h * .2, 'wood', f=14)
    with s.hole(outline, 14, s.t('wood', .4)), s.inside(outline), s.g(at=(x - w / 2 - 3, y - h - 3)):
        office.morning(s, w + 6, h + 6, .74)
        with s.g(at=(w * .5, h * .77), scale=w / 670): office.liner(s)
    for i in (1, 2): s.p([(x - w / 2 + w * i / 3, y - h), (x - w / 2 + w * i / 3, y)], 'none', s.t('wood', .3), 8)
    s.p([(x - w / 2, y - h * .62), (x + w / 2, y - h * .62)], 'none', s.t('wood', .3), 8)


def down():
    """He reads it once more, by the light from below."""
    with s.g(at=(-1024, -310), scale=2.5):  # nothing but the wall
        s.shell('stone', 'flags', 'plain', wall_tall=14, wall_lit=.34)
        with s.quiet(.2): window(s, 560, 214, 30, 66, 24, True, 'woods', (1, 1), 'stone', lead=True)
    s.ray((150, -60), (620, 520), 150, 380, op=.5)
    stairs()
    s.glow(1250, 560, 420, 360, s.m['lamp'][2], .55)
    with s.g(at=(657, 227), scale=.285), cast.lit_by(s, '#b0a8d4', .5):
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
    for start, picture in ((0, taken), (.308, home), (.524, down), (.729, empty), (.905,
            awake), (.94, awake)):
        with s.still(start):
            picture()
            bars(s)


def still_there():
    with s.g(at=(690, 310), scale=(-.96, .96)): figures.side(s, 'knight', ahead=True, asleep=True)


def it():
    with s.g(at=(690, 310), scale=1.06): cast.knight(s, 'angry', -14)


films.near(s, 'vid_throneroom_intro_3', lambda: films.mist(s, VIOLET, .3), None, lambda: (films.pillar(s, s.m['stone'], 40, 190), films.pillar(s, s.m['stone'],
    1330, 190)), lambda: films.flakes(s, 20, '#cfd6ff', 3, .6), still_there, it)
s.save()
