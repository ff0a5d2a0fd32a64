"""The agency office early in the morning: a liner waits outside the window, colleagues wait by the fire."""
import cast
import films
import office
import photos
import things
from places import *

s = Place(CHAPTER['one'], (262, 84, 1110, 436), (683, 262), 1000, (-.3, -.7, .6), seed=5)
TABLE = 1008, 664, 262, 150, 108  # where it stands, its width, height and depth
DESK = 410, 674, 322, 158, 116


# ---- The wall

def harbour_window(x, y, w, h):
    """Three bays under an arch. The sky is lighter than all in the room."""
    with s.wall(x):
        rise = h * .22
        surround(s, x, y, w, h, rise, 'wood', f=13)
        with s.hole(arched(x, y, w, h, rise), 12, s.across(s.t('wood', .3), s.t('wood', .6))):
            with s.inside(arched(x, y, w, h, rise)), s.g(at=(x - w / 2 - 3, y - h - 3)):
                office.morning(s, w + 6, h + 6, .74)
                with s.g(at=(w * .5, h * .765), scale=w / 670): office.liner(s)
                quay(w + 6, h + 6)
            for i in (1, 2): bar([(x - w / 2 + w * i / 3, y - h), (x - w / 2 + w * i / 3, y)], 7)
            bar([(x - w / 2, y - h * .66), (x + w / 2, y - h * .66)], 6)
        s.p(arched(x, y, w, h, rise), 'none', s.t('wood', .02), 1.8)
        s.box(x - w / 2 - 20, y, x + w / 2 + 20, y + 10, 0, 18, 'wood', .6, 1.6)


def bar(points, w):
    s.p(points, 'none', s.t('wood', .04), w)
    s.p(points, 'none', s.t('wood', .52), w - 2.4)
    s.p(points, 'none', s.t('wood', .85), 1, .6)


def quay(w, h):
    """Snow on the harbour wall, and what the liner is made fast to. Her lights lie on the water."""
    for i, x in enumerate(range(26, int(w) - 20, 12)):
        s.p(f'M{x} {n(h * (.785 + .016 * (i % 4)))}h{7 + i * 5 % 8}', 'none', '#ffe2a0', 1.6, .7)
    for x, bow in ((w * .2, .06), (w * .8, .95)):
        s.p(f'M{n(w * bow)} {n(h * .69)}Q{n(x)} {n(h * .82)} {n(x)} {n(h * .87)}', 'none', '#0c1730', 1.4)
    s.p(rect(0, h * .88, w, h), s.down('#98c1d8', '#34587f'))
    s.p([(0, h * .88), (w, h * .88)], 'none', '#f4fbff', 3)
    for x in (w * .2, w * .8):
        s.p([(x - 5, h * .91), (x - 4, h * .86), (x + 4, h * .86), (x + 5, h * .91)], '#18243a', '#060b18', 1.2)
        s.oval(x, h * .855, 7, 2.6, '#f4fbff', '#18243a', 1)


def scanner():
    """A brass plate with an eye, and three slots in the colours of their owners."""
    with s.wall(725):
        s.p(rect(634, 114, 834, 312), s.m['dark'], op=.4)
        s.box(626, 102, 824, 302, 0, 9, 'wood', .5, 2, lambda s, w, h, side: panel(s, 6, 6, w - 12, h - 12, 'wood',
            .42, 5) if side == 'front' else None)
        with s.on(out=9):
            for x in (636, 814):
                for y in (112, 292): s.oval(x, y, 3.4, None, s.t('gold', .9), s.t('gold', .05), 1)
            for x, who in zip(SLOTS, ('brown', 'anna', 'james')): slot(x, who)


SLOTS = 664, 725, 786


def slot(x, who):
    col = office.AGENT[who]
    s.p(rounded(x - 26, 206, x + 26, 290, 7), s.slant(s.t('gold', .9), s.t('gold', .55), s.t('gold', .3)),
        s.t('gold', .02), 2)
    s.p(rounded(x - 20, 212, x + 20, 256, 4), s.slant(mix(col, '#ffffff', .3), col, mix(col, '#000000', .45)),
        s.t('gold', .05), 1.6)
    with s.g(at=(x, 234), scale=.42):  # a head and shoulders
        s.p('M-30 40Q-30 8 0 8Q30 8 30 40Z M-15 -14a15 17 0 1 0 30 0a15 17 0 1 0 -30 0Z', s.t('paper', .95))
    s.p(rounded(x - 19, 264, x + 19, 276, 4), '#05070d', s.t('gold', .05), 1.6)
    s.p([(x - 17, 277), (x + 17, 277)], 'none', s.t('gold', 1), 1.6)


def eye(light, line=None, open_=1.):
    """The scanner's. `line`: how far its light has come down."""
    with s.wall(725, 9):
        x, y = 725, 154
        s.p(rounded(x - 84, y - 38, x + 84, y + 40, 12), s.slant(s.t('gold', .95), s.t('gold', .55),
            s.t('gold', .28)), s.t('gold', .02), 2.4)
        s.p(rounded(x - 74, y - 29, x + 74, y + 31, 8), s.slant('#0a1a2a', '#05070d'), s.t('gold', .05), 2)
        s.oval(x, y + 1, 27, None, s.slant(mix(light, '#ffffff', .55), light, mix(light, '#05070d', .6)), '#05070d', 2)
        s.oval(x, y + 1, 13 * open_, None, '#05121c')
        s.oval(x - 8, y - 8, 6, None, '#ffffff', op=.85)
        for side in (-1, 1):
            for i in range(3):
                s.oval(x + side * (42 + i * 11), y + 1, 3.6, None, light if line is None or i / 3 < line
                    else '#1c3348')
        if line is not None:
            v = y - 26 + 52 * line
            s.p([(x - 70, v), (x + 70, v)], 'none', light, 9, .4)
            s.p([(x - 70, v), (x + 70, v)], 'none', '#ffffff', 2.6)


BLUE, GREEN, RED = '#4fa9cf', '#6fd67a', '#e0563a'


def card_in(x, who, up=0):
    with s.g(at=(x + 3, 244 - up)): s.lay(office.access_card, 0, 0, .78, who=who, stands=True)


def scanners():
    with s.apart('anm_qvoffice_scaner_background'): eye(BLUE)
    with s.apart('anm_qvoffice_scaner_background2'):
        eye(GREEN, open_=.5)
        for x, who in zip(SLOTS, ('brown', 'anna', 'james')): card_in(x, who)  # they stay where they were put
    with s.apart('anm_qvoffice_scaner_hh'):
        for light, line in ((BLUE, .1), (RED, .5), (RED, .9), (BLUE, .1)):
            with s.still(): eye(light, line)
    with s.apart('anm_qvoffice_scanning'):
        for light, line in ((BLUE, .1), (BLUE, .9), (BLUE, .4), (GREEN, 1)):
            with s.still(): eye(light, line)
    for x, who, name in zip(SLOTS, ('brown', 'anna', 'james'), ('brown', 'vozo', 'james')):
        with s.apart('anm_qvoffice_use_cart_' + name):
            for up in (52, 44, 36, 28, 20, 12, 5, 0):
                with s.still(): card_in(x, who, up)


# ---- The computer

def computer():
    """A screen in a walnut case, with brass feet and keys."""
    with s.wall(890):
        s.box(826, 336, 956, 436, 0, 60, 'wood', .46, 2, lambda s, w, h, side: [panel(s, 8 + i * (w - 12) / 2, 10,
            (w - 12) / 2 - 5, h - 20, 'wood', .44, 5) for i in (0, 1)] if side == 'front' else None)
        s.box(820, 326, 962, 337, 0, 68, 'wood', .62, 2)
    with s.g('gho_qvoffice_background'), s.wall(890):
        s.box(862, 314, 918, 326, 12, 50, 'gold', .5, 1.6)
        s.box(832, 214, 950, 316, 4, 52, 'wood', .6, 2.2, lambda s, w, h, side: panel(s, 5, 5, w - 10, h - 10, 'wood',
            .62, 4, True) if side == 'front' else None)
        with s.on(out=52):
            s.p(rounded(842, 224, 940, 300, 9), s.slant(s.t('gold', .92), s.t('gold', .5), s.t('gold', .3)),
                s.t('gold', .02), 1.8)
            for i, x in enumerate((920, 930)): s.oval(x, 307, 3, None, s.t('gold', .9), s.t('gold', .02), .9)
            s.p([(846, 307), (892, 307)], 'none', s.t('wood', .1), 2.4)
        s.box(846, 321, 934, 327, 54, 68, 'gold', .66, 1.4)


def screen(paint, light=None):
    """What is on it, from its upper left corner: 86 by 64."""
    with s.wall(890, 52):
        d = rounded(848, 230, 934, 294, 7)
        s.p(d, '#071420', '#05070d', 2)
        with s.inside(d), s.g(at=(848, 230)): paint()
        s.p(d, 'none', '#05070d', 2)
        s.p([(856, 264), (876, 236)], 'none', '#ffffff', 6, .16)
        x, y = s.point(891, 262)
    if light: s.shine(x, y, 130, 105, light, .5)


def asleep():
    s.p(rect(0, 0, 86, 64), s.slant('#16303f', '#071420'))
    s.p('M50 15A17 17 0 1 0 60 40A14 14 0 1 1 50 15Z', '#5c8f96')
    for x, y, r in ((58, 20, 2.2), (66, 29, 1.5), (24, 18, 1.6)): s.oval(x, y, r, None, '#5c8f96')


def flash(h):
    def paint():
        s.p(rect(0, 0, 86, 64), '#0f3a50')
        s.p(rect(0, 32 - h, 86, 32 + h), '#dffaff')
    return paint


def desktop():
    s.p(rect(0, 0, 86, 64), s.slant('#8fe0ea', '#2f8fae', '#1c5a7e'))
    for i, col in enumerate(('#ffd98a', '#ffb14d', '#f5e8cb', '#ffd98a', '#da7062', '#f5e8cb')):
        x, y = 8 + i // 3 * 17, 8 + i % 3 * 17
        s.p(f'M{x} {y}h5l2 2h5v9h-12Z', col, '#12304a', 1)
    s.oval(60, 28, 13, None, '#e8fbff', '#12304a', 3.4)
    s.p([(70, 38), (79, 49)], 'none', '#12304a', 6)
    s.p([(60, 20), (66, 28), (60, 36), (54, 28)], '#e3b452', '#6b4218', 1)


def screens():
    with s.apart('anm_qvoffice_ho_back'): screen(asleep)
    with s.apart('anm_qvoffice_ho_activation', light=True):
        for paint in (asleep, flash(2), flash(30), desktop):
            with s.still(): screen(paint, '#8fe0ea' if paint != asleep else None)


# ---- James's strongbox

BOX = 345, 326, 126, 122, 62


def on_cabinet():
    return s.spot(BOX[0], BOX[1], 0, 114)


def strongbox(door=0, key=False):
    """Its lock has the shape of the amulet. `door`: 0 is shut, 1 is open."""
    x, y, w, h, d = BOX
    with on_cabinet():
        s.box(-w / 2, -h, w / 2, -4, -d, 0, 'iron', .56, 2.2)
        for a in (-1, 1): s.box(a * w * .36 - 8, -5, a * w * .36 + 8, 0, -14, -2, 'gold', .5, 1.2)
        inner = rect(-w / 2 + 11, -h + 11, w / 2 - 11, -15)
        with s.hole(inner, 30, s.t('iron', .12)):
            s.p(rect(-w, -h, w, 0), s.down(s.t('cloth', .4), s.t('cloth', .66)))
            s.p(rect(-w, -22, w, 0), s.t('cloth', .78))
        s.p(inner, 'none', s.t('iron', .02), 2)
        if door < .2: return leaf(-w / 2 + 8, w - 16, h, key)
        with s.turned(-w / 2 + 10, 2, -95 if door > .9 else -48): leaf(0, w - 20, h, key, door > .9)


def leaf(x, w, h, key=False, inside=False):
    s.box(x, -h + 8, x + w, -12, 0, 7, 'iron', .66, 2)
    if inside: return
    with s.on(out=s.up + 7):
        panel(s, x + 7, -h + 15, w - 14, h - 34, 'iron', .62, 5, True)
        m = x + w / 2, -h / 2 - 2
        s.oval(*m, 34, None, s.slant(s.t('gold', .95), s.t('gold', .5), s.t('gold', .28)), s.t('gold', .02), 2)
        s.oval(*m, 27, None, s.t('iron', .3), s.t('gold', .1), 1.6)
        hollow = [(m[0], m[1] - 22), (m[0] + 17, m[1]), (m[0], m[1] + 22), (m[0] - 17, m[1])]
        s.p(hollow, s.slant('#05070d', '#2a1a10') if not key else s.slant('#fff0b8', '#e0ac4a'), s.t('gold', .8), 2)
        if key: s.oval(*m, 6, None, '#c9f2f6', s.t('gold', .1), 1)
        for v in (-h * .78, -h * .26): s.p(rect(x + 1, v - 8, x + 9, v + 8), s.t('gold', .7), s.t('gold', .02), 1.2)


def strongboxes():
    with s.apart('anm_qvoffice_box_hh'): strongbox()
    with s.apart('anm_qvoffice_use_amulet'):
        for door, key in ((0, True), (0, True), *((k / 8, True) for k in range(1, 9))):
            with s.still(): strongbox(door, key)
    x, y = BOX[0], BOX[1]
    with s.apart('spr_qvoffice_jamesaccesscard'): s.lay(office.access_card, x - 24, y - 66, .66, -80, who='james')
    with s.apart('spr_qvoffice_inkpot'): s.lay(things.inkpot, x + 25, y - 48, .86)


# ---- People

def figure(x, y, h, who, mood='calm', **more):
    """Without the shadow, which lies in the backdrop once."""
    keep, s.shadow = s.shadow, lambda *a, **b: None
    with s.g(at=(x, y - h * 1325 / 1460), scale=round(h / 1460, 4)), by_the_fire(): cast.stand(s, who, mood, **more)
    s.shadow = keep


def by_the_fire(): return cast.lit_by(s, '#f0c8a4', .5)


def james(mood, arms=('down', 'hip'), hold=None, **more):
    """He has been counting folders, and this one is empty."""
    figure(1026, 538, 309, 'james', mood, arms=arms, hold=(hold or shut_folder, None), **more)


def brown(mood, arms=('hip', 'down'), **more): figure(1106, 540, 301, 'brown', mood, arms=arms, turn=-9, **more)
def shut_folder(s, x, y): s.lay(office.shut_folder, x - 4, y + 72, 1.9, 94)
def open_folder(s, x, y): s.lay(office.folder, x - 66, y - 146, 1.9, -10)
def card_in_hand(s, x, y): s.lay(office.access_card, x - 50, y + 50, 2.1, -8, who='brown')


def card_to_take():
    """His thumb lies on it."""
    s.lay(office.access_card, 1132, 414, .433, -8, who='brown')
    with s.g(at=(1142, 386.4), turn=3, scale=.206), by_the_fire(): cast.hand(s, cast.SKIN['ruddy'], 'grip', False, part='thumb')


def blink(name, draw, eyes):
    """Over the face, and empty most of the time."""
    with s.apart(name):
        for start in (0, .95):
            with s.still(start): pass
        with s.still(.975), s.inside(eyes): draw('calm', lid=-.6)


def people():
    with s.apart('anm_qvoffice_james_background'): james('calm')
    with s.apart('anm_qvoffice_james_dg'):
        james('talk', (((216, 384), (318, 330)), 'hip'), open_folder)
    for name, mood in (('anm_qvoffice_brown_stat', 'calm'), ('anm_qvoffice_brown_stat2', 'glad')):
        with s.apart(name): brown(mood)
    blink('vid_qvoffice_james_blink', james, rect(1007, 248, 1051, 262))
    blink('vid_qvoffice_brown_blink', brown, rect(1084, 258, 1131, 272))
    with s.apart('anm_qvoffice_brown_cart'):
        with s.still(): brown('talk')
        with s.still(): brown('glad', hold=card_in_hand)
    with s.apart('spr_qvoffice_brownaccesscard'): card_to_take()
    for who, draw, face in (('james', james, rect(998, 222, 1057, 284)), ('brown', brown, rect(1077, 227, 1137, 294))):
        with s.apart(f'vid_qvoffice_{who}_int'):
            for start, mood in ((0, 'talk'), (.3, 'glad'), (.5, 'talk'), (.85, 'glad')):
                with s.still(start), s.inside(face): draw(mood)


# ---- On the walls

def photo(s, w, h):
    """All three agents on a sunny day, arm in arm."""
    s.p(rect(0, 0, w, h), s.down('#9fd0e4', '#e8f6f4', '#fff0cc'))
    s.p(smooth([(0, h * .72), (w * .3, h * .6), (w * .7, h * .7), (w, h * .62)]) + f' V{h} H0 Z', '#72aa6d')
    keep, s.ink = s.ink, 1.6
    for x, who, turn in ((.25, 'james', 12), (.77, 'brown', -12), (.51, 'anna', 4)):
        with s.g(at=(w * x, h * (.43 if who != 'anna' else .52)), scale=.17):
            cast.PEOPLE[who](s, 'worried' if who == 'james' else 'glad', turn)
    s.ink = keep


def lighthouse(s, w, h):
    with s.g(at=(-w * .55, 0), scale=h / 340): photos.lighthouse(s)


def case_map(s, w, h):
    """The seas of the north, with pins and a thread: where the agents have been."""
    s.p(rect(0, 0, w, h), s.slant('#e0ca9b', '#bb9f70', '#80674a'))
    for x, y, k in ((.05, .1, .3), (.5, .05, .26), (.68, .42, .3), (.16, .6, .26)):
        pts = [(w * (x + k * (.5 + .5 * math.cos(i * .9) * (.75 + .25 * (i % 3)))), h * (y + k * (.5
            + .6 * math.sin(i * .9)))) for i in range(7)]
        s.p(smooth(pts, True), '#72885c', '#54402a', 1.4)
    for i in range(1, 6): s.p([(w * i / 6, 0), (w * i / 6, h)], 'none', '#54402a', .9, .35)
    for i in range(1, 4): s.p([(0, h * i / 4), (w, h * i / 4)], 'none', '#54402a', .9, .35)
    pins = [(w * .2, h * .25), (w * .42, h * .66), (w * .62, h * .2), (w * .84, h * .58)]
    s.p(line(pins, False), 'none', '#b03c43', 2.6)
    for x, y in pins: s.oval(x, y, 5, None, '#da7062', '#470f1e', 1.4)


def sign(x, y, k):
    """The agency's diamond in brass."""
    with s.wall(x):
        s.p([(x, y - 31 * k), (x + 25 * k, y + 4), (x, y + 39 * k), (x - 25 * k, y + 4)], s.m['dark'], op=.4)
        for r, fill in ((34, s.slant(s.t('gold', .98), s.t('gold', .6), s.t('gold', .3))), (22, s.t('wood', .12)),
                (17, s.slant('#c9f2f6', '#4fa9cf', '#1d5a78'))):
            s.p([(x, y - r * k), (x + r * .76 * k, y), (x, y + r * k), (x - r * .76 * k, y)], fill, s.t('gold', .02),
                1.8)


# ---- What stands there

def suitcases(x, y):
    """Packed, with labels of other journeys."""
    with s.spot(x, y, 16):
        s.grounded(150, 60, 100)
        for w, low, high, mat, lit in ((150, 0, 62, 'clay', .46), (124, 62, 112, 'wood', .6), (96, 112, 150, 'cloth',
                .5)):
            s.box(-w / 2, -high, w / 2, -low, -56, 0, mat, lit, 2, straps)
            s.p(f'M-14 {-high + 12}q14 -9 28 0', 'none', s.t('gold', .75), 5)
    with s.spot(x, y, 16):
        for u, v, r, col in ((-44, -34, 15, 'cloth2'), (46, -28, 13, 'gold'), (34, -86, 14, 'leaf'), (-34, -90, 11,
                'paper')):
            s.oval(u, v, r, None, s.t(col, .7), s.t(col, .1), 1.4)
            s.p([(u - r * .6, v), (u + r * .6, v)], 'none', s.t('paper', .95), 3)


def straps(s, w, h, side):
    if side != 'front': return
    for x in (w * .24, w * .76): s.p(rect(x - 5, 0, x + 5, h), s.t('wood', .2), s.t('wood', .02), 1.2)
    for x in (w * .24, w * .76): s.p(rect(x - 6, h * .4, x + 6, h * .4 + 11), s.t('gold', .8), s.t('gold', .02), 1.2)


def mug(x, y, mat='cloth2', k=1.):
    """Somebody has made cocoa."""
    with s.g(at=(x, y), scale=k):
        s.p('M13 -20q14 0 12 10t-14 8', 'none', s.t(mat, .04), 6)
        s.p('M13 -20q14 0 12 10t-14 8', 'none', s.t(mat, .6), 3.4)
        s.p('M-15 -26V-4Q0 5 15 -4V-26Z', s.across(s.t(mat, .85), s.t(mat, .6), s.t(mat, .3)), s.t(mat, .02), 2)
        s.oval(0, -26, 15, 5, s.t('wood', .3), s.t(mat, .02), 1.6)
        s.p('M-6 -20L0 -12L6 -20', 'none', s.t('paper', .95), 2.4)
    wisp(s, x, y - 24 * k, 46 * k, 9 * k, op=.34)


def writing_desk():
    x, y, w, h, d = DESK
    top = desk(s, x, y, w, h, d, leather='cloth2')
    lamp(s, *top(-124, 78), 92)
    mug(*top(-96, 22), 'cloth')
    u, v = top(46, 52)  # where reports are signed
    s.p([(u - 48, v - 16), (u + 46, v - 16), (u + 56, v + 20), (u - 56, v + 20)], s.slant(s.t('leaf', .75),
        s.t('leaf', .5)), s.t('wood', .02), 2)
    s.p([(u - 34, v + 10), (u + 34, v + 10)], 'none', s.t('paper', .95), 2)
    for a in (-1, 1): s.p([(u + a * 48, v - 16), (u + a * 34, v - 16), (u + a * 54, v + 4)], s.t('gold', .8),
        s.t('gold', .02), 1.2)
    u, v = top(-36, 66)  # the stand of the inkwell
    s.oval(u, v + 4, 33, 11, s.across(s.t('wood', .7), s.t('wood', .3)), s.t('wood', .02), 2)


def fire():
    """The flames are never still."""
    x = s.strip(1232)
    with s.apart('vid_qvoffice_fire'):
        for tall in ((.3, .34, .5), (.38, .28, .44), (.32, .4, .54)):
            with s.still(), s.wall(x, 34):
                for a, k in zip((-.12, .1, -.01), tall): flame(s, x + 170 * a, 424, 160 * k, False)


def book_table():
    x, y, w, h, d = TABLE
    return table(s, x, y, w, h, d)


# ---- What is used on the desk

def inkwell(full):
    """Of glass: one sees whether there is ink in it."""
    x, y = INKWELL
    s.p(f'M{x - 21} {y}V{y - 22}Q{x - 21} {y - 30} {x - 10} {y - 31}V{y - 38}H{x + 10}V{y - 31}Q{x + 21} {y - 30} '
        f'{x + 21} {y - 22}V{y}Q{x} {y + 9} {x - 21} {y}Z', s.across('#e4f3f9', '#8fb8c8', '#4f7a90'), '#0c1424', 2.2)
    if full:
        s.p(f'M{x - 18} {y - 21}Q{x} {y - 15} {x + 18} {y - 21}V{y - 2}Q{x} {y + 5} {x - 18} {y - 2}Z',
            s.across('#34568f', '#203765', '#0c1730'))
    s.p(f'M{x - 14} {y - 22}V{y - 6}', 'none', '#ffffff', 4, .8)
    s.oval(x, y - 38, 10, 3.4, '#34568f' if full else '#c9dde6', '#0c1424', 1.8)


def pen(x, y, turn=0):
    """Its point is at x, y."""
    with s.g(at=(x, y), turn=turn):
        s.p('M0 0L-5 -14L-3 -20H3L5 -14Z', s.across(s.t('gold', .98), s.t('gold', .4)), s.t('gold', .02), 1.6)
        s.p('M-4 -20Q-8 -54 -2 -88Q2 -92 5 -88Q8 -54 4 -20Z', s.across(s.t('cloth', .85), s.t('cloth', .5),
            s.t('cloth', .25)), s.t('cloth', .02), 2)
        s.p(rect(-5.6, -52, 6.6, -46), s.t('gold', .8), s.t('gold', .02), 1)


def sheet(signed, up=0):
    x, y = PAD
    with s.g(at=(x, y - up), scale=(1, .56 + up * .003)): s.lay(office.report, 0, 0, .95, 4, signed=signed)


INKWELL, PAD = (374, 502), (461, 508)


def on_desk():
    with s.apart('spr_qvoffice_pen'): inkwell(False)
    with s.apart('anm_qvoffice_pen_hh'):
        for dx, turn in ((0, 18), (-7, 30), (4, 8), (0, 18)):
            with s.still(None, (INKWELL[0] + dx, INKWELL[1] - 24, turn)): pen(INKWELL[0] + dx, INKWELL[1] - 24, turn)
    with s.apart('anm_qvoffice_use_inkwell'):
        with s.still():
            inkwell(False)
            s.lay(things.inkpot, INKWELL[0] + 22, INKWELL[1] - 92, .7, -118)
            s.p([(INKWELL[0], INKWELL[1] - 76), (INKWELL[0], INKWELL[1] - 20)], 'none', '#203765', 5)
        with s.still(): inkwell(True)
    with s.apart('anm_qvoffice_use_report'):
        for up in (70, 0):
            with s.still(None, (0, -up)): sheet(False, up)
    with s.apart('anm_qvoffice_use_pen'):
        with s.still(None, (INKWELL[0], INKWELL[1] - 24, 18)): pen(INKWELL[0], INKWELL[1] - 24, 18)
        with s.still(None, (PAD[0] - 8, PAD[1] + 12, 34)): pen(PAD[0] - 8, PAD[1] + 12, 34)
        with s.still():
            sheet(True)
            pen(PAD[0] + 24, PAD[1] + 8, 40)
    for name, thing, size in (('replace', office.cactus, .84), ('collect', office.cat, .88)):
        with s.apart(f'spr_qvoffice_{name}_morph_item'): s.lay(thing, 544, 470 if thing == office.cactus else 469, size)


# ---- What lies on the table

def on_table(turn=0):
    x, y, _, h, d = TABLE
    return s.spot(x, y, turn)


def thick_book(turned=None):
    """`turned`: how far its cover is, in degrees."""
    h = TABLE[3]
    with on_table():
        s.box(-56, -h - 32, 56, -h, -96, -14, 'cloth', .56, 2, cover)
        if turned is None: return
        along = lambda x, up=0: [s.point(x, -h - 32 - up, z) for z in (-14, -96)]
        page, spine = along(54), along(-56)
        leaf = along(-56 + 112 * math.cos(math.radians(turned)), 112 * math.sin(math.radians(turned)))
    s.p([*spine, *page[::-1]], s.slant(s.t('paper', .98), s.t('paper', .8)), s.t('paper', .05), 1.6)
    (ax, ay), (bx, by), (cx, cy) = *spine, leaf[0]
    inside = (cx - ax) * (by - ay) > (cy - ay) * (bx - ax)
    own = (s.t('paper', .9), s.t('paper', .66)) if inside else (s.t('cloth', .76), s.t('cloth', .5))
    s.p([*spine, *leaf[::-1]], s.slant(*own), s.t('cloth', .02), 2.4)


def cover(s, w, h, side):
    if side == 'front':
        s.p(rect(8, 6, w, h - 5), s.down(s.t('paper', .95), s.t('paper', .6)), s.t('paper', .05), 1.4)
        for v in (12, 17, 22): s.p([(10, v), (w - 2, v)], 'none', s.t('paper', .3), 1, .6)
    if side == 'top':
        s.p(rect(9, 7, w - 9, h - 7), 'none', s.t('gold', .85), 2.6)
        s.p([(w / 2, h * .2), (w * .64, h * .5), (w / 2, h * .8), (w * .36, h * .5)], s.t('gold', .85), s.t('gold', .1),
            1.4)


def lies(thing, x, y, size=1, turn=0, **look):
    """Flat on the table, so that we see it aslant."""
    with s.g(at=(x, y), scale=(1, .62)): s.lay(thing, 0, 0, size, turn, **look)


def table_things():
    x, y = TABLE[0], 498
    with s.apart('obj_qvoffice_clk_book'): thick_book()
    with s.apart('anm_qvoffice_turning_pages'):
        for turned in range(10, 180, 20):
            with s.still(): thick_book(turned)
        with s.still(): lies(things.open_book, x, y - 8, 1.02)
    with s.apart('spr_qvoffice_qvamulet'): lies(office.amulet, x - 94, y - 4, .78, 10)
    with s.apart('spr_qvoffice_annaaccesscard'): lies(office.access_card, x + 94, y - 3, .74, -12, who='anna')


def hand():
    """Anna's, with what has come out of the printer."""
    for up in (110, 0):
        with s.still(None, (0, up)):
            films.holding(s, 706, 590 + up, lambda: s.lay(office.report, 683, 372 + up, 2.5, 5), 174, (-2, 2))


# ---- The talk: the same corner from nearer, over Anna's shoulder

HEADS = dict(james=(520, 226, 9), brown=(846, 238, -9))
FACES = dict(james=rect(430, 60, 636, 352), brown=rect(736, 60, 960, 362))  # all that moves


def head(who, mood, **how):
    x, y, turn = HEADS[who]
    with s.g(at=(x, y), scale=.9): cast.PEOPLE[who](s, mood, turn, **how)


def corner():
    near = Place(s.m, (-60, -40, 1420, 620), (683, 300), 1400, s.sun, 9, within=s)
    with near.quiet(.16, .5):
        with near.on('back'): paper(near, -60, 1420, low=190, lit=.56)
        picture(near, 330, 330, 190, 160, 'gold', 12, photo, cord=True)
        bookshelf(near, 1130, 560, 230, 520, rows=4)
    near.shine(1000, 420, 700, 460, None, .42)
    near.shine(560, 250, 420, 330, '#ffe6c0', .3)
    # Who listens has his face in the shade; who speaks is drawn over it.
    for who, (x, y, _) in HEADS.items():
        head(who, 'calm')
        s.shadow(x + 8, y - 24, 150, 170, .42, '#1c1014')
    s.p(rect(-4, 610, 1370, 772), s.down(s.t('wood', .72), s.t('wood', .4)), s.t('wood', .02), 3)
    s.p([(0, 614), (1366, 614)], 'none', s.t('wood', .98), 3)
    with s.g(at=(1040, 668), scale=(1, .5)): s.lay(office.folder, 0, 0, 2.2, 8)
    mug(936, 640, 'cloth2', 1.8)
    with s.g(at=(232, 476), scale=1.4): cast.back(s, 'anna', full=False)
    near.finish(.55)


def talk():
    with s.g('spr_qvoffice_james_and_brown_ground'): corner()
    for line, (who, mood) in enumerate((('james', 'worried'), ('james', 'calm'), ('brown', 'glad')), 1):
        def show(mood, **how):
            with s.inside(FACES[who]): head(who, mood, **how)
        cast.speaks(s, f'qvoffice_james_and_brown_{line}', show, mood)


def room():
    with s.g('rm_qvoffice'):
        s.shell('paper', 'boards', 'beams', wall_lit=.5, floor_lit=.5)
        with s.quiet(.3, .6):
            bookshelf(s, s.strip(52), w=150, h=300, rows=6, lit=.4)
            picture(s, s.strip(198), 262, 116, 110, 'wood', 8, case_map)
            clock(s, 345, 186, 30)
            picture(s, s.strip(1206), 214, 104, 100, paint=lighthouse)
        with s.g('obj_qvoffice_clk_window'): harbour_window(520, 322, 190, 214)
        scanner()
        with s.g('obj_qvoffice_clk_photo'): picture(s, 890, 196, 104, 84, 'gold', 7, photo, cord=True)
        computer()
        cupboard(s, BOX[0], w=150, h=104, d=66, drawers=2)
        fireplace(s, s.strip(1232), w=170, h=160)
        with s.quiet(.2, .7): s.lay(things.ship_bottle, 1222, 252, .66, 2)
        carpet(s, 716, 640, 560, 360)
        for x, y in ((1026, 538), (1106, 540)): s.shadow(x - 8, y, 58, 13, .7)  # of those who stand by the fire
        s.beam(520, 322, 190, 214, .84, .5, (3, 2), .24, '#ffe6c0', air=0)
        s.shine(1150, 400, 420, 320, None, .34)
        s.shine(520, 250, 300, 240, '#ffe6c0', .2)
        scanners()
        screens()
        strongboxes()
        fire()
        people()
        with s.apart('spr_qvoffice_table'): book_table()
        table_things()
        with s.g('spr_qvoffice_writingdesk'): writing_desk()
        on_desk()
        with s.quiet(.3, .7): suitcases(120, 640)
        s.finish(.5)
        with s.apart('anm_qvoffice_vozo_hand'): hand()
        with s.apart('anm_qvoffice_haze_light', light=True):
            s.ray((530, 330), (650, 760), 170, 330, '#ffe6c0', .42)


if __name__ == '__main__':
    room()
    talk()
    s.save()
