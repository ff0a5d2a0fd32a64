"""The statue of the sea from near: a king without his crown, his trident and his amulet. He is a door."""
import accomodationdeck as hall
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -90, 830, 500), (380, 200), 900, seed=6, w=760, h=520)


def here(): return hall.on_wall(s, 380, 260, 13)


def stills(name, *looks):
    """What is done there, one drawing after the other."""
    with s.g(name):
        for look in looks:
            with s.still(), here(): look()


with s.g('zz_statue_lvl3'):
    hall.panelled(s, 380, 13)
    hall.moon_from(s, 730, -60)
    dim.pool(s, 330, 210, 330, .95, .82)
    dim.gas_lamp(s, 112, 142)
    with here(): hall.slab_frame(s)
    dim.fern(s, 748, 530, 200, 5)
with s.g('spr_statue_lvl3_door'), here(): hall.king_with_all(s)
with s.g('spr_statue_lvl3_statue'), here():
    hall.king(s)
    hall.grip(s)
with s.g('spr_statue_lvl3_unloadedharpoon'): s.lay(items.gun, 112, 420, 1.3, 40)
with here():
    hall.glows(s, 'anm_statue_lvl3_crown_hh', *hall.CROWN, 70, 56)
    hall.glows(s, 'anm_statue_lvl3_trident_hh', *hall.TRIDENT, 56, 90)
    hall.glows(s, 'anm_statue_lvl3_seamulet_hh', *hall.AMULET, 56)
    hall.glows(s, 'anm_statue_lvl3_door_hh', *hall.SYMBOL, 74, 60)
for name, put in (('crown', hall.crown_on), ('trident', hall.trident_in), ('seamulet', hall.amulet_on)):
    stills(f'anm_statue_lvl3_{name}_use', *(lambda put=put, away=away: put(s, away) for away in in_steps(64, 0)))


def fist(op=0):
    hall.fist(s)
    if op: s.glow(*hall.FIST, 60, 60, s.m['lamp'][4], op)


stills('anm_statue_lvl3_hand_hh', fist, lambda: fist(.85), fist)


def hand_gives(draw):
    """The trident's own picture is gone by then."""
    hall.trident_in(s)
    draw(s)


stills('anm_statue_lvl3_hand_given', lambda: hand_gives(hall.fist), lambda: hand_gives(hall.open_hand))
with s.g('spr_statue_lvl3_phonesign12'), here(): s.lay(items.phone_sign, 92, -10, .8, high=0, half=1)
with s.g('spr_statue_lvl3_monogramg'), here(): s.lay(items.letter_g, 134, 0, .7, high=0)


def symbol_comes(x, y):
    hall.king_with_all(s, False)
    s.lay(items.ship_symbol, hall.SYMBOL[0] + x, hall.SYMBOL[1] + y, .9, x / 3)


stills('anm_statue_lvl3_door_open_1_click', *(lambda at=at: symbol_comes(*at) for at in in_steps((70, 50), (0, 0))),
    lambda: hall.king_with_all(s), lambda: hall.king_as_door(s))
stills('anm_statue_lvl3_door_open_2_click', *(lambda slid=slid: hall.king_as_door(s, 0, (slid, 0)) for slid in in_steps(0, 1)))
stills('anm_statue_lvl3_door_open_3_click', *(lambda slid=slid: hall.king_as_door(s, 0, (1, slid)) for slid in in_steps(0, 1)),
    *(lambda apart=apart: hall.king_as_door(s, apart, None) for apart in in_steps(4, 104)))
with s.g('spr_statue_lvl3_woodpanelpiece3'), here(): s.lay(items.panel_piece, 0, 120, 1.3, which=3)
s.save()
