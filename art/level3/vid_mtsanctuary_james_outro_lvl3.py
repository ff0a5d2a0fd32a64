"""Behind the branch our own time begins, and there James walks into a trap. Whoever wants him and Brown out of their
ropes finds the locks on the other side of the bars."""
import itertools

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
        with s.g(at=(720, 512 - 1326 * .185), scale=(-.185, .185)), cast.lit_by(s, '#b4c4bc', .5):
            figures.side(s, 'morpheus', 'stand', 'glad', True,
            fingers='open', arms=((34, 46), (10, 14)))
        with s.g(at=(472, 556 - 105 * .23), scale=.23), cast.lit_by(s, '#9cb4a4', .5):
            figures.lie(s, 'knight', crest=own.crest)
        s.glow(560, 470, 170, 80, '#b9a0f0', .7)
        with s.g(at=(872, 566 - 1326 * .185), scale=.185), cast.lit_by(s, '#a0b8a8', .45): figures.side(s, 'james',
            'run', 'worried')


def sits(who, x, y, size, way):
    """On the floor, his arms along his sides."""
    with s.g(at=(x, y), scale=(size * way, size)), cast.lit_by(s, '#a8b0a8', .55):
        figures.side(s, who, 'floor', 'worried', ahead=way < 0, arms=((-10, 22), (-14, 16)))


def tied(x, y, size):
    """Back to back."""
    sits('brown', x - 84 * size, y, size, -1)
    sits('james', x + 84 * size, y, size, 1)
    ropes(x, y, size, (-208, 2, cast.GREEN), (2, 212, cast.NAVY))


def cellar():
    """Where the tree has led him. One is there before him, and one behind him."""
    s.shell('stone', 'flags', 'vault')
    s.p(rect(0, 0, 1366, 768), '#0c0a1e', op=.45)
    s.glow(360, 420, 300, 320, own.CYAN, .5)
    with s.g(at=(360, 420), scale=1.7): own.tree_door(s, True)
    with s.g(at=(560, 236), scale=.3), cast.lit_by(s, '#8ec4bc', .5): figures.side(s, 'james', 'walk', 'worried')
    s.glow(860, 420, 240, 260, s.m['lamp'][3], .3)
    sits('brown', 880, 150, .35, -1)
    ropes(880, 150, .35, (-122, 82, cast.GREEN))


def ropes(x, y, size, *coats):
    """Around those who sit there. They press into each coat, from its left to its right edge, and the cloth swells
    between them and falls into folds."""
    rows = (330, 0), (376, 9), (422, -5), (468, 6)  # how high each turn begins, and how far it then falls
    (left, _, one), (_, right, other) = coats[0], coats[-1]
    with s.g(at=(x, y + 554 * size), scale=size):
        for edge, way, colour in ((left, -1, one[3]), (right, 1, other[1])):
            for (a, _), (b, _) in zip(rows, rows[1:]):
                on, out = edge - way * 14, edge + way * 18
                s.p(f'M{on} {a}C{out} {a} {out} {b} {on} {b}', colour, INK, 3.4)
        for (row, _), (a, b, R) in itertools.product(rows, coats):
            for part, lean in ((.2, -8), (.42, 5), (.66, -4), (.86, 9)):
                for down in (34, -30):
                    fold = f'M{n(a + (b - a) * part)} {row + 16}q{lean} {down / 2:.0f} {n(lean * 2.4)} {down}'
                    s.p(cast.brushed(fold, 8), R[0], op=.45)
        for row, fall in rows:
            d = f'M{left} {row}' + ''.join(f'Q{(a + b) / 2} {row + 34 + fall} {b} {row + fall}' for a, b, _ in coats)
            with s.g(at=(4, 12)): s.p(d, 'none', '#070a18', 18, .4)
            s.wire(d, 15, ROPE, 3.6)
        with s.g(at=(left * .5, 420)):  # the knot
            for end in ('M0 6Q-30 50 -20 96', 'M4 6Q34 40 30 78'): s.wire(end, 13, ROPE, 3.6)
            s.disc(0, 0, 22, ROPE, 19, 3.6)
            s.mark('M-16 -8Q0 4 14 14M-10 12Q4 2 18 -4', '#7a5428', 4, .9)


def caught():
    trap.hall()
    s.glow(1010, 300, 260, 300, '#a070e0', .5)
    tied(560, 190, .33)
    with cast.lit_by(s, '#b0a0e0', .4): person(s, 1000, 620, 400, cast.stand, 'dark', 'glad')
    s.p('M0 596Q170 582 340 596T680 596T1020 596T1366 596V768H0Z', s.down(('#5aa8c8', .6), ('#183a5c', .9)))
    for x in range(40, 1340, 170): s.p(f'M{x} 618q34 -10 68 0', 'none', '#bfe8f4', 3, .7)


def the_other_side():
    """A grate in the wall, the two behind it, and the board that holds their ropes."""
    s.shell('stone', 'flags', 'vault', wall_lit=.36)
    hole = rect(300, 170, 640, 470)
    s.p(rect(286, 156, 654, 484), s.t('stone', .62), s.t('stone', .02), 3)
    with s.inside(hole):
        s.p(hole, s.down('#3f6a86', '#122a40'))
        tied(482, 140, .32)
        s.p(rect(300, 452, 640, 470), '#5aa8c8', op=.8)
    for x in range(328, 640, 44): s.wire(f'M{x} 166V474', 10, 'iron')
    with s.g(at=(1010, 300), scale=.62), s.g(at=(-trap.BOARD[0], -trap.BOARD[1])):
        trap.frame()
        trap.ways(0)
        for x, y in ((589, 238), (421, 332), (421, 425)):
            with s.g(at=(x + 171, y)): trap.lock(s)
    s.glow(1010, 300, 260, 260, s.m['lamp'][3], .35)
    with s.g(at=(800, 262), scale=.294), cast.lit_by(s, '#a8b8ac', .5): figures.side(s, 'anna', 'talk', 'worried',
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
