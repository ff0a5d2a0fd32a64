"""The hoist tongs. The bolt is pulled out, the broken arm goes, and another comes in."""
import items
from views import *

NAME = 'deploy_inv_brokenhoisttongs'
X, Y, K = 320, 222, 2.75


def tongs(**look): s.lay(items.tongs, X, Y, K, high=1.6, **look)
def arm(x, y, turn, whole): s.lay(items.tongs_arm, X + x, Y + y, K, turn, high=2.4, whole=whole)


s = case(NAME, 'two')
with s.g(f'spr_{NAME}_body'): tongs(lone=True)
with s.g(f'anm_{NAME}_pull_out_bolt_delete_broken_half'):
    with s.still(): tongs(broken=True)
    for i in range(1, 10):
        with s.still(.25 + .07 * i):
            tongs(lone=True)
            arm(17 * i, 7 * i, 4.4 * i, False)
with s.g(f'anm_{NAME}_hh_new_half_use'): gap(s, X + 50, Y + 70, 80, 100)
with s.g(f'anm_{NAME}_use_new_halh_bolt'):
    for i in range(9):
        with s.still(.08 * i): arm(152 - 18 * i, -30 + 3.6 * i, 24 - 3 * i, True)
    with s.still(.75): tongs()
with s.g(f'spr_{NAME}_hoisttongs'): tongs()
s.save()
