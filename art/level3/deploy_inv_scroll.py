"""The scroll, sealed by the order. Its sheet slides by between the two rolls, see the list."""
import items
from near import *

s = case('deploy_inv_scroll', 'three', 'cloth2')
MIDDLE_OF_ROLLS = 16  # while they are shut, see the scene file


def roll(s, pull=False):
    """`pull`: here the sheet goes on."""
    for y in (-1, 1):
        s.solid(f'M-9 {y * 136}H9V{y * 152}H-9Z', 'gold')
        s.disc(0, y * 156, 13, 'gold', 8)
    s.solid('M-21 -140Q0 -147 21 -140V140Q0 147 -21 140Z', '#dcc592', 2.2)
    s.mark('M-8 -138V138M9 -139V139', items.SEPIA, 2, .35)
    for y in (-112, 112): s.solid(f'M-21 {y - 8}Q0 {y - 1} 21 {y - 8}V{y + 8}Q0 {y + 15} -21 {y + 8}Z', items.WINE, 1.6)
    if not pull: return
    s.disc(0, 0, 23, 'gold')
    s.disc(0, 0, 17, items.WINE, None, 1.3)
    s.patch('M-7 -10L9 0L-7 10Z', '#ffe9b0')


def ribbon(s):
    for y in (-12, 0): s.solid(f'M-66 {y}Q0 {y + 12} 66 {y}V{y + 13}Q0 {y + 25} -66 {y + 13}Z', items.WINE, 1.6)


def seal(s, crack=False):
    s.solid(smooth([items.polar((52, 45, 50)[i % 3], i * 30) for i in range(12)], True), '#c8303a', 2.2)
    s.mark(circle(35), '#7a141e', 4, .9)
    items.order_sign(s, 0, 0, 1.1, '#ffc8a0', 6)
    if crack: s.mark('M-8 -52L6 -24L-8 -4L10 18L-2 50', INK, 5, 1)


def closed(s):
    ribbon(s)
    seal(s)


def pressed(s):
    closed(s)
    s.lay(items.order_ring, 10, -26, 1.1, 180)


def broken(s):
    for side, turn in ((-1, -12), (1, 14)):
        half = [(-8, -60), (6, -24), (-8, -4), (10, 18), (-2, 60), (side * 80, 60), (side * 80, -60)]
        with s.g(at=(side * 16, 10), turn=turn), s.inside(half): seal(s, True)


with part(s, 'spr_deploy_inv_scroll_1', -46): roll(s)
with part(s, 'spr_deploy_inv_scroll_2', 46): roll(s, True)
with part(s, 'spr_deploy_inv_scroll_slot', MIDDLE_OF_ROLLS): closed(s)
answer(s, 'anm_deploy_inv_scroll_hh', closed, MIDDLE_OF_ROLLS)
film(s, 'anm_deploy_inv_scroll_open', pressed, broken, nothing, x=MIDDLE_OF_ROLLS)
s.save()
