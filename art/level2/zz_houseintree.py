"""The door of the tree house from near: planks, iron bands, and a lock that wants a seal instead of a key."""
from estate import *  # before the grounds: it gives them their colours
from grounds import *
import items  # of this chapter; the grounds have those of chapter 1

s = Sheet(760, 520, 5)
NEAR = dict(at=(380, 113), scale=2.7)


def scenery():
    s.p('M0 0H760V520H0Z', s.down(SKY[4], SKY[5]))
    s.glow(720, 90, 260, 240, '#fff6d8', .9)
    woods(s, 560, 800, 530, 330, mix(SKY[3], SKY[5], .3), 6)
    s.glow(700, 440, 240, 120, FOG, .9)
    for i in range(11): s.board((i * 58 + 20, -10), (i * 58 + 20, 530), 58, WOOD, .5 - i * .012, True, i)
    s.board((646, -10), (646, 530), 36, WOOD, .34, True, 40)
    pane(124, 210)
    for i, (x, y, r) in enumerate(((740, -10, 120), (600, -34, 110), (30, -30, 110))):
        in_autumn(foliage, s, x, y, r, r * .6, i, AUTUMN, .56)
    leaves(s, 14, 640, 760, 150, 500, 1.6)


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
with s.g('anm_houseintree_ring_hh'):
    for lit in (0, .9, 0):
        with s.still(): lock(lit)
with s.g('anm_houseintree_ring_use'):
    with s.still():
        door()
        s.lay(items.signet, 452, 330, 1.15, 20)
    for wide, ring in ((0, 1), (0, 90), (.5, 90), (1, 90)):
        with s.still(): door(wide, ring)
s.save()
