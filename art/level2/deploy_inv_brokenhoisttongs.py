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
    with s.still(.35):
        tongs(lone=True)
        arm(46, 14, 12, False)
    with s.still(.7):
        tongs(lone=True)
        arm(150, 60, 40, False)
with s.g(f'anm_{NAME}_hh_new_half_use'): gap(s, X + 50, Y + 70, 80, 100)
with s.g(f'anm_{NAME}_use_new_halh_bolt'):
    with s.still(): arm(150, -30, 24, True)
    with s.still(.4): arm(44, -8, 8, True)
    with s.still(.75): tongs()
with s.g(f'spr_{NAME}_hoisttongs'): tongs()
s.save()
