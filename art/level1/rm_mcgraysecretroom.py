"""The hidden room behind the study: moonlight through a slit, and a candle on the cabinet that somebody lit."""
import hidden_room as own
import items
from places import *

s = Place(CHAPTER['one'], (330, 88, 1036, 452), (650, 282), 900, seed=8)
CABINET, WIDE, TALL, DEEP = 432, 178, 96, 50  # its middle, and its body without the feet
TREE = 648, 394, 236, 266  # the picture's middle, foot, width and height


def shell():
    s.shell('stone', 'boards', 'beams', wall_lit=.5, wall_tall=38)
    window(s, s.strip(232), 300, 66, 190, 40, True, panes=(1, 3), mat='stone')
    with s.quiet(.35, .6):
        with s.g('obj_mcgraysecretroom_clk_banner'): banner(s, 864, 112, 62, 180, 'cloth2', 3)
        banner(s, s.strip(60), 120, 90, 210, 'cloth', 5)
        with s.g('obj_mcgraysecretroom_clk_books'): bookshelf(s, s.strip(1262), w=170, h=300, rows=6, lit=.36)


def study_door():
    """The slab stands open; beyond it is the study."""
    x = s.strip(1106)
    with s.wall(x), s.turned(x - 70, 0, -76):
        s.box(0, 222, 128, 452, -9, 0, 'stone', .62, 2)
        panel(s, 14, 238, 100, 198, 'stone', .6, 6, True)
    with s.g('grm_mcgraysecretroom_mcgraystudy'), s.wall(x):
        surround(s, x, 452, 144, 236, 0, 'stone', f=12)
        with s.hole(arched(x, 452, 144, 236), 16, s.t('stone', .2)): study(x)
        s.p(arched(x, 452, 144, 236), 'none', s.t('stone', .02), 2)
    s.shine(1084, 400, 150, 190, s.m['lamp'][3], .4)
    s.glow(1010, 540, 170, 46, s.m['lamp'][4], .5)


def study(x):
    """Its paper and wainscot, a picture, and the lamp that burns there."""
    s.p(rect(x - 110, 200, x + 110, 380), s.down(s.t('wall', .8), s.t('wall', .96)))
    s.p(rect(x - 110, 424, x + 110, 470), s.t('wood', .5))
    for i in range(4): panel(s, x - 92 + i * 46, 366, 42, 56, 'wood', .8, 5)
    s.p(rect(x - 110, 356, x + 110, 366), s.t('wood', .95), s.t('wood', .1), 1.2)
    s.p(rect(x - 40, 250, x + 14, 326), s.t('gold', .85), s.t('gold', .02), 2)
    s.p(rect(x - 32, 258, x + 6, 318), s.down(s.t('sky', .9), s.t('leaf', .6)), s.t('gold', .02), 1.4)
    s.p(rect(x - 110, 200, x + 110, 470), s.round((s.m['lamp'][4], .55), (s.m['lamp'][3], .2)))


def cabinet():
    top = 452 - TALL - 20
    with s.g('gzz_mcgraysecretroom_chestofdrawers'):
        with s.wall(CABINET):
            s.p(rect(CABINET - 80, top, CABINET + 112, 452), s.across((s.m['dark'], .5), (s.m['dark'], 0)))
            for x in (-78, 78): s.box(CABINET + x - 8, 432, CABINET + x + 8, 452, 8, DEEP, 'wood', .4, 1.8)
            s.box(CABINET - WIDE / 2, top, CABINET + WIDE / 2, 434, 0, DEEP, 'wood', .5, 2, carved)
            s.box(CABINET - WIDE / 2 - 7, top - 9, CABINET + WIDE / 2 + 7, top, 0, DEEP + 7, 'wood', .64, 1.8)
            x, y = s.point(CABINET - 58, top - 9, 26)
        candlestick(s, x, y, 66, 3)


def carved(s, w, h, side):
    if side == 'front':
        with s.g(scale=w / 560): own.cabinet_front(s)


@contextlib.contextmanager
def on_front():
    """Where the cabinet's front is drawn."""
    with s.wall(CABINET, DEEP), s.g(at=(CABINET - WIDE / 2, 452 - TALL - 20), scale=WIDE / 560): yield


def cabinet_changes():
    x, y, w, h = own.DOOR
    with on_front(): shelves = [s._to(x + w / 2 + a, y + b) for a, b in ((0, 96), (0, 196))]
    with s.apart('spr_mcgraysecretroom_zz_chestofdrawers_dooropen'), on_front():
        s.lay(items.drawer_key, x - 122, y + h / 2, 1, high=0)
        own.open_door(s)
    with s.apart('spr_mcgraysecretroom_zz_chestofdrawers_screwdriver'):
        s.lay(items.nano_screwdriver, *shelves[0], .5, -12, high=0, blade=False)
    with s.apart('spr_mcgraysecretroom_zz_chestofdrawers_taser'): s.lay(items.stun_device, *shelves[1], .3, 80, high=0)
    with s.apart('spr_mcgraysecretroom_zz_chestofdrawers_doorclosed'), on_front(): own.cabinet_door(s)
    with s.apart('spr_mcgraysecretroom_zz_chestofdrawers_ornament'):
        s.lay(items.moulding, CABINET + 22, 292, .95, part=4, high=0)


def tree():
    with s.g('obj_mcgraysecretroom_clk_tree'), s.g('gzz_mcgraysecretroom_familytree'):
        picture(s, *TREE, 'gold', 13, painted)


def painted(s, w, h):
    with s.g(scale=(w / 400, h / 440)): own.family_tree(s)


def on_canvas():
    x, y, w, h = TREE
    return s.g(at=(x - w / 2 + 13, y - h + 13), scale=((w - 26) / 400, (h - 26) / 440))


def tree_changes():
    with s.apart('spr_mcgraysecretroom_zz_familytree_moulding'), on_canvas():
        s.lay(items.moulding, *own.FOUNDER, own.LARGER, high=0)
        own.hatch(s, 1)
    with s.apart('spr_mcgraysecretroom_zz_familytree_plug'), on_canvas():
        own.founder_open(s)
        own.plugged_in(s)


def statue():
    with s.g('gzz_mcgraysecretroom_statueonhorse_lvl1'):
        with s.spot(922, 604):
            s.grounded(210, 90, 60)
            for w, low, high, d in ((214, 0, 12, 92), (196, 12, 68, 84), (218, 68, 80, 96)):
                s.box(-w / 2, -high, w / 2, -low, -88, d - 88, 'stone', .66, 2, low == 12 and plate)
            x, y = s.point(0, -80, -40)
        s.lay(own.knight, x, y, .74, high=0)


def plate(s, w, h, side):
    if side == 'front': panel(s, 16, 9, w - 32, h - 18, 'stone', .62, 4)


def candlestick_there(): candlestick(s, 0, 40, 84, 3, 'iron', False)


def serpent(s):
    """Of silver, and as tall as the candlestick."""
    s.disc(0, 34, 30, 'silver', 9)
    s.wire('M-20 26Q-10 36 10 30Q30 20 10 12Q-24 8 -22 -6Q-16 -20 8 -14Q26 -10 20 -28Q14 -40 -4 -36', 10, 'silver')
    s.solid('M2 -46Q-12 -50 -26 -36Q-24 -28 -6 -28Q6 -32 2 -46Z', 'silver')
    s.dot(-10, -39, 2.4, INK)
    s.mark('M-25 -34l-9 2M-34 -32l-5 -4M-34 -32l-5 4', '#b5353a', 2, 1)


def place():
    with s.g('rm_mcgraysecretroom'):
        shell()
        tree()
        cabinet()
        study_door()
        carpet(s, 650, 660, 420, 150, 'cloth')
        s.beam(s.strip(232), 300, 66, 190, 1, .95, (1, 3), .4, air=.14)
        x, y = table(s, 306, 632, 104, 74, 70)()
        with s.apart('spr_mcgraysecretroom_replace_morph_item'), s.g(at=(x, y - 40)): candlestick_there()
        with s.apart('spr_mcgraysecretroom_collect_morph_item'): s.lay(serpent, x, y - 40, 1, high=0)
        statue()
        with s.quiet(.6, .6): chest(s, 1230, 800, 260, 110, 130, -18, lit=.24)
        s.finish()
        with s.apart('anm_mcgraysecretroom_haze_light', light=True):
            s.ray((236, 210), (560, 690), 90, 320, op=.16)
            s.glow(376, 262, 330, 220, s.m['lamp'][3], .42)
        cabinet_changes()
        tree_changes()
    s.save()


if __name__ == '__main__': place()
