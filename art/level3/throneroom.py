"""What the throne room and its close-ups share: the throne's arms, the dummies, the carpet, the king's chest and the
tapestry. All is drawn around 0 0, as large as in the close-up."""
import cast
import items
from places import *


# ---- The throne: each arm has two places above a small door

PLACES = -54, 54  # of what stands on an arm, to both sides of its middle
NICHE = arched(0, 246, 146, 184, 60)


def arm(s):
    """Its upper edge is at 0."""
    s.p(rect(-114, 0, 114, 380), s.across(s.t('wood', .66), s.t('wood', .5), s.t('wood', .34)), s.t('wood', .02), 3)
    panel(s, -102, 32, 204, 330, 'wood', .5, 7)
    s.p(rect(-126, -14, 126, 18), s.down(s.t('gold', .9), s.t('gold', .6), s.t('gold', .34)), s.t('gold', .02), 3)
    s.p([(-122, -10), (122, -10)], 'none', s.t('gold', 1), 2, .7)


def door_frame(s):
    s.p(arched(0, 254, 176, 206, 76), s.slant(s.t('gold', .8), s.t('gold', .52), s.t('gold', .28)), s.t('gold', .02), 3)


def small_door(s, crown=False):
    """Each shows who opens it: a shield with its chevrons, or a crown."""
    door_frame(s)
    s.p(NICHE, s.slant(s.t('wood', .72), s.t('wood', .54), s.t('wood', .36)), s.t('wood', .02), 2.6)
    for x in (-26, 26): s.p([(x, 74), (x, 243)], 'none', s.t('wood', .16), 2, .8)
    sign = ('M-34 176L-40 122L-18 144L0 108L18 144L40 122L34 176Z' if crown else
        'M-34 108H34V150Q32 182 0 198Q-32 182 -34 150Z')
    s.p(sign, s.slant(s.t('gold', .95), s.t('gold', .5)), s.t('gold', .02), 2.4)
    if not crown: s.p('M-22 146L0 126L22 146M-18 168L0 150L18 168', 'none', s.t('cloth', .5), 8)
    s.oval(-50 if crown else 50, 176, 8, None, s.slant(s.t('gold', 1), s.t('gold', .4)), s.t('gold', .02), 2)


def open_niche(s, crown=False, part=1):
    """Lined with silk. Its door stands towards us, on the side of its hinge."""
    door_frame(s)
    s.p(NICHE, s.down(s.t('cloth', .1), s.t('cloth', .3)), s.t('gold', .02), 2.6)
    with s.inside(NICHE):
        for x in range(-60, 61, 24): s.p([(x, 60), (x * .9, 214)], 'none', s.t('cloth', .42), 3, .5)
        s.p([(-62, 212), (62, 212), (80, 250), (-80, 250)], s.down(s.t('cloth', .62), s.t('cloth', .46)))
    k, w = (1 if crown else -1), 40 + 70 * (1 - part)
    s.p([(k * 72, 104), (k * (72 + w), 84), (k * (72 + w), 268), (k * 72, 246)],
        s.across(s.t('wood', .66), s.t('wood', .4)), s.t('wood', .02), 2.6)
    s.p([(k * 80, 118), (k * (66 + w), 104), (k * (66 + w), 250), (k * 80, 234)], 'none', s.t('gold', .6), 3)


def stand(s, x, claws=False):
    """Bare, with the print of two boots or of claws."""
    s.p(f'M{x - 40} -24V-10Q{x} 2 {x + 40} -10V-24Z', s.across(s.t('gold', .85), s.t('gold', .5), s.t('gold', .3)),
        s.t('gold', .02), 2.4)
    s.oval(x, -25, 40, 11, s.slant(s.t('stone', .75), s.t('stone', .5)), s.t('gold', .02), 2.4)
    if claws:
        for u in (x - 20, x + 12):
            s.p(f'M{u} -20l-7 -9M{u + 4} -20v-10M{u + 8} -20l7 -9', 'none', s.t('stone', .1), 4)
    else:
        for u in (-10, 10): s.oval(x + u, -25, 6, 7, s.t('stone', .1))


def figurine(s, which, lift=0):
    """1 is the knight, 2 the dragon."""
    s.lay((items.knight_figurine, items.dragon_figurine)[which - 1], PLACES[which - 1], -72 - lift, .92, high=0)


def gem_crown(s, gem=False, lift=0):
    """The left one has lost its gem."""
    with s.g(at=(PLACES[0], -48), scale=.72):
        s.solid('M-58 44L-70 -26L-38 2L-28 -44L0 -8L28 -44L38 2L70 -26L58 44Z', 'gold')
        s.mark('M-54 34H54', '#6b4218', 3, .9)
        s.disc(0, 14, 21, '#2a1420')
        for x in (-15, 15):
            for y in (-1, 29): s.disc(x, y, 4, 'gold', None, 1)
        if gem: s.lay(items.crown_gem, 0, 14 - lift, .5 + lift / 100, high=0)


def split_crown(s, whole=False, apart=0):
    """Of the right one half is gone."""
    with s.g(at=(PLACES[1] + 11, -48), scale=.7):
        s.solid('M-32 44L-22 30L-34 18L-22 4L-30 -8L-18 -24L-14 -52L-36 -6L-54 -42L-60 -2L-84 -28L-74 44Z', 'gold')
        s.mark('M-76 20H-34', '#6b4218', 3, .9)
        for x, y in ((-54, -44), (-85, -30)): s.disc(x, y, 7, '#efe4c8', None, 1.3)
        if whole: s.lay(items.half_crown, apart, -apart, 1, high=0)


# ---- The dummies: their foot is at 0, and they are 200 tall

def dummy(s):
    s.board((-42, -4), (42, -4), 12, s.m['wood'], .45)
    s.p(rect(-7, -150, 7, -6), s.across(s.t('wood', .7), s.t('wood', .3)), s.t('wood', .02), 2)
    s.board((-66, -132), (66, -138), 13, s.m['wood'], .56)
    s.p('M-30 -146 Q-38 -96 -26 -62 Q0 -52 27 -62 Q38 -98 30 -146 Q0 -156 -30 -146 Z',
        s.across(s.t('paper', .72), s.t('paper', .5), s.t('paper', .25)), s.t('paper', .02), 2.2)
    s.p('M-33 -112 Q0 -102 34 -112 M-29 -78 Q0 -68 30 -78', 'none', s.t('paper', .08), 4)
    s.p('M-20 -172 Q-24 -202 0 -204 Q24 -202 20 -172 Q12 -152 0 -152 Q-12 -152 -20 -172 Z',
        s.slant(s.t('paper', .8), s.t('paper', .52), s.t('paper', .28)), s.t('paper', .02), 2.2)
    s.p('M-13 -155 Q0 -149 13 -155', 'none', s.t('wood', .3), 4)
    for q in ('M-68 -130 l-11 -9 m11 6 l-13 2 m13 3 l-10 7', 'M68 -140 l11 -9 m-11 11 l13 0 m-13 4 l10 8'):
        s.p(q, 'none', s.t('gold', .02), 5)
        s.p(q, 'none', s.t('gold', .6), 3)


SHIELD = 'M-34 -134H34V-96Q32 -62 0 -44Q-32 -62 -34 -96Z'


def shield(s, emblem=0):
    """`emblem`: none, near, or in its place."""
    s.p(SHIELD, s.slant(s.t('iron', .95), s.t('iron', .6), s.t('iron', .3)), s.t('iron', .02), 2.4)
    s.p('M-27 -127H27V-96Q25 -68 0 -53Q-25 -68 -27 -96Z', s.slant(s.t('cloth', .62), s.t('cloth', .4)),
        s.t('iron', .05), 1.6)
    s.oval(0, -97, 17, None, s.t('iron', .1), s.t('iron', .75), 2.6)
    s.p('M-7 -88V-97H-9V-105H-5V-102H-2V-105H2V-102H5V-105H9V-97H7V-88Z', s.t('iron', .3), s.t('iron', .55), 1)
    if emblem: s.lay(items.tower_emblem, 20 * (1 - emblem), -97 - 16 * (1 - emblem), .34, 40 * (1 - emblem), high=0)


def hollow(s):
    """In the straw, behind the shield."""
    s.p(SHIELD, s.slant(s.t('iron', .6), s.t('iron', .3)), s.t('iron', .02), 2.4)
    s.p('M-28 -128H28V-96Q26 -68 0 -52Q-26 -68 -28 -96Z', s.down(s.m['dark'], s.t('paper', .12)), s.t('iron', .02), 1.6)
    s.p('M-27 -92Q0 -84 27 -92Q24 -68 0 -53Q-24 -68 -27 -92Z', s.t('paper', .4), s.t('paper', .04), 1.2)


def open_shield(s, part=1):
    """It is a door."""
    hollow(s)
    w = 22 + 26 * (1 - part)
    with s.g(at=(35 + w * .5, 4), scale=(w / 68, 1.06)):
        s.p(SHIELD, s.across(s.t('iron', .5), s.t('iron', .8)), s.t('iron', .02), 3)
        s.p('M-26 -126H26V-96Q24 -69 0 -54Q-24 -69 -26 -96Z', s.across(s.t('cloth', .3), s.t('cloth', .56)),
            s.t('iron', .05), 2)
        s.lay(items.tower_emblem, 0, -97, .34, high=0)


def spear(s, turn=-88, x=-58, y=-96):
    with s.g(at=(x, y), turn=turn, scale=(1.12, .56)): items.spear(s)


def chains(s, sway=0):
    for a, b in (((-33, -138), (33, -70)), ((33, -138), (-33, -74))):
        cast.chain(s, [a, ((a[0] + b[0]) / 2 + sway, (a[1] + b[1]) / 2 + 4), b], 9)
    s.oval(sway, -100, 6.5, None, s.slant(s.t('iron', .95), s.t('iron', .35)), s.t('iron', .02), 2)


# ---- The carpet between them, 240 across

def roll(s, cut=0):
    """Sewn up: something is in it. `cut`: how much of the seam."""
    s.p('M-116 -34H108Q126 -34 126 0Q126 34 108 34H-116Q-134 34 -134 0Q-134 -34 -116 -34Z',
        s.down(s.t('leaf', .82), s.t('leaf', .6), s.t('leaf', .3)), s.t('leaf', .02), 3)
    s.oval(110, 0, 15, 32, s.t('leaf', .42), s.t('leaf', .02), 2.4)
    s.p('M110 -20Q118 -18 118 0Q118 18 110 17Q104 14 104 0Q105 -9 110 -8', 'none', s.t('gold', .8), 3)
    for x in (-96, 72): s.p(f'M{x} -33Q{x - 10} 0 {x} 33', 'none', s.t('gold', .72), 8)
    s.p('M-80 2H60', 'none', s.t('leaf', .05), 4)
    for i in range(11):
        x = -76 + i * 13
        if i < cut * 11: s.p(f'M{x} -9l-5 -9M{x + 5} 12l6 8', 'none', s.t('paper', .95), 3)
        else: s.p(f'M{x - 3} -9L{x + 5} 12', 'none', s.t('paper', .95), 4)


def flat_carpet(s):
    """Cut open and spread on the floor."""
    s.p([(-128, -50), (122, -56), (152, 52), (-150, 56)], s.slant(s.t('leaf', .74), s.t('leaf', .5), s.t('leaf', .38)),
        s.t('leaf', .02), 3)
    s.p([(-112, -40), (108, -45), (132, 41), (-130, 45)], 'none', s.t('gold', .74), 5)
    for x in (-62, 0, 62): s.p([(x, -26), (x + 26, 0), (x, 26), (x - 26, 0)], 'none', s.t('gold', .55), 4)
    for i in range(13): s.p(f'M{-124 + i * 20} {-51 - i * .4:.1f}l-4 -8', 'none', s.t('paper', .95), 3)


# ---- The king's chest: a monster guards its front

def monster(s, horns=1, drawer=0):
    """Of bronze, 180 across. Its mouth is a drawer."""
    for k in (1, -1)[:horns]: s.lay(items.monster_horn, -k * 84, -64, .86, 0, k > 0, high=0)
    if horns < 2: s.p('M56 -56L88 -70L96 -62L90 -52L98 -42L70 -28Z', s.t('paper', .5), s.t('clay', .02), 2.6)
    mane = [items.polar((98, 82)[i % 2], i * 15) for i in range(24)]
    s.p(mane, s.slant(s.t('leaf', .62), s.t('leaf', .42), s.t('leaf', .22)), s.t('leaf', .02), 3)
    s.oval(0, -6, 76, 78, s.slant('#d8a868', '#98683c', '#54341f'), s.t('clay', .02), 2.6)
    for k in (-1, 1):
        s.p(f'M{k * 8} -30Q{k * 26} -66 {k * 66} -42Q{k * 50} -26 {k * 12} -14Z', '#b98850', s.t('clay', .02), 2.4)
        s.oval(k * 36, -24, 14, 9, s.t('lamp', .8), s.t('clay', .02), 2.4)
        s.oval(k * 33, -24, 4, 7, s.t('clay', 0))
    s.p('M-34 20Q-36 -8 0 -10Q36 -8 34 20Z', s.slant('#e0b478', '#a87848'), s.t('clay', .02), 2.4)
    for k in (-1, 1): s.oval(k * 14, 5, 6, 4, s.t('clay', 0))
    s.p('M-60 18H60Q56 70 0 76Q-56 70 -60 18Z', s.m['dark'], s.t('clay', .02), 2.6)
    if drawer: tongue(s, drawer)
    else:
        s.p('M-54 24H54Q48 64 0 69Q-48 64 -54 24Z', s.slant(s.t('cloth', .62), s.t('cloth', .4)), s.t('clay', .02), 2)
        s.oval(0, 50, 7, None, s.t('gold', .8), s.t('gold', .02), 2)
    for x in (-46, -20, 20, 46): s.p([(x - 9, 18), (x + 9, 18), (x, 38)], s.t('paper', .9), s.t('clay', .02), 1.8)


def tongue(s, out):
    """The drawer, seen from above."""
    low = 66 + 66 * out
    s.p([(-50, 44), (50, 44), (62, low), (-62, low)], s.down(s.t('cloth', .14), s.t('cloth', .5)),
        s.t('clay', .02), 2.4)
    s.p(rect(-66, low - 4, 66, low + 30), s.slant(s.t('cloth', .68), s.t('cloth', .4)), s.t('clay', .02), 2.6)
    s.oval(0, low + 13, 8, None, s.t('gold', .8), s.t('gold', .02), 2)


def lock(s):
    s.p('M-34 -36H34V14Q30 40 0 50Q-30 40 -34 14Z', s.slant(s.t('gold', .95), s.t('gold', .6), s.t('gold', .3)),
        s.t('gold', .02), 3)
    s.oval(0, -2, 9, None, s.t('gold', 0))
    s.p('M-4 0H4L7 26H-7Z', s.t('gold', 0))
    s.p('M-24 -20L-20 -32L-8 -24L0 -34L8 -24L20 -32L24 -20Z', s.t('gold', .95), s.t('gold', .1), 1.4)


# ---- The tapestry: 600 across, its halves meet at 0

TORN = [(-300 + i * 30, (-11, 9)[i % 2] + (i * 7 % 5)) for i in range(21)]
FLAP = 186, 32, 286, 186
# Where each picture is woven, and how it lies.
UPPER = dict(flowers=(-36, -146, 0), hors=(66, -76, 0), sun=(-226, -110, 0), moon=(226, -142, 0))
LOWER = dict(butterfly=(-108, 64, 12), berd=(92, 108, 0), fruit=(-12, 132, 0), cat=(-232, 120, 0))
SILVER, RED, GREEN, BLUE, GILT = '#d9d4ee', '#c8505a', '#6f9a5c', '#8a8ee0', '#e8b84c'


def woven(s, outline, colour):
    """Flat, with its threads seen."""
    s.p(outline, colour, '#17143a', 2)
    with s.inside(outline): s.p(''.join(f'M-60 {y}H60' for y in range(-58, 60, 5)), 'none', '#17143a', 1, .26)


def flowers(s):
    for d in ('M0 40Q-4 10 -24 -10', 'M0 40Q2 0 4 -24', 'M0 40Q8 16 27 0'): s.p(d, 'none', GREEN, 5)
    for x, y, colour in ((-25, -14, RED), (4, -30, SILVER), (28, -4, RED)):
        woven(s, items.petals(17, 5, x, y), colour)
        s.oval(x, y, 5, None, GILT)


def horse(s):
    woven(s, 'M-44 40L-36 10Q-42 -6 -28 -12Q-6 -16 8 -14L20 -40L26 -52L32 -42Q44 -36 50 -22L44 -14L30 -20Q30 0 22 8'
        'L34 22L28 40H20L22 26L6 12Q-10 16 -20 10L-28 24L-34 40Z', SILVER)
    s.p('M-34 -8Q-56 -6 -54 24M20 -42Q6 -34 6 -14', 'none', GILT, 6)
    s.oval(34, -32, 2.4, None, '#17143a')


def sun(s):
    for a in range(0, 360, 45): s.p([items.polar(30, a), items.polar(44, a)], 'none', GILT, 6)
    woven(s, items.circle(24), GILT)


def moon(s): woven(s, 'M8 -40A42 42 0 1 0 38 24A36 36 0 0 1 8 -40Z', SILVER)


def butterfly(s):
    for k in (-1, 1):
        woven(s, f'M0 -4Q{k * 14} -44 {k * 44} -34Q{k * 46} -6 {k * 6} 4Z', RED)
        woven(s, f'M0 2Q{k * 36} 4 {k * 30} 30Q{k * 12} 38 0 10Z', GILT)
    s.p('M0 -14V26M0 -14L-10 -32M0 -14L10 -32', 'none', SILVER, 4)


def bird(s):
    woven(s, 'M-50 -10L-34 -20Q-26 -32 -12 -26Q0 -20 8 -6L50 6L44 18L14 18Q-6 26 -22 12Q-34 2 -34 -10Z', BLUE)
    woven(s, 'M-8 -2Q10 -14 26 -32Q34 -6 10 12Z', SILVER)
    s.oval(-24, -16, 2.6, None, '#17143a')
    s.p('M-4 20V36M8 20V36', 'none', GILT, 4)


def fruit(s):
    s.p('M-2 -22Q2 -38 14 -42', 'none', GREEN, 5)
    woven(s, 'M4 -30Q24 -48 40 -30Q24 -18 4 -30Z', GREEN)
    woven(s, 'M0 -22Q34 -38 36 -2Q32 34 10 38Q0 32 -10 38Q-34 34 -36 -2Q-34 -38 0 -22Z', RED)


def cat(s):
    s.p('M26 34Q52 26 42 -4', 'none', GILT, 8)
    woven(s, 'M-26 40Q-30 6 -14 -8L-26 -16L-28 -48L-14 -38H4L18 -48L16 -16L6 -8Q34 4 30 40Z', GILT)
    for x in (-15, 5): s.oval(x, -25, 3, 4, '#17143a')
    s.p('M-5 -16v4M-38 -18l14 2M28 -18l-14 2', 'none', '#17143a', 2)


DRAWN = dict(flowers=flowers, hors=horse, sun=sun, moon=moon, butterfly=butterfly, berd=bird, fruit=fruit, cat=cat)


def picture_of(s, name):
    x, y, turn = (UPPER | LOWER)[name]
    with s.g(at=(x, y), turn=turn): DRAWN[name](s)


# What else is woven in: none of it can pass for what is wanted.
def tower(s, c=SILVER): woven(s, 'M-22 40V-12H-30V-40H-18V-28H-6V-40H6V-28H18V-40H30V-12H22V40H8V18Q0 6 -8 18V40Z', c)


def goblet(s, c=GILT): woven(s, 'M-24 -36H24Q24 0 5 6V26L20 36H-20L-5 26V6Q-24 0 -24 -36Z', c)


def fish(s, c=BLUE):
    woven(s, 'M-44 0Q-12 -30 22 -4L44 -20V20L22 4Q-12 30 -44 0Z', c)
    s.oval(-26, -3, 3, None, '#17143a')


def harp(s, c=GILT):
    s.p('M-14 -20V24M-2 -24V14M10 -26V4', 'none', SILVER, 2)
    s.p('M-26 34V-30Q-4 -12 26 -38Q28 4 -26 34Z', 'none', c, 7)


def snake(s, c=GREEN):
    s.p('M-42 20Q-26 -20 -8 10T26 0Q38 -14 26 -26', 'none', '#17143a', 14)
    s.p('M-42 20Q-26 -20 -8 10T26 0Q38 -14 26 -26', 'none', c, 10)


def helmet(s, c=SILVER):
    woven(s, 'M-26 34V-8Q-24 -38 0 -40Q24 -38 26 -8V34Q0 42 -26 34Z', c)
    s.p('M-20 -6H20M0 -6V30', 'none', '#17143a', 5)


def tree(s, c=GREEN):
    s.p('M0 40V0', 'none', '#a8744a', 8)
    woven(s, 'M0 -44L22 -18H12L32 10H-32L-12 -18H-22Z', c)


def crown(s, c=RED): woven(s, 'M-34 26L-40 -20L-18 2L0 -32L18 2L40 -20L34 26Z', c)


def banner_sign(s, c=RED):
    s.p('M-26 -40V42', 'none', GILT, 5)
    woven(s, 'M-24 -38H34L20 -20L34 -2H-24Z', c)


# In the upper half, and in the lower one.
AROUND = (
    ((tower, -142, -78, 1), (goblet, -262, -36, .8), (fish, 148, -166, .9), (harp, 150, -58, .9), (tree, -88, -58, .8),
    (snake, -126, -176, .8), (helmet, 250, -46, .8), (goblet, 24, -172, .7), (tree, 2, -52, .7), (harp, -254, -172, .6),
    (tower, 68, -170, .66), (crown, -202, -174, .6), (crown, 112, -118, .62), (banner_sign, -36, -92, .6),
    (fish, 186, -108, .6), (snake, 200, -40, .6), (banner_sign, -206, -40, .62)),
    ((tree, -166, 74, .86), (fish, -226, 48, .86), (helmet, -164, 150, .72), (snake, -78, 140, .8),
    (tower, -36, 62, .86), (harp, 38, 68, .8), (goblet, 46, 146, .76), (fish, 120, 46, .76), (tree, 152, 150, .78),
    (crown, -258, 162, .5), (banner_sign, -262, 92, .46), (crown, -112, 118, .56), (banner_sign, 82, 52, .5),
    (goblet, -128, 164, .5)))


def half(s, low):
    """The upper half of the tapestry, or the lower one. What has been found leaves its stitches."""
    edge = TORN + ([(300, 206), (-300, 206)] if low else [(300, -214), (-300, -214)])
    s.p(edge, s.across('#4a4796', '#5a58ae', '#413e8a', '#4f4ca0'), '#100e2c', 3)
    with s.inside(edge):
        s.p(rect(-288, -202, 288, 194), 'none', s.t('gold', .72), 7)
        s.p(rect(-278, -192, 278, 184), 'none', s.t('cloth', .6), 3)
        vines(s, low)
        for thing, x, y, size in AROUND[low]:
            with s.g(at=(x, y), scale=size): thing(s)
    for x, y, turn in (LOWER if low else UPPER).values():
        for a in range(0, 360, 30):
            (u, v), (p, q) = items.polar(30, a), items.polar(34, a + 12)
            s.p([(x + u, y + v), (x + p, y + q)], 'none', GILT, 3, .7)
    if low: fringe(s)


def vines(s, low):
    rnd = random.Random(5 + low)
    for y in ((40, 104, 166) if low else (-172, -110, -46)):
        wave = [(x, y + 14 * math.sin(x / 38)) for x in range(-270, 271, 30)]
        s.p(smooth(wave), 'none', '#7f86c8', 3, .8)
        for x, v in wave[1:-1]: leaf(s, x, v, 20, rnd.choice((-60, -120, 60, 120)), .42, GREEN_RAMP, .5)


# On which sides leaves grow across a picture, in degrees: never over what one knows it by.
GROWN = dict(flowers=(80, 160), hors=(60, 125, 205), sun=(100, 210, 330), moon=(75, 250), butterfly=(35, 150, 300),
    berd=(15, 100), fruit=(20, 95, 190), cat=(20, 90, 160))


def leaves(s, low):
    """They lie across the edges of what is looked for."""
    for name, (x, y, _) in (LOWER if low else UPPER).items():
        for a in GROWN[name]:
            u, v = items.polar(38, a)
            s.p(smooth([(x + u * 1.5, y + v * 1.5), (x + u * 1.2 - 4, y + v * 1.2), (x + u * .8, y + v * .8)]), 'none',
                '#7f86c8', 3)
            leaf(s, x + u, y + v, 26, a + 150, .46, GREEN_RAMP, .56)
            leaf(s, x + u, y + v, 22, a + 70, .46, GREEN_RAMP, .42)


GREEN_RAMP = ['#17143a', '#2c3a5c', '#43607a', '#5c8082', '#7f9f8e', '#b0c4a8']


def fringe(s):
    for x in range(-294, 300, 14): s.p([(x, 206), (x, 222)], 'none', s.t('gold', .62), 6)


def seam(s):
    """The halves are sewn together again."""
    s.p(line(TORN, False), 'none', '#100e2c', 2.4)
    for x, y in TORN[1:-1]: s.p([(x - 3, y - 12), (x + 3, y + 12)], 'none', s.t('gold', .95), 4)


def upper(s):
    """The half that is found, with its pictures."""
    half(s, False)
    for name in UPPER: picture_of(s, name)


def cord(s):
    """Stretched along the wall, with a ring for each loop."""
    s.p([(-316, -236), (316, -236)], 'none', s.t('gold', .02), 17)
    s.p([(-316, -238), (316, -238)], 'none', s.t('gold', .66), 12)
    for x in (-318, 318): s.oval(x, -237, 13, None, s.slant(s.t('gold', .95), s.t('gold', .4)), s.t('gold', .02), 2.4)
    for x in range(-284, 290, 71): s.oval(x, -224, 10, 14, 'none', s.t('gold', .78), 5)


def loose_cord(s, sag=44):
    """It has nothing to hold."""
    loose = smooth([(x, -214 + (sag if i % 2 else 0)) for i, x in enumerate(range(-284, 290, 71))])
    s.p(loose, 'none', s.t('paper', .05), 11)
    s.p(loose, 'none', s.t('paper', .8), 6.4)


def flap(s, down=0):
    """A corner with nothing behind it, one would think."""
    x0, y0, x1, y1 = FLAP
    if not down:
        s.p(rect(x0, y0, x1, y1), s.slant('#5a58ae', '#403d88'), '#100e2c', 2.4)
        s.p(rect(x0 + 7, y0 + 7, x1 - 7, y1 - 7), 'none', s.t('gold', .62), 3)
        with s.g(at=((x0 + x1) / 2, (y0 + y1) / 2)): tower(s, GILT)
        return
    s.p(rect(x0, y0, x1, y1), s.down(s.m['dark'], s.t('stone', .26)), s.t('stone', .03), 4)
    s.p(rect(x0 + 8, y1 - 16, x1 - 8, y1), s.t('stone', .56))
    low = y1 + 76 * down - 30
    s.p([(x0, y1 - 4), (x1, y1 - 4), (x1 + 8, low), (x0 - 8, low)], s.down('#8a7a5c', '#b8a67c'), '#100e2c', 2.6)


def hidden_key(s): s.lay(items.chest_key, (FLAP[0] + FLAP[2]) / 2, 106, .98, high=0)


# ---- What lies and sits about

def music_key(s):
    """It winds a music box."""
    s.wire('M0 -8V44', 9, 'gold')
    for k in (-1, 1):
        s.solid(f'M0 -12Q{k * 12} -46 {k * 40} -40Q{k * 50} -16 {k * 34} 2Q{k * 14} 8 0 -12Z', 'gold')
        s.disc(k * 28, -20, 8, '#3a2440', None, 1.2)
    s.solid('M-9 34H9V52H-9Z', 'brass')


def owl(s):
    s.solid('M-28 -26L-32 -56L-12 -44H12L32 -56L28 -26Q44 12 20 44Q0 54 -20 44Q-44 12 -28 -26Z', '#8a6444')
    s.solid('M-16 -2Q0 -12 16 -2Q22 30 0 42Q-22 30 -16 -2Z', '#d8b98a', 1.3)
    s.mark('M-9 8l4 5l4 -5M2 8l4 5l4 -5M-5 22l4 5l4 -5', '#7a5434', 2.6, 1)
    for k in (-1, 1):
        s.disc(k * 13, -24, 13, '#f0d8a4', None, 1.4)
        s.dot(k * 13, -24, 6.5, INK)
        s.dot(k * 13 - 2, -27, 2, '#ffffff')
        s.wire(f'M{k * 9} 46v7', 5, 'gold', 1.1)
    s.solid('M-5 -18H5L0 -5Z', 'gold', 1.2)
