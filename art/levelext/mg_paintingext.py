"""The painting that is a door: a yellow tree under a white sky. Its forty fields are cut out of one picture."""
import items
import past
import thronehall as hall
from places import *

s = Place(past.YOUNG, (40, -60, 1290, 600), (683, 300), 900, seed=8)
X, Y, CELL = 645, 310, 86  # the middle of the painting, and how far its fields lie apart
FOOT, BACK = 446, 396  # of the niche behind it: its floor in front and at the back
SIDE = 1097  # where the miniature and the paints are
FIELDS = ((13, 39, 36, 27, 21, 11, 37, 12), (25, 34, 15, 28, 41, 9, 22, 38), (19, 35, 29, 10, 23, 4, 17, 26),
    (20, 33, 43, 32, 14, 40, 8, 3), (16, 42, 30, 24, 5, 18, 31, 44))
YELLOW = 35, 32, 4, 27, 23, 22, 15, 41, 34, 43, 29, 9, 21, 17, 10, 28
WHITE = 37, 39, 38, 36, 12, 11, 19, 13, 25
BY_HAND = WHITE + (5, 3, 31, 30, 26, 24, 35, 32, 4, 27, 23, 22)
PAINT = dict(zip('wyg', items.PAINTS))


def right_paint(field): return 'w' if field in WHITE else 'y' if field in YELLOW else 'g'
def middle(column, row): return X + (column - 3.5) * CELL, Y + (row - 2) * CELL


def tree(s, op=1):
    with s.g(at=(X, Y), op=op): hall.painted_tree(s)


def dabs(paint):
    """Strokes of one paint all over the canvas, so that those of two fields meet."""
    r = random.Random(paint)
    for _ in range(820):
        x, y, k = X + r.uniform(-350, 350), Y + r.uniform(-222, 222), r.random()
        yield x, y, k, r.uniform(-30, 30)


DABS = {paint: list(dabs(paint)) for paint in 'gwy'}


def stroke(paint, x, y, k, turn):
    if paint == 'w':  # a sky with thin clouds
        s.p(f'M{n(x - 22)} {n(y)}q{n(18 + 10 * k)} {-7 if k > .5 else 6} {n(34 + 14 * k)} 1', 'none',
            ('#c9dde4', '#ffffff', '#e4ecec')[int(k * 3)], 5)
    elif paint == 'y':  # a crown in autumn
        with s.g(at=(x, y), turn=turn + 90 * (k > .5)):
            s.p('M-13 0Q0 -10 13 0Q0 10 -13 0Z', ('#ffe27a', '#c98a1c', '#f6c93c', '#e0a028')[int(k * 4)])
    else:  # a meadow
        s.p(f'M{n(x)} {n(y + 12)}q{n(turn / 6)} -14 {n(turn / 3)} -24', 'none', ('#7cc45a', '#256a2c',
            '#57ac48')[int(k * 3)], 3.4)


def field(column, row, paint):
    x, y = middle(column, row)
    box = rect(x - 43, y - 43, x + 43, y + 43)
    s.p(box, dict(w='#e9eee8', y='#dca62c', g='#3a8c38')[paint])
    with s.inside(box):
        for u, v, k, turn in DABS[paint]:
            if abs(u - x) < 66 and abs(v - y) < 58: stroke(paint, u, v, k, turn)
        tree(s)


def finished():
    for row, fields in enumerate(FIELDS):
        for column, one in enumerate(fields): field(column, row, right_paint(one))


def scenery():
    s.shell('stone', 'chequer', 'plain', wall_lit=.44, wall_tall=76, floor_size=110)
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="20%" cy="30%" r="90%"', ((0, '#ffb068', .3), (.3, past.NIGHT, .2),
        (1, past.NIGHT, .84))))
    for a in (-1, 1): s.board((X + a * 250, 500), (X + a * 320, 790), 34, s.m['wood'], .5)
    s.board((X - 400, 576), (X + 400, 576), 36, s.m['wood'], .6)
    s.p(rect(SIDE - 92, 154, SIDE + 92, 584), s.slant(s.t('wood', .5), s.t('wood', .26)), s.t('wood', .02), 4)
    for y in (392, 484, 576): s.board((SIDE - 86, y), (SIDE + 86, y), 12, s.m['wood'], .7)
    for k, letter in enumerate('gwy'): pot(346 + 92 * k, PAINT[letter])  # they stay when the painting is done
    s.p(rect(0, 0, 1366, 768), s.across((s.m['light'], .16), (s.m['dark'], 0), (s.m['dark'], .35)))


def frame():
    s.p(rect(X - 368, Y - 242, X + 368, Y + 242), hall.gilt(s), s.t('gold', .02), 5)
    s.p(rect(X - 350, Y - 224, X + 350, Y + 224), s.t('wood', .2), s.t('gold', .1), 3)


def canvas():
    """Bare, with the tree in faint ink and a line around each field."""
    s.p(rect(X - 344, Y - 215, X + 344, Y + 215), '#b8aa8a')
    for row in range(5):
        for column in range(8):
            x, y = middle(column, row)
            s.p(rect(x - 42, y - 42, x + 42, y + 42), '#cfc2a0')
    tree(s, .28)


def miniature():
    s.p(rect(SIDE - 84, 158, SIDE + 84, 266), hall.gilt(s), s.t('gold', .02), 3)
    for row, fields in enumerate(FIELDS):
        for column, one in enumerate(fields):
            x, y = SIDE - 80 + column * 20, 162 + row * 20
            s.p(rect(x, y, x + 20, y + 20), PAINT[right_paint(one)], '#6a5a3a', .8)
    with s.g(at=(SIDE - X * 20 / 86, 212 - Y * 20 / 86), scale=20 / 86): tree(s, .8)


def pot(y, colour):
    s.shadow(SIDE, y + 36, 48, 9, .6)
    s.p(f'M{SIDE - 38} {y - 14}L{SIDE - 30} {y + 38}H{SIDE + 30}L{SIDE + 38} {y - 14}Z',
        s.across(s.t('clay', .8), s.t('clay', .56), s.t('clay', .3)), s.t('clay', .02), 3)
    s.oval(SIDE, y - 14, 40, 21, s.t('clay', .84), s.t('clay', .02), 3)
    s.oval(SIDE, y - 14, 33, 15, colour, s.t('clay', .1), 2)


def brush():
    s.p('M1005 470H1017L1015 634H1007Z', s.across(s.t('wood', .84), s.t('wood', .4)), s.t('wood', .02), 2.4)
    s.p('M1001 528Q998 500 1011 484Q1024 500 1021 528Z', '#8a7a5a', s.t('wood', .02), 2.4)


def hollow():
    """The wall behind the canvas, and a niche in it that somebody has cut. The light comes from the left."""
    opening = rect(X - 344, Y - 218, X + 344, Y + 218)
    with s.inside(opening):
        blocks(s, X - 346, X + 346, lit=.34, tall=64, y0=Y - 220, y1=Y + 220)
        s.p(opening, s.across((past.NIGHT, .5), (past.NIGHT, .2), (past.NIGHT, .6)))
        s.p(rect(X - 344, Y - 218, X + 344, Y - 170), s.down((s.m['dark'], .8), (s.m['dark'], 0)))
        surround(s, X, FOOT, 400, 290, 130, 'stone', f=30, lit=.5)
        niche()
        s.p(rect(X - 240, FOOT, X + 240, FOOT + 24), s.down(s.t('stone', .8), s.t('stone', .4)), s.t('stone', .02), 3)
    s.p(opening, 'none', s.t('gold', .1), 4)


def niche():
    """Its back is seen a little lower and smaller than its mouth."""
    mouth = arched(X, FOOT, 400, 290, 130)
    s.p(mouth, s.across(s.t('stone', .08), s.t('stone', .2), s.t('stone', .42)), s.t('stone', .02), 4)
    with s.inside(mouth):
        s.p([(X - 210, FOOT + 4), (X - 160, BACK), (X + 160, BACK), (X + 210, FOOT + 4)],
            s.down(s.t('stone', .2), s.t('stone', .56)), s.t('stone', .02), 2.4)
        back = arched(X, BACK, 320, 216, 104)
        with s.inside(back):
            blocks(s, X - 162, X + 162, lit=.24, tall=44, y0=BACK - 220, y1=BACK)
            s.p(back, s.down((s.m['dark'], .8), (s.m['dark'], .2)))
            s.glow(X + 70, BACK - 60, 150, 130, '#e0703a', .3)  # the stone has fire in it
        s.p(back, 'none', s.t('stone', .02), 3)
        s.glow(X + 84, FOOT - 24, 130, 26, '#ff9a50', .5)


def key():
    """It leans against the back."""
    with s.inside(arched(X, FOOT, 400, 290, 130)):
        s.shadow_of(items.winding_key, X - 62, FOOT - 88, 1.3, .6, s.m['dark'])
    s.shadow(X - 82, FOOT - 22, 44, 9, .9)
    s.lay(items.winding_key, X - 84, FOOT - 88, 1.3, -5, high=0)


def fire():
    s.shadow(X + 92, FOOT - 20, 66, 12, .9)
    s.lay(items.fire_stone, X + 84, FOOT - 80, 1.3, high=0)


def way_back():
    """A plate with an arrow, screwed to the easel."""
    s.shadow(332, 628, 62, 10, .7)
    s.solid('M284 562H376V622H284Z', 'iron', 2)
    s.solid([(300, 592), (328, 572), (328, 583), (360, 583), (360, 601), (328, 601), (328, 612)], 'brass', 1.6)


def paints():
    for k, letter in enumerate('gwy', 1):
        with s.g(f'spr_paintingext_pot_{k}'): pot(346 + 92 * (k - 1), PAINT[letter])
        with s.g(f'brash_{k}'): s.p('M1000 526Q998 500 1011 482Q1024 500 1022 526Z', PAINT[letter], INK, 2)
    for row, fields in enumerate(FIELDS):
        for column, one in enumerate(fields):
            for letter in 'gwy' if one in BY_HAND else right_paint(one):
                with s.g(f'object_normal_{one}_{letter}'): field(column, row, letter)


def place():
    with s.g('mg_paintingext'): scenery()
    for name, draw in dict(grd_paintingext_frame=frame, spr_paintingext_cap_1=canvas,
            spr_paintingext_miniature=miniature, spr_paintingext_brash=brush).items():
        with s.g(name): draw()
    with s.g('anm_paintingext_door_open'):
        with s.still(0): finished()  # for a look
        with s.still(.8): hollow()
    with s.g('spr_paintingext_winduphandleext'): key()
    with s.g('spr_paintingext_firestoneext'): fire()
    with s.g('grm_paintingext_thronehallext'): way_back()
    paints()
    s.save()


place()
