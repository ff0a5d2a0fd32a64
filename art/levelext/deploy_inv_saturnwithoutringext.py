"""Saturn without his ring. Its groove is the lock of what he hides."""
import items
from views import *

NAME = 'deploy_inv_saturnwithoutringext'
X, Y, K = 320, 216, 3.6


def him(**look): s.lay(items.planet, X, Y, K, high=1.8, **look)


s = case(NAME, 'extra', 'wall', .14)
with s.g(f'spr_{NAME}_body'):
    s.shadow(X + 14, Y + 36 * K, 150, 20, .5)
    him(ring=False)
with s.g(f'anm_{NAME}_hh_use_ring'):
    with s.g(at=(X, Y), turn=-18, scale=K):
        for op in (0, .85, 0):
            with s.still():
                s.p('M-35 2Q0 17 35 2', 'none', BRIGHT, 7, op + .01)
                s.p('M-35 2Q0 17 35 2', 'none', BRIGHT, 13, op * .3 + .01)
with s.g(f'anm_{NAME}_use_ring_open_cache'):
    for away in in_steps(1, 0):
        with s.still(None, (120 * away, -120 * away)): s.lay(items.saturn_ring, X + 120 * away, Y - 120 * away, 3.2)
    for part in (0, 0, *in_steps(.05, 1)):
        with s.still(): him(opened=part)
with s.g(f'anm_{NAME}_close_cache'):
    for part in (*in_steps(1, .05), 0):
        with s.still(): him(opened=part)
with s.g(f'spr_{NAME}_cagedecoration2ext'): s.lay(items.sun_ornament, X, Y + 6, 1.3, high=.6)
with s.g(f'spr_{NAME}_saturnext'): him()
s.save()
