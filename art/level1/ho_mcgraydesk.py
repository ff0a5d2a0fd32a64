"""The desk in the study, from above. In its middle lies an album, open where a photograph is missing."""
import items
import mcgraydesk as own
import things
from hiding import Hiding
from kit import *
from search import Floor, lay

X, Y = 683, 350  # the middle of the photograph
s = Sheet()
hiding = Hiding(s, 'mcgraydesk')
wanted, across = hiding.wanted, hiding.across

# What could pass for something wanted, or for one of the notes.
WITHOUT = (things.scroll, things.letter, things.card, things.card_back, things.glass_ball, things.flag, things.lemon,
    things.gem, things.fish, things.crab, things.coral, things.biscuit, things.pistol, things.tricorn, things.epaulette,
    things.anchor)


def leather():
    s.patch('M0 0H1366V768H0Z', '#5b3522')
    s.solid('M60 62H1306V672H60Z', '#1f5238', 3)
    for inset, w in ((16, 4), (26, 1.6)):
        s.mark(f'M{60 + inset} {62 + inset}H{1306 - inset}V{672 - inset}H{60 + inset}Z', '#e3b452', w, .8)


def heap():
    floor = Floor(s, 66, 66, 1234, 600)
    floor.close(X - 160, Y - 140, X + 160, Y + 140)
    lay(floor, (things.chart, 190, 190, 1.2, -12), (things.cloth, 430, 170, 1.7, 12, dict(col='#4a2c3c', dots=False)),
        (things.cloth, 200, 450, 1.9, 40, dict(col='#33485c', dots=False)), (things.chart, 440, 560, 1.2, 9),
        (things.cloth, 690, 130, 1.8, 2, dict(col='#5a3a2c', dots=False)),
        (things.cloth, 960, 150, 1.8, -14, dict(col='#33485c')), (things.chart, 1180, 210, 1.2, 76),
        (things.cloth, 1140, 450, 2, -30, dict(col='#6d2d2b', dots=False)),
        (things.cloth, 700, 590, 1.8, 4, dict(col='#44573d', dots=False)), (things.chart, 980, 580, 1.15, -9),
        (things.cloth, 90, 620, 1.7, 10, dict(col='#5d3340', dots=False)),
        (things.cloth, 1270, 620, 1.6, 10, dict(col='#3b4a38', dots=False)))
    lay(floor, (things.book, 250, 140, 1.1, -14, dict(col='#34506c')), (things.open_book, 420, 128, 1, 8),
        (things.book, 560, 130, .95, -10, dict(col='#c85a2a')), (things.globe, 1120, 140, 1.05, 6),
        (things.book, 960, 130, 1.05, 12, dict(col='#d0522e')), (things.hourglass, 830, 140, .95, 80),
        (things.plate, 330, 300, 1.05, 0), (things.watch, 468, 262, .9, 20), (things.compass, 220, 330, .95, -20),
        (things.book, 250, 470, 1.15, 18, dict(col='#4a9a78')), (things.binoculars, 420, 430, .95, -30),
        (things.lantern, 330, 570, .95, -24), (things.chart, 520, 590, .62, -9), (things.twine, 650, 560, .95, 0),
        (things.fiddle, 800, 590, 1.1, 10), (things.sextant, 930, 420, .95, 14),
        (things.ship_bottle, 960, 560, 1.05, -16), (things.book, 1110, 580, 1.1, -12, dict(col='#b8407a')),
        (things.book, 1080, 300, 1.1, 16, dict(col='#b8632e')),
        (things.spyglass, 930, 262, .95, -38), (things.bottle, 1130, 440, 1, 60, dict(col='#36563e')),
        (things.inkpot, 700, 140, .95, -8), (things.glove, 1240, 340, 1, 14), (things.wheel, 1250, 520, 1, 0),
        (things.ball, 120, 330, 1.2, 0), (things.rope, 116, 520, 1, 30), (things.dagger, 130, 130, 1, 40))
    floor.stuff(34, 26, seed=8, without=(*WITHOUT, *floor.own))


def album():
    s.patch([(X - 160, Y - 130), (X + 172, Y - 126), (X + 174, Y + 150), (X - 156, Y + 148)], '#08050a', .45)
    s.solid([(X - 158, Y - 138), (X + 158, Y - 138), (X + 158, Y + 138), (X - 158, Y + 138)], '#4a2028', 2.4)
    s.solid([(X - 146, Y - 126), (X + 146, Y - 126), (X + 146, Y + 126), (X - 146, Y + 126)], '#cbb68e', 1.6)
    for u in (-1, 1):
        for v in (-1, 1):
            s.solid([(X + u * 130, Y + v * 110), (X + u * 92, Y + v * 110), (X + u * 130, Y + v * 72)], 'gold', 1.4)


def gap(k):
    """Paler than the page, where the photograph has been."""
    with s.g(at=(X, Y)), s.inside('M-120 -100H120V100H-120Z'):
        s.p(own.piece_of(k), '#a58f66', '#6b563a', 2.4)


def rim():
    """The edge of the desk."""
    for x, y, w, h, c in ((0, 0, 1366, 58, '#6b4129'), (0, 672, 1366, 96, '#764a2e'), (0, 54, 62, 622, '#5b3522'),
            (1304, 54, 62, 622, '#6b4129')):
        s.solid(f'M{x} {y}h{w}v{h}h{-w}Z', c, 2)
        if w > h:
            for i in range(1, 4): s.mark(f'M8 {y + h * i / 4}q340 {4 - i * 2} 680 0t670 0', INK, 1.3, .35)
    warm, none, dark = (0, '#ffd890', .12), (.4, '#1a0c10', 0), (1, '#07040a', .5)
    s.patch('M0 0H1366V768H0Z', s.grad('radial', 'cx="58%" cy="34%" r="80%"', (warm, none, dark)))


def way_back():
    s.solid('M174 3H303V55H174Z', '#8a5a38', 2.4)
    s.solid([(202, 29), (226, 11), (226, 21), (254, 21), (254, 37), (226, 37), (226, 47)], 'brass', 1.8)


def over():
    """What lies across the edges of the wanted things."""
    across('magnifier', 130, things.glove, .8, 70, 1)
    across('letter', 20, things.brush, .95, 60, .85)
    across('cake', 190, things.twine, .74, 0, .72)
    across('cake', 60, things.feather, .9, 64, .9)
    across('airplane', 190, things.fruit, .8, 12, .82, col='#d0522e')
    across('airplane', 20, things.brush, .9, 74, .8)
    across('photo_boy', 210, things.binoculars, .62, 40, 1)
    across('spoon', 40, things.watch, .62, 20, .6)
    across('crystal', 200, things.pouch, .72, 30, 1)
    across('triangle', 110, things.watch, .62, 0, .9)
    across('totem', 130, things.spectacles, .9, -20, .8)
    across('floppydisk', 200, things.key, 1.05, -24, .6)
    across('tapestry', 0, things.hourglass, .9, 16, .95)
    across('origami', 60, things.book, .7, 20, .95, col='#2d5a66')
    across('stamp', 90, things.tassel, .9, 70, .7)
    across('clamp', 250, things.dagger, .95, 14, .7)
    across('scroll', 170, things.padlock, .62, 12, .8)
    across('wineglass', 180, things.coins, .9, 0, .7)
    # A second thing each, in the colours of what it lies on.
    across('letter', 190, things.card, .74, 24, .95)
    across('photo_boy', 20, things.pencil, 1.05, 66, .66, col='#8a5a3c')
    across('spoon', 215, things.knife, .86, -8, .72)
    across('triangle', 215, things.flute, 1.05, 24, .86)
    across('totem', 320, things.feather, .95, 48, .92, col='#b8632e')
    across('floppydisk', 30, things.inkpot, .74, 20, 1, col='#34506c')
    across('tapestry', 190, things.tassel, 1, -50, .86)
    across('clamp', 60, things.bottle, .62, 70, .86, col='#3f7a62')
    across('wineglass', 300, things.feather, .86, 20, .8)
    across('stamp', 250, things.candle, .74, 30, .9, col='#a8603c')


def big(name, draw):
    """A note, held up to be read: 420 by 520. Its words are laid over it."""
    with s.g(f'spr_mcgraydesk_{name}_big'):
        draw()


def page(colour='#ecdcb4'):
    s.patch('M486 106H904V620H486Z', '#08050a', .45)
    s.solid('M476 92Q580 84 690 94Q800 102 890 90Q896 220 888 350Q894 480 892 606Q780 612 680 604Q570 600 474 610Q480 '
        '480 472 350Q480 220 476 92Z', colour, 2.4)


def letter_big():
    page()
    s.disc(812, 548, 34, '#9a2c26', None, 2)
    with s.g(at=(812, 548), scale=.5): items.monogram(s)


def boy_big(): s.lay(own.boy, X, Y, 5.3)


def scroll_big():
    page('#d8c08a')
    for y in (92, 608):
        s.solid(f'M462 {y - 18}H904Q916 {y} 904 {y + 18}H462Q450 {y} 462 {y - 18}Z', '#b99a5c', 2.4)
    s.lay(things.crest, X, 184, 1.1, high=0)
    for x in (590, 683, 776):
        s.p([(x - 10, 530), (x - 16, 590), (x, 576), (x + 16, 590), (x + 10, 530)], '#7a2430', INK, 1.6)
        s.disc(x, 536, 24, '#a8322c', None, 2)
        with s.g(at=(x, 536), scale=.3): things.star(s)


def tapestry_big(): s.lay(own.tapestry, X, Y, 4.8)


with s.g('ho_mcgraydesk'):
    leather()
    heap()
# Each lies on something of its own colour.
wanted('magnifier', items.magnifier, 226, 336, .98, -36)
wanted('letter', things.letter, 222, 222, .92, -18)
wanted('cake', own.cake, 556, 598, .84, 6)
wanted('airplane', own.plane, 962, 138, .86, 14)
wanted('photo_boy', own.boy, 440, 322, .8, -12)
wanted('spoon', things.spoon, 336, 306, 1, -48)
wanted('crystal', items.crystal, 1078, 556, .8, 70)
wanted('triangle', own.set_square, 806, 588, .8, 24)
wanted('totem', own.totem, 1084, 300, .8, 18)
wanted('floppydisk', own.floppy, 246, 136, .74, -14)
wanted('tapestry', own.tapestry, 1080, 430, .86, 16)
wanted('origami', own.paper_bird, 950, 560, .82, -14)
wanted('stamp', own.rubber_stamp, 396, 228, .76, 76)
wanted('clamp', own.clamp, 262, 470, .78, 100)
wanted('scroll', things.scroll, 1010, 620, 1, -12)
wanted('wineglass', own.wine_glass, 838, 140, .84, 84)
with s.g('grd_mcgraydesk_photo'): album()
for k in range(1, 5):
    with s.g(f'spr_mcgraydesk_gap_{k}'): gap(k)
for k in range(1, 5):
    with s.g(f'anm_mcgraydesk_photo{k}'):
        for up, turn in ((26, 9), (9, 3), (0, 0)):
            with s.still(), s.g(at=(X, Y - up), turn=turn): own.piece(s, k)
    with s.g(f'spr_mcgraydesk_photo{k}_{k}'), s.g(at=(X, Y)): own.piece(s, k)
with s.g('spr_mcgraydesk_photo'), s.g(at=(X, Y)): own.photograph(s)
with s.g('grd_mcgraydesk_over'):
    over()
    rim()
with s.g('grm_mcgraydesk_mcgraystudy'): way_back()
for name, draw in (('letter', letter_big), ('photo_boy', boy_big), ('scroll', scroll_big), ('tapestry', tapestry_big)):
    big(name, draw)
with s.g('spr_mcgraydesk_win'): s.lay(items.painting, X, Y, 2.4, high=0)
s.save()
