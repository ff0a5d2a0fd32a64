"""Warm at last: Anna before the mirror, then before the ice."""
import cast
import films
import items
import rm_ballroom as room
import rm_frozenisland as island
from places import *

s = room.s = island.s = Place(CHAPTER['one'], (-260, -200, 1626, 640), (683, 300), 900, seed=6)


def mirror_anna(s, mood):
    """Her plait hangs over the same shoulder as before the glass."""
    with s.g(scale=(-1, 1)): cast.anna(s, mood)


def mirrored():
    s.shell('wood', 'chequer', 'plain', wall_lit=.42, floor_mat='paper', floor_mat2='wood')
    for x in (470, 1130): s.glow(x, 150, 320, 260, s.m['lamp'][3], .5)
    room.looking_glass(800, 366, 520, 610, mirror_anna, 'glad')
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .75), (s.m['dark'], 0), (s.m['dark'], 0), (s.m['dark'], .75)))
    bars(s)


def ready():
    """From the dark room into the moonlight."""
    with s.g(at=(-710, -50), scale=1.5):
        room.s = Place(CHAPTER['one'], (300, 116, 1010, 436), (650, 306), 900, within=s)
        room.hall()
        room.outside()
        room.torn_wall()
        room.far_ice()
        room.snow()
        room.ice()
        room.s = island.s = s
    s.glow(840, 260, 420, 330, s.m['light'], .4)
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .8), (s.m['dark'], .1), (s.m['dark'], 0), (s.m['dark'], .5)))
    s.shadow(600, 640, 130, 20, .7)
    with s.g(at=(600, 204), scale=.345), cast.lit_by(s, '#9cb2dc', .55): cast.back(s, 'anna')
    s.lay(items.climbing_hook, 666, 452, .9, 14, high=0)
    bars(s)


with s.g('vid_ballroom_dressing_up_vozo'):
    with s.still(): mirrored()
    with s.still(.5): ready()
films.near(s, 'vid_ballroom_dressing_up_vozo', films.behind(s, 'anna', 398, 330, 1.02, '#c89c7c'),
    lambda: (films.icicles(s), films.rocks(s, ICE['berg'], 150), films.flakes(s, 24, seed=3)))
s.save()
