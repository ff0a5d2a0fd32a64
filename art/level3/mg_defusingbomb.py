"""The bomb behind the panel of Dark Vozo's cabin: four dials, their buttons, a monitor and its keys."""
import boarding
import cast
import dim
import films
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
    """A gap in the wall's foot: the lit cabin behind it."""
    s.p(rect(286, 546, 366, 634), '#4a2818', INK, 3)
    s.p(rect(294, 554, 358, 626), s.down('#ffd98a', '#c86a4a', '#6a2438'))
    s.p(rect(304, 568, 338, 626), '#5c3424', INK, 2)
    s.oval(332, 600, 3, None, '#ffe39a')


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


def stopped():
    hollow()
    with s.g(at=(683 - 536 * 1.1, 370 - 316 * 1.1), scale=1.1):
        case()
        for x in DIALS:
            for y, draw in ((337, dial), (232, lambda s: bulb(s, False))):
                with s.g(at=(x, y)): draw(s)
        for i, x in enumerate(DIALS):
            with s.g(at=(x, 470)): button(s, i)


def speechless():
    """She stands beside it. Her own light is on the dials that do not move."""
    stopped()
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .9), (.45, s.m['dark'], .62), (1, s.m['dark'], .34)))
    s.glow(900, 340, 330, 300, '#ffc23a', .28)
    s.glow(376, 300, 330, 380, '#7a3a78', .6)
    with s.g(at=(376, 290), scale=1.06): cast.dark(s, 'worried', 14, look=(6, 3), mouth=(2, 0, .8))


def home():
    """At sunrise, out of their boat. Anna stands in the door."""
    boarding.side_of_ship(s)
    s.p(rect(0, 0, 1366, 560), s.across(('#ffb46a', .34), ('#ffb46a', .1), ('#ffb46a', 0)))
    s.p('M-20 600Q683 590 1386 604V790H-20Z', s.down('#8fc4da', '#34698e', '#163052'))
    for i in range(40):
        x, y = i * 397 % 1366, 612 + i * 71 % 50
        s.p(f'M{x} {y}q16 -5 34 0', 'none', '#fff0cc' if x < 700 else '#cfe6f1', 3, .7)
    rowing_boat()
    with s.g(at=(boarding.DOOR[0] + 56, boarding.DOOR[1] - 172), scale=.132): cast.stand(s, 'anna', 'glad', ('up', 'down'))
    boarding.gangway(s, (('brown', .16, {}), ('james', .52, {})))


def rowing_boat():
    s.shadow(230, 662, 240, 18, .5)
    s.solid('M30 596Q210 634 420 600Q404 650 366 664H96Q50 644 30 596Z', '#7a4a34', 3)
    s.wire('M30 596Q210 634 420 600', 10, '#c98a58', 3)


def together():
    """On deck at night. In the clouds is the face that they will see again."""
    s.p(rect(0, 0, 1366, 768), s.down('#0b0a22', '#2c2a70', '#7a5aa0', '#e0925a'))
    rnd = random.Random(5)
    for _ in range(120): s.oval(rnd.uniform(0, 1366), rnd.uniform(70, 360), rnd.choice((1, 1.5, 2.2)), None, '#e8ecff', op=.8)
    s.glow(683, 220, 460, 300, '#8a78e0', .8)
    with s.g(at=(683, 212), scale=.86, op=.62): cast.morpheus(s, 'angry', smoke=True)
    for x, y, rx, ry in ((420, 330, 330, 70), (940, 340, 360, 76), (683, 400, 520, 90), (200, 260, 240, 40),
            (1160, 250, 260, 44)): s.glow(x, y, rx, ry, '#5a4a98', .85)
    s.p(rect(0, 500, 1366, 768), s.down('#c87a5a', '#34305e', '#14122e'))
    for x in range(20, 1386, 92): s.wire(f'M{x} 560V700', 9, '#e8ecf4')
    for y in (556, 616): s.wire(f'M-20 {y}H1386', 11, '#f4f6fa')


def they():
    for x, who, turn in ((404, cast.james, 14), (962, cast.brown, -14), (683, cast.anna, 4)):
        with s.g(at=(x, 470), scale=.7): who(s, 'worried' if who is not cast.anna else 'calm', turn)


def film():
    for start, picture in ((0, stopped), (.26, speechless), (.5, home), (.73, together)):
        with s.still(start):
            picture()
            bars(s)


def place():
    with s.g('mg_defusingbomb'):
        hollow()
        with s.g('grm_defusingbomb_darkannaroom'): way_back()
        case()
        console()
    for i, x in enumerate(DIALS, 1):
        with s.g(f'spr_defusingbomb_btn_{i}_light'):
            s.p(rect(x - 56, 432, x + 56, 508), 'none', '#fff0b8', 5)
    with s.g('vid_defusingbomb_outro_lvl3'): film()
    films.near(s, 'vid_defusingbomb_outro_lvl3', None, None, lambda: films.flakes(s, 24, '#fff0cc', 4, .6), they)
    s.save()
    save_beside(parts(), 'layers/parts.svg')


if __name__ == '__main__': place()
