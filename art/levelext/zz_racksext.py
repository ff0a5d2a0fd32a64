"""A rack from near: between its books there is room for a device, and beside it a frame waits for its mechanism."""
import archives as own
import items
from places import *

s = own.near(9)
GAP = 320, 270
FRAME = 560, 264


def frame():
    x, y = FRAME
    own.stripped(s, rect(x - 122, y - 94, x + 122, y + 94), 'gold', .5, 3)
    s.p(rect(x - 104, y - 78, x + 104, y + 78), s.down(s.m['dark'], s.t('iron', .26)), s.t('gold', .02), 3)
    for u in (-113, 113):
        for v in (-84, 84): s.oval(x + u, y + v, 5, None, s.t('gold', .95), s.t('gold', .05), 1.4)
    hollow()


def hollow():
    """Where a whole plate has been: its pale outline, four screw holes, and the axle that it drove."""
    x, y = FRAME
    s.p(rect(x - 88, y - 66, x + 88, y + 66), s.down(s.t('iron', .2), s.t('iron', .34)), s.t('iron', .44), 2.4)
    for u in (-70, 70):
        for v in (-50, 50):
            s.oval(x + u, y + v, 8, None, s.t('iron', .5), s.t('iron', .02), 1.6)
            s.oval(x + u, y + v, 4.4, None, '#050807')
    s.oval(x, y, 17, None, s.slant(s.t('gold', .8), s.t('gold', .3)), s.t('gold', .02), 2.4)
    s.p(rect(x - 7, y - 7, x + 7, y + 7), '#050807')


def mechanism(turn=0, lift=0, loose=False):
    x, y = FRAME
    s.lay(items.racks_mechanism, x, y - lift, 1.6 + lift / 200, turn, high=.3 + lift / 30)
    for u in (-70, 70):
        for v in (-62, 62):
            a = math.radians(turn)
            p, q = x + u * math.cos(a) - v * math.sin(a), y - lift + u * math.sin(a) + v * math.cos(a)
            k = 7 if loose else 0  # a loose screw stands out
            if k: s.p([(p, q), (p + k, q - k)], 'none', s.t('iron', .1), 9)
            s.oval(p + k, q - k, 8, None, s.slant('#ffffff', '#9aa8a8'), s.t('iron', .02), 2)
            s.p([(p + k - 4, q - k - 4), (p + k + 4, q - k + 4)], 'none', s.t('iron', .05), 2.4)


def device(lift=0, rings=0):
    x, y = GAP
    if rings: s.glow(x, y, 120, 120, '#8affdc', .5 * rings)
    s.lay(items.connector, x, y + 10 - lift, 1.45 + lift / 200, high=.3 + lift / 30)
    for r in (70, 96)[:rings]:
        for k in (-1, 1):
            s.p(f'M{x + k * r} {y - 40}Q{x + k * (r + 18)} {y} {x + k * r} {y + 40}', 'none', '#a8ffe4', 6)


def slot():
    """For the lever, in the lower edge of the frame."""
    x, y = FRAME[0] + 72, FRAME[1] + 88
    s.p(rect(x - 26, y - 9, x + 26, y + 9), s.m['dark'], s.t('gold', .9), 3)


def lever(lift=0, turn=0):
    s.lay(items.lever, FRAME[0] + 80, FRAME[1] + 62 - lift, 1.25, turn, high=.4 + lift / 30)


def place():
    with s.g('zz_racksext'):
        own.shelf_rows(s, ((138, (-20, 52), (206, 780)), (364, (-20, 236), (404, 440), (690, 780)),
            (504, (-20, 44), (212, 780))))
        own.stripped(s, rect(GAP[0] - 62, 350, GAP[0] + 62, 366), 'gold', .5, 2)
        for k in (-1, 1): own.stripped(s, rect(GAP[0] + k * 54 - 7, 318, GAP[0] + k * 54 + 7, 352), 'gold', .6, 2)
        frame()
        slot()
        own.side_light(s)
    with s.g('spr_racksext_silkglovesext'): s.lay(items.gloves, 122, 82, 1.05, 6)
    with s.g('spr_racksext_gears2ext'): s.lay(items.gear, 126, 458, 1.1, 8, m='copper')
    with s.g('anm_racksext_connector_use'):
        for lift in in_steps(60, 0):
            with s.still(): device(lift, 0)
        for rings in (2, 2, 2, 1):
            with s.still(): device(0, rings)
    with s.g('anm_racksext_mechanism_hh'):
        for op in (0, .8, 0):
            with s.still():
                hollow()
                if op: s.glow(*FRAME, 130, 100, s.m['lamp'][4], op)
    with s.g('vid_racksext_use_mechanism'):
        for lift, turn in in_steps((90, 18), (0, 8)):
            with s.still(): mechanism(turn, lift, True)
    with s.g('vid_racksext_screwdriver_hh'):
        for turn in in_steps(8, 3, 10, 8, steps=9):
            with s.still(): mechanism(turn, 0, True)
    with s.g('vid_racksext_use_screwdriver'):
        for turn, *at in in_steps((8, -60, -60), (4, 80, -56), (0, 70, 66), steps=15):
            with s.still():
                mechanism(turn, 0, turn > 3)
                s.lay(items.screwdriver, FRAME[0] + at[0] + 56, FRAME[1] + at[1] - 40, 1.3, -36, high=.8)
        with s.still(): mechanism()
    with s.g('spr_racksext_mechanism2'): mechanism()
    with s.g('anm_racksext_lever_hh'):
        for op in (0, .9, 0):
            with s.still():
                slot()
                if op: s.glow(FRAME[0] + 72, FRAME[1] + 88, 70, 50, s.m['lamp'][4], op)
    with s.g('anm_racksext_lever_use'):
        for lift, turn in in_steps((60, 0), (0, 0), (0, 70), steps=11):
            with s.still(): lever(lift, turn)
    s.save()


def flying_gear():
    """As it flies into the bar."""
    sheet = Sheet(100, 100)
    with sheet.g('inv_gears2ext'): sheet.fit(items.gear, 50, 50, 84, 8, m='copper')
    own.save_beside(sheet, 'zz_racksext/inv/things.svg')


place()
flying_gear()
