"""The office computer from near. Its desktop is as tidy as the agents' desks; windows, folders and photos hide more."""
import cast
import office
import photos
import things
from hiding import Hiding
from places import *
from search import Floor

s = Sheet(seed=3)
hiding = Hiding(s, 'background')
wanted, across = hiding.wanted, hiding.across
T = CHAPTER['one']
GLASS = ['#06141c', '#0c2735', '#154558', '#23708a', '#4fa9c0', '#b5eaf0']  # all that the computer draws itself
MIDDLE = 683, 360  # of the screen, where windows open
t = lambda mat, v: tone(T.get(mat, GLASS), v)


def plate(x0, y0, x1, y1, r=8, fill=None, edge='#05070d', w=2):
    s.p(rounded(x0, y0, x1, y1, r), fill or s.slant(t('gold', .95), t('gold', .55), t('gold', .28)), edge, w)


# ---- What is looked for

def desk_lamp(s):
    s.disc(0, 42, 27, 'brass', 8)
    s.wire('M0 40V-8', 6, 'brass')
    s.solid('M-42 -4Q-36 -42 0 -44Q36 -42 42 -4Q0 9 -42 -4Z', '#3f8a58')
    s.mark('M-28 -12Q-24 -32 -8 -37', '#e8ffe8', 4, .7)
    s.mark('M-40 -3Q0 9 40 -3', '#ffd98a', 3, .9)
    s.disc(0, -46, 5, 'brass')


def smile(s):
    s.disc(0, 0, 36, '#e8b13a')
    for x in (-13, 13): s.dot(x, -9, 4.6, '#3a2010', ry=7)
    s.mark('M-20 7Q0 32 20 7', '#3a2010', 5, 1)


def butterfly(s):
    for side in (-1, 1):
        s.solid(f'M0 -4Q{side * 16} -46 {side * 50} -34Q{side * 54} -4 {side * 4} 6Z', '#c9643a')
        s.solid(f'M0 4Q{side * 40} 2 {side * 36} 26Q{side * 20} 42 {side * 2} 12Z', '#d99a4a')
        s.dot(side * 34, -20, 7, '#203765')
        s.dot(side * 34, -20, 3, '#fff0cc')
        s.dot(side * 22, 18, 4.4, '#203765')
        s.mark(f'M0 -16Q{side * 6} -36 {side * 15} -40', INK, 2.2, 1)
    s.wire('M0 -16V22', 5, '#3a2418')


def crow(s):
    s.solid('M-52 22L-26 4Q-20 -24 6 -28Q10 -46 26 -44Q38 -42 38 -30L58 -24L37 -18Q34 12 6 22Q-16 28 -52 34L-40 26Z',
        '#2b3146')
    s.solid('M-36 14Q-14 -20 14 -8Q8 14 -36 20Z', '#1d2234')
    s.solid('M37 -32L58 -24L37 -19Z', '#8a7f6a', 1.2)
    s.wire('M2 22V40M14 18V38M-6 41H10M8 39H24', 3, '#5b5348', 1)
    s.dot(28, -32, 4, '#f3dca0')
    s.dot(29, -32, 2, '#0d0709')


def apple(s, col='#b8322c'):
    s.solid('M0 -22Q-38 -36 -38 2Q-36 38 -12 40Q0 34 12 40Q36 38 38 2Q38 -36 0 -22Z', col)
    s.mark('M-24 -14Q-30 -2 -26 12', '#ffd9b0', 5, .7)
    s.wire('M0 -22Q0 -36 8 -42', 4, '#543629')
    s.solid('M4 -30Q22 -48 34 -36Q22 -22 4 -30Z', '#4f7a40')


def corn(s):
    s.solid('M0 -50Q22 -40 20 10Q16 42 0 44Q-16 42 -20 10Q-22 -40 0 -50Z', '#e0b040')
    for x in (-12, -4, 4, 12): s.mark(f'M{x * .6} -42Q{x * 1.4} 0 {x} 38', '#8a5a1e', 2, .8)
    for y in range(-34, 36, 9): s.mark(f'M-17 {y}Q0 {y + 5} 17 {y}', '#8a5a1e', 1.8, .7)
    s.solid('M-4 48Q-40 30 -30 -22Q-14 4 -4 48ZM4 48Q40 30 30 -18Q14 6 4 48Z', '#72904a')


def gear(s, col='pewter', teeth=10):
    pts = []
    for i in range(teeth):
        for a, r in ((-.3, 32), (-.2, 44), (.2, 44), (.3, 32)):
            v = math.tau * (i + a) / teeth
            pts.append((r * math.cos(v), r * math.sin(v)))
    s.solid(line(pts), col)
    s.disc(0, 0, 19, 'iron')
    s.disc(0, 0, 9, '#c99a52')


LIKE_WANTED = (things.gem, things.star, things.starfish, things.lantern, things.oil_lamp, things.fruit, things.dragon,
    things.wing, things.wheel, things.pulley, things.feather, things.crab, things.tassel, things.key)


def lay(where, *rows):
    for thing, x, y, size, turn, *look in rows: where.lay(thing, x, y, size, turn, **dict(*look))


# ---- Screen and desktop

def case_of_walnut():
    s.p('M0 0H1366V768H0Z', s.across(t('wood', .36), t('wood', .58), t('wood', .62), t('wood', .54), t('wood', .26)))
    for i in range(26):
        y = 12 + i * 30
        s.p(f'M0 {y}Q340 {y + 12 * math.sin(i)} 683 {y}T1366 {y + 5}', 'none', t('wood', .28), 1.6, .5)
    plate(242, 34, 1124, 686, 26, s.slant(t('gold', .95), t('gold', .55), t('gold', .28)), t('gold', .02), 3)
    plate(256, 47, 1110, 673, 18, '#05070d')
    for x in (214, 1152):
        for y in (60, 650): s.oval(x, y, 9, None, s.slant(t('gold', .95), t('gold', .3)), t('gold', .02), 2)
    for x in (197, 1136):
        for i in range(9): s.p([(x, 240 + i * 18), (x + 34, 240 + i * 18)], 'none', t('wood', .04), 7)


def way_back():
    plate(184, 528, 238, 610, 9)
    plate(190, 534, 232, 604, 6, s.slant(t('wood', .6), t('wood', .3)))
    s.p([(196, 569), (214, 549), (214, 561), (227, 561), (227, 577), (214, 577), (214, 589)], s.slant(t('gold', .98),
        t('gold', .6)), t('gold', .02), 2)


def glass():
    s.p(rounded(271, 62, 1095, 658, 12), s.slant(GLASS[4], GLASS[3], GLASS[2]))
    for row in range(13):
        for i in range(9):
            x, y = 290 + i * 40 + 20 * (row % 2), 84 + row * 44
            s.p([(x, y - 13), (x + 9, y), (x, y + 13), (x - 9, y)], '#dffaff', op=.07)


def heap():
    floor = Floor(s, 610, 70, 480, 494)
    lay(s, (things.chart, 700, 180, 1.1, -8), (things.cloth, 900, 130, 1.9, 8, dict(col='#8d322e')),
        (things.cloth, 1030, 240, 1.7, 70, dict(col='#33485c', dots=False)), (things.chart, 960, 470, 1.1, 12),
        (things.cloth, 700, 360, 1.9, 20, dict(col='#3f6b4a', dots=False)),
        (things.cloth, 690, 510, 1.9, -10, dict(col='#7c5a2e')), (things.cloth, 880, 330, 1.7, 30, dict(col='#5a3a5a',
        dots=False)))
    lay(floor, (things.book, 664, 116, 1.05, -8, dict(col='#7a2f2a')), (things.open_book, 800, 116, .95, 10),
        (things.tricorn, 972, 122, 1.1, 8), (things.binoculars, 1048, 186, .9, 24), (things.globe, 656, 236, 1, -6),
        (things.fiddle, 858, 218, 1.1, 30), (things.plate, 762, 238, .95, 0), (things.lemon, 836, 300, .9, 20),
        (things.bottle, 950, 262, .95, -24), (things.bottle, 1016, 330, .95, 30, dict(col='#4a6a3c')),
        (things.ship_bottle, 652, 336, .95, -18), (things.sextant, 660, 448, 1.05, 16),
        (things.compass, 748, 398, .95, 0), (things.anchor, 1052, 430, .95, 18), (things.rope, 906, 404, .9, 10),
                (things.book, 980, 520, 1, 12, dict(col='#34506c')), (things.hourglass, 748, 512, .95, -14),
        (things.glove, 1052, 528, .85, -20), (things.spyglass, 690, 546, .9, 8), (things.letter, 1046, 90, .8, -14))
    floor.stuff(26, 22, seed=5, without=LIKE_WANTED)


def foot():
    """The bar below: a new folder, how far the report is, the printer."""
    s.p('M271 566H1095V646Q1095 658 1083 658H283Q271 658 271 646Z', s.down(GLASS[2], GLASS[1]), '#05070d', 2)
    s.p([(271, 568), (1095, 568)], 'none', GLASS[5], 2, .7)
    plate(616, 603, 936, 639, 8, '#05121a', t('gold', .6), 2.4)


def covers():
    """What lies over the wanted things."""
    across('ruby', 235, things.pencil, .95, -40, .9)
    across('butterfly', 130, things.scroll, .56, 40, 1.1)
    across('crow', 200, things.card_back, .6, 24, .9)
    across('smile', 200, things.spectacles, .7, 60, .9)
    across('lamp3', 10, things.card, .62, 24, .9)
    across('star', 200, things.dividers, .82, 50, .6)
    # A second thing each, in the colours of what it lies on.
    across('ruby', 20, things.card_back, .62, 30, .98)
    across('butterfly', 320, things.biscuit, .7, 0, 1)
    across('crow', 20, things.inkpot, .9, 12, .6)
    across('lamp3', 230, things.bottle, .6, 30, .92, col='#3f6b4a')


# ---- Icons

def folder_icon(col, extra=None):
    def draw(s):
        s.solid('M-40 -26H-12L-4 -16H40V30H-40Z', mix(col, '#150a12', .2))
        s.solid('M-40 -8H40V30H-40Z', col)
        office.diamond(s, 0, 11, 13)
    return draw


def picture_icon(beach):
    def draw(s):
        s.solid('M-40 -30H40V30H-40Z', '#f5e8cb')
        s.patch('M-34 -24H34V24H-34Z', '#8fd0e4' if beach else '#5c88bf')
        s.dot(18 if beach else -16, -10, 8, '#ffd98a' if beach else '#f4fbff')
        s.patch('M-34 24V8Q0 -2 34 12V24Z' if beach else 'M-34 24L-8 -8L8 10L18 0L34 24Z', '#e2b67a' if beach
            else '#2c5f6c')
    return draw


def pages_icon(s):
    for x in (-14, 8):
        s.solid(f'M{x - 20} {-30 + x * .4}H{x + 20}V{26 + x * .4}H{x - 20}Z', '#f5e8cb')
        for i in range(4): s.mark(f'M{x - 13} {-18 + i * 10 + x * .4}H{x + 12}', '#54402a', 2.6, .8)


def sliders_icon(s):
    for i, x in enumerate((-8, 14, -18)):
        s.wire(f'M-36 {-20 + i * 20}H36', 4, 'pewter')
        s.disc(x, -20 + i * 20, 8, 'gold')


def waves_icon(s):
    s.wire('M0 6V32', 6, 'brass')
    s.disc(0, 0, 8, '#da7062')
    for r in (18, 30):
        for a in (-1, 1): s.mark(f'M{a * r * .7} {-r * .7}Q{a * r * 1.3} 0 {a * r * .7} {r * .7}', '#dffaff', 5, .95)


def magnifier_icon(s):
    s.wire('M10 10L32 32', 10, '#80512f')
    s.disc(-6, -6, 25, 'brass')
    s.disc(-6, -6, 18, '#b5eaf0')


def sealed_icon(s):
    s.solid('M-34 -22H34V30H-34Z', '#80512f')
    s.solid('M-38 -32H38V-18H-38Z', '#a67a50')
    s.patch('M-7 -32H7V30H-7Z', '#e0ac4a')
    s.mark('M0 -8V16M-6 -3L0 -8M-7 16H7', '#30191a', 5, 1)


def button_icon(s):
    s.disc(0, 16, 36, 'iron', 15)
    s.solid('M-25 12V-8Q0 -24 25 -8V12Q0 26 -25 12Z', '#c9322c')
    s.patch('M-18 -6Q0 -17 18 -6Q0 3 -18 -6Z', '#ff9a84')


ICONS = dict(services=things.hammer, dossier1=folder_icon('#4f9a5a'), dossier2=folder_icon('#3f6fb0'),
    dossier3=folder_icon('#c9483f'), photo=picture_icon(False), photo2=picture_icon(True), report=things.page,
    cp=sliders_icon, connecter=waves_icon, hh=magnifier_icon, files=pages_icon, dti=button_icon)
ICONS['1exe'] = sealed_icon
COLUMNS = (('services', 'dossier1', 'dossier2', 'dossier3'), ('photo', 'photo2', 'report', 'cp'),
    ('connecter', 'hh', '1exe', 'files', 'dti'))


def icons():
    for column, names in enumerate(COLUMNS):
        for row, name in enumerate(names):
            x, y = 339 + 108 * column, 116 + 96 * row
            with s.g('spr_background_' + name):
                plate(x - 50, y - 44, x + 50, y + 44, 9, s.slant((GLASS[3], .96), (GLASS[1], .96)), GLASS[5], 1.6)
                s.fit(ICONS[name], x, y - 13, 48)


# ---- Windows

def opened(content):
    """640 by 480 around the middle of the screen."""
    x, y = MIDDLE
    plate(x - 318, y - 238, x + 318, y + 238, 12, w=2.4)
    plate(x - 311, y - 231, x + 311, y + 231, 8, s.down(GLASS[2], GLASS[1]))
    plate(x - 311, y - 231, x + 311, y - 180, 8, s.down(GLASS[4], GLASS[3]))
    s.lay(office.diamond, x - 286, y - 205, .9)
    with s.inside([(x - 309, y - 178), (x + 309, y - 178), (x + 309, y + 229), (x - 309, y + 229)]): content(x, y)


def kept(grounds, rows, seed):
    """A window full of somebody's belongings."""
    def draw(x, y):
        floor = Floor(s, x - 300, y - 172, 600, 394)
        lay(s, *((things.cloth, x + u, y + v, 2.1, v / 4, dict(col=col, dots=False)) for u, v, col in grounds))
        lay(floor, *((thing, x + u, y + v, *more) for thing, u, v, *more in rows))
        floor.stuff(30, 16, seed, without=LIKE_WANTED)
    return draw


def dossier(who, more):
    def draw(x, y):
        more(x, y)
        plate(x - 300, y - 168, x - 110, y + 96, 6, '#f5e8cb')
        s.p([(x - 290, y - 158), (x - 120, y - 158), (x - 120, y + 40), (x - 290, y + 40)], s.slant(*cast.BEHIND[who]),
            INK, 2)
        with s.inside([(x - 290, y - 158), (x - 120, y - 158), (x - 120, y + 40), (x - 290, y + 40)]):
            with s.g(at=(x - 207, y - 70), scale=.62): cast.PEOPLE[who](s, 'glad')
        for i, w in enumerate((130, 90)): s.p([(x - 282, y + 58 + i * 18), (x - 282 + w, y + 58 + i * 18)], 'none',
            '#54402a', 5, .8)
        s.lay(office.diamond, x - 136, y + 72, .9)
    return draw


def page_of(name):
    """Room for words, and below them what the window is about."""
    def draw(x, y):
        s.p(rounded(x - 286, y - 160, x + 286, y + 210, 12), '#dffaff', op=.07)
        if name != 'files': s.lay(ICONS[name], x, y + 110, 1.5)
    return draw


# ---- Photos

PHOTOS = dict(photo=photos.CASES, photo2=photos.HOLIDAYS)


def place_of(name, i):
    """Of a small photo in its window, from the middle."""
    return (i % 3 - 1) * 195, (i // 3 - 1) * 128 + 20 if name == 'photo' else i // 3 * 140 - 50


def print_of(paint, x, y, w):
    """With a white edge, its middle at x, y."""
    k = w / 480
    l, t, r, b = x - w / 2, y - 170 * k, x + w / 2, y + 170 * k
    plate(l - 5, t - 5, r + 5, b + 5, 4, '#fffaf0')
    with s.inside(rect(l, t, r, b)), s.g(at=(l, t), scale=k): paint(s)


def small_photos():
    x, y = MIDDLE
    for name, scenes in PHOTOS.items():
        for i, paint in enumerate(scenes):
            u, v = place_of(name, i)
            with s.g(f'obj_background_{name}_big_obj_{i + 1}'): print_of(paint, x + u, y + v - 7, 126)


SERVICES = kept(((-200, -90, '#3b506b'), (60, -80, '#54301f'), (210, 90, '#33485c'), (-120, 120, '#3b4a38')),
    ((things.hammer, -240, -90, 1.1, 30), (things.padlock, -150, -110, .95, 0), (things.plank, 20, -130, 1.4, 8),
        (things.compass, 240, -110, 1, 0), (things.rope, 200, 20, 1, 20), (things.axe, -200, 120, 1.1, 10),
        (things.watch, -30, 20, .95, 0), (things.tape, 90, 130, 1, 0), (things.plate, -60, 150, .95, 0),
        (things.anchor, 240, 150, .95, 20)), 4)
BROWN = kept(((0, -90, '#3f6b4a'), (200, 60, '#54301f'), (20, 140, '#3b4a38')),
    ((things.bottle, 90, 40, 1, 10), (things.binoculars, -20, -110, 1, 10), (things.corkscrew, 240, -100, 1, 0),
        (things.book, 120, -120, 1.1, -6, dict(col='#33503f')), (things.globe, 220, 140, 1, 0),
        (things.glove, -200, 160, .9, 80), (things.tape, -20, 20, 1, 0), (things.hourglass, 40, 160, .9, 14)), 9)
JAMES = kept(((0, -90, '#8d322e'), (200, 60, '#34506c'), (20, 140, '#6d2d2b')),
    ((things.chart, 120, -90, .9, 8), (things.spyglass, 200, 40, 1, -30), (things.sextant, 240, -60, 1, 0),
        (things.book, -40, 30, 1.1, 20), (things.tricorn, 60, 150, 1.1, 0), (things.flag, 230, 150, 1, 0),
        (things.cup, -60, -100, .9, 0), (things.rope, -200, 160, 1, 0)), 14)
CONTENT = dict(services=SERVICES, dossier1=dossier('brown', BROWN), dossier2=dossier('james', JAMES),
    dossier3=dossier('anna', page_of('dossier3')), photo=lambda x, y: None,
    photo2=lambda x, y: None)
WINDOWS = *CONTENT, 'report', 'cp', 'connecter', 'hh', '1exe', 'files'


# ---- What is shown later

def on_windows():
    """Buttons, and the light on them while they are being pressed."""
    x, y = MIDDLE
    field = lambda u, v, w, h, r=8: rounded(u - w / 2, v - h / 2, u + w / 2, v + h / 2, r)
    light = lambda *where: s.p(field(*where), '#ffe2a0', '#ffffff', 2, .6)

    def both(name, u, v, w, h, col=GLASS[3]):
        with s.g('obj_background_' + name):
            plate(x + u - w / 2, y + v - h / 2, x + u + w / 2, y + v + h / 2, 8, s.slant(mix(col, '#ffffff', .3), col,
                mix(col, '#000000', .4)), t('gold', .7))
        if name[-1] != '2':
            with s.g('spr_background_' + name): light(x + u, y + v, w, h)
    for name in WINDOWS: both(f'{name}_big_close', 284, -205, 44, 40, '#a3322f')
    for name, scenes in PHOTOS.items():
        both(f'{name}_big_close1', 284, -205, 44, 40, '#a3322f')
        both(f'{name}_big_left', -284, 10, 42, 112)
        both(f'{name}_big_right', 284, 10, 42, 112)
        both(f'{name}_big_close2', 0, 205, 150, 42)
        for i in range(len(scenes)):
            u, v = place_of(name, i)
            with s.g(f'spr_background_{name}_focus{i + 1}'):
                s.p(field(x + u, y + v, 170, 124, 6), 'none', '#ffe2a0', 5)
    both('filesok_big_close', 0, 190, 130, 48)
    with s.g('spr_background_cnf_button'): light(393, 610, 196, 52)
    with s.g('spr_background_pr_button'): light(776, 610, 316, 52)


def buttons():
    for name, x, w, col in (('cnf', 393, 200, GLASS[3]), ('cnf_button_off', 393, 200, '#3a4650'), ('pr', 776, 320,
            '#3f8a58')):
        with s.g('spr_background_' + name):
            plate(x - w / 2, 582, x + w / 2, 638, 9)
            plate(x - w / 2 + 5, 587, x + w / 2 - 5, 633, 6, s.slant(mix(col, '#ffffff', .25), col, mix(col, '#000000',
                .4)))
    with s.g('spr_background_progress'):
        s.p(rounded(622, 608, 930, 634, 5), s.down('#d8ffe0', '#6fd67a', '#2f8a4a'))


def printer(x, y, on):
    """Its lid is shut until it has something to say."""
    if not on:
        lid = [(x - 48, y - 52), (x + 48, y - 52), (x + 58, y - 4), (x - 58, y - 4)]
        s.p(lid, s.down(t('wood', .8), t('wood', .5)), INK, 2.4)
    plate(x - 64, y - 6, x + 64, y + 58, 9, s.slant(t('wood', .75), t('wood', .5), t('wood', .3)), INK, 2.4)
    plate(x - 52, y + 2, x + 52, y + 14, 4, '#05070d')
    for i, col in enumerate(('#6fd67a', '#ffd98a') if on else ('#39434c', '#39434c')):
        s.oval(x + 34 + i * 15, y + 44, 5, None, col, INK, 1.4)


def printers():
    x, y = 1011, 580
    wanted('printreport', office.report, x, y - 8, .7)
    with s.g('grd_background_up'): printer(x, y, False)
    with s.g('anm_background_print'): printer(x, y, True)


def film_of_button():
    """Somebody has touched it: Brown cannot believe it."""
    x, y = MIDDLE
    with s.g('anm_background_dont_touch'):
        for i in range(4):
            col = ('#c9322c', '#5a1016')[i % 2]
            with s.still():
                plate(x - 208, y - 148, x + 208, y + 148, 14)
                inner = rounded(x - 200, y - 140, x + 200, y + 140, 10)
                s.p(inner, s.round(mix(col, '#ffd98a', .5), col, mix(col, '#000000', .4)))
                with s.inside(inner), s.g(at=(x + i % 2 * 6 - 3, y - 10), scale=.74, turn=i % 2 * 6 - 3):
                    cast.brown(s, 'worried', mouth='talk')


def film_of_files():
    x, y = MIDDLE[0], MIDDLE[1] - 46
    with s.g('anm_background_files'):
        for i in range(4):
            with s.still():
                s.p(rounded(x - 218, y - 118, x + 218, y + 118, 10), '#0c2735', GLASS[4], 2)
                s.lay(folder_icon('#e0ac4a'), x - 140, y + 20, 1.5)
                s.lay(folder_icon('#c9483f'), x + 140, y + 20, 1.5)
                s.lay(things.page, x - 100 + i * 66, y - 60 + 24 * abs(i - 1.5), .62, -20 + i * 14)


def viewers():
    x, y = MIDDLE
    for name, scenes in PHOTOS.items():
        with s.g(f'grd_background_{name}_viewer'):
            opened(lambda x, y: None)
        for i, paint in enumerate(scenes, 1):
            with s.g(f'spr_background_{name}_big_{i}'): print_of(paint, x, y - 10, 470)


def in_windows():
    """Each with something across its edge."""
    x, y = MIDDLE
    for name, thing, u, v, size, turn, over, *where in (
            ('gear', gear, -110, 36, .9, 0, things.pencil, -92, 66, .9, 30),
            ('lamp1', desk_lamp, 136, 60, .86, 28, things.scroll, 150, 92, .7, -20),
            ('apple1', apple, 66, -22, .78, 20, things.spyglass, 84, 2, .62, 24),
            ('lamp2', desk_lamp, -104, -26, .48, 4, things.bottle, -84, -14, .4, 8),
            ('apple2', apple, -166, 116, .5, 16, things.rope, -146, 132, .4, 10),
            ('cat', office.cat, 104, 104, .6, 0, things.pouch, 122, 126, .56, 0),
            ('corn', corn, -82, 104, .5, 68, things.spike, -70, 112, .5, 20),
            ('apple3', apple, -110, 104, .48, -10, things.pouch, -134, 122, .54, 10)):
        wanted(name, thing, x + u, y + v, size, turn)
        with s.g('grd_background_over_' + name): s.lay(over, x + where[0], y + where[1], *where[2:])


def on_desktop():
    wanted('ruby', things.gem, 670, 122, 1.8, 14, col='#a83038', r=15)
    wanted('butterfly', butterfly, 868, 212, .72, -18)
    wanted('crow', crow, 976, 128, .8, 8)
    wanted('smile', smile, 716, 540, .62, -24)
    wanted('lamp3', desk_lamp, 1000, 318, .84, 20)
    wanted('star', things.star, 694, 428, .95, 10)
    with s.g('grd_background_front'): covers()
    with s.g('spr_background_folder'): s.lay(folder_icon('#ffd98a'), 841, 430, 1.1)


if __name__ == '__main__':
    with s.g('ho_background'):
        case_of_walnut()
        with s.g('grm_background_qvoffice'): way_back()
        with s.g('grd_background_screen'):
            glass()
            with s.inside(rounded(272, 63, 1094, 657, 12)): heap()
            foot()
    icons()
    on_desktop()
    buttons()
    printers()
    for name in WINDOWS:
        with s.g(f'spr_background_{name}_big'): opened(CONTENT.get(name) or page_of(name))
    viewers()
    small_photos()
    in_windows()
    on_windows()
    film_of_button()
    film_of_files()
    wanted('win', office.report, *MIDDLE, 2.2)
    s.save()
