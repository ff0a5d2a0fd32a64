"""The alarm, close to the gate's right pillar: sixteen lights that must be covered by strips of steel."""
import items
import level1.rm_vodezuzmansion as mansion
from grounds import *

s = mansion.s = Sheet(seed=5)
CASE = ['#10151f', '#1d2735', '#33425a', '#536680', '#8499b0', '#c4d4e0']
ROWS, COLUMNS = range(343, 536, 64), range(698, 891, 64)  # where strips lie and stand, see the game
# Which of their four places hold a plate, from the left and from below.
LYING, STANDING = ('...#', '.##.', '#.#.', '##.#'), ('##..', '#..#', '.#.#', '.##.')


def scenery():
    """The grounds as they lie behind the gate's pillar: oak, house and woods under the same moon."""
    night(s, 1366, 470, (300, 150, 24), 90)
    woods(s, -10, 1376, 396, 220, mix(SKY[2], SKY[3], .45), 3)
    s.glow(210, 360, 260, 60, '#9fc9dc', .4)
    woods(s, -20, 700, 404, 140, SKY[1], 8)
    woods(s, 1100, 1376, 470, 230, SKY[1], 5)
    s.p('M0 392Q200 376 420 390H760V768H0Z', s.down(GRASS[4], GRASS[3], GRASS[2], GRASS[1]))
    with s.g('grm_breakingsecurity_vodezuzmansion'), s.g(at=(273 - 886 * .31, 398 - 456 * .31), scale=.31):
        mansion.house()
        with s.g(at=mansion.DOOR, scale=.56): shutters(s)
        mansion.ledge()
        mansion.porch()
    way()
    under_oak()
    s.p('M1140 300H1376V768H1140Z', s.down(GRASS[2], GRASS[0]))
    with s.g(at=(1290, 420), scale=1.9):
        name_over_gate(s)
        iron_gate(s)
    with s.g(at=(768, 800), scale=3.1): pillar(s, 300, 252)


def way():
    """From the house to where we stand, with the moon on it."""
    s.p('M253 399H273Q286 452 246 512Q196 588 190 768H-10V700Q60 590 170 508Q244 452 252 399Z',
        s.down((tone(STONE, .74), .95), (tone(STONE, .56), .9), (tone(STONE, .34), .9)))
    rnd = random.Random(4)
    for _ in range(70):
        t = rnd.random()
        s.oval(262 - 190 * t ** 1.4 + rnd.uniform(-9 - 60 * t, 9 + 60 * t), 412 + 330 * t, 1 + 4 * t, .6 + 1.6 * t,
            STONE[4], op=.4)
    for _ in range(170):
        y = 404 + 350 * rnd.random() ** 1.3
        x, h = rnd.uniform(0, 380), 2 + (y - 396) * .05
        s.p(f'M{n(x)} {n(y)}q{n(h * .2)} {n(-h)} {n(h * .7)} {n(-h * 1.6)}', 'none', GRASS[4], 1.4, .5)
    for x, y, rx in ((330, 470, 34), (364, 520, 46)):
        s.shadow(x - 10, y + rx * .5, rx * 1.3, rx * .26, .6)
        foliage(s, x, y, rx, rx * .6, int(x), lit=.42)


def under_oak():
    """Dark leaves over us, and its trunk at the edge."""
    s.p('M-10 768V60H30Q66 300 52 470Q46 640 96 768Z', s.across(BARK[2], BARK[1], BARK[0]), INK, 2.4)
    dark = ['#03070a', '#050d10', '#081519', '#0c2022', '#12302f', '#1b4440']
    for i, (x, y, rx, ry) in enumerate(((226, 10, 84, 40), (20, 150, 90, 54), (110, 50, 150, 70), (20, 60, 130, 90))):
        foliage(s, x, y, rx, ry, 30 + i, dark, .62)


def cut(x0, y0, x1, y1): return [(x0, y0), (x1, y0), (x1, y1), (x0, y1)]


def case():
    """Steel on old stone. Both sets of strips run in grooves that lead over the lights."""
    s.p('M404 290H640V44H948V290H1128V592H404Z', '#04060c', op=.45)
    body = 'M398 284L406 276H630V40L638 32H942L950 40V276H1110L1118 284V580L1110 588H406L398 580Z'
    s.p(body, s.slant(CASE[4], CASE[3], CASE[2], CASE[1]), INK, 3)
    s.p('M402 578V286L408 280H634V42L640 36H938', 'none', CASE[5], 2.4, .7)
    for x, y in ((414, 292), (414, 574), (648, 50), (934, 50), (1102, 292), (1102, 574), (946, 574), (646, 292)):
        s.disc(x, y, 5.5, 'brass', None, 1.4)
        s.p([(x - 3, y + 2), (x + 3, y - 2)], 'none', INK, 1.6)
    for y in ROWS:
        s.p(cut(412, y - 29, 664, y + 29), s.down('#0a0f18', '#1a2433'), CASE[1], 2)
        s.p([(412, y), (664, y)], 'none', CASE[3], 3, .5)
    for x in COLUMNS:
        s.p(cut(x - 29, 58, x + 29, 306), s.down('#0a0f18', '#1a2433'), CASE[1], 2)
        s.p([(x, 58), (x, 306)], 'none', CASE[3], 3, .5)
    lights()


def lights():
    s.p(cut(655, 300, 933, 578), '#05070d', CASE[5], 3)
    s.p(cut(659, 304, 929, 574), s.down('#2a0c12', '#12060c'), INK, 3)
    for x in COLUMNS:
        for y in ROWS:
            s.glow(x, y, 40, 40, '#ff6a4d', .85)
            s.oval(x, y, 17, None, s.round('#fff0d8', '#ff9a6a', '#e0402e'), '#3a0a10', 3)
            s.oval(x - 5, y - 6, 4.6, 3.4, '#ffffff', op=.8)


def plate(x, y, lying):
    a = 30
    s.p(cut(x - a, y - a, x + a, y + a), s.slant(*(('#f0d8a0', '#b98a44', '#6b4420') if lying else
        (CASE[5], CASE[4], CASE[2]))), INK, 2.4)
    s.p(cut(x - 22, y - 22, x + 22, y + 22), s.slant(*(('#8a6230', '#c99a50', '#e8c480') if lying else
        (CASE[2], CASE[3], CASE[4]))), INK, 1.4)
    for u in (-1, 1):
        for v in (-1, 1): s.oval(x + u * 25.5, y + v * 25.5, 2, None, INK, op=.7)
    with s.g(at=(x, y), turn=0 if lying else 90):
        s.p('M-13 -7H9M-13 7H9M3 -13L13 -7L3 -1M3 1L13 7L3 13', 'none', INK, 3.4, .55)


def strip(x, y, places, lying):
    """A thin rail with its plates; between them one sees through."""
    ends = [(x - 127, y), (x + 127, y)] if lying else [(x, y - 127), (x, y + 127)]
    for colour, w in ((INK, 9), ('#d8b070' if lying else CASE[4], 5)): s.p(ends, 'none', colour, w)
    for i, place in enumerate(places):
        if place == '#': plate(*((x - 96 + i * 64, y) if lying else (x, y + 96 - i * 64)), lying)


def siren(colour, glow):
    """On top of the button."""
    s.glow(1031, 336, 104, 74, glow, .9)
    s.p('M1000 358V338Q1002 308 1031 308Q1060 308 1062 338V358Z',
        s.slant('#ffffff', colour, mix(colour, '#000000', .4)), INK, 2.6)
    s.p('M1010 342Q1012 322 1026 318', 'none', '#ffffff', 4, .8)
    s.solid('M990 356H1072V370H990Z', 'brass')


def ring(colour):
    s.glow(1031, 440, 118, 88, colour, .6)
    s.p('M959 390H1103V490H959ZM967 398V482H1095V398Z', colour, INK, 2)


def place():
    with s.g('mg_breakingsecurity'):
        scenery()
        s.lay(items.gate_chip, 520, 212, 1.5, high=0)  # it has woken the alarm
        case()
    for i, (y, places) in enumerate(zip(ROWS, LYING), 1):
        with s.g(f'spr_breakingsecurity_panel_1_{i}'): strip(540, y + 1, places, True)
    for i, (x, places) in enumerate(zip(COLUMNS, STANDING), 1):
        with s.g(f'spr_breakingsecurity_panel_2_{i}'): strip(x + 2, 184, places, False)
    with s.g('obj_breakingsecurity_win'): s.solid('M971 402H1091V478H971Z', '#6f8799')
    with s.g('spr_breakingsecurity_alarm_on'): ring('#ff5a40')
    with s.g('spr_breakingsecurity_alarm_off'): ring('#6ff0a0')
    with s.g('spr_breakingsecurity_lamp_light_red'): siren('#ff4a38', '#ff6a4d')
    with s.g('spr_breakingsecurity_lamp_light_green'): siren('#4ad07a', '#6ff0a0')
    s.save()


if __name__ == '__main__': place()
