"""Three agents follow dark Vozo to the old liner. On deck they see her as she sailed: lamps, music, people at the rail.
Then only the fog is on board."""
import cast
import figures
import films
import level3.rm_linerdeck as room
import linerdeck as deck
import office
from places import *

s = room.s = Place(deck.COLOURS, room.s.back, room.s.eye, room.s.far, seed=4)


def sits_in_chair():
    """One sees the head above the cloth."""
    x, y = room.CHAIR[0]
    with s.inside(rect(x - 60, y - 140, x + 60, y - 40)), s.g(at=(x + 4, y - 74), scale=.13):
        cast.gentleman(s, H=cast.HAIR['silver'])
    with deck.far(s, *room.CHAIR): deck.deck_chair(s)


def guests():
    """All of them look at the sea."""
    with cast.lit_by(s, '#f4c0a0', .55):
        person(s, 300, 520, 208, cast.gentleman, cast.BLACK)
        person(s, 362, 508, 190, cast.lady, cast.NAVY, cast.HAIR['blond'])
        sits_in_chair()
        person(s, 898, 634, 304, cast.gentleman, cast.BLACK, cast.HAIR['black'], arms=('down', ((230, 330), (250, 420))))
        person(s, 984, 640, 280, cast.lady, cast.RED)


def rows(x, y, size):
    """Their boat: Brown at the oars, the others look ahead."""
    with s.g(at=(x, y), scale=size):
        s.shadow(0, 130, 620, 60, .6)
        with s.inside(rect(-800, -900, 900, 60)):
            for who, x, pose in (('anna', 250, 'sit'), ('james', -40, 'sit'), ('brown', -330, 'desk')):
                with s.g(at=(x, -590)), cast.lit_by(s, '#94b4c4', .6): figures.side(s, who, pose, 'worried')
        s.solid('M-600 -40Q-60 60 620 -90Q560 120 430 150H-440Q-560 120 -600 -40Z', '#7a4a34', 5)
        s.wire('M-600 -40Q-60 60 620 -90', 18, '#c98a58', 4)
        s.mark('M-540 40Q-40 110 560 0M-500 96Q-40 140 500 74', INK, 5, .5)
        s.wire('M-14 -300L-6 -278M22 -202L136 110', 20, '#a8784a', 3)  # his hands are around it
        s.solid('M110 100L158 84L202 194L154 212Z', '#a8784a', 4)


def row_out():
    s.p(rect(0, 0, 1366, 440), s.down('#060f16', '#1c3c4a', '#5a8f98'))
    s.glow(330, 170, 150, None, '#dcf0f0', .6)
    s.oval(330, 170, 40, None, '#eef0fb')
    with s.g(at=(910, 424), scale=1.24): office.liner(s, .12, False)
    s.p(rect(0, 426, 1366, 768), s.down('#4d8490', '#16323f', '#060f16'))
    for x, y, rx, ry, op in ((900, 430, 560, 60, .7), (300, 440, 500, 46, .5), (700, 360, 700, 90, .3)):
        s.glow(x, y, rx, ry, '#c0dcdc', op)
    for i in range(46):
        x, y = i * 397 % 1366, 446 + i * 71 % 210
        s.p(f'M{x} {y}q{10 + y // 30} -5 {20 + y // 15} 0', 'none', '#a8ccd0', 2.4, .45)
    for x, y, k in ((1120, 452, 1), (640, 446, .7), (900, 470, .5)):  # what she has torn off
        s.facets([(x - 80 * k, y + 10 * k), (x - 40 * k, y - 30 * k), (x + 6 * k, y - 16 * k), (x + 40 * k, y - 40 * k),
            (x + 84 * k, y + 10 * k)], 30 * k, ICE['berg'], .6, .3, .2, seed=int(x))
    s.p(rect(0, 150, 1366, 470), s.down(('#a8ccd0', 0), ('#a8ccd0', .34), ('#a8ccd0', .5), ('#a8ccd0', 0)))
    for x, y, rx, ry, op in ((900, 404, 520, 44, .9), (1150, 300, 380, 44, .7), (600, 340, 330, 34, .6),
            (860, 236, 300, 30, .5)): s.glow(x, y, rx, ry, '#cfe4e4', op)
    rows(430, 560, .36)


def those_who_are_here():
    """Two stay with the boat, one goes on."""
    with cast.lit_by(s, '#9cb4c4', .6): person(s, 376, 518, 208, cast.stand, 'brown', 'worried', ('hip', 'down'), turn=14)
    with cast.lit_by(s, '#9cb4c4', .6): person(s, 454, 512, 214, cast.stand, 'james', 'calm', ('down', 'hip'), turn=14)
    for x, y, rx, ry in ((280, 566, 240, 40), (760, 650, 300, 40)): s.glow(x, y, rx, ry, '#c8dcdc', .6)
    with cast.lit_by(s, '#8ca4b8', .65): person(s, 742, 650, 330, cast.back, 'anna')


with s.g('vid_linerdeck_past_ship'):
    with s.still():
        row_out()
        bars(s)
    with s.still(.37):
        room.scenery(True, True)
        guests()
        room.near()
        s.glow(683, 330, 760, 420, '#ffc070', .34)
        bars(s)
    with s.still(.67):
        room.scenery(False, True)
        for x, y, rx, ry, op in ((300, 430, 620, 150, .7), (1000, 470, 700, 170, .6), (640, 600, 900, 130, .6)):
            s.glow(x, y, rx, ry, '#b6d2d4', op)
        those_who_are_here()
        room.near()
        bars(s)
films.near(s, 'vid_linerdeck_past_ship', lambda: films.mist(s, '#a8ccd0', .5), lambda: films.flakes(s, 26, '#ffd98a',
    3),
    lambda: films.mist(s, '#b6d2d4', .6))
s.save()
