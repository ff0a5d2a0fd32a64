"""The bed from near: under the thorns lies what the gardeners have lost, and on the right grow buds that burst."""
import things
import ui
from greenhouse import *
from search import Floor

s = near(5)
LEFT, TOP, RIGHT, FOOT = 24, 214, 478, 486  # what can be searched
K = .62  # how large things lie in it
WIDE, HIGH = (RIGHT - LEFT) / K, (FOOT - TOP) / K
BUSH = 440, 486, 2.2  # the buds: where their bed begins, and how large they are


# ---- What is wanted

def cat(s):
    """Of porcelain."""
    s.wire('M20 40Q54 42 46 10', 9, '#f0ece0')
    s.solid('M-24 48Q-36 14 -14 -8H14Q36 14 24 48Z', '#f6f2e6')
    s.solid('M-27 -14L-30 -50L-12 -38H12L30 -50L27 -14Q20 6 0 6Q-20 6 -27 -14Z', '#f6f2e6')
    for x in (-10, 10):
        s.dot(x, -18, 4.4, '#3f8a4c')
        s.dot(x, -18, 1.8, INK)
    s.mark('M-3 -8L0 -5L3 -8M0 -5V-1M-12 -6L-34 -9M-12 -3L-33 0M12 -6L34 -9M12 -3L33 0', INK, 2, .8)
    s.wire('M-18 5Q0 13 18 5', 5, '#3f78c0', 1.2)
    s.mark('M0 20V46M-12 46Q-12 36 -6 34M12 46Q12 36 6 34', INK, 2, .5)


def ribbon(s):
    s.solid('M-4 4L-26 50L-12 46L-6 56L8 8Z', '#c8304c')
    s.solid('M4 4L28 48L14 46L8 56L-6 8Z', '#c8304c')
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.solid('M4 -2Q24 -40 50 -30Q58 -2 46 14Q24 18 4 4Z', '#e8506c')
            s.mark('M12 0Q26 -12 40 -14M12 4Q26 6 38 2', INK, 2, .45)
    s.disc(0, 1, 10, '#c8304c')


def butterfly(s):
    for side in (-1, 1):
        with s.g(scale=(side, 1)):
            s.solid('M2 2Q8 -44 44 -42Q58 -26 42 -6Q22 8 2 6Z', '#7a5ac8')
            s.solid('M2 6Q24 4 38 20Q36 44 20 42Q6 30 2 10Z', '#4f9fd4')
            s.dot(34, -24, 7, '#ffe39a')
            s.dot(23, 26, 5, '#ffe39a')
    s.wire('M0 -18V26', 7, '#2a1a34', 1.2)
    s.mark('M0 -20Q-6 -36 -16 -38M0 -20Q6 -36 16 -38', '#2a1a34', 2.6, 1)


def apple(s): things.fruit(s, '#d03a2c')


TASKS = dict(bunny=cat, arrow=things.arrow, rubberband=ribbon, apple=apple, butterfly=butterfly, bailer=things.spoon)
# Each in the colour of what it lies on: red on red, silver along a blade, white beside white.
LIES = dict(bunny=(604, 322, 1.02, -8), arrow=(208, 70, 1.16, 10), rubberband=(116, 318, .98, 20),
    apple=(330, 214, 1.1, 24), butterfly=(484, 108, 1, -30), bailer=(402, 372, 1.3, -12))


# What could pass for one of these, and what nobody loses in a garden.
WITHOUT = (things.fruit, things.lemon, things.feather, things.spike, things.flute, things.pencil, things.tassel,
    things.fish, things.crab, things.coral, things.starfish, things.sextant, things.ship_bottle, things.anchor,
    things.binoculars, things.epaulette, things.globe, things.spyglass, things.tricorn, things.pistol, things.flag,
    things.compass, things.dagger, things.card, things.card_back, things.letter, things.open_book, things.fiddle,
    things.razor, things.dividers, things.biscuit, things.scroll, things.glove, things.knife, things.star, things.pawn,
    things.candle, things.pearls, things.watch, things.hourglass, things.inkpot, things.epaulette)


# ---- The bed

def scenery():
    behind(s, 40)
    with s.quiet(.35, .5):
        for x, k in ((250, 'fern'), (430, 'broad')): plant(s, x, 214, 170, k, False)
    s.p(rect(-10, 184, 770, 216), s.down(s.t('stone', .9), s.t('stone', .6)), s.t('stone', .05), 3)
    s.p(rect(-10, 212, 770, 500), s.down(s.t('wood', .1), s.t('wood', .28)))
    r = random.Random(3)
    for _ in range(150):
        x, y = r.uniform(0, 760), r.uniform(222, 486)
        s.oval(x, y, r.uniform(4, 11), r.uniform(2, 5), s.t('wood', r.uniform(.08, .4)), op=.8)
    s.p(rect(-10, 488, 770, 530), s.down(s.t('stone', .85), s.t('stone', .45)), s.t('stone', .05), 3)
    for x in (150, 330, 520, 690): s.p([(x, 490), (x, 520)], 'none', s.t('stone', .1), 3)


def broken_pot(s):
    """It lies on its side, and it is dark in there."""
    s.solid('M-70 -44L34 -62L34 62L-70 44Z', '#a8482c')
    s.solid('M22 -68H46V68H22Z', '#b8563a')
    s.disc(46, 0, 17, '#3a140c', 62)
    s.mark('M-60 -30L18 -46M-40 40L10 50', '#f0a070', 3, .5)


def shard(s):
    s.solid('M-48 26Q-30 -34 20 -40L44 -8L26 30Q-10 44 -48 26Z', '#ece8da')
    s.mark('M-34 18Q-18 -16 18 -24', '#3f78c0', 5, .7)


def flower_head(s):
    """Of the thorns, and as violet as they are."""
    for a, c in zip(range(0, 360, 45), ('#6a3f9c', '#7f52b4') * 4):
        with s.g(turn=a): s.solid('M0 0Q18 -26 0 -58Q-18 -26 0 0Z', c, 1.3)
    s.disc(0, 0, 11, '#d8b040', 11, 1.3)


def pile():
    r = random.Random(8)
    with s.inside(rect(LEFT - 16, TOP + 4, RIGHT + 10, FOOT)), s.g(at=(LEFT, TOP), scale=K):
        for i in range(46):
            leaf(s, r.uniform(0, WIDE), r.uniform(10, HIGH), r.uniform(80, 130), r.uniform(0, 360), .4, 'leaf',
                r.uniform(.16, .36))
        floor = Floor(s, 8, 14, WIDE - 16, HIGH - 24)
        for thing, x, y, size, turn, look in ((things.cloth, 104, 330, 1.5, 10, dict(col='#b02c44')),
                (things.plank, 196, 98, 2.3, 10, {}), (broken_pot, 300, 208, .98, -8, {}),
                (flower_head, 436, 84, .98, 0, {}), (flower_head, 540, 132, .9, 20, {}),
                (flower_head, 476, 168, .8, 40, {}),
                (items.shovel, 410, 330, 1.3, 66, {}), (things.stone_foot, 672, 316, 1, 10, {}),
                (shard, 548, 370, .9, -30, {}), (shard, 640, 400, .8, 130, {}),
                (things.lantern, 664, 130, 1, 12, {}), (things.rope, 250, 376, 1, 10, {}),
                (things.book, 690, 226, .9, -62, dict(col='#33503f')), (things.padlock, 570, 226, .9, 0, {})):
            floor.lay(thing, x, y, size, turn, **look)
        floor.stuff(26, 26, 8, WITHOUT)
    s.p(rect(LEFT - 20, TOP + 2, RIGHT + 12, TOP + 70), s.down(('#0a0610', .7), ('#0a0610', 0)))


def wanted():
    for name, (x, y, size, turn) in LIES.items():
        with s.g(f'spr_plantpatchext_ho_{name}_1'), s.g(at=(LEFT, TOP), scale=K): s.lay(TASKS[name], x, y, size, turn)


def over():
    """Thorns that would not bend aside, and leaves: they lie across the edges of what is wanted."""
    with s.g(at=(LEFT, TOP), scale=K):
        for pts in (((96, 10), (130, 74), (186, 118), (196, 190)), ((40, 250), (92, 274), (150, 352), (196, 372)),
                ((690, 260), (632, 282), (586, 356), (520, 392)), ((590, 60), (540, 150), (470, 176), (410, 170))):
            stem(s, pts, 15)
        for x, y, long, turn, lit in ((262, 40, 96, 40, .4), (64, 268, 74, 66, .5), (362, 140, 74, 76, .44),
                (392, 262, 88, 130, .36), (558, 76, 76, 140, .5), (486, 330, 90, 96, .42), (300, 424, 74, -20, .5),
                (548, 392, 84, -50, .44), (706, 300, 84, 160, .5), (286, 250, 74, -24, .46)):
            leaf(s, x, y, long, turn, .42, 'leaf', lit)


def thorns(parted=0):
    """They cover the whole bed. With gloves one can bend them to both sides."""
    r = random.Random(4)
    middle = (LEFT + RIGHT) / 2
    for row, (foot, tall) in enumerate(((300, 92), (390, 150), (476, 176))):
        for i in range(6):
            x = LEFT + 20 + i * 82 + 36 * (row % 2) - 20
            way = r.choice((-1, 1)) if not parted else (-1 if x < middle else 1)
            h, k = tall * r.uniform(.8, 1.1) * (1 - .45 * parted), way * r.uniform(60, 90)
            x += way * parted * 60
            stem(s, [(x, foot), (x + k * .1, foot - h * .55), (x + k * .5, foot - h), (x + k, foot - h * .72),
                (x + k * 1.15, foot - h * .3)], 14)
            leaf(s, x + k * .5, foot - h, 44, -150 if k > 0 else -30, .45)


def opened():
    """Elastic bands come to light."""
    s.glow(250, 350, 130, 100, s.m['lamp'][4], .7)


with s.g('zz_plantpatchext'):
    scenery()
    shade.colour(s, 300, 250, '#061430', None, .88, .3)
    for k, op in ((0, .34), (80, .24), (180, .3)):
        s.p([(120 + k, -20), (170 + k, -20), (330 + k * 1.4, 214), (240 + k * 1.4, 214)], s.down(('#d8ebff', op),
            ('#9cc4ec', op * .5)))
    for x, w in ((300, 70), (410, 60), (540, 80)): s.oval(x, 196, w, 9, '#d8ebff', op=.3)
    with s.g('spr_plantpatchext_bed'): pile()
    s.board((RIGHT + 18, TOP), (RIGHT + 18, FOOT + 4), 22, s.m['wood'], .6, True)
    stalks(s, *BUSH)
keep_light(s)
with s.g('spr_plantpatchext_figurineshards2ext'): s.lay(items.archivist_arm, 86, 152, 1.3, -8, high=.6)
wanted()
with s.g('spr_plantpatchext_over'): over()
with s.g('vid_plantpatchext_glove'): s.lay(items.gloves, 508, 476, 1.06, 60, high=.6)
with s.g('vid_plantpatchext_glove_end'):
    for y, size in in_steps((370, .7), (300, 1.3)):
        with s.still():
            opened()
            s.lay(items.elastics, 250, y, size)
with s.g('anm_plantpatchext_hh_gloves'):
    with s.still(): thorns()
    with s.still(.3):
        thorns()
        for x, y in ((120, 300), (290, 260), (380, 350)): s.glow(x, y, 60, 50, '#fff0c0', .8)
    with s.still(.7): thorns()
with s.g('vid_plantpatchext_glove_start'):
    for parted, x in in_steps((0, 240), (1, 130)):
        with s.still():
            thorns(parted)
            s.lay(items.gloves, x, 370, 1.7, -10)
            s.lay(items.gloves, 500 - x, 370, 1.7, 10, True)
with s.g('anm_plantpatchext_hh_pliers'):
    for glint in (0, .8, 0):
        with s.still():
            buds(s, *BUSH)
            if glint: s.glow(655, 280, 110, 100, s.m['lamp'][4], glint)
with s.g('anm_plantpatchext_use_pliers'):
    for x, y in in_steps((540, 170), (610, 250)):
        with s.still():
            buds(s, *BUSH)
            s.lay(items.pincers, x, y, 1.7, 130)
    for x, y in in_steps((610, 250), (560, 180), steps=4):
        with s.still(None, (x, y)): s.lay(items.pincers, x, y, 1.7, 130)
with s.g('spr_plantpatchext_explodingbudsext'): s.lay(items.buds, 655, 300, 1.7)
with s.g('spr_plantpatchext_elasticsext'): s.lay(items.elastics, 250, 350, 1.2)
with s.g('spr_plantpatchext_panel'): ui.plate(s, 136, 90, 12, 4, x=380, y=260)
with s.g('spr_plantpatchext_panel_picture'): s.fit(apple, 380, 260, 62)
with s.g('spr_plantpatchext_win'):
    s.glow(380, 260, 130, 110, s.m['lamp'][4], .7)
    s.lay(items.elastics, 380, 260, 1.9)
s.save()

# What is to be found next, for the panel.
task = Sheet(80 * len(TASKS), 80)
for i, (name, thing) in enumerate(TASKS.items()):
    with task.g(name):
        task.oval(40 + 80 * i, 40, 32, None, INK, op=.01)  # else each would be as large as its own thing
        task.fit(thing, 40 + 80 * i, 40, 62)
save_beside(task, 'zz_plantpatchext/task/things.svg')
