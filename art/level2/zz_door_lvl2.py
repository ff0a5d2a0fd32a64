"""The small door beside the cabin: a bolt holds a torch, and its lock has a slot for a coin."""
import items
from longship import *

s = Sheet(420, 380, 4)
X, LOCK = 160, (320, 248)  # the middle of the torch, and of the lock


def door():
    for i in range(6): s.p(rect(i * 72 - 4, -5, i * 72 + 68, 385), s.across(tone(W, .5), tone(W, .4), tone(W, .24)),
        W[0], 2.4)
    s.p(rect(24, 14, 396, 366), s.slant(tone(W, .84), tone(W, .5)), W[0], 3)
    s.p(rect(46, 36, 374, 344), W[0])
    for i in range(5):
        x = 48 + i * 65
        s.p(rect(x, 38, x + 62, 342), s.across(tone(W, .78), tone(W, .64), tone(W, .46)), W[0], 2)
        for k in range(3): s.p(f'M{x + 14 + k * 17} {60 + k * 40} q7 50 0 {110 + k * 16}', 'none', W[1], 2, .5)
    for y in (78, 306):
        s.p(rect(46, y - 14, 300, y + 14), s.down(I[4], I[2]), W[0], 2.6)
        for i in range(5): s.oval(66 + i * 54, y, 5, None, I[5], W[0], 1.6)
    # Two clamps, between which the torch stands.
    for y in (142, 300):
        s.p(f'M{X - 44} {y + 12} V{y - 8} Q{X} {y - 26} {X + 44} {y - 8} V{y + 12} Q{X} {y - 2} {X - 44} {y + 12} Z',
            s.down(I[3], I[1]), W[0], 2.4)
    # The fire on the deck reaches it from the left.
    s.p(rect(0, 0, 420, 380), s.grad('radial', 'cx="22%" cy="56%" r="90%"', ((.2, N[0], 0), (.6, N[0], .3), (1, N[0], .84))))
    s.glow(30, 240, 260, 250, '#ff9440', .5)
    s.p(rect(0, 0, 420, 380), 'none', W[0], 10)
    s.p(rect(5, 5, 415, 375), 'none', GOLD[2], 4)


def lock():
    x, y = LOCK
    s.p(rect(x - 44, y - 56, x + 44, y + 56), s.slant(GOLD[4], GOLD[3], GOLD[1]), W[0], 3)
    s.p(rect(x - 36, y - 48, x + 36, y + 48), 'none', GOLD[1], 2.4)
    for u in (-34, 34):
        for v in (-46, 46): s.oval(x + u, y + v, 4, None, GOLD[5], W[0], 1.4)
    s.oval(x, y, 30, None, GOLD[1], W[0], 2.4)


def slot(turn=0, coin=False):
    x, y = LOCK
    if coin: return s.lay(items.coin, x, y, .66, turn, high=0)
    with s.g(at=(x, y), turn=turn): s.p(rect(-5, -23, 5, 23), '#0c0608', GOLD[4], 2)


def bolt(out=0, shake=0):
    """Across the torch; `out`: how far it has been drawn back."""
    y = 216 + shake
    a, b = X - 62 + out, 282
    s.p([(a, y), (b, y)], 'none', W[0], 29)
    s.p([(a, y), (b, y)], 'none', I[3], 22)
    s.p([(a + 2, y - 5), (b, y - 5)], 'none', I[5], 4, .9)
    s.oval(a + 6, y, 8, None, I[4], W[0], 2)


def whole(out=0, turn=0, coin=False, shake=0):
    bolt(out, shake)
    lock()
    slot(turn, coin)


def torch(turn=0): s.lay(items.torch, X, 214, 1.9, turn, high=.6)


with s.g('zz_door_lvl2'):
    with s.g('spr_door_lvl2_wood'): door()
    lock()
with s.g('spr_door_lvl2_oldtorch'): torch()
with s.g('anm_door_lvl2_hh_for_coin'):
    for turn in (0, 5, -5, 0):
        with s.still(): torch(turn)
with s.g('spr_door_lvl2_bolt'): whole()
with s.g('vid_door_lvl2_coin'):
    for start in (0, .33):
        with s.still(start): whole()
    with s.still(.36): whole(0, 0, True)
    for i in range(1, 10):
        with s.still(.46 + .045 * i): whole(i * 15, i * 10, True)
s.moves('vid_door_lvl2_coin', items.coin, (0, LOCK[0] + 44, LOCK[1] - 70, -40), (.34, *LOCK, 0), size=.9, end=.36)
with s.g('vid_door_lvl2_bolt_hh'):
    for shake in (0, 6, -5, 0):
        with s.still(): whole(0, shake, False, shake)
with s.g('spr_door_lvl2_coin_last_frame'): whole(134, 90, True)
s.save()
