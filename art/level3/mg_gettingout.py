"""Tied up in the sanctuary while the water rises: locks that turn, runes that slide into them, and the prisoners."""
import cast
import dim
import sanctuary
from places import *

s = Place(sanctuary.COLOURS, (330, 92, 1036, 450), (683, 280), 900, seed=4)
ROPE = '#d8ac6a'
TONES = dict(blue='#3f86d8', gold='#e0a030', green='#3f9a58')
# Where each rune slides, see the game.
WAYS = ([((495, 238), (589, 238)), ((496, 333), (421, 332)), ((495, 429), (421, 425))],
    [((599, 177), (599, 97)), ((497, 177), (495, 253)), ((495, 491), (495, 410)), ((393, 491), (391, 566))])
BOARD, CLOCK, HANDS, LEGS = (666, 337), (983, 134), (941, 252), (1091, 252)
GRATE = 900, 398, 1132, 606  # in the wall: the two sit behind it


def hall():
    """Below the sanctuary: old stone, and water that has reached the first step."""
    s.shell('stone', 'flags', 'vault')
    s.p(rect(0, 0, 1366, 768), '#0c0a1e', op=.45)
    s.p('M0 640Q170 626 340 640T680 640T1020 640T1366 640V768H0Z', s.down(('#5aa8c8', .85), ('#183a5c', .95)))
    for x in range(20, 1340, 150): s.p(f'M{x} 664q30 -10 60 0', 'none', '#bfe8f4', 3, .6)


def frame():
    x, y = BOARD
    s.solid(rounded(x, y, 214, 300), 'brass', 3)
    s.p(rounded(x, y, 200, 286), s.down('#3a3350', '#221c38'), INK, 3)
    relief(x, y)
    for u in (-207, 207):
        for v in (-293, 293): s.disc(x + u, y + v, 5, 'gold', None, 1.2)


def relief(x, y):
    """Cut into the board long ago: knots, and the waves that they hold back."""
    for dy, colour, op in ((2, '#6a6088', .5), (0, '#120d20', .7)):
        for r in (150, 118): s.oval(x, y - 20 + dy, r, None, 'none', colour, 5, op)
        for a in range(0, 360, 30):
            (u, v), (p, q) = ((x + r * math.cos(math.radians(a + b)), y - 20 + dy + r * math.sin(math.radians(a + b)))
                for r, b in ((150, 0), (118, 22)))
            s.p([(u, v), (p, q)], 'none', colour, 5, op)
        for k in range(3): s.p(f'M{x - 168} {y + 176 + k * 26 + dy}q28 -22 56 0t56 0t56 0t56 0t56 0t56 0', 'none',
            colour, 5, op)
        s.p('M%s %sq-60 -46 -60 0t60 0q60 -46 60 0t-60 0q-46 -60 0 -60t0 60q-46 60 0 60t0 -60' % (x, y - 20 + dy),
            'none',
            colour, 7, op)


def window_frame():
    """Of the cell. Its bars are drawn with what is seen through them."""
    x0, y0, x1, y1 = GRATE
    s.p(rect(x0 - 22, y0 - 22, x1 + 22, y1 + 22), s.slant(s.t('stone', .8), s.t('stone', .5), s.t('stone', .32)),
        s.t('stone', .02), 3)
    for y in range(y0 + 40, y1, 64):
        for x in (x0 - 22, x1): s.p([(x, y), (x + 22, y)], 'none', s.t('stone', .06), 2.6)
    s.p(rect(x0 - 30, y1 + 20, x1 + 30, y1 + 46), s.down(s.t('stone', .86), s.t('stone', .4)), s.t('stone', .02), 3)


def rounded(x, y, w, h, cut=12):
    return line([(x - w + cut, y - h), (x + w - cut, y - h), (x + w, y - h + cut), (x + w, y + h - cut),
        (x + w - cut, y + h), (x - w + cut, y + h), (x - w, y + h - cut), (x - w, y - h + cut)])


def ways(board):
    """The grooves in which the runes slide."""
    for a, b in WAYS[board]:
        ends = [(x + 171, y) for x, y in (a, b)]
        for colour, w in ((INK, 56), ('#8a7a9e', 50), ('#15101f', 44)):
            s.p(ends, 'none', colour, w)
            for x, y in ends: s.oval(x, y, w / 2, None, colour)


# ---- What the game lays out by itself

def lock(s):
    """Open on its right side. The short line there keeps its middle where it turns."""
    s.solid('M40 -20A44 44 0 1 0 40 20L36 20H0A20 20 0 0 1 0 -20H36Z', 'silver', 2.4)
    s.p('M45 -1V1', 'none', INK, 1, .3)
    for x, y in ((-32, 0), (-18, -28), (-18, 28)): s.disc(x, y, 4.5, 'gold', None, 1.2)


def rune(s, colour):
    s.disc(0, 0, 21, TONES[colour], None, 2)
    s.p('M0 -13L11 0L0 13L-11 0Z', 'none', '#fff6d6', 3.4)
    s.oval(0, 0, 3.4, None, '#fff6d6')


def push(s, colour):
    """Points to the right; the game turns it."""
    s.disc(0, 0, 31, 'brass', None, 2)
    s.oval(0, 0, 25, None, '#221c38', INK, 2)
    s.p('M-18 -7H2V-17L20 0L2 17V7H-18Z', TONES[colour], '#fff6d6', 1.8)


def together(s):
    """Two runes at once, towards each other."""
    s.disc(0, 0, 31, 'brass', None, 2)
    s.oval(0, 0, 25, None, '#221c38', INK, 2)
    for way in (-1, 1):
        with s.g(scale=(1, way)): s.p('M-5 21V13H-13L0 1L13 13H5V21Z', TONES['green'], '#fff6d6', 1.8)


def turn(s, way):
    s.solid(rounded(0, 0, 59, 45, 9), 'brass', 2.4)
    s.p(rounded(0, 0, 52, 38, 7), '#2c2544', INK, 2)
    s.p('M-40 -12A25 25 0 1 0 -14 -26', 'none', '#f5e8cb', 7)
    s.p('M-12 -38V-14L-30 -26Z', '#f5e8cb')
    s.p([(20, -12 * way), (46, -12 * way), (33, 14 * way)], '#ffc23a', INK, 2)


# Of the clock, each around its middle.
DIGITS = ('M0 -23Q14 -23 14 0Q14 23 0 23Q-14 23 -14 0Q-14 -23 0 -23Z', 'M-9 -13L2 -23V23M-9 23H12',
    'M-13 -12Q-12 -23 1 -23Q14 -22 13 -10Q11 0 -13 23H14',
    'M-12 -21Q12 -28 13 -12Q13 -2 -3 -2Q14 -1 14 11Q12 28 -13 21',
    'M6 23V-23L-14 9H14', 'M12 -23H-10L-12 -3Q14 -10 14 9Q12 28 -13 20',
    'M10 -22Q-14 -18 -14 8Q-12 23 1 23Q14 22 14 8Q12 -6 0 -6Q-12 -5 -14 8', 'M-14 -23H14Q2 -4 -4 23',
    'M0 -2Q-13 -4 -12 -13Q-10 -23 0 -23Q10 -23 12 -13Q13 -4 0 -2Q-15 1 -14 12Q-12 23 0 23Q12 23 14 12Q15 1 0 -2Z',
    'M-10 22Q14 18 14 -8Q12 -23 -1 -23Q-14 -22 -14 -8Q-12 6 0 6Q12 5 14 -8')


def digit(s, i):
    s.p('M-22 -32H22V32H-22Z', '#000000', op=.02)  # all are as wide
    for colour, w in ((INK, 13), ('#c9782c', 9), ('#ffe0a0', 6)): s.p(DIGITS[i], 'none', colour, w)


def parts():
    sheet = Sheet(2880, 140)
    looks = {'lock': lock, 'turn_down': lambda s: turn(s, 1), 'turn_up': lambda s: turn(s, -1)}
    for colour in TONES:
        looks['rune_' + colour] = lambda s, c=colour: rune(s, c)
        looks['push_' + colour] = lambda s, c=colour: push(s, c)
    looks['push_together'] = together
    for i in range(10): looks[f'digit{i}'] = lambda s, i=i: digit(s, i)
    for i, (name, draw) in enumerate(looks.items()):
        with sheet.g(name), sheet.g(at=(70 + i * 120, 70)): draw(sheet)
    return sheet


# ---- The prisoners

def plate(x, y, w, h):
    s.solid(rounded(x, y, w, h, 8), 'brass', 2)
    s.p(rounded(x, y, w - 5, h - 5, 6), s.down('#54466e', '#2a2240'), INK, 2)


def ropes(x, y, wide, k):
    for i in range(k): s.wire(f'M{x - wide} {y + i * 11}Q{x} {y + i * 11 + 9} {x + wide} {y + i * 11}', 8, ROPE)


def hands(tied, apart=0):
    """Brown's. `tied` is how many times the rope goes around the wrists."""
    x, y = HANDS
    plate(x, y, 60, 65)
    for a in (-1, 1):
        u = x + a * (15 + apart)
        with s.g(at=(u, y + 12), scale=(-a * .4, -.4)): cast.hand(s, cast.SKIN['ruddy'], 'rest' if tied else 'open')
        s.solid(f'M{u - 14} {y + 58}V{y + 16}H{u + 14}V{y + 58}Z', '#2f7a4c', 2)
    ropes(x, y, 32, tied)
    if not tied: s.wire(f'M{x - 40} {y + 50}Q{x - 10} {y + 36} {x + 8} {y + 50}T{x + 42} {y + 46}', 7, ROPE)


def legs(tied, apart=0):
    x, y = LEGS
    plate(x, y, 60, 65)
    for a in (-1, 1):
        u = x + a * (14 + apart)
        s.solid(f'M{u - 13} {y - 58}H{u + 13}V{y + 22}H{u - 13}Z', '#4a4060', 2)
        with s.g(at=(u, y)): s.solid('M-14 12H14V34Q16 52 0 52Q-16 52 -14 34Z', '#74442c', 2)
    ropes(x, y - 24, 30, tied)
    if not tied: s.wire(f'M{x - 42} {y + 54}Q{x - 10} {y + 42} {x + 8} {y + 54}T{x + 42} {y + 52}', 7, ROPE)


def boys(tied, up=0, mood='calm'):
    """In their cell."""
    x0, y0, x1, y1 = GRATE
    x, y = (x0 + x1) / 2, (y0 + y1) / 2
    with s.inside(rect(x0, y0, x1, y1)):
        s.p(rect(x0, y0, x1, y1), s.down('#2c4a60', '#16283c', '#0c1626'))
        for row in range(9):
            for k in range(4):
                s.p(rect(x0 - 30 + k * 74 + row % 2 * 37, y0 + row * 40, x0 + 44 + k * 74 + row % 2 * 37,
                    y0 + 40 + row * 40),
                    'none', '#0a1420', 2.4, .8)
        s.glow(x - 20, y0 + 20, 150, 130, '#8fc4dc', .5)
        for u, who in ((-62, cast.james), (62, cast.brown)):
            with s.g(at=(x + u, y - 30 - up), scale=.28): who(s, mood)
        for i in range(tied):
            v = y + 38 + i * 12
            s.wire(f'M{x - 108} {v}Q{x - 60} {v + 10} {x} {v + 2}T{x + 108} {v}', 6, ROPE)


def flood():
    """Comes in with them, and rises with the clock. Cut off at the walls of the cell."""
    x0, y0, x1, y1 = GRATE
    s.p(f'M{x0 - 4} {y0 + 6}q30 -9 60 0t60 0t60 0t60 0V{y1}H{x0 - 4}Z', s.down(('#5aa8c8', .6), ('#183a5c', .9)),
        '#bfe8f4', 2.4)


def bars():
    x0, y0, x1, y1 = GRATE
    for u in range(x0 + 14, x1, 68): s.wire(f'M{u} {y0 - 3}V{y1 + 3}', 10, 'iron')
    for v in (y0 + 24, y1 - 24): s.wire(f'M{x0 - 3} {v}H{x1 + 3}', 8, 'iron')


def stills(name, draw, *looks):
    with s.g('anm_gettingout_' + name):
        for look in looks:
            with s.still(): draw(*look)


def too_late():
    """The water stands at their chins."""
    x, y = BOARD
    for high in in_steps(50, 114):
        with s.still():
            plate(x, y, 190, 150)
            with s.inside(rounded(x, y, 184, 144, 6)):
                for u, who in ((-80, cast.james), (80, cast.brown)):
                    with s.g(at=(x + u, y - 20), scale=.5): who(s, 'calm')
                s.p(rect(x - 190, y + 150 - high, x + 190, y + 152), '#2f7aa8', '#d4f0f8', 5, .8)


def place():
    with s.g('mg_gettingout'):
        hall()
        dim.pool(s, 640, 330, 520, .75, .6, 0)
        for x in (250, 1166): torch(s, s.strip(x), 250, 84)
        dim.pool(s, 250, 210, 190, 1, 0, .5)
        window_frame()
        plate(*CLOCK, 95, 42)
        frame()
    for i in (0, 1):
        with s.g(f'spr_gettingout_ways_{i + 1}'): ways(i)
    stills('start_hands', hands, (0, 12), (1,), (3,))
    stills('hands', hands, (3,))
    stills('hands_letgo', hands, (3,), (1, 4), (0, 12))
    stills('start_legs', legs, (3, 5), (3, 2), (3,))
    stills('legs', legs, (3,))
    stills('legs_letgo', legs, (3,), (1, 4), (0, 12))
    stills('boys_all', boys, (4,))
    stills('boys_final', boys, (4,), (2, 6), (0, 14))
    stills('boys_final_all', boys, (0, 14, 'glad'))
    with s.g('spr_gettingout_flood'): flood()
    with s.g('spr_gettingout_bars'): bars()
    with s.g('spr_gettingout_brown_portret'), s.g(at=(312, 330)): cast.portrait(s, 'brown', 190, 228)
    with s.g('anm_gettingout_oops_final'): too_late()
    s.save()
    save_beside(parts(), 'layers/parts.svg')


if __name__ == '__main__': place()
