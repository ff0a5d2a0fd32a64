"""The order's shield, without its crystal and its crest."""
import items
from views import *

NAME = 'deploy_inv_emptyshield'
X, Y, K = 320, 230, 2.9
GEM, CREST = (X, Y + 10 * K), (X, Y - 38 * K)


def shield(gem=False, crest=False): s.lay(items.shield, X, Y, K, high=1.6, gem=gem, crest=crest)


def gem(x=0, y=0, high=0):
    with s.g(at=(GEM[0] + x, GEM[1] + y)): s.lay(items.crystal, 0, 0, .44 * K, high=high)


def crest(y=0, high=0): s.lay(items.helmet, X, Y - 36 * K + y, .52 * K, high=high)


s = case(NAME, 'one')
with s.g(f'spr_{NAME}_body'): shield()
with s.g(f'anm_{NAME}_crystal_hh'): gap(s, *GEM, 62, 68)
with s.g(f'anm_{NAME}_helmet_hh'): gap(s, *CREST, 62, 52)
with s.g(f'anm_{NAME}_crystal'):
    with s.still(0, (90, -40)): gem(90, -40, 2)
    with s.still(.5, (0, 0)): gem()
    with s.still(.8):
        s.glow(*GEM, 96, 96, '#ff9ad8', .7)
        gem()
with s.g(f'anm_{NAME}_helmet'):
    with s.still(0, (0, -34)): crest(-34, 2)
    with s.still(.5, (0, 0)): crest()
with s.g(f'spr_{NAME}_mtshield'): shield(True, True)
s.save()
