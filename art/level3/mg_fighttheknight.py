"""The board game against the knight: he stands in his hall as one has met him, the board beside him."""
import items
import level3.rm_throneroom as room
from places import *

s = room.s = Place(CHAPTER['three'], (404, 128, 962, 420), (683, 292), 760, seed=8)
BLUE, RED = ('#9cc8ff', '#3f74d8', '#1a3580'), ('#ffa28a', '#cc3434', '#6a0f20')
CELLS = 571, 88, 1051, 564  # the edges of the six by six cells
KNIGHT = 396, 612, 530  # his feet, and how tall he is


def scenery():
    """The hall lies in the dark, so that the board is what one sees first. Behind it stands what he guards."""
    room.hall()
    at, up = dais(s, 683, 492, 372, 150, 3, 13, 20)
    with s.g('grm_fighttheknight_throneroom'): room.the_throne((at(0, 14), up), True)
    torch(s, s.strip(1046), 262, 82)
    with s.quiet(.2, .7):
        with room.at_tapestry():
            room.torn_tapestry()
            room.tapestry_remains()
        room.dummies()
    room.near()
    s.p(rect(0, 0, 1366, 768), s.down((s.m['dark'], .16), (s.m['dark'], .5)))
    s.glow(400, 250, 260, 300, s.m['light'], .3)


def board():
    x0, y0, x1, y1 = CELLS
    s.p(rect(x0 - 14, y0 - 4, x1 + 26, y1 + 30), s.m['dark'], op=.5)
    s.p(rect(x0 - 20, y0 - 20, x1 + 20, y1 + 20), s.slant(s.t('wood', .8), s.t('wood', .54), s.t('wood', .3)),
        s.t('wood', .02), 3)
    s.p(rect(x0 - 7, y0 - 7, x1 + 7, y1 + 7), s.t('wood', .08), s.t('gold', .66), 3)
    for x in (x0 - 13, x1 + 13):
        for y in (y0 - 13, y1 + 13): s.disc(x, y, 5, 'gold', None, 1.2)


def score():
    """It still stands there when the board has gone."""
    s.p(rect(514, 586, 1108, 624), s.down(s.t('wood', .5), s.t('wood', .2)), s.t('gold', .5), 2.4)


def knight(look='calm', lift=0, awake=True, **more):
    x, y, h = KNIGHT
    room.knight(awake, x, y - lift, h, mood=look, **more)


def beaten():
    """His sword falls and breaks, and his fire goes out."""
    with s.g('anm_fighttheknight_knight_win'):
        for start, look in ((0, {}), (.4, dict(look='worried')), (.56, dict(look='worried', glow='#8a4a2a')), (.72,
                dict(look='worried', glow='#3a2426')), (.88, dict(awake=False))):
            with s.still(start): knight(**dict(look, armed=False))
    x, y, h = KNIGHT
    point = x - 47 * h / 350, y - 6 * h / 350
    s.moves('anm_fighttheknight_knight_win', lambda s: room.sword(0, -146), (0, *point, 0), (.1, *point, 6), (.2, *point, 30),
        (.28, *point, 88), (.31, *point, 82), (.34, *point, 88), size=h / 350, end=.97)


def piece(p, x, tones):
    """A round plate in a golden ring."""
    p.oval(x, 50, 32, None, p.slant(GOLD[4], GOLD[2], GOLD[1]), INK, 2)
    p.oval(x, 50, 25.5, None, p.slant(*tones), INK, 1.8)


def pieces():
    """What the game lays onto the board, by name."""
    p = Sheet(1400, 200)
    with p.g('cell'): p.p(rect(13, 13, 87, 87), p.slant('#d9cdb4', '#b9a98c'), '#4d3125', 2)
    with p.g('gamer'):
        piece(p, 150, BLUE)
        p.p('M150 32L155 45L168 50L155 55L150 68L145 55L132 50L145 45Z', '#f2f8ff', INK, 1.4)
    with p.g('monster'):
        piece(p, 250, RED)
        p.p('M236 64V46Q236 33 250 33Q264 33 264 46V64L254 67V54H246V67Z', '#ffe3c4', INK, 1.6)
        p.p('M239 48H261', 'none', INK, 4)
    with p.g('gamer_light_icon'): p.oval(350, 50, 31, None, 'none', '#ffffff', 3, .7)
    for x, name, tones in ((450, 'gamer', BLUE), (650, 'monster', RED)):
        with p.g(name + '_emptyzone_light_1'):
            p.p(rect(x - 32, 18, x + 32, 82), tones[1], tones[2], 4, .85)
            p.oval(x, 50, 17, None, tones[0], '#ffffff', 3)
        with p.g(name + '_emptyzone_light_2'):
            p.p(rect(x + 68, 18, x + 132, 82), tones[0], tones[2], 4, .5)
            p.oval(x + 100, 50, 15, None, 'none', tones[2], 5)
    for y, name, tones in ((120, 'greenline', BLUE), (160, 'redline', RED)):
        with p.g(name): p.p(rect(10, y, 490, y + 16), p.down(*tones), INK, 1)
    with p.g('scale'): p.p('M600 120L607 126V142L600 148L593 142V126Z', p.slant(GOLD[5], GOLD[2]), INK, 1.6)
    return p


def place():
    with s.g('mg_fighttheknight'): scenery()
    with s.g('anm_fighttheknight_knight'): knight()
    beaten()
    with s.g('anm_fighttheknight_knight_lose'):
        for look, lift in (('calm', 0), ('talk', 7), ('calm', 1), ('talk', 7)):  # he laughs
            with s.still(): knight(look, lift, glow='#ffd04a')
    with s.g('spr_fighttheknight_brokensword'): s.lay(items.broken_sword, 540, 595, 1.1, 4, high=.3)
    with s.g('spr_fighttheknight_ironheart15'): s.lay(items.heart_piece, 668, 566, 1.2, which=1, high=.4)
    with s.g('grd_fighttheknight_score'): score()
    with s.g('grd_fighttheknight_board'): board()
    s.save()
    save_beside(pieces(), 'layers/pieces.svg')


if __name__ == '__main__': place()
