"""The lid moves. Somebody climbs out, and stretches."""
import cast
import films
import rm_mtsanctuary as room
from places import *

s = room.s = Place(room.own.COLOURS, room.s.back, room.s.eye, room.s.far, seed=11)


def climbs_out():
    """What the chest hides of him is not drawn."""
    x, y, _ = room.TOMB
    with s.g(at=(683 - x * 1.7, 470 - (y - 90) * 1.7), scale=1.7):
        room.hall()
        room.tomb_chest()
        with room.at_front(): room.set_right()
        s.glow(x + 16, 400, 130, 150, '#b9a0f0', .6)
        with s.inside(rect(x - 200, 0, x + 200, y - 104)): room.morpheus(x + 24, y + 96, 326, 'calm', ('out', 'up'))
        room.lid(True)


def thanks():
    with s.g(at=(-560, -170), scale=1.4):
        room.hall()
        room.tree()
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .55), (s.m['dark'], .1), (s.m['dark'], .4)))
    s.glow(683, 320, 460, 360, '#8a78e0', .35)


with s.g('vid_mtsanctuary_morpheus_is_free'):
    for start, picture in ((0, climbs_out), (.5, thanks)):
        with s.still(start):
            picture()
            bars(s)


def he():
    with s.g(at=(683, 290), scale=1), cast.lit_by(s, '#c4d0d0', .4): cast.morpheus(s, 'glad')


films.near(s, 'vid_mtsanctuary_morpheus_is_free', lambda: (films.pillar(s, s.m['stone'], 50), films.flakes(s, 30,
    '#cfc0ff', 3, .7)), he)
s.save()
