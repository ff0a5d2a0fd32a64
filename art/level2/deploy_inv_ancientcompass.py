"""The ancient compass. Its lid opens, a coin lies where the scale belongs, and the needle turns upon the scale."""
import items
from views import *

NAME = 'deploy_inv_ancientcompass'
X, Y, K = 320, 210, 3
BOWL = X + 9 * K, Y + 9 * K


def compass(*inside): s.lay(items.compass, X, Y, K, high=1.6, inside=inside)
def within(thing, size, x=0, y=0, turn=0, high=.3): s.lay(thing, BOWL[0] + x, BOWL[1] + y, size * K, turn, high=high)


def opening(wide):
    """The lid comes up towards us, and lies down beyond the bowl. `wide` is 1 when it is shut."""
    def lid():
        there = 13 * (1 - wide) * K
        with s.g(at=(BOWL[0] - there, BOWL[1] - there), turn=-45):
            for r, colour in ((41, '#b0663c' if wide > 0 else items.PATINA), (33, items.PATINA if wide > 0 else '#357064')):
                s.oval(0, 0, r * K, r * K * abs(wide) + 2, colour, INK, 2.4)
    if wide < 0: lid()
    s.lay(items.compass, X, Y, K, high=1.6, lid=None)
    if wide > 0: lid()


s = case(NAME, 'two')
with s.g(f'spr_{NAME}_body'): s.lay(items.compass, *BOWL, K, high=1.6, lid=True)
with s.g(f'anm_{NAME}_opening_of_compass'):
    with s.still(): s.lay(items.compass, *BOWL, K, high=1.6, lid=True)
    for i, turned in enumerate(in_steps(24, 160)):
        with s.still(.2 + i * .07): opening(math.cos(math.radians(turned)))
    with s.still(.8): compass()
with s.g(f'spr_{NAME}_vikingscoin'): within(items.coin, .76)
with s.g(f'anm_{NAME}_hh_for_scale'): gap(s, *BOWL, 112)
with s.g(f'anm_{NAME}_using_of_skale'):
    with s.still(0, (BOWL[0] + 34, BOWL[1] - 60, 30)): within(items.scale, .8, 34, -60, 30, 2.4)
    with s.still(.5, (*BOWL, 0)): within(items.scale, .78)
with s.g(f'anm_{NAME}_hh_for_nodus'): gap(s, *BOWL, 60)
with s.g(f'anm_{NAME}_using_for_nodus'):
    for start, y, turn, high in ((0, -70, 150, 2.4), (.35, 0, 100, .5), (.6, 0, 20, .5), (.8, 0, 35, .5)):
        with s.still(start, (BOWL[0], BOWL[1] + y, turn)): within(items.needle, .6, 0, y, turn, high)
with s.g(f'spr_{NAME}_compass'): compass('scale', 'needle')
s.save()
