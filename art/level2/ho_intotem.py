"""Inside the totem: a hollow trunk, ten sockets around a small door, and the signs that have fallen out of them."""
import items
import things
from old_stones import *
from search import Floor
from woodland import acorn, mushroom

s = Sheet(1366, 768, 5)
INNER = ['#120a06', '#2c190f', '#4c2e1b', '#74492b', '#a1703f', '#d6a465']
LEFT, RIGHT, TOP, STEP = 531, 835, 112, 110
NAMES = {1: 'sun', 2: 'moon', 3: 'star', 4: 'wolf', 5: 'raven', 6: 'fish', 7: 'leaf', 8: 'eye', 9: 'hand',
    10: 'serpent'}
# Where each lies among the offerings, and how.
LIE = {9: (268, 206, -24), 4: (386, 316, 14), 1: (236, 548, 0), 6: (400, 140, 24), 2: (212, 380, -34),
    3: (1100, 412, 12), 7: (950, 236, -24), 10: (1028, 562, 16), 5: (1096, 250, 14), 8: (960, 424, -30)}
SIZE = .78  # of all that lies there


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


# ---- Other signs of the same hand, for which there is no socket

def spiral(s, col='#d8a850'):
    s.disc(0, 0, 40, col)
    s.mark('M0 4q8 -8 13 2q0 14 -14 14q-18 -2 -17 -18q3 -20 24 -18q22 4 20 26', INK, 5, .6)


def hill(s):
    s.solid('M-48 34L-20 -20L-8 -4L12 -38L48 34Z', '#7c8896')
    s.patch('M12 -35L22 -16L12 -20L4 -14ZM-20 -16L-14 -6L-22 -2L-27 -4Z', '#e4ecf0')


def turtle(s):
    for x, y in ((-30, -22), (30, -22), (-30, 22), (30, 22)): s.disc(x, y, 11, '#7c9a48', 9, 1.4)
    s.disc(46, 0, 12, '#7c9a48', 10, 1.4)
    s.disc(0, 0, 36, '#5c7a34', 30)
    s.mark('M-14 -12H14L20 0L14 12H-14L-20 0ZM-14 -12L-22 -24M14 -12L22 -24M-14 12L-22 24M14 12L22 24', '#c8dc88', 2.6, .7)


def drum(s):
    s.solid('M-34 -22V24Q0 44 34 24V-22Z', '#a84a2c')
    s.mark('M-34 -14L-17 32L0 -4L17 32L34 -14', '#f0d8a8', 3, .8)
    s.disc(0, -22, 34, '#e8d4a8', 14)


def flame(s):
    s.solid('M4 -46Q10 -18 30 -2Q42 32 8 44Q-34 46 -32 10Q-28 -6 -18 -16Q-16 -4 -8 -2Q-10 -28 4 -46Z', '#dc6a2c')
    s.patch('M2 4Q16 14 12 28Q2 38 -10 30Q-16 14 2 4Z', '#f8c860')


def canoe(s):
    s.solid('M-60 -16Q-44 6 0 6T60 -16Q56 22 0 24Q-56 22 -60 -16Z', '#3c8a94')
    s.mark('M-46 4Q0 18 46 4', '#d4f0ec', 3, .7)
    s.wire('M-20 -30L22 34', 4, WOOD[4])


def drop(s):
    s.solid('M0 -46Q32 -2 28 18A28 28 0 0 1 -28 18Q-32 -2 0 -46Z', '#4f8cc8')
    s.patch('M-18 12Q-16 30 2 34Q-24 36 -18 12Z', '#d8f0ff', .8)


def tree(s):
    s.solid('M-6 20H6V46H-6Z', '#7c5230')
    s.solid('M0 -48L22 -16H12L32 22H-32L-12 -16H-22Z', '#3f7c42')


def antler(s):
    s.wire('M-30 44Q-8 20 -10 -2Q-12 -26 -32 -40M-10 0Q10 -8 14 -40M-14 20Q14 18 34 -8M-12 -14L-34 -14', 9, '#d8ccb0')


def gourd(s):
    s.wire('M0 -20V-50', 7, '#8a5a34')
    s.disc(0, 12, 28, '#c8702c', 32)
    s.mark('M-24 0Q0 10 24 0M-27 14Q0 26 27 14', '#f4dca0', 4, .8)


def pot(s):
    s.solid('M-18 -36H18L14 -22Q40 -8 34 22Q28 42 0 42Q-28 42 -34 22Q-40 -8 -14 -22Z', '#a8603c')
    s.mark('M-35 2L-24 12L-12 2L0 12L12 2L24 12L35 2', INK, 3.4, .6)


def bone(s):
    s.solid('M-34 -8Q-40 -24 -50 -16Q-60 -8 -50 0Q-60 8 -50 16Q-40 24 -34 8H34Q40 24 50 16Q60 8 50 0Q60 -8 50 -16'
        'Q40 -24 34 -8Z', '#e0d4b8')


def arrowhead(s):
    s.solid('M0 -48L26 12L10 8V44H-10V8L-26 12Z', '#767e88')
    s.mark('M0 -40L-8 -4L4 6M0 -40L10 -6', '#c8d0d8', 2, .6)


def herbs(s):
    for turn in (-26, -9, 8, 25):
        with s.g(at=(0, 30), turn=turn):
            s.wire('M0 0V-64', 3, '#5c7a3c')
            for y in range(-66, -16, 11): s.disc(0, y, 5, '#8a9c54' if turn > 0 else '#a488b0', 7, 1)
    s.solid('M-12 14H12V28H-12Z', '#c0a068', 1.4)


def beads(s, colours=('#b8382e', '#e0c880', '#3c8a94')):
    for i in range(15):
        x, y = things.polar(38, i * 24)
        s.disc(x, y * .8, 8, colours[i % 3], None, 1.3)


def hide(s, col='#8a6240', mark='#f0d8b0'):
    """Painted leather, spread under the rest."""
    s.solid('M-70 -50L-52 -58L-40 -46Q0 -54 40 -46L54 -60L70 -50L58 -30Q64 0 58 26L70 48L52 58L40 44Q0 54 -40 44L-54 58'
        'L-70 48L-58 26Q-64 0 -58 -30Z', col)
    s.mark('M-44 -28Q0 -38 44 -28M-44 28Q0 38 44 28', mark, 3, .5)


OFFERINGS = [(thing, size * .8, dict(*look)) for thing, size, *look in ((spiral, 1), (spiral, .8, dict(col='#b0b4c0')), (hill, 1),
    (turtle, 1), (drum, 1), (flame, .95), (mushroom, .95), (canoe, 1), (drop, .95), (acorn, .9), (tree, 1), (antler, 1.1),
    (gourd, 1), (pot, 1), (bone, 1), (arrowhead, 1), (herbs, 1.1), (beads, 1),
    (beads, .8, dict(colours=('#5a9ad8', '#e8e0cc', '#3c3650'))), (things.feather, 1, dict(col='#4a4468')),
    (things.feather, 1, dict(col='#a85434')), (things.feather, 1.1), (things.horn, 1), (things.shell, .9),
    (things.shell, .8, dict(col='#a8b8c4')), (things.claw, 1), (things.pouch, 1.1), (things.arrow, 1.1), (things.spike, .9),
    (things.snail, 1), (things.coral, 1), (things.twine, 1), (things.tassel, 1.2), (things.tassel, 1.1, dict(col='#8a3a2e')),
    (things.flute, 1), (things.fruit, 1, dict(col='#a8402c')), (things.pebble, 1.4), (things.rope, .9))]
CRUMBS = [(thing, size, dict(*look)) for thing, size, *look in ((acorn, .34), (things.pebble, .9), (things.shell, .34),
    (mushroom, .34), (drop, .3), (spiral, .34), (things.button, 1.1))]


# What each wanted sign lies on, in its own colour, and what lies across its edge.
HOSTS = ((drum, 300, 250, 1.1, -20), (gourd, 226, 168, .9, 30), (hill, 420, 356, 1.1, 10), (arrowhead, 340, 280, .9, 40),
    (spiral, 282, 590, 1.05, 0), (flame, 186, 520, .9, -20), (canoe, 430, 176, 1, 20), (things.shell, 172, 338, 1, 20,
        dict(col='#a8b8c4')), (antler, 250, 424, 1, 30), (drop, 1140, 452, 1, 20), (tree, 980, 282, 1, -14),
    (turtle, 1080, 600, 1, 20), (herbs, 970, 566, 1, -30), (things.feather, 1140, 290, 1, 50, dict(col='#4a4468')),
    (things.feather, 1060, 206, .9, -40, dict(col='#4a4468')), (mushroom, 926, 470, 1, -10), (bone, 1010, 386, .9, 30))
OVER = ((things.feather, 300, 222, .72, 70, dict(col='#a85434')), (spiral, 246, 168, .3, 0),
    (bone, 362, 352, .7, -30), (flame, 428, 296, .4, 30), (things.arrow, 250, 586, .9, 12), (acorn, 204, 530, .5, 60),
    (things.tassel, 426, 138, .9, -60, dict(col='#8a3a2e')), (drop, 376, 148, .46, 60), (things.claw, 184, 410, .6, 20),
    (things.pebble, 236, 356, .9, 0), (beads, 1122, 396, .5, 0), (drop, 1064, 432, .44, 40), (acorn, 974, 204, .56, 30),
    (tree, 930, 268, .42, -20), (things.pouch, 1072, 592, .62, 10), (herbs, 990, 592, .5, 70), (arrowhead, 1116, 226, .6, -130),
    (things.feather, 1104, 278, .5, 110, dict(col='#4a4468')), (things.flute, 990, 452, .7, 40),
    (things.shell, 930, 446, .4, 0), (gourd, 200, 570, .8, 200), (drum, 300, 186, .8, 30), (turtle, 986, 528, .7, 20),
    (tree, 982, 262, .8, 160), (bone, 206, 436, .8, 80), (things.pouch, 920, 402, .8, 60))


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


def offerings():
    """Whatever the totem was given is stuffed into the trunk, on both sides of the board."""
    for left, seed in ((-20, 4), (900, 9)):
        floor = Floor(s, left, 36, 490, 604)
        if seed == 4: floor.close(344, 456, 440, 650)  # the way out
        rnd = random.Random(seed)
        for i in range(14):
            x, y = left + 60 + i % 4 * 122 + rnd.uniform(-20, 20), 90 + i // 4 * 160 + rnd.uniform(-20, 20)
            if seed == 4 and x > 330 and y > 420: continue
            s.lay(hide, x, y, 1.5, rnd.uniform(-40, 40), col=rnd.choice(('#6e4a30', '#7c5a34', '#5a3a3c', '#4c5438')))
        for thing, x, y, size, turn, *look in HOSTS:
            if left < x < left + 490: floor.lay(thing, x, y, size * SIZE, turn, **dict(*look))
        floor.stuff(90, 20, seed, kinds=OFFERINGS, crumbs=CRUMBS)
    for x, far in ((0, 1), (1366, -1)):
        s.p(f'M{x} 0H{x + far * 330}V768H{x}Z', s.across(*((INNER[0], .9), (INNER[0], .3), (INNER[0], 0))[::far]))


def roots():
    """They hold it all, and cross what is sought."""
    for d, w in (('M-10 250Q120 300 196 268T330 262T474 226', 13), ('M-10 470Q90 440 190 462T330 440T350 452', 11),
            ('M-10 96Q150 130 250 104T474 92', 10), ('M1380 330Q1240 300 1150 322T1000 312T894 342', 13),
            ('M1380 500Q1250 470 1130 486T990 506T894 486', 11), ('M1380 130Q1240 160 1100 132T894 150', 10)):
        s.wire(d, w, '#7a5030')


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
    offerings()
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
    with s.g(f'spr_intotem_thing_2_{number}'): s.lay(sign, x, y, SIZE, turn)
with s.g('grd_intotem_over'):
    roots()
    for thing, x, y, size, turn, *look in OVER: s.lay(thing, x, y, size * .9, turn, **dict(*look))
    s.p('M0 0H468V640H0ZM898 0H1366V640H898Z', INNER[0], op=.14)
with s.g('anm_intotem_door_open'):
    for apart in (0, .4, .9):
        with s.still(): leaves(apart)
with s.g('spr_intotem_witchwater'): s.lay(items.water, 683, 408, 1.5)
with s.g('spr_intotem_win'): s.lay(items.water, 683, 360, 1.7, high=0)
with s.g('grm_intotem_ancientcemetery'):
    s.p('M352 640V526Q392 460 432 526V640Z', s.down(SKY[3], SKY[5], LEAF[4]), OLD[4], 8)
    s.p('M368 640L374 570L390 556L404 572L408 640Z', MOSSY[3], INK, 1.6)
s.save()
