"""The greenhouse at night. The moon shines in, and somebody stands there who does not turn round. Later he is
tied up, and what is made here ends the story."""
import figures
import films
import things
from corridor import lock
from greenhouse import *

s = Place(TONIGHT, (410, 176, 956, 440), (683, 286), 800, sun=(-.6, -.6, .35), seed=6)
JAMES = 668, 537, 296  # where he stands, above where names appear, and how tall he is
FLOWER, BED, CASES, BENCH = (398, 486), (426, 664), (1000, 486), (1004, 668)
ZZ = 'spr_greenhouseext_zz_'


# ---- What stands there

def poison(x, y):
    plant(s, x, y, 250, 'broad', w=92, seed=2)
    c = x + 6, y - 226
    for colour, w in ((s.t('leaf', .02), 11), (s.t('leaf', .6), 7)):
        s.p(f'M{x} {y - 80} Q{x - 20} {y - 150} {c[0]} {c[1]}', 'none', colour, w)
    blossom(s, *c, 68)
    with s.apart(ZZ + 'poisonousflowerext_drop', light=True):
        drops(s, *c, 1.2)
        steam(s, c[0], c[1] - 16, 1.1)
    with s.apart(ZZ + 'poisonousflowerext_screwdriver'): s.lay(items.screwdriver, x + 116, y - 6, .52, -24, high=0)


def thorns(x, y):
    """A bed of thorns, and on its right buds that must not be touched."""
    with s.spot(x, y):
        s.grounded(300, 120, 30)
        s.box(-150, -44, 150, 0, -120, 0, 'stone', .56, 2, lambda s, w, h,
            side: s.p(rect(10, 10, w - 10, h - 10), s.t('wood', .14), s.t('stone', .05), 1.6) if side == 'top'
            else [s.p([(w * i / 6, 3), (w * i / 6, h)], 'none', s.t('stone', .1), 1.5) for i in range(1, 6)])
    lost(x, y)
    stalks(s, x, y)
    for a, k in ((-118, 1), (-40, -1)):  # two runners stay when the rest is bent aside
        stem(s, [(x + a, y - 56), (x + a + 26 * k, y - 74), (x + a + 62 * k, y - 62), (x + a + 84 * k, y - 54)], 6)
    with s.apart(ZZ + 'plantpatchext_miniho'): hidden(x, y)
    with s.apart(ZZ + 'plantpatchext_thorns'): tall_thorns(x, y)
    with s.apart(ZZ + 'plantpatchext_buds'): buds(s, x, y)
    with s.apart(ZZ + 'plantpatchext_piece'): s.lay(items.archivist_arm, x - 132, y - 16, .6, 0, high=0)


def tall_thorns(x, y):
    # Where, how high, where to.
    for a, h, k in ((-112, 96, 46), (-58, 132, -34), (-84, 70, 62), (-10, 116, 44), (-34, 84, -40), (36, 98, -46)):
        b = y - 58
        pts = [(x + a, b), (x + a + k * .1, b - h * .55), (x + a + k * .5, b - h), (x + a + k, b - h * .72),
            (x + a + k * 1.1, b - h * .34), (x + a + k * .8, b - h * .2)]
        stem(s, pts)
        leaf(s, *pts[1], 24, -150 if k > 0 else -30, .45)
        leaf(s, *pts[3], 20, 20 if k > 0 else 160, .45)


def lost(x, y):
    """It stays when what was wanted is found."""
    for thing, u, v, size, turn, look in ((things.plank, -70, -70, .42, 10, {}), (things.cloth, -106, -60, .3, 10,
            dict(col='#b02c44')), (things.lantern, 14, -70, .34, 70, {}), (things.book, -44, -58, .34, -30,
            dict(col='#33503f')), (things.rope, -10, -56, .34, 10, {}), (things.padlock, 36, -58, .32, 0, {})):
        s.lay(thing, x + u, y + v, size, turn, high=0, **look)


def hidden(x, y):
    """Something coloured lies between the thorns."""
    s.lay(items.elastics, x - 94, y - 66, .4, high=0)
    s.lay(things.fruit, x - 26, y - 64, .46, 10, high=0, col='#c8402c')


def cases(x, y):
    top = table(s, x, y, 220, 74, 60, lit=.56)
    for u, kind in ((-54, 0), (54, 1)):
        a, b = top(u, 30)
        put = lambda draw, *more: small(s, a, b, .42, draw, *more)
        put(case, kind)
        if kind:
            with s.apart(ZZ + 'standext_gear'): put(gear_in)
            with s.apart(ZZ + 'standext_kettlebell'): put(weight_in)
            with s.apart(ZZ + 'standext_glass_right'): put(pane)
            with s.apart(ZZ + 'standext_doll'):
                put(seated)
                put(pane, True, 1)
        else:
            with s.apart(ZZ + 'standext_fire_extinguisher'): put(extinguisher)
            with s.apart(ZZ + 'standext_glass_left'): put(pane)
            with s.apart(ZZ + 'standext_amulet_mt'):
                put(in_lock)
                put(pane, True)
    with s.apart(ZZ + 'standext_amulet_proletary'): s.lay(items.worker_amulet, *top(0, 8), .34, high=0)


def bench(x, y):
    top = table(s, x, y, 280, 128, 96, lit=.52)
    for u, k in ((-84, 44), (-34, 34), (70, 50)): pot(s, x + u, y - 14, k, k * .8)
    put = lambda u, draw, *more: small(s, *top(u, 44), .4, draw, *more)
    put(-82, strongbox)
    put(-10, cup_stand)
    put(48, jug, False)  # it stays when it is poured out
    put(104, holder)
    with s.apart(ZZ + 'workcornerext_water'): s.lay(items.water_glass, *top(-118, 4), .36, high=0)
    with s.apart(ZZ + 'workcornerext_open_box'): put(-82, strongbox, True, True)
    with s.apart(ZZ + 'workcornerext_glue'): put(-82, lambda s: s.lay(items.glue, -44, -128, .84, high=0))
    with s.apart(ZZ + 'workcornerext_gear'): put(-82, lambda s: s.lay(items.gear, 42, -122, .84, high=0))
    with s.apart(ZZ + 'workcornerext_cup'): put(-10, brew)
    with s.apart(ZZ + 'workcornerext_jug'): put(48, jug)
    with s.apart(ZZ + 'workcornerext_device'): put(104, held)


def upturned_pot(x, y):
    """Richard sits on it later."""
    clay = s.across(s.t('clay', .86), s.t('clay', .6), s.t('clay', .34))
    s.p(f'M{x - 22} {y - 38}L{x - 29} {y - 10}H{x + 29}L{x + 22} {y - 38}Z', clay, s.t('clay', .02), 2)
    s.p(f'M{x - 34} {y - 13}Q{x} {y - 7} {x + 34} {y - 13}V{y - 2}Q{x} {y + 6} {x - 34} {y - 2}Z', clay,
        s.t('clay', .02), 2)
    s.oval(x, y - 38, 22, 6, s.t('clay', .84), s.t('clay', .02), 2)
    s.oval(x, y - 38, 5, 1.8, s.t('clay', .04))


# ---- What flies there

def butterfly(x, y):
    for a, k in ((-1, 1), (1, .86)):
        with s.g(at=(x, y), scale=(a, 1)):
            s.p('M0 2 C10 -34 44 -40 42 -14 C41 2 20 8 0 4 Z', s.slant('#ffe08a', '#ff9a3c', '#b8481c'), '#2a120a',
                2.4)
            s.p('M0 4 C16 6 36 12 28 28 C20 38 4 22 0 8 Z', s.slant('#ffc45e', '#d9602a'), '#2a120a', 2.4)
            s.oval(30, -18, 5, None, '#2a120a')
            s.oval(18, 20, 3.4, None, '#2a120a')
    s.p([(x, y - 12), (x, y + 18)], 'none', '#1c0d0a', 6)
    s.p(f'M{x} {y - 12} q-4 -12 -11 -15 M{x} {y - 12} q4 -12 11 -15', 'none', '#1c0d0a', 1.8)


def bird(x, y):
    """As bright as the butterfly, and as large."""
    with s.g(at=(x, y)):
        s.p('M-10 8 L-46 26 L-40 14 L-50 8 L-16 -4 Z', s.slant('#4f9fd4', '#1f4a84'), '#0c1a30', 2.2)
        s.p('M-20 6 Q-14 -16 10 -18 Q18 -32 32 -26 Q40 -20 36 -8 Q30 18 4 20 Q-12 20 -20 6 Z',
            s.slant('#8fd4f0', '#3f88cc', '#1f4a84'), '#0c1a30', 2.4)
        s.p('M34 -20 L50 -15 L36 -10 Z', '#f0b83c', '#2a1a0a', 1.8)
        s.p('M36 -8 Q30 18 6 19 Q16 8 18 -6 Z', '#f0a05a', op=.95)
        s.p('M-2 -4 Q-12 -40 -36 -38 Q-34 -10 -14 6 Z', s.slant('#a8e4ff', '#2f6ab0'), '#0c1a30', 2.4)
        s.oval(28, -19, 3, None, '#0c1a30')


# ---- Who stands there

def haunted(strong=1):
    """Something is about him."""
    x = JAMES[0]
    for u, v, h, k in ((-58, 420, 150, 1), (-34, 330, 130, -1), (40, 330, 140, 1), (60, 430, 170, -1),
            (-72, 510, 120, -1), (74, 520, 110, 1)):
        wisp(s, x + u * strong ** .4, v, h * strong, 17, '#7a3fc8', .6, k)


def james(mood, **look): person(s, *JAMES, cast.stand, 'james', mood, **look)


def loop(front):
    x, y, _ = JAMES
    turn = range(0, 181, 20) if front else range(180, 361, 20)
    cast.chain(s, [(x + 84 * math.cos(math.radians(a)), y - 26 + 15 * math.sin(math.radians(a))) for a in turn], 7)


def tied(mood='angry', strong=0, **look):
    if strong: haunted(strong)
    james(mood, possessed=True, chained=True, **look)
    x, y, _ = JAMES
    for side, far, low in ((-1, 66, 12), (1, 92, 26)):  # it ends in two rings in the floor
        s.oval(x + side * far, y + low, 11, 5, s.t('iron', .3), s.t('iron', .02), 2)
        cast.chain(s, [(x + side * 40, y - 190), (x + side * 62, y - 110), (x + side * far, y + low - 4)], 6.4)
    for v in (-206, -188, -168): cast.chain(s, [(x - 44, y + v - 4), (x, y + v + 5), (x + 44, y + v - 4)], 6.4)
    with s.g(at=(x, y - 166), scale=.36): lock(s)


def anna(mood, pose, hold=None):
    """She looks at James."""
    with s.g(at=(812, 304), scale=(-.19, .19)): figures.side(s, 'anna', pose, mood, True, hold=hold)


def skull(s, x, y):
    with s.g(at=(x, y), scale=(-.8, .8)): cast.richard(s, 'calm', hand=False)


def richard():
    with s.g(at=(806, 592), scale=.2): cast.richard(s, 'worried', hand=False)


def people():
    with s.g('anm_greenhouseext_vozo_static'): anna('worried', 'talk')
    with s.g('anm_greenhouseext_rihard_static'): richard()
    with s.g('anm_greenhouseext_evillames'):
        haunted()
        james('angry', possessed=True, arms=('out', 'hip'))
    with s.g('gmg_greenhouseext_againstjamesext'):  # the chain hangs around his legs, and does not hold him yet
        haunted()
        loop(False)
        james('angry', possessed=True, arms=('out', 'out'), mouth='talk')
        loop(True)
    with s.g('anm_greenhouseext_vozo_calm_static'):  # she has taken the skull into her hand again
        anna('calm', 'talk', lambda s, x, y: skull(s, x + 30, y - 96))
    with s.g('anm_greenhouseext_james_chain_static'): tied()
    with s.g('anm_greenhouseext_james_chain_angry'):
        for strong in (0, .7, 1, .7, 0):
            with s.still(): tied('angry', strong, **(dict(mouth='talk') if strong else {}))


def chained_up():
    """The chain flies around him."""
    x, y, _ = JAMES
    with s.g('anm_greenhouseext_chain_hh'):
        for strong in (.5, 1.1, .5):
            with s.still(): haunted(strong)
    with s.g('anm_greenhouseext_use_chain'):
        for u, v, turn, size in in_steps((120, -250, -30, 1), (70, -210, 10, 1.2), (0, -170, 30, 1.5), steps=9):
            with s.still(None, (x + u, y + v, turn)): s.lay(items.chain, x + u, y + v, size, turn)


def woken():
    """Water, and at last the parchment that ends the hypnosis."""
    x, y, _ = JAMES
    with s.g('vid_greenhouseext_waterglass'):
        with s.still(0): tied()
        with s.still(.4):
            tied('worried')
            for u, v in ((-20, -30), (0, -14), (14, -34), (-8, 10), (20, 4)): splash(x + u, y - 250 + v)
        with s.still(.72):
            tied('worried')
            for u, v in ((-24, 4), (6, 26), (24, 10)): splash(x + u, y - 250 + v)
    s.moves('vid_greenhouseext_waterglass', items.water_glass, (0, x + 130, y - 220, -6), (.26, x + 66, y - 256, -10), (.42, x + 40,
        y - 250, -74), (.6, x + 40, y - 250, -74), size=.62, end=.68)
    with s.g('anm_greenhouseext_jamesnormal'):
        with s.still():
            tied()
            s.lay(items.hypnosis_parchment, x + 4, y - 170, .9)
        with s.still():
            tied('worried', 1)
            s.glow(x + 4, y - 170, 130, 150, '#fff6c0', .9)
            s.lay(items.hypnosis_parchment, x + 4, y - 170, .9)
        with s.still():
            fallen_chain()
            free()
    with s.g('anm_greenhouseext_calm_james_static'): free()
    with s.g('spr_greenhouseext_thinchain'): fallen_chain()


def free(): james('glad', arms=('hip', 'down'))


def fallen_chain():
    """It stays on the floor when James has gone."""
    s.lay(items.chain, JAMES[0] - 22, JAMES[1] + 58, .7, 74, high=.5)


def splash(x, y):
    s.p(f'M{x} {y - 9} q8 10 0 15 q-8 -5 0 -15 Z', s.slant('#f2fdff', '#6fc4e4', '#2f7fa8'), '#12303a', 1.4)


# ---- The talks

def half(mood, **look):
    with s.g(**cast.SPEAKER): cast.james(s, mood, 16, **look)


def nobody():
    """Where he stands in the room, as it looks without him."""
    x, y, high = JAMES
    with s.inside(rect(x - 112, y - high - 26, x + 66, y + 60)):
        behind_him()
        s.ray((300, -40), (720, 600), 260, 420, op=.42)
        s.shine(300, 60, 620, 460, s.m['light'], .15)


def talks():
    tied_up = dict(possessed=True, chained=True)
    for talk, lines, look in ((1, (1, 2, 3), tied_up), (2, (2, 3), tied_up), (3, (1, 2), {})):
        cast.steps_back(s, f'greenhouseext_jamesext_{talk}', nobody)
        for line in lines:
            cast.speaks(s, f'greenhouseext_james_{talk}_{line}', lambda mood, **how: half(mood, **look, **how),
                'worried' if look else 'glad')
    gesture('1_amulet', ('stat', 'out', 'lf'), items.necklace, tied_up)
    gesture('2_arm', ('static', 'up', 'up_static'), items.scroll_piece, tied_up)
    gesture('3_arm', ('stat', 'up', 'up_stat'), items.james_connector, {})


def gesture(name, names, thing, look):
    """He listens first, behind the pictures in which he speaks. With his last words he holds out what he has."""
    before, lifting, held_up = (f'anm_greenhouseext_james_{name}_{part}' for part in names)
    with s.g(before): half('calm', **look)
    if look: return slips_out(thing, lifting, held_up)
    with s.g(lifting):
        with s.still(): pass
        for below in in_steps(30, 0, steps=6):
            with s.still(): in_hand(thing, below)
    with s.g(held_up): in_hand(thing)


def slips_out(thing, coming, there):
    """His hands are tied: he shakes himself, and it slips out of his collar, over the words."""
    necklace = thing == items.necklace
    x, y = (700, 306) if necklace else (700, 300)
    with s.g(coming):
        for part in in_steps(0, 1):
            with s.still(): shown(thing, x, y, part, necklace)
    with s.g(there): shown(thing, x, y, 1, necklace)


def shown(thing, x, y, part, necklace):
    if not part: return
    s.glow(x, y, 120 * part, 110 * part, '#ffe9a0', .6 * part)
    s.lay(thing, x, y + (1 - part) * (-30 if necklace else 40), 1.5, 0 if necklace else 24)


def in_hand(thing, below=0):
    """Between him and the words."""
    films.holding(s, 646, 470 + below, lambda: s.lay(thing, 640, 332 + below, 1.6), 180, (-1.5, 1.5), cast.SKIN['brown'],
        sleeve=cast.NAVY)


# ---- The whole

def behind_him():
    glasshouse(s, 120, 58, sun=(330, 40))
    with s.quiet(.3, .5):
        for x, y, h, k in ((470, 462, 190, 'palm'), (560, 456, 110, 'fern'), (810, 456, 130, 'broad'),
                (900, 462, 210, 'palm')):
            plant(s, x, y, h, k)


def room():
    behind_him()
    for x in (560, 831): plant(s, x, 100, 120, 'ivy')
    with s.g('grm_greenhouseext_castlecorridorext'):
        gate_to_corridor(s, s.strip(244))
    with s.apart('spr_greenhouseext_replace_morph_item'): butterfly(836, 214)
    with s.apart('spr_greenhouseext_collect_morph_item'): bird(836, 214)
    with s.g('gzz_greenhouseext_standext'), s.g('obj_greenhouseext_cases'): cases(*CASES)
    with s.g('gzz_greenhouseext_poisonousflowerext'): poison(*FLOWER)
    with s.apart('obj_greenhouseext_see_dangerous_james', light=True):
        haunted()
        person(s, *JAMES, cast.back, 'james')
    with s.quiet(.12, .7), s.spot(806, 650):
        s.grounded(50, 40, 20)
    upturned_pot(806, 650)
    with s.g('gzz_greenhouseext_workcornerext'), s.g('obj_greenhouseext_bench'): bench(*BENCH)
    with s.g('gzz_greenhouseext_plantpatchext'): thorns(*BED)
    s.ray((300, -40), (720, 600), 260, 420, op=.42)
    with s.quiet(.45, .6):
        plant(s, 40, 850, 330, 'fern', False, lit=.26)
        plant(s, 1340, 830, 330, 'fern', False, lit=.26)
    s.shine(300, 60, 620, 460, s.m['light'], .15)
    s.finish(.4)
    with s.apart('anm_greenhouseext_haze_light', light=True):
        s.ray((300, -40), (640, 600), 160, 360, op=.2)
        s.glow(330, 90, 320, 260, s.m['light'], .2)


if __name__ == '__main__':
    with s.g('rm_greenhouseext'): room()
    keep_light(s)
    people()
    chained_up()
    woken()
    with s.g('spr_greenhouseext_magisternecklaceext'): s.lay(items.necklace, JAMES[0], 430, 1)
    with s.g('spr_greenhouseext_scrollpieceext'): s.lay(items.scroll_piece, JAMES[0], 430, 1)
    talks()
    s.save()
