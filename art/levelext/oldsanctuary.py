"""The sanctuary in the past: what its close-ups show from near, and the room from afar. 0 0 is the middle of each."""
import sys
from pathlib import Path

import items
import shade
from places import *

sys.path.append(str(Path(__file__).parents[1] / 'level3'))
import sanctuary  # noqa: E402  the same place, much later

RED, WET = '#c01c34', '#ff8a90'
RING, HILT = (-172, 66), (182, 30)
SEALS = -110, 110


GLOOM, LAKE = '#06161c', '#5cc8b4'  # the shade down here, and what the lake throws into it


# ---- The chamber

def chamber(s, lake=60, lit=.34):
    """Its wall runs into the dark; from the left, through the door, the lake plays on it."""
    s.shell('stone', 'flags', 'plain', wall_lit=lit, wall_tall=54, floor_lit=lit + .08, floor_size=86)
    s.p(rect(0, 0, s.w, s.h), GLOOM, op=.52)
    s.glow(lake, 120, 330, 330, LAKE, .36)
    r = random.Random(lake)
    for i in range(12):  # rings of light, as water throws them
        x, y, k = lake + r.gauss(30, 70), r.uniform(20, 230), r.uniform(16, 34)
        s.p(f'M{n(x - k)} {n(y)}q{n(k * .5)} {n(-k * .4)} {n(k)} 0t{n(k)} {n(-k * .1)}', 'none', LAKE, 2.4,
            r.uniform(.14, .36))


def sinks(s, x, y, dark=.9, clear=.4):
    """What is far from x, y sinks into the dark."""
    shade.colour(s, x, y, GLOOM, '#020a0c', dark, clear)


# ---- What grows and burns there

def root(s, pts, w=26):
    """Of the tree: it creeps over whatever stands in its way, and becomes thinner."""
    for k, (c, more) in enumerate(((s.t('wood', .02), 7), (s.t('wood', .42), 0))):
        for i in range(len(pts) - 1):
            s.p(smooth(pts[:len(pts) - i]), 'none', c, w * (.34 + .66 * i / max(1, len(pts) - 2)) + more)
    s.p(smooth([(x - w * .12, y - w * .16) for x, y in pts]), 'none', s.t('wood', .8), w * .1, .7)


def candles(s, x, y, k=1):
    """A few, half burnt, and the light that they give."""
    s.shadow(x, y + 4, 62 * k, 12, .6)
    for u, h, r in ((-26, 40, 10), (24, 30, 9), (0, 64, 11)):
        s.p(f'M{x + (u - r) * k} {y}V{y - h * k}Q{x + u * k} {y - (h + 5) * k} {x + (u + r) * k} '
            f'{y - h * k}V{y}Q{x + u * k} {y + 7 * k} '
            f'{x + (u - r) * k} {y}Z', s.across('#fff6da', '#e0c896', '#a08458'), '#3a2a18', 2.4)
        flame(s, x + u * k, y - (h + 2) * k, 24 * k, glow=False)
    s.glow(x, y - 70 * k, 170 * k, 150 * k, s.m['lamp'][4], .5)


def age(s, cracks, moss, seed=1):
    """Of stone: cracks with a lit edge, and moss in its corners."""
    for d in cracks:
        s.p(d, 'none', s.t('stone', .12), 3.4, .8)
        with s.g(at=(2, 3)): s.p(d, 'none', s.t('stone', 1), 1.8, .6)
    r = random.Random(seed)
    for x, y, w in moss:
        for _ in range(int(w / 4)):
            s.oval(x + r.gauss(0, w * .3), y + r.gauss(0, 4), r.uniform(6, 13), r.uniform(3, 6),
                s.t('leaf', r.uniform(.24, .56)), op=.9)


# ---- What is left of a knight

def steel(s): return s.slant('#e6ebe0', '#84968c', '#2c3f3c')


def limb(s, d, w):
    s.p(d, 'none', INK, w + 7)
    s.p(d, 'none', '#72857c', w)
    s.p(d, 'none', '#c4d2c6', w * .24, .8)


def helmet(s):
    with s.g(at=(-22, -100), turn=-23):
        s.p('M-50 44Q-60 -54 0 -66Q60 -54 50 44Q26 64 0 66Q-26 64 -50 44Z', steel(s), INK, 4)
        s.p('M-44 -8H44V8H-44Z', '#050c0b', INK, 3)
        s.p('M0 -66V-8M0 8V64', 'none', s.t('gold', .6), 6)
        for x in (-30, -18, 18, 30): s.p(f'M{x} 24V46', 'none', INK, 5)


def remains(s):
    """He sits where he fell. His hands lie beside him."""
    for hip, knee, foot in (((-40, 158), (-106, 92), (-122, 196)), ((36, 160), (112, 154), (198, 192))):
        for (x, y), (u, v), w in ((hip, knee, 44), (knee, foot, 34)): limb(s, f'M{x} {y}L{u} {v}', w)
        s.oval(*knee, 29, 27, steel(s), INK, 4)
    s.p('M-104 212V186Q-126 172 -146 190L-186 204V212Z', steel(s), INK, 4)
    s.p('M186 212Q184 170 206 148Q232 156 222 212Z', steel(s), INK, 4)
    limb(s, 'M-82 -20Q-136 -6 -130 30L-160 58', 30)
    limb(s, 'M82 -20Q132 -10 128 28L164 70', 30)
    fist(s, (178, 62), .2, -1)
    s.p('M-64 118H64L84 178Q0 200 -84 178Z', steel(s), INK, 4)
    s.p('M-76 -44Q-92 60 -62 130H62Q92 60 76 -44Q0 -84 -76 -44Z', steel(s), INK, 4)
    s.p('M0 -60V128M-66 90Q0 108 66 90', 'none', INK, 3, .6)
    s.p('M-30 -14H30V20Q24 46 0 58Q-24 46 -30 20Z', '#2c4470', s.t('gold', .7), 5)
    s.p('M-18 22L0 4L18 22', 'none', s.t('gold', .9), 6)  # as on his ring
    for k in (-1, 1): s.oval(k * 84, -30, 38, 34, steel(s), INK, 4)
    helmet(s)
    s.p('M30 100Q46 78 72 70Q62 92 30 100Z', '#050c0b', INK, 3)  # what he died of
    for x, y, turn in ((-86, 210, -70), (-64, 214, -120), (70, 214, -60), (92, 210, -110), (-40, -40, 30)):
        leaf(s, x, y, 44, turn, .36)


def hand(s, open=0):
    """The ring is on its first finger."""
    fist(s, RING, open)


def fist(s, at, open=0, side=1):
    """Four fingers."""
    with s.g(at=at, scale=(side, 1)):
        s.oval(12, 8, 32, 28, steel(s), INK, 4)
        for i in range(4):
            with s.g(at=(-2 + i * 3, -16 + i * 15), turn=-14 * open * (1.5 - i)):
                s.p(f'M8 -8H{-22 - 30 * open:.0f}q-10 8 0 16H8Z', steel(s), INK, 3)


def ring(s): s.lay(items.signet, RING[0] - 18, RING[1] - 10, .62, -12, high=0)


def chain(s, cut=False):
    with s.g(at=HILT):
        s.oval(48, 118, 24, 11, '#4a5a54', INK, 3)
        s.wire('M46 98Q43 108 48 116' if cut else 'M40 50C66 70 36 92 48 116', 9, 'iron')


def hilt(s): s.lay(items.ornate_hilt, *HILT, 1.2, high=0)


# ---- The wall

LETTERS = [(-210 + col * 84, -142 + row * 78, (col * 3 + row * 2) % 7) for row in range(2) for col in range(6)]


def letters(s, colour, w, part=1, op=1):
    for x, y, sign in LETTERS:
        if abs(x) > 250 * part: continue
        with s.g(at=(x - 13, y - 33), scale=1.3): s.p(SIGNS[sign], 'none', colour, w, op)


def grooves(s, colour, w, part=1):
    """From the basin into every letter."""
    for k in (-1, 1):
        for x in (42, 126, 210):
            if x <= 250 * part: s.p(f'M0 76V-8H{k * x}V-26', 'none', colour, w)


def slab(s):
    s.p('M-292 200V-150Q-286 -206 -230 -212H230Q286 -206 292 -150V200Z', s.slant(s.t('stone', .9), s.t('stone', .66),
        s.t('stone', .4)), s.t('stone', .02), 5)
    s.p('M-272 184V-146Q-268 -188 -224 -192H224Q268 -188 272 -146V184Z', 'none', s.t('gold', .5), 5)
    grooves(s, s.t('stone', .18), 9)
    letters(s, s.t('stone', .12), 5)
    s.p('M-74 70H74Q70 132 0 136Q-70 132 -74 70Z', s.t('stone', .5), s.t('stone', .02), 4)
    s.oval(0, 70, 74, 18, s.t('stone', .1), s.t('gold', .6), 5)


def picture(s):
    """Of the writings. It hangs there until somebody can read them."""
    s.lay(items.wall_picture, 206, 124, .96, high=0)


def bloody(s, part=1):
    s.oval(0, 70, 66, 13, RED)
    if part: grooves(s, RED, 8, part)
    letters(s, RED, 7, part)
    letters(s, WET, 2.4, part)


# ---- The tomb: 620 by 290, as it is later

GATE = rect(-206, -124, 206, 128)


def tomb_front(s):
    s.p(rect(-310, -145, 310, 145), s.slant(s.t('stone', .86), s.t('stone', .62), s.t('stone', .36)),
        s.t('stone', .02), 4)
    for k in (-1, 1):
        s.p(rect(k * 258 - 34, -122, k * 258 + 34, 124), 'none', s.t('gold', .5), 4)
        for y, sign in ((-74, 2), (0, 5), (74, 3)):
            with s.g(at=(k * 258 - 10, y - 25)): s.p(SIGNS[sign], 'none', s.t('stone', .1), 5)
    s.p(GATE, s.m['dark'], s.t('stone', .02), 5)


def gate(s):
    """Two wings, held by two seals."""
    for k in (-1, 1): gate_wing(s, k)


def gate_wing(s, k):
    """Half of a tree is carved into it. Its crown closes around both seals."""
    s.p(rect(min(0, k * 204), -122, max(0, k * 204), 126), s.across(*(s.t('stone', v) for v in ((.5, .62),
        (.66, .84))[k > 0])), s.t('stone', .02), 4)
    for dx, tone_, w in ((2.4, .98, 3), (0, .22, 4)):
        with s.g(at=(dx, dx)):
            for d in (f'M{k * 10} 112V60Q{k * 16} 34 {k * 44} 30',
                f'M{k * 10} 88Q{k * 40} 78 {k * 66} 92Q{k * 90} 104 {k * 120} 92',
                f'M{k * 10} 112Q{k * 60} 104 {k * 86} 118', f'M{k * 10} 40V-70Q{k * 16} -96 {k * 52} -100',
                f'M{k * 10} -30Q{k * 20} -64 {k * 50} -72'): s.p(d, 'none', s.t('stone', tone_), w, .8)
            for x, y, turn in ((60, -102, 0), (84, -92, 20), (58, -74, 10), (132, -96, -10), (160, -84, 20),
                    (176, -56, 60), (184, -20, 80), (186, 20, 100), (176, 56, 120), (154, 84, 140), (132, 92, 170),
                    (62, 30, 20), (108, -100, 0)):
                with s.g(at=(k * x, y), turn=k * turn, scale=(k, 1)): s.p('M-11 0Q0 -9 11 0Q0 9 -11 0Z', 'none',
                    s.t('stone', tone_), w * .8, .8)
    s.p(rect(min(k * 4, k * 198), -116, max(k * 4, k * 198), 120), 'none', s.t('gold', .5), 4)


def gate_opens(s, part):
    """The wings slide into the stone on both sides, and take their seals along."""
    with s.inside(GATE):
        s.p(GATE, s.m['dark'])
        strongbox(s)
        for which, k in enumerate((-1, 1)):
            with s.g(at=(k * 206 * part, 0)):
                gate_wing(s, k)
                sealed(s, which)


def seal_hollow(s, which, glow=0):
    x, mark = SEALS[which], ('M-14 15V-14L0 4L14 -14V15', 'M-14 16L0 -16L14 16M-8 5H8')[which]
    with s.g(at=(x, 0)):
        s.oval(0, 0, 62, None, s.t('stone', .2), s.t('gold', .7), 6)
        with s.g(scale=1.5): s.p(mark, 'none', s.t('gold', .6), 5)
        if glow: s.glow(0, 0, 80, 80, s.m['lamp'][4], glow)


def sealed(s, which, size=1):
    seal_hollow(s, which)
    s.lay((items.magister_seal, items.archivist_seal)[which], SEALS[which], 0, 1.18 * size, high=0)


def strongbox(s, spark=0):
    """Of iron, behind the gate. Two bare wires hang out of its lock."""
    s.p(rect(-176, -104, 176, 112), s.slant('#8fa89c', '#48645a', '#1c322e'), INK, 5)
    s.p(rect(-160, -90, 160, 98), 'none', s.t('gold', .5), 4)
    for x, y in ((-146, -76), (146, -76), (-146, 84), (146, 84)): s.oval(x, y, 7, None, s.t('gold', .8), INK, 2)
    for k in (-1, 1):
        s.wire(f'M{k * 142} 0Q{k * 110} {-40 * k} {k * 82} 0', 9, '#8a3a34')
        s.wire(f'M{k * 84} 0L{k * 62} {6 * k}', 5, 'copper')
        if spark: s.glow(k * 60, 0, 36, 36, '#ffe9a0', spark)


def conductor(s, fire=0):
    strongbox(s)
    s.lay(items.conductor, 0, 0, 1.5, high=0)
    if not fire: return
    s.glow(0, 0, 190, 130, '#ffb14d', fire)
    for x, h in ((-44, 40), (-14, 62), (18, 52), (46, 34)):
        s.p(f'M{x - 15} 4Q{x - 16} {-h * .4:.0f} {x} {-h}Q{x + 18} {-h * .3:.0f} {x + 14} 4Z', '#ff9a3c', '#ffe39a', 3)


def open_box(s):
    s.p(rect(-176, -104, 176, 112), s.slant('#8fa89c', '#48645a', '#1c322e'), INK, 5)
    s.p(rect(-152, -82, 152, 92), s.down('#04110d', '#5a2036'), s.t('gold', .7), 5)
    s.p('M-176 112H176L200 142H-200Z', s.down('#8fa89c', '#35524a'), INK, 4)  # its door lies before it
    s.lay(items.conductor, 0, 128, .6, high=0)


# ---- The tree, before it had a door

def scar(x, y, l):
    end = f'{x + l} {y + l * .42:.0f}'
    return f'M{x} {y}Q{x + l * .5:.0f} {y + 2} {end}Q{x + l * .46:.0f} {y + l * .34 + 8:.0f} {x} {y}Z'


SCARS = scar(-50, -74, 96), scar(-34, -40, 84), scar(-52, -14, 70)
DROPS = (38, -12, 44), (-22, 2, 26), (0, 10, 50)  # none from cut to cut: that would be a letter


def drop(s, x, y, low):
    """Of what the tree has in place of sap: it has run down, and dried."""
    end = y + low
    s.p(f'M{x - 3} {y + 4}Q{x - 3} {end - 8} {x - 7} {end}Q{x - 7} {end + 9} {x} {end + 9}Q{x + 7} {end + 9} '
        f'{x + 7} {end}Q{x + 3} {end - 8} {x + 3} {y + 4}Z', '#a01c34', '#3c0a14', 2)
    s.oval(x - 2.4, end + 1, 1.8, 3, WET, op=.8)


def trunk(s):
    """Whoever came before has cut it, too."""
    sanctuary.trunk(s)
    for x, y, low in DROPS: drop(s, x, y, round(low * .6))
    for d in SCARS: s.p(d, s.t('wood', .14), s.t('wood', .02), 3)
    bark(s)
    s.p('M-70 104Q0 84 74 102L88 118Q0 132 -84 120Z', s.t('wood', .8), s.t('wood', .02), 4)  # a flat root


# Where each bough leaves the trunk and how it goes on, and how thick it is.
BOUGHS = (((-20, -420), (-110, -520), (-230, -556), (-370, -540)), 54), (((30, -470), (130, -570), (280, -600),
    (430, -560)), 52), (((50, -300), (150, -372), (250, -384), (350, -350)), 34)


def boughs(s):
    for pts, w in BOUGHS: root(s, pts, w)


def twigs(s):
    """On both sides of each bough and at its end. The lower ones hang."""
    r = random.Random(9)
    for pts, w in BOUGHS:
        for i in range(10):
            k = min(2.999, 3 * (.36 + i * .072 + r.uniform(-.02, .02)))
            (x, y), (u, v) = pts[int(k):int(k) + 2]
            ahead, below = math.degrees(math.atan2(v - y, u - x)), 1 if (i % 2) == (u > x) else -1
            hangs = below == (1 if u > x else -1)
            way = ahead + (below * r.uniform(34, 78) if i < 9 else 0)
            twig(s, x + (u - x) * (k % 1), y + (v - y) * (k % 1), way, r.uniform(84, 132) * (1 if hangs else .8),
                r.uniform(.26, .36) + .08 * (not hangs))


def twig(s, x, y, way, long, lit):
    a = math.radians(way)
    at = lambda k: (x + math.cos(a) * long * k, y + math.sin(a) * long * k + 16 * k * k)
    s.p(smooth([at(0), at(.5), at(1)]), 'none', s.t('wood', .1), 7)
    for i, k in enumerate((.28, .46, .64, .82)):
        for side in (-1, 1): leaf(s, *at(k), 46 - i * 3, way + side * (62 - i * 6), .4, lit=lit + .05 * i + .07 * (side < 0))
    leaf(s, *at(.96), 48, way + 6, .4, lit=lit + .22)


def bark(s):
    """Deep, and lit from the right."""
    r = random.Random(3)
    for i in range(17):
        x, y = -96 + i * 12 + r.uniform(-3, 3), r.uniform(-226, -120)
        if -60 < x < 60: low = -96 + r.uniform(-14, 8)
        else: low = r.uniform(-10, 60)
        d = f'M{n(x)} {n(y)}Q{n(x + r.uniform(-8, 8))} {n((y + low) / 2)} {n(x * 1.08)} {n(low)}'
        s.p(d, 'none', s.t('wood', .1), 3, .55)
        with s.g(at=(3, 0)): s.p(d, 'none', s.t('wood', .9), 1.5, .4 + .2 * (x > 20))
    for x, y, k in ((-110, 70, 30), (112, 66, 34), (64, 60, 20)):
        for _ in range(9): s.oval(x + r.gauss(0, k * .6), y + r.gauss(0, 5), r.uniform(5, 10), r.uniform(3, 5),
            s.t('leaf', r.uniform(.3, .6)), op=.9)


def blood(s, far=1):
    for d in SCARS: s.p(d, RED, s.t('wood', .02), 3)
    for x, y, low in DROPS:
        end = round(y + low * far)
        s.p(f'M{x - 5} {y}Q{x - 9} {end} {x} {end + 10}Q{x + 9} {end} {x + 5} {y}Z', RED)
        s.p(f'M{x - 1} {y + 4}v{low * far * .6:.0f}', 'none', WET, 2.4, .9)


def mushroom(s):
    s.solid('M-9 0Q-14 30 -18 46H18Q14 30 9 0Z', items.BONE)
    s.solid('M-44 4Q-42 -40 0 -46Q42 -40 44 4Q0 18 -44 4Z', items.PLUM)
    for x, y, r in ((-20, -14, 8), (6, -28, 7), (22, -8, 6), (-2, -4, 5)): s.dot(x, y, r, items.BONE)
