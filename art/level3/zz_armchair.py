"""The captain of straw from near. He waits for his cap and his ring."""
import accomodationdeck as hall
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 440), (380, 180), 900, seed=6, w=760, h=520)


def here(): return s.g(at=(380, 266))


def photo_small():
    with s.g(at=(180, 448), turn=-12, scale=.24): hall.crew_photo(s)


with s.g('zz_armchair'):
    hall.panelled(s, 380, -13)
    hall.moon_from(s, 640, -40)
    s.shadow(430, 500, 300, 30, .8)
    s.p('M330 450V170Q330 40 480 34Q634 30 640 190V300Q676 300 676 350V450Z', s.m['dark'], op=.42)  # his shadow on the wall
    dim.pool(s, 330, 200, 330, .9, .76)
    dim.gas_lamp(s, 112, 128)
    dim.fern(s, 748, 530, 230, 4)
with s.g('spr_armchair_chair'), here():
    hall.captain(s)
    hall.closed_hand(s)
with here():
    hall.glows(s, 'anm_armchair_hat_hh', *hall.HEAD, 90, 80)
with s.g('anm_armchair_hat_use'):
    for i, up in enumerate(in_steps(60, 0)):
        with s.still(.07 * i), here(): hall.cap_on(s, up)
    with s.still(.7), here():
        hall.open_coat(s)
        hall.cap_on(s)
with here(): hall.glows(s, 'anm_armchair_ring_hh', *hall.HAND, 64)
with s.g('anm_armchair_ring_use'):
    for start in (0, .45):
        with s.still(start), here(): hall.closed_hand(s)
    with s.still(.5), here(): hall.ring_hand(s)
s.moves('anm_armchair_ring_use', items.captain_ring, (0, hall.HAND[0] + 50, hall.HAND[1] - 80, 20), (.42, *hall.HAND), size=.6,
    at=(380, 266), end=.5)
with s.g('spr_armchair_krakententacle44'), here(): s.lay(items.tentacle, -50, 40, .9, high=0, which=4)
with s.g('spr_armchair_chessfigurine'), here(): s.lay(items.chess_captain, 28, 62, .8, high=0)
with s.g('spr_armchair_woodpanelpiece1'), here(): s.lay(items.panel_piece, 146, 24, 1.1, which=1)
with s.g('spr_armchair_photo'): photo_small()
with s.g('spr_armchair_photo_big'), s.g(at=(380, 250), scale=1.1): hall.crew_photo(s)
s.save()
