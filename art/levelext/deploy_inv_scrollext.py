"""A knight's scroll. His signet breaks the seal, and two things lie rolled up in it."""
import items
from views import *

NAME = 'deploy_inv_scrollext'
X, Y, K = 320, 212, 4.2


def it(**look): s.lay(items.knight_scroll, X, Y, K, high=1.6, **look)


s = case(NAME, 'extra', 'wall', .15)
with s.g(f'spr_{NAME}_body'):
    s.shadow(X + 10, Y + 110, 220, 30, .45)
    it()
with s.g(f'anm_{NAME}_hh_use_ring'):
    with s.g(at=(X, Y), scale=K):
        for op in (0, .9, 0):
            with s.still():
                s.p('M-9 -9H9V0Q7 8 0 11Q-7 8 -9 0ZM-6 2L0 -3L6 2', 'none', BRIGHT, 3.4, op + .01)
                if op: s.oval(0, 0, 22, None, s.round((0, BRIGHT, .5), (1, BRIGHT, 0)))
with s.g(f'anm_{NAME}_use_ring_open_scroll'):
    for x, y, turn in in_steps((X + 60, Y - 110, 160), (X, Y - 46, 180)):
        with s.still():
            it()
            s.lay(items.signet, x, y, 1.8, turn)
    with s.still(): it(opened=True)
with s.g(f'spr_{NAME}_treeamuletext'): s.lay(items.tree_amulet, X - 66, Y, 1.24, -10, high=.7)
with s.g(f'spr_{NAME}_silverkeyext'): s.lay(items.silver_key, X + 74, Y + 4, 1.24, 24, high=.7)
s.save()
