"""How one comes aboard the liner: a door in her white side, and a gangway up to it."""
import cast
import figures
import office
from kit import *

FOOT, DOOR = (300, 622), (870, 506)
WOOD, SNOW, WARM = ICE['wood'], ICE['snow'], ICE['warm']


def side_of_ship(s, lit=1):
    """So near that one sees two decks of her. An open door shines between the portholes."""
    s.p('M-20 -20H1386V540H-20Z', s.slant('#f4fbff', '#b9d6e4', '#6f9ab8'))
    # The promenade: a roof on posts, and lit windows behind it
    s.p('M-20 60H1386V196H-20Z', s.down('#0c1730', '#22406a'))
    for x in range(-30, 1386, 118):
        s.glow(x + 56, 150, 80, 70, WARM[3], .5 * lit)
        s.p(rounded(x + 22, 106, x + 90, 190, 8), s.down('#fff4cf', WARM[4], WARM[3]), INK, 2.6)
        s.p([(x + 56, 106), (x + 56, 190)], 'none', INK, 2.4)
    for x in range(30, 1386, 236):
        s.p([(x, 66), (x + 13, 66), (x + 13, 206), (x, 206)], s.across('#ffffff', '#8fb3cc'), INK, 2.4)
    for y in (176, 196): s.p([(-20, y), (1386, y)], 'none', '#f4fbff', 4)
    for x in range(-20, 1386, 26): s.p([(x, 176), (x, 210)], 'none', '#f4fbff', 2.4)
    s.p('M-20 208H1386V224H-20Z', s.down('#ffffff', '#7fa6c0'), INK, 2.4)
    # Plates and their rivets
    for y in (318, 424):
        s.p([(-20, y), (1386, y)], 'none', '#5f87a6', 2.4, .8)
        for x in range(-10, 1386, 22): s.oval(x, y - 7, 1.8, None, '#5f87a6', op=.7)
    for row, y in enumerate((270, 376)):
        for x in range(40 + row * 59, 1386, 118):
            if row and abs(x - DOOR[0] - 46) < 220: continue
            s.glow(x, y, 54, 54, WARM[3], .4 * lit)
            s.oval(x, y, 27, None, s.slant('#fff0b8', '#c9954a', '#6a4418'), INK, 3)
            s.oval(x, y, 18, None, s.round('#fffbe0', WARM[4], WARM[3]), INK, 2.4)
            s.p(f'M{x - 9} {y - 8}q6 -6 13 -4', 'none', '#ffffff', 3)
    # The hull below is dark, as from afar
    s.p('M-20 520Q683 540 1386 516V790H-20Z', s.across('#3d5f80', '#1d3350', '#0c1424'), INK, 3)
    s.p('M-20 532Q683 552 1386 528', 'none', '#f4fbff', 7)
    x, y = DOOR[0] + 46, DOOR[1] + 4
    s.p(rounded(x - 74, y - 206, x + 74, y + 6, 20), s.across('#ffffff', '#98c1d8'), INK, 3)
    d = rounded(x - 58, y - 192, x + 58, y + 4, 14)
    s.p(d, s.down('#fff4cf', '#ffd98a', '#c87a3a'), INK, 3)
    with s.inside(d):
        s.p([(x - 60, y - 30), (x + 60, y - 30), (x + 60, y + 10), (x - 60, y + 10)], s.down('#b5523a', '#6a2a24'))
        s.glow(x, y - 150, 60, 60, '#ffffff', .9)
    s.glow(x, y - 80, 260, 230, WARM[3], .45)
    with s.g(at=(x + 146, y - 110)):  # a life belt beside it
        s.oval(0, 0, 36, None, 'none', INK, 25)
        s.oval(0, 0, 36, None, 'none', '#f4fbff', 19)
        s.put('  <g stroke-dasharray="28 28.5">')
        s.oval(0, 0, 36, None, 'none', '#c8403a', 19)
        s.put('  </g>')


def at(t): return tuple(a + (b - a) * t for a, b in zip(FOOT, DOOR))


def rail(s, up, colour):
    (x0, y0), (x1, y1) = FOOT, DOOR
    for i in range(8):
        x, y = at(i / 7)
        for ink, w in ((INK, 8), (colour, 4.4)): s.p([(x, y - up), (x, y - up - 74)], 'none', ink, w)
    for ink, w in ((INK, 10), ('#d8a850', 6)): s.p([(x0 - 12, y0 - up - 72), (x1, y1 - up - 76)], 'none', ink, w)


def gangway(s, who):
    """`who`: name, how far up from 0 to 1, and what else figures.side knows."""
    rail(s, 16, SNOW[3])
    s.p([at(0), at(1), (DOOR[0], DOOR[1] + 26), (FOOT[0] - 10, FOOT[1] + 26)], s.down(WOOD[4], WOOD[2]), INK, 3)
    s.p([(FOOT[0] + 10, FOOT[1] - 20), (DOOR[0], DOOR[1] - 18), at(1), at(0)], s.across(WOOD[5], WOOD[4]), INK, 2.4)
    for i in range(1, 24):
        x, y = at(i / 24)
        s.p([(x, y - 1), (x + 8, y - 17)], 'none', WOOD[1], 2.4, .7)
    for name, t, how in who:
        (x, y), k = at(t), .158
        s.shadow(x + 8, y - 8, 50, 8, .5)
        with s.g(at=(x, y - 8 - 1326 * k), scale=k), cast.lit_by(s, '#c4ccdc', .5):
            figures.side(s, name, **dict(dict(pose='walk', mood='glad'), **how))
    rail(s, -8, SNOW[4])


def with_case(colour):
    """A suitcase in the near hand."""
    def hold(s, x, y): office.case(s, x, y + 142, 3.4, colour)
    return dict(hold=hold)
