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
SKIN = '#e8b890'


def lady(s, gown='#b8323a', hair='#5a2c1c'):
    """All guests are seen from behind, 200 tall, their soles at 0 0."""
    for k in (-1, 1): s.wire(f'M{k * 17} -142Q{k * 34} -118 {k * 26} -92', 9, SKIN)
    s.solid('M-18 -150Q0 -140 18 -150L13 -104Q34 -50 46 -4Q0 8 -46 -4Q-34 -50 -13 -104Z', gown)
    s.mark('M-6 -96Q-16 -50 -20 -6M6 -96Q16 -50 20 -6', INK, 2.4, .4)
    s.solid('M-13 -104H13V-96H-13Z', 'gold', 1.2)
    s.solid('M-7 -162H7V-146H-7Z', SKIN, 1.2)
    s.disc(0, -174, 16, hair, 18)
    s.disc(0, -192, 9, hair)


def gentleman(s, coat='#26243a', hair='#2a1a16'):
    for k in (-1, 1):
        s.solid(f'M{k * 2} -84H{k * 19}L{k * 17} -4H{k * 4}Z', '#1c1a28')
        s.solid(f'M{k * 3} -8H{k * 18}L{k * 21} 2H{k * 3}Z', '#0e0c14', 1.2)
        s.wire(f'M{k * 23} -146Q{k * 38} -116 {k * 28} -88', 13, coat)
    s.solid('M-27 -154Q0 -164 27 -154L20 -92L17 -44L3 -50L0 -84L-3 -50L-17 -44L-20 -92Z', coat)
    s.solid('M-8 -170H8V-156Q0 -150 -8 -156Z', '#f4ecdc', 1.2)
    s.disc(0, -182, 16, hair, 18)


def stands(who, x, y, high, turn=0, **look):
    with s.spot(x, y): s.grounded(high * .3, high * .14, high * .3)
    s.lay(who, x, y, high / 200, turn, high=0, **look)


def sits_in_chair():
    """One sees the head above the cloth."""
    x, y = room.CHAIR[0]
    with s.inside(rect(x - 60, y - 140, x + 60, y - 40)): s.lay(gentleman, x + 4, y + 106, 1, high=0, hair='#8d8398')
    with deck.far(s, *room.CHAIR): deck.deck_chair(s)


def guests():
    stands(gentleman, 300, 520, 196)
    stands(lady, 356, 506, 176, gown='#3d4a98')
    sits_in_chair()
    stands(gentleman, 906, 634, 288, 4, coat='#3a2438')
    stands(lady, 976, 640, 262, -5)
    s.wire('M946 444Q962 430 974 452', 12, '#3a2438')


def rows(x, y, size):
    """Their boat: Brown at the oars, the others look ahead."""
    with s.g(at=(x, y), scale=size):
        s.shadow(0, 130, 620, 60, .6)
        with s.inside(rect(-800, -900, 900, 60)):
            for who, x, pose in (('anna', 250, 'sit'), ('james', -40, 'sit'), ('brown', -330, 'desk')):
                with s.g(at=(x, -590)), cast.lit_by(s, '#94b4c4', 0.6): figures.side(s, who, pose, 'worried')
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
    with cast.lit_by(s, '#9cb4c4', 0.6): person(s, 376, 518, 208, cast.stand, 'brown', 'worried', ('hip', 'down'), turn=14)
    with cast.lit_by(s, '#9cb4c4', 0.6): person(s, 454, 512, 214, cast.stand, 'james', 'calm', ('down', 'hip'), turn=14)
    for x, y, rx, ry in ((280, 566, 240, 40), (760, 650, 300, 40)): s.glow(x, y, rx, ry, '#c8dcdc', .6)
    with cast.lit_by(s, '#8ca4b8', 0.65): person(s, 742, 650, 330, cast.back, 'anna')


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
