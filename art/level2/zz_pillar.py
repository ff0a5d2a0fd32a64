"""The fire basket: it burns, and on its post hangs an emblem."""
import items
from longship import *

s = Sheet(760, 520, 4)
X, RIM = 400, 226  # of the basket
HANGS = 400, 424


def scenery():
    s.facets([(0, 0), (760, 0), (760, 520), (0, 520)], 84, B, .34, .28, .1, seed=9)
    s.p(rect(0, 0, 760, 520), s.down((N[0], .55), (N[1], .15)))
    icicles(s, (10, 750), -4, 66, 5, .6)
    s.glow(X, 150, 420, 330, F[2], .62)
    # The cabin's corner, and the ship's side with its shields.
    for i in range(5):
        if i != 2: shield(s, 20 + i * 136, 392, 58, i + 1)
    for i in range(3): s.board((-8, 430 + i * 34), (620, 424 + i * 34), 35, W, .58 - .05 * i, False, i)
    s.board((-10, 408), (620, 402), 24, W, .76)
    s.snow_on([(-10, 398), (120, 397), (230, 396)], 12, seed=4)
    for i in range(4): s.p(rect(616 + i * 40, -5, 655 + i * 40, 525), s.across(tone(W, .6), tone(W, .48), tone(W,
        .3)), W[0], 2.4)
    s.p(rect(598, -5, 630, 525), s.across(tone(W, .84), tone(W, .56), tone(W, .34)), W[0], 3)
    s.glow(600, 190, 170, 260, F[3], .3)


def post():
    s.p([(X - 50, 526), (X - 42, 262), (X + 42, 262), (X + 50, 526)], s.across(tone(W, .84), tone(W, .6), tone(W,
        .22)), W[0], 3)
    for y in (292, 322):
        s.p(f'M{X - 44} {y} q44 16 88 0', 'none', W[0], 17)
        s.p(f'M{X - 44} {y} q44 16 88 0', 'none', GOLD[3], 12)
        s.p(f'M{X - 36} {y + 1} q26 9 50 7', 'none', GOLD[5], 3, .9)
    s.p(f'M{X - 34} 392 L{X} 352 L{X + 30} 398', 'none', W[0], 8)
    s.p(f'M{X - 34} 392 L{X} 352 L{X + 30} 398', 'none', W[5], 4.4)
    s.oval(X, 350, 8, None, I[4], W[0], 2.4)


def basket():
    s.p(f'M{X - 118} {RIM} L{X - 62} 286 Q{X} 306 {X + 62} 286 L{X + 118} {RIM} Q{X} 262 {X - 118} {RIM} Z',
        '#1a1016', op=.86)
    r = random.Random(3)
    for _ in range(16):
        x, y = X + r.uniform(-76, 76), r.uniform(246, 276)
        s.oval(x, y, r.uniform(8, 15), r.uniform(6, 10), s.round(F[4], F[2], F[0]))
    for i in (-1, -.66, -.33, 0, .33, .66, 1):
        d = f'M{n(X + i * 118)} {n(RIM + 20 * (1 - i * i))} L{n(X + i * 60)} {n(298 - 10 * i * i)}'
        s.p(d, 'none', W[0], 15)
        s.p(d, 'none', I[3], 10)
        s.p(d, 'none', I[5], 2.4, .7)
    for y, w, sag in ((RIM, 120, 40), (262, 90, 30), (290, 63, 20)):
        d = f'M{X - w} {y} q{w} {sag} {2 * w} 0'
        s.p(d, 'none', W[0], 19)
        s.p(d, 'none', I[4], 13)
        s.p(f'M{X - w + 10} {y + 2} q{w * .7} {sag * .8} {w * 1.2} {sag * .3}', 'none', I[5], 3, .8)


def blaze(phase, more=1.0): fire(s, X, RIM + 20, 190 * more, phase, .5, .92)


def torch(head, x=X, y=150, turn=20): s.lay(items.torch, x, y, 1.5, turn, high=0, head=head)


with s.g('zz_pillar'):
    scenery()
    with s.g('spr_pillar_brazier'):
        post()
        blaze(1)
        basket()
with s.g('vid_pillar_fire'):
    for i in range(3):
        with s.still():
            blaze(i + 1)
            basket()
with s.g('anm_pillar_hh_torch'):
    for more in (.3, 1.14, .3):
        with s.still():
            fire(s, X, RIM + 16, 190 * more, 4, .4, .9)
            basket()
with s.g('vid_pillar_start_torch'):
    with s.still(0, (X + 90, 90, 40)): torch('oiled', X + 90, 90, 40)
    with s.still(.3, (X + 30, 130, 30)):
        torch('oiled', X + 30, 130, 30)
        fire(s, X - 10, 130, 60, 2, .8)
    with s.still(.6, (X + 30, 130, 24)): torch('burning', X + 30, 130, 24)
    with s.still(.85, (X, 150, 20)): torch('burning')
with s.g('spr_pillar_burningtorch'): torch('burning')
with s.g('spr_pillar_canonsymbol'): s.lay(items.cannon, *HANGS, 1.3)
s.save()
