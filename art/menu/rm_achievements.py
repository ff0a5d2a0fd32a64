"""The board of honour: a medal for each achievement, its place before it is earned, and who comes along with some."""
import cast
import things
import toys
import ui
from kit import *

ROWS = (
    dict([('3_mg_withoutskip', things.key), ('5_mg_withoutskip', things.jigsaw), ('10_mg_withoutskip', things.padlock),
        ('all_mg_withoutskip', things.crest), ('1mg_1minutes', things.hourglass), ('secretroom', things.casket)]),
    dict([('3_ho_withouthint', things.spectacles), ('5_ho_withouthint', things.spyglass),
        ('10_ho_withouthint', things.binoculars), ('all_ho_withouthint', things.lantern), ('1ho_1minutes', toys.bird),
        ('1ho_10minutes', things.snail)]),
    dict([('3ho_3minutes', things.wheel), ('5ho_3minutes', things.horse), ('10ho_3minutes', toys.pinwheel),
        ('get3object_ho_3seconds', things.coins), ('get3object_ho_5seconds', things.glove),
        ('get3object_ho_10seconds', things.arrow)]))
RIBBON = ('#d8425a', '#8e1734'), ('#4f8fc0', '#1f4a7a'), ('#58a070', '#1f5238')
s = Sheet()


def where(row, column): return 308 + 150 * column, 168 + 146 * row


def medal(x, y, thing=None, row=0):
    ramp = ui.BRASS if thing else ICE['iron']
    if thing:
        for a in (-1, 1):
            s.p([(x + a * 4, y + 30), (x + a * 34, y + 22), (x + a * 40, y + 62), (x + a * 26, y + 54), (x + a * 14, y + 66)],
                s.across(*RIBBON[row]), INK, 2.4)
    rays = [((x + r * math.sin(i * math.tau / 32)), (y - r * math.cos(i * math.tau / 32)))
        for i in range(32) for r in ((51 if i % 2 else 45),)]
    s.p(rays, ramp[2] if thing else ramp[1], INK, 3)
    ui.bevel(s, ui.disc(45, 32, x, y), ui.disc(38, 32, x, y), ramp, .54 if thing else .2, .34 if thing else .1)
    s.p(ui.disc(38, 32, x, y), s.round('#3d7f93', '#1d4158', '#0d1c30') if thing else s.round('#1c2430', '#0c1018'),
        INK, 2)
    if thing: s.fit(thing, x, y, 56)
    else: ui.keyhole(s, x, y, .8, False)


with s.g('rm_achievements'):
    s.p('M0 0H1366V768H0Z', s.round('#3b4f78', '#18233f', '#070a14'))
    for x in range(-40, 1400, 92):
        for y in range(-20, 800, 92):
            with s.g(at=(x + 46 * (y // 92 % 2), y)): s.p('M0 -15L10 0L0 15L-10 0Z', '#5c7fb0', op=.13)
    s.p('M0 0H1366V768H0Z', s.round((0, '#000000', 0), (.6, '#000000', .1), (1, '#000000', .7)))
    s.p(ui.plaque(960, 520, 30, 683, 324), '#04040a', op=.5)
    s.p(ui.plaque(948, 508, 28, 683, 318), INK)
    ui.bevel(s, ui.plaque(944, 504, 27, 683, 318), ui.plaque(922, 482, 20, 683, 318))
    s.p(ui.plaque(922, 482, 20, 683, 318), s.slant('#3d2a26', '#241716', '#140d0e'), INK, 2.4)
    for x in (-1, 1):
        for y in (-1, 1): ui.corner(s, 683 + x * 472, 318 + y * 252, -x, -y, 66, 27)
    for i in range(4):  # where those who come along will hang
        x = 308 + 150 * i
        s.p(ui.plaque(112, 150, 6, x, 670), s.down('#0a0d18', '#141c30'), '#3b4a68', 2)
        ui.keyhole(s, x, 668, .8, False)
for row, medals in enumerate(ROWS):
    for column, name in enumerate(medals):
        with s.g('spr_achievements_' + name): medal(*where(row, column))
for row, medals in enumerate(ROWS):
    for column, (name, thing) in enumerate(medals.items()):
        with s.g('spr_achievements_fin_' + name): medal(*where(row, column), thing, row)
for i, (name, who) in enumerate(dict(shade='shade', vozo='anna', richard='richard', james='james').items()):
    with s.g('anm_achievements_' + name), s.g(at=(308 + 150 * i, 670)): cast.portrait(s, who, 112, 150, 'glad')
s.save()
