"""The lake under the throne room, and the things around it, which its close-ups show nearer. Light comes down with the
water; the one warm spot is the hatch that one came through."""
import cast
import dim
import items
import things
import undergroundlake as lake
from kit import *
from undergroundlake import rect, t

s = lake.sheet(CHAPTER['three'])
FALL, MONUMENT, WELL = (676, 430), (428, 590), (1038, 606)  # where they stand
WIDE, HIGH = 200, 338  # of the fall


def near(name, draw, at, scale=1, **look):
    """What a close-up shows, seen from afar."""
    with s.g('spr_unergroundlake_' + name), s.g(at=at, scale=scale): draw(**look)


def edge(mat): return t(s, mat, .03)


# ---- The fall: its foot at 0 0

PHASES = 6  # of the falling water, which then begins anew


def waterfall(w, h, phase=0):
    """Streaks of water, thin at both ends, over a veil that is clear at its edges. Each falls a little further from one
    phase to the next. Mist hides its foot."""
    body = lake.sheet_of_water(w, h)
    veil = smooth(body[:5]) + 'L' + smooth(body[5:])[1:] + f'Q0 {n(-h * 1.07)} {n(body[0][0])} {n(body[0][1])}Z'
    deep, pale, light = t(s, 'water', .62), t(s, 'sky', .8), '#ffffff'
    s.p(veil, s.across((0, pale, .1), (.16, pale, .8), (.5, pale, .95), (.84, pale, .8), (1, pale, .1)))
    s.p(veil, s.down((0, light, .9), (.16, light, .3), (.5, deep, .25), (.8, light, .1), (1, light, .8)))
    s.oval(0, -h * .3, w * .25, h * .27, s.round((t(s, 'water', .08), .62), (t(s, 'water', .2), .36),
        (t(s, 'water', .3), 0)))  # the gap behind it is guessed
    rnd = random.Random(40)
    many, thick = (56, 1) if w < 240 else (76, 1.3)
    for colour, share, op in ((deep, .6, .6), (pale, 1, .8), (light, 1, .85)):
        for i in range(int(many * share)):
            u = (i + rnd.uniform(.1, .9)) / int(many * share) * 2.1 - 1.05
            x = lambda k: u * w * (.33 + .15 * k * k)
            long, wide, seen = rnd.uniform(.3, .7), rnd.uniform(4, 10), op * rnd.uniform(.5, 1)
            begin = (rnd.random() + phase / PHASES) % 1
            for top in (begin, begin - 1):  # what has reached the foot comes again above
                a, b = max(0, top), min(1, top + long)
                if b - a < .05: continue
                way = f'M{n(x(a))} {n(h * (a - 1))}Q' + ' '.join(f'{n(x(k))} {n(h * (k - 1))}' for k in ((a + b) / 2, b))
                s.p(cast.brushed(way, thick * (b - a) * wide), colour, op=seen)
    mist(w, random.Random(phase))


def mist(w, rnd):
    """It rises where the water strikes, and drops leap out of it."""
    s.glow(0, -w * .06, w * .95, w * .34, '#ffffff', .8)
    cloud = s.round((0, '#ffffff', .95), (.5, '#ffffff', .6), (1, t(s, 'sky', .9), 0))
    for i in range(15):
        x = (i / 14 * 2 - 1) * w * .56
        r = w * rnd.uniform(.1, .17) * (1.2 - abs(x) / w)
        s.oval(x, -r * .3 + rnd.uniform(-.02, .04) * w, r * 1.5, r, cloud)
    for _ in range(26):
        x, up = rnd.gauss(0, w * .34), rnd.uniform(.02, .2) * w
        s.oval(x, -up, w * rnd.uniform(.004, .011), None, '#ffffff', op=rnd.uniform(.5, 1))


# ---- The monument: 200 x 440, its foot at 0 0

def block(x0, y0, x1, y1, lit=.6, w=2.4):
    s.p(rect(x0, y0, x1, y1), s.across(t(s, 'stone', lit + .24), t(s, 'stone', lit), t(s, 'stone', lit - .28)),
        edge('stone'), w)
    s.p([(x0 + 3, y0 + 3), (x1 - 4, y0 + 3)], 'none', t(s, 'stone', lit + .4), 2.4, .7)


def monument():
    s.shadow(10, 2, 150, 22, .6)
    block(-100, -34, 100, 4, .62)
    block(-86, -58, 86, -32, .7)
    block(-70, -300, 70, -56, .6)
    tablet()
    block(-84, -322, 84, -298, .72)
    block(-98, -344, 98, -320, .8)
    s.oval(0, -344, 74, 15, t(s, 'stone', .3), edge('stone'), 2.4)  # the toad's seat, hollowed out


def tablet():
    s.p(rect(-54, -270, 54, -82), s.slant(t(s, 'stone', .34), t(s, 'stone', .5)), edge('stone'), 2.4)
    s.p(rect(-46, -262, 46, -90), 'none', t(s, 'gold', .6), 2.4)


def moss(less=0):
    """A soft cushion all over the letters. `less`, from 0 to 1, is what has gone, from above."""
    top = -262 + 168 * less
    if top > -110: return
    rnd = random.Random(4)
    edge = [(-50 + 6 * math.sin(y * .2), y) for y in range(-112, int(top), -16)] + [(x, top + 5 * math.sin(x * .3))
        for x in range(-44, 50, 14)] + [(50 + 5 * math.sin(y * .17), y) for y in range(int(top) + 8, -112,
            16)] + [(24, -102), (2, -116), (-22, -104)]
    s.p(smooth(edge, True), s.slant(t(s, 'leaf', .72), t(s, 'leaf', .5), t(s, 'leaf', .3)), t(s, 'leaf', .06), 2.4)
    with s.inside(smooth(edge, True)):
        for _ in range(40):
            x, y, r = rnd.uniform(-48, 48), rnd.uniform(-258, -92), rnd.uniform(9, 19)
            s.glow(x + 3, y + r * .5, r, r * .6, t(s, 'leaf', .1), .5)
            s.glow(x, y, r, r * .7, t(s, 'leaf', .96), .42)
        for lit in (.16, .4, .7, 1):
            s.p(''.join(f'M{n(rnd.uniform(-50, 50))} {n(rnd.uniform(-260, -88))}l{n(rnd.uniform(-1, 1))} -3'
                for _ in range(105)), 'none', t(s, 'leaf', lit), 1.3, .8)


def letters(colour=None):
    rnd = random.Random(8)
    for row in range(9):
        x = -38
        while x < 34:
            with s.g(at=(x, -252 + row * 18), scale=.24): s.p(rnd.choice(SIGNS[:7]), 'none', colour or t(s, 'gold',
                .85), 6)
            x += 9


def toad(): s.lay(items.toad, 0, -384, 1.24, high=0)


ALL = 1.1  # more than the whole tablet


def washed(part=ALL, wet=False):
    """The letters from which the toad's water has taken the moss, down to its new edge. `wet`: it still runs."""
    low = -262 + 168 * part
    edge = [(56 - i * 14, low + 5 * math.sin(i * 1.7)) for i in range(9)]
    with s.inside(line([(-56, -272), (56, -272), *edge])):
        tablet()
        letters()
    if not wet: return
    if part < ALL: s.p([(x, y) for x, y in edge if abs(x) < 52], 'none', t(s, 'leaf', .06), 3)
    for x in (-30, 4, 34): s.p(f'M{x} -258V{n(min(low, -92) - 8)}', 'none', t(s, 'sky', .9), 2.4, .5)


def spout(part=1):
    """Out of the toad's mouth, and down over the moss."""
    for x, w, op in ((-8, 15, .75), (8, 13, .75), (0, 7, 1)):
        s.p(f'M{x} -374Q{x} -352 {x * 2.6:.0f} -330V{n(-330 + 210 * part)}', 'none', '#d8fbff' if w < 10 else '#7cc8e8',
            w, op)


def open_tablet():
    """Its stones have turned, and what lay behind them is taken."""
    s.p(rect(-54, -270, 54, -82), s.down('#05040c', t(s, 'cloth2', .2)), edge('stone'), 3)
    s.glow(0, -150, 56, 66, '#8fd6ff', .55)
    for x in (-76, 54): block(x, -266, x + 22, -86, .74)
    s.oval(0, -98, 30, 9, t(s, 'cloth', .45), edge('cloth'), 2)


# ---- The well: 280 wide, its foot at 0 0. All stands as in its close-up

MOUTH, DRUM, WHEEL, GEM = (14, -84), (-98, -158), (12, -226), (108, -138)


def well():
    s.shadow(0, 0, 170, 24, .6)
    winch()
    x, y = MOUTH
    side = f'M{x - 86} {y}Q{x - 86} -6 {x - 78} -4Q{x} 26 {x + 78} -4Q{x + 86} -6 {x + 86} {y}Z'
    s.p(side, s.across(t(s, 'stone', .86), t(s, 'stone', .56), t(s, 'stone', .24)), edge('stone'), 2.6)
    with s.inside(side):
        for row, low in enumerate((-50, -22)):
            s.p(f'M{x - 90} {low}Q{x} {low + 34} {x + 90} {low}', 'none', edge('stone'), 2.6)
            for k in range(5):
                u = -76 + k * 38 + row % 2 * 19
                s.p(f'M{x + u} {low + 16 - abs(u) * .16:.0f}v-30', 'none', edge('stone'), 2.2)
    s.oval(x, y, 91, 30, s.slant(t(s, 'stone', .98), t(s, 'stone', .68), t(s, 'stone', .42)), edge('stone'), 2.6)
    for k in range(14):
        c, i = math.cos(k * math.tau / 14), math.sin(k * math.tau / 14)
        s.p([(x + c * 68, y + 1 + i * 20), (x + c * 90, y + i * 29)], 'none', edge('stone'), 1.8)
    s.oval(x, y + 2, 68, 20, s.down('#05040c', t(s, 'cloth2', .24)), edge('stone'), 2.6)
    gem_stone()


def winch():
    """Two posts with the drum between them, and a beam from which a wheel hangs over the water."""
    x, y = DRUM
    s.board((x + 34, -10), (x + 34, -252), 14, s.m['wood'], .5)
    s.board((x - 34, -6), (x - 34, -196), 14, s.m['wood'], .5, seed=3)
    s.board((x + 24, -244), (WHEEL[0] + 24, -244), 13, s.m['wood'], .62)
    s.board((x + 40, -204), (x + 72, -238), 8, s.m['wood'], .46)
    s.oval(*WHEEL, 12, None, s.slant(t(s, 'iron', .9), t(s, 'iron', .3)), edge('iron'), 2.2)
    s.p(rect(x - 30, y - 20, x + 30, y + 20), s.down(t(s, 'wood', .92), t(s, 'wood', .62), t(s, 'wood', .26)),
        edge('wood'), 2.4)
    for k in (-29, 29): s.p(rect(x + k - 4, y - 26, x + k + 4, y + 26), s.down(t(s, 'iron', .9), t(s, 'iron', .3)),
        edge('iron'), 2)
    s.wire(f'M{x - 42} {y}V{y + 26}H{x - 51}', 7, 'iron')


def gem_stone():
    x, y = GEM
    s.p([(x - 28, 4), (x - 24, y + 30), (x + 24, y + 30), (x + 28, 4)], s.across(t(s, 'stone', .84), t(s, 'stone', .56),
        t(s, 'stone', .26)), edge('stone'), 2.4)
    s.p(rect(x - 36, y - 36, x + 36, y + 36), s.slant(t(s, 'stone', .98), t(s, 'stone', .68), t(s, 'stone', .38)),
        edge('stone'), 2.6)
    s.oval(x, y, 29, None, s.down(t(s, 'stone', .1), t(s, 'stone', .36)), edge('stone'), 2.2)


def well_light():
    x, y = MOUTH
    s.oval(x, y + 3, 62, 17, s.down('#2f8088', '#8ae4e4'), '#d8fbff', 2)
    s.glow(x, y, 110, 64, '#8af4e0', .6)


def well_chain():
    """On the drum, over the wheel, and down into the dark."""
    x, y = DRUM
    for k in (-16, -4, 8): cast.chain(s, [(x + k, y - 21), (x + k - 2, y + 20)], 7)
    cast.chain(s, [(x + 18, y - 18), (WHEEL[0] - 8, WHEEL[1] - 10), (WHEEL[0] + 5, WHEEL[1] - 12), (WHEEL[0] + 12,
        WHEEL[1]), (WHEEL[0] + 12, MOUTH[1])], 7)


def insects(x, y, spread=48, count=8, seed=3, size=.8):
    """All around, none on another."""
    rnd = random.Random(seed)
    for i in range(count):
        a, r = i * math.tau / count + rnd.uniform(-.2, .2), spread * (1 if i % 2 else .52)
        with s.g(at=(x + math.cos(a) * r, y + math.sin(a) * r * .9), turn=rnd.uniform(0, 360), scale=size):
            s.p('M-3 0Q-22 -22 -24 -4Q-18 6 -3 0M3 0Q22 -22 24 -4Q18 6 3 0', t(s, 'sky', .9), edge('wood'), 1.4, .85)
            s.oval(0, 0, 6, 13, t(s, 'wood', .12), '#0a0608', 1.4)


def gem():
    s.lay(items.crown_gem, 0, 0, 1, high=.4)
    insects(0, -6, 48, 6)


# ---- The way up

def rope_ladder(x, top, foot, wide=46):
    for at in (x - wide / 2, x + wide / 2):
        s.wire(f'M{at} {top}Q{at + 5} {(top + foot) / 2} {at - 2} {foot}', wide * .11, '#d3b47c')
    rung, half = wide * .68, wide * .56
    for i in range(int((foot - top) / rung)):
        s.wire(f'M{n(x - half)} {n(top + 20 + i * rung)}q{n(half)} {n(wide * .1)} {n(2 * half)} 0', wide * .17,
            '#a0683c')


def hatch():
    """It is bright above, in the throne room."""
    s.p([(240, -10), (372, -10), (354, 58), (258, 58)], s.across(t(s, 'stone', .66), t(s, 'stone', .34)),
        edge('stone'), 3)
    s.p([(262, -10), (350, -10), (338, 44), (274, 44)], s.down(t(s, 'lamp', .98), t(s, 'lamp', .74)), edge('wood'), 3)
    s.board((266, 46), (346, 46), 10, s.m['wood'], .6)
    rope_ladder(307, 0, 490)


# ---- The lilies

LEAVES = ((800, 486, 40, 30), (868, 470, 34, 140), (796, 548, 52, 200), (884, 540, 54, 20), (842, 508, 34, 90),
    (838, 592, 44, 320), (908, 498, 30, 250))


def lilies():
    for x, y, r, turn in LEAVES: lake.lily_leaf(s, x, y, r, turn, lit=.56 + (x % 3) * .05)
    lake.lily(s, 812, 476, 26)
    lake.lily(s, 862, 586, 30)


def metal_flower(on=True):
    s.wire('M0 60Q6 20 0 0', 7, '#5b8a3c')
    if on: s.lay(items.metal_flower, 0, -22, .8, high=0)
    else: s.p('M-6 0L6 -6', 'none', '#d8f0a0', 5)


def snail(out=1):
    """300 long, its foot at 0 0. `out`, from 0 to 1: how far it has come out of its house."""
    skin = '#d8a878'
    if out:
        body = [(-64, 0), (-40, -28), (40, -34), (60 + 34 * out, -40), (70 + 44 * out, -84), (96 + 50 * out, -92),
            (104 + 52 * out, -66), (92 + 44 * out, -20), (60 + 44 * out, 0)]
        s.p(smooth(body, True), s.down('#f0cda0', skin, '#9a6a4c'), INK, 4)
        for x in (82 + 48 * out, 104 + 50 * out):
            s.wire(f'M{n(x)} -84Q{n(x + 4)} -112 {n(x + 14)} -128', 6, skin, 2)
            s.oval(x + 14, -130, 8, None, '#2a1a20', INK, 2)
    s.oval(-2, -72, 82, 74, s.slant('#ffe0a8', '#d0884c', '#7a3c30'), INK, 4)
    for r, x in ((58, 2), (38, 6), (20, 8)):
        s.p(f'M{x - r} -66A{r} {r * .92:.0f} 0 1 1 {x + r * .5:.0f} {-66 + r * .8:.0f}', 'none', '#6a3428', 6)
    s.p('M-62 -98Q-46 -130 -12 -134', 'none', '#fff4d8', 7, .8)


def trail():
    """Of glue, where the snail has been."""
    d = 'M-96 6Q-70 -6 -44 4T6 2'
    for colour, w in (('#6a8a1c', 17), ('#c8e858', 12), ('#f4ffc0', 3.4)): s.p(d, 'none', colour, w)


# ---- The same from near

def nearer(shore, seed, fall=None):
    """Rock, water from `shore` on, and the fall: its foot, width and height. Where one still looks after it has frozen,
    it is out of sight."""
    lake.rock(s, rect(-10, -10, 770, shore + 20), 74, .5, .42, .14, seed)
    x, y, w, h = fall or (380, shore, 200, 200)
    s.glow(x, y - h / 2, w * 1.8, h * .9, s.m['light'], .5)
    if fall:
        with s.g(at=(x, y)): lake.groove(s, w, h)
    s.p(rect(-10, shore, 770, 530), s.down(t(s, 'sky', .62), t(s, 'cloth2', .5), t(s, 'cloth2', .22)))
    lake.shine_on_water(s, x, shore + 6, 510, 260, 70, s.m['light'], .6, seed)
    if fall:
        with s.g(at=(x, y)): waterfall(w, h)
    dim.pool(s, 380, 220, 400, .8, .66, 0)


def bank(edge): lake.shore(s, edge, 540, 64, .5)


def backdrop():
    lake.cave(s)
    with s.g('gzz_unergroundlake_waterfall'), s.g(at=FALL): lake.groove(s, WIDE, HIGH)
    lake.water(s, x=FALL[0])
    lake.far_stones(s)
    s.glow(306, 60, 190, 230, t(s, 'lamp', .55), .85)
    with s.g('grm_unergroundlake_throneroom'): hatch()
    lake.shore(s, lit=.48, edge=[(-10, 470), (120, 486), (226, 480), (330, 508), (420, 540), (520, 566), (566, 604),
        (620, 640), (720, 662), (810, 650), (900, 622), (950, 572), (1040, 548), (1150, 530), (1260, 500), (1376, 480)])
    s.glow(300, 540, 210, 70, t(s, 'lamp', .6), .55)
    for i, (x, y, w) in enumerate(((230, 512, 90), (520, 590, 80), (640, 668, 90), (900, 650, 110), (1160, 552, 90))):
        lake.moss_patch(s, x, y, w, i)
    lake.pebbles(s, ((500, 620, 16), (474, 630, 9), (780, 676, 17), (812, 682, 10), (1146, 640, 20), (268, 540, 12)))
    with s.g('gzz_unergroundlake_lilies'), s.g('spr_unergroundlake_leaves'): lilies()
    with s.g('gzz_unergroundlake_monument'), s.g('gho_unergroundlake_onmonument'), s.g('spr_unergroundlake_column'):
        with s.g(at=MONUMENT, scale=.74):
            monument()
            letters()
    with s.g('gzz_unergroundlake_well'), s.g('spr_unergroundlake_well'), s.g(at=WELL, scale=.78): well()
    # Dark and near.
    for x, wide, tall in ((40, 190, 230), (150, 120, 130), (1330, 210, 260), (1226, 120, 140)):
        lake.stone_tooth(s, x, 790, wide, -tall, .1)
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .6), (s.m['dark'], 0), (s.m['dark'], 0), (s.m['dark'], .6)))


def place():
    with s.g('rm_unergroundlake'): backdrop()
    # Nobody is to see it before the ice is broken, not even while the fall is still being drawn.
    with s.g('grm_unergroundlake_mtsanctuary'), s.g(at=FALL), s.inside(lake.hole(WIDE, HIGH)):
        lake.passage(s, WIDE, HIGH)
    with s.g('vid_unergroundlake_waterfall'):
        for phase in range(PHASES):
            with s.still(), s.g(at=FALL): waterfall(WIDE, HIGH, phase)
    near('zz_waterfall_back', lambda: lake.frozen(s, WIDE, HIGH), FALL)
    near('zz_waterfall_spear', lambda: lake.frozen(s, WIDE, HIGH, 1), FALL)
    with s.g('vid_unergroundlake_ice_water'):
        for phase in range(3):
            with s.still():
                lake.shine_on_water(s, FALL[0], FALL[1] + 8, FALL[1] + 34, 60, 14, '#ffffff', .9, phase)
    near('zz_monument_moss', moss, MONUMENT, .74)
    near('zz_monument_crown', lambda: s.lay(items.half_crown, 0, 0, .4, -10), (366, 604))
    near('zz_monument_nut', lambda: s.lay(items.nut, 0, 0, .32), (512, 590))
    near('open_ho', open_tablet, MONUMENT, .74)
    near('zz_monument_frog', lambda: (washed(), toad()), MONUMENT, .74)
    near('zz_lilies_bucket', lambda: s.lay(items.bucket, 0, 0, .62), (922, 590))
    near('zz_lilies_trail', trail, (784, 552), .36)
    near('zz_lilies_snail', snail, (792, 546), .36)
    near('zz_lilies_flower_on', metal_flower, (898, 478), .86)
    near('zz_lilies_flower_off', metal_flower, (898, 478), .86, on=False)
    near('zz_lilies_ornament', lambda: s.lay(items.metal_flower, 0, 0, .6, 74), (862, 546))
    near('zz_well_crowngem_up_side', gem, (WELL[0] + GEM[0] * .78, WELL[1] + GEM[1] * .78), .5)
    near('zz_well_light', well_light, WELL, .78)
    near('zz_well_chain', well_chain, WELL, .78)
    near('zz_well_bucket', lambda: s.lay(items.bucket, 0, 0, .44, -98), (1036, 634))
    near('zz_well_nailgrass', lambda: s.lay(items.snail_grass, 0, 0, .56), (972, 622))
    with s.g('spr_unergroundlake_replace_item'): s.lay(things.pebble, 450, 620, 1.5, high=.5)
    with s.g('spr_unergroundlake_collect_item'): glass_eye(450, 618)
    with s.g('spr_unergroundlake_replace_morph_item'): mushroom(302, 588)
    with s.g('spr_unergroundlake_collect_morph_item'): s.lay(things.fish, 302, 570, .8, -20, high=.5)
    s.save()


def glass_eye(x, y):
    s.oval(x, y + 20, 26, 6, s.m['dark'], op=.5)
    s.oval(x, y, 25, None, s.slant('#ffffff', '#e8e4ea', '#9a94b0'), INK, 2)
    s.oval(x + 2, y, 13, None, s.slant('#e0a040', '#8a4a1c'), INK, 1.6)
    s.oval(x + 2, y, 6, None, '#0a0608')
    s.oval(x - 5, y - 7, 4, None, '#ffffff')


def mushroom(x, y):
    s.p(f'M{x - 9} {y}Q{x - 5} {y - 20} {x - 9} {y - 32}H{x + 9}Q{x + 5} {y - 16} {x + 11} {y}Z',
        s.across(t(s, 'paper', .9), t(s, 'paper', .5)), INK, 1.8)
    s.p(f'M{x - 34} {y - 28}q8 -34 34 -34q28 0 34 34q-34 8 -68 0Z', s.slant(t(s, 'cloth', .8), t(s, 'cloth', .55),
        t(s, 'cloth', .3)), INK, 2)
    for dx, dy, r in ((-14, -42, 5), (6, -50, 6), (18, -36, 4)): s.oval(x + dx, y + dy, r, r * .8, t(s, 'paper', .95))


if __name__ == '__main__': place()
