"""The window from near, along the wall: its shutter has a very old lock, and in the candle there is something."""
import items
import mtcastletower as own
import past
from places import *

s = Place(past.YOUNG, (-80, -60, 840, 430), (420, 40), 900, seed=5, w=760, h=520)
TURN = 19  # the wall leaves us to the right
LEDGE, DEEP = 380, 330


def wall_here(out=0): return s.turned(230, out, TURN)


@contextlib.contextmanager
def window_here():
    with wall_here(), s.g(at=(0, 226), scale=1.02): yield


def candle_here(): return s.g(at=(560, 396), scale=1.24)


def on_ledge(x, out):
    """Where a point of the ledge is seen; x counts along the wall from the window's middle."""
    with wall_here(): return s.point(x, LEDGE, out)


def strip(x0, x1, y0, y1):
    """Of the ledge, from its back to its front."""
    return [on_ledge(x0, y0), on_ledge(x1, y0), on_ledge(x1, y1), on_ledge(x0, y1)]


def wall():
    """Somebody has counted his evenings here."""
    s.p(rect(0, 0, 760, 520), s.t('stone', .1))
    with wall_here():
        blocks(s, -380, 640, 'stone', 62, .4, y0=-160, y1=LEDGE + 4)
        s.p(rect(-380, -160, 640, LEDGE + 4), s.across((own.NIGHT, .7), (own.NIGHT, .46), (own.NIGHT, .78)))
        for i in range(18):
            x = 190 + i * 10 + i // 5 * 12
            s.p([(x, 84), (x + (i * 7 % 5) - 2, 112)] if i % 5 < 4 else [(x - 46, 108), (x + 2, 90)], 'none', '#0e0818',
                3.4)


def ledge():
    """Deep enough to sit on, and worn by those who did."""
    s.p(strip(-400, 660, 0, DEEP), s.across('#6a5254', '#8c6c62', '#5a4654'), '#120c1c', 3)
    for x in (-170, 20, 190, 330): s.p([on_ledge(x, 0), on_ledge(x, DEEP)], 'none', '#2e2030', 2.6)
    s.p(strip(-400, 660, 0, 16), s.down(('#120a1c', .7), ('#120a1c', 0)))
    with wall_here(DEEP):
        s.p(rect(-400, LEDGE, 660, LEDGE + 190), s.down('#4c3a46', '#1c1424'), '#120c1c', 3)
        s.p([(-400, LEDGE + 3), (660, LEDGE + 3)], 'none', '#e0a078', 2.4, .7)
    for x, y, w in ((478, 424, 30), (652, 440, 48), (530, 452, 26)):
        s.p(f'M{x - w} {y}Q{x - w * .6} {y - 11} {x} {y - 8}Q{x + w} {y - 12} {x + w} {y}Q{x + w * .5} {y + 12} {x} {y + 8}'
            f'Q{x - w * .8} {y + 11} {x - w} {y}Z', s.slant('#d8c4a8', '#8a7068'), '#3a2830', 2)
    for x, y, turn in ((416, 452, 20), (432, 468, -14)):  # burnt matches
        with s.g(at=(x, y), turn=turn):
            s.p([(-20, 0), (2, 0)], 'none', '#1c1220', 7)
            s.p([(-18, 0), (2, 0)], 'none', '#e0b88c', 4)
            s.p('M1 0Q12 1 20 -5', 'none', '#1c1220', 5)
            s.oval(21, -6, 4, None, '#1c1220')


def through_the_cracks():
    """The evening finds every gap of the shutter, and lies in stripes on the ledge."""
    for x, w in ((-59, 3), (0, 4), (59, 3), (79, 5)):
        s.p([on_ledge(x - w, 2), on_ledge(x + w, 2), on_ledge(x * 1.5 + 26 + w * 2.6, DEEP),
            on_ledge(x * 1.5 + 26 - w * 2.6, DEEP)], s.down(('#ffc880', .9), ('#ff9a58', .12)))


def evening_comes_in(part):
    s.p([on_ledge(110 - 220 * part, 2), on_ledge(110, 2), on_ledge(230, DEEP), on_ledge(230 - 320 * part, DEEP)],
        s.down(('#ffd090', .95), ('#ff9a58', .4)))
    s.glow(250, 330, 330, 210, '#ffa860', .4 * part)


def ivy():
    """It has found the gap above the shutter."""
    with wall_here():
        s.p('M-96 96Q-140 120 -128 190Q-120 230 -146 268M-124 150Q-90 172 -94 208', 'none', '#0e1a1a', 5)
        for i, (x, y, turn) in enumerate(((-104, 104, 200), (-130, 118, 150), (-140, 146, 190), (-116, 160, 40),
                (-98, 180, 20), (-140, 186, 200), (-112, 204, 60), (-88, 214, 80), (-136, 226, 170), (-118, 240, 40),
                (-146, 264, 110))):
            leaf(s, x, y, 34, turn, .62, 'leaf', .34 + i % 3 * .09)


def candle_films():
    with s.g('vid_windowext_candle_hh'):
        for r in (20, 46, 20):
            with s.still(), candle_here(): s.glow(2, -204, r, r, s.m['lamp'][4], .9)
    with s.g('vid_windowext_matches'):
        with s.still(0): pass
        for i, size in enumerate(in_steps(.1, 1)):
            with s.still(.42 + .06 * i), candle_here(): own.fire(s, size)
    s.moves('vid_windowext_matches', items.matches, (0, 116, -110, -20), (.4, 52, -174, -30), (.66, 54, -178, -30),
        (.9, 120, -120, -20), size=.7, at=(560, 396), scale=1.24)
    with s.g('vid_windowext_candle_loop'):
        for size, lean in ((1, 0), (1.06, 5), (.95, -4), (1, 0)):
            with s.still():
                s.glow(562, 200, 330 * size, 300 * size, '#ffb050', .5)
                s.glow(570, 410, 240, 50, '#ffd890', .5)
                with candle_here(): own.fire(s, size, lean)
    with s.g('anm_windowext_use_note'):  # it blazes up, and behind the fire the candle is gone after a quarter of it
        with s.still(0): pass
        for i, (size, foot) in enumerate(in_steps((.2, -170), (1, -22), steps=7)):
            with s.still(.1 + .018 * i): blaze(size, foot)
        for i, (size, foot) in enumerate(in_steps((1, -22), (0, -58), steps=14)):
            with s.still(.3 + .036 * i): blaze(size, foot)
        with s.still(.86), candle_here(): wisp(s, 4, -60, 110, 12, '#fffbe8', .6)
    s.moves('anm_windowext_use_note', items.leader_note, (0, 74, -330, 30), (.13, 12, -250, 12), at=(560, 396),
        scale=1.24, size=.9, end=.17)


def blaze(much, foot):
    """Of the note: three tongues, and they light up the ledge."""
    s.glow(560, 400, 130 + 330 * much, 50 + 150 * much, '#ffd890', .3 + .4 * much)
    for x, size, lean in ((-34, 1.9, -9), (36, 1.7, 10), (14, 1.4, 3), (-4, 2.5, 0)):
        if much < .16 and x != -4: continue  # it is only the candle's own flame by now
        with candle_here(), s.g(at=(x * much, 200 + foot)): own.fire(s, .4 + (size - .4) * much, lean * much)


def place():
    with s.g('zz_windowext'):
        wall()
        with window_here(): own.window_frame(s, .4)
        ledge()
        ivy()
        s.shadow(590, 412, 150, 24, .7)
        with candle_here(): own.thick_candle(s, False)
        past.near_curtain(s, 690)
        past.dusk(s, 330, 290)
    with s.g('spr_windowext_berry3ext'): s.lay(items.berries, 236, 338, .92, high=.5, part=3)
    with s.g('anm_windowext_window_hh'):
        for glow in (0, .8, 0):
            with s.still():
                through_the_cracks()
                with window_here():
                    own.shutter(s)
                    own.lit_up(s, 78, 40, glow)
    with s.g('anm_windowext_use_key'):
        turned = [(0, key) for key in in_steps(1, 2)]
        for part, key in ((0, 1), *turned, *((part, 2) for part in in_steps(.03, 1, steps=20))):
            with s.still():
                if part: evening_comes_in(part)
                else: through_the_cracks()
                with window_here(): own.shutter(s, part, key)
    with s.g('spr_windowext_earthandmoonext'): s.lay(items.earth_and_moon, 104, 418, 1, high=.6)
    with s.g('spr_windowext_candle1'), candle_here(): own.thick_candle(s)
    candle_films()
    with s.g('spr_windowext_hallhintext'): s.lay(items.hall_drawing, 560, 330, .9, 8, high=.5)
    with s.g('spr_windowext_fleurdelis2ext'): s.lay(items.lily, 440, 440, .92, 12, high=.5, half=2)
    with s.g('spr_windowext_waxext'): s.lay(items.wax, 568, 350, 1, high=.5)
    s.save()


place()
