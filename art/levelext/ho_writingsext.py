"""The writings in the sanctuary: twelve stones with old signs in a wall, each of them twice in the panel."""
import items
from kit import *
from search import way_back

BLOOD = '#ff7a62'
# Three families of four. Those of one family differ only in where something lies, so one has to look.
WAVES, RING, SNAIL = 'M-17 -7q8 -12 17 0t17 0M-17 11q8 -12 17 0t17 0', 'M-15 0a15 15 0 1 0 30 0a15 15 0 1 0 -30 0', \
    'M-6 0a6 6 0 0 1 12 0a12 12 0 0 1 -24 0a18 18 0 0 1 36 0V22'
SIGNS_OF_BLOOD = [(WAVES + f'M{x} {y}v.1', 0) for x, y in ((-14, -25), (14, -25), (-14, 27), (14, 27))] + [
    (RING + f'M0 {15 * way}V{30 * way}' + inside, 0) for inside in ('', 'M0 0v.1') for way in (-1, 1)] + [
    (SNAIL, turn) for turn in (0, 90, 180, 270)]
PLACES = [(431 + column * 168, 150 + row * 180) for row in range(3) for column in range(4)]
LARGE = 1.3  # the scene file shows the stones so on the wall; in the panel they are as drawn
s = Sheet()


def square(r): return f'M{-r} {-r}H{r}V{r}H{-r}Z'


def stone(which):
    s.solid(square(39), '#8d785e', 2)
    s.mark('M-34 33V-34H33', '#fff5dd', 2, .6)
    sign, turn = SIGNS_OF_BLOOD[which]
    with s.g(turn=turn):
        for colour, w in (('#282018', 10), (BLOOD, 5.4)): s.p(sign, 'none', colour, w)


def wall():
    s.patch('M0 0H1366V768H0Z', '#2b231a')
    rnd = random.Random(8)
    for row in range(7):
        for column in range(-1, 8):
            x, y = column * 190 + row % 2 * 95, row * 112 - 6
            s.solid(f'M{x + 3} {y + 3}h184v106h-184Z', mix('#594a38', '#6e5d48', rnd.random()), 1.4)
    s.patch('M322 62H1056V606H322Z', SHADOW, .4)
    s.solid('M314 42H1044V594H314Z', '#7f6b53', 2.6)
    s.solid('M330 56H1028V580H330Z', '#4e4031', 2)
    for y in (150, 330, 510): s.mark(f'M346 {y}H1012', '#2b231a', 12, 1)
    for x in (431, 599, 767, 935): s.mark(f'M{x} 100V566', '#2b231a', 12, 1)
    for x, y in PLACES:
        with s.g(at=(x, y), scale=LARGE):  # what stays when a stone has gone
            s.p(square(47), '#665542', '#251e16', 2)
            s.p(square(42), s.down('#130e0a', '#33291f'), '#18120e', 2)
    for x in (222, 1136):
        s.solid(f'M{x - 52} 20H{x + 52}V640H{x - 52}Z', '#88745a', 2.4)
        for y in (10, 620): s.solid(f'M{x - 66} {y}H{x + 66}V{y + 40}H{x - 66}Z', '#a68f70', 2.4)
        for dx in (-24, 0, 24): s.mark(f'M{x + dx} 62V608', '#362c21', 5, .6)
    warm, none, dark = (0, '#fff5dd', .12), (.55, '#130e0a', 0), (1, '#130e0a', .7)
    s.patch('M0 0H1366V768H0Z', s.grad('radial', 'cx="50%" cy="42%" r="74%"', (warm, none, dark)))


def device(turn):
    """It was behind the stones: a wheel with signs, and a hollow where the picture lay."""
    with s.g(at=(683, 330), turn=turn):
        s.disc(0, 0, 190, '#a68f70', None, 3)
        s.disc(0, 0, 178, 'brass', None, 2)
        s.disc(0, 0, 112, '#594a38', None, 2.4)
        for i, sign in enumerate((0, 1, 2, 4, 5, 6)):
            with s.g(turn=i * 60), s.g(at=(-12, -176), scale=1.2): s.p(SIGNS[sign], 'none', '#3a2410', 5)
    s.solid('M613 280H753V380H613Z', '#251e16', 2)


with s.g('ho_writingsext'): wall()
with s.g('grm_writingsext_mtsanctuaryext'): way_back(s, '#8c7860')
for i, at in enumerate(PLACES):
    with s.g(f'spr_writingsext_task_{i + 1}'), s.g(at=at): stone(i)
    with s.g(f'anm_writingsext_task_{i + 1}'): s.glow(*at, 70, 70, BLOOD, .5)
with s.g('anm_writingsext_use_device'):
    for way in in_steps(0, 76):
        with s.still(): device(way)
with s.g('spr_writingsext_win'):
    s.glow(683, 330, 130, 110, '#fff5dd', .6)
    s.lay(items.wall_picture, 683, 330, 1.6)
s.save()
