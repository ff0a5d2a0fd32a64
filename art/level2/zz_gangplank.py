"""The crane from near: a winch without its lever, a hook without tongs, and the cargo that bars the way."""
import items
import rm_frozencaveinpast_lvl2 as room
from kit import *

N, S, B, R, W, I, F, SH, A = ICE.values()
s = room.s = Sheet(760, 520, 4)
rnd = random.Random(4)
WINCH, WHEEL, CRATE, CLOSE = (262, 318), (532, 46), (532, 462), 1.55


def scenery():
    s.p('M0 0H760V330H0Z', s.down(N[0], N[2], N[4]))
    for _ in range(50):
        s.oval(rnd.uniform(0, 760), rnd.uniform(0, 150), rnd.choice((.9, 1.4)), None, '#e6f5ff', op=rnd.uniform(.3, .9))
    room.island.s = s
    room.island.aurora([(-20, 170), (200, 130), (420, 190), (620, 120), (790, 160)], 120, A[2], .45)
    hull()
    # The ship lies in the dark, so that crane and crate stand out before her.
    s.p('M90 196H770V400H90Z', s.down((N[0], .34), (N[1], .72)))
    s.glow(560, 250, 150, 90, F[3], .5)
    s.facets([(-10, -10), (120, -10), (96, 90), (116, 190), (88, 300), (104, 420), (-10, 420)], 50, R, .46, .5, .1,
        seed=6)
    s.p(smooth([(-10, 392), (160, 380), (400, 392), (770, 384)]) + 'V530H-10Z', s.down(S[4], S[2], S[1]))
    s.p(smooth([(-10, 392), (160, 380), (400, 392), (770, 384)]), 'none', S[5], 4, .8)
    for x, y, rx, op in ((250, 470, 230, .8), (540, 486, 250, .6)): s.glow(x, y, rx, 40, S[5], op)
    plank()
    s.p([(-10, 20), (120, -10), (420, 530), (60, 530)], s.down((S[4], .26), (S[4], .03)))
    with s.g('spr_gangplank_crane'): crane()
    near()


def near():
    """Rock and ice between us and the quay."""
    s.facets([(620, 540), (664, 500), (712, 470), (740, 410), (780, 392), (780, 540)], 40, R, .16, .2, .1, seed=4)
    s.facets([(-20, 540), (-20, 440), (34, 470), (90, 508), (118, 540)], 40, R, .2, .24, .1, seed=7)
    for x, long, wide in ((26, 96, 30), (70, 60, 22), (668, 74, 26), (722, 128, 36)):
        s.p([(x - wide / 2, -6), (x + wide / 2, -6), (x + 3, long * .6), (x, long)], s.down(S[3], S[4], S[5]), N[1], 2)


def hull():
    """The ship's side, with a gap in the rail."""
    for i in range(5):
        y = 210 + 44 * i
        s.p([(90, y + 20), (770, y), (770, y + 50), (90, y + 66)], s.across(tone(W, .66 - i * .09), tone(W,
            .34 - i * .05)),
            W[0], 2.6)
        s.p([(90, y + 25), (770, y + 5)], 'none', tone(W, .9 - i * .12), 2.4, .5)
    s.p([(90, 226), (770, 206)], 'none', W[0], 22)
    s.p([(90, 226), (770, 206)], 'none', W[4], 15)
    for i, x in enumerate((142, 412, 716)):
        s.oval(x + 5, 252, 48, None, '#05070f', op=.5)
        s.oval(x, 246, 48, None, s.slant(*(('#d8685a', '#9c2f30', '#4a1420'), ('#f4ead0', '#c4b08a',
            '#6a5a48'))[i % 2]),
            W[0], 4)
        s.oval(x, 246, 15, None, s.slant(I[5], I[3], I[1]), I[0], 2.4)


def plank():
    s.p([(488, 196), (626, 192), (626, 300), (488, 304)], s.down('#08070e', W[1]), W[0], 3)
    s.glow(560, 260, 120, 80, F[3], .5)
    a, b = ((486, 296), (440, 498)), ((630, 292), (650, 502))
    s.p([a[0], b[0], b[1], a[1]], s.slant(W[5], W[4], W[2]), W[0], 3)
    for i in range(1, 6):
        t = i / 6
        p, q = ((u[0] + (v[0] - u[0]) * t, u[1] + (v[1] - u[1]) * t) for u, v in (a, b))
        s.p([p, q], 'none', W[1], 6, .85)


def crane():
    s.shadow(262, 470, 120, 20, .6)
    s.board((262, 480), (262, -20), 46, W, .55, True, 4)
    s.board((190, 474), (262, 388), 24, W, .42, True, 2)
    s.board((334, 474), (262, 388), 24, W, .4, True, 3)
    s.board((268, 168), (398, 30), 24, W, .44, True, 5)
    s.board((200, 30), (728, 16), 36, W, .62, True, 6)
    s.snow_on([(206, 16), (300, 10), (420, 6), (560, 2), (720, -2)], 14)
    room.rope('M286 314L246 30', 6)


def winch(turn=0):
    """A drum, its spokes, and the slot for the lever."""
    with s.g(at=WINCH, turn=turn):
        s.oval(0, 0, 76, None, s.slant(W[5], W[3], W[1]), W[0], 4)
        s.oval(0, 0, 62, None, 'none', '#d9bd86', 9)
        s.oval(0, 0, 46, None, s.slant(I[5], I[3], I[2]), I[0], 3)
        for i in range(6):
            a = i * math.tau / 6
            s.oval(math.cos(a) * 36, math.sin(a) * 36, 4.4, None, I[5], I[0], 1.4)
        s.p(room.rectangle(0, 0, 26, 48), '#04050a', I[0], 3)


def lever(turn=0):
    winch(turn)
    with s.g(at=WINCH, turn=turn): s.lay(items.lever, 0, -62, 1.36, high=0)


def hook(length=86, aside=0, tongs=True):
    """From the wheel straight down. The wheel runs along the beam; with the tongs the hook reaches the cargo."""
    x, y = WHEEL[0] + aside, WHEEL[1]
    room.rope(f'M246 30L{x} {y - 20}', 6)
    room.rope(f'M{x + 4} {y}V{y + length}', 6)
    s.oval(x, y, 26, None, s.slant(I[5], I[3], I[1]), I[0], 3)
    s.oval(x, y, 9, None, I[1], I[0], 2)
    with s.g(at=(x + 4, y + length), scale=1.5): room.hook()
    if tongs: s.lay(items.tongs, x + 2, y + length + 112, 1.12, high=0)


def crate(x=0, y=0):
    with s.g(at=(CRATE[0] + x, CRATE[1] + y), scale=CLOSE): room.cargo()


with s.g('zz_gangplank'): scenery()
with s.g('spr_gangplank_box_shadow'): s.shadow(CRATE[0] + 6, CRATE[1] + 4, 150, 24, .5)
with s.g('spr_gangplank_box1'): crate()
with s.g('spr_path_gangplank_leverpieces_hh'): winch()
with s.g('vid_gangplank_leverpieces_hh'):
    for turn in (0, 12, -10, 0):
        with s.still(): winch(turn)
with s.g('vid_gangplank_use_leverpieces'):
    for start in (0, .37):
        with s.still(start): winch()
    for i, turn in enumerate((0, 4, 8, 12, 8, 4, 0)):
        with s.still(.4 + .08 * i): lever(turn)
s.moves('vid_gangplank_use_leverpieces', items.lever, (0, WINCH[0] + 76, WINCH[1] - 140, 30), (.38, WINCH[0],
    WINCH[1] - 62), size=1.36, end=.4)
with s.g('spr_gangplank_leverpieces'): lever()
with s.g('spr_gangplank_pickaxe'): s.lay(items.pickaxe, WINCH[0] + 8, WINCH[1] - 44, 1.5, 12, high=0)
with s.g('anm_gangplank_pliers_hh'): hook(tongs=False)
with s.g('anm_gangplank_pliers_use'):
    for start in (0, .37):
        with s.still(start): hook(tongs=False)
    with s.still(.4): hook()
s.moves('anm_gangplank_pliers_use', items.tongs, (0, WHEEL[0] + 70, WHEEL[1] + 130, 24), (.38, WHEEL[0] + 2,
    WHEEL[1] + 198), size=1.12, end=.4)
with s.g('vid_gangplank_use_crane'):
    # Steps so small that nothing is seen twice: up, over, and a little down.
    for i in range(21):
        up, aside = min(56, i * 8) - max(0, i - 17) * 5, max(0, i - 7) * 12
        with s.still():
            lever(i * 4.5)
            crate(aside, -up)
            hook(86 - up, aside)
s.save()
