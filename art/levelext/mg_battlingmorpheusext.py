"""The last battle, in the archives: Morpheus on the left, on the right a board of crystals, mirrors and rays."""
import archives as own
import cast
import castle
import films
import greenhouse
import items
from places import *

s = own.hall()
COLOURS = dict(lightblue='#7ae4ff', red='#ff3b3b', green='#4dff5c', yellow='#ffe438', magenta='#ff4fe6',
    blue='#3f6bff', darkgreen='#0c8a4a', white='#ffffff')
BOARD, APART = (677, 101), 86  # the middle of its first place, and from one place to the next
MAN = 420, 146
HAND = 551, 520


def scenery():
    own.walls(s, .3)
    s.finish()
    s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.46)
    s.glow(421, 330, 300, 340, '#8a5cf0', .5)


def way_back():
    """The hall's own door, between the shelves. On narrow screens buttons lie below it."""
    x, y = 236, 492
    s.p(arched(x, y, 92, 150, 46), s.t('stone', .7), s.t('stone', .02), 3)
    leaf = arched(x, y, 66, 134, 33)
    s.p(leaf, s.across(s.t('wood', .8), s.t('wood', .5)), s.t('wood', .02), 2.4)
    with s.inside(leaf):
        for u in (-11, 11): s.p([(x + u, y), (x + u, y - 134)], 'none', s.t('wood', .1), 2.4)
        for v in (30, 94): s.p(rect(x - 33, y - v - 6, x + 33, y - v + 6), s.t('iron', .6), s.t('iron', .02), 2)
    s.oval(x + 22, y - 62, 4, None, s.t('gold', .8), INK, 1.6)


def plate():
    """The corners hold nothing; sixteen places are for mirrors."""
    x, y = 892, 316
    s.p(rect(x - 274, y - 268, x + 274, y + 268), s.slant(s.t('wood', .5), s.t('wood', .24)), s.t('wood', .02), 4)
    s.p(rect(x - 265, y - 259, x + 265, y + 259), s.down('#10151f', '#1b2230'), s.t('gold', .7), 3)
    for u in (-215, 215):
        for v in (-215, 215):
            s.oval(x + u, y + v, 24, None, s.slant(*METAL['brass']), INK, 2.4)
            s.oval(x + u, y + v, 12, None, 'none', INK, 2, .6)


def field(column, row):
    x, y = BOARD[0] + APART * column, BOARD[1] + APART * row
    s.p(rect(x - 40, y - 40, x + 40, y + 40), s.slant('#3a4456', '#262e3d'), '#0a0d14', 2)
    s.p(f'M{x - 37} {y + 37}V{y - 37}H{x + 37}', 'none', '#5f6d85', 1.6, .7)  # open: no line that looks like a mirror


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


# ---- How it ends

def silent_hall():
    """His gown lies there, and nobody is in it. What was smoke drifts away from the dagger."""
    hall = own.hall_within(s)
    own.walls(hall, .5)
    hall.finish()
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="70%" r="62%"', ((0, s.m['dark'], 0), (1, s.m['dark'], .7))))
    for x, y, r in ((690, 400, 150), (610, 290, 120), (700, 200, 100), (820, 130, 80)): s.glow(x, y, r, r * .8, '#8a5cf0', .5)
    s.glow(683, 540, 430, 130, '#8ffff0', .5)
    empty_gown()
    s.lay(items.banishing_dagger, 816, 480, 1.8, 152)


def empty_gown():
    R = cast.DUSK
    s.shadow(660, 610, 380, 44, .8)
    d = smooth([(350, 600), (400, 560), (450, 566), (500, 510), (560, 524), (600, 478), (664, 492), (724, 486), (780, 530),
        (850, 540), (900, 576), (980, 590), (940, 622), (800, 616), (700, 634), (560, 620), (430, 632)], True)
    s.p(d, s.slant(R[4], (.4, R[3], 1), R[1]), cast.INK, 3.4)
    with s.inside(d):
        s.p('M560 520Q640 500 700 540Q760 590 840 640H640Q660 570 560 520Z', s.slant('#e4e9f5', '#9aa0c8', '#565a90'),
            cast.INK, 2.6)
        for fold in ('M600 484C560 530 500 560 380 606', 'M664 494C640 540 560 580 480 626', 'M724 490C740 540 800 580 930 600',
                'M700 500C700 550 730 590 760 630', 'M520 520C500 550 450 570 400 580'):
            s.p(cast.brushed(fold, 12), R[0], op=.7)
            with s.g(at=(-6, -5)): s.p(cast.brushed(fold, 7), R[5], op=.5)
    for x, y, turn in ((500, 556, -20), (566, 522, -8)):  # silver from his shoulder
        with s.g(at=(x, y), turn=turn):
            s.p('M-50 20C-46 -26 46 -26 50 20C20 4 -20 4 -50 20Z', s.slant('#ffffff', '#a9b2cf', '#4a5080'), cast.INK, 3)
    with s.g(at=(676, 470), turn=8):  # and his circlet
        for colour, w in ((cast.INK, 13), ('#e8d9a0', 7)):
            s.oval(0, 0, 62, 20, 'none', colour, w)
        s.p('M0 -14L9 8L30 16L9 24L0 48L-9 24L-30 16L-9 8Z', s.slant('#ffffff', '#b9a0ff', '#6a48c8'), cast.INK, 3)


def among_his_flowers():
    """The chain lies on the floor, and he waters what he has missed."""
    garden = Place(CHAPTER['extra'], (250, 60, 1116, 500), (683, 300), 800, sun=(-.6, -.6, .35), seed=6, within=s)
    greenhouse.keep_light(garden)
    greenhouse.garden(garden, .05)
    s.glow(600, 260, 520, 360, garden.m['light'], .5)
    s.lay(items.chain, 330, 596, 1.5, 74, high=.6)
    for x, y in ((1160, 420), (1060, 470), (936, 530), (826, 570)):  # their stems
        s.p(f'M{x} {y}Q{x + 20} 580 990 690', 'none', INK, 15)
        s.p(f'M{x} {y}Q{x + 20} 580 990 690', 'none', s.t('leaf', .5), 9)
    for x, y, turn in ((900, 600, 200), (1090, 590, -20), (980, 560, -70), (850, 640, 170), (1130, 650, 10)):
        leaf(s, x, y, 120, turn, .4, 'leaf', .5)
    with s.g(at=(560, 226), scale=.5): cast.stand(s, 'james', 'glad', ('down', ((250, 330), (338, 262))), hold=pours, turn=16)
    for colour, w in (('#2a7fa6', 17), ('#8fdcf4', 11), ('#ffffff', 4)):
        s.p('M842 376Q916 388 936 500', 'none', colour, w, .9)
    for x, y, r in ((1160, 410, 70), (1050, 470, 54), (936, 524, 64), (822, 570, 46)): greenhouse.blossom(garden, x, y, r)
    for x, y, r in ((900, 486, 5), (970, 478, 6), (984, 502, 4), (888, 506, 4), (956, 456, 4)): s.oval(x, y, r, None, '#c8f4ff', '#2a7fa6', 2)


def pours(s, x, y):
    with s.g(at=(x - 44, y + 64), turn=66, scale=(-1.7, 1.7)): greenhouse.jug(s)


def castle_sleeps():
    """The morning after: the gate is shut, all windows are dark, and three friends look back once more."""
    castle.scene(s)
    castle.friends(s, ((404, 'brown', ('down', ((296, 262), (452, 236)))), (474, 'anna', ('down', 'down')),
        (544, 'james', (((290, 290), (440, 286)), 'down'))))


def outro():
    for start, draw in ((None, silent_hall), (.33, among_his_flowers), (.66, castle_sleeps)):
        with s.still(start):
            draw()
            own.bars(s)


def gem(p, x, colour):
    """A cut stone: eight sides, a table, and light from the upper left."""
    def ring(r): return [(x + r * math.cos(math.radians(a)), 50 + r * math.sin(math.radians(a)))
        for a in range(22, 382, 45)]
    out, table = ring(33), ring(19)
    p.p(out, colour, mix(colour, '#000000', .75), 3)
    for i in range(8):
        j, light = (i + 1) % 8, math.cos(math.radians(45 * i + 45 + 135))
        p.p([out[i], out[j], table[j], table[i]], mix(colour, '#ffffff' if light > 0 else '#000000', abs(light) * .42))
    p.p(table, colour, mix(colour, '#ffffff', .5), 1.6)
    p.p([(x - 11, 46), (x - 4, 37), (x + 4, 37), (x - 8, 52)], '#ffffff', op=.8)


def pieces():
    """What the game lays on the board, by its names."""
    p = Sheet(1000, 260)
    for i, (name, colour) in enumerate(COLOURS.items()):
        with p.g('gem_' + name): gem(p, 50 + i * 100, colour)
        with p.g('line_' + name):
            x = 50 + i * 100
            p.p(rect(x - 43, 145, x + 43, 155), mix(colour, '#000000', .3))
            p.p(rect(x - 43, 147, x + 43, 153), colour)
            p.p(rect(x - 43, 149, x + 43, 151), mix(colour, '#ffffff', .7))
    with p.g('mirror'):  # rises to the right
        for colour, w in ((INK, 17), ('#b98a44', 12), ('#e8f6ff', 6)): p.p([(872, 78), (928, 22)], 'none', colour, w)
        for x, y in ((872, 78), (928, 22)): p.oval(x, y, 9, None, p.slant(*METAL['gold'][:3]), INK, 2.4)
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
with s.g('vid_battlingmorpheusext_outro'): outro()
films.near(s, 'vid_battlingmorpheusext_outro', lambda: films.mist(s, '#8a5cf0', .4), lambda: films.leaves(s, s.m['leaf'], (-1,)),
    lambda: castle.meadow(s))
s.save()
own.save_beside(pieces(), 'layers/pieces.svg')
