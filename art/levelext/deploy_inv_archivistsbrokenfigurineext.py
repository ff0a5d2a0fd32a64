"""The little archivist. Three pieces have broken off him."""
import items
from views import *

NAME = 'deploy_inv_archivistsbrokenfigurineext'
X, Y, K = 320, 218, 3.1
# Where his head, his arm with the book and a corner of his base were.
HOLES = ((0, -30), items.archivist_head, 1), ((-2, 12), items.archivist_arm, .86), ((17, 38), items.archivist_foot, 1)


def him(high=1.6, **look): s.lay(items.archivist, X, Y, K, high=high, **look)


def outline(d, x, y, k=1.0):
    """Of the figure, in the view."""
    move = lambda p: (X + (x + p[0] * k) * K, Y + (y + p[1] * k) * K)
    return ''.join(kind + ' '.join(f'{n(a)} {n(b)}' for a, b in map(move, points)) for kind, points in steps(d))


def missing(*outlines):
    """The answer to a press in vain."""
    for op in (0, .85, 0):
        with s.still():
            for d in outlines: s.p(d, BRIGHT, GOLD[4], 4, op * .6 + .01)


s = case(NAME, 'extra', low=.14)
with s.g(f'spr_{NAME}_body'):
    s.shadow(X + 10, Y + 52 * K, 126, 18, .5)
    him(head=False, arm=False, foot=False)
with s.g(f'anm_{NAME}_hh_for_pieces'):
    missing(outline('M-15 8Q-22 -26 0 -32Q22 -26 15 8Z', 0, -26),
        outline('M-24 -12L2 -18L8 12L-18 18Z', -2, 12, .86), outline('M4 10L12 0L26 4L30 32H10Z', 0, 22))
with s.g(f'anm_{NAME}_using_of_pieces'):
    for apart in in_steps(1, 0):
        with s.still():
            if apart:
                for (x, y), thing, k in HOLES:
                    away = math.hypot(x, y) or 1
                    s.lay(thing, X + (x + x / away * 44 * apart) * K, Y + (y + (y - 6) / away * 20 * apart) * K, K * k)
            else: him(cracks=True)
with s.g(f'anm_{NAME}_using_of_glue'):
    for x, y in in_steps((X + 150, Y - 150), (X + 62, Y - 96), (X + 96, Y + 22), steps=10):
        with s.still(None, (x, y)): s.lay(items.glue, x, y, 1.5, -118)
with s.g(f'anm_{NAME}_glued_pieces'):
    with s.still(): him(cracks=True)
    with s.still():
        him()
        s.glow(X, Y, 170, 190, BRIGHT, .5)
    with s.still(): him()
with s.g(f'spr_{NAME}_archivistext'): him()
s.save()
