"""The armour from near: it holds an axe and a gem, and hides something behind its face."""
import dim
import items
import sanctuary as own
from places import *

s = Place(own.COLOURS, (-80, -80, 840, 560), (380, 260), 900, seed=11, w=760, h=520)


def inside():
    """All is drawn around its eyes."""
    return s.g(at=(380, 232), scale=.7)


def place():
    with s.g('zz_armour'):
        s.shell('stone', 'flags', 'plain', wall_lit=.36, wall_tall=62)
        with s.quiet(.25, .6): banner(s, 610, -20, 150, 440, 'cloth2', 3)
        dim.pool(s, 330, 230, 300, .95, .8, .2)
        torch(s, 66, 250, 120)
        for x, turn in ((700, -150), (724, -120), (748, -90), (690, -100)): leaf(s, x, 536, 120, turn, .3, lit=.2)
    with s.g('spr_armour_knight'), inside(): own.armour(s)
    with s.g('spr_armour_battleaxe'), inside(): own.axe(s)
    with s.g('anm_armour_anm_feathers_hh'):
        for low in in_steps(0, 20, 0):
            with s.still(), inside(): own.holder(s, low)
    with s.g('anm_armour_anm_feathers_use'):
        for up, part in (*((up, 0) for up in in_steps(50, 0)), *((0, part) for part in in_steps(.05, 1))):
            with s.still(), inside():
                if part: own.open_face(s, part)
                own.feather(s, up)
    with s.g('anm_armour_anm_hearts_hh'):
        for glow in (0, .7, 0):
            with s.still(), inside():
                own.hollow(s, glow)
                own.fingers(s)
    with s.g('anm_armour_anm_hearts_use'):
        for glow, open in ((0, False), (.8, False), (.8, True), (.4, True)):
            with s.still(), inside():
                own.heart(s, glow)
                own.fingers(s, open)
    with s.g('spr_armour_spherekey'), inside(): s.lay(items.sphere_key, 44, 58, .86, 14, high=.6)
    with s.g('spr_armour_tombchestshard'), inside(): s.lay(items.crystal_shard, -30, 60, .84, -8, high=.6)
    with s.g('spr_armour_light'), inside():
        s.glow(*own.GEM, 150, 150, '#ffd860', .7)
        s.oval(*own.GEM, 70, None, '#ffe9a0', op=.25)
    with s.g('spr_armour_glowinggem'), inside(): own.gem(s)
    s.save()


place()
