"""The bomb behind the panel of Dark Vozo's cabin: four dials, their buttons, a monitor and its keys."""
import dim
from places import *

s = Place(CHAPTER['three'], (330, 92, 1036, 450), (683, 280), 900, seed=8)
DIALS = range(344, 729, 128)
WIRES = '#c8372f', '#e8b45a', '#4c9a70', '#3a7f9c'
TURNED = (3, 4), (1, 2, 3), (1, 2), (2, 3, 4)  # by each button, see the game


def hollow():
    """The dark space behind the panel: bricks, dust and old pipes, and wires that lead to the case."""
    s.p(rect(0, 0, 1366, 768), '#1a0f18')
    for row in range(17):
        for k in range(-1, 15):
            x, y = k * 104 + row % 2 * 52, row * 46
            v = .3 + s.rnd.uniform(-.1, .1)
            s.p(rect(x + 2, y + 2, x + 101, y + 43), s.slant(mix('#0e0810', '#8a4a48', v + .16), mix('#0e0810',
                '#8a4a48', v)))
            if s.rnd.random() < .2:
                a, b = s.rnd.uniform(10, 80), s.rnd.uniform(-9, 9)
                s.p(f'M{n(x + a)} {y + 4}l{n(b)} {n(s.rnd.uniform(6, 14))}l{n(-b * .4)} 9', 'none', '#0e0810', 1.8, .7)
    for x, w in ((232, 20), (1136, 26)):
        s.p(rect(x - w / 2, -10, x + w / 2, 780), s.across('#3a2c1c', '#c89a54', '#8a6430', '#33220f'), INK, 3)
        for y in (150, 420, 660): s.solid(f'M{x - w * .8} {y}h{w * 1.6}v20h-{w * 1.6}Z', 'brass', 2)
    dim.pool(s, 560, 320, 470, .72, .86, 0)
    s.glow(560, 300, 620, 400, '#ff7a4a', .34)
    for x, y, way in ((250, 0, 1), (1120, 0, -1)):  # cobwebs
        for k in range(6): s.p([(x, y), (x + way * 150 * math.cos(k * .3), y + 150 * math.sin(k * .3))], 'none',
            '#b8a8b8', 1.2, .4)
        for r in (40, 74, 110): s.p(smooth([(x + way * r * math.cos(k * .3) * (1 - .08 * (k % 2)),
            y + r * math.sin(k * .3))
            for k in range(6)]), 'none', '#b8a8b8', 1.2, .4)
    for i in range(4):
        s.wire(f'M1076 {140 + i * 90}Q1120 {180 + i * 80} 1136 {110 + i * 70}T1210 {90 + i * 120}', 8, WIRES[i])
    for x0, x1 in ((0, 176), (1190, 1366)):
        s.p(rect(x0, -4, x1, 772), s.across('#2c1810', '#7a4a28', '#3a2014') if x0 == 0 else
            s.across('#3a2014', '#7a4a28', '#2c1810'), INK, 4)
        s.p(rect(x0 + 36, 60, x1 - 36, 700), s.across('#3a2014', '#5e3820'), INK, 3)
        s.p([(x1 - 3 if x0 == 0 else x0 + 3, -4), (x1 - 3 if x0 == 0 else x0 + 3, 772)], 'none', '#ffb070', 3, .7)
    for i, x in enumerate(range(300, 760, 58)):
        s.wire(f'M{x} -10Q{x + 46} 40 {x - 12} 120', 10, WIRES[i % 4])
    for i, y in enumerate((350, 390, 430, 470)):
        s.wire(f'M790 {y}Q826 {y + 34} 850 {y - 4}', 9, WIRES[i])


def way_back():
    """The same plate as beside the searches."""
    s.solid('M280 560H372V620H280Z', 'iron', 2)
    s.solid([(296, 590), (324, 570), (324, 581), (356, 581), (356, 599), (324, 599), (324, 610)], 'brass', 1.6)


def case():
    s.shadow(536, 548, 330, 34, .7)
    s.solid('M270 96H802L812 106V526L802 536H270L260 526V106Z', 'brass', 3)
    s.p(rect(276, 112, 796, 520), s.down('#4a2c40', '#2a1828'), INK, 3)
    for x in (274, 798):
        for y in (104, 528): s.disc(x, y, 5, 'gold', None, 1.2)
    charges()
    for x in DIALS:
        s.p([(x, 250), (x, 430)], 'none', '#120a14', 10)
        s.p([(x, 250), (x, 430)], 'none', '#8a6a4a', 4)


def charges():
    """What would go off: tied sticks along the upper edge."""
    for i in range(4):
        y = 124 + i * 19
        s.solid(f'M296 {y}H776Q782 {y + 9} 776 {y + 18}H296Q290 {y + 9} 296 {y}Z', '#a8322c', 2)
    for x in (352, 520, 688):
        s.solid(f'M{x} 119H{x + 32}V205H{x}Z', '#3a3040', 2)
        s.disc(x + 16, 162, 7, 'brass')


def console():
    """The monitor above its keys."""
    s.solid('M820 46H1072L1084 58V584L1072 596H820L808 584V58Z', 'pewter', 3)
    s.p(rect(822, 62, 1070, 316), '#0a1614', INK, 4)
    s.p(rect(825, 66, 1067, 312), s.down('#16332c', '#0c201c'))
    for y in range(74, 310, 8): s.p([(825, y), (1067, y)], 'none', '#000000', 1.4, .2)
    s.p(rect(828, 326, 1064, 584), '#20232c', INK, 3)


def dial(s):
    """The golden mark is above, where each hand must stand."""
    s.disc(0, 0, 56, 'brass', None, 2.4)
    s.oval(0, 0, 47, None, '#f2e3bd', INK, 2)
    for i in range(8):
        with s.g(turn=i * 45): s.p([(0, -45), (0, -36)], 'none', INK, 3)
    s.p('M-11 -56H11L0 -36Z', '#ffc23a', INK, 2.4)


def hand(s):
    """On a ring of its own, with which it turns and falls."""
    s.oval(0, 0, 37, None, 'none', '#b98a44', 2.4)
    s.p('M-6 18L-5 -14H-16L0 -36L16 -14H5L6 18Z', '#c8372f', INK, 2.4)
    s.disc(0, 0, 8, 'gold')


def bulb(s, on):
    if on: s.glow(0, 0, 46, 46, '#6ff0a0', .9)
    s.disc(0, 0, 20, 'brass')
    s.oval(0, 0, 14, None, s.round(*(('#ffffff', '#8affb0', '#2fa860') if on else ('#8a3a3a', '#4a1820'))), INK, 2)


def button(s, i):
    """Four small dials: the bright ones are those that it turns."""
    s.solid('M-54 -30L-48 -36H48L54 -30V30L48 36H-48L-54 30Z', WIRES[i], 2.4)
    s.p(rect(-48, -16, 48, 16), '#1c1020', INK, 1.6)
    for k in range(4):
        on = k + 1 in TURNED[i]
        s.oval(-35 + k * 23.4, 0, 9, None, '#ffe39a' if on else '#3a2a3c', '#fff6d6' if on else '#6a5a6c', 2)


def key(s):
    s.solid('M-33 -24L-29 -28H29L33 -24V24L29 28H-29L-33 24Z', '#4a5064', 2)
    s.p(rect(-25, -21, 25, 19), '#2c3040')


def parts():
    """What the game lays out by itself."""
    sheet = Sheet(1300, 140)
    looks = dict(dial=dial, arrow=hand, lamp=lambda s: bulb(s, False), lamp_on=lambda s: bulb(s, True), key=key,
        **{f'button_{i + 1}': lambda s, i=i: button(s, i) for i in range(4)})
    for i, (name, draw) in enumerate(looks.items()):
        with sheet.g(name), sheet.g(at=(70 + i * 140, 70)): draw(sheet)
    return sheet


def place():
    with s.g('mg_defusingbomb'):
        hollow()
        with s.g('grm_defusingbomb_darkannaroom'): way_back()
        case()
        console()
    for i, x in enumerate(DIALS, 1):
        with s.g(f'spr_defusingbomb_btn_{i}_light'):
            s.p(rect(x - 56, 432, x + 56, 508), 'none', '#fff0b8', 5)
    s.save()
    save_beside(parts(), 'layers/parts.svg')


if __name__ == '__main__': place()
