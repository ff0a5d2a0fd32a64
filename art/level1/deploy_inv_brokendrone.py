"""The broken drone. It wants its ladder, its remote control and its blades."""
import items
from views import *

NAME = 'deploy_inv_brokendrone'
X, Y, K = 320, 196, 3
PLACES = dict(ladder=(0, 40, 74, 78), controller=(0, 0, 112, 74), blades=(0, -33, 230, 52))


def drone(parts='', body=True, y=0, high=0): s.lay(items.drone, X, Y + y, K, high=high, parts=parts, body=body)


s = case(NAME, 'one')
with s.g(f'spr_{NAME}_body'): drone(high=1.6)
for part, (x, y, rx, ry) in PLACES.items():
    with s.g(f'anm_{NAME}_{part}_hh'): gap(s, X + x * K, Y + y * K, rx, ry)
with s.g(f'anm_{NAME}_ladder_use'):
    with s.still(0, (0, 70)): drone('ladder', False, 70, 2)
    with s.still(.4, (0, 0)): drone('ladder', False)
with s.g(f'anm_{NAME}_contoller_use'):
    with s.still(): s.lay(items.remote_control, X + 120, Y + 90, 1.3, 8, high=2)
    with s.still(.5):
        drone('remote', False)
        s.lay(items.remote_control, X + 120, Y + 90, 1.3, 8, high=2)
    with s.still(.85): drone('remote', False)
with s.g(f'anm_{NAME}_blades_use'):
    with s.still(0, (0, -44)): drone('blades', False, -44, 2)
    with s.still(.4, (0, 0)): drone('blades', False)
with s.g(f'spr_{NAME}_drone'): drone('ladder remote blades')
s.save()
