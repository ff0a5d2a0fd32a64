"""What can be carried in chapter 1, beside what things.py has: the same in a room, in a close-up and in the bar.

Each is drawn around its middle, about 100 across, and laid by s.lay(items.mirror, x, y, size, turn). What changes in
the story is one function, and its arguments say how far it has got."""
import cast
import things
from kit import *
from things import DARK, IVORY, WOOD, polar, ticket

RED, BLUE, GREEN = '#b5353a', '#34568f', '#3f7f48'  # what Anna, James and Brown wear; so is what is theirs
ORANGE, STEEL, BRONZE, RUBBER = '#e08a34', '#93a0aa', '#8c6a3c', '#2c3036'
COLD, VIOLET = '#7fe8ff', '#a45ae0'  # what glows: machines, and the dark Vozo's hand


def slab(w, h, r, x=0, y=0):
    """A box with round corners around x, y."""
    return rounded(x - w / 2, y - h / 2, x + w / 2, y + h / 2, r)


# ---- People, where they are small: on cards, photographs and portraits

def ramp(colour): return [mix(colour, '#0c0610', k) for k in (.8, .55, .28)] + [colour] + [mix(colour, '#fff2dc', k) for k in
    (.35, .65)]


def kin(s, skin='fair', hair='chestnut', coat='#5b3a2a', long=False, beard=0, eyes='#5a7a4a', turn=6):
    """One of the McGrays, painted in oil: head and shoulders, 34 by 40. `beard` is how far down it reaches."""
    if s.shading or isinstance(s, Ruler): return
    H, keep = cast.HAIR[hair], s.ink
    s.ink = 1.3
    with s.g(at=(0, -4), scale=.108):
        if long: s.p('M-92 -40C-120 40 -124 170 -96 230H104C128 160 120 30 94 -40Z', s.down(H[2], H[1]), INK, 4)
        cast.torso(s, ramp(coat), 166 if long else 190)
        cast.neck(s, skin, 31 if long else 40, 60, 190, turn)
        s.p('M-50 150C-20 196 40 196 62 150L78 176C40 232 -30 232 -70 176Z', s.down('#fffaf0', '#cbb89a'), INK, 3)
        head = cast.face(s, 'calm', turn, skin, eyes, H[1], man=not long)
        if beard: cast.big_beard(s, head, H, beard)
        if long:
            for a in (-1, 1): s.p(f'M{a * -12} -96C{a * 40} -92 {a * 64} -46 {a * 70} 4C{a * 76} 50 {a * 74} 96 {a * 96} 150C'
                f'{a * 124} 90 {a * 116} 10 {a * 106} -34C{a * 98} -108 {a * 46} -138 0 -134Z', s.slant(H[4], H[3], H[1]), INK, 3.4)
        else: s.p('M-76 2C-92 -64 -72 -138 6 -138C82 -140 98 -66 80 2C74 -30 66 -60 50 -74C14 -62 -34 -66 -56 -84C-66 -60 -72 '
            '-30 -76 2Z', s.slant(H[5], H[3], H[1]), INK, 3.4)
    s.ink = keep


def founder(s): kin(s, 'ruddy', 'silver', '#2f5546', beard=168, eyes='#4f7a86')
def heir(s): kin(s, 'fair', 'ginger', '#6d4a8c', True, eyes='#4f8a5a')


# ---- Devices

def device(s, colour=GREEN, state='off'):
    """A connector: off, with its list of contacts, calling somebody, or shut."""
    if state == 'shut':
        s.solid(slab(66, 84, 12), colour)
        s.solid(slab(66, 10, 3, 0, -26), 'silver', 1.2)
        s.disc(0, 12, 16, mix(colour, '#ffffff', .25))
        return _waves(s, 0, 18, INK)
    s.wire('M24 -40V-58', 5, RUBBER)
    s.disc(24, -58, 4, ORANGE, None, 1.2)
    s.solid(slab(66, 92, 12), colour)
    screen = '#16303c' if state == 'off' else '#8fe0ee' if state == 'list' else '#d6ffcf'
    s.solid(slab(50, 44, 4, 0, -17), screen, 1.4)
    if state == 'off': s.patch('M-22 -36H2L-22 -8Z', '#ffffff', .2)
    if state == 'list':
        for y in (-29, -17, -5): s.mark(f'M-17 {y}H{17 if y > -29 else 6}', '#17495a', 5, .95)
    if state == 'calling': _waves(s, 0, -6, '#1f6a34')
    for x in (-17, 0, 17): s.disc(x, 18, 6, IVORY, 5, 1.1)
    s.disc(0, 34, 12, ORANGE if state != 'calling' else '#6fd45a', 6, 1.2)


def _waves(s, x, y, colour):
    s.dot(x, y, 3.4, colour)
    for r in (9, 17):
        s.mark(f'M{x - r * .8} {y - r * .6}Q{x} {y - r * 1.5} {x + r * .8} {y - r * .6}', colour, 3.6, .95)


def ringing(s):
    """Beside a device that rings."""
    s.halo(0, 0, 30, 30, '#ffd24a', .8)
    s.solid('M-16 10Q-12 4 -12 -4Q-12 -16 0 -16Q12 -16 12 -4Q12 4 16 10Z', 'gold')
    s.disc(0, 13, 4.5, 'gold', None, 1.2)
    s.mark('M-20 -12Q-24 -4 -21 4M20 -12Q24 -4 21 4', '#fff0b0', 3, 1)


# ---- Found on the liner

def handbag(s, out=None, open=True):
    """Vozo's. `out` is what she has in her hand: the purse or the device."""
    s.wire('M-24 -12Q-26 -52 0 -52Q26 -52 24 -12', 7, '#7c2a2c')
    if open:
        s.solid('M-40 -14Q0 -32 40 -14L34 0H-34Z', '#3a1416')
        if out != 'purse': s.solid(slab(28, 26, 6, -15, -10), '#e0a0a8', 1.3)
        if out != 'device':
            with s.g(at=(16, -12), turn=12, scale=.42): device(s, RED)
    s.solid('M-42 -10Q0 2 42 -10L48 38Q48 46 38 46H-38Q-48 46 -48 38Z', RED)
    s.mark('M-40 36Q0 42 40 36', '#ffd0b8', 1.6, .5)
    if not open:
        s.solid('M-43 -14Q0 -24 43 -14L40 12Q0 34 -40 12Z', '#c8454a')
        s.disc(0, 20, 8, 'gold')
    if out == 'purse':
        s.solid(slab(50, 34, 9, 4, 22), '#e0a0a8')
        s.mark('M-20 14H28', INK, 1.6, .6)
        s.disc(4, 14, 5, 'gold', None, 1.2)
    if out == 'device':
        with s.g(at=(4, 16), turn=-10, scale=.62): device(s, BLUE, 'list')


def nail_scissors(s):
    for f in (-1, 1):
        s.wire(f'M{f * 3} -2L{f * -15} 20', 6, 'gold')
        s.wire(circle(13, f * 19, 33, 14), 6, 'gold')
        s.solid(f'M{f * -6} 6Q{f * 16} -16 {f * 2} -50Q{f * -8} -24 {f * -6} 6Z', 'silver')
    s.disc(0, -1, 4, 'brass', None, 1.2)


def flashlight(s, lit=True):
    if lit: s.patch('M34 -19L66 -36V36L34 19Z', '#ffe28a', .5)
    s.solid('M-56 -11H6V11H-56Q-62 0 -56 -11Z', GREEN)
    s.mark('M-48 -10V10M-42 -10V10M-36 -10V10', INK, 2.4, .6)
    s.solid('M2 -12L24 -21H34V21H24L2 12Z', RUBBER)
    s.disc(34, 0, 7, '#fff0b8' if lit else '#9db4b4', 20)
    s.solid(slab(16, 8, 3, -14, -10), ORANGE, 1.3)


def extinguisher(s):
    s.wire('M8 -42Q44 -46 40 -8V14', 7, RUBBER)
    s.solid('M34 10H46L50 30H30Z', RUBBER)
    s.solid('M-26 -18Q-26 -34 -6 -34Q16 -34 16 -18V48Q16 54 8 54H-18Q-26 54 -26 48Z', '#c8302a')
    s.solid('M-14 -46H4V-33H-14Z', 'iron')
    s.wire('M-4 -46L26 -56M-4 -44L24 -42', 5, 'iron')
    s.patch('M-26 -2H16V26H-26Z', '#f4e6cc')
    s.patch('M-5 24Q-18 14 -6 0Q-6 8 -1 6Q6 14 -5 24Z', '#d8602a')


def anchor_chain(s):
    """A small anchor, and chain enough to swing it."""
    path = [(-4, -22), (4, -37), (20, -43), (35, -36), (42, -21), (40, -4), (42, 13), (38, 29)]
    for i, (x, y) in enumerate(path):
        ax, ay = path[max(0, i - 1)]
        bx, by = path[min(len(path) - 1, i + 1)]
        with s.g(at=(x, y), turn=math.degrees(math.atan2(by - ay, bx - ax))):
            s.wire(circle(10, ry=6.5) if i % 2 else 'M-9 0H9', 4.6, 'brass', 1.4)
    with s.g(at=(-14, 14), turn=14, scale=.88): things.anchor(s, 'iron')


def curtain_tie(s):
    s.wire('M-20 10Q-52 -50 0 -46Q52 -50 20 10', 10, '#9c2838')
    for x, y in ((-37, -15), (-36, -30), (-24, -42), (-8, -46), (8, -46), (24, -42), (36, -30), (37, -15)):
        s.mark(f'M{x - 3} {y + 4}l6 -8', 'gold', 3, 1)
    for f in (-1, 1):
        with s.g(at=(f * 20, 24), turn=f * -8, scale=(1.25, 1)): things.tassel(s, '#d0a040')


def tie_let_down(s, points, w=6):
    """The same as a rope: along these points, with its tassels at the end."""
    d = smooth(points)
    s.p(d, 'none', INK, w + 3)
    s.p(d, 'none', '#9c2838', w)
    s.p(d, 'none', '#d0616a', w * .25, .7)
    s.out.append(f'  <g stroke-dasharray="{n(w * .4)} {n(w * 1.1)}" stroke-linecap="butt">')
    s.p(d, 'none', '#e0b050', w)
    s.out.append('  </g>')
    x, y = points[-1]
    for turn in (24, -12): s.lay(things.tassel, x + (-1 if turn > 0 else 1) * w * .6, y + w * 1.4, w * .11, turn, high=0, col='#d0a040')


def climbing_hook(s):
    """Light, with teeth for the ice."""
    s.wire('M-14 -26V10Q-14 40 14 38Q38 34 36 4', 12, 'silver')
    s.solid('M28 10L34 -24L43 8Z', 'silver')
    for x, y, turn in ((-4, 22, 20), (8, 29, -20), (22, 24, -60)):
        with s.g(at=(x, y), turn=turn): s.solid([(-5, 3), (0, -11), (5, 3)], 'silver', 1.2)
    s.solid(slab(18, 30, 4, -14, -10), ORANGE)
    s.mark('M-21 -16H-7M-21 -8H-7M-21 0H-7', INK, 2.2, .6)
    s.wire(circle(11, -14, -38), 7, 'silver')


def warm_coat(s, cut=False):
    """`cut`: the lining is open, and a hook looks out."""
    s.solid('M-24 -30L-50 18L-32 28L-18 2V46H18V2L32 28L50 18L24 -30Z', RED)
    s.mark('M0 -18V40', INK, 2, .6)
    for x, y in ((-41, 22), (41, 22)):
        with s.g(at=(x, y), turn=28 if x < 0 else -28): s.solid(slab(24, 11, 5), '#f6ecdc', 1.3)
    s.solid(slab(42, 12, 6, 0, 46), '#f6ecdc', 1.3)
    s.solid('M-26 -30Q-30 -46 -14 -46Q0 -52 14 -46Q30 -46 26 -30Q22 -14 8 -14Q0 -8 -8 -14Q-22 -14 -26 -30Z', '#f6ecdc')
    s.patch('M-11 -36Q0 -42 11 -36Q6 -24 0 -22Q-6 -24 -11 -36Z', '#2f6f74')
    for y in (0, 14): s.mark(f'M-7 {y}H7', 'gold', 4, 1)
    if cut:
        s.patch('M-22 6Q0 -4 22 6Q16 40 0 42Q-16 40 -22 6Z', '#2a0c10')
        with s.g(at=(0, 18), scale=.62): climbing_hook(s)


def service_key(s):
    """Its tag is as red as all doors of the crew."""
    s.wire('M-24 6Q-40 10 -40 24', 3, 'brass', 1.2)
    s.solid('M-52 24L-40 18L-28 24V52H-52Z', RED)
    s.dot(-40, 27, 2.6, INK)
    s.mark('M-46 38H-34M-46 45H-34', '#ffe4cc', 3, .9)
    s.wire('M-8 -2H48', 7, 'silver')
    s.solid('M30 0H37V16H30ZM42 0H50V20H42Z', 'silver', 1.4)
    s.wire(circle(14, -22, -2), 7, 'silver')


# ---- Found on the island

def arrowhead(s):
    """A large point of stone on a short arrow."""
    s.wire('M-54 0H6', 6, '#a67a50')
    for x in (-56, -46): s.solid(f'M{x} 0l-9 -12h10l9 12l-9 12h-10Z', '#b9cfdd', 1.3)
    s.solid('M-8 -25Q22 -16 54 0Q22 16 -8 25L6 0Z', '#7f8f98')
    s.patch('M-4 -20Q22 -12 48 0L22 -2L10 -4Z', '#ffffff', .45)
    s.mark('M8 0L24 -3L32 4M20 10L24 -3L16 -13', INK, 1.4, .5)
    s.solid('M-16 -5H8V5H-16Z', '#c9a468', 1.2)
    s.mark('M-12 -5l3 10M-6 -5l3 10M0 -5l3 10', INK, 1.3, .8)


def amulet_photo(s):
    """What James saw: somebody wears the amulet. It was torn, and is whole again."""
    s.solid('M-50 -38L48 -42L51 38L-47 42Z', '#f2e6c8')
    s.patch('M-43 -31L42 -35L44 31L-41 35Z', '#e2c893')
    with s.inside('M-43 -31L42 -35L44 31L-41 35Z'):
        s.patch('M-43 35V6L-28 -8L-12 6L6 -6L24 8L44 -4V35Z', '#b4935f')
        with s.g(at=(2, -4), scale=1.62): kin(s, coat='#8a3228', long=True, turn=0)
        s.patch('M-43 -31L42 -35L44 31L-41 35Z', '#c08a48', .22)
        s.mark('M-12 14Q2 26 16 14', 'gold', 2.6, 1)
    s.disc(2, 24, 11, 'gold', None, 1.3)
    s.disc(2, 24, 7, '#2f9a5c', None, 1)
    s.dot(0, 21.6, 2.4, '#ffffff', .95)
    s.mark('M-49 8L-30 2L-24 14M26 40L30 22L50 10M22 -41L28 -28L49 -22', '#fff6e0', 2.4, .9)


# ---- Found at the mansion

def plug(s):
    s.wire('M-14 0Q-46 -6 -52 16T-34 44', 8, '#56707c')
    s.wire('M20 -13H52M20 13H52', 9, 'silver')
    s.solid('M-22 -12L-8 -26H20Q28 -26 28 -18V18Q28 26 20 26H-8L-22 12Z', ORANGE)
    s.solid('M-34 -9H-20V9H-34Z', RUBBER, 1.4)
    s.mark('M-4 -15V15M6 -15V15M16 -15V15', INK, 3, .55)


def neon_tube(s):
    s.halo(0, 0, 78, 34, COLD, .8)
    s.solid(slab(92, 18, 8), '#b6f6ff')
    s.mark('M-38 -1H38', '#ffffff', 6, 1)
    for x in (-46, 46):
        s.solid(slab(16, 22, 3, x), 'silver')
        s.wire(f'M{x * 1.17} -5h{x * .13}M{x * 1.17} 5h{x * .13}', 3, 'brass', 1)


def cane(s):
    """Long, and its handle would pull down what hangs high."""
    s.wire('M-14 -14V62', 10, '#6b3a24')
    s.wire('M-14 -20Q-16 -52 10 -52Q34 -52 32 -24', 11, 'silver')
    s.solid('M25 -28H39L34 -8Z', 'silver')
    s.solid('M-22 -22H-6V-8H-22Z', 'gold', 1.4)
    s.solid('M-20 58H-8L-10 70H-18Z', 'iron', 1.3)


def gauntlet(s):
    """The robot knight's. Its joints still glow."""
    for x, y, turn, l in ((-17, -12, -14, 28), (-5, -17, -4, 34), (8, -16, 6, 32), (20, -9, 16, 25)):
        with s.g(at=(x, y), turn=turn):
            s.solid(slab(13, l, 5, 0, -l / 2 + 4), 'silver', 1.5)
            s.mark(f'M-5 {-l * .42}H5', ORANGE, 3.4, 1)
    with s.g(at=(-27, 8), turn=-48): s.solid(slab(13, 30, 5, 0, -12), 'silver', 1.5)
    s.solid('M-27 -14Q0 -22 29 -8L25 20Q0 28 -24 20Z', 'silver')
    s.mark('M-21 -7Q0 -14 23 -2', INK, 1.6, .6)
    s.solid('M-22 18Q0 25 24 18L34 50Q0 62 -34 50Z', 'pewter')
    s.mark('M-28 42Q0 52 28 42', 'gold', 4, 1)
    s.mark('M-21 19Q0 26 22 19', ORANGE, 4, 1)
    s.patch('M0 16L-9 5Q-10 -2 -4 -2Q0 -2 0 3Q0 -2 4 -2Q10 -2 9 5Z', '#ffb14d')


def mirror(s):
    s.solid('M-8 20H8Q4 34 10 48Q10 60 0 60Q-10 60 -10 48Q-4 34 -8 20Z', 'gold')
    for x, y in ((0, -58), (-32, -38), (32, -38), (-35, -2), (35, -2)): s.disc(x, y, 8, 'gold')
    s.disc(0, -18, 35, 'gold', 40)
    s.disc(0, -18, 27, '#8fd4ea', 32, 1.3)
    s.patch('M-22 -10L4 -48L14 -46L-16 4Z', '#ffffff', .85)
    s.patch('M-6 10L24 -32L26 -22L4 13Z', '#ffffff', .6)
    s.disc(0, 24, 7, BLUE, None, 1.2)


def remote_control(s):
    s.wire('M24 -22L34 -56', 4, 'silver')
    s.disc(34, -56, 5, ORANGE, None, 1.2)
    s.solid('M-40 -24H40Q54 -20 54 6Q54 38 40 38Q28 38 22 24H-22Q-28 38 -40 38Q-54 38 -54 6Q-54 -20 -40 -24Z', RUBBER)
    s.solid(slab(30, 18, 3, 0, -9), '#8fe0ee', 1.2)
    for x in (-33, 33):
        s.disc(x, 4, 13, 'iron')
        s.disc(x + 2, 0, 7, IVORY, None, 1.2)
    for x, c in ((-7, RED), (7, '#6fd45a')): s.dot(x, 13, 4, c)


def rope_ladder(s):
    for i in range(5): s.wire(f'M-32 {-40 + i * 20}L32 {-38 + i * 20}', 8, WOOD)
    s.wire('M-22 -54Q-18 -20 -24 4T-22 54M22 -54Q26 -20 20 4T24 54', 6, '#d0b27c', 1.5)
    for i in range(5):
        for x in (-22, 22): s.disc(x, -39 + i * 20, 5, '#d0b27c', 6, 1.1)


def drone(s, parts='ladder remote blades', body=True):
    """Two rotors, one lamp. It is broken until all its parts are there; without `body` a part is drawn alone."""
    if 'ladder' in parts:
        s.wire('M-11 20V58M11 20V58', 5, '#d0b27c', 1.4)
        for y in (32, 44, 56): s.wire(f'M-16 {y}H16', 6, WOOD, 1.4)
    if body:
        s.wire('M-42 -6H42', 8, 'iron')
        s.wire('M-20 14L-32 32H-42M20 14L32 32H42', 6, 'iron')
        for x in (-44, 44):
            s.wire(f'M{x} -10V-30', 5, 'silver', 1.4)
            s.solid(slab(18, 22, 4, x, -8), ORANGE)
        s.solid('M-30 -10Q-28 -24 -14 -24H14Q28 -24 30 -10L24 16Q22 22 14 22H-14Q-22 22 -24 16Z', '#dfe6e6')
        s.solid('M-30 -10L-28 0H28L30 -10Z', BLUE, 1.3)
        s.disc(0, 10, 8, '#14181e', None, 1.3)
        if 'ladder' not in parts: s.wire('M0 22V31Q0 43 9 42Q16 40 14 33', 4, 'silver', 1.2)
        if 'remote' not in parts: s.mark('M4 -24L10 -16L3 -10L11 -2L6 4M-20 8L-13 13', INK, 2.4, .9)
    if 'remote' in parts:
        s.wire('M0 -24V-42', 4, 'silver', 1.2)
        s.disc(0, -44, 5, RED, None, 1.2)
        s.halo(0, 10, 24, 20, '#ffd24a', .9)
        s.disc(0, 10, 8, '#ffe07a', None, 1.3)
    if 'blades' in parts:
        for x in (-44, 44): s.solid(f'M{x - 28} -33Q{x - 15} -45 {x} -35Q{x + 15} -44 {x + 28} -31Q{x + 15} -20 {x} '
            f'-27Q{x - 15} -20 {x - 28} -33Z', ORANGE, 1.6)


def rotor_blades(s, part=0):
    """Two are wanted."""
    for i, turn in ((1, -28), (2, 28)):
        if part in (0, i):
            with s.g(at=(0, -15 if i == 1 else 15), turn=turn):
                s.solid('M-54 -3Q-40 -15 -8 -7L8 -7Q40 -17 54 -3Q40 9 8 7L-8 7Q-40 11 -54 -3Z', ORANGE)
                s.mark('M-44 -5Q-30 -9 -12 -3M44 -6Q30 -10 12 -3', '#fff0d0', 2.4, .8)
                s.disc(0, 0, 9, 'iron')


def duct_tape(s):
    s.solid('M4 34Q40 40 58 30L54 46Q34 54 4 46Z', '#b4bcc2')
    s.disc(-2, 4, 42, '#a3acb3')
    s.mark(circle(34, -2, 4), INK, 1.3, .35)
    s.mark(circle(28, -2, 4), INK, 1.3, .35)
    s.disc(-2, 4, 22, '#b98a52')
    s.disc(-2, 4, 17, '#241814', None, 1.2)
    s.patch('M-36 -6Q-28 -30 -4 -34Q-24 -22 -30 -2Z', '#ffffff', .4)


def wolf_paw(s):
    """Of bronze: the wolf by the quay lacks it."""
    s.solid('M-14 -50L-4 -44L6 -52L20 -46Q18 -14 26 4L-22 6Q-12 -14 -14 -50Z', BRONZE)
    s.mark('M-6 -34q4 14 0 26M8 -36q-2 14 4 26', INK, 2, .5)
    for x, y in ((-30, 26), (30, 24), (-11, 33), (11, 33)):
        s.solid(f'M{x - 5} {y + 6}L{x} {y + 24}L{x + 5} {y + 6}Z', IVORY, 1.4)
        s.disc(x, y, 12, BRONZE, 15)
    s.solid('M-28 8Q-26 -10 0 -10Q28 -10 30 8Q22 24 0 22Q-22 24 -28 8Z', BRONZE)


def _base(s, colour=DARK): s.solid('M-28 44Q0 36 28 44V52Q0 62 -28 52Z', colour)


def archer(s):
    """A toy, as tall as a finger."""
    _base(s)
    s.wire('M-5 18L-11 44M6 18L12 44', 9, '#6b4a30')
    s.wire('M-30 -42Q-56 -8 -30 26', 5, '#c08a4a')
    s.mark('M-30 -42L8 -7L-30 26', '#f4ead0', 2, 1)
    s.solid('M-14 -18Q0 -25 14 -18L17 20Q0 27 -17 20Z', GREEN)
    s.mark('M-15 8Q0 14 16 8', DARK, 4, .9)
    s.wire('M-8 -10L-38 -8', 8, GREEN)
    s.wire('M12 -12L22 -2L8 -7', 8, GREEN)
    s.wire('M10 -8H-52', 3, '#e8dcc0', 1.2)
    s.disc(-2, -32, 10, '#e8b890')
    s.solid('M-13 -34Q-10 -52 8 -48Q20 -42 18 -22Q10 -20 6 -24Q8 -36 -2 -38Z', GREEN)
    s.solid('M6 -46Q14 -64 28 -62Q24 -48 12 -42Z', RED, 1.3)


def toy_knight(s):
    _base(s)
    s.wire('M-6 20L-9 44M7 20L11 44', 11, 'silver')
    s.wire('M34 -46V34', 5, 'silver', 1.4)
    s.wire('M27 4H41', 5, 'gold', 1.3)
    s.solid('M-15 -16Q0 -24 15 -16L17 22Q0 30 -17 22Z', BLUE)
    s.wire('M14 -10L32 10', 9, 'silver')
    s.solid('M-40 -12Q-24 -6 -8 -12Q-6 18 -24 28Q-42 18 -40 -12Z', RED)
    s.mark('M-38 0L-24 10L-10 0', 'gold', 5, 1)
    s.solid('M-12 -22V-36Q-12 -46 0 -46Q12 -46 12 -36V-22Q0 -16 -12 -22Z', 'silver')
    s.mark('M-9 -32H9', INK, 3.4, 1)
    s.solid('M-2 -45Q-2 -64 18 -60Q30 -52 28 -36Q18 -48 4 -44Z', RED, 1.4)


def cannon(s):
    """A toy."""
    s.solid('M-54 30L-14 4L22 8V28H-20L-48 42Z', '#8c3a2a')
    s.solid('M-34 -14Q-30 -26 -18 -22L46 -34V-4L-18 14Q-34 14 -34 -14Z', 'brass')
    s.disc(46, -19, 6, 'brass', 17)
    s.disc(46, -19, 3.4, '#140c0c', 10, 1)
    s.disc(-38, -6, 7, 'brass')
    s.mark('M-4 -24L-1 9M22 -29L25 2', INK, 2, .5)
    s.disc(4, 26, 24, '#6b4326')
    for i in range(4):
        x, y = polar(17, i * 45 + 12)
        s.mark(f'M{4 - x} {26 - y}L{4 + x} {26 + y}', '#e0b880', 3.4, .9)
    s.disc(4, 26, 6, 'iron', None, 1.3)


def weight(s):
    """Of iron, from a pair of scales."""
    s.wire(circle(14, 0, -34), 8, 'iron')
    s.solid('M-12 -28H12L18 -16H-18Z', 'iron')
    s.solid('M-26 -18H26L42 42Q42 50 32 50H-32Q-42 50 -42 42Z', 'iron')
    s.solid(slab(44, 26, 4, 0, 20), 'brass', 1.4)
    for x in (-12, 0, 12): s.dot(x, 20, 4, INK)


def fingerprint(s):
    """Lifted off an armrest, on a strip of tape."""
    s.solid('M-54 -24L-48 -18L-54 -12L-48 -6L-54 0L-48 6L-54 12L-48 18L-54 24H54L48 18L54 12L48 6L54 0L48 -6L54 -12L48 '
        '-18L54 -24Z', '#cfe4ea')
    s.patch('M-44 -20H44V-12H-44Z', '#ffffff', .6)
    with s.inside(circle(18, 0, 1, 21)):
        for r in range(2, 30, 5): s.mark(f'M{-r} 30V{r * .2}A{r} {r * 1.05} 0 0 1 {r} {r * .2}V30', '#3a2440', 2.6, 1)


def latch(s):
    """From a picture frame that was a door: a lever, and what it falls into."""
    s.solid(slab(30, 62, 8, -34, -4), '#4f8a7c')
    for y in (-27, 19): s.disc(-34, y, 4, 'brass', None, 1.1)
    s.solid('M26 -18H52V40H26V26H38V8H26Z', '#4f8a7c')
    s.solid('M-38 -14L20 8L44 12L42 24L14 22L-40 4Z', 'brass')
    s.wire('M-8 12Q-14 40 4 44Q20 44 16 32', 7, 'brass')
    s.disc(-34, -4, 12, 'brass')
    s.disc(-34, -4, 4, INK, None, 1)


# ---- The McGrays

def painting(s, who=founder, ground='#3c4a2e'):
    """Without a frame: it waits on the wall."""
    s.solid('M-38 -49H38V49H-38Z', '#c9a468')
    s.solid('M-33 -44H33V44H-33Z', ground, 1.2)
    s.patch('M-33 -44H33L-33 18Z', '#ffe6b0', .16)
    with s.inside('M-33 -44H33V44H-33Z'), s.g(at=(0, 4), scale=1.95): who(s)


def founder_photo(s):
    s.solid('M-48 -42L44 -46Q50 0 47 42L-45 46Q-42 0 -48 -42Z', '#f2e6c8')
    s.patch('M-40 -35L37 -38V26L-38 29Z', '#8f7048')
    with s.inside('M-40 -35L37 -38V26L-38 29Z'):
        with s.g(at=(-2, 6), scale=1.7): founder(s)
        s.patch('M-40 -35L37 -38V26L-38 29Z', '#b98a4a', .5)
    s.mark('M-24 35q7 -5 12 0t12 0t12 -1', '#54402a', 2, .8)


def cameo(s):
    s.disc(0, 0, 38, 'gold', 48)
    for i in range(16):
        x, y = polar(1, i * 22.5)
        s.dot(x * 34, y * 44, 2.2, '#6b4218', .8)
    s.disc(0, 0, 29, '#c8604e', 39, 1.4)
    s.solid('M-18 32Q-8 24 -6 13Q-15 15 -15 7L-13 5L-15 2L-20 -2Q-15 -8 -15 -13Q-14 -30 4 -30Q12 -37 18 -28Q24 -18 15 '
        '-12Q16 2 8 10Q8 22 18 32Q0 42 -18 32Z', '#fbf0de', 1.1)
    s.mark('M-12 -16Q-2 -22 4 -12Q10 -6 15 -12M6 -26Q12 -22 15 -26', '#b98a70', 2, .8)


def gate_chip(s):
    for i in range(5):
        for f in (-1, 1): s.solid(slab(9, 18, 2, -28 + i * 14, f * 40), 'gold', 1.2)
    s.solid('M-40 -34H40V34H-40V10A10 10 0 0 0 -40 -10Z', '#24403a')
    s.mark('M-18 22V-6Q0 -30 18 -6V22M-6 22V-15M6 22V-15M-18 4H18', '#6ff0c0', 4.4, 1)


def monogram(s):
    """M and G, in each other."""
    s.wire('M32 -26A40 40 0 1 0 38 16H12', 10, 'gold')
    s.wire('M-18 28V-24L0 6L18 -24V28', 9, 'silver')


def heir_diary(s, state='locked'):
    """Locked, opened by the cameo, read to its end; at last with the chip or the monogram alone."""
    if state == 'locked':
        things.book(s, '#2f5f58', 88, 74)
        s.solid('M0 -12H48V12H0Z', '#6b3a24', 1.4)
        s.solid('M42 -14H52V14H42Z', 'gold', 1.3)
        s.disc(4, 0, 17, 'gold', 21)
        return s.disc(4, 0, 11, '#160c0c', 15, 1.2)
    s.solid('M-58 -33Q-30 -42 0 -33Q30 -42 58 -33V37Q30 28 0 39Q-30 28 -58 37Z', '#2f5f58')
    for f in (-1, 1): s.solid(f'M{f * 53} -36Q{f * 26} -44 0 -32V33Q{f * 26} 22 {f * 53} 31Z', '#f0e2bf', 1.2)
    if state == 'open':
        for x, c in ((-42, '#8a5a3c'), (-24, BLUE)): s.patch(f'M{x} -24h14v18h-14Z', c)
        s.mark('M-42 4Q-28 0 -10 5M-42 14Q-28 10 -10 15M10 -20Q28 -28 44 -22M10 -8Q28 -16 44 -10M10 4Q28 -4 44 2M10 '
            '16Q28 8 36 10', '#54402a', 2.4, .8)
    if state in ('read', 'chip'):
        with s.g(at=(-28, -4), scale=.46): gate_chip(s)
    if state in ('read', 'monogram'):
        with s.g(at=(28, -4), scale=.46): monogram(s)


def drawer_key(s):
    """Small, with a heart for a bow."""
    s.wire('M-30 -2Q-42 8 -42 20', 3, BLUE, 1.2)
    with s.g(at=(-42, 36), scale=.9): things.tassel(s, '#4a78b8')
    s.wire('M-6 -4H46', 7, 'gold')
    s.solid('M28 -2H35V14H28ZM40 -2H49V17H40Z', 'gold', 1.4)
    s.wire('M-4 -4Q-22 -30 -34 -20Q-44 -10 -30 -4Q-44 2 -34 12Q-22 22 -4 -4Z', 7, 'gold')


def moulding(s, part=0):
    """Four corners of a frame."""
    for i, (x, y) in enumerate(((-1, -1), (1, -1), (-1, 1), (1, 1)), 1):
        if part not in (0, i): continue
        s.solid(f'M{x * 5} {y * 44}H{x * 52}V{y * 5}H{x * 36}Q{x * 38} {y * 26} {x * 24} {y * 28}H{x * 5}Z', 'gold')
        s.mark(f'M{x * 10} {y * 38}H{x * 46}V{y * 10}', INK, 1.6, .5)
        s.disc(x * 41, y * 34, 7, RED, None, 1.3)
        s.mark(f'M{x * 30} {y * 33}q{x * -8} {y * 2} {x * -12} 0', INK, 2, .6)
        s.mark(f'M{x * 41} {y * 22}q{x * 2} {y * -6} 0 {y * -10}', INK, 2, .6)


def nano_screwdriver(s, blade=True):
    """Its blade was held fast under the floor."""
    if blade:
        s.wire('M8 0H46', 8, 'silver')
        s.halo(52, 0, 24, 24, COLD, .9)
        s.solid('M40 -11L54 -7L66 0L54 7L40 11Z', COLD, 1.3)
    s.solid('M-54 -10Q-50 -18 -34 -16L4 -13V13L-34 16Q-50 18 -54 10Z', '#2f8fb0')
    s.mark('M-38 -8H-6M-38 0H-6M-38 8H-6', '#0f3a4c', 3, .8)
    s.solid('M2 -11H14V11H2Z', 'silver', 1.4)
    if not blade: s.disc(14, 0, 4, '#0c1418', 9, 1.3)


def blunt_handle(s):
    """As large as its plate allows: nobody shall take it for the whole screwdriver."""
    with s.g(at=(28, 0), scale=1.4): nano_screwdriver(s, blade=False)


def stun_device(s):
    s.halo(0, -42, 36, 24, COLD, .8)
    s.solid('M-26 -26H26V6L18 14L22 52H-18L-20 14L-26 6Z', RUBBER)
    s.solid('M-26 -26H26V-12H-26Z', '#e8c030', 1.4)
    s.mark('M-18 -13L-12 -25M-4 -13L2 -25M10 -13L16 -25', INK, 5, 1)
    for x in (-17, 17): s.solid(slab(9, 18, 2, x, -34), 'silver', 1.4)
    s.mark('M-17 -44L-7 -52L0 -42L7 -54L17 -44', '#ffffff', 4, 1)
    s.disc(0, 2, 7, RED, None, 1.3)


# ---- Found in the tower

def crank(s):
    """The handle of a wheel."""
    s.wire('M-30 30L24 14', 12, 'iron')
    s.solid(slab(30, 30, 5, -30, 30), 'iron')
    s.patch(slab(12, 12, 1, -30, 30), '#0c0a0c')
    s.solid('M12 12L14 -38Q24 -52 36 -38L38 12Q24 20 12 12Z', '#b0522c')
    s.mark('M14 -2Q25 4 37 -2M14 -28Q25 -22 36 -28', INK, 2, .6)


def signet(s):
    """The order's, to seal and to unlock."""
    s.wire('M-22 4A26 26 0 1 0 22 4', 11, 'gold')
    s.solid('M-32 -44H32L36 -10L20 8H-20L-36 -10Z', 'gold')
    s.solid('M-23 -37H23Q25 -10 0 2Q-25 -10 -23 -37Z', '#7c1f30', 1.3)
    s.mark('M-13 -18L0 -29L13 -18M-9 -8L0 -16L9 -8', '#ffe39a', 5, 1)


def bucket(s):
    s.wire('M-36 -14Q-34 -56 0 -56Q34 -56 36 -14', 5, 'iron')
    s.solid('M-40 -16H40L30 46Q0 54 -30 46Z', '#9a6a42')
    for x in (-24, -8, 8, 24): s.mark(f'M{x} -8L{x * .78} 48', INK, 1.8, .5)
    s.solid('M-37 4Q0 14 37 4L35 14Q0 24 -35 14ZM-32 32Q0 41 32 32L30 42Q0 51 -30 42Z', 'iron', 1.3)
    s.disc(0, -16, 40, '#6b4326', 12)
    s.disc(0, -14, 34, '#58b8dc', 9, 1.2)
    s.mark('M-22 -15Q-8 -20 8 -16', '#ffffff', 3, .9)


def wire(s):
    """A coil, and one end bent into a hook."""
    for i in range(5): s.wire(circle(27 - i * .6, -14 + i * 2.4, 14 - i * 3.6, 23), 4, 'copper', 1.3)
    s.wire('M14 8Q34 4 40 -40Q40 -54 30 -52Q24 -50 26 -42', 5, 'copper', 1.5)


def magnifier(s):
    s.wire('M0 16V24', 9, 'brass')
    s.solid('M-7 22H7L9 56Q0 64 -9 56Z', '#6b2f24')
    s.disc(0, -16, 34, 'brass')
    s.disc(0, -16, 26, '#bfe0e4', None, 1.3)
    s.patch('M-20 -18Q-18 -36 0 -38Q-10 -30 -12 -16Z', '#ffffff', .9)
    s.patch('M6 6Q18 0 20 -12Q22 4 6 6Z', '#ffffff', .5)


def fruit_picker(s):
    """A pole with teeth and a bag, for trees."""
    s.wire('M0 14V78', 9, WOOD)
    s.solid('M-32 -22Q-38 22 0 28Q38 22 32 -22Z', '#e2cf9a')
    s.mark('M-15 -14Q-17 12 -5 26M15 -14Q17 12 5 26', '#b0522c', 5, .9)
    for x, y in ((-33, -30), (-18, -36), (0, -38), (18, -36), (33, -30)):
        s.solid(f'M{x - 6} {y + 8}L{x} {y - 18}L{x + 6} {y + 8}Z', 'brass', 1.4)
    s.disc(0, -23, 35, 'brass', 11)
    s.disc(0, -23, 27, '#2a1c14', 6, 1.2)


def crystal(s, part=0):
    """In three pieces, which hold together by themselves; 0 is all of them."""
    whole = [(0, -54), (25, -30), (25, 26), (0, 54), (-25, 26), (-25, -30)]
    pieces = (whole, [(0, -54), (25, -30), (25, -6), (7, -14), (-6, -2), (-25, -14), (-25, -30)],
        [(-25, -9), (-6, 3), (4, 22), (-3, 36), (0, 54), (-25, 26)],
        [(25, -1), (7, -9), (-2, 0), (8, 22), (1, 36), (3, 51), (25, 26)])
    s.solid(pieces[part], '#d0489c')
    with s.inside(pieces[part]):
        s.patch('M-25 -30L-9 -24V30L-25 26Z', '#ffb4e0', .75)
        s.patch('M0 -54L-25 -30L-9 -24Z', '#ffffff', .7)
        s.patch('M0 -54L10 -24L25 -30ZM10 30L25 26L0 54Z', '#7a1c66', .45)
        s.mark('M-9 -24H10V30H-9ZM-9 -24L0 -54L10 -24M-9 30L0 54L10 30', '#ffe0f4', 1.8, .8)
    if not part: s.mark('M-25 -12L-6 0L7 -12L25 -4M-4 2L6 22L-1 36L1 52', '#6a1458', 1.8, .8)


def mutagenic_fruit(s):
    """What the steam machine runs on."""
    s.halo(0, 10, 62, 58, '#c8ff5a', .6)
    s.wire('M0 -20Q-2 -44 14 -46Q24 -44 18 -36', 5, '#4a6a2a')
    s.solid('M2 -22Q20 -48 46 -36Q38 -14 6 -16Z', '#8fd040', 1.5)
    s.solid('M0 -20Q14 -34 30 -20Q48 -8 40 10Q50 30 30 42Q16 56 0 46Q-16 56 -30 42Q-50 30 -40 10Q-48 -8 -30 -20Q-14 '
        '-34 0 -20Z', '#7a3fa8')
    for x, y, r in ((-22, -2, 7), (4, 10, 9), (26, 2, 5), (-10, 32, 6), (22, 28, 7), (-30, 22, 4)):
        s.disc(x, y, r, '#c8ff5a', None, 1)


def ring_wrench(s):
    """For bolts with odd heads."""
    s.wire('M-26 0H26', 14, 'silver')
    s.mark('M-14 0H14', INK, 3, .5)
    for x, r, points in ((-36, 22, 5), (38, 17, 3)):
        s.disc(x, 0, r, 'silver')
        hole = [polar(r * (.68 if i % 2 else .36), i * 180 / points) for i in range(points * 2)]
        s.solid([(x + a, b) for a, b in hole], '#171a20', 1.1)


def power_globe(s):
    """It makes a blade glow."""
    s.halo(0, 0, 66, 66, COLD, .85)
    s.disc(0, 0, 38, '#2fa8d8')
    s.dot(0, 0, 24, '#bdf6ff', .7)
    s.mark('M6 -24L-9 0H7L-6 24', '#ffffff', 6, 1)
    s.wire('M-9 -38Q-34 0 -9 38M9 -38Q34 0 9 38', 4.6, 'gold', 1.3)
    for y in (-40, 40): s.solid(slab(28, 11, 5, 0, y), 'gold')


def helmet(s):
    """The crest of a shield."""
    s.solid('M-6 -36Q-8 -58 18 -54Q44 -46 40 -14Q26 -34 4 -32Z', BLUE)
    s.solid('M-32 38V-6Q-32 -38 0 -40Q32 -38 32 -6V38Q0 52 -32 38Z', 'gold')
    s.solid('M-35 -6Q0 6 35 -6V8Q0 20 -35 8Z', 'gold', 1.4)
    s.mark('M-25 2Q-14 7 -6 8M25 2Q14 7 6 8', INK, 6, 1)
    for x in (-16, -6, 6, 16): s.mark(f'M{x} 22V34', INK, 3.4, .9)
    s.mark('M0 -38V2', INK, 2, .5)


def shield(s, gem=True, crest=True):
    """The order's. Both have to be found again."""
    if crest:
        with s.g(at=(0, -36), scale=.52): helmet(s)
    else: s.solid('M-12 -24V-38H-6V-30H6V-38H12V-24Z', 'iron', 1.4)
    s.solid('M-46 -26Q-22 -18 0 -26Q22 -18 46 -26Q50 28 0 56Q-50 28 -46 -26Z', 'silver')
    s.solid('M-37 -15Q-20 -9 0 -16Q20 -9 37 -15Q38 22 0 45Q-38 22 -37 -15Z', '#2f5f88', 1.4)
    s.disc(0, 10, 21, 'gold', 23)
    s.disc(0, 10, 14, '#0e0c14', 17, 1.2)
    if gem:
        s.halo(0, 10, 34, 34, '#ff9ad8', .7)
        with s.g(at=(0, 10), scale=.44): crystal(s)


def sword(s, globe=False):
    """With the globe in its hilt its blade glows."""
    if globe: s.halo(26, 0, 60, 34, COLD, .9)
    s.solid('M-16 -12H38L58 0L38 12H-16Z', '#8fecff' if globe else 'silver')
    s.mark('M-4 0H38', '#ffffff' if globe else INK, 4 if globe else 2.4, .8)
    s.wire('M-28 0H-50', 11, '#6b2f24')
    s.mark('M-38 -5l4 10M-47 -5l4 10', 'gold', 2.6, .9)
    s.disc(-56, 0, 9, 'gold')
    s.solid('M-28 -12Q-24 -28 -32 -42Q-16 -42 -12 -28V28Q-16 42 -32 42Q-24 28 -28 12Z', 'gold')
    s.disc(-20, 0, 16, 'gold')
    s.disc(-20, 0, 11, '#36b4dc' if globe else '#0e0c14', None, 1.3)
    if globe: s.dot(-23, -3, 4.4, '#ffffff', .95)


def glass_eye(s):
    s.disc(0, 0, 42, '#f2ead8')
    s.mark('M-38 -10Q-28 -8 -24 -2M-36 14Q-26 12 -22 8M36 16Q28 14 24 8M38 -8Q30 -8 26 -4', '#b8443a', 1.8, .7)
    s.disc(2, 0, 23, '#3f9a5a')
    for i in range(14):
        a, b = polar(12, i * 25.7), polar(20, i * 25.7)
        s.mark(f'M{2 + a[0]} {a[1]}L{2 + b[0]} {b[1]}', '#c8f0a0', 1.8, .8)
    s.disc(2, 0, 10, '#0c0a10', None, 1)
    s.dot(-6, -10, 7, '#ffffff', .95)


def stone_palm(s):
    """Broken off a statue. It fits a print in a door."""
    stone = '#b3ac9a'
    for x, y, turn, l in ((-19, -8, -14, 34), (-6, -13, -4, 42), (8, -12, 5, 39), (21, -4, 15, 30)):
        with s.g(at=(x, y), turn=turn): s.solid(slab(14, l, 6, 0, -l / 2 + 6), stone)
    with s.g(at=(-24, 20), turn=-52): s.solid(slab(15, 34, 7, 0, -14), stone)
    s.solid('M-27 -8Q0 -18 29 -4L26 30Q22 40 18 52L8 46L0 54L-10 46L-17 52Q-18 38 -24 28Z', stone)
    s.patch('M-20 -4Q0 -11 22 0L21 6Q0 -5 -20 2Z', '#f4eedc', .6)
    s.mark('M4 14q-6 -6 -10 2q0 10 11 9q11 -4 8 -15q-6 -10 -18 -8', '#4f4a3e', 3.4, .85)
    s.mark('M20 22l-6 8l4 6', '#4f4a3e', 1.8, .7)
