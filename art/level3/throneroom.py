"""What the throne room and its close-ups share: the throne's arms, the dummies, the carpet and the king's chest. All is
drawn around 0 0, as large as in the close-up."""
import cast
import items
from places import *


def wall_along(s, turn):
    """A wall that leaves us to one side, and the chequered floor before it."""
    foot = s.back[3]
    s.p(rect(0, 0, s.w, s.h), s.t('stone', .1))
    with s.turned(380, 0, turn):
        with s.laid(foot):
            s.p(rect(-620, 0, 640, 500), s.t('stone', .2))
            for i in range(-8, 9):
                for k in range(7):
                    x, y = i * 76 + k % 2 * 38, k * 38
                    s.p(rect(x, y, x + 38, y + 38), s.t('stone', .5))
            s.p(rect(-620, 0, 640, 44), s.down((s.m['dark'], .7), (s.m['dark'], 0)))
        blocks(s, -620, 640, 'stone', 58, .42, y0=-60, y1=foot)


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
    # Its end hangs down, with the hook.
    x = 26 + sway * 1.4
    cast.chain(s, [(30, -74), (x + 2, -50)], 9)
    s.wire(f'M{x + 2} -50V-40Q{x + 15} -33 {x + 10} -21Q{x + 2} -11 {x - 9} -18Q{x - 14} -23 {x - 12} -31', 5.4, 'pewter')
    s.solid(f'M{x - 17} -27L{x - 12} -40L{x - 6} -29Z', 'pewter', 1.3)
    # Riveted: no tool for nuts could get hold of it.
    s.oval(sway, -100, 8, None, s.slant(s.t('iron', .7), s.t('iron', .2)), s.t('iron', .02), 2)
    s.oval(sway - 2.4, -102.4, 2.6, None, s.t('iron', 1), op=.8)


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
