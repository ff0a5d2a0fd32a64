"""The captain's sea chest from the front: a frame for the cipher, three wheels, and a keyhole under a lid."""
import cabin
import items
import things
from places import *

s = cabin.near(3)
WHEELS = 300, 380, 460  # their middles, at 260
RIBBON = 'star', 'fish', 'moon', 'sun', 'boat', 'anchor', 'star'
HEIGHTS = -170, -113, -56, 1, 58, 115, 169


def iron(x0, y0, x1, y1, nails=4):
    s.p(rect(x0, y0, x1, y1), s.across(s.t('iron', .82), s.t('iron', .5), s.t('iron', .28)), s.t('iron', .02), 2.4)
    for i in range(nails):
        s.oval((x0 + x1) / 2, y0 + (y1 - y0) * (i + .5) / nails, 4.6, None, s.t('iron', .95), s.t('iron', .05), 1.4)


def body():
    s.shadow(380, 496, 350, 22, .7)
    s.p('M82 206H678L664 486H96Z', s.down(s.t('wood', .56), s.t('wood', .34)), s.t('wood', .02), 3.4)
    for y in (276, 346, 416):
        s.p([(84, y), (676, y)], 'none', s.t('wood', .04), 3)
        s.p([(88, y + 4), (672, y + 4)], 'none', s.t('wood', .74), 1.8, .6)
    for y in (232, 300, 376, 444):
        for x in (190, 520): s.p(f'M{x} {y}q30 {8 if x < 300 else -6} 66 0', 'none', s.t('wood', .24), 2, .7)
    for x in (124, 596): iron(x, 206, x + 40, 486, 5)


def lid():
    s.p('M74 210V120Q80 46 150 34H610Q680 46 686 120V210Z', s.down(s.t('wood', .8), s.t('wood', .58), s.t('wood', .38)),
        s.t('wood', .02), 3.4)
    for y in (76, 132): s.p(f'M{92 - (y - 76) * .2} {y}H{668 + (y - 76) * .2}', 'none', s.t('wood', .16), 2.6, .9)
    s.p('M104 70Q120 48 156 42H606', 'none', s.t('wood', 1), 3, .6)
    for x in (124, 596):
        s.p(f'M{x} 200V{60 if x < 300 else 48}L{x + 40} {48 if x < 300 else 60}V200Z',
            s.across(s.t('iron', .82), s.t('iron', .5), s.t('iron', .28)), s.t('iron', .02), 2.4)
        for y in (90, 140): s.oval(x + 20, y, 4.6, None, s.t('iron', .95), s.t('iron', .05), 1.4)
    s.p(rect(70, 196, 690, 216), s.down(s.t('iron', .85), s.t('iron', .35)), s.t('iron', .02), 2.4)


def lock():
    """A frame above, shutters in the middle, and the keyhole."""
    brass = s.slant(s.t('gold', .86), s.t('gold', .58), s.t('gold', .34))
    s.p('M252 108H508V214H540V306H470Q466 420 380 424Q294 420 290 306H220V214H252Z', s.m['dark'], op=.4)
    s.p('M246 100H514V208H536V304H464Q460 414 380 418Q300 414 296 304H224V208H246Z', brass, s.t('gold', .02), 3)
    s.p('M254 108H506V216H528V296H456Q452 406 380 410Q308 406 304 296H232V216H254Z', 'none', s.t('gold', .95), 2, .6)
    s.p(rect(272, 122, 488, 198), s.slant(s.t('wood', .1), s.t('wood', .26)), s.t('gold', .02), 3)
    for x in WHEELS:
        s.p(rect(x - 35, 226, x + 35, 294), s.down(s.t('iron', .6), s.t('iron', .3)), s.t('gold', .02), 2.6)
        for y in (240, 254, 268, 282): s.p([(x - 32, y), (x + 32, y)], 'none', s.t('iron', .1), 2.4)
    for x in (234, 526):
        for y in (218, 294): rivet(x, y)
    keyhole()


def rivet(x, y): s.oval(x, y, 4, None, s.t('gold', .95), s.t('gold', .05), 1.2)


def keyhole():
    s.oval(380, 350, 36, None, s.slant(s.t('iron', .7), s.t('iron', .3)), s.t('gold', .02), 2.6)
    s.p('M380 332a12 12 0 0 1 7 22L392 376H368L373 354A12 12 0 0 1 380 332Z', s.m['dark'], s.t('iron', .9), 1.4)


def cover(turn=0):
    """Over the keyhole; it hangs from a nail on its right."""
    with s.g(at=(430, 344), turn=turn):
        s.p('M14 0Q4 -26 -40 -42Q-84 -38 -94 0Q-84 38 -40 42Q4 26 14 0Z',
            s.slant(s.t('iron', .92), s.t('iron', .56), s.t('iron', .3)), s.t('iron', .02), 2.8)
        s.p('M-22 0Q-44 -26 -76 0Q-44 26 -22 0Z', 'none', s.t('gold', .7), 4)
        s.oval(0, 0, 6, None, s.t('gold', .9), s.t('gold', .03), 1.6)


def slip(y=0): s.lay(items.cipher, 380, 160 + y, 1.5, high=.3 + abs(y) / 30)


def ribbon(x):
    """The signs of a wheel: the game shows a window of it."""
    s.p(rect(x - 30, 60, x + 30, 460), s.across(s.t('paper', .55), s.t('paper', .86), s.t('paper', .55)))
    for y, name in zip(HEIGHTS, RIBBON):
        cabin.sign(s, name, x, 260 + y, 1, '#1e4f78', 4.6)
        s.p([(x - 30, 260 + y + 28), (x + 30, 260 + y + 28)], 'none', s.t('paper', .2), 1.4, .5)


def solved(turn):
    """The right signs shine, and the cover swings aside."""
    for x, name in zip(WHEELS, cabin.WANTED):
        s.p(rect(x - 30, 230, x + 30, 290), s.t('paper', .9), s.t('gold', .02), 2)
        s.glow(x, 260, 46, 40, '#ffc24a', .7)
        cabin.sign(s, name, x, 260, 1, '#a8481a', 7)
        cabin.sign(s, name, x, 260, 1, '#ffe9a8', 3)
    keyhole()
    cover(turn)


def key(y=0, turn=0):
    """Seen from behind: its bow, and what is in the hole."""
    s.shadow(386, 372 + y, 40, 30, .5)
    with s.g(at=(380, 346 + y), turn=turn): s.lay(items.bone_key, 0, 40, .95, -90, high=.5)


def lifted(up):
    """The lid with its part of the lock, and light under it."""
    s.p(rect(82, 190 - up, 678, 208), s.down(s.m['lamp'][5], s.m['lamp'][3]), s.t('wood', .02), 2)
    with s.g(at=(0, -up)):
        lid()
        with s.inside(rect(0, -40, 760, 207)): lock()
        slip()
    s.glow(380, 200, 380, 40 + up, s.m['lamp'][4], .7)


def opened():
    """Thrown back: the lining of the lid, and what lies in the chest."""
    top = 70
    s.p('M82 206H678V150H82Z', s.down(s.m['dark'], s.t('wood', .14)), s.t('wood', .02), 3)
    s.p(f'M74 {top}Q80 {top - 60} 150 {top - 66}H610Q680 {top - 60} 686 {top}V{top + 56}H74Z',
        s.down(s.t('wood', .7), s.t('wood', .4)), s.t('wood', .02), 3.4)
    s.p(rect(98, top + 4, 662, top + 92), s.down(s.t('cloth', .34), s.t('cloth', .6)), s.t('gold', .6), 2.4)
    with s.inside(rect(0, 0, 760, 204)): treasure()
    s.glow(380, 190, 330, 90, s.m['lamp'][4], .6)
    s.p(rect(70, 196, 690, 216), s.down(s.t('iron', .85), s.t('iron', .35)), s.t('iron', .02), 2.4)


def thrown_back(turn):
    """Between the two: the front of the lid goes up and out of sight, and its lining comes into view below."""
    a = math.radians(turn)
    foot = 206 - 44 * math.sin(a)
    edge = foot - 88 * math.sin(a)
    s.p(rect(70, foot - 2, 690, 206), s.m['dark'])
    s.p(rect(74, edge - 4, 686, foot), s.down(s.t('wood', .5), s.t('wood', .3)), s.t('wood', .02), 3)
    s.p(rect(98, edge, 662, foot), s.down(s.t('cloth', .34), s.t('cloth', .6)), s.t('gold', .6), 2.4)
    with s.inside(rect(0, edge, 760, 204)): treasure()
    with s.g(at=(0, edge - 207 * math.cos(a)), scale=(1, math.cos(a))):
        lid()
        with s.inside(rect(0, -40, 760, 207)): lock()
        slip()
    s.glow(380, 196, 360, 70, s.m['lamp'][4], .6)
    s.p(rect(70, 196, 690, 216), s.down(s.t('iron', .85), s.t('iron', .35)), s.t('iron', .02), 2.4)


def treasure():
    for thing, x, size, turn in ((things.scroll, 150, 1, -50), (things.globe, 226, .9, 10),
            (things.sabre, 320, 1.2, -24), (things.book, 400, .9, -12), (things.tricorn, 486, .9, 8),
            (things.spyglass, 560, .9, -40), (things.pearls, 620, .7, 10)):
        s.lay(thing, x, 184, size, turn, high=.4)


with s.g('zz_chest_lvl2'):
    with s.g('spr_chest_lvl2_front'):
        body()
        lid()
        lock()
with s.g('anm_chest_lvl2_hh_for_cipher'):
    for shine in (False, True, False):
        with s.still():
            s.p(rect(272, 122, 488, 198), 'none', s.t('gold', .02), 3)
            if shine: s.p(rect(276, 126, 484, 194), s.round(('#ffd45c', .5), ('#ffd45c', .1)), '#ffe9a8', 4)
with s.g('anm_chest_lvl2_using_of_cipher'):
    for y in (-70, -30, 0):
        with s.still(None, (380, 160 + y)): slip(y)
with s.g('spr_chest_mmg_patch'): cover()
for i, x in enumerate(WHEELS, 1):
    with s.g(f'spr_chest_lvl2_pane_{i}'): s.p(rect(x - 35, 226, x + 35, 294), s.t('wood', .1), s.t('gold', .02), 2.6)
    with s.g(f'spr_chest_lvl2_mmg_line_{i}'): ribbon(x)
with s.g('anm_chest_lvl2_unlock'):
    with s.still(): rivet(234, 218)  # as before: it only waits
    for turn in (0, -44, -104):
        with s.still(): solved(turn)
with s.g('anm_chest_lvl2_using_of_key'):
    for y, turn in ((40, 0), (0, 0), (0, 45), (0, 90)):
        with s.still(None, (380, 346 + y, turn)): key(y, turn)
with s.g('anm_chest_lvl2_cap_opening'):
    for i, up in enumerate((3, 7, 12)):
        with s.still(i * .09): lifted(up)
    for i in range(1, 10):
        with s.still(.24 + .06 * i): thrown_back(i * 9)
    with s.still(.84): opened()
s.lights_up('anm_chest_lvl2_hh_for_key', 380, 360, 60, 55)
s.save()
