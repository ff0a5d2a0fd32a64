"""The map tube. A latch opens it, the sheet in it looks empty, and the developer brings out a map."""
import items
import things
from level1 import items as earlier
from views import *

NAME = 'deploy_inv_mcgraydrawing'
TUBE, TURN = (146, 250), -40
SHEET, K = (430, 230), 2.5


def latch(x=24, y=-24, size=.8, high=.5): s.lay(earlier.latch, TUBE[0] + x, TUBE[1] + y, size, TURN, high=high)


def tube(shut):
    s.lay(items.tube, *TUBE, 2.2, TURN, high=1.6, shut=shut)
    if not shut: latch()


def sheet(seen): s.lay(items.forest_map, *SHEET, K, high=1.6, seen=seen)


def bottle(turn): s.lay(items.developer, SHEET[0] + 104, SHEET[1] - 116, 1.3, turn, high=2)


s = case(NAME, 'two')
with s.g(f'spr_{NAME}_body'): tube(True)
with s.g(f'anm_{NAME}_hh_old_key'): gap(s, TUBE[0] + 24, TUBE[1] - 22, 56)
with s.g(f'anm_{NAME}_old_key_use_open_tube'):
    for i in range(8, -1, -1):
        with s.still(.05 * (8 - i)):
            tube(True)
            latch(24 + 7 * i, -24 + 5.5 * i, .8 + .025 * i, .5 + .19 * i)
    with s.still(.7): tube(False)
with s.g(f'spr_{NAME}_forestmap'): sheet(False)
with s.g(f'spr_{NAME}_map_scroll'): s.lay(things.scroll, 218, 187, 1.5, TURN, tie=None)
with s.g(f'vid_{NAME}_developer'):
    with s.still():
        sheet(False)
        bottle(-100)
    with s.still(.3):
        sheet(False)
        bottle(-125)
        for x, y, r in ((-10, -20, 70), (40, 20, 50)):
            s.oval(SHEET[0] + x, SHEET[1] + y, r, r * .6, s.round((0, '#8fc8d8', .5), (1, '#8fc8d8', .05)))
    with s.still(.65): sheet(True)
with s.g(f'spr_{NAME}_map_paint'): sheet(True)
with s.g(f'anm_{NAME}_hh_developer'): gap(s, *SHEET, 150, 110)
s.save()
