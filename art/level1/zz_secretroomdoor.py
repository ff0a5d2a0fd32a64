"""The door without a handle from near: four niches in its lintel, and the dial of the slab below them."""
import items
from mcgraystudy import *

s = Place(CHAPTER['one'], (-200, -100, 960, 620), (380, 200), 900, seed=5, w=760, h=520)
NICHES = [125 + 170 * k for k in range(4)]
FOOT, SILL = 284, 316  # of the niches, and where the slab begins
MISSING = dict(knight='M-26 40V-10Q-26 -50 0 -54Q26 -50 26 -10V40Z',
    weight='M-24 -8H24L40 44H-40ZM-14 -10a14 14 0 1 1 28 0',
    cannon='M-46 8L36 -30L46 -6L-34 34ZM-24 26a20 20 0 1 0 40 0a20 20 0 1 0 -40 0',
    archer='M-10 46V-6Q-26 -30 0 -50Q26 -30 10 -6V46ZM-30 -26Q-52 4 -30 32')


def lintel():
    s.p(rect(-90, -120, 850, 580), s.slant(s.t('stone', .72), s.t('stone', .5), s.t('stone', .36)))
    s.p(rect(-90, -120, 850, -30), s.down(s.t('wood', .2), s.t('wood', .46)), s.t('wood', .02), 4)
    s.p(rect(20, -34, 740, -8), s.down(s.t('stone', .96), s.t('stone', .5)), s.t('stone', .04), 3)
    s.p(rect(-10, 18, 770, 30), s.down(s.t('stone', .9), s.t('stone', .45)), s.t('stone', .04), 2)
    for k, x in enumerate(NICHES):
        if k: s.p([(x - 85, 34), (x - 85, 300)], 'none', s.t('stone', .12), 3)
        sign(s, FIGURES[k][2], x, 74, .94, s.t('stone', .14), 7)
        figures_niche(x, ('arms', 'sinks', 'scorched', 'arrows')[k])
    sill()


def sill():
    """It stands out from the wall, and throws its shadow on the slab."""
    s.p([(40, FOOT + 4), (720, FOOT + 4), (738, SILL - 14), (22, SILL - 14)], s.down(s.t('stone', .6), s.t('stone', 1)),
        s.t('stone', .04), 2)
    s.p(rect(22, SILL - 14, 738, SILL + 4), s.down(s.t('stone', .72), s.t('stone', .36)), s.t('stone', .03), 2.4)
    s.p([(22, SILL - 12), (738, SILL - 12)], 'none', s.t('stone', 1), 2, .8)


def jambs():
    """Pillars on both sides, nearer to us than the slab; books stand beyond them."""
    for a, x in ((-1, 0), (1, 760)):
        s.p([(x, SILL + 4), (x - a * 50, SILL + 4), (x - a * 50, 530), (x, 530)], s.across(*(s.t('stone', v) for v in
            ((.8, .56) if a < 0 else (.5, .34)))), s.t('stone', .02), 2.6)
        s.p([(x - a * 50, SILL + 4), (x - a * 66, SILL + 20), (x - a * 66, 530), (x - a * 50, 530)],
            s.t('stone', .26 if a < 0 else .66), s.t('stone', .02), 2)
        for v in (392, 468): s.p([(x, v), (x - a * 50, v)], 'none', s.t('stone', .2), 2.4)
    s.p(rect(0, SILL + 4, 760, SILL + 52), s.down((s.m['dark'], .7), (s.m['dark'], 0)))


def figures_niche(x, trace):
    """Each shows who has stood there."""
    d = arched(x, FOOT, 124, 168, 56)
    s.p(d, s.slant('#05080f', s.t('stone', .3)), s.t('stone', .03), 4)
    s.p(arched(x, FOOT, 124, 168, 56, grow=5), 'none', s.t('stone', .92), 2)
    with s.inside(d):
        s.p([(x - 62, FOOT), (x - 48, FOOT - 22), (x + 48, FOOT - 22), (x + 62, FOOT)], s.t('stone', .56),
            s.t('stone', .05), 2)
        if trace == 'arms':
            s.p(f'M{x - 22} 160H{x + 22}V186Q{x + 20} 208 {x} 218Q{x - 20} 208 {x - 22} 186Z', s.t('cloth', .5),
                s.t('gold', .6), 3)
        if trace == 'sinks': s.p(rect(x - 38, FOOT - 18, x + 38, FOOT - 5), s.t('gold', .5), s.t('gold', .02), 2.4)
        if trace == 'scorched':
            s.glow(x, 216, 70, 76, '#000000', .95)
            for u, v in ((-26, 190), (18, 178), (30, 214), (-8, 158)):
                s.p([(x + u, v), (x + u * 1.5, v - 16)], 'none', '#7a4a32', 3)
        if trace == 'arrows':
            for u, v in ((-30, 176), (6, 160), (32, 190), (-8, 204)):
                s.p([(x + u, v), (x + u + 14, v + 18)], 'none', s.t('wood', .85), 4)
                s.p([(x + u + 10, v + 20), (x + u + 16, v + 20), (x + u + 18, v + 13)], 'none', s.t('cloth', .8), 4)


def slab(sunk=0):
    with s.inside(rect(67, SILL + 5, 693, 530)):
        top = SILL + sunk
        s.p(rect(56, top, 704, 540), s.slant(s.t('stone', .92), s.t('stone', .66), s.t('stone', .5)), s.t('stone', .03),
            4)
        panel(s, 84, top + 18, 592, 260, 'stone', .7, 9, True)


def passage():
    """A light, at the top of some steps."""
    with s.inside(rect(67, SILL + 5, 693, 530)):
        s.p(rect(56, SILL, 704, 530), s.round('#ffe6a0', '#c4742e', '#30161a'))
        for i in range(5):
            y, w = 424 + i * 22, 190 + i * 34
            s.p(rect(380 - w, y, 380 + w, y + 24), s.down(s.t('stone', .8), s.t('stone', .32)), s.t('stone', .04), 2)
        for a in (-1, 1):
            s.p([(380 + a * 330, SILL - 4), (380 + a * 190, SILL - 4), (380 + a * 190, 424), (380 + a * 330, 530)],
                s.down(s.t('stone', .4), s.t('stone', .2)), s.t('stone', .04), 3)
        s.p(rect(56, SILL, 704, SILL + 24), s.down((s.m['dark'], .7), (s.m['dark'], 0)))


def standing(thing, x, name, up=0, size=1.2):
    s.lay(thing, x, 206 + (10 if name == 'weight' else 0) - up, size if name != 'cannon' else size * .96, high=.5)


def lit_sign(k):
    with s.g(at=(NICHES[k], 74), scale=.94), s.g(at=(-10, -25)):
        for c, w, op in ((items.COLD, 18, .35), (items.COLD, 9, .9), ('#ffffff', 4, 1)):
            s.p(SIGNS[FIGURES[k][2]], 'none', c, w, op)


def line_to_dial(k):
    d = f'M{NICHES[k]} 292V336H{380 + (k - 1.5) * 34:.0f}V362'
    for c, w, op in ((items.COLD, 12, .35), ('#eafcff', 4, 1)): s.p(d, 'none', c, w, op)


def complete():
    """Whoever came last stands there, too, while the door opens."""
    for k, (name, thing, _) in enumerate(FIGURES):
        lit_sign(k)
        standing(thing, NICHES[k], name)
    sill()  # over the lines of light


def from_below():
    """We look up at it: its top is smaller."""
    lean, up = .95, .31
    return s.on(((0, 330 * (1 - lean), -330 * up), (1, 0, 0), (0, lean, up), (0, -up, lean)))


def shelves_beside():
    """The study's books, cut off by the edge."""
    r = random.Random(4)
    for a, b in ((-40, 42), (718, 800)):
        s.p(rect(a, -120, b, 580), s.across(s.t('wood', .3), s.t('wood', .5)), s.t('wood', .02), 4)
        s.p(rect(a + 8, -120, b - 8, 580), s.t('wood', .06))
        for y in (-50, 64, 178, 292, 406, 520):
            x = a + 10
            while x < b - 16:
                w, h = r.uniform(9, 17), r.uniform(66, 94)
                c = r.choice(('cloth', 'cloth2', 'leaf', 'clay'))
                s.p(rect(x, y - h, x + w, y), s.across(s.t(c, .6), s.t(c, .34)), s.t(c, .03), 1.8)
                for v in (.2, .8): s.p([(x + 2, y - h * v), (x + w - 2, y - h * v)], 'none', s.t('gold', .66), 1.6)
                x += w
            s.p(rect(a, y, b, y + 13), s.down(s.t('wood', .8), s.t('wood', .36)), s.t('wood', .02), 2.4)


def carved():
    """Half columns between the niches, and leaves above the slab."""
    for x in (40, 210, 380, 550, 720):
        s.p(rect(x - 12, 108, x + 12, FOOT), s.across(s.t('stone', .94), s.t('stone', .64), s.t('stone', .26)),
            s.t('stone', .03), 2.6)
        for u in (-4, 4): s.p([(x + u, 130), (x + u, FOOT - 16)], 'none', s.t('stone', .3), 2)
        for y, w in ((100, 19), (FOOT - 12, 17)): s.p(rounded(x - w, y, x + w, y + 14, 4), s.down(s.t('stone', 1),
            s.t('stone', .5)), s.t('stone', .03), 2.4)


def cobweb(x, way):
    ends = [(x + way * u, 34 + v) for u, v in ((48, 3), (40, 22), (22, 38), (4, 48))]
    for end in ends: s.p([(x, 34), end], 'none', '#b8d4e4', 1.3, .5)
    for k in (.4, .7, 1):
        at = [(x + (u - x) * k, 34 + (v - 34) * k) for u, v in ends]
        s.p(line(at, False), 'none', '#b8d4e4', 1.2, .45)


def place():
    with s.g('zz_secretroomdoor'):
        with s.g('spr_secretroomdoor_slab'):
            lintel()
            s.p(rect(44, SILL, 716, 530), '#05080f')
            slab()
            jambs()
            shelves_beside()
            carved()
        lit_from(s, 400, 420, s.m['lamp'][3], .8)  # the lamp on the desk
        s.glow(420, 560, 520, 400, s.m['lamp'][3], .5)
        for x, way in ((46, 1), (714, -1)): cobweb(x, way)
    for k, (name, thing, _) in enumerate(FIGURES):
        x = NICHES[k]
        others = [j for j in range(1, 5) if j != k + 1]
        with s.g('anm_secretroomdoor_hh_' + name):  # who is missing
            for op in (.25, .9, .25):
                with s.still(), s.g(at=(x, 204), op=op):
                    s.p(MISSING[name], items.COLD, '#eafcff', 5, .6)
        with s.g(f'anm_secretroomdoor_use_{k + 1}'):
            for start, up in ((0, 80), (.5, 0)):
                with s.still(start, (x, -up)): standing(thing, x, name, up)
        # Three layers: the figure, its sign that lights up, and a line of light down to the dial.
        with s.g(f'spr_secretroomdoor_{name}_{others[0]}'): standing(thing, x, name)
        with s.g(f'spr_secretroomdoor_{name}_{others[1]}'): lit_sign(k)
        with s.g(f'spr_secretroomdoor_{name}_{others[2]}'): line_to_dial(k)
    with s.g('anm_secretroomdoor_arrow_static'): dial(s, 380, 424, 74)
    with s.g('anm_secretroomdoor_door_open'):
        for turn in range(0, 181, 20):
            with s.still():
                complete()
                slab()
                for k in range(4): line_to_dial(k)
                with s.g(at=(380, 424), turn=turn): dial(s, 0, 0, 74)
        for sunk in range(20, 200, 20):
            with s.still():
                complete()
                passage()
                slab(sunk)
        with s.still():
            complete()
            passage()


with from_below(): place()
s.save()
