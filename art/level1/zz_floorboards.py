"""The loose floorboards from above: a strongbox lies under them, and opens to one finger only."""
import items
import things
from mcgraystudy import *

s = Place(CHAPTER['one'], (-100, -100, 860, 620), (380, 200), 900, seed=5, w=760, h=520)
BOX = 118, 122, 642, 398  # left, top, right and bottom of the hollow
LOCK = 216, 260


def floor():
    rnd = random.Random(5)
    for i in range(9):
        y, x = i * 60 + 8, -rnd.uniform(0, 200)
        while x < 760:
            long = rnd.uniform(300, 460)
            s.board((x, y), (x + long, y), 58, s.m['wood'], .44 + rnd.uniform(-.05, .05), True, i * 9 + int(x))
            x += long + 2
    s.p([(0, 0), (300, 0), (620, 520), (250, 520)], s.slant((s.m['light'], .26), (s.m['light'], .05)))


def hollow():
    l, t, r, b = BOX
    s.p(rect(l - 12, t - 12, r + 12, b + 12), '#080406', s.t('wood', .02), 4)
    s.p([(l - 12, b + 12), (r + 12, b + 12)], 'none', s.t('wood', .85), 3)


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
    if blade: held()
    for y in (210, 316):
        for x in (524, 592): s.oval(x, y, 12, None, s.t('gold', .7), s.t('gold', .02), 2)
        if not blade: continue
        s.p([(528, y), (588, y)], 'none', s.t('gold', .02), 14)
        s.p([(528, y), (588, y)], 'none', s.t('gold', .66), 9)


def held():
    """Only the blade; its handle is somewhere else."""
    s.glow(560, 196, 50, 40, items.COLD, .6)
    s.p([(560, 214), (560, 340)], 'none', s.t('iron', .02), 15)
    s.p([(560, 214), (560, 340)], 'none', s.t('iron', .92), 10)
    s.p([(547, 216), (553, 188), (560, 174), (567, 188), (573, 216)], items.COLD, '#0c2a34', 2.4)


def loose(away=0):
    """Three short boards over the hollow; then they lie where there is room."""
    if not away: places = ((170, 6, -2), (260, -4, 1), (350, 3, 2))
    elif away == 1: places = ((104, 30, -7), (260, -4, 1), (404, -20, 6))
    else: places = ((44, 60, -3), (84, -34, 2), (462, 26, -2))
    for i, (y, x, turn) in enumerate(places):
        with s.g(at=(380 + x, y), turn=turn):
            s.p(rect(-274, -38, 290, 52), s.m['dark'], op=.35)
            s.board((-282, 0), (282, 0), 92 if away < 2 else 74, s.m['wood'], .66 + i * .03, True, i + 2)


with s.g('zz_floorboards'):
    floor()
    with s.g('spr_floorboards_floor'): hollow()
    steel_lid()
with s.g('anm_floorboards_fingerprint_hh'):
    for state in ('asks', 'no', 'asks'):
        with s.still(): finger_lock(state)
with s.g('anm_floorboards_fingerprint_use'):
    with s.still():
        steel_lid()
        s.lay(items.fingerprint, LOCK[0] + 10, LOCK[1], 1.1, 80)
    with s.still(): steel_lid('yes')
    with s.still():
        inside()
        steel_lid('yes', 260)
    with s.still(): inside()
with s.g('spr_floorboards_heirdiary'): s.lay(items.heir_diary, 238, 262, 1.35, -8, high=.8)
with s.g('spr_floorboards_ancientlatch'): s.lay(items.latch, 408, 262, 1.2, high=.8)
with s.g('anm_floorboards_screwdriver_hh'):
    for k in (0, 1, 0):
        with s.still():
            s.glow(560, 190, 60 + 20 * k, 50 + 20 * k, items.COLD, .4 + .5 * k)
            s.oval(560, 338, 15, None, '#0c1418', s.t('gold', .7 + .25 * k), 4)
with s.g('anm_floorboards_screwdriver_use'):
    with s.still(): s.lay(items.nano_screwdriver, 560, 300, 1.5, -90, blade=False)
    with s.still(): inside(False)
with s.g('spr_floorboards_nanoscrewdriver'): s.lay(items.nano_screwdriver, 560, 262, 1.4, -90)
with s.g('spr_floorboards_collect2_item_3'): s.lay(things.jigsaw, 698, 300, .74, 20)
with s.g('anm_floorboards_tile'):
    for away in range(3):
        with s.still(): loose(away)
s.save()
