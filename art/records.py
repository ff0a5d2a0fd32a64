"""The search in the ancient records: small figures, and the chest with its four triangles."""
from kit import *

CHEST = 683, 350
COLOURS = '#d8382e', '#3a78d8', '#4aa83c', '#9a4ad0'


def cat(s):
    """Of bronze."""
    s.wire('M20 40Q48 34 38 8Q34 -4 44 -12', 8, 'copper')
    s.solid('M-24 46Q-30 6 -14 -8L-28 -18L-30 -50L-16 -38H2L16 -50L14 -18L4 -8Q30 4 28 46Z', 'copper')
    for x in (-17, 3): s.dot(x, -26, 4, '#e8f08c')
    s.mark('M-10 -16h6l-3 4ZM-30 -16l12 2M16 -16l-12 2M-6 46V20', INK, 2, .8)


def elephant(s):
    """Of ivory."""
    s.solid('M-52 44Q-58 4 -46 -16Q-36 -40 -14 -34Q20 -44 40 -24Q52 -10 48 44H28V18H4V44H-14V12Q-26 16 -34 6'
        'Q-38 22 -40 44Z', '#f0e2c0')
    s.solid('M-22 -32Q2 -34 2 -8Q-6 10 -18 4Q-28 -10 -22 -32Z', '#d8c49a', 1.5)
    s.dot(-34, -14, 3.4, INK)
    s.solid('M-40 4Q-24 10 -18 22Q-36 22 -42 12Z', '#fffaf0', 1.3)


def swan(s):
    """Of white glass."""
    s.solid('M-46 20Q-20 4 -12 8Q-8 -6 -22 -20Q-30 -40 -12 -48Q8 -50 6 -34L-6 -36Q-12 -30 2 -14Q10 -2 8 8'
        'Q40 -14 54 -8Q52 34 10 42Q-30 44 -46 20Z', '#f4f8f6')
    s.solid('M4 -40L22 -34L6 -30Z', '#e8842c', 1.3)
    s.dot(-6, -40, 3, INK)
    s.mark('M6 22Q30 20 46 0M2 30Q24 32 38 18', '#9ab4b8', 3, .9)


def ship(s):
    """A toy, with a red sail."""
    s.wire('M0 14V-52', 5, '#8a5a34')
    s.solid('M5 -48Q40 -30 38 4H5Z', '#c8403c')
    s.solid('M-5 -40Q-32 -20 -34 4H-5Z', '#f0e2c0')
    s.solid('M-52 12H52Q42 42 26 44H-28Q-44 40 -52 12Z', '#3f88a8')
    s.mark('M-44 22H44', '#ffffff', 4, .8)


def flower(s):
    """Of enamel."""
    s.wire('M0 8Q8 34 -4 54', 5, '#4a8a3c')
    s.solid('M2 34Q24 16 36 26Q24 44 2 40Z', '#5aa83c', 1.4)
    for i in range(6):
        with s.g(at=(0, -12), turn=i * 60): s.solid('M0 -6Q-18 -22 0 -40Q18 -22 0 -6Z', '#7aa8f0', 1.5)
    s.disc(0, -12, 11, 'gold')


def moon(s):
    s.solid('M16 -46A48 48 0 1 0 44 24A38 38 0 1 1 16 -46Z', 'silver')
    s.dot(-22, 0, 5, '#8a9098')
    s.dot(-12, 24, 4, '#8a9098')


def tube(s):
    """For a map."""
    s.solid('M-58 -15H58V15H-58Z', '#7a4528')
    for x in (-64, 46): s.solid(f'M{x} -18h18v36h-18Z', 'brass')
    s.mark('M-40 -8H40', '#e0a878', 4, .7)
    s.wire('M-50 18Q0 52 50 18', 4, '#a98a58')


# ---- The chest

def place(number):
    """Where each triangle belongs on the lid."""
    return CHEST[0] + (-60, 60)[(number - 1) % 2], CHEST[1] + (-50, 50)[(number - 1) // 2]


def outline(number, x, y, k=1):
    """Two point up, two down: together they are a star of four rays."""
    way = (-1, 1)[(number - 1) // 2]
    return [(x, y + way * 40 * k), (x - 48 * k, y - way * 36 * k), (x + 48 * k, y - way * 36 * k)]


def triangle(s, number, x, y, k=1):
    s.solid(outline(number, x, y, k), COLOURS[number - 1], 2.4)
    s.mark(line(outline(number, x, y, k * .62)), '#ffffff', 2.4 * k, .6)


def gap(s, number, x, y):
    s.p(outline(number, x, y), '#1a0e0a', COLOURS[number - 1], 5)


def chest(s):
    """Seen from above."""
    x, y = CHEST
    s.shadow(x + 14, y + 30, 210, 160, .7)
    s.solid(f'M{x - 164} {y - 124}H{x + 164}V{y + 134}H{x - 164}Z', '#6a4228', 3)
    for i in range(1, 5): s.mark(f'M{x - 160} {y - 124 + i * 50}H{x + 160}', '#2c1810', 3, .7)
    for u in (-1, 1):
        s.solid(f'M{x + u * 146 - 14} {y - 128}h28v266h-28Z', 'gold', 2)
        for v in (-100, 0, 104): s.dot(x + u * 146, y + v, 5, '#5c3a14')
    s.solid(f'M{x - 20} {y + 108}h40v38h-40Z', 'gold', 2)
    s.dot(x, y + 126, 5, INK)


def open_chest(s, part=1):
    """Its lid stands up behind it."""
    x, y = CHEST
    s.solid(f'M{x - 164} {y - 124}H{x + 164}V{y + 134}H{x - 164}Z', '#6a4228', 3)
    s.p(f'M{x - 142} {y - 100}H{x + 142}V{y + 112}H{x - 142}Z', s.down('#1a0a14', '#803058'), INK, 2.4)
    s.glow(x, y + 10, 150, 110, '#fff3c4', .8 * part)
    low = y - 112 + 230 * (1 - part)
    s.solid(f'M{x - 170} {y - 150}H{x + 170}L{x + 164} {n(low)}H{x - 164}Z', '#8a5a38', 3)
    s.mark(f'M{x - 150} {y - 140}H{x + 150}', '#e0ac4a', 5, .9)
