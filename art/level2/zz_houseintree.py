"""The door of the tree house from near: planks, iron bands, and a lock that wants a seal instead of a key."""
from estate import *  # before the grounds: it gives them their colours
from grounds import *
import things
import items  # of this chapter; the grounds have those of chapter 1

s = Sheet(760, 520, 5)
NEAR = dict(at=(380, 108), scale=2.36)


LANTERN = 560, 196


def scenery():
    """High up on a platform in the oak, above the fog; a lantern still burns beside the door."""
    s.p('M0 0H760V520H0Z', s.down(SKY[1], SKY[4]))
    s.glow(720, 130, 260, 240, SKY[5], .5)
    woods(s, 600, 800, 560, 300, mix(SKY[2], SKY[3], .5), 6)
    woods(s, 620, 800, 600, 230, mix(SKY[1], SKY[3], .3), 9)
    s.glow(700, 470, 240, 120, FOG, .5)
    for i in range(11): s.board((i * 58 + 20, -10), (i * 58 + 20, 470), 58, WOOD, .5 - i * .012, True, i)
    s.board((646, -10), (646, 470), 36, WOOD, .34, True, 40)
    pane(124, 230)
    s.p('M0 0H664V470H0Z', s.across(('#0b0708', .72), (.45, '#160a08', .26), (1, '#160a08', 0)))
    s.p('M0 0H664V190H0Z', s.down(('#0b0708', .6), ('#0b0708', 0)))
    platform()
    s.glow(*LANTERN, 250, 250, '#ffb54a', .6)
    lantern()


def platform():
    """Planks towards us, and the end of the ladder."""
    for i in range(9):
        a, b = -60 + i * 92, -190 + i * 128
        s.p([(a, 466), (a + 90, 466), (b + 125, 530), (b, 530)], s.down(tone(WOOD, .34), tone(WOOD, .58 - .03 * (i % 2))),
            INK, 2)
    s.p('M-10 462H676V474H-10Z', s.down(tone(WOOD, .2), tone(WOOD, .1)))
    for x in (694, 748):
        for c, w in ((INK, 15), ('#a98a58', 10)): s.p(f'M{x} 530L{x - 10} 398', 'none', c, w)
    for y in (420, 468, 514): s.board((676 + (y - 420) * .07, y), (750 + (y - 420) * .07, y), 17, WOOD, .66, True, y)


def lantern():
    x, y = LANTERN
    s.p(f'M{x + 34} {y - 96}H{x}V{y - 58}', 'none', INK, 9)
    s.p(f'M{x + 34} {y - 96}H{x}V{y - 58}', 'none', '#5d6a66', 5)
    s.lay(things.lantern, x, y, 1.25, 0, high=.8)
    s.glow(x, y + 6, 70, 70, '#ffe0a0', .7)


def near():
    """A bough of the oak, and its leaves, between us and the house."""
    bark = smooth([(-30, 540), (20, 420), (34, 300), (10, 170), (-30, 90)]) + 'Z'
    s.p(bark, s.across(BARK[0], BARK[1], BARK[2]), INK, 3)
    for x, y in ((2, 220), (10, 300), (4, 380), (-4, 450)): s.p(f'M{x} {y}q10 30 -2 64', 'none', BARK[0], 4, .8)
    s.p(smooth([(14, 190), (110, 96), (250, 46), (420, 20), (420, -4), (240, 10), (90, 50), (0, 130)]) + 'Z',
        s.down(BARK[2], BARK[0]), INK, 3)
    for i, (x, y, r) in enumerate(((750, 0, 120), (620, -44, 110), (30, 0, 120), (190, -30, 110), (360, -50, 100),
            (500, -56, 90))):
        foliage(s, x, y, r, r * .62, i, MOSS, .5 if x > 500 else .3)
    for i, (x, y) in enumerate(((40, 500), (110, 540))): foliage(s, x, y, 90, 46, i + 9, MOSS, .16)


def pane(x, y):
    """A small window; behind it stands a toy tent."""
    frame = f'M{x - 66} {y - 70}H{x + 66}V{y + 70}H{x - 66}Z'
    s.p(frame, s.down('#1c3030', '#3c5a50'), INK, 3)
    with s.inside(frame):
        s.p([(x - 8, y + 72), (x + 12, y - 20), (x + 46, y + 72)], '#7c4a30')
        s.p([(x - 66, y + 20), (x + 10, y - 70), (x + 34, y - 70), (x - 66, y + 52)], '#e4ecd2', op=.2)
    frame += f'M{x} {y - 70}V{y + 70}M{x - 66} {y}H{x + 66}'
    for c, w in ((INK, 16), (tone(WOOD, .72), 11)): s.p(frame, 'none', c, w)


def door(wide=0, ring=0):
    with s.g(**NEAR): tree_door(s, wide, ring)


def lock(lit):
    with s.g(**NEAR), s.g(at=LOCK): lock_plate(s, lit)


with s.g('zz_houseintree'):
    scenery()
    with s.g(**NEAR):
        for c, w in ((INK, 14), (tone(WOOD, .76), 11)): s.p(DOOR, 'none', c, w)
    with s.g('spr_houseintree_door'): door()
    near()
with s.g('anm_houseintree_ring_hh'):
    for lit in (0, .9, 0):
        with s.still(): lock(lit)
with s.g('anm_houseintree_ring_use'):
    for start in (0, .22):
        with s.still(start): door()
    for i in range(6):
        with s.still(.25 + .05 * i): door(0, 1 + 18 * i)
    for i in range(1, 9):
        with s.still(.55 + .045 * i): door(i / 8, 90)
s.moves('anm_houseintree_ring_use', items.signet, (0, 480, 330, 30), (.23, 380, 254, 0), size=.95, end=.25)
s.save()
