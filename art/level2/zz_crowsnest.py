"""In the crow's nest: a bag with a clasp like a star, and a carved beast with an eye of crystal."""
import items
import things
from longship import *

s = Sheet(760, 520, 4)
BAG, HEAD = (214, 330), (520, 356)
EYE = 566, 195  # where its own would be


def scenery():
    """The cave from above; far below lies the deck."""
    s.facets([(0, 0), (760, 0), (760, 520), (0, 520)], 84, B, .4, .3, .12, seed=12)
    s.p(rect(0, 0, 760, 520), s.slant(('#d8f2fc', .34), (N[1], .1), (N[0], .5)))
    far_below()
    # The mast goes through the middle, and the furled sail hangs above.
    s.p([(352, 400), (356, -10), (414, -10), (418, 400)], s.across(tone(W, .8), tone(W, .58), tone(W, .36),
        tone(W, .2)), W[0], 3)
    for y in (252, 270):
        s.p(f'M354 {y} q31 12 62 0', 'none', W[0], 19)
        s.p(f'M354 {y} q31 12 62 0', 'none', tone(W, .8), 14)
    s.p([(-10, 66), (770, -16)], 'none', W[0], 22)
    for i in range(10):
        x, y = -20 + i * 78, 62 - i * 8.2
        s.p(smooth([(x - 6, y - 24), (x + 40, y - 40), (x + 82, y - 34), (x + 86, y + 24), (x + 44, y + 52),
            (x, y + 40)], True),
            s.down(*((RED, mix(RED, N[0], .5)) if i % 2 else (CREAM, mix(CREAM, N[1], .5)))), W[0], 2.6)
    for i in (1, 3, 5, 7, 9):
        x, y = -20 + i * 78, 62 - i * 8.2
        rope(s, [(x + 2, y - 38), (x - 8, y), (x + 4, y + 44)], 8, .84)


def far_below():
    """The deck, as small as a toy. Somebody has left the fire burning."""
    s.p(rect(0, 0, 760, 520), s.down((N[0], .1), (.34, N[0], .2), (.6, N[0], .8), (1, N[0], .95)))
    d = 'M-60 440Q-30 292 150 266Q400 240 640 268Q800 292 830 440Z'
    s.p(d, s.down(tone(W, .3), tone(W, .44)), W[0], 7)
    with s.inside(d):
        for i in range(-14, 15): s.p([(380 + i * 26, 250), (380 + i * 50, 430)], 'none', W[0], 1.8)
        s.p('M-60 440Q-30 292 150 266Q400 240 640 268Q800 292 830 440', 'none', '#cfe6f0', 9, .6)
        for x, y, k in ((78, 316, 1), (104, 322, .9), (600, 300, .8)):  # barrels
            s.oval(x, y + 12 * k, 14 * k, 5 * k, N[0], op=.6)
            s.p(f'M{x - 11 * k} {y}V{y + 12 * k}Q{x} {y + 18 * k} {x + 11 * k} {y + 12 * k}V{y}Z', tone(W, .4), W[0], 1.4)
            s.oval(x, y, 11 * k, 5 * k, tone(W, .66), W[0], 1.4)
    s.glow(676, 322, 170, 76, '#ff9440', .95)
    s.p('M660 316H692L686 328H666Z', I[2], W[0], 1.4)
    s.p('M664 316Q662 302 672 294Q674 302 680 288Q690 302 688 316Z', '#ffc060', '#ff8a30', 1.4)
    s.glow(676, 304, 40, 40, '#ffe0a0', .8)
    s.glow(60, 300, 240, 60, '#bfe4f5', .2)


def railing():
    """We stand behind it."""
    s.p('M-10 404 Q380 350 770 404 V530 H-10 Z', s.down(tone(W, .62), tone(W, .3)), W[0], 3)
    for i in range(12):
        x = 10 + i * 66
        s.p([(x, 376 + abs(x - 380) * .06), (380 + (x - 380) * 1.1, 526)], 'none', W[0], 3)
        s.p([(x + 5, 380 + abs(x - 380) * .06), (385 + (x - 380) * 1.1, 526)], 'none', W[4], 2, .5)
    for y, wide in ((398, 30), (488, 24)):
        d = f'M-10 {y} Q380 {y - 54} 770 {y}'
        s.p(d, 'none', W[0], wide + 5)
        s.p(d, 'none', I[3], wide)
        s.p(f'M-10 {y - 7} Q380 {y - 61} 770 {y - 7}', 'none', I[5], 4, .8)
        for i in range(9):
            t = (i + .5) / 9
            s.oval(-10 + 780 * t, y - 108 * t * (1 - t), 5.4, None, I[5], W[0], 1.8)
    s.snow_on([(420, 356), (520, 358), (640, 370), (770, 388)], 9, seed=4)
    s.p('M-10 384Q380 330 770 384V530H-10Z', s.down((N[0], 0), (.4, N[0], .16), (1, N[0], .74)))
    s.glow(700, 380, 190, 50, '#ff9440', .5)


def figurehead(eye=True):
    with s.g(at=HEAD, scale=1.55): dragon_head(s, near=True)
    x, y = EYE
    s.oval(x, y, 33, None, s.slant(GOLD[4], GOLD[3], GOLD[1]), W[0], 3)
    s.oval(x, y, 25, None, '#120a0c', W[0], 2)
    if eye: s.lay(items.eye, x, y, .6, high=0)


def bag(star=None):
    """Hangs over the railing. The clasp has the shape of a star."""
    bag_below()
    with s.g(at=BAG):
        flap(0)
        clasp(0, 52, star)


def bag_below():
    """What of it stays, with nothing over its mouth."""
    x, y = BAG
    leather = '#8a4b2a'
    s.shadow(x, y + 94, 150, 20, .5)
    with s.g(at=(x, y)):
        handle()
        s.p('M-112 -58 Q0 -84 112 -58 Q134 20 116 84 Q0 112 -116 84 Q-134 20 -112 -58 Z',
            s.slant('#b97a4c', leather, '#40201a'), W[0], 3.4)
        s.p('M-100 72 Q0 98 100 72', 'none', CREAM, 3, .7)
        s.p('M-104 -54 Q0 -82 104 -54 Q112 -8 98 18 Q0 40 -98 18 Q-112 -8 -104 -54 Z',
            s.down('#12090c', '#3a1e1c'), W[0], 3)


def handle():
    rope(s, [(-76, -62), (-58, -104), (0, -122), (58, -104), (76, -62)], 12, .8)
    for x in (-76, 76): s.oval(x, -58, 11, None, 'none', I[4], 6)


def flap(turn):
    """From 0, shut, to 180, thrown back; beyond 90 one sees its lining, behind the handle."""
    high = math.cos(math.radians(turn))
    if abs(high) < .05: high = .05
    with s.g(at=(0, -62 * (1 - high)), scale=(1, high)):
        s.p('M-116 -62 Q0 -92 116 -62 Q122 6 78 36 Q0 60 -78 36 Q-122 6 -116 -62 Z',
            s.slant('#cc8c58', '#9c5830', '#5a2c1c') if high > 0 else s.down('#3a1e1c', '#7a4630'), W[0], 3.4)
        s.p('M-104 -52 Q-108 4 -72 26 Q0 46 72 26 Q108 4 104 -52', 'none', CREAM, 3, .7)
    if high < 0: handle()


def clasp(x, y, star):
    s.oval(x, y, 38, None, s.slant(GOLD[4], GOLD[3], GOLD[1]), W[0], 3)
    if star is not None: return s.lay(items.star, x, y, .6, star, high=0)
    s.p([(v[0] + x, v[1] + y) for v in (polar((32, 11, 21, 11)[i % 4], i * 22.5 - 90) for i in range(16))], '#1a0e0a',
        GOLD[1], 2)


with s.g('zz_crowsnest'):
    scenery()
    figurehead(False)
    with s.g('spr_crowsnest_basket'):
        railing()
        bag_below()
with s.g('anm_crowsnest_hh_bag'):
    with s.still(): bag()
    with s.still(.3):
        bag()
        s.glow(BAG[0], BAG[1] + 52, 70, 70, F[4], .8)
    with s.still(.7): bag()
with s.g('anm_crowsnest_use_star'):
    for start in (0, .27):
        with s.still(start): bag()
    for i in range(6):
        with s.still(.3 + .04 * i): bag(i * 9)
    for i in range(11):
        with s.still(.54 + .04 * i), s.g(at=BAG):
            flap(i * 12.5)
            clasp(0, 52, 45)
with s.g('spr_crowsnest_locationscale'): s.lay(items.scale, BAG[0] - 48, BAG[1] - 22, .86, -8)
with s.g('spr_crowsnest_vikingsbracelet'): s.lay(items.bracelet, BAG[0] + 48, BAG[1] - 22, .86, 8)
with s.g('anm_crowsnest_hh_eye'):
    x, y = EYE
    with s.still(): s.lay(items.eye, x, y, .6, high=0)
    with s.still(.3):
        s.glow(x, y, 70, 70, SH[3], .9)
        s.lay(items.eye, x, y, .66, 8, high=0)
    with s.still(.7): s.lay(items.eye, x, y, .6, high=0)
with s.g('anm_crowsnest_get_eye'):
    for start, dx, dy, turn in ((0, 0, 0, 0), (.4, 0, 0, 0), (.6, -6, 4, -20), (.9, -6, 30, -30)):
        with s.still(start, (x + dx, y + dy, turn)): s.lay(items.eye, x + dx, y + dy, .66, turn, high=0)
s.moves('anm_crowsnest_get_eye', items.fang, (0, x + 90, y - 70, 124), (.36, x + 42, y - 22, 112), (.6, x + 34, y - 14,
    92), size=1.2, end=.72)
s.moves('anm_crowsnest_use_star', items.star, (0, BAG[0] + 56, BAG[1] - 24, 24), (.28, BAG[0], BAG[1] + 52, 0), size=.9,
    end=.3)
with s.g('spr_crowsnest_fang'): s.lay(items.fang, 424, 400, .84, 70, high=.6)
with s.g('spr_crowsnest_crystaleye'): s.lay(items.eye, x - 6, y + 30, .8, -30)
with s.g('spr_crowsnest_collect2_item_10'): s.lay(things.jigsaw, 684, 446, .74, 12, high=.5)
s.save()
