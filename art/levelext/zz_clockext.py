"""The tall clock from near: a doll hangs where its weight should be."""
import archives as own
import items
from places import *

s = own.near(5)
DIAL = 380, 98, 84
HOOK = 380, 262
INSIDE = rect(276, 204, 484, 510)


def case():
    own.between_shelves(s)
    s.p(rect(232, 180, 540, 540), s.m['dark'], op=.5)
    own.stripped(s, rect(230, 176, 530, 540), 'wood', .56, 3)
    own.stripped(s, 'M196 190V18Q270 8 380 -40Q490 8 564 18V190Z', 'wood', .62, 3)
    panel(s, 212, 26, 336, 152, 'wood', .54, 7)
    own.stripped(s, rect(186, 176, 574, 198), 'gold', .5, 2.6)
    s.p(INSIDE, s.down(s.m['dark'], s.t('wood', .26)), s.t('wood', .02), 3)
    s.p(rect(276, 482, 484, 510), s.down(s.t('wood', .6), s.t('wood', .4)), s.t('wood', .02), 2)
    dial()


def dial():
    x, y, r = DIAL
    s.oval(x, y, r, None, s.slant(s.t('gold', .95), s.t('gold', .5), s.t('gold', .3)), s.t('gold', .02), 3)
    s.oval(x, y, r - 12, None, s.slant(s.t('paper', 1), s.t('paper', .74)), s.t('gold', .05), 2)
    for i in range(12):
        (a, b), (c, d) = items.polar(r - 20, i * 30), items.polar(r - (36 if i % 3 == 0 else 29), i * 30)
        s.p([(x + a, y + b), (x + c, y + d)], 'none', s.t('iron', .05), 6 if i % 3 == 0 else 3)
    s.oval(x, y, 6, None, s.t('gold', .7), s.t('gold', .02), 2)


def hands(hour=-60, minute=20):
    x, y, _ = DIAL
    for turn, long, wide in ((hour, 36, 9), (minute, 54, 7)):
        with s.g(at=(x, y), turn=turn):
            s.p(f'M-3 6L{-wide} {-long * .6}L0 {-long}L{wide} {-long * .6}L3 6Z', s.across('#5a6a80', '#232c3c'),
                '#0c1018', 2)
    s.oval(x, y, 7, None, s.t('gold', .8), s.t('gold', .02), 2)


def chain(sway=0, end=0):
    x, y = HOOK
    y += end
    items.links(s, f'M{x} 206Q{x} {(206 + y) / 2} {x + sway} {y - 16}', 'gold', 8, 3.4)
    with s.g(at=(x + sway, y)): s.wire('M0 -14V-4Q14 2 9 12Q0 20 -9 10', 5, 'gold')


def glass(part=0):
    """Shut, or its leaf turned to the left."""
    if not part:
        s.p(INSIDE, s.slant(('#ffffff', .5), ('#cfeedd', .14), ('#ffffff', .1), ('#ffffff', .34)))
        s.p(INSIDE, 'none', s.t('gold', .02), 17)
        s.p(INSIDE, 'none', s.t('gold', .66), 12)
        s.p([(304, 380), (372, 262)], 'none', '#ffffff', 9, .6)
        s.p([(330, 392), (366, 330)], 'none', '#ffffff', 5, .5)
        return s.oval(470, 360, 9, None, s.t('gold', 1), s.t('gold', .02), 2)
    w = 150 * part
    d = [(272, 204), (272 - w, 186), (272 - w, 536), (272, 510)]
    s.p(d, s.slant(('#ffffff', .55), ('#cfeedd', .3), ('#ffffff', .4)))
    s.p(d, 'none', s.t('gold', .02), 17)
    s.p(d, 'none', s.t('gold', .6), 12)
    s.oval(272 - w + 2, 360, 9, None, s.t('gold', 1), s.t('gold', .02), 2)


def place():
    x, y = HOOK
    with s.g('zz_clockext'):
        case()
        own.side_light(s)
    with s.g('spr_clockext_benthandsext'): s.lay(items.clock_hands, 486, 160, 1.1, -24)
    with s.g('anm_clockext_free_kettlebel_static'): chain()
    with s.g('anm_clockext_move_dolls_kettlebel'):
        for sway, end in in_steps((0, 34), (16, 10), (-10, 0), (0, 0), steps=11):
            with s.still(): chain(sway, end)
    with s.g('spr_clockext_strawdollext'):
        chain(0, 34)
        s.lay(items.straw_doll, x, y + 88, 1.05, high=.6)
    with s.g('spr_clockext_mechanismbaseext'): s.lay(items.mechanism, 380, 446, .98, -4)
    with s.g('anm_clockext_hh_use_kettlebel'):
        for minute, op in ((20, 0), (26, .8), (20, 0)):
            with s.still():
                hands(minute=minute)
                if op: s.glow(x, y, 70, 70, s.m['lamp'][4], op)
    with s.g('anm_clockext_use_kettlebel_get_clock_hands'):
        round_and_round = in_steps((-40, -60, 20), (0, -60, 20), (10, 40, 200), (20, 150, 330), steps=15)
        for lift, hour, minute in (*round_and_round, (20, None, None)):
            with s.still():
                s.lay(items.weight, x, y + 66 + lift, 1.2, high=.6)
                if hour is not None: hands(hour, minute)
    with s.g('anm_clockext_open_door_2'):
        for part in in_steps(0, 1):
            with s.still(): glass(part)
    s.save()


place()
