"""Inside the totem: a hollow trunk, ten sockets around a small door, and the signs that have fallen out of them."""
import items
import things
from old_stones import *

s = Sheet(1366, 768, 5)
INNER = ['#120a06', '#2c190f', '#4c2e1b', '#74492b', '#a1703f', '#d6a465']
LEFT, RIGHT, TOP, STEP = 531, 835, 112, 110
NAMES = {1: 'sun', 2: 'moon', 3: 'star', 4: 'wolf', 5: 'raven', 6: 'fish', 7: 'leaf', 8: 'eye', 9: 'hand',
    10: 'serpent'}
LIE = {9: (262, 146, -12), 4: (262, 290, 8), 1: (262, 436, 0), 6: (384, 214, 14), 2: (384, 356, -10),
    3: (1094, 236, 12), 7: (1094, 380, -14), 10: (1094, 524, 6), 5: (978, 150, -8), 8: (978, 306, 0)}


def socket(number): return (LEFT if number < 6 else RIGHT), TOP + STEP * ((number - 1) % 5)


# ---- Ten signs, each of its own outline and colour, as large as a socket

def sun(s):
    s.solid([things.polar(46 if i % 2 else 30, i * 15) for i in range(24)], '#e8a830')
    s.disc(0, 0, 22, '#f8d868', None, 1.6)


def moon(s):
    s.solid('M18 -42A46 46 0 1 0 18 42A52 52 0 0 1 18 -42Z', '#d8dce4')
    for x, y, r in ((-26, -14, 5), (-28, 10, 4), (-12, 30, 5)): s.dot(x, y, r, '#8f97a8')


def star(s):
    s.solid([things.polar(46 if i % 2 else 19, i * 36 - 54) for i in range(10)], '#5a9ad8')
    s.disc(0, 0, 9, '#e8f4ff', None, 1.4)


def wolf(s):
    s.solid('M-40 -44L-14 -26H14L40 -44L42 -4L20 22L10 44H-10L-20 22L-42 -4Z', '#8a929c')
    for k in (-1, 1): s.patch(f'M{k * 8} -2L{k * 28} -12L{k * 22} 4Z', '#ffd24a')
    s.patch('M-8 30H8L0 42Z', INK)


def raven(s):
    s.solid('M-46 -18L-22 -24Q-14 -40 4 -36Q20 -30 22 -12L48 26L26 22L30 40L10 28Q-14 30 -20 6Q-22 -8 -22 -14Z',
        '#3c3650')
    s.dot(-6, -22, 4.6, '#f4e4a0')
    s.mark('M2 0Q14 6 22 20M-4 10Q6 18 14 24', '#9a8fc0', 3, .8)


def fish(s):
    s.solid('M-46 0Q-20 -34 20 -8L46 -28L40 0L46 28L20 8Q-20 34 -46 0Z', '#3fa0a8')
    s.dot(-26, -5, 5, '#f4fbf0')
    s.mark('M-10 -16Q0 0 -10 16M4 -11Q12 0 4 11', '#d0f4f0', 3.4, .8)


def leaf(s):
    s.solid('M0 -46L12 -22L34 -28L28 -4L44 10L20 16L8 30V46H-8V30L-20 16L-44 10L-28 -4L-34 -28L-12 -22Z', '#5a9a3c')
    s.mark('M0 40V-28M0 6L22 -10M0 6L-22 -10', '#d4f09a', 3.4, .8)


def eye(s):
    s.solid('M-48 0Q0 -44 48 0Q0 44 -48 0Z', '#f0e6cc')
    s.disc(0, 0, 19, '#a83a6a', None, 1.8)
    s.dot(0, 0, 9, INK)
    s.dot(-6, -7, 4, '#ffffff')


def hand(s):
    s.solid('M-16 46L-22 14L-44 -6L-36 -16L-20 -6V-34Q-14 -42 -9 -34V-12V-42Q-3 -50 3 -42V-12V-38Q9 -46 15 -38V-8V-26'
        'Q22 -32 27 -24L24 18L16 46Z', '#d07a48')
    s.mark('M-4 14a8 8 0 1 0 .1 0', '#5a2412', 3.6, .9)


def serpent(s):
    s.wire('M-38 34Q-8 44 -10 22Q-12 4 12 4Q38 2 34 -20Q28 -40 4 -34L-16 -30', 15, '#8aa83a')
    s.solid('M-10 -44Q-34 -44 -42 -28Q-34 -16 -12 -18Z', '#a8c850')
    s.dot(-26, -32, 3.6, INK)
    s.mark('M-42 -28L-52 -26', '#d8382e', 3, 1)


SIGN = {number: globals()[name] for number, name in NAMES.items()}


# ---- The hollow trunk

def hollow():
    """Old wood all around, lit by what glows behind the door."""
    s.p('M0 0H1366V768H0Z', s.across(INNER[1], INNER[2], INNER[3], INNER[2], INNER[1]))
    rnd = random.Random(3)
    for i in range(46):
        x = i * 30 + rnd.uniform(-8, 8)
        bend = rnd.uniform(-24, 24)
        s.p(f'M{n(x)} 0Q{n(x + bend)} 384 {n(x + rnd.uniform(-10, 10))} 768', 'none', INNER[0 if i % 3 else 4],
            rnd.uniform(2, 6), .5)
    for x, y, k in ((300, 86, 1), (1070, 92, 1.1), (196, 560, 1.2), (1180, 640, 1)):  # knots
        for r in (34, 24, 13): s.oval(x, y, r * .7 * k, r * k, None, INNER[0], 4, .6)
    s.glow(683, 360, 620, 460, '#c8e070', .28)
    s.p('M0 640Q340 606 683 622T1366 636V768H0Z', s.down(INNER[3], INNER[1]), INK, 2.4)
    for x, y, w in ((250, 668, 90), (420, 700, 120), (1000, 672, 110), (1150, 704, 80), (700, 690, 130)):
        s.p(f'M{x - w} {y}Q{x} {y - 14} {x + w} {y}', 'none', INNER[4], 3, .5)


def shelves():
    """Mushrooms that grow out of the wood: the signs lie on them."""
    for x, y, turn in LIE.values():
        s.shadow(x, y + 62, 66, 14, .6)
        with s.g(at=(x, y)):
            s.p('M-62 48Q0 34 62 48Q54 74 0 76Q-54 74 -62 48Z', s.down('#d8b078', '#9a6a3c', '#5a3820'), INK, 2.4)
            s.p('M-52 60Q0 74 52 60', 'none', '#f0d8a8', 3, .5)


def board():
    """It holds two rows of sockets, and the door."""
    s.shadow(683, 640, 270, 22, .7)
    s.p('M468 640V80Q474 46 510 44H856Q892 46 898 80V640Z', s.across(OLD[4], OLD[3], OLD[2]), INK, 3)
    s.p('M482 628V86Q486 60 514 58H852Q880 60 884 86V628Z', 'none', RED, 7)
    for number in SIGN:
        x, y = socket(number)
        s.oval(x, y, 52, None, OLD[1], OLD[5], 3.4)
        with s.g(op=.42): s.lay(SIGN[number], x, y, .84, high=0)  # its print, like burnt wood


def behind():
    """A niche, full of light."""
    s.p('M602 520V240Q683 130 764 240V520Z', s.down('#4c6a20', '#b8d860', '#f0ffb8'), INK, 3)
    s.glow(683, 400, 90, 120, '#ffffff', .7)
    s.p('M602 470H764V520H602Z', s.down(OLD[4], OLD[2]), INK, 2.4)


def leaves(apart=0):
    for k in (-1, 1):
        x = 683 + k * 76 * apart
        top, foot = 187 + 40 * apart, 520 - 10 * apart
        s.p(f'M{683 + k * 81} 520V240Q{n(683 + k * (44 + 34 * apart))} 190 {n(x)} {n(top)}V{n(foot)}Z',
            s.slant(OLD[5], OLD[3], OLD[2]), INK, 3)
        if not apart: s.disc(683 + k * 14, 380, 7, 'brass', None, 2)
    if apart: return
    carved(s, 645, 280, 1, (3, 5), None)
    carved(s, 721, 280, 1, (0, 6), None)


with s.g('ho_intotem'):
    hollow()
    shelves()
    with s.g('grd_intotem_pole'):
        board()
        behind()
for number, sign in SIGN.items():
    x, y = socket(number)
    with s.g(f'anm_intotem_use_thing_2_{number}'):
        for glow in (0, .9, .5, 0):
            with s.still():
                s.oval(x, y, 51, None, OLD[1], LAMP[4], 4)
                if glow: s.glow(x, y, 84, 84, '#f0ffb0', glow)
    with s.g(f'spr_intotem_set_{number}'): s.lay(sign, x, y, .92, high=0)
    x, y, turn = LIE[number]
    with s.g(f'spr_intotem_thing_2_{number}'): s.lay(sign, x, y, 1, turn)
with s.g('anm_intotem_door_open'):
    for apart in (0, .4, .9):
        with s.still(): leaves(apart)
with s.g('spr_intotem_witchwater'): s.lay(items.water, 683, 408, 1.5)
with s.g('spr_intotem_win'): s.lay(items.water, 683, 360, 1.7, high=0)
with s.g('grm_intotem_ancientcemetery'):
    s.p('M352 640V526Q392 460 432 526V640Z', s.down(SKY[3], SKY[5], LEAF[4]), OLD[4], 8)
    s.p('M368 640L374 570L390 556L404 572L408 640Z', MOSSY[3], INK, 1.6)
s.save()
