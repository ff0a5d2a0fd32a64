"""The archives centuries earlier: a wise man of stone, and behind a barrier what he guards."""
import archives as own
import items
import past
import things
from places import *

s = own.hall(8, past.YOUNG)
X, WIDE, TALL = own.RACK
BOTTOM = own.BACK[3]
INDEX = 716, 196, 230  # its middle, how wide, how tall
ARCH = 930
SAGE = 272, 520
POSTS = 400, 1034
BARRIER = range(150, 470, 46)


def bookcase():
    bookshelf(s, X, w=WIDE, h=TALL, d=30, rows=4, lit=.62)
    with s.wall(X, 34):
        own.stripped(s, f'M{X - 112} {BOTTOM - TALL}Q{X} {BOTTOM - TALL - 56} {X + 112} {BOTTOM - TALL}Z', 'gold', .5)
        s.p(rect(X + 22, BOTTOM - 142, X + 62, BOTTOM - 84), s.m['dark'], s.t('wood', .02), 1.6)
    with s.apart('spr_oldarchivesext_zz_bookcaseext_book'), s.wall(X, 34):
        own.stripped(s, [(X + 16, BOTTOM - 142), (X - 4, BOTTOM - 148), (X - 4, BOTTOM - 80), (X + 16, BOTTOM - 84)],
            'cloth', .6, 2)
        own.stripped(s, rect(X + 14, BOTTOM - 142, X + 70, BOTTOM - 84), 'cloth', .46, 2)
        s.p(rect(X + 19, BOTTOM - 137, X + 65, BOTTOM - 89), s.t('paper', .86), s.t('paper', .05), 1.6)
        s.p(rect(X + 27, BOTTOM - 130, X + 57, BOTTOM - 95), s.m['dark'], s.t('paper', .05), 1.6)
    with s.apart('spr_oldarchivesext_zz_bookcaseext_key'), s.wall(X, 36):
        s.lay(items.bronze_key, X + 42, BOTTOM - 113, .42, 30, high=0)


def card_index():
    """Scrolls above, three drawers below."""
    x, w, h = INDEX
    def front(s, fw, fh, side):
        if side != 'front': return
        for row in range(2):
            for i in range(5):
                a, b = 10 + i * (fw - 20) / 5, 12 + row * 44
                s.p(rect(a + 2, b, a + (fw - 20) / 5 - 2, b + 38), s.m['dark'], s.t('wood', .02), 1.4)
                for u, v in ((10, 28), (24, 28), (17, 17)):
                    s.oval(a + u, b + v, 7, None, s.t('paper', .9), s.t('paper', .1), 1.2)
                    s.p(f'M{n(a + u + 4)} {b + v}q-1 -5 -5 -3q-2 4 2 5', 'none', s.t('paper', .16), 1.3)
        for i, metal in enumerate(own.METALS):
            with s.g(at=(36 + i * (fw - 72) / 2, 156)): own.drawer(s, metal, 56, 92)
    with s.wall(x): s.box(x - w / 2, BOTTOM - h, x + w / 2, BOTTOM, 0, 40, 'wood', .58, 2.4, front)


def open_drawers():
    x, w, h = INDEX
    for i, metal in enumerate(own.METALS):
        with s.apart('spr_oldarchivesext_zz_scrollcardindexext_' + metal), s.wall(x, 42):
            with s.g(at=(x - w / 2 + 36 + i * (w - 72) / 2, BOTTOM - h + 156)): own.open_drawer(s, metal, 1, 56, 92)


def seal():
    x = INDEX[0]
    with s.apart('spr_oldarchivesext_zz_scrollcardindexext_seal'), s.wall(x, 42):
        s.lay(items.archivist_seal, x - 74, BOTTOM - 14, .34, high=0)


def alcove():
    """Where centuries later there is a wall. A lamp burns over the desk, between two curtains."""
    with s.wall(ARCH):
        surround(s, ARCH, BOTTOM, 150, 250, 74, 'stone')
        with s.hole(arched(ARCH, BOTTOM, 150, 250, 74), 40, s.across(s.t('stone', .2), s.t('stone', .5))):
            blocks(s, ARCH - 90, ARCH + 90, lit=.4, tall=30, y0=BOTTOM - 260, y1=BOTTOM - 8)
            s.p(rect(ARCH - 90, BOTTOM - 260, ARCH + 90, BOTTOM), s.down((s.m['dark'], .7), (s.m['dark'], .1)))
            s.p(rect(ARCH - 90, BOTTOM - 10, ARCH + 90, BOTTOM + 24), s.t('stone', .66), s.t('stone', .03), 2)
            s.glow(ARCH - 4, BOTTOM - 168, 110, 130, s.m['lamp'][4], .7)
            for side in (-1, 1): drawn_back(side)
            hanging_lamp(ARCH - 4, BOTTOM - 160)


def drawn_back(side):
    """One of the curtains, tied to the side."""
    x, top, tie = ARCH + side * 78, BOTTOM - 256, BOTTOM - 112
    for i in range(5):  # from its edge to the wall, each fold over the one before
        far, at, low = 62 - i * 13, 16 - i * 3, 26 - i * 6
        s.p(f'M{x + side * 14} {top}H{x - side * far}Q{n(x - side * far * .9)} {tie - 70} {x - side * at} {tie}'
            f'Q{x - side * (low + 4)} {tie + 60} {x - side * low} {BOTTOM - 4}H{x + side * 14}Z',
            s.across(*[s.t('cloth', v) for v in (.66, .44, .3)][::-side]), s.t('cloth', .04), 1.8)
    s.p([(x + side * 14, tie - 6), (x - side * 20, tie - 5), (x - side * 20, tie + 5), (x + side * 14, tie + 6)],
        s.t('gold', .7), s.t('gold', .03), 1.8)


def hanging_lamp(x, y):
    """A bowl of oil on three chains."""
    s.p([(x, BOTTOM - 260), (x, y - 34)], 'none', s.t('gold', .4), 3)
    for u in (-16, 0, 16): s.p([(x, y - 34), (x + u, y)], 'none', s.t('gold', .5), 2)
    flame(s, x, y, 20, glow=False)
    s.p(f'M{x - 19} {y - 1}H{x + 19}Q{x + 14} {y + 13} {x} {y + 14}Q{x - 14} {y + 13} {x - 19} {y - 1}Z',
        s.across(s.t('gold', .9), s.t('gold', .36)), s.t('gold', .02), 1.8)


def lectern():
    """A gilded desk on a foot of stone, its top towards us."""
    x = ARCH - 6
    with s.spot(x, 470):
        s.grounded(80, 50, 90)
        s.box(-18, -92, 18, 0, -34, 0, 'stone', .66)
        s.box(-44, -12, 44, 0, -44, 6, 'stone', .6)
    own.stripped(s, [(x - 66, 390), (x + 66, 390), (x + 62, 400), (x - 62, 400)], 'gold', .3)
    own.stripped(s, [(x - 54, 350), (x + 54, 350), (x + 66, 390), (x - 66, 390)], 'gold', .56)
    s.p([(x - 46, 356), (x + 46, 356), (x + 55, 383), (x - 55, 383)], s.t('wood', .5), s.t('gold', .1), 1.6)
    s.p([(x - 54, 352), (x + 54, 352)], 'none', s.t('gold', 1), 2.4, .9)


def records():
    """They come to light when all drawers are open."""
    s.glow(ARCH - 6, 350, 110, 90, s.m['lamp'][4], .8)
    s.solid([(ARCH - 50, 332), (ARCH + 38, 332), (ARCH + 46, 380), (ARCH - 58, 380)], '#f2e2b4', 2)
    for i in range(4): s.mark(f'M{ARCH - 42 - i * 2} {344 + i * 9}H{ARCH + 30 + i * 2}', '#7a4a24', 3, .8)
    for y in (330, 384):
        s.solid(f'M{ARCH - 64} {y - 8}H{ARCH + 52}V{y + 8}H{ARCH - 64}Z', '#d8b878', 2)
        for x in (ARCH - 68, ARCH + 56): s.disc(x, y, 7, 'gold', 10)


def statue():
    x, y = SAGE
    with s.spot(x, 640):
        s.grounded(190, 100, 200)
        s.box(-94, -26, 94, 0, -90, 0, 'stone', .62)
        s.box(-72, -84, 72, -26, -78, -16, 'stone', .56)
    with s.g(at=(x, y - 116), scale=.58): own.sage(s)
    def detail(name, thing, u, v, size, turn=0):
        with s.apart('spr_oldarchivesext_zz_wisemanstatueext_' + name): s.lay(thing, u, v, size, turn, high=.4)
    detail('white_fish', items.carp, x - 26, 604, .5)
    detail('file_tool', items.file, x + 50, 610, .56, -8)
    detail('book', items.book_amulet, x, y - 70, .5)


def post(x):
    """Of brass, with a green stone: the lightning leaps from one to the other."""
    own.stripped(s, rect(x - 9, 130, x + 9, 490), 'gold', .5)
    own.stripped(s, rect(x - 22, 474, x + 22, 496), 'gold', .4)
    for y in BARRIER: s.oval(x, y, 13, None, s.round('#ffffff', '#6fe8c8', '#1c7a68'), '#04201a', 2)


def barrier(seed, count=7, op=.24):
    a, b = POSTS
    s.p(rect(a, 130, b, 474), s.down(('#8affdc', op), ('#2fb8a0', op * .6)))
    for i, y in enumerate(list(BARRIER)[:count]): own.lightning(s, a, b, y, seed * 10 + i, w=4 + i % 2 * 2)


def barriers():
    for name, looks in (('start', ((1, 1, .05), (2, 3, .14), (3, 7, .5), (4, 7, .24))),
            ('cycle', ((4, 7, .24), (5, 7, .3), (6, 7, .2))),
            ('neutralization', ((4, 7, .3), (7, 4, .5), (8, 2, .14), (9, 1, .04)))):
        with s.g('vid_oldarchivesext_barrier_' + name):
            for look in looks:
                with s.still(): barrier(*look)


def reading_table():
    top = table(s, 960, 640, 250, 100, 90, cloth='cloth', lit=.56)
    x, y = top(74, 46)
    candlestick(s, x, y, 96, 3)
    x, y = top(0, 40)
    s.lay(things.scroll, x, y - 6, .8, -8)
    x, y = top(-80, 44)
    with s.apart('spr_oldarchivesext_replace_morph_item'): s.fit(things.globe, x, y - 40, 92)
    with s.apart('spr_oldarchivesext_collect_morph_item'): s.fit(items.moon_ornament, x, y - 40, 88)


def block():
    with s.spot(562, 660):
        s.grounded(90, 60, 50)
        s.box(-42, -52, 42, 0, -60, 0, 'stone', .6)
    with s.apart('spr_oldarchivesext_replace_item', light=True): candle(s, 562, 604, 56, 10)
    with s.apart('spr_oldarchivesext_collect_item'): s.lay(own.dice, 562, 590, .86)


def room():
    with s.g('rm_oldarchivesext'):
        own.walls(s, .5)
        past.dusk(s, 710, 330, .84, .14, past.NIGHT)
        alcove()
        with s.g('gzz_oldarchivesext_bookcaseext'): bookcase()
        with s.g('gzz_oldarchivesext_scrollcardindexext'): card_index()
        open_drawers()
        seal()
        with s.g('gho_oldarchivesext_ancientrecordsext'): lectern()
        with s.apart('spr_oldarchivesext_ancientrecords_ho'): records()
        banner(s, 594, 110, 44, 150, 'cloth', 3)
        banner(s, 838, 110, 44, 150, 'cloth', 3)
        torch(s, 716, 186, 60)
        with s.g('grm_oldarchivesext_thronehallext'):
            door(s, s.strip(1100), w=104, h=240, rise=52, frame='stone', kind='planks', ajar=60, behind='hall', lit=.62)
        for x in POSTS: post(x)
        carpet(s, 700, 580, 360, 130, 'cloth2')
        with s.g('gzz_oldarchivesext_wisemanstatueext'): statue()
        reading_table()
        block()
        s.ray((420, -40), (760, 620), 120, 300, op=.34)
        s.shine(716, 170, 560, 420, s.m['lamp'][3], .2)
        s.finish(.5)
    barriers()


if __name__ == '__main__':
    room()
    s.save()
