"""The sword. The globe goes into its hilt, pushes out what somebody had hidden there, and the blade glows."""
import items
from views import *

NAME = 'deploy_inv_sword'
X, Y, K = 336, 176, 4
HILT = X - 20 * K, Y


def sword(globe=False): s.lay(items.sword, X, Y, K, high=1.6, globe=globe)
def eye(x, y): s.lay(items.glass_eye, x, y, .92, high=1)


s = case(NAME, 'one')
with s.g(f'spr_{NAME}_body'): sword()
with s.g(f'anm_{NAME}_hh'): gap(s, *HILT, 62)
with s.g(f'anm_{NAME}_ball'):
    with s.still(): sword()
    with s.still(.35):
        sword()
        s.lay(items.power_globe, *HILT, .8, high=1)
    with s.still(.7):
        sword(True)
        eye(420, 326)
s.moves(f'anm_{NAME}_ball', items.power_globe, (0, HILT[0] - 30, HILT[1] - 96, -20), (.3, *HILT), size=.8, end=.35)
with s.g(f'spr_{NAME}_enhancedsword'): sword(True)
with s.g(f'spr_{NAME}_eye'): eye(420, 326)
s.save()
