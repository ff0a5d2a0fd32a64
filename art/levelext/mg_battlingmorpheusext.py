"""The last battle, in the archives: Morpheus on the left, on the right a board of crystals, mirrors and rays."""
import archives as own
import cast
import items
from places import *

s = own.hall()
COLOURS = dict(lightblue='#7ae4ff', red='#ff3b3b', green='#4dff5c', yellow='#ffe438', magenta='#ff4fe6',
    blue='#3f6bff', darkgreen='#0c8a4a', white='#ffffff')
BOARD, APART = (651, 126), 76  # the middle of its first place, and from one place to the next
MAN = 400, 146
HAND = 531, 520


def scenery():
    own.walls(s, .3, (150, 20))
    s.finish()
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.46)
    s.glow(401, 330, 300, 340, '#8a5cf0', .5)


def way_back():
    """A door like the hall's other one, which the board hides. On narrow screens buttons lie below it."""
    own.way_to_corridor(s, s.strip(252))


def plate():
    """The corners hold nothing; sixteen places are for mirrors."""
    x, y = 841, 316  # on narrow screens the portraits begin where it ends
    s.p(rect(x - 242, y - 238, x + 242, y + 238), s.slant(s.t('wood', .5), s.t('wood', .24)), s.t('wood', .02), 4)
    s.p(rect(x - 233, y - 229, x + 233, y + 229), s.down('#10151f', '#1b2230'), s.t('gold', .7), 3)
    for u in (-190, 190):
        for v in (-190, 190):
            s.oval(x + u, y + v, 24, None, s.slant(*METAL['brass']), INK, 2.4)
            s.oval(x + u, y + v, 12, None, 'none', INK, 2, .6)


def field(column, row):
    x, y = BOARD[0] + APART * column, BOARD[1] + APART * row
    s.p(rect(x - 35, y - 35, x + 35, y + 35), s.slant('#3a4456', '#262e3d'), '#0a0d14', 2)
    s.p(f'M{x - 32} {y + 32}V{y - 32}H{x + 32}', 'none', '#5f6d85', 1.6, .7)  # open: no line that looks like a mirror


def man(mood, op=1):
    with s.g(at=MAN, scale=.37, op=op): cast.stand(s, 'morpheus', mood, ('heart', 'casts'), smoke=True)


def fades():
    """He becomes smoke, and the smoke goes."""
    with s.still(): man('worried')
    with s.still(.35):
        man('worried', op=.5)
        puffs(.5)
    with s.still(.7): puffs(.35)


def puffs(op):
    for x, y, r in ((-70, 250, 80), (60, 210, 90), (-20, 130, 80), (40, 60, 60), (-30, -10, 46)):
        s.glow(MAN[0] + x, MAN[1] + y, r * 1.5, r * 1.5, '#8a5cf0', op)


def laughs():
    with s.still(): man('glad')
    with s.still(.5): man('talk')


def sleeve(x, y):
    """James's arm, from below."""
    blue = cast.NAVY
    s.p([(x - 30, y + 40), (x + 30, y + 40), (x + 70, y + 270), (x - 36, y + 270)], s.slant(blue[4], blue[3], blue[1]),
        cast.INK, 3)
    s.p([(x - 35, y + 32), (x - 37, y + 58), (x + 41, y + 58), (x + 36, y + 32)], s.across(blue[5], blue[3], blue[2]),
        cast.INK, 3)


def fist(x, y):
    """Four fingers around what it holds."""
    skin = cast.SKIN['brown']
    for i in range(4):
        s.p(f'M{x - 30} {y - 22 + i * 15}q0 -9 12 -9h36q12 0 12 9q0 9 -12 9h-36q-12 0 -12 -9Z',
            s.slant(skin[4], skin[3], skin[2]), cast.INK, 2.6)


def open_hand(x, y):
    skin = cast.SKIN['brown']
    for u, v, turn in ((-26, -40, -24), (-8, -54, -7), (11, -54, 7), (28, -42, 22)):
        with s.g(at=(x + u, y + v), turn=turn):
            s.p('M-9 40V-16Q-9 -26 0 -26Q9 -26 9 -16V40Z', s.across(skin[4], skin[2]), cast.INK, 2.6)
    with s.g(at=(x - 36, y + 8), turn=-52):  # the thumb
        s.p('M-10 24V-24Q-9 -35 0 -35Q10 -35 10 -24V24Z', s.across(skin[4], skin[2]), cast.INK, 2.6)
    s.p(f'M{x - 34} {y - 16}Q{x} {y - 30} {x + 36} {y - 16}Q{x + 40} {y + 26} {x + 26} {y + 42}H{x - 26}'
        f'Q{x - 40} {y + 20} {x - 34} {y - 16}Z', s.slant(skin[4], skin[3], skin[1]), cast.INK, 2.6)


def raised():
    """The dagger shines more and more."""
    x, y = HAND
    for start, k in ((None, .5), (.4, 1)):
        with s.still(start):
            s.glow(x, y - 70, 170 * k, 190 * k, '#8ffff0', .9)
            sleeve(x, y)
            s.lay(items.banishing_dagger, x, y - 44, 1.5, high=0)
            fist(x, y + 2)


def lost():
    """It falls out of James's hand."""
    x, y = HAND
    for start, u, v, turn in ((None, 10, -60, 30), (.4, 50, 60, 130)):
        with s.still(start):
            sleeve(x, y)
            open_hand(x, y)
            s.lay(items.banishing_dagger, x + u, y + v, 1.1, turn, high=0)


def gem(p, x, colour):
    """A cut stone: eight sides, a table, and light from the upper left."""
    def ring(r): return [(x + r * math.cos(math.radians(a)), 50 + r * math.sin(math.radians(a)))
        for a in range(22, 382, 45)]
    out, table = ring(29), ring(17)
    p.p(out, colour, mix(colour, '#000000', .75), 3)
    for i in range(8):
        j, light = (i + 1) % 8, math.cos(math.radians(45 * i + 45 + 135))
        p.p([out[i], out[j], table[j], table[i]], mix(colour, '#ffffff' if light > 0 else '#000000', abs(light) * .42))
    p.p(table, colour, mix(colour, '#ffffff', .5), 1.6)
    p.p([(x - 10, 46), (x - 4, 38), (x + 4, 38), (x - 7, 52)], '#ffffff', op=.8)


def pieces():
    """What the game lays on the board, by its names."""
    p = Sheet(1000, 260)
    for i, (name, colour) in enumerate(COLOURS.items()):
        with p.g('gem_' + name): gem(p, 50 + i * 100, colour)
        with p.g('line_' + name):
            x = 50 + i * 100
            p.p(rect(x - 38, 145, x + 38, 155), mix(colour, '#000000', .3))
            p.p(rect(x - 38, 147, x + 38, 153), colour)
            p.p(rect(x - 38, 149, x + 38, 151), mix(colour, '#ffffff', .7))
    with p.g('mirror'):  # rises to the right
        for colour, w in ((INK, 17), ('#b98a44', 12), ('#e8f6ff', 6)): p.p([(875, 75), (925, 25)], 'none', colour, w)
        for x, y in ((875, 75), (925, 25)): p.oval(x, y, 8, None, p.slant(*METAL['gold'][:3]), INK, 2.4)
    return p


with s.g('mg_battlingmorpheusext'):
    scenery()
    with s.g('grm_battlingmorpheusext_archivesext'): way_back()
    with s.g('grd_battlingmorpheusext_board'): plate()
    for row in range(1, 5):
        for column in range(1, 5):
            with s.g(f'grd_battlingmorpheusext_field_{column}_{row}'): field(column, row)
with s.g('anm_battlingmorpheusext_morpheus_stat'): man('angry')
with s.g('anm_battlingmorpheusext_morpheus_defeat'): fades()
with s.g('anm_battlingmorpheusext_morpheus_win'): laughs()
with s.g('anm_battlingmorpheusext_hand_win'): raised()
with s.g('anm_battlingmorpheusext_hand_defeat'): lost()
s.save()
own.save_beside(pieces(), 'layers/pieces.svg')
