"""What lies on the desk of the study, about 100 across, and the photograph that was torn in four."""
import cast
import items
from kit import *
from things import INK, WOOD

SEPIA = ['#2c1d12', '#5c4028', '#94704a', '#c9a878', '#ecd9b0', '#fbf2da']


def set_square(s):
    s.solid('M-48 42V-52L58 42ZM-28 22H10L-28 -12Z', '#e0a23c')
    for i in range(9): s.mark(f'M{-42 + i * 10} 42v{-9 if i % 2 else -6}', INK, 1.6, .8)


def clamp(s):
    """Of iron, to hold two boards together."""
    s.wire('M30 -34H-24Q-36 -34 -36 -22V22Q-36 34 -24 34H14', 13, '#3f6a5a')
    s.solid('M20 -44H40V-20H20Z', '#3f6a5a')
    s.wire('M30 54V-6', 7, 'silver')
    for y in range(2, 50, 7): s.mark(f'M26 {y}l8 3', INK, 1.6, .7)
    s.solid('M16 -10H44V0H16Z', 'silver', 1.4)
    s.solid('M18 26H42V44H18Z', '#3f6a5a', 1.4)
    s.wire('M12 58H48', 6, WOOD, 1.4)


def paper_bird(s):
    """Folded from one sheet."""
    s.solid('M-58 -34L-30 6L-12 14Z', '#9fd0dc', 1.4)
    s.solid('M58 -42L22 6L6 16L46 -34Z', '#9fd0dc', 1.4)
    s.solid('M-34 4L-6 -58L14 14Z', '#d6f0f4', 1.4)
    s.solid('M30 4L22 -52L-12 14Z', '#b9dfe8', 1.4)
    s.solid('M-36 4L0 44L34 4L0 18Z', '#7fb8c8', 1.4)
    s.solid('M46 -34L66 -32L58 -42Z', '#d6f0f4', 1.2)


def wine_glass(s):
    s.wire('M0 8V46', 5, '#bcd6dc', 1.4)
    s.disc(0, 48, 25, '#cfe6ea', 7, 1.4)
    s.solid('M-27 -52H27Q34 10 0 12Q-34 10 -27 -52Z', '#d6ecef')
    s.patch('M-28 -22H28Q24 8 0 9Q-24 8 -28 -22Z', '#9a2036')
    s.patch('M-19 -46Q-22 -14 -12 0Q-10 -24 -11 -46Z', '#ffffff', .7)


def cake(s):
    """One slice, with a cherry."""
    s.solid('M-52 0L34 -28L54 0V36L-40 44Z', '#e8c07a')
    s.solid('M-52 0L34 -28L54 0L-40 12Z', '#fbe9dc')
    s.solid('M-46 20L54 12V22L-43 31Z', '#a8324a', 1.2)
    s.patch('M-40 12L54 0V8L-30 17Q-34 26 -38 17Z', '#fff6ec')
    s.disc(12, -22, 13, '#c8203a')
    s.mark('M14 -34Q18 -50 30 -50', '#3f6a2a', 3, 1)


def rubber_stamp(s):
    s.disc(0, -34, 19, '#7a3326')
    s.solid('M-9 -22H9L14 12H-14Z', '#7a3326')
    s.solid('M-34 10H34V32H-34Z', WOOD)
    s.solid('M-36 32H36V44H-36Z', '#b5353a', 1.4)
    s.mark('M-20 18H20M-20 25H12', INK, 2, .6)


def floppy(s):
    s.solid('M-44 -44H36L44 -36V44H-44Z', '#2f4a7c')
    s.solid('M-24 -44H24V-14H-24Z', 'silver', 1.4)
    s.patch('M6 -39H16V-19H6Z', '#2f4a7c')
    s.solid('M-32 2H32V44H-32Z', '#f0e8d4', 1.4)
    s.mark('M-24 14H24M-24 24H24M-24 34H8', '#8a5a4c', 2.4, .8)


def plane(s):
    """Of tin, with two wings, one above the other."""
    s.solid('M-60 -6Q-20 -22 34 -16Q48 -12 48 0Q48 12 34 14Q-20 14 -60 2Z', '#c8402e')
    s.solid('M-60 -4L-68 -32L-48 -30L-38 -10Z', '#e8b03c', 1.4)
    for x in (-4, 24): s.wire(f'M{x} -14V-42M{x} 10V26', 3, 'brass', 1)
    s.solid('M-20 -50H40Q46 -44 40 -38H-20Q-26 -44 -20 -50Z', '#e8b03c', 1.5)
    s.solid('M-20 8H40Q46 14 40 20H-20Q-26 14 -20 8Z', '#e8b03c', 1.5)
    for x in (-2, 26): s.disc(x, 34, 9, '#2c3036', None, 1.4)
    s.wire('M54 -34V32', 5, 'silver', 1.4)
    s.disc(52, -1, 6, 'brass', None, 1.2)


def totem(s):
    """An owl that sits on a bear."""
    s.solid('M-22 -14L-56 -34L-52 -8L-22 10ZM22 -14L56 -34L52 -8L22 10Z', '#2f7a78', 1.5)
    s.solid('M-24 -56L-12 -48H12L24 -56V6H-24Z', '#b5603a')
    s.solid('M-27 6H27V56H-27Z', '#8a4a30')
    for x in (-11, 11):
        s.disc(x, -30, 10, '#f0dfb0', None, 1.3)
        s.dot(x, -30, 4, INK)
        s.dot(x, 22, 4.4, '#f0dfb0')
        s.dot(x, 22, 2, INK)
    s.solid('M-6 -24H6L0 -8Z', '#e8b03c', 1.2)
    s.solid('M-14 34H14V46H-14Z', '#f0dfb0', 1.2)
    s.mark('M-5 34V46M5 34V46M-18 -2H18', INK, 2, .8)


def young(s):
    """One of the McGrays at eight, in his best collar: as large as `items.kin`."""
    if s.shading or isinstance(s, Ruler): return
    H, keep = cast.HAIR['chestnut'], s.ink
    s.ink = 1.3
    with s.g(scale=.15):
        with s.g(at=(4, -4), scale=.86): cast.torso(s, items.ramp('#4a5a6a'), 150)
        cast.neck(s, 'fair', 28, 50, 130, 6)
        s.p('M-62 112C-30 142 40 142 70 112L92 150C50 178 -40 178 -84 150Z', s.down('#fffaf0', '#cbb89a'), INK, 3)
        with s.g(at=(6, 0), scale=(1.06, .94)): cast.face(s, 'calm', 6, 'fair', '#5a7a4a', H[1], man=True, big=1.14,
            freckles=True, mouth=(-6, 0, .8), nose=.7)
        s.p('M-84 0C-104 -70 -70 -134 4 -138C-2 -128 4 -124 20 -138C90 -134 114 -66 94 0C88 -26 82 -42 70 -54C52 -34 40 -40 34 -56'
            'C20 -36 4 -38 -4 -54C-16 -34 -36 -36 -44 -54C-60 -44 -74 -26 -84 0Z', s.slant(H[5], H[3], H[1]), INK, 3.4)
    s.ink = keep


def boy(s):
    """On the steps of a house."""
    s.solid('M-36 -48H36V48H-36Z', SEPIA[5])
    frame = 'M-29 -41H29V31H-29Z'
    s.patch(frame, SEPIA[3])
    with s.inside(frame):
        for x in (-27, 17): s.patch(f'M{x} -41h10v30h-10Z', SEPIA[2])  # windows
        s.patch('M-14 11V-30Q0 -44 14 -30V11Z', SEPIA[0])
        s.mark('M-14 11V-30Q0 -44 14 -30V11', SEPIA[4], 1.6, 1)
        for k in range(3):  # the steps
            x, y = 20 + k * 5, 11 + k * 7
            s.patch(f'M{-x} {y}H{x}V{y + 2}H{-x}Z', SEPIA[5])
            s.patch(f'M{-x} {y + 2}H{x}V{y + 7}H{-x}Z', SEPIA[2])
        with s.g(at=(0, 2), scale=1.06): young(s)
        s.patch(frame, SEPIA[3], .5)
    s.mark('M-20 39q5 -4 9 0t9 0t9 0t7 0', SEPIA[1], 1.6, .8)


def tapestry(s):
    """A raven over a gate."""
    s.wire('M-50 -46H50', 6, 'brass', 1.4)
    for x in range(-38, 40, 9): s.wire(f'M{x} 38V50', 2.4, '#e3b452', .8)
    s.solid('M-42 -46H42V40H-42Z', '#6a2c3c')
    for y in range(-42, 40, 4): s.mark(f'M-41 {y}H41', '#2a0e1a', .7, .35)
    s.mark('M-35 -39H35V33H-35Z', '#e3b452', 2.2, .9)
    s.mark('M-31 -35H31V29H-31Z', '#3f7a6a', 1.6, .9)
    s.patch('M-18 26V8Q0 -10 18 8V26Z', '#1a1420')
    s.mark('M-18 26V8Q0 -10 18 8V26M-9 26V2M0 26V-1M9 26V2M-18 15H18', '#e3b452', 2.4, 1)
    raven = 'M-26 -16L-12 -20Q-6 -32 6 -32Q12 -33 14 -28L21 -25L14 -23Q12 -10 -4 -9L-10 -14Z'
    s.patch(raven, '#1a1420')
    s.mark(raven, '#e3b452', 1.2, .9)
    s.mark('M-14 -17Q-2 -22 4 -14M-1 -9V-3M4 -10V-3', '#e3b452', 1, .9)
    s.dot(11, -27, 1.2, '#e3b452')


# ---- The photograph, 240 by 200 around 0 0, and its four pieces

TORN = [(0, -110), (-7, -74), (6, -52), (-5, -24), (4, 2), (-6, 30), (7, 56), (-4, 82), (0, 110)]
ACROSS = [(-130, 0), (-92, 8), (-60, -6), (-28, 7), (4, 2), (34, -7), (66, 6), (98, -5), (130, 0)]


def piece_of(k):
    """The outline of the upper left one, the upper right one, and so on."""
    left, up = k in (1, 3), k in (1, 2)
    down = [q for q in TORN if (q[1] <= 2 if up else q[1] >= 2)]
    along = [q for q in ACROSS if (q[0] <= 4 if left else q[0] >= 4)]
    if not up: down = down[::-1]
    if left: along = along[::-1]
    return down + along[1:] + [(-130 if left else 130, -110 if up else 110)]


def house(s):
    """The mansion, as it was when he had built it: two wings, and a gable between them."""
    wall, dark = SEPIA[3], SEPIA[1]
    for x, r in ((-118, 44), (120, 50), (-84, 26)): s.oval(x, -4, r, r * 1.2, SEPIA[2], dark, 1.2)
    for x in (-74, 58): s.p(rect(x, -86, x + 14, -50), SEPIA[2], dark, 1.4)
    s.p([(-106, -38), (-90, -66), (90, -66), (106, -38)], SEPIA[1], SEPIA[0], 1.4)
    s.p(rect(-98, -38, 98, 50), s.down(SEPIA[4], wall), dark, 1.6)
    s.p([(-34, -50), (0, -84), (34, -50), (34, 50), (-34, 50)], s.down(SEPIA[4], wall), dark, 1.6)
    for x in (-86, -60, 46, 72):
        for y in (-28, 8):
            s.p(rect(x, y, x + 14, y + 24), SEPIA[1], SEPIA[5], 1.6)
            s.p([(x + 7, y), (x + 7, y + 24)], 'none', SEPIA[5], 1)
    s.p('M-130 46Q0 34 130 46V100H-130Z', SEPIA[3], dark, 1.4)


def photograph(s):
    """The founder before his house, brown with age."""
    s.p('M-120 -100H120V100H-120Z', SEPIA[5], INK, 2)
    frame = 'M-110 -90H110V90H-110Z'
    s.p(frame, s.grad('radial', 'cx="44%" cy="40%" r="75%"', (SEPIA[4], SEPIA[3], SEPIA[2])))
    with s.inside(frame):
        house(s)
        with s.g(at=(0, 26), scale=3.5): items.founder(s)
        s.p(frame, '#c09a62', op=.5)
        s.p(frame, s.grad('radial', 'cx="50%" cy="46%" r="72%"', ((.5, SEPIA[1], 0), (1, SEPIA[0], .5))))
    s.p(frame, 'none', SEPIA[1], 1.6)


def piece(s, k):
    with s.inside(piece_of(k)): photograph(s)
    s.p(line([q for q in piece_of(k) if abs(q[0]) < 121 and abs(q[1]) < 101], False), 'none', '#fffaf0', 3)
