"""The cemetery gate from near: a bag in the tree on the left, a lock much too new for it on the right."""
import items
import things
from grounds import *
from room import Place

s = Place(C, (-120, -80, 880, 420), (60, 230), 1000, seed=8, w=760, h=520)
LOCK = 610  # the middle of the right pillar
TURN = -12
MOON = 404, 176, 42  # behind the gate


@contextlib.contextmanager
def here():
    """The wall comes towards us on the right, with the lock on its last pillar."""
    with s.turned(400, 0, TURN), s.g(at=(-400, 0)): yield


def scenery():
    night(s, 760, 330, MOON, 40)
    woods(s, -10, 780, 330, 170, mix(SKY[2], SKY[3], .3), 3)
    s.p('M0 316Q380 296 760 316V520H0Z', s.down(GRASS[4], GRASS[3], GRASS[1]))
    s.glow(390, 322, 330, 50, '#9fc9dc', .5)
    for x, h, w in ((346, 66, 22), (428, 84, 27), (470, 40, 18)):
        s.p(f'M{x - w} 350V{350 - h}Q{x} {318 - h} {x + w} {350 - h}V350Z', s.across(STONE[5], STONE[3], STONE[2]),
            INK, 2)
        s.mark(f'M{x - w * .5} {352 - h}H{x + w * .5}M{x - w * .5} {364 - h}H{x + w * .3}', STONE[1], 2.4, .7)
    path()
    bars_on_path()
    with here():
        for x0, x1 in ((-80, 226), (700, 800)):
            s.thick([(x0, 248), (x1, 248), (x1, 404), (x0, 404)], 50, STONE[1])
            wall(x0, x1)
        with s.g(at=(408, 256), scale=(1.16, 1.04)): name_over_gate(s)
        for x, y, tall, wide in ((260, 400, 300, 74), (LOCK, 430, 372, 150)):
            a = wide / 2
            with s.g(at=(x, y)):
                s.thick([(-a, 0), (-a, -tall), (a, -tall), (a, 0)], 76, STONE[1])
                s.thick([(-a - 9, -tall), (a + 9, -tall), (a + 5, -tall - 16), (-a - 5, -tall - 16)], 84, STONE[2])
                pillar(s, tall, wide)
                if x < LOCK: ivy(-a, -tall, 2)
    tree()


def bars_on_path():
    """The moon throws them towards us."""
    with s.turned(400, 0, TURN), s.laid(402):
        s.p([(-100, 0), (112, 0), (210, 420), (-260, 420)], s.down(('#cfeaf6', .42), ('#9fc9dc', .2), ('#9fc9dc', 0)))
        for i in range(-4, 5):
            x = 8 + i * 23
            s.p([(x - 3, 0), (x + 3, 0), (x + 8 + i * 24, 420), (x - 8 + i * 24, 420)], s.down((SKY[0], .8),
                (SKY[0], .5), (SKY[0], 0)))


def path():
    """Hardly anybody has walked here; the grass closes over it."""
    with s.turned(400, 0, TURN), s.laid(402):
        s.p([(-80, -60), (96, -60), (200, 620), (-210, 620)], s.down((STONE[3], .7), (STONE[4], .9)), INK, 2, .9)
        rnd = random.Random(4)
        for k in range(12):
            for i in range(3):
                x, y = -72 + i * 62 + rnd.uniform(-8, 8), -50 + k * 46 + rnd.uniform(-5, 5)
                s.p(rounded(x, y, x + 54, y + 38, 9), tone(STONE, .46 + rnd.uniform(-.1, .12)), STONE[1], 1.8)


def ivy(x, y, seed):
    """It has come over the wall."""
    rnd = random.Random(seed)
    for k in range(16):
        u, v = x + 4 + rnd.uniform(0, 30) * (1 - k / 20), y + 14 + k * 12
        with s.g(at=(u, v), turn=rnd.uniform(-60, 60)):
            s.p('M0 0Q10 -9 18 0Q10 9 0 0Z', GRASS[3 + k % 2], GRASS[0], 1.4)


def wall(x0, x1):
    s.p([(x0, 404), (x0, 262), (x1, 262), (x1, 404)], s.down(tone(STONE, .54), tone(STONE, .28)), INK, 2)
    s.p([(x0, 266), (x1, 266), (x1, 248), (x0, 248)], s.down(STONE[5], STONE[3]), INK, 2)
    for i in range(1, 4):
        s.p([(x0, 266 + i * 35), (x1, 266 + i * 35)], 'none', STONE[1], 2, .6)
        for x in range(int(x0) + (i % 2) * 34 + 20, int(x1), 70): s.p([(x, 232 + i * 35), (x, 264 + i * 35)], 'none',
            STONE[1], 2, .6)


def tree():
    s.p('M-10 440Q26 300 8 150Q0 60 -20 0H76Q58 80 68 170Q70 320 102 424Q60 400 44 430Q20 440 -10 440Z',
        s.across(BARK[4], BARK[3], BARK[1]), INK, 2.4)
    for d in ('M22 400Q40 260 26 60', 'M56 390Q48 280 48 130'): s.p(d, 'none', BARK[1], 3, .6)
    for i, (x, y, rx, ry) in enumerate(((150, -16, 96, 36), (30, -8, 110, 52))): foliage(s, x, y, rx, ry, 60 + i, lit=.4)


def branch(low):
    """Bent by what hangs on it, or free."""
    bend = 26 if low else -16
    at = lambda x, y: f'{x} {n(y + bend * ((x - 50) / 180) ** 2)}'
    for d in (f'M{at(120, 104)}Q{at(138, 84)} {at(146, 62)}', f'M{at(186, 108)}Q{at(204, 116)} {at(214, 130)}'):
        for colour, w in ((INK, 9), (BARK[3], 5)): s.p(d, 'none', colour, w)
    s.p(f'M44 88C{at(80, 100)} {at(120, 92)} {at(168, 98)}Q{at(206, 100)} {at(238, 94)}'
        f'Q{at(206, 112)} {at(168, 116)}C{at(120, 118)} {at(84, 126)} 48 152Z', s.down(BARK[5], BARK[3], BARK[1]), INK, 2.4)
    s.p(f'M66 112Q{at(120, 102)} {at(180, 105)}M70 126Q{at(100, 114)} {at(134, 111)}', 'none', BARK[1], 2, .7)
    for i, (x, y, rx, ry) in enumerate(((146, 58, 32, 19), (238, 92, 28, 18), (216, 134, 20, 13))):
        foliage(s, x, y + bend * ((x - 50) / 180) ** 2, rx, ry, 70 + i, lit=.56)


def bag(turn=0):
    with s.g(at=(168, 130), turn=turn):
        s.wire('M0 -32Q-22 20 -14 62M0 -32Q24 20 14 62', 5, '#d8b070')
        s.solid('M-22 58Q0 50 22 58Q24 72 20 78Q66 100 62 150Q56 184 0 186Q-56 184 -62 150Q-66 100 -20 78Q-24 72 '
            '-22 58Z', '#b0713c')
        s.mark('M-20 78Q0 88 20 78M-40 110Q-48 140 -34 164M34 112Q46 140 32 166', INK, 2.4, .6)
        s.wire('M-24 76Q0 86 24 76', 6, '#b8323a')
        s.solid('M4 110H42V146H4Z', '#c9a05c', 1.5)
        s.mark('M8 114H38V142H8Z', '#6b3a24', 1.6, .8)


def opened_bag():
    """Torn open in front; it still hangs by its strings."""
    s.wire('M168 82Q120 140 106 208M168 82Q218 140 230 208', 5, '#d8b070')
    s.solid('M94 212Q78 262 86 296Q108 342 168 344Q228 342 250 296Q258 262 242 212Q168 190 94 212Z', '#b0713c')
    s.solid('M100 216Q168 198 236 216L246 268L230 282L212 266L194 286L176 268L158 288L140 268L122 284L106 '
        '266L90 272Z', '#2c1610')
    s.solid('M176 268L194 286L212 266Q218 296 200 318Q180 304 176 268Z', '#c8864c', 1.5)
    s.solid('M106 266L122 284L140 268Q140 292 124 308Q108 292 106 266Z', '#c8864c', 1.5)
    s.mark('M112 318Q140 334 168 334', INK, 2.4, .5)
    s.wire('M94 213Q168 191 242 213', 6, '#b8323a')


def bolt(turn=0):
    """Its head fits no tool of this time."""
    s.solid('M556 128H664V230H556Z', 'brass')
    for x, y in ((566, 138), (654, 138), (566, 220), (654, 220)): s.disc(x, y, 4, 'iron', None, 1.2)
    s.disc(LOCK, 179, 34, 'silver')
    with s.g(at=(LOCK, 179), turn=turn):
        star = [things.polar(25 if i % 2 else 14, i * 25.714) for i in range(14)]
        s.p(star, '#10151f', items.COLD, 2)


def socket():
    """What the bolt kept shut: wires, and a light."""
    s.p('M560 132H660V226H560Z', s.down('#05080f', '#14263a'), INK, 3)
    for i, c in enumerate(('#e08a34', items.COLD, '#b8323a')):
        s.p(f'M{572 + i * 30} 226Q{566 + i * 34} 180 {586 + i * 26} 132', 'none', c, 5)
    s.glow(LOCK, 180, 56, 50, items.COLD, .7)


def slot():
    s.solid('M554 292H666V388H554Z', '#3c4a5c')
    s.p('M572 328H648V354H572Z', '#05080f', items.COLD, 2)
    for x in (566, 654): s.disc(x, 304, 4, 'silver', None, 1.2)


with s.g('zz_cemeterygate'):
    scenery()
    moonlit(s, 440, 230)
    s.glow(404, 250, 200, 190, '#cfeaf6', .3)
    with here():
        socket()
        slot()
with s.g('anm_cemeterygate_hh_door'), here(), s.g(at=(408, 256), scale=(1.16, 1.04)): iron_gate(s)
with s.g('anm_cemeterygate_tree'): branch(False)
with s.g('anm_cemeterygate_bag'): branch(True)
with s.g('anm_cemeterygate_hh_bag'):
    for turn in (0, 9, -7, 0):
        with s.still(): bag(turn)
with s.g('anm_cemeterygate_use_cane'):
    for turn in (0, 4, 8):
        with s.still():
            branch(True)
            bag(turn)
    with s.still():
        branch(False)
        opened_bag()
s.moves('anm_cemeterygate_use_cane', items.cane, (0, 270, 270, 20), (.35, 214, 190, -14), (.7, 206, 240, -24), size=1.9,
    end=.75)
with s.g('anm_cemeterygate_frame'): opened_bag()
with s.g('spr_cemeterygate_mirror'): s.lay(items.mirror, 132, 238, .74, -12, high=0)
with s.g('spr_cemeterygate_droneremote'): s.lay(items.remote_control, 206, 250, .7, 8, high=0)
with s.g('spr_cemeterygate_roboknightglove'): s.lay(items.gauntlet, 300, 448, .9, -64)
with s.g('spr_cemeterygate_droneblade12'): s.lay(items.rotor_blades, 452, 456, 1, 14, part=1)
with s.g('vid_cemeterygate_bolt_hh'):
    for turn in (0, 8, -8, 0):
        with s.still(), here(): bolt(turn)
with s.g('vid_cemeterygate_screwdriver'):
    for turn in range(0, 154, 17):  # its star has seven rays
        with s.still(), here():
            bolt(turn)
            s.lay(items.nano_screwdriver, 540, 214, 1.3, -26, high=0)
    with s.still(), here(), s.g(at=(0, 190)): bolt(160)
with s.g('anm_cemeterygate_light'), here():
    s.glow(LOCK, 262, 40, 30, '#ff6a4d', .8)
    s.disc(LOCK, 262, 11, '#ff5a40')
with s.g('anm_cemeterygate_hh_chip'), here():
    s.glow(LOCK, 341, 90, 50, items.COLD, .7)
    s.p('M572 328H648V354H572Z', '#0c2a3a', '#ffffff', 3)
with s.g('anm_cemeterygate_use_chip'):
    for y in (440, 428, 416, 404, 392, 380, 366):
        with s.still(), here():
            s.lay(items.gate_chip, LOCK, y, .84, high=0)
            s.p('M554 292H666V330H554Z', '#3c4a5c')
with s.g('anm_cemeterygate_screen_on'), here():
    s.glow(LOCK, 340, 110, 90, items.COLD, .8)
    s.solid('M550 288H670V392H550Z', '#8fe0ee')
    s.mark('M566 308H640M566 326H620M566 344H648M566 362H606', '#17495a', 6, .95)
s.save()
