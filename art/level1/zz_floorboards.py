"""The loose floorboards, as one kneels before them: a strongbox lies under them, and opens to one finger only."""
import items
import things
from mcgraystudy import *

s = Place(CHAPTER['one'], (-60, -300, 820, 60), (380, -820), 1400, seed=5, w=760, h=520)
keep_light(s)
BOX = 118, 122, 642, 398  # left, top, right and bottom of the strongbox, as its maker drew it
LOCK = 216, 260
HOLE = 148, 132, 612, 400  # the gap in the floor
DEEP = 44
HANDLE = 'M-54 -10Q-50 -18 -34 -16L4 -13H14V13H4L-34 16Q-50 18 -54 10Z'  # as that of the screwdriver


@contextlib.contextmanager
def sunk():
    """Down in the gap lies the strongbox."""
    l, t, r, b = HOLE
    with s.on('floor'), s.inside(rect(l, t, r, b)), s.on('floor', -DEEP):
        with s.g(at=(l, t), scale=((r - l) / (BOX[2] - BOX[0]), .82)), s.g(at=(-BOX[0], -BOX[1])): yield


def floor():
    rnd = random.Random(5)
    with s.on('floor'):
        for i in range(10):
            y, x = 88 + i * 58, -90 - rnd.uniform(0, 200)
            while x < 860:
                long = rnd.uniform(300, 460)
                s.board((x, y), (x + long, y), 56, s.m['wood'], .36 + rnd.uniform(-.05, .05), True, i * 9 + int(x))
                x += long + 2


def wall():
    """The wainscot, and what stands before it."""
    with s.on('back'):
        s.p(rect(-60, -60, 820, 60), s.down(s.t('wood', .2), s.t('wood', .34)))
        for x in range(-40, 820, 170): panel(s, x, -80, 150, 104, 'wood', .3, 8)
        rail(s, -60, 820, 60, 26, 8, 'wood', .44)
    with s.on('floor'): s.p(rect(-60, 60, 820, 104), s.down((s.m['dark'], .7), (s.m['dark'], 0)))
    with s.spot(706, 92, -8):
        s.grounded(110, 60, 150)
        s.box(-48, -150, 90, 0, -70, 0, 'wood', .42, 2, lambda s, w, h, side: panel(s, 8, h - 100, w - 16, 88, 'wood', .4,
            6) if side == 'front' else None)


def carpet_corner():
    """Turned back, so that somebody could get at the boards."""
    with s.on('floor'):
        s.p([(840, 430), (610, 470), (570, 620), (840, 640)], s.m['dark'], op=.4)
        s.p([(840, 420), (620, 462), (580, 620), (840, 640)], s.slant(s.t('cloth', .62), s.t('cloth', .4)), s.t('cloth', .05), 2)
        s.p([(840, 440), (638, 478), (604, 620)], 'none', s.t('gold', .7), 5)
        for k in range(12): s.p([(620 - k * 3.4, 464 + k * 13), (604 - k * 3.4, 461 + k * 13)], 'none', s.t('paper', .7), 2.4)


def window_light():
    """The moon through four panes, and dust that was stirred up."""
    with s.on('floor'):
        for i in range(2):
            for j in range(2):
                x, y = 250 + i * 150 + j * 62, 66 + j * 190
                s.p([(x, y), (x + 138, y), (x + 196, y + 178), (x + 58, y + 178)], s.down((s.m['light'], .34), (s.m['light'], .2)))
    rnd = random.Random(8)
    for _ in range(60): s.oval(rnd.uniform(190, 640), rnd.uniform(10, 440), rnd.uniform(.7, 2), None, s.m['light'],
        op=rnd.uniform(.2, .7))


def hollow():
    """Darkness, joists, and the far side of the gap."""
    l, t, r, b = HOLE
    with s.on('floor'):
        s.p(rect(l - 5, t - 5, r + 5, b + 5), '#080406', s.t('wood', .02), 4)
        with s.inside(rect(l, t, r, b)):
            with s.on(((0, 60, t - 60), (1, 0, 0), (0, 1, 0), (0, 0, 1))):
                s.p(rect(l - 8, 0, r + 8, DEEP + 6), s.down(s.t('wood', .34), s.t('wood', .1)), s.t('wood', .02), 2)
                for x in range(l, r, 26): s.p([(x, 4), (x, DEEP)], 'none', s.t('wood', .04), 2)
        s.p([(l - 5, b + 5), (r + 5, b + 5)], 'none', s.t('wood', .9), 4)


def steel_lid(finger='asks', gone=0):
    """Of the strongbox. It slides to the left."""
    l, t, r, b = BOX
    with s.inside(rect(l, t, r, b)), s.g(at=(-gone, 0)):
        s.p(rect(l, t, r, b), s.slant(s.t('iron', .86), s.t('iron', .56), s.t('iron', .38)), s.t('iron', .02), 4)
        panel(s, l + 16, t + 16, r - l - 32, b - t - 32, 'iron', .56, 7, True)
        for x in (l + 9, r - 9):
            for y in (t + 9, b - 9): s.oval(x, y, 5, None, s.t('iron', .95), s.t('iron', .05), 1.6)
        for x in (470, 520, 570): s.p([(x, t + 50), (x, b - 50)], 'none', s.t('iron', .22), 9)
        for x in (474, 524, 574): s.p([(x, t + 50), (x, b - 50)], 'none', s.t('iron', .95), 2)
        letters(s, 372, 260, 1, s.t('iron', .4))  # only engraved: the monogram itself is found elsewhere
        finger_lock(finger)
        s.p([(l, t), (r, t), (r, t + 50), (l, t + 90)], s.down((s.m['dark'], .6), (s.m['dark'], 0)))


def finger_lock(state):
    x, y = LOCK
    colour = dict(asks='#e0812f', no='#e8404a', yes='#6ff0a0')[state]
    s.oval(x, y, 66, 76, s.slant(s.t('gold', .95), s.t('gold', .5), s.t('gold', .3)), s.t('gold', .02), 3)
    s.oval(x, y, 50, 60, s.round(mix(colour, '#0c1418', .4), '#0c1418'), s.t('gold', .02), 2.4)
    with s.inside(circle(36, x, y, 46)):
        for r in range(5, 56, 9):
            s.p(f'M{x - r} {y + 60}V{y + r * .3}A{r} {r * 1.05} 0 0 1 {x + r} {y + r * .3}V{y + 60}', 'none', colour, 4)
    for k in (-1, 0, 1): s.oval(x + k * 18, y - 68 + abs(k) * 3, 4, None, colour, s.t('gold', .02), 1.2)


def inside(blade=True):
    """Velvet, and at the right a holder of its own."""
    l, t, r, b = BOX
    s.p(rect(l, t, r, b), s.slant(s.t('cloth', .24), s.t('cloth', .46), s.t('cloth', .34)), s.t('iron', .02), 4)
    s.p([(l, t), (r, t), (r - 18, t + 26), (l + 18, t + 26), (l + 18, b), (l, b)], s.m['dark'], op=.55)
    s.p(rect(l, t, l + 26, b), s.slant(s.t('iron', .8), s.t('iron', .4)), s.t('iron', .02), 3)  # the lid's edge
    s.p(rect(498, t + 34, 622, b - 20), s.slant(s.t('iron', .5), s.t('iron', .26)), s.t('iron', .02), 3)
    s.p(rect(510, t + 46, 610, b - 32), s.slant('#0a0c12', s.t('iron', .2)), s.t('iron', .05), 2)
    handles_place()
    if blade: held()
    if not blade: return
    s.p(rounded(541, 216, 579, 252, 9), s.slant(s.t('gold', .95), s.t('gold', .55), s.t('gold', .34)), s.t('gold', .02), 2.6)
    for y in (224, 244): s.oval(560, y, 4, None, s.t('gold', .2), s.t('gold', .02), 1)


def handles_place(light=0):
    """Below the blade the holder is cut out for a handle, and empty."""
    with s.g(at=(560, 284), turn=-90, scale=1.36):
        s.p(HANDLE, s.slant('#04060a', '#141c26'), mix(s.t('gold', .62), '#fff0b8', light), 2.4 + light)
        if light: s.p(HANDLE, items.COLD, op=.55 * light)


def held():
    """Only the blade; its handle is somewhere else."""
    s.glow(560, 186, 46, 34, items.COLD, .6)
    s.p([(560, 206), (560, 272)], 'none', s.t('iron', .02), 15)
    s.p([(560, 206), (560, 272)], 'none', s.t('iron', .92), 10)
    s.p([(547, 208), (553, 186), (560, 174), (567, 186), (573, 208)], items.COLD, '#0c2a34', 2.4)


def loose(away=0):
    """Three short boards over the gap; at 1 they are lifted, at 2 they lie where there is room."""
    places = (((180, 0, -2), (264, -8, 1), (350, 2, 2)), ((110, 20, -7), (300, -4, 1), (430, -20, 6)),
        ((100, 40, -2), (446, -14, 3), (506, 40, -3)))
    step = min(int(away), 1)
    for i, ends in enumerate(zip(places[step], places[step + 1])):
        y, x, turn = (a + (b - a) * (away - step) for a, b in zip(*ends))
        with s.on('floor', 8 + 12 * (1 - abs(away - 1))), s.g(at=(380 + x, y), turn=turn):
            s.p(rect(-236, -34, 256, 56), s.m['dark'], op=.4)
            s.board((-244, 0), (244, 0), 86 - 24 * max(0, away - 1), s.m['wood'], .6 + i * .03, True, i + 2)


with s.g('zz_floorboards'):
    floor()
    wall()
    window_light()
    with s.g('spr_floorboards_floor'): hollow()
    with sunk(): steel_lid()
    carpet_corner()
    s.finish(.44)
with s.g('anm_floorboards_fingerprint_hh'):
    for state in ('asks', 'no', 'asks'):
        with s.still(), sunk(): finger_lock(state)
with s.g('anm_floorboards_fingerprint_use'):
    with s.still(), sunk():
        steel_lid()
        s.lay(items.fingerprint, LOCK[0] + 10, LOCK[1], 1.1, 80)
    with s.still(), sunk(): steel_lid('yes')
    for gone in (50, 110, 170, 230, 290, 350):
        with s.still(), sunk():
            inside()
            steel_lid('yes', gone)
    with s.still(), sunk(): inside()
with s.g('spr_floorboards_heirdiary'), sunk(): s.lay(items.heir_diary, 238, 262, 1.35, -8, high=.8)
with s.g('spr_floorboards_ancientlatch'), sunk(): s.lay(items.latch, 408, 262, 1.2, high=.8)
with s.g('anm_floorboards_screwdriver_hh'):
    for k in (0, 1, 0):
        with s.still(), sunk():
            handles_place(k)
            if k: s.glow(560, 320, 60, 70, items.COLD, .6)
with s.g('anm_floorboards_screwdriver_use'):
    with s.still(), sunk(): s.lay(items.nano_screwdriver, 560, 284, 1.36, -90, high=.3, blade=False)
    with s.still(), sunk():
        inside(False)
        s.lay(items.nano_screwdriver, 560, 284, 1.36, -90, high=.3)
    with s.still(.8), sunk(): inside(False)
with s.g('spr_floorboards_nanoscrewdriver'), sunk(): s.lay(items.nano_screwdriver, 560, 284, 1.36, -90)
with s.g('spr_floorboards_collect2_item_3'): s.lay(things.jigsaw, 38, 482, .62, -20)
with s.g('anm_floorboards_tile'):
    for k in range(13):
        with s.still(): loose(k / 6)
s.save()
