"""The dummies from near: one guards a spear, one hangs in a chain, and between them something is sewn up."""
import dim
import items
import throneroom as own
from places import *

s = Place(CHAPTER['three'], (-80, -60, 840, 366), (420, 130), 900, seed=8, w=760, h=520)
LEFT, RIGHT, CARPET = (196, 432), (574, 432), (384, 456)


def dummy(at): return s.g(at=at, scale=2)


def thrown_shadow(x, y):
    """On the wall behind: the light comes from the left."""
    with s.g(at=(x, y), scale=2, op=.5):
        s.p('M-7 0V-60Q-34 -60 -34 -100V-124L-84 -128V-142L-32 -150Q-26 -158 -14 -160Q-26 -202 0 -204Q26 -202 14 -160'
            'Q28 -156 32 -148L84 -142V-128L36 -124Q36 -66 7 -60V0Z', s.m['dark'])


def straw():
    """Many a blow has gone into them."""
    rnd = random.Random(3)
    for x0, y0 in (LEFT, RIGHT):
        for _ in range(34):
            x, y, a = x0 + rnd.gauss(0, 62), y0 + abs(rnd.gauss(10, 16)), rnd.uniform(-.5, .5)
            long = rnd.uniform(9, 22)
            s.p([(x, y), (x + long * math.cos(a), y + long * math.sin(a) * .5)], 'none', s.t('paper', rnd.uniform(.4,
                .8)), 2.6)


def clasp():
    """It belongs to the shield, and holds the spear."""
    s.p('M-34 -112H-56', 'none', s.t('iron', .02), 9)
    s.p('M-34 -112H-56', 'none', s.t('iron', .66), 5.6)
    s.oval(-58, -112, 7, 5, s.t('iron', .6), s.t('iron', .02), 2)


def carpet_cut():
    with s.g('anm_trainingdummies_usesword'):
        for i in range(11):
            with s.still(.1 + .06 * i), s.g(at=CARPET): own.roll(s, i / 10)
        with s.still(.8), s.g(at=CARPET): own.flat_carpet(s)
    s.moves('anm_trainingdummies_usesword', lambda s: s.lay(items.broken_sword, 0, 0, 1.3, -58, True, high=0), (0, -90, -50),
        (.1, -66, -32), (.7, 84, -32), at=CARPET, end=.76)


def chain_filed():
    with s.g('anm_trainingdummies_usehacksaw'):
        for start in (0, .7):
            with s.still(start), dummy(RIGHT): own.chains(s)
        with s.still(.76), dummy(RIGHT): filings()
    s.moves('anm_trainingdummies_usehacksaw', items.steel_file, *((.11 * i, (-4, 30)[i % 2], -96, -18) for i in range(7)), at=RIGHT,
        scale=2, size=.72, end=.78)


def filings():
    for i in range(16): s.p(f'M{-26 + i * 3.6:.1f} {3 + i * 7 % 9}l3 1', 'none', s.t('iron', .9), 2)


def place():
    with s.g('zz_trainingdummies'):
        own.wall_along(s, -13)
        for x, y in (LEFT, RIGHT): s.shadow(x + 14, y + 2, 130, 22, .7)
        s.shadow(CARPET[0] + 6, CARPET[1] + 30, 170, 24, .7)
        for x, y in (LEFT, RIGHT): thrown_shadow(x + 64, y - 48)
        straw()
        dim.pool(s, 350, 250, 290, .9, .84, .16)
        dim.window_light(s, 200)
        for at in (LEFT, RIGHT):
            with dummy(at): own.dummy(s)
        dim.pillar(s, 726, 60)
    with s.g('spr_trainingdummies_spear'), dummy(LEFT): own.spear(s)
    with s.g('anm_trainingdummies_hhamulet1'), dummy(LEFT): own.hollow(s)
    with s.g('anm_trainingdummies_hhamulet2'):
        for turn in (0, 5, -4, 0):
            with s.still(), dummy(LEFT), s.g(at=(0, -97), turn=turn), s.g(at=(0, 97)):
                clasp()
                own.shield(s)
    with s.g('anm_trainingdummies_useamulet'):
        for emblem in in_steps(.05, 1):
            with s.still(), dummy(LEFT):
                clasp()
                own.shield(s, emblem)
        for part in in_steps(.1, 1):
            with s.still(), dummy(LEFT): own.open_shield(s, part)
    with s.g('spr_trainingdummies_dirtyspoon'), dummy(LEFT):
        s.lay(items.large_spoon, -1, -92, .44, -52, high=0, on='dirt')
    with s.g('anm_trainingdummies_carpetstaticclosed'), s.g(at=CARPET): own.roll(s)
    with s.g('anm_trainingdummies_hhsword'):
        for turn in (0, 3, -3, 0):
            with s.still(), s.g(at=CARPET, turn=turn): own.roll(s)
    carpet_cut()
    with s.g('anm_trainingdummies_carpetstaticopen'), s.g(at=CARPET): own.flat_carpet(s)
    with s.g('spr_trainingdummies_thronefigurine2'): s.lay(items.dragon_figurine, 326, 424, .86)
    with s.g('spr_trainingdummies_tapestrycanvas'): s.lay(items.tapestry, 444, 450, .98, -6)
    with s.g('anm_trainingdummies_hacksawstatic'), dummy(RIGHT): own.chains(s)
    with s.g('anm_trainingdummies_hhhacksaw'):
        for sway in (0, 5, -5, 0):
            with s.still(), dummy(RIGHT): own.chains(s, sway)
    chain_filed()
    with s.g('spr_trainingdummies_chainwithhook'): s.lay(items.chain_with_hook, 640, 456, .9)
    with s.g('spr_trainingdummies_ironheart25'): s.lay(items.heart_piece, 676, 452, 1.5, which=2)
    s.save()


place()
