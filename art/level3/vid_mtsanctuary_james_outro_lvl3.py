"""Behind the branch our own time begins, and there James walks into a trap. Whoever wants him and Brown out of their
ropes finds the locks on the other side of the bars."""
import cast
import figures
import films
import mg_gettingout as trap
import rm_mtsanctuary as room
import sanctuary as own
import things
from places import *

s = room.s = trap.s = Place(own.COLOURS, room.s.back, room.s.eye, room.s.far, seed=11)
ROPE = trap.ROPE


def asleep():
    """He has only touched it. The way through the tree is open."""
    with s.g(at=(-330, -190), scale=1.36):
        room.hall()
        with room.at_tree(): own.boughs(s)
        room.tree()
        with room.at_tree():
            own.tree_door(s, True)
            own.fallen(s)
            own.leaves(s)
        with s.g(at=(720, 512 - 1326 * .185), scale=(-.185, .185)): figures.side(s, 'morpheus', 'stand', 'glad', True,
            fingers='open', arms=((34, 46), (10, 14)))
        with s.g(at=(472, 556 - 105 * .23), scale=.23): figures.lie(s, 'knight', crest=own.crest)
        s.glow(560, 470, 170, 80, '#b9a0f0', .7)
        with s.g(at=(872, 566 - 1326 * .185), scale=.185): figures.side(s, 'james', 'run', 'worried')


def sits(who, x, y, size, way, arms=((-30, -60), (-26, -52))):
    with s.g(at=(x, y), scale=(size * way, size)): figures.side(s, who, 'floor', 'worried', ahead=way < 0, arms=arms)


def tied(x, y, size):
    """Back to back."""
    sits('brown', x - 150 * size, y, size, -1)
    sits('james', x + 150 * size, y, size, 1)
    ropes(x, y, size, 270)


def cellar():
    """Where the tree has led him. One is there before him, and one behind him."""
    s.shell('stone', 'flags', 'vault')
    s.p(rect(0, 0, 1366, 768), '#0c0a1e', op=.45)
    s.glow(360, 420, 300, 320, own.CYAN, .5)
    with s.g(at=(360, 420), scale=1.7): own.tree_door(s, True)
    with s.g(at=(560, 236), scale=.3): figures.side(s, 'james', 'walk', 'worried')
    s.glow(860, 420, 240, 260, s.m['lamp'][3], .3)
    sits('brown', 880, 150, .35, -1, ((-16, 2), (-12, 6)))
    ropes(871, 150, .35, 128)


def ropes(x, y, size, wide):
    for i in range(5):
        s.wire(f'M{n(x - wide * size)} {n(y + (950 + 62 * i) * size)}q{n(wide * size)} {n(70 * size)} '
            f'{n(2 * wide * size)} 0', 24 * size, ROPE, 1.4)


def caught():
    trap.hall()
    s.glow(1010, 300, 260, 300, '#a070e0', .5)
    tied(560, 190, .33)
    person(s, 1000, 620, 400, cast.stand, 'dark', 'glad')
    s.p('M0 596Q170 582 340 596T680 596T1020 596T1366 596V768H0Z', s.down(('#5aa8c8', .6), ('#183a5c', .9)))
    for x in range(40, 1340, 170): s.p(f'M{x} 618q34 -10 68 0', 'none', '#bfe8f4', 3, .7)


def the_other_side():
    """A grate in the wall, the two behind it, and the board that holds their ropes."""
    s.shell('stone', 'flags', 'vault', wall_lit=.36)
    hole = rect(300, 170, 640, 470)
    s.p(rect(286, 156, 654, 484), s.t('stone', .62), s.t('stone', .02), 3)
    with s.inside(hole):
        s.p(hole, s.down('#3f6a86', '#122a40'))
        tied(470, 140, .32)
        s.p(rect(300, 420, 640, 470), '#5aa8c8', op=.8)
    for x in range(328, 640, 44): s.wire(f'M{x} 166V474', 10, 'iron')
    with s.g(at=(1010, 300), scale=.62), s.g(at=(-trap.BOARD[0], -trap.BOARD[1])):
        trap.frame()
        trap.ways(0)
        for x, y in ((589, 238), (421, 332), (421, 425)):
            with s.g(at=(x + 171, y)): trap.lock(s)
    s.glow(1010, 300, 260, 260, s.m['lamp'][3], .35)
    with s.g(at=(800, 268), scale=.31): figures.side(s, 'anna', 'talk', 'worried',
        hold=lambda s, x, y: s.lay(things.james_connector, x, y, 1.7, high=0))


with s.g('vid_mtsanctuary_james_outro_lvl3'):
    for start, picture in ((0, asleep), (.192, cellar), (.542, caught), (.805, the_other_side)):
        with s.still(start):
            picture()
            bars(s)
films.near(s, 'vid_mtsanctuary_james_outro_lvl3', lambda: films.leaves(s, s.m['leaf'], (-1,)),
    films.behind(s, 'dark', 1110, 440, 1),
    lambda: films.pillar(s, s.m['stone'], 60), lambda: films.pillar(s, s.m['stone'], 1300))
s.save()
