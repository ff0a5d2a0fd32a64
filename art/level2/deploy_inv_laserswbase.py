"""The laser saw. A crystal, a battery and a switch are missing; a broken stun device holds the battery."""
import items
from level1 import items as earlier
from views import *

NAME = 'deploy_inv_laserswbase'
X, Y, K = 320, 250, 2.9


def lay(*parts, high=0, x=0, y=0):
    for part in parts: s.lay(part, X + x, Y + y, K, high=high)


def comes(name, part, x, y):
    """From beside, then into its place."""
    with s.g(f'anm_{NAME}_{name}'):
        with s.still(0, (x, y)): lay(part, high=2, x=x, y=y)
        with s.still(.5, (0, 0)): lay(part)


s = case(NAME, 'two')
with s.g(f'spr_{NAME}_body'): lay(items.saw_base, high=1.6)
for name, x, y, r in (('crystal', -60, 22, 64), ('shocker', 26, -18, 62), ('switch', 14, -52, 50), ('screwdriver', 26, -18,
    62)):
    with s.g(f'anm_{NAME}_hh_for_{name}'): gap(s, X + x * K, Y + y * K, r)
comes('using_of_crystal', items.saw_crystal, -30, 70)
comes('using_of_shocker', items.saw_stunner, 60, -60)
with s.g(f'vid_{NAME}_screwdriver'):
    for start, x, y in ((0, 96, -78), (.5, 34, -30)):
        with s.still(start):
            lay(items.saw_stunner)
            s.lay(earlier.nano_screwdriver, X + 26 * K + x, Y - 18 * K + y, 1.5, 135, high=2)
comes('using_of_battery', items.saw_battery, 40, -40)
comes('using_of_switch', items.saw_switch, 20, -50)
with s.g(f'anm_{NAME}_switch_and_lasers'):
    with s.still(): lay(items.saw_switch)
    with s.still(.4):
        lay(items.saw_switch)
        s.glow(X - 24 * K, Y + 22 * K, 150, 60, '#ff4a66', .5)
        lay(items.saw_rays)
    with s.still(.7): lay(items.saw_switch, items.saw_rays)
with s.g(f'spr_{NAME}_lasersaw'): lay(items.laser_saw, high=1.6)
s.save()
