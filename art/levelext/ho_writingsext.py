"""The writings in the sanctuary: twelve stones with old signs in a wall, each of them twice in the panel."""
import items
from kit import *

GOLD, TEAL, ROSE, PALE = '#ffd678', '#7fe8d4', '#ff9c8c', '#f4f6e4'
# Each stone has one sign or two: which, where its middle is, its turn, and whether it is mirrored.
STONES = [[(0, 0, 0, 1)], [(1, 0, 0, 1)], [(2, 0, 0, 1)], [(5, 0, 90, 1)], [(4, 0, 0, 1)], [(5, 0, 0, 1)],
    [(6, 0, 0, 1)], [(4, -13, 0, -1), (4, 13, 0, 1)], [(0, 0, 90, 1)], [(6, -15, 0, 1), (5, 15, 0, 1)],
    [(1, -15, 0, 1), (4, 15, 0, 1)], [(2, -15, 0, 1), (0, 15, 0, 1)]]
PLACES = [(431 + column * 168, 150 + row * 180) for row in range(3) for column in range(4)]
LARGE = 1.3  # the scene file shows the stones so on the wall; in the panel they are as drawn
s = Sheet()


def square(r): return f'M{-r} {-r}H{r}V{r}H{-r}Z'


def signs(which, colour, w):
    for sign, x, turn, side in STONES[which]:
        size = 1.2 if len(STONES[which]) == 1 else 1.05
        with s.g(at=(x, 0), turn=turn), s.g(scale=(size * side, size)), s.g(at=(-10, -25)):
            s.p(SIGNS[sign], 'none', colour, w)


def stone(which):
    s.solid(square(39), '#5d6f66', 2)
    s.mark('M-34 33V-34H33', '#c4d8c4', 2, .6)
    signs(which, '#14211d', 9)
    signs(which, (GOLD, TEAL, ROSE, PALE)[which * 3 % 4 if which < 8 else which % 4], 4.6)


def wall():
    s.patch('M0 0H1366V768H0Z', '#16231f')
    rnd = random.Random(8)
    for row in range(7):
        for column in range(-1, 8):
            x, y = column * 190 + row % 2 * 95, row * 112 - 6
            s.solid(f'M{x + 3} {y + 3}h184v106h-184Z', mix('#33483f', '#46584a', rnd.random()), 1.4)
    s.patch('M322 62H1056V606H322Z', SHADOW, .4)
    s.solid('M314 42H1044V594H314Z', '#50655a', 2.6)
    s.solid('M330 56H1028V580H330Z', '#2c3f38', 2)
    for y in (150, 330, 510): s.mark(f'M346 {y}H1012', '#16231f', 12, 1)
    for x in (431, 599, 767, 935): s.mark(f'M{x} 100V566', '#16231f', 12, 1)
    for x, y in PLACES:
        with s.g(at=(x, y), scale=LARGE):  # what stays when a stone has gone
            s.p(square(47), '#3d5249', '#10201a', 2)
            s.p(square(42), s.down('#07100d', '#1a2a24'), '#0a1410', 2)
    for x in (222, 1136):
        s.solid(f'M{x - 52} 20H{x + 52}V640H{x - 52}Z', '#5a6c5c', 2.4)
        for y in (10, 620): s.solid(f'M{x - 66} {y}H{x + 66}V{y + 40}H{x - 66}Z', '#748468', 2.4)
        for dx in (-24, 0, 24): s.mark(f'M{x + dx} 62V608', '#1c2c26', 5, .6)
    warm, none, dark = (0, '#f4ffc4', .12), (.55, '#04110d', 0), (1, '#04110d', .7)
    s.patch('M0 0H1366V768H0Z', s.grad('radial', 'cx="50%" cy="42%" r="74%"', (warm, none, dark)))


def device(turn):
    """It was behind the stones: a wheel with signs, and a hollow where the picture lay."""
    with s.g(at=(683, 330), turn=turn):
        s.disc(0, 0, 190, '#748468', None, 3)
        s.disc(0, 0, 178, 'brass', None, 2)
        s.disc(0, 0, 112, '#33483f', None, 2.4)
        for i, sign in enumerate((0, 1, 2, 4, 5, 6)):
            with s.g(turn=i * 60), s.g(at=(-12, -176), scale=1.2): s.p(SIGNS[sign], 'none', '#3a2410', 5)
    s.solid('M613 280H753V380H613Z', '#10201a', 2)


with s.g('ho_writingsext'): wall()
with s.g('grm_writingsext_mtsanctuaryext'):  # the way back
    s.solid('M190 626V548Q222 496 254 548V626Z', '#7a7b5f', 2.4)
    s.solid('M200 626V552Q222 514 244 552V626Z', '#10201a', 2)
for i, at in enumerate(PLACES):
    with s.g(f'spr_writingsext_task_{i + 1}'), s.g(at=at): stone(i)
with s.g('anm_writingsext_use_device'):
    for way in (0, 24, 50, 76):
        with s.still(): device(way)
with s.g('spr_writingsext_win'):
    s.glow(683, 330, 130, 110, '#f4ffc4', .6)
    s.lay(items.wall_picture, 683, 330, 1.6)
s.save()
