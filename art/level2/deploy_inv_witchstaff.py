"""The witch's staff. The dull stone goes out of its fork, and one comes in that mends."""
import items
from views import *

NAME = 'deploy_inv_witchstaff'
X, Y, K = 320, 216, 2.5
FORK = X, Y - 42 * K


def staff(held): s.lay(items.staff, X, Y, K, high=1.6, held=held)
def stone(x, y, dull, high=2): s.lay(items.stone, FORK[0] + x, FORK[1] + y, .86 * K, high=high, dull=dull)


s = case(NAME, 'two')
with s.g(f'spr_{NAME}_body'): staff(None)
with s.g(f'anm_{NAME}_old_stone'):
    with s.still(): staff('dull')
    with s.still(.35, (60, -10)): stone(60, -10, True)
    with s.still(.8, (150, 210)): stone(150, 210, True)
with s.g(f'anm_{NAME}_hh'): gap(s, *FORK, 96)
with s.g(f'anm_{NAME}_use_of_restoring_stone'):
    with s.still(0): pass
    with s.still(.4):
        staff('mends')
        s.glow(*FORK, 190, 180, '#7affc8', .6)
    with s.still(.8): staff('mends')
s.moves(f'anm_{NAME}_use_of_restoring_stone', items.stone, (0, 170, 40), (.36, 0, 0), size=.86 * K, at=FORK, end=.5)
with s.g(f'spr_{NAME}_reparativestaff'): staff('mends')
s.save()
