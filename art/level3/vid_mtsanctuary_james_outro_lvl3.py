"""Behind the branch another time begins. There, behind a locked door, somebody wakes."""
import cast
import rm_mtsanctuary as room
import sanctuary as own
from places import *

s = room.s = Place(CHAPTER['three'], room.s.back, room.s.eye, room.s.far, seed=11)


def bars(): s.p('M0 0H1366V70H0ZM0 660H1366V768H0Z', '#000000')


def the_door():
    room.hall()
    with s.g(at=(683, 370), scale=1.4):
        own.trunk(s)
        own.tree_door(s, True)
        own.fallen(s)
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .5), (s.m['dark'], 0), (s.m['dark'], .5)))


def go():
    """He holds the armour back."""
    room.hall()
    room.way_out()
    with room.at_tree(): own.boughs(s)
    room.tree()
    with room.at_tree():
        own.tree_door(s, True)
        own.fallen(s)
    room.tomb_chest()
    with room.at_front(): room.set_right()
    room.lid(True)
    with room.at_tree(): own.leaves(s)
    room.light()
    room.battle(6, 1.2)
    s.finish()


def wakes():
    """Far away, and it is night there."""
    s.shell('wood', 'boards', 'beams', wall_lit=.32, floor_lit=.3)
    door(s, 850, None, 130, 250, 'iron', 'iron')
    s.glow(850, 300, 170, 200, s.m['light'], .16)
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.3)
    s.glow(560, 300, 420, 340, s.m['lamp'][2], .3)
    with s.g(at=(560, 290), scale=.98): cast.anna(s, 'worried', 14)


with s.g('vid_mtsanctuary_james_outro_lvl3'):
    for start, picture in ((0, the_door), (.41, go), (.71, wakes)):
        with s.still(start):
            picture()
            bars()
s.save()
