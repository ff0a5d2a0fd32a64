"""What hides in the secret room: each thing in its place, and the disguise in which one usually sees it. The rooms
themselves are those of the story, by night."""
import cast
import things
import toys
import ui
from kit import *


def shield(s):
    s.solid('M-36 -44H36V0Q30 38 0 52Q-30 38 -36 0Z', '#6a5a4a')
    s.mark('M0 -42V48M-34 -4H34', '#2a1c14', 3)
    for x, y in ((-22, -30), (22, -30), (0, -4)): s.disc(x, y, 5, 'brass', line=1)


def skull(s):
    if s.shading: return s.oval(0, 0, 44, 50, SHADOW, op=.3)
    with s.g(at=(-2, 2), scale=.36): cast.richard(s, 'glad', hand=False)


def pot(s):
    s.solid('M-24 22H24L17 52H-17Z', '#b4643c')
    s.solid('M-28 16H28V26H-28Z', '#c97a4e')


def bush(s):
    pot(s)
    s.solid(smooth([(-34, 14), (-44, -10), (-26, -28), (-8, -40), (16, -38), (36, -22), (42, 0), (30, 16), (0, 20)], True),
        '#3a7b50')
    for x, y in ((-22, -8), (0, -22), (20, -10), (-4, 2), (12, 6)): s.mark(f'M{x - 7} {y}q7 -10 14 0', '#a9dc92', 3, .7)


def tree(s):
    pot(s)
    s.wire('M0 20Q-6 4 4 -8T0 -30', 7, '#7b5238')
    for x, y, r in ((-20, -22, 18), (20, -30, 19), (0, -46, 18)): s.disc(x, y, r, '#e0a83a', r * .8)
    for x, y in ((-22, -22), (18, -32), (0, -48), (26, -24)): s.dot(x, y, 4, '#d8425a')


# Each disguise, and what it turns into for a moment.
KINDS = dict(boat=(things.box, toys.ship), richardskull=(things.pebble, skull), vikingsymbol=(things.plate, things.symbol),
    coatofarms=(shield, things.crest), timesymb=(things.lantern, things.hourglass), tree=(bush, tree))


def arrow(s, x, y, to):
    with s.g(at=(x, y), turn=90 * to): ui.PIECES['way'][-1](s)


def haunt(room, ways, **places):
    """`places` of each kind are the middles of its things; `ways` are the rooms to the left and to the right."""
    s = Sheet(seed=len(room))
    with s.g(f'spr_{room}_secret_night'):
        s.p('M0 0H1366V768H0Z', s.round((0, '#1a2a6a', .12), (.5, '#101a4a', .4), (1, '#050818', .78)))
        for _ in range(40):
            x, y, r = s.rnd.uniform(0, 1366), s.rnd.uniform(60, 700), s.rnd.uniform(1, 2.6)
            s.glow(x, y, r * 6, r * 6, '#8fe3ff', .5)
            s.oval(x, y, r, None, '#eafcff', op=.8)
    for to, way in zip((-1, 1), ways):
        with s.g(f'grm_{room}_secret_{way}_secret'): arrow(s, 683 + to * 430, 520, to)
    for kind, (disguise, thing) in KINDS.items():
        for i, (x, y) in enumerate(places[kind]):
            name = f'spr_{room}_secret_{kind}_{i + 1}'
            with s.g(name + '_morph'): s.fit(disguise, x, y, 58)
            with s.g(name):
                s.glow(x, y, 46, 46, '#8fe3ff', .6)
                s.fit(thing, x, y, 60)
    s.save()


def medals(w, ends=('',)):
    """What to look for, on a round of blue; `_off` is grey, when none is left in a room."""
    names = [kind + end for kind in KINDS for end in ends]
    s = Sheet(len(names) * w, w)
    for i, name in enumerate(names):
        off = name.endswith('_off')
        rim = ui.BRASS if not off else ICE['iron']
        with s.g(name), s.g(at=((i + .5) * w, w / 2)):
            s.p(ui.disc(w / 2 - 3, 32), INK)
            ui.bevel(s, ui.disc(w / 2 - 5, 32), ui.disc(w * .41, 32), rim, .5 if not off else .25)
            s.p(ui.disc(w * .41, 32), s.round('#3d7f93', '#1d4158', '#0d1c30') if not off else s.round('#39424e',
                '#181c24'), INK, 1.4)
            with s.g(op=.35 if off else 1): s.fit(KINDS[name.removesuffix('_off')][1], 0, 0, w * .6)
    s.save()
