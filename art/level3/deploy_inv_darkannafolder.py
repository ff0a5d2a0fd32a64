"""Dark Vozo's folder. Her brooch opens it: on the left her diary and what she has stolen, on the right a pocket."""
import items
import things
from near import *

s = case('deploy_inv_darkannafolder', 'three', 'cloth2')
LEATHER, LINING, SHEET = '#4a2e5c', '#2f1c3c', '#ecdcb4'
CLASP = 96, 20
DIARY = -150, -72


def shut(s):
    s.solid('M-176 -150L214 -158L222 150L-170 160Z', SHEET, 2.2)
    s.solid(rounded(-200, -146, 196, 160, 14), LEATHER, 3)
    s.solid(rounded(-212, -150, -166, 164, 8), LINING, 2.4)
    s.p(rounded(-148, -124, 178, 138, 8), 'none', '#b99ad0', 3, .8)
    for x, y in ((-148, -124), (178, -124), (-148, 138), (178, 138)): s.disc(x, y, 9, 'silver', None, 1.4)
    with s.g(at=(0, -52)): items.order_sign(s, -40, 0, 1.4, '#8a68a4', 5)


def strap(s):
    s.solid(rounded(CLASP[0] - 42, CLASP[1] - 32, 222, CLASP[1] + 32, 10), '#6e4a86', 2.4)


def clasp(s):
    """Without what belongs into it: a hollow with ten thorns."""
    strap(s)
    with s.g(at=CLASP):
        s.disc(0, 0, 62, 'silver', None, 2.2)
        s.p(items.star(54, 37, 10), '#150c1c', INK, 2)


def closed(s):
    shut(s)
    clasp(s)


def locked(s):
    closed(s)
    s.lay(items.dark_brooch, *CLASP, 1, high=0)


def pages(s, side):
    """Half of the open folder."""
    s.solid(line([(side * -2, -160), (side * 292, -172), (side * 292, 162), (side * -2, 176)]), LEATHER, 3)
    s.solid(line([(side * 6, -146), (side * 278, -156), (side * 278, 148), (side * 6, 160)]), SHEET, 2)


def left(s):
    pages(s, -1)
    for y in range(-128, 150, 17): s.p(f'M-262 {y}Q-140 {y + 5} -24 {y + 9}', 'none', items.SEPIA, 1.6, .28)
    with s.g(at=DIARY, turn=-4):
        s.lay(things.book, 0, 0, 1.62, 0, col='#5a2a6a')
        s.wire('M40 -56V56', 8, '#c03a5a', 1.4)
    items.order_sign(s, DIARY[0] - 6, DIARY[1], .9, '#f0c8f8', 5)


def right(s):
    """A pocket of silk. Something looks out of it."""
    pages(s, 1)
    for y in range(-128, 0, 17): s.p(f'M262 {y}Q140 {y + 5} 24 {y + 9}', 'none', items.SEPIA, 1.6, .28)
    s.mark('M40 -118Q90 -112 120 -118M40 -100Q120 -92 240 -104M40 -82Q140 -74 220 -86', items.SEPIA, 4, .7)
    s.solid('M24 30Q150 6 262 24V140L24 152Z', '#7a4a9a', 2.4)
    s.p('M30 42Q150 18 256 36', 'none', '#d8b8ea', 3, .8)


def opening(far):
    """Its cover turns over, and the folder comes to the middle."""
    def draw(s):
        spine, seen = -200 * (1 - far), math.cos(math.pi * far)
        with s.g(at=(spine, 0), scale=(1.42 - .42 * far, 1)): right(s)
        with s.g(at=(spine, 0), scale=(max(.01, abs(seen)), 1)):
            if seen < 0: return left(s)
            with s.g(at=(200, 0)): locked(s)
    return draw


def pinned(draw, turn=0):
    def card(s):
        with s.g(turn=turn):
            s.solid('M-38 -44H38V44H-38Z', '#fbf3dc', 1.8)
            draw(s)
            s.disc(0, -42, 6, '#c8303a', None, 1.2)
    return card


def amulet(s):
    """A ring of stones, with a date beside each. One is underlined."""
    s.mark(circle(15, 0, 2), items.SEPIA, 4, 1)
    for i, a in enumerate(range(0, 360, 60)):
        (x, y), (u, v) = items.polar(15, a), items.polar(28, a)
        s.dot(x, y + 2, 5, '#8a8f86')
        s.mark(f'M{u - 6} {v + 2}H{u + 6}', items.SEPIA, 3, .9)
        if i == 1: s.mark(f'M{u - 9} {v + 8}H{u + 9}', '#c22a44', 3, 1)


def report(s):
    for y in range(-24, 36, 9): s.mark(f'M-28 {y}H{28 if y < 26 else 4}', items.SEPIA, 3, .9)
    s.mark('M-26 -30H6', '#a22a40', 5, 1)


def staff(s):
    """Everybody of the agency. One face is cut out."""
    s.patch('M-32 -34H32V34H-32Z', '#8a7a5c')
    for x, y in ((-18, -14), (4, -18), (22, -10), (-20, 14), (20, 16)):
        s.patch(f'M{x - 11} {y + 18}Q{x - 9} {y + 4} {x} {y + 4}Q{x + 9} {y + 4} {x + 11} {y + 18}Z', '#4a3c30')
        s.dot(x, y - 3, 6.5, '#e8d4ae')
    s.patch('M-10 -2H11V21H-10Z', '#1d1216')


with part(s, 'anm_deploy_inv_darkannafolder_folder_without_right_side'): left(s)
with part(s, 'anm_deploy_inv_darkannafolder_right_side_with_key_and_paper'): right(s)
answer(s, 'anm_deploy_inv_darkannafolder_hh_for_amulet', closed, wide=110)
film(s, 'anm_deploy_inv_darkannafolder_using_of_brooch', *map(opening, in_steps(0, 1, steps=14)))
for i, (name, draw, turn) in enumerate((('artifact', amulet, -5), ('report', report, 3), ('photo', staff, -3))):
    with part(s, f'spr_deploy_inv_darkannafolder_{name}', -236 + 88 * i, 90): pinned(draw, turn)(s)
with part(s, 'spr_deploy_inv_darkannafolder_suitcasekey', 90, 66):
    s.lay(items.suitcase_key, 0, 0, 1.1)
with part(s, 'spr_deploy_inv_darkannafolder_paper1', 206, 60): s.lay(items.newspaper, 0, 0, 1, 8)
with part(s, 'spr_deploy_inv_darkannafolder_newspapercutting'): s.lay(items.newspaper, 0, 0, 3.2, 2)
s.save()
