"""The liner's deck by night: fog, a dead funnel, and one elevator that waits for its parts."""
import cast
import dim
import items
import linerdeck as deck
import things
from places import *

s = Place(deck.COLOURS, (430, 212, 1010, 440), (683, 285), 800, seed=4)
PAINT = deck.PAINT

# Where each thing stands, and how much smaller than in its close-up.
ELEVATOR, CHAIR, TABLE, CLOCK = ((560, 341), .415), ((738, 462), .37), ((404, 536), (.36, .2)), ((548, 524), .37)
PIPE, HATCH = 940, (994, 592)  # the air pipe on the wall, and the grid that it lifts


def named(name, plain):
    """Films and what lies over the backdrop have no gates."""
    return contextlib.nullcontext() if plain else s.g(name)


# ---- What lies around the ship

def moon():
    s.glow(214, 108, 330, 250, '#d2ecec', .5)
    s.oval(214, 108, 34, None, s.slant('#ffffff', '#e6eaf8', '#b4b9e0'))
    for x, y, r in ((204, 100, 7), (225, 116, 10), (220, 92, 4)): s.oval(x, y, r, r * .8, '#9aa0cc', op=.4)


def sky(past):
    m = s.m['sky']
    if past:
        s.p(rect(0, 0, 1366, 290), s.down('#3a2a6a', '#8a4a7c', '#e08a62', '#ffd08a'))
        s.glow(210, 286, 420, 230, '#ffe2a0', .8)
    else:
        s.p(rect(0, 0, 1366, 290), s.down(m[0], m[1], m[2], m[3]))
    s.p(rect(0, 284, 700, 768), s.down('#ffc98a', '#b0628a', '#45306e') if past else s.down(m[3], m[2], m[1], m[0]))
    r = random.Random(6)
    for _ in range(80):
        t = r.random() ** 1.4
        x, y, long = 214 + r.gauss(0, 50 + 160 * t), 290 + 260 * t, 10 + 50 * t
        s.p(f'M{n(x - long / 2)} {n(y)}q{n(long / 2)} -3 {n(long)} 0', 'none', '#fff2c8' if past else '#dfe4f8',
            1 + 2 * t, r.uniform(.25, .7))
    if not past:
        for x, y, rx, ry, op in ((120, 286, 320, 40, .55), (420, 270, 260, 34, .5), (1100, 120, 420, 70, .3),
                (560, 150, 380, 50, .24)): s.glow(x, y, rx, ry, '#c4dcdc', op)


def funnel(past=False):
    """Red with a pale band, as one knows it from the shore. The letters are those of her name, Gloria Arctica."""
    body = 'M754 204L768 42Q824 26 880 42L894 204Z'
    colours = ('#5c1c28', '#a23a3c', '#d8685a') if past else ('#9a3a40', '#6c2430', '#35141e')
    s.p(body, s.across(*(colours[::-1] if past else colours)), s.t('cloth', .02), 2)
    with s.inside(body):
        s.p('M740 96Q824 78 908 96V140Q824 122 740 140Z', s.across('#e6dfe6', '#a9a0b6', '#5a5470'))
        s.p('M740 42Q824 22 908 42V66Q824 50 740 66Z', '#171222')
        for x in (790, 858): s.p([(x, 60), (x + (x - 824) * .12, 204)], 'none', '#1c0c16', 2, .6)
        for x, letter in ((803, items.letter_g), (845, items.letter_a)): s.lay(letter, x, 114, .31, high=0)
    s.oval(824, 42, 56, 10, '#0d0a16', s.t('iron', .5), 2.4)
    s.wire('M906 202V96Q906 82 890 84', 5, '#8d8398')
    for x in (652, 996): s.p([(824, 52), (x, 204)], 'none', '#0d0a16', 1.6, .7)


# ---- The ship

def deckhouse(past):
    for side in ('right', 'back'):
        with s.on(side): plates(s, *s.ends(side), PAINT, .56 if side == 'back' else .46)
    with s.on('right'):
        x0, x1 = s.ends('right')
        s.p(rect(x0, 204, x1, 222), s.down(s.t(PAINT, .95), s.t(PAINT, .6)), s.t(PAINT, .05), 2)
    s.p(rect(418, 202, 1012, 221), s.down(s.t(PAINT, .98), s.t(PAINT, .62)), s.t(PAINT, .05), 2)
    for x in range(430, 1012, 58): s.p([(x, 203), (x, 168)], 'none', s.t(PAINT, .5), 3)
    for y in (168, 185): s.p([(426, y), (1012, y)], 'none', s.t(PAINT, .66), 2.6)
    for x in (766, 868):
        with s.wall(x):
            d = arched(x, 352, 56, 74, 14)
            pane = ('#fff0b8', '#ffb14d') if past else (s.t('sky', .3), s.t('sky', .12))
            s.p(d, s.down(*pane), s.t('gold', .6), 5)
            s.p([(x, 280), (x, 352)], 'none', s.t('gold', .5), 3)
            if not past: s.p([(x - 20, 334), (x + 2, 292)], 'none', '#d2ecec', 5, .25)


def rail():
    """Along the side, and the sea behind it."""
    with s.on('left'):
        x0, x1 = s.ends('left')
        s.p(rect(x0, 428, x1, 441), s.down(s.t(PAINT, .9), s.t(PAINT, .5)), s.t(PAINT, .04), 2)
        for i in range(int((x1 - x0) / 66) + 1):
            x = x1 - 4 - i * 66
            s.p([(x, 430), (x, 344)], 'none', s.t(PAINT, .04), 7)
            s.p([(x, 430), (x, 344)], 'none', s.t(PAINT, .8), 4.4)
        for y in (372, 400):
            s.p([(x0, y), (x1, y)], 'none', s.t(PAINT, .04), 4.6)
            s.p([(x0, y), (x1, y)], 'none', s.t(PAINT, .72), 2.4)
        s.p(rect(x0, 337, x1, 347), s.down(s.t('wood', .9), s.t('wood', .5)), s.t('wood', .03), 2)


def lifeboat():
    """It hangs outside the rail. Somebody has pulled its cover half away."""
    for x, top, foot in ((246, 150, 546), (424, 186, 440)):
        d = f'M{x} {foot}V{top + 40}Q{x} {top} {x + (28 if x < 300 else -26)} {top - 4}'
        s.wire(d, 10 if x < 300 else 7, '#8f8dae')
        u = x + (28 if x < 300 else -26)
        s.p([(u, top - 2), (u, 254 if x < 300 else 262)], 'none', '#120f1c', 3.4)
        s.disc(u, top + 16, 7, 'brass', None, 1.4)
    hull = 'M216 246Q330 284 452 254Q446 322 402 342Q332 356 274 344Q230 322 216 246Z'
    s.p(hull, s.down(s.t(PAINT, 1), s.t(PAINT, .74), s.t(PAINT, .4)), s.t(PAINT, .03), 2.6)
    with s.inside(hull):
        for k in (22, 44, 66):
            s.p(f'M210 {246 + k}Q330 {284 + k * .9:.0f} 456 {254 + k}', 'none', s.t(PAINT, .34), 2, .8)
        s.p('M210 250Q330 290 456 258V272Q330 305 210 266Z', s.across(s.t('cloth', .7), s.t('cloth', .46)))
    s.p('M216 246Q330 284 452 254', 'none', s.t('wood', .03), 9)
    s.p('M216 246Q330 284 452 254', 'none', s.t('wood', .74), 5.6)
    s.p('M330 268Q346 216 392 224Q434 226 454 252Q404 272 330 268Z', s.slant(s.t('paper', .78), s.t('paper', .5),
        s.t('paper', .3)), s.t('paper', .04), 2.2)
    s.p('M356 264Q366 234 392 226M398 264Q408 240 420 232', 'none', s.t('paper', .16), 2, .7)
    s.p('M246 253Q286 226 326 266Q286 268 246 253Z', s.down(s.m['dark'], s.t('wood', .3)), s.t('wood', .4), 2)
    s.wire('M262 258L312 232', 5, '#b98a5a')


def air_pipe(tight):
    """From the wall to the grid. It has a crack, and an end for a pump."""
    for d in (f'M{PIPE} 292V432Q{PIPE} 452 {PIPE + 6} 468L{HATCH[0] - 16} 552', f'M{PIPE} 414H{PIPE - 42}'):
        s.wire(d, 17, '#8d7350')
    s.disc(PIPE, 290, 22, 'brass', 20)
    for y in (324, 424): s.solid(f'M{PIPE - 14} {y}h28v11h-28Z', 'brass', 1.5)
    s.disc(PIPE - 46, 414, 12, 'brass', 15, 1.6)
    s.disc(PIPE - 49, 414, 6, '#1a1218', 9, 1.2)
    if not tight: s.mark(f'M{PIPE - 8} 366l7 7l-5 6l9 8l-3 7', '#120c12', 4, 1)


def floor_at(x, y):
    """Where on the floor x, y of the picture is."""
    k = (y - s.eye[1]) / (s.back[3] - s.eye[1])
    return s.eye[0] + (x - s.eye[0]) / k, s.far * (1 - 1 / k)


def grate(lift=0):
    """Iron bars over a hole. They turn on their left edge until they lie beside it."""
    (x0, z0), (x1, z1) = floor_at(HATCH[0] - 66, 560), floor_at(HATCH[0] + 80, 622)
    a, ground = math.radians(lift), s.back[3]
    wide = x1 - x0
    at = lambda u, v: s.see((x0 + math.cos(a) * wide * u, ground - math.sin(a) * wide * u, z0 + (z1 - z0) * v))
    bars = [[at(u / 6, 0), at(u / 6, 1)] for u in range(7)] + [[at(0, v), at(1, v)] for v in (0, .5, 1)]
    for colour, w in ((s.t('iron', .02), 9), (s.t('iron', .74), 5.4)):
        for bar in bars: s.p(bar, 'none', colour, w)


def hole():
    (x0, z0), (x1, z1) = floor_at(HATCH[0] - 74, 557), floor_at(HATCH[0] + 88, 626)
    with s.on('floor'):
        y = s.back[3]
        s.p(rect(x0, y + z0, x1, y + z1), s.down(s.m['dark'], s.t('wood', .12)), s.t('gold', .5), 7)


def speaking_tube():
    """Its mouth looks to the left, as in the old photo."""
    s.wire('M1000 446V236Q1000 196 966 202', 15, 'brass')
    s.solid('M986 190L974 222Q950 226 934 252Q922 214 936 170Q952 184 986 190Z', 'brass', 2)
    s.disc(935, 211, 11, '#1a1014', 38, 2)
    for y in (276, 400): s.solid(f'M989 {y}h22v11h-22Z', 'gold', 1.4)
    s.solid('M978 440H1022L1026 454H974Z', 'brass', 1.6)


def table_legs():
    with s.spot(446, 704): s.grounded(170, 60, 40)
    for a, b in ((338, 322), (548, 566)): s.board((a, 560), (b, 712), 17, s.m['wood'], .42)
    s.board((332, 650), (556, 650), 11, s.m['wood'], .36)


def chess_table():
    s.p([(318, 522), (574, 522), (604, 586), (286, 586)], s.slant(s.t('wood', .74), s.t('wood', .5)), s.t('wood', .02),
        2.6)
    s.p([(286, 586), (604, 586), (602, 600), (289, 600)], s.t('wood', .34), s.t('wood', .02), 2.2)
    with deck.far(s, *TABLE): deck.fields(s)


def standing_figures(which, fields=deck.SOLVED):
    """`fields`: on which each of them stands."""
    for i, field in sorted(zip(which, fields), key=lambda at: deck.DEPTH[at[1] - 1]):
        u, v = deck.FIELDS[field - 1]
        deck.figure(s, i, TABLE[0][0] + u * .36, TABLE[0][1] + v * .2, .36)


def lamps(past):
    """On a wire over the deck. Today only that by the elevator is lit."""
    s.p('M0 150Q300 240 560 176T1100 168T1366 90', 'none', '#120f1c', 2.4)
    for t, (x, y) in enumerate(((90, 178), (196, 204), (660, 163), (1060, 176), (1180, 152), (1290, 122))):
        if past: s.glow(x, y + 10, 70, 70, '#ffd98a', .9)
        s.oval(x, y + 11, 7, 9, '#fff4cf' if past else s.t(PAINT, .34), '#120f1c', 1.8)


def lamp_by_elevator():
    """The one that still burns."""
    s.wire('M700 232Q714 230 714 244', 4, 'brass')
    s.glow(714, 262, 120, 110, s.m['lamp'][3], .75)
    s.solid('M703 250H725L729 278H699Z', '#ffe39a')
    s.solid('M696 276H732V283H696ZM701 245H727V252H701Z', 'brass', 1.4)


def near():
    """A ventilator, dark and close."""
    s.p('M1256 780V620Q1256 520 1340 516H1380V780Z', s.across('#322c48', '#1b1728', '#0c0a14'), '#07060c', 3)
    s.p('M1262 770V622Q1264 532 1340 524', 'none', '#6a648c', 3, .7)
    s.p(rect(1242, 690, 1376, 712), s.across('#3d3656', '#14111e'), '#07060c', 2.4)


def age():
    """What salt has done to her since: rust below each rivet, weed over the edge, water on the planks."""
    r = random.Random(3)
    for side, y0 in (('back', 226), ('right', 226)):
        with s.on(side):
            x0, x1 = s.ends(side)
            for _ in range(26 if side == 'right' else 22):
                x, y, long, w = r.uniform(x0 + 8, x1 - 8), r.choice((y0, y0, 316, 330)), r.uniform(26,
                    100), r.uniform(3, 11)
                s.p([(x - w / 2, y), (x + w / 2, y), (x + w * .2, y + long), (x - w * .1, y + long)],
                    s.down(('#8a4a2c', .5), ('#6a3420', 0)))
    for x in (452, 470, 618, 640, 812, 828, 900, 918, 988):
        long = r.uniform(16, 46)
        s.p(f'M{x} 214q{n(r.uniform(-9, 9))} {n(long * .5)} {n(r.uniform(-5, 5))} {n(long)}', 'none', '#0d1c1a', 6)
        s.p(f'M{x} 214q{n(r.uniform(-9, 9))} {n(long * .5)} {n(r.uniform(-5, 5))} {n(long)}', 'none', '#2f5a48', 3.6)
    for x in (1128, 1240): porthole(s, s.strip(x), 330, 26, 'iron', 'dark')


def puddles():
    for x, y, rx, ry, lamp in ((700, 582, 84, 12, 1), (820, 640, 120, 17, 0), (470, 480, 50, 6, 0), (1140, 612, 80,
        11, 0),
            (880, 486, 44, 5, 0)):
        r = random.Random(x)
        edge = [(x + math.cos(i * .698) * rx * r.uniform(.6, 1.1), y + math.sin(i * .698) * ry * r.uniform(.7, 1.1))
            for i in range(9)]
        s.p(smooth(edge, True), s.down(('#0a161e', .8), ('#41707c', .6)))
        with s.inside(smooth(edge, True)):
            for k in range(5):
                u, long = x + r.uniform(-.3, .3) * rx, rx * r.uniform(.16, .4)
                s.p(f'M{n(u - long / 2)} {n(y - ry * .6 + k * ry * .34)}h{n(long)}', 'none',
                    '#ffdf9a' if lamp else '#b8dce0',
                    1.8, .7)


def night():
    """One lamp burns, and the moon shines on the rail. All else is guessed."""
    dim.pool(s, 690, 350, 400, .72, .66, .2)
    s.p([(704, 284), (728, 284), (900, 520), (560, 520)], s.down((s.m['lamp'][4], .3), (s.m['lamp'][3], 0)))
    s.glow(716, 262, 190, 150, s.m['lamp'][4], .5)
    moon()
    s.glow(214, 330, 240, 50, '#d8f0f0', .5)
    s.glow(330, 470, 300, 40, '#c4e4e8', .3)


def scenery(past=False, film=False):
    """All that stays. `past`: on a summer evening, long ago."""
    plain = past or film
    sky(past)
    if plain: funnel(past)
    deckhouse(past)
    if not past: age()
    with s.on('floor'):
        boards(s, 'wood', .62 if past else .5, 30)
        if not past: s.p(rect(430, 440, 1010, 440 + s.near), s.down((s.m['sky'][2], .34), (s.m['sky'][3], .1)))
    rail()
    with named('gzz_linerdeck_lifeboat', plain): lifeboat()
    with named('gzz_linerdeck_elevator', plain), deck.far(s, *ELEVATOR):
        deck.elevator(s)
        with named('grm_linerdeck_accomodationdeck', plain): deck.gate(s, not past)
    if not past: sand_bucket()
    air_pipe(past)
    lamps(past)
    lamp_by_elevator()
    if not past: puddles()
    hole()
    furniture(plain)
    bollard()
    if not past: night()
    if plain: untouched(past)


def untouched(past):
    """What is taken, opened or used later is still there."""
    if not past: net()
    grate()
    speaking_tube()
    with deck.far(s, *CHAIR):
        deck.tied_box(s)
        deck.chest_front(s)
        deck.travel_bag(s)
        deck.deck_chair(s)
    s.lay(deck.clock_front, *CLOCK[0], CLOCK[1], high=0)
    if past: return standing_figures(deck.SOLVED)
    standing_figures(*LEFT_STANDING)
    for thing in (ring_in_boat, tentacle_in_boat, yarn, button_in_sand, lantern): thing()
    with deck.far(s, *CHAIR): pump()


def ring_in_boat(): s.lay(items.buoy_ring, 262, 268, .44, 24)
def tentacle_in_boat(): s.lay(items.tentacle, 330, 244, .6, which=1)
def yarn(): s.lay(items.yarn, 322, 548, .42)
def button_in_sand(): s.lay(items.clock_button, 452, 405, .34, 24, high=0)
def pump(): s.lay(items.foot_pump, 20, 190, 1.1)
def lantern(): s.lay(things.lantern, 1096, 470, .66, high=0)
def net(): s.lay(items.full_net, HATCH[0] + 8, 594, .74, high=0)


LEFT_STANDING = (3, 4, 5), (5, 3, 4)  # of the chess figures, and on which fields


def furniture(plain):
    with s.spot(738, 532): s.grounded(230, 40, 60)
    with named('gzz_linerdeck_deckchair', plain), deck.far(s, *CHAIR):
        deck.tied_box(s, True)
        deck.chest_front(s, True)
        deck.bag_below(s)
        deck.deck_chair(s)
    table_legs()
    with named('gzz_linerdeck_chessboard', plain):
        chess_table()
        s.lay(deck.clock_case, *CLOCK[0], CLOCK[1], high=0)


def bollard():
    with s.spot(1096, 540): s.grounded(50, 30, 30)
    s.solid('M1076 536L1081 500H1111L1116 536Q1096 546 1076 536Z', '#5a5674')
    s.disc(1096, 498, 24, '#8d8aa8', 8)


def backdrop_of_past():
    """What one saw before the lights went out."""
    with s.g('spr_linerdeck_back_2'): scenery(True)


def seen(name, place, draw):
    """What changes in a close-up, seen from afar."""
    with s.g('spr_linerdeck_zz_' + name), deck.far(s, *place): draw()


def seagull(s):
    s.wire('M-6 30V46M8 30V46', 4, '#e0812f', 1.2)
    s.solid('M-34 -20Q-18 -46 4 -34Q14 -26 12 -12Q44 -2 62 22Q28 26 12 34Q-20 38 -22 8Q-18 -6 -20 -12Z', '#f4f2f8')
    s.solid('M0 0Q34 -6 66 24Q28 28 8 20Q-4 12 0 0Z', '#8d93b4', 1.4)
    s.solid('M-30 -24L-52 -12L-26 -12Z', '#f0a030', 1.3)
    s.dot(-14, -25, 3.4, INK)


def boat_changes():
    with s.g('spr_linerdeck_zz_lifeboat_ring'): ring_in_boat()
    with s.g('spr_linerdeck_zz_lifeboat_tentacle'): tentacle_in_boat()


def chess_changes():
    with s.g('spr_linerdeck_zz_chessboard_string'): yarn()
    seen('chessboard_arrow', CLOCK, lambda: s.lay(items.dial_hand, 0, 4, .74, -8))
    with s.g('spr_linerdeck_zz_chessboard_frame'): s.lay(deck.clock_front, *CLOCK[0], CLOCK[1], high=0)
    seen('chessboard_button', CLOCK, lambda: s.lay(items.clock_button, 0, -62, .8, high=0))
    with s.g('spr_linerdeck_zz_chessboard_seahorse'): standing_figures([1])
    with s.g('spr_linerdeck_zz_chessboard_start'): standing_figures(*LEFT_STANDING)
    with s.g('spr_linerdeck_zz_chessboard_figure'): standing_figures([2], [2])
    with s.g('spr_linerdeck_zz_chessboard_after'):
        with deck.far(s, *TABLE): deck.secret(s, 1)
        standing_figures(deck.SOLVED)
    with s.g('spr_linerdeck_zz_chessboard_knob'): s.lay(items.gold_knob, *secret_at(), .3, high=0)


def secret_at(): return TABLE[0][0] - 7 * .36, TABLE[0][1] + 143 * .2


def chair_changes():
    seen('deckchair_pump', CHAIR, pump)
    seen('deckchair_lift_lever', CHAIR, lambda: deck.in_box(s, 'lever'))
    seen('deckchair_tentacle', CHAIR, lambda: deck.in_box(s, 'tentacle'))
    seen('deckchair_box_cup', CHAIR, lambda: [deck.tied_box(s), deck.chest_front(s)])
    seen('deckchair_bag_cup_closed', CHAIR, lambda: deck.travel_bag(s))
    seen('deckchair_bag_cup_open', CHAIR, lambda: deck.travel_bag(s, True, True))
    seen('deckchair_crown', CHAIR, lambda: s.lay(items.sea_crown, 250, 10, .9, high=0))


def sand_bucket():
    """Beside the elevator, against fire."""
    s.shadow(452, 452, 30, 6, .6)
    s.solid('M432 416H472L467 448Q452 453 437 448Z', '#b8352e', 1.6)
    s.disc(452, 416, 20, '#c9a468', 5, 1.6)


def elevator_changes():
    with s.g('spr_linerdeck_zz_elevator_button'): button_in_sand()
    seen('elevator_arrow', ELEVATOR, lambda: deck.hand_set(s))
    seen('elevator_badge', ELEVATOR, lambda: deck.badge_set(s))
    seen('elevator_lever', ELEVATOR, lambda: deck.lever_set(s))
    seen('elevator_add', ELEVATOR, lambda: deck.gate(s, False))


def ring_on_pipe(air=0):
    """Around the pipe, over its crack. `air`, from 0 to 1: the pump fills it first, and it sits tight."""
    w, h, sag = 31 + 11 * air, 11 + 11 * air, 7 * (1 - air)
    x, y = PIPE, 379
    d = (f'M{x - w} {y}Q{x - w} {y - h} {x - w * .55} {y - h}Q{x} {y - h + 2 * sag} {x + w * .55} {y - h}'
        f'Q{x + w} {y - h} {x + w} {y}Q{x + w} {y + h + sag} {x + w * .5} {y + h}Q{x} {y + h + sag} {x - w * .6} {y + h}'
        f'Q{x - w} {y + h} {x - w} {y}Z')
    s.solid(d, '#e0702e')
    with s.inside(d):
        for k in (-.62, .12, .78): s.p(f'M{x + w * k} {y - 40}Q{x + w * k * 1.3} {y} {x + w * k} {y + 40}', 'none', '#f6ead4', 11 + 4 * air)
        s.p([(x - 60, y + h * .4), (x + 60, y + h * .4), (x + 60, y + 40), (x - 60, y + 40)], INK, op=.26)
        if air < .6:
            for k in (-.36, .44): s.p(f'M{x + w * k} {y - h}q5 {h} -2 {h * 1.5}', 'none', INK, 2.4, .6)
    s.p(d, 'none', INK, 2.4)
    if air > .3: s.p(f'M{x - w * .7} {y - h * .5}Q{x} {y - h * .8} {x + w * .6} {y - h * .55}', 'none', '#ffffff', 4, .6 * air)


def pump_on_pipe(down=0):
    """Its hose ends in the pipe."""
    s.lay(items.foot_pump, PIPE - 35, 447 + 3 * down, .7, -4 * down, True)


def leak(size):
    for turn, long in ((-24, 60), (4, 74), (30, 56)):
        with s.g(at=(PIPE - 6, 380), turn=180 + turn):
            s.p(f'M0 -3L{long * size:.0f} {-16 * size:.0f}Q{long * size + 12:.0f} 0 {long * size:.0f} {16 * size:.0f}Z',
                s.across(('#ffffff', .8), ('#dfe4f8', .08)))


def mechanism():
    with s.g('anm_linerdeck_az_mechanism_hh'):
        for size in (.36, 1, .7, 1, .36):
            with s.still(): leak(size)
    with s.g('anm_linerdeck_az_mechanism_circle'):
        for x, y, size, turn in in_steps((-70, -40, .8, -30), (0, 0, .62, 8)):
            with s.still(): s.lay(items.buoy_ring, PIPE + x, 378 + y, size, turn)
        with s.still(): ring_on_pipe()
    with s.g('anm_linerdeck_az_mechanism_pump'):
        for x, y, turn in in_steps((-70, 50, -20), (0, 0, 0)):
            with s.still(): s.lay(items.foot_pump, PIPE - 35 + x, 447 + y, .7, turn, True)
    with s.g('anm_linerdeck_az_mechanism_application'):
        for i, down in enumerate((0, .5, 1, .5, 0, .5, 1, .5, 0)):
            with s.still():
                ring_on_pipe(min(1, i / 6))
                pump_on_pipe(down)


def grid():
    with s.g('vid_linerdeck_grid'):
        for lift in in_steps(0, 180, steps=12):
            with s.still():
                net()
                grate(lift)
    with s.g('spr_linerdeck_grid_over_1'): grate(180)
    with s.g('spr_linerdeck_fishingnet'): net()


def tube():
    with s.g('anm_linerdeck_az_trumpet'): speaking_tube()
    with s.g('anm_linerdeck_az_trumpet_3'):
        for waves in (0, 1, 2, 3, 0):
            with s.still():
                s.wire('M912 212L938 178M912 248L938 250', 4, '#e2c68c')
                s.lay(items.james_connector, 888, 230, .62, -6, shows='photo')
                for i in range(waves):
                    x = 921 + 9 * i
                    s.p(f'M{x} {216 - 4 * i}Q{x + 10} 230 {x} {244 + 4 * i}', 'none', '#ffe39a', 3.6)


def haze():
    for x, y, rx, ry, op in ((260, 470, 420, 60, .4), (900, 452, 460, 46, .34), (620, 640, 620, 70, .26)):
        s.glow(x, y, rx, ry, '#a8ccd0', op)


def place():
    with s.g('rm_linerdeck'):
        scenery()
        near()
        s.finish()
    with s.g('anm_linerdeck_haze_light'): haze()
    backdrop_of_past()
    with s.g('spr_linerdeck_funnel'): funnel()
    boat_changes()
    chess_changes()
    chair_changes()
    elevator_changes()
    mechanism()
    grid()
    tube()
    with s.g('spr_linerdeck_shipsymbol'): s.lay(items.ship_symbol, 904, 312, .8, -8)
    with s.g('spr_linerdeck_helmsymbol'): s.lay(items.helm_symbol, 683, 380, .8)
    with s.g('spr_linerdeck_replace_morph_item'): lantern()
    with s.g('spr_linerdeck_collect_morph_item'): s.lay(seagull, 1094, 468, .66, high=0)
    cast.richard_talks(s, 'linerdeck_richard_5', ('darkannaroom_richard_5_1', 'darkannaroom_richard_5_2'))
    s.save()


if __name__ == '__main__': place()
